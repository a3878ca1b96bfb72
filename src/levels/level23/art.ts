// A barber's shop: a man with a very long beard, and everything for a shave and a clean face.

import { type Art, art, iconBody, svg } from '../../art/define.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  ball as shade,
  soft,
} from '../../art/paint.ts';
import { frameAt, mirrorAt, piece, room, shelfAt, thing, trayAt } from '../../art/rooms.ts';
import { bottle, cloth, jar, sprayBottle } from '../../art/things.ts';
import { pricker, squeezer } from '../../art/tools.ts';

const lift = { shadow: 'lift' } as const;

// ---- the man: all parts of him are drawn in the same box, so that the layers fit

const part = (body: string, cover = false): Art => svg(640, 760, body, { density: 1.15, cover });

const SKIN = '#FFD2A6';
const HAIR = '#7A4A2C';
const BEARD =
  'M136 330c4 40 26 52 60 56 50 4 84-10 124-10s74 14 124 10c34-4 56-16 60-56 10 60 4 150-44 212-34 44-84 66-140 66s-106-22-140-66C132 480 126 390 136 330z';
const LIPS = 'M256 450c24-18 104-18 128 0-12 40-116 40-128 0z';
const FACE =
  'M320 118c120 0 186 84 186 206 0 90-20 150-58 204-34 48-76 70-128 70s-94-22-128-70c-38-54-58-114-58-204 0-122 66-206 186-206z';

/** The shaved face, from the hairline to the chin. */
const SKIN_ONLY =
  'M158 242c68 16 168 6 208-34c30 28 80 44 120 44c8 28 14 52 20 72c0 90-20 150-58 204-34 48-76 70-128 70s-94-22-128-70c-38-54-58-114-58-204c6-30 14-58 24-82z';

const ear = (side: number) =>
  put(
    320 + side * 192,
    336,
    `${oval(0, 0, 34, 46, soft(darker(SKIN, 0.08)))}${line(`M${side * 4}-20c${side * 18} 6 ${side * 14} 32 ${side * -2} 36`, 6, darker(SKIN, 0.35), 'opacity=".5"')}`,
  );

const eye = (x: number) =>
  `${oval(x, 290, 27, 30, '#FFFFFF')}${oval(x, 293, 18, 22, down('#5E3B29', '#2E1A12'))}${oval(x - 6, 284, 7, 8, '#fff')}${oval(x + 6, 302, 4, 4, '#fff', 'opacity=".8"')}`;

const brow = (x: number, turn: number) => put(x, 238, line('M-34 6c18-16 48-16 68 0', 17, HAIR), turn);

const closedEye = (x: number, open: number) =>
  `${oval(x, 290, 33, 35, SKIN)}${line(`M${x - 28} ${296 - open}c14 ${14 + open} 42 ${14 + open} 56 0`, 7, '#5E3B29')}${line(`M${x - 26} ${300 - open}l-8 7M${x + 26} ${300 - open}l8 7`, 5, '#5E3B29')}`;

/** Rows of curls, clipped to a shape. */
const curls = (id: string, shape: string, colour: string, top: number, bottom: number) => {
  const rows: string[] = [];
  for (let y = top, row = 0; y < bottom; y += 30, row++)
    for (let x = 100 + (row % 2) * 22; x < 550; x += 44) rows.push(`M${x} ${y}c4 20 26 22 30 2`);
  return `<clipPath id="${id}"><path clip-rule="evenodd" d="${shape}${LIPS}"/></clipPath><g clip-path="url(#${id})">${line(rows.join(''), 6, colour, 'opacity=".55"')}</g>`;
};

/** A shape with a hole for the mouth. */
const around = (shape: string, fill: string, more = '') => path(`${shape}${LIPS}`, fill, `fill-rule="evenodd" ${more}`);

