// Bells, beeps and electric sounds.

import { later, mix, play, type Recipe, softer } from '../recipe';
import { tap, thud } from './hits';

export const bell = (pitch = 1319, seconds = 1.2): Recipe => play('bell', { seconds, pitch }, { room: 0.2 });

export const beep = (pitch = 1200, seconds = 0.12): Recipe =>
  play('square', { seconds, pitch, low: Math.max(pitch * 2.5, 1500), fall: 0.3 });

export const right = (): Recipe => mix([bell(1047, 0.5), later(0.11, bell(1568, 0.9))]);

export const wrong = (): Recipe => mix([beep(196, 0.16), later(0.2, beep(156, 0.34))]);

const tick = (pitch: number) => mix([tap(pitch), play('metal', { seconds: 0.05, pitch: pitch * 1.74, volume: 0.35 })]);

/** "Tick", and "tock" if it is played again soon. */
export const clock = (): Recipe => mix([tick(1900)], { steps: [0, -4] });

/** A kitchen timer that runs. A loop. */
export const timer = (): Recipe => mix([tick(1900), later(0.25, softer(0.7, tick(1500)))], { loop: 0.5, loud: 4 });

export const spark = (seconds = 0.3): Recipe =>
  mix([
    play('noise', { seconds: 0.014, high: 2500, many: { times: Math.round(seconds * 45), over: seconds, stray: 8 } }),
    play('saw', {
      seconds,
      pitch: [100, 104, 97, 100],
      high: 1400,
      volume: [1, 0.2, 1, 0.7, 0.1, 1, 0.4, 0.9, 0],
      attack: 0.001,
      fall: 0,
    }),
  ]);

/** Sparks, and then the power is gone. */
export const shortCircuit = (): Recipe => mix([spark(0.7), later(0.1, spark(0.4)), later(0.65, thud(120))]);
