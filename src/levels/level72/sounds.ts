import { clips } from '../../sound/clip';
import { bubbles, drop, motor, scrape, scrub, snap, splash, squeak, thud, voice, whoosh } from '../../sound/palette';
import { later, mix, once, play, softer } from '../../sound/recipe';

const whistle = (seconds: number) =>
  play('sine', { seconds, pitch: 2350, vibrato: [28, 0.6], attack: 0.02, volume: 0.5 });

export default clips({
  水花: splash(0.9),
  飞走: mix([softer(0.4, squeak(1500)), later(0.08, softer(0.7, whoosh(0.7, 1700)))]),
  搓泥: scrub(900, 3),
  刮刀: scrape(3200, 3, 110),
  切指甲: mix([snap(900), later(0.05, softer(0.6, once(0.25, scrape(2600, 1, 40))))]),
  抠: mix([once(0.4, scrape(1500, 1, 40)), softer(0.4, drop(600))]),
  涂指甲油: softer(0.7, scrub(1800, 2)),
  哨子: mix([whistle(0.22), later(0.32, whistle(0.5))]),
  /** The air escapes from the swollen toe. */
  漏气: mix([whoosh(0.9, 900), softer(0.5, voice('muo', 0.8, [300, 220, 120], 1.2))]),
  打磨: mix([motor(170), scrub(4200, 11)]),
  踢球: mix([thud(150), later(0.04, softer(0.6, whoosh(0.5, 800)))]),
  鼓泡: bubbles(0.5, 500),
});
