// A hairdresser's in the evening. Granny has seen a hair colour in a magazine.

import { art, svg } from '../../art/define.ts';

import { eyelids, eyes, head, layer, person, shoulders } from '../../art/people.ts';
import {
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  rect,
  round,
  salon,
  shadowed,
  shining,
  soft,
  words,
} from '../../art/rooms.ts';
import { comb, paintbrush, tray } from '../../art/tools.ts';
import { combed, curls, messy } from './hairdo.art.ts';

const lift = { shadow: 'lift' } as const;
const PEACH = '#FFABA6';
const SILVER = '#DAD3D6';

/** The colours in the tubes, by number. The green is slightly blue: colour-blind players can tell it from the red. */
const DYES = ['#2B2630', '#C02ED0', '#3A3FE8', '#2FC46E', '#F2C91E', '#FFFFFF', '#F0322C'] as const;

const dyeTube = (colour: string) =>
  svg(
    62,
    136,
    rect(16, 0, 30, 26, 7, soft('#FFF8EE')) +
      path('M10 24H52L60 118H2z', soft(colour)) +
      rect(0, 114, 62, 20, 5, soft(darker(colour === '#FFFFFF' ? '#E3DAD2' : colour, 0.16))) +
      rect(9, 52, 44, 34, 8, '#FFF8EE') +
      oval(31, 69, 11, 11, colour, 'stroke="#D9C9B8" stroke-width="2"') +
      gleam(16, 30, 10, 18, 0.5),
    lift,
  );

const blob = (x: number, colour: string) =>
  put(
    x,
    0,
    oval(0, 0, 21, 21, colour, 'stroke="#E0CDB8" stroke-width="3"') + oval(-7, -8, 7, 5, '#fff', 'opacity=".7"'),
  );
const plus = (x: number) => words('+', x, 12, 34);

const whole = (body: string) => ({ ...layer(body, 720, 900, { x: 0, y: -150 }), density: 1.2 });
const granny = (...more: string[]) =>
  whole(shoulders('robe', COLOURS.lilac, 'granny') + head('granny', 'fair') + more.join(''));

/** A mouth, 145 units below the point between the eyes. */
const mouth = (body: string) => layer(body, 140, 100, { x: 0, y: -145 });