const LONG =
  'M128 312c2 50 30 66 66 70 50 6 90-14 126-14s76 20 126 14c36-4 64-20 66-70 20 70 20 150 2 210 14 8 10 34-14 44 6 24-14 44-38 42 2 28-26 46-50 36-8 32-44 46-66 26-10 34-42 38-56 8-20 16-54 4-58-26-26 8-50-12-48-38-26 4-48-16-42-42-26-12-30-36-18-50-18-60-16-140 4-210z';

const foam = (id: string, shape: string, spots: [number, number, number][]) =>
  `${path(shape, soft('#F4FBFF'))}<clipPath id="${id}">${path(shape, '#fff')}</clipPath><g clip-path="url(#${id})">${spots.map(([x, y, r]) => oval(x, y, r, r, shade('#FFFFFF', '#F2FAFF', '#CFEAF8'))).join('')}</g>`;

const scattered = (count: number, left: number, right: number, top: number, bottom: number, size: number) =>
  Array.from({ length: count }, (_, i): [number, number, number] => [
    left + ((i * 0.7548777) % 1) * (right - left),
    top + ((i * 0.5698403) % 1) * (bottom - top),
    size * (0.7 + ((i * 0.37) % 1) * 0.7),
  ]);

/** A bird's nest in the beard. */
const nest = svg(
  150,
  130,
  iconBody('baby-chick', 75, 44, 84) +
    path('M10 66Q75 92 140 66Q142 126 75 126Q8 126 10 66z', soft('#B98A55')) +
    line(
      'M14 78q30 20 60 16t62-18M18 96q34 18 64 12t52-16M34 112q30 10 76 0M30 70l30 44M70 82l24 38M112 78l-30 44',
      5,
      '#7A5230',
      'opacity=".7"',
    ) +
    line('M2 74l26 8M148 70l-28 12M20 122l20-10', 5, '#E0B878'),
  lift,
);

/** Curls that the cat has crept into. */
const pocket = (): Art => {
  const shape =
    'M6 30Q95 4 184 30C196 70 180 104 160 116C140 134 120 120 95 132C70 120 50 134 30 116C10 104-6 70 6 30z';
  return svg(
    190,
    136,
    path(shape, soft(HAIR)) +
      cut(
        shape,
        line(
          Array.from(
            { length: 20 },
            (_, i) =>
              `M${(i % 5) * 42 - 6 + (i > 4 && i < 10 ? 20 : 0)} ${30 + Math.floor(i / 5) * 30}c4 20 26 22 30 2`,
          ).join(''),
          6,
          darker(HAIR, 0.5),
          'opacity=".55"',
        ),
      ),
  );
};

const stubble = scattered(330, 130, 510, 332, 606, 4)
  .map(([x, y, r]) => `M${x.toFixed(0)} ${y.toFixed(0)}l${(r - 4).toFixed(1)} 9`)
  .join('');

const uncle = part(
  [
    // Neck and the barber's cape.
    rect(250, 540, 140, 130, 40, soft(darker(SKIN, 0.14))),
    path(
      'M320 640c40 0 70-20 90-34 90 16 190 50 210 154H20c20-104 120-138 210-154 20 14 50 34 90 34z',
      soft('#8FD3F0'),
    ),
    line('M232 610c20 30 50 44 88 44s68-14 88-44', 18, '#FFFFFF'),
    line('M150 680l-20 80M490 680l20 80M320 690v70', 6, '#FFFFFF', 'opacity=".4"'),
    ear(-1),
    ear(1),
    path(FACE, soft(SKIN)),
    oval(320, 560, 120, 40, glow('#C9774433', '#C9774400')),
    // A cleft chin.
    line('M320 546q-5 14 0 30', 9, darker(SKIN, 0.3), 'opacity=".7"'),
    // Hair: short at the sides, a proud wave on top.
    path(
      'M128 330c-18-110 40-226 178-232 60-30 150 0 160 50 44 40 56 110 46 182-12-20-18-50-26-78-40 0-90-16-120-44-40 40-140 50-208 34-12 28-18 62-30 88z',
      soft(HAIR),
    ),
    line('M190 190c50 6 120 0 160-34M250 130c50-16 110-8 140 24', 8, lighter(HAIR, 0.3), 'opacity=".5"'),
    eye(242),
    eye(398),
    brow(242, -4),
    brow(398, 4),
    oval(196, 352, 30, 20, glow('#FF8B7AAA', '#FF8B7A00')),
    oval(444, 352, 30, 20, glow('#FF8B7AAA', '#FF8B7A00')),
    oval(320, 346, 34, 28, round(darker(SKIN, 0.1))),
    oval(308, 336, 9, 6, '#fff', 'opacity=".6"'),
    path('M268 452c30 10 74 10 104 0-8 34-96 34-104 0z', '#B8483E'),
    path('M286 470c20-8 48-8 68 0-12 14-56 14-68 0z', '#FF8B7A'),
    line('M264 450c34 12 78 12 112 0', 6, '#8A4A24'),
  ].join(''),
);

