// The small picture of a level: a corner of it, and until it is made its things on a stage in its category's colour.
// Read by the build alone.

import { type Art, iconBody, photoBody, svg } from '../../art/define.ts';
import { darker, down, lighter, oval, put, rect, shadowed } from '../../art/paint.ts';
import { CATEGORIES, type Category } from '../categories.art.ts';

export const PICTURE = { width: 188, height: 144 };

/** The longer side of a drawing that is no icon. */
const DRAWN = 100;

/** An icon's name, or a drawing of about 100 units around its own middle. */
type Thing = string;

/** Where one, two or three things stand: x, y, size, turn. The first is the main one and stands before the others. */
const PLACES: [number, number, number, number][][] = [
  [[94, 72, 112, 0]],
  [
    [76, 74, 104, 4],
    [144, 90, 70, -10],
  ],
  [
    [94, 78, 92, 0],
    [38, 66, 66, 12],
    [150, 66, 66, -12],
  ],
];

function levelPicture(type: Category, level: string, things: Thing[]): Art {
  const { wall } = CATEGORIES[type];
  const { width, height } = PICTURE;
  const places = PLACES[things.length - 1]!;
  const standing = things.map((thing, i) => {
    const [x, y, size, turn] = places[i]!;
    return thing.startsWith('<') ? put(x, y, thing, turn, size / DRAWN) : iconBody(thing, x, y, size, turn);
  });
  const stage =
    rect(0, 0, width, height, 0, down(lighter(wall, 0.62), lighter(wall, 0.2))) +
    oval(94, 156, 150, 56, lighter(darker(wall, 0.1), 0.25)) +
    shadowed(standing.reverse().join(''), 'lift');
  const seen = photoBody(`src/levels/level${level}/card.webp`, width, height, stage);
  return svg(
    width,
    height,
    `<clipPath id="stage">${rect(0, 0, width, height, 24, '#fff')}</clipPath><g clip-path="url(#stage)">${seen}</g>`,
    { density: 1.25 },
  );
}

/** The pictures of a category's levels, named "level/3". */
export const levelPictures = <Levels extends Record<number, Thing[]>>(type: Category, levels: Levels) =>
  Object.fromEntries(
    Object.entries(levels).map(([level, things]) => [`level/${level}`, levelPicture(type, level, things)]),
  ) as {
    [Level in keyof Levels & number as `level/${Level}`]: Art;
  };
