import { clips } from '../../sound/clip';
import { bell, coins } from '../../sound/palette';
import { later, mix } from '../../sound/recipe';

/** The bell of the till, and coins. */
export default clips({ 开始营业: mix([bell(1568, 0.8), later(0.12, bell(2093, 0.9)), later(0.3, coins())]) });
