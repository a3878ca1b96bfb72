// A rainy day in the workshop: an open toolbox on the bench, and a cat flap that hangs by a strip of tape.

import { type Art, art, svg, target, targets } from '../../art/define.ts';
import { filled } from '../../art/materials.ts';
import { standsAt } from '../../art/places.ts';
import {
  at,
  boxPath,
  COLOURS,
  darker,
  down,
  ghosts,
  gleam,
  glow,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  rect,
  room,
  shadowed,
  soft,
  windowAt,
  words,
  worktopAt,
} from '../../art/rooms.ts';
import { jar } from '../../art/things.ts';
import { pliers, screwdriver, spanner } from '../../art/tools.ts';
import { BENCH, BIT, BOX, DOOR, HOLES, SOCKET_BOX, SOCKETS, socketAt } from './places.ts';

const lift = { shadow: 'lift' } as const;
const STEEL = down('#F8FBFD', '#9DABBB');
const DARK = down('#59647A', '#39435A');

// ---- the toolbox, standing open

const [W, H] = [BOX.width, BOX.height];
const felt = (x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, 18, down('#5DAE92', '#86CDB0')) +
  rect(x, y, w, 20, 12, down('#1F5A4655', '#1F5A4600')) +
  rect(
    x + 7,
    y + 7,
    w - 14,
    h - 14,
    12,
    'none',
    'stroke="#fff" stroke-width="2.5" stroke-dasharray="8 8" opacity=".45"',
  );

const toolbox = at(
  BOX.x,
  BOX.y,
  [
    oval(0, H / 2 + 16, W * 0.52, 16, '#5C3019', 'opacity=".28"'),
    ...[-1, 1].map((side) => rect(side * (W / 2 - 90) - 34, H / 2 - 4, 68, 24, 9, darker(COLOURS.blue, 0.6))),
    line(`M-84 ${-H / 2 - 4}V${-H / 2 - 26}q0-12 12-12H72q12 0 12 12v22`, 17, darker(COLOURS.honey, 0.3)),
    shadowed(rect(-W / 2, -H / 2, W, H, 44, soft('#FFCF6B'))),
    gleam(-W / 2 + 40, -H / 2 + 6, W - 80, 6, 0.7),
    ...[-1, 1].flatMap((x) => [-1, 1].map((y) => oval(x * (W / 2 - 15), y * (H / 2 - 15), 6, 6, STEEL))),
    put(
      -W / 2,
      -H / 2,
      felt(24, 22, 318, 184) +
        felt(356, 22, W - 380, 130) +
        felt(24, 216, 428, H - 238) +
        felt(466, 164, W - 490, H - 186),
    ),
    put(234, 4, rect(-64, -19, 128, 38, 10, '#FFF8EE') + words('喵匠', 0, 12, 32, '#D98A1E')),
  ].join(''),
);

// ---- small things

const socket = (size: number) => {
  const r = size / 2;
  const corner = (i: number) =>
    `${(Math.cos((i * Math.PI) / 3) * r * 0.56).toFixed(1)} ${(Math.sin((i * Math.PI) / 3) * r * 0.56).toFixed(1)}`;
  return svg(
    size,
    size,
    put(
      r,
      r,
      oval(0, 0, r, r, down('#F8FBFD', '#8796A8')) +
        oval(0, 0, r * 0.84, r * 0.84, down('#B9C6D3', '#E9EFF4')) +
        path(
          `M${[0, 1, 2, 3, 4, 5].map(corner).join('L')}z`,
          DARK,
          'stroke="#39435A" stroke-width="3" stroke-linejoin="round"',
        ) +
        line(
          `M${-r * 0.7} ${-r * 0.42}A${r * 0.82} ${r * 0.82} 0 0 1 ${-r * 0.16} ${-r * 0.82}`,
          4,
          '#fff',
          'opacity=".9"',
        ),
    ),
    lift,
  );
};
const sockets = Object.fromEntries(SOCKETS.map((size, i) => [`套筒${i + 1}`, socket(size)])) as Record<
  `套筒${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`,
  Art
