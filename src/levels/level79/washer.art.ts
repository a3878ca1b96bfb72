// A washing machine with two tubs, seen from above, and its parts. Each part is drawn around its own middle.

import { centred } from '../../art/circuits.ts';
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
import { dirt } from '../../art/rooms.ts';
import { FACE, HOLES, MACHINE, PARTS, SCREW, TUBS } from './places.ts';

const BODY = '#FF9F93';
const CREAM = '#FFF3E0';
const METAL = down('#F7FAFC', '#A9B6C3');

const around = (count: number, draw: (turn: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => put(0, 0, draw((i * 360) / count, i), (i * 360) / count)).join('');
const circle = (x: number, y: number, r: number, isHole = false) =>
  `M${x + r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x - r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x + r} ${y}z`;

// ---- the housing

const [W, H] = [MACHINE.width, MACHINE.height];
const bay = { x: -304, y: -130, w: 620, h: 348 };

const tub = ({ x, y, r }: { x: number; y: number; r: number }) =>
  put(
    x,
    -y,
    [
      oval(0, 0, r + 8, r + 8, METAL),
      oval(0, 0, r, r, down('#6E8CA0', '#A9C6D6')),
      oval(0, r * 0.08, r * 0.93, r * 0.9, down('#B5D0DE', '#DDEEF5')),
      around(12, (_, i) => oval(0, -r * 0.78, 5, 5, '#7D9BAD', `opacity="${i % 2 ? 0.8 : 0.5}"`)),
      oval(0, 0, r * 0.2, r * 0.2, '#8FA9B8'),
      oval(0, 0, r * 0.09, r * 0.09, '#55707F'),
    ].join(''),
  );

export const housing = centred(
  MACHINE,
  [
    rect(-W / 2, -H / 2, W, H, 62, darker(BODY, 0.3)),
    rect(-W / 2, -H / 2, W, H - 12, 60, soft(BODY)),
    gleam(-250, -244, 430, 9, 0.55),
    // The panel with the two buttons and the mouth.
    rect(-290, -232, 580, 92, 40, down('#FFFFFF', CREAM)),
    [-230, 230].map((x) => put(x, -186, paw(BODY, 'opacity=".8"'), 0, 0.62)).join(''),
    // Both tubs lie deeper than the housing.
    rect(bay.x, bay.y, bay.w, bay.h, 40, darker(BODY, 0.34)),
    rect(bay.x + 6, bay.y + 9, bay.w - 12, bay.h - 13, 34, down(darker(CREAM, 0.16), CREAM)),
    tub(TUBS.左),
    tub(TUBS.右),
  ].join(''),
  { density: 1, shadow: 'rest' },
);

/** The outline of the dirt above the tubs. It has holes for the two buttons, which stay clean. */
const BROW =
  boxPath(2, 2, W - 4, H / 2 + bay.y - 6, 44) +
  [FACE.开机按钮, FACE.排水按钮].map(({ x, y }) => circle(W / 2 + x, H / 2 - y, 46, true)).join('');
const grime = dirt('grease', W, H, { outline: BROW });
export const housingDirt = centred(
  MACHINE,
  inside(grime, 0, 0) +
    [
      [-236, -228, 20],
      [-170, -212, -10],
      [226, -216, 24],
    ]
      .map(([x, y, turn]) => put(x!, y!, paw('#7A4E22', 'opacity=".6"'), turn, 0.62))
      .join(''),
  { cover: true, density: 0.55, shadow: undefined },
);

/** A button that looks like an eye. */
const dial = (colour: string) =>
  centred(
    { width: 92, height: 92 },
    [
      oval(0, 3, 45, 43, darker(colour, 0.4)),
      oval(0, -1, 45, 43, soft(colour)),
      oval(0, -1, 34, 33, '#FFFFFF'),
      oval(0, 12, 17, 19, '#4A2A1C'),
      oval(-6, 5, 6, 7, '#fff'),
      oval(6, 20, 3, 3, '#fff', 'opacity=".8"'),
    ].join(''),
    { density: 1.3 },
  );
export const face = {
  开机按钮: dial(COLOURS.mint),
  排水按钮: dial(COLOURS.blue),
  愁: centred({ width: 90, height: 40 }, line('M-30 8q10-14 20 0t20 0 20 0', 8, COLOURS.ink), {
    shadow: undefined,
    density: 1,
  }),
  笑: centred(
    { width: 90, height: 40 },
    path('M-34-12h68c0 34-68 34-68 0z', '#9C352C') + path('M-20 4c8-10 32-10 40 0-10 12-30 12-40 0z', '#FF8F80'),
    { shadow: undefined, density: 1 },
  ),
};

// ---- the lids

const fins = (r: number, count: number, colour: string) =>
  around(count, () =>
    path(
      `M${-r * 0.09} ${-r * 0.28}C${-r * 0.24} ${-r * 0.6} ${-r * 0.1} ${-r * 0.86} ${r * 0.1} ${-r * 0.92}C${r * 0.28} ${-r * 0.7} ${r * 0.2} ${-r * 0.44} ${r * 0.1} ${-r * 0.28}z`,
      soft(colour),
    ),
  );

/** A window through which the blades are visible. */
const porthole = (r: number, colour: string, blades: number) =>
  [
    oval(0, 5, r + 14, r + 12, darker(colour, 0.35), 'opacity=".5"'),
    oval(0, 0, r + 13, r + 13, METAL),
    oval(0, 0, r, r, down('#4F7F9C', '#8CC4DF')),
    `<g opacity=".55">${fins(r, blades, '#CFEBF8')}${oval(0, 0, r * 0.24, r * 0.24, '#E9F5FB')}</g>`,
    line(
      `M${-r * 0.72} ${-r * 0.2}A${r * 0.76} ${r * 0.76} 0 0 1 ${r * 0.1} ${-r * 0.75}`,
      13,
      '#fff',
      'opacity=".75"',
    ),
    oval(r * 0.5, r * 0.52, 11, 7, '#fff', 'opacity=".5" transform="rotate(-40 40 40)"'),
  ].join('');

const LIDS = { 左盖: COLOURS.sky, 右盖: COLOURS.honey };
const lid = (name: keyof typeof LIDS) => {
  const { width: w, height: h } = PARTS[name];
  const colour = LIDS[name];
  return centred(
    PARTS[name],
    [
      rect(-w / 2 + 2, -h / 2 + 2, w - 4, h - 4, 36, darker(colour, 0.22)),
      rect(-w / 2 + 2, -h / 2 + 2, w - 4, h - 12, 36, soft(lighter(colour, 0.3))),
      rect(-w / 2 + 24, -h / 2 + 24, w - 48, h - 56, 26, 'none', 'stroke="#fff" stroke-width="6" opacity=".75"'),
      put(0, -10, porthole(name === '左盖' ? 104 : 92, colour, name === '左盖' ? 4 : 3)),
      rect(-46, h / 2 - 44, 92, 22, 11, darker(colour, 0.28)),
      gleam(-w / 2 + 34, -h / 2 + 9, w * 0.5, 8, 0.8),
    ].join(''),
    { density: 0.9 },
  );
};
export const lids = { 左盖: lid('左盖'), 右盖: lid('右盖') };

const LID_DIRT = { width: 610, height: 340 };
/**
 * Clean spots in the dirt, where the cat has wiped with its paw. Their outlines are drawn in the opposite direction to
 * the outline of the dirt. This makes them holes.
 */
const PEEPED =
  'M96 96C70 130 80 176 112 184 150 190 220 120 236 92 214 60 130 54 96 96z' +
  'M392 120C372 150 384 186 410 190 446 190 500 130 508 108 486 80 420 82 392 120z';
const lidSoil = dirt('mould', LID_DIRT.width, LID_DIRT.height, {
  outline: `M30 60C70 8 200 30 300 18S560 0 592 60C618 130 590 210 600 268 590 340 470 318 380 330S110 346 50 320C-10 290 26 200 14 150 8 110 14 80 30 60z${PEEPED}`,
});
/** The dirt on both lids. */
export const lidDirt = centred(
  LID_DIRT,
  inside(lidSoil, 0, 0) +
    [
      [-226, 70, 60],
      [-160, 26, 52],
      [-96, 66, 64],
      [-30, 18, 56],
      [40, 56, 66],
      [108, 6, 58],
      [176, 44, 70],
      [238, -10, 60],
    ]
      .map(([x, y, turn]) => put(x!, y!, paw('#3F4A2C', 'opacity=".7"'), turn! - 90, 0.8))
      .join('') +
    [
      [-200, -90, 20],
      [70, -100, -40],
      [220, 104, 60],
    ]
      .map(([x, y, turn]) =>
        put(
          x!,
          y!,
          path('M-30 4C-20-18 14-22 34-6 18 16-10 22-30 4z', soft('#D98A3E')) + line('M-28 3Q2-6 32-6', 3, '#8A4F1E'),
          turn,
        ),
      )
      .join(''),
  { cover: true, density: 0.6, shadow: undefined },
);

// ---- the turning parts

const rotor = (size: { width: number; height: number }, count: number, colour: string) => {
  const r = size.width / 2 - 3;
  return centred(
    size,
    [
      oval(0, 4, r, r, darker(colour, 0.35)),
      oval(0, 0, r, r, soft(lighter(colour, 0.35))),
      around(count * 3, () => oval(0, -r * 0.9, 4.5, 4.5, darker(colour, 0.3), 'opacity=".6"')),
      fins(r, count, colour),
      oval(0, 0, r * 0.26, r * 0.26, METAL),
      oval(0, 0, r * 0.12, r * 0.12, '#6E7A88'),
      line(
        `M${-r * 0.7} ${-r * 0.5}A${r * 0.86} ${r * 0.86} 0 0 1 ${-r * 0.2} ${-r * 0.84}`,
        6,
        '#fff',
        'opacity=".6"',
      ),
    ].join(''),
    { density: 1.2 },
  );
};
const mount = (size: { width: number; height: number }, colour: string) => {
  const r = size.width / 2 - 3;
  return centred(
    size,
    [
      around(6, () => rect(-r * 0.16, -r, r * 0.32, r * 0.4, 6, soft(darker(colour, 0.2)))),
      oval(0, 2, r * 0.82, r * 0.82, darker(colour, 0.3)),
      oval(0, 0, r * 0.8, r * 0.8, soft(colour)),
      around(3, () => line(`M0 ${-r * 0.52}V${-r * 0.2}`, r * 0.2, '#fff', 'opacity=".55"')),
      oval(0, 0, r * 0.2, r * 0.2, METAL),
    ].join(''),
    { density: 1.6 },
  );
};

export const turning = {
  左转大: rotor(PARTS.左转大, 4, COLOURS.blue),
  右转大: rotor(PARTS.右转大, 3, COLOURS.lilac),
  左转固定: mount(PARTS.左转固定, COLOURS.coral),
  右转固定: mount(PARTS.右转固定, COLOURS.leaf),
};

const P = PARTS.固定面板.width / 2;
const PLATE = boxPath(-P + 2, -P + 2, 2 * P - 4, 2 * P - 4, 46) + circle(0, 0, 66, true);
export const plate = centred(
  PARTS.固定面板,
  [
    put(0, 4, path(PLATE, darker(COLOURS.honey, 0.4))),
    path(PLATE, soft(COLOURS.honey)),
    oval(0, 0, 76, 76, 'none', `stroke="${darker(COLOURS.honey, 0.25)}" stroke-width="5"`),
    HOLES.map(({ x, y }) => oval(x, -y, 16, 16, '#8A5A1E', 'opacity=".55"')).join(''),
    gleam(-80, -P + 9, 120, 7, 0.7),
  ].join(''),
  { density: 1.1 },
);
export const spinLid = centred(
  PARTS.脱水盖,
  [
    oval(0, 4, 75, 73, darker(COLOURS.rose, 0.35)),
    oval(0, 0, 75, 73, soft(COLOURS.rose)),
    oval(0, 0, 56, 54, 'none', 'stroke="#fff" stroke-width="5" opacity=".7"'),
    rect(-42, -11, 84, 24, 12, darker(COLOURS.rose, 0.22)),
    rect(-42, -14, 84, 22, 11, soft(lighter(COLOURS.rose, 0.3))),
    line('M-58-34A66 66 0 0 1-18-62', 6, '#fff', 'opacity=".7"'),
  ].join(''),
  { density: 1.2 },
);
export const screw = centred(
  SCREW,
  oval(0, 2, 22, 21, '#5E6B7B') +
    oval(0, 0, 22, 21, round('#D5DEE6')) +
    line('M-12 0H12M0-12V12', 7, '#55606E') +
    line('M-15-8A17 17 0 0 1-4-16', 3, '#fff', 'opacity=".9"'),
  { density: 1.6 },
);

// ---- the contents of the tubs, drawn for the larger one

const R = TUBS.左.r;
const POOL = { width: 2 * R, height: 2 * R };
const DISC = circle(R, R, R - 4);

/** Foam for round parts. After brushing, the dirt makes the foam pink. */
const roundFoam = (light: string, deep: string, ground: string) =>
  centred(
    POOL,
    cut(
      circle(0, 0, R - 4),
      rect(-R, -R, 2 * R, 2 * R, 0, ground) +
        scatter(60, 2 * R, 2 * R, (x, y, i) => {
          const r = 20 + ((i * 7) % 5) * 4;
          return oval(x - R, y - R, r, r, glow('#FFFFFF', light, deep));
        }),
    ),
    { cover: true, density: 0.5, shadow: undefined },
  );

export const pools = {
  /** Slime. Washing removes it, but the limescale (`水垢`) below it stays. */
  泥垢: centred(
    POOL,
    `<g opacity=".92">${inside(dirt('soot', 2 * R, 2 * R, { outline: DISC, colour: '#6F7F4E' }), 0, 0)}</g>`,
    {
      cover: true,
      density: 0.5,
      shadow: undefined,
    },
  ),
  水垢: centred(
    POOL,
    inside(
      dirt('rust', 2 * R, 2 * R, {
        outline:
          circle(R, R, R * 0.36) +
          Array.from({ length: 11 }, (_, i) => {
            const angle = (i / 11) * 2 * Math.PI;
            const way = R * (0.68 + (i % 3) * 0.06);
            return circle(
              Math.round(R + Math.cos(angle) * way),
              Math.round(R + Math.sin(angle) * way),
              20 + (i % 3) * 7,
            );
          }).join(''),
      }),
      0,
      0,
    ),
    { cover: true, density: 0.7, shadow: undefined },
  ),
  蓝液: centred(
    POOL,
    cut(
      circle(0, 0, R - 4),
      rect(-R, -R, 2 * R, 2 * R, 0, down('#7FB8FF', '#4A86E8')) +
        scatter(12, 2 * R, 2 * R, (x, y, i) =>
          line(
            `M${x - R - 30} ${y - R}q20-${14 + (i % 3) * 5} 40 0t36-4`,
            8,
            i % 2 ? '#BFE0FF' : '#2F6AD0',
            'opacity=".5"',
          ),
        ) +
        oval(-50, -60, 50, 26, '#fff', 'opacity=".35"'),
    ),
    { cover: true, density: 0.6, shadow: undefined },
  ),
  圆沫: roundFoam('#F4FBFF', '#C4E2F4', '#DDF1FB'),
  圆细沫: roundFoam('#FFF6FB', '#F6C9DC', '#FFE6F0'),
  水: centred(
    POOL,
    oval(0, 0, R - 4, R - 4, glow('#E4F8FF', '#9FDCF6', '#62B7E6')) + oval(-46, -56, 54, 26, '#fff', 'opacity=".4"'),
    {
      density: 0.5,
      shadow: undefined,
    },
  ),
  漩涡: centred(
    POOL,
    around(3, () =>
      line(
        `M0 ${-R * 0.14}C${R * 0.5} ${-R * 0.2} ${R * 0.66} ${R * 0.4} ${R * 0.1} ${R * 0.72}`,
        12,
        '#FFFFFF',
        'opacity=".75"',
      ),
    ) +
      around(3, () =>
        line(
          `M${R * 0.2} ${-R * 0.5}C${R * 0.6} ${-R * 0.5} ${R * 0.86} ${-R * 0.06} ${R * 0.74} ${R * 0.3}`,
          7,
          '#FFFFFF',
          'opacity=".5"',
        ),
      ),
    { density: 0.6, shadow: undefined },
  ),
};
