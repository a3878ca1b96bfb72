// A kitchen worktop from above: a drawer for tools, a stove, bowls, and a cat that sleeps in a pot.

import { curledBody, curledHead } from '../../art/animals.ts';
import { art, svg, target, targets } from '../../art/define.ts';
import {
  at,
  COLOURS,
  cupboardAt,
  cut,
  darker,
  down,
  fromAbove,
  gleam,
  glow,
  type Hollow,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { surface } from '../../art/surfaces.ts';
import {
  bowlAbove,
  fork,
  knife,
  ladle,
  lidAbove,
  potAbove,
  rollingPin,
  spatula,
  spoon,
  whisk,
} from '../../art/tools.ts';

const MINT = COLOURS.mint;
const fish = put(
  0,
  0,
  path('M-18 0C-8-13 10-12 18 0 10 12-8 13-18 0zM-15 0l-13-10v20z', COLOURS.coral) + oval(9, -3, 2.4, 2.4, '#fff'),
);

const things = {
  叉子: fork(MINT),
  勺子: spoon(MINT),
  餐刀: knife(MINT),
  锅铲: spatula(COLOURS.coral),
  汤勺: ladle(COLOURS.coral),
  擀面杖: rollingPin(),
  打蛋器: whisk(),
  大碗: bowlAbove(COLOURS.sky, 172),
  中碗: bowlAbove(COLOURS.honey, 130),
  小碗: bowlAbove(COLOURS.rose, 92, put(0, 0, fish, 0, 0.9)),
  汤锅: potAbove(COLOURS.coral, 206),
  锅盖: lidAbove(COLOURS.coral, 196),
};

/** Compartments of the drawer: columns for upright tools, and two below for tools that lie across. */
const COMPARTMENTS: Hollow[] = [
  [16, 16, 70, 186],
  [98, 16, 76, 186],
  [186, 16, 66, 186],
  [264, 16, 92, 186],
  [368, 16, 98, 186],
  [16, 214, 256, 74],
  [284, 214, 182, 74],
];

/** A glowing ring of the stove. */
const ring = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    oval(0, 0, r, r, '#3B3640') +
      [1, 0.78, 0.56, 0.34]
        .map((share) =>
          oval(0, 0, r * share - 8, r * share - 8, 'none', 'stroke="#FF8A5C" stroke-width="5" opacity=".55"'),
        )
        .join(''),
  );

const knob = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    shadowed(oval(0, 0, 17, 17, soft('#F4F8FB')), 'lift') + put(0, 0, rect(-2.5, -14, 5, 14, 2.5, COLOURS.coral), turn),
  );

/** Outer radius of the clay pot. */
const R = 164;
const GLAZE = '#5E9BB8';

/** The clay pot without its rim. The rim is a separate picture, since the cat lies between the two. */
const pot = svg(
  2.36 * R,
  2 * R,
  [
    ...[-1, 1].map((side) =>
      put(
        1.18 * R + side * R * 1.02,
        R,
        rect(-26, -46, 52, 92, 22, soft(darker(GLAZE, 0.12))) + rect(-10, -28, 20, 56, 10, darker(GLAZE, 0.5)),
      ),
    ),
    oval(1.18 * R, R, R, R, soft(GLAZE)),
    oval(1.18 * R, R, R * 0.86, R * 0.86, down('#6E4A3A', '#A87A5C')),
  ].join(''),
  { shadow: 'rest' },
);

