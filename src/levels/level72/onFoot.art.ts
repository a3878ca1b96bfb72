// Everything on the goalkeeper's foot: mud, hair, long nails, a few surprises, and finally nail polish.

import { type Art, svg } from '../../art/define.ts';
import { BIG_NAILS, BIG_TOES } from '../../art/people/places.ts';
import { onFootAbove, toenail, toesAbove } from '../../art/people.ts';
import {
  ball,
  blob,
  COLOURS,
  cut,
  darker,
  down,
  glow,
  heart,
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
} from '../../art/rooms.ts';
import type { Box } from '../../gameform/script/bench/scene.ts';
import { BIG, BIG_NAIL, CORN, GAPS, SHIN, TOES, WHOLE } from './places.ts';

/** Returns a picture of the given box on the foot. `body` is drawn in the coordinates of the foot. */
const within = ([x, y, width, height]: Box, body: string, look = {}): Art =>
  svg(width, height, put(width / 2 - x, height / 2 + y, body), look);
/** Returns a picture of the box's size. The origin of `body` is the middle of the picture. */
const boxed = ([, , width, height]: Box, body: string, look = {}): Art =>
  svg(width, height, put(width / 2, height / 2, body), look);

const over = (draw: (x: number, y: number, i: number) => string, count: number) =>
  put(-230, -170, scatter(count, 460, 470, draw));

/** Draws on the foot and the lower part of the shin. The upper edge repeats the path `edge`. */
const upTo = (edge: string, body: string) => cut(`M-240-160${edge.repeat(8)}V320H-240z`, onFootAbove(body));
const WAVES = 'q15-20 30 0t30 0';
const BUBBLES = 'q30-44 60 0';

// ---- mud, grass and foam

export const mud = within(
  WHOLE,
  upTo(
    WAVES,
    rect(-240, -330, 480, 640, 0, down('#A0764A', '#7B5433')) +
      over(
        (x, y, i) => oval(x, y, 30 + (i % 5) * 9, 18 + (i % 4) * 7, i % 2 ? '#8A5F39' : '#B58A5A', 'opacity=".6"'),
        40,
      ) +
      // The imprint of a ball.
      put(
        30,
        20,
        oval(0, 0, 84, 82, 'none', 'stroke="#6B4729" stroke-width="8" opacity=".5"') +
          path('M0-26L25-8L15 21H-15L-25-8z', '#6B4729', 'opacity=".45"') +
          line('M0-26V-74M25-8L70-24M15 21L44 62M-15 21L-44 62M-25-8L-70-24', 7, '#6B4729', 'opacity=".45"'),
      ),
  ),
  { cover: true, density: 0.65 },
);

const blade = (x: number, y: number, turn: number, colour: string) =>
  put(
    x,
    y,
    path('M-6 26C-8 0-4-20 8-34C8-12 8 6 6 26z', colour) +
      path('M4 26C4 8 12-8 26-16C20 0 16 12 14 26z', darker(colour, 0.2)),
    turn,
  );
const clover = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    [45, 135, 225, 315].map((way) => put(0, 0, put(0, -13, heart('#4FB36B'), 180, 0.62), way)).join('') +
      line('M0 4C4 18 2 24-4 32', 4, '#3F9358'),
    turn,
  );

export const grass = within(
  WHOLE,
  onFootAbove(
    over((x, y, i) => blade(x, y, (i * 67) % 360, i % 2 ? '#6FC072' : '#8FD37F'), 26) +
      clover(-70, -90, 20) +
      clover(120, 60, -30),
  ),
  { cover: true, density: 0.7 },
);

export const ladybird = svg(
  70,
  70,
  put(
    35,
    35,
    line('M-16 18l-8 8M16 18l8 8M-22 2h-9M22 2h9', 4, '#3A2A2A') +
      oval(0, -16, 13, 10, '#3A2A2A') +
      oval(0, 4, 23, 22, round('#FF5F4E')) +
      line('M0-16V25', 3, '#8A2A22') +
      [
        [-10, -2],
        [10, -2],
        [-8, 12],
        [9, 13],
      ]
        .map(([x, y]) => oval(x!, y!, 4, 4, '#3A2A2A'))
        .join('') +
      oval(-5, -20, 3, 3, '#fff') +
      oval(5, -20, 3, 3, '#fff'),
  ),
  { shadow: 'lift' },
);

