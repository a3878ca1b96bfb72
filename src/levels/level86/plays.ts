import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { JEWELS } from './places';

/** The texts in the hint, by step. One picture shows both how to place the lamp and how to switch it on. */
const TOLD = {
  0: '涂满胶',
  2: '放上灯点一下：变硬',
  4: '再涂厚厚一层胶',
  5: '用勺子刮出水波',
  6: '再涂胶，再照灯',
  10: '贴上图案',
  12: '蘸橙涂鱼，蘸绿涂叶',
};

export default {
  win: (hand) =>
    work(
      hand,
      {
        async 固化(hand) {
          hand.wait(1.5);
          await hand.mark('curing');
          hand.wait(1.8);
        },
        async 揭纸(hand) {
          hand.wait(0.9);
          await hand.mark('peeling');
          hand.wait(0.9);
        },
        async 装饰(hand) {
          hand.wait(0.4);
          await hand.mark('13 蝴蝶 (→位蝴蝶) "挂上五件饰品"');
          for (const name of Object.keys(JEWELS)) hand.drag(name, hand.find(`位${name}`));
          hand.wait(1.4);
          await hand.mark('a paw');
          hand.wait(2.4);
          await hand.mark('card 扇架');
          await hand.mark('hint');
        },
      },
      TOLD,
      // After the first curing, the water pattern must not be visible yet.
      { 4: (hand) => hand.gone('水纹') },
    ),

  gone: ['灯钮', '墨镜', '紫光', '粗胶', '水波', '亮胶'],
  seen: ['水纹', '绿叶'],
} satisfies Plays;
