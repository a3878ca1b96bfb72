// Our cat before, during and after the bath. The cat and its layers are drawn in the same square of 420 units, so that
// they match. `SIZE` enlarges them all.

import { arm, body, COATS, earLeft, earRight, head, NOSE } from '../../art/animals/cat.ts';
import { type AnimalMood, cat, eyesFor, mouthFor } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import { daisy, leaf } from '../../art/finds.ts';
import {
  ball,
  COLOURS,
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
  scatter,
  soft,
} from '../../art/rooms.ts';
import { EAR, SIZE } from './places.ts';

type Look = Parameters<typeof svg>[3];

/** Returns a function that draws the part of the cat around this point. */
const around = (x: number, y: number) => (width: number, height: number, drawn: string, look?: Look) =>
  svg(width, height, put(width / 2, height / 2, put(-x, -y, drawn), 0, SIZE), { density: 1, ...look });

/** Draws the cat in the tub, where only its head and shoulders are visible. */
const inTub = around(210, 180);
/** Draws the whole cat on the mat. */
const onMat = around(210, 215);

const faceless = cat({ without: ['eyes', 'mouth'] });
const pressedOn = (matrix: string, drawn: string) =>
  `<filter id="tone${matrix.length}"><feColorMatrix values="${matrix}"/></filter><g filter="url(#tone${matrix.length})">${drawn}</g>`;

export const dry = inTub(460, 410, faceless);

/** The wet cat: darker, with flat fur. */
export const wet = inTub(
  460,
  410,
  pressedOn('.74 .04 0 0 0  .04 .66 .02 0 0  .04 .1 .44 0 .02  0 0 0 1 0', faceless) +
    line('M150 76q8 26 2 44M186 66q2 24-4 40M234 66q-2 24 4 40M270 76q-8 26-2 44', 5, '#8F4F24', 'opacity=".5"') +
    line('M104 130q-2 40 8 66M316 130q2 40-8 66', 5, '#FFE0B8', 'opacity=".6"'),
  { cover: true },
);

const MUD = '.2 .2 .08 0 .24  .16 .17 .07 0 .15  .12 .12 .06 0 .09  0 0 0 1 0';

/** Mud, with two leaves and a daisy from a flower bed. */
export const muddy = inTub(
  460,
  410,
  `<mask id="face">${rect(0, 0, 420, 420, 0, '#fff')}${oval(210, 190, 96, 56, '#000')}</mask><g mask="url(#face)">${pressedOn(MUD, faceless)}</g>${leaf(
    146,
    84,
    34,
    '#E9A23B',
    0.6,
  )}${leaf(330, 232, -40, '#7CC98A', 0.5)}${daisy(104, 226, 0.7)}${scatter(18, 200, 230, (x, y, i) => {
    const [at, top] = [110 + x, 90 + y];
    const isOnFace = Math.abs(at - 210) < 100 && Math.abs(top - 190) < 58;
    return isOnFace
      ? ''
      : oval(at, top, 6 + (i % 4) * 2, 5 + (i % 3) * 2, i % 2 ? '#5F4028' : '#8A6345', 'opacity=".6"');
  })}`,
  { cover: true },
);

/** The legs, which disappear in the tub. They are visible only while the cat falls into it. */
export const muddyLegs = around(210, 372)(460, 134, pressedOn(MUD, body() + arm(170) + arm(250)));

const tuft = (x: number, y: number, turn: number, size: number) =>
  put(
    x,
    y,
    path(
      'M-26 12C-30-12-12-20-14-34C0-26 0-14 4-12C6-24 18-28 24-38C28-20 34-2 24 14C10 24-14 24-26 12z',
      soft('#E08A3C'),
    ) + line('M-12 8q4-12 0-22M4 10q2-14 8-24', 3, '#A85A20', 'opacity=".6"'),
    turn,
    size,
  );

/** Tangled fur all around the face. */
export const tangles = inTub(
  460,
  410,
  [
    [98, 176, -70],
    [98, 134, -46],
    [122, 98, -30],
    [160, 74, -14],
    [206, 66, 0],
    [254, 72, 14],
    [296, 96, 30],
    [320, 134, 46],
    [322, 178, 70],
    [126, 234, -110],
    [294, 234, 110],
  ]
    .map(([x, y, turn], i) => tuft(x!, y!, turn!, 0.9 + (i % 3) * 0.12))
    .join(''),
  { cover: true },
);

const bubble = (x: number, y: number, r: number) =>
  oval(Math.round(x), Math.round(y), r, r, ball('#FFFFFF', '#F5FAFD', '#BFDDEC')) +
  oval(Math.round(x - r * 0.34), Math.round(y - r * 0.38), r * 0.24, r * 0.17, '#fff');

