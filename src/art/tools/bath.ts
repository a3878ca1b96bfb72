// Tools for washing, wiping and drying. The positions of their tips are in `tips.ts`.

import { type Art, svg } from '../define.ts';
import {
  ball,
  COLOURS,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  soft,
} from '../paint.ts';
import { cloth, sprayBottle } from '../things.ts';
import { CHROME, GLASS, grip, lift } from './parts.ts';

const drop = (fill = '#6FB6EA') => path('M0-17C9-5 13 1 13 8A13 13 0 0 1-13 8C-13 1-9-5 0-17z', fill);

/** A round label. The origin of `inside` is its centre. */
const disc = (inside = drop(), size = 22) => oval(0, 0, size, size, '#FFF8EC') + put(0, 0, inside, 0, size / 26);

export const scrubBrush = (colour = COLOURS.mint): Art =>
  svg(
    100,
    158,
    [
      grip(39, 50, 22, 108, colour),
      oval(50, 144, 4, 4, darker(colour, 0.35), 'opacity=".6"'),
      path('M10 44L2 10Q2 0 12 2H88Q98 0 98 10L90 44z', '#B98148'),
      ...Array.from({ length: 13 }, (_, i) =>
        line(`M${14 + i * 6} 40L${7.4 + i * 7.1} ${4 + (i % 2) * 4}`, 5.4, i % 2 ? '#F6DCAA' : '#E2B877'),
      ),
      rect(0, 30, 100, 34, 15, soft(colour)),
      gleam(12, 35, 68, 6, 0.55),
    ].join(''),
    lift,
  );

const PORES = [
  [22, 20, 6, 4],
  [46, 12, 3.5, 2.5],
  [70, 22, 5, 4],
  [92, 14, 4, 3],
  [34, 34, 4, 3],
  [58, 36, 6, 4],
  [86, 36, 4.5, 3.5],
  [14, 40, 3.5, 2.5],
] as const;

export const sponge = (colour = '#FFD257', rough = COLOURS.leaf): Art =>
  svg(
    110,
    76,
    [
      rect(0, 44, 110, 32, 13, soft(rough)),
      rect(0, 0, 110, 56, 17, soft(colour)),
      PORES.map(([x, y, rx, ry]) => oval(x, y, rx, ry, darker(colour, 0.26), 'opacity=".75"')).join(''),
      gleam(14, 4, 44, 5, 0.6),
    ].join(''),
    lift,
  );

/** A spray bottle with its nozzle on the left. */
export const spray = (colour = COLOURS.sky, head = COLOURS.white, inside?: string): Art =>
  sprayBottle(colour, 166, head, inside);

/** A tube that stands on its seam, with the cap at the top. With `open`, its mouth is visible instead. */
export const tube = (colour = COLOURS.lilac, inside = drop(), open = false): Art =>
  svg(
    80,
    156,
    [
      open
        ? rect(31, 6, 18, 28, 5, soft(lighter(colour, 0.5))) + oval(40, 8, 8, 3.5, darker(colour, 0.35))
        : rect(17, 0, 46, 36, 10, down('#FFFFFF', '#EBE4EC')) +
          line('M28 10v18M40 10v18M52 10v18', 3, '#CFC5D3', 'opacity=".7"'),
      path('M16 32h48l9 112H7z', soft(colour)),
      line('M23 44l-5 86', 6, '#fff', 'opacity=".4"'),
      put(41, 86, disc(inside)),
      rect(0, 140, 80, 16, 5, soft(darker(colour, 0.18))),
      line('M12 144v8M24 144v8M36 144v8M48 144v8M60 144v8M70 144v8', 2.5, '#fff', 'opacity=".35"'),
    ].join(''),
    lift,
  );

