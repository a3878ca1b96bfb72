// The parts of the motorbike, the tools, and the carton that contains some of the parts.

import { type Art, svg } from '../../art/define.ts';
import {
  COLOURS,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  soft,
} from '../../art/rooms.ts';
import { AXLES, BIKE, type Part, WHEEL } from './bike.ts';

const lift = { shadow: 'lift' } as const;
const CHROME = down('#FFFFFF', '#D3DCE6', '#97A5B5');
const STEEL = down('#8FA0B4', '#5B6B80');
const RUBBER = down('#6A6273', '#3F3948');
const RED = '#FF6552';
const CREAM = '#FFF1D6';

/** Creates the picture of a part. Its drawings use the coordinates of the whole bike. */
function part(name: Part, ...body: string[]): Art {
  const [left, top, right, bottom] = BIKE[name];
  return svg(right - left, bottom - top, put(-left, -top, body.join('')), lift);
}

const wheel = svg(
  2 * WHEEL,
  2 * WHEEL,
  put(
    WHEEL,
    WHEEL,
    [
      oval(0, 0, 69, 69, 'none', `stroke="#4B4454" stroke-width="29"`),
      oval(0, 0, 80, 80, 'none', `stroke="#35303E" stroke-width="7" stroke-dasharray="13 8"`),
      oval(0, 0, 66, 66, 'none', `stroke="${CREAM}" stroke-width="7"`),
      path('M-70-40A80 80 0 0 1-30-74', 'none', 'stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".35"'),
      ...Array.from({ length: 12 }, (_, i) => put(0, 0, line(`M0-12L${i % 2 ? 8 : -8}-52`, 3, '#D5DEE8'), i * 30)),
      oval(0, 0, 54, 54, 'none', `stroke="#B7C3D0" stroke-width="8"`),
      oval(0, 0, 55, 55, 'none', `stroke="#F4F8FC" stroke-width="3"`),
      oval(0, 0, 18, 18, round(RED)),
      oval(0, 0, 8, 8, CHROME),
    ].join(''),
  ),
  lift,
);

const frame = part(
  '车架',
  line(`M-150-48L-176 20`, 13, '#D5DEE8') + line('M-151-40L-174 14', 13, RED, 'stroke-dasharray="3 9"'),
  line(`M${AXLES.rear} ${AXLES.y}L-60 46`, 17, '#C7A24E'),
  line('M112-90L40 62L-62 50L-104-44', 16, '#E3BB5C'),
  line('M112-90L-30-50H-284', 15, '#F5CF70'),
  line('M-284-52V-92', 9, '#F5CF70'),
  line('M-280-56H-36L106-96', 4, '#fff', 'opacity=".35"'),
  line(`M112-104L${AXLES.front} ${AXLES.y}`, 12, '#E6EDF4'),
  line(`M146-42L${AXLES.front} ${AXLES.y}`, 21, '#5F7089'),
  line(`M143-38L${AXLES.front - 8} ${AXLES.y - 8}`, 4, '#fff', 'opacity=".4"'),
  oval(AXLES.front, AXLES.y, 13, 13, CHROME),
  oval(112, -96, 14, 18, STEEL),
);

const engine = part(
  '发动机',
  line('M58-20C96-14 92 66 40 86H-40', 15, '#C9D4DF') + line('M60-24C92-14 86 58 40 82H-38', 4, '#fff', 'opacity=".8"'),
  put(
    18,
    -8,
    rect(-28, -36, 56, 60, 8, STEEL) +
      [0, 1, 2, 3, 4].map((i) => rect(-39, -38 + i * 13, 78, 8, 4, CHROME)).join('') +
      rect(-20, -40, 40, 10, 5, soft(RED)),
    -10,
  ),
  rect(-80, 8, 142, 74, 32, down('#DCE4EC', '#A9B6C5', '#7F8DA0')),
  gleam(-58, 12, 92, 6, 0.75),
  oval(-38, 46, 30, 30, STEEL) + oval(-38, 44, 26, 26, CHROME) + put(-38, 45, paw('#7F8DA0'), 0, 0.62),
  oval(26, 50, 22, 22, STEEL) + oval(26, 48, 18, 18, soft(RED)) + oval(20, 42, 6, 5, '#fff', 'opacity=".6"'),
  ...[
    [-70, 30],
    [-4, 22],
    [-4, 72],
    [52, 28],
  ].map(([x, y]) => oval(x!, y!, 4, 4, '#67768A')),
);

