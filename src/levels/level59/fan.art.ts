// A fan that looks like a watermelon, and the dirt on its parts.

import { centred } from '../../art/circuits.ts';
import {
  blob,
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
import { BLADE, BODY, CAGE, HEAD } from './places.ts';

const RIND = '#57B268';
const STRIPE = '#2F8452';
const FLESH = '#FF6F68';
const METAL = down('#FFFFFF', '#B9C8D4');

const around = (count: number, draw: (i: number) => string, from = 0) =>
  Array.from({ length: count }, (_, i) => put(0, 0, draw(i), from + (i * 360) / count)).join('');
const circle = (x: number, y: number, r: number, isHole = false) =>
  `M${x + r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x - r} ${y}A${r} ${r} 0 1 ${isHole ? 0 : 1} ${x + r} ${y}z`;
const seed = (x: number, y: number, turn = 0, size = 1) =>
  put(
    x,
    y,
    path('M0-12C8-2 8 10 0 12-8 10-8-2 0-12z', '#4A2A2A') + oval(-2, 2, 2, 4, '#fff', 'opacity=".5"'),
    turn,
    size,
  );

// ---- the body

const headY = -(HEAD.y - BODY.y);
const FOOT = 'M-206 296C-206 232-130 206 0 206S206 232 206 296C206 310 190 314 170 314H-170C-190 314-206 310-206 296z';

export const body = centred(
  BODY,
  [
    oval(0, 310, 204, 9, '#4F3323', 'opacity=".3"'),
    rect(-17, headY, 34, 340, 16, soft('#F4F7FA')),
    rect(-10, headY, 7, 330, 3, '#fff'),
    // The motor.
    oval(0, headY + 5, 112, 110, darker(RIND, 0.4)),
    oval(0, headY, 112, 110, round(RIND)),
    put(
      0,
      headY,
      around(9, () => line('M0-100q8 18-2 34', 12, STRIPE, 'opacity=".8"')),
    ),
    oval(0, headY, 52, 50, METAL),
    oval(0, headY, 20, 20, '#7D8B99'),
    // The foot looks like half a melon.
    path(FOOT, soft(RIND)),
    cut(
      FOOT,
      [-170, -102, -34, 34, 102, 170]
        .map((x) =>
          line(
            `M${x * 0.6} 200q${x > 0 ? 16 : -16} 16 ${x * 0.12} 34t${x * 0.2} 40 ${x * 0.1} 46`,
            16,
            STRIPE,
            'opacity=".75"',
          ),
        )
        .join(''),
    ),
    rect(-172, 222, 344, 68, 34, down('#FFFFFF', '#F4E9D6')),
    gleam(-140, 212, 200, 6, 0.5),
  ].join(''),
  { shadow: 'rest', density: 0.85 },
);

// ---- the cages

const R = CAGE / 2 - 6;
const ring = (r: number, width: number, colour = '#FFFFFF') =>
  oval(0, 3, r, r, 'none', `stroke="#8FA3B3" stroke-width="${width}" opacity=".7"`) +
  oval(0, 0, r, r, 'none', `stroke="${colour}" stroke-width="${width}"`);
const CAGE_SIZE = { width: CAGE, height: CAGE };

export const cages = {
  外壳: centred(
    CAGE_SIZE,
    [
      around(24, () => line(`M0-52C14-96 10-140 0-${R}`, 4.5, '#F4F8FB')),
      ring(R * 0.66, 5),
      ring(R - 4, 14, lighter(RIND, 0.1)),
      oval(0, 3, 54, 53, '#8FA3B3', 'opacity=".7"'),
      oval(0, 0, 54, 53, soft(RIND)),
      oval(0, 0, 42, 41, round('#FFF6EA')),
      put(0, 2, paw(FLESH), 0, 0.86),
    ].join(''),
    { density: 1 },
  ),
  内壳: centred(
    CAGE_SIZE,
    [
      around(18, () => line(`M0-60V-${R}`, 5, '#DCE6EC')),
      ring(R * 0.74, 5, '#E9F0F4'),
      ring(R - 6, 10, '#DCE6EC'),
      oval(0, 0, 58, 58, 'none', 'stroke="#A9B8C4" stroke-width="18"'),
      oval(0, -2, 58, 58, 'none', 'stroke="#F4F8FB" stroke-width="12"'),
    ].join(''),
    { density: 0.9 },
  ),
};

// ---- the blades

const B = BLADE / 2 - 4;
const HALF_SLICE_DEGREES = 36;
const atTurn = (turn: number, r: number) => {
  const angle = (turn * Math.PI) / 180;
  return `${Math.round(Math.sin(angle) * r)} ${Math.round(-Math.cos(angle) * r)}`;
};
const wedge = (r: number) =>
  `M0-20L${atTurn(-HALF_SLICE_DEGREES, r)}A${r} ${r} 0 0 1 ${atTurn(HALF_SLICE_DEGREES, r)}z`;
const slice = [
  path(wedge(B), soft(STRIPE)),
  path(wedge(B - 9), '#EAF7C8'),
  path(wedge(B - 18), down(lighter(FLESH, 0.12), FLESH)),
  seed(-20, -96, 12),
  seed(20, -96, -12),
  seed(0, -70),
  line(`M${atTurn(8 - HALF_SLICE_DEGREES, B - 34)}L${atTurn(14 - HALF_SLICE_DEGREES, 64)}`, 7, '#fff', 'opacity=".4"'),
].join('');
const BLADE_SIZE = { width: BLADE, height: BLADE };
export const blade = centred(
  BLADE_SIZE,
  around(3, () => slice) +
    oval(0, 2, 36, 36, darker(RIND, 0.3)) +
    oval(0, 0, 36, 36, round(RIND)) +
    oval(0, 0, 13, 13, METAL),
  { density: 1.1 },
);
/** A round slice of melon. The blades look like this while they turn fast. */
export const whole = centred(
  BLADE_SIZE,
  [
    oval(0, 0, B, B, STRIPE),
    oval(0, 0, B - 9, B - 9, '#EAF7C8'),
    oval(0, 0, B - 17, B - 17, glow(lighter(FLESH, 0.3), FLESH)),
    around(10, (i) => seed(0, i % 2 ? -104 : -72, 8)),
    around(3, () => line('M-34-128A132 132 0 0 1 34-128', 7, '#fff', 'opacity=".5"')),
  ].join(''),
  { density: 0.65, shadow: undefined },
);
export const screw = centred(
  { width: 58, height: 58 },
  oval(0, 3, 26, 25, '#8A5A1E') +
    oval(0, 0, 26, 25, round(COLOURS.honey)) +
    line('M-13 0H13M0-13V13', 7, '#8A5A1E') +
    line('M-17-9A20 20 0 0 1-4-19', 3.5, '#fff', 'opacity=".9"'),
  { density: 1.4 },
);

// ---- the buttons

const key = (light: string, deep: string, down_: number) =>
  centred(
    { width: 76, height: 66 },
    [
      rect(-35, -20, 70, 48, 22, deep),
      rect(-35, -28 + down_, 70, 48, 22, soft(light)),
      gleam(-20, -23 + down_, 34, 5, 0.7),
    ].join(''),
    { density: 1.2 },
  );
const mark = (drawn: string) => centred({ width: 40, height: 24 }, drawn, { shadow: undefined, density: 1.4 });
const dots = (count: number) =>
  mark(Array.from({ length: count }, (_, i) => oval((i - (count - 1) / 2) * 13, 0, 5, 5, '#fff')).join(''));
export const keys = {
  键暗: key('#A9B8B0', '#7D8C84', 0),
  键亮: key(FLESH, darker(FLESH, 0.3), 0),
  键按: key(darker(FLESH, 0.15), darker(FLESH, 0.3), 6),
  挡0: mark(oval(0, 0, 8, 8, 'none', 'stroke="#fff" stroke-width="5"')),
  挡1: dots(1),
  挡2: dots(2),
  挡3: dots(3),
};

// ---- the dirt

/**
 * Returns the outlines of one patch in the middle and `count` patches around it. `way` is the distance of the outer
 * patches from the middle. `size` is the radius of each patch. Both are shares of `R`.
 */
const patches = (count: number, way: number, size: number) =>
  Array.from({ length: count + 1 }, (_, i) => {
    const turn = (i / count) * 2 * Math.PI;
    const [x, y] = i ? [Math.cos(turn) * way * R, Math.sin(turn) * way * R] : [8, -6];
    const r = size * R * (0.86 + ((i * 5) % 4) * 0.1);
    const edge = Array.from({ length: 18 }, (_, corner): [number, number] => {
      const angle = (corner / 18) * 2 * Math.PI;
      const reach = r * (1 + 0.11 * Math.sin(2 * angle + i) + 0.09 * Math.sin(5 * angle + 2 * i));
      return [Math.round(R + x + Math.cos(angle) * reach), Math.round(R + y + Math.sin(angle) * reach)];
    });
    return blob(edge);
  }).join('');
const ROUND = { width: 2 * R, height: 2 * R };
const clinging = (body: string, size = ROUND) => centred(size, body, { cover: true, density: 0.5, shadow: undefined });

const dust = inside(dirt('dust', 2 * R, 2 * R, { outline: patches(7, 0.68, 0.25) }), 0, 0);
const rust = inside(dirt('rust', 2 * R, 2 * R, { outline: patches(6, 0.66, 0.27) }), 0, 0);
const grease = inside(dirt('grease', 2 * R, 2 * R, { outline: patches(5, 0.64, 0.29) }), 0, 0);

/**
 * Shows the dirt only on `shape`, because dirt lies on the wires and blades, not between them. `shape` must be white.
 */
const lyingOn = (shape: string, dirt: string) =>
  `<mask id="on" maskUnits="userSpaceOnUse" x="${-R}" y="${-R}" width="${2 * R}" height="${2 * R}">${shape}</mask><g mask="url(#on)">${dirt}</g>`;
/** Width of a dirty wire. The dirt makes it thicker. */
const CLINGS = 15;
const wires = (count: number, wire: string, ringAt: number, hub: number) =>
  around(count, () => line(wire, CLINGS, '#fff')) +
  [ringAt, R - 6].map((r) => oval(0, 0, r, r, 'none', `stroke="#fff" stroke-width="${CLINGS}"`)).join('') +
  oval(0, 0, hub, hub, '#fff');
const outer = wires(24, `M0-52C14-96 10-140 0-${R}`, R * 0.66, 56);
const inner = wires(18, `M0-60V-${R}`, R * 0.74, 66);
const slices = around(3, () => path(wedge(B), '#fff')) + oval(0, 0, 36, 36, '#fff');
const onBlade = (dirt: string) => clinging(lyingOn(slices, put(0, 0, dirt, 0, BLADE / 2 / R)), BLADE_SIZE);
const fluff = oval(0, 0, 20, 15, glow('#EFE6DA', '#C4B5A4')) + line('M-16 4q8-14 16-4t14-4', 3, '#8D7F75');

export const soil = {
  外壳灰: clinging(
    lyingOn(outer, dust) +
      // More dust gathers where wires cross.
      around(8, (i) => put(0, -R * 0.66, fluff, i * 40)),
    CAGE_SIZE,
  ),
  外壳锈: clinging(lyingOn(outer, rust), CAGE_SIZE),
  内壳锈: clinging(lyingOn(inner, rust), CAGE_SIZE),
  扇叶锈: onBlade(rust),
  扇叶油: onBlade(grease),
  锈: clinging(rust),
  油: clinging(grease),
  泡沫: clinging(
    cut(
      circle(0, 0, R),
      rect(-R, -R, 2 * R, 2 * R, 0, '#EAF7FD') +
        scatter(66, 2 * R, 2 * R, (x, y, i) => {
          const r = 20 + ((i * 7) % 5) * 6;
          return oval(x - R, y - R, r, r, glow('#FFFFFF', '#F6FCFF', '#CFE8F6'));
        }),
    ),
  ),
};

/** A ball of steel wool. */
export const steelWool = centred(
  { width: 108, height: 96 },
  oval(0, 4, 46, 38, '#8794A2') +
    Array.from({ length: 26 }, (_, i) =>
      put(
        ((i * 17) % 40) - 20,
        ((i * 23) % 32) - 16,
        line('M-24 0C-20-22 22-22 24 0S-14 18-16 2 12-10 14 4', 3.5, ['#DDE5EC', '#A9B6C3', '#F8FBFD'][i % 3]!),
        i * 47,
      ),
    ).join(''),
  { density: 1.1 },
);
