// Places to work, to learn and to be outside, one call each.

import { room, type SceneLook, street } from '../cameras.ts';
import { boxAt, clockAt, pendantAt } from '../decor.ts';
import type { Art } from '../define.ts';
import { blackboardAt, hungAt, parasolAt, pegboardAt, tyresAt, worktopAt } from '../fittings.ts';
import { bookcaseAt, drawersAt, shelfAt } from '../furniture.ts';
import { isDark, lamplight, scene, shining } from '../light.ts';
import { bushAt, fenceAt, treeAt } from '../outdoors.ts';
import {
  COLOURS,
  darker,
  down,
  glow,
  lighter,
  line,
  mix,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../paint.ts';
import { at, ROOM, rowAt, standsAt, thing } from '../places.ts';
import { skyAbove, skyOf } from '../sky.ts';
import { surface } from '../surfaces.ts';
import { jar } from '../things.ts';
import { hammer, pliers, screwdriver, spanner } from '../tools/workshop.ts';
import { windowAt } from '../windows.ts';

/** A bench from -90 down to -340 under a board with tools; the board is free from -280 to 280 and 20 to 260. */
export const workshop = ({ light = 'sunset', colour = COLOURS.wood }: SceneLook = {}, ...things: string[]): Art =>
  room(
    { light, wall: ['#DDEBE6', '#BBD6CE'], pattern: 'planks', ink: ['#FFFFFF', 0.5], horizon: -90 },
    pegboardAt(0, 140, 1000, 250),
    hungAt(-390, 236, 190, [hammer(), spanner()]),
    hungAt(390, 236, 190, [pliers(), screwdriver()]),
    windowAt(-700, 190, null, undefined, { width: 190, height: 190 }),
    pendantAt(0, 330, COLOURS.coral, 150),
    worktopAt(-90, -340, 'wood', darker(colour, 0.16), '#EDB985'),
    at(
      -540,
      -130,
      shadowed(
        `${rect(-70, -30, 140, 46, 12, soft('#6A7F94'))}${rect(-64, -86, 50, 70, 12, soft(COLOURS.blue))}${rect(16, -86, 50, 70, 12, soft(COLOURS.blue))}${line('M66-50H104M104-74v48', 10, '#A9B6C4')}`,
      ),
    ),
    rowAt(530, -130, 210, [jar('#B9C4CF', 60, 74), jar(COLOURS.honey, 60, 74), jar('#C98A5E', 60, 74)]),
    ...things,
  );

/** A half-open shutter, tyres on the left, a chest of tools on the right; what is repaired stands on the floor from -200. */
export const garage = ({ light = 'noon', colour = COLOURS.sky }: SceneLook = {}, ...things: string[]): Art => {
  const slats = Array.from({ length: 5 }, (_, i) =>
    rect(-330, -420 + i * 46, 660, 44, 6, soft(i % 2 ? lighter(colour, 0.1) : lighter(colour, 0.3))),
  );
  return room(
    {
      light,
      wall: ['#F3EEF0', '#D9D6E0'],
      pattern: 'bricks',
      ink: ['#FFFFFF', 0.8],
      horizon: -170,
      floor: ['#C9C4D0', '#A8A2B5'],
      ground: 'plain',
      skirting: '#FFC457',
    },
    windowAt(0, 40, null, undefined, { width: 640, height: 400, frame: '#C9C4D0', open: true }),
    at(0, 0, shadowed(slats.join(''))),
    tyresAt(-560, -220, 4),
    shelfAt(-530, 150, 230, COLOURS.stone),
    rowAt(-530, 150, 210, ['oil-drum', 'wrench', 'battery'], 78),
    drawersAt(540, -215, 220, 250, 4, 1, COLOURS.coral),
    standsAt('toolbox', 540, 50, 120),
    thing('construction', 540, 230, 100),
    at(
      0,
      -345,
      rect(-420, -6, 840, 12, 6, '#FFC457', 'opacity=".7"') +
        rect(-420, -6, 12, 150, 6, '#FFC457', 'opacity=".7"') +
        rect(408, -6, 12, 150, 6, '#FFC457', 'opacity=".7"'),
    ),
    ...things,
  );
};

/** Tiles, brushes and hoses around a stage for anything with wheels: it stands on the wet floor from -190 down. */
export const carWash = ({ light = 'noon', colour = COLOURS.sky }: SceneLook = {}, ...things: string[]): Art => {
  const brush = (x: number, hue: string) =>
    at(
      x,
      -200,
      `${oval(0, 0, 100, 14, '#3F6E8A', 'opacity=".25"')}${rect(-9, -560, 18, 560, 6, '#AEBBC8')}${shadowed(
        Array.from({ length: 11 }, (_, i) =>
          rect(-78 + (i % 2) * 8, -444 + i * 38, 156 - (i % 2) * 16, 44, 20, soft(i % 2 ? lighter(hue, 0.2) : hue)),
        ).join(''),
      )}`,
    );
  const bubbles = scatter(26, 1500, 210, (x, y, i) => {
    const r = 8 + ((i * 5) % 6) * 5;
    return (
      oval(x, y, r, r, '#fff', 'opacity=".4"') +
      oval(x, y, r, r, 'none', 'stroke="#fff" stroke-width="3" opacity=".8"') +
      oval(x - r * 0.3, y - r * 0.35, r * 0.24, r * 0.18, '#fff')
    );
  });
  return room(
    {
      light,
      wall: colour,
      pattern: 'squares',
      ink: ['#FFFFFF', 0.6],
      horizon: -150,
      floor: ['#B9CBDA', '#8FA8BD'],
      ground: 'tiles',
      skirting: '#FFC457',
    },
    at(
      0,
      375,
      `${shadowed(rect(-470, -40, 940, 120, 30, soft(COLOURS.blue)))}${[-300, -100, 100, 300].map((x) => `${rect(x - 16, 76, 32, 22, 6, '#AEBBC8')}${path(`M${x - 12} 98h24l34 150h-92z`, down('#FFFFFF88', '#FFFFFF00'))}`).join('')}`,
    ),
    put(150, 120, bubbles),
    brush(-560, COLOURS.coral),
    brush(560, COLOURS.honey),
    at(
      0,
      -300,
      oval(0, 0, 470, 56, down('#E4F3FB', '#B4D2E6'), 'opacity=".6"') +
        oval(-130, -12, 190, 11, '#fff', 'opacity=".6"'),
    ),
    ...things,
  );
};

/** A blackboard (620 x 270 around 0, 130), and a desk before the viewer from -150 down to -345. */
export const classroom = ({ light = 'morning', colour = COLOURS.honey }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'plain',
      wainscot: { look: 'planks', height: 120, colours: ['#FFF6E6', '#F3DDBD'] },
      horizon: -130,
    },
    windowAt(-530, 150, null, undefined, { width: 230, height: 230 }),
    blackboardAt(0, 140, 620, 260),
    clockAt(450, 260, 46),
    bookcaseAt(560, -135, 200, 300, 2),
    standsAt('globe-showing-asia-australia', 560, 166, 84),
    worktopAt(-170, -345, 'wood', '#F7C793', '#F6C996', false),
    standsAt('red-apple', 470, -210, 66),
    standsAt('books', -520, -210, 120),
    ...things,
  );