>;

/** The box for the sockets, with a hole for each. */
const socketBox = svg(
  SOCKET_BOX.width,
  SOCKET_BOX.height,
  rect(0, 0, SOCKET_BOX.width, SOCKET_BOX.height, 24, soft(COLOURS.coral)) +
    gleam(20, 5, SOCKET_BOX.width - 40, 5, 0.6) +
    SOCKETS.map((size, i) => {
      const { x, y } = socketAt(i);
      const [left, top] = [SOCKET_BOX.width / 2 + x, SOCKET_BOX.height / 2 - y];
      return (
        oval(left, top, size / 2 + 3, size / 2 + 3, down('#8E2F2A', '#C25A4E')) +
        oval(left, top + 2, size / 2 - 7, size / 2 - 7, '#7A2722', 'opacity=".4"')
      );
    }).join(''),
  lift,
);

const TIPS = [
  path('M9 0h12l-2 16h-8z', STEEL),
  path('M15 0l7 12-4 6h-6l-4-6z', STEEL),
  path('M8 2l7 5 7-5-3 14h-8z', STEEL),
  path('M10 2h10v14H10z', STEEL),
  path('M15 0l3 6h5l-4 10h-8L7 6h5z', STEEL),
  oval(15, 8, 7, 8, STEEL),
  path('M6 3h7v6h4V3h7l-4 13h-10z', STEEL),
];
/** Colour-blind players can tell them apart as well. */
const BIT_COLOURS = ['#D9483B', COLOURS.honey, COLOURS.leaf, COLOURS.blue, '#6A4BB8', COLOURS.white, '#2F2B36'];
const bits = Object.fromEntries(
  TIPS.map((tip, i) => [
    `刀头${i + 1}`,
    svg(
      BIT.width,
      BIT.height,
      tip +
        rect(10, 14, 10, 18, 2, STEEL) +
        rect(4, 28, 22, 22, 6, soft(BIT_COLOURS[i]!)) +
        path('M5 48h20v30l-4 6H9l-4-6z', STEEL) +
        line('M12 52V78', 3, '#fff', 'opacity=".9"') +
        line('M20 52V78', 2.5, '#6B7786', 'opacity=".5"'),
      lift,
    ),
  ]),
) as Record<`刀头${1 | 2 | 3 | 4 | 5 | 6 | 7}`, Art>;

const screwSide = svg(
  44,
  80,
  path('M14 18h16l-2 44-6 18-6-18z', STEEL) +
    [28, 37, 46, 55].map((y) => line(`M12 ${y + 3}L32 ${y - 3}`, 4.5, '#8796A8')).join('') +
    path('M0 12C2-4 42-4 44 12l-10 10H10z', STEEL) +
    line('M8 7C14 2 24 2 30 4', 3.5, '#fff'),
  lift,
);
const screwTop = svg(
  60,
  60,
  oval(30, 30, 30, 30, down('#F8FBFD', '#8796A8')) +
    oval(30, 30, 25, 25, down('#CBD6E0', '#EEF3F7')) +
    rect(6, 25, 48, 10, 4, '#4A5568') +
    line('M11 18A23 23 0 0 1 24 8', 4, '#fff'),
  lift,
);

// ---- the door

const { width: D, opening } = DOOR;
const hole =
  boxPath(0, 0, D, D, 46) +
  `M${D / 2 - opening} ${D / 2}a${opening} ${opening} 0 1 0 ${2 * opening} 0a${opening} ${opening} 0 1 0${-2 * opening} 0z`;
