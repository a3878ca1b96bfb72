// Cars, seen from above. Their noses point to the top of the picture. The sign on a roof is also painted on the bay of
// that car.

import { type Art, iconBody, svg } from '../../art/define.ts';
import {
  across,
  COLOURS,
  darker,
  down,
  fivePoints,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  soft,
  words,
} from '../../art/rooms.ts';
import { CAR, type CarName, DRAWN } from './places.ts';

const { width, height } = CAR;

/** Draws the sign of each car in a given colour. A sign measures about 40 units, and its middle is the origin. */
export const SIGNS: Record<CarName, (colour: string) => string> = {
  mycar: (colour) => heart(colour),
  car1: (colour) =>
    [0, 1, 2, 3, 4, 5].map((i) => rect(-24 + i * 8, i % 2 ? 0 : -8, 8, 8, 0, colour)).join('') +
    rect(-24, -12, 48, 3, 0, colour) +
    rect(-24, 9, 48, 3, 0, colour),
  car2: (colour) => fivePoints(colour),
  car3: (colour) => rect(-19, -6, 38, 12, 3, colour) + rect(-6, -19, 12, 38, 3, colour),
  car4: (colour) => path('M-12 0H12L0 24z', colour) + oval(0, -6, 14, 12, colour),
  car5: (colour) =>
    [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -12, 7, 9, colour), turn)).join('') +
    oval(0, 0, 5, 5, colour),
  car6: (colour) => words('7', 0, 15, 44, colour),
  car7: (colour) => path('M6-22L-14 4H-2L-6 22 14-4H2z', colour),
  car8: (colour) => paw(colour),
};

/** Turns a sign, so that it is upright when its car stands in the bay. */
const upright = (name: CarName, body: string) => put(0, 0, body, name === 'car8' ? -90 : 90);

const car = (name: CarName, ...body: string[]) =>
  svg(width * DRAWN[name], height * DRAWN[name], put(0, 0, body.join(''), 0, DRAWN[name]));

/** The shadow is soft on all sides, because cars turn and the sun does not. */
const shade = (x: number, y: number, w: number, h: number, radius: number) =>
  [0, 2, 4, 6]
    .map((less) => rect(x + less, y + less, w - less * 2, h - less * 2, radius, '#2E2A4A', 'opacity=".075"'))
    .join('');

const tyre = (x: number, y: number) => rect(x, y, 11, 30, 5, across('#5A5366', '#39333F'));

const BODY = 'M44 8C62 8 74 13 76 28L78 62V144C78 160 70 168 44 168S10 160 10 144V62L12 28C14 13 26 8 44 8z';
const GLASS = down('#55749C', '#9CC8E8');

const lights = [
  oval(21, 17, 7, 5, '#FFF7CE'),
  oval(67, 17, 7, 5, '#FFF7CE'),
  rect(13, 160, 17, 5, 2.5, '#FF5A48'),
  rect(58, 160, 17, 5, 2.5, '#FF5A48'),
].join('');

const mirrors = (colour: string) => oval(8, 66, 6, 4, darker(colour, 0.2)) + oval(80, 66, 6, 4, darker(colour, 0.2));

const windows = [
  path('M17 64C28 52 60 52 71 64L65 86H23z', GLASS),
  path('M26 62l14-3-10 26h-8z', '#fff', 'opacity=".45"'),
  path('M23 134H65L69 148C58 154 30 154 19 148z', GLASS),
].join('');

interface Look {
  colour: string;
  roof?: string;
  /** SVG that is drawn over the car, but under the sign. */
  more?: string;
  sign?: string;
}

const painted = (name: CarName, { colour, roof = lighter(colour, 0.24), more = '', sign = '#FFFFFF' }: Look) =>
  car(
    name,
    ...[
      shade(0, 2, 88, 174, 26),
      tyre(5, 30),
      tyre(72, 30),
      tyre(5, 122),
      tyre(72, 122),
      mirrors(colour),
      path(BODY, across(lighter(colour, 0.34), colour, darker(colour, 0.16))),
      line('M22 50C34 43 54 43 66 50', 2.5, darker(colour, 0.4), 'opacity=".4"'),
      gleam(26, 20, 22, 5, 0.5),
      lights,
      windows,
      rect(20, 84, 48, 52, 11, soft(roof)),
      gleam(25, 88, 30, 5, 0.5),
      more,
      put(44, 111, upright(name, SIGNS[name](sign)), 0, 0.82),
    ].join(''),
  );

