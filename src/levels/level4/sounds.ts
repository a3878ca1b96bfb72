import { clips } from '../../sound/clip';
import { clink, meow, purr, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  盖锅盖: mix([clink(1500), softer(0.6, thud(160)), later(0.09, softer(0.4, clink(1900)))], { loud: -4 }),
  睡猫: { ...meow(560, 0.45, 'mau'), loud: -5 },
  呼噜: purr(),
});
