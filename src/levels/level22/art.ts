// A wet afternoon, and a cabinet with glass doors. As soon as it has power, it is the only dry place in the house.

import { cable, electricArc } from '../../art/cable.ts';
import { art, icon, svg, targets } from '../../art/define.ts';
import {
  across,
  ball,
  basketAt,
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  hollow,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  put,
  ROOM,
  rect,
  room,
  round,
  shadowed,
  shelfAt,
  soft,
  windowAt,
} from '../../art/rooms.ts';
import { BOARDS, FIELD, FIELDS, NOOK, PLINTH, REST, SHELF, SOCKET, START, TOP, WINDOW } from './places.ts';

const lift = { shadow: 'lift' } as const;
const STEEL = down('#F4F7FA', '#AEB9C6');
const BLACK = down('#5E6678', '#343A4A');

const knob = (x: number, y: number, r: number) =>
  oval(x, y, r, r, STEEL) + line(`M${x} ${y}V${y - r * 0.7}`, 3, '#5E6678');

// ---- items

const GUITAR =
  'M54 122C86 122 90 148 84 170C80 186 106 196 106 236C106 272 84 288 54 288C24 288 2 272 2 236C2 196 28 186 24 170C18 148 22 122 54 122z';
const acoustic = svg(
  108,
  290,
  [
    path(GUITAR, soft('#E59A4E')),
    path(GUITAR, 'none', 'stroke="#9A5528" stroke-width="5" opacity=".55"'),
    rect(46, 34, 16, 150, 3, across('#8A5230', '#6B3A20')),
    ...Array.from({ length: 8 }, (_, i) => rect(46, 50 + i * 15, 16, 2.5, 0, '#E8C9A0')),
    oval(54, 196, 21, 21, '#6B3A20'),
    oval(54, 196, 25, 25, 'none', 'stroke="#FFE1B0" stroke-width="3"'),
    path('M40 4h28l-5 34H45z', soft('#8A5230')),
    ...[10, 20, 30].flatMap((y) => [oval(38, y, 5, 4, STEEL), oval(70, y, 5, 4, STEEL)]),
    rect(34, 242, 40, 9, 4, '#6B3A20'),
    line('M50 36V246M54 36V246M58 36V246', 1.4, '#FFF6E6'),
    line('M14 220c2-14 10-20 18-24', 6, '#fff', 'opacity=".5"'),
  ].join(''),
  lift,
);

const speaker = svg(
  66,
  104,
  [
    rect(0, 0, 66, 104, 10, soft('#B9733F')),
    rect(6, 6, 54, 92, 7, down('#4A5166', '#2F3546')),
    oval(33, 27, 13, 13, ball('#8F9AAE', '#4A5166', '#232838')),
    oval(33, 68, 23, 23, '#232838'),
    oval(33, 68, 20, 20, ball('#A9B4C8', '#5E6A82', '#343C50')),
    oval(33, 68, 8, 8, ball('#FFE3A0', '#F2B03C', '#B9731E')),
    gleam(8, 2, 50, 3, 0.5),
  ].join(''),
  lift,
);

/** Wider than the speakers, with a single large cone. */
const subwoofer = svg(
  94,
  98,
  [
    ...[10, 66].map((x) => rect(x, 90, 18, 8, 3, '#232838')),
    rect(0, 0, 94, 93, 12, down('#5E6678', '#2F3546')),
    oval(47, 43, 37, 37, down('#AEB9C6', '#6E7A8C')),
    oval(47, 43, 32, 32, '#232838'),
    oval(47, 43, 28, 28, ball('#FFB0A0', '#F06A58', '#A83A34')),
    oval(47, 43, 11, 11, ball('#8F9AAE', '#4A5166', '#232838')),
    rect(23, 82, 48, 6, 3, '#1C2130'),
    gleam(10, 2, 74, 3, 0.5),
  ].join(''),
  lift,
);

/** The tray is out, with a disc on it. */
const discPlayer = svg(
  124,
  48,
  [
    rect(10, 40, 18, 8, 3, '#232838') + rect(96, 40, 18, 8, 3, '#232838'),
    rect(0, 0, 124, 43, 8, down('#7C88A0', '#434B60')),
    rect(5, 5, 114, 33, 5, down('#39415A', '#262C3E')),
    rect(78, 11, 34, 16, 3, down('#BFEFD8', '#8FD8B8')) + path('M90 13.500l10 5.500-10 5.500z', '#2F5E4C'),
    path('M18 12H62L69 32H11z', down('#1C2130', '#5E6678')),
    oval(40, 21, 25, 9.5, down('#FFE58A', '#F5A623')) +
      path('M40 21L22 14.500a25 9.500 0 0 1 13-2.800z', '#fff', 'opacity=".7"'),
    oval(40, 21, 7, 2.7, '#434B60'),
    rect(9, 30, 62, 8, 3, STEEL),
    gleam(9, 2, 106, 2.5, 0.6),
  ].join(''),
  lift,
);

