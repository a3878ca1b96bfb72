// How level 49 is played.

import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { WASHED } from './rules';

/** What is washed later is washed alike: some of it tells the rest. */
const NEW = [2, 3, 4, 5, 7, 8, 9, 10, 14, 17, 22];

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        /** From here on everything is washed, one after the other: the hint turns its page. */
        async [WASHED](own) {
          await own.mark('hint');
          await own.rub('洗涤剂', '泡沫', { mark: '7 洗涤剂' });
        },
        async 开门(own) {
          await own.mark('0 冰箱');
          for (const door of own.findAll('门')) {
            own.tap(door);
            own.wait(0.4);
          }
          await own.mark('card');
        },
        async 扔垃圾(own) {
          const [bin] = own.findAll('垃圾桶');
          if (!bin!.state.tss!.isPutOver) {
            await own.mark('1 垃圾桶 (→-540,-236)');
            own.drag(bin!, own.at(-540, -236));
            await own.mark('1 垃圾4 (→垃圾桶)');
          }
          for (let i = 1; i <= 7; i++) for (const piece of own.findAll(`垃圾${i}`)) own.drag(piece, bin!);
        },
      },
      NEW,
    ),

  /** A sponge for a fridge that nobody has opened. */
  lose: misuse('海绵擦', '门'),
} satisfies Plays;
