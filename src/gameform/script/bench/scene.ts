// Shorthand for the scenes of bench levels: layers over somebody, and tools on a tray.

import { Node, type Picture, type Point, Sprite } from '../../../engine';
import { scratchLayer } from '../scratch/Scratch_ticket';

/** From the middle of what it lies on. */
export type Box = [x: number, y: number, width: number, height: number];

/**
 * A layer to wipe or paint. Without a box it is as large as its picture and lies in the middle; with one it shows that
 * part of the picture, which is drawn in the same box as the whole role.
 */
export function layer(name: string, picture: Picture | null, box?: Box): Node {
  const [x, y, width, height] = box ?? [0, 0, picture!.width, picture!.height];
  const isPart = picture !== null && (picture.width > width || picture.height > height);
  const contents = picture ? [new Sprite('画', picture, isPart ? { x: -x, y: -y } : {})] : [];
  return scratchLayer(new Node(name, { x, y, width, height }), true, ...contents);
}

/** A thing in another look, to be painted in or wiped off: its picture tinted, and what lies on it. */
export const lookOf = (name: string, picture: Picture, color: number, ...on: Node[]): Node =>
  scratchLayer(
    new Node(name, { width: picture.width, height: picture.height }),
    true,
    new Sprite('画', picture, { color }),
    ...on,
  );

/** Where a drawn tool works, so large: `tip(tipOf('scissors'), 40)`. */
export const tip = ({ x, y }: Point, size: number): Box => [x, y, size, size];

/** A tool on its tray; the place and the size of its tip are given from its middle. */
export const tool = (name: string, picture: Picture, x: number, y: number, tip: Box, ...parts: Node[]) => {
  const [tipX, tipY, width, height] = tip;
  return new Sprite(name, picture, { x, y }).add(new Node('trigger', { x: tipX, y: tipY, width, height }), ...parts);
};
