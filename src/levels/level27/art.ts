// A bedroom after a very creative afternoon.

import { type Art, art, icon, iconBody, svg, targets } from '../../art/define.ts';
import { ghosts } from '../../art/ghosts.ts';
import {
  at,
  bedAt,
  COLOURS,
  cupboardAt,
  darker,
  heart,
  lamplight,
  line,
  lit,
  path,
  paw,
  pendantAt,
  put,
  rect,
  room,
  rugAt,
  shadowed,
  shining,
  soft,
  tableAt,
  windowAt,
} from '../../art/rooms.ts';

const lift = { shadow: 'lift' } as const;

const things = {
  抱枕: svg(
    104,
    92,
    `<path d="M52 90C-6 54-8 6 26 4c16 0 24 12 26 20C54 16 62 4 78 4c34 2 32 50-26 86z" fill="${soft('#FF8B7A')}"/><path d="M16 34c0-10 6-16 14-17" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".6"/>`,
    lift,
  ),
  小熊: icon('teddy-bear', 108, lift),
  '4': icon('books', 92, lift),
  闹钟: icon('alarm-clock', 72, lift),
  书包: icon('backpack', 104, lift),
  帽子: icon('billed-cap', 84, lift),
  上衣: icon('t-shirt', 82, lift),
  裙子: icon('dress', 96, lift),
  足球: icon('soccer-ball', 70, lift),
  吉他: icon('guitar', 150, { ...lift, turn: 40 }),
  拖鞋: svg(
    112,
    44,
    [0, 56]
      .map(
        (x) =>
          `<g transform="translate(${x} 0)">${rect(0, 14, 54, 28, 14, '#E0574A')}${rect(0, 8, 54, 26, 13, soft('#FF9C8A'))}${rect(26, 2, 28, 30, 13, soft('#FFD24D'))}<circle cx="40" cy="14" r="4" fill="#fff"/></g>`,
      )
      .join(''),
    lift,
  ),
  bind3: icon('glasses', 66, lift),
  '16': svg(
    74,
    92,
    `${rect(18, 0, 38, 14, 7, '#5FB0D8')}<path d="M20 12h34c2 18 20 22 20 46 0 22-14 34-37 34S0 80 0 58c0-24 18-28 20-46z" fill="${soft('#7CC8EE')}"/><path d="M12 52c0-8 4-14 10-18" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".6"/>`,
    lift,
  ),
  bind15: svg(
    96,
    110,
    `<path d="M40 60v50M52 56v54M60 62l-2 48" stroke="#4CA873" stroke-width="6" stroke-linecap="round"/>${iconBody('tulip', 28, 44, 54, 14)}${iconBody('hibiscus', 52, 28, 48)}${iconBody('tulip', 72, 46, 52, -14)}`,
    lift,
  ),
  '18': svg(
    112,
    96,
    `<path d="M24 8h64c18 14 24 28 24 44 0 26-22 44-56 44S0 78 0 52C0 36 6 22 24 8z" fill="#DDF3FF" opacity=".75"/><path d="M6 40c30 10 70 10 100 0 4 4 6 8 6 14 0 24-22 42-56 42S0 78 0 54c0-6 2-10 6-14z" fill="#7CC8EE" opacity=".75"/><ellipse cx="56" cy="84" rx="36" ry="9" fill="#FFD9A8"/><rect x="20" y="2" width="72" height="11" rx="5.500" fill="#BFE6FF"/><path d="M14 40c2-9 6-15 11-20" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/>`,
    lift,
  ),
  bind17: icon('tropical-fish', 50, lift),
  垃圾桶: icon('wastebasket', 112, lift),
  ticket19: svg(
    96,
    122,
    `${rect(6, 0, 84, 118, 14, soft('#9BEBCB'))}<path d="M6 84h84v12H6zM6 100h84v6H6z" fill="#fff" opacity=".8"/><path d="M12 118v4M24 118v4M36 118v4M48 118v4M60 118v4M72 118v4M84 118v4" stroke="#4CC79B" stroke-width="4" stroke-linecap="round"/><path d="M18 12v60" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".5"/>`,
    lift,
  ),
};

/** The headboard behind the pillow. Each side is carved like an ear. */
const headboard = shadowed(
  path('M-226-60V-262c0-34 24-52 44-30 14-14 44-14 58 0 20-22 44-4 44 30V-60z', soft(COLOURS.wood)) +
    path('M-206-80V-250c26-18 80-18 106 0V-80z', darker(COLOURS.wood, 0.1)),
);