const meter = (x: number, lean: number) =>
  rect(x, 16, 40, 28, 5, down('#FFF3C4', '#FFD978')) +
  line(`M${x + 20} 42L${x + 20 + lean} 22`, 2.5, '#D9483B') +
  line(`M${x + 7} 27q13-9 26 0`, 2, '#8A5A1E');
const amplifier = svg(
  176,
  76,
  [
    rect(14, 66, 22, 10, 4, '#343A4A') + rect(140, 66, 22, 10, 4, '#343A4A'),
    rect(0, 0, 176, 69, 10, STEEL),
    rect(6, 6, 164, 56, 6, down('#FBFCFD', '#D3DBE4')),
    meter(16, -8),
    meter(62, 7),
    knob(132, 30, 17),
    ...[0, 1, 2, 3, 4].map((i) => oval(22 + i * 18, 54, 4, 4, i ? '#8F9AAE' : '#FF6B5C')),
    gleam(10, 2, 150, 3, 0.9),
  ].join(''),
  lift,
);

const blades = (x: number, y: number) =>
  oval(x, y, 30, 6, '#BFE6F4', 'opacity=".85"') +
  oval(x, y, 30, 6, 'none', 'stroke="#7FB8CC" stroke-width="2"') +
  rect(x - 4, y - 1, 8, 17, 3, '#5E6678');
const drone = svg(
  174,
  90,
  [
    line('M29 26L65 44M145 26L109 44', 10, '#E6ECF2'),
    line('M59 62L41 84M115 62L133 84M29 86h26M119 86h26', 5, '#8F9AAE'),
    path('M55 40C59 24 115 24 119 40C129 62 113 74 87 74S45 62 55 40z', soft('#FFFFFF')),
    path('M59 44C65 34 109 34 115 44C117 56 107 60 87 60S57 56 59 44z', down('#4A5166', '#2B3144')),
    oval(75, 48, 6, 7, '#8BE6F5') + oval(99, 48, 6, 7, '#8BE6F5'),
    blades(31, 12),
    blades(143, 12),
    gleam(69, 29, 30, 4, 0.9),
  ].join(''),
  lift,
);

const remote = svg(
  64,
  62,
  [
    ...[-1, 1].map((side) => line(`M${32 + side * 18} 26L${32 + side * 23} 4`, 5.5, '#5E6678')),
    path(
      'M13 20H51C60 20 64 31 64 44C64 56 57 62 50 62C43 62 42 53 32 53S21 62 14 62C7 62 0 56 0 44C0 31 4 20 13 20z',
      soft('#FFFFFF'),
    ),
    rect(17, 14, 30, 21, 5, BLACK) + rect(20, 17, 24, 15, 3, down('#BDF3FA', '#5CC6DE')),
    ...[12, 52].map((x) => oval(x, 42, 8, 8, BLACK) + oval(x, 40.5, 5, 5, ball('#C8F6FC', '#8BE6F5', '#4FB4C8'))),
    oval(32, 43, 3, 3, '#FF8474'),
  ].join(''),
  lift,
);

/** The photo comes out at the top. */
const instantCamera = svg(
  78,
  88,
  [
    rect(15, 0, 48, 40, 4, '#FFFFFF') +
      rect(20, 5, 38, 30, 2, down('#A3DCF7', '#6FB6EA')) +
      put(39, 19, paw('#FFF8EE'), 0, 0.4),
    rect(0, 24, 78, 64, 13, soft('#FFE7C7')),
    rect(0, 62, 78, 5, 0, '#FF8474') + rect(0, 67, 78, 5, 0, '#FFC457') + rect(0, 72, 78, 5, 0, '#7EDDB8'),
    oval(39, 58, 22, 22, down('#FFFFFF', '#D9CFC6')),
    oval(39, 58, 16, 16, ball('#8F9AAE', '#343C50', '#1C2130')) + oval(34, 52, 4, 4, '#fff', 'opacity=".8"'),
    rect(54, 30, 17, 11, 4, down('#FFFFFF', '#BFE6F4')) + oval(14, 36, 6, 6, round('#FF8474')),
    gleam(12, 26, 36, 3, 0.7),
  ].join(''),
  lift,
);

