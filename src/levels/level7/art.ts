// A bedroom in the evening: an empty wardrobe, and a bag with everything that belongs in the wardrobe.

import { type Art, art, icon, svg } from '../../art/define.ts';
import {
  across,
  at,
  COLOURS,
  cut,
  darker,
  down,
  ghosts,
  gleam,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  round,
  rugAt,
  scatter,
  shadowed,
  soft,
  windowAt,
} from '../../art/rooms.ts';
import { surface } from '../../art/surfaces.ts';
import { DOOR, FIELDS, STAND, WARDROBE } from './places.ts';

const lift = { shadow: 'lift' } as const;
const GOLD = down('#FFE9AE', '#E2A94C');
const LACQUER = '#FFF1DE';

// ---- clothes on their hangers, 108 units wide

const hanger = line('M54 26V18c0-10 13-8 11 1', 5, '#B9C4CF') + line('M54 26L16 46M54 26L92 46', 8, '#C98A52');

const garment = (height: number, body: string) => svg(108, height, hanger + body, lift);

const DRESS =
  'M36 36c4 10 32 10 36 0l10 4c0 14-4 26-4 40l24 102c1 6-2 8-6 8-28 6-56 6-84 0-4 0-7-2-6-8L30 80c0-14-4-26-4-40z';
const dress = garment(
  200,
  cut(
    DRESS,
    rect(0, 30, 108, 170, 0, soft(COLOURS.coral)) +
      scatter(13, 100, 130, (x, y) => oval(x + 4, y + 66, 5, 5, '#FFF3DC')) +
      path('M0 176q9-10 18 0t18 0 18 0 18 0 18 0 18 0V200H0z', '#FFF8EE') +
      rect(20, 74, 70, 11, 5, '#FFF8EE') +
      path('M40 90L20 190M68 90l20 100M54 90v100', 'none', 'stroke="#A43F38" stroke-width="4" opacity=".14"'),
  ) + put(54, 80, heart(COLOURS.honey), 0, 0.5),
);

const JUMPER =
  'M38 34c6 10 26 10 32 0 14 2 24 8 28 20l10 62c0 5-3 8-8 8h-8c-3 0-5-2-6-5l-4-19v46c0 6-3 8-8 8H34c-5 0-8-2-8-8V100l-4 19c-1 3-3 5-6 5H8c-5 0-8-3-8-8l10-62c4-12 14-18 28-20z';
const jumper = garment(
  156,
  cut(
    JUMPER,
    surface('knit', 108, 156, '#6FB6EA') +
      rect(0, 82, 108, 24, 0, '#FFF8EE', 'opacity=".9"') +
      [20, 54, 88].map((x) => put(x, 94, heart(COLOURS.coral), 0, 0.42)).join('') +
      rect(20, 144, 70, 12, 0, darker('#6FB6EA', 0.1)),
  ) + line('M38 35c6 10 26 10 32 0', 8, lighter('#6FB6EA', 0.3)),
);

const HOODIE =
  'M30 40c-14 4-20 12-23 24L0 138c0 5 3 8 8 8h10c4 0 6-2 6-6l4-34v72c0 6 3 8 8 8h38c5 0 8-2 8-8v-72l4 34c0 4 2 6 6 6h10c5 0 8-3 8-8l-7-74c-3-12-9-20-23-24z';
/** A hoodie with cat's ears on its hood. */
const hoodie = garment(
  204,
  put(
    0,
    14,
    [
      path('M24 44C22 20 24 8 30 8c5 0 12 10 16 15 5-2 11-2 16 0 4-5 11-15 16-15 6 0 8 12 6 36z', soft('#F58BA2')),
      path('M31 20c-2 4-2 10-1 14l9-7zM77 20c2 4 2 10 1 14l-9-7z', '#FF9C8A'),
      path('M34 46c0-16 40-16 40 0 0 10-40 10-40 0z', darker('#F58BA2', 0.5)),
      path(HOODIE, soft('#FFA6B8')),
      line('M54 52V184', 4, '#FFF3DC'),
      rect(34, 130, 40, 34, 12, '#E8748E', 'opacity=".5"'),
      put(54, 96, paw('#FFF3DC'), 0, 0.6),
      line('M46 52v18M62 52v18', 4, '#FFF8EE'),
      line('M12 70c2-8 5-13 10-16', 5, '#fff', 'opacity=".6"'),
    ].join(''),
  ),
);

