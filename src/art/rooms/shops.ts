// Places where something is sold or somebody is looked after, one call each.

import { room, type SceneLook } from '../cameras.ts';
import { frameAt, pendantAt, plantAt, vaseAt } from '../decor.ts';
import type { Art } from '../define.ts';
import {
  awningAt,
  blackboardAt,
  bulbsAt,
  glassCaseAt,
  lanternAt,
  neonAt,
  vanityMirrorAt,
  worktopAt,
} from '../fittings.ts';
import { hollow, shelfAt } from '../furniture.ts';
import { lamplight, shining } from '../light.ts';
import {
  COLOURS,
  darker,
  down,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
  words,
} from '../paint.ts';
import { at, rowAt, standsAt, thing } from '../places.ts';
import { bottle, cup, jar } from '../things.ts';
import { tray } from '../tools/tray.ts';
import { windowAt } from '../windows.ts';

/** Before the mirror sits who is to be shaved; a tray for tools hangs on each side (290 x 540 around ±510, -80). */
export const barber = ({ light = 'noon', colour = COLOURS.mint }: SceneLook = {}, ...things: string[]): Art =>
  room(
    {
      light,
      wall: colour,
      pattern: 'tiles',
      ink: ['#FFFFFF', 0.75],
      wainscot: { look: 'panels', height: 190, colours: ['#FFF8EE', '#F8E6CF'] },
      horizon: -240,
      floor: ['#F6C08A', '#E0975C'],
      ground: 'tiles',
    },
    at(
      0,
      40,
      `${shadowed(path('M-295 250V-80a295 295 0 0 1 590 0V250z', soft(COLOURS.honey)))}${path('M-272 228V-80a272 272 0 0 1 544 0V228z', down('#DDF3FB', '#B4DDEE'))}${path('M-250 90L70-320l84 40L-250 200z', '#fff', 'opacity=".42"')}${path('M-250 190L120-240l20 10L-250 216z', '#fff', 'opacity=".3"')}`,
    ),
    shelfAt(-450, 250, 230),
    rowAt(-450, 250, 170, [bottle(COLOURS.leaf, 46, 92), jar(COLOURS.sky, 60, 78)]),
    standsAt('barber-pole', 380, 212, 130),
    thing(tray(290, 540), -510, -80),
    thing(tray(290, 540), 510, -80),
    ...things,
  );

/** A counter from -110 down to -340 before full shelves; whoever buys stands in the gap in the middle (300 wide). */
export const shop = ({ light = 'noon', colour = COLOURS.coral }: SceneLook = {}, ...things: string[]): Art => {
  const rack = (x: number, rows: string[][]) =>
    at(x, 70, shadowed(rect(-200, -250, 400, 460, 22, soft(COLOURS.wood)))) +
    rows
      .map((goods, row) => {
        const foot = 190 - row * 134;
        return at(x, foot, hollow(-184, -112, 368, 116, 12)) + rowAt(x, foot, 350, goods, 78);
      })
      .join('');
  return room(
    { light, wall: '#FFE9CC', pattern: 'diamonds', ink: ['#FFFFFF', 0.5], horizon: -110 },
    rack(-430, [
      ['canned-food', 'honey-pot', 'jar', 'beans'],
      ['bread', 'croissant', 'pretzel', 'bagel'],
      ['beverage-box', 'glass-of-milk', 'cup-with-straw'],
    ]),
    rack(430, [
      ['candy', 'lollipop', 'chocolate-bar', 'cookie'],
      ['teddy-bear', 'yo-yo', 'kite', 'balloon'],
      ['soap', 'lotion-bottle', 'roll-of-paper'],
    ]),
    awningAt(0, 400, 1800, colour, 76),
    worktopAt(-110, -340, 'wood', colour, '#F3C08C'),
    at(
      -470,
      -140,
      shadowed(
        `${rect(-104, -70, 208, 96, 18, soft(COLOURS.sky))}${path('M-84-70l16-76H68l16 76z', soft(lighter(COLOURS.sky, 0.3)))}${rect(-54, -134, 108, 40, 8, down('#3F6E66', '#57978A'))}${words('8.80', 0, -102, 32, '#B9FFD8')}${[0, 1, 2, 3].map((i) => rect(-62 + i * 34, -56, 24, 18, 6, '#fff')).join('')}${[0, 1, 2, 3].map((i) => rect(-62 + i * 34, -32, 24, 18, 6, i === 3 ? COLOURS.coral : '#fff')).join('')}`,
      ),
    ),
    standsAt('bellhop-bell', 300, -160, 70),
    ...things,
  );
};

