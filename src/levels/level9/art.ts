// A kiosk by the sea. Its freezer has a compartment for each ice cream except the expensive one.

import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  awningAt,
  beach,
  COLOURS,
  cut,
  darker,
  deskAt,
  down,
  fivePoints,
  ghosts,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { ABOVE, BELOW, FREEZER } from './freezer.ts';

const lift = { shadow: 'lift' } as const;

const STICK = rect(33, 112, 18, 50, 9, soft('#F0C48C')) + rect(37, 128, 4, 28, 2, '#fff', 'opacity=".4"');
const BAR = 'M0 42a42 42 0 0 1 84 0v70a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14z';
const CAT =
  'M4 42C0 24 0 6 8 2c8-2 18 8 22 12 8-3 16-3 24 0C58 10 68 0 76 2c8 4 8 22 4 40 3 6 4 12 4 18v52a14 14 0 0 1-14 14H14a14 14 0 0 1-14-14V60c0-6 1-12 4-18z';

/** Ice cream on a stick, 84 x 162 units. The origin of `inside` is the upper left corner. */
const popsicle = (colour: string, inside: string, shape = BAR) =>
  svg(
    84,
    162,
    `${STICK}${path(shape, soft(colour))}${inside}${line('M14 40c2-12 8-20 16-24M14 56v22', 7, '#fff', 'opacity=".65"')}`,
    lift,
  );

const seeds = (places: [number, number][], colour: string, turn = 0) =>
  places.map(([x, y], i) => put(x, y, oval(0, 0, 3.6, 6, colour), turn + (i % 2 ? 24 : -18))).join('');

const spread: [number, number][] = [
  [42, 30],
  [62, 46],
  [34, 58],
  [58, 78],
  [30, 92],
  [62, 106],
];

/** Ice cream in a paper cup. `mark` is drawn in the middle of the cup. */
const tub = (ice: string, cup: string, mark: string) =>
  svg(
    100,
    112,
    [
      oval(50, 40, 42, 40, round(ice)),
      oval(34, 20, 11, 7, '#fff', 'opacity=".6"'),
      path('M6 44h88l-9 58c-1 7-5 10-11 10H26c-6 0-10-3-11-10z', soft(cup)),
      rect(0, 36, 100, 18, 9, soft(lighter(cup, 0.35))),
      gleam(10, 40, 80, 4, 0.5),
      put(50, 82, mark),
    ].join(''),
    lift,
  );

const things = {
  草莓棒冰: popsicle('#FF9FB4', seeds(spread, '#FFF1C4')),
  巧克力棒冰: popsicle(
    '#9A5B38',
    cut(BAR, path('M90 16c-22 0-30 12-26 22-10 2-12 16-2 22-4 10 8 18 28 14z', '#FFF4DC')) +
      seeds(spread, '#F0C48C', 40),
  ),
  猫猫棒冰: popsicle(
    '#FFB257',
    [
      path('M36 8h12l-6 22z', '#E5822F'),
      oval(42, 78, 26, 20, '#FFF4E2'),
      ...[26, 58].map((x) => oval(x, 60, 6, 8, '#5C3019') + oval(x - 2, 57, 2.2, 2.6, '#fff')),
      path('M37 69h10l-5 6z', '#FF6B5C'),
      line('M42 75c0 6-9 7-12 3M42 75c0 6 9 7 12 3', 3, '#8A4A24'),
      line('M10 74l-6-2M10 82l-6 2M74 74l6-2M74 82l6 2', 3, '#fff'),
    ].join(''),
    CAT,
  ),
  西瓜棒冰: popsicle(
    '#FF7A70',
    cut(BAR, rect(0, 96, 84, 40, 0, '#6FC98B') + rect(0, 90, 84, 9, 0, '#EAF8D8')) +
      seeds(spread.slice(0, 4), '#5C3019'),
  ),
  彩虹棒冰: popsicle(
    '#FFD25E',
    cut(
      BAR,
      [COLOURS.lilac, COLOURS.sky, COLOURS.mint, COLOURS.honey]
        .map((colour, i) => rect(0, i * 32, 84, 33, 0, soft(colour)))
        .join(''),
    ),
  ),
  薄荷棒冰: popsicle('#8FE3C6', seeds(spread, '#7A4526', 60)),
  草莓冰杯: tub('#FF9FB4', '#FFF1DA', heart(COLOURS.coral)),
  海盐冰杯: tub('#9ADCF5', '#FFE08A', paw('#FFF8EE')),
  甜筒: icon('soft-ice-cream', 126, lift),
  圣代: icon('ice-cream', 110, lift),
  刨冰: icon('shaved-ice', 114, lift),
  夹心: svg(
    108,
    80,
    [
      rect(0, 50, 108, 30, 14, soft('#8A5230')),
      rect(4, 20, 100, 40, 8, soft('#FFF4DC')),
      rect(4, 40, 100, 18, 6, soft(COLOURS.rose)),
      rect(0, 0, 108, 30, 14, soft('#A9643A')),
      gleam(12, 5, 84, 5, 0.35),
      ...[22, 43, 65, 86].map((x) => oval(x, 18, 3.5, 2.5, '#5C3019', 'opacity=".6"')),
    ].join(''),
    lift,
  ),
  星星桶: svg(
    104,
    104,
    [
      path('M4 24h96l-6 70c-1 7-5 10-11 10H21c-6 0-10-3-11-10z', soft('#B794EC')),
      rect(0, 4, 104, 28, 12, soft('#FFF8EE')),
      gleam(12, 8, 80, 5, 0.8),
      oval(52, 68, 29, 25, '#FFF8EE'),
      put(52, 68, fivePoints('#FFC457'), 0, 0.8),
    ].join(''),
    lift,
  ),
};

