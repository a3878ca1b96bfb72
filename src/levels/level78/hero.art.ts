// The patient: a lipstick with a face, and everything that goes into its tube or comes out of it.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  ball,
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
  scatter,
  soft,
} from '../../art/rooms.ts';
import { BASE, STICK, TUBE } from './places.ts';

const BODY = '#FF8FAE';
/**
 * The old stick, its pieces and the new stick share this red, so a change here keeps them
 * matching.
 */
const RED = '#EC3A5C';
const GOLD = across('#B97A2C', '#FFE9A8', '#FFD26B', '#C98B36');
const INK = '#6A2C4A';

/** A gradient that makes a shape look round. */
const turned = (colour: string) =>
  across(darker(colour, 0.3), lighter(colour, 0.1), lighter(colour, 0.45), colour, darker(colour, 0.4));

/**
 * The sign of way mirrors the arm: -1 bends it to the left and 1 to the right. For arm(52, -1) the
 * line ends at (32, 146), and the hand at (34, 150) is drawn afterwards to cover that end.
 */
const arm = (x: number, way: number) =>
  line(`M${x} 96C${x + way * 26} 104 ${x + way * 34} 126 ${x + way * 20} 146`, 22, darker(BODY, 0.14)) +
  oval(x + way * 18, 150, 19, 18, ball('#FFF6EC', '#FFE3D6', '#E9B7B0'));

/**
 * The arms come first, so that the body hides the shoulders: they start at x 52 and 348, just
 * inside its sides at 48 and 352. The body also covers the lowest 8 of the golden collar. The
 * shapes are symmetric about x 200, so BASE.width has to agree with them.
 */
export const base = svg(
  BASE.width,
  BASE.height,
  arm(52, -1) +
    arm(348, 1) +
    rect(86, 0, 228, 48, 10, GOLD) +
    rect(86, 8, 228, 5, 0, '#fff', 'opacity=".6"') +
    rect(86, 30, 228, 4, 0, '#8A5220', 'opacity=".4"') +
    path(
      'M76 40H324C346 40 352 54 352 70V170C352 188 344 196 326 196H74C56 196 48 188 48 170V70C48 54 54 40 76 40z',
      turned(BODY),
    ) +
    rect(48, 176, 304, 12, 0, GOLD) +
    line('M78 62V156', 11, '#fff', 'opacity=".45"') +
    gleam(84, 46, 230, 6, 0.5),
  { shadow: 'rest' },
);

const blush = [-84, 84].map((x) => oval(x, 16, 19, 12, '#FF5E86', 'opacity=".55"')).join('');
/**
 * The look value shifts just the large highlight, not the eye: with 2 it sits at x - 3 instead of
 * x - 5, which changes where the face seems to look.
 */
const eye = (x: number, look = 0) =>
  oval(x, -8, 17, 21, INK) + oval(x - 5 + look, -16, 7, 8, '#fff') + oval(x + 6, 0, 3.5, 3.5, '#fff', 'opacity=".8"');
/**
 * The origin moves to (110, 56), near the middle of the picture, so left and right features differ
 * by the sign of x. The cheeks go under the features. The faces share one size, so one can replace
 * another without moving.
 */
const face = (body: string) => svg(220, 110, put(110, 56, blush + body));

/**
 * In SVG, y grows downwards. The mouth has its ends at 32 and its control point at 14, so the
 * middle is higher and the corners turn down.
 */
export const crying = face(
  eye(-44) +
    eye(44) +
    line('M-68-26Q-52-40-32-44M68-26Q52-40 32-44', 6, INK) +
    line('M-18 32Q0 14 18 32', 7, INK) +
    path('M-62 12c9 14 12 20 6 28-6 6-16 4-17-5-1-7 6-13 11-23z', '#8FDBFF') +
    path('M66 12c9 14 12 20 6 28-6 6-16 4-17-5-1-7 6-13 11-23z', '#8FDBFF'),
);
/**
 * The eyes are two open angles that point at each other, like > and <, and stand in for the round
 * eyes of the other faces.
 */
