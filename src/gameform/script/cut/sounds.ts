// Sounds for the levels in which the player cuts goods. Each of these levels adds them to its own sounds.

import { beep, tap, thud } from '../../../sound/palette';
import { later, mix, play, softer } from '../../../sound/recipe';

export const cutSounds = {
  扫码: mix([softer(0.7, thud(150)), later(0.06, softer(0.55, beep(1760, 0.09))), later(0.03, softer(0.3, tap(1200)))]),
  /** The blade slips off. */
  切不动: mix([play('metal', { seconds: 0.16, pitch: [1900, 1500], volume: 0.3 }), later(0.05, softer(0.5, tap(300)))]),
  /** The blade sings, goes through, and knocks on the board. */
  切开: mix(
    [
      play('noise', { seconds: 0.12, band: [2600, 6200], narrow: 1.2, attack: 0.02, volume: 0.55, fall: 1.5 }),
      play('metal', { seconds: 0.1, pitch: 2700, volume: 0.22 }),
      later(0.07, play('noise', { seconds: 0.06, band: 1500, volume: 0.6, fall: 3 })),
      later(0.1, tap(420)),
      later(0.1, softer(0.6, thud(170))),
    ],
    { steps: [0, 1, -1, 0.5, -0.5] },
  ),
};
