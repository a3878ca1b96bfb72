// Lunch by the harbour: a crab on a board, all the little tools that it takes, and somebody who opens wide.

import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  down,
  fromAbove,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  surface,
} from '../../art/rooms.ts';
import { bowlAbove, hammer, knife, needle, scissors, spatula, spoon, tweezers } from '../../art/tools.ts';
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
  stick,
  tube,
} from './crabs.ts';

const lift = { shadow: 'lift' } as const;

const filling = (colour: string, second: string) =>
  scatter(14, 90, 84, (x, y, i) => oval(x - 45, y - 42, 15, 12, i % 2 ? colour : second));

export default art({
  room: fromAbove(
    'cloth',
    { light: 'noon', colour: '#8FCBEA' },
    at(
      0,
      -20,
      shadowed(rect(-400, -300, 800, 600, 50, soft('#E9B47E'))) +
        rect(-380, -282, 760, 562, 40, 'none', 'stroke="#fff" stroke-width="5" opacity=".35"') +
        line('M-340-180H340M-340-40H340M-340 110H340', 5, '#C98A55', 'opacity=".35"'),
    ),
    at(-560, -310, put(0, 0, path('M-70 0A70 70 0 0 1 70 0L0 0z', '#FFE27A') + oval(0, 0, 4, 4, '#fff'), 20)),
    at(600, -330, oval(0, 0, 66, 66, soft('#FFFFFF')) + oval(0, 0, 46, 46, '#9BD8B0')),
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
  腿肉: stick(),
  反面: belly(),
  背肉: bellyMeat(),
  蟹肉: lump(),
  碗: bowlAbove('#FFFFFF', 190),
  碗1: svg(130, 120, put(65, 60, filling('#FFB03B', '#FF8F2E')), { density: 1 }),
  碗2: svg(130, 120, put(65, 60, filling('#FFF3E6', '#FFC9B4')), { density: 1 }),
  碗3: svg(150, 130, put(75, 62, filling('#FFF3E6', '#FFB9A2') + filling('#FFFDF8', '#FFD9C8')), { density: 1 }),
  /** The harbour behind the one who eats. */
  海: svg(
    1800,
    800,
    rect(0, 0, 1800, 800, 0, down('#9FDBFF', '#E6F7FF')) +
      rect(0, 430, 1800, 370, 0, down('#5DB8E8', '#A6E0F2')) +
      scatter(30, 1800, 240, (x, y) => line(`M${x} ${460 + y}q16-9 32 0t32 0`, 6, '#fff', 'opacity=".5"')) +
      put(
        380,
        400,
        path('M-120 30H120L90 70H-90z', soft('#FF8B7A')) +
          path('M0-150V20H96z', '#FFFFFF') +
          path('M-10-120V20H-70z', '#FFE3B0'),
      ) +
      put(
        1440,
        380,
        path('M-46 60L-30-120H30L46 60z', soft('#FFFFFF')) +
          rect(-38, -60, 76, 40, 0, '#FF7A6A') +
          rect(-44, 10, 88, 40, 0, '#FF7A6A') +
          oval(0, -134, 30, 24, '#FFD978'),
      ) +
      path('M420 0H1380L1300 96Q1240 60 1180 96T1060 96T940 96T820 96T700 96T580 96T500 96z', soft('#FF9C8A')),
    { density: 0.6 },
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
});
