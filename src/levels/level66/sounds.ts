// The sounds of this level: dice in leather cups, and everything else at the table.

import { clips } from '../../sound/clip';
import { bell, clink, meow, pop, pour, tap, thud, voice, whoosh } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

const rattle = strew(mix([tap(1500), softer(0.5, tap(2100))]), { times: 18, over: 0.6, stray: 5 });

export default clips({
  摇骰子: mix(
    [rattle, softer(0.5, thud(130)), later(0.2, softer(0.5, thud(150))), later(0.4, softer(0.5, thud(140)))],
    { loop: 0.6, loud: -2 },
  ),
  亮骰子: mix(
    [0, 0.06, 0.12, 0.18, 0.24].map((at, i) => later(at, tap(1200 + i * 90))),
    { loud: -3 },
  ),
  叫骰: mix([thud(150), softer(0.6, tap(700)), later(0.06, softer(0.4, voice('ei', 0.18, [300, 380], 0.8)))]),
  比手势: mix([whoosh(0.14, 1400), later(0.08, pop(520))], { loud: -4, steps: [0, 3, 5] }),
  开骰子: mix([whoosh(0.25, 900), later(0.12, thud(100)), later(0.3, rattle)]),
  胜利: mix([
    bell(784, 0.3),
    later(0.12, bell(988, 0.3)),
    later(0.24, bell(1319, 0.8)),
    later(0.3, softer(0.4, clink(2600))),
  ]),
  失败: mix([
    play('sine', { seconds: 0.25, pitch: [392, 370] }),
    later(0.26, play('sine', { seconds: 0.45, pitch: [330, 262] })),
    later(0.5, softer(0.8, meow(700, 0.4, 'miau'))),
  ]),
  饮酒: mix(
    [0.25, 0.55, 0.85]
      .map((at) => later(at, softer(0.8, pour(0.22, 420))))
      .concat(later(1.25, voice('aa', 0.4, [360, 260], 0.8))),
  ),
});
