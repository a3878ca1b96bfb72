import { APART, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { machines, plugTwice, rebuildTrying } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { type levelMap59, PLUGGED, SWITCHED } from './rules';

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        async [APART](own) {
          own.wait(0.4);
          await own.mark('0 螺丝 (tap)');
          for (const screw of own.findAll('螺丝')) own.tap(screw);
          own.wait(0.4);
          await own.mark('0 外壳 (tap) "全部拆下来"');
          for (const part of ['外壳', '扇叶', '内壳']) own.tap(part);
        },
        [REBUILT]: rebuildTrying('外壳', '扇叶'),
        async [PLUGGED](own) {
          await own.mark('14 插头 (→插头2)');
          own.drag('插头', '插头2');
        },
        async [SWITCHED](own) {
          await own.mark('15 按钮');
          own.tap(hand.map.keys[3]!);
          own.wait(1.6);
          await own.mark('wind');
          own.wait(1.8);
          await own.mark('card');
        },
      },
      // The hint shows only some of the steps, since rust and grease come off every part in the same way.
      { 1: '', 2: '每件都除锈', 3: '', 7: '油污再这样洗', 8: '' },
      // Pulling off the cage fails, because the screws still hold it.
      { [APART]: (own) => own.drag('外壳', own.at(300, 200)) },
    ),

  /** Plugs in the dirty fan twice. */
  async lose(hand) {
    await plugTwice(hand);
    hand.tap('respawnWindow/view/btnClose');
    hand.wait(0.4);
    await hand.mark('gone');
  },

  gone: ['除锈沫', '清洁沫', '脏', '汗'],
  seen: ['整瓜', '西瓜'],
} satisfies Plays<levelMap59>;
