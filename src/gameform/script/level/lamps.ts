// Lamps that come on one by one, to show how much of the level is done.

import { backOut, type Node, run, set, to, wait } from '../../../engine';

/** Switches all lamps off. Call it at the start. */
export const putOut = (lamps: readonly Node[]) => {
  for (const lamp of lamps) lamp.set({ active: false });
};

/** Switches on this share of the lamps. `share` is the finished part of the work, from 0 to 1. */
export function lightUp(lamps: readonly Node[], share: number) {
  const lit = Math.floor(lamps.length * share + 1e-6);
  for (const lamp of lamps.slice(0, lit)) {
    if (lamp.active) continue;
    const { scaleX, scaleY } = lamp;
    run(
      lamp,
      set({ active: true, opacity: 0, scaleX: scaleX * 0.9, scaleY: scaleY * 0.9 }),
      to(0.06, { opacity: 220 }),
      to(0.08, { opacity: 60 }),
      wait(0.05),
      to(0.2, { opacity: 255, scaleX, scaleY }, backOut),
    );
  }
}