const GOGGLES = 'M0 18C0 6 8 0 20 0h36c12 0 20 6 20 18v24c0 12-8 18-18 18-11 0-11-10-20-10s-9 10-20 10C8 60 0 54 0 42z';
const goggles = svg(
  76,
  60,
  [
    path(GOGGLES, soft('#FFFFFF')),
    path('M7 20c0-9 6-13 15-13h32c9 0 15 4 15 13v5c0 9-6 14-15 14H22C13 39 7 34 7 25z', down('#6E7A9A', '#39415A')),
    line('M15 21c2-5 5-6 10-7', 5, '#fff', 'opacity=".7"'),
  ].join(''),
  lift,
);

/** A case lined with foam: a hollow for the VR glasses in the middle, and one for a controller on each side. */
const vrCase = svg(
  216,
  106,
  [
    rect(0, 0, 216, 106, 20, soft('#6FA8D8')),
    rect(8, 8, 200, 90, 14, down('#3E4660', '#545E7C')),
    ...[14, 152].map((x) => rect(x, 14, 50, 78, 16, '#2B3148')),
    put(70, 24, path(GOGGLES, '#2B3148')),
    rect(84, 0, 48, 8, 4, '#FFD978'),
  ].join(''),
  lift,
);
const controller = svg(
  46,
  78,
  [
    oval(23, 19, 19, 16, 'none', 'stroke="#5E6678" stroke-width="7"'),
    path('M13 24h20c8 0 9 10 6 20l-6 26c-2 8-18 8-20 0L7 44C4 34 5 24 13 24z', soft('#FFFFFF')),
    oval(23, 37, 6.5, 6.5, BLACK),
    oval(17, 52, 3, 3, '#FF8474') + oval(28, 52, 3, 3, '#6FB6EA'),
  ].join(''),
  lift,
);

const vinyl = (label: string) =>
  svg(
    96,
    96,
    [
      oval(48, 48, 47, 47, ball('#6E6678', '#3B3542', '#211D28')),
      ...[41, 35, 29].map((r) => oval(48, 48, r, r, 'none', 'stroke="#fff" stroke-width="1.500" opacity=".16"')),
      path('M48 48L20 12A46 46 0 0 1 38 3z', '#fff', 'opacity=".16"') +
        path('M48 48L76 84A46 46 0 0 1 58 93z', '#fff', 'opacity=".16"'),
      oval(48, 48, 18, 18, soft(label)),
      oval(48, 48, 4, 4, '#FFF8EE'),
    ].join(''),
    lift,
  );

const sleeve = (colour: string, picture: string) =>
  svg(
    106,
    106,
    rect(0, 0, 106, 106, 6, darker(colour, 0.24)) +
      rect(0, 3, 106, 103, 6, soft(colour)) +
      cut('M0 3H106V106H0z', picture) +
      gleam(6, 5, 94, 3, 0.6),
    lift,
  );
const sunset =
  oval(53, 62, 28, 28, down('#FFF0A8', '#FFB03B')) +
  [58, 70, 80, 88].map((y, i) => rect(20, y, 66, 3 + i, 0, '#F0705C')).join('') +
  path('M0 92h106v14H0z', '#8A3F6A');
const band =
  put(53, 62, paw('#FFF8EE'), -12, 1.1) +
  [-34, 34]
    .map((x) =>
      put(
        53 + x,
        24,
        line('M0 12V-6l12-4v16', 4, '#FFF8EE') + oval(-4, 12, 5, 4, '#FFF8EE') + oval(8, 7, 5, 4, '#FFF8EE'),
      ),
    )
    .join('');

const things = {
  木吉他: acoustic,
  电吉他: icon('guitar', 206, { ...lift, turn: 45 }),
  投影仪: icon('film-projector', 110, lift),
  相机: icon('camera', 100, lift),
  摄像机: icon('video-camera', 92, lift),
  拍立得: instantCamera,
  收录机: icon('radio', 108, lift),
  音箱: speaker,
  低音炮: subwoofer,
  影碟机: discPlayer,
  功放: amplifier,
  无人机: drone,
  遥控器: remote,
  VR盒: vrCase,
  唱片套1: sleeve('#F58A6A', sunset),
  唱片套2: sleeve('#5FA8C8', band),
};
const inner = { VR眼镜: goggles, 手柄: controller, 唱片1: vinyl('#F58A6A'), 唱片2: vinyl('#5FA8C8') };

