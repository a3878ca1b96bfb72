// Things with a number at the end of their name: "零食4_5" belongs anywhere into the fifth box, wherever its own place is
// there. What has no number must be brought to its place.

import { type Node, within } from '../../../engine';
import { closerThan, type Hit } from './levelPutItem';

/** The box of a thing, if it has one. */
export const boxOf = ({ name }: Node, boxes: Node): Node | undefined =>
  name.includes('_') ? boxes.children[Number.parseInt(name.slice(name.lastIndexOf('_') + 1), 10) - 1] : undefined;

export const insideItsBox =
  (boxes: () => Node, distance = 50): Hit =>
  (thing, place) => {
    const box = boxOf(thing, boxes());
    return box ? within(thing, box.inSpaceOf(thing.parent!), box) : closerThan(distance)(thing, place);
  };
