// A stall at night: a crayfish is washed in the sink, and ten of its friends are waited for at table seven.

import { crayfish } from '../../art/animals.ts';
import { type Art, art, icon, svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  shadowed,
  soft,
  words,
} from '../../art/rooms.ts';
import { bottle } from '../../art/things.ts';
import { bowlAbove, lidAbove, potAbove, scissors, scrubBrush, tray, waterGun } from '../../art/tools.ts';

const lift = { shadow: 'lift' } as const;
const RAW = '#C9654C';
const DONE = '#F0432E';

const large = (body: string) => put(0, 10, body, 0, 1.12);
const animal = (body: string): Art => ({ ...layer(large(body), 400, 600), density: 0.9 }) as Art;

/** The crayfish itself, of mud or moss all over. */
const soiled = (matrix: string, more: string) => ({
  ...layer(
    `<filter id="${matrix.length}m"><feColorMatrix values="${matrix}"/></filter><g filter="url(#${matrix.length}m)">${large(crayfish({ colour: RAW, mood: 'sad' }))}</g>${more}`,
    400,
    600,
  ),
  cover: true,
  density: 0.6,
});

const dots = (count: number, colours: string[], size: number) =>
  scatter(count, 84, 380, (x, y, i) =>
    oval(x - 42, y - 150, size + (i % 4) * 2, size * 0.7 + (i % 3) * 2, colours[i % colours.length]!, 'opacity=".55"'),
  );

const small = (colour: string, turn = 0) =>
  svg(92, 130, put(46, 62, crayfish({ colour, mood: 'calm' }), turn, 0.26), lift);

const seasoning = (colour: string, sign: string, cap = COLOURS.coral) =>
  bottle(colour, 62, 138, cap, words(sign, 0, 10, 28, darker(colour, 0.3)));

const heap = (draw: (x: number, y: number, i: number) => string, count: number) =>
  svg(
    230,
    190,
    scatter(count, 190, 150, (x, y, i) => put(20 + x, 20 + y, draw(x, y, i), i * 53)),
  );

const bits = {
  葱: () => oval(0, 0, 11, 8, '#7CCB6B') + oval(0, 0, 5, 4, '#E9F8D8'),
  蒜: () => path('M-9 6C-12-6-4-14 2-14C12-10 12 4 6 10z', '#FFF6E2') + line('M-2-8q6 6 4 14', 2, '#E3CFAE'),
  姜: () => rect(-12, -5, 24, 10, 4, '#F0CE7A') + line('M-8 0h14', 2, '#D9A94E'),
  辣椒: () => path('M-14-4C-4-10 8-8 16 2C6 6-6 6-14 4z', '#E0382B') + line('M-14 0l-6-3', 4, '#4FA05A'),
};

