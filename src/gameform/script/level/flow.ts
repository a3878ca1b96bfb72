// Shows a stream that falls into a vessel.

import { call, type Node, type Picture, run, Sprite, to, wait } from '../../../engine';

interface Flow {
  /** x of the stream, relative to the vessel's middle. */
  x?: number;
  /** y of the stream's upper end, relative to the vessel's middle. */
  top: number;
  /** y of the stream's lower end, relative to the vessel's middle. */
  floor: number;
  /** How long the stream flows at its full length. */
  seconds: number;
  width?: number;
  color?: number;
}

/** Time until the first drop reaches the vessel. The caller then lets the vessel fill. */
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