export const foam = within(
  WHOLE,
  upTo(
    BUBBLES,
    rect(-240, -330, 480, 640, 0, '#F4FBFF') +
      over((x, y, i) => {
        const r = 26 + ((i * 7) % 5) * 8;
        return (
          oval(x, y, r, r, ball('#FFFFFF', '#F6FBFE', '#C4E2F2')) +
          oval(x - r * 0.34, y - r * 0.38, r * 0.22, r * 0.15, '#fff')
        );
      }, 78),
  ),
  { cover: true, density: 0.65 },
);

// ---- hair, and the tattoo below it

const strand = (i: number, size = 1) =>
  put(
    0,
    0,
    path('M-5-14C-8 4-5 18 3 32C8 18 8 2 5-14z', ['#7A4A32', '#96603F', '#8A553A', '#6B4029'][i % 4]!) +
      line('M-1-8C-3 4-1 12 2 20', 2, '#C08A62', 'opacity=".6"'),
    0,
    size,
  );
/** Overlapping rows of hair. */
export const hair = boxed(
  SHIN,
  Array.from({ length: 8 * 15 }, (_, i) => {
    const [row, column] = [Math.floor(i / 15), i % 15];
    const reach = 106 * Math.sqrt(1 - ((row - 3.2) / 5.4) ** 2);
    const x = (column / 14 - 0.5) * 2 * reach + (row % 2) * 7 - 3;
    return put(x, row * 19 - 72 + ((i * 7) % 5) * 2, strand(i * 3 + row, 1.12), ((i * 37) % 44) - 22);
  }).join(''),
  { cover: true, density: 0.9 },
);
export const hairs = [0, 1, 2].map((i) => svg(24, 54, put(12, 18, strand(i))));

/** The tattoo that was hidden by the hair. */
export const tattoo = boxed(
  SHIN,
  put(
    0,
    4,
    `<g opacity=".82">${put(0, 0, heart('#E8607A'), 0, 3.8)}${put(0, -6, paw('#FFE9E0'), 0, 1.1)}${path('M-96 34C-60 22 60 22 96 34L84 52L96 70C60 58-60 58-96 70L-84 52z', '#4F7FB8')}${line('M-58 46q14-10 28 0t28 0 28 0 28 0', 6, '#FFF3E2')}</g>`,
  ),
);

// ---- a corn that looks like a football

const PANEL = 'M0-17L16-5L10 14H-10L-16-5z';
export const corn = boxed(
  CORN,
  path(
    blob([
      [-66, -10],
      [-50, -44],
      [0, -52],
      [52, -42],
      [70, 0],
      [48, 42],
      [-4, 52],
      [-54, 40],
    ]),
    ball('#FFF3D8', '#EBCB9A', '#C9A06A'),
  ) +
    [
      [0, 0],
      [-48, -24],
      [44, -28],
      [-34, 34],
      [36, 32],
    ]
      .map(([x, y]) => put(x!, y!, path(PANEL, '#A97C4E'), 0, 0.92))
      .join('') +
    line('M-14-5L-34-18M14-5L32-20M-8 12L-24 26M8 12L26 24M0-16V-46', 4.5, '#A97C4E', 'opacity=".8"') +
    line('M-44-22C-30-38-10-44 6-44', 7, '#fff', 'opacity=".7"'),
  { cover: true },
);
export const rubbed = svg(220, 176, oval(110, 88, 106, 84, glow('#F0574ABB', '#F2685A77', '#F2685A00')));
export const grit = svg(22, 18, path('M2 8L10 1L20 6L17 16L6 17z', soft('#E3C08C')));

// ---- the big toenail: rolled up like a scroll, then flat, then trimmed

const NAIL = '#FFE9B8';
const roll = (side: number) =>
  put(
    side * 38,
    0,
    rect(-17, -34, 34, 78, 16, soft(darker(NAIL, 0.14))) +
      line('M-7-14V30', 5, '#fff', 'opacity=".8"') +
      oval(0, -32, 18, 12, soft(lighter(NAIL, 0.3))) +
      line('M10-31C8-38-8-39-9-32C-9-27 2-27 2-32', 3.5, '#B98A4E'),
    side * -6,
  );
export const rolled = boxed(
  BIG_NAIL,
  oval(0, 4, 62, 50, glow('#F0574A88', '#F0574A77', '#F0574A00')) +
    path('M-40-24C-20-14 20-14 40-24V40C20 30-20 30-40 40z', down(darker(NAIL, 0.2), NAIL)) +
    roll(-1) +
    roll(1),
);

