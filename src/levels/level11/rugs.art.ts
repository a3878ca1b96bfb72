// A rug in the shape of a bear, in a box of 720 × 600 units.

import { type Art, svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import { cut, darker, line, oval, path, put, rect, shadowed, soft, surface, words } from '../../art/rooms.ts';

export const SIZE = [720, 600] as const;

const ring = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

/** The ellipses that make up the rug: body, head, ears, paws and tail. */
const ROUNDS: [x: number, y: number, rx: number, ry: number][] = [
  [360, 356, 232, 190],
  [360, 150, 146, 124],
  [252, 56, 48, 48],
  [468, 56, 48, 48],
  [128, 248, 104, 70],
  [592, 248, 104, 70],
  [150, 496, 100, 76],
  [570, 496, 100, 76],
  [360, 558, 54, 38],
];
export const OUTLINE = ROUNDS.map((round) => ring(...round)).join('');
const isOnRug = (x: number, y: number) =>
  ROUNDS.some(([left, top, rx, ry]) => Math.hypot((x - left) / rx, (y - top) / ry) < 0.9);

/** Thick foam on the whole rug. */
export const foam = () =>
  lather(...SIZE, {
    outline: ROUNDS.map(([x, y, rx, ry]) => ring(x - SIZE[0] / 2, y - SIZE[1] / 2, rx - 10, ry - 10)).join(''),
    isOn: (x, y) => isOnRug(x + SIZE[0] / 2, y + SIZE[1] / 2),
    size: 1.1,
    density: 0.4,
  });

const pads = (x: number, y: number, size: number, turn: number) =>
  put(
    x,
    y,
    [
      oval(0, 12, 26, 20, '#F7B8B0'),
      ...[
        [-30, -8],
        [-11, -24],
        [11, -24],
        [30, -8],
      ].map(([dx, dy]) => oval(dx!, dy!, 9, 11, '#F7B8B0')),
    ].join(''),
    turn,
    size,
  );

export const fur = (): Art =>
  svg(
    ...SIZE,
    shadowed(path(OUTLINE, '#E7DCCB'), 'rest') +
      cut(OUTLINE, surface('fur', ...SIZE, '#FFFCF5')) +
      cut(OUTLINE, put(0, -5, path(OUTLINE, 'none', 'stroke="#D9C9B2" stroke-width="12" opacity=".16"'))) +
      oval(252, 58, 26, 26, '#F7C9BF') +
      oval(468, 58, 26, 26, '#F7C9BF') +
      pads(104, 250, 1, -60) +
      pads(616, 250, 1, 60) +
      pads(128, 510, 1, -130) +
      pads(592, 510, 1, 130),
    { density: 0.8 },
  );

/** The lining, with a label: wash by hand only, do not lick. */
export const lining = (): Art =>
  svg(
    ...SIZE,
    shadowed(path(OUTLINE, '#D8837A'), 'rest') +
      cut(OUTLINE, surface('cloth', ...SIZE, '#FFB6A8')) +
      path(
        OUTLINE,
        'none',
        'stroke="#FFF1E6" stroke-width="7" stroke-dasharray="20 13" opacity=".55" clip-path="none"',
      ).replace(OUTLINE, ring(360, 356, 206, 164)) +
      put(
        360,
        330,
        rect(-104, -62, 208, 124, 14, '#FFF8EC') +
          rect(-94, -52, 188, 104, 9, 'none', 'stroke="#E9C4A0" stroke-width="4"') +
          words('只许手洗', 0, -12, 32) +
          words('不许舔', 0, 32, 32, '#FF6B5C'),
        -4,
      ),
    { density: 0.8 },
  );

const eye = (x: number, mood: 'sad' | 'calm' | 'glad') =>
  mood === 'glad'
    ? line(`M${x - 17} 142q17-24 34 0`, 9, '#4A3326')
    : oval(x, 138, 13, 15, '#4A3326') +
      oval(x - 4, 132, 4.5, 5, '#fff') +
      (mood === 'sad' ? line(`M${x < 360 ? x - 22 : x + 22} 116L${x < 360 ? x + 14 : x - 14} 104`, 8, '#B79F87') : '');

/** A face, drawn in the same box as the rug. */
export const face = (mood: 'sad' | 'calm' | 'glad'): Art =>
  svg(
    ...SIZE,
    [
      eye(306, mood),
      eye(414, mood),
      oval(360, 172, 24, 18, soft('#6B4A38')),
      oval(353, 165, 7, 4, '#fff', 'opacity=".7"'),
      mood === 'sad'
        ? line('M338 214q22-16 44 0', 8, '#6B4A38')
        : mood === 'calm'
          ? line('M336 202q12 12 24 0q12 12 24 0', 8, '#6B4A38')
          : path('M330 200q30 14 60 0c0 34-60 34-60 0z', darker('#FF8B7A', 0.1)),
      mood === 'sad'
        ? ''
        : oval(274, 184, 20, 12, '#FF9C8A', 'opacity=".5"') + oval(446, 184, 20, 12, '#FF9C8A', 'opacity=".5"'),
    ].join(''),
    { density: 0.8 },
  );
