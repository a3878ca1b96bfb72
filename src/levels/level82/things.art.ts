// The things on the forgotten sofa, the animals that live there, and everything that makes it cosy.

import { centred } from '../../art/circuits.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
  gleam,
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
} from '../../art/paint.ts';
import { blot } from './sofa.art.ts';

const INK = '#4A2A35';
const eye = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 1.1, '#fff') +
  oval(x + r * 0.15, y + r * 0.1, r * 0.6, r * 0.7, INK) +
  oval(x, y - r * 0.25, r * 0.25, r * 0.25, '#fff');

// ---- old pillows

const CUSHION = 'M-60-44C-40-54 40-54 60-44 70-30 70 34 60 48 40 56-40 56-60 48-70 34-70-30-60-44z';
const SIZE = { width: 146, height: 120 };

/** A flat, faded pillow with a patch. */
const oldPillow = (colour: string, patch: string, turn: number) =>
  centred(
    SIZE,
    [
      path(CUSHION, soft(colour)),
      cut(
        CUSHION,
        [-44, -16, 12, 40].map((x) => rect(x, -60, 10, 120, 0, darker(colour, 0.24), 'opacity=".4"')).join(''),
      ),
      put(
        24,
        12,
        rect(-18, -16, 36, 32, 5, patch) +
          rect(-18, -16, 36, 32, 5, 'none', 'stroke="#fff" stroke-width="3" stroke-dasharray="6 5"'),
        turn,
      ),
      oval(-28, 20, 17, 12, '#6B4A30', 'opacity=".45"'),
      line('M-50-36C-30-44 20-44 44-38', 6, '#fff', 'opacity=".35"'),
      [0, 1, 2].map((i) => line(`M${-66 + i * 4} ${30 + i * 6}l-8 6`, 3, '#FFF3DF')).join(''),
    ].join(''),
  );

export const oldPillows = {
  枕头1老鼠: oldPillow('#E0B765', '#C98A8A', 10),
  枕头2: oldPillow('#D48FA8', '#8FC0D8', -8),
  枕头3: oldPillow('#9CC77E', '#EBC27A', 14),
  枕头4蟑螂: oldPillow('#E2966A', '#9FD0C0', -12),
};

// ---- the animals

const legs = (near: number, out: string) =>
  [-1, 1].map((side) => `<g transform="scale(${side} 1)">${line(out, near, INK)}</g>`).join('');

export const spider = centred(
  { width: 120, height: 110 },
  [
    legs(6, 'M18-2C34-26 46-22 54 2M20 6C38-6 46 4 50 24M18 14C32 12 38 24 36 42M14-8C26-40 42-40 52-26'),
    oval(0, 6, 32, 30, round('#8C6BB8')),
    line('M-14 26q14 8 28 0', 5, '#fff', 'opacity=".5"'),
    eye(-11, 0, 11),
    eye(12, 0, 11),
    path('M-8 18q8 8 16 0z', INK),
  ].join(''),
);

const SMUDGE = '#6B4A30';
const NET = 'M-28-47H29C40-47 44-39 44-29V19C44 37 22 47 0 47S-44 37-44 19V-29C-44-39-39-47-28-47z';
const HOLES = [-27, -10, 7, 24].flatMap((y) => [-29, -12, 5, 22].map((x) => `M${x} ${y}h9v9h-9z`)).join('');
const footprint = (x: number, y: number) => oval(x, y, 4, 3, SMUDGE) + oval(x + 14, y + 8, 4, 3, SMUDGE);

/** The print of the swatter on the wall, and the footprints of the spider that has walked away from it. */
export const print = centred(
  { width: 150, height: 130 },
  `<g opacity=".55">${put(-18, 6, path(NET + HOLES, SMUDGE, 'fill-rule="evenodd"'), 34)}${footprint(40, -22)}${footprint(49, -35)}${footprint(58, -48)}</g>`,
  { cover: true, shadow: undefined },
);

