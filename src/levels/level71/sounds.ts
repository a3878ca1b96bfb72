import { clips } from '../../sound/clip';
import { bite, clink, coins, pour, scrape, scrub, squeak, squish, tap, thud, voice, whoosh } from '../../sound/palette';
import { later, mix, softer, strew } from '../../sound/recipe';

export default clips({
  存钱: mix([coins(), later(0.3, clink(3200))]),
  吞钱: mix([clink(3000), later(0.12, softer(0.8, squish(0.25, 420))), later(0.34, softer(0.5, bite()))]),
  合上: mix([thud(170), later(0.03, softer(0.6, squish(0.2, 640)))]),
  刮瓜子: softer(0.7, scrape(1500, 3, 60)),
  铅笔涂: softer(0.7, scrub(5200, 6, 1.4)),
  倒沙子: mix([softer(0.35, pour(2, 1600)), strew(tap(2100), { times: 44, over: 2, stray: 5 })], { loop: 2 }),
  搬桌: mix([whoosh(0.4, 500), later(0.2, softer(0.6, thud(90)))]),
  猫门: mix([squeak(520), later(0.1, tap(500))]),
  奶奶: mix([softer(0.5, voice('mmm', 0.5, [260, 300, 380], 1.1))]),
  奶奶乐: mix([softer(0.55, voice('aaa', 0.7, [340, 460, 420, 520], 1.1))]),
});
