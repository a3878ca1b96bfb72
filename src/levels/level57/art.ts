// An exam on a spring morning: sentences on a scroll, red marks for their pauses, and the paw that judges the answers.

import { type CatLook, cat, driedFish, sitting } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { art, iconBody, svg } from '../../art/define.ts';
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
  heart,
  inside,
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
import { scrubBrush } from '../../art/tools.ts';
import { ANSWERS, DISH, PAPER, SENTENCES } from './texts.ts';

const { width: WIDTH, height: HEIGHT } = PAPER;
/** The height of the upper part of the scroll, which contains the sentence. */
const TOP = 280;
const INK = '#33272B';
const RED = '#E2442F';
const bubble = ball('#FFFFFF', '#E3F4FF', '#B4DDF2');
const NUMBERS = ['一', '二', '三', '四', '五'];

const sentence = (i: number) => {
  const { letters, gaps } = SENTENCES[i]!;
  const here = ({ x, y }: { x: number; y: number }) => [x - PAPER.x + WIDTH / 2, PAPER.y - y + HEIGHT / 2] as const;
  return svg(
    WIDTH,
    TOP,
    [
      words(`第${NUMBERS[i]}句　停${NUMBERS[ANSWERS[i]!.length - 1]}次`, WIDTH / 2, 36, 30, '#A5694A'),
      ...gaps.map((gap) => put(...here(gap), line('M7-30L-7 30', 4, RED, 'stroke-dasharray="1 11" opacity=".55"'))),
      ...letters.map(({ text, ...spot }, n) => inkLetter(text, ...here(spot), 88, INK, (n % 5) + 2)),
    ].join(''),
    { density: 1.1 },
  );
};

/** Ink that has run on wet paper. */
const wash = (x: number, y: number, width: number) =>
  oval(x, y, width, 13, '#8FB3A0', 'opacity=".4"') +
  oval(x + width * 0.2, y + 5, width * 0.7, 8, '#5E8A7A', 'opacity=".3"');

const sits = (look: CatLook, x: number, more = '') => put(x, 176, sitting(cat(look) + more, 178));

const hat = (name: string, size: number, y = 60) => iconBody(name, 210, y, size);

/** Paintings of what the three sentences mean. */
const paintings = [
  // A cat has understood that another cat likes dried fish.
  [
    wash(470, 172, 360),
    sits({ mood: 'cheeky' }, 250),
    iconBody('light-bulb', 372, 40, 62, -12),
    sits({ coat: 'white', mood: 'inLove' }, 520),
    put(712, 118, driedFish, -8, 1.35),
    put(640, 46, heart('#F2746B'), 12, 0.9),
    put(676, 26, heart('#F2746B'), -8, 0.6),
  ],
  // Masters of different trades.
  [
    wash(460, 172, 400),
    sits({}, 150, hat('rescue-workers-helmet', 200)),
    sits({ coat: 'grey', mood: 'cheeky' }, 356, hat('top-hat', 170, 34)),
    sits({ coat: 'calico', mood: 'happy' }, 562, hat('graduation-cap', 220)),
    sits({ coat: 'siamese' }, 768, hat('crown', 150, 48)),
  ],
  // A brush that brushes another brush.
  [
    wash(470, 172, 380),
    ...[330, 372, 414, 450, 494].map((x, i) => oval(x, 140 - (i % 2) * 26, 26 - (i % 3) * 5, 25 - (i % 3) * 5, bubble)),
    inside(scrubBrush(COLOURS.mint), 300, 104, 1.05, 70),
    inside(scrubBrush(COLOURS.coral), 520, 104, 1.05, -70),
    sits({ mood: 'amazed' }, 730),
    words('？', 842, 74, 84, RED),
  ],
].map((parts) => svg(920, 190, parts.join(''), { density: 1 }));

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

/** The paw's verdict: a print for a right answer, scratches for a wrong one. */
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

/** An ink stone with a puddle of ink. */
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
    at(DISH.x, DISH.y, dish, 0, 0.86),
    at(-770, 60, inkStone, 84),
    at(770, 40, tea),
    at(-760, -180, brush, 74),
    tread(-560, -234, -60),
    tread(720, -240, -30),
    tread(762, -190, -18),
    tread(744, -130, -26),
  ),
  句1: sentence(0),
  句2: sentence(1),
  句3: sentence(2),
  画1: paintings[0]!,
  画2: paintings[1]!,
  画3: paintings[2]!,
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