/** The mouse in its nightcap. It faces left. */
export const mouse = centred(
  { width: 120, height: 92 },
  [
    line('M38 24C66 30 50 2 58-8', 6, '#E79AA5'),
    path('M-50 16C-42-16 6-34 34-10 50 6 50 34 34 36H-34C-46 36-54 28-50 16z', soft('#B9B0BC')),
    oval(-8, -20, 15, 16, soft('#B9B0BC')),
    oval(-8, -19, 9, 10, '#FFB3BC'),
    eye(-28, 4, 7),
    oval(-51, 17, 6, 5, '#FF7F86'),
    path('M-36-8C-34-36-8-46 26-40 10-36-2-26-4-8-14-14-26-12-36-8z', soft(COLOURS.coral)),
    line('M-38-8C-26-14-14-14-2-8', 8, '#FFF6EA'),
    oval(28, -39, 8, 8, '#FFF6EA'),
    oval(-24, 37, 9, 5, '#E79AA5'),
    oval(20, 37, 9, 5, '#E79AA5'),
  ].join(''),
);

/** The beetle, with its suitcase packed. */
export const beetle = centred(
  { width: 110, height: 100 },
  [
    line('M-14-26C-20-46-36-46-42-38M4-28C6-48 22-50 30-42', 4, '#6B3A24'),
    line('M-22 18l-12 20M0 22v20M20 18l10 20', 6, '#6B3A24'),
    oval(-2, 0, 34, 29, round('#E2603A')),
    line('M6-26C14-8 14 12 6 27', 4, '#8E2F1E'),
    eye(-20, -6, 9),
    eye(0, -8, 9),
    line('M-18 10q8 6 14 0', 4, '#6B3A24'),
    rect(22, 8, 30, 26, 5, soft(COLOURS.honey)),
    line('M30 8c0-10 14-10 14 0', 4, '#8A5A2E'),
    rect(22, 18, 30, 5, 0, '#8A5A2E', 'opacity=".5"'),
  ].join(''),
);

/** The web in the corner between the roof and the sofa. */
export const web = centred(
  { width: 330, height: 250 },
  [
    [0, 16, 32, 50, 68, 90]
      .map((turn, i) => put(-150, -112, line(`M0 0H${300 - i * 15}`, 4, '#FFFFFF'), -turn))
      .join(''),
    [80, 130, 185, 240, 290]
      .map((r) => {
        const angles = [0, 16, 32, 50, 68, 90].map((turn) => (turn * Math.PI) / 180);
        const at = (angle: number, way = r) =>
          `${Math.round(-150 + Math.cos(angle) * way)} ${Math.round(-112 + Math.sin(angle) * way * 0.82)}`;
        return line(
          `M${at(angles[0]!)}${angles
            .slice(1)
            .map((angle, i) => `Q${at((angle + angles[i]!) / 2, r * 0.88)} ${at(angle)}`)
            .join('')}`,
          3.5,
          '#FFFFFF',
        );
      })
      .join(''),
    [
      [-40, -50],
      [-90, 30],
      [40, -80],
    ]
      .map(
        ([x, y]) =>
          oval(x!, y!, 9, 7, '#8B7A86') + line(`M${x! - 12} ${y! - 8}l24 16M${x! + 12} ${y! - 8}l-24 16`, 2.5, '#fff'),
      )
      .join(''),
  ].join(''),
  { cover: true, density: 0.8, shadow: undefined },
);

// ---- on the floor

export const puddle = centred(
  { width: 620, height: 110 },
  [
    blot('mud', -190, 2, 230, 92),
    blot('grease', 50, 12, 210, 80),
    blot('mud', 226, -6, 160, 76),
    [
      [-52, -26, 14],
      [-300, 30, 12],
      [150, 34, 13],
      [302, 24, 9],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.6, '#8A5A3A'))
      .join(''),
  ].join(''),
  { cover: true, density: 0.7, shadow: undefined },
);

