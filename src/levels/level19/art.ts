// A cat and its ball of wool, made of cut paper, on a cutting mat. The face is not painted yet. The arm of a real cat
// reaches for the ball.

import { catArm } from '../../art/catArm.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { inkLetter } from '../../art/letters.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  cut,
  down,
  fromAbove,
  gleam,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  scatter,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { INKSTONE, PAGE, PIECES, type STROKES } from './places.ts';

const INK = '#33272B';
const GINGER = '#F7AE5C';
const lift = { shadow: 'lift', density: 1.25 } as const;

type Name = keyof typeof PIECES;
type Spot = readonly [x: number, y: number];

// ---- outlines of the pieces of paper, measured from the middle of the screen with y downwards

const HEAD = 'M-50-184C60-186 106-134 106-74C106-6 44 34-50 34C-144 34-206-6-206-74C-206-134-160-186-50-184z';
const EAR = 'M-196-112C-212-170-214-232-200-246C-184-258-122-212-96-172C-110-140-150-116-196-112z';
const BODY = 'M-50 6C26 6 74 100 88 190C98 262 60 296-50 296C-160 296-198 262-188 190C-174 100-126 6-50 6z';
const LEG = 'M-136 126C-136 100-72 100-72 126L-66 270C-66 304-142 304-142 270z';
const ARM = 'M8 78C40 66 110 84 158 92C204 98 206 160 164 170C120 172 60 160 18 140C-8 126-12 88 8 78z';
const SCARF = 'M-148 22C-110 50 10 50 48 22C60 34 56 56 46 64C10 86-110 86-146 64C-156 56-160 34-148 22z';
const MUZZLE = 'M-50-62C-6-64 18-40 18-16C18 10-14 24-50 24C-86 24-118 10-118-16C-118-40-94-64-50-62z';
/** Bézier curve along the middle of the tail: its end at the body, then three points for each segment. */
const TAIL_WAY = [
  [-168, 274],
  [-262, 296],
  [-308, 226],
  [-268, 160],
  [-246, 122],
  [-246, 84],
  [-276, 62],
] as const;
const TAIL = `M${TAIL_WAY[0]}C${TAIL_WAY.slice(1, 4)}C${TAIL_WAY.slice(4)}`;
const WOOL = 'M222 168a64 64 0 1 0 .1 0z';

/** Mirrors a drawing to the other side of the face. */
const mirrored = (body: string) => `<g transform="translate(-100 0) scale(-1 1)">${body}</g>`;

/** Paper with a white rim, as if cut out with scissors. */
const paper = (outline: string, colour: string, inside = '') =>
  path(outline, '#FFFDF8', 'stroke="#FFFDF8" stroke-width="13" stroke-linejoin="round"') +
  path(outline, soft(colour)) +
  cut(outline, inside);

const dots = (colour: string, step = 30) =>
  put(
    -340,
    -300,
    repeated(
      700,
      640,
      [step, step],
      oval(step / 4, step / 4, 4, 4, colour) + oval(step * 0.75, step * 0.75, 4, 4, colour),
    ),
  );
const stripes = (colour: string, step: number, turn: number) =>
  put(-340, -300, repeated(700, 640, [step, step], rect(0, 0, step * 0.42, step, 0, colour), turn));

const tail = (width: number, colour: string, more = '') => line(TAIL, width, colour, more);

const BODIES: Record<Name, string> = {
  尾巴:
    tail(61, '#FFFDF8') +
    tail(48, '#F39C47') +
    path(TAIL, 'none', 'stroke="#E17F2E" stroke-width="48" stroke-dasharray="20 38"') +
    line('M-262 84C-264 76-268 70-276 62', 48, '#FFF3DF'),
  身体: paper(
    BODY,
    GINGER,
    stripes('#FFFFFF33', 26, 24) +
      path(
        'M-50 60C4 60 34 130 34 200C34 262 0 300-50 300C-100 300-134 262-134 200C-134 130-104 60-50 60z',
        '#FFF3DF',
      ) +
      [0, 1, 2].map((i) => path(`M100 ${140 + i * 44}l-42 6c-8 2-8 14 0 15l44 0z`, '#E17F2E')).join(''),
  ),
  左耳: paper(
    EAR,
    '#F39C47',
    path('M-186-136C-196-176-198-212-190-222C-178-226-140-194-122-170C-136-152-160-140-186-136z', '#FF9C8A'),
  ),
  右耳: '',
  左爪: paper(
    LEG,
    '#F9B86C',
    path('M-150 254C-130 236-80 236-58 254V310H-150z', '#FFF8EC') + line('M-116 274v16M-92 274v16', 5, '#E9C199'),
  ),
  围巾:
    paper(SCARF, COLOURS.blue, dots('#FFFFFFB0', 26)) +
    oval(-50, 76, 25, 25, '#FFFDF8') +
    oval(-50, 76, 20, 20, ball('#FFF0B0', '#FFC83D', '#D98A1E')) +
    oval(-50, 80, 5, 5, '#8A5A1E') +
    line('M-50 84v9M-68 74h36', 3, '#B8781E'),
  头: paper(
    HEAD,
    GINGER,
    dots('#FFFFFF3A', 34) +
      path('M106-190V-20C70-10 40-20 12-44C-16-84-4-150 40-190z', '#FFD9A0') +
      [-150, 50].map((x) => oval(x, -34, 26, 16, '#FF8B7A', 'opacity=".5"')).join(''),
  ),
  口鼻:
    paper(MUZZLE, '#FFF6E6') +
    path('M-72-48C-72-58-28-58-28-48C-28-38-42-28-50-28S-72-38-72-48z', soft('#FF7F6E')) +
    gleam(-64, -51, 18, 5, 0.7),
  毛线球: paper(
    WOOL,
    '#FF7FA0',
    [-40, -20, 0, 20, 40]
      .map((x) => line(`M${222 + x * 1.5} 150q${-x * 1.4 - 30} 80 0 170`, 5, '#D9527A', 'opacity=".7"'))
      .join('') +
      [-36, -12, 12, 36]
        .map((y) => line(`M150 ${232 + y}q72 ${y * 0.8 - 24} 146 0`, 5, '#FFC2D2', 'opacity=".85"'))
        .join(''),
  ),
  右爪: paper(
    ARM,
    '#F9B86C',
    path('M146 60C128 100 132 150 150 190H220V60z', '#FFF8EC') +
      line('M178 110h16M180 130h17M178 150h16', 5, '#E9C199') +
      [0, 1].map((i) => path(`M${64 + i * 34} 70l5 30c2 7 13 7 14 0l2-30z`, '#E17F2E')).join(''),
  ),
};
BODIES.右耳 = mirrored(BODIES.左耳);

