// Plays a box whose things come out by chance: each is put away before the next one comes.

import type { levelMap } from '../gameform/script/level/levelMap';
import { Lite } from '../script/framework/Lite';
import type { Hand } from './hand';

export async function unpack(hand: Hand, box: string) {
  const { things } = Lite.myGame.map as levelMap;
  for (let i = 0; i < things.length; i++) {
    hand.tap(box);
    hand.wait(0.5);
    for (const { name, state } of things) if (!state.hiddenBy && !state.tss?.isPutOver) hand.put(name);
    hand.wait(0.3);
    if (i === things.length >> 1) await hand.mark('half');
    // Before the last one counts.
    if (i === things.length - 2) await hand.mark('hint');
  }
}