const exhaust = part(
  '排气管',
  line('M-52 88H-110', 16, '#B5C1CE') + line('M-54 84H-108', 4, '#fff', 'opacity=".8"'),
  path('M-104 70L-240 58C-262 57-264 96-240 98L-104 104C-88 104-88 71-104 70z', CHROME),
  line('M-112 77L-232 67', 6, '#fff', 'opacity=".9"'),
  oval(-247, 78, 10, 17, '#4B4454') + oval(-247, 78, 6, 11, '#2E2935'),
  ...[-132, -154, -176, -198].map((x) => put(x, 88, rect(-6, -4, 13, 8, 4, '#6E7D90'), -4)),
);

const seat = part(
  '车座',
  path(
    'M-168-74C-170-98-140-96-118-86-96-76-66-78-46-84-26-90-12-76-18-58-20-48-30-46-40-46H-146C-162-46-166-58-168-74z',
    soft('#9A5B3C'),
  ),
  line('M-160-62C-130-56-60-56-24-62', 5, CREAM),
  line('M-150-84C-126-78-70-66-34-78', 3, '#F7C08A', 'stroke-dasharray="8 7" opacity=".8"'),
  line('M-156-84c4-4 12-5 20-1', 5, '#fff', 'opacity=".5"'),
);

const tank = part(
  '油箱',
  path('M-20-62C-16-100 22-114 58-114 96-114 118-96 116-76 114-56 84-44 40-44H-4C-16-44-22-50-20-62z', soft(RED)),
  path('M-18-70C20-86 70-70 114-86 118-76 114-66 104-60 70-54 30-64-20-58z', CREAM),
  put(60, -90, paw('#fff', 'opacity=".95"'), -6, 0.42),
  line('M4-92C18-102 30-106 44-107', 7, '#fff', 'opacity=".7"'),
  rect(26, -120, 40, 12, 5, CHROME) + oval(46, -120, 17, 4.5, '#4B2F38'),
);

const cap = svg(
  48,
  24,
  path('M3 24C3 8 12 2 24 2s21 6 21 22z', CHROME) +
    rect(0, 16, 48, 8, 4, STEEL) +
    oval(24, 9, 4, 4, '#4B4454') +
    rect(22.5, 9, 3, 7, 1, '#4B4454') +
    line('M10 13c1-4 4-6 7-7', 3, '#fff'),
  lift,
);

const handlebar = part(
  '车把',
  line('M112-104L104-146C102-160 90-164 76-164H60', 12, '#DCE4EC') + line('M108-108L101-146', 3, '#fff'),
  line('M84-148C70-142 56-142 42-146', 7, '#AEBBC8'),
  rect(28, -178, 56, 24, 11, RUBBER),
  ...[0, 1, 2, 3, 4].map((i) => rect(37 + i * 9, -176, 4, 20, 2, '#2E2935', 'opacity=".5"')),
  oval(31, -166, 6, 13, soft(RED)),
  gleam(36, -174, 42, 4, 0.3),
);

/** The instruments: a speedometer, and the ignition lock. */
const dials = part(
  '仪表',
  line('M116-130L112-126M150-134L128-126', 12, '#5F7089'),
  rect(98, -202, 84, 70, 26, STEEL) + rect(103, -197, 74, 60, 22, soft(RED)),
  oval(140, -167, 27, 27, CHROME) + oval(140, -167, 22, 22, '#FFFBF0'),
  ...[-60, -20, 20, 60].map((turn) => put(140, -167, line('M0-19v5', 3, '#7A4526'), turn)),
  line('M140-167l-9-11', 4, RED) + oval(140, -167, 4, 4, '#7A4526'),
  rect(174, -178, 16, 28, 6, CHROME),
  gleam(112, -194, 44, 5, 0.6),
);

