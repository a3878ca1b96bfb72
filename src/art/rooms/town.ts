// Outdoor places in town, one function each.

import { type SceneLook, street } from '../cameras.ts';
import { boxAt } from '../decor.ts';
import type { Art } from '../define.ts';
import { isDark, lamplight, shining } from '../light.ts';
import { COLOURS, down, glow, oval, path, rect, shadowed, soft } from '../paint.ts';
import { at, thing } from '../places.ts';

/** A street corner with a wall, a lamp and boxes. Below y -150 is the road, which is empty except for a puddle. */
export const streetCorner = ({ light = 'rain', colour = COLOURS.apricot }: SceneLook = {}, ...things: string[]): Art =>
  street(
    { light, colour, awake: 4 },
    at(
      470,
      -30,
      `${shadowed(rect(-190, -330, 700, 340, 0, soft('#E5A88A')))}${Array.from({ length: 8 }, (_, row) => Array.from({ length: 9 }, (_, i) => rect(-184 + i * 78 - (row % 2) * 38, -324 + row * 41, 72, 35, 7, (i * 3 + row) % 4 ? '#F0BC9F' : '#F8D0B8', 'opacity=".75"')).join('')).join('')}${rect(-204, -346, 720, 28, 12, soft('#FFF1E0'))}`,
    ),
    at(
      230,
      -90,
      `${oval(0, 0, 40, 9, '#3F3A52', 'opacity=".25"')}${rect(-8, -420, 16, 418, 6, soft('#6A7F94'))}${rect(-20, -24, 40, 24, 8, soft('#5B6F84'))}${shadowed(path('M-34-420h68l-12-50h-44z', soft('#FFE9A8')), 'lift')}${rect(-40, -478, 80, 14, 7, soft('#5B6F84'))}${oval(0, -430, 120, 110, glow('#FFE9A890', '#FFE9A800'))}`,
    ),
    boxAt(420, -95, 170, 110, '#F2CC94'),
    boxAt(580, -120, 150, 90, '#F7D9A4', 'heart'),
    isDark(light) ? shining(lamplight(230, 330, 200, 190)) : '',
    thing('potted-plant', -560, -62, 90),
    at(
      -250,
      -250,
      oval(0, 0, 230, 42, down('#B9D6EA', '#8FB2D0'), 'opacity=".75"') + oval(-50, -8, 90, 9, '#fff', 'opacity=".5"'),
    ),
    ...things,
  );
