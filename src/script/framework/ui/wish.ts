// Remembers a tap on a button whose target is still loading, and carries it out later if the player is still waiting.

import { type Node, world } from '../../../engine';

/** Number of the last call of `wish`. Each call cancels all earlier calls. */
let last = 0;

/**
 * Returns a callback for the end of the load. The callback calls `run` if all of these are true:
 * - The load has succeeded.
 * - Nothing covers the button.
 * - `wish` was not called again meanwhile.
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