/** Sprays foam to the left from its top. */
export const foamCan = (colour = COLOURS.coral, inside = heart(COLOURS.coral)): Art =>
  svg(
    72,
    168,
    [
      path('M22 20h26v-8c0-8-4-12-12-12H18c-8 0-12 4-12 9 0 4 3 5 8 5 5 0 8 1 8 6z', down('#FFFFFF', '#E9DFD2')),
      rect(18, 18, 36, 20, 6, down('#FFFBF2', '#E9DFD2')),
      path('M4 50c0-12 8-18 20-18h24c12 0 20 6 20 18z', CHROME),
      rect(0, 46, 72, 122, 16, soft(colour)),
      rect(0, 80, 72, 50, 0, '#FFF8EC'),
      put(36, 105, inside, 0, 0.85),
      line('M12 60v92', 7, '#fff', 'opacity=".4"'),
      gleam(14, 37, 40, 5, 0.7),
    ].join(''),
    lift,
  );

/** A pump bottle with its spout on the left. */
export const shampoo = (colour = COLOURS.leaf, inside = drop()): Art =>
  svg(
    82,
    168,
    [
      path('M46 4c8 0 12 4 12 10v22H46V20H18c-8 0-14 4-16 10-1 3-2 0-2-4C0 12 8 4 20 4z', soft('#FFFFFF')),
      rect(34, 32, 36, 24, 7, down('#FFFFFF', '#E6DDD2')),
      path('M34 52h36c10 4 12 14 12 24v76c0 10-6 16-16 16H38c-10 0-16-6-16-16V76c0-10 2-20 12-24z', soft(colour)),
      line('M32 76v76', 7, '#fff', 'opacity=".45"'),
      put(54, 112, disc(inside, 21)),
    ].join(''),
    lift,
  );

export const soap = (colour = COLOURS.rose): Art =>
  svg(
    104,
    70,
    [
      rect(0, 12, 104, 58, 27, soft(darker(colour, 0.12))),
      rect(0, 4, 104, 56, 27, soft(colour)),
      rect(15, 15, 74, 33, 16, 'none', `stroke="${darker(colour, 0.16)}" stroke-width="4" opacity=".55"`),
      put(52, 32, heart(lighter(colour, 0.55)), 0, 0.62),
      gleam(22, 8, 44, 5, 0.75),
      [
        [88, 12, 12],
        [72, 5, 6],
        [98, 30, 6],
      ]
        .map(
          ([x, y, r]) =>
            oval(x!, y!, r!, r!, round('#DDF1FA'), 'opacity=".92"') +
            oval(x! - r! * 0.3, y! - r! * 0.35, r! * 0.25, r! * 0.2, '#fff'),
        )
        .join(''),
    ].join(''),
    lift,
  );

/** The water runs to the left and down. */
export const showerHead = (colour = COLOURS.sky): Art =>
  svg(
    104,
    160,
    [
      path('M62 40c24 6 34 26 32 60l-3 48c-1 16-22 16-22 0l2-44c1-20-6-32-20-36z', CHROME),
      path('M74 96h22l-3 52c-1 16-22 16-22 0z', soft(colour)),
      line('M79 104l-2 40', 4, '#fff', 'opacity=".6"'),
      put(
        40,
        40,
        `${oval(5, -4, 44, 30, CHROME)}${oval(0, 4, 44, 28, soft(colour))}${oval(0, 6, 36, 21, lighter(colour, 0.66))}${[
          [0, 6],
          [-15, 6],
          [15, 6],
          [-8, -3],
          [8, -3],
          [-8, 15],
          [8, 15],
          [-25, 6],
          [25, 6],
        ]
          .map(([x, y]) => oval(x!, y!, 2.8, 2.2, darker(colour, 0.4)))
          .join('')}`,
        35,
      ),
    ].join(''),
    lift,
  );

/** A folded towel. */
export const towel = (colour = COLOURS.rose): Art => cloth(colour, 112, 84);

