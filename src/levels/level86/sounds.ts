/*
 * Builds the level's own sounds by layering, delaying and softening ready-made noises; each key is
 * the name under which `rules.ts` asks for the sound, so both must change together.
 */
import { clips } from '../../sound/clip';
import { bubbles, drip, drop, motor, paper, scrub, splash } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

export default clips({
  搅拌: mix([scrub(900, 4), softer(0.4, drip(700, 8))]),
  /** The soft hum of the lamp. */
  加热器: mix([softer(0.35, motor(210)), play('sine', { seconds: 2, pitch: 880, volume: 0.08, tremolo: [2, 1] })], {
    loop: 2,
  }),
  揭纸: mix([paper(0.7), later(0.6, softer(0.6, paper(0.5)))]),
  落水: mix([splash(0.7), later(0.3, bubbles(0.6, 800))]),
  开花: mix([drop(1000), later(0.08, softer(0.6, drop(1400)))], { steps: [0, 4, 7] }),
});
