import { clips } from '../../sound/clip';
import { bell, coins, squeak, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

const horn = play('saw', { seconds: 0.22, pitch: 415, low: 1800, volume: 0.5 });
const lower = play('saw', { seconds: 0.22, pitch: 330, low: 1600, volume: 0.5 });

export default clips({
  /** Tyres on wet ground. */
  刹车: mix([
    softer(0.6, whoosh(0.9, 900)),
    later(0.35, softer(0.5, squeak(1300))),
    later(0.95, softer(0.5, thud(90))),
  ]),
  /** Two short honks. */
  汽车喇叭声: mix([horn, lower, later(0.32, horn), later(0.32, lower)], { loud: -5 }),
  开出: mix([
    play('saw', { seconds: 1.6, pitch: [70, 95, 150, 120, 190], low: 700, fall: 0.6 }),
    later(0.5, whoosh(1, 700)),
  ]),
  投币: mix([coins(), later(0.3, bell(1568, 0.8))]),
  按不动: mix([tap(260), later(0.09, tap(220))]),
  老鼠叫: mix([squeak(1900), later(0.16, squeak(2300))]),
});