/** Foam around the face, with a crest and a beard. */
export const lather = inTub(
  560,
  500,
  [
    ...Array.from({ length: 46 }, (_, i) => {
      const angle = i * 2.39996;
      const far = 0.66 + 0.34 * ((i * 0.618) % 1);
      const [x, y] = [210 + Math.cos(angle) * 142 * far, 200 + Math.sin(angle) * 136 * far];
      return Math.abs(x - 210) < 92 && Math.abs(y - 190) < 54 ? '' : bubble(x, y, 26 + ((i * 7) % 5) * 4);
    }),
    // The crest is on top, the beard below.
    ...[-52, -26, 0, 26, 52].map((x, i) => bubble(210 + x, 76 - [0, 8, 12, 8, 0][i]!, 28)),
    bubble(210, 50, 17),
    ...[-44, 0, 44].map((x) => bubble(210 + x, 268 + (x ? 0 : 12), 32)),
    bubble(210, 312, 24),
  ].join(''),
  { cover: true },
);

const mood = (eyes: string, mouth: string) => inTub(300, 190, eyes + mouth + NOSE);
export const face = (name: AnimalMood) => mood(eyesFor(name), mouthFor(name));

/** A swirl of soap or conditioner on the head. */
export const dollop = (colour: string) =>
  svg(
    120,
    90,
    path(
      'M8 66C0 44 24 34 34 36C30 18 52 18 56 22C54 8 70 2 74 2C70 14 86 16 84 32C104 32 122 50 110 68C96 88 24 90 8 66z',
      soft(colour),
    ) + line('M28 56q28 14 62 0M44 36q16 8 32 0', 5, lighter(colour, 0.6)),
  );

// ---- out of the tub

const { fur, paws, stripe } = COATS.ginger;
const narrow = (x: number, size: number, body: string) =>
  `<g transform="translate(${x} 0) scale(${size} 1) translate(${-x} 0)">${body}</g>`;

/** The middle of an ear's picture is the point around which the ear turns. */
const earAt = (x: number) => around(x, EAR.y);
export const leftEar = earAt(EAR.left)(190, 230, earLeft());
export const rightEar = earAt(EAR.right)(190, 230, earRight());

/** The thin cat that was hidden under all that fur. */
const thin = [
  oval(212, 394, 80, 10, '#6B3F2A', 'opacity=".2"'),
  line('M236 372C280 392 330 384 338 330C340 316 352 312 356 322', 10, fur[1]),
  path('M186 236C184 290 168 350 172 384H248C252 350 236 290 234 236z', down(fur[0], fur[1])),
  path('M196 262h28v60c0 20-28 20-28 0z', '#FFE9CE'),
  line('M180 300l14 4M178 326l15 3M240 300l-14 4M242 326l-15 3', 6, stripe),
  [190, 230].map((x) => line(`M${x} 290V376`, 17, fur[1]) + oval(x, 383, 17, 10, paws[0])).join(''),
  narrow(210, 0.9, head()),
].join('');
export const skinny = onMat(420, 600, thin);

const hangingEars =
  put(EAR.left, EAR.y, put(-EAR.left, -EAR.y, earLeft()), EAR.hang) +
  put(EAR.right, EAR.y, put(-EAR.right, -EAR.y, earRight()), -EAR.hang);

const DRIPS: [number, number][] = [
  [120, 232],
  [150, 258],
  [212, 266],
  [266, 256],
  [302, 228],
  [182, 330],
  [242, 346],
  [90, 190],
  [330, 196],
  [160, 90],
  [256, 84],
];
const drop =
  path('M0-17C9-5 13 1 13 8A13 13 0 0 1-13 8C-13 1-9-5 0-17z', down('#E2F8FF', '#7CCBEA')) + oval(-4, 6, 3, 4, '#fff');

/** The thin cat again, dripping wet. */
export const dripping = onMat(
  420,
  600,
  pressedOn('.74 .04 0 0 0  .04 .66 .02 0 0  .04 .1 .44 0 .02  0 0 0 1 0', hangingEars + thin) +
    DRIPS.map(([x, y], i) => put(x, y, drop, 0, 0.8 + (i % 3) * 0.25)).join(''),
  { cover: true },
);

/** Returns an outline of fur that stands on end. */
function tips(x: number, y: number, rx: number, ry: number, count: number, depth: number) {
  const spot = (i: number, size: number) => {
    const angle = ((i / count) * 2 - 0.5) * Math.PI;
    return `${Math.round(x + Math.cos(angle) * rx * size)} ${Math.round(y + Math.sin(angle) * ry * size)}`;
  };
  return `M${spot(0, 1)}${Array.from({ length: count }, (_, i) => `Q${spot(i + 0.22, 1 - depth * 0.3)} ${spot(i + 0.5, 1 - depth)}Q${spot(i + 0.7, 1 - depth * 0.7)} ${spot(i + 1, 1)}`).join('')}z`;
}

const strand = (x: number, y: number, turn: number, colour: string) =>
  put(x, y, line('M-7 10Q-9-4 2-16M6 12Q6-2 13-10', 5, colour, 'opacity=".5"'), turn);

const BLOWN = down('#FFD08F', '#F59A45');

/** Single hairs that point outwards from the middle of an oval. The face has none. */
const hairs = (count: number, y: number, rx: number, ry: number) =>
  scatter(count, rx * 2, ry * 2, (across, along, i) => {
    const [dx, dy] = [across - rx, along - ry];
    const isOnFace = Math.hypot(dx / 100, (y + dy - 190) / 72) < 1;
    if (isOnFace || Math.hypot(dx / rx, dy / ry) > 0.96) return '';
    const turn = (Math.atan2(-dy, dx) * 180) / Math.PI - 90;
    return strand(210 + dx, y + dy, turn, i % 3 ? lighter(fur[0], 0.3) : stripe);
  });

