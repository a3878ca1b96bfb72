// A bar on the beach at sunset. Its bottles are labelled for cats.

import { type Art, art, icon, iconBody, svg } from '../../art/define.ts';
import { saying } from '../../art/kit.ts';
import { person } from '../../art/people.ts';
import {
  at,
  beach,
  COLOURS,
  cut,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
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
  repeated,
  round,
  shadowed,
  soft,
  worktopAt,
} from '../../art/rooms.ts';
import { bottle } from '../../art/things.ts';
import { STEEL } from '../../art/tools/parts.ts';
import { BASKET, BOARDS, CABINETS, COUNTER, HOOKS, LAMPS, MATS, RACK } from './places.ts';

const lift = { shadow: 'lift' } as const;
const BAMBOO = '#E9B565';
const fish =
  path('M-18 0C-8-13 10-12 18 0 10 12-8 13-18 0zM-15 0l-13-10v20z', COLOURS.blue) + oval(9, -3, 2.4, 2.4, '#fff');

/** A bottle with a neck and a label. `body` is its outline. */
const flask = (
  width: number,
  height: number,
  body: string,
  colour: string,
  neck: number,
  label: string,
  cork = '#C98A52',
) => {
  const middle = width / 2;
  return svg(
    width,
    height,
    [
      rect(middle - neck / 2, 12, neck, height * 0.4, 6, down(lighter(colour, 0.35), colour)),
      path(body, soft(colour)),
      line(`M${width * 0.16} ${height * 0.56}v${height * 0.24}`, 6, '#fff', 'opacity=".6"'),
      rect(middle - neck / 2 - 4, 0, neck + 8, 18, 6, soft(cork)),
      label,
    ].join(''),
    lift,
  );
};

const things = {
  红酒: bottle('#B4405A', 60, 152, '#F2C14E', put(0, 0, paw('#B4405A'), 0, 0.6)),
  蓝酒: flask(
    76,
    136,
    'M14 44H62a12 12 0 0 1 12 12V124a12 12 0 0 1-12 12H14A12 12 0 0 1 2 124V56A12 12 0 0 1 14 44z',
    '#6CC4E4',
    26,
    rect(12, 74, 52, 42, 8, '#FFF8EC') + put(40, 95, fish, 0, 1),
    '#F4F8FB',
  ),
  朗姆: flask(
    90,
    132,
    'M32 40C34 54 4 60 4 92 4 118 22 132 45 132S86 118 86 92C86 60 56 54 58 40z',
    '#E08A3C',
    24,
    oval(45, 94, 25, 23, '#FFF8EC') + put(45, 94, heart(COLOURS.coral), 0, 0.74),
  ),
  香槟: flask(
    66,
    154,
    'M22 50C22 72 3 72 3 98V142a12 12 0 0 0 12 12H51a12 12 0 0 0 12-12V98C63 72 44 72 44 50z',
    '#5FA868',
    22,
    path('M20 14H46V52c-8 6-18 6-26 0z', soft('#F7C95A')) +
      rect(3, 104, 60, 32, 0, '#FFF8EC') +
      put(33, 120, fivePoints('#F2B23C'), 0, 0.55),
    '#F7D98A',
  ),
  高脚杯: svg(
    72,
    118,
    [
      path('M8 4H64C72 44 58 64 36 64S0 44 8 4z', down('#F6FCFF', '#BFE0EE'), 'opacity=".92"'),
      path('M6 30H66C64 52 52 62 36 62S8 52 6 30z', '#fff', 'opacity=".35"'),
      rect(32, 62, 8, 44, 4, down('#DDF0F8', '#A9CBDA')),
      oval(36, 108, 26, 8, soft('#D6ECF5')),
      oval(36, 5, 28, 4, '#fff', 'opacity=".9"'),
      line('M17 16c-2 14 0 24 7 32', 6, '#fff', 'opacity=".95"'),
    ].join(''),
    lift,
  ),
  矮杯: icon('tumbler-glass', 74, lift),
  摇壶: svg(
    76,
    146,
    [
      path('M6 56H70L62 138a8 8 0 0 1-8 8H22a8 8 0 0 1-8-8z', STEEL),
      path('M10 52C14 26 24 24 26 18H50C52 24 62 26 66 52z', STEEL),
      rect(24, 0, 28, 22, 8, down('#F8FBFD', '#B4C0CD')),
      rect(3, 48, 70, 13, 6, down('#F8FBFD', '#97A5B4')),
      put(38, 100, paw('#8FA0B2', 'opacity=".7"'), 0, 0.7),
      line('M20 70l5 58', 6, '#fff', 'opacity=".85"'),
    ].join(''),
    lift,
  ),
  冰桶: svg(
    118,
    116,
    [
      put(38, 26, rect(-17, -17, 34, 34, 9, soft('#CDEBF7')) + gleam(-11, -12, 18, 5, 0.9), 14),
      put(76, 24, rect(-18, -18, 36, 36, 9, soft('#DDF3FB')) + gleam(-12, -13, 18, 5, 0.9), -18),
      path('M10 36H108L96 106a12 12 0 0 1-12 10H34a12 12 0 0 1-12-10z', STEEL),
      rect(4, 30, 110, 14, 7, down('#F8FBFD', '#97A5B4')),
      oval(8, 62, 8, 12, 'none', 'stroke="#97A5B4" stroke-width="6"'),
      oval(110, 62, 8, 12, 'none', 'stroke="#97A5B4" stroke-width="6"'),
      put(59, 78, fish.replaceAll(COLOURS.blue, '#8FA0B2'), 0, 1.2),
      line('M26 52l7 46', 6, '#fff', 'opacity=".85"'),
    ].join(''),
    lift,
  ),
  开瓶器: svg(
    84,
    104,
    [
      oval(42, 8, 7, 7, 'none', 'stroke="#97A5B4" stroke-width="5"'),
      rect(4, 14, 76, 24, 12, soft('#C9784A')),
      gleam(14, 18, 52, 5, 0.5),
      rect(37, 34, 10, 18, 3, STEEL),
      line('M42 52c-16 4-16 10 0 12 16 2 16 10 0 12-14 2-14 8-2 10l4 14', 6, '#97A5B4'),
    ].join(''),
    lift,
  ),
  量杯: svg(
    72,
    112,
    [
      oval(36, 8, 7, 7, 'none', 'stroke="#97A5B4" stroke-width="5"'),
      path('M6 16H66L46 62H26z', STEEL),
      path('M26 60H46L60 108H12z', STEEL),
      rect(22, 56, 28, 10, 5, soft('#F7C95A')),
      line('M18 24l11 28', 5, '#fff', 'opacity=".85"'),
    ].join(''),
    lift,
  ),
};