const SKIRT = 'M30 44H78l26 78c1 5-1 8-5 9-30 7-60 7-90 0-4-1-6-4-5-9z';
const skirt = garment(
  138,
  cut(
    SKIRT,
    surface('cloth', 108, 138, '#F7C35C') +
      path('M40 50L24 138M54 50v88M68 50l16 88', 'none', 'stroke="#9C5A1E" stroke-width="4" opacity=".22"') +
      rect(24, 42, 60, 13, 0, darker('#F7C35C', 0.25)),
  ) +
    rect(30, 36, 10, 16, 3, '#B9C4CF') +
    rect(68, 36, 10, 16, 3, '#B9C4CF'),
);

// ---- earrings, in pairs

const earrings = (colour: string, drop: string) =>
  svg(
    76,
    72,
    [22, 54]
      .map(
        (x) => line(`M${x} 20V8c0-6 9-6 9 1`, 3.5, '#E2A94C') + oval(x, 22, 6, 6, round('#FFE08A')) + put(x, 46, drop),
      )
      .join('') + line('M14 40c1-4 3-6 6-8', 3, '#fff', 'opacity=".8"'),
    { ...lift, tint: colour },
  );

// ---- boxes: separate pictures of body and lid

interface Look {
  width: number;
  height: number;
  colour: string;
  inside: string;
}

const boxes = {
  盒子1: {
    width: 134,
    height: 62,
    colour: COLOURS.rose,
    inside: scatter(12, 134, 62, (x, y) => oval(x, y, 4.5, 4.5, '#fff', 'opacity=".8"')),
  },
  盒子2: {
    width: 134,
    height: 62,
    colour: COLOURS.mint,
    inside: [0, 1, 2, 3, 4].map((i) => rect(10 + i * 27, 0, 12, 62, 0, '#fff', 'opacity=".55"')).join(''),
  },
  首饰箱: {
    width: 150,
    height: 74,
    colour: COLOURS.sky,
    inside: `${rect(0, 52, 150, 8, 0, GOLD)}${[30, 120].map((x) => put(x, 28, heart('#fff', 'opacity=".5"'), 0, 0.56)).join('')}`,
  },
} satisfies Record<string, Look>;

const LID = 30;

const body = ({ width, height, colour, inside }: Look) =>
  `<clipPath id="${colour}"><rect width="${width}" height="${height}" rx="11"/></clipPath><g clip-path="url(#${colour})">${rect(0, 0, width, height, 0, soft(colour))}${inside}${rect(0, 0, width, 9, 0, '#6B3F2A', 'opacity=".16"')}</g>`;

const lid = ({ width, colour }: Look, isGolden: boolean) =>
  rect(0, 0, width + 8, LID + 8, 11, soft(lighter(colour, 0.16))) +
  gleam(12, 5, width - 16, 5, 0.65) +
  (isGolden ? rect(0, LID - 9, width + 8, 7, 0, GOLD) : rect(width / 2 - 8, 0, 24, LID + 8, 0, '#fff', 'opacity=".6"'));

const clasp = path('M-14-14H14V6c0 18-28 18-28 0z', GOLD) + put(0, 0, heart('#C9822E'), 0, 0.34);

