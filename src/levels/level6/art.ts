// The wall of a workshop: a board with holes, and pegs in a tin.

import { catArm } from '../../art/catArm.ts';
import { art, svg, targets } from '../../art/define.ts';
import {
  at,
  COLOURS,
  deskAt,
  down,
  ghosts,
  gleam,
  glow,
  line,
  oval,
  put,
  rect,
  repeated,
  room,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { cup } from '../../art/things.ts';
import { scissors, tape } from '../../art/tools.ts';
import { BOARD, STEP } from './board.ts';
import * as things from './things.art.ts';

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
  oval(30, 30, 26, 26, '#35B37E', 'opacity=".2"') +
    oval(
      30,
      30,
      25,
      25,
      'none',
      'stroke="#35B37E" stroke-width="5" stroke-dasharray="9.600 10" stroke-linecap="round" opacity=".85"',
    ),
);

const hung = {
  木板1: things.plank,
  木板2: things.plank,
  钟: things.clock,
  相框: things.photo,
  画: things.painting,
  剪刀: scissors(COLOURS.coral),
  胶带卷: tape(COLOURS.sky),
  杯子: cup(COLOURS.lilac, 92),
  盆栽: things.plant,
  音箱1: things.speaker,
  音箱2: things.speaker,
  笔筒: things.holder,
  笔1: things.pencil,
  笔2: things.pen,
  ...things.notes,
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
      -560,
      -260,
      shadowed(rect(-84, -84, 168, 168, 28, soft('#8FA9B8'))) +
        rect(-73, -73, 146, 146, 20, down('#5E7686', '#7C95A4')) +
        rect(-73, -73, 146, 16, 10, down('#2F4A5A66', '#2F4A5A00')) +
        gleam(-60, -81, 120, 5, 0.7),
    ),
  ),
  ...hung,
  ...targets(hung),
  ...things.books,
  ...ghosts(things.books),
  木钉: peg,
  标记: mark,
  猫手: catArm(300),
  音符: svg(34, 44, oval(11, 35, 10, 8, COLOURS.white) + line('M19 34V6c4 8 12 6 11 16', 5, COLOURS.white), {
    density: 1,
  }),
});
