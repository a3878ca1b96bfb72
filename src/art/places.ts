// Positions in a room are the same as in the game: measured from the centre of the screen, y upwards.

import { type Art, iconBody, standingIcon } from './define.ts';
import { inside, put, shadowed } from './paint.ts';

/**
 * Size of full-screen pictures. Nearly all phones and tablets show less. In larger windows, mirror images continue the
 * picture.
 */
export const ROOM = { width: 1800, height: 1000 };

/** Draws `body` at this position. `body` has its own origin there, with y downwards. */
export const at = (x: number, y: number, body: string, turn = 0, size = 1) =>
  put(x + ROOM.width / 2, ROOM.height / 2 - y, body, turn, size);

/** An object in a room, positioned by its centre. `size` is the size of an icon, or the scale of a drawing. */
export const thing = (what: string | Art, x: number, y: number, size = 1, turn = 0, shadow?: 'lift' | 'rest') =>
  at(
    x,
    y,
    shadowed(typeof what === 'string' ? iconBody(what, 0, 0, size, turn) : inside(what, 0, 0, size, turn), shadow),
  );

/** Like `thing`, but positioned by the middle of its base. */
export const standsAt = (what: string | Art, x: number, y: number, size = 1) =>
  at(
    x,
    y,
    shadowed(
      typeof what === 'string'
        ? standingIcon(what, 0, 0, size)
        : inside(what, 0, what.kind === 'svg' ? (-what.height / 2) * size : 0, size),
      'lift',
    ),
  );

/** Objects side by side at the same height, spread evenly over `width`. `size` applies only to icons. */
export const rowAt = (x: number, y: number, width: number, things: (string | Art)[], size = 80) =>
  things
    .map((what, i) =>
      standsAt(what, x + ((i + 0.5) / things.length - 0.5) * width, y, typeof what === 'string' ? size : 1),
    )
    .join('');