/** The picture of each piece of paper. The coordinates in its drawing are those of the whole cat. */
const pieces = Object.fromEntries(
  Object.entries(PIECES).map(([name, { x, y, width, height }]) => [
    name,
    svg(width, height, put(width / 2 - x, height / 2 + y, BODIES[name as Name]), lift),
  ]),
) as Record<Name, Art>;

// ---- the sketch on the page

/** Colour of the page in the morning light of the room. */
const PAPER = '#FFF6E7';
const pencil = (outline: string, more = '') =>
  path(outline, PAPER, `stroke="#A59A93" stroke-width="3.500" stroke-dasharray="13 8" stroke-linecap="round" ${more}`);
/** Returns the outline of a shape that follows a curve. It has the same thickness everywhere, and a round tip. */
function around(way: readonly (readonly [number, number])[], thick: number) {
  const sides: [string[], string[]] = [[], []];
  for (let bend = 0; bend + 3 < way.length; bend += 3)
    for (let t = 0; t <= 1; t += 0.1) {
      const u = 1 - t;
      const [a, b, c, d] = way.slice(bend, bend + 4) as [Spot, Spot, Spot, Spot];
      const at = (i: 0 | 1) => u ** 3 * a[i] + 3 * u * u * t * b[i] + 3 * u * t * t * c[i] + t ** 3 * d[i];
      const lean = (i: 0 | 1) => u * u * (b[i] - a[i]) + 2 * u * t * (c[i] - b[i]) + t * t * (d[i] - c[i]);
      const half = thick / 2 / Math.hypot(lean(0), lean(1));
      for (const [i, side] of [half, -half].entries())
        sides[i]!.push(`${(at(0) - lean(1) * side).toFixed(1)} ${(at(1) + lean(0) * side).toFixed(1)}`);
    }
  const [there, back] = sides;
  return `M${there.join('L')}A${thick / 2} ${thick / 2} 0 0 0 ${back.reverse().join('L')}`;
}

const sketch = [
  pencil(around(TAIL_WAY, 47)),
  pencil(BODY),
  pencil(EAR),
  mirrored(pencil(EAR)),
  pencil(LEG),
  pencil(SCARF),
  oval(-50, 76, 19, 19, PAPER, 'stroke="#A59A93" stroke-width="3.500" stroke-dasharray="9 7"'),
  pencil(HEAD),
  pencil(MUZZLE),
  pencil(WOOL),
  pencil(ARM),
].join('');

const sheet = at(
  PAGE.x,
  PAGE.y,
  put(8, 12, rect(-PAGE.width / 2, -PAGE.height / 2, PAGE.width, PAGE.height, 10, '#D9C7AE'), -1.2) +
    shadowed(rect(-PAGE.width / 2, -PAGE.height / 2, PAGE.width, PAGE.height, 10, down('#FFFFFF', '#FFF9EE'))) +
    [-1, 1]
      .map((side) =>
        put(
          side * (PAGE.width / 2 - 26),
          -PAGE.height / 2 + 14,
          rect(-56, -16, 112, 32, 3, '#FFD978', 'opacity=".85"') +
            line('M-40-8v16M-20-8v16M0-8v16M20-8v16M40-8v16', 3, '#fff', 'opacity=".5"'),
          side * -38,
        ),
      )
      .join(''),
);

const MAT = '#4FA596';

