// The skeleton that every level's scene is built on.

import { Node, type Picture, Sprite } from '../../../engine';

interface Contents {
  /** Scenery behind the things, moving with them. */
  behind?: Node[];
  /** Where things belong: a node named like the thing, as large as the hit may be. They are not seen. */
  places?: Node[];
  things?: Node[];
  /** What is thrown away. */
  litter?: Node[];
  /** Scenery in front of the things. */
  front?: Node[];
}

/** The nodes that a level map works on. */
export function levelParts(
  room: Picture,
  { behind = [], places = [], things = [], litter = [], front = [] }: Contents,
) {
  const hideItemNode = new Node('hideItemNode').add(...places);
  const showItemNode = new Node('showItemNode').add(...things);
  const dropItemNode = new Node('dropItemNode').add(...litter);
  const view = new Node('view').add(...behind, hideItemNode, showItemNode, dropItemNode, ...front);
  return { bg: new Sprite('bg', room) as Node, view, hideItemNode, showItemNode, dropItemNode };
}

/** The root of a level's map, to which its rules are attached. */
export const levelRoot = (level: number, { bg, view }: { bg: Node; view: Node }) =>
  new Node(`level${level}`, { height: 750 }).add(bg, view);
