// A garden shed in the morning. Grandpa has hidden his savings there, and grandma must not find them.

import { art, svg } from '../../art/define.ts';
import { layer, person } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  lighter,
  line,
  lit,
  oval,
  path,
  pegboardAt,
  put,
  rect,
  room,
  scatter,
  shadowed,
  soft,
  windowAt,
  words,
} from '../../art/rooms.ts';
import { glue, scraper } from '../../art/tools.ts';
import * as its from './door.art.ts';
import { BOARD, GRANDPA, POTS, RED, WHITE, WINDOW } from './places.ts';
import { radish, SKINS } from './radish.art.ts';
import { ASKS, HUSHES, PRAISES, SOCK_TAG } from './texts.ts';
import * as tools from './tools.art.ts';

const LIGHT = 'morning';
const PAINTS = { red: SKINS.red.colour, white: '#FFFDF4', wood: its.WOOD };

const ledge = (x: number, y: number, width: number) =>
  at(
    x,
    y,
    shadowed(rect(-width / 2, 0, width, 14, 6, soft(COLOURS.wood)), 'lift') +
      gleam(-width / 2 + 6, 2, width - 12, 4, 0.5),
  );

/** The shed: a window, a board for the tools, and shelves for the paint. */
const shed = room(
  {
    light: LIGHT,
    wall: '#9CC9BE',
    pattern: 'planks',
    ink: ['#3F7C74', 0.16],
    horizon: -286,
    floor: ['#D9A77A', '#B97F52'],
    skirting: '#E9F3EC',
  },
  windowAt(WINDOW.x, WINDOW.y, null, undefined, { width: WINDOW.width, height: WINDOW.height, open: true }),
  pegboardAt(BOARD.x, BOARD.y, BOARD.width, BOARD.height, '#FBE6C2'),
  ...POTS.ys.map((y) => ledge(POTS.x, y - 42, 108)),
);

/** The window sill and a short curtain, in front of grandma. */
const bars = svg(
  WINDOW.width + 90,
  WINDOW.height + 70,
  put(
    (WINDOW.width + 90) / 2,
    WINDOW.height / 2 + 26,

    shadowed(rect(-WINDOW.width / 2 - 34, WINDOW.height / 2 + 8, WINDOW.width + 68, 22, 10, '#FFFDF6'), 'lift') +
      shadowed(
        path(
          `M${-WINDOW.width / 2 - 22}-${WINDOW.height / 2 + 22}H${WINDOW.width / 2 + 22}v50${Array.from({ length: 7 }, () => `q-20 22-40 0`).join('')}z`,
          soft(COLOURS.coral),
        ),
        'lift',
      ) +
      Array.from({ length: 7 }, (_, i) =>
        rect(-WINDOW.width / 2 - 12 + i * 40, -WINDOW.height / 2 - 20, 14, 48, 0, '#fff', 'opacity=".35"'),
      ).join(''),
  ),
);

const granny = (mood: 'curious' | 'delighted') =>
  ({
    ...layer(
      put(
        0,
        0,
        person({ age: 'granny', cut: 'granny', glasses: '#D9713F', wear: 'blouse', colour: COLOURS.lilac, mood }),
        0,
        0.42,
      ),
      230,
      300,
      { x: 0, y: -30 },
    ),
    density: 0.9,
  }) as const;

/** Grandpa, who pretends to know nothing about any money. */
const grandpa = {
  ...layer(
    put(
      0,
      0,
      person({
        age: 'grandpa',
        cut: 'bald',
        beard: 'moustache',
        wear: 'dungarees',
        colour: COLOURS.leaf,
        mood: 'cheeky',
      }),
      0,
      GRANDPA.size,
    ),
    380,
    620,
    { x: 0, y: -130 },
  ),
  density: 0.75,
} as const;

const bubble = (text: string, width: number) =>
  svg(
    width,
    96,
    shadowed(rect(0, 0, width, 76, 36, '#FFFFFF') + path('M40 66L26 96L74 72z', '#FFFFFF'), 'lift') +
      words(text, width / 2, 52, 38, '#C2453A'),
  );

const bench = svg(
  1800,
  430,
  rect(0, 0, 1800, 66, 0, down('#F6CFA0', '#E6B07A')) +
    [22, 44].map((y) => line(`M0 ${y}H1800`, 2.5, '#B9764A', 'opacity=".35"')).join('') +
    rect(0, 62, 1800, 20, 0, soft('#FFDDB0')) +
    rect(0, 82, 1800, 348, 0, down('#C98A58', '#A9683C')) +
    rect(0, 82, 1800, 26, 0, down('#6B3F2A66', '#6B3F2A00')) +
    [180, 640, 1100, 1560]
      .map(
        (x) =>
          rect(x - 190, 118, 380, 120, 14, '#8A5230', 'opacity=".5"') +
          rect(x - 186, 120, 372, 114, 12, soft('#DDA06C')) +
          gleam(x - 172, 126, 344, 6, 0.4) +
          rect(x - 34, 164, 68, 18, 9, soft(COLOURS.mint)),
      )
      .join('') +
    scatter(26, 1800, 50, (x, y, i) => oval(x, y + 10, 5 + (i % 3) * 2, 3, '#8A5A3A', 'opacity=".4"')),
  { density: 0.65 },
);

