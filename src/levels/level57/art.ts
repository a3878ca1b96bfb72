// An examination on a spring morning: brush and ink on a long scroll, red slips for the pauses, and a strict paw.

import { catArm } from '../../art/catArm.ts';
import { art, svg } from '../../art/define.ts';
import { inkLetter } from '../../art/letters.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  down,
  fromAbove,
  gleam,
  glow,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { ANSWERS, DISH, PAPER, SENTENCES } from './texts.ts';

const [WIDTH, HEIGHT] = [1180, 314];
const INK = '#33272B';
const RED = '#E2442F';
const NUMBERS = ['一', '二', '三', '四', '五'];

const sentence = (i: number) => {
  const { letters, gaps } = SENTENCES[i]!;
  const here = ({ x, y }: { x: number; y: number }) => [x - PAPER.x + WIDTH / 2, PAPER.y - y + HEIGHT / 2] as const;
  return svg(
    WIDTH,
    HEIGHT,
    [
      words(`第${NUMBERS[i]}句　停${NUMBERS[ANSWERS[i]!.length - 1]}次`, WIDTH / 2, 50, 36, '#A5694A'),
      ...gaps.map((gap) => put(...here(gap), line('M7-30L-7 30', 4, RED, 'stroke-dasharray="1 11" opacity=".55"'))),
      ...letters.map(({ text, ...spot }, n) => inkLetter(text, ...here(spot), 88, INK, (n % 5) + 2)),
    ].join(''),
    { density: 1.1 },
  );
};

const slip = (x: number, y: number) =>
  put(
    x,
    y,
    [
      line('M13-34L-13 38', 19, '#9E2418'),
      line('M13-38L-13 34', 19, RED),
      line('M10-38L-14 28', 4, '#FF9C84', 'opacity=".9"'),
      line('M12-30l-3 8', 7, '#FFD978'),
    ].join(''),
  );

/** What the paw leaves: a print for a good reader, scratches for a bad one. */
const verdict = (text: string, body: string) => svg(150, 150, put(75, 60, body) + inkLetter(text, 75, 126, 40, RED, 6));
const SCRATCHES = [-34, 0, 34].map((x) =>
  path(`M${x + 22}-50C${x + 16}-20 ${x - 2} 20 ${x - 20} 46 ${x - 12} 10 ${x + 4}-24 ${x + 22}-50z`, INK),
);

const scroll = [
  shadowed(rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 6, '#FFF6E2')),
  put(
    -WIDTH / 2,
    -HEIGHT / 2,
    repeated(WIDTH, HEIGHT, [180, 90], line('M10 20q40 8 80 0M100 64q30-6 60 0', 2, '#D9B98C', 'opacity=".35"')),
  ),
  rect(-WIDTH / 2, -HEIGHT / 2, WIDTH, 12, 0, soft('#7FB8A4')),
  rect(-WIDTH / 2, HEIGHT / 2 - 12, WIDTH, 12, 0, soft('#7FB8A4')),
  ...[-1, 1].map((side) =>
    put(
      (side * WIDTH) / 2,
      0,
      shadowed(
        rect(-9, -HEIGHT / 2 + 10, 18, HEIGHT + 18, 9, '#7A3F22') +
          rect(-20, -HEIGHT / 2 - 4, 40, HEIGHT + 8, 12, across('#C98B58', '#F3C890', '#A9683C')),
      ),
    ),
  ),
].join('');

/** A stone with a pond of ink. */
const inkStone = [
  shadowed(rect(-86, -54, 172, 108, 26, soft('#8C7F8A'))),
  rect(-70, -40, 140, 80, 20, down('#5E525E', '#7A6D78')),
  oval(-22, 0, 40, 29, ball('#5B4A55', '#33272B', '#1F171A')),
  oval(-34, -10, 12, 6, '#fff', 'opacity=".35"'),
  rect(26, -24, 26, 48, 6, across('#4A3C42', '#2B2024')),
  rect(30, -14, 18, 28, 2, '#FFC457', 'opacity=".8"'),
].join('');

const brush = [
  shadowed(rect(-118, -7, 196, 14, 7, down('#F0C27E', '#C98646')), 'lift'),
  line('M-104-3H70', 3, '#fff', 'opacity=".5"'),
  rect(70, -10, 18, 20, 4, COLOURS.coral),
  path('M88-10c30-4 44 4 60 10-16 6-30 14-60 10z', down('#5B4A55', '#33272B')),
].join('');

const dish = [
  shadowed(oval(0, 6, 138, 84, '#C9A98C')),
  oval(0, 0, 138, 84, soft('#FFF6E6')),
  oval(0, 4, 116, 67, down('#E6D2BC', '#FFF6E8')),
  ...[0, 60, 120, 180, 240, 300].map((turn) =>
    put(
      126 * Math.cos((turn * Math.PI) / 180),
      76 * Math.sin((turn * Math.PI) / 180),
      oval(0, 0, 6, 5, '#7FB8A4', 'opacity=".7"'),
    ),
  ),
].join('');

const tea = [
  shadowed(oval(0, 0, 62, 60, soft('#FFFFFF'))),
  oval(0, 0, 48, 46, ball('#C9E08A', '#9CC25E', '#6F9A3E')),
  path('M-10 4c10-14 26-12 30-4-10 10-22 12-30 4z', '#5F8A3A', 'opacity=".8"'),
  oval(-18, -18, 12, 7, '#fff', 'opacity=".6"'),
].join('');

const tread = (x: number, y: number, turn: number) => at(x, y, paw(INK, 'opacity=".2"'), turn, 0.62);

export default art({
  room: fromAbove(
    'wood',
    { light: 'morning', colour: '#C98A5C' },
    at(PAPER.x, PAPER.y, scroll),
    at(DISH.x, DISH.y, dish),
    at(-770, 60, inkStone, 84),
    at(770, 40, tea),
    at(-40, -322, brush, 2),
    tread(-560, -60, -60),
    tread(150, -322, -80),
    tread(230, -300, -70),
    tread(310, -326, -84),
    tread(390, -304, -74),
  ),
  句1: sentence(0),
  句2: sentence(1),
  句3: sentence(2),
  ...lit('morning', { 停顿: svg(60, 100, slip(30, 48), { shadow: 'lift' }) }),
  tips: svg(
    420,
    74,
    shadowed(rect(0, 0, 420, 70, 18, soft('#FFF3DC')), 'lift') +
      gleam(20, 6, 380, 4, 0.7) +
      words('请把', 50, 46, 31) +
      put(98, 35, slip(0, 0), 0, 0.6) +
      words('拖到你觉得对的位置', 262, 46, 31),
  ),
  win: verdict('通顺', paw(RED, 'transform="scale(1.700)"')),
  fail: verdict('不通', SCRATCHES.join('')),
  arm: catArm(460),
  petal: svg(
    26,
    20,
    path('M2 10C6 0 18-2 24 6c-2 2-2 4 0 6-6 8-18 8-22-2z', down('#FFE3EC', '#FFB3C8')) +
      oval(8, 10, 4, 3, glow('#FF8FAE', '#FF8FAE00')),
  ),
});