// ---- the bar

const cabinet = (x: number, boards: readonly number[]) => {
  const { width: w, top, foot } = CABINETS;
  const h = top - foot;
  return (
    at(
      x,
      top,
      shadowed(rect(-w / 2, 0, w, h + 20, 22, soft(BAMBOO))) +
        hollow(-w / 2 + 16, 18, w - 32, h - 10, 14) +
        [-1, 1]
          .map((side) => line(`M${side * (w / 2 - 8)} 40v${h - 60}`, 4, darker(BAMBOO, 0.3), 'opacity=".5"'))
          .join('') +
        gleam(-w / 2 + 20, 5, w - 40, 6, 0.55),
    ) +
    boards
      .map((y) =>
        at(
          x,
          y,
          shadowed(rect(-w / 2 + 14, 0, w - 28, 16, 6, soft(BAMBOO)), 'lift') + gleam(-w / 2 + 24, 3, w - 48, 4, 0.6),
        ),
      )
      .join('')
  );
};

/** The edge of the straw roof. */
const roof = [
  rect(0, 0, ROOM.width, 178, 0, down('#B9793F', '#E0A95C')),
  ...Array.from({ length: 76 }, (_, i) => {
    const x = i * 24 + 6;
    const long = 186 + ((i * 7) % 5) * 7;
    return path(`M${x - 15} 120h32l-7 ${long - 120}q-9 12-18 0z`, i % 2 ? '#E9BC72' : '#D6A055');
  }),
  rect(0, 112, ROOM.width, 20, 10, soft('#9C6434')),
].join('');

const hook = (x: number) => line(`M${x} 0v12q0 8 8 8`, 5, '#8A97A5');

const maid = (mood: 'calm' | 'delighted') =>
  svg(
    250,
    252,
    put(
      125,
      122,
      person({
        age: 'woman',
        cut: 'afro',
        hair: 'black',
        skin: 'deep',
        mood,
        wear: 'apron',
        colour: COLOURS.mint,
        more: iconBody('hibiscus', 118, -104, 96, -16),
      }),
      0,
      0.385,
    ),
    { density: 1.2 },
  );

/** A rubber mat with a rim and knobs, for wet glasses. */
const mat = (x: number) => {
  const { y, width: w, height: h } = MATS;
  const slant = 'M-224-75H224L250 75H-250z';
  return at(
    x,
    y,
    shadowed(path(slant, down('#3E9E8B', '#2F8576')), 'lift') +
      put(
        0,
        0,
        cut(slant, put(-w / 2, -h / 2, repeated(w, h, [26, 18], oval(13, 9, 6, 4, '#8FE0CB', 'opacity=".5"')))),
      ) +
      line('M-212-66H212L236 66H-236z', 5, '#BFF2E3', 'opacity=".55"'),
  );
};

