// A computer whose owner has a cat. Every part is drawn clean. The dirt on the parts is drawn separately.

import { fish, penguin, sitting } from '../../art/animals.ts';
import { board, can, centred, chip, contacts, fan } from '../../art/circuits.ts';
import { type Art, svg } from '../../art/define.ts';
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
  soft,
  words,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { CASE, FAN, FANS, LID, PARTS } from './places.ts';
import { CHIP, GRAFFITI, POWER } from './texts.ts';

const METAL = down('#EEF3F8', '#AEBACB');
const WHITE = '#F4F0FF';
const DARK = down('#3A3558', '#514B78');

/** A small face for the parts inside. */
const smile = (size = 1, colour = '#4A3A5C') =>
  put(0, 0, `${line('M-15-4q5-9 10 0M5-4q5-9 10 0', 4, colour)}${line('M-5 5q5 6 10 0', 4, colour)}`, 0, size);

// ---- the case

const { width: W, height: H } = CASE;

export const box = svg(
  W,
  H + 22,
  put(
    W / 2,
    H / 2,
    [
      [-210, 210].map((x) => rect(x - 40, H / 2 - 12, 80, 32, 12, soft('#7A6BB0'))).join(''),
      rect(-W / 2, -H / 2, W, H, 40, soft(WHITE)),
      rect(-W / 2 + 16, -H / 2 + 14, W - 32, H - 28, 28, DARK),
      rect(-W / 2 + 16, -H / 2 + 14, W - 32, 46, 28, down('#1B173366', '#1B173300')),
      // A divider above the power supply, and outlines for the parts that are not on the main board.
      rect(-268, -100, 536, 6, 3, '#fff', 'opacity=".08" transform="translate(0 192)"'),
      Object.values(PARTS)
        .slice(5)
        .concat(FANS.map((at) => ({ ...PARTS.水冷, ...at, ...FAN }) as unknown as typeof PARTS.水冷))
        .map(({ x, y, width, height }) =>
          rect(
            x - width / 2 + 5,
            -y - height / 2 + 5,
            width - 10,
            height - 10,
            16,
            '#FFFFFF0C',
            'stroke="#CFC4FF" stroke-width="3" stroke-dasharray="9 9" opacity=".45"',
          ),
        )
        .join(''),
      gleam(-240, -H / 2 + 5, 400, 6, 0.9),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.5 },
);

const vents = (side: number) =>
  [-1, 0, 1]
    .map((step) => put(side * 190, 28 + step * 28, rect(-36, -6, 72, 12, 6, '#B9ABDF'), side * step * -9))
    .join('');

/** The lid has a face, and slots that look like whiskers. */
export const lid = centred(
  LID,
  [
    rect(-LID.width / 2, -LID.height / 2, LID.width, LID.height, 32, soft(WHITE)),
    rect(-LID.width / 2 + 46, -LID.height / 2 + 44, LID.width - 92, LID.height - 88, 40, down('#E6DDFA', '#D6C9F4')),
    vents(-1),
    vents(1),
    oval(-112, 46, 34, 20, glow('#FF9CB4BB', '#FF9CB400')),
    oval(112, 46, 34, 20, glow('#FF9CB4BB', '#FF9CB400')),
    path('M-15 16C-15 8 15 8 15 16C15 25 7 30 0 30S-15 25-15 16z', soft('#FF8FA6')),
    line('M0 30v10M0 40c-4 16-30 16-34 2M0 40c4 16 30 16 34 2', 7, '#6A5890'),
    gleam(-230, -LID.height / 2 + 7, 380, 7, 0.9),
  ].join(''),
  { density: 1 },
);

/** Both eyes, open. `shut` shows them closed. */
export const eyes = svg(
  230,
  84,
  put(
    115,
    42,
    [-80, 80]
      .map(
        (x) =>
          oval(x, 0, 31, 38, down('#5B4A86', '#33265A')) +
          oval(x - 9, -13, 11, 12, '#fff') +
          oval(x + 10, 13, 6, 6, '#fff', 'opacity=".8"'),
      )
      .join(''),
  ),
);
export const shut = svg(
  230,
  84,
  put(115, 42, [-80, 80].map((x) => line(`M${x - 30} 4q30 26 60 0`, 9, '#4A3A6E')).join('')),
);
/** The eyes after a mistake, for example when the hammer has hit the lid. */
export const ouch = svg(230, 84, put(115, 42, line('M-104-22L-62 2L-104 24M104-22L62 2L104 24', 10, '#4A3A6E')));

const CASE_OUTLINE = boxPath(0, 0, LID.width, LID.height, 30);
const bodyOf = (art: Art) => (art.kind === 'svg' ? art.body : '');
const over = { cover: true, density: 0.75 } as const;

/** Cat hair, partly in tufts. */
const hairs = (count: number, width: number, height: number) =>
  scatter(count, width, height, (x, y, i) =>
    put(
      x,
      y,
      line(
        i % 4 ? 'M-17 5q10-17 30-8' : 'M-24-8q14-16 34-4M-20 4q16-14 40-2M-14 16q12-12 34-2',
        3.5,
        ['#F2A354', '#FFC98A', '#E08A3C', '#FFE3C0'][i % 4]!,
      ),
      i * 47,
    ),
  );

/** Leaves a gap in the dirt for one eye of the lid, as if a paw had wiped there. */
const peephole = (body: string) =>
  `<mask id="peep">${rect(0, 0, LID.width, LID.height, 0, '#fff')}${line('M364 154Q430 176 486 250', 96, '#000')}</mask><g mask="url(#peep)">${body}</g>`;

/** Dust on the case, in which a cat has written that it was here. */
export const dustOnCase = svg(
  LID.width,
  LID.height,
  peephole(
    [
      path(CASE_OUTLINE, '#B9A999'),
      bodyOf(dirt('dust', LID.width, LID.height, { outline: CASE_OUTLINE })),
      cut(
        CASE_OUTLINE,
        [
          hairs(58, LID.width, LID.height),
          words(GRAFFITI, 300, 92, 50, '#FFF8F0', 'opacity=".92" transform="rotate(-4 300 92)"'),
          put(498, 84, paw('#FFF8F0', 'opacity=".9"'), -14, 0.9),
          line('M178 188q28 20 56 16', 9, '#6F5F62', 'opacity=".8"'),
          line('M250 262q12-16 24 0t24 0 24 0', 8, '#6F5F62', 'opacity=".8"'),
        ].join(''),
      ),
    ].join(''),
  ),
  over,
);

/** Sticky dirt below the dust: the gamer eats at this desk. */
export const grimeOnCase = svg(
  LID.width,
  LID.height,
  peephole(
    [
      path(CASE_OUTLINE, '#E6CF9A'),
      bodyOf(dirt('grease', LID.width, LID.height, { outline: CASE_OUTLINE })),
      cut(
        CASE_OUTLINE,
        [
          oval(110, 300, 50, 46, 'none', 'stroke="#8A5A1E" stroke-width="8" opacity=".45"'),
          [
            [120, 90, 20],
            [210, 160, 34],
            [330, 130, 8],
            [440, 220, -16],
            [380, 320, 24],
            [230, 330, -10],
          ]
            .map(([x, y, turn]) => put(x!, y!, paw('#7A4A1C', 'opacity=".6"'), turn, 1.15))
            .join(''),
        ].join(''),
      ),
    ].join(''),
  ),
  over,
);

/** The foam of the cleaning spray. */
export const suds = svg(
  LID.width,
  LID.height,
  cut(
    CASE_OUTLINE,
    rect(0, 0, LID.width, LID.height, 0, '#E3F4FC') +
      scatter(130, LID.width, LID.height, (x, y, i) => {
        const r = 24 + ((i * 7) % 5) * 5;
        return (
          oval(x, y, r, r, glow('#FFFFFF', '#F8FDFF', '#CFEAF8')) +
          line(`M${x - r * 0.5} ${y - r * 0.2}q${r * 0.1}-${r * 0.4} ${r * 0.5}-${r * 0.5}`, 4, '#fff')
        );
      }),
  ),
  { cover: true, density: 0.5 },
);

export const screw = centred(
  { width: 46, height: 46 },
  `${oval(0, 0, 21, 21, round('#B9A8F0'))}${line('M-9 0h18M0-9v18', 6, '#5B4A86')}${oval(-8, -11, 6, 4, '#fff', 'opacity=".7"')}`,
);

// ---- the parts

const { 主板: MAIN } = PARTS;
/** Converts the position of another part to a position on the main board. */
const onBoard = ({ x, y }: { x: number; y: number }) => [x - MAIN.x, MAIN.y - y] as const;
const [cpuX, cpuY] = onBoard(PARTS.CPU);
const [ramX, ramY] = onBoard(PARTS.内存);
const [cardX, cardY] = onBoard(PARTS.显卡);

const mainBoard = board(
  MAIN,
  '#5A78C8',
  // The socket of the processor, the long slots, and some smaller parts.
  rect(cpuX - 46, cpuY - 46, 92, 92, 12, METAL),
  rect(cpuX - 34, cpuY - 34, 68, 68, 6, '#4A5674'),
  scatter(36, 56, 56, (x, y) => oval(cpuX - 28 + x, cpuY - 28 + y, 2, 2, '#F5C55A')),
  rect(ramX - 13, ramY - 74, 26, 148, 6, '#2F3C66'),
  rect(ramX - 4, ramY - 66, 8, 132, 3, '#8FA6E8'),
  rect(cardX - 110, cardY - 12, 210, 24, 7, '#2F3C66'),
  rect(cardX - 102, cardY - 4, 194, 8, 3, '#8FA6E8'),
  rect(62, -92, 62, 62, 12, soft('#FF9CB4')),
  put(93, -61, smile(1.1)),
  chip(66, -6, 52, 34),
  can(-120, 118, 12, COLOURS.honey),
  can(-92, 120, 9, COLOURS.coral),
  can(78, 112, 12, COLOURS.mint),
  can(106, 112, 9, COLOURS.honey),
  chip(-50, 104, 78, 20),
);

const processor = centred(
  PARTS.CPU,
  [
    rect(-38, -38, 76, 76, 9, soft('#4FB79A')),
    contacts(-34, -38, 70, 5),
    contacts(-34, 33, 70, 5),
    rect(-28, -28, 56, 56, 9, METAL),
    words(CHIP, 0, -2, 21, '#6A5890'),
    put(0, 14, smile(0.8, '#6A5890')),
    gleam(-22, -25, 40, 3.5, 0.9),
  ].join(''),
  { density: 1.25 },
);

const cooler = centred(
  PARTS.散热器,
  [
    [-26, 0, 26].map((x) => line(`M${x}-50v106`, 10, '#D98A4E') + line(`M${x - 2}-50v106`, 3, '#FFD2A0')).join(''),
    Array.from({ length: 9 }, (_, i) => rect(-47, -44 + i * 11, 94, 7, 2, i % 2 ? '#C6D0DE' : '#E3EAF2')).join(''),
    rect(-50, -65, 100, 26, 9, soft('#7FC8F0')),
    put(0, -52, smile(0.9, '#2F5A7A')),
    rect(-30, 53, 60, 12, 4, soft('#D98A4E')),
  ].join(''),
  { density: 1.25 },
);

const memory = centred(
  PARTS.内存,
  [
    put(17, 0, contacts(-72, 0, 146, 7), -90),
    rect(-23, -76, 38, 152, 9, soft('#FF8FA6')),
    rect(-23, -76, 12, 152, 6, down('#FFE27A', '#9BEBCB', '#8FB8FF', '#D9A8FF')),
    put(4, -6, put(0, 0, smile(0.8, '#8A2F4C'), 0)),
    rect(-5, 24, 16, 38, 4, '#fff', 'opacity=".35"'),
    rect(-5, -62, 16, 30, 4, '#fff', 'opacity=".35"'),
  ].join(''),
  { density: 1.4 },
);

const card = centred(
  PARTS.显卡,
  [
    contacts(-70, 32, 150, 10),
    rect(-125, -42, 14, 84, 4, METAL),
    rect(-113, -40, 238, 74, 20, soft('#FFD06A')),
    gleam(-98, -35, 200, 6, 0.7),
    put(-58, -3, fan(31, 9, '#8FA6E8', '#FFFFFF', oval(2, 1, 6, 7, '#33265A'))),
    put(70, -3, fan(31, 9, '#8FA6E8', '#FFFFFF', oval(-2, 1, 6, 7, '#33265A'))),
    line('M-8 6q7 8 14 0 7 8 14 0', 5, '#8A5A1E'),
    path('M1-6h10l-5 6z', '#FF8474'),
  ].join(''),
  { density: 1.15 },
);

/** The tank of the water cooling, with a fish in it. */
const water = centred(
  PARTS.水冷,
  [
    rect(-43, -130, 86, 30, 12, soft('#6A5CA8')),
    rect(-43, 100, 86, 30, 12, soft('#6A5CA8')),
    rect(-35, -104, 70, 208, 14, down('#C9F3FF', '#6FC8F0')),
    rect(-35, -104, 70, 34, 10, '#FFFFFF', 'opacity=".45"'),
    line('M-33-70q9-7 17 0t17 0 17 0 16 0', 4, '#fff'),
    put(0, 6, fish({ colour: COLOURS.coral, mood: 'calm' }), 0, 0.23),
    [
      [-16, 48, 5],
      [-8, 26, 3.5],
      [14, 70, 5],
      [-20, -34, 4],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, 'none', 'stroke="#fff" stroke-width="2.5" opacity=".9"'))
      .join(''),
    path('M-24 104c-4-20 6-24 2-44M-12 104c4-16-6-24 2-34', 'none', 'stroke="#4FB79A" stroke-width="6"'),
    oval(14, 98, 16, 8, '#F2D09A'),
    rect(-28, -98, 9, 190, 4, '#fff', 'opacity=".55"'),
  ].join(''),
  { density: 1.2 },
);

