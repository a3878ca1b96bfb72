// A stall at night where old phones are repaired, and all parts of one phone. The phone has the ears of a cat.

import { fish } from '../../art/animals.ts';
import { type Art, art, svg, targets } from '../../art/define.ts';
import {
  at,
  boxPath,
  bulbsAt,
  COLOURS,
  closeUp,
  cut,
  darker,
  down,
  gleam,
  heart,
  inside,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  repeated,
  round,
  scatter,
  shadowed,
  shelfAt,
  soft,
  standsAt,
  words,
} from '../../art/rooms.ts';
import { KEYS, PARTS, type PartName, PHONE, ROW, SCREEN } from './places.ts';
import { KEYS_FIRST, KEYS_THEN, LOCK, LOOK, MESSAGE, NEWS, PEEL, PLAN, THANKS } from './texts.ts';

const lift = { shadow: 'lift' } as const;
const BODY = '#FFB84D';
const GOLD = down('#FFE9AE', '#E2A94C');
const STEEL = down('#F8FBFD', '#A9B6C4');
const DARK = '#3A4258';
const { width: W, height: H } = PHONE;

// ---- the phone, measured from its upper left corner

const OUTLINE = `M10 62C8 34 14 8 26 4C38 0 58 20 68 34H168C178 20 198 0 210 4C222 8 228 34 226 62C232 74 236 90 236 104V424C236 462 212 486 174 486H62C24 486 0 462 0 424V104C0 90 4 74 10 62z`;

const skin = (colour: string) =>
  cut(
    OUTLINE,
    rect(0, 0, W, H, 0, down(lighter(colour, 0.3), colour, darker(colour, 0.16))) +
      rect(0, 0, 14, H, 0, '#fff', 'opacity=".25"') +
      rect(W - 14, 0, 14, H, 0, '#6B3F2A', 'opacity=".12"'),
  );
const innerEars = (colour: string) =>
  path('M26 44C24 28 26 18 30 17C36 17 46 27 52 36zM210 44C212 28 210 18 206 17C200 17 190 27 184 36z', colour);

/** The front cover, seen from inside. */
const shell = svg(
  W,
  H,
  skin(BODY) +
    put(
      0,
      0,
      `<g transform="translate(${W * 0.05} ${H * 0.028}) scale(.9 .944)">${cut(OUTLINE, rect(0, 0, W, H, 0, down('#A96A22', '#D08C38')) + repeated(W, H, [26, 26], oval(13, 13, 2.5, 2.5, '#fff', 'opacity=".14"')))}</g>`,
    ) +
    [
      [34, 84],
      [202, 84],
      [30, 448],
      [206, 448],
    ]
      .map(([x, y]) => oval(x!, y!, 10, 10, GOLD) + oval(x!, y!, 4, 4, '#7A4526'))
      .join(''),
  lift,
);

const cover = svg(
  W,
  H,
  skin(BODY) +
    innerEars('#FF9C8A') +
    oval(W / 2, 120, 30, 30, darker(BODY, 0.3)) +
    oval(W / 2, 120, 22, 22, down('#39435A', '#1F2638')) +
    oval(W / 2 - 7, 112, 6, 6, '#fff', 'opacity=".8"') +
    put(W / 2, 290, paw(darker(BODY, 0.2), 'opacity=".55"'), 0, 2.2) +
    line('M84 410H152M84 424H152M84 438H152', 6, darker(BODY, 0.35), 'opacity=".6"') +
    gleam(70, 44, 96, 6, 0.6),
  lift,
);

// ---- parts

const chip = (x: number, y: number, w: number, h: number) =>
  line(`M${x + 6} ${y - 4}v${h + 8}M${x + w / 2} ${y - 4}v${h + 8}M${x + w - 6} ${y - 4}v${h + 8}`, 4, '#FFD978') +
  rect(x, y, w, h, 5, down('#4A5368', '#2F374A')) +
  oval(x + 8, y + 8, 3, 3, '#fff', 'opacity=".5"');