const mat = at(
  0,
  -10,
  shadowed(rect(-760, -440, 1520, 880, 34, soft(MAT))) +
    put(
      -736,
      -416,
      repeated(1472, 832, [64, 64], '<path d="M0 0h64v2.500H0zM0 0h2.500v64H0z" fill="#fff" opacity=".32"/>'),
    ) +
    rect(-736, -416, 1472, 832, 14, 'none', 'stroke="#fff" stroke-width="4" opacity=".55"') +
    scatter(46, 1440, 800, (x, y, i) =>
      put(
        x - 720,
        y - 400,
        i % 3
          ? path('M0-8L9 6H-8z', [COLOURS.coral, COLOURS.honey, '#FFFDF8', COLOURS.sky][i % 4]!)
          : line('M-8 0q8-10 16 0', 5, '#FFFDF8'),
        i * 47,
      ),
    ),
);

const inkstone = at(
  INKSTONE.x,
  INKSTONE.y,
  shadowed(rect(-100, -62, 200, 124, 30, soft('#8C7F8A'))) +
    rect(-84, -47, 168, 94, 24, down('#5E525E', '#7A6D78')) +
    oval(-26, 0, 48, 35, ball('#5B4A55', INK, '#1F171A')) +
    oval(-40, -12, 14, 7, '#fff', 'opacity=".35"') +
    rect(34, -30, 32, 60, 7, across('#4A3C42', '#2B2024')) +
    rect(40, -17, 20, 34, 2, '#FFC457', 'opacity=".8"'),
);

// ---- ink

/** Creates a picture of ink strokes. The origin of their coordinates is the middle of the picture. */
const stroke = (width: number, height: number, ...bodies: string[]) =>
  svg(width, height, put(width / 2, height / 2, bodies.join('')));

const whisker = (y: number, lean: number) =>
  path(
    `M58 ${y * 0.5}C20 ${y - 8}-20 ${y + lean * 0.5 - 7}-62 ${y + lean}C-20 ${y + lean * 0.5 + 5} 20 ${y + 6} 58 ${y * 0.5 + 5}z`,
    INK,
  );
const whiskers = [whisker(-30, -16), whisker(0, 0), whisker(30, 16)].join('');

const eye = [
  path('M0-34C20-34 29-16 28 4C27 24 14 35 0 35S-27 24-28 4C-29-16-20-34 0-34z', INK),
  oval(9, -13, 9, 11, '#fff'),
  oval(-9, 15, 5, 6, '#fff', 'opacity=".85"'),
].join('');

const strokes: Record<keyof typeof STROKES, Art> = {
  额纹: stroke(
    112,
    66,
    path('M-7-30C-3-34 5-34 8-30C10-6 6 20 1 30C-5 20-9-6-7-30z', INK),
    path('M-42-24C-38-29-31-29-28-24C-24-8-24 8-27 20C-34 10-41-8-42-24z', INK),
    path('M42-24C38-29 31-29 28-24C24-8 24 8 27 20C34 10 41-8 42-24z', INK),
  ),
  左眼: stroke(64, 76, eye),
  右眼: stroke(64, 76, eye),
  嘴: stroke(84, 44, line('M0-20V-6C-2 12-30 14-35-4M0-6C2 12 30 14 35-4', 6.5, INK)),
  左胡须: stroke(132, 104, whiskers),
  右胡须: stroke(132, 104, `<g transform="scale(-1 1)">${whiskers}</g>`),
  毛线: stroke(104, 50, line('M-48-6C-26 26-8 20-2 4C4-12-16-14-14 2C-10 22 30 16 46-8', 6, '#E0557E')),
};

const brush = svg(
  150,
  214,
  put(
    75,
    107,
    put(
      0,
      0,
      [
        rect(-9, -118, 18, 156, 8, across('#F6D295', '#E0A55C', '#B97A3C')),
        rect(-10, -118, 20, 14, 6, COLOURS.coral),
        line('M0-118c-10-14 10-14 0 0', 3, COLOURS.coral),
        rect(-12, 30, 24, 20, 5, across('#6B4A3A', '#A07A5E', '#5A3A2C')),
        path('M-12 49C-20 70-12 88 0 109C12 88 20 70 12 49z', across('#FFF3E0', '#E6CDB0')),
        path('M-16 68C-14 82-8 94 0 109C8 94 14 82 16 68C8 76-8 64-16 68z', INK),
      ].join(''),
      -33,
    ),
  ),
  lift,
);

export default art({
  room: fromAbove('wood', { light: 'morning', colour: '#E9B27E' }, mat, sheet, inkstone),
  草稿: svg(740, 620, put(370, 310, sketch), { density: 1 }),
  ...pieces,
  ...strokes,
  画笔: brush,
  大嘴: stroke(
    76,
    62,
    path('M-34-24C-16-14 16-14 34-24C36 10 22 29 0 29S-36 10-34-24z', INK),
    path('M-20 12C-12 2 12 2 20 12C14 24-14 24-20 12z', '#FF7F6E'),
  ),
  喵: svg(196, 110, inkLetter('喵', 62, 84, 92, INK, 3) + line('M124 62q14-20 28 0t28 0', 9, INK)),
  猫手: catArm(480),
});
