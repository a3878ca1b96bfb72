// The sofa, with its dirt and its damage. It looks like a cat, with ears, stripes and paws.

import { centred } from '../../art/circuits.ts';
import type { Art } from '../../art/define.ts';
import {
  blob,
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
  scatter,
  soft,
} from '../../art/paint.ts';
import { dirt } from '../../art/rooms.ts';
import { SOFA, TEAR } from './places.ts';

export const VELVET = '#4FB5AC';
const DEEP = darker(VELVET, 0.28);
const SOCK = '#FFF3DF';

const BACK = boxPath(-322, -148, 644, 280, 84);
/** The ears. All outlines of the sofa run clockwise, so that they form one filled shape where they overlap. */
const EARS = [
  'M-292-70C-300-140-292-186-272-192-250-196-200-160-160-136z',
  'M160-136C200-160 250-196 272-192 292-186 300-140 292-70z',
];
const ARMS = [-1, 1].map((side) => boxPath(side > 0 ? 286 : -396, -14, 110, 194, 54));
const FRONT = boxPath(-310, 40, 620, 140, 30);
/** The outline of the whole sofa, around its middle. */
const OUTLINE = [BACK, ...EARS, ...ARMS, FRONT].join('');

const buttons = [-220, -110, 0, 110, 220].flatMap((x, i) =>
  [-78, -10].map((y) => {
    const at = [x + (y > -50 && i < 4 ? 55 : 0), y] as const;
    return i === 4 && y > -50
      ? ''
      : line(`M${at[0] - 16} ${at[1] - 8}L${at[0]} ${at[1]}L${at[0] + 16} ${at[1] - 8}`, 4, DEEP, 'opacity=".35"') +
          oval(at[0], at[1], 8, 7, DEEP) +
          oval(at[0] - 2, at[1] - 2, 3, 2.5, '#fff', 'opacity=".6"');
  }),
);

const arm = (side: number) => {
  const left = side > 0 ? 286 : -396;
  return [
    rect(left, -14, 110, 194, 54, soft(lighter(VELVET, 0.06))),
    gleam(left + 26, -4, 54, 10, 0.45),
    // A white paw with toes.
    cut(boxPath(left, -14, 110, 194, 54), rect(left, 112, 110, 70, 0, down('#FFFFFF', SOCK))),
    line(`M${left + 38} 150v26M${left + 72} 150v26`, 6, '#D9B99A'),
    rect(left, 106, 110, 9, 4, DEEP, 'opacity=".25"'),
  ].join('');
};

export const sofa = centred(
  SOFA,
  [
    oval(0, 186, 396, 13, '#6B3F2A', 'opacity=".28"'),
    EARS.map((ear) => path(ear, soft(VELVET))).join(''),
    [-1, 1]
      .map((side) =>
        path(
          `M${side * 278}-96C${side * 284}-140 ${side * 280}-168 ${side * 268}-170 ${side * 250}-170 ${side * 220}-150 ${side * 196}-134z`,
          soft(COLOURS.rose),
        ),
      )
      .join(''),
    path(BACK, soft(VELVET)),
    gleam(-200, -140, 400, 11, 0.4),
    // The stripes on the forehead.
    line('M-46-134v34M0-136v50M46-134v34', 20, DEEP, 'opacity=".5"'),
    ...buttons,
    rect(-310, 96, 620, 84, 24, soft(darker(VELVET, 0.12))),
    [-1, 0, 1]
      .map((i) => {
        const left = i * 192 - 94;
        return (
          rect(left, 38, 188, 72, 26, down(lighter(VELVET, 0.42), VELVET)) +
          gleam(left + 24, 45, 138, 9, 0.5) +
          line(`M${left + 16} 98h156`, 4, DEEP, 'opacity=".3"')
        );
      })
      .join(''),
    arm(-1),
    arm(1),
  ].join(''),
  { shadow: 'rest', density: 0.9 },
);

/** The tail of the sofa. */
export const tail = centred(
  { width: 150, height: 250 },
  [
    line('M20 110C30 40-40 20-30-40-24-80 20-90 30-70', 48, DEEP),
    line('M20 106C30 38-40 18-30-42-24-82 20-92 30-72', 42, VELVET),
    line('M-14-84C0-94 22-90 30-74', 42, SOCK),
    line('M-10 32l-34 8M-18-6l-30-4', 14, DEEP, 'opacity=".5"'),
  ].join(''),
  { density: 0.8 },
);

// ---- dirt

const [W, H] = [SOFA.width, SOFA.height];
const onSofa = (body: string, density: number): Art =>
  centred(SOFA, cut(OUTLINE, body), { cover: true, density, shadow: undefined });