const parts: Record<PartName, Art> = {
  前壳: shell,
  主板: svg(
    200,
    232,
    rect(0, 0, 200, 232, 14, soft('#55B48C')) +
      line('M20 40H70V90M180 60H140V130H90V180M40 200V150H20M110 20V60M160 200V160', 4, '#CFF3DF', 'opacity=".5"') +
      chip(78, 176, 54, 34) +
      chip(22, 200, 34, 20) +
      [
        [12, 12],
        [188, 12],
        [12, 220],
        [188, 220],
      ]
        .map(([x, y]) => oval(x!, y!, 7, 7, GOLD))
        .join('') +
      scatter(12, 170, 200, (x, y, i) => rect(x + 14, y + 14, 10, 6, 2, i % 2 ? '#FFD978' : '#D8E4EA')),
    lift,
  ),
  天线: svg(
    40,
    98,
    rect(0, 0, 40, 98, 9, soft('#F4E3C4')) + line('M9 14H31V28H9V42H31V56H9V70H31V84H9', 5, '#D98A1E'),
    lift,
  ),
  摄像头: svg(
    58,
    58,
    rect(0, 0, 58, 58, 13, soft('#59647A')) +
      oval(29, 29, 22, 22, STEEL) +
      oval(29, 29, 17, 17, down('#2A3350', '#4E6FB5')) +
      oval(23, 22, 5, 5, '#fff', 'opacity=".9"') +
      oval(35, 36, 3, 3, '#fff', 'opacity=".5"'),
    lift,
  ),
  听筒: svg(
    96,
    30,
    rect(0, 0, 96, 30, 15, STEEL) +
      rect(14, 9, 68, 12, 6, DARK) +
      line('M24 15H72', 4, '#8D9BB0', 'stroke-dasharray="0.100 9"'),
    lift,
  ),
  屏蔽罩: svg(
    86,
    96,
    rect(0, 0, 86, 96, 9, STEEL) +
      rect(6, 6, 74, 84, 6, 'none', 'stroke="#8D9BB0" stroke-width="2.500" opacity=".6"') +
      put(43, 50, paw('#8D9BB0', 'opacity=".6"'), 0, 0.86) +
      gleam(8, 5, 70, 5, 0.9),
    lift,
  ),
  马达: svg(
    70,
    42,
    rect(14, 4, 56, 34, 9, STEEL) +
      rect(28, 4, 9, 34, 0, '#FF8474') +
      path('M0 21C0 6 10 2 18 2V40C10 40 0 36 0 21z', GOLD) +
      gleam(20, 8, 44, 5, 0.9),
    lift,
  ),
  喇叭: svg(
    72,
    72,
    oval(36, 36, 36, 36, soft('#59647A')) +
      oval(36, 36, 28, 28, '#2F374A') +
      oval(36, 36, 25, 25, 'none', 'stroke="#6F7C96" stroke-width="3"') +
      oval(36, 36, 13, 13, round('#FFB04D')) +
      line('M13 26A26 26 0 0 1 28 12', 4, '#fff', 'opacity=".6"'),
    lift,
  ),
  触点: svg(
    112,
    28,
    rect(0, 0, 112, 28, 8, soft('#59647A')) +
      [16, 42, 68, 94]
        .map((x) => rect(x - 8, 5, 16, 20, 4, GOLD) + line(`M${x - 4} 9v10`, 3, '#fff', 'opacity=".7"'))
        .join(''),
    lift,
  ),
  电池: svg(
    180,
    146,
    rect(0, 0, 180, 146, 16, soft('#6FB6EA')) +
      rect(0, 0, 180, 36, 16, soft('#4A90C9')) +
      [40, 72, 108, 140].map((x) => rect(x - 9, 0, 18, 13, 3, GOLD)).join('') +
      rect(50, 62, 72, 42, 9, 'none', 'stroke="#fff" stroke-width="6"') +
      rect(124, 74, 9, 18, 4, '#fff') +
      rect(58, 70, 56, 26, 4, '#B8F0A0') +
      words('喵电', 90, 134, 24, '#fff') +
      gleam(14, 42, 152, 5, 0.5),
    lift,
  ),
};

