import { clips } from '../../sound/clip';
import { whoosh } from '../../sound/palette';

export default clips({ 咻xiu: whoosh(0.5, 1500) });
