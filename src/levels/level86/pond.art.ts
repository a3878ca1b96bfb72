// Fish and leaves, seen from above, for the lake and for the fan.

import { COLOURS, darker, down, lighter, line, oval, path, put, soft } from '../../art/rooms.ts';

const COAT = '#FF8A3C';
const FIN = lighter(COAT, 0.45);

/** A fish, about 250 units long. It swims to the right, and bends a little. */
export const carp = [
  path('M-66 6C-92-26-128-30-146-16C-126-8-120 4-124 16C-128 30-140 38-148 44C-116 52-84 36-62 18z', FIN),
  path('M34-30C34-58 8-72-12-66C-8-52 4-38 16-28zM30 32C26 60-2 70-20 62C-12 50 0 38 12 30z', FIN),
  path(
    'M92 4C90-22 58-36 22-33C-18-30-50-10-78 6C-50 18-14 32 20 33C56 34 88 26 92 4z',
    down(lighter(COAT, 0.3), COAT),
  ),
  path(
    'M40-33C52-18 50 4 38 16C18 12 12-16 22-33zM-20-22C-4-8-4 12-16 24C-34 18-46 12-56 8C-44-4-34-14-20-22z',
    '#FFF8EE',
  ),
  line('M-124-20C-112-10-100-4-80 4M-128 38C-114 30-98 20-80 10M-2-58L14-34M-10 56L8 34', 3, darker(COAT, 0.2)),
  line('M84-10C98-14 104-22 106-30M84 16C98 20 104 28 106 36', 4, darker(COAT, 0.2)),
  oval(68, -16, 6, 6, '#4A2A1C'),
  oval(68, 20, 6, 6, '#4A2A1C'),
  line('M-30 3C0 0 30 0 56 3', 4, '#fff', 'opacity=".5"'),
].join('');

/** A floating leaf. The origin is its middle, and its notch points to the right. */
export function pad(r: number, colour: string): string {
  const [x, y] = [r * 0.94, r * 0.34];
  const vein = line(`M${r * 0.12} 0H${r * 0.8}`, Math.max(2.5, r * 0.035), lighter(colour, 0.45), 'opacity=".7"');
  return [
    path(`M${r * 0.14} 0L${x} ${-y}A${r} ${r} 0 1 0 ${x} ${y}z`, soft(colour)),
    ...[40, 80, 120, 160, 200, 240, 280, 320].map((turn) => put(0, 0, vein, turn)),
    oval(0, 0, r * 0.09, r * 0.09, lighter(colour, 0.6)),
  ].join('');
}

export const GREENS = [COLOURS.leaf, '#5CC38D', '#7ED6A0'] as const;
