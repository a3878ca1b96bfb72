// The monitor that appears at the end, and everything on it.

import { catHead, curledBody, curledHead, fish } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import {
  boxPath,
  COLOURS,
  cut,
  down,
  gleam,
  line,
  oval,
  path,
  put,
  rect,
  scatter,
  soft,
  words,
} from '../../art/paint.ts';
import { BEATEN, BOOTED, ICONS } from './texts.ts';

const SCREEN = { width: 560, height: 320 };
const { width: W, height: H } = SCREEN;

export const monitor = svg(
  W + 44,
  H + 140,
  [
    path(`M${W / 2 - 22} ${H + 30}h88l14 84h-116z`, soft('#B9ABDF')),
    rect(W / 2 - 108, H + 108, 260, 28, 14, soft('#EDE6FF')),
    rect(0, 0, W + 44, H + 56, 30, soft('#F4F0FF')),
    rect(18, 18, W + 8, H + 8, 16, '#2A2447'),
    gleam(30, 6, W - 60, 5, 0.9),
    oval(W / 2 + 22, H + 41, 7, 7, '#7FF0D8'),
  ].join(''),
  { shadow: 'rest', density: 0.6 },
);

/** A sleeping cat that turns while the player waits. */
export const waiting = svg(260, 260, put(130, 130, curledBody() + curledHead()), { density: 0.75 });

export const wallpaper = svg(
  W,
  H,
  [
    rect(0, 0, W, H, 0, down('#8FD8FB', '#B8A8F5', '#FFB6CC')),
    scatter(6, 200, 150, (x, y, i) =>
      put(x + 340, y + 24, fish({ colour: i % 2 ? COLOURS.coral : COLOURS.honey, mood: 'happy' }), i * 9 - 30, 0.12),
    ),
    cut(boxPath(0, 0, W, H, 8), put(W / 2 + 150, H + 4, put(-210, -230, catHead({ mood: 'happy' })), 0, 0.8)),
    rect(0, H - 30, W, 30, 0, '#FFFFFF', 'opacity=".55"'),
    rect(10, H - 25, 54, 20, 8, soft(COLOURS.coral)),
  ].join(''),
  { density: 0.75 },
);

const PICTURES = [
  put(45, 36, fish({ colour: COLOURS.blue, mood: 'happy' }), 0, 0.26),
  put(45, 36, put(-210, -170, catHead({ mood: 'cheeky' })), 0, 0.26),
  path('M24 16h42l-5 46H29z', soft('#9BEBCB')) +
    oval(45, 16, 22, 7, '#DFFBF0') +
    line('M36 30l3 22M54 30l-3 22M45 30v22', 4, '#4FB79A'),
];
export const icons = Object.fromEntries(
  PICTURES.map((body, i) => [
    `图标${i + 1}`,
    svg(90, 96, body + words(ICONS[i]!, 45, 90, 20, '#fff', 'stroke="#5B4A86" stroke-width="4" paint-order="stroke"'), {
      density: 1.1,
    }),
  ]),
) as Record<'图标1' | '图标2' | '图标3', ReturnType<typeof svg>>;

export const message = svg(
  330,
  110,
  [
    rect(0, 0, 330, 110, 20, soft('#FFFFFF')),
    rect(0, 0, 330, 36, 18, soft('#6FE3B8')),
    rect(0, 22, 330, 16, 0, '#5FCFA6'),
    words(BOOTED, 165, 27, 23, '#FFFFFF'),
    words(BEATEN, 165, 80, 29, '#E0574A'),
  ].join(''),
  { shadow: 'lift', density: 1 },
);
