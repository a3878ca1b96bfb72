// The view from the lighthouse, in the rain and in sunshine, and the cat outside.

import { catHead } from '../../art/animals.ts';
import { type Art, svg } from '../../art/define.ts';
import { COLOURS, cut, down, glow, line, oval, path, put, rect, scatter, soft } from '../../art/rooms.ts';
import { WINDOW } from './places.ts';

const { width, height } = WINDOW;
const SEA = 246;

/** Creates a picture that is cut off at the window. */
const view = (...things: string[]) =>
  svg(width, height, cut(`M0 0H${width}V${height}H0z`, things.join('')), { density: 0.85 });

const cloud = (x: number, y: number, size: number, light: string, deep: string) =>
  put(
    x,
    y,
    path('M-84 30a34 34 0 0 1 2-68 50 50 0 0 1 92-22 46 46 0 0 1 72 38 27 27 0 0 1 0 52z', down(light, deep)),
    0,
    size,
  );

const waves = (colour: string, opacity: number) =>
  scatter(34, width, height - SEA - 20, (x, y, i) =>
    line(`M${x - 18} ${SEA + 12 + y}q9-7 18 0t18 0`, 3, colour, `opacity="${opacity + (i % 3) * 0.1}"`),
  );

/** The railing of the gallery around the tower. */
const railing = (colour: string) =>
  Array.from({ length: 9 }, (_, i) => rect(18 + i * 72, 330, 10, 110, 3, soft(colour))).join('') +
  rect(-10, 318, width + 20, 16, 8, soft(colour)) +
  rect(-10, 321, width + 20, 4, 2, '#fff', 'opacity=".45"');

const RAINBOW = ['#FF8F80', '#FFC26B', '#FFE98A', '#9BE3A4', '#86CFF5', '#BFA3EC'];

export const grey = view(
  rect(0, 0, width, SEA + 10, 0, down('#7F93A6', '#C3D0D9')),
  cloud(110, 62, 1.3, '#A9B8C5', '#8497A8'),
  cloud(470, 48, 1.5, '#9FB0BE', '#7C90A2'),
  cloud(300, 110, 1, '#BAC8D2', '#97A9B7'),
  rect(0, SEA, width, height - SEA, 0, down('#8BA5B1', '#577785')),
  waves('#DDE8EC', 0.3),
  railing('#B98A86'),
);

export const bright = view(
  rect(0, 0, width, SEA + 10, 0, down('#6CC4F5', '#E3F7FF')),
  oval(500, 84, 150, 150, glow('#FFF6C0', '#FFF0A899', '#FFF0A800')),
  oval(500, 84, 42, 42, soft('#FFD95C')),
  RAINBOW.map((colour, i) =>
    line(
      `M${34 + i * 11} 262C${60 + i * 11} ${-20 + i * 13} ${420 - i * 11} ${-20 + i * 13} ${446 - i * 11} 262`,
      12,
      colour,
      'opacity=".62"',
    ),
  ).join(''),
  cloud(96, 74, 0.8, '#FFFFFF', '#E4F3FB'),
  cloud(380, 176, 0.6, '#FFFFFF', '#E4F3FB'),
  path('M26 250C60 214 128 206 170 250z', down('#8FD79A', '#63B882')),
  rect(0, SEA, width, height - SEA, 0, down('#4FC3DE', '#2A8FC0')),
  waves('#FFFFFF', 0.4),
  railing('#FF8474'),
);

export const boat = svg(
  120,
  104,
  [
    line('M58 70V8', 5, '#8A5A3C'),
    path('M54 14C30 26 16 46 14 64H54z', soft('#FFFFFF')),
    path('M64 8C88 24 100 46 100 64H64z', soft(COLOURS.coral)),
    path('M6 70H114C110 88 96 98 82 98H36C20 98 10 86 6 70z', soft('#3F7FB0')),
    rect(6, 70, 108, 8, 3, '#FFF3DC'),
    put(60, 88, path('M-12 0C-6-7 6-7 11 0L18-5V5L11 0C6 7-6 7-12 0z', '#FFD36B')),
  ].join(''),
);