/** Returns a part at its small size on the tray. Its resolution is high enough for its full size in the phone. */
const compact = (part: Art, by = 1): Art => {
  if (part.kind !== 'svg' || by === 1) return part;
  return svg(part.width / by, part.height / by, put(0, 0, part.body, 0, 1 / by), { ...lift, density: 1.3 * by });
};
const compacted = Object.fromEntries(
  Object.entries(parts).map(([name, part]) => [
    name,
    compact(part, 'grows' in PARTS[name as PartName] ? (PARTS[name as PartName] as { grows: number }).grows : 1),
  ]),
) as Record<PartName, Art>;

const card = svg(
  100,
  66,
  path('M9 0H91a9 9 0 0 1 9 9V57a9 9 0 0 1-9 9H22L0 46V9a9 9 0 0 1 9-9z', soft('#FF9CB0')) +
    rect(14, 18, 36, 30, 6, GOLD) +
    line('M26 18v30M38 18v30M14 33h36', 2.5, '#B5822F') +
    put(74, 34, heart('#fff'), 0, 0.7) +
    gleam(10, 4, 78, 4, 0.6),
  lift,
);

const driedFish = svg(
  120,
  66,
  put(60, 33, fish({ colour: '#C9A27A' }), 0, 0.5) + line('M18 14L8 4M102 10l10-8', 3, '#fff', 'opacity=".6"'),
  lift,
);

// ---- the front

const screenAt = (body: string) => put(W / 2 + SCREEN.x - SCREEN.width / 2, H / 2 - SCREEN.y - SCREEN.height / 2, body);
const phoneIcon = (fill: string, turn: number) =>
  put(
    0,
    0,
    path(
      'M-17-6C-17-15-9-18-4-14L0-9C2-6-1-3-3-1C-1 3 1 5 5 7C7 5 10 2 13 4L18 8C22 13 19 21 10 21C-6 20-17 9-17-6z',
      fill,
    ),
    turn,
    0.86,
  );
const FACES = {
  btn1: ['#FFF8EE', rect(-15, -4, 30, 8, 4, '#7A4526')],
  btn2: ['#6FD08C', phoneIcon('#fff', 0)],
  btn3: ['#FF7D6C', phoneIcon('#fff', -135)],
  btn4: ['#FFF8EE', line('M-6-13L-10 13M8-13L4 13M-14-5H13M-15 6H12', 5, '#7A4526')],
  btn5: ['#FFF8EE', line('M0-13V13M-11-7L11 7M-11 7L11-7', 5.5, '#7A4526')],
} as const;
type Key = keyof typeof FACES;

const key = (name: Key) => {
  const [x, y, w, h] = KEYS[name];
  const [colour, sign] = FACES[name];
  return put(
    W / 2 + x,
    H / 2 - y,
    rect(-w / 2, -h / 2 + 5, w, h - 3, 19, darker(colour, 0.4)) +
      rect(-w / 2, -h / 2, w, h - 5, 19, soft(colour)) +
      gleam(-w / 2 + 10, -h / 2 + 5, w - 20, 6, 0.7) +
      put(0, -2, sign),
  );
};
/** Draws a key as a small sign on the screen. */
const sign = (name: Key, x: number, y: number) =>
  put(x, y, rect(-24, -19, 48, 38, 11, soft(FACES[name][0])) + FACES[name][1], 0, 0.86);