/** A table from -130 down to -340 before a mirror with bulbs (460 x 300 around 0, 100): nails, hair, make-up. */
export const salon = ({ light = 'noon', colour = COLOURS.rose }: SceneLook = {}, ...things: string[]): Art =>
  room(
    { light, wall: colour, pattern: 'scales', ink: ['#FFFFFF', 0.35], horizon: -130 },
    vanityMirrorAt(0, 110, 460, 290, lighter(colour, 0.2)),
    shelfAt(-490, 190, 280, COLOURS.white),
    rowAt(-490, 190, 250, ['nail-polish', 'lotion-bottle', 'lipstick', 'nail-polish'], 70),
    shelfAt(-490, 40, 280, COLOURS.white),
    rowAt(-490, 40, 250, [jar(COLOURS.lilac, 58, 70), jar(COLOURS.rose, 58, 70), jar(COLOURS.honey, 58, 70)]),
    frameAt(480, 190, 190, 130, put(0, 0, heart(COLOURS.coral), 0, 2)),
    worktopAt(-130, -340, 'marble', colour, '#FFF3EE'),
    vaseAt(500, -165, lighter(colour, 0.2), ['cherry-blossom', 'hibiscus', 'tulip'], 0.85),
    standsAt('mirror', -520, -170, 130),
    ...things,
  );

/** A couch or somebody in the middle, a lamp above, a cupboard and a chart at the sides; the floor begins at -190. */
export const clinic = ({ light = 'morning', colour = COLOURS.sky }: SceneLook = {}, ...things: string[]): Art => {
  const chart = ['E', 'F P', 'T O Z', 'L P E D'].map((row, i) => words(row, 0, -46 + i * 44, 52 - i * 9)).join('');
  return room(
    {
      light,
      wall: colour,
      pattern: 'plain',
      wainscot: { look: 'tiles', height: 210, colours: [lighter(colour, 0.55), lighter(colour, 0.2)] },
      horizon: -190,
      floor: ['#F5F1EC', '#DCD6D2'],
      ground: 'tiles',
      skirting: '#FFFFFF',
    },
    windowAt(-400, 200, COLOURS.mint, undefined, { width: 230, height: 170 }),
    frameAt(200, 210, 170, 210, chart, '#FFFFFF', '#FFFFFF'),
    at(
      480,
      -205,
      `${oval(0, 0, 150, 13, '#6B3F2A', 'opacity=".16"')}${shadowed(rect(-140, -420, 280, 412, 22, soft('#FFFFFF')))}${rect(-122, -402, 244, 190, 12, down('#D9F0F8', '#B4DAE8'))}${rect(-122, -308, 244, 9, 0, '#fff')}${rect(-122, -198, 244, 84, 12, '#E9F1F4')}${rect(-122, -104, 244, 84, 12, '#E9F1F4')}${rect(-30, -164, 60, 12, 6, COLOURS.mint)}${rect(-30, -70, 60, 12, 6, COLOURS.mint)}${oval(0, -402, 34, 34, soft(COLOURS.coral))}${rect(-6, -422, 12, 40, 3, '#fff')}${rect(-20, -408, 40, 12, 3, '#fff')}`,
    ),
    rowAt(480, 103, 220, [bottle(COLOURS.mint, 40, 78), jar(COLOURS.rose, 50, 62), 'pill'], 66),
    rowAt(480, 7, 220, ['adhesive-bandage', 'stethoscope', 'thermometer'], 72),
    at(
      -20,
      375,
      `${line('M0-140V-10M0-10L-70 50', 16, '#C9D6DF')}${shadowed(path('M-170 66c0-50 40-76 100-76s100 26 100 76z', soft('#FFFFFF')))}${oval(-70, 68, 96, 14, '#FFF6C8')}${oval(-70, 150, 230, 130, glow('#FFF6C870', '#FFF6C800'))}`,
    ),
    plantAt(-610, -200, 'ball', COLOURS.white),
    ...things,
  );
};

