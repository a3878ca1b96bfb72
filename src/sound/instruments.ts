// The instruments of the music, tuned to a4.

import { later, mix, play } from './recipe';

export const marimba = mix([
  play('marimba', { seconds: 1.1, pitch: 440 }),
  play('noise', { seconds: 0.02, band: 700, volume: 0.25 }),
]);

export const ukulele = mix([
  play('string', { seconds: 1, pitch: 440, low: 3200 }),
  play('string', { seconds: 0.7, pitch: 441.5, low: 1800, volume: 0.4 }),
  play('noise', { seconds: 0.02, band: 900, volume: 0.35 }),
]);

export const pizzicato = mix([
  play('string', { seconds: 0.4, pitch: [446, 440, 440, 440], low: 2400 }),
  play('noise', { seconds: 0.02, band: 1100, volume: 0.3 }),
]);

/** Phones cannot play the fundamental. The player hears the overtones. */
export const bass = mix([
  play('string', { seconds: 0.9, pitch: 440, low: 4200, attack: 0.004 }),
  play('string', { seconds: 0.5, pitch: 880, low: 5000, volume: 0.5 }),
  play('noise', { seconds: 0.02, band: 1500, volume: 0.3 }),
]);

export const musicBox = mix([
  play('bell', { seconds: 1.5, pitch: 440 }),
  play('metal', { seconds: 0.04, pitch: 2600, volume: 0.15 }),
]);

/** Its layers have no fixed length, so it sustains each note. */
export const whistle = mix([
  play('sine', { pitch: [432, 440, 440, 440, 440], vibrato: [5.3, 0.18], attack: 0.05, volume: [0.8, 1, 0.9, 0.7] }),
  play('sine', { pitch: 880, vibrato: [5.3, 0.18], attack: 0.06, volume: 0.12 }),
  play('noise', { band: 880, narrow: 4, attack: 0.03, volume: [0.3, 0.12, 0.1] }),
]);

export const shaker = play('noise', { seconds: 0.08, high: 5000, attack: 0.018 });

export const fingers = mix([
  play('noise', { seconds: 0.05, band: 1900, narrow: 3 }),
  later(0.008, play('noise', { seconds: 0.03, band: 3300, narrow: 2, volume: 0.6 })),
]);

export const block = play('wood', { seconds: 0.12, pitch: 880 });
