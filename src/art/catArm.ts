// An arm of our cat that reaches into a scene: to steal, to help, or to change something behind the player's back.

import { type Art, svg } from './define.ts';
import { across, gleam, line, oval, path } from './paint.ts';

/** The arm hangs down. It is 96 wide, with the paw at the lower end. */
export const catArm = (length = 330): Art =>
  svg(
    96,
    length,
    [
      path(`M14 0h68l-6 ${length - 80}c0 74-56 74-56 0z`, across('#FFC47D', '#F59A45')),
      ...Array.from({ length: Math.floor((length - 150) / 60) }, (_, i) =>
        path(`M16 ${40 + i * 60}c20 12 44 12 64 0v18c-22 12-46 12-63 0z`, '#E5822F', 'opacity=".8"'),
      ),
      oval(48, length - 54, 40, 36, '#FFF6E6'),
      line(`M34 ${length - 42}v14M48 ${length - 38}v14M62 ${length - 42}v14`, 5, '#F0C79A'),
      gleam(24, 30, 8, length - 140, 0.3),
    ].join(''),
    { shadow: 'lift' },
  );
