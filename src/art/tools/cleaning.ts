// Tools for large, wet surfaces: a scrubbing machine, a roller and a watering can.

import type { Art } from '../define.ts';
import { svg } from '../define.ts';
import { COLOURS, darker, down, gleam, lighter, line, oval, path, put, rect, round, soft } from '../paint.ts';
import { grip, lift } from './parts.ts';

/** The disc of the scrubbing machine from above, with bristles around it. The game turns it. */
export const scrubDisc = (colour = COLOURS.sky): Art => {
  const bristles = Array.from({ length: 40 }, (_, i) =>
    put(75, 75, line('M0-56V-71', 9, i % 2 ? '#FFF3D6' : '#D9A866'), i * 9),
  );
  const screws = [0, 120, 240].map((turn) => put(75, 75, oval(0, -30, 6, 6, darker(colour, 0.35)), turn));
  return svg(
    150,
    150,
    bristles.join('') +
      oval(75, 75, 60, 60, soft(colour)) +
      oval(75, 75, 44, 44, round(lighter(colour, 0.3))) +
      screws.join(''),
    lift,
  );
};

/** The top of the scrubbing machine: a motor with a handle. */
export const scrubMotor = (colour = COLOURS.coral): Art =>
  svg(
    110,
    120,
    [
      line('M34 66L18 106M76 66L92 106', 11, '#9AA7B5'),
      line('M12 110H98', 17, '#5B5560'),
      rect(22, 8, 66, 74, 30, soft(colour)),
      gleam(34, 16, 42, 9, 0.5),
      rect(36, 40, 38, 20, 8, '#FFF8EC'),
      path('M57 42l-8 9h6l-3 8 9-10h-6z', COLOURS.honey),
    ].join(''),
    lift,
  );

/** A soft roller that makes foam. The roller is at the top. */
export const foamRoller = (colour = COLOURS.lilac): Art =>
  svg(
    170,
    164,
    [
      line('M85 164V98H156V34', 11, '#9AA7B5'),
      grip(72, 96, 26, 68, colour),
      rect(4, 4, 146, 62, 30, down('#FFFFFF', '#DDE9F4')),
      ...[26, 50, 74, 98, 122].map((x) => line(`M${x} 10q-8 25 0 50`, 5, '#C3D4E6', 'opacity=".8"')),
      gleam(20, 12, 110, 9, 0.9),
    ].join(''),
    lift,
  );

/** The water runs to the left. */
export const wateringCan = (colour = COLOURS.mint): Art =>
  svg(
    190,
    150,
    [
      line('M150 54c34-6 40 58 4 64', 13, darker(colour, 0.2)),
      path('M70 92L28 40l14-12 44 38z', soft(darker(colour, 0.12))),
      put(28, 34, rect(-26, -13, 52, 24, 11, soft(lighter(colour, 0.25))), 45),
      path('M66 42h92l-6 92c-1 8-6 12-14 12H86c-8 0-13-4-14-12z', soft(colour)),
      oval(112, 42, 46, 12, darker(colour, 0.3)),
      line('M82 62l5 62', 8, '#fff', 'opacity=".45"'),
      put(118, 98, path('M0-20c12 15 15 20 15 26a15 15 0 0 1-30 0c0-6 3-11 15-26z', '#FFF8EC')),
    ].join(''),
    lift,
  );
