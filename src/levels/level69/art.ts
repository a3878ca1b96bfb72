// A café in the evening sun: the question on a board, the answers on a table, and the cat that lives there.

import { catCloseUp } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { art, svg } from '../../art/define.ts';
import { saying } from '../../art/kit.ts';
import { chalkLetter } from '../../art/letters.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  inside,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  scatter,
  shadowed,
  soft,
  standsAt,
  street,
  surface,
  words,
} from '../../art/rooms.ts';
import { BLANK, BOARD, EDGE } from './places.ts';
import { ANSWERS, type Answer, INNOCENT, QUESTION, REMARKS, VERDICT, YIELDS } from './texts.ts';

const CHALK = '#FFF8E8';
const SLATE = '#46525C';

/** The cat and the glass that the question is about, as a child would draw them. */
const doodle = [
  line('M0 0c-4-26 4-46 18-56l2-24 16 14h20l16-14 2 24c14 10 20 30 16 56z', 5, CHALK),
  line('M90-6c26 4 34-18 24-34', 5, CHALK),
  line('M30-40v6M60-40v6M40-26q5 6 10 0', 5, '#FFC98A'),
  line('M150-58l8 56h34l8-56z', 5, '#9ADCFF'),
  line('M154-40q12 8 22 0t20 0', 4, '#9ADCFF'),
  line('M-20 4H214', 5, CHALK, 'stroke-dasharray="40 8 90 6"'),
].join('');

const board = [
  ...[-1, 1].map((side) => line(`M${side * 300} 100L${side * 330} 330`, 22, '#9C6238')),
  shadowed(
    rect(-BOARD.width / 2 - 18, -BOARD.height / 2 - 18, BOARD.width + 36, BOARD.height + 36, 26, soft('#D9935A')),
  ),
  gleam(-BOARD.width / 2, -BOARD.height / 2 - 13, BOARD.width, 5, 0.5),
  rect(-BOARD.width / 2, -BOARD.height / 2, BOARD.width, BOARD.height, 14, down(SLATE, darker(SLATE, 0.3))),
  put(
    -BOARD.width / 2,
    -BOARD.height / 2,
    scatter(6, BOARD.width, BOARD.height, (x, y, i) =>
      put(x, y, line('M-90 14C-40-30 30 34 96-14', 46, '#fff', 'opacity=".04"'), i * 40),
    ),
  ),
  ...QUESTION.map((text, i) => chalkLetter(text, -344 + text.length * 29, -82 + i * 82, 58, CHALK, i + 3)),
  put(116, -40, doodle),
  put(
    BLANK.x - BOARD.x,
    BOARD.y - BLANK.y,
    line('M-92 34q50 6 92 0t92 0', 5, '#FFD978', 'stroke-dasharray="30 5 60 4"'),
  ),
].join('');

const [FAR, NEAR] = [118, 322];
const TOP = `M${EDGE + 26} ${FAR}H920V${NEAR}H${EDGE - 14}z`;
const table = [
  rect(EDGE + 34, NEAR, 30, 260, 8, across('#B9713F', '#8A4A24')),
  rect(EDGE + 10, NEAR + 20, 1600, 44, 10, down('#8A4A24', '#A9633A')),
  shadowed(path(`M${EDGE - 14} ${NEAR - 4}H920v34H${EDGE - 2}q-12 0-12-12z`, down('#E9A86C', '#B9713F'))),
  cut(TOP, put(EDGE - 20, FAR, surface('wood', 1520, NEAR - FAR, '#F0B478'))),
  gleam(EDGE, NEAR - 3, 1500, 5, 0.55),
].join('');

/** The paving. It reaches the lower edge of the screen, however tall the browser window is. */
const paving = [
  rect(-900, 130, 1800, 400, 0, down('#E9D3BC', '#CDB19A')),
  ...[200, 290, 400].map((y) => line(`M-900 ${y}H900`, 3, '#A98668', 'opacity=".3"')),
  ...Array.from({ length: 13 }, (_, i) =>
    line(`M${(i - 6) * 130} 130L${(i - 6) * 210} 500`, 3, '#A98668', 'opacity=".25"'),
  ),
].join('');

const awning = [
  rect(-900, -500, 1800, 96, 0, soft('#FF8A78')),
  ...Array.from({ length: 15 }, (_, i) =>
    path(
      `M${i * 120 - 900}-500h120v112a60 34 0 0 1-120 0z`,
      i % 2 ? down('#FFF3E0', '#FFE2C4') : down('#FF9C8A', '#EE6A5A'),
    ),
  ),
].join('');

const PAINTS: Record<Answer, string> = { A: COLOURS.sky, B: COLOURS.leaf, C: COLOURS.honey, D: COLOURS.coral };

