// A crab in all its parts, from above; each part lies around its own middle.

import { type Art, svg } from '../../art/define.ts';
import { cut, darker, down, lighter, line, oval, path, put, scatter, soft } from '../../art/rooms.ts';

const RED = '#F0603F';
const MEAT = '#FFF3E6';
const INSIDE = '#FBE3C8';

const lift = { shadow: 'lift' } as const;

/** Thigh and shin of one leg, from below the shell to its tip. */
function limb(i: number) {
  const root = [250, 70 + i * 44];
  const knee = [
    [112, 30],
    [84, 92],
    [88, 160],
    [112, 226],
  ][i]!;
  const tip = [
    [14, 74],
    [2, 156],
    [20, 236],
    [62, 300],
  ][i]!;
  const [x, y] = knee as [number, number];
  const across = Math.hypot(tip[0]! - x, tip[1]! - y) / 15;
  const [dx, dy] = [(tip[1]! - y) / across, (x - tip[0]!) / across];
  return (
    path(
      `M${x + dx} ${y + dy}L${tip.join(' ')}L${x - dx} ${y - dy}z`,
      darker(RED, 0.12),
      `stroke="${darker(RED, 0.12)}" stroke-width="7" stroke-linejoin="round"`,
    ) +
    line(`M${root.join(' ')}L${x} ${y}`, 34, RED) +
    line(`M${root[0]! - 20} ${root[1]! - 8}L${x + 4} ${y - 7}`, 7, '#FFC2AC', 'opacity=".7"') +
    oval(x, y, 17, 17, darker(RED, 0.06))
  );
}

/** Four legs of the left side. */
export const legs = (): Art => svg(260, 320, [3, 2, 1, 0].map(limb).join(''), lift);

const SHELL = 'M0-158C150-158 232-74 232 10C232 96 140 150 0 150S-232 96-232 10C-232-74-150-158 0-158z';

/** The lid with its face; it hopes for a nap. */
export const shell = (): Art =>
  svg(
    480,
    330,
    put(
      240,
      166,
      [
        path(SHELL, down(lighter(RED, 0.24), RED, darker(RED, 0.12))),
        cut(
          SHELL,
          scatter(16, 420, 260, (x, y, i) =>
            oval(x - 210, y - 140, 9 + (i % 3) * 4, 7 + (i % 3) * 3, darker(RED, 0.12), 'opacity=".5"'),
          ),
        ),
        line('M-170-92C-120-128-60-142 0-142', 13, '#fff', 'opacity=".5"'),
        line('M-92 10q26 20 52 0M40 10q26 20 52 0', 10, '#6B2A22'),
        line('M-26 58q26 22 52 0', 9, '#6B2A22'),
        oval(-122, 50, 28, 17, '#FFB3A0', 'opacity=".7"') + oval(122, 50, 28, 17, '#FFB3A0', 'opacity=".7"'),
      ].join(''),
    ),
    lift,
  );

export const cracks = (): Art =>
  svg(
    480,
    330,
    line(
      'M240 30L220 90L262 130L226 190L254 250M220 90L160 104L120 84M262 130L330 120L372 150M226 190L170 214',
      8,
      '#8F2F22',
    ),
    { density: 1 },
  );

const claw = (side: number) =>
  put(
    330 + side * 236,
    96,
    `<g transform="scale(${side} 1)">${line('M-40 90C-20 60-20 30 0 10', 40, RED)}${path('M-30 20C-50-50 0-96 50-80C30-50 34-36 44-30C60-40 74-60 72-78C110-40 80 30 20 44C0 46-20 40-30 20z', soft(RED))}${line('M-8-30C0-50 14-60 30-62', 8, '#FFC2AC', 'opacity=".7"')}</g>`,
  );

/** What is below the lid. */
export const body = (): Art =>
  svg(
    660,
    420,
    claw(-1) +
      claw(1) +
      put(
        330,
        230,
        path(SHELL, soft(RED)) +
          put(0, 2, path(SHELL, soft(INSIDE)), 0, 0.9) +
          put(0, 4, path(SHELL, down('#F5CFA6', '#FBE3C8')), 0, 0.8) +
          line('M0-120V112', 7, '#E2B184'),
      ),
    lift,
  );

const blob = (fill: string, more = ''): Art =>
  svg(
    150,
    130,
    path('M14 66C4 24 44 4 80 8C124 8 146 40 140 74C138 110 100 126 66 122C34 122 18 100 14 66z', fill) + more,
    { cover: true },
  );