// ---- the cabinet

const WOOD = '#96603E';
const [LEFT, WIDE] = [-454, 908];
const BOTTOM = PLINTH - 34;

const boardAt = (left: number, y: number, width: number) =>
  rect(left, -y, width, 11, 2, soft('#DDA873')) + rect(left, -y + 11, width, 12, 0, down('#5C301544', '#5C301500'));
const boardsIn = ({ x, width }: { x: number; width: number }) =>
  BOARDS.slice(1)
    .map((y) => boardAt(x - width / 2, y, width))
    .join('');

/** A strip of light at the top of a compartment, and its glow on the back wall. */
const lampIn = (x: number, width: number, top: number) =>
  oval(x, top, width * 0.95, FIELD.height * 1.05, glow('#FFF3BCD0', '#FFE9A078', '#FFE9A000')) +
  oval(x, top, width * 0.5, 90, glow('#FFFBE4E0', '#FFEFAE00')) +
  rect(x - width * 0.34, top + 2, width * 0.68, 9, 4, '#FFFDEB');

const cabinet = svg(
  960,
  500,
  put(
    480,
    250,
    [
      oval(0, -BOTTOM, 470, 14, '#4A2A1E', 'opacity=".3"'),
      ...[-400, 400].map((x) => rect(x - 26, -BOTTOM - 16, 52, 18, 6, darker(WOOD, 0.4))),
      shadowed(rect(LEFT, -TOP, WIDE, TOP - BOTTOM - 12, 20, soft(WOOD))),
      gleam(LEFT + 16, -TOP + 5, WIDE - 32, 5, 0.4),
      ...FIELDS.map(({ x, width }) => {
        const [left, top] = [x - width / 2, -FIELD.y - FIELD.height / 2];
        return (
          hollow(left, top, width, FIELD.height, 8) +
          rect(left, top, width, FIELD.height, 8, down('#5F9C98', '#3F7C80')) +
          cut(boxPath(left, top, width, FIELD.height, 8), lampIn(x, width, top))
        );
      }),
      boardAt(NOOK.x - NOOK.width / 2, NOOK.y, NOOK.width),
      boardsIn(FIELDS[1]),
      boardsIn(FIELDS[2]),
      rect(LEFT + 10, -PLINTH - 25, WIDE - 20, 50, 10, soft(lighter(WOOD, 0.1))),
      rect(LEFT + 10, -PLINTH - 25, WIDE - 20, 4, 2, '#fff', 'opacity=".3"'),
      ...FIELDS.map(({ x }) => oval(x, -PLINTH, 35, 23, darker(WOOD, 0.35))),
      rect(88, -PLINTH - 19, 134, 38, 10, BLACK) + rect(94, -PLINTH - 14, 122, 28, 6, down('#BFEFD8', '#8FD8B8')),
    ].join(''),
  ),
  { density: 1.25 },
);

const door = (width: number, opensLeft: boolean) => {
  const [w, h] = [width + 10, FIELD.height + 12];
  const grip = opensLeft ? w - 26 : 14;
  return svg(
    w,
    h,
    [
      path(
        `M10 0H${w - 10}a10 10 0 0 1 10 10V${h - 10}a10 10 0 0 1-10 10H10a10 10 0 0 1-10-10V10a10 10 0 0 1 10-10zM16 22V${h - 22}a6 6 0 0 0 6 6H${w - 22}a6 6 0 0 0 6-6V22a6 6 0 0 0-6-6H22a6 6 0 0 0-6 6z`,
        soft('#B57A50'),
        'fill-rule="evenodd"',
      ),
      rect(16, 16, w - 32, h - 32, 6, down('#E8F6FF', '#C4DDEC'), 'opacity=".16"'),
      path(`M${w * 0.16} ${h - 17}L${w * 0.62} 17H${w * 0.82}L${w * 0.36} ${h - 17}z`, '#fff', 'opacity=".2"'),
      path(`M${w * 0.44} ${h - 17}L${w * 0.88} 17H${w * 0.93}L${w * 0.49} ${h - 17}z`, '#fff', 'opacity=".2"'),
      rect(grip, h / 2 - 34, 12, 68, 6, round('#FFD978')),
      gleam(8, 3, w - 16, 4, 0.5),
    ].join(''),
    { density: 1 },
  );
};