/** A van with a long body. */
const van = (name: CarName, colour: string, box: string, sign: string, more = '') =>
  car(
    name,
    ...[
      shade(0, 2, 88, 174, 20),
      tyre(5, 28),
      tyre(72, 28),
      tyre(5, 126),
      tyre(72, 126),
      mirrors(colour),
      path(
        'M20 8H68C75 10 78 18 78 28V70H10V28C10 18 13 10 20 8z',
        across(lighter(colour, 0.34), colour, darker(colour, 0.14)),
      ),
      path('M17 40C30 28 58 28 71 40L67 56H21z', GLASS),
      path('M27 38l12-4-9 22h-7z', '#fff', 'opacity=".45"'),
      oval(21, 14, 7, 4, '#FFF7CE'),
      oval(67, 14, 7, 4, '#FFF7CE'),
      rect(9, 58, 70, 110, 12, across(lighter(box, 0.5), box, darker(box, 0.12))),
      rect(16, 65, 56, 96, 8, 'none', `stroke="${darker(box, 0.3)}" stroke-width="2.5" opacity=".35"`),
      gleam(20, 63, 40, 5, 0.6),
      rect(13, 162, 15, 5, 2.5, '#FF5A48'),
      rect(60, 162, 15, 5, 2.5, '#FF5A48'),
      more,
      put(44, 114, upright(name, SIGNS[name](sign))),
    ].join(''),
  );

const pickup = car(
  'car5',
  ...[
    shade(0, 2, 88, 174, 20),
    tyre(5, 28),
    tyre(72, 28),
    tyre(5, 126),
    tyre(72, 126),
    mirrors('#5FBF7A'),
    path(
      'M44 8C62 8 74 12 76 26L78 60V158C78 165 74 168 68 168H20C14 168 10 165 10 158V60L12 26C14 12 26 8 44 8z',
      across('#A9E3B4', '#5FBF7A', '#479A63'),
    ),
    path('M17 52C28 40 60 40 71 52L66 70H22z', GLASS),
    rect(21, 68, 46, 24, 8, soft('#8AD79C')),
    put(44, 80, upright('car5', SIGNS.car5('#FFFFFF')), 0, 0.55),
    lights,
    rect(16, 96, 56, 66, 8, '#7A4526'),
    rect(16, 96, 56, 10, 5, '#4A2A18', 'opacity=".4"'),
    iconBody('tulip', 31, 118, 34, 20),
    iconBody('sunflower', 56, 116, 32, -14),
    iconBody('hibiscus', 32, 144, 30),
    iconBody('tulip', 57, 145, 34, -24),
  ].join(''),
);

/** A cardboard box on wheels, with a grey cat in it. */
const box = car(
  'car8',
  ...[
    shade(0, 2, 88, 174, 12),
    ...[28, 122].flatMap((y) => [3, 69].map((x) => rect(x, y, 16, 30, 7, soft(COLOURS.coral)))),
    rect(10, 12, 68, 156, 6, across('#EBC08C', '#D9A468', '#BE8748')),
    rect(18, 22, 52, 136, 5, down('#8A5A34', '#A9713F')),
    path('M10 12H78L70 22H18zM10 168H78L70 158H18z', '#F3D2A4', 'opacity=".8"'),
    rect(18, 22, 52, 14, 3, '#4A2A18', 'opacity=".3"'),
    oval(23, 9, 8, 6, '#FFF7CE'),
    oval(65, 9, 8, 6, '#FFF7CE'),
    // The grey cat: its striped back, its tail, and two ears.
    oval(44, 104, 25, 46, across('#C3CCD8', '#A9B5C4', '#94A1B3')),
    [86, 102, 118].map((y) => line(`M34 ${y}q10 6 20 0`, 5, '#77859A')).join(''),
    line('M52 144c12 6 16-4 10-14', 10, '#94A1B3'),
    path('M24 60l-2-22 16 10zM64 60l2-22-16 10z', '#94A1B3'),
    path('M27 54l-1-10 8 5zM61 54l1-10-8 5z', '#FF9C8A'),
    oval(44, 62, 25, 22, round('#B7C2D0')),
    line('M38 46v8M44 44v9M50 46v8', 4, '#77859A'),
  ].join(''),
);

