// Animals. They all have the eyes of our cat. The sitting ones are drawn like the cat, in a square of 420 units, and
// are positioned by their feet:
//
//   In a room:      room({ ... }, at(-300, -210, sitting(dog({ mood: 'happy' }), 280)))
//   As a picture:   牛: figure(cow(), 300)
//
// Fish, crab, crayfish, paws and hoofs are drawn around their centres. `layer` in `people.ts` turns them into pictures.

import { type Art, svg } from './define.ts';

export * from './animals/behind.ts';
export * from './animals/cat.ts';
export * from './animals/curled.ts';
export * from './animals/faces.ts';
export * from './animals/friends.ts';
export * from './animals/paws.ts';
export * from './animals/places.ts';
export * from './animals/water.ts';

/**
 * Turns a drawing in the square of 420 units into a picture of this size. Draw moving parts in the same square, so that
 * they fit.
 */
export const figure = (body: string, size = 420): Art =>
  svg(size, size, size === 420 ? body : `<g transform="scale(${size / 420})">${body}</g>`);
