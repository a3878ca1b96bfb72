// A vacuum cleaner with a long tube, and its removable parts. Each part is drawn around its own middle.

import { centred } from '../../art/circuits.ts';
import { svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import {
  across,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { INNER, PARTS, TUBE } from './places.ts';

const BODY = COLOURS.mint;
const TRIM = COLOURS.coral;
const METAL = down('#F4F8FB', '#AAB7C4');
const HOLLOW = down('#3F4757', '#5A6474');

/** The empty socket of a removable part. */
const seat = (x: number, y: number, w: number, h: number, r: number) =>
  rect(x, y, w, h, r, HOLLOW) +
  rect(x, y, w, 18, r, '#1F2430', 'opacity=".35"') +
  rect(
    x + 9,
    y + 9,
    w - 18,
    h - 18,
    r - 6,
    'none',
    'stroke="#FFF1DA" stroke-width="3" stroke-dasharray="9 9" opacity=".6"',
  );

export const tube = centred(
  TUBE,
  [
    rect(-210, -22, 420, 44, 12, METAL),
    rect(-206, -15, 412, 8, 4, '#fff', 'opacity=".8"'),
    [-196, 150].map((x) => rect(x, -30, 46, 60, 14, soft(TRIM)) + gleam(x + 8, -24, 30, 6, 0.5)).join(''),
    rect(-20, -22, 60, 44, 0, darker(BODY, 0.1)),
    rect(-20, -16, 60, 7, 0, '#fff', 'opacity=".4"'),
  ].join(''),
  { density: 1 },
);

// ---- the head

const headOutline = (x: number, y: number) =>
  boxPath(x - 212, y - 48, 30, 60, 12) +
  boxPath(x - 204, y - 74, 196, 92, 30) +
  boxPath(x + 100, y - 76, 52, 92, 20) +
  boxPath(x - 34, y - 112, 158, 164, 56) +
  boxPath(x + 18, y + 20, 74, 90, 26) +
  boxPath(x - 34, y + 84, 180, 50, 22);

export const head = centred(
  PARTS.机头,
  [
    // The cradle of the dust cup, and the socket of the filter.
    rect(-212, -48, 30, 60, 12, METAL),
    rect(-204, -74, 196, 92, 30, soft(darker(BODY, 0.24))),
    seat(-190, -64, 172, 72, 22),
    rect(100, -76, 52, 92, 20, soft(darker(BODY, 0.24))),
    seat(104, -68, 42, 76, 16),
    // Grip and battery.
    rect(18, 20, 74, 96, 26, soft(darker(BODY, 0.1))),
    line('M32 62v30M78 62v30', 5, '#fff', 'opacity=".25"'),
    rect(-34, 84, 180, 50, 22, soft('#5E6B80')),
    gleam(-18, 90, 140, 7, 0.4),
    [0, 1, 2].map((i) => rect(84 + i * 16, 104, 10, 16, 4, i < 2 ? COLOURS.leaf : '#8794A8')).join(''),
    // The motor.
    rect(-34, -112, 158, 164, 56, soft(BODY)),
    gleam(-4, -104, 92, 10, 0.6),
    oval(46, -34, 56, 56, darker(BODY, 0.3), 'opacity=".5"'),
    oval(46, -34, 51, 51, down('#2C4650', '#1D323B')),
    oval(30, -56, 22, 12, '#fff', 'opacity=".22" transform="rotate(-30 30 -56)"'),
  ].join(''),
  { density: 1.8 },
);

export const headDirt = dirt('grease', PARTS.机头.width, PARTS.机头.height, {
  outline: headOutline(215, 135),
  density: 0.9,
});

const LIT = '#CFFBEA';
/** The face of the machine until the player switches it on. */
export const ill = svg(
  96,
  80,
  line('M14 26l20 9-20 9M82 26L62 35l20 9', 6, LIT) + line('M28 62q7-9 14 0t14 0 14 0', 6, LIT),
);
export const glad = svg(
  96,
  80,
  [28, 68].map((x) => oval(x, 30, 9, 12, LIT) + oval(x - 2, 25, 3, 4, '#2C4650')).join('') +
    path('M30 50h36c0 26-36 26-36 0z', LIT) +
    [12, 84].map((x) => oval(x, 46, 9, 6, TRIM, 'opacity=".8"')).join(''),
);

/** A glowing button. The machine has two, and the player presses both when the machine is complete again. */
const button = (colour: string, sign: string) =>
  svg(
    92,
    92,
    oval(46, 46, 46, 46, glow(`${lighter(colour, 0.4)}`, `${lighter(colour, 0.4)}88`, '#FFFFFF00')) +
      oval(46, 50, 32, 32, darker(colour, 0.4)) +
      oval(46, 45, 32, 32, round(colour)) +
      put(46, 45, sign),
  );
export const power = button(TRIM, line('M-9-9a14 14 0 1 0 18 0M0-17v14', 6, '#fff'));
export const suction = button(
  COLOURS.honey,
  put(0, 0, [0, 120, 240].map((turn) => put(0, 0, path('M0-2C-4-16 12-20 14-8 12 0 6 0 0-2z', '#fff'), turn)).join('')),
);

// ---- the parts in the head

const [CW, CH] = [INNER.尘罩.width, INNER.尘罩.height];
const cupOutline = (x: number, y: number) => boxPath(x - CW / 2 + 4, y - CH / 2 + 4, CW - 8, CH - 8, 40);

export const cup = centred(
  INNER.尘罩,
  [
    path(cupOutline(0, 0), across('#DDF4FFAA', '#FFFFFF66', '#BFE3F5AA')),
    path(cupOutline(0, 0), 'none', 'stroke="#FFFFFF" stroke-width="5" opacity=".8"'),
    rect(-98, -60, 24, 120, 12, soft(TRIM)),
    rect(70, -76, 26, 152, 13, soft(TRIM)),
    line('M-40 66h20M-4 66h20M32 66h20', 5, '#7FA9BD', 'opacity=".8"'),
    line('M-52-56C-20-64 20-64 52-58', 9, '#fff', 'opacity=".8"'),
  ].join(''),
  { density: 1.8 },
);
export const cupDirt = dirt('dust', CW, CH, { outline: cupOutline(CW / 2, CH / 2), density: 0.9 });

const coneOutline = (x: number, y: number) =>
  `${boxPath(x - 16, y - 52, 88, 104, 20)}M${x - 14} ${y - 44}L${x - 70} ${y - 20}a10 10 0 0 0-4 8v24a10 10 0 0 0 4 8L${x - 14} ${y + 44}z`;
export const cyclone = centred(
  INNER.气旋,
  [
    path('M-14-44L-70-20a10 10 0 0 0-4 8v24a10 10 0 0 0 4 8L-14 44z', soft(darker(COLOURS.honey, 0.16))),
    line('M-30-36V36M-46-28V28M-60-22V22', 5, darker(COLOURS.honey, 0.5), 'opacity=".4"'),
    rect(-16, -52, 88, 104, 20, soft(COLOURS.honey)),
    [0, 1, 2, 3]
      .flatMap((column) => [0, 1, 2, 3, 4].map((row) => oval(1 + column * 18, -34 + row * 17, 4.5, 4.5, '#A96A1E')))
      .join(''),
    gleam(-4, -48, 62, 6, 0.7),
  ].join(''),
  { density: 1.8 },
);
export const cycloneDirt = dirt('dust', INNER.气旋.width, INNER.气旋.height, {
  outline: coneOutline(75, 55),
  density: 0.9,
});

const [FW, FH] = [INNER.滤芯.width, INNER.滤芯.height];
const filterOutline = (x: number, y: number) => boxPath(x - 46, y - 61, 92, 122, 26);
export const filter = centred(
  INNER.滤芯,
  [
    rect(-46, -50, 60, 100, 16, down('#FFFFFF', '#E4DDF2')),
    [0, 1, 2, 3, 4, 5].map((i) => line(`M-40 ${-40 + i * 16}H10`, 5, '#C9BBE6')).join(''),
    rect(4, -61, 42, 122, 20, soft(COLOURS.lilac)),
    [0, 1, 2, 3, 4].map((i) => line(`M16 ${-36 + i * 18}h18`, 6, darker(COLOURS.lilac, 0.4), 'opacity=".6"')).join(''),
    gleam(12, -55, 26, 6, 0.7),
  ].join(''),
  { density: 2.4 },
);
export const filterDirt = dirt('soot', FW, FH, { outline: filterOutline(FW / 2, FH / 2), density: 1.4 });

// ---- the floor brush

const brushOutline = (x: number, y: number) =>
  boxPath(x - 90, y - 160, 146, 320, 46) + boxPath(x + 40, y - 34, 58, 68, 16);
const neck = rect(40, -34, 58, 68, 16, soft(darker(BODY, 0.2))) + rect(74, -26, 26, 52, 8, METAL);

/** The underside of the floor brush, without the roller. */
export const brush = centred(
  PARTS.地刷,
  [
    neck,
    rect(-90, -160, 146, 320, 46, soft(darker(BODY, 0.18))),
    seat(-62, -142, 96, 284, 34),
    [-130, 130].map((y) => rect(-84, y - 16, 16, 32, 8, '#5E6B80')).join(''),
  ].join(''),
  { density: 1.5 },
);
export const brushDirt = dirt('mud', PARTS.地刷.width, PARTS.地刷.height, {
  outline: brushOutline(100, 165),
  density: 0.8,
});

/** The upper side of the floor brush, which is visible while the brush stands on the floor. */
export const shell = centred(
  PARTS.地刷,
  [
    neck,
    rect(-90, -160, 146, 320, 46, soft(BODY)),
    rect(-90, -160, 34, 320, 17, soft(TRIM)),
    rect(-34, -112, 62, 224, 26, down('#3F6670', '#2C4650')),
    line('M-22-90v120', 8, '#fff', 'opacity=".3"'),
    gleam(-42, -152, 70, 9, 0.6),
  ].join(''),
  { density: 1 },
);

/** Cat hair that sticks out of the floor brush. */
export const shellHair = centred(
  PARTS.地刷,
  line(
    'M-72-148q-24-4-16-16M-66 146q-20 6-10 18M46 120q26 4 26 22M50-128q16-16 30-8M-20 92q20-26 44-8M-30-60q26 10 50-14',
    5,
    '#E08A3E',
  ),
);

const [RW, RH] = [INNER.滚筒.width, INNER.滚筒.height];
const rollerOutline = (x: number, y: number) => boxPath(x - 40, y - 133, 80, 266, 34);
export const roller = centred(
  INNER.滚筒,
  [
    rect(-14, -134, 28, 268, 10, METAL),
    rect(-40, -122, 80, 244, 32, across('#B69AE8', '#DCCBFA', '#A88ADD')),
    cut(
      boxPath(-40, -122, 80, 244, 32),
      Array.from({ length: 9 }, (_, i) =>
        line(`M-48 ${-150 + i * 42}L48 ${-106 + i * 42}`, 13, i % 2 ? TRIM : COLOURS.honey),
      ).join(''),
    ),
    line('M-24-96V90', 7, '#fff', 'opacity=".4"'),
  ].join(''),
  { density: 1.8 },
);

const GINGER = ['#F2A24E', '#D97B2E', '#FFC583'];
/** Tufts of hair, each made of a few curls. */
export const hair = (count: number, width: number, height: number, size = 1) =>
  scatter(count, width, height, (x, y, i) =>
    put(
      x,
      y,
      line('M-30 6C-18-16 14-18 28 2M-24 14C-4 2 12 4 22 14', 4.5, GINGER[i % 3]!, 'opacity=".95"'),
      i * 47,
      size,
    ),
  );

export const rollerHair = svg(
  RW,
  RH,
  cut(
    rollerOutline(RW / 2, RH / 2),
    rect(0, 0, RW, RH, 0, across('#C9702A', '#F0A050', '#BF6622')) +
      Array.from({ length: 22 }, (_, i) =>
        line(`M-6 ${i * 13 - 4}q${RW / 2} ${i % 2 ? 22 : -8} ${RW + 12} ${i % 3 ? 6 : -4}`, 5, GINGER[i % 3]!),
      ).join('') +
      hair(26, RW, RH),
  ),
  { cover: true, density: 1.1 },
);

// ---- the foam

/** Foam with the same outline as the dirt, so that it covers the dirt exactly. */
const foam = ({ width, height }: { width: number; height: number }, outline: string) =>
  lather(width, height, { outline, isCut: true, size: 0.5, density: 1 });
export const suds = {
  机头沫: foam(PARTS.机头, headOutline(0, 0)),
  尘罩沫: foam(INNER.尘罩, cupOutline(0, 0)),
  气旋沫: foam(INNER.气旋, coneOutline(0, 0)),
  地刷沫: foam(PARTS.地刷, brushOutline(0, 0)),
  滚筒沫: foam(INNER.滚筒, rollerOutline(0, 0)),
  滤芯沫: foam(INNER.滤芯, filterOutline(0, 0)),
};
