// Creates the nodes that `plugItemNode` needs: plug, cable and socket, all under one parent.

import { Node, type Picture, type Point, Sprite } from '../../../engine';
import { pic } from '../../pictures';

export interface Cable {
  /** The end of the cable at the machine. */
  start: Point;
  /** Where the plug belongs. */
  socket: Point;
  /** The cable when the plug is in the socket. */
  plugged: Picture;
  /**
   * The cable when the plug is at its first position. Without this picture, the `init` of the plug's class has to show
   * the straight cable, "线3".
   */
  resting?: Picture;
}

/** A plug outside its socket. The level adds the class: `loosePlug(REST).with(PowerPlug)`. */
export const loosePlug = (at: Point) => new Sprite('插头', pic('texture/common/插头'), at);

export const plugHolder = (plug: Node, { start, socket, plugged, resting }: Cable, ...behind: Node[]) =>
  new Node('插头节点').add(
    ...behind,
    new Sprite('线1', plugged, { active: false }),
    ...(resting ? [new Sprite('线2', resting)] : []),
    // This picture stretches from the machine to the plug.
    new Sprite('线3', pic('texture/common/线'), { ...start, mode: 'sliced', height: 12, anchorX: 1, active: !resting }),
    new Node('插头2', { ...socket, width: 90, height: 110 }),
    plug,
  );

/** A wall socket, for rooms whose picture has none. */
export const wallSocket = (at: Point) => new Sprite('插座', pic('texture/common/插座'), at);
