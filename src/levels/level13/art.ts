// The last afternoon of the holidays: homework on a picnic blanket, while everybody else eats melons.

import { catArm } from '../../art/catArm.ts';
import { art, icon, iconBody, svg } from '../../art/define.ts';
import {
  across,
  at,
  COLOURS,
  down,
  filled,
  fromAbove,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  shadowed,
  thing,
} from '../../art/rooms.ts';

const PAGE = { width: 566, height: 592 };

/** A page of the open book. The fold is on its left or right edge. */
const page = (fold: 'left' | 'right', body: string) =>
  [
    rect(0, 0, PAGE.width, PAGE.height, 16, '#FFFDF6'),
    body,
    fold === 'right'
      ? rect(PAGE.width - 70, 0, 70, PAGE.height, 0, across('#A9865F00', '#A9865F55'))
      : rect(0, 0, 60, PAGE.height, 0, across('#A9865F40', '#A9865F00')),
  ].join('');

const ruled = [
  Array.from({ length: 8 }, (_, i) => rect(24, 62 + i * 66, PAGE.width - 48, 2.5, 0, '#A9D4EE', 'opacity=".7"')).join(
    '',
  ),
  rect(34, 0, 3, PAGE.height, 0, '#FF9C8A', 'opacity=".6"'),
  // Paw prints: a cat has walked across the page.
  put(500, 548, paw('#C98B58', 'opacity=".3"'), 24, 0.8),
  put(446, 576, paw('#C98B58', 'opacity=".2"'), 40, 0.8),
].join('');

const squared = [
  repeated(PAGE.width, PAGE.height, [44, 44], '<path d="M0 0h44v2H0zM0 0h2v44H0z" fill="#A9D4EE" opacity=".55"/>'),
  `<rect x="44" y="56" width="484" height="432" rx="26" fill="#FFFFFF" opacity=".82"/>`,
  `<rect x="44" y="56" width="484" height="432" rx="26" fill="none" stroke="#FFB17A" stroke-width="4" stroke-dasharray="16 13" stroke-linecap="round"/>`,
].join('');

const book = [
  shadowed(rect(-590, -308, 1180, 626, 26, down('#6FB6EA', '#4A8CC4'))),
  rect(-580, -298, 1160, 604, 20, '#E6D3B8'),
  put(-566, -302, page('right', ruled)),
  put(0, -302, page('left', squared)),
  rect(-1.5, -302, 3, PAGE.height, 0, '#8A6A48', 'opacity=".4"'),
].join('');

const LEAVES = Array.from({ length: 26 }, (_, i) => {
  const [x, y] = [((i * 0.754) % 1) * 620, ((i * 0.569) % 1) * 360];
  return put(x, y, path('M0-44C24-20 24 20 0 44C-24 20-24-20 0-44z', '#2F5B46'), i * 47, 0.8 + (i % 3) * 0.3);
}).join('');

/** The texture of the pencil lines, with gaps where the paper is rough. */
const lead = [
  rect(0, 0, 484, 432, 0, '#4E4857', 'opacity=".9"'),
  repeated(
    484,
    432,
    [52, 46],
    Array.from({ length: 22 }, (_, i) =>
      rect(((i * 0.754) % 1) * 50, ((i * 0.569) % 1) * 44, 2 + (i % 3), 1.5 + (i % 2), 1, '#C9C2CC'),
    ).join(''),
    18,
  ),
].join('');

const pencil = put(
  8,
  168,
  [
    path('M0 0L7-24 24-7z', '#F6D9B0'),
    path('M0 0L3-10 10-3z', '#3F3A46'),
    path('M7-24L132-149 149-132 24-7z', across('#FFD35C', '#F2A52E')),
    path('M13-18L138-143l5 5L18-13z', '#fff', 'opacity=".5"'),
    path('M132-149l6-6 17 17-6 6z', '#B9C4CF'),
    path('M138-155c10-10 27 7 17 17z', '#FF9C8A'),
  ].join(''),
);

export default art({
  room: fromAbove(
    'grass',
    {},
    at(0, -20, put(-750, -400, filled('cloth', 1500, 800, { colour: COLOURS.coral })), 1.5),
    thing('watermelon', -628, 60, 150, 24, 'lift'),
    thing('watermelon', -650, -96, 120, -60, 'lift'),
    thing('sunglasses', 640, -190, 130, 12, 'lift'),
    thing('soft-ice-cream', 640, 70, 140, -150, 'lift'),
    thing('flying-disc', -800, -280, 170, 0, 'lift'),
    thing('shortcake', 820, 210, 130, 8, 'lift'),
    at(0, -38, book),
  ),
  shade: svg(620, 360, LEAVES, { density: 0.4 }),
  lead: svg(484, 432, lead, { density: 0.9 }),
  pencil: svg(170, 176, pencil, { shadow: 'lift' }),
  hat: icon('womans-hat', 236),
  /** An ant that carries a strawberry. */
  ant: svg(
    86,
    60,
    `${line('M24 44l-6 12M34 46l0 12M44 44l7 12', 4, '#4A2A18')}${oval(20, 40, 13, 9, '#6B3F2A')}${oval(36, 39, 8, 7, '#5C3321')}${oval(50, 36, 10, 9, '#6B3F2A')}${line('M56 29l8-9M52 28l3-11', 3, '#4A2A18')}${oval(53, 34, 2.5, 2.5, '#fff')}${iconBody('strawberry', 30, 18, 34, 20)}`,
    { shadow: 'lift' },
  ),
  /** The arm of a cat that tries not to be noticed. */
  arm: catArm(),
});
