// Animals, all with our cat's eyes. Those that sit are drawn in its square of 420 and placed by their feet:
//
//   room({ ... }, at(-300, -210, sitting(dog({ mood: 'happy' }), 280)))
//   牛: figure(cow(), 300)                   a picture of its own
//
// Fish, crab, crayfish, paws and hoofs lie around their own middles; `layer` of `people.ts` makes pictures of them.

import { type Art, svg } from './define.ts';

export * from './animals/behind.ts';
export * from './animals/cat.ts';
export * from './animals/curled.ts';
export * from './animals/faces.ts';
export * from './animals/friends.ts';
export * from './animals/paws.ts';
export * from './animals/places.ts';
export * from './animals/water.ts';

/** Something drawn in the square of 420 as a picture so wide; parts that move are made of the same square. */
export const figure = (body: string, size = 420): Art =>
  svg(size, size, size === 420 ? body : `<g transform="scale(${size / 420})">${body}</g>`);