/** A picture for the wall: the lighthouse, with the ears of a cat. */
export const tower = svg(
  176,
  206,
  [
    rect(0, 0, 176, 206, 12, soft('#C98F4A')),
    cut(
      'M13 13H163V193H13z',
      [
        rect(13, 13, 150, 180, 0, down('#8FD6F8', '#E6F7FF')),
        path('M88 62L0 30V96zM88 62L176 30V96z', '#FFF3B0', 'opacity=".75"'),
        rect(13, 158, 150, 40, 0, down('#4FC3DE', '#2A8FC0')),
        path('M34 170C50 148 126 148 144 170z', soft('#7CC98A')),
        cut(
          'M72 76H104L112 158H64z',
          rect(60, 70, 60, 90, 0, '#FFF8EE') + [76, 108, 140].map((y) => rect(60, y, 60, 16, 0, '#F2695C')).join(''),
        ),
        path('M80 160v-12a8 8 0 0 1 16 0v12z', '#8A5A3C'),
        rect(74, 50, 28, 24, 3, '#FFE27A'),
        rect(66, 72, 44, 7, 3, soft('#7A4526')),
        path('M70 52L68 28L82 38H94L108 28L106 52z', soft('#F2695C')),
        oval(82, 62, 2.5, 3.5, '#7A4526') + oval(94, 62, 2.5, 3.5, '#7A4526'),
        line('M22 178q8-6 16 0t16 0M112 182q8-6 16 0t16 0', 3, '#fff', 'opacity=".6"'),
      ].join(''),
    ),
    line('M12 8H150', 4, '#fff', 'opacity=".35"'),
  ].join(''),
  { shadow: 'lift', density: 1 },
);

// ---- the cat

const HAT = [
  path('M96 128C78 112 96 62 150 44C190 32 232 32 270 44C324 62 342 112 324 128z', down('#FFE07A', '#F5AE2B')),
  path('M62 142C120 104 300 104 358 142C350 166 300 150 210 150S70 166 62 142z', down('#FFD257', '#E0931C')),
  line('M130 78C160 58 200 52 232 54', 9, '#fff', 'opacity=".55"'),
].join('');

/** The upper half of the cat in a raincoat. The rest is below the sill. */
export const waiting = svg(
  220,
  200,
  cut(
    'M0 0H220V200H0z',
    put(
      110,
      104,
      put(
        -210,
        -166,
        path('M92 400C92 300 130 240 210 240S328 300 328 400z', down('#FFD257', '#E9A024')) +
          line('M210 262V400', 7, '#C97F12') +
          oval(210, 300, 9, 9, '#FFF3DC') +
          catHead({ mood: 'sad' }) +
          HAT,
      ),
      0,
      0.62,
    ),
  ),
);

const flatPaw = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    oval(0, 0, 44, 42, down('#FFE3C2', '#F8C48C')) +
      path('M0-8C16-8 26 6 22 18C18 26 10 22 0 22S-18 26-22 18C-26 6-16-8 0-8z', '#FF9C8A') +
      [-27, -10, 10, 27].map((way) => oval(way, -20 + Math.abs(way) * 0.5, 8, 10, '#FF9C8A')).join(''),
    turn,
  );

/** The cat with its face pressed flat against the pane. Its coat ends behind the flower box. */
export const squashed: Art = svg(
  250,
  310,
  [
    oval(125, 140, 122, 92, glow('#FFFFFF99', '#FFFFFF55', '#FFFFFF00')),
    path('M36 310C36 178 76 140 125 140S214 178 214 310z', down('#FFD257', '#E9A024')) +
      line('M125 176V310', 5, '#C97F12'),
    put(
      125,
      104,
      `<g transform="scale(.78 .66)">${put(-210, -166, catHead({ mood: 'happy', without: ['mouth'] }) + HAT)}</g>`,
    ),
    // The nose and the cheeks.
    oval(96, 144, 40, 27, down('#FFF6E8', '#FFE2C0')),
    oval(154, 144, 40, 27, down('#FFF6E8', '#FFE2C0')),
    path('M100 126C100 112 150 112 150 126C150 140 136 146 125 146S100 140 100 126z', down('#FF9C8F', '#FF7466')),
    oval(125, 163, 17, 12, '#B8433A') + oval(125, 168, 11, 7, '#FF9C92'),
    flatPaw(44, 192, 14),
    flatPaw(206, 192, -14),
  ].join(''),
);

/** The light of the sun on the floor: two panes with a shadow between them. */
export const patches = svg(
  900,
  150,
  [-1, 1]
    .map((side) => {
      const [near, far] = [side * 14, side * 300];
      return path(
        `M${450 + near} 6H${450 + far}L${450 + far * 1.42 - 60} 144H${450 + near * 1.42 - 60}z`,
        down('#FFF0B0', '#FFE08A00'),
      );
    })
    .join(''),
  { density: 0.4 },
);

/** Sunlight that fills the room. */
export const sunlight = svg(1500, 900, oval(750, 450, 750, 450, glow('#FFF6DA99', '#FFF3D066', '#FFEFC600')), {
  density: 0.1,
});
