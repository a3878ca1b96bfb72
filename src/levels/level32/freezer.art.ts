// The freezer with its clock, the mould, and the popsicle on its plate.

import { type Art, svg } from '../../art/define.ts';
import {
  across,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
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
} from '../../art/rooms.ts';
import { CHROME } from '../../art/tools/parts.ts';
import { CHAMBER, FREEZER, PLATE } from './places.ts';

const lift = { shadow: 'lift' } as const;
const large = { ...lift, density: 1 };
const CHOCOLATE = '#8A5038';
const MOULD = COLOURS.honey;

const flake = (x: number, y: number, size: number, turn = 0, colour = '#fff') =>
  put(
    x,
    y,
    [0, 60, 120].map((angle) => put(0, 0, line('M0-20V20M-6-14l6 6 6-6M-6 14l6-6 6 6', 4, colour), angle)).join(''),
    turn,
    size,
  );

// ---- the popsicle: 190 units wide, and 280 high with its stick

/** The outline of a cat's head. Its upper left corner is at the origin. */
const HEAD =
  'M12 84C8 50 8 18 20 8c14-8 36 14 46 26 18-5 40-5 58 0C134 22 156 0 170 8c12 10 12 42 8 76 8 16 10 34 8 52-4 44-40 66-91 66S8 180 4 136c-2-18 0-36 8-52z';
const STICK = rect(80, 180, 30, 98, 14, soft('#F0C48C')) + rect(87, 210, 6, 54, 3, '#fff', 'opacity=".4"');

const face = (colour: string) =>
  line('M42 108q13-16 26 0M122 108q13-16 26 0', 8, colour) +
  path('M84 122c0-8 22-8 22 0 0 5-6 11-11 11s-11-6-11-11z', colour) +
  line('M95 132v8M75 144q10 10 20 0 10 10 20 0', 6, colour) +
  line('M8 116l24 5M8 140l24-3M182 116l-24 5M182 140l-24-3', 5, colour, 'opacity=".8"');

const chocolate = (bitten = '') =>
  [
    STICK,
    cut(
      HEAD,
      path(HEAD, down(lighter(CHOCOLATE, 0.24), CHOCOLATE, darker(CHOCOLATE, 0.3))) +
        path('M0 150Q24 176 48 158T96 168 144 158 190 150V210H0z', darker(CHOCOLATE, 0.34), 'opacity=".5"') +
        path('M30 22l24 22-24 12zM160 22l-24 22 24 12z', '#F5B8A8', 'opacity=".75"') +
        bitten,
    ),
    line('M26 92C22 60 24 40 30 30M24 112v14', 8, '#fff', 'opacity=".5"'),
    face('#FFF1DC'),
  ].join('');

export const popsicle: Art = svg(190, 280, chocolate(), lift);
/** The stick after the popsicle has been eaten. */
export const bare: Art = svg(
  34,
  104,
  put(-78, -174, `${STICK}${path('M78 184C80 170 110 168 112 184L110 206H80z', CHOCOLATE)}`),
  lift,
);

/** The mould in which the popsicle freezes. */
export const mould: Art = svg(
  190,
  210,
  [
    path(HEAD, soft(MOULD), `stroke="${darker(MOULD, 0.12)}" stroke-width="8" stroke-linejoin="round"`),
    path(HEAD, 'none', 'stroke="#fff" stroke-width="3" opacity=".6"'),
    face(darker(MOULD, 0.3)),
    line('M30 96C26 66 28 46 32 38', 8, '#fff', 'opacity=".7"'),
  ].join(''),
  large,
);

/** The frost on the mould. */
export const frost: Art = svg(
  214,
  224,
  put(
    12,
    6,
    path(HEAD, down('#FFFFFF', '#DDF2FB'), 'stroke="#F2FBFF" stroke-width="20" stroke-linejoin="round"') +
      cut(
        HEAD,
        scatter(16, 190, 200, (x, y, i) => flake(x, y, 0.6 + (i % 3) * 0.24, i * 19, i % 2 ? '#A9DCF2' : '#fff')),
      ) +
      [20, 52, 90, 128, 164]
        .map((x, i) =>
          path(
            `M${x - 9} 196h18l-9 ${14 + (i % 2) * 8}z`,
            '#F2FBFF',
            'stroke="#F2FBFF" stroke-width="4" stroke-linejoin="round"',
          ),
        )
        .join(''),
  ),
  { cover: true, density: 1 },
);

