import { clips } from '../../sound/clip';
import { clink, glass, voice, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  翻箱子: mix([softer(0.6, whoosh(0.25, 1400)), later(0.16, softer(0.6, glass(1900)))], { loud: -7 }),
  酒保: mix([{ ...voice('iaoi', 0.6, [330, 420, 380, 460]) }, later(0.5, softer(0.5, clink(2800)))], { loud: -6 }),
});
