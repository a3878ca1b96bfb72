// Tools for repairs, for the kitchen and for the clinic. The positions of their tips are in `tips.ts`.

import { type Art, svg } from '../define.ts';
import { COLOURS, darker, down, gleam, lighter, line, oval, path, put, rect, soft } from '../paint.ts';
import { CHROME, DARK, GLASS, grip, lift, STEEL } from './parts.ts';

/** A needle with a thread in `colour`. */
export const needle = (colour = COLOURS.coral): Art =>
  svg(
    64,
    160,
    [
      path('M32 0c3 20 5 60 5 104 0 12-10 12-10 0 0-44 2-84 5-104z', STEEL),
      oval(32, 102, 1.8, 7, '#7A5A50'),
      line('M32 102c16 6 26 14 20 26s-34 2-40 12 14 22 34 14', 4.5, colour),
    ].join(''),
    lift,
  );

export const pliers = (colour = COLOURS.coral): Art => {
  const arm = (shade: string) =>
    line('M42 66C24 84 14 108 16 146', 17, shade) + line('M34 80C23 94 16 114 17 138', 4, '#fff', 'opacity=".5"');
  return svg(
    92,
    162,
    [
      `<g transform="translate(92 0) scale(-1 1)">${arm(darker(colour, 0.08))}</g>`,
      arm(colour),
      path('M43 2c-5 2-9 14-10 26-5 8-8 20-4 32 3 10 10 14 17 14l2-32-2-6z', STEEL),
      path('M49 2c5 2 9 14 10 26 5 8 8 20 4 32-3 10-10 14-17 14l-1-32 1-6z', down('#DDE4EB', '#9FACBB')),
      line('M46 6v32', 3.4, '#6B5A55'),
      line('M40 14h5M39 21h6M39 28h6M47 14h5M47 21h6M47 28h6', 2, '#5C6675', 'opacity=".55"'),
      oval(46, 60, 9, 9, DARK),
      oval(43, 57, 3, 3, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );
};

/** `cross`: whether the tip fits cross-head screws. */
export const screwdriver = (colour = COLOURS.honey, cross = false): Art =>
  svg(
    44,
    168,
    [
      cross ? path('M18 12l4-12 4 12v10h-8z', DARK) : path('M14 0h16l-3 20H17z', CHROME),
      rect(17.5, 12, 9, 70, 3, STEEL),
      rect(12, 74, 20, 16, 5, soft(darker(colour, 0.25))),
      path('M8 92c0-8 28-8 28 0l6 58c0 24-40 24-40 0z', soft(colour)),
      line('M15 98l-3 50M29 98l3 50M22 98v54', 4, darker(colour, 0.25), 'opacity=".45"'),
      line('M11 102l-3 40', 4, '#fff', 'opacity=".55"'),
    ].join(''),
    lift,
  );

/** A hammer that strikes with its left end. */
export const hammer = (colour = '#FFD9A3'): Art =>
  svg(
    104,
    166,
    [
      grip(43, 22, 22, 144, colour, 9),
      rect(43, 112, 22, 54, 9, soft(COLOURS.coral)),
      line('M50 120v36', 4, '#fff', 'opacity=".5"'),
      path('M16 12h44c20 0 34 6 44 24-14-6-24-4-34 6H16z', CHROME),
      rect(0, 4, 24, 46, 8, CHROME),
      rect(28, 10, 8, 34, 0, '#8592A2', 'opacity=".45"'),
      gleam(4, 9, 14, 6, 0.9),
      gleam(38, 14, 34, 6, 0.8),
    ].join(''),
    lift,
  );

export const spanner = (colour = ''): Art => {
  const fill = colour ? soft(colour) : STEEL;
  return svg(
    72,
    168,
    [
      path(
        'M22 4c2-2 4 0 4 3v22c0 6 20 6 20 0V7c0-3 2-5 4-3 22 12 22 42 0 56-3 2-4 4-4 7v62c0 4 2 6 4 8 12 12 4 31-14 31s-26-19-14-31c2-2 4-4 4-8V67c0-3-1-5-4-7C0 46 0 16 22 4z',
        fill,
      ),
      oval(36, 150, 8, 8, colour ? darker(colour, 0.35) : '#7C8897'),
      rect(31, 74, 10, 52, 5, '#6B7786', 'opacity=".22"'),
      line('M12 22c-3 8-2 16 3 22', 4, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  );
};

/** White glue. `colour` is the colour of the cap and the label. */
export const glue = (colour = COLOURS.coral): Art =>
  svg(
    66,
    166,
    [
      path('M29 0h8l9 40H20z', soft(colour)),
      rect(15, 36, 36, 18, 6, soft(darker(colour, 0.1))),
      path(
        'M14 52h38c10 4 14 12 14 24v74c0 10-6 16-16 16H16c-10 0-16-6-16-16V76c0-12 4-20 14-24z',
        down('#FFFFFF', '#EDE3D8'),
      ),
      rect(0, 84, 66, 52, 0, soft(lighter(colour, 0.15))),
      put(33, 110, path('M0-17C9-5 13 1 13 8A13 13 0 0 1-13 8C-13 1-9-5 0-17z', '#fff'), 0, 0.95),
      line('M12 70v82', 6, '#fff', 'opacity=".5"'),
    ].join(''),
    lift,
  );

/** A roll of tape. The loose end hangs at the lower left. */
export const tape = (colour = COLOURS.sky): Art =>
  svg(
    100,
    104,
    [
      path('M8 50v42l7 6 6-6 7 6V50z', soft(darker(colour, 0.05)), 'opacity=".92"'),
      `<circle cx="54" cy="48" r="34" fill="none" stroke="${soft(colour)}" stroke-width="26"/>`,
      `<circle cx="54" cy="48" r="22" fill="none" stroke="#E8C79B" stroke-width="6"/>`,
      `<circle cx="54" cy="48" r="36" fill="none" stroke="#fff" stroke-width="2" opacity=".35"/>`,
      line('M24 32c5-11 13-18 24-20', 5, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );

export const magnifier = (colour = COLOURS.honey): Art =>
  svg(
    96,
    168,
    [
      grip(37, 100, 22, 68, darker(colour, 0.12), 10),
      rect(42, 88, 12, 20, 2, CHROME),
      oval(48, 48, 42, 42, down('#F0FBFFAA', '#BFE6F7AA')),
      `<circle cx="48" cy="48" r="42.500" fill="none" stroke="${soft(colour)}" stroke-width="11"/>`,
      line('M22 46c1-12 8-21 19-24', 7, '#fff', 'opacity=".9"'),
      oval(68, 66, 5, 5, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );

export const knife = (colour = COLOURS.coral): Art =>
  svg(
    44,
    170,
    [
      path('M12 106V14C12 4 18-2 24 2c14 10 20 42 18 104z', STEEL),
      line('M19 14v84', 3, '#fff', 'opacity=".9"'),
      rect(9, 100, 35, 12, 4, CHROME),
      grip(10, 108, 24, 62, colour, 10),
      oval(22, 124, 3, 3, '#FFF6E6'),
      oval(22, 150, 3, 3, '#FFF6E6'),
    ].join(''),
    lift,
  );

/** A spatula for pancakes. */
export const spatula = (colour = COLOURS.mint): Art =>
  svg(
    70,
    170,
    [
      rect(30, 60, 10, 52, 3, STEEL),
      grip(25, 100, 20, 70, colour),
      path('M10 0h50c7 0 10 4 10 10l-6 48c-1 8-5 12-12 12H18c-7 0-11-4-12-12L0 10C0 4 3 0 10 0z', DARK),
      line('M22 16l2 36M35 16v36M48 16l-2 36', 6, '#FFE9D0', 'opacity=".8"'),
      gleam(10, 4, 42, 4, 0.4),
    ].join(''),
    lift,
  );

/** A scraper with a broad, flat blade. */
export const scraper = (colour = COLOURS.sky): Art =>
  svg(
    86,
    150,
    [
      rect(34, 50, 18, 30, 3, darker('#B4C0CD', 0.25)),
      path('M3 0h80c2 0 3 1 3 3l-8 48c-1 6-4 9-10 9H18c-6 0-9-3-10-9L0 3c0-2 1-3 3-3z', down('#EEF3F7', '#B9C6D3')),
      path('M30 10h20L38 60H18z', '#fff', 'opacity=".6"'),
      path('M3 0h80c2 0 3 1 3 3l-1.5 9h-83L0 3c0-2 1-3 3-3z', '#8796A8'),
      grip(28, 70, 30, 80, colour, 12),
      oval(43, 88, 4.5, 4.5, '#FFF6E6'),
      oval(43, 130, 4.5, 4.5, '#FFF6E6'),
    ].join(''),
    lift,
  );

/** A ladle with its bowl at the top. `full`: colour of its content, empty if there is none. */
export const ladle = (colour = COLOURS.coral, full = ''): Art =>
  svg(
    78,
    170,
    [
      rect(34, 50, 10, 70, 3, STEEL),
      grip(29, 108, 20, 62, colour),
      path('M0 26c0-4 78-4 78 0 0 28-16 44-39 44S0 54 0 26z', CHROME),
      oval(39, 26, 39, 12, down('#98A5B4', '#DDE5EC')),
      full ? oval(39, 28, 33, 9, soft(full)) : '',
      line('M10 40c3 8 8 14 14 18', 5, '#fff', 'opacity=".85"'),
    ].join(''),
    lift,
  );

/** A glass pipette with its rubber bulb at the bottom. */
export const pipette = (colour = COLOURS.coral, content = '#6FC8F0'): Art =>
  svg(
    44,
    168,
    [
      path('M19 0h6l3 26c5 3 6 8 6 14v64H10V40c0-6 1-11 6-14z', GLASS),
      path('M14 52h16v48H14z', soft(content), 'opacity=".9"'),
      line('M26 60h5M26 72h5M26 84h5', 2.5, '#7A90A0', 'opacity=".8"'),
      line('M15 42v52', 3, '#fff', 'opacity=".9"'),
      rect(5, 98, 34, 14, 6, soft(darker(colour, 0.2))),
      path('M9 110h26c2 8 7 16 7 30 0 18-8 28-20 28S2 158 2 140c0-14 5-22 7-30z', soft(colour)),
      line('M11 126c-2 6-2 14 0 20', 5, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );

/** A syringe without a needle, for juice and ink. */
export const syringe = (content = COLOURS.rose, full = 0.6): Art =>
  svg(
    60,
    170,
    [
      rect(25, 106, 10, 56, 3, soft('#FFFFFF')),
      rect(10, 158, 40, 12, 6, soft(COLOURS.sky)),
      path('M25 0h10v16h6c7 0 9 4 9 10v84H10V26c0-6 2-10 9-10h6z', GLASS),
      rect(15, 22, 30, 80 * full, 5, soft(content)),
      rect(14, 20 + 80 * full, 32, 12, 4, DARK),
      line('M36 34h9M36 48h9M36 62h9M36 76h9', 3, '#6E8797', 'opacity=".75"'),
      line('M17 28v70', 4, '#fff', 'opacity=".85"'),
      rect(0, 106, 60, 11, 5.5, soft(COLOURS.sky)),
    ].join(''),
    lift,
  );

/** A dropper bottle. Its tip points up. */
export const dropper = (colour = COLOURS.mint): Art =>
  svg(
    64,
    140,
    [
      path('M28 0h8l7 28H21z', down('#FFFFFF', '#E6EEF2')),
      rect(15, 26, 34, 18, 6, soft(darker(colour, 0.2))),
      path('M14 42h36c9 3 14 10 14 20v62c0 10-6 16-16 16H16c-10 0-16-6-16-16V62c0-10 5-17 14-20z', soft(colour)),
      rect(9, 66, 46, 46, 10, '#FFF8EC'),
      put(32, 91, path('M0-17C9-5 13 1 13 8A13 13 0 0 1-13 8C-13 1-9-5 0-17z', soft('#6FB6EA')), 0, 0.95),
      line('M11 58c-3 2-4 6-4 10v50', 4, '#fff', 'opacity=".55"'),
    ].join(''),
    lift,
  );

/** A flat paintbrush with wet paint. */
export const paintbrush = (paint = COLOURS.coral, colour = COLOURS.wood): Art =>
  svg(
    62,
    170,
    [
      path('M16 84h30c-2 14-7 20-7 34v44c0 10-16 10-16 0v-44c0-14-5-20-7-34z', soft(colour)),
      oval(31, 158, 3.5, 3.5, '#8A4A24', 'opacity=".7"'),
      path('M4 54C6 36 0 18 8 6c6 6 8-6 16-6 6 0 8 6 14 2s10 0 16 4c6 12 2 30 4 48z', down('#FFE9C2', '#E2B478')),
      path(
        'M4 34C5 24 2 14 8 6c6 6 8-6 16-6 6 0 8 6 14 2s10 0 16 4c5 9 3 19 3 28-6 6-10-3-16 2s-9 6-15 0-12 8-22-2z',
        soft(paint),
      ),
      line('M14 14c-3 5-3 9-2 14', 4, '#fff', 'opacity=".65"'),
      rect(0, 50, 62, 38, 6, CHROME),
      line('M4 58h54M4 80h54', 2.5, '#8592A2', 'opacity=".6"'),
    ].join(''),
    lift,
  );
