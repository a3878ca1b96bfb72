// A tub on the tiles behind the house, seen from above, and the girl whose dress is washed in it.

import { catArm } from '../../art/catArm.ts';
import { art, svg } from '../../art/define.ts';
import { type Brows, brows, type Eyes, eyes, HAIR, layer, type Mouth, mouth, person, SKINS } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  inside,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  rugAt,
  scatter,
  shadowed,
  soft,
  windowAt,
} from '../../art/rooms.ts';
import { hairDryer, scrubBrush, showerHead, soap, spray, tray } from '../../art/tools.ts';
import * as dress from './dress.art.ts';

const lift = { shadow: 'lift' } as const;
const MUD = '#8A5B3C';

const print = (x: number, y: number, turn: number, opacity: number, size = 1) =>
  at(x, y, paw(MUD, `opacity="${opacity}"`), turn, size);

const tub = at(
  0,
  -30,
  [
    shadowed(rect(-412, -322, 824, 648, 200, down('#5FA8DC', '#3F86BD'))),
    rect(-404, -318, 808, 636, 194, down('#FFFFFF', '#E6EEF4')),
    rect(-376, -292, 752, 586, 172, down('#9FC4DA', '#CFE6F2')),
    rect(-368, -272, 736, 562, 164, down('#BFE9F8', '#93D4F0')),
    scatter(16, 640, 470, (x, y) => put(x - 320, y - 230, line('M-34 0q17-13 34 0t34 0', 6, '#fff', 'opacity=".5"'))),
    line('M-330-130C-322-214-270-262-190-268', 12, '#fff', 'opacity=".55"'),
  ].join(''),
);

/** Washing powder: an open box with a shirt and bubbles on its label. */
const carton = svg(
  100,
  152,
  [
    path('M2 34L18 10H82L98 34z', '#3F7FB8'),
    path('M8 38C12 14 34 22 40 12S66 8 70 16 90 20 92 38z', '#FFFFFF'),
    scatter(12, 66, 16, (x, y) => oval(17 + x, 18 + y, 2.5, 2.5, '#8FC4EC')),
    rect(0, 32, 100, 120, 8, soft('#5FA8E0')),
    oval(50, 94, 43, 40, '#FFF8EC'),
    path('M36 74L20 86 28 100 34 96V118H66V96L72 100 80 86 64 74C60 82 40 82 36 74z', COLOURS.coral),
    oval(22, 122, 9, 9, '#BFE8FA'),
    oval(80, 120, 12, 12, '#BFE8FA'),
    oval(76, 116, 3.5, 3.5, '#FFFFFF'),
    gleam(10, 38, 70, 6, 0.5),
  ].join(''),
  lift,
);

