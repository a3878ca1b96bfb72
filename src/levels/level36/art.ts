// The workbench of a letter cutter by lamplight: painted wooden letters, a frame for them, and a small black comma.

import { type Art, art, icon, svg } from '../../art/define.ts';
import { type Lettering, woodLetter } from '../../art/letters.ts';
import {
  at,
  ball,
  COLOURS,
  down,
  filled,
  fromAbove,
  gleam,
  hollow,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
  thing,
  words,
} from '../../art/rooms.ts';
import { glue, paintbrush } from '../../art/tools.ts';
import { CELL, CELLS, FRAME } from './places.ts';
import { CHARACTERS } from './texts.ts';

const PAINTS = ['#FF7A66', '#DCC8FF', '#FFC23A', '#FFB0CB', '#FFF1DA'];

/** Parts of characters that the font lacks. Each is cut out of a character that contains it. */
const CUT: Record<string, Lettering> = {
  饣: { of: '饥', part: [0, 0, 0.4, 1] },
  攵: { of: '故', part: [0.53, 0, 1, 1] },
  コ: { of: '己', part: [0, 0, 1, 0.57] },
  乚: { of: '己', part: [0, 0.57, 1, 1] },
};

const kinds = [...new Set(Object.values(CHARACTERS).flat())];

const parts = Object.fromEntries(
  kinds.map((kind, i) => [
    kind,
    svg(88, 88, woodLetter(CUT[kind] ?? kind, 44, 44, 84, PAINTS[(i * 2) % 5]!, 9), { shadow: 'lift' }),
  ]),
) as Record<string, Art>;

/** A block of pale wood with a letter on it. The origin is its middle. */
const block = (text: string, colour: string) =>
  [
    rect(-CELL / 2, -CELL / 2 + 5, CELL, CELL - 4, 13, '#B97A45'),
    rect(-CELL / 2, -CELL / 2, CELL, CELL - 5, 13, down('#FFE9C6', '#F3C890')),
    line('M-32-22c18-5 36 3 62-1M-30 20c20 4 34-3 60 1', 2, '#C98B58', 'opacity=".3"'),
    gleam(-32, -CELL / 2 + 4, 64, 4, 0.7),
    woodLetter(text, 0, -1, 66, colour, 5),
  ].join('');

const done = Object.fromEntries(
  Object.keys(CHARACTERS).map((character) => [
    character,
    svg(CELL, CELL, put(CELL / 2, CELL / 2, block(character, '#F25C4B')), { shadow: 'lift' }),
  ]),
) as Record<string, Art>;

/** A kitten that has curled up into a comma, seen from above. The origin is the middle of the comma. */
const kitten = ([light, fur, deep, ink]: readonly [string, string, string, string], isAwake = false) => {
  const eyes = isAwake
    ? oval(-11, -2, 5, 6, '#FFD84A') +
      oval(7, -2, 5, 6, '#FFD84A') +
      oval(-10, -2, 2, 5, '#2A2430') +
      oval(8, -2, 2, 5, '#2A2430')
    : line('M-16-3q5 5 10 0M2-3q5 5 10 0', 3, ink);
  return [
    path('M16 2C34 22 14 44-18 42-22 42-22 36-18 35-2 32 4 24 2 12z', down(fur, deep)),
    path('M-26-18l1-20c0-3 3-4 5-2l15 13zM22-18l-1-20c0-3-3-4-5-2L1-27z', deep),
    path('M-22-21l1-11 9 8zM18-21l-1-11-9 8z', '#E58A90', 'opacity=".8"'),
    oval(-2, -6, 29, 26, ball(light, fur, deep)),
    eyes,
    path('M-5 6h7l-3.500 4z', '#FF9C9C'),
    line('M-1.500 10q-4 5-8 2M-1.500 10q4 5 8 2', 2, ink),
  ].join('');
};
/** The colours of the black kitten: light, fur, shade, and the lines of the face. */
const BLACK = ['#8B8194', '#544C5C', '#3A3342', '#C9C2D2'] as const;
/** The colours of the white kitten, in the order of `BLACK`. */
const WHITE = ['#FFFFFF', '#FFF3E2', '#E9D3BC', '#8A5634'] as const;
const comma = (isAwake: boolean) => svg(84, 96, put(44, 48, kitten(BLACK, isAwake)), { shadow: 'lift' });