const front = svg(
  W,
  H,
  skin(BODY) +
    innerEars('#FF9C8A') +
    rect(W / 2 - 26, 50, 52, 9, 4.5, darker(BODY, 0.5)) +
    screenAt(
      rect(-11, -11, SCREEN.width + 22, SCREEN.height + 22, 26, darker(BODY, 0.55)) +
        rect(0, 0, SCREEN.width, SCREEN.height, 16, down('#252B3D', '#39435A')) +
        path('M14 150L86 8h36L50 150z', '#fff', 'opacity=".06"'),
    ) +
    (Object.keys(KEYS) as Key[]).map(key).join('') +
    put(W / 2, H - 48, paw(darker(BODY, 0.3), 'opacity=".7"'), 0, 0.62) +
    rect(W - 6, H / 2 - 62 - 36, 6, 72, 3, '#7A4526', 'opacity=".8"') +
    gleam(74, 42, 88, 5, 0.6),
  lift,
);

const film = svg(
  W + 8,
  H + 8,
  put(
    4,
    4,
    cut(
      OUTLINE,
      rect(0, 0, W, H, 0, down('#E9F8FF', '#BFE3F5'), 'opacity=".26"') +
        path('M0 300L190 0H260L40 486H0z', '#fff', 'opacity=".3"') +
        path('M150 486L236 320V420L200 486z', '#fff', 'opacity=".3"'),
    ),
  ) +
    put(4, 4, path(OUTLINE, 'none', 'stroke="#fff" stroke-width="4" opacity=".75"')) +
    [
      [60, 250, 9],
      [84, 262, 5],
      [178, 396, 8],
      [50, 130, 6],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r!, '#fff', 'opacity=".5"'))
      .join(''),
);

/** The tab of the protective film on the phone. It asks the player to peel the film off. */
const flap = svg(
  96,
  44,
  put(
    50,
    22,
    path('M-46-20H26C34-20 40-14 40-6V10C40 16 34 20 26 20H-46L-34 0z', soft('#FF7D6C')) +
      words(PEEL, 2, 9, 25, '#fff'),
  ),
  lift,
);

/** The blueprint of the finished phone, in white on blue. Its screen shows a sleeping face. */
const plan = ((): Art => {
  const white = (d: string, width = 5, more = '') => line(d, width, '#F2FAFF', more);
  const [x, y] = [W / 2 + SCREEN.x, H / 2 - SCREEN.y];
  const ring = (name: Key) => {
    const [left, up, w, h] = KEYS[name];
    return white(boxPath(W / 2 + left - w / 2, H / 2 - up - h / 2, w, h - 5, 19), 4);
  };
  return svg(
    W,
    H,
    cut(
      OUTLINE,
      rect(0, 0, W, H, 0, down('#5E9BE8', '#3C6FC4')) +
        repeated(W, H, [26, 26], line('M0 0H26M0 0V26', 1.5, '#fff', 'opacity=".28"')),
    ) +
      put(W * 0.03, H * 0.015, `<g transform="scale(.94 .97)">${white(OUTLINE, 6)}</g>`) +
      white(boxPath(x - SCREEN.width / 2, y - SCREEN.height / 2, SCREEN.width, SCREEN.height, 16)) +
      white(`M${x - 56} ${y - 6}q18 18 36 0M${x + 20} ${y - 6}q18 18 36 0`, 7) +
      white(`M${x - 16} ${y + 26}q8 12 16 0q8 12 16 0`, 6) +
      path(`M${x - 8} ${y + 16}h16l-8 9z`, '#FFB7C0') +
      words('z', x + 66, y - 40, 36, '#F2FAFF') +
      words('z', x + 82, y - 62, 24, '#F2FAFF') +
      (Object.keys(KEYS) as Key[]).map(ring).join('') +
      (Object.keys(FACES) as Key[])
        .map((name) => put(W / 2 + KEYS[name][0], H / 2 - KEYS[name][1] - 2, white('M-9 0H9', 4)))
        .join('') +
      put(W / 2, H - 48, paw('#F2FAFF', 'opacity=".9"'), 0, 0.62),
  );
})();

