// A barn in the morning. A cow lies on the hay loft and lets one leg hang down.

import { cow, eyesFor, mildMouthFor } from '../../art/animals.ts';
import { type Art, art, svg } from '../../art/define.ts';
import { lather } from '../../art/lather.ts';
import {
  at,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  room,
  round,
  shadowed,
  soft,
  standsAt,
  windowAt,
} from '../../art/rooms.ts';
import { cross } from '../../art/tools/parts.ts';
import { foamCan, pliers, spray, tray, waterGun } from '../../art/tools.ts';
import { bandage, germs, hoof, mud, oldSole, roughHorn, sore } from './hoof.art.ts';
import { BASIN } from './places.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'morning';

// ---- the barn

const straws = (count: number, width: number, height: number, colours: string[]) =>
  Array.from({ length: count }, (_, i) => {
    const [x, y] = [((i * 0.618034) % 1) * width, ((i * 0.754878) % 1) * height];
    return put(x, y, line('M-26 0q26-7 52 0', 5, colours[i % colours.length]!), ((i * 47) % 70) - 35);
  }).join('');

const HAY = ['#FFE9A8', '#E9BE62', '#F7D684', '#D9A648'];

/** The hay loft. Straw hangs over its front edge. */
const loft = at(
  -900,
  262,
  [
    rect(0, -260, 1800, 232, 0, soft('#F2CB74')),
    put(0, -250, straws(150, 1800, 210, HAY)),
    shadowed(rect(0, -52, 1800, 56, 0, soft('#A9643A'))),
    gleam(0, -50, 1800, 6, 0.3),
    ...Array.from({ length: 9 }, (_, i) => rect(i * 215 + 40, -46, 5, 44, 0, '#6E3F26', 'opacity=".4"')),
    ...Array.from({ length: 9 }, (_, i) => oval(i * 215 + 62, -24, 6, 6, '#6E3F26')),
    ...Array.from({ length: 34 }, (_, i) =>
      put(
        i * 55 + ((i * 17) % 30),
        -56,
        line(
          `M0 0C4 ${16 + (i % 4) * 8} ${-8 + (i % 5) * 5} ${26 + (i % 4) * 9} ${-6 + (i % 3) * 8} ${40 + (i % 5) * 9}`,
          6,
          HAY[i % 4]!,
        ),
      ),
    ),
    rect(0, 4, 1800, 34, 0, down('#5C301544', '#5C301500')),
  ].join(''),
);

const churn = (colour: string) =>
  svg(
    130,
    200,
    [
      path('M22 62C22 44 40 42 42 28H88C90 42 108 44 108 62L116 178C116 204 14 204 14 178z', soft(colour)),
      rect(34, 8, 62, 24, 9, soft('#E9EEF2')),
      rect(28, 0, 74, 14, 7, soft('#C9D3DC')),
      line('M18 84H112M15 152H115', 6, darker(colour, 0.2), 'opacity=".5"'),
      line('M34 64C30 100 30 140 32 172', 9, '#fff', 'opacity=".6"'),
      line('M108 72c26 4 24 40 4 44', 9, '#AEBBC8'),
    ].join(''),
  );

const bale = svg(
  250,
  130,
  [
    rect(0, 0, 250, 130, 20, soft('#F0C66E')),
    cut(
      'M20 0H230a20 20 0 0 1 20 20V110a20 20 0 0 1-20 20H20a20 20 0 0 1-20-20V20A20 20 0 0 1 20 0z',
      straws(46, 250, 130, HAY),
    ),
    rect(66, 0, 10, 130, 0, soft(COLOURS.coral)),
    rect(172, 0, 10, 130, 0, soft(COLOURS.coral)),
  ].join(''),
);

/** The basin for everything that comes off the hoof. */
const basin =
  path('M-176-62L-146 62C-144 76 144 76 146 62L176-62z', soft('#B9C6D2')) +
  line('M-166-20C-80 4 80 4 166-20M-156 22C-80 46 80 46 156 22', 5, '#8595A5', 'opacity=".5"') +
  oval(0, -62, 180, 34, soft('#DCE5EC')) +
  oval(0, -60, 162, 26, down('#7C6A5C', '#A98A6E')) +
  line('M-110-62q20-8 40 0t40 0M30-52q18-7 36 0t36 0', 5, '#fff', 'opacity=".35"') +
  oval(-60, -50, 16, 5, '#fff', 'opacity=".3"');