export default art({
  room: salon({ light: 'neon', colour: '#B9A2F0' }),
  tray: tray(250, 520, 'rose'),
  /** The colour that granny wants, and how it is mixed. */
  wish: svg(
    250,
    236,
    shining(
      shadowed(rect(0, 0, 250, 236, 20, soft('#FFF8EE')), 'lift') +
        rect(12, 12, 226, 142, 12, down('#BDEBFF', '#FFD9E4')) +
        `<clipPath id="w"><rect x="12" y="12" width="226" height="142" rx="12"/></clipPath><g clip-path="url(#w)">${put(125, 96, person({ age: 'woman', cut: 'bob', hair: PEACH, mood: 'happy', colour: COLOURS.mint }), 0, 0.27)}</g>` +
        put(
          0,
          196,
          blob(40, '#F0322C') +
            plus(72) +
            blob(104, '#F2C91E') +
            plus(136) +
            blob(168, '#FFFFFF') +
            words('=', 200, 12, 32) +
            put(224, 0, oval(0, 0, 17, 17, PEACH, 'stroke="#E0CDB8" stroke-width="3"')),
        ),
    ),
  ),
  face: granny(eyes('open', {}), line('M-130 60q-10 12-4 26M130 60q10 12 4 26', 5, '#D99C69')),
  behind: whole(
    shoulders('robe', COLOURS.lilac, 'granny') +
      rect(-62, 150, 124, 150, 40, soft('#EFC39A')) +
      path('M-190 0C-190-130 190-130 190 0C190 140 100 214 0 214S-190 140-190 0z', soft('#F3C9A2')),
  ),
  smile: mouth(line('M-44 140q44 34 88 0', 8, '#B8483E')),
  laugh: mouth(
    path('M-56 118q56 22 112 0c-2 60-110 60-112 0z', '#B8483E') +
      path('M-34 148q34-16 68 0c-14 18-54 18-68 0z', '#FF8B7A'),
  ),
  lids: layer(eyelids('fair'), 420, 200, { x: 0, y: 0 }),
  乱正: messy('front'),
  乱背: messy('back'),
  顺正: combed('front', SILVER),
  顺背: combed('back', SILVER),
  染正: combed('front', PEACH),
  染背: combed('back', PEACH),
  curls: curls(PEACH),
  shades: layer(
    [-84, 84]
      .map((x) =>
        put(
          x,
          6,
          oval(0, 0, 66, 52, down('#4A3550', '#8F5C8E')) +
            oval(0, 0, 66, 52, 'none', 'stroke="#FFC95E" stroke-width="10"') +
            line('M-36-14q12-20 34-20', 9, '#fff', 'opacity=".6"'),
        ),
      )
      .join('') + line('M-20-4q20-12 40 0', 10, '#FFC95E'),
    340,
    140,
  ),
  cap: {
    ...layer(
      path('M-256 40C-276-150-160-262 0-262S276-150 256 40C170-16-170-16-256 40z', soft('#BDEBFF')) +
        line('M-250 34C-170-20 170-20 250 34', 26, '#8FD3F0') +
        [-160, -60, 60, 160]
          .map((x) => put(x, -120 - (160 - Math.abs(x)) * 0.3, oval(0, 0, 20, 20, '#fff', 'opacity=".6"')))
          .join('') +
        line('M-190-90C-160-170-90-214-30-222', 14, '#fff', 'opacity=".6"'),
      600,
    ),
    density: 1,
  },
  梳子: comb(COLOURS.honey),
  刷子: paintbrush(PEACH, COLOURS.mint),
  笔: paintbrush('#E9DCCB', COLOURS.mint),
  浴帽: svg(
    150,
    104,
    path('M6 90C-4 20 50 2 75 2S154 20 144 90C110 70 40 70 6 90z', soft('#BDEBFF')) +
      line('M8 88C40 70 110 70 142 88', 14, '#8FD3F0') +
      gleam(40, 16, 50, 8, 0.8),
    lift,
  ),
  烘发机: svg(
    580,
    330,
    path('M10 300C-10 110 120 6 290 6S590 110 570 300C480 250 100 250 10 300z', soft(COLOURS.coral)) +
      path(
        'M10 300C100 250 480 250 570 300C560 322 540 326 520 316C420 286 160 286 60 316C40 326 20 322 10 300z',
        soft('#FFF3E4'),
      ) +
      [170, 230, 290, 350, 410]
        .map((x) => rect(x - 11, 150 - (x === 290 ? 10 : 0), 22, 60, 11, '#B4503F', 'opacity=".55"'))
        .join('') +
      oval(290, 76, 34, 34, round('#FFD978')) +
      line('M62 210C70 130 120 76 186 50', 20, '#fff', 'opacity=".5"'),
    { ...lift, density: 1 },
  ),
  /** The stand of the drying hood, behind the chair. */
  stand: svg(
    110,
    820,
    line('M6 20C60 20 80 50 80 100V816', 30, '#8A93A6') + line('M10 14C62 14 74 50 74 100V816', 7, '#D5DBE6'),
    { density: 1 },
  ),
  滴: svg(30, 40, path('M15 2C24 16 28 22 28 27A13 12 0 0 1 2 27C2 22 6 16 15 2z', '#fff')),
  bowl: svg(
    190,
    120,
    path('M6 44H184C180 96 140 116 95 116S10 96 6 44z', soft('#FFF8EE')) + oval(95, 44, 90, 26, '#E9DCCB'),
    lift,
  ),
  dye: svg(150, 40, oval(75, 20, 74, 18, '#fff')),
  热: svg(
    60,
    90,
    line('M20 86q-18-20 0-42t0-42M44 80q-16-18 0-36t0-34', 8, glow('#FFB36B', '#FF8B5C'), 'opacity=".7"'),
  ),
  ...(Object.fromEntries(DYES.map((colour, i) => [`管${i + 1}`, dyeTube(colour)] as const)) as Record<
    `管${1 | 2 | 3 | 4 | 5 | 6 | 7}`,
    ReturnType<typeof dyeTube>
  >),
});