const rim = svg(
  2 * R,
  2 * R,
  [
    `<mask id="rim"><rect width="${2 * R}" height="${2 * R}" fill="#fff"/><circle cx="${R}" cy="${R}" r="${R * 0.84}" fill="#000"/></mask>`,
    `<clipPath id="in"><circle cx="${R}" cy="${R}" r="${R * 0.86}"/></clipPath>`,
    `<g clip-path="url(#in)"><circle cx="${R}" cy="${R + 12}" r="${R * 0.93}" fill="none" stroke="#5C3019" stroke-width="30" opacity=".34"/></g>`,
    `<g mask="url(#rim)">${oval(R, R, R, R, soft(GLAZE))}${oval(R, R, R * 0.95, R * 0.95, 'none', `stroke="${lighter(GLAZE, 0.35)}" stroke-width="9"`)}</g>`,
    ...Array.from({ length: 12 }, (_, i) =>
      put(R, R, put(0, -R * 0.92, i % 2 ? oval(0, 0, 4, 4, '#FFF3DC') : put(0, 0, heart('#FFF3DC'), 0, 0.3)), i * 30),
    ),
    line(`M${R * 0.13} ${R * 0.7}A${R * 0.93} ${R * 0.93} 0 0 1 ${R * 0.62} ${R * 0.16}`, 6, '#fff', 'opacity=".8"'),
  ].join(''),
);

/** Outline of the tea towel when it is spread over the cat as a blanket. */
const CLOTH =
  'M34 8C76-8 116 14 130 62 144 112 126 164 84 190 60 202 36 196 22 178 10 160 38 132 42 100 46 68 12 36 34 8z';
const spread = svg(
  140,
  198,
  cut(
    CLOTH,
    surface('cloth', 140, 198, COLOURS.leaf) +
      path(CLOTH, 'none', 'stroke="#fff" stroke-width="13" opacity=".8"') +
      oval(80, 40, 60, 60, glow('#FFFFFF77', '#FFFFFF00')) +
      line('M104 40C84 74 84 120 92 166M66 22C64 50 66 70 66 96', 11, '#3F7A5A', 'opacity=".14"'),
  ),
  { shadow: 'lift' },
);
const folded = svg(
  132,
  104,
  put(
    0,
    10,
    cut(
      'M12 0H120a12 12 0 0 1 12 12V82a12 12 0 0 1-12 12H12A12 12 0 0 1 0 82V12A12 12 0 0 1 12 0z',
      surface('cloth', 132, 94, darker(COLOURS.leaf, 0.1)),
    ),
  ) +
    cut(
      'M12 0H120a12 12 0 0 1 12 12V74a12 12 0 0 1-12 12H12A12 12 0 0 1 0 74V12A12 12 0 0 1 12 0z',
      surface('cloth', 132, 86, COLOURS.leaf) +
        rect(0, 62, 132, 7, 0, '#fff', 'opacity=".8"') +
        gleam(12, 5, 90, 6, 0.5),
    ),
  { shadow: 'lift' },
);

/** The middle of the picture is the middle of the head. */
const head = (mood: 'asleep' | 'cheeky' | 'happy') => svg(190, 190, put(143, 77, curledHead(mood)));

export default art({
  room: fromAbove(
    'marble',
    { light: 'morning' },
    cupboardAt(-410, 98, 482, 304, COMPARTMENTS),
    at(
      156,
      94,
      shadowed(rect(-300, -178, 620, 356, 40, soft('#5B5560'))) +
        gleam(-270, -170, 560, 7, 0.35) +
        path('M-180 178L20-178h90L-90 178z', '#fff', 'opacity=".05"'),
    ),
    ring(56, 96, 150),
    ring(352, 112, 100),
    knob(300, -42, 0),
    knob(352, -42, 60),
    knob(404, -42, 0),
    at(
      572,
      78,
      oval(0, 0, 92, 92, '#fff', 'opacity=".5"') +
        oval(
          0,
          0,
          84,
          84,
          'none',
          `stroke="${COLOURS.rose}" stroke-width="5" stroke-dasharray="2 12" stroke-linecap="round"`,
        ),
    ),
  ),
  ...lit('morning', { ...things, 茶巾: folded, 铺开: spread }),
  ...targets(things),
  影茶巾: target(spread),
  砂锅: { ...pot, density: 1.2 },
  锅沿: { ...rim, density: 1.2 },
  猫身: svg(260, 270, put(130, 130, curledBody())),
  睡: head('asleep'),
  偷看: head('cheeky'),
  开心: head('happy'),
  梦: svg(30, 32, line('M5 6H25L6 26H26', 7, '#6B7FB8'), { density: 1 }),
});
