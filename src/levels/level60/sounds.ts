import { clips } from '../../sound/clip';
import { fizz, pour, scrub } from '../../sound/palette';
import { mix, softer } from '../../sound/recipe';

export default clips({
  蓝月亮: mix([pour(), softer(0.4, scrub(500, 2, 0.8, 1.5))]),
  熨斗: mix([scrub(420, 1.5), fizz(6000, 90)]),
});
