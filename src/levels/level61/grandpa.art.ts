// Grandpa, an old rocker, seen from the side. His portrait and the dirt on his ear are drawn around the middle of the
// ear.

import { svg } from '../../art/define.ts';
import { SKINS } from '../../art/people/face.ts';
import { EAR, earCloseUp, layer } from '../../art/people.ts';
import {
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
  scatter,
  soft,
} from '../../art/rooms.ts';
import { EAR_SIZE, HOLES } from './places.ts';

const SKIN = SKINS.fair;
const SHADE = darker(SKIN, 0.35);
const SILVER = '#DCD6DF';
const LEATHER = '#5D4B68';
const LASH = '#4A2A18';

const HEAD =
  'M190 236C246 170 264 70 258-40C246-190 130-268-50-268C-220-268-350-226-384-130C-394-96-392-70-398-44C-404-20-420 6-420 40C-420 66-412 80-416 104C-422 126-412 140-404 156C-412 220-372 274-296 278C-220 280-160 262-116 232L-110 300H190z';

const studs = (d: [number, number][]) => d.map(([x, y]) => oval(x, y, 9, 9, round('#E9E4EE'))).join('');

const jacket = [
  path('M-176 176C-168 260-176 320-230 360L60 470L270 350C214 310 200 260 204 130z', down(darker(SKIN, 0.2), SKIN)),
  path(
    'M-210 330C-320 350-430 390-500 470C-540 520-550 620-550 700H480C470 560 440 430 250 320L40 470z',
    soft(LEATHER),
  ),
  path('M-214 300C-260 320-290 350-300 400L-60 520L-20 460C-110 430-180 380-214 300z', soft(lighter(LEATHER, 0.14))),
  path('M230 250C290 280 320 330 318 390L60 530L10 460C120 430 200 360 230 250z', soft(lighter(LEATHER, 0.14))),
  studs([
    [-262, 366],
    [-218, 400],
    [-170, 430],
    [-118, 456],
    [278, 356],
    [236, 396],
    [186, 430],
    [132, 460],
  ]),
  line('M-470 520C-420 460-360 430-300 420M400 500C380 440 340 400 310 380', 10, '#fff', 'opacity=".16"'),
].join('');

/** His hair, slicked back, with old-fashioned sideburns. */
const hair = [
  path(
    'M-378-150C-366-256-210-290-44-284C146-280 270-190 272-30C274 92 240 196 182 266C150 276 122 252 112 214C128 130 130 60 118-20C96-150 0-216-90-196C-124-186-134-150-138-96L-146 92C-150 150-212 152-230 108C-240 40-214-40-236-92C-262-150-322-136-378-150z',
    soft(SILVER),
  ),
  line(
    'M-330-190C-240-250-80-262 40-240C150-214 224-140 234-40M-280-170C-180-226-60-236 40-208M190 30C192 110 176 170 156 222M228 40C226 120 206 180 180 226',
    9,
    '#FFFFFF',
    'opacity=".55"',
  ),
  line('M-206-60C-194-10-206 50-200 96M-176-90C-164-30-176 50-172 110', 8, darker(SILVER, 0.16), 'opacity=".5"'),
].join('');

const face = [
  path(HEAD, soft(SKIN)),
  oval(-270, 52, 66, 46, glow('#FF7F70AA', '#FF7F7000')),
  line('M-350-166C-320-176-286-176-262-168M-356-138C-330-148-300-148-280-142', 6, SHADE, 'opacity=".35"'),
  line('M-256-26C-244-16-240-2-242 10M-262-44l-16-10', 6, SHADE, 'opacity=".45"'),
  oval(-426, 32, 46, 38, round(darker(SKIN, 0.12))),
  oval(-442, 18, 11, 8, '#fff', 'opacity=".7"'),
  line('M-400 156C-372 176-336 176-312 152', 9, '#A8483C'),
  line('M-386 206C-372 214-352 214-340 206', 7, SHADE, 'opacity=".4"'),
  path(
    'M-432 72C-404 56-362 62-332 88C-296 116-262 112-236 84C-236 138-284 172-336 152C-370 140-392 122-418 132C-448 130-454 90-432 72z',
    soft(lighter(SILVER, 0.3)),
  ),
  line('M-410 88C-376 84-352 104-326 124M-280 136C-262 132-250 120-244 108', 6, darker(SILVER, 0.12), 'opacity=".6"'),
].join('');

const holes = HOLES.map(({ x, y }) =>
  put(x, -y, oval(0, 0, 13, 13, darker(SKIN, 0.2)) + oval(0, 1, 8, 8, darker(SKIN, 0.85))),
).join('');

const ear =
  oval(30, 12, 160, 226, glow('#9C4F1C66', '#9C4F1C44', '#9C4F1C00')) + put(0, 0, earCloseUp('fair'), 0, EAR_SIZE);

export const grandpa = { ...layer(jacket + face + hair + ear + holes, 1040, 980, { x: -36, y: -206 }), density: 1 };

const brow = (y: number, turn: number) =>
  put(
    -4,
    y,
    path('M-50 10C-40-18 20-26 50-4C56 4 48 14 40 10C10-2-20 2-38 18C-48 22-54 18-50 10z', soft(SILVER)),
    turn,
  );

