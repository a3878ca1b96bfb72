// A billiard table at night, seen from above, and the items on it and around it.

import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import { pill } from '../../art/kit.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  inside,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  ROOM,
  rect,
  round,
  shadowed,
  soft,
  title,
  words,
} from '../../art/rooms.ts';
import { dish } from '../../art/things.ts';
import { patterned } from '../../art/walls.ts';
import { CLOTH, CUSHIONS, HEAD, POCKET, POCKETS, RACK, RACKED, RADIUS } from './table.ts';

const lift = { shadow: 'lift' } as const;

// ---- the table

/** Width of the wooden frame around the cloth. */
const FRAME = 68;
const WIDTH = (CLOTH.x + FRAME) * 2 + 24;
const HEIGHT = (CLOTH.y + FRAME) * 2 + 24;
/** Scale of drawings that were made for balls with a radius of 17. */
const LARGE = RADIUS / 17;
const FELT = '#3FB28A';
const outline = (corners: [number, number][]) => `M${corners.map(([x, y]) => `${x} ${-y}`).join('L')}z`;

/** Small marks on the frame. They help to aim. */
const pearls = [-330, -220, -110, 110, 220, 330]
  .flatMap((x) => [-1, 1].map((up) => [x, up * (CLOTH.y + 46)]))
  .concat([-110, 0, 110].flatMap((y) => [-1, 1].map((side) => [side * (CLOTH.x + 46), y])))
  .map(([x, y]) => put(x!, y!, path('M0-6L5 0 0 6-5 0z', '#FFF1D0')))
  .join('');

/** A rectangle that is wider than the cloth by this much on each side. */
const framed = (wider: number, corner: number, colour: string, more = '') =>
  rect(-CLOTH.x - wider, -CLOTH.y - wider, (CLOTH.x + wider) * 2, (CLOTH.y + wider) * 2, corner, colour, more);

const table = svg(
  WIDTH,
  HEIGHT,
  put(
    WIDTH / 2,
    HEIGHT / 2,
    [
      shadowed(framed(FRAME, 58, down('#D98A52', '#9C4F27')), 'rest'),
      framed(FRAME - 5, 54, 'none', 'stroke="#FFD9A8" stroke-width="4" opacity=".45"'),
      gleam(-CLOTH.x, -CLOTH.y - FRAME + 9, CLOTH.x * 2, 7, 0.35),
      pearls,
      // The cloth continues below the cushions. The lamp shines on its middle.
      framed(26, 26, darker(FELT, 0.35)),
      framed(4, 10, FELT),
      oval(0, 0, 520, 300, glow('#D9FFE488', '#9BEBCB33', '#0B4A3A00')),
      line(`M${HEAD.x} ${-CLOTH.y}V${CLOTH.y}`, 3, '#fff', 'opacity=".22"'),
      oval(
        HEAD.x,
        0,
        RADIUS + 3,
        RADIUS + 3,
        'none',
        'stroke="#fff" stroke-width="3" stroke-dasharray="7 6" opacity=".6"',
      ),
      RACKED.map(([x, y]) => oval(x, -y, RADIUS - 2, RADIUS - 2, '#0E5B45', 'opacity=".22"')).join(''),
      put(RACK.x, 0, triangle('#0E5B45', 'opacity=".28"'), 90),
      ...CUSHIONS.map((corners) => path(outline(corners), '#0B4A3A', 'opacity=".3" transform="translate(3 8)"')),
      ...CUSHIONS.map((corners) =>
        path(outline(corners), down('#7ADDB6', '#3DAE86'), 'stroke="#4FC398" stroke-width="3" stroke-linejoin="round"'),
      ),
      ...POCKETS.map(([x, y]) =>
        put(
          x,
          -y,
          `${oval(0, 0, POCKET.radius + 7, POCKET.radius + 7, soft('#8A4A24'))}${oval(0, 0, POCKET.radius, POCKET.radius, down('#1B0F10', '#43261D'))}${oval(0, 16, 26, 15, '#5E3B29', 'opacity=".5"')}`,
        ),
      ),
    ].join(''),
  ),
  { density: 1.1 },
);

/** Returns the outline of the triangular rack, with its tip upwards. The origin is in its middle. */
function triangle(colour: string, more = '') {
  const [far, near, half] = [134, 67, 116].map((part) => part * LARGE);
  return `<path d="M0 ${-far!}L${half} ${near}H${-half!}z" fill="none" stroke="${colour}" stroke-width="15" stroke-linejoin="round" ${more}/>`;
}

// ---- balls

const SIZE = RADIUS * 2;
const mark = (size: number, body: string) =>
  svg(size * LARGE, size * LARGE, put((size * LARGE) / 2, (size * LARGE) / 2, body, 0, LARGE));
