// Lunch by the harbour: a crab on a board, many small tools, and a hungry cat.

import { crab } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { guide } from '../../art/cutting.ts';
import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  surface,
} from '../../art/rooms.ts';
import { bowlAbove, fork, hammer, knife, needle, scissors, spatula, spoon, tweezers } from '../../art/tools.ts';
import {
  belly,
  bellyMeat,
  body,
  cracks,
  gill,
  joint,
  legs,
  lump,
  meat,
  membrane,
  roe,
  shell,
  spoonful,
  stick,
  toe,
  tube,
} from './crabs.art.ts';

const lift = { shadow: 'lift' } as const;

const MINT = darker(COLOURS.mint, 0.45);

const slice = (r: number) =>
  oval(0, 0, r, r, '#FFD23F') +
  oval(0, 0, r * 0.88, r * 0.88, '#FFF6C9') +
  [0, 45, 90, 135, 180, 225, 270, 315]
    .map((turn) =>
      put(0, 0, path(`M0-5L${r * 0.27} ${-r * 0.7}Q0 ${-r * 0.92} ${-r * 0.27} ${-r * 0.7}z`, '#FFE27A'), turn),
    )
    .join('');

const herb =
  line('M0 30C-4 6 2-14 14-34M-2 8l-24-14M0-6l24-8M6-20l-20-14', 5, '#4F9A55') +
  [
    [-28, -8],
    [26, -16],
    [-16, -36],
    [16, -38],
    [-12, 14],
  ]
    .map(([x, y]) => oval(x!, y!, 11, 9, '#6DB85C') + oval(x! - 3, y! - 3, 4, 3, '#A9DE96'))
    .join('');

/** The plate for the meat of the legs. */
const plate = svg(
  196,
  196,
  put(98, 98, oval(0, 0, 96, 96, soft('#FFFFFF')) + oval(0, 0, 70, 70, '#EEF4F7') + put(0, 4, paw('#FFC2AC'), 0, 1.1)),
  lift,
);

export default art({
  room: fromAbove(
    'cloth',
    { light: 'noon', colour: '#8FCBEA' },
    at(
      0,
      -20,
      shadowed(rect(-400, -300, 800, 600, 50, soft('#E9B47E'))) +
        rect(-380, -282, 760, 562, 40, 'none', 'stroke="#fff" stroke-width="5" opacity=".35"') +
        line('M-340-180H340M-340-40H340M-340 110H340', 5, '#C98A55', 'opacity=".35"') +
        // Details of the old board: cuts, a handle, a burnt-in sign, and herbs.
        line('M-300-236l60 34M-270-250l44 60M210 236l70-30M236 250l60-46M-60 256l80-22', 4, '#B9773F', 'opacity=".5"') +
        rect(-90, -286, 180, 34, 17, '#8FCBEA') +
        rect(-90, -286, 180, 12, 6, '#6B3F1E', 'opacity=".35"') +
        `<g opacity=".5">${put(326, -226, oval(0, 0, 42, 42, 'none', 'stroke="#9C5E2E" stroke-width="6"') + paw('#9C5E2E'), 0, 1)}</g>` +
        put(-312, 232, herb) +
        put(-262, 262, herb, 70, 0.7),
    ),
    at(-520, -280, shadowed(slice(54), 'lift')),
    at(-590, -212, shadowed(slice(46), 'lift')),
  ),
  腿: legs(),
  盖: shell(),
  裂: cracks(),
  身: body(),
  蟹膏: roe(),
  壳肉: meat(),
  肉壳: membrane(),
  垃圾: gill(),
  管: tube(),
  关节: joint(),
  脚尖: toe(),
  腿肉: stick(),
  反面: belly(),
  背肉: bellyMeat(),
  蟹肉: lump(),
  一勺膏: spoonful(),
  盘: plate,
  碗: bowlAbove('#FFFFFF', 190),
  /** The line along which the player cuts the body in half. It has the colour of the scissors. */
  中缝: guide(150, MINT),
  /** The line along which the player cuts a membrane over the meat. */
  剪线: guide(90, MINT),
  /** The harbour behind the cat. */
  海: svg(
    1800,
    800,
    rect(0, 0, 1800, 800, 0, down('#9FDBFF', '#E6F7FF')) +
      rect(0, 430, 1800, 370, 0, down('#5DB8E8', '#A6E0F2')) +
      scatter(30, 1800, 240, (x, y) => line(`M${x} ${460 + y}q16-9 32 0t32 0`, 6, '#fff', 'opacity=".5"')) +
      put(
        500,
        400,
        path('M-120 30H120L90 70H-90z', soft('#FF8B7A')) +
          path('M0-150V20H96z', '#FFFFFF') +
          path('M-10-120V20H-70z', '#FFE3B0'),
      ) +
      put(
        1290,
        380,
        path('M-46 60L-30-120H30L46 60z', soft('#FFFFFF')) +
          rect(-38, -60, 76, 40, 0, '#FF7A6A') +
          rect(-44, 10, 88, 40, 0, '#FF7A6A') +
          oval(0, -134, 30, 24, '#FFD978') +
          path('M-92 82C-88 50-60 44-44 54C-26 40 26 40 44 54C62 46 90 54 94 82z', soft('#9AA9BC')) +
          line('M-104 84q18-10 36 0t36 0t36 0t36 0t36 0t36 0', 7, '#fff', 'opacity=".8"'),
      ) +
      Array.from({ length: 15 }, (_, i) =>
        path(`M${i * 120} 0h120v150a60 56 0 0 1-120 0z`, i % 2 ? '#FFF8EE' : '#FF8F7E'),
      ).join('') +
      rect(0, 0, 1800, 96, 0, down('#6B3F2A33', '#6B3F2A00')),
    { density: 1 },
  ),
  桌: svg(
    1800,
    330,
    rect(0, 0, 1800, 330, 0, down('#FFFFFF', '#E9F2F7')) +
      `<g opacity=".6">${surface('cloth', 1800, 330, '#BDE6F5')}</g>` +
      rect(0, 0, 1800, 12, 0, '#fff', 'opacity=".8"'),
    { density: 0.6 },
  ),
  调料: bowlAbove('#4A5468', 130, oval(0, 0, 40, 38, '#6B2F22') + line('M-20-8q20-12 40 0', 5, '#C98A55')),
  剪刀: scissors(COLOURS.mint),
  针: needle(COLOURS.sky),
  锤子: hammer(),
  铲子: spatula(COLOURS.honey),
  镊子: tweezers(COLOURS.rose),
  勺子: spoon(COLOURS.lilac),
  刀: knife(COLOURS.leaf),
  勺: spoon(COLOURS.coral),
  一勺: svg(
    66,
    46,
    path('M4 30C6 6 24 2 34 4C52 2 62 16 62 30C50 44 16 44 4 30z', soft('#FFF3E6')) +
      line('M16 24q16 8 34 0', 4, '#FFB9A2'),
  ),
  柠檬: icon('lemon', 90, lift),
  叉子: fork(COLOURS.coral),
  猫手: catArm(),
  围兜: svg(
    150,
    120,
    path('M6 8Q75 34 144 8Q150 70 75 116Q0 70 6 8z', soft('#FFFFFF'), 'stroke="#FF9C8A" stroke-width="6"') +
      put(75, 60, crab({ mood: 'happy' }), 0, 0.2),
    lift,
  ),
});