// ---- the patient

/** Clips the drawing of the cow to her head. Her neck, leg and tail are separate pictures. */
const HEAD = 'M0 0H420V232H294A84 40 0 0 1 126 232H0z';
const COW = 1.08;
const inHead = (body: string, width: number, height: number, x: number, y: number) =>
  svg(width, height, put(width / 2 - x * COW, height / 2 - y * COW, body, 0, COW));

/** The cow's neck, which reaches down from the loft. */
const neck = svg(
  260,
  360,
  [
    path('M14 0C2 110 30 200 44 350H216C230 200 258 110 246 0z', down('#FFF6EA', '#E2CDB8')),
    path('M246 0C258 110 240 190 226 260C190 250 150 190 160 110C166 60 150 30 160 0z', soft('#7A6058')),
    path('M14 0C4 90 16 150 26 210C54 200 72 160 62 110C56 70 60 30 54 0z', soft('#7A6058')),
    line('M108 20C100 110 106 190 110 260', 9, '#fff', 'opacity=".7"'),
  ].join(''),
  { density: 0.8, shadow: 'lift' },
);

const look = (mood: 'sad' | 'calm' | 'happy') =>
  inHead(eyesFor(mood) + put(0, 0, put(0, 18, mildMouthFor(mood))), 210, 170, 210, 200);

// ---- the tools

const disc = svg(
  96,
  96,
  [
    oval(48, 48, 47, 47, soft('#C98A58')),
    ...Array.from({ length: 12 }, (_, i) => put(48, 48, line('M0-22L8-42', 4, '#8A5733', 'opacity=".55"'), i * 30)),
    oval(48, 48, 20, 20, soft('#DDE4EB')),
    oval(48, 48, 7, 7, '#6B7786'),
    line('M16 36C20 24 28 16 38 13', 6, '#fff', 'opacity=".55"'),
  ].join(''),
);

