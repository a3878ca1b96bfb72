import { clips } from '../../sound/clip';
import { bite } from '../../sound/palette';

export default clips({ 嚼: bite() });