export const giggling = face(
  line('M-62-14L-34-4L-62 6M62-14L34-4L62 6', 8, INK) +
    path('M-24 12H24C24 46-24 46-24 12z', '#9C2444') +
    path('M-13 32C-8 22 8 22 13 32C6 39-6 39-13 32z', '#FF8FA0'),
);
export const proud = face(
  eye(-44, 2) +
    eye(44, 2) +
    path('M-26 12C-10 20 10 20 26 12C24 44-24 44-26 12z', '#9C2444') +
    path('M-14 33C-8 24 8 24 14 33C6 39-6 39-14 33z', '#FF8FA0'),
);

// ---- the glass tube, through which the player sees what happens inside

const { width: W, height: H } = TUBE;
/**
 * The group makes the glass see-through, while the rim stays solid outside it. The smaller dark
 * oval on the golden one makes the opening of the tube.
 */
export const tubeBack = svg(
  W,
  H,
  `<g opacity=".62">${rect(8, 14, W - 16, H - 14, 10, across('#8FA6E8', '#DCE8FF', '#C3D4FF', '#7F95DC'))}</g>` +
    oval(W / 2, 18, W / 2 - 4, 15, '#B97A2C') +
    oval(W / 2, 19, W / 2 - 14, 10, '#4A4C8E'),
);
/**
 * This goes over the contents of the tube, so it holds just faint reflections and the near half of
 * the rim. Both arcs have a radius of W / 2 - 4, exactly half the distance they span, and bulge
 * downwards: the band hangs from y 32 to y 45 in the middle.
 */
export const tubeFront = svg(
  W,
  H,
  `<g opacity=".4">${line(`M30 46V${H - 22}`, 14, '#fff')}${line(`M${W - 28} 60V${H - 50}`, 6, '#fff')}${line(`M52 52V${H - 80}`, 5, '#fff')}</g>` +
    path(`M4 17A${W / 2 - 4} 15 0 0 0 ${W - 4} 17V30A${W / 2 - 4} 15 0 0 1 4 30z`, GOLD),
);

// ---- the old stick

const jagged = 'L150 26L132 44L112 14L92 38L70 10L48 34L26 18L0 40';
/**
 * The string jagged runs from right to left and is used twice, for the top of the stump and for
 * the pale broken face. The two edges therefore match at any change. It starts at x 172, which has
 * to equal STICK.width.
 */
export const stump = svg(
  STICK.width,
  226,
  path(`M0 40V226H172V24${jagged}z`, turned(RED)) +
    line('M24 62V210', 12, '#fff', 'opacity=".35"') +
    path(`M172 24${jagged}L26 34L48 52L70 28L92 56L112 32L132 60L150 42L172 42z`, '#FF8C9C', 'opacity=".8"'),
);
/**
 * The pale band repeats the first curve of the red shape and returns a little lower, so both
 * curves must be edited together.
 */
export const stumpLow = svg(
  STICK.width,
  110,
  path('M0 30C30 6 60 40 90 20S150 2 172 26V110H0z', turned(RED)) +
    path('M0 30C30 6 60 40 90 20S150 2 172 26C150 18 120 22 90 36S30 24 0 44z', '#FF8C9C', 'opacity=".8"'),
);
/**
 * The ragged edge is at the bottom here, because this is the piece that broke off above the stump.
 */
export const top = svg(
  STICK.width,
  156,
  path(
    'M0 118C0 40 60 4 130 2C160 2 172 14 172 34V128L150 110L132 132L112 106L92 130L70 104L48 126L26 112z',
    turned(RED),
  ) + path('M14 98C20 48 66 14 128 14C150 20 90 84 14 98z', '#FF97A8', 'opacity=".75"'),
  { shadow: 'lift' },
);
/** A piece of the old lipstick, on the spatula or in the glass. */
export const lump = svg(
  84,
  56,
  path(
    'M4 44C-2 22 20 18 28 8C42-4 62 4 66 18C84 22 86 44 74 52C54 58 20 58 4 44z',
    ball('#FF8C9C', RED, darker(RED, 0.3)),
  ) + oval(34, 18, 10, 5, '#fff', 'opacity=".5"'),
);

