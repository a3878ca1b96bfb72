// The small picture of a level in the lists: its `card.webp`, or the icon of its category if this file does not exist.
// Only the build reads this module.

import { type Art, iconBody, photoBody, svg } from '../../art/define.ts';
import { down, lighter, rect } from '../../art/paint.ts';
import { LEVELS } from '../../sheets/source/levels.ts';
import { CATEGORIES, type Category } from '../categories.art.ts';

const PICTURE = { width: 188, height: 144 };

function levelPicture(type: Category, level: number): Art {
  const { wall, icon } = CATEGORIES[type];
  const { width, height } = PICTURE;
  const sign =
    rect(0, 0, width, height, 0, down(lighter(wall, 0.62), lighter(wall, 0.2))) +
    iconBody(icon, width / 2, height / 2, 92);
  const seen = photoBody(`src/levels/level${level}/card.webp`, width, height, sign);
  return svg(
    width,
    height,
    `<clipPath id="stage">${rect(0, 0, width, height, 24, '#fff')}</clipPath><g clip-path="url(#stage)">${seen}</g>`,
    { density: 1.25 },
  );
}

/** The pictures of all open levels in a category, named like "level/3". */
export const levelPictures = (type: Category): Record<`level/${number}`, Art> =>
  Object.fromEntries(
    LEVELS.filter(({ groupType, isOpen }) => groupType === type && isOpen).map(({ ID }) => [
      `level/${ID}`,
      levelPicture(type, ID),
    ]),
  );
