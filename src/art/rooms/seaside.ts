// By the sea.

import type { SceneLook } from '../cameras.ts';
import type { Art } from '../define.ts';
import { bulbsAt } from '../fittings.ts';
import { isDark, scene } from '../light.ts';
import { COLOURS, darker, down, glow, lighter, line, oval, path, put, rect, scatter, soft } from '../paint.ts';
import { at, ROOM } from '../places.ts';
import { skyAbove } from '../sky.ts';
import { surface } from '../surfaces.ts';

/** Heights at which the sea and the sand begin. */
const [FAR, SHORE] = [110, -20];

const boatAt = (x: number, y: number, colour: string, size = 1) =>
  at(
    x,
    y,
    `${path('M-4-84V-12H-52C-46-44-28-70-4-84z', soft('#FFFFFF'))}${path('M4-96C34-74 48-44 50-12H4z', soft(colour))}${path('M-58-6H58c-4 18-14 26-28 26h-60c-14 0-24-8-28-26z', soft(COLOURS.cocoa))}`,
    0,
    size,
  );

const palmAt = (x: number, y: number, size = 1) => {
  const frond = (turn: number, i: number) =>
    put(0, 0, path('M0 0C30-34 92-40 138 0 96-14 44-6 0 12z', soft(i % 2 ? '#57B27A' : '#74C98A')), turn);
  return at(
    x,
    y,
    `${oval(0, 0, 60, 9, '#6B3F2A', 'opacity=".18"')}${line('M0 0C-6-90 4-180 40-262', 24, '#B97F4E')}${line('M-4-8C-10-90 0-180 34-256', 7, '#E5B27E', 'opacity=".8"')}${put(42, -266, [176, 214, -30, 8, 140, 60].map(frond).join('') + oval(-4, 14, 11, 11, COLOURS.cocoa) + oval(14, 16, 11, 11, COLOURS.cocoa))}`,
    0,
    size,
  );
};

/** The sea from 110 down to -20, before it sand; a boat far out, palms at the sides. */
export const beach = ({ light = 'noon', colour = '#6CCBEF' }: SceneLook = {}, ...things: string[]): Art => {
  const { width, height } = ROOM;
  const [sea, sand] = [height / 2 - FAR, height / 2 - SHORE];
  const foam = (y: number, opacity: number) =>
    path(
      `M0 ${y}${'q56 -18 112 0t112 0'.repeat(9)}V${y + 16}${'q-56 14 -112 0t-112 0'.repeat(9)}z`,
      '#fff',
      `opacity="${opacity}"`,
    );
  return scene(
    light,
    skyAbove(light, sea + 10),
    rect(0, sea, width, sand - sea + 20, 0, down(darker(colour, 0.12), lighter(colour, 0.42))),
    scatter(46, width, sand - sea - 26, (x, y, i) =>
      line(`M${x} ${sea + 12 + y}q14-7 28 0`, 3, '#fff', `opacity="${0.3 + (i % 3) * 0.15}"`),
    ),
    boatAt(-610, 96, COLOURS.coral, 0.7),
    boatAt(470, 100, COLOURS.honey, 0.55),
    put(0, sand, surface('sand', width, height - sand)),
    foam(sand - 12, 0.95),
    foam(sand - 34, 0.4),
    oval(500, sand + 60, 900, 200, glow('#FFFFFF66', '#FFFFFF00')),
    palmAt(-700, -60, 1.25),
    isDark(light) ? bulbsAt(0, 330, 1500) : '',
    ...things,
  );
};
