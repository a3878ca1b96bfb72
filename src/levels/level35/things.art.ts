// The bin, the pump and the hydrant, the diving board, the swim ring, and the animals in the water.

import { bear, penguin } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  soft,
} from '../../art/paint.ts';
import { BOARD } from './places.ts';

const CAN = COLOURS.leaf;

export const can = svg(
  170,
  200,
  [
    oval(85, 190, 70, 10, '#8A5A3A', 'opacity=".25"'),
    path('M18 46H152L140 180Q139 192 126 192H44Q31 192 30 180z', soft(CAN)),
    oval(85, 46, 68, 17, darker(CAN, 0.45)),
    line('M44 74L50 172M85 78V174M126 74L120 172', 6, darker(CAN, 0.2), 'opacity=".6"'),
    put(85, 126, paw('#FFF8EE'), 0, 0.9),
  ].join(''),
  { shadow: 'lift' },
);
/** The lid of the bin. It opens when litter comes close. */
export const lid = svg(
  160,
  56,
  [
    path('M6 44Q10 12 80 10T154 44Q154 54 142 54H18Q6 54 6 44z', soft(lighter(CAN, 0.2))),
    rect(62, 0, 36, 16, 8, soft(darker(CAN, 0.1))),
    gleam(36, 20, 70, 7, 0.6),
  ].join(''),
);

export const pump = svg(
  190,
  170,
  [
    line('M52 120C20 130 8 112 12 70', 22, '#4E5A70'),
    line('M48 114C24 122 14 108 18 74', 5, '#8F9DB6', 'opacity=".8"'),
    rect(0, 50, 30, 30, 8, '#39435A'),
    line('M70 144v18M150 144v18', 14, '#39435A'),
    rect(48, 56, 130, 92, 30, soft(COLOURS.honey)),
    gleam(66, 63, 90, 9, 0.7),
    oval(96, 102, 30, 30, '#39435A') + oval(96, 102, 22, 22, round('#B9E6F5')),
    rect(134, 80, 30, 44, 8, darker(COLOURS.honey, 0.3)),
    [88, 99, 110].map((y) => rect(138, y, 22, 5, 2, '#FFF1C8')).join(''),
    rect(88, 36, 54, 26, 10, '#39435A'),
    line('M92 40q22-30 46 0', 10, '#39435A'),
  ].join(''),
  { shadow: 'lift' },
);
/** The rotor behind the pump's window. */
export const rotor = svg(
  44,
  44,
  put(
    22,
    22,
    [0, 90, 180, 270].map((turn) => put(0, 0, path('M0 0Q10-6 4-19-10-16 0 0z', '#2F6F95'), turn)).join('') +
      oval(0, 0, 5, 5, '#fff'),
  ),
);

const RED = '#F2574B';
export const hydrant = svg(
  190,
  230,
  [
    oval(108, 220, 66, 10, '#8A5A3A', 'opacity=".25"'),
    rect(50, 192, 116, 28, 10, soft(darker(RED, 0.12))),
    rect(66, 66, 84, 136, 18, soft(RED)),
    path('M62 78Q64 26 108 24T154 78z', soft(lighter(RED, 0.12))),
    rect(54, 72, 108, 18, 9, soft(darker(RED, 0.1))),
    rect(18, 112, 60, 40, 8, soft(darker(RED, 0.06))),
    rect(4, 104, 22, 56, 8, soft('#FFD978')),
    gleam(80, 40, 36, 9, 0.6),
    // A smiling face.
    oval(96, 118, 7, 9, '#6B2320') +
      oval(126, 118, 7, 9, '#6B2320') +
      oval(94, 115, 2.5, 3, '#fff') +
      oval(124, 115, 2.5, 3, '#fff'),
    line('M102 138q9 9 18 0', 5, '#6B2320'),
  ].join(''),
  { shadow: 'lift' },
);
export const valve = svg(
  96,
  96,
  put(
    48,
    48,
    [
      oval(0, 0, 38, 38, 'none', `stroke="${darker('#FFD257', 0.25)}" stroke-width="16"`),
      oval(0, -2, 38, 38, 'none', 'stroke="#FFD257" stroke-width="13"'),
      [0, 60, 120].map((turn) => put(0, 0, rect(-36, -5, 72, 10, 5, '#FFD257'), turn)).join(''),
      oval(0, 0, 13, 13, round('#FFF1C0')),
    ].join(''),
  ),
  { shadow: 'lift' },
);