const supply = centred(
  PARTS.电源,
  [
    rect(-100, -43, 200, 86, 14, soft('#8D7BD0')),
    put(-52, 0, fan(35, 7, '#C9BAF5', '#FFFFFF', smile(0.62))),
    oval(-52, 0, 36, 36, 'none', 'stroke="#EDE6FF" stroke-width="4"'),
    rect(2, -30, 84, 60, 10, soft('#FFF3D0')),
    words(POWER, 44, -5, 18, '#A9592C'),
    put(44, 13, fish({ colour: COLOURS.honey, mood: 'happy' }), 0, 0.17),
    gleam(-84, -38, 168, 5, 0.5),
  ].join(''),
  { density: 1.2 },
);

/** A toy penguin as decoration. */
const figurine = centred(PARTS.装饰, put(0, 46, sitting(penguin({ colour: '#FF8FA6', mood: 'happy' }), 96)), {
  density: 1.3,
});

const blower = centred(
  FAN,
  [
    rect(-61, -61, 122, 122, 24, soft('#EDE6FF')),
    [-1, 1].flatMap((x) => [-1, 1].map((y) => oval(x * 49, y * 49, 5, 5, '#8D7BD0'))).join(''),
    oval(0, 0, 56, 56, down('#FF8FD0', '#8FB8FF', '#7FF0D8')),
    fan(50, 7, '#A9B8F5', '#FFFFFF', smile(0.85)),
  ].join(''),
  { density: 1.15 },
);

