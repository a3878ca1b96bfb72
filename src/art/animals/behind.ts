// Our cat from behind, in its square of 420 units. It looks at the same thing as the player.

import { darker, down, glow, line, oval, path, put } from '../paint.ts';
import { arm, body, type CatCoat, COATS, type Coat, earLeft, earRight } from './cat.ts';

const HEAD = 'M210 62c78 0 126 44 126 104 0 62-54 98-126 98S84 228 84 166C84 106 132 62 210 62z';

/** The tail, for levels that move it. It is attached to the body at 300, 372. */
export const tailBehind = (name: CatCoat = 'ginger') => {
  const { fur, paws }: Coat = COATS[name];
  return line('M300 372C360 380 386 330 366 286', 33, fur[1]) + line('M368 298C366 288 364 276 368 264', 31, paws[0]);
};

/** The cat without its tail. */
const back = (coat: Coat) => {
  const [light, deep] = coat.fur;
  return [
    body({ ...coat, belly: ['#FFFFFF1A', '#FFFFFF10', '#FFFFFF00'], feet: [deep, darker(deep, 0.25)] }),
    // The backs of the ears.
    ...[earLeft, earRight].map((ear) => ear(coat).replace(/fill="[^"]*"\s*\/>$/, `fill="${deep}" opacity=".5"/>`)),
    path(HEAD, down(light, deep)),
    oval(160, 104, 92, 52, glow('#FFFFFF55', '#FFFFFF00')),
    coat.stripe
      ? path(
          'M201 62h18l-3 92c-1 9-11 9-12 0zM164 68l18-4 4 66c0 8-9 9-12 2zM256 68l-18-4-4 66c0 8 9 9 12 2zM88 176l40 6c7 2 7 10 0 11l-34 5zM332 176l-40 6c-7 2-7 10 0 11l34 5z',
          coat.stripe,
          'opacity=".9"',
        )
      : '',
    oval(210, 262, 70, 14, glow('#9C4F1C55', '#9C4F1C00')),
  ].join('');
};

export const catBehindUs = (name: CatCoat = 'ginger') =>
  oval(212, 392, 112, 13, '#6B3F2A', 'opacity=".18"') + back(COATS[name]);

/** The cat lying flat on its belly with all legs spread, seen from above. It is 410 high; its centre is at 210, 245. */
export function catFaceDown(name: CatCoat = 'ginger'): string {
  const coat: Coat = COATS[name];
  const limb = (x: number, y: number, turn: number) => put(x, y, put(-170, -316, arm(170, coat)), turn, 1.4);
  return [
    line('M210 370C216 410 260 420 292 396', 30, coat.fur[1]) +
      line('M282 402C292 400 298 394 304 386', 29, coat.paws[0]),
    limb(150, 292, -92),
    limb(270, 292, 92),
    limb(158, 358, -42),
    limb(262, 358, 42),
    back({ ...coat, feet: [coat.fur[1], coat.fur[1]] }),
  ].join('');
}
