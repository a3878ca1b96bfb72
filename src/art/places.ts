// Places in a room are given as in the game: from the middle of the screen, y upwards.

import { type Art, iconBody, standingIcon } from './define.ts';
import { inside, put, shadowed } from './paint.ts';

/** As much as nearly every phone and tablet sees. In other windows its mirror image goes on. */
export const ROOM = { width: 1800, height: 1000 };

/** Stands at a place of the game; what is drawn has its own origin there, y downwards. */
export const at = (x: number, y: number, body: string, turn = 0, size = 1) =>
  put(x + ROOM.width / 2, ROOM.height / 2 - y, body, turn, size);

/** Something that stands about: an icon of that size, or a drawing of ours (there the size is a factor). */
export const thing = (what: string | Art, x: number, y: number, size = 1, turn = 0, shadow?: 'lift' | 'rest') =>
  at(
    x,
    y,
    shadowed(typeof what === 'string' ? iconBody(what, 0, 0, size, turn) : inside(what, 0, 0, size, turn), shadow),
  );

/** The same, standing: its place is the middle of its foot. */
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

/** Things side by side on one height, evenly spread over a width: icons of that size, drawings as they are. */
export const rowAt = (x: number, y: number, width: number, things: (string | Art)[], size = 80) =>
  things
    .map((what, i) =>
      standsAt(what, x + ((i + 0.5) / things.length - 0.5) * width, y, typeof what === 'string' ? size : 1),
    )
    .join('');