const door = svg(
  D,
  D,
  [
    `<clipPath id="door"><path d="${hole}" clip-rule="evenodd"/></clipPath><g clip-path="url(#door)">${put(0, 0, filled('wood', D, D, { colour: '#F0B67E' }))}</g>`,
    put(
      D / 2,
      D / 2,
      oval(0, 0, opening + 11, opening + 11, 'none', `stroke="${darker(COLOURS.wood, 0.36)}" stroke-width="18"`) +
        oval(
          0,
          -2,
          opening + 11,
          opening + 11,
          'none',
          `stroke="${lighter(COLOURS.wood, 0.4)}" stroke-width="6" opacity=".8"`,
        ),
    ),
    ...HOLES.map(([x, y]) =>
      put(
        D / 2 + x,
        D / 2 - y,
        oval(0, 0, 23, 23, darker(COLOURS.wood, 0.3)) +
          oval(0, 1, 15, 15, '#4A2A1A') +
          oval(0, 4, 12, 11, '#7A4526', 'opacity=".6"'),
      ),
    ),
    put(D / 2, 22, paw(darker(COLOURS.wood, 0.45), 'opacity=".7"'), 0, 0.5),
  ].join(''),
  { shadow: 'rest' },
);

/** The rain outside, seen through the cat flap. */
const outside = svg(
  2 * opening + 16,
  2 * opening + 16,
  put(
    opening + 8,
    opening + 8,
    `<clipPath id="out">${oval(0, 0, opening + 8, opening + 8, '#fff')}</clipPath><g clip-path="url(#out)">${[
      rect(-100, -100, 200, 200, 0, down('#8FA9BF', '#C6D6E0')),
      oval(-50, 92, 90, 60, soft('#7FB58C')),
      oval(64, 96, 80, 50, soft('#6CA67C')),
      line('M-60-70l-8 30M-20-40l-8 30M30-76l-8 30M66-30l-8 30M-66 10l-8 30M16 0l-8 30', 4, '#fff', 'opacity=".6"'),
      oval(0, 0, opening + 8, opening + 8, glow('#2C3A4F00', '#2C3A4F00', '#2C3A4F55')),
    ].join('')}</g>`,
  ),
);

const tape = svg(
  150,
  40,
  `<g opacity=".92">${path('M4 2l5 6-5 6 5 6-5 6 5 6-5 6H146l-5-6 5-6-5-6 5-6-5-6 5-6z', down('#FFE9A0', '#F5C95A'))}</g>${line('M22 10H120', 4, '#fff', 'opacity=".5"')}`,
  { shadow: 'lift' },
);

const tools = {
  钳子: pliers(COLOURS.coral),
  扳手: spanner(),
  螺丝刀1: screwdriver(COLOURS.blue),
  螺丝刀2: screwdriver(COLOURS.lilac),
  套筒盒: socketBox,
};

export default art({
  room: room(
    { light: 'rain', wall: ['#E4DCE8', '#C9C2D8'], pattern: 'bricks', ink: ['#FFFFFF', 0.7], horizon: BENCH.far },
    windowAt(-760, 150, null, undefined, { width: 220, height: 230 }),
    worktopAt(BENCH.far, BENCH.near, 'board', COLOURS.cocoa),
    standsAt(jar(COLOURS.honey, 60, 74), 780, -170),
    standsAt('potted-plant', -800, -170, 130),
    toolbox,
    at(
      DOOR.x,
      DOOR.y,
      oval(0, 0, opening + 26, opening + 26, '#7E7590') + oval(0, 4, opening + 18, opening + 18, '#5E5670'),
    ),
  ),
  ...lit('rain', { ...tools, ...sockets, ...bits, 螺丝: screwSide, 螺丝头: screwTop, 猫门: door, 胶带: tape }),
  ...targets({ ...tools, ...sockets, 螺丝: screwSide }, 0.3),
  影套筒盒: target(socketBox, 0.14),
  ...ghosts(bits, 0.45),
  门外: outside,
  光圈: svg(84, 84, oval(42, 42, 34, 34, 'none', 'stroke="#FFE56E" stroke-width="9"'), { density: 1 }),
});
