// The programmes on the television: the news, and a drama about two cats in love and a fish.

import { cat, figure } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import {
  COLOURS,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  soft,
  title,
  words,
} from '../../art/paint.ts';
import { DRAMA, HEADLINE, NEWS, TICKER } from './texts.ts';

const [W, H] = [384, 324];

/** A picture with random spots, like a screen without a signal. */
const noise = () => {
  let seed = 7;
  const next = (most: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % most;
  };
  return Array.from({ length: 1500 }, () => {
    const shade = ['#FFFFFF', '#E6ECEF', '#2B333B', '#4A545E', '#93A0AA'][next(5)]!;
    return rect(next(182), next(159), 3 + next(7), 3, 0, shade);
  }).join('');
};

export const snow = svg(192, 162, rect(0, 0, 192, 162, 0, '#7C8892') + noise(), { density: 0.66 });

// ---- the news

/** The world map in the news. Its right end fits its left end, so that it can scroll without a seam. */
export const world = svg(
  400,
  H,
  [
    rect(0, 0, 400, H, 0, down('#2E6FC0', '#1B4488')),
    [54, 108, 162, 216, 270].map((y) => rect(0, y, 400, 2, 0, '#fff', 'opacity=".12"')).join(''),
    [0, 80, 160, 240, 320].map((x) => rect(x, 0, 2, H, 0, '#fff', 'opacity=".12"')).join(''),
    path(
      'M40 70C60 40 110 50 130 70S160 90 140 120 110 140 104 170 70 220 60 190 70 150 50 130 24 100 40 70z',
      '#5FC9A0',
      'opacity=".75"',
    ),
    path(
      'M210 60C250 30 330 40 350 70S380 110 340 120 320 150 290 140 250 170 230 140 180 90 210 60z',
      '#5FC9A0',
      'opacity=".75"',
    ),
    path('M260 180C290 160 330 180 324 210S290 250 270 230 240 200 260 180z', '#5FC9A0', 'opacity=".75"'),
    // One of the continents is a fish.
    path('M150 226C170 200 210 204 222 222L244 208V248L222 236C208 252 168 252 150 226z', '#FFD978', 'opacity=".85"'),
  ].join(''),
  { density: 1 },
);

export const desk = svg(
  400,
  142,
  [
    path('M20 30H380L400 142H0z', down('#FFFFFF', '#C9DCF2')),
    rect(10, 20, 380, 20, 10, soft('#5F9BE0')),
    put(200, 70, title(NEWS, 0, 12, 40, '#E0483A')),
    // A sheet of paper on the desk.
    put(300, 14, `${rect(-40, -10, 80, 22, 4, '#FFFFFF')}${line('M-28-2h40M-28 5h28', 3, '#9FB6CC')}`, 4),
  ].join(''),
  { density: 1 },
);

export const tie = svg(
  60,
  66,
  path('M-14 0H14L8 12L18 50L0 64L-18 50L-8 12z', soft(COLOURS.coral), 'transform="translate(30 0)"') +
    line('M22 26l18-8M19 42l22-10', 4, '#fff', 'opacity=".6"'),
);

export const ticker = svg(900, 44, rect(0, 0, 900, 44, 0, '#E0483A') + words(TICKER, 450, 32, 27, '#FFFFFF'), {
  density: 0.8,
});

export const headline = svg(
  340,
  120,
  `${rect(6, 10, 328, 100, 26, soft('#FFD24D'))}${rect(14, 18, 312, 84, 20, '#E0483A')}${words(HEADLINE, 170, 84, 68, '#FFF6C8')}`,
  { shadow: 'lift', density: 0.9 },
);

const ribbon = (colour: string) =>
  svg(
    520,
    70,
    path('M0 20C120-20 200 60 320 24S460 10 520 30V62C460 40 400 60 320 56S120 20 0 56z', soft(colour)) +
      line('M20 34C120 0 210 70 330 34', 4, '#fff', 'opacity=".5"'),
    { density: 0.8 },
  );
export const ribbons = { 带子1: ribbon('#FFC23D'), 带子2: ribbon('#FF6B5C'), 带子3: ribbon('#5FD9B4') };

// ---- the drama

export const moonlight = svg(
  W,
  H,
  [
    rect(0, 0, W, H, 0, down('#2B2560', '#6A4FA0', '#E88BA0')),
    scatter(30, W, 180, (x, y, i) => oval(x, y, 1.3 + (i % 3) * 0.6, 1.3 + (i % 3) * 0.6, '#FFF6D8')),
    oval(192, 112, 150, 140, glow('#FFF3B088', '#FFF3B000')),
    oval(192, 112, 82, 82, down('#FFF8D8', '#FFE08A')),
    [
      [160, 90, 12],
      [226, 130, 16],
      [190, 154, 8],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#F2C765', 'opacity=".5"'))
      .join(''),
    // A roof with tiles.
    path(`M0 268C120 240 264 240 ${W} 268V${H}H0z`, down('#3F3566', '#2A2350')),
    Array.from({ length: 13 }, (_, i) =>
      line(`M${i * 32} ${264 - Math.sin((i / 12) * Math.PI) * 20}v50`, 5, '#5A4C8A'),
    ).join(''),
    // A branch with blossoms.
    line('M-10 30C50 34 90 60 130 50M50 42C64 70 84 84 100 88', 8, '#4A2F4F'),
    [
      [20, 24],
      [56, 34],
      [84, 54],
      [126, 48],
      [74, 76],
      [102, 90],
      [34, 56],
      [8, 60],
    ]
      .map(([x, y], i) => put(x!, y!, fivePoints(i % 2 ? '#FFB6CC' : '#FFD3E0'), i * 25, 0.62))
      .join(''),
  ].join(''),
  { density: 1 },
);

/** The white cat, with a flower behind her ear. */
export const beloved = figure(
  cat({ coat: 'white', mood: 'happy' }) + put(292, 78, fivePoints('#FF7FA5') + oval(0, 0, 7, 7, '#FFE27A'), 12, 1.5),
  190,
);

export const fish = svg(
  120,
  48,
  [
    path('M10 24C24 2 66 2 84 20L108 6V42L84 28C66 46 24 46 10 24z', soft('#9FC3DA')),
    oval(28, 20, 5, 5, '#2E3A44'),
    line('M48 12q8 12 0 24M62 13q8 11 0 22', 3, darker('#9FC3DA', 0.3), 'opacity=".6"'),
    gleam(30, 9, 34, 5, 0.6),
  ].join(''),
);

export const logo = svg(
  360,
  120,
  title(DRAMA, 180, 88, 76, '#D63F6E') +
    put(330, 26, heart('#FF6B8F'), 14, 1) +
    put(26, 96, heart('#FF9FB4'), -16, 0.7),
  { density: 0.85 },
);
