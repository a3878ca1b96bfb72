// A pâtisserie in which nothing is what it seems: everything is made of cake.

import { cake, lace, layers, skin } from '../../art/cakes.ts';
import { cuttery, priceCards } from '../../art/cutting.ts';
import { art, svg } from '../../art/define.ts';
import { shoppers } from '../../art/people.ts';
import {
  at,
  awningAt,
  down,
  glassCaseAt,
  glow,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  scatter,
  shadowed,
  shelfAt,
  standsAt,
  windowAt,
  worktopAt,
} from '../../art/rooms.ts';
import { jar } from '../../art/things.ts';
import { GOODS } from './goods.ts';

// ---- goods: the origin is the middle of each, with y downwards

const quilt = Array.from({ length: 15 }, (_, i) => {
  // Each step draws one cross 260 wide and 260 high, so its strokes run at 45 degrees and meet at
  // y 0, at x + 130. Fifteen crosses, 46 apart, start at -330 and end at 314, and together they
  // give the diamonds. No space is needed before -130, because in path data the minus sign also
  // separates two numbers.
  const x = -330 + i * 46;
  return line(`M${x}-130l260 260M${x + 260}-130l-260 260`, 3, '#A8324F', 'opacity=".45"');
}).join('');

/**
 * Later entries cover earlier ones: the flap hides the upper part of the quilt, and the clasp lies
 * over the flap and the chain. The chain is one curve drawn three times: a wide faint shadow, the
 * gold links, and a thin highlight 4 higher. Gold and highlight must keep the same dash pattern,
 * 19 on and 4 off, or the shine would run across the gaps between links. The paw at y 20 sits in
 * the middle of the clasp, which reaches from -8 to 50.
 */
const bag = cake(
  GOODS.a,
  down('#F7708C', '#D2405F'),
  [
    quilt,
    path('M-200-130H200L176-6C90 42-90 42-176-6z', down('#FF8CA3', '#E04E6D')),
    path('M-176-6C-90 42 90 42 176-6', 'none', 'stroke="#A8324F" stroke-width="5"'),
    path(
      'M-168-16C-86 28 86 28 168-16',
      'none',
      'stroke="#FFD1DA" stroke-width="3" stroke-dasharray="12 9" opacity=".9"',
    ),
    `<path d="M-112-132C-104-40 104-40 112-132" fill="none" stroke="#8A2A42" stroke-width="20" opacity=".35"/>`,
    `<path d="M-112-140C-104-52 104-52 112-140" fill="none" stroke="#FFC23D" stroke-width="15" stroke-dasharray="19 4"/>`,
    `<path d="M-112-144C-104-56 104-56 112-144" fill="none" stroke="#FFF0B8" stroke-width="4" stroke-dasharray="19 4"/>`,
    shadowed(rect(-40, -8, 80, 58, 18, down('#FFE59A', '#EFAE2F')), 'lift'),
    put(0, 20, paw('#B9761B'), 0, 0.72),
    oval(-96, -88, 66, 16, '#fff', 'opacity=".3"'),
    ...[-150, 150].map((x) => oval(x, 106, 9, 9, round('#FFC23D'))),
  ].join(''),
);

/**
 * Draws a whole wheel around (x, 66). Five spokes at steps of 72 degrees fill the circle. Each is
 * 32 long, so it stays inside the rim of radius 35, and the hub comes last to cover the inner
 * ends.
 */
const wheel = (x: number) =>
  `${oval(x, 66, 49, 49, '#4A4356')}${oval(x, 66, 35, 35, round('#DDE5EC'))}${Array.from({ length: 5 }, (_, i) => put(x, 66, rect(-5, -32, 10, 32, 4, '#8E9BAA'), i * 72)).join('')}${oval(x, 66, 9, 9, round('#FFC23D'))}`;

/**
 * The positions -160 and 164 occur three times: for the dark arches, for the wheels and, shifted
 * by 280, in `carSide`. Move them together, or the black parts of the side no longer lie below the
 * wheels. The arches must come before the wheels. Their radius of 58 around y 62 leaves 13 of
 * shade above a wheel (top at 4 against 17) but only 5 below it (120 against 115).
 */
const car = cake(
  GOODS.b,
  down('#FFD75A', '#FF9F3D', '#EE7A2A'),
  [
    path('M-130-36L-36-90H112L196-46V-22H-150z', down('#3F5A78', '#7FA9C9')),
    path('M-96-42L-34-82H16V-34H-106z', '#CDEBFA', 'opacity=".75"'),
    path('M32-82H104L168-42V-34H32z', '#CDEBFA', 'opacity=".6"'),
    rect(18, -96, 13, 66, 3, '#FF9F3D'),
    path('M-262 14C-150-10 100-14 280 8V26C100 6-150 10-262 32z', '#FFF3C8', 'opacity=".55"'),
    path('M-280 44H280V90H-280z', '#D9622A', 'opacity=".55"'),
    rect(36, -16, 44, 9, 4, '#C95A22'),
    line('M18-28C14 10 18 34 30 52M178-26C188 0 184 24 170 40', 3.5, '#C95A22', 'opacity=".7"'),
    oval(-240, 10, 26, 13, '#FFFBE8'),
    oval(-240, 10, 14, 8, '#FFE27A'),
    rect(248, -8, 30, 18, 6, '#E5484B'),
    ...[-160, 164].map((x) => oval(x, 62, 58, 58, '#6B3F2A', 'opacity=".4"')),
    wheel(-160),
    wheel(164),
    put(-60, 22, paw('#FFF3C8'), 0, 0.7),
    oval(-170, -16, 70, 7, '#fff', 'opacity=".55"'),
  ].join(''),
);

