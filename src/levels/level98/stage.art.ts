// A village theatre by the light of lanterns: the curtain, the stage behind it, and the things in front of it.

import { type Art, svg } from '../../art/define.ts';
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
  shining,
  soft,
} from '../../art/rooms.ts';

/**
 * The light that the backdrop is drawn in. It is exported so that other modules can use the same
 * value.
 */
export const LIGHT = 'lamp';
/**
 * Shared by the curtain's hem and paw prints, the lanterns, the rack, the stand and the drum, so a
 * change here recolours them all. It must stay a plain colour, not a gradient, because it is also
 * written directly into `stroke` attributes and passed to `darker`.
 */
const GOLD = '#F7C04A';

/**
 * The shape is drawn around its own origin and then moved and scaled as a whole, so the light
 * curls on the puffs keep their place at each size. The flat base lies 48 units from the origin,
 * which makes 60 at size 1.25. Keep that in mind when placing a cloud by `y`.
 */
const cloud = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    path(
      'M-150 30C-176-2-140-34-110-20C-104-60-40-66-28-30C-4-58 46-46 44-12C72-34 116-12 104 18C140 12 156 40 130 48H-130C-146 48-152 40-150 30z',
      soft(colour),
    ) +
      line(
        'M-112 20C-112-2-84-2-84 14M-30 14C-34-14 6-18 8 6M58 20C58 4 80 4 80 16',
        6,
        lighter(colour, 0.6),
        'opacity=".8"',
      ),
    0,
    size,
  );

/**
 * Five petals, turned by 72 degrees each around the origin. A petal is centred 15 units out with a
 * radius of 14 along its length, so it reaches from 1 to 29 units, or to 43.5 at size 1.5. The
 * petals are wide enough to overlap their neighbours. The yellow centre comes last, because it has
 * to cover their inner ends.
 */
const blossom = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -15, 12, 14, soft('#FF9DB5')), turn)).join('') +
      oval(0, 0, 7, 7, '#FFE08A'),
    0,
    size,
  );

/** The painted backdrop of the stage: a night in spring. The moon is directly behind the princess. */
export const stage: Art = scene(
  LIGHT,
  rect(0, 0, ROOM.width, ROOM.height, 0, down('#2E5C8F', '#5FA3B8', '#F3C9A0')),
  scatter(34, ROOM.width, 460, (x, y, i) => oval(x, y, 2 + (i % 3), 2 + (i % 3), '#FFF3C8')),
  path(
    'M0 720C160 600 260 560 380 640C520 520 640 600 760 680C940 560 1100 540 1240 660C1400 560 1560 580 1800 700V1000H0z',
    soft('#3E8C94'),
  ),
  path('M0 800C240 700 420 720 640 790C900 710 1200 700 1420 780C1580 730 1700 740 1800 770V1000H0z', soft('#2F7484')),
  cloud(-470, 60, 1.25, '#FFD9C2'),
  cloud(-400, -110, 0.9, '#FFC4B0'),
  cloud(560, 40, 1.2, '#FFD9C2'),
  cloud(400, -120, 0.9, '#FFC4B0'),
  rect(0, 880, ROOM.width, 120, 0, down('#C9774A', '#8F4A34')),
  shining(
    at(
      -30,
      0,
      oval(0, 0, 440, 440, glow('#FFE9A8AA', '#FFE9A855', '#FFE9A800')) +
        oval(0, 0, 300, 300, down('#FFF8DC', '#FFDf8A'.toUpperCase())),
    ),
    at(-470, 340, line('M-260 20C-160 40-60 0 60-40M-120 26C-90 60-50 80-6 84', 15, '#6B3F3A')),
    blossom(-560, 330, 1.2),
    blossom(-480, 350, 1.5),
    blossom(-410, 380, 1.1),
    blossom(-520, 270, 1.1),
  ),
);

/**
 * The main colour of the cloth. In the gradient it alternates with darker reds, which shade the
 * middle and both edges. It has nothing to do with the `VELVET` that the scene imports from
 * `places`: that one is a list of positions.
 */
const VELVET = '#A62C44';

/** How far the curtain continues above and below the design size, so that it also fills a square window. */
const MORE = 170;

/** One half of the curtain, with its folds and its golden hem. The other half is mirrored. */
export const curtain: Art = svg(
  930,
  1000 + 2 * MORE,
  put(
    0,
    MORE,
    [
      rect(0, -MORE, 930, 1000 + 2 * MORE, 0, across('#7A1C38', VELVET, '#8F2440', VELVET, '#7A1C38')),
      Array.from({ length: 10 }, (_, i) =>
        path(
          `M${i * 96} ${-MORE}V0C${i * 96 + 14} 340 ${i * 96 - 12} 660 ${i * 96 + 8} 1000v${MORE}h44v${-MORE}C${i * 96 + 36} 660 ${i * 96 + 58} 340 ${i * 96 + 46} 0v${-MORE}z`,
          i % 2 ? '#D9526A' : '#5C1230',
          `opacity="${i % 2 ? 0.34 : 0.3}"`,
        ),
      ).join(''),
      scatter(18, 860, 800, (x, y, i) => put(x + 30, y + 30, paw(GOLD, 'opacity=".3"'), (i % 5) * 14 - 28, 0.8)),
      oval(640, 470, 560, 520, glow('#FFB45A55', '#FFB45A22', '#FFB45A00')),
      rect(0, -MORE, 930, MORE, 0, '#2A0F3A66'),
      rect(0, 0, 930, 1000, 0, down('#2A0F3A66', '#2A0F3A00', '#2A0F3A00', '#2A0F3A55')),
      rect(0, 1000, 930, MORE, 0, '#2A0F3A55'),
      rect(908, -MORE, 22, 1000 + 2 * MORE, 0, soft(GOLD)),
    ].join(''),
  ),
  { density: 0.5 },
);