/** The darned sock in which the coin was hidden. Its tag says that there is no money in it. */
const sock = svg(
  190,
  150,
  path('M20 16H98L102 74C108 84 130 84 152 92C182 102 186 142 152 146H66C34 146 18 128 18 100z', soft('#7F9FD9')) +
    path('M18 100C18 128 34 146 66 146H84C60 132 50 116 52 92C40 90 26 92 18 100z', soft(COLOURS.honey)) +
    path('M140 90C182 98 190 142 152 146H134C150 130 150 108 140 90z', soft(COLOURS.honey)) +
    rect(12, 6, 94, 30, 12, soft('#FFF3DF')) +
    [52, 72].map((y) => line(`M21 ${y}H101`, 8, '#FFF3DF', 'opacity=".7"')).join('') +
    put(
      108,
      112,
      rect(-17, -15, 34, 30, 5, soft(COLOURS.coral)) +
        line('M-17-15l-6-4M17-15l6-4M-17 15l-6 4M17 15l6 4', 4, '#FFF3DF'),
    ) +
    put(
      34,
      60,
      line('M-14-40L-6-14', 3, '#8A5A3A') +
        rect(-12, -16, 86, 36, 7, soft('#FFF8E6')) +
        words(SOCK_TAG, 32, 11, 25, '#7A4526'),
      -8,
    ),
  { shadow: 'lift' },
);

const fish = svg(
  120,
  60,
  path('M6 30C24 2 74 4 92 26L116 8C112 24 112 38 116 52L92 36C74 58 24 58 6 30z', down('#BFE3F5', '#6FAFD6')) +
    oval(26, 26, 5, 5, '#3F4F66') +
    line('M44 14c8 10 8 22 0 32', 4, '#fff', 'opacity=".7"'),
  { shadow: 'lift' },
);

const red = radish(RED, SKINS.red);
const white = radish(WHITE, SKINS.white);
const strokes = (colour: string) =>
  [-60, -20, 20, 60].map((x) => line(`M${x - 40} 4q20 30 60 38`, 5, colour, 'opacity=".5"')).join('');

export default art({
  room: shed,
  ...lit(LIGHT, {
    窗棂: bars,
    奶奶: granny('curious'),
    奶奶乐: granny('delighted'),
    问: bubble(ASKS, 170),
    夸: bubble(PRAISES, 280),
    嘘: bubble(HUSHES, 150),
    爷爷: grandpa,

    门: its.door,
    猫门: its.catFlap,
    洞: its.cavity,
    瓜子层: its.seeds,
    瓜子粒: its.aSeed,
    胶层: its.glueFilm,
    刮层: its.paste,
    铲层: its.putty,
    漆层: its.newWood,
    纹层: its.drawnGrain,

    桌: bench,
    袜: sock,
    钱: tools.coin,
    鱼: fish,

    红底: red.bowl,
    红下: red.bottom,
    红上: red.top,
    红合: red.shut,
    红萝卜: red.whole,
    红胶: red.seam(down('#FFFFFF', '#EDE3D0'), 62),
    红砂: red.seam('#F7C9B8', 58, strokes('#E39A88')),
    红漆: red.seam(soft(SKINS.red.colour), 74),

    白底: white.bowl,
    白下: white.bottom,
    白上: white.top,
    白合: white.shut,
    白萝卜: white.whole,
    白胶: white.seam(down('#FFF6D8', '#E9D9B0'), 66),
    白砂: white.seam('#E3CFB4', 62, strokes('#C9AE8C')),
    白漆: white.seam(soft('#FFF9EC'), 78),

    胶水: glue(COLOURS.mint),
    磨砂纸: tools.sandpaper,
    计划: tools.plan,
    毛笔: tools.brush,
    漆头3: tools.head(PAINTS.red),
    漆头6: tools.head(PAINTS.white),
    漆头11: tools.head(PAINTS.wood),
    瓜子: tools.bag,
    刮刀: scraper(COLOURS.lilac),
    铲子: tools.trowel,
    铅笔: tools.pencil,
    漆桶3: tools.pot(PAINTS.red),
    漆桶6: tools.pot(PAINTS.white),
    漆桶11: tools.pot(PAINTS.wood),
    屑: svg(16, 12, oval(8, 6, 7, 5, darker(COLOURS.cream, 0.2)) + oval(6, 4, 3, 2, lighter(COLOURS.cream))),
  }),
});