// ---- tools: except for the towel, they stand upright, with the tip at the top

const steel = down('#F2F7FB', '#A9B8C6');

/** Half of a pair of scissors. The screw is in the middle of the picture. */
const blade = (side: 1 | -1): Art =>
  svg(
    90,
    170,
    `<g transform="translate(45 85) scale(${side} 1)">${path('M-5 8C-9-20-4-60 4-80c8 20 10 60 7 88z', steel)}${path('M-4 4l12 2c2 20 10 26 16 34l-12 8C2 40-4 24-4 4z', soft(COLOURS.coral))}<ellipse cx="22" cy="58" rx="17" ry="22" fill="none" stroke="${COLOURS.coral}" stroke-width="11"/>${side > 0 ? oval(2, 0, 6, 6, '#7C8B99') : ''}</g>`,
    lift,
  );

const handle = (x: number, y: number, width: number, height: number, colour: string) =>
  rect(x, y, width, height, width / 2, soft(colour)) + gleam(x + width * 0.2, y + 8, width * 0.25, height - 16, 0.5);

const clipping = (turn: number, colour: string): Art =>
  svg(44, 30, put(22, 15, line('M-16 4c6-12 16-14 20-4M-8 9c8-10 18-10 24-2M-12-4c8-6 14-6 20-2', 5, colour), turn));

const foamPuff = svg(
  84,
  70,
  scattered(11, 18, 66, 16, 54, 15)
    .map(([x, y, r]) => oval(x, y, r, r, shade('#FFFFFF', '#F2FAFF', '#CFEAF8')))
    .join(''),
);

