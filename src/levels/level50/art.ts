// A stall at night: one crayfish is in the sink, and table seven has ordered ten of them.

import { crayfish, eyesFor } from '../../art/animals.ts';
import { catArm } from '../../art/catArm.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { daisy, leaf, stone, straw } from '../../art/finds.ts';
import { layer } from '../../art/people.ts';
import {
  at,
  blob,
  COLOURS,
  type Dirt,
  dirt,
  down,
  fromAbove,
  gleam,
  glow,
  inside,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { lidAbove, potAbove, scissors, scrubBrush, tray, waterGun } from '../../art/tools.ts';
import * as larder from './larder.art.ts';
import { FACE } from './places.ts';

const lift = { shadow: 'lift' } as const;
const RAW = '#C9654C';

const large = (body: string) => put(0, 10, body, 0, 1.12);
const animal = (body: string): Art => ({ ...layer(large(body), 400, 600), density: 0.9 }) as Art;

/** The sleeping face of the crayfish. The picture `虾` shows the crayfish without a face. */
const face = layer(
  large(
    put(0, -116, put(-210, -168, eyesFor('asleep')), 0, 0.56) +
      line('M-10-68q10 5 20 0', 6, '#5A2A24') +
      words('z', -8, -188, 34, '#FFFFFF') +
      words('Z', 12, -212, 48, '#FFFFFF'),
  ),
  130,
  230,
  FACE,
);

/** Clumps of dirt, each given by its corners, with small things in them. */
const dirtOn = (kind: Dirt, clumps: [x: number, y: number][][], ...story: string[]): Art =>
  svg(
    400,
    600,
    put(
      200,
      300,
      large(
        clumps
          .map((corners) => blob(corners.map(([x, y]) => [x + 180, y + 270])))
          .map((outline) => inside(dirt(kind, 360, 540, { outline }), 0, 0))
          .join('') + story.join(''),
      ),
    ),
    { cover: true, density: 0.8 },
  );

const heap = (draw: (x: number, y: number, i: number) => string, count: number) =>
  svg(
    230,
    190,
    scatter(count, 190, 150, (x, y, i) => put(20 + x, 20 + y, draw(x, y, i), i * 53)),
  );

const newspaper = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    shadowed(rect(-210, -270, 420, 540, 4, '#F4EEE0')) +
      rect(-186, -246, 372, 50, 3, '#B9AFA2', 'opacity=".55"') +
      rect(-186, -180, 176, 130, 3, '#CFC6B8', 'opacity=".7"') +
      put(-98, -112, paw('#F4EEE0'), 0, 1.5) +
      line(
        Array.from(
          { length: 13 },
          (_, i) => `M10 ${-172 + i * 32}H186${i > 4 ? `M-186 ${-172 + i * 32}H-16` : ''}`,
        ).join(''),
        7,
        '#CFC6B8',
        'opacity=".7"',
      ),
    turn,
  );

const peanut =
  path('M-26 0C-26-16-8-14 0-8C8-14 26-16 26 0C26 16 8 14 0 8C-8 14-26 16-26 0z', soft('#E2B06E')) +
  line('M-14-4v8M14-4v8M-6-2v5', 3, '#B9823F', 'opacity=".6"');