const frame = () => {
  const { width, height } = FRAME;
  const [left, top] = [-width / 2, -height / 2];
  return [
    shadowed(rect(left, top + 6, width, height, 26, '#7E4424')),
    put(left, top, filled('wood', width, height, { colour: '#B8703F' })),
    gleam(left + 24, top + 5, width - 48, 5, 0.35),
  ].join('');
};

const cell = ({ text, isEmpty, x, y }: (typeof CELLS)[number]) => {
  const half = CELL / 2 + 2;
  const engraved = (colour: string, opacity: number) => words(text, 0, 24, 66, colour, `opacity="${opacity}"`);
  if (text === '，' && isEmpty)
    return at(
      x,
      y,
      hollow(-half, -half, 2 * half, 2 * half, 14) +
        `<g opacity=".3">${path('M16 2C34 22 14 44-18 42-22 42-22 36-18 35-2 32 4 24 2 12z', '#FFD9A8')}${oval(-2, -6, 29, 26, '#FFD9A8')}</g>`,
    );
  if (isEmpty) return at(x, y, hollow(-half, -half, 2 * half, 2 * half, 14) + engraved('#FFD9A8', 0.3));
  return at(x, y, hollow(-half, -half, 2 * half, 2 * half, 14));
};

/** Characters that are in the frame from the start. */
const fixed = Object.fromEntries(
  CELLS.filter(({ isEmpty }) => !isEmpty).map(({ text }) => {
    const whiteComma = put(2, 0, kitten(WHITE), 0, 0.94);
    return [text, svg(CELL, CELL, put(CELL / 2, CELL / 2, text === '，' ? whiteComma : block(text, '#8A5634')))];
  }),
) as Record<string, Art>;

/** A wood shaving from a plane. */
const shaving = (x: number, y: number, turn: number, size: number) =>
  at(
    x,
    y,
    line('M-30 8c-6-22 26-30 30-10 3 15-18 17-17 4 1-9 24-6 40 6', 9, '#E9B77C') +
      line('M-30 6c-6-22 26-30 30-10 3 15-18 17-17 4 1-9 24-6 40 6', 4, '#FFE2B4'),
    turn,
    size,
  );

export default art({
  room: fromAbove(
    'board',
    { light: 'lamp' },
    at(
      0,
      -162,
      shadowed(rect(-640, -186, 1280, 372, 30, soft('#5E9C8B'))) +
        rect(
          -626,
          -172,
          1252,
          344,
          20,
          'none',
          'stroke="#fff" stroke-width="3" stroke-dasharray="14 10" opacity=".28"',
        ),
    ),
    at(FRAME.x, FRAME.y, frame()),
    ...CELLS.map(cell),
    thing(paintbrush(COLOURS.coral), -720, -40, 0.9, 24, 'lift'),
    thing(glue(), 720, -60, 0.9, -20, 'lift'),
    thing('horse-face', -500, 186, 74, 4, 'lift'),
    thing('mountain', 500, 188, 78, 0, 'lift'),
    shaving(-620, 60, 20, 0.8),
    shaving(622, 30, 160, 0.7),
    shaving(690, 280, 60, 0.9),
    shaving(-700, -250, 100, 0.9),
  ),
  ...lit('lamp', { ...parts, ...done, ...fixed }),
  逗号: comma(false),
  逗号醒: comma(true),
  ...lit('lamp', {
    cooking: icon('cooking', 190, { shadow: 'lift' }),
    rice: icon('cooked-rice', 140, { shadow: 'lift' }),
    dumpling: icon('dumpling', 130, { shadow: 'lift' }),
    noodles: icon('steaming-bowl', 160, { shadow: 'lift' }),
    shrimp: icon('fried-shrimp', 130, { shadow: 'lift' }),
    pot: icon('pot-of-food', 190, { shadow: 'lift' }),
  }),
  chip: svg(22, 14, line('M4 10c2-8 10-8 14-3', 5, '#FFE2B4')),
});
