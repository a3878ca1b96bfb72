// After school, in the low sun: a riddle on the blackboard, with a paper flower on it.

import { type Art, art, svg } from '../../art/define.ts';
import { chalkLetter, chalkLine, type Lettering } from '../../art/letters.ts';
import {
  blackboardAt,
  COLOURS,
  clockAt,
  darker,
  down,
  gleam,
  glow,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  room,
  soft,
  standsAt,
  worktopAt,
} from '../../art/rooms.ts';
import { BOARD, CLOCK, DESK, FIELD, FOUND, SLATE } from './places.ts';
import { STROKES, type Stroke, strList } from './texts.ts';

const strokes = Object.fromEntries(
  Object.entries(STROKES).map(([name, d], i) => [
    `笔画/${name}`,
    svg(400, 500, put(200, 250, chalkLine(d, 17, '#FFFFFF', i + 2)), { density: 1.25 }),
  ]),
) as Record<`笔画/${Stroke}`, Art>;

const SIZE = FOUND.size;
const MIDDLE = SIZE / 2;

/** Characters that are missing in the typeface. They are composed of parts of others. */
const COMPOSED: Record<string, [part: Lettering, y: number][]> = {
  亖: [
    [{ of: '二', part: [0, 0, 1, 0.5] }, 11],
    [{ of: '二', part: [0, 0, 1, 0.5] }, 24],
    [{ of: '二', part: [0, 0, 1, 0.5] }, 37],
    [{ of: '二', part: [0, 0.5, 1, 1] }, 52],
  ],
  咅: [
    [{ of: '音', part: [0, 0, 1, 0.52] }, 17],
    [{ of: '吉', part: [0, 0.54, 1, 1] }, 49],
  ],
};

const letter = (text: string, i: number) =>
  svg(
    SIZE,
    SIZE,
    (COMPOSED[text] ?? [[text, MIDDLE]])
      .map(([part, y]) => chalkLetter(part, MIDDLE, y, 60, '#FFFFFF', i % 7))
      .join(''),
    { density: 1 },
  );

const letters = Object.fromEntries([...new Set(strList)].map((text, i) => [`字/${text}`, letter(text, i)]));

const petals = (colour: string, reach: number, size: number, turn = 0) =>
  [0, 60, 120, 180, 240, 300]
    .map((step) => put(0, 0, oval(0, -reach, size, size * 1.1, soft(colour)), step + turn))
    .join('');

/** A paper flower, as a reward for good pupils. */
const flower = [
  path('M-14 30L-30 84L-8 72L4 88L8 34zM14 30L34 80L12 70L0 88L-6 34z', soft('#E23C3C')),
  petals('#E8473F', 36, 27, 30),
  petals('#FF6F61', 30, 25),
  oval(0, 0, 27, 27, soft('#FFD65C')),
  oval(-9, -4, 3.4, 4.6, '#7A4526'),
  oval(9, -4, 3.4, 4.6, '#7A4526'),
  line('M-8 7q4 6 8 0q4 6 8 0', 3.2, '#7A4526'),
].join('');

const slate = (() => {
  const { width, height } = SLATE;
  return [
    path(
      `M${-width * 0.32} ${height * 0.3}L${-width * 0.42} ${height / 2 + 22}h18L${-width * 0.2} ${height * 0.3}zM${width * 0.32} ${height * 0.3}L${width * 0.42} ${height / 2 + 22}h-18L${width * 0.2} ${height * 0.3}z`,
      soft(darker(COLOURS.wood, 0.2)),
    ),
    rect(-width / 2, -height / 2, width, height, 18, soft(COLOURS.wood)),
    rect(-width / 2 + 14, -height / 2 + 14, width - 28, height - 28, 8, down('#35475A', '#4A6078')),
    chalkLetter('小红花', 0, -height / 2 + 32, 26),
    gleam(-width / 2 + 16, -height / 2 + 5, width - 32, 4, 0.5),
  ].join('');
})();

