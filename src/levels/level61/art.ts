// A teahouse garden where an old rocker has his ear cleaned, and the tools for it.

import { curledBody, curledHead } from '../../art/animals.ts';
import { art, svg, targets } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lanternAt,
  lighter,
  line,
  lit,
  mix,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  scatter,
  scene,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { makeupBrush, scraper, tray, tweezers } from '../../art/tools.ts';
import { asleep, burrow, combLeft, combRight, handle, quaver, singing, wax, woken } from './burrow.art.ts';
import { dust, eyes, glitter, grandpa, shades } from './grandpa.art.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'noon';
const BAMBOO = '#E3BE6E';

// ---- the garden

const stalk = (x: number, width: number, colour: string, lean = 0) =>
  put(
    x,
    500,
    rect(-width / 2, -540, width, 1080, 4, soft(colour)) +
      gleam(-width * 0.3, -530, width * 0.2, 1060, 0.35) +
      Array.from({ length: 6 }, (_, i) =>
        rect(-width * 0.6, -470 + i * 178 + ((x * 7) % 60), width * 1.2, width * 0.2, 4, darker(colour, 0.22)),
      ).join(''),
    lean,
  );

const leaf = (x: number, y: number, turn: number, colour: string, size = 1) =>
  put(x, y, path('M0 0C16-22 62-30 104-2C64 16 20 16 0 0z', soft(colour)), turn, size);

const sprig = (x: number, y: number, colour: string, way = 1) =>
  [-150, -112, -70, -34].map((turn, i) => leaf(x, y + i * 6, turn * way + (way > 0 ? 0 : 180), colour, 0.9)).join('');

const GREEN = '#9CCB7C';

/** The back of a long bamboo chair. */
const chair = at(
  180,
  -170,
  shadowed(
    [
      rect(-250, -230, 560, 700, 70, soft(BAMBOO)),
      rect(-220, -200, 500, 640, 50, darker(BAMBOO, 0.3)),
      Array.from({ length: 13 }, (_, i) => rect(-214 + i * 38, -196, 32, 640, 10, soft(lighter(BAMBOO, 0.16)))).join(
        '',
      ),
      rect(-220, -40, 500, 22, 8, soft(BAMBOO)),
    ].join(''),
  ),
  0,
);

/** Tea in a cup with a lid, on a little table. */
const tea = at(
  -562,
  -268,
  [
    rect(-130, 40, 230, 26, 13, soft(COLOURS.cocoa)),
    rect(-90, 64, 22, 260, 6, soft(darker(COLOURS.cocoa, 0.2))),
    rect(40, 64, 22, 260, 6, soft(darker(COLOURS.cocoa, 0.2))),
    shadowed(
      [
        path('M-64 26C-30 48 30 48 64 26C40 42-40 42-64 26z', soft('#FFFFFF')),
        path('M-46-20H46C44 14 26 34 0 34S-44 14-46-20z', soft('#FFFFFF')),
        path('M-34 0C-18 8 16 8 34 0L30 10C14 18-14 18-30 10z', '#6FA8D8', 'opacity=".8"'),
        path('M-50-22C-40-46 40-46 50-22z', soft('#FFFFFF')),
        path('M-38-28C-20-38 20-38 38-28', 'none', 'stroke="#6FA8D8" stroke-width="5" opacity=".8"'),
        rect(-12, -54, 24, 14, 6, soft('#FFFFFF')),
      ].join(''),
      'lift',
    ),
  ].join(''),
);

const garden = scene(
  LIGHT,
  rect(0, 0, ROOM.width, ROOM.height, 0, down('#F3FAD9', '#CDE7B0', '#A9CF93')),
  oval(500, 300, 700, 480, glow('#FFFFFFCC', '#FFFFFF00')),
  ...[90, 330, 560, 790, 1180, 1420, 1640].map((x, i) =>
    stalk(x, 20 + (i % 3) * 5, mix(GREEN, '#E6F4C8', 0.62), (i % 3) - 1),
  ),
  ...[30, 214, 1330, 1560, 1760].map((x, i) =>
    stalk(x, 38 + (i % 2) * 8, mix(GREEN, '#DDEFC0', 0.25), (i % 3) * 1.4 - 1),
  ),
  sprig(214, 330, mix(GREEN, '#DDEFC0', 0.1)),
  sprig(40, 470, GREEN),
  sprig(1330, 210, mix(GREEN, '#DDEFC0', 0.1), -1),
  sprig(1590, 420, GREEN, -1),
  tea,
  chair,
  lanternAt(322, 232, '#FF6B55', 0.9, '茶'),
);