/** The wire along the edge of the roof, on which the lamps hang. */
const wire = line(`M${LAMPS.map(({ x, y }) => `${x} ${-y - 16}`).join('L')}`, 4, '#7A4A2A');
const lamp = (isLit: boolean) =>
  svg(
    96,
    96,
    (isLit ? oval(48, 48, 48, 48, glow('#FFE38ACC', '#FFE38A00')) : '') +
      rect(42, 28, 12, 12, 4, '#7A4A2A') +
      oval(48, 52, 13, 16, isLit ? round('#FFF3B8') : soft('#C79A6C')) +
      oval(43, 46, 4, 6, '#fff', `opacity="${isLit ? 0.95 : 0.5}"`),
    { density: 1 },
  );

const { width: CW, height: CH } = BASKET;
const BASE = 56;
/** Ice, and the bottles that stick out of it. */
const packed = [
  put(64, 8, rect(-11, -6, 22, 60, 6, soft('#5FA868')) + rect(-13, -12, 26, 26, 7, soft('#F7C95A')), -12),
  put(122, 4, rect(-10, 0, 20, 56, 6, soft('#B4405A')) + rect(-13, -6, 26, 18, 6, soft('#F2C14E')), 5),
  put(226, 8, rect(-12, 0, 24, 50, 6, soft('#6CC4E4')) + rect(-14, -6, 28, 16, 6, soft('#F4F8FB')), 12),
  ...[26, 60, 98, 140, 176, 210, 252].map((x, i) =>
    put(
      x,
      44 + (i % 3) * 5,
      rect(-20, -18, 40, 36, 9, soft(i % 2 ? '#DDF3FB' : '#C3E8F7')) + gleam(-13, -13, 20, 5, 0.9),
      (i * 37) % 30,
    ),
  ),
].join('');

export default art({
  room: beach(
    { light: 'sunset' },
    roof,
    cabinet(CABINETS.left, BOARDS),
    cabinet(CABINETS.right, BOARDS),
    at(
      HOOKS.x,
      HOOKS.y,
      rect(-HOOKS.width / 2, -10, HOOKS.width, 12, 6, STEEL) + hook(296 - HOOKS.x) + hook(400 - HOOKS.x),
    ),
    at(
      0,
      RACK.y,
      line('M-176-90V0M176-90V0', 5, '#9C6434') +
        shadowed(rect(-RACK.width / 2, -8, RACK.width, 22, 9, soft('#9C6434')), 'lift') +
        gleam(-180, -4, 360, 4, 0.5),
    ),
    at(0, 0, wire),
  ),
  灯灭: lamp(false),
  灯亮: lamp(true),
  台面: svg(
    ROOM.width,
    ROOM.height / 2 + COUNTER.far,
    cut(
      `M0 0H${ROOM.width}V${ROOM.height}H0z`,
      put(
        0,
        COUNTER.far - ROOM.height / 2,
        worktopAt(COUNTER.far, COUNTER.near, 'board', BAMBOO, undefined, false) + mat(-MATS.x) + mat(MATS.x),
      ),
    ),
    { density: 0.8, tint: '#FFE6D2' },
  ),
  ...lit('sunset', things),
  酒保: maid('calm'),
  酒保笑: maid('delighted'),
  对话框: saying('今日特调：', '冰牛奶！'),
  牛奶: icon('glass-of-milk', 62, lift),
  箱子: svg(
    CW,
    CH,
    [
      packed,
      rect(0, BASE, CW, CH - BASE, 14, soft('#B97A44')),
      ...[0, 1].map((i) => rect(6, BASE + 12 + i * 40, CW - 12, 36, 7, soft(i % 2 ? '#D99A5C' : '#E2A868'))),
      rect(22, BASE - 2, 22, CH - BASE + 2, 5, soft('#A86A38')),
      rect(CW - 44, BASE - 2, 22, CH - BASE + 2, 5, soft('#A86A38')),
      put(CW / 2, BASE + 50, paw('#8A4F28', 'opacity=".75"'), 0, 1.15),
      rect(-2, BASE - 6, CW + 4, 18, 8, soft('#C98A50')),
      gleam(10, BASE - 3, CW - 20, 5, 0.55),
    ].join(''),
    lift,
  ),
  /** The evening: dark at the edges, and warm in the middle. */
  夜: svg(
    ROOM.width / 4,
    ROOM.height / 4,
    rect(0, 0, ROOM.width / 4, ROOM.height / 4, 0, glow('#FF9A5A14', '#2A1C6BA0')),
    { density: 0.5 },
  ),
} satisfies Record<string, Art>);
