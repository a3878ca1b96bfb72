// Tools for hair and faces. The positions of their tips are in `tips.ts`.

import { type Art, svg } from '../define.ts';
import { COLOURS, darker, down, gleam, glow, lighter, line, oval, path, put, rect, round, soft } from '../paint.ts';
import { CHROME, DARK, grip, lift, STEEL } from './parts.ts';

export const scissors = (colour = COLOURS.coral): Art => {
  const ring = (x: number, turn: number) =>
    put(
      x,
      138,
      `<ellipse rx="15.500" ry="20" fill="none" stroke="${soft(colour)}" stroke-width="12"/>${line('M-15-7c1-6 5-11 10-13', 3.5, '#fff', 'opacity=".6"')}`,
      turn,
    );
  return svg(
    92,
    170,
    [
      path('M48 2c10 24 13 54 5 92l-13 3c-3-34-1-68 8-95z', down('#DDE5EC', '#9FACBB')),
      path('M43 4c9 26 12 58 9 92l-12-1C30 62 32 30 43 4z', STEEL),
      line('M40 88L27 120', 13, darker(colour, 0.06)),
      line('M52 88L65 120', 13, darker(colour, 0.06)),
      ring(23, -10),
      ring(69, 10),
      oval(46, 90, 7, 7, DARK),
      oval(44, 88, 2.4, 2.4, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );
};

/** An electric hair clipper with a switch. The teeth are at the top. */
export const clippers = (colour = COLOURS.blue): Art =>
  svg(
    80,
    162,
    [
      ...Array.from({ length: 9 }, (_, i) => rect(10 + i * 6.9, 0, 4.6, 24, 2.3, CHROME)),
      rect(6, 14, 68, 14, 5, CHROME),
      path('M4 26h72l-5 24H9z', DARK),
      path('M9 46h62l-7 100c-1 10-6 16-15 16H31c-9 0-14-6-15-16z', soft(colour)),
      line('M20 62l4 74', 6, '#fff', 'opacity=".45"'),
      rect(32, 66, 16, 34, 8, darker(colour, 0.3)),
      oval(40, 75, 7, 7, down('#FFFFFF', '#E3EAF1')),
      line('M33 116h14M34 126h12M35 136h10', 4, darker(colour, 0.25), 'opacity=".6"'),
      gleam(12, 30, 56, 4, 0.3),
    ].join(''),
    lift,
  );

export const razor = (colour = COLOURS.mint): Art =>
  svg(
    92,
    168,
    [
      grip(35, 30, 22, 138, colour),
      [70, 80, 90, 100].map((y) => line(`M41 ${y}h10`, 3.5, darker(colour, 0.3), 'opacity=".45"')).join(''),
      path('M34 28h24l-3 18H37z', darker(colour, 0.25)),
      rect(0, 2, 92, 32, 11, soft(darker(colour, 0.25))),
      rect(6, 5, 80, 7, 3.5, '#FFFFFF', 'opacity=".75"'),
      rect(6, 15, 80, 4, 2, CHROME),
      rect(6, 22, 80, 4, 2, CHROME),
    ].join(''),
    lift,
  );

/** A comb with its teeth on the left. */
export const comb = (colour = COLOURS.lilac): Art =>
  svg(
    62,
    170,
    [
      ...Array.from({ length: 15 }, (_, i) =>
        rect(0, 8 + i * 6.6, 40, 4.2, 2.1, i % 2 ? darker(colour, 0.1) : darker(colour, 0.04)),
      ),
      path('M30 6c0-4 3-6 8-6 15 0 24 10 24 24v122c0 16-6 24-14 24s-13-7-13-18c0-20 3-30-5-42z', soft(colour)),
      line('M50 16c4 4 5 8 5 14v70', 4.5, '#fff', 'opacity=".5"'),
      oval(48, 154, 4, 4, darker(colour, 0.35), 'opacity=".6"'),
    ].join(''),
    lift,
  );

/** A hairbrush with its bristles towards the viewer. */
export const hairBrush = (colour = COLOURS.rose): Art =>
  svg(
    76,
    170,
    [
      grip(27, 86, 22, 84, colour),
      rect(0, 0, 76, 104, 38, soft(colour)),
      rect(9, 9, 58, 86, 29, down(darker(colour, 0.35), darker(colour, 0.2))),
      ...Array.from({ length: 23 }, (_, i) => {
        const [column, row] = [i % 4, Math.floor(i / 4)];
        const x = 18 + column * 12 + (row % 2) * 6;
        return x > 60 ? '' : oval(x, 22 + row * 12, 2.8, 2.8, '#FFF3DC');
      }),
      line('M8 30c3-10 9-17 17-21', 4, '#fff', 'opacity=".55"'),
    ].join(''),
    lift,
  );

/** A soft brush with powder on it. */
export const makeupBrush = (colour = COLOURS.rose, powder = '#FF9FB0'): Art =>
  svg(
    60,
    170,
    [
      path('M20 96h20l-3 62c-1 8-4 12-7 12s-6-4-7-12z', soft(colour)),
      line('M26 102l1 44', 3.5, '#fff', 'opacity=".55"'),
      path('M14 60C2 44 2 20 14 8c8-8 24-8 32 0 12 12 12 36 0 52z', down(powder, '#8A5A44')),
      line('M18 50C12 36 14 22 20 14M30 52V12M42 50c6-14 4-28-2-36', 3, '#fff', 'opacity=".25"'),
      path('M13 56h34l-4 42H17z', down('#FFE3A0', '#E0A64A')),
      line('M15 66h30M17 90h26', 3, '#B97F2C', 'opacity=".55"'),
      line('M22 62l3 32', 4, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  );

/** A toothbrush with its bristles on the left. `paste`: colour of the toothpaste. */
export const toothbrush = (colour = COLOURS.sky, paste = ''): Art =>
  svg(
    48,
    170,
    [
      ...Array.from({ length: 6 }, (_, i) =>
        rect(3, 6 + i * 7.6, 26, 6.8, 3, i % 2 ? '#FFFFFF' : lighter(colour, 0.5)),
      ),
      paste ? path('M4 10c-6 4-5 10 0 12-6 4-4 10 1 13-5 5-1 12 5 11l-1-38z', soft(paste)) : '',
      path('M28 4c0-4 12-4 13 2l2 48c0 10 5 18 5 32v70c0 18-19 18-19 0V86c0-14-1-22-1-32z', soft(colour)),
      line('M34 92v58', 4, '#fff', 'opacity=".55"'),
      rect(33, 104, 11, 30, 5, darker(colour, 0.25), 'opacity=".35"'),
    ].join(''),
    lift,
  );

/** Blows to the left. */
export const hairDryer = (colour = COLOURS.coral): Art =>
  svg(
    124,
    140,
    [
      path('M64 62h30l-4 66c0 8-4 12-10 12H70c-6 0-9-4-9-11z', soft(darker(colour, 0.12))),
      rect(68, 84, 12, 24, 6, '#FFF6E6'),
      oval(74, 90, 4, 4, darker(colour, 0.3)),
      path('M4 18l34-6v52L4 58c-3 0-4-2-4-4V22c0-2 1-4 4-4z', DARK),
      path('M32 8c26-8 52-10 68-6 16 5 24 18 24 35s-8 31-24 36c-16 4-42 2-68-5z', soft(colour)),
      oval(100, 37, 17, 25, darker(colour, 0.3), 'opacity=".35"'),
      line('M94 24h12M91 33h18M91 42h18M94 51h12', 4, darker(colour, 0.4), 'opacity=".7"'),
      line('M42 16c14-4 28-6 42-6', 6, '#fff', 'opacity=".55"'),
    ].join(''),
    lift,
  );

export const lipstick = (colour = '#F4526A', case_ = COLOURS.honey): Art =>
  svg(
    48,
    136,
    [
      path('M10 26C16 10 28 0 34 2c3 1 4 4 4 8v52H10z', soft(colour)),
      path('M13 26C18 13 28 4 33 4c3 6-8 22-20 24z', lighter(colour, 0.4), 'opacity=".8"'),
      rect(7, 54, 34, 26, 5, down('#FFE9AE', '#E2A94C')),
      line('M14 59v16', 4, '#fff', 'opacity=".7"'),
      rect(0, 74, 48, 62, 9, soft(case_ === COLOURS.honey ? '#6D5368' : case_)),
      line('M10 84v42', 5, '#fff', 'opacity=".4"'),
    ].join(''),
    lift,
  );

/** A flat palette of powders in two rows. */
export const palette = (colours = ['#FF9FB0', '#C9AEF2', '#FFC98A', '#E5785F', '#8FD3E8', '#B77E5B']): Art => {
  const columns = Math.ceil(colours.length / 2);
  const width = 20 + columns * 38;
  return svg(
    width,
    96,
    [
      rect(0, 0, width, 96, 18, soft('#8B6A82')),
      rect(6, 6, width - 12, 84, 13, down('#6D5368', '#7D6077')),
      ...colours.map((colour, i) => {
        const [x, y] = [10 + (i % columns) * 38, i < columns ? 10 : 50];
        return `${rect(x + 2, y, 34, 36, 9, soft(colour))}${rect(x + 7, y + 5, 17, 5, 2.5, '#fff', 'opacity=".45"')}`;
      }),
    ].join(''),
    lift,
  );
};

export const cottonPad = (stain = ''): Art =>
  svg(
    84,
    84,
    [
      oval(42, 42, 42, 42, down('#FFFFFF', '#E9E3DC')),
      oval(42, 42, 35, 35, 'none', 'stroke="#D9D0C6" stroke-width="3" stroke-dasharray="1 8" stroke-linecap="round"'),
      stain ? oval(44, 44, 24, 22, glow(`${stain}CC`, `${stain}00`)) : '',
      put(28, 22, oval(0, 0, 11, 6, '#fff'), 35),
    ].join(''),
    lift,
  );

/** A cotton bud. */
export const swab = (colour = COLOURS.sky): Art => {
  const end = (y: number, turn: number) =>
    put(15, y, path('M-8 16C-16 4-13-16 0-16S16 4 8 16c-3 6-13 6-16 0z', down('#FFFFFF', '#E4E2E4')), turn);
  return svg(
    30,
    166,
    [
      rect(11.5, 20, 7, 126, 3.5, soft(colour)),
      line('M13.500 40v86', 2, '#fff', 'opacity=".7"'),
      end(18, 0),
      end(148, 180),
      line('M9 14c0-4 2-7 5-8', 3, '#fff'),
    ].join(''),
    lift,
  );
};

/** Tweezers that close at the top. */
export const tweezers = (colour = COLOURS.lilac): Art => {
  const arm = (side: number, tone: string) =>
    line(
      `M${25 + side * 2} 6C${25 + side * 4} 34 ${25 + side * 18} 54 ${25 + side * 18} 94C${25 + side * 18} 126 ${25 + side * 9} 146 25 158`,
      11,
      tone,
    ) + line(`M${25 + side * 2} 5C${25 + side * 3} 22 ${25 + side * 8} 34 ${25 + side * 11} 45`, 8, '#B9C5D1');
  return svg(
    50,
    168,
    [
      arm(1, darker(colour, 0.2)),
      arm(-1, colour),
      rect(15, 138, 20, 28, 9, soft(darker(colour, 0.1))),
      line('M7 84c-1 18 1 32 5 44', 3.5, '#fff', 'opacity=".6"'),
      line('M22 8c-1 10-3 18-6 26', 2.5, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  );
};

/** A powder puff. */
export const puff = (colour = COLOURS.rose): Art =>
  svg(
    86,
    86,
    [
      oval(43, 43, 43, 43, round(lighter(colour, 0.25))),
      oval(43, 43, 33, 33, 'none', 'stroke="#fff" stroke-width="4" opacity=".6"'),
      rect(12, 34, 62, 20, 10, soft(colour)),
      gleam(20, 38, 40, 5, 0.6),
    ].join(''),
    lift,
  );

/** A tool for skin care: a handle and a thin steel rod that ends in `head`. */
const rod = (head: string, colour: string): Art =>
  svg(
    44,
    168,
    [
      rect(18, 26, 8, 70, 4, CHROME),
      head,
      grip(11, 84, 22, 84, colour),
      rect(11, 94, 22, 6, 0, '#fff', 'opacity=".5"'),
    ].join(''),
    lift,
  );

/** A tool with a sharp point. */
export const pricker = (colour = COLOURS.lilac): Art => rod(path('M22 0l5 34H17z', CHROME), colour);

/** A tool with a ring for scraping and squeezing. */
export const squeezer = (colour = COLOURS.honey): Art =>
  rod('<ellipse cx="22" cy="18" rx="11" ry="15" fill="none" stroke="#A9B8C6" stroke-width="6"/>', colour);
