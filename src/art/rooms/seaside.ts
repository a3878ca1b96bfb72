// Places by the sea.

import type { SceneLook } from '../cameras.ts';
import type { Art } from '../define.ts';
import { bulbsAt } from '../fittings.ts';
import { isDark, scene } from '../light.ts';
import { palmAt } from '../outdoors.ts';
import { COLOURS, darker, down, glow, lighter, line, oval, path, put, rect, scatter, soft } from '../paint.ts';
import { at, ROOM } from '../places.ts';
import { skyAbove } from '../sky.ts';
import { surface } from '../surfaces.ts';
import { floor } from '../walls.ts';

/** Upper edges of the sea and of the sand. */
const [FAR, SHORE] = [110, -20];

/**
 * The origin lies just below the upper edge of the hull; the sails rise to 96 above it and the
 * hull reaches 20 below, before scaling. At y 96 and size 0.7, the hull lies wholly below the
 * horizon at 110 while the sails stand out against the sky.
 */
const boatAt = (x: number, y: number, colour: string, size = 1) =>
  at(
    x,
    y,
    `${path('M-4-84V-12H-52C-46-44-28-70-4-84z', soft('#FFFFFF'))}${path('M4-96C34-74 48-44 50-12H4z', soft(colour))}${path('M-58-6H58c-4 18-14 26-28 26h-60c-14 0-24-8-28-26z', soft(COLOURS.cocoa))}`,
    0,
    size,
  );

/** A beach with boats and a palm tree. The sea reaches from y 110 down to -20, with sand below. */
export const beach = ({ light = 'noon', colour = '#6CCBEF' }: SceneLook = {}, ...things: string[]): Art => {
  const { width, height } = ROOM;
  // Turns the two edges into screen units from the top: 500 - 110 = 390 for the sea and 500 + 20 =
  // 520 for the sand.
  const [sea, sand] = [height / 2 - FAR, height / 2 - SHORE];
  // Nine waves of 224 make 2016, enough to pass the right edge at 1800. The lower edge runs back
  // with the same bends, so the band stays between 14 and 18 thick.
  const foam = (y: number, opacity: number) =>
    path(
      `M0 ${y}${'q56 -18 112 0t112 0'.repeat(9)}V${y + 16}${'q-56 14 -112 0t-112 0'.repeat(9)}z`,
      '#fff',
      `opacity="${opacity}"`,
    );
  // Neighbouring areas overlap so that no gap shows: the sky goes 10 below the horizon, and the
  // sea 20 below the edge of the sand, which is drawn over it. The foam follows the sand because
  // its stronger band hides that straight edge.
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

/** A post of the terrace's balustrade, 130 high, drawn around the middle of its base. */
const BALUSTER =
  'M-17 0V-10H-9C-24-34-20-62-8-84C-12-96-10-104-13-112V-130H13V-112C10-104 12-96 8-84C20-62 24-34 9-10H17V0z';

/** A terrace above the sea. Its floor begins at y -120. `sun`: centre and radius of the sun or moon. */
export const terrace = (
  {
    light = 'sunset',
    colour = '#F2B583',
    sun = { x: 0, y: 60, size: 250 },
  }: SceneLook & { sun?: { x: number; y: number; size: number } } = {},
  ...things: string[]
): Art => {
  const { width, height } = ROOM;
  const [sea, deck] = [height / 2 - 40, height / 2 + 120];
  const isNight = isDark(light);
  const disc = isNight ? down('#FFFBE6', '#FFE9B0') : down('#FFF2A8', '#FF9A5C');
  const glitter = Array.from({ length: 9 }, (_, i) => {
    // The strokes get shorter towards the viewer: with a size of 250, reach falls from 225 to 85.
    // The factor stays positive for these nine strokes, but would drop below zero from the
    // fourteenth on.
    const reach = sun.size * (0.9 - i * 0.07);
    return line(
      `M${width / 2 + sun.x - reach + (i % 3) * 30} ${sea + 14 + i * 12}h${reach * 1.8}`,
      5,
      '#FFF0C0',
      `opacity="${0.75 - i * 0.06}"`,
    );
  });
  const baluster = darker('#FFF3E2', 0.06);
  // The sea comes after the sun and hides whatever part of it lies below the horizon. The posts
  // stand from 486 to 616 on the screen; the rail, down to 496, and the lower beam, from 606,
  // cover their ends, so both must be drawn after them.
  return scene(
    light,
    skyAbove(light, sea + 10),
    at(
      sun.x,
      sun.y,
      oval(0, 0, sun.size * 1.6, sun.size * 1.6, glow('#FFF0B0BB', '#FFD08A55', '#FFD08A00')) +
        oval(0, 0, sun.size, sun.size, disc),
    ),
    rect(0, sea, width, deck - sea, 0, isNight ? down('#3F5596', '#6C86C4') : down('#E58A86', '#8FB6D6')),
    ...glitter,
    Array.from({ length: 26 }, (_, i) => put(36 + i * 72, deck - 4, path(BALUSTER, down('#FFF8EC', baluster)))).join(
      '',
    ),
    rect(0, deck - 150, width, 26, 8, soft('#FFF1DD')),
    rect(0, deck - 14, width, 20, 0, soft('#F3DCC2')),
    floor('boards', [lighter(colour, 0.2), darker(colour, 0.14)], deck),
    rect(0, deck, width, 26, 0, down('#6B3F2A44', '#6B3F2A00')),
    ...things,
  );
};
