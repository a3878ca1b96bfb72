import { clips } from '../../sound/clip';
import { bell, clink, drip, meow, paper, pour, squish, tap, whoosh } from '../../sound/palette';
import { later, mix, softer, strew } from '../../sound/recipe';

export default clips({
  卷帘: mix([strew(tap(1100), { times: 14, over: 0.5, rise: 1.6 }), softer(0.6, whoosh(0.5, 900))]),
  纸: paper(0.2),
  吸: mix([pour(0.9, 760), softer(0.5, squish(0.9, 520))]),
  好喝: meow(760, 0.6, 'miau'),
  外卖订单: mix([
    bell(1319, 0.5),
    later(0.16, bell(1760, 0.8)),
    later(0.5, softer(0.5, strew(tap(1900), { times: 16, over: 0.9, stray: 2 }))),
  ]),
  泵: mix([squish(0.35, 420), later(0.3, softer(0.6, tap(700)))]),
  冰块: mix([clink(3100), later(0.07, clink(2600)), later(0.15, softer(0.7, clink(3500)))]),
  茶水: mix([pour(1), softer(0.4, drip(800))], { loop: 1 }),
  倒奶: mix([pour(1, 380)], { loop: 1 }),
  摇晃雪克杯: mix([strew(clink(2300), { times: 7, over: 0.6, stray: 5 }), softer(0.5, drip(600, 30))], { loop: 0.6 }),
  挤奶油: mix([squish(0.8, 700), later(0.3, softer(0.6, squish(0.5, 900)))], { loop: 0.8 }),
});
