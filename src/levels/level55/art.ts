// A kitchen late in the evening. Its wall has decorated tiles, but soup has splashed over them.

import { catHead } from '../../art/animals.ts';
import { type Art, art, icon, iconBody, svg, targets } from '../../art/define.ts';
import {
  at,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  room,
  shadowed,
  shelfAt,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { bottle, cup, jar, sprayBottle } from '../../art/things.ts';
import { BOX, RACK, SILL, TOP, WALL } from './places.ts';

const lift = { shadow: 'lift' } as const;
const STEEL = down('#F4F8FB', '#A9B6C4');
const WOOD = '#E8B074';

// ---- the wall

/** A mosaic of small tiles. */
const mosaic = (x: number, y: number, size: number, body: string) =>
  at(
    x,
    y,
    shadowed(rect(-size / 2 - 10, -size / 2 - 10, size + 20, size + 20, 14, '#3F8FB5'), 'lift') +
      put(
        -size / 2,
        -size / 2,
        cut(
          boxPath(0, 0, size, size, 8),
          rect(0, 0, size, size, 0, down('#FFF3D6', '#FFE0A8')) +
            put(size / 2, size / 2, body) +
            repeated(
              size,
              size,
              [size / 8, size / 8],
              line(`M0 0H${size / 8}M0 0V${size / 8}`, 3, '#FFFFFF', 'opacity=".75"'),
            ),
        ),
      ),
  );

const tiles = put(
  0,
  0,
  repeated(
    1800,
    700,
    [120, 120],
    rect(3, 3, 114, 114, 9, soft('#BFE6EA')) +
      rect(11, 8, 98, 6, 3, '#fff', 'opacity=".5"') +
      put(60, 62, paw('#8FCBD6', 'opacity=".7"'), 0, 0.6),
  ),
);

const slice = oval(0, 0, 20, 20, '#FF9A3D') + oval(0, 0, 13, 13, '#FFB868');
const leaf = path('M-18 0C-8-14 10-14 20 0 10 12-8 12-18 0z', '#6DB85C') + line('M-12 0H14', 3, '#DDF3C6');

const fish =
  path('M-66 0C-30-46 34-44 62 0 34 44-30 46-66 0zM-56 0l-34-30v60z', soft('#FF8F6B')) +
  oval(34, -8, 8, 9, '#fff') +
  oval(36, -8, 4, 5, '#4A2A20') +
  line('M-20-22q14 22 0 44M4-26q14 26 0 52', 6, '#FFC9A8');

/** Splashes of soup on the wall. In the middle they leave out the shape of a cat that stood in the way. */
const sauce = (() => {
  const { width: w, height: h } = WALL;
  const splash =
    'M300 60C250 20 330 4 400 40 450 6 520 0 560 30 610-10 690 6 720 34 790 0 880 20 890 70 960 70 990 130 940 170 1000 220 960 300 900 310 900 370 820 400 760 380 700 430 620 430 580 400 520 440 430 430 410 390 340 410 270 370 290 310 220 290 210 210 270 180 220 130 250 70 300 60z';
  const drops = [
    [180, 120, 26],
    [140, 240, 16],
    [210, 360, 22],
    [1040, 110, 22],
    [1080, 230, 28],
    [1010, 350, 18],
    [90, 60, 13],
    [1150, 330, 14],
    [1140, 70, 15],
  ] as const;
  const drips = [350, 470, 690, 820] as const;
  const cat = [
    path(
      'M530 172C526 120 532 92 546 88 560 92 574 104 584 112 600 108 620 108 636 112 646 104 660 92 674 88 688 92 694 120 690 172 690 212 654 232 610 232S530 212 530 172z',
      '#000',
    ),
    path('M556 220C520 300 526 380 540 400H680C694 380 700 300 664 220z', '#000'),
    line('M560 262C510 250 476 216 466 176M660 262C710 250 744 216 754 176', 40, '#000'),
    line('M676 384C740 390 776 350 756 300', 30, '#000'),
  ].join('');
  const body = [
    ...drips.map((x, i) => line(`M${x} 370V${408 + (i % 2) * 26}`, 20, '#D9482F')),
    path(splash, down('#F2684A', '#D9482F')),
    ...drops.map(
      ([x, y, r]) =>
        oval(x, y, r, r * 0.92, '#E5573B') + oval(x - r / 3, y - r / 3, r / 4, r / 5, '#fff', 'opacity=".6"'),
    ),
    line('M300 96C340 70 380 70 400 84M760 60C810 44 850 60 862 84', 11, '#fff', 'opacity=".45"'),
    ...[
      [360, 150],
      [420, 330],
      [830, 170],
      [800, 320],
      [900, 240],
      [310, 240],
    ].map(([x, y], i) => put(x!, y!, i % 2 ? slice : leaf, i * 50)),
  ].join('');
  return svg(
    w,
    h,
    `<mask id="stood" maskUnits="userSpaceOnUse" x="0" y="0" width="${w}" height="${h}">${rect(0, 0, w, h, 0, '#fff')}${cat}</mask><g mask="url(#stood)">${body}</g>`,
    { density: 0.75, cover: true },
  );
})();

// ---- the rack

const pole = svg(
  30,
  RACK.height,
  rect(3, 0, 24, RACK.height, 9, STEEL) +
    rect(8, 6, 5, RACK.height - 12, 2, '#fff', 'opacity=".7"') +
    rect(0, RACK.height - 22, 30, 22, 7, soft('#7F8D9B')) +
    [120, 264, 408].map((y) => rect(0, RACK.height - y + 60, 30, 14, 5, soft('#FF8F7A'))).join(''),
  lift,
);

const board = (colour: string) =>
  svg(
    RACK.width,
    RACK.thick,
    rect(0, 0, RACK.width, RACK.thick, 9, soft(colour)) +
      line(`M40 11H${RACK.width - 90}M120 18H${RACK.width - 30}`, 2.5, darker(colour, 0.25), 'opacity=".4"') +
      gleam(16, 3, RACK.width - 32, 4, 0.6),
    lift,
  );

const wires = (height: number, count: number) =>
  svg(
    280,
    height,
    Array.from({ length: count }, (_, i) => {
      const x = 14 + (i * 252) / (count - 1);
      return line(`M${x} ${height - 8}V8`, 7, '#9AA9B8') + line(`M${x - 1} ${height - 12}V12`, 2, '#fff');
    }).join('') +
      line(`M8 8H272M8 ${height - 7}H272`, 9, '#B9C6D2') +
      line(`M10 6H270`, 2.5, '#fff'),
    lift,
  );

const plate = (rim: string) =>
  svg(
    92,
    92,
    oval(46, 46, 46, 46, soft(rim)) +
      oval(46, 46, 37, 37, '#FFFFFF') +
      oval(46, 48, 28, 28, down('#E9EEF2', '#FFFFFF')) +
      put(46, 48, heart(rim, 'opacity=".8"'), 0, 0.6),
    lift,
  );

const pot = svg(
  158,
  92,
  line('M14 26h-10v26h12M144 26h10v26h-12', 10, darker(COLOURS.coral, 0.35)) +
    path('M12 8H146L140 72C139 86 130 92 118 92H40C28 92 19 86 18 72z', soft(COLOURS.coral)) +
    rect(8, 0, 142, 15, 7, soft(lighter(COLOURS.coral, 0.25))) +
    line('M30 26l5 40', 8, '#fff', 'opacity=".5"') +
    put(80, 52, paw('#FFF3E2', 'opacity=".9"'), 0, 0.8),
  lift,
);

const things = {
  汤锅: pot,
  水壶: icon('teapot', 106, lift),
  盆栽: icon('potted-plant', 112, lift),
  油瓶: bottle('#F2B63C', 54, 116, COLOURS.leaf),
  杯子: cup(COLOURS.mint, 82),
  碗: svg(
    96,
    62,
    path('M2 10H94C92 42 74 58 48 58S4 42 2 10z', soft('#7FB6E8')) +
      oval(48, 10, 46, 9, '#FFFFFF') +
      oval(48, 11, 38, 6, '#DDE9F2') +
      line('M16 26q32 16 64 0', 5, '#fff', 'opacity=".7"') +
      rect(32, 54, 32, 8, 4, darker('#7FB6E8', 0.2)),
    lift,
  ),
  盘子2: plate('#FF9C8A'),
  调料: jar(COLOURS.honey, 66, 100),
  平底锅: icon('pot-of-food', 116, lift),
  面包: icon('bread', 104, lift),
} satisfies Record<string, Art>;

const parts = {
  左杆子: pole,
  右杆子: pole,
  台面1: board(WOOD),
  台面2: board(WOOD),
  台面3: board(WOOD),
  碗架后: wires(96, 8),
  碗架: wires(46, 5),
} satisfies Record<string, Art>;

const { width: BW, height: BH } = BOX;

export default art({
  room: room(
    { light: 'lamp', wall: ['#CFEDEE', '#A9D6DC'], pattern: 'plain', horizon: TOP.far },
    tiles,
    mosaic(-484, 112, 196, put(0, 8, put(-210, -180, catHead({ mood: 'happy' })), 0, 0.46)),
    mosaic(484, 112, 196, fish),
    shelfAt(SILL.x, SILL.y, SILL.width, COLOURS.coral),
    worktopAt(TOP.far, TOP.near, 'marble', '#5B9FB5'),
  ),
  油污: sauce,
  ...lit('lamp', { ...things, ...parts }),
  ...targets({ ...things, ...parts }),
  锅盖: svg(
    150,
    44,
    path('M4 38C10 14 40 8 75 8S140 14 146 38z', soft(lighter(COLOURS.coral, 0.1))) +
      rect(0, 34, 150, 10, 5, darker(COLOURS.coral, 0.2)) +
      oval(75, 7, 15, 8, soft(COLOURS.honey)) +
      gleam(34, 15, 50, 5, 0.6),
    lift,
  ),
  锅猫: svg(150, 130, put(75, 76, put(-210, -210, catHead({ mood: 'happy' })), 0, 0.36)),
  锅尾: svg(
    70,
    70,
    line('M6 62C30 66 46 50 42 30', 19, '#F9A94F') +
      line('M42 32C41 22 44 16 50 12', 19, '#FFF3E2') +
      line('M20 62v-2M34 54l-2-2', 6, '#D97A24'),
  ),
  灯光: svg(160, 60, path('M6 0H154L160 60H0z', down('#FFF2B8D8', '#FFE08A00')), { density: 0.6 }),
  海绵擦: svg(
    128,
    76,
    rect(0, 6, 128, 66, 18, soft('#FFD257')) +
      rect(0, 48, 128, 26, 12, soft('#58BE7C')) +
      [
        [24, 24, 7],
        [54, 34, 5],
        [82, 20, 8],
        [106, 34, 5],
      ]
        .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#E0A92E', 'opacity=".6"'))
        .join('') +
      gleam(14, 10, 94, 6, 0.7),
    lift,
  ),
  清洁剂: sprayBottle('#7CC7F2', 150),
  箱子: svg(
    BW,
    BH,
    rect(6, 0, BW - 12, BH, 12, soft('#E0A86A')) +
      rect(6, 0, BW - 12, 18, 0, '#6B3F2A', 'opacity=".18"') +
      rect(BW / 2 - 18, 0, 36, BH, 0, '#F6DDA8', 'opacity=".8"') +
      put(BW / 2 - 64, 78, paw('#A9692E', 'opacity=".7"'), 0, 0.9) +
      iconBody('cooking', BW / 2 + 64, 76, 62),
    lift,
  ),
  箱盖: svg(
    BW + 8,
    40,
    rect(0, 0, BW + 8, 38, 10, soft('#EBB87C')) +
      rect(BW / 2 - 14, 0, 36, 38, 0, '#F6DDA8') +
      gleam(14, 5, BW - 20, 5, 0.6),
    lift,
  ),
});