export default art({
  room: fromAbove(
    'wood',
    { light: 'lamp', colour: '#D99A66' },
    at(0, 350, line('M-900 0Q-450 60 0 10T900 10', 6, '#7A3B2A')),
    ...[-640, -420, 420, 640].map((x, i) =>
      at(
        x,
        336,
        shadowed(
          oval(0, 0, 46, 38, round('#FF6B5C')) +
            rect(-16, -44, 32, 10, 4, '#FFC95E') +
            rect(-16, 34, 32, 10, 4, '#FFC95E') +
            line('M0 44v22', 5, '#FFC95E') +
            words(['虾', '好', '吃', '喵'][i]!, 0, 11, 30, '#FFF1C9'),
        ),
      ),
    ),
  ),
  sink: svg(
    620,
    650,
    shadowed(rect(0, 0, 620, 650, 70, down('#E4EBF1', '#AEBBC8'))) +
      rect(26, 26, 568, 598, 54, down('#8FA3B3', '#C7D5E0')) +
      rect(40, 40, 540, 570, 46, down('#A9DCF2', '#7CC1E4')) +
      line('M80 120q40-20 80 0t80 0M360 540q40-20 80 0t80 0', 7, '#fff', 'opacity=".5"') +
      oval(310, 580, 26, 14, '#5F7F95', 'opacity=".6"'),
    { density: 0.7 },
  ),
  虾: animal(crayfish({ colour: RAW, mood: 'happy' })),
  泥: soiled('.2 .2 .1 0 .25  .17 .2 .08 0 .16  .14 .16 .08 0 .09  0 0 0 1 0', dots(34, ['#5F4230', '#8F6A4A'], 9)),
  苔: soiled('.3 .3 .1 0 .1  .3 .4 .14 0 .18  .12 .2 .14 0 .08  0 0 0 1 0 ', dots(26, ['#4F7F4A', '#8FB56A'], 8)),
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
  虾线: svg(40, 190, line('M20 8q16 26 0 52t0 52t0 64', 11, '#4A3A34') + line('M18 12q16 26 0 50', 3, '#8F7A70')),
  stove: svg(
    560,
    600,
    shadowed(rect(0, 0, 560, 600, 46, down('#5B6273', '#3E4454'))) +
      gleam(40, 12, 480, 8, 0.3) +
      oval(280, 250, 228, 214, '#2B303D') +
      Array.from({ length: 8 }, (_, i) => put(280, 250, rect(-9, -222, 18, 78, 8, '#7D879A'), i * 45)).join(''),
    { density: 0.9 },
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
    { density: 0.7 },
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
  锅: potAbove('#4A5468', 330),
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
  锅葱: heap(bits.葱, 14),
  锅蒜: heap(bits.蒜, 9),
  锅姜: heap(bits.姜, 9),
  锅辣椒: heap(bits.辣椒, 9),
  葱: bowlAbove(
    '#FFFFFF',
    104,
    scatter(12, 60, 60, (x, y, i) => put(x - 30, y - 30, bits.葱(), i * 40)),
  ),
  蒜: bowlAbove(
    '#9AD5F2',
    104,
    scatter(8, 52, 52, (x, y, i) => put(x - 26, y - 26, bits.蒜(), i * 40)),
  ),
  姜: bowlAbove(
    '#FFB3BF',
    104,
    scatter(8, 52, 52, (x, y, i) => put(x - 26, y - 26, bits.姜(), i * 40)),
  ),
  辣椒: bowlAbove(
    '#BDEFDC',
    104,
    scatter(7, 48, 52, (x, y, i) => put(x - 24, y - 26, bits.辣椒(), i * 40)),
  ),
  生虾: small(RAW),
  熟虾: small(DONE),
  油: seasoning('#F2C044', '油', COLOURS.honey),
  老抽: seasoning('#6B3A2A', '老'),
  料酒: seasoning('#C98A55', '酒', COLOURS.mint),
  十三香: seasoning('#E86A55', '香', COLOURS.white),
  生抽: seasoning('#9C5236', '生', COLOURS.sky),
  啤酒: bottle(
    '#4FA06A',
    66,
    160,
    COLOURS.honey,
    put(0, 0, path('M-14 12V-10H14V12z', '#FFC95E') + oval(0, -12, 17, 8, '#fff')),
  ),
  流: svg(16, 120, rect(0, 0, 16, 120, 8, down('#FFE8B0', '#F2B035'), 'opacity=".85"')),
  锅盖: lidAbove(COLOURS.coral, 190),
  盖上: lidAbove(COLOURS.coral, 316),
  plate: svg(
    560,
    430,
    shadowed(oval(280, 215, 276, 208, soft('#FFFFFF'))) +
      oval(280, 215, 212, 156, '#F3ECE2') +
      scatter(12, 300, 200, (x, y, i) =>
        put(130 + x, 116 + y, crayfish({ colour: i % 2 ? DONE : darker(DONE, 0.06), mood: 'calm' }), i * 57, 0.3),
      ) +
      scatter(20, 280, 190, (x, y, i) => put(140 + x, 120 + y, i % 2 ? bits.葱() : bits.辣椒(), i * 40)),
    { density: 1 },
  ),
  汽水: icon('beverage-box', 130, lift),
  tray: tray(220, 600, 'bamboo'),
  水枪: waterGun(COLOURS.sky, COLOURS.honey),
  刷子: scrubBrush(COLOURS.leaf),
  剪刀: scissors(COLOURS.coral),
  热: svg(50, 70, oval(25, 35, 22, 30, glow('#FFFFFFCC', '#FFFFFF00')), { density: 0.6 }),
});