/** A folded card that stands on the table. */
const card = (name: Answer) =>
  svg(
    178,
    150,
    [
      path('M10 140L24 8h130l14 132z', down('#E2C4A0', '#C9A37C')),
      path('M4 144L20 14q1-8 9-8h120q8 0 9 8l16 130q0 4-6 4H10q-6 0-6-4z', down('#FFFBF2', '#FBE8CC')),
      path('M16 136L30 22h118l14 114z', 'none', `stroke="${PAINTS[name]}" stroke-width="4" stroke-linejoin="round"`),
      oval(89, 48, 25, 25, soft(PAINTS[name])),
      words(name, 89, 60, 34, '#fff'),
      words(ANSWERS[name], 89, 124, name === 'D' ? 50 : 56, '#5C3A2A'),
    ].join(''),
    { shadow: 'lift' },
  );

const glass = [
  path('M8 6h76l-10 104q-1 10-12 10H30q-11 0-12-10z', '#DDF4FF', 'opacity=".55"'),
  path('M12 40q17 8 34 0t34 0l-7 68q-1 8-10 8H29q-9 0-10-8z', down('#8FDBFF', '#4FB4EE'), 'opacity=".85"'),
  oval(46, 9, 38, 7, '#fff', 'opacity=".75"'),
  line('M20 24l6 76', 6, '#fff', 'opacity=".8"'),
].join('');

/** The photo that proves the right answer. It shows the broken glass and the cat. */
const proof = [
  shadowed(rect(14, 14, 432, 352, 12, down('#FFFFFF', '#F7EBDD'))),
  put(
    34,
    34,
    cut(
      'M0 0H392V250H0z',
      [
        rect(0, 0, 392, 250, 0, down('#FFD9B0', '#F7B98A')),
        rect(0, 170, 392, 80, 0, down('#E9D3BC', '#CDB19A')),
        put(150, 120, catCloseUp({ mood: 'cheeky' }), 0, 0.4),
        path(
          'M226 214c30-18 60-4 90-12s60 10 50 24-50 8-80 12-96 0-60-24z',
          down('#9CDFFF', '#5FBDF2'),
          'opacity=".9"',
        ),
        ...[
          [268, 196, 20],
          [306, 208, -34],
          [338, 190, 70],
          [290, 222, 120],
        ].map(([x, y, turn]) =>
          put(
            x!,
            y!,
            path('M-15 10L-6-15 5-9 14 4 4 9z', '#BFE8FF', 'stroke="#fff" stroke-width="2.5" stroke-linejoin="round"'),
            turn,
          ),
        ),
        line('M250 206q12-6 24-3', 5, '#fff', 'opacity=".8"'),
      ].join(''),
    ),
  ),
  words(VERDICT, 230, 340, 44, '#5C3A2A'),
  put(230, 16, rect(-46, -14, 92, 30, 4, '#FFD978', 'opacity=".9"'), 3),
].join('');

/** The cat's arm. Its paw and shoulder keep their shape, however long the arm becomes. */
const arm = svg(96, 420, cut('M14 34a34 34 0 0 1 68 0V320H96V420H0V320H14z', inside(catArm(420), 48, 210)), {
  shadow: 'lift',
  slice: [0, 34, 0, 96],
  density: 1,
});

const remarks = (Object.keys(ANSWERS) as Answer[]).map((name) => [`说${name}`, saying(...REMARKS[name])] as const);
const answers = (Object.keys(ANSWERS) as Answer[]).map(
  (name) => [`答${name}`, svg(180, 84, chalkLetter(ANSWERS[name], 90, 42, 62, '#FFE08A'))] as const,
);

type Named<Kind extends string, Look> = { [Name in `${Kind}${Answer}`]: Look };
type Art = (typeof answers)[number][1];

export default art({
  room: street(
    { light: 'sunset' },
    at(0, 0, paving),
    at(0, 0, awning),
    standsAt('potted-plant', -640, -110, 150),
    at(BOARD.x, BOARD.y, board),
    at(0, 0, table),
  ),
  ...lit('sunset', { A: card('A'), B: card('B'), C: card('C'), D: card('D') }),
  ...(Object.fromEntries(remarks) as Named<'说', Art>),
  ...(Object.fromEntries(answers) as Named<'答', Art>),
  yields: saying(...YIELDS),
  innocent: saying(...INNOCENT),
  arm,
  glass: svg(92, 124, glass, { shadow: 'lift' }),
  drop: svg(
    22,
    28,
    path('M11 1c4 9 10 12 10 18a10 9 0 0 1-20 0C1 13 7 10 11 1z', ball('#D6F3FF', '#7CCBF5', '#4FA9E0')),
  ),
  wrong: svg(68, 68, line('M12 14L56 54M54 10L14 58', 11, '#FF5F4C')),
  right: svg(78, 68, line('M10 36l20 22L68 10', 12, '#6BDB8E')),
  proof: svg(460, 380, proof, { density: 1.15 }),
});
