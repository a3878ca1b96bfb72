import { clips } from '../../sound/clip';
import {
  bell,
  bite,
  clink,
  drip,
  fire,
  meow,
  moo,
  pop,
  pour,
  scrub,
  squish,
  tap,
  thud,
  whoosh,
} from '../../sound/palette';
import { later, mix, once, softer, strew } from '../../sound/recipe';

export default clips({
  倒茶: mix([pour(0.8, 520), later(0.1, softer(0.4, once(0.7, drip(700))))]),
  倒粉状: mix([whoosh(0.7, 2600), softer(0.35, strew(tap(3200), { times: 14, over: 0.6, stray: 5 }))]),
  挤奶油: mix([squish(0.7, 640), later(0.5, softer(0.6, pop(500)))]),
  搅拌: mix([scrub(800, 4), softer(0.5, drip(500))]),
  关冰箱门: mix([whoosh(0.2, 700), later(0.14, thud(120)), later(0.16, softer(0.5, clink(1700)))]),
  叮: bell(1568, 1.4),
  冷: meow(980, 0.7, 'miauau'),
  喷火枪: fire(),
  脱模: mix([pop(360), later(0.06, squish(0.3, 800)), later(0.3, softer(0.5, bell(2093, 0.8)))]),
  盖章: mix([thud(140), later(0.06, tap(620))]),
  咬: mix([bite(), later(0.3, softer(0.8, moo()))]),
});