/** A stain with an irregular outline. */
export const blot = (name: Parameters<typeof dirt>[0], x: number, y: number, w: number, h: number, turn = 0) => {
  const edge = Array.from({ length: 17 }, (_, i): [number, number] => {
    const angle = (i / 17) * 2 * Math.PI;
    const reach = 0.44 + 0.07 * Math.sin(i * 2.6);
    return [Math.round(w * (0.5 + Math.cos(angle) * reach)), Math.round(h * (0.5 + Math.sin(angle) * reach))];
  });
  return inside(dirt(name, w, h, { outline: blob(edge) }), x, y, 1, turn);
};

/** The dirt of many years, and the prints of muddy paws. */
export const stains = onSofa(
  [
    `<g opacity=".5">${rect(-W / 2, -H / 2, W, H, 0, down('#8B7A62', '#6E5A45'))}</g>`,
    blot('mud', -190, 76, 230, 120, 6),
    blot('grease', 150, 20, 190, 150, -8),
    blot('mould', -230, -80, 200, 110),
    blot('mud', 330, 110, 130, 120),
    blot('soot', 70, -104, 150, 70, 8),
    blot('mould', -340, 120, 110, 130),
    [
      [-60, -30, 20],
      [-10, -70, 34],
      [60, -50, 52],
      [100, 130, -60],
      [30, 140, -80],
      [-40, 132, -96],
    ]
      .map(([x, y, turn]) => put(x!, y!, paw('#4A3524', 'opacity=".75"'), turn!, 0.8))
      .join(''),
  ].join(''),
  0.45,
);

const EYES =
  oval(-7, -2, 5, 6, '#fff') +
  oval(8, -2, 5, 6, '#fff') +
  oval(-6, -1, 2.5, 3.5, '#3A2A35') +
  oval(8, -1, 2.5, 3.5, '#3A2A35');

/** A ball of fluff with eyes. */
const fluff = (colour: string) => {
  const r = 29;
  return centred(
    { width: 96, height: 92 },
    Array.from({ length: 14 }, (_, i) =>
      put(
        0,
        0,
        line(`M0 ${-r * 0.6}q${r * 0.2} ${-r * 0.3}-${r * 0.1} ${-r * 0.62}`, 5, darker(colour, 0.14)),
        i * 25.7,
      ),
    ).join('') +
      oval(0, 0, r, r * 0.9, glow(lighter(colour, 0.4), colour, darker(colour, 0.22))) +
      put(0, 0, EYES, 0, 1.3),
    { cover: true, density: 1, shadow: undefined },
  );
};
export const fluffs = { 毛球灰: fluff('#A89BA0'), 毛球橘: fluff('#F2A65A') };

const GASHES = [-66, 0, 66].map(
  (x) => `M${x + 26}-50C${x + 6}-20 ${x - 4} 14 ${x - 26} 50 ${x + 16} 22 ${x + 34}-16 ${x + 26}-50z`,
);
export const tear = centred(
  TEAR,
  GASHES.map(
    (gash, i) =>
      path(gash, 'none', `stroke="${DEEP}" stroke-width="12" stroke-linejoin="round"`) +
      path(gash, '#5A3A34') +
      [
        [4, -12, 15],
        [-8, 12, 17],
        [6, 28, 11],
      ]
        .map(([x, y, r]) => oval(i * 66 - 66 + x!, y!, r!, r! * 0.86, glow('#FFFFFF', '#FFF6E6', '#E4CFB8')))
        .join(''),
  ).join(''),
  { cover: true, density: 1.1, shadow: undefined },
);
/** The putty in the torn cover. */
export const filler = centred(
  TEAR,
  GASHES.map((gash) => path(gash, '#F6E3C0', 'stroke="#F6E3C0" stroke-width="24" stroke-linejoin="round"')).join('') +
    GASHES.map((_, i) => line(`M${i * 66 - 52}-30q-10 26-26 56`, 7, '#fff', 'opacity=".7"')).join(''),
  { cover: true, density: 0.9, shadow: undefined },
);

// ---- the foam

const FOAM = { width: 720, height: 330 };
const CLOUD =
  'M60 70C40 20 130-4 180 26 210-2 300-6 340 24 380-6 480-4 510 28 560-2 660 10 670 60 716 80 716 150 686 176 716 220 690 284 630 290 600 326 500 326 470 300 430 330 330 330 300 302 260 330 160 326 130 298 70 300 10 270 34 214-6 190-4 96 60 70z';
export const foam = centred(
  FOAM,
  put(
    -FOAM.width / 2,
    -FOAM.height / 2,
    cut(
      CLOUD,
      rect(0, 0, FOAM.width, FOAM.height, 0, '#EAF7FD') +
        scatter(92, FOAM.width, FOAM.height, (x, y, i) => {
          const r = 22 + ((i * 7) % 5) * 6.6;
          return oval(x, y, r, r, glow('#FFFFFF', '#F6FCFF', '#CFE8F6'));
        }),
    ),
  ),
  { cover: true, density: 0.45, shadow: undefined },
);
