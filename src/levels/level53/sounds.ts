/*
 * Builds the clips of this level under the names that rules.ts uses; the giggle joins four delayed
 * syllables, starting at 230, 216, 202 and 188.
 */
import { clips } from '../../sound/clip';
import { scrape, snap, squeak, voice, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  刮刀: scrape(1500, 3, 60),
  /** The giggle of a large, ticklish yeti. */
  偷笑: mix([0, 0.17, 0.34, 0.5].map((at, i) => later(at, voice('a', 0.15, [230 - i * 14, 190 - i * 12], 1.5)))),
  好痛: voice('auo', 0.5, [190, 260, 170], 1.6),
  夹: mix([snap(700), later(0.12, softer(0.7, squeak(900)))]),
  吹走: whoosh(0.7, 1500),
});
