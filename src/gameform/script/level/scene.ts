// Builds the node tree that all level scenes have in common.

import { DESIGN, Node, type NodeProps, type Picture, type PictureData, type SheetData, Sprite } from '../../../engine';
import type { BundleContent, Prefab } from '../../../script/framework/bundle';
import type { Clip } from '../../../sound/clip';
import { Outlines } from './outlines';
import { LOWEST } from './sight';

interface Contents {
  /** Scenery that stays with the room while everything else slides in. */
  scenery?: Node[];
  /** The faint shapes that show where items belong. */
  shapes?: Node[];
  /** Scenery behind the items, which slides in together with them. */
  behind?: Node[];
  /** Hidden nodes where items belong, each with the name of its item. Their size decides what counts as a hit. */
  places?: Node[];
  things?: Node[];
  /** Items to throw away. */
  litter?: Node[];
  /** Scenery in front of the items. */
  front?: Node[];
}

/** The lower edge of the window. Items below it are meant to come in later. */
const BOTTOM = -DESIGN.height / 2;

/** Creates the nodes that every level map needs: the room, the view, and the parents of places and items. */
export function levelParts(
  room: Picture,
  { scenery = [], shapes = [], behind = [], places = [], things = [], litter = [], front = [] }: Contents,
) {
  for (const thing of [...things, ...litter]) if (thing.y > BOTTOM) thing.y = Math.max(thing.y, BOTTOM + LOWEST);
  const hideItemNode = new Node('hideItemNode').add(...places);
  const showItemNode = new Node('showItemNode').add(...things);
  const dropItemNode = new Node('dropItemNode').add(...litter);
  const view = new Node('view').add(...behind, hideItemNode, showItemNode, dropItemNode, ...front);
  const outlines = new Node('shapes').add(...shapes).with(Outlines);
  const bg = new Sprite('bg', room, { mode: 'mirrored' }).add(...scenery, outlines);
  return { bg: bg as Node, view, hideItemNode, showItemNode, dropItemNode };
}

/** Creates the root node of a level. The level's rules are added to it. */
export const levelRoot = (level: number, { bg, view }: { bg: Node; view: Node }) =>
  new Node(`level${level}`, { height: 750 }).add(bg, view);

type Lying = readonly [x: number, y: number, angle?: number];

/** An item to put away: where it lies at the start, and where it belongs. */
export interface Stray {
  from: Lying;
  to: Lying;
  /** Minimum width and height of the place, so that small items are easy to place. */
  room?: number;
}

const lying = ([x, y, angle = 0]: Lying) => ({ x, y, angle });

/** Creates a faint shape that is visible while the place waits for its item. */
export function shapeFor(place: Node, picture: Picture, props: NodeProps = place.position) {
  const shape = new Sprite('影', picture, props);
  shape.state.place = place;
  return shape;
}

/** Like `shapeFor`, but shows a pale copy of the item instead of a separate picture. */
export function ghostFor(place: Node, picture: Picture, strength = 0.4) {
  const { x, y, angle } = place;
  const shape = new Node('影', { x, y, angle }).add(new Sprite('pale', picture, { opacity: 255 * strength }));
  shape.state.place = place;
  return shape;
}

/** Creates the items to put away, their places, and the faint shapes that show where each item belongs. */
export function strays<List extends Record<string, Stray>>(
  list: List,
  pic: (name: NoInfer<(keyof List & string) | `影${keyof List & string}`>) => Picture,
) {
  const rows = Object.entries(list) as [keyof List & string, Stray][];
  const places = rows.map(([name, { to, room = 100 }]) => {
    const { width, height } = pic(name);
    return new Node(name, { ...lying(to), width: Math.max(width, room), height: Math.max(height, room) });
  });
  return {
    things: rows.map(([name, { from }]) => new Sprite(name, pic(name), lying(from))),
    places,
    shapes: rows.map(([name, { to }], i) => shapeFor(places[i]!, pic(`影${name}`), lying(to))),
  };
}

/** Size of each page of the hint. */
const HINT: [number, number] = [800, 450];

/** Creates the bundle of a level: its map, pictures, hint and sounds. */
export function levelBundle(
  level: number,
  {
    map,
    sheet,
    hint,
    sounds = [],
    entities = {},
  }: {
    map: Prefab;
    sheet: SheetData;
    /** URL of the picture, or one URL for each page. */
    hint: string | string[];
    sounds?: Clip[];
    /** Prefabs that the level creates while it runs, by name: `Lite.entity.showEntity(name, ...)`. */
    entities?: Record<string, Prefab>;
  },
): BundleContent {
  const prefabs = Object.entries({ [`level${level}`]: map, ...entities }).map(([name, prefab]) => [
    `entity/${name}`,
    prefab,
  ]);
  const pages = [hint].flat();
  const picture = (page: number): PictureData => ({ frame: [0, 0, ...HINT], at: [0, 0], size: HINT, page });
  const hints = {
    name: `level${level} hint`,
    pages,
    density: 1,
    pictures: Object.fromEntries(
      pages.map((_, page) => [`bigImg/level${level}Tips${pages.length > 1 ? page + 1 : ''}`, picture(page)]),
    ),
  };
  return { prefabs: Object.fromEntries(prefabs), sheets: [sheet], laterSheets: [hints], sounds };
}
