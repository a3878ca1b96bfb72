// The look of the categories on all screens. Only the build reads this file.

import type { Face } from '../art/kit.ts';
import { COLOURS } from '../art/paint.ts';

interface CategoryLook {
  name: string;
  face: Face;
  /** Colour of the name on a white background. On a button, the name is white with an outline in this colour. */
  ink: string;
  /** Background colour of the category's pictures. */
  wall: string;
  icon: string;
}

export const CATEGORIES: Record<1 | 2 | 3 | 4 | 5, CategoryLook> = {
  1: { name: '解压', face: 'sky', ink: '#3F9BD0', wall: COLOURS.sky, icon: 'bubbles' },
  2: { name: '收纳', face: 'honey', ink: '#DE8A14', wall: COLOURS.honey, icon: 'package' },
  3: { name: '烧脑', face: 'lilac', ink: '#8A62CC', wall: COLOURS.lilac, icon: 'puzzle-piece' },
  4: { name: '手作', face: 'mint', ink: '#2B9E78', wall: COLOURS.mint, icon: 'hammer-and-wrench' },
  5: { name: 'VIP', face: 'coral', ink: '#E2503F', wall: COLOURS.rose, icon: 'crown' },
};

export type Category = keyof typeof CATEGORIES;
