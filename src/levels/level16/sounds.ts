import { clips } from '../../sound/clip';
import { fizz, shutter, spray } from '../../sound/palette';
import { mix, softer } from '../../sound/recipe';

export default clips({
  毛巾热敷: mix([softer(0.5, spray(2600)), softer(0.6, fizz(3000, 30))]),
  咔嚓: shutter(),
});