// ---- what the screen shows

const display = (body: string, light = '#D6F5B8', deep = '#A9DB86') => {
  const { width: w, height: h } = SCREEN;
  return svg(
    w,
    h,
    cut(
      boxPath(0, 0, w, h, 16),
      rect(0, 0, w, h, 0, down(light, deep)) +
        repeated(w, h, [5, 5], rect(0, 0, 5, 1, 0, '#2F5A2A', 'opacity=".07"')) +
        body,
    ),
  );
};
const INK = '#2F5A2A';
const bars =
  [0, 1, 2, 3].map((i) => rect(12 + i * 8, 22 - i * 4, 5, 6 + i * 4, 1, INK)).join('') +
  rect(150, 11, 26, 14, 3, 'none', `stroke="${INK}" stroke-width="3"`) +
  rect(154, 15, 14, 6, 1, INK);

const message = (lines: string[]) =>
  display(bars + lines.map((text, i) => words(text, i === 2 ? 140 : 95, 68 + i * 36, 25, INK)).join(''));

const screens = {
  锁屏: display(
    bars +
      words(LOCK, 95, 62, 27, INK) +
      words(KEYS_FIRST, 50, 104, 24, INK) +
      sign('btn1', 112, 95) +
      words(KEYS_THEN, 50, 146, 24, INK) +
      sign('btn5', 112, 137),
  ),
  新消息: display(bars + words(NEWS, 95, 60, 25, INK) + words(LOOK, 72, 154, 24, INK) + sign('btn2', 118, 145)),
  消息: message(MESSAGE),
  谢谢: message(THANKS),
  开机屏: display('', '#FFF6DC', '#FFD9A0'),
};

const arm = (fur: string, stripe: string) =>
  svg(
    170,
    66,
    rect(-30, 8, 156, 50, 25, soft(fur)) +
      (stripe ? line('M20 10q10 23 0 46M50 10q10 23 0 46M80 10q10 23 0 46', 8, stripe, 'opacity=".8"') : '') +
      oval(128, 33, 37, 33, soft('#FFF6E6')) +
      oval(134, 37, 13, 11, '#FF9C8A') +
      [
        [118, 16],
        [136, 12],
        [152, 22],
      ]
        .map(([x, y]) => oval(x!, y!, 6, 7, '#FF9C8A'))
        .join(''),
  );

// ---- the stall

const mini = (name: PartName, x: number, y: number, size: number) => inside(parts[name], x, y, size);
const poster =
  shadowed(rect(-134, -166, 268, 332, 16, down('#FFFDF6', '#FFEFD4'))) +
  rect(-134, -166, 268, 46, 16, soft('#8E7CD6')) +
  rect(-134, -136, 268, 18, 0, '#8170C8') +
  words(PLAN.title, 0, -128, 31, '#fff') +
  words(PLAN.first, -88, -62, 29, COLOURS.ink) +
  mini('前壳', -14, -66, 0.17) +
  words('+', 26, -60, 30, COLOURS.ink) +
  mini('主板', 74, -68, 0.34) +
  line('M-110-18H110', 3, '#D9BE96', 'stroke-dasharray="9 8"') +
  words(PLAN.next, -88, 42, 29, COLOURS.ink) +
  mini('触点', -8, 14, 0.52) +
  line('M-8 26V36M-14 31L-8 37L-2 31', 4, '#E8503F') +
  mini('电池', -8, 62, 0.3) +
  mini('喇叭', 62, 14, 0.5) +
  mini('听筒', 72, 50, 0.56) +
  mini('摄像头', 96, 18, 0.5) +
  mini('马达', 72, 76, 0.56) +
  line('M-110 96H110', 3, '#D9BE96', 'stroke-dasharray="9 8"') +
  words(PLAN.last, -88, 142, 29, COLOURS.ink) +
  inside(cover, -10, 132, 0.125) +
  words('+', 30, 142, 30, COLOURS.ink) +
  inside(card, 80, 132, 0.6);

