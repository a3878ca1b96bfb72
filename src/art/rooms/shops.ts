// Shops and salons, one function each.

import { room, type SceneLook } from '../cameras.ts';
import { frameAt, vaseAt } from '../decor.ts';
import type { Art } from '../define.ts';
import { awningAt, bulbsAt, lanternAt, neonAt, vanityMirrorAt, worktopAt } from '../fittings.ts';
import { shelfAt } from '../furniture.ts';
import { lamplight, shining } from '../light.ts';
import { COLOURS, darker, heart, lighter, put, rect, soft } from '../paint.ts';
import { at, rowAt, standsAt } from '../places.ts';
import { jar } from '../things.ts';

/**
 * A table in front of a mirror with light bulbs, for nails, hair and make-up. The table top reaches from y -130 down to
 * -340. The mirror is 460 x 290 around 0, 110.
 */
export const salon = ({ light = 'noon', colour = COLOURS.rose }: SceneLook = {}, ...things: string[]): Art =>
  room(
    { light, wall: colour, pattern: 'scales', ink: ['#FFFFFF', 0.35], horizon: -130 },
    vanityMirrorAt(0, 110, 460, 290, lighter(colour, 0.2)),
    shelfAt(-490, 190, 280, COLOURS.white),
    rowAt(-490, 190, 250, ['nail-polish', 'lotion-bottle', 'lipstick', 'nail-polish'], 70),
    shelfAt(-490, 40, 280, COLOURS.white),
    rowAt(-490, 40, 250, [jar(COLOURS.lilac, 58, 70), jar(COLOURS.rose, 58, 70), jar(COLOURS.honey, 58, 70)]),
    frameAt(480, 190, 190, 130, put(0, 0, heart(COLOURS.coral), 0, 2)),
    worktopAt(-130, -340, 'marble', colour, '#FFF3EE'),
    vaseAt(500, -165, lighter(colour, 0.2), ['cherry-blossom', 'hibiscus', 'tulip'], 0.85),
    standsAt('mirror', -520, -170, 130),
    ...things,
  );

/**
 * A market stall at night, with lanterns, light bulbs and other stalls behind it. Its counter reaches from y -190 down
 * to -345.
 */
export const nightMarket = ({ light = 'neon', colour = COLOURS.coral }: SceneLook = {}, ...things: string[]): Art => {
  // Builds one stall in the background around x. The posts end at y -150, the horizon of the room,
  // and the counter front is drawn over their lower part. Its upper edge is 80 above that, at y
  // -70, which is why the row of goods stands at -70; move both together. The awning comes last
  // and hangs in front of the posts.
  const stall = (x: number, hue: string, what: string[]) =>
    at(
      x,
      -150,
      `${rect(-130, -190, 10, 190, 0, COLOURS.cocoa)}${rect(120, -190, 10, 190, 0, COLOURS.cocoa)}${rect(-140, -80, 280, 90, 12, soft(darker(hue, 0.1)))}`,
    ) +
    rowAt(x, -70, 240, what, 70) +
    awningAt(x, 70, 300, hue, 56);
  // The chosen colour goes to the counter in front, while the wall keeps its own two colours. The
  // four x positions in the lamplight list repeat those of the stalls and have to change with
  // them. The lamps are drawn in whatever light is chosen, without asking isDark. They come after
  // the counter, so their shine falls on it, and before the things of the level, which stay in
  // front of the shine.
  return room(
    {
      light,
      wall: ['#8C7BD0', '#F7B0C4'],
      pattern: 'plain',
      horizon: -150,
      floor: ['#A39BB8', '#877F9E'],
      ground: 'plain',
      skirting: '#B7AECB',
    },
    stall(-470, COLOURS.honey, ['dango', 'oden', 'dumpling']),
    stall(-80, COLOURS.mint, ['bubble-tea', 'shaved-ice', 'tropical-drink']),
    stall(310, COLOURS.rose, ['candy', 'lollipop', 'custard']),
    stall(660, COLOURS.sky, ['fish', 'shrimp', 'crab']),
    worktopAt(-190, -345, 'wood', colour, '#E9B184'),
    shining(
      lamplight(0, -270, 800, 170),
      ...[-470, -80, 310, 660].map((x) => lamplight(x, -50, 210, 170)),
      bulbsAt(-330, 300, 700),
      bulbsAt(370, 300, 700, ['#FFE59A', '#FFB0C8', '#A8E6FF']),
      lanternAt(-560, 190, '#FF6B55', 0.8),
      lanternAt(560, 190, '#FF6B55', 0.8),
      neonAt(0, 200, 'M-70 20q70 46 140 0M-70 20h140M-84-10q10-14 0-28M0-10q10-14 0-28M70-10q10-14 0-28', '#FF6FB5'),
    ),
    ...things,
  );
};
