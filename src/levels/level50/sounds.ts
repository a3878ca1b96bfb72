import { clips } from '../../sound/clip';
import { bubbles, fire, fizz, pour, scrub, snipping, spark, squish, tap } from '../../sound/palette';
import { later, mix, softer, strew } from '../../sound/recipe';

export default clips({
  切开: snipping(),
  去虾线: mix([squish(0.4, 380), softer(0.4, scrub(900, 2, 0.8, 1.5))], { loop: 1.5 }),
  燃气灶: mix([tap(1300), later(0.08, spark(0.2)), later(0.2, softer(0.8, squish(0.5, 200)))]),
  燃气灶关: mix([tap(900), later(0.06, tap(600))]),
  烹饪: mix([fire(), softer(0.5, fizz(4200, 90)), softer(0.3, bubbles(1.4))], { loop: 1.5 }),
  倒茶: mix([pour(1)], { loop: 1 }),
  倒粉状: mix([strew(tap(2600), { times: 18, over: 0.8, stray: 4 })], { loop: 0.9 }),
});