/** An open door, seen from the side. Its free edge on the left is closer to the viewer, and therefore taller. */
const openDoor = svg(
  30,
  FIELD.height + 60,
  shadowed(path(`M3 0L30 24V${FIELD.height + 36}L3 ${FIELD.height + 60}z`, across('#F6CFA0', '#C98A58')), 'lift') +
    path(`M14 28L24 40V${FIELD.height + 20}L14 ${FIELD.height + 32}z`, down('#F4FBFF', '#B9DCEC')) +
    rect(0, 0, 7, FIELD.height + 60, 3, soft('#FFE3BC')),
);

const latch = svg(
  68,
  48,
  oval(34, 24, 28, 18, round('#FFD978')) +
    rect(8, 14, 52, 20, 10, down('#FFF0B8', '#E9A93C')) +
    line('M21 24H47M27 18l-7 6 7 6M41 18l7 6-7 6', 4.5, '#9A6420'),
  lift,
);

/** Warm air behind the glass. */
const warmth = svg(
  WIDE,
  FIELD.height,
  FIELDS.map(({ x, width }) =>
    put(
      WIDE / 2 + x - width / 2,
      0,
      rect(0, 0, width, FIELD.height, 8, down('#FFE9A0', '#FFD06A'), 'opacity=".34"') +
        cut(boxPath(0, 0, width, FIELD.height, 8), oval(width / 2, 0, width * 0.7, 190, glow('#FFF6D0', '#FFF6D000'))),
    ),
  ).join(''),
  { density: 0.75 },
);

const tag = svg(
  76,
  92,
  line('M38 4C30 14 34 20 38 26', 4, '#B9733F') +
    path('M20 22H56L66 36V84a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6V36z', soft('#FFD978')) +
    oval(38, 32, 5, 5, '#B9733F') +
    path('M42 42L24 66H36L32 84L52 58H39z', '#F2683C'),
  lift,
);

/** The drop on the basket shows that it is for wet things. */
const basket = svg(
  150,
  116,
  basketAt(75 - ROOM.width / 2, ROOM.height / 2 - 112, 126, 92, '#8FC6DC') +
    oval(75, 66, 30, 30, '#FFF8EE') +
    path('M75 42C84 56 92 64 92 74A17 17 0 0 1 58 74C58 64 66 56 75 42z', soft('#3F9FD8')) +
    line('M67 74a8 8 0 0 0 6 8', 3.5, '#fff', 'opacity=".8"'),
);

const puddle = svg(
  130,
  28,
  oval(65, 14, 64, 13, '#CFE6F2', 'opacity=".7"') + oval(46, 11, 22, 3.2, '#fff', 'opacity=".7"'),
);

export default art({
  room: room(
    {
      light: 'rain',
      wall: ['#F9BDA8', '#EFA292'],
      pattern: 'stripes',
      ink: ['#FFE9DA', 0.34],
      horizon: -150,
      floor: ['#E0AE86', '#BE8762'],
      skirting: '#FFE9CC',
    },
    windowAt(WINDOW.x, WINDOW.y, null, undefined, { width: WINDOW.width, height: WINDOW.height, open: true }),
    shelfAt(SHELF.x, SHELF.y, 196, COLOURS.cocoa),
  ),
  柜子: cabinet,
  左玻璃门: door(FIELDS[0].width, true),
  中玻璃门: door(FIELDS[1].width, true),
  右玻璃门: door(FIELDS[2].width, false),
  开门: openDoor,
  latch,
  warmth,
  plug: tag,
  湿衣篮: basket,
  ...lit('rain', {
    ...things,
    ...inner,
    水洼: puddle,
    雨伞: icon('closed-umbrella', 112, lift),
    袜子: icon('socks', 92, lift),
  }),
  ...targets({ ...things, ...inner }, 0.34),
  线1: cable([START.x, START.y], [SOCKET.x, SOCKET.y - 46], 70),
  线2: cable([START.x, START.y], [REST.x, REST.y - 46], 16),
  电弧: electricArc(),
  玻璃: svg(
    WINDOW.width,
    WINDOW.height,
    path(`M0 ${WINDOW.height * 0.7}L${WINDOW.width * 0.5} 0h30L0 ${WINDOW.height}z`, '#fff', 'opacity=".3"') +
      [20, 52, 88, 120]
        .map(
          (x, i) =>
            line(`M${x} ${14 + i * 17}v${20 + i * 5}`, 4, '#EAF6FF', 'opacity=".75"') +
            oval(x, 36 + i * 22, 4, 5, '#EAF6FF'),
        )
        .join(''),
    { density: 1 },
  ),
});