// ---- the new pillows and the blanket

const NEW = { width: 122, height: 112 };
const piped = (shape: string, colour: string, more: string) =>
  centred(
    NEW,
    [
      path(shape, soft(colour), `stroke="${darker(colour, 0.18)}" stroke-width="6" stroke-linejoin="round"`),
      more,
      line('M-36-34C-20-42 8-42 24-38', 6, '#fff', 'opacity=".6"'),
    ].join(''),
  );
const SQUARE = 'M-46-42C-30-50 30-50 46-42 54-28 54 28 46 42 30 50-30 50-46 42-54 28-54-28-46-42z';

const LOOKS = {
  愁: line('M-30-4l14 6M30-4l-14 6', 5, INK) + line('M-10 22q10-10 20 0', 5, INK),
  笑: line('M-30 2q8-10 16 0M14 2q8-10 16 0', 5, INK) + path('M-10 14h20c0 16-20 16-20 0z', '#9C352C'),
};
/** A pillow that looks like a cat. `look` is its eyes and its mouth. */
const face = (look = '') =>
  [-1, 1]
    .map((side) =>
      path(`M${side * 50}-20L${side * 44}-62 ${side * 12}-44z`, soft(COLOURS.coral), 'stroke-linejoin="round"'),
    )
    .join('') +
  oval(0, 4, 56, 46, soft(COLOURS.coral)) +
  line('M-16-38v12M0-40v16M16-38v12', 6, darker(COLOURS.coral, 0.3), 'opacity=".6"') +
  look +
  [-1, 1].map((side) => oval(side * 36, 14, 8, 5, '#FFC0B6')).join('');

export const newPillows = {
  枕头put1: piped(
    SQUARE,
    COLOURS.honey,
    [-24, 0, 24].map((x) => rect(x - 5, -44, 10, 88, 0, '#fff', 'opacity=".5"')).join(''),
  ),
  枕头put2: centred(
    NEW,
    [
      put(0, 4, heart(soft(COLOURS.rose), `stroke="${darker(COLOURS.rose, 0.15)}" stroke-width="2.4"`), 0, 2.7),
      line('M-40-18C-38-32-26-36-18-32', 7, '#fff', 'opacity=".7"'),
    ].join(''),
  ),
  枕头put3: centred(NEW, face(LOOKS.笑)),
  枕头put4: centred(NEW, put(0, 4, fivePoints(soft(COLOURS.lilac)), 0, 2.4) + oval(0, 4, 6, 6, '#fff', 'opacity=".7"')),
  枕头put5: piped(
    SQUARE,
    COLOURS.sky,
    scatter(9, 84, 76, (x, y) => oval(x - 42, y - 38, 6, 6, '#fff', 'opacity=".8"')),
  ),
};

export const blanket = centred(
  { width: 130, height: 170 },
  [
    path('M-58-74C-40-84 40-84 58-74V62H-58z', soft('#FFF1DA')),
    [-60, -24, 12]
      .map((y, i) => rect(-58, y, 116, 22, 0, [COLOURS.coral, COLOURS.honey, COLOURS.rose][i]!, 'opacity=".85"'))
      .join(''),
    [-48, -16, 16, 48].map((x) => line(`M${x}-76V60`, 2.5, '#A9643A', 'opacity=".18"')).join(''),
    Array.from({ length: 9 }, (_, i) => line(`M${-52 + i * 13} 62v16`, 6, '#FFF1DA')).join(''),
    gleam(-44, -72, 70, 6, 0.7),
  ].join(''),
);

// ---- the pillow that is washed separately

const BIG = { width: 400, height: 300 };
/** The face of the pillow in the tub. */
const look = (name: keyof typeof LOOKS) =>
  centred({ width: 220, height: 120 }, put(0, -30, LOOKS[name], 0, 2.9), { density: 0.9, shadow: undefined });
