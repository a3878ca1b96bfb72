// The fridge, everything in it, the dirt, the bin, and the sink.

import { type Art, icon, svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import {
  boxPath,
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
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { BIG, BODY, COLD, FREEZER, PARTS, WALLS } from './places.ts';

const COAT = '#7FD0BE';
const ICE = ['#FFFFFF', '#DDF0F8'] as const;

interface Size {
  width: number;
  height: number;
}

/** Returns a picture whose origin is its middle. y points down. */
const centred = ({ width, height }: Size, body: string, look = {}): Art =>
  svg(width, height, put(width / 2, height / 2, body), look);

const inner = ({ x, y, width, height }: typeof COLD) => {
  const [left, top] = [x - width / 2, -y - height / 2];
  return (
    rect(left - 7, top - 7, width + 14, height + 14, 30, darker('#CFE6EE', 0.1)) +
    rect(left, top, width, height, 24, down(...ICE)) +
    rect(left, top, 26, height, 20, '#8FB8CC', 'opacity=".22"') +
    rect(left + width - 26, top, 26, height, 20, '#8FB8CC', 'opacity=".22"') +
    cut(
      `M${left} ${top}h${width}v${height}h${-width}z`,
      oval(x, top + 10, width * 0.46, 150, glow('#FFF3B8', '#FFF6C800')),
    )
  );
};

/** The open fridge without its doors and parts. */
export const body = centred(
  { width: BODY.width, height: BODY.height + 40 },
  put(
    0,
    -10,
    [
      [-190, 190].map((x) => rect(x - 30, 296, 60, 30, 8, '#5F6A7E')).join(''),
      rect(-250, -308, 500, 616, 46, soft(darker(COAT, 0.12))),
      rect(-238, -298, 476, 596, 38, soft('#F4FAFC')),
      inner(COLD),
      inner(FREEZER),
      rect(-60, -292, 120, 18, 9, '#FFF3B8'),
      // The rails for the shelves.
      Object.entries(PARTS)
        .filter(([name]) => name.startsWith('隔板'))
        .map(([, { x, y, width }]) =>
          [-1, 1].map((side) => rect(x + side * (width / 2 + 4) - 7, -y + 8, 14, 9, 4, '#A9CBDA')).join(''),
        )
        .join(''),
    ].join(''),
  ),
  { shadow: 'rest', density: 1 },
);

/** A closed eye of the sleeping fridge. It looks like a magnet on the door. */
const eye = (x: number, y: number) =>
  oval(x, y + 3, 34, 34, '#3F6E66', 'opacity=".25"') +
  oval(x, y, 34, 34, soft('#FFFFFF')) +
  line(`M${x - 19} ${y + 2}q19 17 38 0`, 7, '#4A5A6C');

/** The outline of a left door. Only the corner at a corner of the fridge is round. The others are almost square. */
const leaf = (height: number, top: number, bottom: number) =>
  `M${top} 0H246a4 4 0 0 1 4 4V${height - 4}a4 4 0 0 1-4 4H${bottom}a${bottom} ${bottom} 0 0 1${-bottom}${-bottom}V${top}a${top} ${top} 0 0 1 ${top}${-top}z`;

/** The upper left door, with its hinges at the left edge. The scene mirrors this picture for the upper right door. */
export const upperDoor = svg(
  250,
  352,
  [
    path(leaf(352, 44, 8), soft(COAT)),
    gleam(28, 14, 190, 9, 0.55),
    rect(214, 120, 18, 150, 9, soft('#F6FBFC')),
    rect(214, 262, 18, 12, 6, '#3F6E66', 'opacity=".2"'),
    eye(158, 150),
    oval(112, 198, 24, 14, glow('#FF9C8AAA', '#FF9C8A00')),
  ].join(''),
  { density: 1.2 },
);
/** The lower left door. */
export const lowerDoor = svg(
  250,
  256,
  [
    path(leaf(256, 8, 44), soft(darker(COAT, 0.05))),
    gleam(28, 14, 190, 9, 0.45),
    rect(214, 30, 18, 120, 9, soft('#F6FBFC')),
    put(
      106,
      150,
      `${rect(-38, -46, 76, 88, 6, '#FFF8EE')}${put(0, 2, paw(COLOURS.apricot), 0, 0.9)}${oval(0, -44, 8, 8, round(COLOURS.coral))}`,
      6,
    ),
  ].join(''),
  { density: 1.2 },
);
/** The mouth of the sleeping fridge. It lies across both upper doors. */
export const mouth = svg(70, 40, line('M6 10q29 34 58 0', 8, '#4A5A6C') + oval(35, 30, 7, 6, '#FF9C8A'));

/** The inside of an open door. */
const inside = (height: number, outer: string, rows: number[]) =>
  svg(
    250,
    height,
    [
      path(outer, soft('#DCEBF1')),
      rect(16, 16, 218, height - 32, 30, down('#FFFFFF', '#E3F1F7')),
      ...rows.map((y) => rect(26, y, 198, 54, 14, down('#CFE9F4', '#A9D2E4')) + gleam(40, y + 7, 170, 7, 0.8)),
    ].join(''),
    { density: 0.6 },
  );
export const upperInside = inside(352, leaf(352, 44, 8), [100, 230]);
export const lowerInside = inside(256, leaf(256, 8, 44), [130]);

// ---- parts in the fridge

const glass = down('#F4FCFFEE', '#BFE3F0EE');

export const board = centred(
  PARTS.隔板1,
  [
    path('M-150-26H150L172 8H-172z', glass, 'opacity=".85"'),
    rect(-174, 6, 348, 18, 8, down('#FFFFFF', '#9CCBDD')),
    line('M-120-16L-146 0M-90-18L-118 2', 5, '#fff', 'opacity=".9"'),
  ].join(''),
  { shadow: 'lift' },
);

export const drawer = centred(
  PARTS.抽屉1,
  [
    rect(-107, -98, 214, 196, 22, down('#DDF3FBEE', '#A9D8EAEE')),
    rect(-107, -98, 214, 30, 14, down('#FFFFFF', '#D3ECF5')),
    rect(-46, -52, 92, 20, 10, soft('#FFFFFF')),
    line('M-84-30v96', 9, '#fff', 'opacity=".65"'),
  ].join(''),
  { shadow: 'lift' },
);

export const trough = centred(
  PARTS.侧槽,
  [
    rect(-43, -143, 86, 286, 20, down('#E8F7FCEE', '#B7DFEDEE')),
    [-104, -34, 36, 106]
      .map((y) => oval(0, y, 28, 26, '#8FBFD2', 'opacity=".35"') + oval(0, y - 3, 26, 23, '#F4FCFF', 'opacity=".7"'))
      .join(''),
    line('M-32-120v236', 6, '#fff', 'opacity=".8"'),
  ].join(''),
  { shadow: 'lift' },
);

// ---- the same parts in the sink, seen from the front

export const bigBoard = centred(
  BIG.隔板,
  [
    rect(-270, -79, 540, 158, 26, down('#F4FCFF', '#B9E0EE')),
    rect(-254, -66, 508, 116, 18, down('#D9F1FA', '#EFFBFF')),
    rect(-270, 43, 540, 36, 16, down('#FFFFFF', '#93C6DA')),
    path('M-220-62h62l-80 104h-12v-64zM-128-62h32l-80 104h-32z', '#fff', 'opacity=".7"'),
  ].join(''),
  { shadow: 'lift', density: 1 },
);
export const bigDrawer = centred(
  BIG.抽屉,
  [
    rect(-210, -115, 420, 230, 30, down('#E3F5FB', '#A4D4E7')),
    rect(-210, -115, 420, 44, 20, down('#FFFFFF', '#D3ECF5')),
    rect(-80, -44, 160, 34, 17, soft('#FFFFFF')),
    put(0, 50, [-1, 0, 1].map((i) => put(i * 44, 0, line('M0-16V16M-14-8L14 8M-14 8L14-8', 5, '#FFFFFF'))).join('')),
    line('M-176-50v130', 14, '#fff', 'opacity=".6"'),
  ].join(''),
  { shadow: 'lift', density: 1 },
);
export const bigTrough = centred(
  BIG.侧槽,
  [
    rect(-270, -79, 540, 158, 30, down('#E8F7FC', '#AFDAEA')),
    [-198, -66, 66, 198]
      .map((x) => oval(x, 8, 54, 54, '#7FB2C8', 'opacity=".4"') + oval(x, 2, 50, 50, down('#D3EDF7', '#FFFFFF')))
      .join(''),
    gleam(-240, -72, 480, 10, 0.9),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

// ---- the dirt and the foam

const outline = ({ width, height }: Size, r = 26) => boxPath(2, 2, width - 4, height - 4, r);

const film = BIG.隔板;
const covering = (body: string, density = 0.45) =>
  svg(film.width, film.height, cut(outline(film), body), { cover: true, density });

export const grease = dirt('grease', film.width, film.height, { outline: outline(film), density: 0.45 });

/** Round stains that glasses and cups have left. */
export const stains = covering(
  rect(0, 0, film.width, film.height, 0, '#C9A06A', 'opacity=".42"') +
    [
      [80, 60, 44, '#8A3F5A'],
      [200, 120, 50, '#9A6A2E'],
      [330, 50, 40, '#8A3F5A'],
      [420, 116, 54, '#7A4A2A'],
      [130, 150, 30, '#9A6A2E'],
    ]
      .map(([x, y, r, colour]) =>
        oval(
          Number(x),
          Number(y),
          Number(r),
          Number(r) * 0.7,
          'none',
          `stroke="${colour}" stroke-width="11" opacity=".6"`,
        ),
      )
      .join(''),
);

/** Drops of old, hard honey. */
export const crust = covering(
  rect(0, 0, film.width, film.height, 0, '#D98E2E', 'opacity=".55"') +
    scatter(16, film.width, film.height, (x, y, i) => {
      const r = 26 + (i % 4) * 9;
      return (
        oval(x, y + 4, r, r * 0.7, '#7A4416', 'opacity=".5"') +
        oval(x, y, r, r * 0.66, down('#F5B94A', '#C9752A')) +
        oval(x - r * 0.3, y - r * 0.24, r * 0.28, r * 0.13, '#fff', 'opacity=".7"')
      );
    }),
  0.6,
);

export const mould = dirt('mould', film.width, film.height, { outline: outline(film), density: 0.45 });

const foamOn = ({ width, height }: Size, size = 1) =>
  lather(width, height, { outline: boxPath(-width / 2, -height / 2, width, height, 26), isCut: true, size });
export const foam = foamOn(film);
/** The foam after scrubbing. Its bubbles are smaller. */
export const fineFoam = foamOn(film, 0.62);
export const wallFoam = foamOn(WALLS);

/** Streaks of dried soap. */
export const streaks = covering(
  rect(0, 0, film.width, film.height, 0, '#FFFFFF', 'opacity=".5"') +
    scatter(26, film.width, film.height, (x, y, i) =>
      line(`M${x - 50} ${y}q30-${10 + (i % 3) * 6} 60 0t50 0`, 9, i % 3 ? '#FFFFFF' : '#A9C9D8', 'opacity=".75"'),
    ),
);

const SPILL = { width: 420, height: 320 };
/** Spilt jam that runs over all shelves. */
export const spill = svg(
  SPILL.width,
  SPILL.height,
  (() => {
    const runs =
      'M30 4H388C414 4 420 30 408 52V190C408 222 372 222 372 190V120C372 100 346 100 346 122V268C346 306 300 306 300 268V170C300 146 270 146 270 170V226C270 258 232 258 232 226V130C232 108 204 108 204 132V282C204 322 156 322 156 282V160C156 136 128 136 128 160V214C128 246 90 246 90 214V110C90 90 66 90 66 112V176C66 206 28 206 28 176V60C4 44 6 4 30 4z';
    return (
      path(runs, down('#C9466A', '#8F2746')) +
      cut(
        runs,
        scatter(26, 420, 320, (x, y) => oval(x, y, 9, 7, '#6E1A34', 'opacity=".5"')) +
          rect(0, 0, 420, 26, 0, '#FF8FA8', 'opacity=".5"'),
      ) +
      [48, 180, 322].map((x, i) => line(`M${x} ${40 + i * 16}v70`, 9, '#fff', 'opacity=".4"')).join('')
    );
  })(),
  { cover: true, density: 0.8 },
);

export const frost = svg(
  FREEZER.width,
  FREEZER.height,
  cut(
    outline(FREEZER, 24),
    rect(0, 0, 452, 226, 0, down('#E8F8FF', '#A9DCF2')) +
      scatter(46, 452, 226, (x, y, i) => {
        const r = 18 + (i % 4) * 8;
        return path(
          `M${x} ${y - r}l${r * 0.8} ${r * 0.7}-${r * 0.3} ${r * 0.9}h${-r}l${-r * 0.4}-${r}z`,
          i % 3 ? '#FFFFFF' : '#C3E9F8',
          'opacity=".7"',
        );
      }) +
      // A forgotten fish.
      put(
        226,
        112,
        `${path('M-60 0C-40-30 20-30 44-4L74-26V26L44 4C20 30-40 30-60 0z', '#6FA3C4', 'opacity=".75"')}${line('M-44-8l10 10M-34-8l-10 10', 4, '#2E4A60')}`,
      ),
  ),
  { cover: true, density: 0.7 },
);

/** The dirt on the parts of the fridge until they are washed. */
export const blot = dirt('grease', 180, 90, { density: 0.5 });

// ---- rubbish and food

const rotten = (name: string, size: number, turn = 0) => icon(name, size, { turn, tint: '#C9D39A', shadow: 'lift' });
export const rubbish = {
  垃圾1: rotten('bone', 66, 20),
  垃圾2: rotten('cheese-wedge', 64),
  垃圾3: rotten('canned-food', 66, -80),
  垃圾4: icon('socks', 68, { turn: 10, shadow: 'lift' }),
  垃圾5: rotten('broccoli', 62),
  垃圾6: rotten('hamburger', 68),
  垃圾7: rotten('banana', 70, -20),
};

const standing = (names: string[], y: number, size = 66) =>
  names
    .map(
      (name, i) =>
        `<icon name="${name}" x="${28 + ((i + 0.5) * 330) / names.length}" y="${y}" size="${size}" turn="0" stands="1"/>`,
    )
    .join('');

/** Eggs in the hollows of the side tray. */
const eggs = [73, 143, 213, 283].map((y) => `<icon name="egg" x="407" y="${y}" size="46" turn="0"/>`).join('');

/** Fresh food for all shelves. The lowest shelf is for the cat. */
export const food = svg(
  460,
  330,
  shadowed(
    standing(['glass-of-milk', 'strawberry', 'cheese-wedge', 'watermelon'], 66, 60) +
      standing(['shortcake', 'red-apple', 'tomato', 'lemon'], 146, 60) +
      standing(['bento-box', 'carrot', 'leafy-green'], 226, 60) +
      standing(['fish', 'tropical-fish', 'fish', 'blowfish'], 306, 58) +
      eggs,
    'lift',
  ),
  { density: 0.85 },
);

/** An open bin with a hungry face. */
export const bin = svg(
  112,
  134,
  put(
    0,
    0,
    [
      path('M8 44H118L106 144C105 148 102 150 98 150H28C24 150 21 148 20 144z', soft('#6E86C8')),
      rect(0, 26, 126, 28, 12, soft(lighter('#6E86C8', 0.2))),
      oval(63, 38, 46, 10, '#2E3A66'),
      [40, 86].map((x) => oval(x, 82, 10, 12, '#FFFFFF') + oval(x + 1, 84, 5.5, 7, '#2E3A66')).join(''),
      path('M44 106H82C82 128 44 128 44 106z', '#2E3A66'),
      path('M52 118C58 112 68 112 74 118 68 124 58 124 52 118z', '#FF8F9F'),
      gleam(10, 31, 60, 5, 0.6),
    ].join(''),
    0,
    0.89,
  ),
  { shadow: 'lift' },
);

// ---- where parts are washed

/** The sink unit. The parts stand on its rack while they are washed. */
export const sink = svg(
  820,
  420,
  [
    // The rack.
    [-300, -200, -100, 0, 100, 200, 300]
      .map((x) => line(`M${410 + x} 150V70Q${410 + x} 52 ${424 + x} 52`, 9, '#B9C9D6'))
      .join(''),
    line('M90 140H730', 10, '#D5E1EA'),
    rect(20, 136, 780, 40, 16, down('#FFFFFF', '#D9E3EA')),
    rect(44, 172, 732, 248, 10, soft('#F2C9A0')),
    [0, 1, 2]
      .map(
        (i) =>
          rect(60 + i * 240, 196, 220, 224, 16, soft('#F7D9B8')) + rect(140 + i * 240, 214, 60, 12, 6, COLOURS.coral),
      )
      .join(''),
    rect(44, 172, 732, 18, 0, down('#6B3F2A55', '#6B3F2A00')),
  ].join(''),
  { shadow: 'rest', density: 0.8 },
);