// ---- the tools for the ear

/** A slim, upright bamboo rod with `head` at its upper end. `end` is the drawing of its lower end. */
const rod = (head: string, end = '') =>
  svg(
    70,
    170,
    `${rect(31, 34, 8, 128, 4, soft(BAMBOO))}${rect(28, 92, 14, 10, 4, soft(COLOURS.coral))}${end}${put(35, 0, head)}`,
    lift,
  );

const spoon = rod(
  path('M-5 40C-8 26-15 20-15 10C-15 0 15 0 15 10C15 20 8 26 5 40z', soft(BAMBOO)) +
    oval(0, 11, 9, 6, darker(BAMBOO, 0.35)),
  put(35, 152, oval(0, 0, 16, 16, round(COLOURS.coral)) + line('M-5 14v14M5 14v14', 4, COLOURS.coral)),
);

const hook = rod(
  `<path d="M-4 42V30C-22 26-24 4 0 3S22 26 4 30V42" fill="none" stroke="#8B98A8" stroke-width="7" stroke-linejoin="round"/><path d="M-5 42V30C-19 24-20 8-2 5" fill="none" stroke="#fff" stroke-width="2.500" opacity=".8"/>`,
  rect(27, 110, 16, 52, 8, soft(COLOURS.lilac)),
);

/** A rod with goose down at its end. */
const down_ = svg(
  96,
  170,
  [
    rect(44, 70, 8, 96, 4, soft(BAMBOO)),
    scatter(16, 62, 62, (x, y, i) => oval(17 + x, 10 + y, 17 + (i % 3) * 3, 16, round('#FFFFFF'), 'opacity=".95"')),
    oval(48, 42, 36, 34, glow('#FFFFFF', '#FFFFFFAA', '#FFFFFF00')),
    line('M22 34q8-12 18-6M50 24q12-8 20 2M30 58q10 8 20 0M60 50q10 2 14-8', 3.5, '#DCD3E2'),
    oval(48, 92, 11, 11, round(COLOURS.honey)) + line('M42 95h12', 3, COLOURS.cocoa),
  ].join(''),
  lift,
);

const GOLD = '#FFC93F';

const link = (x: number, y: number, turn: number) =>
  put(x, y, oval(0, 0, 9, 6, 'none', `stroke="${GOLD}" stroke-width="5"`), turn);

const jewels = {
  链子: svg(
    92,
    140,
    [
      [30, 34, -30],
      [46, 44, -40],
      [58, 58, -66],
      [62, 76, 90],
      [54, 92, 56],
      [40, 102, 30],
    ]
      .map(([x, y, turn]) => link(x!, y!, turn!))
      .join('') +
      put(28, 25, oval(0, 0, 15, 15, round(GOLD)) + oval(-4, -5, 4, 3, '#fff')) +
      put(26, 115, oval(0, 0, 15, 15, round(GOLD)) + oval(-4, -5, 4, 3, '#fff')) +
      put(68, 92, path('M0-4L12 14L2 14L8 32L-12 8L-2 8z', soft('#FF6FA0'))),
    lift,
  ),
  星钉: svg(
    72,
    72,
    `<path d="M36 8l8.500 17.500 19 2.800-13.800 13.400 3.300 19L36 51.700 19 60.700l3.300-19L8.500 28.300l19-2.800z" fill="${soft('#6FC8F0')}" stroke="#FFFFFF" stroke-width="6" stroke-linejoin="round"/>${oval(30, 30, 5, 4, '#fff')}`,
    lift,
  ),
  金环: svg(
    96,
    136,
    [
      oval(48, 50, 34, 40, 'none', `stroke="${darker(GOLD, 0.25)}" stroke-width="13"`),
      oval(48, 48, 34, 40, 'none', `stroke="${GOLD}" stroke-width="11"`),
      line('M20 34C26 18 38 12 48 12', 4, '#fff', 'opacity=".9"'),
      put(
        48,
        108,
        path('M-20-16C-12-22 12-22 20-16C22-2 8 20 0 24C-8 20-22-2-20-16z', soft(COLOURS.coral)) +
          put(0, -3, quaver('#fff'), 0, 0.55),
      ),
    ].join(''),
    lift,
  ),
};