const light = part(
  '车灯',
  line('M136-76L152-84', 12, '#5F7089'),
  path('M192-122C160-124 142-108 142-88s18 36 50 34z', soft(RED)),
  rect(186, -124, 14, 72, 7, CHROME),
  path('M198-120c24 10 24 54 0 64z', down('#FFFBE4', '#FFE08A')),
  line('M152-100c4-8 12-13 22-15', 6, '#fff', 'opacity=".7"'),
);

const mirror = part(
  '后视镜',
  line('M78-156C84-180 78-200 64-212', 8, '#C9D4DF'),
  oval(60, -226, 30, 28, STEEL) + oval(60, -226, 24, 22, down('#DDF3FB', '#9CCDE4')),
  path('M44-220l22-24 10 4-26 30z', '#fff', 'opacity=".65"'),
);

const mudguard = part(
  '挡泥板',
  path(`M97 8A94 94 0 0 1 272-10L260-4A81 81 0 0 0 110 12C106 18 96 16 97 8z`, soft(RED)),
  path('M106-2A94 94 0 0 1 262-22', 'none', `stroke="${CREAM}" stroke-width="5" stroke-linecap="round"`),
  path('M126-32A90 90 0 0 1 176-56', 'none', 'stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"'),
);

const CASE = '#FFC457';
const suitcase = part(
  '边箱',
  line('M-212-22C-212-38-176-38-176-22', 9, '#9A5B3C'),
  rect(-250, -22, 112, 74, 18, soft(CASE)),
  rect(-250, 8, 112, 8, 0, darker(CASE, 0.2)),
  ...[-250, -160].map((x) => rect(x, -22, 22, 20, 8, '#B8713F') + rect(x, 32, 22, 20, 8, '#B8713F')),
  put(-156, 22, heart('#FF6B5C'), 12, 0.7),
  put(-230, 20, paw('#fff'), -12, 0.5),
  gleam(-224, -18, 60, 5, 0.7),
);

const bag = part(
  '睡袋',
  rect(-284, -124, 114, 66, 33, soft(COLOURS.mint)),
  ...[-268, -246, -204].map((x) => line(`M${x}-116c-8 16-8 34 0 50`, 5, darker(COLOURS.mint, 0.22), 'opacity=".5"')),
  oval(-190, -91, 19, 32, darker(COLOURS.mint, 0.16)),
  path(
    'M-190-115c14 4 14 44 0 48-11-4-11-36 0-38 7 4 7 24 0 26',
    'none',
    `stroke="${CREAM}" stroke-width="5" stroke-linecap="round"`,
  ),
  gleam(-258, -118, 54, 7, 0.6),
);

/** The picture of both straps. Each strap fits in both places. */
const strap = svg(
  36,
  100,
  [
    rect(5, 0, 26, 100, 9, soft('#7A6CF0')),
    line('M11 8v84M25 8v84', 2.5, '#fff', 'stroke-dasharray="6 5" opacity=".5"'),
    rect(0, 38, 36, 26, 7, CHROME) + rect(8, 45, 20, 12, 3, '#5B50C4'),
    rect(16, 42, 4, 16, 2, '#F4F8FC'),
  ].join(''),
  lift,
);

/** The blade is on the left. */
const key = svg(
  88,
  44,
  [
    rect(2, 17, 46, 9, 3, CHROME),
    path('M6 25h8v7H6zM20 25h6v9h-6z', '#97A5B5'),
    line('M66 30c6 4 8 6 9 10', 3, '#97A5B5'),
    rect(40, 4, 38, 34, 14, RUBBER),
    oval(68, 14, 4.5, 4.5, '#E8EEF4'),
    put(57, 22, paw('#FFC457'), 0, 0.42),
    gleam(48, 7, 18, 4, 0.4),
  ].join(''),
  lift,
);

/** The spout is on the left. */
const canister = svg(
  96,
  108,
  [
    path('M24 26L6 4C2-2-2 4 2 10L14 38z', CHROME),
    line('M44 24V12h38v14', 9, '#C9483B'),
    path('M22 22H80c8 0 13 5 13 13v58c0 8-5 13-13 13H24c-8 0-13-5-13-13V38c0-8 4-13 11-16z', soft('#F2574A')),
    path('M24 42l56 50M80 42L24 92', 'none', 'stroke="#C9483B" stroke-width="7" stroke-linecap="round" opacity=".6"'),
    oval(52, 67, 20, 20, CREAM),
    path('M52 53c8 11 12 15 12 20a12 11 0 0 1-24 0c0-5 4-9 12-20z', down('#FFC457', '#F09A2B')),
    line('M20 42v36', 5, '#fff', 'opacity=".55"'),
  ].join(''),
  lift,
);