export const parts = {
  主板: { ...mainBoard, density: 0.95 },
  CPU: processor,
  散热器: cooler,
  内存: memory,
  显卡: card,
  水冷: water,
  电源: supply,
  装饰: figurine,
  风扇: blower,
};

/** The tubes from the water cooling to the processor and back. */
export const tubes = svg(
  320,
  84,
  ['M286 76C280 20 200 16 160 18S60 30 58 58', 'M308 76C304-4 200 0 160 2S34 8 32 58']
    .map((way) => line(way, 12, '#6FC8F0') + line(way, 4, '#E3F8FF', 'opacity=".9"'))
    .join(''),
  { density: 1 },
);

// ---- dirt on the parts, each kind in a wide and a square picture

/** A rough surface with the same transparency everywhere, which compresses well. */
function blot(width: number, height: number, ground: string, opacity: number, ...things: string[]) {
  const outline = boxPath(1, 1, width - 2, height - 2, 16);
  const body = cut(outline, rect(0, 0, width, height, 0, ground) + things.join(''));
  return svg(width, height, `<g opacity="${opacity}">${body}</g>`, { cover: true, density: 0.4 });
}

const fur = (width: number, height: number) =>
  blot(width, height, down('#D9C2A8', '#B99C80'), 1, hairs(Math.round((width * height) / 900), width, height));