const cheeks =
  oval(210, 214, 92, 52, glow('#FFF6E4', '#FFE7C4AA', '#FFE7C400')) +
  oval(122, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00')) +
  oval(298, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00')) +
  line('M116 222l-60 6M118 236l-56 18M304 222l60 6M302 236l56 18', 4, '#fff', 'opacity=".95"');

/** Fur that stands on end in the warm air, slightly wider than the thin cat. */
export const warm = onMat(
  420,
  600,
  path(tips(210, 316, 56, 68, 22, 0.13), BLOWN) +
    oval(210, 312, 34, 46, glow('#FFFDF6', '#FFF3DCDD', '#FFE9CC00')) +
    [190, 230].map((x) => oval(x, 383, 18, 10, paws[0])).join('') +
    path(tips(210, 166, 132, 112, 42, 0.09), BLOWN) +
    hairs(70, 166, 112, 94) +
    cheeks,
  { cover: true },
);

/** The dry cat: a huge ball of fur. */
export const fluffy = onMat(
  700,
  620,
  oval(212, 398, 170, 14, '#6B3F2A', 'opacity=".2"') +
    path(tips(398, 316, 50, 72, 15, 0.2), down(fur[0], fur[1])) +
    path(tips(418, 246, 36, 38, 13, 0.22), paws[0]) +
    path('M100 84C92 40 98 14 112 14C132 20 160 48 170 68z', down(...fur)) +
    path('M112 74C106 50 108 36 114 34C126 38 140 52 148 64z', '#FF9C8A') +
    path('M320 84C328 40 322 14 308 14C288 20 260 48 250 68z', down(...fur)) +
    path('M308 74C314 50 312 36 306 34C294 38 280 52 272 64z', '#FF9C8A') +
    path(tips(210, 222, 198, 180, 52, 0.085), BLOWN) +
    hairs(110, 222, 176, 158) +
    oval(210, 316, 100, 74, glow('#FFFDF6', '#FFF3DCDD', '#FFE9CC00')) +
    cheeks +
    [156, 264]
      .map((x) => oval(x, 392, 30, 14, paws[0]) + line(`M${x - 8} 388v8M${x + 8} 388v8`, 3.5, paws[1]))
      .join(''),
);

// ---- clothes for the evening

const sleeve = (side: 1 | -1) =>
  `<g transform="translate(210 0) scale(${side} 1)">${[
    oval(190, 316, 22, 19, paws[0]),
    line('M184 308q10 2 20-4M186 320q10 2 20-2', 3, paws[1]),
    path('M84 268C122 270 152 284 184 300L172 368C140 366 112 362 88 344z', down('#6FA8E8', '#3F6FB5')),
    path('M176 297L190 303L178 368L164 367z', '#FFFFFF'),
  ].join('')}</g>`;

/** A bathrobe. It is too small, because it was made to measure when the cat was wet. */
export const coat = onMat(
  640,
  330,
  put(
    0,
    -94,
    sleeve(-1) +
      sleeve(1) +
      path(
        'M112 270C140 262 176 260 210 260S280 262 308 270C322 300 336 344 338 380C300 392 250 396 210 396S120 392 82 380C84 344 98 300 112 270z',
        down('#78B0EE', '#3F6FB5'),
      ) +
      scatter(14, 220, 100, (x, y, i) =>
        put(102 + x, 280 + y, paw(i % 2 ? '#FFFFFF' : '#BFDBF7', 'opacity=".75"'), i * 40, 0.34),
      ) +
      path('M164 259L210 326L256 259L280 262L222 346V396H198V346L140 262z', down('#FFFFFF', '#E3ECF6')) +
      path('M92 322C150 334 270 334 328 322L334 350C270 364 150 364 86 350z', down('#FF8B7A', '#E0584C')) +
      put(210, 345, rect(-24, -20, 48, 40, 10, soft('#E0584C')) + put(0, 0, paw('#FFF3DF'), 0, 0.55)),
  ),
);

/** A twisted towel around the head, knotted at the side. */
export const band = svg(
  330,
  96,
  path('M8 60C70 8 250 8 316 52L310 82C240 44 90 44 18 88z', down('#FFFFFF', '#DDE8F2')) +
    [56, 96, 136, 176, 216, 256]
      .map((x, i) => line(`M${x} ${[44, 32, 26, 26, 30, 38][i]}l18 ${[26, 24, 24, 24, 26, 28][i]}`, 7, COLOURS.coral))
      .join('') +
    put(
      296,
      54,
      path('M0 0C10-34 34-40 30-20C44-26 44-4 22 4C34 20 16 34 6 12z', down('#FFFFFF', '#D3E0EC')) +
        oval(6, 2, 12, 12, soft(darker('#FFFFFF', 0.1))),
    ) +
    gleam(90, 24, 90, 5, 0.6),
  { shadow: 'lift' },
);