export const roe = () =>
  blob(
    soft('#FF9A2E'),
    scatter(26, 104, 90, (x, y, i) => oval(24 + x, 20 + y, 7, 6, i % 2 ? '#FFC04D' : '#F27A1A', 'opacity=".8"')),
  );
export const meat = () =>
  blob(soft(MEAT), line('M34 40q30 16 76 6M28 66q40 18 96 6M40 94q34 14 72 2', 6, '#FFC9B4', 'opacity=".8"'));
export const membrane = (): Art =>
  svg(
    170,
    150,
    path('M14 76C4 24 50 2 92 8C140 8 164 46 158 84C154 126 112 146 74 140C36 140 18 114 14 76z', soft('#F7E9D6')) +
      line('M84 18L78 134M40 40L60 118M128 40L106 122', 5, '#DDBB95', 'opacity=".7"'),
    lift,
  );
export const gill = (): Art =>
  svg(
    84,
    50,
    path('M4 30C14 4 50 0 80 20C60 26 60 40 40 44C24 50 8 44 4 30z', '#A9B3A0') +
      line('M18 28q12-12 24-8M36 34q12-10 26-8', 4, '#7F8C78'),
    lift,
  );

/** One leg by itself, opened at both ends by scissors. */
export const tube = (): Art =>
  svg(
    62,
    170,
    path('M8 6H54C58 60 56 110 50 164H12C6 110 4 60 8 6z', soft(RED)) +
      line('M20 20V146', 8, '#FFC2AC', 'opacity=".7"') +
      oval(31, 8, 22, 7, INSIDE),
    lift,
  );
export const joint = (): Art =>
  svg(
    58,
    52,
    path('M6 46C4 20 16 4 29 4S54 20 52 46z', soft(darker(RED, 0.06))) +
      line('M16 34q2-16 12-20', 6, '#FFC2AC', 'opacity=".7"'),
    lift,
  );
/** The other end, on which it walked. */
export const toe = (): Art =>
  svg(
    58,
    84,
    path('M6 6H52C54 30 42 62 29 80C16 62 4 30 6 6z', soft(darker(RED, 0.1)), 'stroke-linejoin="round"') +
      line('M18 14C18 32 22 46 27 56', 6, '#FFC2AC', 'opacity=".7"'),
    lift,
  );
export const stick = (): Art =>
  svg(
    40,
    130,
    path('M6 14C8 2 32 2 34 14C36 60 34 90 30 122C26 130 14 130 10 122C6 90 4 60 6 14z', soft(MEAT)) +
      line('M12 24q8 6 16 0M12 50q8 6 16 0M13 76q7 6 14 0', 5, '#FF9C86'),
    lift,
  );

export const belly = (): Art =>
  svg(
    660,
    420,
    claw(-1) +
      claw(1) +
      put(
        330,
        230,
        path(SHELL, soft('#F7D9BC')) +
          line('M-150-40H150M-172 10H172M-150 60H150', 7, '#E2B184', 'opacity=".7"') +
          put(0, 40, path('M-60-60H60L34 80Q0 110-34 80z', soft('#EFC49A'))),
      ),
    lift,
  );
export const bellyMeat = (): Art =>
  svg(
    330,
    190,
    path('M20 96C10 40 80 10 164 12C254 12 320 40 312 96C306 156 230 180 164 180C96 180 26 156 20 96z', soft(MEAT)) +
      line('M60 56q100 40 210 4M44 96q120 40 240 4M70 136q90 30 190 4', 8, '#FFC9B4', 'opacity=".8"'),
    { cover: true },
  );

/** On the spoon. */
export const spoonful = (): Art =>
  svg(
    60,
    56,
    path('M4 32C2 12 18 2 32 4C50 4 58 18 56 34C52 50 40 54 30 54C16 54 6 46 4 32z', soft('#FF9A2E')) +
      scatter(9, 36, 34, (x, y, i) => oval(12 + x, 10 + y, 5, 4.5, i % 2 ? '#FFC04D' : '#F27A1A')),
  );
export const lump = (): Art =>
  svg(
    130,
    104,
    path('M10 66C2 30 34 6 66 8C104 6 128 36 120 66C114 94 90 98 64 96C36 98 16 92 10 66z', soft(MEAT)) +
      line('M30 44q30 18 68 2M26 68q36 16 76 0', 7, '#FFB9A2', 'opacity=".8"'),
    lift,
  );
