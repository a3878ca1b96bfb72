// The door, the hole in it, and the layers that fill the hole.

import { type Art, svg } from '../../art/define.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  heart,
  lighter,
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
} from '../../art/rooms.ts';
import { DOOR, FLAP, HOLE, PATCH } from './places.ts';

export const WOOD = '#DFA267';
const { width, height } = DOOR;
const PLANKS = 5;
const plank = width / PLANKS;
const TONES = [0, 0.05, 0.02, 0.07, 0.01];

/** The grain of the wood, different on each plank. */
const grain = Array.from({ length: PLANKS }, (_, i) => {
  const x = i * plank;
  const lines = [0.2, 0.42, 0.64, 0.84]
    .map((share, n) => {
      const bend = ((i * 3 + n * 5) % 4) * 5 - 8;
      return `M${x + plank * share} 8C${x + plank * share + bend} ${height * 0.3} ${x + plank * share - bend} ${height * 0.62} ${x + plank * share} ${height - 8}`;
    })
    .join('');
  return line(lines, 3, '#A9642F', 'opacity=".28"');
}).join('');

const planks = Array.from(
  { length: PLANKS },
  (_, i) =>
    rect(i * plank, 0, plank, height, 0, down(lighter(WOOD, 0.2 - TONES[i]!), darker(WOOD, 0.04 + TONES[i]!))) +
    rect(i * plank, 0, 3, height, 0, '#fff', 'opacity=".25"') +
    rect((i + 1) * plank - 4, 0, 4, height, 0, '#7A4526', 'opacity=".4"'),
).join('');

const hinge = (y: number) =>
  shadowed(
    path(
      `M-10 ${y - 16}H110C124 ${y - 16} 128 ${y - 6} 140 ${y}C128 ${y + 6} 124 ${y + 16} 110 ${y + 16}H-10z`,
      soft('#6E6A7C'),
    ),
    'lift',
  ) + [14, 52, 90].map((x) => oval(x, y, 5, 5, '#B9B4C8')).join('');

const rail = (y: number) =>
  shadowed(rect(0, y - 25, width, 50, 6, soft(lighter(WOOD, 0.06))), 'lift') +
  gleam(10, y - 21, width - 20, 5, 0.4) +
  [0.1, 0.3, 0.5, 0.7, 0.9].map((share) => oval(width * share, y, 4, 4, '#8A5A3A')).join('');

const flap = put(
  width / 2 + FLAP.x,
  height / 2 - FLAP.y,
  rect(-FLAP.width / 2 - 10, -FLAP.height / 2 - 10, FLAP.width + 20, FLAP.height + 20, 34, soft(COLOURS.white)) +
    rect(-FLAP.width / 2, -FLAP.height / 2, FLAP.width, FLAP.height, 28, '#6B4A3A'),
);

export const door = svg(
  width + 60,
  height + 40,
  put(
    30,
    30,
    shadowed(rect(-30, -30, width + 60, height + 40, 16, soft('#FFF3DF'))) +
      rect(-8, -8, width + 16, height + 18, 8, '#A97B55') +
      planks +
      grain +
      rail(44) +
      rail(height - 156) +
      hinge(44) +
      hinge(height - 156) +
      flap +
      put(
        width - 40,
        height / 2 + 44,
        oval(0, 0, 17, 17, soft(COLOURS.honey)) + oval(-5, -6, 5, 4, '#fff', 'opacity=".8"'),
      ),
  ),
  { density: 0.75 },
);

export const catFlap = svg(
  FLAP.width,
  FLAP.height,
  rect(0, 0, FLAP.width, FLAP.height, 28, soft(COLOURS.mint)) +
    gleam(24, 8, FLAP.width - 48, 7, 0.6) +
    put(FLAP.width / 2, FLAP.height / 2 + 6, paw('#fff', 'opacity=".9"'), 0, 1.3),
  { shadow: 'lift' },
);

/** The outline of the hole. It looks as if it had been dug with a spoon. */
const hole =
  'M60 40C84 12 110 26 134 8C160-4 186 26 214 20C246 22 240 60 262 80C282 112 256 138 268 168C276 204 246 216 244 246C222 282 190 268 160 286C128 298 108 268 80 274C42 272 44 236 22 214C-2 188 16 158 6 128C-4 92 26 76 60 40z';

export const cavity = svg(
  HOLE.width,
  HOLE.height,
  path(hole, lighter(WOOD, 0.42)) +
    put(
      HOLE.width / 2,
      HOLE.height / 2 + 5,
      put(-HOLE.width / 2, -HOLE.height / 2, path(hole, glow('#4A2C22', '#4A2C22', '#5E3A2A'))),
      0,
      0.9,
    ) +
    cut(
      hole,
      line('M30 60Q96 84 120 26M46 96Q130 110 160 20M62 34L150 118', 2.4, '#fff', 'opacity=".35"') +
        rect(0, 0, HOLE.width, 50, 0, down('#2E1A1288', '#2E1A1200')),
    ) +
    line('M58 44l-16-22M216 24l20-18M266 168l22 8M80 272l-14 20M8 130l-12-8', 6, darker(WOOD, 0.34)),
);

