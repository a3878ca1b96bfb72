import { APART, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { machines, rebuildTrying } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { type levelMap67, PUMPED } from './rules';

/** The cleaning steps that the hint shows. The pedal and the guard are left out: they are cleaned like other parts. */
const TOLD = { 1: '', 2: '', 3: '', 4: '', 5: '', 6: '', 7: '' };

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        [REBUILT]: rebuildTrying('踏板', '挡板'),
        async [PUMPED](own) {
          own.wait(1.2);
          await own.mark('12 打气筒 (→前轮) "两个轮子都打气"');
          own.drag('打气筒', '前轮');
          own.wait(1);
          own.wait(1.6);
          own.drag('打气筒', '后轮');
          own.wait(2.6);
          await own.mark('leap');
          own.wait(0.6);
          await own.mark('ride');
          own.wait(2);
          await own.mark('card 0,10,800');
        },
      },
      TOLD,
      // Drag the rear wheel too early: its gear still holds it. Touch the rim, because the gear covers the middle.
      { [APART]: (own) => own.drag(own.find('后轮').toWorld({ x: -100, y: 0 }), own.at(-500, 150)) },
    ),
  /** Uses the sponge before the frame was sprayed. */
  async lose(hand) {
    await machines[APART]!(hand);
    hand.wait(2);
    await misuse('海绵擦', '污渍')(hand);
  },

  gone: ['泡沫', '锈沫', '油光', '把手', '气嘴', '绳'],
  seen: ['花'],
} satisfies Plays<levelMap67>;
