// The wall of a workshop: a board with holes, pegs in a tin, and everything that hangs on the board.

import { cat } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { type Art, art, icon, svg, target, targets } from '../../art/define.ts';
import { ghosts } from '../../art/ghosts.ts';
import {
  across,
  at,
  COLOURS,
  cut,
  darker,
  deskAt,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  room,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { surface } from '../../art/surfaces.ts';
import { book, cup } from '../../art/things.ts';
import { hammer, scissors, tape } from '../../art/tools.ts';
import { BOARD, STEP } from './board.ts';

const lift = { shadow: 'lift' } as const;

/** A round peg that sticks out of the board. */
const peg = svg(
  STEP / 2,
  STEP / 2,
  [
    oval(25, 29, 17, 15, '#6B3F2A', 'opacity=".35"'),
    oval(22.5, 23, 18, 18, soft('#C98A52')),
    oval(22.5, 20, 17.5, 17, down('#FCE2B4', '#EDBB80')),
    oval(22.5, 20, 10, 9.5, 'none', 'stroke="#C98A52" stroke-width="2" opacity=".6"'),
    oval(22.5, 20, 4, 3.6, '#C98A52', 'opacity=".6"'),
    line('M11 15c2-4 5-7 9-8', 3, '#fff', 'opacity=".9"'),
  ].join(''),
);

/** Marks a hole that needs a peg. */
const mark = svg(
  60,
  60,
  oval(30, 30, 26, 26, '#FF8474', 'opacity=".16"') +
    oval(
      30,
      30,
      25,
      25,
      'none',
      'stroke="#FF7A66" stroke-width="5" stroke-dasharray="9.600 10" stroke-linecap="round" opacity=".85"',
    ),
);

const plank = (colour: string): Art =>
  svg(
    300,
    30,
    cut(
      'M9 0H291a9 9 0 0 1 9 9V21a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9V9A9 9 0 0 1 9 0z',
      surface('wood', 300, 30, colour) +
        rect(0, 22, 300, 8, 0, darker(colour, 0.4), 'opacity=".5"') +
        gleam(10, 4, 280, 4, 0.6),
    ),
    lift,
  );

/** The clock hangs by the ring on its top. */
const clock = svg(
  108,
  130,
  [
    `<circle cx="54" cy="16" r="21" fill="none" stroke="${darker(COLOURS.mint, 0.3)}" stroke-width="7"/>`,
    oval(54, 76, 54, 54, soft(COLOURS.mint)),
    oval(54, 76, 43, 43, '#FFFAF0'),
    ...[0, 90, 180, 270].map((turn) => put(54, 76, rect(-2.5, -39, 5, 9, 2, '#C9976C'), turn)),
    line('M54 76V50M54 76L72 86', 6, COLOURS.ink),
    oval(54, 76, 5, 5, COLOURS.coral),
    line('M14 56c5-12 12-20 22-25', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

const photo = svg(
  92,
  110,
  [
    line('M16 38L46 8 76 38', 4, '#C9976C'),
    rect(0, 30, 92, 80, 12, soft(COLOURS.honey)),
    gleam(10, 34, 72, 5, 0.6),
    rect(10, 40, 72, 60, 6, down('#BFE9F7', '#E6F7FD')),
    cut(
      'M16 40H76a6 6 0 0 1 6 6V94a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6V46A6 6 0 0 1 16 40z',
      put(46, 112, put(-210, -392, cat({ mood: 'cheeky' })), 0, 0.19),
    ),
  ].join(''),
  lift,
);

const note = svg(
  84,
  84,
  [
    path('M2 4H82V62L62 82H2z', soft('#FFE07A')),
    path('M82 62L62 82V66c0-3 1-4 4-4z', darker('#FFE07A', 0.16)),
    put(38, 44, paw(COLOURS.coral), -8, 0.72),
    rect(22, 0, 40, 15, 3, '#fff', 'opacity=".65"'),
  ].join(''),
  lift,
);

/** The spoon hangs with its bowl down. */
const teaspoon = svg(
  30,
  118,
  [
    rect(11, 6, 8, 84, 4, across('#F8FBFD', '#DDE5EC', '#A3B0BF')),
    oval(15, 10, 10, 10, soft(COLOURS.coral)),
    oval(15, 98, 14, 19, across('#F8FBFD', '#DDE5EC', '#A3B0BF')),
    line('M9 92c1-5 3-8 6-9', 3, '#fff'),
  ].join(''),
  lift,
);

const plant = svg(
  92,
  106,
  [
    ...[-58, 58, -30, 32, 0].map((turn, i) =>
      put(
        46,
        62,
        path('M0 0C-15-12-15-38 0-56 15-38 15-12 0 0z', soft(i % 2 ? '#6FC78B' : '#57B27A')) +
          line('M0-8V-42', 2, '#fff', 'opacity=".4"'),
        turn,
      ),
    ),
    path('M16 64h60l-7 36c-1 4-3 6-7 6H30c-4 0-6-2-7-6z', soft(COLOURS.coral)),
    rect(11, 56, 70, 18, 8, soft(lighter(COLOURS.coral, 0.16))),
    gleam(18, 60, 54, 4, 0.5),
  ].join(''),
  lift,
);

const spine = (colour: string, inside: string) => book(colour, 40, 98, inside);
const faint = (colour: string): Art =>
  svg(40, 98, `<g opacity=".42">${rect(0, 0, 40, 98, 8, soft(colour))}${rect(0, 12, 40, 5, 0, '#fff')}</g>`);

const things = {
  木板1: plank('#E7A868'),
  木板2: plank('#C98555'),
  钟: clock,
  相框: photo,
  剪刀: scissors(COLOURS.coral),
  锤子: hammer(),
  胶带: tape(COLOURS.sky),
  杯子: cup(COLOURS.lilac, 92),
  盆栽: plant,
  收音机: icon('radio', 104, lift),
};

const holes = repeated(
  BOARD.width,
  BOARD.height,
  [STEP, STEP],
  oval(STEP / 2, STEP / 2 + 2.5, 11, 11, '#fff', 'opacity=".75"') +
    oval(STEP / 2, STEP / 2, 11, 11, down('#8A5A3A', '#B98259')),
);

const [W, H] = [BOARD.width, BOARD.height];

export default art({
  room: room(
    { wall: ['#BFE0E6', '#9CCBD6'], pattern: 'planks', ink: ['#FFFFFF', 0.4], horizon: -140 },
    at(
      BOARD.x,
      BOARD.y,
      [
        shadowed(rect(-W / 2 - 13, -H / 2 - 13, W + 26, H + 26, 30, soft('#E7A868'))),
        gleam(-W / 2 + 10, -H / 2 - 9, W - 20, 5, 0.6),
        put(-W / 2, -H / 2, rect(0, 0, W, H, 20, down('#FFF3DC', '#FBE0BC')) + holes),
        rect(-W / 2, -H / 2, W, 16, 12, down('#6B3F2A33', '#6B3F2A00')),
        oval(-W * 0.2, -H * 0.3, W * 0.42, H * 0.5, glow('#FFFFFF66', '#FFFFFF00')),
      ].join(''),
    ),
    deskAt(-140, ['#E9A468', '#D08A52'], '#A9683E', -362),
    at(
      -520,
      -254,
      shadowed(rect(-138, -66, 276, 132, 28, soft('#8FA9B8'))) +
        rect(-126, -54, 252, 108, 20, down('#5E7686', '#7C95A4')) +
        rect(-126, -54, 252, 16, 10, down('#2F4A5A66', '#2F4A5A00')) +
        gleam(-110, -62, 220, 5, 0.7),
    ),
  ),
  ...things,
  ...targets(things),
  便签: note,
  勺子: teaspoon,
  // A pale copy marks the place of the note, instead of a silhouette. On the framed picture, a silhouette would look
  // like a stain.
  ...ghosts({ 便签: note }, 0.55),
  影勺子: target(teaspoon),
  书1: spine(COLOURS.coral, put(0, 4, heart('#fff', 'opacity=".8"'), 0, 0.5)),
  书2: spine(COLOURS.leaf, oval(0, 4, 8, 8, '#fff', 'opacity=".8"')),
  书3: spine(COLOURS.honey, put(0, 4, paw('#fff', 'opacity=".8"'), 0, 0.45)),
  影书3: faint(COLOURS.honey),
  影书1: faint(COLOURS.coral),
  影书2: faint(COLOURS.leaf),
  木钉: peg,
  标记: mark,
  猫手: catArm(300),
  音符: svg(34, 44, oval(11, 35, 10, 8, COLOURS.white) + line('M19 34V6c4 8 12 6 11 16', 5, COLOURS.white), {
    density: 1,
  }),
});
