// Our cat curled up in something round, seen from above. It is about 250 wide and drawn around its centre. The head is
// separate.

import { ball, darker, glow, line, oval, path, put } from '../paint.ts';
import { type CatCoat, COATS, type Coat, catHead } from './cat.ts';
import type { AnimalMood } from './faces.ts';

const R = 126;

/** Centre, turn and scale of the head. */
const HEAD = { x: -48, y: 18, turn: 14, size: 0.56 };

export function curledBody(name: CatCoat = 'ginger'): string {
  const coat: Coat = COATS[name];
  const [light, deep] = coat.fur;
  const stripes = [-70, -42, -14, 14, 42, 70, 98].map((turn) =>
    put(0, 0, path(`M-8 ${-R}h16l-5 40c-1 7-5 7-6 0z`, coat.stripe, 'opacity=".85"'), -turn),
  );
  return [
    oval(0, 0, R, R, ball(light, light, deep)),
    coat.stripe
      ? `<clipPath id="curled">${oval(0, 0, R, R, '#fff')}</clipPath><g clip-path="url(#curled)">${stripes.join('')}</g>`
      : '',
    oval(-30, -52, 62, 34, glow('#FFFFFF66', '#FFFFFF00')),
    // Hip and thigh.
    oval(56, 40, 62, 54, glow('#9C4F1C00', '#9C4F1C00', '#9C4F1C55')),
    oval(54, 36, 58, 50, deep),
    oval(50, 30, 50, 42, light, 'opacity=".75"'),
    // The tail, curled around to the nose.
    line(`M104 66C80 120 10 134-46 106`, 44, darker(deep, 0.1)),
    line(`M104 62C80 116 10 130-46 102`, 38, deep),
    line('M-22 110C-32 108-42 104-52 98', 38, coat.paws[0]),
    coat.stripe ? line('M74 92l16 22M44 106l8 26', 9, coat.stripe, 'opacity=".8"') : '',
  ].join('');
}

/** The head of the curled cat, with the same origin as the body. */
export const curledHead = (mood: AnimalMood = 'asleep', coat: CatCoat = 'ginger') =>
  oval(HEAD.x + 6, HEAD.y + 14, 76, 62, glow('#9C4F1C77', '#9C4F1C55', '#9C4F1C00')) +
  put(HEAD.x, HEAD.y, put(-210, -163, catHead({ coat, mood })), HEAD.turn, HEAD.size);
