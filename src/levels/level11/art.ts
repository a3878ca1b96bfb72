// A lawn at noon, with a very dirty bear rug, and soaps, brushes and water to wash it.

import { catFaceDown, figure } from '../../art/animals.ts';
import { art, svg } from '../../art/define.ts';
import { daisy, pawPrints } from '../../art/finds.ts';
import {
  at,
  blob,
  bushAt,
  COLOURS,
  fromAbove,
  glow,
  line,
  path,
  rect,
  shadowed,
  soft,
  surface,
} from '../../art/rooms.ts';
import { squeegee } from '../../art/things.ts';
import { foamRoller, scrubBrush, scrubDisc, scrubMotor, spray, waterGun, wateringCan } from '../../art/tools.ts';
import { face, foam, fur, lining, OUTLINE, SIZE } from './rugs.art.ts';
import { STAINS } from './stains.art.ts';

/** The puddle in which the rug got dirty. */
const puddle =
  path(
    blob([
      [-150, -20],
      [-110, -70],
      [-20, -50],
      [60, -80],
      [140, -50],
      [160, 10],
      [100, 60],
      [0, 50],
      [-90, 60],
    ]),
    '#6B4429',
    'opacity=".35"',
  ) +
  path(
    blob([
      [-140, -22],
      [-104, -66],
      [-18, -50],
      [58, -76],
      [130, -50],
      [148, 6],
      [94, 50],
      [0, 42],
      [-84, 50],
    ]),
    soft('#9A683F'),
  ) +
  line('M-80-24C-50-44-20-34 4-38M40 12C66 6 80-6 88-18', 7, '#fff', 'opacity=".35"');

export default art({
  room: fromAbove(
    'grass',
    {},
    at(
      -690,
      150,
      shadowed(rect(-170, -560, 250, 1120, 22, soft('#E9B47E'))) +
        line('M-90-560V560M-6-560V560', 5, '#B97B48', 'opacity=".5"'),
    ),
    at(490, 110, puddle),
    at(0, 0, pawPrints(400, -70, 204, 4, '#8A5A38', 0.55, 0.9)),
    bushAt(-640, 350, 1.1),
    bushAt(700, -420, 1),
    line(`M1800 760C1500 700 1560 900 1300 900S1180 1000 1100 1010`, 22, '#3F9C78'),
    line(`M1800 754C1500 694 1560 894 1300 894S1180 994 1100 1004`, 7, '#A6E8C9', 'opacity=".7"'),
    at(-430, -300, daisy(0, 0)),
    at(-470, -330, daisy(0, 0, 0.8)),
    at(350, 300, daisy(0, 0, 0.9)),
    at(390, 284, daisy(0, 0, 0.7)),
    at(420, -330, daisy(0, 0, 0.8)),
  ),
  fur: fur(),
  lining: lining(),
  脸1: face('sad'),
  脸2: face('calm'),
  脸3: face('glad'),
  ...STAINS,
  泡沫: foam(),
  猫背: figure(catFaceDown(), 300),
  皂液: svg(
    ...SIZE,
    `<clipPath id="r"><path d="${OUTLINE}"/></clipPath><g clip-path="url(#r)" opacity=".8">${surface('foam', ...SIZE)}</g>`,
    {
      cover: true,
      density: 0.5,
    },
  ),
  污水: svg(
    800,
    660,
    path(
      'M70 180C20 90 190 20 330 50 480-10 690 40 740 150c60 90 40 170 20 240 30 130-110 240-250 220-120 50-290 40-360-30C30 540-10 320 70 180z',
      glow('#FFFFFF', '#FFFFFFEE', '#FFFFFFAA'),
    ),
    { density: 0.5 },
  ),
  清洁剂: spray(COLOURS.sky),
  盘: scrubDisc(),
  打磨机: scrubMotor(),
  刮水器: squeegee(COLOURS.coral, 170),
  洒水壶: wateringCan(),
  清洁刷: scrubBrush(COLOURS.honey),
  水枪: waterGun(COLOURS.sky, COLOURS.honey),
  滚轮打沫机: foamRoller(),
  小水枪: waterGun(COLOURS.leaf, COLOURS.rose),
});
