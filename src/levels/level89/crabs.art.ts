// The parts of a crab, seen from above.

import { type Art, svg } from '../../art/define.ts';
import { cut, darker, down, lighter, line, oval, path, put, scatter, soft } from '../../art/rooms.ts';

const RED = '#F0603F';
const MEAT = '#FFF3E6';
const INSIDE = '#FBE3C8';

const lift = { shadow: 'lift' } as const;

/** One leg, from the shell to its tip. */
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

/** The four legs of the left side. */
export const legs = (): Art => svg(260, 320, [3, 2, 1, 0].map(limb).join(''), lift);

const SHELL = 'M0-158C150-158 232-74 232 10C232 96 140 150 0 150S-232 96-232 10C-232-74-150-158 0-158z';

const GROOVES =
  'M-74-100C-30-70-34-20-56 10C-74 40-62 84-40 110M74-100C30-70 34-20 56 10C74 40 62 84 40 110M-190 34l36-10M-172 74l34-18M-138 106l26-26M190 34l-36-10M172 74l-34-18M138 106l-26-26';

/** The crab's upper shell, which comes off like a lid. It has no eyes, because the crab is cooked. */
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
        line(GROOVES, 9, darker(RED, 0.2), 'opacity=".8"'),
        put(0, 7, line(GROOVES, 4, '#FFC2AC', 'opacity=".5"')),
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

/** A folded claw. It lies close to the shell, so that players do not try to cut it off. */
const claw = (side: number) =>
  put(
    330 + side * 206,
    112,
    `<g transform="scale(${side} 1)">${path('M-30 20C-50-50 0-96 50-80C30-50 34-36 44-30C60-40 74-60 72-78C110-40 80 30 20 44C0 46-20 40-30 20z', soft(RED))}${line('M-8-30C0-50 14-60 30-62', 8, '#FFC2AC', 'opacity=".7"')}</g>`,
  );

/** The body below the lid. */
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
          put(0, 4, path(SHELL, down('#C98552', '#DDA06C')), 0, 0.8) +
          line('M0-140V132', 14, '#A9683C'),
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

/** A single leg, slightly bent, and cut open at both ends. */
export const tube = (): Art =>
  svg(
    78,
    170,
    [
      path('M18 8H66C60 60 64 112 56 164H14C2 112 8 56 18 8z', down(lighter(RED, 0.12), RED)),
      path('M52 10H66C60 60 64 112 56 164H44C54 112 48 60 52 10z', darker(RED, 0.14), 'opacity=".55"'),
      line('M26 26C18 66 16 104 22 140', 8, '#FFC2AC', 'opacity=".8"'),
      scatter(9, 34, 120, (x, y, i) => oval(20 + x, 26 + y, 3 + (i % 3), 3, '#FFD9A8', 'opacity=".7"')),
      ...[40, 74, 108, 140].map((y) => line(`M${60 - y / 40} ${y}l9 6`, 3.5, darker(RED, 0.3))),
      oval(42, 10, 24, 8, INSIDE),
      oval(42, 11, 15, 4.5, '#FFFFFF'),
    ].join(''),
    lift,
  );
/** A joint, thicker than the leg. */
export const joint = (): Art =>
  svg(
    82,
    66,
    [
      path('M10 56C0 30 14 6 42 4C70 6 82 30 72 56C58 66 26 66 10 56z', down(darker(RED, 0.04), darker(RED, 0.2))),
      line('M12 44q30 16 60 0', 5, darker(RED, 0.36), 'opacity=".6"'),
      line('M22 30q6-14 20-16', 7, '#FFC2AC', 'opacity=".7"'),
    ].join(''),
    lift,
  );
/** The lower end of a leg: a bent tip with a dark point. */
export const toe = (): Art =>
  svg(
    70,
    104,
    [
      path('M8 8C24 0 48 0 60 8C64 36 54 74 14 100C26 70 8 40 8 8z', down(RED, darker(RED, 0.2))),
      path('M44 66C36 80 26 92 14 100C20 86 22 74 21 62z', '#5A2A24'),
      line('M20 18C20 34 24 44 26 54', 6, '#FFC2AC', 'opacity=".7"'),
    ].join(''),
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

/** The underside: pale plates that lead to the legs, and a narrow flap over them. */
export const belly = (): Art => {
  const plates = [-1, 1].flatMap((side) =>
    [3, 2, 1, 0].map((i) =>
      put(
        side * (112 - i * 7),
        -62 + i * 46,
        oval(0, 4, 104 - i * 9, 30, '#D9A97C') +
          oval(0, 0, 104 - i * 9, 29, down('#F8D9B6', '#EBB98A')) +
          oval(side * (74 - i * 8), 0, 19, 16, '#E98A6C') +
          oval(side * (76 - i * 8), 0, 10, 9, '#FFFDF8'),
        side * (16 - i * 13),
      ),
    ),
  );
  const flap = [0, 1, 2, 3, 4].map((i) =>
    line(`M${-46 + i * 8} ${104 - i * 34}q${46 - i * 8} -14 ${92 - i * 16} 0`, 5, '#C98F62'),
  );
  return svg(
    660,
    420,
    claw(-1) +
      claw(1) +
      put(
        330,
        230,
        path(SHELL, soft(RED)) +
          put(0, 2, path(SHELL, down('#F3CBA4', '#E6B283')), 0, 0.93) +
          cut(SHELL, plates.join('')) +
          put(0, 4, path('M0-70C16-50 50 80 56 128Q0 150-56 128C-50 80-16-50 0-70z', down('#F8D9B6', '#E3AC7C'))) +
          flap.join('') +
          line('M-150-96C-110-120-60-130-20-132', 10, '#fff', 'opacity=".6"'),
      ),
    lift,
  );
};
export const bellyMeat = (): Art =>
  svg(
    330,
    190,
    path('M20 96C10 40 80 10 164 12C254 12 320 40 312 96C306 156 230 180 164 180C96 180 26 156 20 96z', soft(MEAT)) +
      line('M60 56q100 40 210 4M44 96q120 40 240 4M70 136q90 30 190 4', 8, '#FFC9B4', 'opacity=".8"'),
    { cover: true },
  );

/** The roe on the spoon. */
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