const sticky = (width: number, height: number) =>
  blot(
    width,
    height,
    '#E9A0A0',
    0.92,
    bodyOf(dirt('grease', width, height, { colour: '#C9455A', outline: boxPath(0, 0, width, height, 1) })),
    scatter(Math.round((width * height) / 9000), width - 60, height - 50, (x, y, i) =>
      put(x + 30, y + 25, paw('#7E2238', 'opacity=".7"'), i * 70 - 40, 0.7),
    ),
  );
/** Stubborn green mould. */
const mould = (width: number, height: number) =>
  blot(
    width,
    height,
    '#A9BF84',
    0.95,
    scatter(Math.round((width * height) / 700), width, height, (x, y, i) =>
      oval(x, y, 5 + (i % 4) * 3, 4 + (i % 3) * 3, ['#7E9A58', '#C8D9A2', '#6B8549'][i % 3]!),
    ),
  );
const dust = (width: number, height: number) =>
  blot(
    width,
    height,
    '#CDBFB0',
    0.8,
    bodyOf(dirt('dust', width, height, { outline: boxPath(0, 0, width, height, 1) })),
  );

export const dirts = {
  毛方: fur(240, 240),
  毛宽: fur(320, 120),
  渍方: sticky(240, 240),
  渍宽: sticky(320, 120),
  霉方: mould(240, 240),
  霉宽: mould(320, 120),
  灰方: dust(240, 240),
  灰宽: dust(320, 120),
};