const grinder = svg(
  76,
  120,
  [
    rect(18, 0, 40, 40, 10, soft('#6B7786')),
    path('M10 26h56l-6 82c0 8-6 12-12 12H28c-6 0-12-4-12-12z', soft(COLOURS.honey)),
    rect(26, 44, 24, 34, 9, darker(COLOURS.honey, 0.3)),
    oval(38, 54, 7, 7, '#fff'),
    line('M20 36l4 70', 5, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

/** A hoof knife with a hooked tip. */
const paring = svg(
  60,
  170,
  [
    path('M20 104C14 70 16 34 26 14C34-2 56 0 56 16C56 26 44 28 42 20C36 24 38 66 40 104z', down('#F8FBFD', '#A3B0BF')),
    line('M24 92C20 64 22 40 30 22', 3.5, '#fff', 'opacity=".9"'),
    rect(14, 100, 32, 10, 4, soft('#DDE4EB')),
    rect(16, 106, 28, 64, 12, soft('#D98A52')),
    line('M23 116v42', 5, '#fff', 'opacity=".4"'),
    oval(30, 152, 4, 4, '#7A4526'),
  ].join(''),
  lift,
);

const roll = svg(
  124,
  116,
  [
    path('M58 96C84 104 104 96 124 100V76C104 72 84 80 60 72z', down('#FFFFFF', '#E3DAE4')),
    oval(54, 56, 54, 54, soft('#F4EDF4')),
    `<path d="M54 56m-8 0a8 8 0 1 1 16 2a17 17 0 1 1-34-4a27 27 0 1 1 54 6a37 37 0 1 1-74-8" fill="none" stroke="#D3C6D6" stroke-width="4" stroke-linecap="round"/>`,
    put(104, 87, path('M0 8C-9 2-11-7-5-8C-2-9 0-7 0-5C0-7 2-9 5-8C11-7 9 2 0 8z', '#FF8FA6')),
    line('M16 38C20 26 28 18 38 13', 6, '#fff'),
  ].join(''),
  lift,
);

const nail = svg(
  92,
  104,
  [
    line('M14 92L54 34', 13, '#7E8A99'),
    line('M16 84L52 32', 4, '#DDE5EC'),
    put(
      60,
      26,
      oval(0, 0, 31, 17, soft('#8C98A7')) + oval(0, -5, 30, 15, soft('#C9D3DD')) + gleam(-16, -12, 18, 5, 0.9),
      -34,
    ),
  ].join(''),
  lift,
);

const curl = (colour: string, turn: number): Art =>
  svg(56, 42, put(28, 21, line('M-18 8C-20-14 8-18 10-2C10 10-4 8-2 0M10-2C14 8 18 10 22 8', 8, colour), turn));

export default art({
  room: room(
    {
      light: LIGHT,
      wall: ['#E2A26C', '#C98552'],
      pattern: 'planks',
      ink: ['#7A4526', 0.5],
      horizon: -120,
      floor: ['#F2CF86', '#D9A85C'],
      ground: 'plain',
      skirting: '#A9643A',
    },
    windowAt(430, 70, null, undefined, { width: 330, height: 300, frame: '#B5703F', open: true }),
    windowAt(-520, 60, null, undefined, { width: 170, height: 150, frame: '#B5703F' }),
    at(-900, -150, straws(90, 1800, 330, HAY)),
    standsAt(bale, -560, -190),
    standsAt(churn('#D3DCE4'), -380, -186),
    loft,
    at(BASIN.x, BASIN.y, shadowed(basin)),
  ),
  ...lit(LIGHT, {
    左盘: { ...tray(504, 200, 'wood'), density: 0.75 },
    右盘: { ...tray(270, 200, 'wood'), density: 0.75 },
    蹄: hoof,
    红肿: sore,
    药泡: lather(176, 216, {
      outline: 'M-66 0C-66-120 66-120 66 0S-66 120-66 0z',
      isOn: (x, y) => Math.hypot(x / 66, y / 90) < 0.95,
      size: 0.8,
      density: 0.8,
    }),
    细菌: germs,
    老茧: oldSole,
    粗角: roughHorn,
    泥: mud,
    绑好: { ...bandage, density: 1.1 },
    钉子: nail,
    黑斑: svg(46, 42, oval(23, 21, 22, 19, round('#6E5346')) + oval(16, 14, 5, 4, '#fff', 'opacity=".35"')),

    牛头: { ...inHead(cut(HEAD, cow({ without: ['eyes', 'mouth'] })), 340, 264, 210, 151), density: 1.2 },
    牛颈: neck,
    难过: look('sad'),
    平静: look('calm'),
    开心: look('happy'),
    尾巴: svg(
      64,
      230,
      [
        line('M32 0C20 50 44 90 30 150', 17, '#F6EADD'),
        path(
          'M30 128C52 140 64 180 44 222C36 214 34 214 30 226C22 212 18 212 10 216C-4 180 10 142 30 128z',
          soft('#7A6058'),
        ),
        line('M30 150C28 170 22 184 22 198M38 152C42 170 42 184 40 198', 4, '#fff', 'opacity=".25"'),
      ].join(''),
    ),
    草帽: svg(
      270,
      120,
      [
        oval(135, 84, 134, 34, soft('#EBC26A')),
        path('M66 82C62 20 96 0 135 0S208 20 204 82C170 98 100 98 66 82z', soft('#F7D684')),
        path('M64 70C100 88 170 88 206 70L205 84C170 100 100 100 66 84z', soft(COLOURS.coral)),
        line('M84 34C110 46 160 46 186 34M76 54C110 66 160 66 194 54', 4, '#D9A648', 'opacity=".6"'),
        line('M30 84C80 110 190 110 240 84', 4, '#D9A648', 'opacity=".6"'),
        gleam(96, 12, 44, 7, 0.5),
      ].join(''),
      lift,
    ),

    水枪: waterGun(COLOURS.sky, COLOURS.coral),
    磨盘: { ...disc, ...lift },
    磨机: grinder,
    刮刀: paring,
    钳子: pliers(COLOURS.mint),
    消毒液: spray(COLOURS.lilac),
    药: foamCan(COLOURS.leaf, cross('#4CAF6E')),
    绑带: roll,
    碎角1: curl('#B3977C', 0),
    碎角2: curl('#8F735B', 100),
    碎茧1: curl('#E0C090', 30),
    碎茧2: curl('#C79D68', 140),
  }),
});