/** A picture of an eye and its brow. */
const eye = (body: string) => svg(130, 150, put(65, 88, body));

export const eyes = {
  睁眼: eye(
    [
      oval(0, 0, 36, 42, down('#F1E7E2', '#FFFFFF', '#FFFFFF')),
      oval(-9, 2, 24, 30, down('#5E6B8A', '#2C3048')),
      oval(-17, -11, 10, 12, '#fff'),
      oval(1, 16, 5, 5, '#fff', 'opacity=".85"'),
      line('M-38-14C-26-48 24-48 36-14', 7, LASH),
      brow(-66, 0),
    ].join(''),
  ),
  笑眼: eye(line('M-36 12C-24-24 24-24 36 12', 10, LASH) + brow(-64, 4)),
  疼眼: eye(
    [
      line('M-30-20L22 2L-28 24', 10, LASH),
      path('M44 14C56 30 60 38 60 46A15 15 0 0 1 30 46C30 38 34 30 44 14z', down('#E2F6FF', '#8FD2F5')),
      brow(-52, 16),
    ].join(''),
  ),
};

/** Grandpa's sunglasses. They sit in his hair until the player has won. */
export const shades = layer(
  [
    line('M46-18C110-34 170-34 236-14', 13, '#4B3F5C'),
    path('M-66-44C-40-54 40-54 62-44C74-20 64 34 22 46C-14 54-50 44-62 14C-70-10-74-34-66-44z', '#3A3150'),
    path(
      'M-58-36C-36-44 36-44 54-36C62-16 54 26 18 36C-14 42-44 34-54 8C-60-10-64-28-58-36z',
      down('#8A6BC4', '#F08AB0'),
    ),
    path('M-40-34L-8-36L-34 22C-44 14-50 2-52-8z', '#fff', 'opacity=".4"'),
    path('M-76-40C-92-40-98-14-90 10C-84 24-72 26-66 18C-74-4-76-24-76-40z', '#3A3150'),
  ].join(''),
  350,
  112,
  { x: 72, y: 2 },
);

// ---- the dirt on the ear

const clipped = (body: string) => cut(EAR, body);
const onEar = (body: string) => ({
  ...layer(put(0, 0, clipped(body), 0, EAR_SIZE), 306, 424),
  cover: true,
  density: 0.8,
});

const fluff = (x: number, y: number, r: number, i: number) =>
  oval(x, y, r, r * 0.86, down(i % 2 ? '#D9D0DC' : '#CBC0D0', '#A99DB2'));

/** The position and radius of each ball of dust. */
const FLUFF = [
  [-70, -190, 74],
  [10, -232, 70],
  [96, -200, 66],
  [150, -120, 58],
  [160, -30, 50],
  [-96, -110, 52],
  [118, 60, 54],
  [-80, 200, 60],
  [10, 190, 62],
  [70, 120, 50],
  [-20, 240, 52],
  [50, -150, 40],
] as const;

export const dust = onEar(
  [
    ...FLUFF.map(([x, y, r], i) => fluff(x, y, r, i)),
    ...FLUFF.map(([x, y], i) =>
      put(x + 8, y + 10, line('M-16 4q7-15 15-6t14-5', 4.5, i % 2 ? '#8D7F92' : '#FFFFFF', 'opacity=".7"'), i * 47),
    ),
    line(
      'M-120-160L30-290M-120-160L110-250M-120-160L60-150M-120-160L-30-60M-82-186C-70-176-66-166-68-154M-44-224C-14-204-4-178-10-158M-4-258C50-222 66-184 54-150',
      4,
      '#FFFFFF',
      'opacity=".85"',
    ),
  ].join(''),
);

const SPARKS = ['#FF7FA8', '#FFD04A', '#6FC8F0', '#A884E6', '#7EDDB8'];

/** Glitter from the old rocker's concerts. */
export const glitter = onEar(
  [
    [-30, -240, 62, 34, 20],
    [110, -190, 64, 36, -40],
    [168, -60, 66, 30, -80],
    [-84, 60, 60, 26, 80],
    [96, 110, 56, 34, 50],
    [-30, 210, 78, 50, 0],
  ]
    .map(([x, y, rx, ry, turn], i) =>
      put(
        x!,
        y!,
        oval(0, 0, rx!, ry!, down(lighter(SPARKS[i % 5]!, 0.5), SPARKS[(i + 2) % 5]!), 'opacity=".9"') +
          scatter(20, rx! * 1.6, ry! * 1.6, (left, top, n) =>
            put(
              left - rx! * 0.8,
              top - ry! * 0.8,
              n % 3 ? rect(-6, -4, 12, 8, 2, SPARKS[n % 5]!) : path('M0-11L3-3 11 0 3 3 0 11-3 3-11 0-3-3z', '#fff'),
              n * 37,
            ),
          ) +
          gleam(-rx! * 0.5, -ry! * 0.7, rx! * 0.8, 7, 0.7),
        turn!,
      ),
    )
    .join(''),
);