const TONES = ['#FFC83D', '#4E8FE8', '#F4604F', '#A77BE0', '#FF9A4A', '#4FB870', '#B5545C', '#4B4453'];
const sphere = (colour: string) => svg(SIZE, SIZE, oval(RADIUS, RADIUS, RADIUS, RADIUS, round(colour)), lift);

const numbered = Object.fromEntries(
  Array.from({ length: 15 }, (_, i) => {
    const tone = TONES[i % 8]!;
    const number = `${oval(0, 0, 9.5, 9.5, '#FFFDF6')}${words(`${i + 1}`, 0, 5, i > 8 ? 12 : 14, '#4A2A18')}`;
    return [`mark${i + 1}`, mark(28, i > 7 ? oval(0, 0, 13, 13, darker(tone, 0.2)) + number : number)];
  }),
) as Record<`mark${number}`, Art>;

const catMark = mark(
  34,
  `${path('M-13-13l8 5h10l8-5 1 15c0 9-6 13-14 13S-14 11-14 2z', '#FFF3DC')}${oval(-5.5, -1, 2.4, 3.4, '#4A2A18')}${oval(5.5, -1, 2.4, 3.4, '#4A2A18')}${path('M-3 5h6L0 8z', '#FF8B7A')}`,
);

// ---- the cue

const cue = svg(
  640,
  20,
  [
    path('M14 5L330 2v16L14 15z', down('#FFE9C4', '#E0AC6C')),
    path('M330 2l296-2c14 0 14 20 0 20l-296-2z', down('#A9592C', '#5E2C18')),
    rect(324, 1, 12, 18, 2, '#FFD978'),
    rect(346, 1, 6, 18, 1, '#FFD978'),
    rect(470, 0, 110, 20, 3, down('#7A3A4E', '#4B2233')),
    rect(8, 5, 12, 10, 2, '#FFFDF6'),
    rect(0, 5, 9, 10, 4, '#5FA8E8'),
    gleam(30, 6, 560, 3, 0.5),
  ].join(''),
  lift,
);

// ---- the room, drawn at half its size

const CARPET = '#4A3B6B';
const near = (x: number, y: number, body: string, turn = 0) => at(x / 2, y / 2, body, turn, 0.5);

const stool = (x: number, y: number, colour: string) =>
  near(
    x,
    y,
    `${shadowed(oval(0, 0, 74, 74, '#5E3B2A'))}${oval(0, -5, 66, 66, soft(colour))}${oval(0, -5, 50, 50, 'none', 'stroke="#fff" stroke-width="4" opacity=".3"')}${oval(0, -5, 7, 7, darker(colour, 0.4))}`,
  );

const snacks = (x: number, y: number, ...things: string[]) =>
  near(
    x,
    y,
    `${shadowed(oval(0, 0, 150, 150, down('#E5A365', '#B66E3C')))}${oval(0, -4, 138, 138, 'none', 'stroke="#FFE0B0" stroke-width="5" opacity=".4"')}${things.join('')}`,
  );

const cushion = near(
  400,
  -600,
  `${shadowed(oval(0, 0, 220, 120, soft('#FF8B7A')))}${oval(0, -8, 176, 88, soft('#FFB3A5'))}${put(0, 40, paw('#fff', 'opacity=".35"'), 0, 1.2)}`,
);

const floor = svg(
  ROOM.width,
  ROOM.height,
  [
    rect(0, 0, ROOM.width, ROOM.height, 0, CARPET),
    patterned('diamonds', ['#FFFFFF', 0.07], 0, 0, ROOM.width, ROOM.height),
    near(
      0,
      0,
      `${rect(-610, -352, 1220, 704, 60, '#7A4F8E')}${rect(-592, -334, 1184, 668, 46, 'none', 'stroke="#FFD978" stroke-width="8" opacity=".55"')}${rect(-572, -314, 1144, 628, 34, 'none', 'stroke="#FFB3A5" stroke-width="5" stroke-dasharray="18 16" opacity=".5"')}`,
    ),
    oval(ROOM.width / 2, ROOM.height / 2, 620, 420, glow('#FFE9B855', '#FFD97822', '#FFD97800')),
    stool(-980, 120, COLOURS.coral),
    stool(-1000, -190, COLOURS.honey),
    stool(990, 210, COLOURS.mint),
    snacks(
      1060,
      -420,
      put(-50, -30, inside(dish('#FFFFFF', 130), 0, 0)),
      iconBody('pizza', -50, -34, 84),
      iconBody('cup-with-straw', 62, 6, 96, -16),
    ),
    snacks(-1080, 520, iconBody('popcorn', -20, -20, 120, 10), iconBody('cookie', 78, 50, 56)),
    near(
      560,
      590,
      `${shadowed(rect(-230, -44, 460, 88, 22, down('#A9592C', '#7A3A1E')))}${[-26, 0, 26].map((y) => rect(-206, y - 5, 400, 9, 4, lighter('#E0AC6C', 0.2))).join('')}`,
    ),
    cushion,
  ].join(''),
  { density: 1 },
);

