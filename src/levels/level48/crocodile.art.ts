// The crocodile with its mouth wide open, everything in the mouth, and the magpie. Positions in the mouth are relative
// to its middle.

import { iconBody, svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/rooms.ts';
import { BAD, BAD_PLACE, EYES, GAPS, GROWN, type Tooth } from './places.ts';

const GREEN = '#7CC46A';
const BELLY = '#DDE9A2';

const crown = (w: number) => {
  const h = w * 1.24;
  return `M${-w / 2} ${-h / 2}C${-w * 0.2} ${-h * 0.62} ${w * 0.2} ${-h * 0.62} ${w / 2} ${-h / 2}C${w * 0.56} ${h * 0.1} ${w * 0.36} ${h / 2} 0 ${h / 2}S${-w * 0.56} ${h * 0.1} ${-w / 2} ${-h / 2}z`;
};

/** A tooth, with its root at the top. */
const tooth = (width: number) =>
  path(crown(width), down('#E9E2DA', '#FFFFFF', '#FFFFFF')) +
  line(
    `M${-width * 0.26} ${-width * 0.34}C${-width * 0.26} 0 ${-width * 0.2} ${width * 0.2} ${-width * 0.1} ${width * 0.34}`,
    width * 0.1,
    '#fff',
  );

const placed = (teeth: readonly Tooth[], draw: (width: number) => string) =>
  teeth.map(({ x, y, angle, width }) => put(x, -y, draw(width), angle)).join('');

const THROAT = 'M0-156C176-156 296-108 296 10C296 132 184 206 0 206S-296 132-296 10C-296-108-176-156 0-156z';
const HEAD = 'M0-222C216-222 366-140 362 18C358 172 212 268 0 268S-358 172-362 18C-366-140-216-222 0-222z';

const brow = EYES.map(
  ({ x, y }) =>
    oval(x, -y + 6, 86, 82, soft(GREEN)) +
    oval(x, -y, 54, 58, down('#EDE6F2', '#FFFFFF', '#FFFFFF')) +
    line(
      `M${x - 60} ${-y - 24}C${x - 40} ${-y - 76} ${x + 40} ${-y - 76} ${x + 60} ${-y - 24}`,
      13,
      darker(GREEN, 0.2),
    ),
).join('');

const nostril = (side: number) =>
  put(
    side * 52,
    -196,
    oval(0, 0, 38, 27, soft(lighter(GREEN, 0.16))) + oval(side * 3, 3, 14, 9, darker(GREEN, 0.7)),
    side * 8,
  );

export const crocodile = {
  ...layer(
    [
      oval(0, 264, 330, 26, glow('#2A2350AA', '#2A235000')),
      [-84, -28, 28, 84]
        .map((x, i) =>
          put(x, -214 - (i % 3 ? 14 : 0), path('M-30 20C-20-30-8-44 0-44S20-30 30 20z', soft(darker(GREEN, 0.14)))),
        )
        .join(''),
      brow,
      path(HEAD, soft(GREEN)),
      cut(HEAD, path('M-370 60C-300 220-160 240 0 240S300 220 370 60V300H-370z', soft(BELLY))),
      [-250, -212, 212, 250]
        .map((x, i) =>
          put(x, -118 + (i % 3 ? -26 : 0), line('M-12 5C-8-7 8-7 12 5', 7, darker(GREEN, 0.22), 'opacity=".55"')),
        )
        .join(''),
      line('M-330-30C-310-130-220-182-120-200', 14, '#fff', 'opacity=".35"'),
      oval(-326, 66, 34, 26, glow('#FF8F7FCC', '#FF8F7F00')),
      oval(326, 66, 34, 26, glow('#FF8F7FCC', '#FF8F7F00')),
      nostril(-1),
      nostril(1),
      path(THROAT, 'none', `stroke="${darker(GREEN, 0.22)}" stroke-width="20"`),
      path(THROAT, down('#6E2436', '#A33F48')),
      cut(
        THROAT,
        [
          oval(0, -10, 170, 110, glow('#35101EDD', '#35101E00')),
          path(
            'M0 34C50 6 176 30 190 120C200 190 110 250 0 250S-200 190-190 120C-176 30-50 6 0 34z',
            down('#FF9FA0', '#F2707C'),
          ),
          line('M0 50V170', 9, '#D4566A', 'opacity=".5"'),
          oval(-78, 78, 44, 18, '#fff', 'opacity=".28"'),
          line('M-300 20C-280-96-160-140 0-140S280-96 300 20', 56, '#F28C94'),
          line('M-290 40C-250 150-130 196 0 196S250 150 290 40', 52, '#EC808A'),
          placed(GAPS, (width) => oval(0, -width * 0.42, width * 0.34, 9, '#C9505F', 'opacity=".7"')),
        ].join(''),
      ),
      placed(GROWN, tooth),
    ].join(''),
    760,
    620,
    { x: 0, y: 10 },
  ),
  density: 1,
};

/** The pupils are separate pictures, because the eyes follow the tools. */
export const pupil = svg(
  56,
  64,
  oval(28, 32, 25, 30, down('#4A3B5E', '#241A33')) +
    oval(20, 20, 9, 11, '#fff') +
    oval(37, 44, 5, 5, '#fff', 'opacity=".85"'),
);

export const lid = svg(
  120,
  126,
  oval(60, 63, 57, 60, soft(GREEN)) + line('M12 72C30 96 90 96 108 72', 9, darker(GREEN, 0.6)),
);

export const loving = svg(100, 96, put(50, 48, heart('#FF4F74'), 0, 2.1) + oval(34, 32, 8, 6, '#fff', 'opacity=".85"'));

export const newTooth = svg(64, 80, put(32, 40, tooth(60)));

// ---- what the player removes from the mouth, or puts into it

const duckweed = (i: number) =>
  path(
    'M0 0L36-16C44 10 26 30 0 30S-40 14-38-6S-16-32 4-30C16-28 26-24 30-20z',
    soft(['#A5D977', '#86C77E', '#C3E38A'][i % 3]!),
  ) + line('M0 0L-22 8M0 0L2 20M0 0L-8-18', 3.5, '#FFFFFF', 'opacity=".5"');

/** Duckweed, a boot, and other things from the last swim. */
export const leftovers = {
  ...layer(
    [
      scatter(64, 500, 270, (x, y, i) => {
        const [left, top] = [x - 250, y - 120];
        // Leave out what would lie outside the round mouth.
        const isIn = (left / 262) ** 2 + ((top - 15) / 150) ** 2 < 1;
        return isIn ? put(left, top, duckweed(i), i * 57, 0.85 + (i % 4) * 0.14) : '';
      }),
      line(
        'M-270-20C-200 30-190-60-120-20S-40 40 20-30S120-90 180-30S250 60 268 20M-230 110C-170 60-110 170-40 110S60 60 110 130S210 130 236 80',
        20,
        soft('#3F8F6E'),
      ),
      line('M-262-30C-200 16-186-70-120-30S-40 30 20-40S120-98 180-40', 5, '#fff', 'opacity=".3"'),
      put(-170, 24, iconBody('fish', 0, 0, 92), 18),
      put(150, 40, iconBody('hiking-boot', 0, 0, 108), -14),
      put(-16, 108, iconBody('lotus', 0, 0, 84), 4),
      put(10, -74, iconBody('shrimp', 0, 0, 78), -20),
    ].join(''),
    600,
    376,
    { x: 0, y: -16 },
  ),
  cover: true,
  density: 0.75,
};

/** Sticky sweets, which can only be scraped off. */
export const sweets = {
  ...layer(
    [
      line(
        'M-150-50C-130 10-150 60-120 116M-138-46C-90 10-96 70-64 120M60-76C40 0 70 60 20 122M78-70C110 0 60 70 120 110',
        13,
        soft('#FF9CC0'),
      ),
      [
        [-150, -56, 72, 30, 14],
        [70, -84, 66, 28, 4],
        [-96, 124, 66, 26, 12],
        [70, 126, 84, 26, -6],
        [206, -14, 40, 30, 60],
      ]
        .map(([x, y, rx, ry, turn]) =>
          put(
            x!,
            y!,
            oval(0, 0, rx!, ry!, down('#FFC2D8', '#F27FAE')) +
              oval(-rx! * 0.3, -ry! * 0.4, rx! * 0.34, 6, '#fff', 'opacity=".7"'),
            turn!,
          ),
        )
        .join(''),
      put(-206, 20, iconBody('candy', 0, 0, 84), 20),
      put(200, 60, iconBody('lollipop', 0, 0, 96), -30),
    ].join(''),
    540,
    300,
    { x: 0, y: -16 },
  ),
  cover: true,
  density: 0.75,
};

const AROUND = { x: -BAD_PLACE.x, y: -BAD_PLACE.y };
/** A layer over the two bad teeth, drawn around the point between them. */
const onBad = (draw: (width: number, i: number) => string) => ({
  ...svg(
    150,
    110,
    put(
      75 + AROUND.x,
      55 - AROUND.y,
      BAD.map(({ x, y, angle, width }, i) => put(x, -y, draw(width + 3, i), angle)).join(''),
    ),
  ),
  cover: true,
});

export const decay = onBad((width) =>
  [
    path(crown(width), down('#6B4A3E', '#3F2A2E')),
    scatter(6, width * 0.7, width * 0.9, (x, y, i) =>
      oval(x - width * 0.35, y - width * 0.45, 5 + (i % 3) * 2, 5 + (i % 2) * 2, i % 2 ? '#2A1A20' : '#8A6452'),
    ),
    // The bad teeth are drawn upside down, so turn their faces by 180°.
    put(
      0,
      -2,
      [
        line('M-16-7L-6-2M16-7L6-2', 4, '#FFE59A'),
        oval(-10, 5, 5, 6, '#FFE59A') + oval(10, 5, 5, 6, '#FFE59A'),
        line('M-8 19C-3 14 3 14 8 19', 4, '#FFE59A'),
      ].join(''),
      180,
    ),
  ].join(''),
);

/** The drilled teeth. The germs in the holes wear sunglasses, because the next tool is a lamp. */
export const ground = onBad(
  (width) =>
    path(crown(width), down('#6A55A8', '#43357A')) +
    put(
      0,
      2,
      [
        line('M-20-6L-25-12M20-6L25-12M-18 14L-24 19M18 14L24 19', 5, '#9BE36E'),
        oval(0, 3, 21, 20, round('#9BE36E')),
        rect(-19, -7, 17, 12, 5, '#1F1733') + rect(2, -7, 17, 12, 5, '#1F1733') + rect(-4, -6, 8, 4, 2, '#1F1733'),
        line('M-15-4l5 5M6-4l5 5', 3, '#8FD3FF'),
        line('M-6 15C-3 11 3 11 6 15', 4, '#2F5A2A'),
      ].join(''),
      180,
    ),
);

export const filling = {
  ...svg(
    78,
    96,
    put(
      39,
      48,
      path(crown(60), down('#FFF3D6', '#F2DDB0')) +
        line('M-20-14c8-10 16 6 24-4s12 6 18 0M-14 12c8-8 14 6 22-2s8 4 10 2', 5, '#E0C48E') +
        oval(-14, -26, 8, 5, '#fff', 'opacity=".8"'),
    ),
  ),
  cover: true,
};

/** Marks the gap of a missing tooth. */
export const missingTooth = svg(
  78,
  96,
  put(
    39,
    48,
    path(crown(60), '#FFFFFF', 'opacity=".28"') +
      path(crown(60), 'none', 'stroke="#fff" stroke-width="5" stroke-dasharray="11 9" stroke-linecap="round"'),
  ),
);

/** Filling on the blade of the scraper. */
export const dab = svg(
  56,
  48,
  path('M6 34C0 18 14 14 18 8C26-4 36 4 38 10C52 12 56 26 50 36C44 48 12 48 6 34z', down('#FFFFFF', '#F6E2B8')) +
    line('M18 20C22 12 30 12 34 18M14 32C22 26 32 36 42 28', 4, '#E0C48E') +
    oval(24, 12, 6, 4, '#fff'),
);

/** The sign on the tube of toothpaste. */
export const sign = path(crown(30), soft('#4FA6EC')) + oval(-6, -8, 4, 6, '#fff', 'opacity=".8"');

const overTeeth = (teeth: readonly Tooth[], draw: (width: number) => string) => ({
  ...layer(placed(teeth, draw), 560, 350, { x: 0, y: -26 }),
  cover: true,
  density: 0.75,
});

/** Stains from too much tea. */
export const stain = overTeeth(GROWN, (width) => path(crown(width + 2), down('#E3B44FDD', '#F2D078AA')));

export const gel = overTeeth([...GROWN, ...GAPS], (width) =>
  [
    path(crown(width + 9), down('#4FB4F0E6', '#7FD4FFE6')),
    oval(-width * 0.16, -width * 0.2, width * 0.1, width * 0.24, '#fff', 'opacity=".8"'),
    oval(width * 0.14, width * 0.16, 4, 4, '#fff', 'opacity=".7"'),
  ].join(''),
);

// ---- the crocodile in its best clothes. It stands on the lower edge of the picture.

const zigzag = (count: number, from: number, step: number, y: (x: number) => number) =>
  Array.from({ length: count }, (_, i) => {
    const x = from + i * step;
    return `M${x} ${y(x)}L${x + step / 2} ${y(x) + 17}L${x + step} ${y(x + step)}z`;
  }).join('');

const grin = (x: number) => -196 + 26 * (1 - (x / 92) ** 2);

export const beau = svg(
  270,
  330,
  put(
    135,
    326,
    [
      path('M60-40C120-30 140-70 126-110C150-60 140 0 70-6z', soft(darker(GREEN, 0.1))),
      oval(-38, -10, 36, 16, soft(darker(GREEN, 0.14))) + oval(38, -10, 36, 16, soft(darker(GREEN, 0.14))),
      path('M0-170C64-170 80-100 78-56C76-20 40-8 0-8S-76-20-78-56C-80-100-64-170 0-170z', soft(GREEN)),
      path('M0-150C40-150 52-100 50-60C48-30 26-18 0-18S-48-30-50-60C-52-100-40-150 0-150z', soft(BELLY)),
      line('M-66-120C-96-110-96-80-78-66M66-120C96-110 96-80 78-66', 24, soft(GREEN)),
      [-1, 1]
        .map(
          (side) =>
            oval(side * 48, -274, 36, 38, soft(GREEN)) +
            oval(side * 46, -278, 23, 26, '#fff') +
            oval(side * 42, -276, 13, 17, down('#4A3B5E', '#241A33')) +
            oval(side * 42 - 5, -283, 5, 6, '#fff'),
        )
        .join(''),
      path('M0-262C76-262 118-232 116-196C112-156 60-140 0-140S-112-156-116-196C-118-232-76-262 0-262z', soft(GREEN)),
      oval(-22, -238, 7, 5, darker(GREEN, 0.6)) + oval(22, -238, 7, 5, darker(GREEN, 0.6)),
      path(zigzag(8, -92, 23, grin), '#FFFFFF'),
      line('M-94-196C-60-162 60-162 94-196', 7, darker(GREEN, 0.6)),
      oval(-94, -178, 17, 12, '#FF8F7F', 'opacity=".6"') + oval(94, -178, 17, 12, '#FF8F7F', 'opacity=".6"'),
      put(
        0,
        -132,
        path('M0 0L-36-18V18zM0 0L36-18V18z', soft(COLOURS.coral)) + rect(-9, -10, 18, 20, 6, soft('#FF6B5C')),
      ),
      put(-84, -62, line('M0 0V-40', 6, '#4E9E5E') + iconBody('rose', 0, -34, 58)),
      oval(-30, -250, 26, 6, '#fff', 'opacity=".4"'),
    ].join(''),
  ),
  { shadow: 'lift', density: 1 },
);

// ---- the magpie that is waiting

const BLACK = '#453C5C';

/** A magpie. It stands on the lower edge of the picture. */
const magpie = (face: string, wing = '') =>
  svg(
    170,
    200,
    put(
      85,
      196,
      [
        path('M34-40C70-30 84 0 78 4C66 8 40-6 22-22z', soft('#5F8FD8')),
        line('M-16-14V-2M-24-1H-8M16-14V-2M8-1H24', 6, '#E9A24A'),
        path('M0-164C46-164 66-126 64-80C62-36 36-12 0-12S-62-36-64-80C-66-126-46-164 0-164z', soft(BLACK)),
        path('M0-84C34-84 44-60 40-40C34-20 18-14 0-14S-34-20-40-40C-44-60-34-84 0-84z', soft('#FFFFFF')),
        path('M62-96C84-70 76-36 44-32C48-56 50-78 62-96z', soft('#5F8FD8')),
        face,
        wing || path('M-62-96C-84-70-76-36-44-32C-48-56-50-78-62-96z', soft('#5F8FD8')),
        put(30, -156, iconBody('cherry-blossom', 0, 0, 46), -10),
      ].join(''),
    ),
    { shadow: 'lift', density: 1.2 },
  );

const beak = path('M-11-110C-4-116 4-116 11-110L0-92z', soft(COLOURS.honey));
const blush = oval(-36, -100, 11, 8, '#FF8FA5', 'opacity=".8"') + oval(36, -100, 11, 8, '#FF8FA5', 'opacity=".8"');

/** The magpie covers its beak because of the smell. */
export const appalled = magpie(
  [
    oval(-22, -122, 13, 14, '#fff') + oval(22, -122, 13, 14, '#fff'),
    line('M-30-126L-16-120L-30-114M30-126L16-120L30-114', 5, '#2A2038'),
    blush,
    beak,
  ].join(''),
  path('M-64-84C-70-60-46-52-28-70C-10-84 6-88 14-100C8-116-8-112-22-104C-40-96-58-104-64-84z', soft('#5F8FD8')),
);

export const smitten = magpie(
  [
    oval(-22, -122, 14, 16, '#fff') + oval(22, -122, 14, 16, '#fff'),
    put(-22, -121, heart('#FF4F74'), 0, 0.62) + put(22, -121, heart('#FF4F74'), 0, 0.62),
    blush,
    beak,
  ].join(''),
);

/** One of the small magpies that form the bridge, with their wings on each other's shoulders. */
export const bridgeBird = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    [
      line('M-40-22C-20-6 20-6 40-22', 13, '#5F8FD8'),
      oval(0, -18, 25, 28, round(BLACK)),
      oval(0, -4, 15, 13, '#fff'),
      oval(-8, -26, 4, 5, '#fff') + oval(8, -26, 4, 5, '#fff'),
      path('M-5-20H5L0-12z', COLOURS.honey),
    ].join(''),
    turn,
  );
