// Builds the customers of a shop.

import { CUSTOMER_FACE } from '../../../art/people/places';
import { Mask, type Picture, Sprite } from '../../../engine';
import { Customer, type Face } from './customer';

const FACES: Face[] = ['glad', 'ang', 'blink'];
/** The size of the mask that hides customers behind the counter. It is larger than any window. */
const ALL = { width: 4000, height: 1200 };

interface Place {
  /** y of the counter's upper edge. Customers are hidden below it. */
  counter: number;
  /** y of the customers' feet, which are hidden behind the counter. */
  feet: number;
  scale?: number;
}

/**
 * Creates customers with these names. `shoppers` in `src/art` draws their pictures. Add `queue` behind everything else
 * in the view, and pass `people` to the shop's map.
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