// ---- the freezer

const { width, height } = FREEZER;
/** The upper left corner of the freezer's inside. */
const inner = { x: width / 2 + CHAMBER.x - CHAMBER.width / 2, y: height / 2 - CHAMBER.y - CHAMBER.height / 2 };

/** The freezer without its door. It snows inside. */
export const freezer: Art = svg(
  width,
  height,
  [
    rect(0, 0, width, height - 12, 34, soft('#FFF8EC')),
    rect(0, 0, width, 40, 30, soft(COLOURS.coral)),
    rect(0, 26, width, 14, 0, soft(darker(COLOURS.coral, 0.06))),
    rect(34, height - 14, 60, 14, 5, '#8A7A74') + rect(width - 94, height - 14, 60, 14, 5, '#8A7A74'),
    put(
      inner.x,
      inner.y + 8,
      cut(
        boxPath(0, 0, CHAMBER.width, CHAMBER.height - 12, 22),
        rect(0, 0, CHAMBER.width, CHAMBER.height, 0, down('#7FBEDC', '#BFE6F5')) +
          scatter(9, CHAMBER.width, 170, (x, y, i) => flake(x, y + 10, 0.5 + (i % 3) * 0.2, i * 21)) +
          path(
            `M0 0H${CHAMBER.width}V16q-20 26-38 6-18 20-34 2-26 30-50 4-20 20-44 0-24 28-48 4-22 16-40 0-26 22-52-8z`,
            '#F5FCFF',
          ) +
          path(`M0 ${CHAMBER.height - 44}q40-18 80 0t80 0 80 0 80 0V${CHAMBER.height}H0z`, '#F5FCFF'),
      ) + rect(0, 0, CHAMBER.width, CHAMBER.height - 12, 22, 'none', 'stroke="#C9B9A8" stroke-width="6" opacity=".6"'),
    ),
    put(
      width - 76,
      250,
      rect(-34, -12, 68, 24, 12, '#E6D3BC') +
        oval(-18, 0, 9, 9, round(COLOURS.mint)) +
        oval(14, 0, 9, 9, round(COLOURS.honey)),
    ),
    put(width - 76, 292, [-12, 0, 12].map((y) => rect(-34, y, 68, 5, 2.5, '#D9C4A8')).join('')),
    gleam(30, 8, width - 60, 7, 0.5),
  ].join(''),
  large,
);

/** The open door, seen from the side. */
export const openDoor: Art = svg(
  64,
  CHAMBER.height + 26,
  path(
    `M64 10V${CHAMBER.height + 4}L8 ${CHAMBER.height + 26}a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z`,
    across('#FFE3D6', '#FFF8EC', '#E9D3BC'),
  ) + rect(10, 110, 12, 80, 6, CHROME),
  lift,
);

export const door: Art = svg(
  CHAMBER.width + 26,
  CHAMBER.height + 22,
  [
    rect(0, 0, CHAMBER.width + 26, CHAMBER.height + 18, 28, soft(lighter(COLOURS.coral, 0.5))),
    rect(10, 10, CHAMBER.width + 6, CHAMBER.height - 2, 20, 'none', 'stroke="#fff" stroke-width="4" opacity=".7"'),
    oval(150, 132, 92, 92, soft('#FFF8EC')),
    oval(150, 132, 78, 78, down('#5FA6CC', '#BFE6F5')),
    flake(150, 132, 2.2),
    path('M92 168L150 62h26L112 184z', '#fff', 'opacity=".3"'),
    rect(CHAMBER.width - 16, 80, 20, 110, 10, CHROME),
    put(52, 254, paw(COLOURS.coral, 'opacity=".6"'), 14, 0.7),
  ].join(''),
  large,
);

