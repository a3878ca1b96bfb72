// Helpers for the scenes of bench levels: layers on a person or an object, and tools on a tray.

import { Node, type Picture, type Point, Sprite } from '../../../engine';
import { scratchLayer } from '../scratch/Scratch_ticket';

/** Position and size, relative to the middle of the parent node. */
export type Box = [x: number, y: number, width: number, height: number];

/**
 * Creates a layer to wipe or paint. By default, the layer lies in the middle and is as large as its picture. `box` sets
 * a different position and size. A picture that is larger than this box is centred on the parent node. The layer then
 * shows only the part of the picture that lies in the box.
 */
export function layer(name: string, picture: Picture | null, box?: Box): Node {
  const [x, y, width, height] = box ?? [0, 0, picture!.width, picture!.height];
  const isPart = picture !== null && (picture.width > width || picture.height > height);
  const contents = picture ? [new Sprite('画', picture, isPart ? { x: -x, y: -y } : {})] : [];
  return scratchLayer(new Node(name, { x, y, width, height }), true, ...contents);
}

/**
 * Creates a layer that shows a thing in another colour. The thing changes its look when the player paints or wipes this
 * layer. `picture` is the picture of the thing. `on`: more nodes that the layer shows on top of the picture.
 */
export const lookOf = (name: string, picture: Picture, color: number, ...on: Node[]): Node =>
  scratchLayer(
    new Node(name, { width: picture.width, height: picture.height }),
    true,
    new Sprite('画', picture, { color }),
    ...on,
  );

/** Creates the box of a tip with this size: `tip(tipOf('scissors'), 40)`. */
export const tip = ({ x, y }: Point, size: number): Box => [x, y, size, size];

/** Creates a tool on its tray. The box of its tip is relative to the middle of the tool. */
export const tool = (name: string, picture: Picture, x: number, y: number, tip: Box, ...parts: Node[]) => {
  const [tipX, tipY, width, height] = tip;
  return new Sprite(name, picture, { x, y }).add(new Node('trigger', { x: tipX, y: tipY, width, height }), ...parts);
};