/** A patchwork quilt with paw prints, hearts and a frill, made for a cat. */
const quilt = [
  ...[0, 1, 2].flatMap((column) =>
    [0, 1].map((row) => {
      const [x, y] = [36 + column * 56, -142 + row * 58];
      const isPaw = (column + row) % 2 === 0;
      return (
        rect(x - 26, y - 27, 52, 54, 8, isPaw ? '#FFD3E0' : '#FFF0B8', 'opacity=".9"') +
        put(x, y, isPaw ? paw('#FF9DB6') : heart('#FFB84D'), 0, isPaw ? 0.62 : 1.1)
      );
    }),
  ),
  path(`M-54-34${'a14 12 0 0 0 28 0'.repeat(9)}v-10H-54z`, '#FFFFFF'),
].join('');

const crayon = (colour: string, d: string, width = 11) => line(d, width, colour, 'opacity=".92"');

/** Creates a crayon drawing for the wall. */
const graffiti = (width: number, height: number, ...strokes: string[]): Art =>
  svg(width, height, strokes.join(''), { cover: true });

const { '4': books, '18': bowl, bind3, bind17, 书包, 上衣, 裙子, 帽子, 足球 } = things;
const inCupboard = { '4': books, '18': bowl, bind3, bind17, 书包, 上衣, 裙子, 帽子, 足球 };

export default art(
  lit('lamp', {
    room: room(
      {
        light: 'lamp',
        wall: ['#F2E9FF', '#E4D6FB'],
        pattern: 'stars',
        horizon: -150,
        ground: 'boards',
        skirting: '#FFFFFF',
      },
      windowAt(-428, 202, COLOURS.honey, undefined, { width: 160, height: 136 }),
      pendantAt(-250, 270, COLOURS.coral, 120),
      shining(lamplight(-250, 190, 230, 210)),
      rugAt(40, -268, 560, 130, ['#FFB4C4', '#FFD3DD', '#FFE9EE']),
      at(-430, -198, headboard),
      bedAt(-430, -198, 440, '#8FB8FF'),
      at(-430, -198, quilt),
      tableAt(-98, -92, 176, 120, COLOURS.wood, COLOURS.rose),
      cupboardAt(
        490,
        10,
        330,
        400,
        [
          [18, 18, 160, 250],
          [194, 18, 118, 116],
          [194, 150, 118, 118],
          [18, 284, 294, 98],
        ],
        COLOURS.white,
      ),
      at(490, 10, `${rect(-140, -164, 148, 9, 4.5, '#A9592C')}`),
      at(
        284,
        -6,
        `${rect(-52, 0, 104, 14, 7, soft(COLOURS.honey))}<circle cx="-30" cy="16" r="8" fill="#A9592C"/><circle cx="30" cy="16" r="8" fill="#A9592C"/>`,
      ),
    ),
    ...things,
    ...targets(things, 0.2),
    // Pale copies of the items that belong in the dark cupboard, where silhouettes would not be visible.
    ...ghosts(inCupboard),
    ticket1: graffiti(
      170,
      130,
      crayon('#FF6B5C', 'M30 110C10 60 26 26 36 14l22 26c18-6 36-6 54 0l22-26c10 14 26 46 6 96-30 22-80 22-110 0z'),
      crayon('#FF6B5C', 'M62 70v2M108 70v2M80 88q5 6 10 0', 12),
    ),
    ticket2: graffiti(
      150,
      130,
      crayon(
        '#FFB03B',
        'M75 35a30 30 0 1 0 .1 0M75 8v8M75 114v8M20 65h8M122 65h8M36 26l7 7M107 97l7 7M114 26l-7 7M43 97l-7 7',
      ),
    ),
    ticket3: graffiti(
      230,
      120,
      crayon('#4CC79B', 'M14 70c20-60 40 50 60 0s40 50 60 0 40 50 60 0 20 10 24 0', 15),
      crayon('#5FB8EA', 'M20 104c50-16 130-16 190 0', 13),
    ),
    ticket4: graffiti(
      130,
      120,
      crayon('#B794EC', 'M65 106C10 70 12 22 40 20c16 0 24 14 25 22 1-8 9-22 25-22 28 2 30 50-25 86z'),
    ),
    paper: svg(
      70,
      64,
      `<path d="M17 10l18-8 22 7 11 18-3 22-20 13-26-3L3 43 5 22z" fill="${soft('#FFFFFF')}"/><path d="M17 10l13 17L5 22M30 27l27-18M30 27l15 13 23-13M30 27L19 59M45 40l0 22M45 40l20 9" fill="none" stroke="#CDB9A2" stroke-width="2.500" stroke-linejoin="round"/>`,
      lift,
    ),
    candy: icon('candy', 58, lift),
    bone: icon('bone', 66, lift),
  }),
);
