// Rock, paper, scissors at the night market, against the cat that owns the stall.

import { type CatLook, cat } from '../../art/animals.ts';
import { art, iconBody, svg } from '../../art/define.ts';
import { saying } from '../../art/kit.ts';
import {
  COLOURS,
  down,
  gleam,
  inside,
  line,
  nightMarket,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { type Gesture, hand, paw } from './hands.art.ts';

const SLEEVE = COLOURS.mint;

const arm = (body: string) => svg(420, 760, put(210, 220, body), { shadow: 'lift', density: 1.15 });

const button = (gesture: Gesture, colour: string) =>
  svg(
    136,
    136,
    `${oval(68, 73, 65, 62, '#8A4A24', 'opacity=".5"')}${oval(68, 66, 66, 64, '#FFFFFF')}${oval(68, 66, 58, 56, soft(colour))}<clipPath id="round"><circle cx="68" cy="64" r="57"/></clipPath><g clip-path="url(#round)">${put(68, 80, hand(gesture, SLEEVE), 0, 0.44)}</g>${gleam(38, 14, 60, 7, 0.5)}`,
    { shadow: 'lift' },
  );

/** A sign that demands a loss, a win or a draw. Players recognize its colour before they have read the word. */
const demand = (text: string, colour: string, thing: string) =>
  svg(
    270,
    176,
    [
      shadowed(
        `<path d="M40 0H230a40 40 0 0 1 40 40V106a40 40 0 0 1-40 40H96C84 162 66 172 42 176 54 168 58 156 58 146H40A40 40 0 0 1 0 106V40A40 40 0 0 1 40 0z" fill="#fff"/>`,
        'lift',
      ),
      rect(12, 12, 246, 122, 30, soft(colour)),
      gleam(36, 18, 198, 7, 0.4),
      words(text, 108, 100, 76, '#fff', 'stroke="#6B3F2A" stroke-opacity=".25" stroke-width="3"'),
      iconBody(thing, 206, 74, 66),
    ].join(''),
    { density: 1.25 },
  );

/** A cat that leans in from the right and gives advice. */
const adviser = (look: CatLook, says: string) =>
  svg(
    520,
    360,
    `${put(206, 222, put(-210, -170, cat({ ...look, mood: 'cheeky' })), 9, 0.62)}${inside(saying(says), 130, 56, 0.9)}`,
    { shadow: 'lift', density: 1.15 },
  );

const digit = (value: number) => svg(90, 96, words(String(value), 45, 82, 92, value > 1 ? '#7A4526' : '#FF5F4E'));

export default art({
  room: nightMarket({ light: 'neon' }),
  'cat/hand': arm(paw('hand')),
  'cat/ham': arm(paw('ham')),
  'cat/shear': arm(paw('shear')),
  'my/hand': arm(hand('hand', SLEEVE)),
  'my/ham': arm(hand('ham', SLEEVE)),
  'my/shear': arm(hand('shear', SLEEVE)),
  'button/hand': button('hand', COLOURS.honey),
  'button/ham': button('ham', COLOURS.coral),
  'button/shear': button('shear', COLOURS.sky),
  'examin/0': demand('要输', '#6FB6EA', 'broken-heart'),
  'examin/1': demand('要赢', '#FF7B6B', 'trophy'),
  'examin/2': demand('打平', '#4CC79B', 'handshake'),
  badCat0: adviser({ coat: 'grey' }, '快出石头！'),
  badCat1: adviser({ coat: 'white' }, '出布，信我！'),
  badCat2: adviser({ coat: 'black' }, '剪刀剪刀！'),
  /** A headband for serious matches. */
  headband: svg(
    300,
    110,
    [
      path('M262 40l34-22-6 26 8 22-38-10z', soft('#D93A32')),
      path('M20 34C90 8 190 8 262 34L268 66C190 42 92 42 14 66z', soft('#F2544A')),
      oval(141, 32, 17, 17, '#FFF6E6'),
      put(141, 34, rect(-3, -10, 6, 18, 3, '#F2544A') + rect(-10, -3, 20, 6, 3, '#F2544A')),
    ].join(''),
  ),
  /** A board that hangs on two ropes. */
  board: svg(
    190,
    330,
    `${line('M44 0V190M146 0V190', 8, '#C98B58')}${shadowed(`${rect(0, 178, 190, 146, 36, '#A9592C')}${rect(0, 172, 190, 144, 36, down('#F7C793', '#E09A5C'))}${rect(16, 188, 158, 112, 26, '#FFF6E6')}`)}${gleam(34, 178, 122, 6, 0.6)}${oval(44, 184, 8, 8, '#A9592C')}${oval(146, 184, 8, 8, '#A9592C')}`,
  ),
  'time/0': digit(0),
  'time/1': digit(1),
  'time/2': digit(2),
  'time/3': digit(3),
  'time/4': digit(4),
});
