// Draws a ring around the part of a layer that is left to wipe or paint.

import { call, clamp, forever, inTurn, type Node, run, Sprite, sineInOut, sineOut, stop, to } from '../../../engine';
import { pic } from '../../pictures';
import { ticketOf } from '../bench/layers';
import { thickestLeft } from './Scratch_ticket';

/** Minimum and maximum scale of the ring. A larger one would be blurred. */
const SCALES = [0.7, 1.8] as const;

/** Shows a ring where most of a layer is left. When that spot is done, the ring moves on to the next one. */
export function circle(layer: Node) {
  if (layer.state.isOver || !layer.activeInHierarchy || layer.parent!.child('rest')) return;
  const { size, ...middle } = thickestLeft(layer);
  if (!size) return;
  const scale = clamp(size / 100, ...SCALES);
  const spot = layer.parent!.toLocal(layer.toWorld(middle));
  const ring = new Sprite('rest', pic('rest'), { ...spot, zIndex: 90, scale: scale * 1.6, opacity: 0 });
  layer.parent!.add(ring);
  const { maskNode } = ticketOf(layer);
  const { ink, inverted } = maskNode;
  // The next step may wipe what this one has painted. That is not left of this step.
  const isLeft = () => !layer.state.isOver && layer.activeInHierarchy && maskNode.inverted === inverted;
  const leave = inTurn(
    to(0.2, { opacity: 0 }),
    call(() => {
      ring.destroy();
      if (isLeft()) circle(layer);
    }),
  );
  const look = call(() => {
    if (isLeft() && !ink?.has(middle.x, middle.y)) return;
    stop(ring);
    run(ring, leave);
  });
  const beat = inTurn(
    to(0.3, { scale, opacity: 255 }, sineOut),
    look,
    to(0.3, { scale: scale * 1.25 }, sineInOut),
    look,
  );
  run(ring, forever(beat));
}
