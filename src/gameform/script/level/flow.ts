// Something flows from above into a vessel, and the vessel fills.

import { call, type Node, type Picture, run, Sprite, to, wait } from '../../../engine';

interface Flow {
  /** From the vessel's middle: where it falls, from which height, and how far down. */
  x?: number;
  top: number;
  floor: number;
  /** From its first drop to its last one. */
  seconds: number;
  width?: number;
  color?: number;
}

/** Then the first drop reaches the vessel, which fills from then on. */
export const FALL_SECONDS = 0.12;

export function flowInto(vessel: Node, picture: Picture, { x = 0, top, floor, seconds, width = 13, color }: Flow) {
  const stream = new Sprite('流', picture, { x, y: top, anchorY: 1, width, height: 0, color });
  vessel.add(stream);
  run(
    stream,
    to(FALL_SECONDS, { height: top - floor }),
    wait(seconds),
    to(FALL_SECONDS, { y: floor, height: 0 }),
    call(() => stream.destroy()),
  );
}
