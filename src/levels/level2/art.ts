// The desk by the window: a box with compartments, a shelf, and a lamp without a bulb.

import { art, icon, svg, targets } from '../../art/define.ts';
import {
  at,
  cupboardAt,
  deskAt,
  down,
  ghosts,
  glow,
  oval,
  path,
  put,
  room,
  shaded,
  shelfAt,
  thing,
  windowAt,
} from '../../art/rooms.ts';
import { PLATE, SHELF } from './places.ts';

const lift = { shadow: 'lift' } as const;

/** Items for dark compartments. Faint copies mark their places, because silhouettes would not be visible there. */
const small = {
  剪刀: icon('scissors', 108, lift),
  蜡笔: icon('crayon', 96, lift),
  口红: icon('lipstick', 74, lift),
  闹钟: icon('alarm-clock', 80, lift),
  饼干: icon('cookie', 70, lift),
  钥匙: icon('key', 76, lift),
};

const things = {
  书: icon('books', 104, lift),
  小熊: icon('teddy-bear', 112, lift),
  香蕉: icon('banana', 92, lift),
  杯垫: svg(
    108,
    34,
    `<ellipse cx="54" cy="19" rx="54" ry="15" fill="#C9584A"/><ellipse cx="54" cy="15" rx="54" ry="15" fill="#FF9C8A"/><ellipse cx="54" cy="15" rx="40" ry="10" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="9 7" opacity=".7"/>`,
    lift,
  ),
  咖啡: icon('hot-beverage', 90, lift),
  耳机: icon('headphone', 100, lift),
  灯泡: icon('light-bulb', 66, { ...lift, turn: 180 }),
  笔筒: svg(
    104,
    112,
    `${shaded('#9BEBCB', '#4CC79B', (fill) => `<path d="M4 8c30 12 66 12 96 0l-7 90c-1 10-8 14-18 14H29c-10 0-17-4-18-14z" fill="${fill}"/>`)}<path d="M4 8c30 12 66 12 96 0" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".7"/><g fill="#fff" opacity=".85"><ellipse cx="52" cy="72" rx="15" ry="12"/><ellipse cx="33" cy="60" rx="6" ry="8"/><ellipse cx="46" cy="50" rx="6" ry="9"/><ellipse cx="60" cy="50" rx="6" ry="9"/><ellipse cx="72" cy="60" rx="6" ry="8"/></g>`,
    lift,
  ),
};

const lamp = svg(
  130,
  194,
  put(
    67,
    168,
    `<ellipse cx="0" cy="8" rx="78" ry="16" fill="#6B3F2A" opacity=".2"/>
  <path d="M0 0L52-110-24-196" fill="none" stroke="#5FB0D8" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/><circle cx="52" cy="-110" r="13" fill="#3F8FB8"/>
  <g filter="url(#lift)">${shaded('#BDEBFF', '#6FBFE6', (fill) => `<rect x="-66" y="-12" width="132" height="24" rx="12" fill="${fill}"/><path d="M-52-224h58c16 8 30 30 34 52h-126c4-22 18-44 34-52z" fill="${fill}"/>`)}</g>
  <path d="M-54-206c-10 8-16 18-20 28" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none" opacity=".6"/>`,
    0,
    0.72,
  ),
);

const words = (text: string, x: number, y: number, size: number) =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" text-anchor="middle" fill="#FF7A66" stroke="#fff" stroke-width="${size * 0.2}" stroke-linejoin="round" paint-order="stroke" filter="url(#lift)">${text}</text>`;

export default art({
  room: room(
    { horizon: -95 },
    windowAt(-420, 172, undefined, undefined, { width: 220, height: 140 }),
    shelfAt(SHELF.x, SHELF.y, 380),
    thing('potted-plant', 246, 190, 92),
    at(-20, 190, words('桌面收纳', 0, 22, 76)),
    `<g>${at(-228, 78, '<circle r="11" fill="#A9592C"/><circle r="7" cy="-2" fill="#E5A365"/>')}</g>`,
    deskAt(-95),
    cupboardAt(-47, -7, 400, 240, [
      [18, 18, 176, 204],
      [208, 18, 174, 94],
      [208, 128, 174, 94],
    ]),
    at(
      PLATE.x,
      PLATE.y,
      '<ellipse cy="14" rx="78" ry="17" fill="#6B3F2A" opacity=".2"/><ellipse cy="6" rx="78" ry="17" fill="#E9DCCB"/><ellipse rx="78" ry="16" fill="#fff"/><ellipse rx="54" ry="10" fill="#F3E7D8"/>',
    ),
  ),
  台灯: lamp,
  ...small,
  ...ghosts(small, 0.45),
  ...things,
  ...targets(things),
  /** A music note. It is white, since the scene tints it. */
  音符: svg(34, 44, oval(11, 35, 10, 8, '#FFFFFF') + path('M16 36V4h5c2 9 12 8 11 19-4-6-8-6-11-7v20z', '#FFFFFF')),
  铅笔: icon('pencil', 104, { ...lift, turn: 225 }),
  画笔: icon('paintbrush', 110, { ...lift, turn: -135 }),
  直尺: icon('straight-ruler', 112, { ...lift, turn: 135 }),
  /** The light from the lamp, drawn behind the lamp. The bulb is 100 units below the middle of the upper edge. */
  光: svg(
    520,
    360,
    [
      oval(260, 100, 130, 100, glow('#FFF3B0F0', '#FFE98A70', '#FFE98A00')),
      path('M214 84h92l170 150H44z', down('#FFF0A8D0', '#FFE58A50')),
      oval(260, 234, 224, 44, glow('#FFF6C4F0', '#FFEB9CB0', '#FFE58A00')),
    ].join(''),
    { density: 0.75 },
  ),
});
