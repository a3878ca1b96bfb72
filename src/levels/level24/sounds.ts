import { clips } from '../../sound/clip';
import { bite, meow, paper, pop, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  打开纸箱: { ...paper(0.4), loud: -4 },
  掏出: mix([softer(0.6, whoosh(0.25, 1500)), later(0.05, pop(420))], { loud: -4, steps: [0, 1, 2, 3, 4, 5], row: 2 }),
  起风: { ...whoosh(1.4, 700), loud: -6 },
  吃鱼: mix([bite(), later(0.35, bite()), later(0.7, bite()), later(1, meow(700, 0.4, 'miau'))], { loud: -2 }),
});