/** The nail, held flat by the brace. */
export const flat = boxed(
  BIG_NAIL,
  path('M-56-22C-50-46 50-46 56-22V5L24 35H-24L-56 5z', soft(NAIL)) +
    line('M-36-24v26', 8, '#fff', 'opacity=".75"') +
    line('M-50-2C-34-14-26 10-14-2S10-12 20-2 38 8 50-2', 7, '#8FA0B4') +
    line('M-50-4C-34-16-26 8-14-4S10-14 20-4 38 6 50-4', 2.5, '#fff') +
    oval(-50, -2, 9, 9, soft(COLOURS.blue)) +
    oval(50, -2, 9, 9, soft(COLOURS.blue)),
);
/** The left corner of the nail, with a dashed line for the cut. The right corner is mirrored. */
export const corner = svg(
  56,
  54,
  path('M4 4L46 44C40 50 30 50 20 50C8 50 3 42 3 34z', soft(darker(NAIL, 0.06))) +
    line('M7 6L46 43', 4, '#E8604E', 'stroke-dasharray="7 8"') +
    line('M11 26v10', 5, '#fff', 'opacity=".8"'),
  { shadow: 'lift' },
);

// ---- the swollen toe, and the germ that has made it swell

export const swollen = boxed(
  BIG,
  oval(0, 0, 84, 92, ball('#FFB09C', '#FF7F6E', '#E8574A'), 'opacity=".92"') +
    line('M-46-30C-40-56-24-68-6-72', 11, '#fff', 'opacity=".6"') +
    put(2, 38, toenail(84, '#FFD9C6'), -8),
  { cover: true },
);

const germ = (isBeaten: boolean): Art =>
  svg(
    150,
    150,
    put(
      70,
      92,
      [
        line('M-20 36v14M18 36v14', 8, '#4F9A4A'),
        line(isBeaten ? 'M32 0C48-10 52-24 52-40' : 'M32 0C50-12 54-26 52-44', 9, '#5FAF57'),
        line('M-34 2C-46 12-46 22-40 30', 9, '#5FAF57'),
        isBeaten
          ? line('M52-24V-84', 5, '#A9743F') + path('M54-82C66-90 76-76 72-50C68-44 62-54 54-50z', '#FFFFFF')
          : put(
              52,
              -64,
              rect(-15, -21, 30, 42, 5, soft('#F4523F')) + line('M-7-13v24', 4, '#fff', 'opacity=".5"'),
              -10,
            ),
        path(
          'M-38-16C-40-44-18-52 0-50C22-52 40-40 38-12C42 20 26 42 0 42S-42 20-38-16z',
          ball('#D6F5A0', '#8FD36A', '#5FAF57'),
        ),
        line('M-16-48l-6-14M8-50l4-14', 7, '#5FAF57'),
        oval(-13, -10, 11, 13, '#fff') + oval(13, -10, 11, 13, '#fff'),
        oval(-12, isBeaten ? -5 : -9, 5, 6, '#2E4A2A') + oval(12, isBeaten ? -5 : -9, 5, 6, '#2E4A2A'),
        isBeaten
          ? line('M-10 18q10-9 20 0', 5, '#2E5A2A') + path('M30-26c8 10 8 18 0 18s-8-8 0-18z', '#8FD8FB')
          : line('M-26-28L-6-18M26-28L6-18', 6, '#2E5A2A') +
            put(
              0,
              18,
              rect(-8, -6, 24, 14, 6, soft('#FFC457')) +
                oval(-4, 2, 9, 9, soft('#FFC457')) +
                oval(-4, 2, 3.5, 3.5, '#A9641C'),
            ),
      ].join(''),
    ),
    { shadow: 'lift' },
  );
export const referee = germ(false);
export const beaten = germ(true);

// ---- the other toes

/** The end of a nail that is too long. */
export const tip = svg(
  60,
  46,
  path('M4 2H56C58 26 46 44 30 44S2 26 4 2z', down('#FFF8E6', '#E8CFA4')) + line('M16 10C16 22 20 30 26 34', 5, '#fff'),
  { shadow: 'lift' },
);

/** Wool from a stocking, rolled into a little ball. */
const wool = (colour: string, size: number) =>
  put(
    0,
    0,
    Array.from({ length: 11 }, (_, i) => put(0, 0, line('M0-15C6-22 2-26 9-31', 4, darker(colour, 0.12)), i * 33)).join(
      '',
    ) +
      oval(0, 0, 23, 23, round(colour)) +
      line(
        'M-14-8C-4-18 12-14 14 0M-16 4C-6-8 10-6 8 10M-8 15C-6 6 2 4 4 14',
        3.5,
        darker(colour, 0.3),
        'opacity=".6"',
      ),
    0,
    size,
  );
