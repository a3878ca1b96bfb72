// A sneaker shop at night: a lit cabinet with sliding panes, a box of shoes, and a neon sign.

import { art, icon, svg } from '../../art/define.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  ghosts,
  gleam,
  lighter,
  line,
  lit,
  neonAt,
  oval,
  path,
  paw,
  plantAt,
  put,
  rect,
  room,
  rugAt,
  shadowed,
  shining,
  soft,
  stoolAt,
  thing,
  words,
} from '../../art/rooms.ts';
import { CABINET, DOOR, FIELDS } from './places.ts';
import { pump, SHOES } from './shoes.art.ts';

const lift = { shadow: 'lift' } as const;
const FRAME = '#FF8FB8';
const PRICES = Object.keys(SHOES).map((name) => name.slice(2));

const [W, H] = [CABINET.width, CABINET.height];

const cabinet = [
  oval(0, H / 2 + 20, W * 0.52, 14, '#2B2050', 'opacity=".5"'),
  ...[-1, 1].map((side) => rect(side * (W / 2 - 60) - 26, H / 2 - 10, 52, 30, 8, darker(FRAME, 0.5))),
  shadowed(rect(-W / 2, -H / 2, W, H, 24, soft(FRAME))),
  gleam(-W / 2 + 22, -H / 2 + 5, W - 44, 5, 0.6),
].join('');

/** A field of the cabinet, lit from above. */
const field = ({ x, y }: { x: number; y: number }) =>
  at(
    x,
    y,
    [
      rect(-DOOR.width / 2 + 2, -DOOR.height / 2, DOOR.width - 4, DOOR.height, 8, down('#EBDDFB', '#BCA6E6')),
      path(
        `M${-DOOR.width / 2 + 40} ${-DOOR.height / 2}h${DOOR.width - 80}l26 ${DOOR.height - 14}h${-DOOR.width + 28}z`,
        down('#FFFFFFC0', '#FFFFFF00'),
      ),
      rect(-DOOR.width / 2 + 16, -DOOR.height / 2 + 4, DOOR.width - 32, 6, 3, '#FFFFFF'),
      rect(-DOOR.width / 2 + 2, DOOR.height / 2 - 12, DOOR.width - 4, 12, 5, down('#9F86D0', '#8068B8')),
    ].join(''),
  );

const priceTag = (price: string, i: number) => {
  const { x, y } = FIELDS[i >> 1]!;
  return at(
    x + (i % 2 ? 51 : -51),
    y - DOOR.height / 2 - 12,
    shadowed(rect(-47, -15, 94, 30, 9, '#FFF6DC'), 'lift') + words(price, 0, 10, 29, '#D8402C'),
  );
};

/** Letters made of neon tubes. */
const tubes = (text: string, size: number, colour: string) =>
  [
    [size * 0.3, 0.16],
    [size * 0.16, 0.3],
  ]
    .map(([width, opacity]) =>
      words(text, 0, size * 0.36, size, colour, `stroke="${colour}" stroke-width="${width}" opacity="${opacity}"`),
    )
    .join('') + words(text, 0, size * 0.36, size, '#FFFFFF', `stroke="${colour}" stroke-width="3"`);

const SNEAKER =
  'M-88 26C-92 0-82-18-80-40c8 10 30 12 44-4l14-16c16 36 40 48 74 56 28 6 36 14 36 34zM-88 26v18H88V30M-14-34l16-10M-2-20l16-10M14-8l16-10';

/** A poster with a crossed-out high heel. */
const poster = [
  shadowed(rect(-92, -84, 184, 168, 20, soft('#FFF3E6')), 'lift'),
  oval(0, -14, 52, 52, '#FFFFFF'),
  put(0, -12, '<icon name="high-heeled-shoe" x="0" y="0" size="64" turn="0"/>'),
  oval(0, -14, 52, 52, 'none', 'stroke="#F4523F" stroke-width="11"'),
  line('M-36 22L36-50', 11, '#F4523F'),
  words('只卖潮鞋', 0, 70, 30, '#7A4526'),
].join('');

