import { clips } from '../../sound/clip';
import { squish } from '../../sound/palette';

export default clips({ 擦: squish(0.3, 700) });