export const fluff = within(
  GAPS,
  BIG_TOES.slice(1)
    .map(({ x, y }, i) => {
      const before = BIG_TOES[i]!;
      return put(
        (x + before.x) / 2 + (i ? 0 : 14),
        (y + before.y) / 2 - 26,
        wool(i % 2 ? '#7EDDB8' : '#6FB6EA', i ? 0.85 : 1.05),
      );
    })
    .join(''),
  { cover: true },
);

/** The coin for the toss before the match, which has been missing ever since. */
export const coin = svg(
  62,
  62,
  oval(31, 31, 30, 30, soft('#FFC23D')) +
    oval(31, 31, 22, 22, 'none', 'stroke="#D98A1E" stroke-width="4"') +
    put(31, 32, paw('#D98A1E'), 0, 0.5) +
    put(20, 16, oval(0, 0, 9, 4, '#fff', 'opacity=".8"'), 35),
  { shadow: 'lift' },
);
export const worm = svg(
  84,
  76,
  line('M12 62C16 40 30 42 34 54S56 66 58 44V26', 19, '#E8809A') +
    line('M12 58C18 40 30 42 34 52', 5, '#fff', 'opacity=".5"') +
    line('M42 62l6-8M52 54l-12-4', 3, '#B9506E', 'opacity=".5"') +
    oval(58, 22, 16, 16, round('#F28FA8')) +
    oval(53, 18, 5.5, 6.5, '#fff') +
    oval(65, 18, 5.5, 6.5, '#fff') +
    oval(54, 19, 2.6, 3.4, '#3A1F2A') +
    oval(66, 19, 2.6, 3.4, '#3A1F2A') +
    line('M54 29q5 4 10 0', 3, '#8A2A4A'),
  { shadow: 'lift' },
);

// ---- the smell

const PUFFS = [
  [-186, -10, 62],
  [-126, -76, 66],
  [-40, -98, 62],
  [56, -88, 70],
  [142, -64, 66],
  [196, 8, 58],
  [134, 74, 62],
  [42, 92, 64],
  [-56, 88, 66],
  [-142, 66, 58],
  [0, 0, 110],
  [-90, 0, 90],
  [96, 0, 90],
];
const whirl = (x: number, y: number, size: number) =>
  put(x, y, line('M-34 14C-38-22 24-34 26 0C26 22-8 22-8 4', 10, '#6F9A34'), 0, size);
export const smell = svg(
  520,
  330,
  put(
    260,
    165,
    `<g opacity=".86">${PUFFS.map(([x, y, r]) => oval(x!, y!, r!, r! * 0.92, ball('#E3F2A0', '#B5D65F', '#94BE48'))).join('')}</g>` +
      `<g opacity=".7">${whirl(-120, -20, 1)}${whirl(20, -44, 1.2)}${whirl(140, 10, 1)}${whirl(-20, 56, 0.9)}</g>`,
  ),
  { cover: true, density: 0.6 },
);

// ---- nail polish

const varnished = (colours: string[]) =>
  toesAbove(({ width }, i) => put(0, width * BIG_NAILS.down, toenail(width * BIG_NAILS.width, colours[i]!)));
const TEAM = ['#FF6B5C', '#FFC23D', '#FF6B5C', '#FFC23D', '#FF6B5C'];
export const polish = within(TOES, varnished(TEAM), { cover: true });
/** The pictures on the painted nails: a football on the big toe, hearts and paws on the others. */
export const badges = within(
  TOES,
  toesAbove(({ width }, i) =>
    put(
      0,
      width * BIG_NAILS.down,
      i
        ? put(0, 0, i % 2 ? heart('#fff') : paw('#fff'), 0, width / 160)
        : oval(0, 2, 27, 27, '#fff') +
            put(
              0,
              2,
              cut(
                'M-27 0a27 27 0 0 1 54 0a27 27 0 0 1-54 0z',
                path(PANEL, '#4A4550', 'transform="scale(.62)"') +
                  [0, 72, 144, 216, 288]
                    .map((turn) =>
                      put(
                        0,
                        0,
                        put(0, -27, path(PANEL, '#4A4550', 'transform="scale(.6)"')) + line('M0-9V-18', 2.5, '#4A4550'),
                        turn,
                      ),
                    )
                    .join(''),
              ),
            ),
    ),
  ),
);
