// The lion's mane in all its states: tangled, combed, in foam, and curled.

import { type Art, svg } from '../../art/define.ts';
import { ball, darker, down, glow, lighter, line, oval, path, put, scatter, soft } from '../../art/rooms.ts';
import { MANE } from './places.ts';

const { width, height } = MANE;
const around = (body: string, look = {}): Art => svg(width, height, put(width / 2, height / 2, body), look);

const point = (angle: number, r: number) => {
  const turn = (angle * Math.PI) / 180;
  // The mane is slightly wider than high.
  return `${(Math.sin(turn) * r).toFixed(0)} ${(-Math.cos(turn) * r * 0.92).toFixed(0)}`;
};

interface Locks {
  count: number;
  /** The distance from the middle of the mane to the notches between the locks. */
  notch: number;
  /** Returns the distance from the middle of the mane to the tip of a lock. */
  tip: (i: number) => number;
  /** Returns the angle in degrees by which a tip is turned clockwise. */
  lean: (angle: number, i: number) => number;
}

/** Returns the outline of a mane. Each lock leads from one notch to its tip, and back to the next notch. */
function locks({ count, notch, tip, lean }: Locks) {
  const step = 360 / count;
  return Array.from({ length: count }, (_, i) => {
    const from = i * step;
    const middle = from + step / 2;
    const end = middle + lean(middle, i);
    const out = tip(i);
    return `${i ? '' : `M${point(from, notch)}`}Q${point(from + step * 0.1, (notch + out) / 2 + 16)} ${point(end, out)}Q${point(from + step * 1.02, (notch + out) / 2 + 16)} ${point(from + step, notch)}`;
  }).join('');
}

/** Returns a function that bends hair downwards on both sides of the head, by at most `most` degrees. */
const falling = (most: number) => (angle: number) => Math.sin((angle * Math.PI) / 180) * most;

const strands = (count: number, from: number, to: number, lean: (angle: number, i: number) => number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i + 0.5) * (360 / count);
    const reach = to - (i % 3) * 16;
    return `M${point(angle, from)}Q${point(angle, (from + reach) / 2)} ${point(angle + lean(angle, i), reach)}`;
  }).join('');

const rings = (colours: [string, string][], shape: Locks) =>
  colours
    .map(([light, deep], i) =>
      path(
        locks({ ...shape, notch: shape.notch - i * 44, tip: (at) => shape.tip(at + i) - i * 46 }),
        down(light, deep),
        i ? `transform="rotate(${i * 7})"` : '',
      ),
    )
    .join('');

const COMBED = falling(13);

export const combed = around(
  [
    rings(
      [
        ['#C9652A', '#8F3F1C'],
        ['#E07F35', '#A9501F'],
        ['#F09A45', '#C0652A'],
      ],
      { count: 20, notch: 208, tip: (i) => 260 + (i % 2) * 12, lean: COMBED },
    ),
    line(strands(40, 146, 238, COMBED), 5, '#7A3415', 'opacity=".28"'),
    line(strands(26, 156, 222, COMBED), 5, '#FFD08A', 'opacity=".5"'),
    oval(-90, -130, 150, 90, glow('#FFFFFF44', '#FFFFFF00')),
  ].join(''),
  { density: 0.8 },
);

/** The `lean` of hair that points in all directions. */
const WILD = (_: number, i: number) => [16, -14, 5, -20, 22, -4][i % 6]!;

export const tangled = around(
  [
    rings(
      [
        ['#8A6544', '#5F412B'],
        ['#A57C54', '#735033'],
        ['#BC9263', '#8A633F'],
      ],
      { count: 27, notch: 244, tip: (i) => 274 + ((i * 5) % 4) * 5, lean: WILD },
    ),
    Array.from({ length: 15 }, (_, i) => {
      const [x, y] = point(i * 24 + 9, 206 + (i % 3) * 24)
        .split(' ')
        .map(Number);
      return put(
        x!,
        y!,
        line(
          'M-26 4C-20-22 16-24 20-2C22 18-12 20-12 4C-12-8 8-8 8 4M-30 16q30 18 58-4',
          5,
          i % 2 ? '#4A3020' : '#DDB988',
          'opacity=".75"',
        ),
        i * 67,
      );
    }).join(''),
    line(strands(34, 156, 256, WILD), 4.5, '#4A3020', 'opacity=".35"'),
    // Burrs and leaves.
    [30, 112, 205, 290]
      .map((angle, i) => {
        const [x, y] = point(angle, 246).split(' ').map(Number);
        return i % 2
          ? put(x!, y!, path('M0-20C12-8 12 10 0 20C-12 10-12-8 0-20z', soft('#9DBB5A')), angle)
          : put(x!, y!, line('M0-13V13M-13 0H13M-9-9L9 9M9-9L-9 9', 4, '#6B7A3A') + oval(0, 0, 8, 8, '#8FA04E'));
      })
      .join(''),
  ].join(''),
  { density: 0.8 },
);

