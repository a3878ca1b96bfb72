// The scene of a plug: the nodes that `plugItemNode` works with, all in one space.

import { Node, type Picture, type Point, Sprite } from '../../../engine';
import { pic } from '../../pictures';

export interface Cable {
  /** Where it leaves the machine, and where the plug belongs. */
  start: Point;
  socket: Point;
  /** Its pictures: with the plug in the socket, and with the plug where it lies at first. */
  plugged: Picture;
  resting?: Picture;
}

/** A plug that lies there; its class is the level's own: `loosePlug(REST).with(PowerPlug)`. */
export const loosePlug = (at: Point) => new Sprite('插头', pic('texture/common/插头'), at);

export const plugHolder = (plug: Node, { start, socket, plugged, resting }: Cable, ...behind: Node[]) =>
  new Node('插头节点').add(
    ...behind,
    new Sprite('线1', plugged, { active: false }),
    ...(resting ? [new Sprite('线2', resting)] : []),
    // Between the two it stretches.
    new Sprite('线3', pic('texture/common/线'), { ...start, mode: 'sliced', height: 12, anchorX: 1, active: !resting }),
    new Node('插头2', { ...socket, width: 90, height: 110 }),
    plug,
  );

/** The hole in the wall, where the room does not show it. */
export const wallSocket = (at: Point) => new Sprite('插座', pic('texture/common/插座'), at);
