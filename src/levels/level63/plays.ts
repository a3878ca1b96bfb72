import { REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { machines, plugTwice, rebuildTrying } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import type { levelMap63 } from './rules';

/** The texts in the hint, by step. Several parts are washed in the same way. Of these, the hint shows only the case. */
const TOLD = { 1: '每个零件都洗', 2: '', 5: '' };

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        [REBUILT]: rebuildTrying('按钮'),
        async 插电(own) {
          own.wait(1);
          await own.mark('11 插头 (→插座)');
          own.drag('插头', '插头2');
        },
        async 拍打(own) {
          own.wait(0.4);
          // Two slaps only help in quick succession.
          own.inVain(() => {
            own.tap('电视');
            own.wait(1.2);
            own.tap('电视');
          });
          await own.mark('12 电视 "快拍两下"');
          own.tap('电视');
          own.wait(0.2);
          await own.mark('almost');
          own.wait(1.3);
          own.tap('电视');
          own.wait(0.3);
          own.tap('电视');
          own.wait(3);
          await own.mark('13 开关');
          own.wait(4);
          await own.mark('headline');
        },
      },
      TOLD,
    ),

  /** Plugs in the broken television twice. The first time is forgiven, the second time causes a short circuit. */
  async lose(hand) {
    await plugTwice(hand);
    hand.wait(2);
  },

  gone: ['泡沫', '灰板', '焦板', '雪花', '新闻', '主播台'],
  seen: ['月夜', '片名', '剧', '她', '鱼'],
} satisfies Plays<levelMap63>;
