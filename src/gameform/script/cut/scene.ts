// Builds a board with a knife, and a scale beside it.

import type { cuttery } from '../../../art/cutting';
import { type Effect, Label, Node, type NodeProps, type Picture, type Point, Sprite } from '../../../engine';
import { pic as common } from '../../pictures';
import { Scale } from './Scale';
import { splitTexture } from './splitTexture';

/** Larger than any window. */
const ALL = { width: 4000, height: 2000 };

type Pic = (name: keyof ReturnType<typeof cuttery>) => Picture;

interface Place {
  /** Where a swipe may begin and end. It should be as large as possible. */
  area: NodeProps;
  /** Where the knife rests. */
  knife: NodeProps;
  /** The position of the dotted line while it is hidden. It appears at the cut that it suggests. */
  guide: Point;
  /** The middle of the scale's plate. */
  scale: Point;
  /** The unit that the scale shows. */
  unit: string;
  /** The value at which the needle reaches the end of the dial. */
  most: number;
  /** Colours of the crumbs. */
  crumbs: number[];
  cutsOnScale?: boolean;
}

/**
 * Creates the board, the knife and the scale. Pass `behind` and `front` to `levelParts`, add `pieces` to its `things`,
 * and pass the other nodes to the level's map.
 */
export function cuttingPlace(pic: Pic, { area, knife, guide, scale, unit, most, crumbs, cutsOnScale = false }: Place) {
  const pieces = new Node('textureRoot');
  const rectCheng = new Node('rectCheng', { y: 6, width: 336, height: 250 });
  // The plate gives way under the goods. The weighing area moves with it, so the goods stay inside.
  const plate = new Sprite('plate', pic('plate')).add(rectCheng);
  const dial = new Sprite('dial', pic('scale'), { y: 168 });
  const needle = new Sprite('needle', pic('needle'), { x: 92, y: 3, anchorY: 14 / 52 });
  const num = new Label('num', '0', { x: -70, y: 3, width: 122, height: 56, fontSize: 46, color: 0xb9ffd8 });
  dial.add(needle, num, new Label('unit', unit, { x: 10, y: -6, fontSize: 24, color: 0x8fd8b8 }));
  // Large enough for the swipes of players who try to cut on the scale.
  const scaleNode = new Node('scale', { ...scale, width: 340, height: 500 })
    .add(dial, plate)
    .with(Scale, { rectCheng, plate, needle, num, most });

  const blade = new Sprite('knife', pic('knife'), knife);
  const line = new Sprite('way', pic('way'), { mode: 'sliced', anchorX: 0 });
  const dashes = new Sprite('guide', pic('guide'), guide);
  const shower: Effect = {
    pictures: [common('dot'), common('puff'), common('dot')],
    burst: 16,
    life: [0.35, 0.8],
    direction: [0, 360],
    speed: [30, 150],
    drag: 3,
    size: [[0.16, 0.42], 0.5],
    fade: [1, 1, 0],
    tints: crumbs,
  };
  const boardNode = new Node('board', area).with(splitTexture, {
    textureRoot: pieces,
    knife: blade,
    line,
    guide: dashes,
    scale: scaleNode,
    rectCheng,
    crumbs: shower,
    cutsOnScale,
  });
  const forbidPic = new Node('forbidPic', ALL);
  return {
    behind: [boardNode, scaleNode],
    pieces,
    front: [dashes, line, blade, forbidPic],
    boardNode,
    scaleNode,
    forbidPic,
  };
}
