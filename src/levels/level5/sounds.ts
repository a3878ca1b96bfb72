import { clips } from '../../sound/clip';
import { tap, thud, voice } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

/** Each doll has its own note. At the end, they all sing together. */
const sings = (pitch: number) => ({ ...later(0.1, voice('maaa', 0.9, pitch, 0.8)), loud: -8, room: 0.2 });

export default clips({
  /** Wood on wood: a doll is closed. */
  合上: mix([tap(620), later(0.07, softer(0.5, thud(190)))], { loud: -5 }),
  唱2: sings(784),
  唱3: sings(659),
  唱4: sings(523),
  唱5: sings(392),
  唱6: sings(262),
});
