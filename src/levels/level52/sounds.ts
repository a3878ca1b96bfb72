import { clips } from '../../sound/clip';
import { bell, squeak } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  照镜子: mix([softer(0.6, squeak(1300)), later(0.16, bell(1568, 0.8))], { loud: -5 }),
});
