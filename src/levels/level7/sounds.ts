import { clips } from '../../sound/clip';
import { meow, paper, pop, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  翻袋子: mix([softer(0.7, paper(0.25)), later(0.08, whoosh(0.35, 900))], { loud: -5 }),
  开盒: mix([tap(700), later(0.05, pop(620))], { loud: -4 }),
  关盒: mix([thud(170), softer(0.4, tap(500))], { loud: -4 }),
  盒中猫: { ...meow(700, 0.4, 'mia'), loud: -4 },
});