/** A jug of detergent, with a handle. */
const jug = svg(
  104,
  140,
  [
    path(
      'M30 10H62V26C92 30 104 50 104 74V122C104 134 98 140 86 140H18C6 140 0 134 0 122V66C0 44 14 30 30 26z',
      soft(COLOURS.mint),
    ),
    rect(74, 50, 16, 50, 8, darker(COLOURS.mint, 0.3), 'opacity=".55"'),
    oval(38, 88, 30, 30, '#FFF8EC'),
    put(38, 90, path('M0-20C11-5 16 2 16 10A16 16 0 0 1-16 10C-16 2-11-5 0-20z', down('#8FE0F0', '#3FA9D8'))),
    rect(30, 4, 32, 14, 4, darker(COLOURS.mint, 0.2)),
    line('M10 66v56', 6, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

/** An iron from above, with its tip at the top. */
const iron = svg(
  118,
  160,
  [
    path(
      'M59 0C84 24 112 78 112 128C112 150 104 158 90 158H28C14 158 6 150 6 128C6 78 34 24 59 0z',
      down('#F4F8FB', '#A9B8C6'),
    ),
    path(
      'M59 20C78 42 98 84 98 124C98 140 92 146 82 146H36C26 146 20 140 20 124C20 84 40 42 59 20z',
      soft(COLOURS.coral),
    ),
    rect(46, 52, 26, 88, 13, soft('#FFFFFF')),
    rect(51, 58, 16, 76, 8, down('#E6DDD8', '#FFFFFF')),
    oval(59, 40, 7, 7, '#FFE27A'),
    line('M32 112C34 86 42 66 50 54', 5, '#fff', 'opacity=".55"'),
  ].join(''),
  lift,
);

/** A padded ironing board that covers most of the tub. */
const board = svg(
  690,
  690,
  [
    rect(0, 0, 690, 690, 70, down('#E9B98B', '#B98050')),
    rect(14, 10, 662, 662, 60, soft('#FFF6EA')),
    ...Array.from({ length: 49 }, (_, i) =>
      put(75 + (i % 7) * 90, 75 + Math.floor(i / 7) * 90, rect(-11, -11, 22, 22, 5, i % 2 ? '#F7B9C0' : '#A9DCE8'), 45),
    ),
    rect(28, 24, 634, 634, 50, 'none', 'stroke="#E7A98F" stroke-width="5" stroke-dasharray="16 12"'),
  ].join(''),
  { ...lift, density: 0.6 },
);

/** Dirty water. The scene tints it in the colour of what was washed off. */
const water = svg(
  724,
  552,
  [
    path(
      'M170 6C300-8 440 10 560 6C670 8 722 80 716 200C726 290 712 380 708 430C690 530 600 548 500 542C380 556 260 540 170 546C60 544 6 480 12 370C-2 270 10 200 8 130C20 40 90 4 170 6z',
      glow('#FFFFFFF0', '#FFFFFFE0', '#FFFFFF90'),
    ),
    scatter(30, 640, 470, (x, y, i) =>
      put(x + 42, y + 40, line('M-30 0q15-11 30 0t30 0', 7, i % 2 ? '#E3DCD6' : '#D2C8C0', 'opacity=".8"')),
    ),
  ].join(''),
  { density: 0.35 },
);

// ---- the girl who owns the dress

const SKIN = SKINS.fair;

/** The girl without her head, drawn around the middle of the dress that she will wear. */
const girl = [
  oval(0, 226, 96, 14, '#6B3F2A', 'opacity=".2"'),
  [-1, 1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)">${rect(14, 60, 30, 158, 14, soft(SKIN))}${path('M8 222C8 200 22 196 30 196S56 204 58 222z', soft(COLOURS.coral))}${line('M60-112C96-96 108-40 122 12', 25, soft(SKIN))}${oval(124, 18, 16, 17, soft(SKIN))}</g>`,
    )
    .join(''),
  path('M-24-170H24V-112H-24z', down(darker(SKIN, 0.34), darker(SKIN, 0.1))),
  path(
    'M-60-124C-40-136-30-134-24-132C-14-112 14-112 24-132C30-134 40-136 60-124C54-90 38-60 34-20L76 104H-76L-34-20C-38-60-54-90-60-124z',
    soft('#FFFFFF'),
  ),
  line('M-72 96C-40 108 40 108 72 96', 10, '#FFD3DC'),
].join('');

/** The head and its faces, all drawn around the point between the eyes. */
const head = person({
  age: 'woman',
  cut: 'bun',
  hair: 'brown',
  without: ['clothes', 'neck', 'eyes', 'brows', 'mouth'],
});
const BROW = darker(HAIR.brown, 0.3);
const face = (eye: Eyes, brow: Brows, lip: Mouth) =>
  layer(put(0, 0, eyes(eye, { lashes: true }) + brows(brow, BROW, 11) + mouth(lip), 0, 0.46), 130, 150);

const rail = svg(
  370,
  130,
  put(
    185,
    50,
    [
      line('M-150 0V-36M150 0V-36', 9, soft(COLOURS.cocoa)),
      rect(-180, -8, 360, 18, 9, soft(COLOURS.wood)),
      line('M0 30V18C0 8 14 8 14-2S-2-14-4-4', 6, '#9AA7B5'),
      line('M-84 66L0 30L84 66', 13, soft(COLOURS.wood)),
    ].join(''),
  ),
  lift,
);

export default art({
  room: fromAbove(
    'tiles',
    { light: 'morning', colour: '#F2D2AE' },
    print(-470, -452, -30, 0.5),
    print(-410, -420, -50, 0.6),
    print(-372, -366, -20, 0.7),
    tub,
    print(-318, -326, -34, 0.9),
    print(-338, 250, 20, 0.35, 0.9),
  ),
  tray: tray(196, 566, 'bamboo'),
  污水: water,
  烫台: board,

  裙子: dress.dress,
  泥: dress.mud,
  皱: dress.wrinkles,
  水珠: dress.drops,
  洗衣粉层: dress.powder,
  洗衣液层: dress.liquid,
  香皂层: dress.lather,

  洗衣粉: carton,
  刷子: scrubBrush(COLOURS.coral),
  花洒: showerHead(COLOURS.blue),
  洗衣液: jug,
  盖子: svg(44, 30, rect(0, 0, 44, 30, 8, soft('#FFFFFF')) + line('M12 8v14M22 8v14M32 8v14', 3, '#D5CCC6'), lift),
  香皂: soap(COLOURS.rose),
  漂白剂: spray(COLOURS.lilac),
  吹风机: hairDryer(COLOURS.mint),
  烫斗: iron,
  /** The muddy paw of the cat that has made the dress dirty. */
  猫手: svg(
    96,
    330,
    inside(catArm(), 48, 165) +
      path('M10 276C8 244 88 244 86 276C90 312 66 316 48 316S6 312 10 276z', down('#9C6B45', '#7A4E30')) +
      line('M34 288v14M48 292v14M62 288v14', 5, '#5C3921'),
    lift,
  ),

  /** Has a low resolution, so that the room looks out of focus and the girl stands out. */
  衣帽间: {
    ...room(
      { light: 'morning', wall: COLOURS.lilac, pattern: 'stripes', ink: ['#FFFFFF', 0.4], horizon: -190 },
      windowAt(-80, 190, COLOURS.rose),
      rugAt(110, -310, 460, 100, [COLOURS.rose, '#FFD3DC', '#FFF1F4']),
      ...[0, 1, 2, 3, 4].map((i) =>
        at(860 - i * 92, -360 + (i % 2) * 34, `<g transform="scale(1 .55)">${paw(MUD, 'opacity=".8"')}</g>`, 0, 1.1),
      ),
    ),
    density: 0.5,
  },
  衣架: rail,
  女孩: svg(300, 420, put(150, 180, girl)),
  头: layer(put(0, 0, head, 0, 0.46), 230, 320),
  着急: face('open', 'sad', 'wobbly'),
  开心: face('happy', 'up', 'laugh'),
  泥爪: svg(
    56,
    36,
    path('M2 18C2-4 54-4 54 18C54 36 2 36 2 18z', down('#9C6B45', '#7A4E30')) +
      line('M20 16v9M35 16v9', 3.5, '#5C3921'),
  ),
});