/** A corner with a wall, a lamp and boxes, where cats live; the pavement reaches down to -150, the road below is free. */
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
    standsAt('wastebasket', 330, -100, 96),
    isDark(light) ? shining(lamplight(230, 330, 200, 190)) : '',
    thing('potted-plant', -560, -62, 90),
    at(
      -250,
      -250,
      oval(0, 0, 230, 42, down('#B9D6EA', '#8FB2D0'), 'opacity=".75"') + oval(-50, -8, 90, 9, '#fff', 'opacity=".5"'),
    ),
    ...things,
  );

/** Water from 50 down to -280 between hedges and pale stones; what floats has 900 units above, 1400 below. */
export const pool = ({ light = 'noon', colour = '#7FD3F2' }: SceneLook = {}, ...things: string[]): Art => {
  const { width, height } = ROOM;
  const basin = (grow: number) =>
    `M${250 - grow} ${430 - grow * 0.6}H${1550 + grow}L${1790 + grow * 1.6} ${790 + grow}H${10 - grow * 1.6}z`;
  return scene(
    light,
    skyAbove(light, 320),
    bushAt(-640, 150, 1.5),
    bushAt(-330, 150, 1.1, '#8ED79A'),
    bushAt(20, 150, 1.4),
    bushAt(380, 150, 1.2, '#8ED79A'),
    bushAt(700, 150, 1.6),
    rect(0, 340, width, height, 0, down('#FBEAD3', '#EFD2B0')),
    ...Array.from({ length: 16 }, (_, i) =>
      line(`M${i * 130 - 60} 340L${i * 190 - 520} ${height}`, 3, '#B98B60', 'opacity=".2"'),
    ),
    rect(0, 340, width, 18, 0, down('#2F5A3A44', '#2F5A3A00')),
    shadowed(path(basin(26), soft('#FFFFFF'), 'stroke="#fff" stroke-width="26" stroke-linejoin="round"')),
    `<clipPath id="pool"><path d="${basin(0)}"/></clipPath><g clip-path="url(#pool)">${put(0, 420, surface('water', width, 400, colour))}${rect(0, 430, width, 26, 0, '#FFFFFF', 'opacity=".55"')}${repeatTiles(width)}${rect(0, 452, width, 60, 0, down('#2F7FA855', '#2F7FA800'))}</g>`,
    parasolAt(520, 112, COLOURS.coral, 0.72),
    at(
      -560,
      66,
      `${line('M-30 70V-40q0-34 26-34t26 34V70M30 70V-40', 10, '#DCE5EC')}${line('M-30 0h52M-30 34h52', 8, '#C9D6DF')}`,
    ),
    thing('ring-buoy', -330, 120, 84),
    ...things,
  );
};

