// A stall at the end of the day: a cloth, a mat, a cardboard sign, and an impatient customer.

import { fish } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { art, svg } from '../../art/define.ts';
import { at, COLOURS, darker, fromAbove, put, rect, repeated, shadowed, soft, thing, words } from '../../art/rooms.ts';
import { tray } from '../../art/tools.ts';
import { ARM, TABLET } from './places.ts';
import * as kit from './tablet.art.ts';
import { PROOF, SIGN } from './texts.ts';

/** A non-slip mat with a grid. */
const mat = at(
  TABLET.x,
  TABLET.y,
  shadowed(
    `${rect(-380, -286, 760, 572, 34, soft('#5FA895'))}${put(-364, -270, repeated(728, 540, [52, 52], rect(0, 0, 52, 2, 0, '#fff', 'opacity=".2"') + rect(0, 0, 2, 52, 0, '#fff', 'opacity=".2"')))}${rect(-364, -270, 728, 540, 24, 'none', 'stroke="#fff" stroke-width="4" opacity=".35"')}`,
  ),
);

const sign = at(
  -566,
  86,
  put(
    0,
    0,
    shadowed(
      `${rect(-84, -118, 168, 236, 12, soft('#D9A86E'))}${rect(-84, -118, 168, 236, 12, 'none', `stroke="${darker('#D9A86E', 0.2)}" stroke-width="3" stroke-dasharray="14 6"`)}`,
      'lift',
    ) +
      [...SIGN].map((letter, i) => words(letter, i % 2 ? 38 : -38, i < 2 ? -44 : 34, 70, '#B8382E')).join('') +
      PROOF.split(' ')
        .map((text, i) => words(text, 0, 66 + i * 30, 26, '#6B3F2A'))
        .join(''),
    5,
    0.92,
  ),
);

export default art({
  room: fromAbove(
    'cloth',
    { light: 'sunset', colour: '#F2B58C' },
    mat,
    sign,
    thing('coin', -610, -64, 56, 10, 'lift'),
    thing('coin', -560, -86, 50, -20, 'lift'),
  ),
  盘: { ...tray(288, 440, 'bamboo'), density: 0.7 },
  平板: kit.tablet,
  爪印: kit.prints,
  湿: kit.wet,
  毛絮: { ...kit.lint, cover: true },
  膜: kit.film,
  手膜: kit.loose,
  签: kit.tag,
  角: kit.corners,
  气泡: kit.bubbles,

  酒精棉: kit.swab,
  擦布: kit.cloth,
  粘纸: kit.sticker,
  粘住: kit.caught,
  刮板: kit.card,

  鱼塘: kit.pond,
  鱼: svg(170, 110, put(88, 54, fish({ colour: COLOURS.coral, mood: 'amazed' }), 0, 0.58), { density: 1.1 }),
  新爪印: kit.print,
  猫爪: { ...catArm(ARM.length), density: 0.8 },
});