const tray = svg(
  ROW.width,
  ROW.height,
  [
    rect(0, 0, ROW.width, ROW.height, 34, soft('#8E7CD6')),
    rect(9, 9, ROW.width - 18, ROW.height - 18, 27, down('#EFE2F2', '#FFF6EA')),
    rect(9, 9, ROW.width - 18, 18, 12, '#4F4486', 'opacity=".2"'),
    ...[-1, 1].map((side) =>
      put(
        ROW.width / 2 + side * (ROW.width / 2 - 34),
        ROW.height / 2,
        line(`M${-side * 6}-15L${side * 8} 0L${-side * 6} 15`, 9, '#8E7CD6', 'opacity=".8"'),
      ),
    ),
    rect(ROW.width / 2 - 66, 5, 132, ROW.height - 10, 26, '#FFD978', 'opacity=".45"'),
    rect(ROW.width / 2 - 66, 5, 132, ROW.height - 10, 26, 'none', 'stroke="#FFB03B" stroke-width="7"'),
  ].join(''),
  { density: 1 },
);

const old = (colour: string) =>
  svg(
    54,
    112,
    rect(36, 0, 10, 40, 5, darker(colour, 0.3)) +
      rect(0, 16, 54, 96, 14, soft(colour)) +
      rect(8, 26, 38, 30, 5, '#C9EBA8') +
      [0, 1, 2, 3, 4, 5]
        .map((i) => rect(9 + (i % 3) * 13, 66 + Math.floor(i / 3) * 14, 10, 9, 4, '#fff', 'opacity=".85"'))
        .join(''),
    lift,
  );

export default art({
  room: closeUp(
    { light: 'lamp', colour: COLOURS.lilac, ground: 'wood' },
    bulbsAt(0, 372, 1500),
    shelfAt(-440, 214, 250, COLOURS.wood),
    ...[COLOURS.coral, COLOURS.mint, COLOURS.sky].map((colour, i) => standsAt(old(colour), -510 + i * 70, 214)),
    at(-440, 8, poster),
    // The stand of the phone.
    at(0, -220, shadowed(rect(-150, -34, 300, 46, 20, soft(COLOURS.wood))) + gleam(-130, -29, 260, 6, 0.6)),
    at(
      0,
      PHONE.y,
      rect(-W / 2 - 16, -H / 2 - 10, W + 32, H + 8, 44, soft(lighter(COLOURS.wood, 0.3)), 'opacity=".9"') +
        rect(-W / 2 - 6, -H / 2, W + 12, H - 6, 38, '#8A5A3A', 'opacity=".28"'),
    ),
  ),
  ...compacted,
  ...targets(parts, 0.32),
  影前壳: plan,
  电话卡: card,
  影电话卡: { kind: 'target', of: card, strength: 0.3 },
  小鱼干: driedFish,
  手机背: cover,
  手机正: front,
  贴膜: film,
  揭我: flap,
  ...screens,
  信封: svg(84, 58, rect(0, 0, 84, 58, 9, INK) + rect(5, 5, 74, 48, 6, '#E4FBCB') + line('M8 9L42 34L76 9', 5, INK)),
  手1: arm('#F9A94F', '#E07F28'),
  手2: arm('#9AA6B8', '#6F7C90'),
  击掌: svg(
    90,
    90,
    put(45, 45, Array.from({ length: 8 }, (_, i) => put(0, 0, line('M0-24V-38', 7, '#FF7D6C'), i * 45)).join('')),
  ),
  按键光: svg(80, 80, oval(40, 40, 34, 34, 'none', 'stroke="#fff" stroke-width="8"'), { density: 1 }),
  零件盘: tray,
});