export default art({
  room: room(
    {
      wall: ['#E4F5F0', '#C6E8DE'],
      pattern: 'tiles',
      ink: ['#FFFFFF', 0.7],
      horizon: -230,
      ground: 'tiles',
      wainscot: { look: 'panels', height: 160, colours: ['#FFF4E2', '#F6DFC2'] },
    },
    mirrorAt(0, 90, 560, 560),
    shelfAt(-480, 250, 240),
    thing(jar('#9ADCF5'), -430, 296, 0.76),
    thing(bottle(COLOURS.mint), -500, 300, 0.58),
    frameAt(
      440,
      322,
      110,
      70,
      put(0, 4, line('M-34 0c10-18 24-18 34 0 10-18 24-18 34 0-10 12-24 12-34 2-10 10-24 10-34-2z', 8, HAIR)),
    ),
  ),
  tray: piece(320, 560, trayAt(0, 0, 316, 540, '#F7C793')),

  uncle,
  鸟窝: nest,
  胡子窝: pocket(),
  梳子: svg(
    120,
    52,
    rect(0, 0, 120, 22, 10, soft(COLOURS.mint)) +
      Array.from({ length: 12 }, (_, i) => rect(4 + i * 9.6, 16, 5, 34, 2, i % 5 === 3 ? '#00000000' : '#4CC79B')).join(
        '',
      ),
    { turn: 24, ...lift },
  ),
  鱼骨: svg(
    110,
    50,
    line('M18 25H84M34 12v26M48 10v30M62 12v26', 6, '#FFF8EE') +
      path('M82 25C84 6 108 10 108 25S84 44 82 25z', '#FFF8EE') +
      oval(96, 21, 3.5, 3.5, '#7A5230') +
      path('M20 25L2 12V38z', '#FFF8EE'),
    { turn: -18, ...lift },
  ),
  /** The smile that the beard has hidden. */
  笑: svg(
    170,
    80,
    path('M8 10Q85 34 162 10C156 62 120 78 85 78S14 62 8 10z', '#9C352C') +
      path('M14 14Q85 38 156 14C154 34 146 42 138 46Q85 58 32 46C24 42 16 34 14 14z', '#FFFFFF') +
      line('M50 26v24M85 30v24M120 26v24', 3, '#DCE6EC') +
      line('M4 8q6-8 14 2M166 8q-6-8-14 2', 6, '#C77B4E'),
  ),
  /** More of the cape, for tall screens like those of tablets. */
  cape: svg(600, 140, rect(0, 0, 600, 140, 0, darker('#8FD3F0', 0.1))),
  long: part(around(LONG, soft(HAIR)) + curls('long', LONG, darker(HAIR, 0.5), 330, 710), true),
  beard: part(around(BEARD, soft(lighter(HAIR, 0.12))) + curls('short', BEARD, darker(HAIR, 0.3), 340, 610), true),
  stubble: part(
    `<clipPath id="jaw">${path(FACE, '#fff')}</clipPath><g clip-path="url(#jaw)">${around(BEARD, '#A9795A', 'opacity=".38"')}<clipPath id="chin"><path clip-rule="evenodd" d="${BEARD}${LIPS}"/></clipPath><g clip-path="url(#chin)">${line(stubble, 3.5, '#6B4630', 'opacity=".8"')}</g></g>`,
    true,
  ),
  foam: part(
    foam('foam', `${BEARD}`, scattered(80, 130, 510, 350, 610, 22)) + path(LIPS, '#FF9C8A', 'opacity=".75"'),
    true,
  ),
  wash: part(
    `${foam('wash', SKIN_ONLY, scattered(110, 130, 510, 200, 600, 24))}${oval(320, 346, 34, 28, round(darker(SKIN, 0.1)))}`,
    true,
  ),
  眼睛1: part(closedEye(242, 10) + closedEye(398, 10)),
  眼睛2: part(closedEye(242, 0) + closedEye(398, 0)),
  痘痘: svg(
    72,
    66,
    oval(36, 34, 36, 31, glow('#F0574ADD', '#FF7A6AAA', '#FF7A6A00')) +
      oval(36, 31, 21, 19, round('#F4584A')) +
      oval(36, 26, 10, 8, soft('#FFF6D8')) +
      oval(27, 22, 5, 3.5, '#fff', 'opacity=".7"'),
  ),
  /** The mark that the pimple leaves. */
  痘印: svg(
    72,
    66,
    oval(36, 34, 22, 18, glow('#FF8B7A99', '#FF8B7A00')) +
      oval(36, 34, 11, 8, '#E8705F', 'opacity=".75"') +
      oval(36, 35, 5, 3, '#B8483E', 'opacity=".7"'),
  ),
  /** Greasy spots, left by all that cream. */
  油光: part(
    [
      [330, 246, 40, 13, 0],
      [318, 322, 18, 11, 0],
      [214, 404, 34, 13, 40],
      [430, 404, 34, 13, -40],
      [320, 520, 46, 14, 0],
    ]
      .map(([x, y, rx, ry, turn]) =>
        put(
          x!,
          y!,
          oval(0, 0, rx! * 1.5, ry! * 2, glow('#FFE38ACC', '#FFE38A00')) +
            oval(-rx! * 0.2, -2, rx! * 0.7, ry! * 0.42, '#fff', 'opacity=".85"'),
          turn,
        ),
      )
      .join(''),
  ),
  大黑头: svg(
    26,
    24,
    oval(13, 12, 12, 11, soft('#FFF1C4')) + oval(13, 12, 7, 6.5, soft('#5C3019')) + oval(10, 9, 2, 1.6, '#fff'),
  ),
  scar: svg(
    52,
    48,
    path('M4 26C2 10 14 4 26 6C40 0 52 12 48 26C50 40 36 46 26 44C12 48 4 38 4 26z', soft('#FFE08A')) +
      oval(16, 14, 6, 4, '#fff', 'opacity=".8"'),
    { cover: true },
  ),
  cream: svg(
    96,
    88,
    path(
      'M8 44c-6-26 24-42 44-38 26-4 44 20 38 42-4 24-32 36-52 30C22 78 10 64 8 44z',
      soft('#FFFFFF'),
      'opacity=".95"',
    ) + line('M28 40c10-14 32-14 40 0', 6, '#DCEFF8'),
    { cover: true },
  ),

  剪刀1: blade(1),
  剪刀2: blade(-1),
  电动剃须刀: svg(
    96,
    164,
    `${path('M14 44h68l-8 104c-1 10-8 16-18 16H40c-10 0-17-6-18-16z', soft('#5FA8E0'))}${rect(6, 8, 84, 46, 22, soft('#4A5A6C'))}${[28, 68].map((x) => `${oval(x, 28, 17, 17, steel)}${oval(x, 28, 9, 9, '#5B6B7A')}`).join('')}${oval(48, 88, 12, 12, soft('#FFFFFF'))}${line('M48 112v24', 7, '#fff', 'opacity=".6"')}`,
    lift,
  ),
  剃须泡沫: svg(
    70,
    168,
    `${rect(0, 40, 70, 128, 16, soft('#FF8474'))}${rect(0, 78, 70, 46, 0, '#FFF8EE')}${put(35, 101, line('M-20 0c6-10 14-10 20 0 6-10 14-10 20 0', 7, HAIR))}${rect(10, 26, 50, 20, 8, steel)}${rect(24, 4, 22, 26, 7, soft('#FFFFFF'))}${gleam(9, 50, 9, 108, 0.4)}`,
    lift,
  ),
  盖子: svg(66, 52, rect(0, 0, 66, 52, 14, soft('#FFF1DA')) + gleam(9, 8, 9, 34, 0.8), lift),
  puff: foamPuff,
  剃须刀: svg(
    96,
    168,
    `${handle(37, 34, 22, 134, '#4CC79B')}${rect(2, 6, 92, 30, 10, soft('#3F8F7A'))}${rect(8, 2, 80, 8, 4, steel)}${rect(8, 13, 80, 5, 2, steel)}`,
    lift,
  ),
  挤痘针: pricker(),
  挤痘器: squeezer(),
  面签棒: svg(
    34,
    164,
    `${rect(13, 20, 8, 130, 4, soft('#F7E2C4'))}${oval(17, 20, 14, 20, soft('#FFFFFF'))}${oval(17, 148, 12, 16, soft('#FFFFFF'))}${oval(17, 12, 12, 11, soft('#BFE9FA'))}`,
    lift,
  ),
  洗面奶: svg(
    76,
    166,
    `${path('M2 166h72l-8-118H10z', soft('#A884E6'))}${rect(0, 152, 76, 14, 4, darker('#A884E6', 0.1))}${rect(14, 16, 48, 36, 10, soft('#FFFFFF'))}${oval(38, 102, 22, 22, '#FFF8EE')}${put(38, 102, path('M0-14c9 12 11 15 11 19a11 11 0 0 1-22 0c0-4 2-7 11-19z', COLOURS.blue))}`,
    lift,
  ),
  毛巾: cloth('#FFA6B8', 132, 96),
  爽肤水: sprayBottle('#8FD8E8', 168, COLOURS.white),
  碎胡子1: clipping(0, HAIR),
  碎胡子2: clipping(60, HAIR),
  碎胡子3: clipping(120, HAIR),
  碎胡子4: clipping(20, lighter(HAIR, 0.2)),
  碎胡子5: clipping(80, lighter(HAIR, 0.2)),
  碎胡子6: clipping(140, lighter(HAIR, 0.2)),
});
