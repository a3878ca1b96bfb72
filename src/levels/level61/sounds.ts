import { clips } from '../../sound/clip';
import { pop, scrub, squeak, zip } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

/** The notes of the worm's song, in hertz. */
const TUNE = [659, 659, 784, 880, 784, 659, 587, 784, 988, 1047];

export default clips({
  拉线: zip(0.4),
  小刷子: mix([scrub(4200, 5), softer(0.3, scrub(1500, 5))]),
  挖: mix([pop(420), later(0.06, pop(640))], { steps: [0, 4, 7] }),
  吱: squeak(1300),
  唱歌: mix(
    TUNE.flatMap((pitch, i) => [
      later(0.3 + i * 0.19, play('string', { seconds: 0.5, pitch, volume: 0.5 })),
      ...(i % 2 ? [] : [later(0.3 + i * 0.19, play('drum', { seconds: 0.2, pitch: 120, volume: 0.5 }))]),
    ]),
    { room: 0.2 },
  ),
});
