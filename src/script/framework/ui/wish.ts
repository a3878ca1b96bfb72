// A tap may ask for something that is still loading. It happens once that has come, if the player still waits for it.

import { type Node, world } from '../../../engine';

/** Only the last wish counts. */
let last = 0;

/**
 * Answers a function that has to be told whether the load went well. Then `run` is called, unless something lies over
 * the button by then or another wish has followed.
 */
export function wish(button: Node, run: () => void): (hasCome: boolean) => void {
  const own = ++last;
  return (hasCome) => {
    if (hasCome && own === last && isInReach(button)) run();
  };
}

function isInReach(button: Node): boolean {
  const { left, right, bottom, top } = button.box();
  let node = world.fingers.reach(button.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 }));
  while (node && node !== button) node = node.parent;
  return node === button;
}