export default art({
  floor,
  table,
  cue,
  rack: svg(
    280 * LARGE,
    290 * LARGE,
    put(140 * LARGE, 145 * LARGE, `${triangle('#7A3A1E')}<g transform="translate(0 -3)">${triangle('#E5A365')}</g>`),
    lift,
  ),
  white: sphere('#FFF8EA'),
  ...(Object.fromEntries(
    [...TONES, ...TONES.slice(0, 7).map((tone) => lighter(tone, 0.45))].map((tone, i) => [
      `tone${i + 1}`,
      sphere(tone),
    ]),
  ) as Record<`tone${number}`, Art>),
  hers: sphere('#FFA24D'),
  shine: svg(
    SIZE,
    SIZE,
    put(RADIUS * 0.66, RADIUS * 0.52, oval(0, 0, 5 * LARGE, 3 * LARGE, '#fff', 'opacity=".8"'), 35),
  ),
  ...numbered,
  mark0: mark(28, put(0, 1, paw('#FF8B7A'), 0, 0.3)),
  mark16: catMark,
  dash: svg(26, 6, rect(3, 1, 15, 4, 2, '#fff')),
  ghost: svg(
    SIZE + 4,
    SIZE + 4,
    oval(RADIUS + 2, RADIUS + 2, RADIUS, RADIUS, '#FFFFFF33', 'stroke="#fff" stroke-width="3"'),
  ),
  arrow: svg(64, 22, line('M4 11H56M46 4l11 7-11 7', 5, '#fff')),
  薯条: icon('french-fries', 92, lift),
  饮料: icon('cup-with-straw', 104, { ...lift, turn: -70 }),
  手机: icon('mobile-phone', 92, { ...lift, turn: 64 }),
  甜甜圈: icon('doughnut', 78, lift),
  allIn: svg(
    92,
    88,
    pill('sky', 92, 88) +
      put(
        46,
        38,
        `${oval(0, 19, 27, 12, '#2E1A2A')}${[
          [-16, -10, '#FFC83D'],
          [16, -10, '#F4604F'],
          [0, 6, '#A77BE0'],
        ]
          .map(
            ([x, y, tone]) =>
              oval(Number(x), Number(y), 13, 13, round(`${tone}`)) + oval(Number(x), Number(y), 5, 5, '#FFFDF6'),
          )
          .join('')}`,
      ),
    lift,
  ),
  好球: svg(260, 110, title('好球！', 130, 82, 84, '#FFB03B'), lift),
  warning: svg(
    430,
    212,
    [
      rect(0, 6, 430, 206, 40, '#B9714A'),
      rect(0, 0, 430, 204, 40, soft('#FFF8EA')),
      ...[56, 148].map((y) => oval(66, y, 38, 38, soft('#8A4A24')) + oval(66, y, 31, 31, down('#1B0F10', '#43261D'))),
      oval(55, 62, 14, 14, round('#F4604F')),
      oval(76, 62, 14, 14, round('#6FA8F5')),
      oval(66, 46, 14, 14, round('#FFC83D')),
      words('彩球全进洞', 262, 72, 46, '#2E9C6A'),
      put(66, 148, `${oval(0, 0, 20, 20, round('#FFF8EA'))}${put(0, 1, paw('#FF8B7A'), 0, 0.4)}`),
      line('M40 122L92 174', 10, '#F4523F'),
      oval(66, 148, 40, 40, 'none', 'stroke="#F4523F" stroke-width="8"'),
      words('白球别进洞', 262, 164, 46, '#D0492F'),
    ].join(''),
    lift,
  ),
  /** The sign that asks for a pinch with two fingers. A tap on the sign works, too. */
  pinch: svg(
    560,
    110,
    [
      rect(0, 6, 560, 104, 52, '#B9714A'),
      rect(0, 0, 560, 102, 51, soft('#FFF8EA')),
      oval(34, 51, 13, 17, '#FFC79A', 'stroke="#7A4526" stroke-width="4"'),
      oval(122, 51, 13, 17, '#FFC79A', 'stroke="#7A4526" stroke-width="4"'),
      line('M54 51H70M63 43l8 8-8 8M102 51H86M93 43l-8 8 8 8', 6, '#F4523F'),
      words('退后看看，谁还有球？', 344, 66, 39, '#7A4526'),
    ].join(''),
    lift,
  ),
  spark: svg(26, 26, path('M13 0l3 10 10 3-10 3-3 10-3-10-10-3 10-3z', '#fff')),
  ring: svg(90, 90, oval(45, 45, 40, 40, 'none', 'stroke="#FFE27A" stroke-width="8"')),
});
