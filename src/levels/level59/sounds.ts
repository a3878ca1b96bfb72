import { clips } from '../../sound/clip';
import { bell, motor, scrub, unscrew, voice, whoosh } from '../../sound/palette';
import { later, mix, softer, strew } from '../../sound/recipe';

export default clips({
  大刷子: scrub(5200, 5),
  螺丝刀: unscrew(),
  电风扇启动: mix([whoosh(1.2, 500), later(0.3, whoosh(0.9, 900))]),
  持续转动: mix([motor(74), softer(0.7, whoosh(1, 700))], { loop: 1, loud: -4 }),
  风铃: strew(bell(2637, 0.9), { times: 7, over: 2.4, stray: 5 }),
  /** The cat sings into the fan, so its voice trembles. */
  对着风扇喵: voice('miaaaaaau', 1.9, [520, 640, 640, 600, 420], 0.6, { tremolo: [17, 1], vibrato: [17, 0.5] }),
});
