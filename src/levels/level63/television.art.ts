// An old television and its parts. Each is drawn around its own middle.

import { board, can, centred, chip, traces } from '../../art/circuits.ts';
import { type Art, svg } from '../../art/define.ts';
import {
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
  paw,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { PARTS, SCREEN, TV } from './places.ts';

const CASE = '#F0765C';
const TRIM = '#FFE9C9';
const METAL = down('#E6EDF3', '#9FAEBD');

/** A rounded box that cuts a hole into another shape, because it is drawn in the opposite direction. */
const hole = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}a${r} ${r} 0 0 0${-r} ${r}V${y + h - r}a${r} ${r} 0 0 0 ${r} ${r}H${x + w - r}a${r} ${r} 0 0 0 ${r}${-r}V${y + r}a${r} ${r} 0 0 0${-r}${-r}z`;

// ---- the case

const { width: W, height: H } = TV;
const [SW, SH] = [SCREEN.width, SCREEN.height];
const caseOutline = (x: number, y: number) =>
  boxPath(x - W / 2, y - H / 2, W, H, 84) + hole(x + SCREEN.x - SW / 2, y - SH / 2, SW, SH, 78);
const grille = Array.from({ length: 7 }, (_, i) => {
  const half = Math.sqrt(1 - ((i - 3) / 3.8) ** 2) * 46;
  return line(`M${202 - half} ${102 + (i - 3) * 13}h${half * 2}`, 6, '#7E3A33', 'opacity=".75"');
});

export const front = centred(
  TV,
  [
    path(caseOutline(0, 0), down(lighter(CASE, 0.22), CASE, darker(CASE, 0.16))),
    // A cream frame around the screen, and a plate for the knob and the keys.
    path(
      boxPath(SCREEN.x - SW / 2 - 16, -SH / 2 - 16, SW + 32, SH + 32, 92) +
        hole(SCREEN.x - SW / 2, -SH / 2, SW, SH, 78),
      down(TRIM, darker(TRIM, 0.18)),
    ),
    path(
      boxPath(SCREEN.x - SW / 2, -SH / 2, SW, SH, 78) + hole(SCREEN.x - SW / 2 + 8, -SH / 2 + 9, SW - 16, SH - 14, 70),
      '#5C2A2A',
      'opacity=".45"',
    ),
    rect(144, -166, 116, 332, 44, soft(TRIM)),
    oval(202, -106, 47, 47, '#6B3F2A', 'opacity=".28"'),
    rect(152, -44, 100, 76, 24, '#6B3F2A', 'opacity=".28"'),
    oval(202, 102, 54, 54, '#6B3F2A', 'opacity=".14"'),
    ...grille,
    gleam(-206, -204, 330, 9, 0.55),
    oval(-246, -170, 12, 20, '#fff', 'opacity=".35" transform="rotate(40 -246 -170)"'),
    // A plaster. The television was dropped once.
    put(
      -212,
      188,
      `${rect(-34, -13, 68, 26, 13, '#FFD9A8')}${rect(-13, -13, 26, 26, 3, '#FFC48A')}${[-6, 0, 6].map((x) => oval(x, 0, 1.8, 1.8, '#B97A45')).join('')}`,
      18,
    ),
  ].join(''),
  { cover: true, density: 0.95 },
);

const BACK = { width: 620, height: 560, y: 22 };
/** The open back of the television. It is the only part that the player cannot take out. */
export const back = svg(
  BACK.width,
  BACK.height,
  put(
    BACK.width / 2,
    BACK.height / 2 + BACK.y,
    [
      [-1, 1]
        .map(
          (side) =>
            line(`M${side * 18}-200L${side * 132}-286`, 8, '#B9C4CF') +
            line(`M${side * 18}-202L${side * 132}-288`, 2.5, '#fff', 'opacity=".7"') +
            oval(side * 134, -288, 12, 12, round(COLOURS.honey)),
        )
        .join(''),
      path('M-46-196C-46-240 46-240 46-196z', soft(darker(CASE, 0.3))),
      [-176, 176].map((x) => path(`M${x - 34} 200h68l-12 44h-44z`, soft('#8A4A2E'))).join(''),
      path(boxPath(-284, -216, 568, 434, 88), down(darker(CASE, 0.12), darker(CASE, 0.42))),
      path(boxPath(-266, -200, 532, 402, 72), down('#3B2B3A', '#5B4250')),
      cut(boxPath(-266, -200, 532, 402, 72), rect(-266, -200, 532, 80, 0, down('#1F1622AA', '#1F162200'))),
      // Ribs, and frames for the circuit boards and the loudspeaker.
      [-140, 0, 140].map((y) => line(`M-250 ${y}H250`, 4, '#fff', 'opacity=".05"')).join(''),
      Object.entries(PARTS)
        .filter(([name]) => /主板|喇叭/.test(name))
        .map(([, { x, y, width, height }]) =>
          rect(
            x - width / 2 + 8,
            -y - height / 2 + 8,
            width - 16,
            height - 16,
            width === height ? 60 : 14,
            '#FFFFFF11',
            'stroke="#F5D9B8" stroke-width="3" stroke-dasharray="9 9" opacity=".4"',
          ),
        )
        .join(''),
      // The loose wires.
      line('M120-170C150-120 110-70 136-20S112 60 140 120', 7, COLOURS.honey, 'opacity=".85"'),
      line('M132-176C166-120 122-60 150 0S126 90 150 150', 7, COLOURS.mint, 'opacity=".85"'),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.6 },
);

// ---- the picture tube, which is also the television's face

const tubeOutline = (x: number, y: number) => boxPath(x - 190, y - 160, 380, 320, 96);
const EYES = [-72, 72];

const awake = [
  EYES.map(
    (x) =>
      `${oval(x, -22, 31, 40, '#DDFBF0')}${oval(x + 3, -18, 20, 27, '#16343C')}${oval(x - 4, -30, 8, 9, '#fff')}${oval(x + 9, -6, 4, 4, '#fff')}`,
  ).join(''),
  line('M-34 52C-20 78 20 78 34 52', 10, '#DDFBF0'),
  EYES.map((x) => oval(x * 1.7, 34, 28, 16, glow('#FF9C8AAA', '#FF9C8A00'))).join(''),
].join('');

const ill = [
  EYES.map((x, i) => {
    const turn = i ? 1 : -1;
    return line(`M${x - 30} ${-22 - turn * 8}Q${x} ${4}  ${x + 30} ${-22 + turn * 8}`, 10, '#C4D6C2');
  }).join(''),
  line('M-42 62q10-16 21 0t21 0 21 0 21 0', 9, '#C4D6C2'),
  // A thermometer.
  put(
    46,
    66,
    `${rect(-4, -8, 74, 16, 8, '#FFFFFF')}${rect(8, -3, 40, 6, 3, '#FF6B5C')}${oval(66, 0, 11, 11, '#FF6B5C')}`,
    24,
  ),
].join('');

const glass = down('#48727A', '#24464F', '#1C333C');

export const tube = centred(
  PARTS.显示器,
  [
    [-1, 1]
      .flatMap((x) => [-1, 1].map((y) => [x, y] as const))
      .map(
        ([x, y]) => `${rect(x * 170 - 32, y * 142 - 30, 64, 60, 18, METAL)}${oval(x * 184, y * 156, 8, 8, '#6E7A88')}`,
      )
      .join(''),
    path(boxPath(-200, -170, 400, 340, 106), METAL),
    path(tubeOutline(0, 0), glass),
    oval(-70, -90, 150, 90, glow('#FFFFFF44', '#FFFFFF00')),
    line('M-156-60C-150-110-116-138-70-142', 13, '#fff', 'opacity=".5"'),
    awake,
  ].join(''),
  { cover: true, density: 0.9 },
);

/** Thick dust on the screen, and the face of an ill television. */
export const tubeDirt = svg(
  PARTS.显示器.width,
  PARTS.显示器.height,
  put(
    205,
    175,
    [
      cut(
        tubeOutline(0, 0),
        rect(-205, -175, 410, 350, 0, down('#6E7F78', '#55655F')) +
          scatter(44, 390, 330, (x, y, i) =>
            oval(x - 195, y - 165, 18 + (i % 4) * 9, 13 + (i % 3) * 6, i % 2 ? '#8C9A8E' : '#4B5A56', 'opacity=".3"'),
          ),
      ),
      ill,
    ].join(''),
  ),
  { cover: true, density: 0.7 },
);

// ---- the circuit boards

const GREEN = '#4FA982';

export const boards = {
  主板1: board(
    PARTS.主板1,
    '#5A93C9',
    chip(-34, -56, 66, 42),
    can(-22, 20, 17, COLOURS.coral),
    can(22, 26, 13, COLOURS.honey),
    chip(-34, 56, 60, 22),
  ),
  主板2: board(
    PARTS.主板2,
    GREEN,
    chip(-60, -40, 66, 46),
    can(44, -26, 18, COLOURS.honey),
    can(50, 24, 13, COLOURS.rose),
    can(-40, 38, 12, COLOURS.sky),
  ),
  主板3: board(PARTS.主板3, '#8C79C4', can(-38, -22, 20, COLOURS.mint), chip(-4, -42, 58, 36), chip(-46, 22, 84, 24)),
  主板4: board(
    PARTS.主板4,
    GREEN,
    chip(-140, -34, 78, 52),
    can(-30, -18, 22, COLOURS.coral),
    can(16, 18, 16, COLOURS.sky),
    chip(48, -40, 92, 34),
    can(116, 30, 17, COLOURS.honey),
  ),
};

/** Size of the boards on the mat. One is dusty, the other one is burnt. */
const BIG = { width: 250, height: 320 };
export const dustyBoard = board(
  BIG,
  GREEN,
  chip(-88, -110, 104, 74),
  can(66, -96, 26, COLOURS.coral),
  can(74, -34, 18, COLOURS.honey),
  chip(-20, 8, 100, 50),
  can(-70, 28, 24, COLOURS.sky),
  can(-66, 98, 18, COLOURS.rose),
  chip(-20, 92, 92, 34),
);
export const burntBoard = board(
  BIG,
  '#5A93C9',
  traces(BIG.width, BIG.height, '#FFF0B0', 'stroke-dasharray="1 22"', 11),
  // A chip with a happy face. It is visible after the repair.
  chip(-58, -46, 116, 92),
  line('M-30-6q10-14 20 0M12-6q10-14 20 0M-16 18q16 14 32 0', 6, '#BFF5DC'),
  can(-82, 114, 20, COLOURS.honey),
  can(80, -114, 22, COLOURS.coral),
);

const within = ({ width, height }: { width: number; height: number }, r: number) =>
  boxPath(4, 4, width - 8, height - 8, r);
export const boardDust = dirt('dust', BIG.width, BIG.height, { outline: within(BIG, 14), density: 0.5 });
const soot = dirt('soot', BIG.width, BIG.height, { outline: within(BIG, 14), density: 0.65 });
/** Soot, and cracks that still glow. */
export const burns: Art = {
  ...soot,
  ...(soot.kind === 'svg' && {
    body:
      soot.body +
      ['M30 40l34 30-14 34 40 26-10 40', 'M210 60l-40 24 18 40-44 10', 'M60 290l30-44 44 14 10-50 40-8']
        .map((way) => line(way, 11, '#FF7A3D', 'opacity=".45"') + line(way, 4.5, '#FFE08A'))
        .join(''),
  }),
};

// ---- the loudspeaker and the controls

const cone = (r: number) =>
  [
    oval(0, 0, r, r, METAL),
    [0, 60, 120, 180, 240, 300]
      .map((turn) => put(0, 0, oval(0, -r * 0.9, r * 0.05, r * 0.05, '#6E7A88'), turn))
      .join(''),
    oval(0, 0, r * 0.8, r * 0.8, down('#2F3541', '#4A5160')),
    oval(0, 0, r * 0.7, r * 0.7, round('#7A5B4C')),
    oval(0, 0, r * 0.52, r * 0.52, 'none', 'stroke="#4A3328" stroke-width="3" opacity=".5"'),
    oval(0, 0, r * 0.27, r * 0.27, round('#F0C27A')),
    line(
      `M${-r * 0.56}${-r * 0.26}C${-r * 0.44}${-r * 0.5}${-r * 0.2}${-r * 0.6} 0${-r * 0.62}`,
      r * 0.05,
      '#fff',
      'opacity=".4"',
    ),
  ].join('');

const SPEAKER = { width: 330, height: 330 };
export const speaker = centred(SPEAKER, cone(160), { density: 0.7 });
const KNOB = { width: 230, height: 230 };
export const knob = centred(
  KNOB,
  [
    oval(0, 0, 113, 113, METAL),
    Array.from({ length: 24 }, (_, i) => put(0, 0, rect(-4, -112, 8, 16, 4, '#8796A6', 'opacity=".6"'), i * 15)).join(
      '',
    ),
    oval(0, 0, 88, 88, round(COLOURS.honey)),
    rect(-13, -84, 26, 96, 13, soft('#FFFFFF')),
    oval(-34, -40, 20, 12, '#fff', 'opacity=".5" transform="rotate(-40 -34 -40)"'),
  ].join(''),
  { density: 0.8 },
);

const KEYS = { width: 264, height: 198 };
export const keys = centred(
  KEYS,
  [
    rect(-132, -99, 264, 198, 50, soft('#8A4A3E')),
    [COLOURS.mint, COLOURS.sky, COLOURS.rose]
      .map((colour, i) =>
        put(
          (i - 1) * 78,
          0,
          `${rect(-32, -68, 64, 140, 22, darker(colour, 0.35))}${rect(-32, -72, 64, 128, 22, soft(colour))}${gleam(-20, -60, 40, 9, 0.6)}`,
        ),
      )
      .join(''),
    put(-78, -4, path('M-10-13L14 0-10 13z', '#fff')),
    put(0, -4, line('M-13 0h26M0-13v26', 7, '#fff')),
    put(78, -4, line('M-13 0h26', 7, '#fff')),
  ].join(''),
  { density: 0.9 },
);

/** The outline of the knob and the keys while they lie on the mat. */
const CONTROLS_OUTLINE =
  'M130 8a117 117 0 0 1 0 234a117 117 0 0 1 0-234zM322 24h164a50 50 0 0 1 50 50v102a50 50 0 0 1-50 50H322a50 50 0 0 1-50-50V74a50 50 0 0 1 50-50z';

const jam = dirt('grease', 540, 250, {
  outline: CONTROLS_OUTLINE,
  colour: '#C9455A',
});
export const jamPrints = svg(
  540,
  250,
  (jam.kind === 'svg' ? jam.body : '') +
    [
      [96, 90, 20],
      [164, 164, -14],
      [330, 84, 30],
      [404, 168, 4],
      [476, 92, -20],
    ]
      .map(([x, y, turn]) => put(x!, y!, paw('#7E2238', 'opacity=".8"'), turn, 1.05))
      .join(''),
  { cover: true, density: 0.55 },
);

/** The jam on the loudspeaker. */
const splash = dirt('grease', 330, 330, {
  outline: 'M165 6a159 159 0 0 1 0 318a159 159 0 0 1 0-318z',
  colour: '#C9455A',
});
export const jamEar = svg(
  330,
  330,
  (splash.kind === 'svg' ? splash.body : '') +
    [
      [112, 120, -24],
      [206, 204, 16],
    ]
      .map(([x, y, turn]) => put(x!, y!, paw('#7E2238', 'opacity=".8"'), turn, 1.3))
      .join(''),
  { cover: true, density: 0.55 },
);

const grime = dirt('grease', W, H, { outline: caseOutline(W / 2, H / 2) });
/** Old grease, with the rings of cups. */
export const caseDirt = svg(
  W,
  H,
  (grime.kind === 'svg' ? grime.body : '') +
    [
      [60, 60, 26],
      [500, 380, 22],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, 'none', 'stroke="#8A5A1E" stroke-width="6" opacity=".5"'))
      .join(''),
  { cover: true, density: 0.45 },
);

/** Bubbles that cover a box of this size. */
const bubbles = (width: number, height: number) =>
  scatter(Math.round((width * height) / 1200), width, height, (x, y, i) => {
    const r = 26 + ((i * 7) % 5) * 5;
    return (
      oval(x, y, r, r, glow('#FFFFFF', '#F6FCFF', '#CFEAF8')) +
      line(`M${x - r * 0.5} ${y - r * 0.2}q${r * 0.1}-${r * 0.4} ${r * 0.5}-${r * 0.5}`, 4, '#fff')
    );
  });

/** The foam for the picture tube and the loudspeaker. */
export const suds = svg(480, 360, `${rect(24, 24, 432, 312, 90, '#EAF7FD')}${put(40, 40, bubbles(400, 280))}`, {
  cover: true,
  density: 0.5,
});

/** Foam in the shape of a part. It does not cover holes or the mat. */
const sudsOn = (width: number, height: number, outline: string) =>
  svg(width, height, cut(outline, rect(0, 0, width, height, 0, '#EAF7FD') + bubbles(width, height)), {
    cover: true,
    density: 0.5,
  });
export const caseSuds = sudsOn(W, H, caseOutline(W / 2, H / 2));
export const keySuds = sudsOn(540, 250, CONTROLS_OUTLINE);

/** A mat on an easel, on which parts are cleaned. */
export const mat = svg(
  660,
  520,
  [
    [120, 540].map((x) => path(`M${x - 12} 440h24l14 76h-52z`, soft(COLOURS.wood))).join(''),
    rect(4, 4, 652, 472, 40, soft(COLOURS.wood)),
    rect(18, 18, 624, 444, 28, down('#6FB9A2', '#5AA38D')),
    line(
      Array.from({ length: 12 }, (_, i) => `M${66 + i * 48} 24v432`).join('') +
        Array.from({ length: 9 }, (_, i) => `M24 ${48 + i * 48}h612`).join(''),
      2,
      '#fff',
      'opacity=".22"',
    ),
    gleam(44, 8, 560, 5, 0.6),
    rect(60, 470, 540, 20, 10, soft(darker(COLOURS.wood, 0.14))),
  ].join(''),
  { shadow: 'rest', density: 0.6 },
);

/** The soldering tool with its blue flame. */
export const torch = svg(
  60,
  170,
  [
    path('M30 0C38 14 40 24 36 34H24C20 24 22 14 30 0z', down('#FFFFFF', '#7FE0FF')),
    rect(25, 30, 10, 30, 4, METAL),
    rect(19, 54, 22, 26, 7, METAL),
    rect(13, 76, 34, 84, 16, soft('#5F86E0')),
    rect(13, 92, 34, 10, 0, '#BFE0FF'),
    oval(30, 122, 7, 7, '#FFE27A'),
    line('M21 112v36', 4, '#fff', 'opacity=".5"'),
    line('M30 160v10', 8, '#3A4450'),
  ].join(''),
  { shadow: 'lift' },
);

/** Dust on circuit boards that are still in the television. */
export const dust = dirt('dust', 200, 160, { density: 0.5 });
/** Jam on the knob and the keys while they are still in the television. */
export const blot = dirt('grease', 96, 90, { colour: '#C9455A' });
