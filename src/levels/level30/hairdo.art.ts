// Granny's hair from the front and from behind, drawn around the point between her eyes: tangled, combed, and dyed.

import { layer } from '../../art/people.ts';
import { cut, darker, lighter, line, path, put, scatter, soft } from '../../art/rooms.ts';

const SIZE = 600;

/** The hair around the face, down to the shoulders. */
const FRONT =
  'M-152-30C-130-92-60-118 0-110C60-118 130-92 152-30C166 30 160 120 148 196C176 246 250 232 262 160C276 60 272-70 216-156C150-246-150-246-216-156C-272-70-276 60-262 160C-250 232-176 246-148 196C-160 120-166 30-152-30z';
/** The hair from behind, where it covers the whole head. */
const BACK =
  'M0-226C150-226 240-140 256-20C268 70 272 130 258 176C232 240 150 262 0 262S-232 240-258 176C-272 130-268 70-256-20C-240-140-150-226 0-226z';

const OUTLINES = { front: FRONT, back: BACK };
export type Side = keyof typeof OUTLINES;

const hair = (body: string) => ({ ...layer(body, SIZE), cover: true, density: 0.75 });

const strands = (colour: string, wild: number) =>
  scatter(70, 520, 470, (x, y, i) =>
    put(
      x - 260,
      y - 220,
      line(`M0-44q${14 + (i % 5) * wild} 30 0 60t${(i % 3) * wild} 40`, 4, colour, 'opacity=".42"'),
      ((i * 47) % 60) * wild * 0.12 - wild * 3,
    ),
  );

const filled = (side: Side, colour: string, inside: string) =>
  path(OUTLINES[side], soft(colour)) + cut(OUTLINES[side], inside);

const TANGLES: [number, number, number][] = [
  [-232, -110, -70],
  [-170, -186, -36],
  [-90, -214, -14],
  [0, -222, 6],
  [96, -210, 20],
  [176, -180, 44],
  [236, -104, 74],
  [258, -10, 90],
  [262, 90, 100],
  [-256, -4, -90],
  [-262, 96, -104],
  [-220, 196, -140],
  [222, 194, 140],
];

export const messy = (side: Side) =>
  hair(
    TANGLES.map(([x, y, turn], i) =>
      put(
        x * 0.93,
        y * 0.89,
        path(
          'M-22 16C-26-16-8-30-12-52C6-42 8-26 10-22C14-34 26-40 32-50C32-26 30 0 18 18z',
          i % 2 ? '#A79C96' : '#B8ADA6',
        ),
        turn,
        0.72,
      ),
    ).join('') +
      filled(side, '#B3A8A1', strands('#7C716B', 5)) +
      line('M-120-150c30-24 60 10 90-14s50 10 70-6M-200 20c20 20 0 40 22 60', 8, '#7C716B', 'opacity=".5"'),
  );

const waves = (colour: string) =>
  [-224, -190, 190, 224]
    .map((x) => line(`M${x * 0.86}-120C${x} -40 ${x * 1.04} 60 ${x} 190`, 7, darker(colour, 0.2), 'opacity=".4"'))
    .join('') +
  line('M-150-150C-90-196 90-196 150-150M-120-126C-70-160 70-160 120-126', 7, darker(colour, 0.2), 'opacity=".35"') +
  line('M-196-110C-170-160-120-190-70-200', 14, lighter(colour, 0.7), 'opacity=".6"');

const behind = (colour: string) =>
  [-190, -120, -50, 20, 90, 160]
    .map((x) =>
      line(`M${x * 0.5}-200C${x * 1.1}-90 ${x * 1.2} 60 ${x * 1.05} 250`, 8, darker(colour, 0.2), 'opacity=".35"'),
    )
    .join('') + line('M-150-130C-110-176-40-196 20-196', 16, lighter(colour, 0.7), 'opacity=".6"');

export const combed = (side: Side, colour: string) =>
  hair(filled(side, colour, side === 'front' ? waves(colour) : behind(colour)));

/** Big curls, fresh from under the drying hood. */
export const curls = (colour: string) => {
  const rows: [number, number, number][] = [
    [-200, -80, 62],
    [-170, -160, 62],
    [-96, -214, 66],
    [0, -232, 70],
    [96, -214, 66],
    [170, -160, 62],
    [200, -80, 62],
    [-226, 6, 58],
    [226, 6, 58],
    [-232, 96, 56],
    [232, 96, 56],
    [-206, 178, 56],
    [206, 178, 56],
    [-110, -136, 52],
    [-36, -152, 54],
    [44, -150, 54],
    [116, -130, 50],
  ];
  return {
    ...layer(
      rows
        .map(([x, y, r]) =>
          put(
            x,
            y,
            `<circle r="${r}" fill="${colour}"/><circle r="${r}" cx="-4" cy="-6" fill="${lighter(colour, 0.22)}" opacity=".7"/>${line(`M${-r * 0.5} ${r * 0.1}a${r * 0.5} ${r * 0.5} 0 1 1 ${r * 0.6} ${r * 0.4}`, 8, darker(colour, 0.24), 'opacity=".45"')}${line(`M${-r * 0.6}-${r * 0.3}q${r * 0.2}-${r * 0.34} ${r * 0.5}-${r * 0.4}`, 7, '#fff', 'opacity=".6"')}`,
          ),
        )
        .join(''),
      640,
    ),
    density: 1,
  };
};
