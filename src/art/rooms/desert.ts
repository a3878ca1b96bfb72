// The desert.

import type { SceneLook } from '../cameras.ts';
import type { Art } from '../define.ts';
import { isDark, scene } from '../light.ts';
import { cloudAt } from '../outdoors.ts';
import { COLOURS, darker, down, glow, lighter, line, mix, oval, path, put, rect, scatter, soft } from '../paint.ts';
import { at, ROOM } from '../places.ts';
import { skyAbove, skyOf } from '../sky.ts';

/** A cactus, about 210 high, positioned by the middle of its base. */
export const cactusAt = (x: number, y: number, size = 1, flower: string = COLOURS.rose) => {
  const green = soft('#5FB88A');
  // Two strokes along the same path make an arm: the darker one is 38 wide and the lighter one 30,
  // so a rim of 4 stays visible on both sides. The wide stroke has to come first.
  const arm = (d: string) => line(d, 38, '#4FA67C') + line(d, 30, '#6CC497');
  // Later parts cover earlier ones. The trunk, from x -27 to 27, hides the inner ends of the arms,
  // and the honey-coloured centre hides where the five petals meet, 72 degrees apart. Inside this
  // drawing y runs downwards, so the trunk rises from 2 to -190.
  return at(
    x,
    y,
    [
      oval(14, 0, 74, 10, '#8A4A24', 'opacity=".24"'),
      arm('M4-58H-52V-108'),
      arm('M0-84H54V-138'),
      rect(-27, -190, 54, 192, 27, green),
      line('M-10-170V-10M10-170V-10', 4, '#3E8F69', 'opacity=".35"'),
      scatter(12, 44, 160, (px, py) => line(`M${px - 22} ${py - 176}l-5-5m5 5l6-4`, 2.5, '#F2FFE8', 'opacity=".8"')),
      [0, 72, 144, 216, 288].map((turn) => put(0, -192, oval(0, -11, 8, 12, soft(flower)), turn)).join(''),
      oval(0, -192, 6, 6, COLOURS.honey),
    ].join(''),
    0,
    size,
  );
};

/** A distant caravan that walks to the left. */
const caravan = (x: number, y: number, count: number, colour: string) =>
  Array.from({ length: count }, (_, i) =>
    at(
      x + i * 66,
      y - i * 7,
      `${path('M-24-20c2-12 10-14 16-8 4-14 16-14 20 0 8 0 12 6 12 14l-6 8h-36z', colour)}${line('M-20-20Q-34-22-34-42M-34-42h-8', 7, colour)}${line(`M-14-12L${-18 + (i % 2) * 6} 6M-8-12L-6 6M12-12L${10 + (i % 2) * 6} 6M18-12L22 6`, 4, colour)}`,
      0,
      0.8,
    ),
  ).join('');

/** Dunes under a white sun. They reach up to y 180. Below -70, the sand is level. */
export const desert = ({ light = 'noon', colour = '#F6B768' }: SceneLook = {}, ...things: string[]): Art => {
  const { height } = ROOM;
  const [, low] = skyOf[light];
  // Mixing in the second sky colour ties the farthest ridge to the chosen light. Its shade and the
  // caravan take the same colour in.
  const far = mix(colour, low, 0.45);
  // The edge must start at x 0 and end at x 1800, because the path is then closed straight down to
  // the lower edge of the room. The shadow path has to close itself.
  const crest = (d: string, fill: string, shade: string, shadow: string) =>
    path(`${d}V${height}H0z`, down(lighter(fill, 0.28), fill)) + path(shadow, shade, 'opacity=".45"');
  // Paths here count in screen units from the top left, so 400 means y 100 in the room. The
  // caravan follows its ridge: its figures stand at x 500, 566 and 632, y 388, 395 and 402,
  // stepping down with the slope. The next crests come later and cover the foot of the one behind.
  return scene(
    light,
    skyAbove(light, 420),
    isDark(light)
      ? ''
      : oval(1390, 170, 330, 330, glow('#FFFFFFE0', '#FFF6D077', '#FFF6D000')) + oval(1390, 170, 62, 62, '#FFFDF0'),
    cloudAt(-700, 210, 0.6),
    crest(
      'M0 400C180 330 330 330 470 386S800 420 960 352 1300 330 1460 380 1700 400 1800 360',
      far,
      mix(darker(colour), low, 0.4),
      'M960 352C1010 400 1060 470 1230 560H620C860 500 920 420 960 352zM300 337C340 390 400 460 480 560H60C200 470 280 390 300 337z',
    ),
    caravan(-400, 112, 3, mix(darker(colour, 0.7), low, 0.25)),
    crest(
      'M0 470C220 470 360 410 560 430S860 530 1080 500 1420 400 1800 470',
      mix(colour, '#FFFFFF', 0.08),
      darker(colour, 0.3),
      'M1430 425C1480 470 1560 540 1800 560V900H1000C1240 700 1380 560 1430 425z',
    ),
    crest(
      'M0 540C260 500 480 560 760 570S1300 520 1800 560',
      darker(colour, 0.06),
      darker(colour, 0.3),
      'M0 540C180 514 330 526 480 546 330 590 160 640 0 650z',
    ),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      line(
        `M${(i * 310) % 1500} ${600 + i * 26}c70-16 130-16 200 0s130 16 200 0`,
        5,
        i % 2 ? '#fff' : darker(colour, 0.4),
        `opacity="${i % 2 ? 0.35 : 0.16}"`,
      ),
    ),
    ...things,
  );
};