// ---- the diving board

export const post = svg(
  BOARD.width,
  110,
  [
    rect(22, 26, 18, 76, 8, soft('#DCE6EE')) + rect(82, 26, 18, 76, 8, soft('#DCE6EE')),
    rect(12, 96, 100, 14, 7, '#B9C9D6'),
    rect(14, 18, 96, 14, 7, soft('#9FB4C4')),
  ].join(''),
  { shadow: 'lift' },
);
export const plank = svg(
  BOARD.width,
  22,
  rect(0, 2, BOARD.width, 18, 9, soft(COLOURS.coral)) + gleam(12, 5, BOARD.width - 24, 5, 0.7),
  { shadow: 'lift' },
);

// ---- the swim ring

const RING = COLOURS.coral;
const BEHIND = 'M-116 0A116 48 0 0 1 116 0L66-8A66 20 0 0 0-66-8z';
const BEFORE = 'M-116 0A116 48 0 0 0 116 0L66-8A66 20 0 0 1-66-8z';
/** One half of the ring, with white bands that are clipped to its shape. */
const banded = (shape: string, from: number, colours: [string, string]) =>
  put(
    120,
    50,
    path(shape, down(...colours)) +
      cut(
        shape,
        [0, 1, 2, 3]
          .map((i) => {
            const [a, b] = [from + i * 52, from + i * 52 + 22].map((turn) => (turn * Math.PI) / 180) as [
              number,
              number,
            ];
            const at = (angle: number, far: number) =>
              `${Math.round(Math.cos(angle) * far)} ${Math.round(Math.sin(angle) * far * 0.42 - 4)}`;
            return path(`M${at(a, 40)}L${at(a, 150)}L${at(b, 150)}L${at(b, 40)}z`, '#FFFFFF');
          })
          .join(''),
      ),
  );
export const ringBehind = svg(240, 100, banded(BEHIND, 186, [darker(RING, 0.16), RING]));
export const ringBefore = svg(
  240,
  100,
  banded(BEFORE, 6, [lighter(RING, 0.22), RING]) + put(120, 50, line('M-88 14Q-44 34 4 34', 6, '#fff', 'opacity=".7"')),
);

/** An animal that stands in the water up to its belly. */
const bather = (body: string) =>
  svg(
    220,
    176,
    [
      `<clipPath id="bather"><rect width="220" height="158"/></clipPath><g clip-path="url(#bather)">${put(5, 0, body, 0, 0.5)}</g>`,
      oval(110, 157, 84, 14, '#8FE6F6') + line('M40 158Q70 168 110 167T180 158', 5, '#FFFFFF', 'opacity=".9"'),
    ].join(''),
    { density: 1.1 },
  );
export const friends = {
  企鹅: bather(penguin({ mood: 'happy' })),
  熊猫: bather(bear({ panda: true, mood: 'happy' })),
};

/** Rings on the water: around the drain, and where the cat has jumped in. */
export const wave = svg(
  300,
  90,
  oval(150, 45, 142, 38, 'none', 'stroke="#FFFFFF" stroke-width="9" opacity=".9"') +
    oval(150, 45, 104, 26, 'none', 'stroke="#FFFFFF" stroke-width="6" opacity=".6"'),
  { density: 0.7 },
);

/** The mud into which a piece of litter has sunk. */
export const mire = svg(
  130,
  44,
  path('M4 20Q30 2 66 10T126 18Q132 40 70 42T4 20z', down('#7A5C3C', '#55402A')) +
    line('M30 22q20-8 40 0', 5, '#A98560', 'opacity=".7"'),
  { density: 1 },
);
