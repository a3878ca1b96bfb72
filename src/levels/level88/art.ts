// Morning in the street: a van that is a shop, with a cat at the wheel.

import { cat } from '../../art/animals.ts';
import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import {
  across,
  at,
  awningAt,
  boxAt,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  lit,
  oval,
  path,
  paw,
  piece,
  put,
  rect,
  round,
  shadowed,
  soft,
  street,
  words,
} from '../../art/rooms.ts';
import { BOXES, PARCEL, VAN, WHEELS, WINDOW } from './places.ts';

const lift = { shadow: 'lift' } as const;
const COAT = '#7FD0BE';

const fish =
  path('M-18 0C-8-13 10-12 18 0 10 12-8 13-18 0zM-15 0l-13-10v20z', '#fff') + oval(9, -3, 2.4, 2.4, COLOURS.ink);

/** A cup of noodles, with its lid slightly open. */
const cup = (colour: string, inside: string) =>
  svg(
    72,
    92,
    [
      path('M4 16H68L60 84a8 8 0 0 1-8 8H20a8 8 0 0 1-8-8z', soft('#FFF8EC')),
      path('M6 34H66L62 66H10z', soft(colour)),
      put(36, 50, inside),
      path('M2 8C20 0 52 0 70 8V18H2z', soft(colour)),
      path('M58 4l14-4-4 14z', lighter(colour, 0.5)),
      line('M14 38l3 40', 5, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );

/** A bag of snacks, full of air. */
const bag = (colour: string, inside: string, width = 76, height = 94) => {
  const body = `M6 10Q${width / 2} 16 ${width - 6} 10Q${width + 2} ${height / 2} ${width - 6} ${height - 10}Q${width / 2} ${height - 16} 6 ${height - 10}Q-2 ${height / 2} 6 10z`;
  const crimp = (y: number) =>
    rect(5, y, width - 10, 12, 3, darker(colour, 0.14)) +
    Array.from({ length: 8 }, (_, i) =>
      line(`M${12 + i * ((width - 24) / 7)} ${y + 2}v8`, 2, '#fff', 'opacity=".5"'),
    ).join('');
  return svg(
    width,
    height,
    path(body, soft(colour)) +
      crimp(0) +
      crimp(height - 12) +
      put(width / 2, height / 2, oval(0, 0, width * 0.34, width * 0.32, '#FFF8EC') + inside) +
      line(`M13 22q-5 ${height / 2 - 24} 0 ${height - 48}`, 5, '#fff', 'opacity=".6"'),
    lift,
  );
};

const noodles = (colour: string) => line('M-17-8q8-8 17 0t17 0M-17 1q8-8 17 0t17 0M-17 10q8-8 17 0t17 0', 5, colour);

const things = {
  杯面1: cup('#F2705F', put(0, 0, paw('#fff'), 0, 0.46)),
  杯面2: cup('#F7B93C', put(0, 0, heart('#fff'), 0, 0.62)),
  杯面3: cup('#5DB8A0', put(0, 0, fish, 0, 0.8)),
  方便面1: bag('#F58A5C', noodles('#E8A13C')),
  方便面2: bag('#8E7BD0', noodles('#D9A93C')),
  方便面3: bag('#6DB85C', noodles('#F0B04A')),
  饮料1: icon('beverage-box', 98, lift),
  饮料2: icon('bubble-tea', 98, lift),
  饮料3: icon('cup-with-straw', 98, lift),
  糖果1: icon('chocolate-bar', 84, lift),
  糖果2: icon('lollipop', 88, lift),
  糖果3: icon('candy', 78, lift),
  零食1: bag('#F2C14E', iconBody('french-fries', 0, 0, 42)),
  零食2: bag('#EE6C8A', iconBody('shrimp', 0, 0, 42)),
  零食3: bag('#5FA8E0', iconBody('cookie', 0, 0, 40)),
  罐头: svg(
    80,
    66,
    [
      rect(2, 8, 76, 56, 12, soft('#5FA8E0')),
      rect(2, 22, 76, 30, 0, '#3F86C4', 'opacity=".55"'),
      put(42, 37, fish, 0, 1.1),
      oval(40, 10, 38, 9, soft('#E3EAF0')),
      oval(40, 9, 28, 5, '#B4C0CD'),
      line('M12 26v24', 5, '#fff', 'opacity=".6"'),
    ].join(''),
    lift,
  ),
  /** A waving cat that brings customers. */
  招财猫: svg(
    86,
    92,
    put(43, 46, put(-43, -45, `<g transform="scale(.206)">${cat({ coat: 'white', mood: 'happy' })}</g>`)) +
      put(66, 42, oval(0, 0, 9, 14, '#FFFFFF') + oval(0, -7, 4, 3, '#FFB0A0')) +
      put(43, 64, oval(0, 0, 9, 11, soft('#F7C53C')) + rect(-1.5, -6, 3, 12, 1.5, '#B97A1E')),
    lift,
  ),
  铃铛: icon('bellhop-bell', 78, lift),
};

// ---- the van

const TINTS = ['#FFE0C8', '#FFF0BE', '#D3EEF8', '#FFD8E2', '#E2F2CF', '#E3DBF6'];
const { left, right, top, foot } = VAN;
const [W, H] = [right - left, top - foot];

const wheel = (x: number) =>
  at(
    x,
    foot - 4,
    oval(0, 58, 78, 11, '#3F3A52', 'opacity=".35"') +
      oval(0, 0, 62, 62, soft('#5B5560')) +
      oval(0, 0, 38, 38, soft('#FFF3E0')) +
      oval(0, 0, 26, 26, soft(COLOURS.coral)) +
      put(0, 0, paw('#FFF3E0'), 0, 0.5),
  );

const van = [
  at(
    left,
    top,
    [
      oval(W / 2, H + 54, W * 0.5, 18, '#3F3A52', 'opacity=".3"'),
      shadowed(
        path(
          `M46 0H${W - 190}C${W - 90} 0 ${W - 60} 60 ${W - 44} 200L${W - 8} 262Q${W} 276 ${W} 292V${H - 30}a30 30 0 0 1-30 30H30a30 30 0 0 1-30-30V46A46 46 0 0 1 46 0z`,
          soft(COAT),
        ),
      ),
      path(`M0 ${H - 118}H${W}V${H - 30}a30 30 0 0 1-30 30H30a30 30 0 0 1-30-30z`, soft('#FFF6E6')),
      rect(0, H - 124, W, 9, 0, darker(COAT, 0.2)),
      gleam(50, 6, W - 300, 7, 0.6),
      // The headlight and the bumper.
      oval(W - 22, H - 92, 20, 26, soft('#FFE9A0')),
      oval(W - 26, H - 100, 7, 9, '#fff'),
      rect(W - 44, H - 32, 56, 18, 9, soft('#B9C4CF')),
    ].join(''),
  ),
  at(-178, 35, rect(-412, -158, 824, 316, 22, darker(COAT, 0.42))),
  ...BOXES.map(({ x, y, width: w, height: h }, i) =>
    at(
      x,
      y,
      rect(-w / 2, -h / 2, w, h, 14, down(darker(TINTS[i]!, 0.16), TINTS[i]!)) +
        rect(-w / 2, -h / 2, w, 22, 12, down('#6B3F2A33', '#6B3F2A00')) +
        rect(-w / 2, h / 2 - 10, w, 10, 4, soft('#FFFFFF')),
    ),
  ),
  awningAt(-178, 246, 850, COLOURS.coral, 50),
  at(
    WINDOW.x,
    WINDOW.y,
    rect(-WINDOW.width / 2 - 9, -WINDOW.height / 2 - 9, WINDOW.width + 18, WINDOW.height + 22, 34, soft('#FFF6E6')) +
      cut(
        `M${-WINDOW.width / 2 + 26}${-WINDOW.height / 2}H${WINDOW.width / 2 - 60}q40 0 50 50l10 ${WINDOW.height - 50}H${-WINDOW.width / 2}V${-WINDOW.height / 2 + 26}a26 26 0 0 1 26-26z`,
        rect(-WINDOW.width / 2, -WINDOW.height / 2, WINDOW.width, WINDOW.height, 0, down('#8CC7DC', '#D3EEF6')) +
          path('M-90 90L-20-90h50L-40 90z', '#fff', 'opacity=".3"'),
      ),
  ),
  ...WHEELS.map(wheel),
];

const sign = (text: string, colour: string, isOpen: boolean) =>
  svg(
    254,
    78,
    rect(0, 0, 254, 78, 24, soft(colour)) +
      rect(7, 7, 240, 64, 18, 'none', 'stroke="#fff" stroke-width="4" opacity=".8"') +
      words(text, 127, 55, 46, '#fff') +
      (isOpen ? [26, 228].map((x) => put(x, 40, heart('#FFE9A0'), 0, 0.5)).join('') : ''),
    lift,
  );

const { width: BOX, height: DEEP } = BOXES[0]!;

export default art({
  灯: svg(
    BOX,
    DEEP,
    cut(
      `M18 0H${BOX - 18}Q${BOX} 0 ${BOX} 18V${DEEP}H0V18Q0 0 18 0z`,
      path(`M${BOX / 2 - 40} 0h80L${BOX} ${DEEP}H0z`, down('#FFF6B8E0', '#FFE07A50')),
    ) + rect(BOX / 2 - 46, 2, 92, 8, 4, '#FFFDF0'),
    { density: 0.7 },
  ),
  车灯: svg(150, 130, path('M0 52L150 0V130L0 78z', across('#FFF3A8D8', '#FFF3A800')), { density: 0.6 }),
  room: street({ light: 'morning' }, ...van, at(-178, 30, oval(0, 0, 420, 180, glow('#FFF6D022', '#FFF6D000')))),
  ...lit('morning', things),
  准备中: sign('准备中', '#A9B6C4', false),
  营业中: sign('营业中', COLOURS.coral, true),
  纸箱: piece(
    PARCEL.width + 30,
    PARCEL.height + 20,
    boxAt(0, -PARCEL.height / 2, PARCEL.width, PARCEL.height, '#F2CC94', 'heart'),
  ),
  方向盘: svg(
    92,
    44,
    `<path d="M8 44a38 38 0 0 1 76 0" fill="none" stroke="#5B5560" stroke-width="12"/>${oval(46, 42, 11, 11, round('#7A7480'))}`,
    { density: 1 },
  ),
} satisfies Record<string, Art>);
