// The food: a dispenser and a bowl.

import { iconBody } from '../../art/define.ts';
import {
  across,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
} from '../../art/paint.ts';
import { cobweb, type Furnishing, fade, ground } from './worn.art.ts';

/**
 * Paints a feeding place as one string of SVG, from back to front: floor shadow, dispenser, bowl.
 * The single biscuit is the building block for the pile, for the stock behind the glass and for
 * the few leftovers of the worn state. The worn flag picks between full and nearly empty, and it
 * fades the body, lid and bowl, while the biscuits keep their own colours.
 */
const biscuit = (x: number, y: number, i: number) =>
  put(
    x,
    y,
    oval(0, 2, 9, 7, '#9C5A2C') +
      oval(0, 0, 9, 7, i % 3 ? '#D98A4A' : '#E9A860') +
      oval(-2, -2, 3, 2, '#fff', 'opacity=".35"'),
    i * 50,
  );

/**
 * Rows of four, three and two, listed from the bottom up because later biscuits are painted over
 * earlier ones. The index also varies them: numbers 0, 3 and 6 get the lighter colour.
 */
const heap = (x: number, y: number) =>
  [
    [-34, -2],
    [-14, -4],
    [8, -4],
    [30, -2],
    [-24, -13],
    [-3, -15],
    [19, -13],
    [-10, -24],
    [8, -23],
  ]
    .map(([dx, dy], i) => biscuit(x + dx!, y + dy!, i))
    .join('');

/**
 * The filling uses the bowl's own coordinates, with the rim at about y -40. It is painted after
 * the inside of the bowl, which would otherwise cover it.
 */
const bowl = (x: number, colour: string, inside: string, filled: string) =>
  put(
    x,
    0,
    path('M-60-40H60l14 34c2 6-2 9-8 9H-66c-6 0-10-3-8-9z', soft(colour)) +
      oval(0, -41, 60, 13, darker(colour, 0.3)) +
      oval(0, -39, 52, 9, inside) +
      filled +
      put(0, -14, paw('#fff', 'opacity=".9"'), 0, 0.46) +
      gleam(-58, -30, 22, 6, 0.4),
  );

export const food: Furnishing = (isWorn) => {
  const hue = fade(isWorn);
  const [body, lid] = [hue(COLOURS.coral), hue('#FFF3DF')];
  // Serves three times: as the back of the glass, as the outline that trims the stock, and as the
  // reflection on top.
  const glass = 'M-44-150h88v62a14 14 0 0 1-14 14h-60a14 14 0 0 1-14-14z';
  // The shift by -52, half of 104, centres the scattered biscuits. They may spread beyond the
  // glass, which is only 88 wide, because the cut trims them.
  const stock = isWorn
    ? biscuit(-18, -80, 1) + cobweb(-40, -148, 0.8)
    : scatter(46, 104, 62, (x, y, i) => biscuit(x - 52, y - 134, i));
  const machine = put(
    58,
    0,
    [
      path('M-52-164l-6-30c-1-7 6-9 11-5l26 19h42l26-19c5-4 12-2 11 5l-6 30z', soft(body)) +
        path('M-58-80h116l8 70c1 8-4 12-12 12h-108c-8 0-13-4-12-12z', soft(body)),
      path(glass, down('#F2FBFF', '#D3ECF6')),
      cut(glass, stock),
      path(glass, across('#FFFFFF99', '#FFFFFF11', '#FFFFFF00', '#7FB4CC44')),
      rect(-56, -170, 112, 24, 12, soft(lid)),
      rect(-56, -90, 112, 20, 10, soft(lid)),
      // A face: happy, or sad when the dispenser is empty.
      line(
        isWorn ? 'M-24-46h12M12-46h12M-8-30q8-7 16 0' : 'M-24-44q6-9 12 0M12-44q6-9 12 0M-8-34q8 8 16 0',
        5,
        '#7A2E22',
      ),
      oval(-34, -34, 8, 5, '#fff', 'opacity=".35"') + oval(34, -34, 8, 5, '#fff', 'opacity=".35"'),
      gleam(-44, -166, 50, 6, 0.7),
    ].join(''),
  );
  // The bowl reaches to about x 20 and the dispenser begins at about -8, so the order decides
  // which one is in front.
  return [
    ground(270),
    machine,
    // The bowl is on the side from which the cat comes.
    bowl(
      -54,
      hue(COLOURS.honey),
      isWorn ? '#C99A5A' : '#9C5A2C',
      isWorn ? biscuit(14, -39, 2) : `${heap(0, -40)}${iconBody('fish', 4, -74, 62, 24)}`,
    ),
  ].join('');
};