/** A counter of wood from -150 down to -340, bread on the left, an oven on the right, cakes behind glass. */
export const bakery = ({ light = 'morning', colour = COLOURS.apricot }: SceneLook = {}, ...things: string[]): Art =>
  room(
    { light, wall: ['#FFE7CF', '#F9CFA6'], pattern: 'bricks', ink: ['#FFFFFF', 0.6], horizon: -150 },
    shelfAt(-470, 190, 340),
    rowAt(-470, 190, 320, ['baguette-bread', 'bread', 'croissant'], 100),
    shelfAt(-470, 40, 340),
    rowAt(-470, 40, 320, ['bagel', 'pretzel', 'pie', 'waffle'], 80),
    at(
      450,
      -150,
      `${shadowed(path('M-200 40V-250a200 170 0 0 1 400 0V40z', soft('#E59A73')))}${[0, 1, 2, 3, 4, 5, 6].map((i) => put(0, -236, rect(-24, -166, 48, 56, 10, i % 2 ? '#F6C3A0' : '#EFAF86'), 72 - i * 24)).join('')}${path('M-120 10V-210a120 106 0 0 1 240 0V10z', down('#5C3028', '#8A4A34'))}${oval(0, -30, 130, 84, glow('#FFC55CE0', '#FF8A3C66', '#FF8A3C00'))}`,
    ),
    thing('fire', 450, -90, 120),
    pendantAt(-170, 250, colour, 120),
    pendantAt(130, 250, colour, 120),
    worktopAt(-150, -340, 'wood', '#FFF3E4', '#F0BD87'),
    glassCaseAt(
      -20,
      -190,
      400,
      220,
      [
        ['shortcake', 'cupcake', 'doughnut', 'custard'],
        ['birthday-cake', 'moon-cake', 'pie', 'cupcake'],
      ],
      76,
    ),
    ...things,
  );

/** A bright counter from -120 down to -340 with taps for tea on the left and a board of drinks; a sign of light. */
export const teaBar = ({ light = 'noon', colour = COLOURS.leaf }: SceneLook = {}, ...things: string[]): Art => {
  const tank = (x: number, hue: string) =>
    at(
      x,
      -126,
      shadowed(
        `${rect(-52, -206, 104, 196, 22, 'url(#across-F8FBFD-DDE5EC-A9B6C4)')}${rect(-34, -176, 68, 74, 12, down(lighter(hue, 0.3), hue))}${rect(-58, -216, 116, 22, 11, soft(COLOURS.white))}${rect(-9, -74, 18, 30, 5, '#8E9DAC')}${rect(-20, -84, 40, 12, 6, soft(hue))}${rect(-46, -14, 92, 14, 6, '#8E9DAC')}`,
      ),
    );
  const row = (y: number, width: number, hue: string) =>
    oval(-150, y, 13, 13, hue) +
    line(`M-120 ${y}h${width}`, 9, '#FFF8EE', 'opacity=".85"') +
    line(`M120 ${y}h34`, 9, COLOURS.honey);
  return room(
    {
      light,
      wall: colour,
      pattern: 'leaves',
      ink: ['#FFFFFF', 0.5],
      wainscot: { look: 'planks', height: 120, colours: ['#FFE9C9', '#F6CB98'] },
      horizon: -120,
    },
    blackboardAt(
      230,
      210,
      400,
      200,
      row(-56, 130, COLOURS.coral) + row(-6, 170, COLOURS.honey) + row(44, 110, COLOURS.mint),
      '#5E8F78',
    ),
    shelfAt(-430, 206, 380, COLOURS.white),
    rowAt(-430, 206, 360, [cup(COLOURS.rose, 74), cup(COLOURS.honey, 74), cup(COLOURS.sky, 74), 'teapot'], 74),
    worktopAt(-120, -340, 'marble', colour, '#FFF8F0'),
    tank(-560, '#C98A4E'),
    tank(-436, '#8FCF7A'),
    tank(-312, '#E58A7A'),
    standsAt('bubble-tea', 470, -160, 104),
    plantAt(600, -130, 'leafy', COLOURS.white, 0.8),
    ...things,
  );
};

