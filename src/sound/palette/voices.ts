// Voices of people and animals.

import { type Curve, type Layer, mix, play, type Recipe } from '../recipe';

/**
 * A voice that sings `says`, made of vowels and "m". `mouth`: 1 for an adult, 0.8 for a child, 0.6 for a cat, 1.5 for a
 * cow.
 */
export const voice = (says: string, seconds: number, pitch: Curve, mouth = 1, more: Partial<Layer> = {}): Recipe =>
  mix([
    play('saw', { seconds, pitch, says, mouth, attack: 0.04, fall: 0, low: 7000, ...more }),
    play('noise', { seconds, says, mouth, attack: 0.04, fall: 0, volume: 0.08 }),
  ]);

/** `pitch`: from 450 for a fat old tomcat to 900 for a kitten. */
export const meow = (pitch = 620, seconds = 0.7, says = 'miaaau'): Recipe => ({
  ...voice(
    says,
    seconds,
    [0.75, 1.02, 1.18, 1.22, 1.17, 1.05, 0.8].map((bend) => bend * pitch),
    0.6,
    { vibrato: [6, 0.2], high: 900, volume: [0.6, 0.8, 1, 1, 0.9, 0.6, 0.2] },
  ),
  room: 0.1,
});

export const moo = (): Recipe => voice('mmuuo', 1.3, [140, 165, 172, 160, 125], 1.5);

/** A mouse, a rubber duck or a dry hinge. */
export const squeak = (pitch = 1500): Recipe =>
  play('saw', { seconds: 0.13, pitch: [pitch * 0.75, pitch * 1.2, pitch * 0.9], band: pitch * 1.8, attack: 0.01 });