const parts = Object.fromEntries(
  Object.entries(boxes).flatMap(([name, look]) => {
    const { width, height } = look;
    const isGolden = name === '首饰箱';
    const front = body(look) + (isGolden ? put(width / 2, 14, clasp) : '');
    const shut = put(4, LID, front) + lid(look, isGolden);
    return [
      [`${name}身`, svg(width, height, front, lift)],
      [`${name}盖`, svg(width + 8, LID + 8, lid(look, isGolden), lift)],
      [`影${name}`, svg(width + 8, height + LID, `<g opacity=".4">${shut}</g>`, { density: 1 })],
    ];
  }),
) as { [Name in keyof typeof boxes as `${Name}身` | `${Name}盖` | `影${Name}`]: Art };

const things = {
  连衣裙: dress,
  毛衣: jumper,
  猫猫衫: hoodie,
  短裙: skirt,
  皇冠: icon('crown', 104, lift),
  草帽: icon('womans-hat', 116, lift),
  折扇: icon('folding-hand-fan', 100, lift),
  舞鞋: icon('ballet-shoes', 112, lift),
  爱心耳环: earrings('#FFFFFF', heart(soft(COLOURS.coral))),
  水滴耳环: earrings(
    '#FFFFFF',
    path('M0-22C12-6 16 2 16 9 16 28-16 28-16 9-16 2-12-6 0-22z', soft('#57B7E6')) +
      oval(-5, 8, 4, 6, '#fff', 'opacity=".7"'),
  ),
  /** The secret diary. */
  日记: svg(
    82,
    84,
    [
      rect(4, 4, 78, 80, 9, '#FFFDF6'),
      line('M78 12V78M74 12V78', 2, '#E3CDB4'),
      rect(0, 0, 74, 84, 9, soft('#8D66CC')),
      rect(0, 0, 13, 84, 6, '#6B49A8', 'opacity=".6"'),
      put(42, 38, heart(COLOURS.honey), 0, 0.9),
      rect(58, 30, 24, 18, 5, GOLD),
      oval(66, 39, 3, 3, '#7A4526'),
      gleam(18, 6, 48, 5, 0.5),
    ].join(''),
    lift,
  ),
};

// ---- the wardrobe

const field = ({ x, y, width: w, height: h }: { x: number; y: number; width: number; height: number }) =>
  at(
    x,
    y,
    [
      rect(-w / 2, -h / 2, w, h, 16, down('#9C88B8', '#D3C6E4')),
      rect(-w / 2, -h / 2, w, 26, 14, down('#4A376055', '#4A376000')),
      rect(-w / 2, -h / 2, 12, h, 6, across('#4A376033', '#4A376000')),
      rect(-w / 2 + 8, h / 2 - 9, w - 16, 5, 2.5, '#fff', 'opacity=".45"'),
    ].join(''),
  );

const panel = (w: number, h: number, inside: string) =>
  [
    rect(0, 0, w, h, 14, soft(LACQUER)),
    rect(14, 14, w - 28, h - 28, 14, 'none', `stroke="${darker(LACQUER, 0.16)}" stroke-width="5"`),
    gleam(14, 5, w - 28, 5, 0.9),
    put(w / 2, h / 2, inside),
  ].join('');

const [W, H] = [WARDROBE.width, WARDROBE.height];
const { rail, cabinet } = FIELDS;