const GOLD = down('#FFE89A', '#F2B035');

/** The expensive ice cream wears a mask. Its lid is a separate picture. */
const dear = svg(
  118,
  130,
  [
    oval(59, 40, 40, 30, round('#FFF4DC')),
    path('M6 36h106l-11 84c-1 7-6 10-12 10H29c-6 0-11-3-12-10z', down('#6E5AA6', '#3A2B68')),
    path('M10 44h98l-4 34H14z', '#2B2050', 'opacity=".55"'),
    path('M17 50c26-7 58-7 84 0l-3 21c-24 7-54 7-78 0z', soft('#FFE3C4')),
    ...[38, 80].map((x) => oval(x, 61, 6.5, 8.5, '#4A2A18') + oval(x - 2, 58, 2.4, 3, '#fff')),
    line('M26 49l20 7M92 49l-20 7', 5, '#4A2A18'),
    put(59, 101, path('M0-20L6-6 20 0 6 6 0 20-6 6-20 0-6-6z', '#E4ECF4') + oval(0, 0, 4, 4, '#3A2B68')),
    rect(2, 28, 114, 14, 7, GOLD),
  ].join(''),
  lift,
);

const lid = svg(
  126,
  64,
  [
    path('M10 46C10 14 34 8 63 8s53 6 53 38z', down('#6E5AA6', '#4A3A80')),
    path('M12 34c30-9 72-9 102 0l2 12H10z', soft(COLOURS.coral)),
    rect(0, 42, 126, 20, 10, GOLD),
    gleam(10, 46, 106, 5, 0.6),
    oval(63, 8, 10, 8, round('#FFD978')),
    line('M28 28c4-8 12-12 22-14', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

/** The price tag, which hangs from the rim of the expensive ice cream. */
const tag = svg(
  84,
  58,
  line('M10 14L2 2', 3, '#fff') +
    path('M20 4H74a10 10 0 0 1 10 10V48a10 10 0 0 1-10 10H20L6 36V20z', soft('#FFF8EE')) +
    oval(18, 20, 4, 4, COLOURS.cocoa) +
    words('160', 50, 43, 36, '#F4523F'),
  lift,
);

const snow = Array.from({ length: 5 }, (_, i) =>
  at(
    FREEZER.x - 384 + i * 192,
    FREEZER.y + FREEZER.height / 2,
    path(
      'M-92-8h184c8 0 10 10 4 16-10 10-22 2-30 6-10 12-26 12-34 2-12 4-18 18-34 12-10-4-12-14-24-12-16 8-28 2-34-6-14 2-36 0-40-10-2-4 2-8 8-8z',
      '#FFFFFF',
    ),
  ),
);

const compartment = ({ x, y, width: w, height: h }: (typeof ABOVE)[number]) =>
  at(
    x,
    y,
    [
      rect(-w / 2, -h / 2, w, h, 20, down('#79BFE0', '#C3EAF8')),
      rect(-w / 2, -h / 2, w, 24, 14, down('#3F86B055', '#3F86B000')),
      cut(
        `M${-w / 2} ${-h / 2}h${w}V${h / 2 - 20}a20 20 0 0 1-20 20H${20 - w / 2}a20 20 0 0 1-20-20z`,
        path(
          `M${-w / 2} ${h / 2 - 14}q${w / 8}-16 ${w / 4}-3t${w / 4}-3 ${w / 4} 4 ${w / 4}-4V${h / 2 + 4}H${-w / 2}z`,
          '#fff',
          'opacity=".9"',
        ) + path(`M${w * 0.02} ${-h / 2}h${w * 0.22}L${-w * 0.3} ${h / 2}h${-w * 0.22}z`, '#fff', 'opacity=".16"'),
      ),
    ].join(''),
  );

const [W, H] = [FREEZER.width, FREEZER.height];

export default art({
  room: beach(
    { light: 'noon' },
    at(
      FREEZER.x,
      FREEZER.y,
      shadowed(rect(-W / 2, -H / 2, W, H, 34, soft('#FFF4EA'))) +
        rect(-W / 2, H / 2 - 22, W, 22, 11, soft(COLOURS.coral)) +
        gleam(-W / 2 + 24, H / 2 - 19, W - 48, 5, 0.5),
    ),
    ...[...ABOVE, ...BELOW].map(compartment),
    ...snow,
    at(0, 400, rect(-900, -120, 1800, 126, 0, soft(COLOURS.wood))),
    awningAt(0, 400, 1800, COLOURS.coral, 84),
    deskAt(-182, ['#BFEBDD', '#8ED3C0'], '#5FB59E', -345),
  ),
  ...things,
  ...ghosts(things),
  刺客: dear,
  盖子: lid,
  价签: tag,
  收银台: svg(
    232,
    176,
    [
      shadowed(rect(6, 66, 220, 110, 14, soft('#FFF4EA'))),
      ...[0, 1, 2].map((i) => rect(34 + i * 66, 78, 32, 98, 0, soft(COLOURS.coral))),
      shadowed(rect(0, 54, 232, 26, 13, soft(COLOURS.honey)), 'lift'),
      gleam(14, 58, 204, 5, 0.6),
      shadowed(path('M28 56l8-38c1-6 5-8 10-8h68c5 0 9 2 10 8l8 38z', soft(COLOURS.sky)), 'lift'),
      rect(46, 18, 68, 18, 6, down('#3F6E66', '#57978A')),
      ...[0, 1, 2, 3].map((i) => rect(44 + i * 19, 42, 14, 8, 4, '#fff')),
    ].join(''),
  ),
  账单: svg(
    84,
    112,
    path('M0 10L10 0 21 10 31 0 42 10 52 0 63 10 73 0 84 10V112H0z', soft('#FFFDF6')) +
      words('160', 42, 54, 38, '#F4523F') +
      line('M14 72h56M14 88h40', 5, darker('#FFFDF6', 0.3)),
    lift,
  ),
  草帽: svg(
    216,
    96,
    [
      oval(108, 72, 108, 22, soft('#F6CF86')),
      path('M46 68C44 20 70 2 108 2s64 18 62 66c-30 12-94 12-124 0z', down('#FFE3A6', '#EFC074')),
      path('M46 68c-1-8 0-16 1-22 36 12 86 12 122 0 1 6 2 14 1 22-30 12-94 12-124 0z', soft(COLOURS.coral)),
      line('M66 30c6-10 14-15 24-17', 7, '#fff', 'opacity=".6"'),
    ].join(''),
    { shadow: 'lift' },
  ),
});
