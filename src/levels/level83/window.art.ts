// The window with its parts, the curtain, and their dirt.

import { svg } from '../../art/define.ts';
import {
  across,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  scatter,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { CLOTH, PANE, WINDOW } from './places.ts';
import { WISH } from './texts.ts';

const { width: W, height: H } = PANE;

const hollow = (x: number, y: number, w: number, h: number, border: number) =>
  `M${x} ${y}h${w}v${h}h${-w}zM${x + border} ${y + border}v${h - 2 * border}h${w - 2 * border}v${-(h - 2 * border)}z`;

/** A glass pane with a white frame. */
export const pane = svg(
  W,
  H,
  [
    rect(22, 22, W - 44, H - 44, 0, '#D9F2FF', 'opacity=".16"'),
    path(`M40 250L210 30h44L40 306zM40 340L276 36v34L58 352z`, '#fff', 'opacity=".2"'),
    path(hollow(0, 0, W, H, 26), soft('#FFFDF8'), 'fill-rule="evenodd"'),
    path(hollow(22, 22, W - 44, H - 44, 5), '#B98A6A', 'fill-rule="evenodd" opacity=".35"'),
    gleam(8, 5, W - 16, 5, 0.9),
    rect(W - 20, H / 2 - 28, 13, 56, 6, soft(COLOURS.honey)),
  ].join(''),
  { density: 0.9 },
);

/** The fly screen with its green metal frame. */
export const screen = svg(
  W,
  H,
  repeated(W, H, [17, 17], '<path d="M0 0H17V3H3V17H0z" fill="#5F8F9A" opacity=".34"/>') +
    path(hollow(0, 0, W, H, 20), soft('#5CC4A6'), 'fill-rule="evenodd"') +
    gleam(8, 4, W - 16, 4, 0.7) +
    rect(W / 2 - 26, H - 15, 52, 10, 5, '#FFF3DC'),
  { density: 0.9 },
);

// ---- the dirt

/** Blurred spots. */
const blots = (count: number, width: number, height: number, size: number, colours: string[]) =>
  scatter(count, width, height, (x, y, i) => {
    const colour = colours[i % colours.length]!;
    return oval(x, y, size + (i % 4) * size * 0.3, size * 0.7 + (i % 3) * size * 0.25, glow(colour, `${colour}00`));
  });

/** A greasy layer with streaks. The pictures in `on` lie on it. */
const film = (width: number, height: number, ...on: string[]) =>
  svg(
    width,
    height,
    cut(
      boxPath(0, 0, width, height, 0),
      `<g opacity=".8">${[
        rect(0, 0, width, height, 0, down('#B9B2A6', '#958D82')),
        blots(26, width, height, 70, ['#C9BDAC', '#6F655A']),
        scatter(15, width, 220, (x, y, i) =>
          line(`M${x} ${y}v${60 + (i % 4) * 34}`, 8 + (i % 3) * 3, i % 2 ? '#C4B9A9' : '#776C5F', 'opacity=".5"'),
        ),
        ...on,
      ].join('')}</g>`,
    ),
    { density: 0.6 },
  );

const GULLS = 'M392 0C396 30 372 44 380 70C386 90 402 84 402 64C410 74 418 66 416 52C424 30 430 20 428 0z';

/** The dirt on the glass: salt, soot, bird droppings, and drawings. */
export const grime = film(
  WINDOW.width,
  WINDOW.height,
  // A cat, drawn with a finger.
  put(
    150,
    258,
    line(
      'M-62-20L-70-84L-26-56C-8-62 8-62 26-56L70-84L62-20C74 20 44 52 0 52S-74 20-62-20zM-26-10v6M26-10v6M-12 16c4 8 12 8 12 0c0 8 8 8 12 0M-84 6l-26-6M-82 24l-24 6M84 6l26-6M82 24l24 6',
      11,
      '#E6EEF0',
    ),
    0,
    0.8,
  ),
  words(WISH, 446, 290, 100, '#E6EEF0'),
  path(GULLS, '#FFFFFF'),
  oval(400, 26, 9, 7, '#8A9A8A', 'opacity=".6"'),
);

/** The dirt on the fly screen, with bird droppings and the marks of claws. */
export const smear = film(
  594,
  428,
  put(-250, 0, path(GULLS, '#FFFFFF')),
  put(-40, 0, path(GULLS, '#FFFFFF'), 0, 1.2),
  [0, 26, 52].map((x) => line(`M${250 + x} ${210 + (x % 4) * 6}v130`, 13, '#E6EEF0')).join(''),
);

const C = WINDOW.casing;
const [RW, RH] = [WINDOW.width + 2 * C, WINDOW.height + 2 * C];
const strand = '#FFFFFF';
/** The dust on the frame. It does not cover the curtain rail. */
export const rim = svg(
  RW,
  RH,
  cut(
    `${hollow(0, 0, RW, RH, C)}M0 10h${RW}v13H0z`,
    `<g opacity=".8">${[
      rect(0, 0, RW, RH, 0, down('#C4B6A4', '#A09182')),
      blots(34, RW, RH, 60, ['#D9CDBD', '#665B50']),
      scatter(44, RW, RH, (x, y, i) =>
        put(x, y, line('M-14 3q6-13 13-5t13-4', 3.5, i % 2 ? '#E9DFD2' : '#6B5F54'), i * 37),
      ),
      [140, 330, 560].map((x, i) => put(x, RH - 20, paw('#5F5248', 'opacity=".7"'), i * 12 - 10, 0.5)).join(''),
    ].join('')}</g>`,
  )
    .replace('<clipPath', '<clipPath clip-rule="evenodd"')
    .replace(/(<clipPath[^>]*><path )/, '$1clip-rule="evenodd" '),
  { cover: true, density: 0.5 },
);

export const cobweb = svg(
  150,
  130,
  line('M4 4L146 20M4 4L112 96M4 4L20 126M4 4L70 120', 3, strand, 'opacity=".8"') +
    line(
      'M44 9C46 24 38 34 28 40C20 44 12 44 8 40M84 14C84 40 66 62 50 74C36 82 22 84 14 80M124 18C122 54 96 84 76 98C56 112 34 116 19 112',
      3,
      strand,
      'opacity=".7"',
    ) +
    put(
      92,
      66,
      oval(0, 0, 11, 10, '#5F4A6B') +
        oval(-4, -3, 3, 3.5, '#fff') +
        oval(5, -3, 3, 3.5, '#fff') +
        line('M-10-4l-9-6M-10 3l-10 4M10-4l9-6M10 3l10 4', 3, '#5F4A6B'),
    ),
);

// ---- the curtain

const CREAM = '#FFF3DF';
const RED = '#F2695C';

const little = (x: number, y: number, flip = 1) =>
  put(
    x,
    y,
    `<g transform="scale(${flip} 1)">${path('M-15 0C-8-10 8-10 14 0L24-8V8L14 0C8 10-8 10-15 0z', '#3F7FB0')}${oval(-7, -2, 2, 2, '#fff')}</g>`,
  );

const { width: CW, height: CH } = CLOTH;
const hem = `M0 14H${CW}V${CH - 16}${`q${-CW / 20} 26 ${-CW / 10} 0`.repeat(10)}z`;
/** The cloth that is washed. Its pattern is fish and red stripes. */
export const cloth = svg(
  CW,
  CH,
  rect(0, 8, CW, 9, 4, '#A9643A') +
    cut(
      hem,
      [
        rect(0, 0, CW, CH, 0, CREAM),
        [14, 154, 294].map((y) => rect(0, y, CW, 70, 0, RED)).join(''),
        Array.from({ length: 14 }, (_, i) => little(40 + (i % 7) * 84, i < 7 ? 118 : 258, i % 2 ? 1 : -1)).join(''),
        Array.from({ length: 7 }, (_, i) =>
          rect(i * 84 - 12, 0, 58, CH, 0, across('#6B3F2A00', '#6B3F2A26', '#6B3F2A00')),
        ).join(''),
        rect(0, 14, CW, 12, 0, '#fff', 'opacity=".35"'),
      ].join(''),
    ) +
    Array.from({ length: 8 }, (_, i) => rect(14 + i * 77, 0, 15, 34, 6, soft(COLOURS.honey))).join(''),
  { density: 1 },
);

export const stains = svg(
  CW,
  CH,
  `<g opacity=".75">${[
    cut(
      hem,
      scatter(16, CW, CH, (x, y, i) =>
        oval(x, y, 50 + (i % 3) * 18, 34 + (i % 4) * 9, i % 2 ? '#8C7A62' : '#A08C70', 'opacity=".4"'),
      ),
    ),
    [
      [86, 300],
      [130, 236],
      [96, 176],
      [146, 114],
      [108, 60],
    ]
      .map(([x, y], i) => put(x!, y!, paw('#5A3F2C'), i % 2 ? -14 : 16, 0.8))
      .join(''),
    oval(424, 118, 44, 42, 'none', 'stroke="#7A4E2A" stroke-width="9"'),
    line('M452 152q16 26 8 54', 8, '#7A4E2A'),
    path(
      'M270 210C300 186 352 196 356 230C378 250 352 282 322 272C300 296 262 278 268 252C248 240 254 218 270 210z',
      '#7B3A5E',
    ),
    oval(372, 290, 9, 8, '#7B3A5E') + oval(248, 286, 6, 6, '#7B3A5E'),
    line('M480 270l14 60M500 264l16 66M522 262l14 60', 5, '#4F4038'),
  ].join('')}</g>`,
  { density: 0.6 },
);

/** Drops of water on the wet cloth. */
export const drops = svg(
  CW,
  CH,
  scatter(46, CW - 30, CH - 60, (x, y, i) =>
    put(
      x + 15,
      y + 30,
      path('M0-14C8-3 11 3 11 8A11 11 0 0 1-11 8C-11 3-8-3 0-14z', '#BFE6FA') + oval(-4, 6, 3, 4, '#fff'),
      0,
      0.6 + (i % 3) * 0.3,
    ),
  ),
  { density: 0.6 },
);

/** Soap that runs down. */
export const soap = svg(
  WINDOW.width,
  WINDOW.height,
  cut(
    boxPath(0, 0, WINDOW.width, WINDOW.height, 0),
    `<g opacity=".8">${[
      rect(0, 0, WINDOW.width, WINDOW.height, 0, down('#E6F0F2', '#C2D8DE')),
      scatter(22, WINDOW.width, WINDOW.height - 70, (x, y, i) =>
        line(`M${x} ${y}v${30 + (i % 4) * 16}`, 15, '#FFFFFF', 'opacity=".75"'),
      ),
      scatter(60, WINDOW.width, WINDOW.height, (x, y, i) =>
        oval(x, y, 6 + (i % 4) * 4, 6 + (i % 4) * 4, '#fff', 'fill-opacity=".55" stroke="#fff" stroke-width="3"'),
      ),
    ].join('')}</g>`,
  ),
  { density: 0.45 },
);

const [DW, DH] = [176, 452];
const drape = 'M8 0H168C176 120 150 190 74 262C92 330 96 392 92 446C66 458 30 456 6 446C2 300 6 150 8 0z';
/** A curtain, tied at the side. */
export const side = svg(
  DW,
  DH,
  cut(
    drape,
    [
      rect(0, 0, DW, DH, 0, CREAM),
      [10, 120, 330]
        .map((y) =>
          path(`M0 ${y}C60 ${y + 8} 120 ${y + 6} 176 ${y - 14}V${y + 42}C120 ${y + 66} 60 ${y + 66} 0 ${y + 58}z`, RED),
        )
        .join(''),
      path('M0 232C40 236 60 234 110 210V258C70 282 30 284 0 280z', RED),
      little(52, 98) + little(120, 88, -1) + little(48, 214, -1) + little(46, 304) + little(48, 416, -1),
      line(
        'M44 0C50 110 40 190 30 262C36 330 36 400 34 456M92 0C96 110 76 200 52 262C62 330 64 400 62 456M136 0C136 100 110 190 70 256',
        9,
        '#6B3F2A',
        'opacity=".13"',
      ),
    ].join(''),
  ),
  { shadow: 'lift', density: 1 },
);

const VW = 700;
export const valance = svg(
  VW,
  92,
  shadowed(
    path(`M0 12H${VW}V58${`a${VW / 20} 26 0 0 1${-VW / 10} 0`.repeat(10)}z`, down(RED, darker(RED, 0.12))),
    'lift',
  ) +
    Array.from({ length: 10 }, (_, i) =>
      put(35 + i * 70, 50, little(0, 0, i % 2 ? 1 : -1).replace('#3F7FB0', CREAM), 0, 0.9),
    ).join('') +
    rect(0, 12, VW, 10, 4, '#fff', 'opacity=".3"') +
    rect(-2, 0, VW + 4, 16, 8, soft(COLOURS.wood)),
  { density: 1 },
);

export const ribbon = svg(
  104,
  76,
  path('M52 30C30 4 2 4 4 24C4 46 30 48 52 30zM52 30C74 4 102 4 100 24C100 46 74 48 52 30z', soft('#4F8FC4')) +
    path('M46 34L26 74L42 66L50 74L54 36zM58 34L78 74L62 66L54 74L50 36z', soft('#3F7FB0')) +
    oval(52, 30, 12, 11, soft('#6FAEDC')),
  { shadow: 'lift' },
);

const [LW, LH] = [430, 176];
/** The sheer curtain. A cat has torn it with its claws. */
export const lace = svg(
  LW,
  LH,
  cut(
    `M0 0H${LW}V${LH - 22}${`q${-LW / 20} 28 ${-LW / 10} 0`.repeat(10)}z`,
    `<g opacity=".8">${[
      rect(0, 0, LW, LH, 0, down('#F3EDE4', '#D9D0C4')),
      repeated(
        LW,
        LH,
        [43, 43],
        `<g fill="#B9AEA2">${[0, 72, 144, 216, 288].map((turn) => `<ellipse cx="21" cy="12" rx="5" ry="8" transform="rotate(${turn} 21 21)"/>`).join('')}</g>`,
      ),
      Array.from({ length: 8 }, (_, i) =>
        rect(i * 56, 0, 26, LH, 0, across('#6B3F2A00', '#6B3F2A2A', '#6B3F2A00')),
      ).join(''),
    ].join('')}</g>` +
      // The holes show the dark sky behind.
      [0, 1, 2, 3]
        .map((i) => path(`M${300 + i * 24} ${62 + i * 6}q12 34 2 ${74 + i * 4}q-16-30-2-${74 + i * 4}z`, '#8A9298'))
        .join(''),
  ),
  { density: 1 },
);

/** A doll that is hung up to make the rain stop. */
const doll = (face: string) =>
  svg(
    96,
    156,
    line('M48 0V34', 4, '#A9643A') +
      path('M30 78C16 108 10 128 6 146q12 8 21 0t21 0 21 0 21 0C86 128 80 108 66 78z', down('#FFFFFF', '#E6E0EA')) +
      path('M18 44L16 20L36 32zM78 44L80 20L60 32z', soft('#FFFFFF')) +
      oval(48, 56, 34, 29, down('#FFFFFF', '#F1EBF2')) +
      line('M28 82C40 88 56 88 68 82', 7, RED) +
      oval(27, 63, 6, 4, '#FFB3A8') +
      oval(69, 63, 6, 4, '#FFB3A8') +
      face,
    { shadow: 'lift' },
  );
export const gloomy = doll(
  oval(37, 54, 4, 5, '#5F4A42') +
    oval(59, 54, 4, 5, '#5F4A42') +
    line('M41 70q7-7 14 0', 3.5, '#5F4A42') +
    path('M33 62c4 6 4 10 0 11s-5-5 0-11z', '#7CC8F0'),
);
export const cheerful = doll(
  line('M31 56q6-8 12 0M53 56q6-8 12 0', 4, '#5F4A42') + path('M39 64h18c0 12-18 12-18 0z', '#C9524A'),
);

/** The dashed outline where a pane belongs. */
export const slot = svg(
  W,
  H,
  rect(
    12,
    12,
    W - 24,
    H - 24,
    10,
    'none',
    'stroke="#FFFFFF" stroke-width="7" stroke-dasharray="20 18" stroke-linecap="round" opacity=".8"',
  ),
  { density: 0.6 },
);

/** The flower box that appears at the end. */
export const flowers = svg(
  560,
  150,
  [
    rect(20, 92, 520, 52, 14, soft(COLOURS.wood)),
    gleam(32, 97, 496, 6, 0.5),
    Array.from({ length: 13 }, (_, i) => {
      const [x, y] = [48 + i * 38.5, 56 - (i % 3) * 15];
      const colour = ['#FF8474', '#FFC457', '#FFFFFF', '#FFA6B8'][i % 4]!;
      return (
        line(`M${x} 94V${y}`, 5, '#5FA86B') +
        path(`M${x} 90q-16-16-18-30q18 6 18 30zM${x} 92q16-18 18-28q-18 4-18 28z`, '#7CC98A') +
        put(
          x,
          y,
          [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -11, 8, 11, colour), turn)).join('') +
            oval(0, 0, 7, 7, i % 4 === 1 ? '#D9822B' : '#FFD25F'),
        )
      );
    }).join(''),
  ].join(''),
  { density: 1 },
);