const bubbles = (count: number, r: number, size: number, fill: string) =>
  Array.from({ length: count }, (_, i) => {
    const [x, y] = point((i * 360) / count + r, r + (i % 2) * 10)
      .split(' ')
      .map(Number);
    return oval(x!, y!, size + (i % 3) * 5, size + (i % 3) * 4, fill);
  }).join('');

/** So much foam that the lion looks like a sheep. */
export const foam = around(
  [
    bubbles(20, 224, 46, ball('#FFFFFF', '#F4FAFF', '#BFDDF0')),
    bubbles(17, 178, 46, ball('#FFFFFF', '#F6FBFF', '#CBE4F4')),
    bubbles(14, 132, 42, ball('#FFFFFF', '#F8FCFF', '#D6EAF7')),
    bubbles(9, 150, 11, '#FFFFFF'),
  ].join(''),
  { density: 0.7 },
);

const curl = (x: number, y: number, size: number, turn: number, light: string, deep: string) =>
  put(
    x,
    y,
    oval(0, 0, 56, 54, ball(lighter(light, 0.35), light, deep)) +
      line('M34-14C20-40-30-38-36-4C-40 28 6 40 20 16C30-4 4-20-6-4', 9, darker(deep, 0.3), 'opacity=".45"') +
      line('M-30-22C-22-34-8-38 6-37', 8, '#FFF0C0', 'opacity=".75"'),
    turn,
    size,
  );

const WAVES = falling(8);

/** The dried mane. It is larger than ever, and each lock ends in a curl. */
export const curled = around(
  [
    Array.from({ length: 16 }, (_, i) => {
      const angle = (i + 0.5) * 22.5;
      const [x, y] = point(angle + WAVES(angle), 258)
        .split(' ')
        .map(Number);
      return curl(x!, y!, 0.98, -angle + (angle > 180 ? 120 : 0), '#F08A3A', '#A8481F');
    }).join(''),
    rings(
      [
        ['#E9772F', '#B04C1F'],
        ['#FF9A42', '#CC6428'],
        ['#FFB75C', '#E0802F'],
      ],
      { count: 16, notch: 222, tip: (i) => 262 + (i % 2) * 8, lean: WAVES },
    ),
    line(strands(32, 150, 232, WAVES), 6, '#9C401A', 'opacity=".3"'),
    line(strands(24, 160, 226, WAVES), 8, '#FFE3A0', 'opacity=".7"'),
    oval(-100, -140, 160, 84, glow('#FFFFFF77', '#FFFFFF00')),
  ].join(''),
  { density: 0.8 },
);

export const drops = around(
  scatter(50, width, height, (x, y, i) => {
    const [dx, dy] = [x - width / 2, y - height / 2];
    const r = Math.hypot(dx, dy / 0.92);
    return r < 150 || r > 240
      ? ''
      : put(
          dx,
          dy,
          path('M0-14C8-3 11 3 11 8A11 11 0 0 1-11 8C-11 3-8-3 0-14z', '#BFE6FA') + oval(-4, 6, 3, 4, '#fff'),
          0,
          0.8 + (i % 3) * 0.25,
        );
  }),
  { density: 0.7 },
);

/** A squirt of shampoo that runs down from the top of the head. */
export const shampoo = svg(
  260,
  120,
  path(
    'M30 40C40 6 90-2 130 4C180-4 226 8 232 42C236 62 218 66 214 84C210 108 190 104 188 82C178 70 164 74 160 92C156 118 134 114 132 88C122 74 104 76 98 90C92 104 76 102 74 84C58 78 26 70 30 40z',
    down('#D9F79A', '#8FCB4A'),
  ) +
    line('M60 34C76 18 104 16 128 18', 8, '#fff', 'opacity=".8"') +
    oval(196, 32, 8, 6, '#fff', 'opacity=".8"'),
  { shadow: 'lift' },
);

export const whiteHair = svg(
  54,
  130,
  line('M26 124C18 92 44 76 28 52S34 18 18 8', 8, '#FFFFFF') +
    line('M29 122C22 92 47 76 31 52S37 18 21 8', 3, '#C9D0DC'),
  { shadow: 'lift' },
);

/** The hairs that stay in the comb. */
export const combings = svg(
  70,
  120,
  [12, 34, 56, 78, 100]
    .map((y, i) => line(`M4 ${y}q18-${10 + i * 2} 30 4t28-6`, 5, i % 2 ? '#B5804F' : '#8A6039'))
    .join('') + line('M10 18C30 50 6 70 34 104', 5, '#A9703F'),
);

/** The little mane for the cat, with an opening for the face. */
export const little = svg(
  330,
  310,
  put(
    165,
    155,
    `<g transform="scale(.56 .56)"><mask id="opening" maskUnits="userSpaceOnUse" x="-300" y="-300" width="600" height="600"><rect x="-300" y="-300" width="600" height="600" fill="#fff"/><ellipse cx="0" cy="24" rx="176" ry="146" fill="#000"/></mask><g mask="url(#opening)">${rings(
      [
        ['#B5804F', '#7A4E2A'],
        ['#C9935F', '#8F6039'],
      ],
      { count: 20, notch: 236, tip: (i) => 272 + (i % 3) * 7, lean: WILD },
    )}</g></g>`,
  ),
);
