// How level 49 is played.

import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      ...machines,
      async 开门(own) {
        for (const door of own.findAll('门')) own.tap(door);
        own.wait(0.4);
        await own.mark('card');
      },
      async 扔垃圾(own) {
        const [bin] = own.findAll('垃圾桶');
        if (!bin!.state.tss!.isPutOver) own.drag(bin!, own.at(-540, -236));
        await own.mark('rubbish');
        for (let i = 1; i <= 7; i++) for (const piece of own.findAll(`垃圾${i}`)) own.drag(piece, bin!);
      },
    }),

  /** A sponge for a fridge that nobody has opened. */
  lose: misuse('海绵擦', '门'),
} satisfies Plays;