/** The box for the jewellery, with a hollow for each piece. */
const box = svg(
  240,
  420,
  [
    rect(0, 0, 240, 420, 40, soft('#8A4A3C')),
    rect(12, 12, 216, 396, 30, down('#B7435A', '#D95F72')),
    [84, 210, 330]
      .map(
        (y) =>
          oval(120, y, 66, 52, down('#8F2E46', '#B7435A')) +
          line(`M70 ${y + 30}C96 ${y + 56} 144 ${y + 56} 170 ${y + 30}`, 4, '#fff', 'opacity=".25"'),
      )
      .join(''),
    gleam(30, 18, 180, 7, 0.4),
  ].join(''),
  lift,
);

/** A thread that cleans the holes for earrings, with a loop to hold and a stiff end. */
const thread = svg(
  84,
  170,
  [
    oval(42, 28, 22, 20, 'none', `stroke="${COLOURS.mint}" stroke-width="9"`),
    line('M42 48C4 66 80 84 42 102S20 132 42 142', 9, soft(COLOURS.mint)),
    line('M42 140V162', 9, '#FFFFFF'),
    line('M28 18C32 12 40 10 46 11', 4, '#fff', 'opacity=".9"'),
  ].join(''),
  lift,
);

export default art({
  room: garden,
  ...lit(LIGHT, {
    tray: { ...tray(262, 486, 'bamboo'), density: 0.6 },
    爷爷: grandpa,
    ...eyes,
    墨镜: shades,
    灰尘: dust,
    亮片: glitter,
    耳毛: svg(
      60,
      96,
      line('M30 92C28 64 8 58 14 38S44 28 36 14 14 10 18 22', 7, '#B4AAB9') +
        line('M28 84C28 66 12 58 17 42', 2.5, '#fff', 'opacity=".8"'),
    ),
    // Dirt in a hole for an earring, with the end of an old thread hanging out.
    洞脏: svg(
      84,
      92,
      [
        oval(42, 38, 32, 31, down('#8A6B5C', '#54403A')),
        line('M14 20l-8-6M70 18l8-7M10 50l-9 5M74 50l9 4M28 8l-3-8M56 7l4-7', 5, '#54403A'),
        oval(42, 47, 12, 11, '#2A1D1C'),
        line('M42 46C54 56 30 66 42 76S40 86 44 88', 7, soft(COLOURS.mint)),
        line('M22 27c4 5 10 5 13 0M49 27c4 5 10 5 13 0', 4, '#FFF3E2'),
        line('M22 18l12 4M62 18l-12 4', 4, '#FFF3E2'),
      ].join(''),
    ),
    穿线: svg(
      120,
      60,
      line('M6 46C26 20 40 34 60 30S94 40 114 12', 7, soft(COLOURS.mint)) + oval(114, 12, 6, 6, '#fff'),
    ),
    // The cat on the old rocker's head. It sleeps until the player has won.
    猫身: layer(put(0, 0, curledBody(), 0, 0.66), 190, 190),
    猫头: layer(put(0, 0, curledHead(), 0, 0.66), 190, 190),
    猫醒: layer(put(0, 0, curledHead('happy'), 0, 0.66), 190, 190),
    音符: svg(44, 48, put(22, 24, quaver('#FFFFFF'))),

    耳道: burrow,
    镜柄: handle,
    虫睡: asleep,
    虫醒: woken,
    虫唱: singing,
    耳垢: wax,
    蜂蜜左: combLeft,
    蜂蜜右: combRight,
    绒毛: {
      ...svg(
        336,
        118,
        scatter(30, 290, 74, (x, y, i) =>
          oval(23 + x, 22 + y, 25 + (i % 3) * 5, 20 + (i % 2) * 5, down(i % 2 ? '#E6DDF0' : '#D3C6E2', '#B7A8CC')),
        ) +
          scatter(16, 290, 80, (x, y, i) =>
            put(
              23 + x,
              18 + y,
              line('M-14 3q6-13 13-5t13-4', 3.5, i % 2 ? '#9485AC' : '#FFFFFF', 'opacity=".7"'),
              i * 43,
            ),
          ),
      ),
      cover: true,
      density: 0.75,
    },

    ...jewels,
    ...targets(jewels, 0.4),
    首饰盒: { ...box, density: 0.75 },
    耳线: thread,
    小刷子: makeupBrush(COLOURS.sky, '#FFF3DF'),
    刮片: scraper(COLOURS.coral),
    镊子: tweezers(COLOURS.lilac),
    耳勺: spoon,
    耳扒: hook,
    鹅毛棒: down_,
  }),
});
