// Checks that pictures leave no gap at the edges of the window.

import { type Point, type Sprite, world } from '../../src/engine';

/** Whether a sprite covers a point. The mirror images of a wide one count. */
function covers(sprite: Sprite, point: Point) {
  const { x, y } = sprite.toLocal(point);
  const { left, right, bottom, top } = sprite.box();
  const more = sprite.mode === 'wide' ? sprite.width : 0;
  return x >= left - more && x <= right + more && y >= bottom && y <= top;
}

/** Whether these sprites together cover the edges of the window. */
export function coverEdges(sprites: Sprite[]): boolean {
  const { width, height } = world.view;
  const edges = [0, 0.25, 0.5, 0.75, 1].flatMap((share) => [
    { x: share * width, y: 1 },
    { x: share * width, y: height - 1 },
    { x: 0, y: share * (height - 2) + 1 },
    { x: width, y: share * (height - 2) + 1 },
  ]);
  return edges.every((point) => sprites.some((sprite) => covers(sprite, point)));
}
