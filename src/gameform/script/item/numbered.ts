// Items that belong in a numbered box. Their names end in "_" and the number of the box: "零食4_5" can be dropped
// anywhere into the fifth box. Items without such a number must be dropped on their own places.

import { type Node, within } from '../../../engine';
import { type Hit, nearby } from './levelPutItem';

/** Returns the box of an item: the second one for "ring_2". Undefined if the name of the item has no such number. */
export const boxOf = ({ name }: Node, boxes: Node): Node | undefined =>
  name.includes('_') ? boxes.children[Number.parseInt(name.slice(name.lastIndexOf('_') + 1), 10) - 1] : undefined;

export const insideItsBox =
  (boxes: () => Node): Hit =>
  (thing, place) => {
    const box = boxOf(thing, boxes());
    return box ? within(thing, box.inSpaceOf(thing.parent!), box) : nearby(thing, place);
  };
