// The insides of electric devices: circuit boards and their components.

import { type Art, type Look, svg } from './define.ts';
import { darker, down, lighter, line, oval, put, rect, soft } from './paint.ts';

interface Size {
  width: number;
  height: number;
}

const GOLD = '#F5C55A';

/** Turns a drawing into a picture. The origin of the drawing becomes the centre of the picture. */
export const centred = ({ width, height }: Size, body: string, look: Look = {}): Art =>
  svg(width, height, put(width / 2, height / 2, body), { shadow: 'lift', ...look });

/** A black chip with silver pins. `x`, `y`: upper left corner. */
export const chip = (x: number, y: number, w: number, h: number) =>
  Array.from({ length: Math.floor(w / 13) }, (_, i) => rect(x + 7 + i * 13, y - 6, 5, h + 12, 2, '#D5DDE4')).join('') +
  rect(x, y, w, h, 6, down('#4A5160', '#2F3541')) +
  oval(x + 11, y + 11, 3.5, 3.5, '#fff', 'opacity=".5"');

/** A round capacitor from above. `x`, `y`: its centre. */
export const can = (x: number, y: number, r: number, colour: string) =>
  oval(x + 2, y + 4, r, r, '#1B4034', 'opacity=".4"') +
  oval(x, y, r, r, soft(colour)) +
  oval(x, y, r * 0.6, r * 0.6, lighter(colour, 0.5));

export const traces = (w: number, h: number, colour = GOLD, more = '', width = 5) =>
  line(
    [0.16, 0.34, 0.52, 0.7, 0.86]
      .map((share, i) => {
        const [y, x] = [(share - 0.5) * h, w / 2 - 14];
        return `M${-x} ${y}h${x * (0.5 + (i % 3) * 0.2)}l16 ${i % 2 ? -14 : 14}h${x * 0.5}`;
      })
      .join(''),
    width,
    colour,
    more,
  );

export const board = (size: Size, colour: string, ...things: string[]): Art => {
  const { width, height } = size;
  return centred(
    size,
    [
      rect(-width / 2, -height / 2, width, height, 14, soft(colour)),
      traces(width, height, GOLD, 'opacity=".75"'),
      ...[-1, 1].flatMap((x) => [-1, 1].map((y) => oval(x * (width / 2 - 12), y * (height / 2 - 12), 6, 6, '#E6EDF3'))),
      ...things,
    ].join(''),
    { density: width > 200 && height > 200 ? 0.9 : 1.1 },
  );
};

/** A row of golden contacts that point down. */
export const contacts = (x: number, y: number, width: number, height = 10) =>
  Array.from({ length: Math.floor(width / 8) }, (_, i) => rect(x + i * 8 + 1, y, 5, height, 1.5, GOLD)).join('');

/** A round fan without its frame. `face` is drawn on the hub. */
export const fan = (radius: number, blades: number, colour: string, hub: string, face = '') =>
  [
    oval(0, 0, radius, radius, down('#2F3550', '#444C6C')),
    Array.from({ length: blades }, (_, i) =>
      put(
        0,
        0,
        `<path d="M0${-radius * 0.2}C${radius * 0.3}${-radius * 0.34} ${radius * 0.5}${-radius * 0.7} ${radius * 0.2}${-radius * 0.93}C${-radius * 0.2}${-radius} ${-radius * 0.3}${-radius * 0.6} ${-radius * 0.16}${-radius * 0.2}z" fill="${soft(colour)}"/>`,
        (i * 360) / blades,
      ),
    ).join(''),
    oval(0, 0, radius * 0.36, radius * 0.36, darker(hub, 0.25)),
    oval(0, -radius * 0.03, radius * 0.33, radius * 0.33, soft(hub)),
    face,
  ].join('');
