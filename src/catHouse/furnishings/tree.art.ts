// The climbing tree: a cave at the bottom, a hammock half way up, and a seat with ears at the top.

import {
  across,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  soft,
} from '../../art/paint.ts';
import { cobweb, type Furnishing, fade, ground, under } from './worn.art.ts';

/**
 * Paints a climbing tree by stacking posts, cave, hammock, boards and seat, where each later part
 * hides the joints of the earlier ones. The posts are built from their measurements, with one turn
 * of rope for every 15 units of height, while the other parts are mostly fixed shapes. When worn,
 * the rope frays, the seat tips, planks cross the entrance of the cave, the ball lies on the
 * floor, and cobwebs replace the ivy.
 */
const ROPE = 15;

/** A post wrapped in rope. */
function post(x: number, top: number, foot: number, width: number, colour: string, isWorn: boolean) {
  // The y axis points down, so the foot is the larger number: from -200 to -20 the post is 180
  // high.
  const [left, high] = [x - width / 2, foot - top];
  const outline = `M${left} ${top}h${width}v${high}h${-width}z`;
  // Rounding up and adding one makes the rope reach the foot at any height. A post 190 high gets
  // 14 turns, the last of them 195 below the top. Each turn also sticks out by 4 on both sides,
  // and the cut below trims all this excess.
  const turns = Array.from({ length: Math.ceil(high / ROPE) + 1 }, (_, i) =>
    line(`M${left - 4} ${top + i * ROPE}q${width / 2 + 4} 12 ${width + 8} 1`, 3, darker(colour, 0.5), 'opacity=".5"'),
  );
  // Starts 2 inside the right edge, at 40% and 46% of the height, so that the ends seem to come
  // out of the winding.
  const loose = isWorn
    ? line(
        `M${x + width / 2 - 2} ${top + high * 0.4}c22 4 18 26 30 30M${x + width / 2 - 2} ${top + high * 0.46}c10 6 8 22 18 34`,
        4,
        colour,
      )
    : '';
  // The loose ends must stay outside the cut, which would remove whatever hangs beyond the post.
  // The shadow starts 12 below the top, where the board or seat above leaves the post visible.
  return (
    cut(
      outline,
      rect(left, top, width, high, 0, across(lighter(colour, 0.35), colour, darker(colour, 0.35))) +
        turns.join('') +
        under(x, top + 12, width, 34),
    ) + loose
  );
}

export const tree: Furnishing = (isWorn) => {
  const hue = fade(isWorn);
  const [plush, cream, rope] = [hue(COLOURS.mint), hue('#FFF3DF'), hue('#EBCB9A')];
  // Takes the middle and the upper edge, not the base as the other parts do.
  const board = (x: number, y: number, width: number) =>
    rect(x - width / 2, y, width, 25, 12, soft(plush)) + gleam(x - width / 2 + 12, y + 4, width - 24, 6, 0.5);

  // The seat has its own origin at 52, -352, so the worn tilt of -13 pivots there and not at the
  // floor.
  const throne = put(
    52,
    -352,
    path('M-70-8C-80-40-76-66-64-70-52-72-30-52-22-42H22C30-52 52-72 64-70 76-66 80-40 70-8z', soft(plush)) +
      path('M-58-22c-5-18-4-32 0-34 5-1 17 9 22 17zM58-22c5-18 4-32 0-34-5-1-17 9-22 17z', hue('#FFA99A')) +
      path('M-78-18c0-8 8-14 16-14H62c8 0 16 6 16 14C78 22 46 34 0 34S-78 22-78-18z', soft(plush)) +
      oval(0, -16, 62, 13, darker(plush, 0.4)) +
      path('M-60-16c6-16 28-20 60-20s54 4 60 20c-10 10-110 10-120 0z', soft(cream)) +
      gleam(-46, 0, 40, 8, 0.4) +
      put(0, 13, heart('#fff', 'opacity=".85"'), 0, 0.5),
    isWorn ? -13 : 0,
  );

  // Spans x -132 to -50, which centres it on the left post at -91. The dark rear edge comes first,
  // behind the cloth.
  const hammock =
    line('M-128-186C-122-150-60-150-54-186', 7, darker(cream, 0.3)) +
    path('M-132-190c4 56 78 56 82 0-14 14-68 14-82 0z', soft(hue(COLOURS.honey))) +
    line('M-118-166q27 26 54 0', 4, '#fff', 'opacity=".6"');

  // The roof rises to y -174 and so hides the foot of the right post, which ends at -150. The worn
  // planks are 104 wide against an entrance of 84, so they overlap its rim on both sides.
  const cave =
    path('M-22-30v-92c0-34 28-52 72-52s72 18 72 52v92z', soft(cream)) +
    path(
      'M-22-122c0-34 28-52 72-52s72 18 72 52c-14-12-30 6-48-4-14-8-30-8-46 2-18 10-34-10-50 2z',
      soft(hue(COLOURS.coral)),
    ) +
    oval(50, -78, 42, 43, darker(cream, 0.24)) +
    oval(50, -75, 37, 39, down('#7A4526', '#B66E3C')) +
    (isWorn
      ? put(
          50,
          -78,
          rect(-52, -9, 104, 18, 5, soft('#C79A6C')) + oval(-42, 0, 3, 3, '#7A4526') + oval(42, 0, 3, 3, '#7A4526'),
          24,
        ) +
        put(
          50,
          -78,
          rect(-52, -9, 104, 18, 5, soft('#D3A878')) + oval(-42, 0, 3, 3, '#7A4526') + oval(42, 0, 3, 3, '#7A4526'),
          -20,
        )
      : path('M18-52c10-14 54-14 64 0-6 12-18 16-32 16s-26-4-32-16z', soft(COLOURS.rose)) +
        put(
          50,
          -148,
          path('M0 13C-15 3-18-11-8-14-3-15 0-11 0-8c0-3 3-7 8-6C18-11 15 3 0 13z', '#fff', 'opacity=".9"'),
        ));

  const ball = isWorn
    ? line('M-118-192c4 16-6 24 0 36', 3, '#fff') + oval(-150, -13, 15, 15, round(hue(COLOURS.coral)))
    : '';

  // The posts come first because the parts after them cover their ends, and the base board hides
  // the left foot at -20. The ivy helper is a constant declared further down, which works because
  // it is read only when this function is called, after the module has loaded.
  return [
    ground(300),
    post(-91, -200, -20, 30, rope, isWorn),
    post(52, -340, -150, 34, rope, isWorn),
    cave,
    hammock,
    board(-91, -212, 116),
    throne,
    board(0, -30, 280),
    ball,
    isWorn ? cobweb(70, -318, 1) + cobweb(-76, -186, 0.8) : '',
    isWorn ? '' : leaves(52, -250) + leaves(-91, -110),
  ].join('');
};

/** Ivy around a post. */
const leaves = (x: number, y: number) =>
  put(
    x,
    y,
    [
      [-20, 18, 60],
      [16, 0, -60],
      [-18, -24, 70],
      [18, -44, -50],
    ]
      .map(([dx, dy, turn]) => put(dx!, dy!, path('M0 12C-11 4-11-8 0-16 11-8 11 4 0 12z', soft(COLOURS.leaf)), turn))
      .join(''),
  );
