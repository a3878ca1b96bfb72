// The skeleton that every level's scene is built on.

import { DESIGN, Node, type NodeProps, type Picture, type PictureData, type SheetData, Sprite } from '../../../engine';
import type { BundleContent, Prefab } from '../../../script/framework/bundle';
import type { Clip } from '../../../sound/clip';
import { Outlines } from './outlines';
import { LOWEST } from './sight';

interface Contents {
  /** Scenery that stays with the room while everything else comes in. */
  scenery?: Node[];
  /** The faint shapes that show where things belong. */
  shapes?: Node[];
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

/** The window's lower edge. What lies below is to come in later. */
const BOTTOM = -DESIGN.height / 2;

/** The nodes that a level map works on. */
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

/** The root of a level's map, to which its rules are attached. */
export const levelRoot = (level: number, { bg, view }: { bg: Node; view: Node }) =>
  new Node(`level${level}`, { height: 750 }).add(bg, view);

type Lying = readonly [x: number, y: number, angle?: number];

/** A thing to be put away: where it lies about, and where it belongs. */
export interface Stray {
  from: Lying;
  to: Lying;
  /** Hits of small things are judged in a box of at least this size. */
  room?: number;
}

const lying = ([x, y, angle = 0]: Lying) => ({ x, y, angle });

/** A faint shape that is seen while its place waits for its thing. */
export function shapeFor(place: Node, picture: Picture, props: NodeProps = place.position) {
  const shape = new Sprite('影', picture, props);
  shape.state.place = place;
  return shape;
}

/** The same without a picture of its own: the thing itself, pale. */
export function ghostFor(place: Node, picture: Picture, strength = 0.4) {
  const { x, y, angle } = place;
  const shape = new Node('影', { x, y, angle }).add(new Sprite('pale', picture, { opacity: 255 * strength }));
  shape.state.place = place;
  return shape;
}

/** The things of a put-away scene with their places, and the faint shapes that show a player what belongs where. */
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

/** The size of a hint, on which the solved level is seen. */
const HINT: [number, number] = [800, 450];

/** What a level brings: its map, its pictures, its hint and its sounds. */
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
    /** Address of the picture, or of one for each page. */
    hint: string | string[];
    sounds?: Clip[];
    /** Smaller pieces that the level shows by name. */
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
