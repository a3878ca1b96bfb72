import { clips } from '../../sound/clip';
import { bell, squeak, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  /** The pump hisses on its way down and squeaks on its way up. */
  打气: mix([whoosh(0.3, 900), later(0.3, softer(0.25, squeak(700))), later(0.3, softer(0.4, whoosh(0.25, 500)))], {
    loop: 0.6,
  }),
  车铃: mix([bell(2093, 0.5), later(0.12, bell(2093, 0.9)), later(0.05, softer(0.4, bell(2637, 0.6)))]),
  落地: mix([thud(130), later(0.05, softer(0.5, squeak(500)))]),
});
