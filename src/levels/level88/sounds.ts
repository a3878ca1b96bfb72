import { clips } from '../../sound/clip';
import { beep, paper, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  拆箱: mix([softer(0.7, paper(0.2)), later(0.08, whoosh(0.22, 1300))], { loud: -7 }),
  喇叭: mix([beep(392, 0.16), beep(494, 0.16), later(0.24, beep(392, 0.34)), later(0.24, beep(494, 0.34))], {
    loud: -7,
  }),
});
