// The layers of dirt on the bear rug, one on top of the other. No layer covers the whole rug: one paw has stayed clean,
// and each wash uncovers more of the bear.

import { type Art, iconBody, svg } from '../../art/define.ts';
import { daisy, leaf, pawPrints, snail, stone, straw } from '../../art/finds.ts';
import { blob, cut, type Dirt, dirt, inside, line, oval, put, rect } from '../../art/rooms.ts';
import { OUTLINE, SIZE } from './rugs.art.ts';

type Corners = [x: number, y: number][];

/** Dirt between these corners, with more pictures on top that tell how it got there. */
const stain = (kind: Dirt, corners: Corners, colour: string | undefined, ...story: string[]): Art =>
  svg(
    ...SIZE,
    cut(
      OUTLINE,
      inside(dirt(kind, ...SIZE, { outline: blob(corners), colour }), SIZE[0] / 2, SIZE[1] / 2) + story.join(''),
    ),
    { cover: true, density: 0.8 },
  );

const ring = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.96, 'none', 'stroke="#8A5A2E" stroke-width="11" opacity=".55"') +
  oval(x, y, r - 9, r * 0.96 - 9, '#C08A4E', 'opacity=".25"');

const teaBag = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    line('M0-28C-10-70 40-70 46-110', 4, '#FFF8EC') +
      rect(30, -140, 34, 34, 5, '#FF8474') +
      rect(-30, -32, 60, 68, 9, '#F4E3C4') +
      rect(-22, -6, 44, 34, 7, '#A9763F'),
    turn,
  );

/** A ball of dust with eyes. */
const fluff = (x: number, y: number, size: number) =>
  put(
    x,
    y,
    [0, 51, 103, 154, 206, 257, 309].map((turn) => put(0, 0, oval(0, -17, 15, 15, '#A99B8E'), turn)).join('') +
      oval(0, 0, 22, 21, '#BCAFA2') +
      oval(-8, -3, 5, 6, '#fff') +
      oval(8, -3, 5, 6, '#fff') +
      oval(-7, -2, 2.6, 3.4, '#4A3326') +
      oval(9, -2, 2.6, 3.4, '#4A3326'),
    0,
    size,
  );

export const STAINS = {
  泥: stain(
    'mud',
    [
      [360, -30],
      [372, 60],
      [352, 140],
      [390, 226],
      [470, 262],
      [520, 350],
      [620, 380],
      [760, 420],
      [740, 640],
      [360, 660],
      [-40, 640],
      [-40, 120],
      [150, -40],
    ],
    undefined,
    pawPrints(90, 250, -24, 8, '#4F2F1C', 0.6, 0.85),
    stone(300, 320, 26),
    stone(196, 470, 22),
    stone(470, 500, 28),
    stone(262, 96, 15),
    leaf(240, 400, 28, '#E9A23B'),
    leaf(560, 470, -40, '#D96B4A'),
    leaf(232, 62, 64, '#8CCB6A', 0.8),
    straw(360, 530, 12),
    straw(120, 520, -50),
    straw(420, 420, 70),
    daisy(126, 210, 1.3),
    daisy(330, 470, 1.1),
    snail(388, 352, 14, 1.25, 'M-36 14C-80 24-100 6-150 24S-230 10-250 40'),
  ),
  果酱: stain(
    'grease',
    [
      [230, 250],
      [330, 236],
      [420, 280],
      [500, 260],
      [530, 350],
      [500, 440],
      [430, 470],
      [410, 540],
      [360, 500],
      [290, 530],
      [240, 450],
      [170, 440],
      [150, 360],
      [60, 330],
      [0, 260],
      [50, 170],
      [170, 190],
    ],
    '#E0503F',
    iconBody('strawberry', 300, 350, 88, 24),
    iconBody('strawberry', 430, 400, 70, -40),
    iconBody('honeybee', 110, 250, 78, 12),
    iconBody('ant', 214, 330, 44, 60),
    iconBody('ant', 250, 410, 44, 20),
    iconBody('ant', 350, 450, 44, -20),
  ),
  茶渍: stain(
    'rust',
    [
      [300, 290],
      [410, 270],
      [500, 330],
      [540, 410],
      [640, 420],
      [690, 500],
      [620, 590],
      [510, 560],
      [450, 470],
      [340, 500],
      [230, 450],
      [220, 350],
    ],
    '#B98046',
    ring(330, 370, 62),
    ring(404, 398, 62),
    ring(560, 490, 58),
    teaBag(470, 430, -28),
    iconBody('cookie', 290, 420, 66, 20),
  ),
  灰: stain(
    'dust',
    [
      [300, -30],
      [440, -40],
      [520, 60],
      [480, 190],
      [540, 330],
      [760, 400],
      [740, 640],
      [360, 680],
      [-40, 640],
      [-40, 100],
      [150, -40],
    ],
    undefined,
    pawPrints(150, 480, 18, 7, '#FFFFFF', 0.75, 0.85),
    fluff(260, 300, 1.5),
    fluff(430, 330, 1.1),
    fluff(590, 520, 1.2),
    fluff(130, 240, 1),
  ),
};