const [w, h] = [PATCH.width, PATCH.height];
/** The outline of the layers that fill the hole. They also cover the splinters around the hole. */
const patch = `M${w * 0.5} 2C${w * 0.8} 0 ${w - 2} ${h * 0.2} ${w - 3} ${h * 0.5}S${w * 0.82} ${h - 2} ${w * 0.5} ${h - 2}S2 ${h * 0.82} 3 ${h * 0.5}S${w * 0.2} 4 ${w * 0.5} 2z`;
const filling = (body: string, density = 0.5): Art => svg(w, h, cut(patch, body), { cover: true, density });

/** A black seed with a pale stripe. */
const seed =
  path('M0-15C9-6 10 6 0 15C-10 6-9-6 0-15z', '#4A3A38') + path('M0-11C4-4 4 5 0 11C-3 5-3-4 0-11z', '#F3E6D2');

export const seeds = filling(
  rect(0, 0, w, h, 0, '#5E4A42') +
    repeated(
      w,
      h,
      [66, 58],
      [
        [8, 12, 20],
        [30, 8, -34],
        [52, 14, 62],
        [16, 34, -70],
        [40, 32, 8],
        [60, 40, -20],
        [6, 52, 40],
        [28, 52, 84],
        [50, 56, -50],
      ]
        .map(([x, y, turn]) => put(x!, y!, seed, turn, 1.06))
        .join(''),
    ),
  0.7,
);

export const aSeed = svg(26, 36, put(13, 18, seed, 0, 1.1));

export const glueFilm = filling(
  rect(0, 0, w, h, 0, down('#FFFDF4', '#F3E7CC')) +
    scatter(16, w, h, (x, y, i) => oval(x, y, 26 + (i % 4) * 8, 18 + (i % 3) * 7, '#fff', 'opacity=".7"')) +
    [60, 130, 200, 270].map((y) => line(`M30 ${y}q40-26 80 0t80 0t80 0t60-6`, 12, '#E9D9B8', 'opacity=".5"')).join('') +
    line('M70 70C90 40 130 26 170 24', 14, '#fff'),
);

/** The rough paste that the scraper spreads, with visible strokes. */
export const paste = filling(
  rect(0, 0, w, h, 0, '#CDA27C') +
    Array.from({ length: 9 }, (_, i) =>
      put(0, i * 42 - 20, rect(-20, 0, w + 40, 34, 6, down('#DDB892', '#B98A62')), 8),
    ).join('') +
    scatter(20, w, h, (x, y) => oval(x, y, 5, 4, '#A3744C', 'opacity=".7"')),
);

/** The smooth putty on top of the paste. */
export const putty = filling(
  rect(0, 0, w, h, 0, down('#FFFFFF', '#E9E0D4')) +
    [50, 120, 190, 260, 320]
      .map((y) => line(`M10 ${y}Q${w / 2} ${y - 34} ${w - 10} ${y - 6}`, 7, '#D9CCBC', 'opacity=".45"'))
      .join(''),
);

/** Moves a drawing of the whole door, so that `filling` cuts out the part that belongs in the hole. */
const here = (body: string) => put(w / 2 - width / 2 - HOLE.x, h / 2 - height / 2 + HOLE.y, body);
export const newWood = filling(here(planks), 0.75);

/** The wood grain that the player draws with the pencil. It looks like a cat. */
export const drawnGrain = svg(
  w,
  h,
  cut(
    patch,
    here(grain) +
      put(
        w / 2,
        h / 2 + 10,
        [
          'M-62 40C-92-6-72-52-56-84L-22-56C-8-60 8-60 22-56L56-84C72-52 92-6 62 40C40 72-40 72-62 40z',
          'M-80 56C-120-10-96-72-72-114L-26-76H26L72-114C96-72 120-10 80 56C52 96-52 96-80 56z',
        ]
          .map((d, i) => line(d, 6 - i, '#8F5226', `opacity="${0.85 - i * 0.3}"`))
          .join('') +
          [-1, 1]
            .map(
              (side) =>
                oval(side * 28, -10, 9, 12, '#8F5226') +
                oval(side * 28, -10, 17, 20, 'none', 'stroke="#8F5226" stroke-width="3" opacity=".6"'),
            )
            .join('') +
          line('M0 14v8M0 22q-8 12-18 4M0 22q8 12 18 4M-50 10l-34-6M-50 20l-32 6M50 10l34-6M50 20l32 6', 5, '#8F5226') +
          put(0, 12, heart('#8F5226'), 0, 0.3),
      ),
  ),
  { cover: true, density: 0.85 },
);