// ---- the dirt in the tube

const field = (body: string): Art =>
  svg(W - 24, H - 26, cut(`M0 8H${W - 24}V${H - 26}H0z`, body), { cover: true, density: 0.8 });
/**
 * The strokes bend down for odd i and up for even i. A third as many rules the colour: i divisible
 * by 3 gives pale pink, so 6 of the 16 strokes are pale and 10 are dark. Whatever leaves the
 * outline in field is cut away.
 */
export const smears = field(
  path('M0 20C30 8 46 30 80 18S150 30 192 14V186H0z', '#E2506E', 'opacity=".92"') +
    scatter(16, 192, 170, (x, y, i) =>
      line(`M${x} ${y + 14}q12 ${i % 2 ? 14 : -14} 34 4`, 9, i % 3 ? '#B92A4A' : '#FF9AAA', 'opacity=".7"'),
    ),
);
/**
 * The width of a blob repeats after 4 and its height after 3, so the 12 blobs have 12 different
 * shapes: the first is 10 by 8 and the last 25 by 16, as radii.
 */
export const grease = field(
  path('M0 14C40 30 60 6 110 20S170 12 192 24V186H0z', '#E9C67A', 'opacity=".88"') +
    scatter(12, 192, 170, (x, y, i) =>
      oval(x, y + 16, 10 + (i % 4) * 5, 8 + (i % 3) * 4, i % 2 ? '#FFE9B0' : '#C9984A', 'opacity=".7"'),
    ),
);
/**
 * A plain pale ground lies under the bubbles, so gaps between them do not show the dirt. The radii
 * cycle through 15, 20, 25 and 30. Odd i gets the blue edge, so that edge belongs to the bubbles
 * of 20 and 30.
 */
export const suds = field(
  rect(0, 16, 192, 170, 0, '#F1F8FF') +
    scatter(40, 196, 182, (x, y, i) =>
      oval(x, y + 12, 15 + (i % 4) * 5, 15 + (i % 4) * 5, ball('#FFFFFF', '#F4FAFF', i % 2 ? '#C9E2F7' : '#E3D3F7')),
    ),
);

/** The cleaning liquid in the tube. */
export const elixir = svg(
  W - 24,
  84,
  path(`M0 16C40 0 60 26 100 12S170 4 ${W - 24} 14V84H0z`, down('#B9F5E0', '#4CC79B'), 'opacity=".85"') +
    [24, 62, 96, 138, 170]
      .map((x, i) => oval(x, 40 + (i % 3) * 14, 6 + (i % 2) * 4, 6 + (i % 2) * 4, '#fff', 'opacity=".6"'))
      .join(''),
  { cover: true },
);

// ---- the new stick, which has ears

const CAST = 'M0 92L10 16C12 4 22 2 30 10L58 36C76 30 96 30 114 36L142 10C150 2 160 4 162 16L172 92V304H0z';
/**
 * The face is centred on x 86, half of the 172 that CAST is wide. It lies near y 100, below the
 * ears.
 */
const features =
  line('M38 96q12-14 24 0M110 96q12-14 24 0', 7, '#B31F40') +
  path('M78 108h16l-8 9z', '#B31F40') +
  line('M72 124q7 7 14 0 7 7 14 0', 5, '#B31F40') +
  line('M18 112l18 3M18 128l18-2M154 112l-18 3M154 128l-18-2', 4, '#B31F40', 'opacity=".7"');
/**
 * The outline CAST is shared with the mould, which draws it at (36, 30). The stick fits the hollow
 * when it is placed at that offset. The pink inner ears and the rubber coat have paths of their
 * own, so new ears in CAST need changes there as well.
 */