/**
 * Draws a lantern around the centre of its paper, with `paper` as the fill. The loop begins at -70
 * and the longest tassel ends at 62 + 36 = 98. Placed at (65, 70), the lantern therefore takes up
 * 0 to 168 of the picture's height of 174. The paper is drawn after the upper cap and before the
 * lower one, so it overlaps the first and is overlapped by the second.
 */
const lampBody = (paper: string) =>
  [
    line('M0-52V-70', 5, '#4A1A28'),
    rect(-24, -62, 48, 16, 5, soft(GOLD)),
    oval(0, 0, 62, 52, paper),
    `<g fill="none" stroke="#fff" stroke-width="3" opacity=".3"><ellipse rx="21" ry="51"/><ellipse rx="44" ry="51"/></g>`,
    rect(-24, 47, 48, 13, 5, soft(GOLD)),
    line('M-9 62v28M0 62v36M9 62v28', 4.5, GOLD),
  ].join('');

/**
 * The scene asks for these pictures by their keys. '灯笼' is the unlit lantern in dull red, and '灯'
 * is laid over it as the light. Its bright oval has the same radii as the paper in `lampBody`, 62
 * by 52, so it covers the paper exactly if both have the same scale and centre. Change these radii
 * together. The 70 in the position of '灯笼' also appears in the scene, where it lifts the lantern's
 * node.
 */
export const lanterns = {
  绳: svg(8, 400, rect(1, 0, 6, 400, 3, '#4A1A28'), { density: 0.7 }),
  灯笼: svg(130, 174, put(65, 70, lampBody(down('#B5404E', '#7A2338')))),
  灯: {
    ...svg(
      330,
      330,
      put(
        165,
        165,
        oval(0, 0, 164, 164, glow('#FFD88ACC', '#FFB45A66', '#FFB45A00')) +
          oval(0, 0, 62, 52, glow('#FFF6CC', '#FFC46A', '#FF7A55')) +
          paw('#E8563F', 'opacity=".55"'),
      ),
    ),
    density: 0.55,
  },
};

/** The rack of red lacquer on which the make-up lies. */
export const rack = (width: number, height: number): Art =>
  svg(
    width,
    height,
    [
      rect(0, 0, width, height, 26, soft('#8F2A2E')),
      rect(8, 8, width - 16, height - 16, 20, 'none', `stroke="${GOLD}" stroke-width="4" opacity=".85"`),
      rect(22, 22, width - 44, height - 44, 12, down('#C2A9D8', '#DCC9EA')),
      ...[
        [44, 44, 0],
        [width - 44, 44, 270],
        [width - 44, height - 44, 180],
        [44, height - 44, 90],
      ].map(([x, y, turn]) => put(x!, y!, line('M-10 34V-2Q-10-10-2-10H34M4 26V10Q4 4 10 4H26', 4.5, GOLD), turn!)),
      gleam(40, 4, width - 80, 5, 0.5),
    ].join(''),
    { shadow: 'rest', density: 0.68 },
  );

/** The stand of the headdress: a wooden head for the crown, and arms for the other pieces. */
export const stand: Art = svg(
  400,
  640,
  [
    oval(200, 618, 170, 20, '#2A0F20', 'opacity=".4"'),
    path('M70 612C80 580 130 566 200 566S320 580 330 612C330 626 70 626 70 612z', soft('#8F2A2E')),
    line('M84 608C120 590 280 590 316 608', 4, GOLD, 'opacity=".8"'),
    rect(186, 190, 28, 390, 10, across('#C9774A', '#8F4A34')),
    rect(20, 296, 360, 22, 11, soft('#A85A3C')),
    rect(40, 452, 320, 20, 10, soft('#A85A3C')),
    [20, 380].map((x) => oval(x, 307, 15, 15, round(GOLD))).join(''),
    [40, 360].map((x) => oval(x, 462, 13, 13, round(GOLD))).join(''),
    path('M130 120C130 70 160 40 200 40S270 70 270 120C270 170 240 206 200 206S130 170 130 120z', soft('#E0A878')),
    line('M168 130q12 10 24 0M208 130q12 10 24 0M190 166q10 7 20 0', 5, '#8F4A34', 'opacity=".6"'),
  ].join(''),
  { shadow: 'rest', density: 0.68 },
);

/**
 * The crossed legs come first, so that the barrel hides their upper ends. The nine nails stand 22
 * units apart, from x 22 to 198. The sine lowers them towards the middle, so that they follow the
 * curve of the rim: the first and the last are at y 72, the fifth at 86.
 */
export const drum: Art = svg(
  220,
  310,
  [
    line('M44 140L176 300M176 140L44 300', 20, '#6B2A2E'),
    line('M48 140L180 300M180 140L48 300', 5, GOLD, 'opacity=".6"'),
    rect(20, 288, 180, 20, 8, soft('#8F2A2E')),
    path('M10 36C0 80 0 110 10 150C40 172 180 172 210 150C220 110 220 80 210 36z', soft('#D23B44')),
    oval(110, 36, 100, 28, soft('#FFF0D6')),
    oval(110, 36, 100, 28, 'none', `stroke="${darker(GOLD, 0.1)}" stroke-width="7"`),
    Array.from({ length: 9 }, (_, i) =>
      oval(22 + i * 22, 72 + Math.sin((i / 8) * Math.PI) * 14, 6, 6, round(GOLD)),
    ).join(''),
    put(110, 118, paw(GOLD), 0, 0.9),
  ].join(''),
  { shadow: 'rest', density: 1 },
);