/** The helmet has room for ears. */
const helmet = svg(
  146,
  84,
  [
    path('M8 44C2 22 4 4 14 2c12-2 24 8 32 16zM138 44c6-22 4-40-6-42-12-2-24 8-32 16z', soft(darker(RED, 0.1))),
    path('M2 74C2 30 28 6 73 6s71 24 71 68c-20 8-122 8-142 0z', soft(RED)),
    path('M60 7h26l5 71H55z', CREAM),
    path('M3 66c30 10 110 10 140 0v8c-20 10-120 10-140 0z', '#8F3A34'),
    rect(20, 42, 48, 30, 14, STEEL) + rect(25, 46, 38, 21, 10, down('#DDF3FB', '#8FCBE6')),
    rect(78, 42, 48, 30, 14, STEEL) + rect(83, 46, 38, 21, 10, down('#DDF3FB', '#8FCBE6')),
    rect(64, 52, 18, 8, 4, '#5B6B80'),
    line('M32 60l10-11M90 60l10-11', 5, '#fff', 'opacity=".8"'),
    line('M16 42C20 28 30 18 44 13', 6, '#fff', 'opacity=".6"'),
  ].join(''),
  lift,
);

const cutter = svg(
  42,
  140,
  [
    path('M12 52V22L30 2v50z', CHROME) + line('M13 40l16-8M13 30l16-8', 2, '#97A5B5'),
    line('M28 10v40', 2.5, '#fff'),
    rect(5, 46, 32, 92, 12, soft('#FFC457')),
    rect(14, 58, 14, 44, 7, '#B8713F', 'opacity=".55"'),
    rect(10, 66, 22, 18, 7, RUBBER) + line('M16 72h10M16 78h10', 2.5, '#97A5B5'),
    put(21, 120, paw('#fff', 'opacity=".9"'), 0, 0.4),
    gleam(10, 52, 5, 70, 0.55),
  ].join(''),
  lift,
);

// ---- the carton

const CARD = '#E8B67C';
const CARTON = { width: 300, height: 150 };

const front = [
  rect(6, 56, 288, 94, 10, soft(CARD)),
  put(62, 104, paw('#A9643A', 'opacity=".75"'), 0, 0.9),
  line('M226 128V86M214 96l12-12 12 12M258 128V86M246 96l12-12 12 12', 6, '#A9643A', 'opacity=".75"'),
];

const carton = svg(
  CARTON.width,
  CARTON.height,
  [
    path('M28 6H272L296 60H4z', down(lighter(CARD, 0.35), lighter(CARD, 0.1))),
    ...front,
    path('M14 24H286l8 22H6z', '#FFF3D6', 'opacity=".95"'),
    // Slightly longer than the cut that opens the carton.
    line('M20 35H280', 5, '#F0574A', 'stroke-dasharray="14 9"'),
  ].join(''),
  lift,
);

const opened = svg(
  CARTON.width,
  CARTON.height,
  [
    path('M28 22H272L296 62H4z', down('#8A5632', '#A66C40')),
    path('M28 22L4 62-14 30 14 0zM272 22l24 40 18-32L286 0z', soft(lighter(CARD, 0.2))),
    ...front,
    path('M6 58H294l-8 26H14z', soft(lighter(CARD, 0.22))),
  ].join(''),
  { ...lift, density: 1 },
);

/** Parts that are put on the frame. Their places are shown as faint pictures. */
export const things = {
  发动机: engine,
  排气管: exhaust,
  车座: seat,
  油箱: tank,
  车把: handlebar,
  仪表: dials,
  车灯: light,
  后视镜: mirror,
  挡泥板: mudguard,
  边箱: suitcase,
  睡袋: bag,
  车轮: wheel,
  绑带: strap,
  钥匙: key,
};

export const others = {
  油箱盖: cap,
  油桶: canister,
  头盔: helmet,
  车架: frame,
  美工刀: cutter,
  纸箱: carton,
  纸箱开: opened,
};
