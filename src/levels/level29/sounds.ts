import { clips } from '../../sound/clip';
import { pop, tap } from '../../sound/palette';
import { later, mix } from '../../sound/recipe';

export default clips({ 创口贴: mix([tap(700), later(0.07, pop(420))]) });
