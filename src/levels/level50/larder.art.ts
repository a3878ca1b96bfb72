// The ingredients for the pot, and the recipe that shows their order.

import { crayfish } from '../../art/animals.ts';
import { type Art, svg } from '../../art/define.ts';
import { COLOURS, darker, inside, line, oval, path, put, rect, scatter, shadowed, words } from '../../art/rooms.ts';
import { bottle, bottleCap } from '../../art/things.ts';
import { bowlAbove, lidAbove } from '../../art/tools.ts';

const lift = { shadow: 'lift' } as const;

/** A crayfish, drawn red as if it were cooked. The scene tints it while it is raw. */
export const friend = svg(92, 130, put(46, 62, crayfish({ colour: '#F0432E', mood: 'asleep' }), 0, 0.26), lift);

export const bits = {
  葱: () => oval(0, 0, 11, 8, '#7CCB6B') + oval(0, 0, 5, 4, '#E9F8D8'),
  蒜: () => path('M-9 6C-12-6-4-14 2-14C12-10 12 4 6 10z', '#FFF6E2') + line('M-2-8q6 6 4 14', 2, '#E3CFAE'),
  姜: () => rect(-12, -5, 24, 10, 4, '#F0CE7A') + line('M-8 0h14', 2, '#D9A94E'),
  辣椒: () => path('M-14-4C-4-10 8-8 16 2C6 6-6 6-14 4z', '#E0382B') + line('M-14 0l-6-3', 4, '#4FA05A'),
};

export const bowls = {
  葱: bowlAbove(
    '#FFFFFF',
    104,
    scatter(12, 60, 60, (x, y, i) => put(x - 30, y - 30, bits.葱(), i * 40)),
  ),
  蒜: bowlAbove(
    '#9AD5F2',
    104,
    scatter(8, 52, 52, (x, y, i) => put(x - 26, y - 26, bits.蒜(), i * 40)),
  ),
  姜: bowlAbove(
    '#FFB3BF',
    104,
    scatter(8, 52, 52, (x, y, i) => put(x - 26, y - 26, bits.姜(), i * 40)),
  ),
  辣椒: bowlAbove(
    '#BDEFDC',
    104,
    scatter(7, 48, 52, (x, y, i) => put(x - 24, y - 26, bits.辣椒(), i * 40)),
  ),
};

const CAP = COLOURS.coral;

/** Draws all bottles with caps of this colour. Null: the bottles are open. */
const allBottles = (cap: string | null) => {
  const seasoning = (colour: string, sign: string) =>
    bottle(colour, 62, 138, cap, words(sign, 0, 10, 28, darker(colour, 0.3)));
  return {
    油: seasoning('#F2C044', '油'),
    老抽: seasoning('#6B3A2A', '老'),
    料酒: seasoning('#C98A55', '酒'),
    十三香: seasoning('#E86A55', '香'),
    生抽: seasoning('#9C5236', '生'),
    啤酒: bottle(
      '#4FA06A',
      66,
      160,
      cap,
      put(0, 0, path('M-14 12V-10H14V12z', '#FFC95E') + oval(0, -12, 17, 8, '#fff')),
    ),
  };
};

export const bottles = allBottles(null);
const closed = allBottles(CAP);
export const cap = svg(62, 27, bottleCap(62, 138, CAP));

/** The lines of the recipe, in the order in which the ingredients go into the pot. */
const ROWS: ((y: number) => string)[] = [
  (y) => inside(closed.油, 62, y, 0.42),
  (y) => inside(friend, 44, y, 0.5, 20) + words('×10', 92, y + 9, 25),
  (y) =>
    Object.values(bowls)
      .map((bowl, i) => inside(bowl, 26 + i * 25, y + (i % 2) * 14 - 7, 0.3))
      .join(''),
  (y) =>
    [closed.老抽, closed.料酒, closed.十三香, closed.生抽].map((one, i) => inside(one, 23 + i * 26, y, 0.37)).join(''),
  (y) => inside(closed.啤酒, 62, y, 0.4),
  (y) => inside(lidAbove(COLOURS.coral, 52), 62, y),
];
const ROW = 74;
const WIDTH = 172;

/** The recipe, with room for a tick at the end of each line. */
export const recipe: Art = svg(
  WIDTH,
  ROWS.length * ROW + 16,
  [
    shadowed(rect(0, 0, WIDTH, ROWS.length * ROW + 16, 8, '#FFFDF4'), 'lift'),
    ...ROWS.map((row, i) => row(45 + i * ROW)),
    ...ROWS.map((_, i) => rect(134, 31 + i * ROW, 28, 28, 7, '#F1E4CC')),
    ...ROWS.slice(1).map((_, i) => path(`M54 ${(i + 1) * ROW + 2}h16l-8 10z`, '#E0483A')),
  ].join(''),
  { density: 1.2 },
);

export const tick: Art = svg(40, 36, line('M6 19L16 30 34 6', 8, '#3FA45B'));
