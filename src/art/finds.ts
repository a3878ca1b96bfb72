// Things from outdoors that stick to fur, carpets and hoofs: stones, straws, flowers, leaves, paw prints and a snail.
// All except the prints are positioned by their centres.

import { COLOURS, darker, lighter, line, oval, path, paw, put, round, soft } from './paint.ts';

export const stone = (x: number, y: number, r: number) =>
  oval(x, y + 4, r, r * 0.8, '#4F3323', 'opacity=".4"') +
  oval(x, y, r, r * 0.78, soft('#CFC8C4')) +
  oval(x - r * 0.3, y - r * 0.3, r * 0.28, r * 0.16, '#fff');

export const straw = (x: number, y: number, turn: number) =>
  put(x, y, line('M-34 0H34', 7, '#E9C46A') + line('M-30-2H30', 2.5, '#FFF0BE'), turn);

export const daisy = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    [0, 60, 120, 180, 240, 300].map((turn) => put(0, 0, oval(0, -13, 7, 11, '#FFFFFF'), turn)).join('') +
      oval(0, 0, 8, 8, round(COLOURS.honey)),
    12,
    size,
  );

/** `trail`: the path of its slime trail. */
export const snail = (x: number, y: number, turn = 10, size = 1, trail = '') =>
  put(
    x,
    y,
    (trail ? line(trail, 13, '#FFFFFF', 'opacity=".34"') : '') +
      path('M-34 16C-30 2 24 8 30-8C32-18 44-18 44-6C42 12 30 18 10 18H-30C-36 18-36 18-34 16z', soft('#F2C9A0')) +
      line('M38-12l4-14M44-10l10-10', 3.5, '#C9946A') +
      oval(0, -6, 22, 20, round(COLOURS.coral)) +
      line('M8-6a8 8 0 1 1-8-8 14 14 0 0 1 12 14', 4, lighter(COLOURS.coral, 0.5)) +
      oval(40, -4, 2.5, 3, '#4A2A35'),
    turn,
    size,
  );

export const leaf = (x: number, y: number, turn: number, colour: string = COLOURS.leaf, size = 1) =>
  put(
    x,
    y,
    put(3, 5, path('M-44 0C-26-28 18-28 44 0C18 28-26 28-44 0z', '#4F3323', 'opacity=".28"')) +
      path('M-44 0C-26-28 18-28 44 0C18 28-26 28-44 0z', soft(colour)) +
      line(
        'M-58 3C-40 0 0 0 34 0M-16 0l12-13M-16 0l12 13M6 0l11-10M6 0l11 10',
        3.5,
        darker(colour, 0.45),
        'opacity=".6"',
      ),
    turn,
    size,
  );

/** The prints of a cat that walked from `x`, `y` in the direction `turn`. */
export const pawPrints = (
  x: number,
  y: number,
  turn: number,
  count: number,
  colour: string,
  opacity = 0.5,
  size = 0.7,
) =>
  put(
    x,
    y,
    Array.from({ length: count }, (_, i) => put(i * 62, i % 2 ? -17 : 17, paw(colour), -90, size)).join(''),
    turn,
  ).replace('<g', `<g opacity="${opacity}"`);
