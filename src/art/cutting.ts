// Knife, scale and cut edges for levels in which the player cuts things. `gameform/script/cut/scene.ts` places them in
// the scene.

import { type Art, svg } from './define.ts';
import { COLOURS, darker, down, gleam, lighter, line, oval, path, put, rect, round, soft, words } from './paint.ts';
import { CHROME, grip, STEEL } from './tools/parts.ts';

/** A large knife that points up. */
const bigKnife = (colour: string): Art =>
  svg(
    62,
    236,
    [
      path('M10 152V30C10 8 26-4 36 4c14 12 18 60 18 148z', STEEL),
      path('M10 152V30C10 20 13 13 17 8V152z', '#fff', 'opacity=".75"'),
      line('M46 60v84', 3, '#8FA0B2', 'opacity=".5"'),
      rect(8, 146, 47, 14, 5, CHROME),
      grip(16, 154, 30, 82, colour, 13),
      ...[172, 194, 216].map((y) => oval(31, y, 3.6, 3.6, '#FFF6E6')),
    ].join(''),
    { shadow: 'lift', density: 1.8 },
  );

/** The display of a scale, which stands behind the plate. */
const scaleBody = (colour: string): Art => {
  const ticks = Array.from({ length: 11 }, (_, i) =>
    put(262, 62, line('M0-40v8', i % 5 ? 2.5 : 4, COLOURS.ink, 'opacity=".7"'), 125 - i * 25),
  ).join('');
  return svg(
    340,
    130,
    [
      oval(170, 124, 164, 12, '#6B3F2A', 'opacity=".25"'),
      rect(6, 0, 328, 124, 34, soft(colour)),
      gleam(34, 8, 272, 7, 0.45),
      rect(24, 26, 176, 72, 16, darker(colour, 0.28)),
      rect(30, 32, 164, 60, 11, down('#2F5A52', '#45796C')),
      rect(36, 36, 152, 12, 6, '#fff', 'opacity=".12"'),
      oval(262, 62, 52, 52, darker(colour, 0.22)),
      oval(262, 62, 46, 46, round('#FFFDF6')),
      ticks,
    ].join(''),
    { shadow: 'rest' },
  );
};

const plate = (): Art =>
  svg(
    340,
    262,
    [
      rect(0, 12, 340, 250, 46, down('#9FADBB', '#7F8E9E')),
      rect(0, 0, 340, 250, 46, down('#F6F9FB', '#C3CEDA')),
      rect(14, 12, 312, 224, 36, down('#D3DCE5', '#E9EFF4')),
      path('M40 232L190 14h70L110 232z', '#fff', 'opacity=".4"'),
      gleam(40, 4, 260, 5, 0.8),
    ].join(''),
    { shadow: 'lift', density: 1.2 },
  );

const needle = svg(16, 52, path('M8 0L12 40a4 4 0 0 1-8 0z', COLOURS.coral) + oval(8, 38, 8, 8, round(COLOURS.coral)));

/** The line that the knife will follow. */
const way = svg(60, 14, `${rect(0, 2, 60, 10, 5, '#6B3F2A', 'opacity=".35"')}${rect(2, 3.5, 56, 6, 3, '#FFFFFF')}`, {
  slice: [20, 0, 20, 0],
});

/** A dashed line that suggests a cut. */
export const guide = (length: number, rim = '#6B3F2A4D') =>
  svg(
    18,
    length,
    Array.from(
      { length: Math.floor(length / 30) },
      (_, i) => rect(2, i * 30 + 3, 14, 20, 7, rim) + rect(4, i * 30 + 4, 10, 16, 5, '#FFFFFF'),
    ).join(''),
  );

interface Look {
  knife?: string;
  scale?: string;
  /** Colour of the light along cut edges. */
  rim?: string;
  /** Length of the dashed line that suggests a cut. */
  long: number;
}

/** Pictures for a shop that sells pieces cut to size. */
export const cuttery = ({ knife = COLOURS.coral, scale = COLOURS.mint, rim = '#FFF1CF', long }: Look) => ({
  knife: bigKnife(knife),
  scale: scaleBody(scale),
  plate: plate(),
  needle,
  way,
  guide: guide(long),
  rim: rimOf(rim),
  shade: svg(8, 14, rect(0, 0, 8, 14, 0, down('#6B3F2A70', '#6B3F2A38', '#6B3F2A12', '#6B3F2A00')), { density: 2 }),
});

/** For cake shops: the card for an order and its price, and the sign that the cat holds ("I am not a cake"). */
export const priceCards = (colour: string) => ({
  card: svg(
    128,
    92,
    `${rect(0, 0, 128, 92, 14, soft('#FFFDF6'))}${rect(5, 5, 118, 82, 10, 'none', `stroke="${colour}" stroke-width="2.500"`)}${rect(14, 56, 100, 2, 1, lighter(COLOURS.ink, 0.6))}`,
    { shadow: 'lift', density: 2 },
  ),
  tag: svg(
    150,
    46,
    `${rect(0, 0, 150, 46, 14, soft('#FFF6D8'))}${gleam(14, 4, 120, 4, 0.8)}${words('我不是蛋糕', 75, 32, 25, darker(COLOURS.coral, 0.1))}`,
    { shadow: 'lift' },
  ),
});

/** A bright line for cut edges. It fades out towards the inside. */
const rimOf = (colour: string) =>
  svg(
    8,
    6,
    rect(0, 0, 8, 1.2, 0, down(`${colour}00`, `${colour}FF`)) +
      rect(0, 1.2, 8, 1, 0, colour) +
      rect(0, 2.2, 8, 3.8, 0, down(`${colour}E0`, `${colour}40`, `${colour}00`)),
    { density: 4 },
  );