export const bathed = {
  大枕头: centred(BIG, put(0, 4, face(), 0, 2.9), { density: 0.7 }),
  愁: look('愁'),
  笑: look('笑'),
};

const FACE_OUTLINE =
  'M-158-30L-134-172-30-122C-10-126 10-126 30-122L134-172 158-30C180 90 90 146 0 146S-180 90-158-30z';
const onPillow = (body: string, density: number) =>
  centred(BIG, cut(FACE_OUTLINE, body), { cover: true, density, shadow: undefined });
export const pillowStains = onPillow(
  [
    `<g opacity=".6">${rect(-200, -150, 400, 300, 0, down('#8B7A62', '#6E5A45'))}</g>`,
    blot('mud', -70, 60, 170, 110),
    blot('grease', 90, -20, 140, 130),
    blot('mould', -70, -70, 130, 90),
  ].join(''),
  0.45,
);

const TUB = { width: 520, height: 190 };
export const tub = centred(
  TUB,
  [
    oval(0, 84, 220, 12, '#6B3F2A', 'opacity=".3"'),
    path('M-250-74H250L214 84H-214z', soft('#C98F62')),
    [-190, -126, -62, 0, 62, 126, 190]
      .map((x) => line(`M${x}-70L${x * 0.86} 80`, 4, '#6B3F2A', 'opacity=".3"'))
      .join(''),
    rect(-246, -34, 492, 18, 6, down('#D5DDE4', '#8E9AA8')),
    rect(-228, 40, 456, 16, 6, down('#D5DDE4', '#8E9AA8')),
    rect(-258, -92, 516, 30, 15, soft('#E0AC7C')),
    gleam(-240, -88, 420, 6, 0.6),
    [-1, 0, 1, 2]
      .map((i) => oval(i * 70 - 150, -88 - (i % 2) * 6, 26, 18, glow('#FFFFFF', '#F6FCFF', '#CFE8F6')))
      .join(''),
    [0, 1, 2].map((i) => oval(i * 50 + 120, -90 + (i % 2) * 5, 22, 16, glow('#FFFFFF', '#F6FCFF', '#CFE8F6'))).join(''),
  ].join(''),
  { shadow: 'rest', density: 0.8 },
);

// ---- the fishing rod

export const rod = centred(
  { width: 130, height: 130 },
  [
    line('M-54 54C-20 10 20-30 60-56', 9, '#8A5A2E'),
    line('M-52 52C-20 8 20-32 60-58', 3, '#E5B888'),
    line('M-56 56L-34 32', 13, COLOURS.coral),
    oval(-26, 34, 11, 11, round('#C5CED8')),
  ].join(''),
);
export const hook = centred(
  { width: 44, height: 52 },
  line('M0-24V0C0 22-24 20-20 2', 6, '#8E9AA8') +
    oval(0, -20, 7, 7, round(COLOURS.coral)) +
    line('M-3-22h2', 3, lighter(COLOURS.coral, 0.6)),
);

/** The colour of the cardboard box. */
const CARD = '#D9A468';
export const box = {
  箱后: centred(
    { width: 190, height: 70 },
    path('M-80-20H80L92 30H-92z', soft(darker(CARD, 0.36))) +
      path('M-80-20L-94-34H76L80-20z', soft(lighter(CARD, 0.2))),
  ),
  箱前: centred(
    { width: 190, height: 120 },
    [
      oval(0, 54, 88, 8, '#6B3F2A', 'opacity=".3"'),
      path('M-92-50H92L84 54H-84z', soft(CARD)),
      path('M-92-50H92L84-26H-100z', soft(lighter(CARD, 0.22))),
      put(0, 14, heart(darker(CARD, 0.25), 'opacity=".7"'), 0, 1.1),
    ].join(''),
    { shadow: 'rest' },
  ),
};