/** A filled mould inside the freezer. */
export const filled: Art = svg(
  84,
  126,
  put(
    0,
    0,
    `<g transform="scale(.44)">${put(0, 0, `<g transform="translate(0 282) scale(1 -1)">${STICK}${path(HEAD, soft(MOULD), 'stroke="#FFFFFF" stroke-width="10"')}${put(95, 104, put(-95, -104, path(HEAD, soft(CHOCOLATE))), 0, 0.78)}</g>`)}</g>`,
  ),
  lift,
);

export const dial: Art = svg(
  124,
  124,
  [
    oval(62, 62, 62, 62, soft(COLOURS.honey)),
    oval(62, 62, 51, 51, down('#FFFFFF', '#FFF6E6')),
    ...Array.from({ length: 12 }, (_, i) =>
      put(62, 62, rect(-2.5, -46, 5, i % 3 ? 7 : 12, 2.5, i % 3 ? '#D9C4A8' : COLOURS.ink), i * 30),
    ),
  ].join(''),
  lift,
);
/** The minute hand of the clock. Both hands turn around their lower ends. */
export const minute: Art = svg(10, 44, rect(0, 0, 10, 44, 5, COLOURS.coral));
/** The hour hand of the clock. */
export const hour: Art = svg(12, 30, rect(0, 0, 12, 30, 6, COLOURS.ink));

// ---- on the plate

const { size } = PLATE;
const r = size / 2;
export const plate: Art = svg(
  size + 40,
  size + 26,
  put(
    r + 20,
    r,
    [
      // The stand of the plate.
      line(`M-70 ${r - 40}L-104 ${r + 22}M70 ${r - 40}L104 ${r + 22}`, 16, COLOURS.wood),
      line(`M-112 ${r + 4}H112`, 16, soft(COLOURS.wood)),
      oval(0, 0, r, r, down('#FFFFFF', '#E9DFE6')),
      oval(0, 0, r - 9, r - 9, 'none', `stroke="${COLOURS.blue}" stroke-width="5"`),
      ...Array.from({ length: 18 }, (_, i) => put(0, 0, oval(0, -r + 25, 5, 8, COLOURS.blue), i * 20)),
      oval(0, 0, r - 40, r - 40, down('#F2EAF0', '#FFFFFF')),
      oval(-40, -60, 60, 40, glow('#FFFFFF', '#FFFFFF00')),
    ].join(''),
  ),
  large,
);

/** The mark that the stamp leaves: "passed". */
export const mark: Art = svg(
  106,
  106,
  put(
    53,
    53,
    [
      oval(0, 0, 50, 50, '#FFF1EC', 'opacity=".92"'),
      oval(0, 0, 47, 47, 'none', 'stroke="#E8402F" stroke-width="6"'),
      oval(0, 0, 38, 38, 'none', 'stroke="#E8402F" stroke-width="2.5"'),
      words('合格', 0, 9, 36, '#E8402F'),
      put(0, -25, fivePoints('#E8402F'), 0, 0.3),
      put(0, 26, paw('#E8402F'), 0, 0.28),
    ].join(''),
    12,
  ),
);

/** The stamp in the cat's paw. */
export const stamp: Art = svg(
  112,
  96,
  [
    rect(34, 0, 44, 60, 20, soft(COLOURS.wood)),
    oval(56, 14, 30, 20, round(COLOURS.coral)),
    rect(8, 52, 96, 28, 12, soft(COLOURS.wood)),
    rect(2, 74, 108, 20, 8, soft('#E8402F')),
    gleam(18, 57, 74, 5, 0.5),
  ].join(''),
  lift,
);

/** Icicles for the heads of the frozen cat and the frozen camel. */
export const icicles: Art = svg(
  150,
  64,
  [
    path(
      'M6 26C20 4 50 0 75 2s56 2 70 24l-9 6-8 22-9-22-16-2-7 30-9-28H62l-7 26-8-25-14 2-8 20-8-22z',
      down('#FFFFFF', '#A9DCF2'),
    ),
    line('M28 18C44 10 66 8 84 9', 5, '#fff'),
  ].join(''),
);