/** The side of the car: orange, and black at the wheels. */
const carSide = svg(
  560,
  36,
  rect(0, 0, 560, 36, 0, down('#E58A2E', '#C97420', '#96541A')) +
    [-160, 164].map((x) => rect(280 + x - 56, 0, 112, 36, 0, down('#4A4356', '#2E2838'))).join(''),
);

/**
 * A groove across the tail: a dark arc that bulges to the right, and a light one 7 further on that
 * makes the edge look raised. `high` has to be positive, because the template writes a minus sign
 * directly before it, and a second minus would break the path.
 */
const ring = (x: number, high: number) =>
  `<path d="M${x}-${high}C${x + 18}-${high * 0.4} ${x + 18} ${high * 0.4} ${x} ${high}" fill="none" stroke="#A82A2E" stroke-width="6" opacity=".6"/><path d="M${x + 7}-${high}C${x + 25}-${high * 0.4} ${x + 25} ${high * 0.4} ${x + 7} ${high}" fill="none" stroke="#FF9C8A" stroke-width="4" opacity=".7"/>`;

/**
 * The four grooves get lower towards the tail: 70, 63, 56 and 49. Everything that exists twice is
 * drawn once for each `side`, with y multiplied by -1 or 1. The glint in the eye subtracts its 4
 * after that multiplication, so it is at the upper edge of both eyes, at y -30 and 22, and the
 * light seems to come from one direction. In the paths, a space stands before each mirrored
 * number, so that both signs give valid data.
 */
const lobster = cake(
  GOODS.d,
  glow('#FF7F66', '#F0503F', '#D23A36'),
  [
    ...[88, 118, 148, 178].map((x, i) => ring(x, 70 - i * 7)),
    path('M-84 0C-40-76 60-84 84-50C96-20 96 20 84 50C60 84-40 76-84 0z', glow('#FF8F73', '#F2594A')),
    line('M-60 0H70', 5, '#C93232', 'opacity=".6"'),
    line('M206 0H268M206-14L262-38M206 14L262 38', 5, '#C93232', 'opacity=".55"'),
    ...[-1, 1].map((side) =>
      [
        `<path d="M-100 ${side * 56}C-130 ${side * 70}-150 ${side * 74}-170 ${side * 78}" fill="none" stroke="#C93232" stroke-width="5" opacity=".5"/>`,
        oval(-160, side * 104, 44, 12, '#fff', 'opacity=".3"'),
        `<path d="M-262 ${side * 78}L-196 ${side * 72}" fill="none" stroke="#A82A2E" stroke-width="5" opacity=".6"/>`,
        oval(-50, side * 26, 15, 15, '#FFF8EE'),
        oval(-53, side * 26, 9, 9, '#3A2116'),
        oval(-56, side * 26 - 4, 3.5, 3.5, '#fff'),
        scatter(9, 110, 26, (x, y) => oval(x - 20, side * (40 + y), 3, 3, '#FFC2AE', 'opacity=".8"')),
      ].join(''),
    ),
    oval(10, -46, 46, 9, '#fff', 'opacity=".35"'),
  ].join(''),
);

// ---- the shop

export default art({
  room: room(
    { light: 'noon', wall: '#8FD9C6', pattern: 'scales', ink: ['#FFFFFF', 0.3], horizon: -90 },
    shelfAt(-210, 176, 170, '#FFF6EC'),
    standsAt(jar('#F48FA5', 62, 78), -248, 176),
    standsAt(jar('#FFC23D', 62, 78), -176, 176),
    glassCaseAt(
      -10,
      40,
      230,
      200,
      [
        ['shortcake', 'cupcake'],
        ['custard', 'doughnut'],
      ],
      72,
    ),
    windowAt(470, 180, '#F48FA5', undefined, { width: 170, height: 170 }),
    awningAt(0, 420, 1800, '#F48FA5', 70),
    worktopAt(50, -420, 'marble', '#F6A9B8', '#FFF6F1', false),
    at(170, -138, shadowed(lace(560, 276))),
  ),
  a: bag,
  b: car,
  d: lobster,
  'a/side': skin('#D2405F'),
  'b/side': carSide,
  'd/side': skin('#D23A36'),
  inside: layers(),
  ...cuttery({ knife: '#8FC7F0', scale: '#F48FA5', rim: '#FFF3E6', long: 330 }),
  ...shoppers('star', 'builder', 'rocker'),
  ...priceCards('#F48FA5'),
});