/** A loose cleaning cloth. */
export const wipe = (colour = COLOURS.honey): Art =>
  svg(
    106,
    100,
    [
      path(
        'M10 14C24 2 38 14 54 8s34-6 44 4c6 8-2 20 2 36s8 32-2 42-28 0-44 4-36 8-46-2 2-26-2-42S-2 26 10 14z',
        soft(colour),
      ),
      path(
        'M54 50C44 34 34 24 20 20M54 50c14-12 26-20 38-20M54 50c4 14 4 26 0 36M54 50C40 58 28 66 18 80M54 50c12 8 24 18 32 30',
        'none',
        `stroke="${darker(colour, 0.22)}" stroke-width="4" stroke-linecap="round" opacity=".4"`,
      ),
      line('M18 26c8-6 16-4 24-4', 5, '#fff', 'opacity=".6"'),
      `<path d="M14 18c12-8 26 0 41-4s30-4 38 2c4 8-2 20 1 34s7 28 0 36-26 0-40 4-34 6-41 0 3-24 0-40-6-24 1-32z" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="8 8" stroke-linecap="round" opacity=".6"/>`,
    ].join(''),
    lift,
  );

/** Squirts to the left. */
export const waterGun = (colour = COLOURS.mint, second = COLOURS.coral): Art =>
  svg(
    132,
    110,
    [
      path('M74 52h34l8 44c2 9-2 14-10 14H90c-6 0-9-3-10-9z', soft(second)),
      line('M58 58c0 16 6 22 20 20', 7, darker(second, 0.15)),
      rect(0, 26, 18, 18, 6, soft(second)),
      path(
        'M12 28c0-4 3-7 8-7h34V12c0-4 2-6 6-6h52c12 0 20 8 20 20v20c0 10-6 16-16 16H48c-6 0-8-8-16-8H20c-5 0-8-3-8-8z',
        soft(colour),
      ),
      rect(62, 0, 46, 34, 14, down('#D8F3FFDD', '#8FD3F5DD')),
      path('M64 18c8-4 14 4 22 0s14 2 20-1v3c0 8-6 12-14 12H78c-8 0-14-4-14-12z', '#5FB8EA', 'opacity=".8"'),
      gleam(70, 4, 22, 5, 0.8),
      gleam(22, 26, 30, 5, 0.55),
      oval(118, 44, 5, 5, darker(colour, 0.3), 'opacity=".6"'),
    ].join(''),
    lift,
  );

/** A cordless vacuum cleaner, with its nozzle at the top and dust in its glass cup. */
export const vacuum = (colour = COLOURS.coral): Art =>
  svg(
    104,
    168,
    [
      line('M38 138v8q0 16 14 16t14-16v-8', 10, darker(colour, 0.3)),
      rect(45, 30, 14, 40, 4, CHROME),
      path('M18 6h68c10 0 18 10 18 22 0 6-3 10-9 10H9c-6 0-9-4-9-10C0 16 8 6 18 6z', soft(colour)),
      rect(12, 3, 80, 9, 4, '#4A5160'),
      gleam(20, 18, 56, 5, 0.5),
      rect(26, 62, 52, 52, 14, GLASS),
      line('M38 98c-4-20 28-22 26-4-2 14-20 12-18 2 1-6 8-6 9-1', 6, '#8C8F9C'),
      line('M34 74v28', 5, '#fff', 'opacity=".9"'),
      rect(28, 58, 48, 11, 5, soft(darker(colour, 0.2))),
      rect(28, 108, 48, 36, 12, soft(colour)),
      oval(52, 126, 7, 7, '#FFF6E6'),
    ].join(''),
    lift,
  );

/** Foam on a washed object. */
export const foam = (width = 120, height = 70): Art => {
  const bubbles = Array.from({ length: 22 }, (_, i) => {
    const angle = i * 2.4;
    const way = 1 - i / 24;
    const r = height * (0.17 + ((i * 7) % 5) * 0.018);
    const x = width / 2 + Math.cos(angle) * way * (width / 2 - r);
    const y = height / 2 + Math.sin(angle) * way * (height / 2 - r);
    return (
      oval(Math.round(x), Math.round(y), r, r, ball('#FFFFFF', '#F6FBFE', '#BCDDEE')) +
      oval(Math.round(x - r * 0.34), Math.round(y - r * 0.38), r * 0.24, r * 0.17, '#fff')
    );
  });
  return svg(width, height, bubbles.join(''), lift);
};