export default art({
  room: fromAbove(
    'wood',
    { light: 'lamp', colour: '#D99A66' },
    newspaper(470, 60, -9),
    newspaper(-500, -250, 7),
    ...[
      [-355, 160, 20],
      [-372, -120, 80],
      [352, -330, 40],
      [640, 170, 0],
    ].map(([x, y, turn]) => at(x!, y!, peanut, turn)),
  ),
  /** The tub in which the other crayfish wait. */
  盆: svg(
    330,
    330,
    shadowed(oval(165, 165, 162, 162, soft('#F0523F'))) +
      oval(165, 165, 146, 146, down('#B93428', '#E0483A')) +
      oval(165, 172, 132, 130, glow('#BFE9F7', '#86CBE6')) +
      line('M22 130C34 70 78 30 130 20', 9, '#fff', 'opacity=".6"'),
    { density: 0.6 },
  ),
  单子: svg(
    150,
    120,
    shadowed(rect(0, 0, 150, 120, 6, '#FFFDF4'), 'lift') +
      words('7号桌', 75, 42, 32, '#E0483A') +
      words('小龙虾×10', 75, 82, 24) +
      line('M16 100H134', 3, '#E3CFAE'),
  ),
  猫手: catArm(),
  sink: svg(
    620,
    650,
    shadowed(rect(0, 0, 620, 650, 70, down('#E4EBF1', '#AEBBC8'))) +
      rect(26, 26, 568, 598, 54, down('#8FA3B3', '#C7D5E0')) +
      rect(40, 40, 540, 570, 46, down('#A9DCF2', '#7CC1E4')) +
      line('M80 120q40-20 80 0t80 0M360 540q40-20 80 0t80 0', 7, '#fff', 'opacity=".5"') +
      oval(310, 580, 26, 14, '#5F7F95', 'opacity=".6"'),
    { density: 0.5 },
  ),
  虾: animal(crayfish({ colour: RAW, mood: 'asleep', without: ['eyes', 'mouth'] })),
  脸: face,
  泥: dirtOn(
    'mud',
    [
      [
        [0, -50],
        [50, -86],
        [104, -40],
        [90, 40],
        [104, 110],
        [80, 210],
        [20, 236],
        [-60, 226],
        [-100, 150],
        [-84, 60],
        [-134, 10],
        [-110, -56],
        [-50, -80],
      ],
    ],
    leaf(20, 70, 30, '#E9A23B', 0.8),
    stone(46, -20, 17),
    stone(-30, 190, 15),
    straw(44, 130, 60),
    daisy(-50, 60, 0.9),
  ),
  苔: dirtOn(
    'mould',
    [
      [
        [10, 10],
        [70, -40],
        [110, 10],
        [80, 80],
        [96, 170],
        [40, 240],
        [-60, 236],
        [-96, 170],
        [-70, 90],
        [-60, 40],
      ],
    ],
    ...[-44, 6, 52].map((x, i) =>
      put(
        x,
        120 + (i % 2) * 50,
        oval(0, 0, 22, 20, soft('#8FCF7A')) +
          path('M0 0L26-10V10z', '#6FA85A') +
          oval(-4, -6, 7, 4, '#fff', 'opacity=".5"'),
        i * 110,
      ),
    ),
    daisy(60, -14, 0.8),
  ),
  开背: {
    ...layer(
      path('M-46 20C-20 4 20 4 46 20C50 90 34 170 0 210C-34 170-50 90-46 20z', soft('#FFE3D2')) +
        line('M-34 60q34 18 68 0M-30 104q30 16 60 0M-22 146q22 14 44 0', 5, '#F5B8A2'),
      110,
      230,
      { x: 0, y: -110 },
    ),
    cover: true,
  },
  /** The line along which to cut. */
  剪线: svg(16, 200, line('M8 8V192', 8, '#FFF8EE', 'stroke-dasharray="20 16"'), { density: 0.8 }),
  虾线: svg(40, 190, line('M20 8q16 26 0 52t0 52t0 64', 11, '#4A3A34') + line('M18 12q16 26 0 50', 3, '#8F7A70')),
  stove: svg(
    560,
    600,
    shadowed(rect(0, 0, 560, 600, 46, down('#5B6273', '#3E4454'))) +
      gleam(40, 12, 480, 8, 0.3) +
      oval(280, 250, 228, 214, '#2B303D') +
      Array.from({ length: 8 }, (_, i) => put(280, 250, rect(-9, -222, 18, 78, 8, '#7D879A'), i * 45)).join(''),
    { density: 0.6 },
  ),
  fire: svg(
    470,
    440,
    Array.from({ length: 22 }, (_, i) =>
      put(
        235,
        220,
        path('M-20-160C-24-196-6-204 0-220C8-202 24-194 20-160z', i % 2 ? '#6FC8FF' : '#FFB03B', 'opacity=".9"'),
        (i * 360) / 22,
      ),
    ).join(''),
    { density: 0.5 },
  ),
  开关: svg(
    120,
    120,
    oval(60, 62, 56, 56, '#23262F') +
      oval(60, 58, 50, 50, round('#FF7A6A')) +
      rect(52, 12, 16, 54, 8, '#FFF8EE') +
      put(60, 92, path('M0-14C9-2 12 2 12 8A12 12 0 0 1-12 8C-12 2-9-2 0-14z', '#FFD978')),
    lift,
  ),
  锅: { ...potAbove('#4A5468', 330), density: 0.9 },
  锅里油: svg(
    250,
    230,
    oval(125, 115, 120, 110, glow('#FFD978', '#F2B035')) + oval(90, 76, 34, 16, '#fff', 'opacity=".5"'),
    { density: 0.8 },
  ),
  锅里啤酒: svg(
    256,
    236,
    oval(128, 118, 124, 114, '#F2A93B', 'opacity=".55"') +
      scatter(20, 190, 170, (x, y, i) =>
        oval(30 + x, 30 + y, 8 + (i % 4) * 3, 7 + (i % 4) * 3, '#FFF4D8', 'opacity=".85"'),
      ),
    { density: 0.8 },
  ),
  锅里酱: svg(250, 230, oval(125, 115, 118, 108, glow('#8F3B1C', '#8F3B1CAA', '#8F3B1C22')), { density: 0.6 }),
  锅香: heap(() => oval(0, 0, 5, 4, '#FFD089') + oval(9, 5, 4, 3, '#5A2A18'), 26),
  锅葱: heap(larder.bits.葱, 14),
  锅蒜: heap(larder.bits.蒜, 9),
  锅姜: heap(larder.bits.姜, 9),
  锅辣椒: heap(larder.bits.辣椒, 9),
  ...larder.bowls,
  熟虾: larder.friend,
  ...larder.bottles,
  盖子: larder.cap,
  做法: larder.recipe,
  勾: larder.tick,
  流: svg(16, 120, rect(0, 0, 16, 120, 8, down('#FFE8B0', '#F2B035'), 'opacity=".85"')),
  锅盖: { ...lidAbove(COLOURS.coral, 316), density: 0.9 },
  plate: svg(560, 430, shadowed(oval(280, 215, 276, 208, soft('#FFFFFF'))) + oval(280, 215, 212, 156, '#F3ECE2'), {
    density: 0.5,
  }),
  tray: tray(220, 600, 'bamboo'),
  水枪: { ...waterGun(COLOURS.sky, COLOURS.honey), flip: true },
  刷子: scrubBrush(COLOURS.leaf),
  剪刀: scissors(COLOURS.coral),
  热: svg(50, 70, oval(25, 35, 22, 30, glow('#FFFFFFCC', '#FFFFFF00')), { density: 0.6 }),
});
