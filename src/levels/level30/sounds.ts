import { clips } from '../../sound/clip';
import { fizz, motor, squish } from '../../sound/palette';
import { mix, play, softer } from '../../sound/recipe';

export default clips({
  挤染发膏: squish(0.35, 420),
  烫头发: mix([
    play('noise', { seconds: 2.8, low: 1800, fall: 0.4, volume: 0.7 }),
    softer(0.4, { ...motor(170), loop: undefined }),
    softer(0.2, { ...fizz(5200), loop: undefined }),
  ]),
});
