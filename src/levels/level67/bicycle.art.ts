// A bicycle that was ridden through a puddle, and its removable parts. Each part is drawn around its own middle.

import { centred } from '../../art/circuits.ts';
import { svg } from '../../art/define.ts';
import {
  boxPath,
  COLOURS,
  cut,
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
  rect,
  round,
  scatter,
  soft,
} from '../../art/paint.ts';
import { type Dirt, dirt } from '../../art/rooms.ts';
import { BASKET, FRAME, PARTS, WHEEL } from './places.ts';

type Spot = readonly [x: number, y: number];
type Size = { width: number; height: number };

const PAINT = '#FFC94D';
const TRIM = COLOURS.coral;
const METAL = down('#F7FAFC', '#A9B6C3');
const RUBBER = '#4A4656';

const around = (count: number, draw: (turn: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw((i * 360) / count, i)).join('');

// ---- the frame, with y downwards

const [REAR, FRONT, CRANK] = [
  [-190, 60],
  [190, 60],
  [-20, 72],
] as const satisfies Spot[];
const [SEAT, HEAD, FORK] = [
  [-82, -70],
  [112, -92],
  [134, -26],
] as const satisfies Spot[];

/** The tubes of the frame: the path and the thickness of each. */
const TUBES: [way: string, thick: number][] = [
  [`M${CRANK}L${SEAT}`, 20],
  [`M${REAR}L${CRANK}`, 14],
  [`M${REAR}L-70 -36`, 12],
  [`M126-44C84 20 30 66 ${CRANK}`, 22],
  [`M118-70C70 0 10 22 -48 16`, 20],
  [`M${HEAD}L${FORK}C150 10 164 36 ${FRONT}`, 18],
];

const tubes = (more: number, colour: string, extra = '') =>
  TUBES.map(([way, thick]) => line(way, thick + more, colour, extra)).join('');

const fender = (x: number, y: number, from: number, to: number) => {
  const at = (turn: number) => {
    const angle = (turn * Math.PI) / 180;
    return `${Math.round(x + Math.cos(angle) * (WHEEL + 12))} ${Math.round(y - Math.sin(angle) * (WHEEL + 12))}`;
  };
  return `M${at(from)}A${WHEEL + 12} ${WHEEL + 12} 0 0 1 ${at(to)}`;
};
const FENDERS = [fender(...REAR, 200, 40), fender(...FRONT, 128, 22)];

export const frame = centred(
  FRAME,
  [
    // The rack, and the bracket of the basket.
    ['M-272-84H-120M-190 56L-246-80M-190 56L-168-82', 'M126-96L176-70H296M190 56L262-66']
      .map((way) => line(way, 9, '#8795A5') + put(-1, -1, line(way, 3, '#E9EEF3')))
      .join(''),
    FENDERS.map((way) => line(way, 15, darker(PAINT, 0.2)) + line(way, 6, lighter(PAINT, 0.3), 'opacity=".8"')).join(
      '',
    ),
    tubes(0, darker(PAINT, 0.24)),
    put(0, -2, tubes(-5, PAINT)),
    put(-2, -5, tubes(-14, '#FFF3C4', 'opacity=".8"')),
    oval(...CRANK, 24, 24, METAL),
    oval(...REAR, 15, 15, METAL),
    oval(...FRONT, 15, 15, METAL),
    // The saddle and its post.
    line('M-84-70L-90-104', 12, '#D6DEE6'),
    line('M-118-104h56', 7, '#8C98A6'),
    path(
      'M-160-128C-150-146-100-140-40-126-22-122-22-106-42-108-84-110-104-94-138-96-162-98-168-114-160-128z',
      soft(TRIM),
    ),
    line('M-146-126c22-8 50-6 82 4', 5, '#fff', 'opacity=".55"'),
    // Handlebar, grip and bell.
    line('M112-92L104-130C100-148 84-148 58-140', 13, '#8795A5'),
    line('M110-92L102-130C98-146 84-146 58-141', 4, '#F4F8FB'),
    line('M78-144L34-134', 19, TRIM),
    line('M74-149L42-142', 4, '#fff', 'opacity=".6"'),
    oval(110, -146, 15, 15, round('#E9EEF3')) + oval(105, -151, 5, 4, '#fff'),
    put(22, 14, paw('#fff', 'opacity=".85"'), 34, 0.34),
  ].join(''),
  { density: 1.05 },
);

const along = ([ax, ay]: Spot, [bx, by]: Spot, bend: Spot = [(ax + bx) / 2, (ay + by) / 2]) => {
  const count = Math.ceil(Math.hypot(bx - ax, by - ay) / 27);
  return Array.from({ length: count + 1 }, (_, i) => {
    const t = i / count;
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    return [a * ax + b * bend[0] + c * bx, a * ay + b * bend[1] + c * by] as const;
  });
};
/** Spots close together along the fenders and tubes, for grease and foam. */
const SPOTS = [
  ...along([-300, 20], [-90, -20], [-190, -130]),
  ...along([100, -40], [310, 0], [220, -120]),
  ...along(CRANK, SEAT),
  ...along(REAR, CRANK),
  ...along(REAR, [-70, -36]),
  ...along([126, -44], CRANK, [70, 50]),
  ...along([118, -70], [-48, 16], [50, 20]),
  ...along(HEAD, FRONT, [136, -10]),
];

/** Old chain grease: black, sticky and shiny. Water does not remove it. */
export const frameGrease = centred(
  FRAME,
  [
    SPOTS.map(([x, y], i) => {
      const r = 8 + ((i * 7) % 5) * 2.5;
      const drip = i % 6 === 2 ? line(`M0 0v${r + 16}`, 8, '#3D364C') + oval(0, r + 18, 6, 8, '#3D364C') : '';
      const blot = put(0, 0, oval(0, 0, r + 5, r, '#3D364C'), (i * 37) % 60);
      return i % 5 === 4 ? '' : put(Math.round(x), Math.round(y), drip + blot);
    }).join(''),
    SPOTS.map(([x, y], i) =>
      i % 5 === 4 || i % 2
        ? ''
        : put(Math.round(x), Math.round(y), line('M-7-4q5-6 12-3', 4, i % 4 ? '#8FD3DA' : '#E3A6D6', 'opacity=".85"')),
    ).join(''),
  ].join(''),
  { cover: true, density: 0.8, shadow: undefined },
);

/** Foam on every greasy spot. */
export const frameSuds = centred(
  FRAME,
  SPOTS.map(([x, y], i) => {
    const r = 25 + ((i * 7) % 5) * 3;
    return put(
      Math.round(x),
      Math.round(y),
      oval(0, 0, r, r, glow('#FFFFFF', '#F4FBFF', '#C9E6F6')) +
        line(`M${-r * 0.5} ${-r * 0.2}q${r * 0.1}-${r * 0.4} ${r * 0.5}-${r * 0.5}`, 4, '#fff'),
    );
  }).join(''),
  { cover: true, density: 0.6, shadow: undefined },
);

export const basket = centred(
  BASKET,
  [
    path('M-70-44H70L56 40c-2 6-6 8-12 8H-44c-6 0-10-2-12-8z', soft('#E0A264')),
    cut(
      'M-70-44H70L56 40c-2 6-6 8-12 8H-44c-6 0-10-2-12-8z',
      [-26, -6, 14, 34]
        .map((y, row) =>
          Array.from({ length: 9 }, (_, i) =>
            rect(-78 + i * 20 + (row % 2) * 10, y - 6, 16, 13, 6, i % 2 ? '#F2C48C' : '#C98546', 'opacity=".75"'),
          ).join(''),
        )
        .join(''),
    ),
    rect(-73, -47, 146, 18, 9, soft('#C98546')),
    gleam(-62, -44, 110, 5, 0.5),
    path('M-18-32h36l-6 34c-4 8-20 8-24 0z', '#FFF6E6'),
    put(0, -12, paw(TRIM), 0, 0.5),
  ].join(''),
);

/** The shadow on the ground below the wheels. */
export const shade = svg(
  620,
  34,
  [120, 500].map((x) => oval(x, 17, 110, 13, '#6B3F2A', 'opacity=".26"')).join('') +
    oval(310, 17, 300, 9, '#6B3F2A', 'opacity=".16"'),
  { density: 0.6 },
);

// ---- wheels

const spokes = [
  around(14, (turn) => put(0, 0, line('M-7 0L2-88', 2.6, '#E4EBF1'), turn)),
  // Coloured beads on the spokes.
  around(7, (turn, i) =>
    put(
      0,
      0,
      oval(-2, -38 - (i % 3) * 13, 7, 7, round([COLOURS.coral, COLOURS.mint, COLOURS.blue, COLOURS.lilac][i % 4]!)),
      turn + 12,
    ),
  ),
  oval(0, 0, 14, 14, METAL),
].join('');
const rim = (r: number) =>
  oval(0, 0, r, r, 'none', 'stroke="#93A0AE" stroke-width="12"') +
  oval(0, 0, r, r, 'none', 'stroke="#F1F5F8" stroke-width="6"');
const valve = `${rect(-4, 70, 8, 22, 3, COLOURS.honey)}${rect(-6, 66, 12, 8, 4, '#3F3B49')}`;

export const wheel = centred(
  PARTS.前轮,
  [
    oval(0, 0, 108, 108, 'none', `stroke="${RUBBER}" stroke-width="24"`),
    oval(0, 0, 101, 101, 'none', 'stroke="#FFF1DA" stroke-width="7"'),
    around(30, (turn) => put(0, 0, rect(-3, -121, 6, 9, 2, '#35323F'), turn)),
    line('M-78-74A108 108 0 0 1-20-106', 5, '#fff', 'opacity=".45"'),
    rim(92),
    spokes,
    valve,
  ].join(''),
  { density: 1 },
);

/** A wheel without air. The tyre hangs in folds. */
export const flatWheel = centred(
  PARTS.前轮,
  [
    path(
      `M${Array.from({ length: 48 }, (_, i) => {
        const angle = (i / 48) * 2 * Math.PI;
        const r = 104 + (i % 2 ? 5 : -2) + (i > 8 && i < 16 ? 7 : 0);
        return `${Math.round(Math.cos(angle) * r)} ${Math.round(Math.sin(angle) * r)}`;
      }).join('L')}z`,
      RUBBER,
      `stroke="${RUBBER}" stroke-width="6" stroke-linejoin="round" mask="url(#spoked)"`,
    ).replace(
      /^/,
      '<mask id="spoked" maskUnits="userSpaceOnUse" x="-125" y="-125" width="250" height="250"><rect x="-125" y="-125" width="250" height="250" fill="#fff"/><circle r="91" fill="#000"/></mask>',
    ),
    around(16, (turn) => put(0, 0, line('M-6-108q6 5 12 0', 3, '#2E2B37', 'opacity=".6"'), turn)),
    rim(92),
    spokes,
    valve,
    // A plaster on the tyre.
    put(70, -74, `${rect(-19, -8, 38, 16, 8, '#FFD9A8')}${rect(-7, -8, 14, 16, 2, '#FFC48A')}`, -46),
  ].join(''),
  { density: 1 },
);

const circle = (x: number, y: number, r: number, isHole = false) =>
  `M${x + r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x - r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x + r} ${y}z`;

/** The outline of the mud: around the tyre with a few gaps, and between the spokes. */
const splashed =
  Array.from({ length: 26 }, (_, i) => {
    if (i % 6 === 4) return '';
    const angle = (i / 26) * 2 * Math.PI;
    const way = 100 - (i % 3) * 4;
    return circle(Math.round(122 + Math.cos(angle) * way), Math.round(122 + Math.sin(angle) * way), 15 + (i % 4) * 2);
  }).join('') +
  [
    [122, 122, 27],
    [84, 90, 16],
    [160, 96, 12],
    [150, 154, 18],
  ]
    .map(([x, y, r]) => circle(x!, y!, r!))
    .join('');
export const wheelMud = dirt('mud', 244, 244, { outline: splashed, density: 0.8 });

/** Grass and leaves that are wound around the wheel. */
export const weeds = centred(
  PARTS.前轮,
  around(13, (turn, i) =>
    put(
      0,
      0,
      put(
        0,
        -96 - (i % 3) * 6,
        i % 3
          ? path('M-20 4C-14-14 10-16 22-4 12 12-8 16-20 4z', soft(i % 2 ? '#7DBB5A' : '#9ACB62')) +
              line('M-18 4Q0-4 18-4', 2.5, '#4F8A3C')
          : [0, 90, 180, 270].map((leaf) => put(0, 0, oval(0, -9, 8, 9, soft('#6FB35C')), leaf)).join(''),
        i * 50,
      ),
      turn,
    ),
  ) +
    around(9, (turn, i) =>
      put(0, 0, line(`M-14-${84 + (i % 2) * 14}Q0-${112 - (i % 3) * 8} 18-92`, 5, '#B9C25A'), turn + 16),
    ) +
    // A snail that was asleep in the grass.
    put(
      54,
      56,
      oval(0, 0, 25, 23, round('#E9A36B')) +
        line('M10 2A10 10 0 1 1-4-7 16 16 0 0 1 16 6', 4, '#B26A3C') +
        path('M-26 22c-16-2-20-14-16-24l8 2c0 8 6 12 14 12h36c6 4 6 10 0 12z', soft('#F6D9A8')) +
        line('M-38-2l-5-12M-33 0l2-12', 3, '#E5B67A') +
        line('M-37 6q3 3 6 0', 2.5, COLOURS.ink),
    ),
  { cover: true, density: 0.6, shadow: undefined },
);

// ---- the gears and the chain

const gear = (r: number, teeth: number, colour: string, holes: number) =>
  [
    around(teeth, (turn) => put(0, 0, rect(-5, -r - 8, 10, 16, 4, '#8794A3'), turn)),
    oval(0, 0, r, r, round('#C9D3DC')),
    oval(0, 0, r * 0.8, r * 0.8, soft(colour)),
    around(holes, (turn) => put(0, 0, oval(0, -r * 0.5, r * 0.17, r * 0.17, '#3B4250', 'opacity=".55"'), turn)),
    oval(0, 0, r * 0.24, r * 0.24, METAL),
    line(`M${-r * 0.6}${-r * 0.34}A${r * 0.7} ${r * 0.7} 0 0 1-4-${r * 0.68}`, 4, '#fff', 'opacity=".7"'),
  ].join('');

export const gears = {
  齿轮1: centred(PARTS.齿轮1, gear(46, 16, COLOURS.mint, 5), { density: 1.5 }),
  齿轮2: centred(PARTS.齿轮2, gear(36, 12, COLOURS.lilac, 4), { density: 1.5 }),
};

/** The position and radius of each gear, relative to the middle of the chain, with y downwards. */
const [C2, C1] = [
  [PARTS.齿轮2.x - PARTS.链条.x, PARTS.链条.y - PARTS.齿轮2.y, 40],
  [PARTS.齿轮1.x - PARTS.链条.x, PARTS.链条.y - PARTS.齿轮1.y, 50],
] as const;
const CHAIN = `M${C2[0]} ${C2[1] - C2[2]}L${C1[0]} ${C1[1] - C1[2]}A${C1[2]} ${C1[2]} 0 0 1 ${C1[0]} ${C1[1] + C1[2]}L${C2[0]} ${C2[1] + C2[2]}A${C2[2]} ${C2[2]} 0 0 1 ${C2[0]} ${C2[1] - C2[2]}z`;

export const chain = centred(
  PARTS.链条,
  line(CHAIN, 15, '#69768A') +
    line(CHAIN, 9, '#DDE5EC', 'stroke-dasharray="9 9"') +
    line(CHAIN, 4, '#4C5768', 'stroke-dasharray="0.1 18" stroke-dashoffset="-4.5"'),
  { density: 1.5 },
);

const RUST = ['#8A4422', '#C26A33', '#E39A58'];
const rusty = (way: string, thick: number) =>
  line(way, thick, RUST[0]!) +
  line(way, thick - 7, RUST[1]!) +
  line(way, thick - 9, RUST[2]!, 'stroke-dasharray="4 17"') +
  line(way, 5, RUST[0]!, 'stroke-dasharray="1 23" stroke-dashoffset="7"');

export const chainRust = centred(PARTS.链条, rusty(CHAIN, 21), { cover: true, density: 1, shadow: undefined });
export const gearRust = centred(
  { width: 88, height: 88 },
  oval(0, 0, 43, 43, RUST[1]!) +
    scatter(14, 62, 62, (x, y, i) =>
      oval(x - 31, y - 31, 6 + (i % 3) * 2, 5 + (i % 2) * 2, RUST[i % 3]!, 'opacity=".7"'),
    ),
  { cover: true, density: 1, shadow: undefined },
);

const onGears = (draw: (x: number, y: number, r: number) => string) => draw(...C2) + draw(...C1);
/** Rust remover: an orange foam. */
export const driveFizz = centred(
  PARTS.链条,
  line(CHAIN, 24, '#FFB55E') +
    line(CHAIN, 17, '#FFE0AE', 'stroke-dasharray="1 17"') +
    onGears(
      (x, y, r) =>
        oval(x, y, r - 5, r - 5, '#FFC57C') +
        around(7, (turn) => put(x, y, oval(0, -r * 0.48, r * 0.22, r * 0.22, '#FFEBCB'), turn)),
    ),
  { cover: true, density: 0.6, shadow: undefined },
);
export const driveOil = centred(
  PARTS.链条,
  line(CHAIN, 17, '#FFD257', 'opacity=".75"') +
    line(CHAIN, 6, '#FFF8DC', 'stroke-dasharray="14 26" opacity=".9"') +
    onGears(
      (x, y, r) => oval(x, y, r * 0.8, r * 0.8, '#FFE08A') + oval(x - r * 0.2, y - r * 0.3, r * 0.3, r * 0.18, '#fff'),
    ),
  { cover: true, density: 0.6, shadow: undefined },
);

// ---- guard and pedal

const GUARD =
  'M-118-8C-112-34-80-38-40-38L64-42c36 0 58 24 58 52 0 22-16 34-34 34-14 0-18-14-30-26-10-10-30-12-52-12l-84 2c-24 0-42 6-40-16z';
export const guard = centred(
  PARTS.挡板,
  [
    path(GUARD, soft(TRIM)),
    line('M-98-18C-70-28 10-28 62-30c22 0 40 10 46 30', 5, '#fff', 'opacity=".5"'),
    put(72, -6, paw('#FFF6E6'), 0, 0.62),
    [-70, -36, -2].map((x) => oval(x, -12, 6, 6, '#FFF6E6', 'opacity=".9"')).join(''),
  ].join(''),
  { density: 1.5 },
);
export const pedal = centred(
  PARTS.踏板,
  [
    line('M-32-28L22 24', 17, '#8B98A7'),
    line('M-33-31L20 20', 6, '#F4F8FB'),
    oval(-32, -28, 16, 16, METAL),
    oval(-32, -28, 6, 6, '#69768A'),
    rect(-18, 20, 76, 27, 9, soft('#55607A')),
    [-8, 8, 24, 40].map((x) => rect(x, 25, 9, 16, 3, COLOURS.honey)).join(''),
    gleam(-8, 22, 56, 4, 0.5),
  ].join(''),
  { density: 1.5 },
);

/** The outline of the pedal. */
const PEDAL = `M-24-37L30 15 14 33-40-19z${circle(-32, -28, 17)}${boxPath(-18, 20, 76, 27, 9)}`;
/** The outline of the mud on the guard. It leaves the upper part free. */
const FROM_BELOW = 'M-130-16q24-18 50-4t52 2 54-10 50 14 54-10V60H-130z';
const coated = (
  name: Dirt,
  size: Size,
  outline: string,
  within = boxPath(-size.width / 2, -size.height / 2, size.width, size.height, 1),
) =>
  centred(
    size,
    cut(
      within,
      cut(
        outline,
        inside(dirt(name, size.width, size.height, { outline: boxPath(0, 0, size.width, size.height, 1) }), 0, 0),
      ),
    ),
    {
      cover: true,
      density: 0.9,
      shadow: undefined,
    },
  );
/** Rust, far brighter than the mud that covers it. */
const rusted = (size: Size, outline: string) =>
  centred(
    size,
    cut(
      outline,
      rect(-size.width / 2, -size.height / 2, size.width, size.height, 0, '#E8853C') +
        scatter(60, size.width, size.height, (x, y, i) =>
          oval(
            x - size.width / 2,
            y - size.height / 2,
            5 + (i % 4) * 3,
            4 + (i % 3) * 3,
            ['#F7B26A', '#C9622A', '#F3A052'][i % 3]!,
          ),
        ),
    ),
    { cover: true, density: 0.9, shadow: undefined },
  );
const fizzy = (size: Size, outline: string) =>
  centred(
    size,
    cut(
      outline,
      rect(-size.width / 2, -size.height / 2, size.width, size.height, 0, '#FFB55E') +
        scatter(46, size.width, size.height, (x, y, i) =>
          oval(
            x - size.width / 2,
            y - size.height / 2,
            9 + (i % 4) * 2,
            9 + (i % 4) * 2,
            glow('#FFF6E4', '#FFD9A0', '#FFC57C'),
          ),
        ),
    ),
    { cover: true, density: 0.8, shadow: undefined },
  );

/** The layers on the guard and the pedal: mud, rust below it, and rust remover. */
export const coats = {
  挡板泥: coated('mud', PARTS.挡板, GUARD, FROM_BELOW),
  挡板锈: rusted(PARTS.挡板, GUARD),
  挡板沫: fizzy(PARTS.挡板, GUARD),
  踏板泥: coated('mud', PARTS.踏板, PEDAL),
  踏板锈: rusted(PARTS.踏板, PEDAL),
  踏板沫: fizzy(PARTS.踏板, PEDAL),
};