const BOX = '#FF8A5C';

const sign = (text: string) => rect(0, 0, 210, 96, 24, '#3A2E6E') + put(105, 46, text);

export default art({
  room: room(
    {
      light: 'neon',
      wall: ['#A79BE0', '#8A7FCB'],
      pattern: 'bricks',
      ink: ['#FFFFFF', 0.14],
      horizon: -104,
      floor: ['#A9A2DC', '#7F78BC'],
      ground: 'tiles',
      skirting: '#C9B8F4',
    },
    rugAt(-90, -262, 1010, 190, ['#FF8FB8', '#FFD3E4', '#F7C0DA']),
    plantAt(-606, -140, 'leafy', COLOURS.mint, 0.7),
    stoolAt(-498, -150, COLOURS.coral, 110),
    thing('skateboard', 612, -60, 130, 74),
    shining(
      at(430, 158, poster),
      at(CABINET.x, CABINET.y, cabinet),
      neonAt(-540, 176, SNEAKER, '#5FE9FF', 0.86),
      ...FIELDS.map(field),
      ...PRICES.map(priceTag),
    ),
  ),
  ...lit('neon', SHOES),
  ...ghosts(SHOES, 0.42),
  女鞋子31: icon('high-heeled-shoe', 92, lift),
  女鞋子32: pump('#B58BF0', '#FFD257'),
  玻璃门: svg(
    DOOR.width,
    DOOR.height,
    [
      rect(0, 0, DOOR.width, DOOR.height, 9, down('#D8F3FF30', '#A9CFF526')),
      path(
        `M24 ${DOOR.height}L104 0h40L64 ${DOOR.height}zM86 ${DOOR.height}L166 0h14L100 ${DOOR.height}z`,
        '#fff',
        'opacity=".2"',
      ),
      shadowed(
        rect(3, 3, DOOR.width - 6, DOOR.height - 6, 7, 'none', 'stroke="#F3F7FF" stroke-width="6"') +
          rect(9, DOOR.height / 2 - 32, 12, 60, 6, soft('#FFD257')),
        'lift',
      ),
    ].join(''),
  ),
  关门: svg(210, 96, sign(words('休息中', 0, 18, 50, '#6A5AA8'))),
  营业中: svg(210, 96, sign(tubes('营业中', 50, '#FF5FA8'))),
  身: svg(
    248,
    126,
    [
      oval(124, 120, 122, 9, '#2B2050', 'opacity=".34"'),
      shadowed(rect(6, 0, 236, 120, 12, soft(BOX)), 'lift'),
      rect(6, 78, 236, 10, 0, '#FFF3DC', 'opacity=".85"'),
      put(124, 46, paw('#FFF3DC'), 0, 1.05),
      gleam(18, 7, 212, 5, 0.4),
    ].join(''),
  ),
  盖: svg(
    260,
    50,
    shadowed(rect(0, 0, 260, 50, 12, soft(lighter(BOX, 0.16))), 'lift') +
      gleam(14, 6, 232, 6, 0.6) +
      rect(0, 36, 260, 8, 0, '#FFF3DC', 'opacity=".85"'),
  ),
  /** The dark inside of the box, with the eyes of the cat. */
  里: svg(
    230,
    60,
    [
      rect(0, 0, 230, 60, 6, down('#3A2030', '#5C3019')),
      path('M80 60c-4-26-2-46 4-54 8 0 14 8 18 14h26c4-6 10-14 18-14 6 8 8 28 4 54z', '#2A1824'),
      ...[98, 132].map(
        (x) => oval(x, 31, 10, 10, '#FFE27A') + oval(x, 32, 4, 8, '#2A1824') + oval(x - 3, 27, 2.5, 2.5, '#fff'),
      ),
    ].join(''),
  ),
});
