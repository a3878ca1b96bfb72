// Our cats that sit about in a level: they look on, are glad of whatever finds its place, and cheer in the end.
// What a level makes its cat do comes first: only those that have nothing else to do are meant.

import { backOut, Figure, type Node, run, to, wait, world } from '../../../engine';
import { catFigure } from '../../../resources/cat/figure';
import type { Level } from './Level';

function onlookers(node: Node): Figure[] {
  if (!node.active) return [];
  if (node instanceof Figure) return node.motion === 'idle' && node.data?.motions.glad ? [node] : [];
  return node.children.flatMap(onlookers);
}

export function gladden({ node }: Level) {
  for (const cat of onlookers(node)) cat.play('glad', 1, () => cat.play('idle', 0));
}

/** Both paws go up, unless they hold on to an edge. */
export function cheerOn({ node }: Level) {
  for (const cat of onlookers(node)) cat.play(cat.parent?.child('paw') ? 'glad' : 'cheer', 0);
}

/** Lets our cat come up from below to see what has been done, in levels without a cat. */
export function comeAndSee({ node, view }: Level, x: number) {
  // Its ears stay below whatever has been filled.
  const scale = 0.8 * view.scaleX;
  const edge = -world.view.height / 2;
  const cat = catFigure('visitor', 'home', { x: x * view.scaleX, y: edge - 360 * scale, scale });
  node.add(cat);
  cat.play('cheer', 0);
  run(cat, wait(0.5), to(0.45, { y: edge - 84 * scale }, backOut));
}
