import { clips } from '../../sound/clip';
import { thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  /** A paw hits the ball of wool. */
  拍球: { ...softer(0.7, thud(170)), loud: -6 },
  滚走: mix([thud(150), later(0.1, softer(0.5, whoosh(0.6, 700)))], { loud: -7 }),
});