const wardrobe = [
  at(
    WARDROBE.x,
    WARDROBE.y,
    [
      oval(0, H / 2 + 2, W * 0.53, 16, '#5C3019', 'opacity=".25"'),
      ...[-1, 1].map((side) => rect(side * (W / 2 - 50) - 24, H / 2 - 14, 48, 28, 10, darker(LACQUER, 0.5))),
      shadowed(rect(-W / 2, -H / 2, W, H, 30, soft(LACQUER))),
      gleam(-W / 2 + 26, -H / 2 + 5, W - 52, 5, 0.9),
    ].join(''),
  ),
  ...Object.values(FIELDS).map(field),
  at(
    rail.x,
    rail.y + rail.height / 2 - 22,
    shadowed(rect(-rail.width / 2, -7, rail.width, 14, 5, down('#F4F7FA', '#A9B6C4')), 'lift') +
      gleam(-rail.width / 2 + 6, -5, rail.width - 12, 3, 0.9),
  ),
  // The right half of the cabinet never opens.
  at(
    cabinet.x + 104,
    cabinet.y,
    put(
      -118,
      -DOOR.height / 2,
      panel(
        DOOR.width + 12,
        DOOR.height,
        [-30, 30]
          .map((y) => rect(-62, y - 22, 124, 44, 12, darker(LACQUER, 0.08)) + oval(0, y, 9, 9, round('#FFC457')))
          .join(''),
      ),
    ),
  ),
  at(
    STAND.x,
    STAND.y,
    [
      oval(0, 74, 62, 9, '#6B3F2A', 'opacity=".25"'),
      shadowed(path('M-7-66H7V56c26 2 40 8 42 18H-49c2-10 16-16 42-18z', GOLD), 'lift'),
      shadowed(rect(-74, -70, 148, 15, 7, GOLD), 'lift'),
      gleam(-66, -67, 132, 4, 0.8),
      ...[-52, -20, 20, 52].map((x) => oval(x, -62, 3, 3, '#9C6A24')),
    ].join(''),
  ),
];

export default art({
  room: room(
    {
      light: 'sunset',
      wall: '#9CCBA8',
      pattern: 'stripes',
      ink: ['#FFFFFF', 0.3],
      horizon: -176,
      floor: ['#E9A878', '#C97F55'],
    },
    windowAt(520, 96, COLOURS.rose, undefined, { width: 190, height: 170 }),
    rugAt(-110, -296, 1120, 150, [COLOURS.rose, '#FFE3D2', '#FFD0C4']),
    ...wardrobe,
  ),
  ...lit('sunset', {
    ...things,
    ...parts,
    移门: svg(
      DOOR.width,
      DOOR.height,
      panel(DOOR.width, DOOR.height, put(0, -2, paw(COLOURS.coral, 'opacity=".8"'), 0, 1.5)) +
        rect(DOOR.width - 26, DOOR.height / 2 - 30, 12, 60, 6, GOLD),
      lift,
    ),
  }),
  ...ghosts(things),
  里: svg(124, 22, rect(0, 0, 124, 22, 8, down('#6E3F2A', '#9A6242')), { density: 1 }),
  袋子: svg(
    236,
    262,
    [
      oval(118, 250, 104, 11, '#5C3019', 'opacity=".25"'),
      path('M52 44c12-16 26-14 34-4 8-22 30-26 42-10 12-16 34-10 40 8 14-6 22 0 26 10v34H50z', soft(COLOURS.sky)),
      path('M86 40c8-22 30-26 42-10l-6 50H84z', soft(COLOURS.honey)),
      oval(118, 74, 84, 24, down('#7A4A30', '#A26A48')),
      path('M58 70c12-20 28-14 40 2 12-14 30-12 40 2 10-12 28-12 38-2l-6 24H64z', soft(COLOURS.coral)),
      shadowed(
        path(
          'M34 74c20 22 148 22 168 0 10 18 4 32-2 42 22 40 34 90 22 118-6 14-34 20-104 20S20 248 14 234C2 206 14 156 36 116c-6-10-12-24-2-42z',
          soft('#F6DDB4'),
        ),
        'lift',
      ),
      path('M36 116c40 16 124 16 164 0', 'none', 'stroke="#C98A52" stroke-width="8" stroke-linecap="round"'),
      line('M150 122c8 16 4 30 14 44M160 121c14 10 20 22 34 28', 6, '#C98A52'),
      oval(166, 170, 7, 8, COLOURS.coral),
      oval(198, 152, 7, 8, COLOURS.coral),
      put(110, 190, paw('#D9A066', 'opacity=".8"'), -6, 1.3),
      line('M34 150c-8 22-12 42-10 62', 9, '#fff', 'opacity=".6"'),
      path(
        'M60 130c-6 30-8 70-4 108M178 134c10 34 12 70 6 104',
        'none',
        'stroke="#A9713E" stroke-width="5" opacity=".16"',
      ),
    ].join(''),
  ),
});