/** Squares like those in an exercise book, one for each character that must be found. */
const squares = (() => {
  const { x, y, columns, rows, pitch } = FOUND;
  const half = pitch / 2 - 4;
  const square = chalkLine(`M${-half}${-half}L${half}${-half}L${half} ${half}L${-half} ${half}L${-half}${-half}`, 3);
  const cross = line(`M0${-half + 8}V${half - 8}M${-half + 8} 0H${half - 8}`, 2, '#FFF8E8', 'stroke-dasharray="5 7"');
  return Array.from({ length: columns * rows }, (_, i) =>
    put(
      x - BOARD.x + ((i % columns) - (columns - 1) / 2) * pitch,
      BOARD.y - y + (Math.floor(i / columns) - (rows - 1) / 2) * pitch,
      `<g opacity=".34">${square}${cross}</g>`,
    ),
  ).join('');
})();

const PINK = '#FFB0C4';

/** Traces of chalk that was not wiped off completely. */
const wiped = (x: number, y: number, turn: number) =>
  put(x, y, rect(-130, -22, 260, 44, 22, '#FFFFFF', 'opacity=".05"'), turn);

export default art({
  room: room(
    {
      light: 'sunset',
      wall: ['#FFF0D2', '#FBD9A6'],
      pattern: 'plain',
      wainscot: { look: 'planks', height: 130, colours: ['#CFE6D6', '#A5CDB6'] },
      horizon: DESK - 30,
    },
    blackboardAt(
      BOARD.x,
      BOARD.y,
      BOARD.width,
      BOARD.height,
      [
        wiped(300, 90, -8),
        wiped(120, 180, 6),
        wiped(-180, -170, 12),
        chalkLetter('找出图里的32个字', 52, BOARD.y - FIELD.y + 4, 37, '#FFE9A0'),
        squares,
      ].join(''),
    ),
    clockAt(CLOCK.x, CLOCK.y, 58),
    worktopAt(DESK + 26, -420, 'wood', '#E8A56C', '#F2B984', false),
    standsAt('books', -590, DESK - 18, 130),
    standsAt('red-apple', -486, DESK - 30, 66),
  ),
  ...strokes,
  ...letters,
  eyes: svg(
    130,
    44,
    [31, 99]
      .map((x) => oval(x, 22, 17, 18, PINK) + oval(x + 4, 20, 8, 10, '#35604F') + oval(x + 7, 15, 4, 4, '#FFF'))
      .join(''),
  ),
  smile: svg(
    130,
    44,
    [
      oval(17, 16, 13, 9, PINK, 'opacity=".8"'),
      oval(113, 16, 13, 9, PINK, 'opacity=".8"'),
      line('M43 22q11 15 22 0q11 15 22 0', 6, PINK),
    ].join(''),
  ),
  ...lit('sunset', {
    小红花: svg(140, 160, put(70, 66, flower), { shadow: 'lift' }),
    slate: svg(SLATE.width, SLATE.height + 24, put(SLATE.width / 2, SLATE.height / 2, slate), { shadow: 'rest' }),
  }),
  hand: svg(26, 110, path('M9 4h8l3 70a7 7 0 0 1-14 0z', soft(COLOURS.coral)) + oval(13, 8, 8, 8, '#D9483B'), {
    shadow: 'lift',
  }),
  field: svg(
    FIELD.width,
    FIELD.height,
    [
      rect(0, 0, FIELD.width, FIELD.height, 26, '#FFFAF0'),
      rect(
        6,
        6,
        FIELD.width - 12,
        FIELD.height - 12,
        21,
        'none',
        'stroke="#F0C48A" stroke-width="4" stroke-dasharray="14 10"',
      ),
    ].join(''),
    { shadow: 'lift' },
  ),
  bubble: svg(
    170,
    140,
    [
      path(
        'M40 0H130a40 40 0 0 1 40 40V66a40 40 0 0 1-40 40H104L84 138 74 106H40A40 40 0 0 1 0 66V40A40 40 0 0 1 40 0z',
        '#FFFFFF',
      ),
      put(52, 46, flower, 0, 0.56),
      line('M92 54h30M112 42l14 12-14 12', 8, COLOURS.coral),
      rect(132, 34, 26, 38, 5, '#4A6078'),
    ].join(''),
    { shadow: 'lift' },
  ),
  mote: svg(12, 12, oval(6, 6, 6, 6, glow('#FFF3C8', '#FFF3C800'))),
});