export const stick = svg(
  STICK.width,
  STICK.height,
  path(CAST, turned(RED)) +
    path('M18 70L22 26L48 48zM154 70L150 26L124 48z', '#FF97A8', 'opacity=".8"') +
    features +
    line('M22 150V286', 12, '#fff', 'opacity=".45"') +
    line('M40 150V220', 5, '#fff', 'opacity=".35"'),
);

/** The screw that raises the lipstick. */
export const screw = svg(
  120,
  74,
  rect(22, 0, 76, 74, 6, GOLD) +
    [12, 28, 44, 60].map((y) => line(`M22 ${y + 5}L98 ${y - 5}`, 5, '#9A6424', 'opacity=".55"')).join('') +
    rect(0, 62, 120, 12, 5, GOLD),
);

/** The rubber coat in which the new stick hardens. */
export const coat = svg(
  STICK.width + 28,
  STICK.height - 100,
  put(
    14,
    14,
    `<g opacity=".9">${path('M-14 92L-4 12C0-10 20-18 40 0L62 20C78 16 94 16 110 20L132 0C152-18 172-10 176 12L186 92V190H-14z', across('#3FA6B8', '#8FE6E0', '#6FD3D6', '#2F8CA6'))}</g>` +
      rect(-14, 168, 200, 22, 10, soft('#3FA6B8')) +
      line('M10 60V150', 11, '#fff', 'opacity=".5"') +
      put(
        86,
        96,
        [
          [0, 10, 17, 14],
          [-21, -4, 7, 9],
          [-7, -17, 7, 10],
          [9, -17, 7, 10],
          [22, -4, 7, 9],
        ]
          .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, '#2F8CA6', 'opacity=".6"'))
          .join(''),
        0,
        1.3,
      ),
  ),
  { shadow: 'lift' },
);

/** The mould for the new stick. It is open in front, so that the player sees it fill. */
export const mould = svg(
  244,
  344,
  rect(0, 22, 244, 322, 26, across('#7F8AA8', '#E9EFF8', '#B4BFD4', '#F4F8FF', '#7F8AA8')) +
    path('M70 0H174L154 34H90z', soft('#A9B5CC')) +
    put(36, 30, path(CAST, '#3D4276')) +
    put(36, 30, path('M0 92L10 16C12 4 22 2 30 10L34 14L18 92V304H0z', '#23264E', 'opacity=".5"')) +
    [
      [20, 48],
      [224, 48],
      [20, 322],
      [224, 322],
    ]
      .map(([x, y]) => oval(x!, y!, 9, 9, soft(COLOURS.honey)) + line(`M${x! - 4} ${y}h8`, 3, '#8A5220'))
      .join(''),
  { shadow: 'rest' },
);

/**
 * The size equals that of the mould, so the frost covers it without an offset. Turning by i * 19
 * and scaling by 0.7, 1 or 1.3 keeps the nine flakes from looking alike.
 */
export const frost = svg(
  244,
  344,
  `<g opacity=".8">${path('M4 60C20 20 60 30 90 24S200 20 240 50C226 76 190 50 160 64S100 48 70 66S30 60 4 96zM0 344V270C30 250 50 290 90 286S170 300 244 262V344z', '#EAF7FF')}</g>` +
    scatter(9, 220, 300, (x, y, i) =>
      put(
        x + 12,
        y + 30,
        [0, 60, 120].map((turn) => put(0, 0, line('M0-13V13M-4-9l4 4 4-4M-4 9l4-4 4 4', 3, '#fff'), turn)).join(''),
        i * 19,
        0.7 + (i % 3) * 0.3,
      ),
    ),
  { density: 0.9 },
);

/**
 * The last two digits of these colours are the opacity: C0 is about 75 percent, 55 is a third, and
 * 00 is nothing. The light thus fades out before the edge of the picture, with no visible rim.
 */
export const halo = svg(420, 420, oval(210, 210, 210, 210, glow('#FFF3C4C0', '#FFD97A55', '#FFD97A00')), {
  density: 0.4,
});