/** A counter of pale wood from -120 down to -340 under short curtains and lanterns. */
export const sushiBar = ({ light = 'lamp', colour = '#4F7FB5' }: SceneLook = {}, ...things: string[]): Art => {
  const cloths = Array.from({ length: 6 }, (_, i) => {
    const x = -630 + i * 252;
    return at(
      x,
      375,
      shadowed(path('M-122-40h244v176q-122 16-244 0z', soft(colour)), 'lift') +
        oval(0, 62, 42, 42, '#FFF8EE') +
        words('寿司茶鱼饭汤'[i]!, 0, 80, 52, darker(colour, 0.3)),
    );
  });
  return room(
    { light, wall: ['#FBE3C0', '#F0C796'], pattern: 'planks', ink: ['#A9692F', 0.22], horizon: -120 },
    shelfAt(-420, 60, 420, COLOURS.cocoa),
    rowAt(-420, 60, 400, ['sake', 'sake', 'cooked-rice', 'teapot', 'steaming-bowl'], 76),
    shelfAt(420, 60, 420, COLOURS.cocoa),
    rowAt(420, 60, 400, ['fish-cake-with-swirl', 'bento-box', 'sushi', 'pine-decoration'], 82),
    ...cloths,
    worktopAt(-120, -340, 'board', COLOURS.cocoa, '#F6D3A2', false),
    shining(lanternAt(-150, 130, '#FF6B55', 0.9), lanternAt(150, 130, '#FF6B55', 0.9)),
    ...things,
  );
};

/** A stall in the street at night: its counter from -140 down to -340, lanterns, bulbs and other stalls behind. */
export const nightMarket = ({ light = 'neon', colour = COLOURS.coral }: SceneLook = {}, ...things: string[]): Art => {
  const stall = (x: number, hue: string, what: string[]) =>
    at(
      x,
      -150,
      `${rect(-130, -190, 10, 190, 0, COLOURS.cocoa)}${rect(120, -190, 10, 190, 0, COLOURS.cocoa)}${rect(-140, -80, 280, 90, 12, soft(darker(hue, 0.1)))}`,
    ) +
    rowAt(x, -70, 240, what, 70) +
    awningAt(x, 70, 300, hue, 56);
  return room(
    {
      light,
      wall: ['#8C7BD0', '#F7B0C4'],
      pattern: 'plain',
      horizon: -150,
      floor: ['#A39BB8', '#877F9E'],
      ground: 'plain',
      skirting: '#B7AECB',
    },
    stall(-470, COLOURS.honey, ['dango', 'oden', 'dumpling']),
    stall(-80, COLOURS.mint, ['bubble-tea', 'shaved-ice', 'tropical-drink']),
    stall(310, COLOURS.rose, ['candy', 'lollipop', 'custard']),
    stall(660, COLOURS.sky, ['fish', 'shrimp', 'crab']),
    worktopAt(-190, -345, 'wood', colour, '#E9B184'),
    shining(
      lamplight(0, -270, 800, 170),
      ...[-470, -80, 310, 660].map((x) => lamplight(x, -50, 210, 170)),
      bulbsAt(-330, 300, 700),
      bulbsAt(370, 300, 700, ['#FFE59A', '#FFB0C8', '#A8E6FF']),
      lanternAt(-560, 190, '#FF6B55', 0.8),
      lanternAt(560, 190, '#FF6B55', 0.8),
      neonAt(0, 200, 'M-70 20q70 46 140 0M-70 20h140M-84-10q10-14 0-28M0-10q10-14 0-28M70-10q10-14 0-28', '#FF6FB5'),
    ),
    ...things,
  );
};