const repeatTiles = (width: number) =>
  Array.from({ length: Math.ceil(width / 40) }, (_, i) =>
    rect(i * 40 + 2, 432, 36, 22, 4, i % 2 ? '#5FB8E0' : '#9FDDF3', 'opacity=".8"'),
  ).join('');

/** A lawn from 0 down, a fence, beds and a tree around it. */
export const garden = ({ light = 'noon', colour = COLOURS.leaf }: SceneLook = {}, ...things: string[]): Art => {
  const { width, height } = ROOM;
  const bed = (x: number, y: number, flowers: string[]) =>
    at(
      x,
      y,
      shadowed(rect(-160, -34, 320, 56, 28, soft('#A9714A'))) + rect(-146, -26, 292, 16, 8, '#6B3F2A', 'opacity=".25"'),
    ) + rowAt(x, y + 12, 290, flowers, 84);
  const stones = [
    [0, -60, 60],
    [-40, -120, 76],
    [24, -190, 92],
    [-34, -276, 112],
  ].map(([x, y, size]) =>
    at(
      x!,
      y!,
      oval(0, 6, size!, size! * 0.32, '#2F5A3A', 'opacity=".2"') + oval(0, 0, size!, size! * 0.32, round('#EDE3D6')),
    ),
  );
  return scene(
    light,
    skyAbove(light, 520),
    oval(300, 520, 460, 170, mix(lighter(colour, 0.3), skyOf[light][1], 0.4)),
    oval(1400, 520, 560, 210, mix(lighter(colour, 0.3), skyOf[light][1], 0.3)),
    treeAt(-520, 0, 1.15, colour, COLOURS.coral),
    bushAt(360, 6, 1),
    bushAt(620, 6, 1.3, '#8ED79A'),
    fenceAt(-6, '#FFF6E6', 130),
    put(0, 500, surface('grass', width, height - 500, colour)),
    rect(0, 500, width, 26, 0, down('#2F5A3A44', '#2F5A3A00')),
    ...stones,
    bed(-440, -70, ['tulip', 'sunflower', 'hibiscus', 'tulip']),
    bed(440, -70, ['rose', 'tulip', 'sunflower', 'hyacinth']),
    standsAt('bucket', 230, -120, 82),
    ...things,
  );
};
