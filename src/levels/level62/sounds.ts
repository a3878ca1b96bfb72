import { cutSounds } from '../../gameform/script/cut/sounds';
import { clips } from '../../sound/clip';

export default clips(cutSounds);