/** A ball of dust and hair with a face. It has lived here for years. */
export const dustBunny = centred(
  { width: 96, height: 84 },
  [
    scatter(34, 80, 66, (x, y, i) =>
      put(x - 40, y - 30, line('M-14 4q8-16 26-6', 5, ['#A99A9E', '#C9BCC0', '#E0A86C'][i % 3]!), i * 53),
    ),
    oval(0, 4, 35, 29, glow('#B9ACB0', '#A99A9E', '#A99A9E00')),
    [-13, 13].map((x) => oval(x, 0, 10, 12, '#fff') + oval(x + 2, 2, 5, 7, '#33265A')).join(''),
    line('M-5 17q5 5 10 0', 3.5, '#5A4A5C'),
  ].join(''),
  { density: 0.9 },
);

/** Lights around the case, which are on while the computer runs. */
export const lights = svg(
  W + 40,
  H + 40,
  rect(20, 20, W, H, 42, 'none', `stroke="${down('#FF6FC0', '#FFD24D', '#6FE3B8', '#8FB8FF')}" stroke-width="20"`) +
    rect(20, 20, W, H, 42, 'none', 'stroke="#fff" stroke-width="6" opacity=".85"'),
  { density: 0.6 },
);

// ---- tools that the kit does not have

/** A rubber ball that blows air. */
export const bulb = svg(
  82,
  164,
  [
    path('M36 4h10l5 50H31z', METAL),
    rect(25, 48, 32, 18, 6, soft(lighter(COLOURS.coral, 0.2))),
    path('M41 60C70 66 82 96 80 116C78 146 60 160 41 160S4 146 2 116C0 96 12 66 41 60z', soft(COLOURS.coral)),
    line('M12 96q29 14 58 0M8 122q33 16 66 0', 5, darker(COLOURS.coral, 0.2), 'opacity=".6"'),
    oval(24, 92, 8, 16, '#fff', 'opacity=".5" transform="rotate(20 24 92)"'),
  ].join(''),
  { shadow: 'lift', density: 0.95 },
);

/** A clothes peg. */
export const peg = svg(
  34,
  64,
  rect(4, 0, 12, 64, 5, soft('#FFD06A')) +
    rect(18, 0, 12, 64, 5, soft('#F2B84E')) +
    rect(0, 22, 34, 9, 4, soft('#C6D0DE')),
  { shadow: 'lift' },
);
