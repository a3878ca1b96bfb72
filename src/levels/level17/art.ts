// An exam after school: a blackboard in the low sun, and the arm, the desk and the cap of the teacher, a cat.

import { catArm } from '../../art/catArm.ts';
import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  room,
  scatter,
  shadowed,
  thing,
  windowAt,
  words,
} from '../../art/rooms.ts';

const CHALK = '#FFF8E8';
const [WIDTH, HEIGHT] = [1180, 500];

/** Faint traces of yesterday's chalk. */
const wiped = scatter(9, WIDTH, HEIGHT, (x, y, i) =>
  put(
    x,
    y,
    line('M-130 20C-60-40 40 50 140-20', 60 + (i % 3) * 22, '#FFFFFF', `opacity="${i % 2 ? 0.035 : 0.05}"`),
    i * 31,
  ),
);

const blackboard = [
  shadowed(rect(-WIDTH / 2 - 22, -HEIGHT / 2 - 22, WIDTH + 44, HEIGHT + 44, 24, down('#E8A968', '#B9713F'))),
  gleam(-WIDTH / 2, -HEIGHT / 2 - 16, WIDTH, 5, 0.5),
  rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 10, down('#3F7F69', '#2F6453')),
  put(-WIDTH / 2, -HEIGHT / 2, wiped),
  rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, 26, 8, down('#173A2E66', '#173A2E00')),
  line(`M0 ${-HEIGHT / 2 + 30}V${HEIGHT / 2 - 40}`, 5, CHALK, 'opacity=".5" stroke-dasharray="26 9 60 7"'),
  `<rect x="46" y="-208" width="484" height="406" rx="26" fill="#173A2E" opacity=".22"/>`,
  `<rect x="46" y="-208" width="484" height="406" rx="26" fill="none" stroke="${CHALK}" stroke-width="4" stroke-dasharray="16 13" stroke-linecap="round" opacity=".7"/>`,
  // The ledge with pieces of chalk and a sponge.
  shadowed(rect(-WIDTH / 2 - 30, HEIGHT / 2 + 10, WIDTH + 60, 24, 12, down('#F3C08A', '#B9713F')), 'lift'),
  rect(-430, HEIGHT / 2 - 2, 52, 14, 6, '#FF9C8A'),
  rect(-366, HEIGHT / 2 - 2, 40, 14, 6, '#9BEBCB'),
  rect(-312, HEIGHT / 2 - 2, 58, 14, 6, '#FFFFFF'),
  shadowed(
    rect(-230, HEIGHT / 2 - 24, 96, 36, 10, down('#FFD978', '#E9A23B')) +
      rect(-230, HEIGHT / 2 - 2, 96, 14, 6, '#6B5A66'),
    'lift',
  ),
].join('');

/** The chalk texture of the digits that the player writes. It has small gaps. */
const chalk = [
  rect(0, 0, 484, 406, 0, CHALK, 'opacity=".96"'),
  repeated(
    484,
    406,
    [58, 50],
    Array.from({ length: 34 }, (_, i) =>
      rect(((i * 0.754) % 1) * 54, ((i * 0.569) % 1) * 46, 2 + (i % 4) * 1.6, 2 + (i % 2), 1, '#5F917F'),
    ).join(''),
    -24,
  ),
].join('');

const piece = put(
  4,
  86,
  [
    path('M0 0L10-22 60-72c10-8 24 6 16 16L22-6z', down('#FFFFFF', '#E6DED4')),
    path('M16-18L66-68', 'none', 'stroke="#fff" stroke-width="6" stroke-linecap="round"'),
    path('M40-52L60-72c10-8 24 6 16 16L56-36z', down('#86CFF5', '#5FA9D8')),
  ].join(''),
);

export default art({
  room: room(
    {
      light: 'sunset',
      wall: ['#FFF0D6', '#FBDDB8'],
      pattern: 'plain',
      wainscot: { look: 'panels', height: 150, colours: ['#F0B987', '#D99460'] },
      horizon: -330,
      floor: ['#D99C6C', '#B87448'],
    },
    windowAt(-800, 120, COLOURS.apricot),
    windowAt(800, 120, COLOURS.apricot),
    at(0, 12, blackboard),
    thing('globe-showing-asia-australia', -640, -268, 120, 0, 'lift'),
    thing('books', 640, -280, 110, 0, 'lift'),
  ),
  chalk: svg(484, 406, chalk, { density: 0.9 }),
  piece: svg(92, 92, piece, { shadow: 'lift' }),
  arm: { ...catArm(560), turn: 180 },
  /** The desk in front of the teacher. */
  desk: svg(
    330,
    260,
    `${shadowed(rect(14, 30, 302, 250, 18, down('#E0A066', '#B9713F')))}${rect(0, 8, 330, 34, 14, down('#FFD3A0', '#E0A066'))}${gleam(16, 13, 298, 6, 0.5)}${rect(44, 62, 242, 220, 14, '#8A4A24', 'opacity=".2"')}${oval(165, 84, 35, 35, down('#FFF6E6', '#FFE3BF'))}${words('B', 165, 103, 54, '#FF6B5C')}`,
  ),
  cap: icon('graduation-cap', 250),
  /** A picture for the card with the rules: a plus sign turns into a times sign. */
  change: svg(
    230,
    120,
    rect(0, 0, 230, 120, 24, down('#3F7F69', '#2F6453')) +
      line('M30 60H74M52 38V82', 10, CHALK, 'opacity=".6"') +
      line('M98 60h34M122 48l12 12-12 12', 7, CHALK) +
      line('M164 42l36 36M200 42l-36 36', 12, '#FFD25C'),
  ),
  dust: svg(18, 18, oval(9, 9, 8, 8, glow('#FFFFFF', '#FFFFFF88', '#FFFFFF00'))),
});
