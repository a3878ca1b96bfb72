// Our cats in the scenes of levels. They are pleased about each item that finds its place, and cheer after a win. This
// applies only to cats that are idle: what the level does with its cat takes precedence.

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

/** The cats raise both paws, unless they hold on to an edge. */
export function cheerOn({ node }: Level) {
  for (const cat of onlookers(node)) cat.play(cat.parent?.child('paw') ? 'glad' : 'cheer', 0);
}

/** Our cat comes up from below to see the result. For levels without a cat. */
export function comeAndSee({ node, view }: Level, x: number) {
  // Keep the cat small, so that its ears do not cover the finished work.
  const scale = 0.8 * view.scaleX;
  const edge = -world.view.height / 2;
  const cat = catFigure('visitor', 'home', { x: x * view.scaleX, y: edge - 360 * scale, scale });
  node.add(cat);
  cat.play('cheer', 0);
  run(cat, wait(0.5), to(0.45, { y: edge - 84 * scale }, backOut));
}
