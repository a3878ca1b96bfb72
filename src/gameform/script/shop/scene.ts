// Those who come into a shop, as a scene has them.

import { CUSTOMER_FACE } from '../../../art/people/places';
import { Mask, type Picture, Sprite } from '../../../engine';
import { Customer, type Face } from './customer';

const FACES: Face[] = ['glad', 'ang', 'blink'];
/** Wider and higher than any window. */
const ALL = { width: 4000, height: 1200 };

interface Place {
  /** The far edge of the counter: what is below it is hidden. */
  counter: number;
  /** Where their feet stand behind it. */
  feet: number;
  scale?: number;
}

/**
 * The customers of these names, of whom `shoppers` in `src/art` has drawn the pictures. `queue` belongs behind everything
 * else of the view, `people` to the shop's map.
 */
export function customers<Name extends string>(
  names: Name[],
  pic: (name: NoInfer<Name | `${Name}/${Face}`>) => Picture,
  { counter, feet, scale = 1.5 }: Place,
) {
  const { x, y } = CUSTOMER_FACE;
  const people = names.map((name, i) =>
    new Sprite(`person${i + 1}`, pic(name), { anchorY: 0, y: feet - counter, scale, active: false })
      .add(...FACES.map((face) => new Sprite(face, pic(`${name}/${face}`), { x, y, active: false })))
      .with(Customer),
  );
  return { people, queue: new Mask('queue', { ...ALL, anchorY: 0, y: counter }).add(...people) };
}