/** The player's car has no roof. Its wheels and its driver are separate pictures. */
const open = svg(
  width,
  height,
  [
    mirrors('#FF6B5C'),
    path(BODY, across('#FFB3A5', '#FF6B5C', '#DB4A3C')),
    line('M22 50C34 43 54 43 66 50', 2.5, '#A92F24', 'opacity=".4"'),
    gleam(26, 20, 22, 5, 0.6),
    lights,
    path('M17 66C28 54 60 54 71 66L67 78H21z', GLASS),
    path('M26 64l14-3-6 16h-9z', '#fff', 'opacity=".5"'),
    rect(19, 78, 50, 66, 12, down('#7A3A34', '#9C4F43')),
    rect(23, 108, 42, 32, 10, soft('#FFE3BF')),
    line('M44 110v28', 2.5, '#D9A982'),
    oval(44, 88, 13, 5, 'none', 'stroke="#4A2A18" stroke-width="4"'),
    put(44, 155, upright('mycar', SIGNS.mycar('#FFFFFF')), 0, 0.42),
  ].join(''),
);

/** The driver: our cat, seen from above. */
const driver = svg(
  52,
  52,
  [
    path('M8 24L6 4 22 12zM44 24L46 4 30 12z', down('#FFC47D', '#F59A45')),
    path('M11 18l-1-8 7 4zM41 18l1-8-7 4z', '#FF8B7A'),
    oval(26, 8, 7, 5, '#FFF3DF'),
    oval(26, 27, 21, 20, round('#F9AE60')),
    line('M18 14v9M26 12v10M34 14v9', 4.5, '#E5822F'),
    line('M7 32l6 1M45 32l-6 1', 3.5, '#E5822F'),
    oval(20, 22, 8, 4, '#fff', 'opacity=".3"'),
  ].join(''),
);

export const cars = {
  mycar: open,
  under: svg(width, height, shade(0, 2, 88, 174, 26) + tyre(5, 122) + tyre(72, 122)),
  tyre: svg(13, 34, rect(0, 0, 13, 34, 6, across('#5A5366', '#39333F')) + line('M3 8h7M3 17h7M3 26h7', 2, '#7B7388')),
  driver,
  car1: painted('car1', { colour: '#FFC83D', sign: '#4A2A18', more: rect(24, 90, 40, 42, 8, '#FFFDF6') }),
  car2: painted('car2', {
    colour: '#F4F6FA',
    roof: '#5F8FE0',
    more: rect(18, 78, 26, 9, 4, '#FF5A48') + rect(44, 78, 26, 9, 4, '#4E8FE8') + gleam(22, 79, 44, 3, 0.7),
  }),
  car3: van(
    'car3',
    '#FFFFFF',
    '#FFF8F2',
    '#F4523F',
    rect(26, 58, 14, 8, 4, '#4E8FE8') + rect(48, 58, 14, 8, 4, '#4E8FE8'),
  ),
  car4: van('car4', '#FFB3C4', '#FFD6DF', '#FF7F97'),
  car5: pickup,
  car6: painted('car6', {
    colour: '#9A78DB',
    more:
      rect(34, 10, 6, 44, 0, '#FFFFFF', 'opacity=".9"') +
      rect(48, 10, 6, 44, 0, '#FFFFFF', 'opacity=".9"') +
      rect(8, 154, 72, 11, 5, down('#7A58BE', '#5E3FA0')),
  }),
  car7: painted('car7', { colour: '#4CC7B4' }),
  car8: box,
} satisfies Record<string, Art>;

/** The colour of each bay. */
export const PAINT: Record<CarName, string> = {
  mycar: '#FF7F6E',
  car1: '#FFC83D',
  car2: '#6FA0F0',
  car3: '#FFFFFF',
  car4: '#FFB3C4',
  car5: '#6BCB86',
  car6: '#A988E6',
  car7: '#55D0BD',
  car8: '#E3AE72',
};
