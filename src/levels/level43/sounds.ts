import { clips } from '../../sound/clip';
import { meow, pop, spark, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  扔鞋: mix([pop(420), softer(0.7, whoosh(0.3, 1100)), later(0.4, softer(0.6, thud(190)))], {
    loud: -5,
    steps: [0, 2, -1, 3],
  }),
  开灯: mix([spark(0.35)], { loud: -8 }),
  盒中猫: { ...meow(700, 0.5, 'miau'), loud: -4 },
});
