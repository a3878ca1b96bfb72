// A toy theatre: paper figures on strings, a box with surprises, and a stage for a curious cat.

import { art, icon, iconBody, svg } from '../../art/define.ts';
import { button, saying } from '../../art/kit.ts';
import {
  across,
  at,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  ROOM,
  rect,
  round,
  scatter,
  scene,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { BOX, GROUND, LARGE_HOUSE, PELMET, SMALL_HOUSE, SPIKES, WINGS } from './places.ts';

const lift = { shadow: 'lift' } as const;

/** A shape cut out of paper, with a white rim. */
const cutOut = (d: string, fill: string, rim = 8) =>
  path(d, fill, `stroke="#FFFDF6" stroke-width="${rim}" stroke-linejoin="round"`);

const hung = (body: string) => shadowed(body, 'lift');

// ---- the stage

/** y of the far edge of the stage floor. The cat walks 20 units in front of it. */
const floor = 500 - GROUND - 20;

const sky = [
  rect(0, 0, ROOM.width, floor, 0, down('#8FD3F2', '#CDEDF7', '#FFF3D8')),
  Array.from({ length: 14 }, (_, i) =>
    put(900, floor - 30, path('M-40 0L-150-1000H150L40 0z', '#fff', 'opacity=".11"'), -91 + i * 14),
  ).join(''),
  scatter(70, ROOM.width, floor, (x, y, i) => oval(x, y, 2 + (i % 3), 2 + (i % 3), '#fff', 'opacity=".35"')),
].join('');

const hill = (d: string, colour: string) => hung(cutOut(d, down(lighter(colour, 0.3), colour)));

const hills = [
  hill(
    `M-20 ${floor - 120}C160 ${floor - 260} 380 ${floor - 250} 560 ${floor - 130}S900 ${floor - 260} 1120 ${floor - 190} 1500 ${floor - 280} 1840 ${floor - 120}V${floor + 60}H-20z`,
    '#A9DCC6',
  ),
  hill(
    `M-20 ${floor - 50}C240 ${floor - 170} 460 ${floor - 130} 700 ${floor - 70}S1160 ${floor - 170} 1360 ${floor - 90} 1700 ${floor - 140} 1840 ${floor - 60}V${floor + 60}H-20z`,
    '#7CC98A',
  ),
].join('');

const tree = (x: number, size: number, colour: string) =>
  at(
    x,
    GROUND + 22,
    hung(
      path('M-9 0V-70H9V0z', '#C98748', 'stroke="#FFFDF6" stroke-width="6"') +
        cutOut('M0-210C60-190 74-130 60-92 46-56-46-56-60-92-74-130-60-190 0-210z', soft(colour)) +
        line('M0-70V-150M0-100l22-20M0-118l-20-18', 5, darker(colour, 0.3), 'opacity=".5"'),
    ),
    0,
    size,
  );

const boards = [
  rect(0, floor, ROOM.width, 46, 0, down('#F3C08A', '#DDA066')),
  Array.from({ length: 24 }, (_, i) =>
    line(`M${i * 84 - 60} ${floor + 46}L${i * 78 - 6} ${floor}`, 3, '#9C5B30', 'opacity=".35"'),
  ).join(''),
  rect(0, floor, ROOM.width, 5, 0, '#fff', 'opacity=".5"'),
  rect(0, floor + 46, ROOM.width, 500, 0, down('#B5472F', '#7E2A22')),
  rect(0, floor + 46, ROOM.width, 12, 0, '#5A1C18', 'opacity=".45"'),
  rect(0, floor + 70, ROOM.width, 9, 0, '#FFC457'),
  rect(0, floor + 224, ROOM.width, 9, 0, '#FFC457', 'opacity=".8"'),
  Array.from({ length: 16 }, (_, i) =>
    put(
      i * 120,
      floor + 152,
      path('M-44 0C-20-34 20-34 44 0 20 34-20 34-44 0z', '#9C382A') +
        put(0, 0, paw('#FFC457', 'opacity=".55"'), 0, 0.6),
    ),
  ).join(''),
  // Footlights behind shells.
  Array.from({ length: 13 }, (_, i) =>
    put(
      i * 150,
      floor + 48,
      oval(0, -22, 110, 74, glow('#FFF3B055', '#FFF3B022', '#FFF3B000')) +
        path('M-30 8C-34-26 34-26 30 8z', soft('#FFC457')) +
        line('M-14 6L-8-14M0 6V-17M14 6L8-14', 3, '#C9812A', 'opacity=".6"'),
    ),
  ).join(''),
].join('');

/** A curtain with folds and a golden fringe. */
function curtain(x: number, side: 1 | -1) {
  const folds = [0, 1, 2, 3, 4].map((i) => {
    const from = 330 - i * 66;
    return path(
      `M${from} 0H${from - 70}V780H${from - 20 - i * 4}C${from + 18} 600 ${from - 44} 330 ${from} 0z`,
      across('#8E2A2C', '#D9473F', '#F0695A', '#B5352F'),
    );
  });
  const body = `${path('M0 0H330C300 300 340 600 322 780H0z', '#B5352F')}${folds.join('')}${rect(0, 760, 326, 18, 4, '#FFC457')}${Array.from({ length: 16 }, (_, i) => rect(i * 20 + 4, 776, 9, 16, 4, '#FFC457')).join('')}`;
  return `<g transform="translate(${900 + x} ${floor - 770}) scale(${side} 1)">${shadowed(`<g transform="translate(-330 0)">${body}</g>`, 'rest')}</g>`;
}

const pelmet = shadowed(
  rect(0, 0, ROOM.width, 500 - PELMET - 34, 0, down('#B5352F', '#E4574B')) +
    Array.from({ length: 13 }, (_, i) =>
      put(
        i * 150,
        500 - PELMET - 40,
        path('M-75 0H75C70 46 30 52 0 52S-70 46-75 0z', across('#C23F38', '#F0695A', '#C23F38')) +
          line('M-73 12C-62 46-28 52 0 52S62 46 73 12', 7, '#FFC457') +
          oval(75, 14, 9, 12, round('#FFC457')),
      ),
    ).join('') +
    rect(0, 500 - PELMET - 46, ROOM.width, 8, 0, '#FFC457'),
  'rest',
);

const room = scene(
  'noon',
  sky,
  hills,
  tree(-360, 0.9, '#FFB3A5'),
  tree(-250, 0.62, '#FFD36B'),
  tree(350, 0.7, '#8BD0F5'),
  tree(540, 1, '#FFB3A5'),
  boards,
  curtain(-WINGS + 20, 1),
  curtain(WINGS - 20, -1),
  pelmet,
  oval(900, floor - 200, 760, 430, glow('#FFFFFF33', '#FFFFFF00')),
);

// ---- what hangs from above

const sun = svg(
  170,
  170,
  put(
    85,
    85,
    `${Array.from({ length: 12 }, (_, i) => put(0, 0, path('M-13-56L0-80 13-56z', '#FFB03B', 'stroke="#FFFDF6" stroke-width="5" stroke-linejoin="round"'), i * 30)).join('')}<circle r="54" fill="${down('#FFE48A', '#FFC23D')}" stroke="#FFFDF6" stroke-width="7"/>${oval(-17, -6, 5, 8, '#A9592C')}${oval(17, -6, 5, 8, '#A9592C')}${line('M-14 16q14 13 28 0', 5, '#A9592C')}${oval(-32, 8, 9, 6, '#FF8B7A', 'opacity=".6"')}${oval(32, 8, 9, 6, '#FF8B7A', 'opacity=".6"')}`,
  ),
  { ...lift, density: 1 },
);

const cloud = svg(
  200,
  110,
  cutOut(
    'M44 96C4 96 4 50 42 48 44 14 96 4 114 34 144 16 176 36 168 62 204 66 196 98 164 98z',
    down('#FFFFFF', '#DDF1FA'),
  ),
  { ...lift, density: 1 },
);

/** Crosses out a sign, to show that something is forbidden. */
const banned = (body: string) =>
  `${body}<circle r="42" fill="none" stroke="#F4523F" stroke-width="11"/>${line('M-29-29L29 29', 11, '#F4523F')}`;

const notice = (text: string, sign: string) => {
  const width = text.length * 56 + 190;
  return svg(
    width,
    132,
    [
      rect(0, 4, width, 128, 26, '#C98748'),
      rect(0, 0, width, 124, 26, soft('#F3C08A')),
      rect(10, 10, width - 20, 104, 19, '#FFF9EC'),
      put(76, 62, sign),
      words(text, width / 2 + 56, 82, 54, '#7A4526'),
      oval(40, 9, 6, 6, '#8A4A24'),
      oval(width - 40, 9, 6, 6, '#8A4A24'),
    ].join(''),
    { ...lift, density: 0.95 },
  );
};

const jumper = put(
  0,
  4,
  path(
    'M-16 18L-4 2-18-6M-4 2L10 8 18-6M-4 2L6-16',
    'none',
    `stroke="#7A4526" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"`,
  ) + oval(10, -25, 8, 8, '#7A4526'),
);
const bed = path('M-26 16C-30-8 30-8 26 16 20 24-20 24-26 16z', '#FF9C8A') + oval(0, 2, 18, 8, '#FFE3D6');
const finger = path(
  'M-7 26L-16 8C-20 0-12-4-7 2L-2 8V-22C-2-30 9-30 9-22V0C16-4 24 0 23 8L18 26z',
  '#FFC79A',
  'stroke="#7A4526" stroke-width="4" stroke-linejoin="round"',
);

// ---- obstacles, beds and food

const thorn = svg(
  34,
  SPIKES.height,
  cutOut(`M5 ${SPIKES.height + 6}L17 8 29 ${SPIKES.height + 6}z`, across('#E9EEF3', '#A9B8C8'), 6) +
    line(`M17 26L14 ${SPIKES.height - 10}`, 3, '#fff', 'opacity=".8"'),
);

const eagle = svg(
  210,
  140,
  [
    cutOut('M150 74L200 58 194 84 202 102 150 92z', soft('#8A5A3C'), 6),
    cutOut('M40 66C60 36 130 40 160 74 150 108 80 112 50 92z', soft('#A9653F'), 6),
    cutOut('M62 60C56 30 12 34 14 66L2 78 18 82C24 96 54 92 62 82z', '#FFF6E6', 6),
    path('M16 64L0 80 18 82z', '#FFB03B'),
    oval(34, 60, 5, 6, '#4A2A18'),
    line('M22 50l20 5', 5, '#4A2A18'),
    line('M92 108v16M112 108v16', 6, '#FFB03B'),
  ].join(''),
  lift,
);

const wing = svg(
  120,
  100,
  cutOut('M14 90C4 50 40 8 112 8 104 26 108 34 98 44 100 54 92 62 82 66 80 78 50 94 14 90z', soft('#7A4A30'), 6),
  lift,
);

const rock = svg(
  130,
  122,
  [
    cutOut(
      'M24 106C4 92 6 50 30 30 54 6 96 10 112 40 128 70 122 100 100 110 76 118 44 118 24 106z',
      round('#B4BECB'),
      7,
    ),
    oval(44, 66, 6, 9, '#4A4458'),
    oval(86, 66, 6, 9, '#4A4458'),
    line('M32 50l20 8M98 50l-20 8', 7, '#4A4458'),
    line('M50 94q15-13 30 0', 6, '#4A4458'),
    path('M92 24l10 14-8 8 12 10', 'none', 'stroke="#8794A6" stroke-width="4"'),
  ].join(''),
  lift,
);

const boxLook = (isUsed: boolean) => {
  const colour = isUsed ? '#C9A27C' : '#FFC23D';
  const face = isUsed ? '' : put(50, 49, paw('#FFF9EC'), 0, 1.05);
  return svg(
    BOX.size,
    BOX.size,
    [
      rect(3, 3, 94, 94, 16, soft(colour), 'stroke="#FFFDF6" stroke-width="6"'),
      [18, 82].flatMap((x) => [18, 82].map((y) => oval(x, y, 5, 5, darker(colour, 0.35)))).join(''),
      gleam(22, 10, 56, 6, isUsed ? 0.3 : 0.6),
      face,
    ].join(''),
    lift,
  );
};

/** A very soft bed for the cat. */
const nest = svg(
  SMALL_HOUSE.width,
  SMALL_HOUSE.height,
  [
    cutOut('M16 96C-2 76 6 46 30 46H146C170 46 178 76 160 96z', soft('#FF9FB4'), 7),
    oval(88, 48, 66, 19, darker('#FF9FB4', 0.25)),
    oval(88, 50, 58, 14, '#FFF3EC'),
    rect(54, 56, 68, 30, 12, '#FFFDF6'),
    words('舒服', 88, 80, 26, '#F4607A'),
    path('M88 6C74-6 66 10 88 26 110 10 102-6 88 6z', '#F4607A', 'stroke="#FFFDF6" stroke-width="4"'),
  ].join(''),
  lift,
);

const [houseWidth, houseHeight] = [LARGE_HOUSE.width, LARGE_HOUSE.height];
const DOOR = 'M62 226V140A38 38 0 0 1 138 140V226z';

/** A house with an open doorway. The picture `door` closes it. */
const house = svg(
  houseWidth,
  houseHeight,
  [
    cutOut('M26 226V104H174V226z', soft('#FFE0B0'), 7),
    cutOut('M6 112L100 22 194 112z', soft('#5FB8C9'), 7),
    cutOut('M46 66L42 18 82 36zM154 66L158 18 118 36z', soft('#5FB8C9'), 5),
    path('M100 34L20 110H180z', soft('#5FB8C9')),
    path(DOOR, down('#4A2A18', '#7A4526')),
    oval(100, 214, 30, 10, '#FFB03B', 'opacity=".7"'),
    oval(100, 82, 13, 13, '#FFF3B0', 'stroke="#FFFDF6" stroke-width="5"'),
  ].join(''),
  lift,
);

const door = svg(
  88,
  136,
  [
    path('M6 132V46A38 38 0 0 1 82 46V132z', soft('#D9744A'), 'stroke="#FFFDF6" stroke-width="5"'),
    line('M30 20V130M58 20V130', 3, '#8A3F22', 'opacity=".4"'),
    oval(70, 84, 5, 5, '#FFD978'),
    rect(14, 40, 60, 34, 9, '#FFF9EC'),
    words('敲门', 44, 66, 25, '#7A4526'),
  ].join(''),
);

const bowl = (colour: string, food: string, more = '') =>
  svg(
    170,
    130,
    [
      food,
      cutOut('M10 66H160C156 104 138 122 118 122H52C32 122 14 104 10 66z', soft(colour), 7),
      gleam(26, 74, 100, 7, 0.5),
      more,
    ].join(''),
    lift,
  );

const kibble = Array.from({ length: 15 }, (_, i) =>
  oval(36 + ((i * 37) % 100), 58 - ((i * 17) % 26), 12, 9, i % 3 ? '#C9743A' : '#E59A4F'),
).join('');

const arrow = (turn: number) => put(0, 0, line('M0 20V-20M-18-4L0-22 18-4', 11, '#fff'), turn);

export default art({
  room,
  sun,
  cloud,
  string: svg(6, 60, rect(1, 0, 4, 60, 0, '#8A5A3C', 'opacity=".7"'), { density: 0.5 }),
  禁止跳跃: notice('禁止跳跃', banned(jumper)),
  困了进窝: notice('困了就进窝', put(0, 0, bed, 0, 1.3)),
  禁止睡猫窝: notice('禁止睡猫窝', banned(bed)),
  禁止点击屏幕: notice('禁止点击屏幕', banned(finger)),
  thorn,
  eagle,
  wing,
  pot: svg(86, 96, iconBody('potted-plant', 43, 48, 90), lift),
  rock,
  rose: icon('rose', 84),
  box: boxLook(false),
  'box/used': boxLook(true),
  nest,
  house,
  door,
  猫粮: bowl(
    '#FFC23D',
    oval(85, 62, 62, 30, '#A9592C') + kibble,
    `${rect(44, 82, 82, 30, 10, '#FFF9EC')}${words('豪华', 85, 106, 26, '#D98A1E')}`,
  ),
  小鱼干: bowl('#8BD0F5', put(85, 44, iconBody('fish', 0, 0, 104, 8))),
  left: button('honey', 128, 120, arrow(90)),
  right: button('honey', 128, 120, arrow(-90)),
  jump: button('coral', 150, 134, put(0, 0, line('M-34 22C-22-30 22-30 34 16M18 8l17 12 11-18', 11, '#fff'))),
  'say/0': { ...saying('前面有刺！', '跳过去？'), density: 1 },
  'say/1': { ...saying('那个箱子', '想挨揍？'), density: 1 },
  'say/2': { ...saying('好饿……', '别碰我！'), density: 1 },
  'say/help0': { ...saying('刺是纸做的，', '走过去！'), density: 1 },
  'say/help1': { ...saying('粉床有诈！', '再顶一次箱子'), density: 1 },
  'say/help2': { ...saying('手放开，', '我自己会走！'), density: 1 },
  'say/more': { ...saying('里面还有！', '再顶一下'), density: 1 },
  'say/who': { ...saying('谁呀？', '快敲两下！'), density: 1 },
  'say/door': { ...saying('门开啦，', '请进！'), density: 1 },
});
