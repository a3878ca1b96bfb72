// A garage at night: neon light, the town outside, and a lift for the motorbike.

import { art, svg } from '../../art/define.ts';
import {
  across,
  at,
  down,
  ghosts,
  gleam,
  glow,
  lamplight,
  lighter,
  line,
  lit,
  oval,
  path,
  put,
  rect,
  room,
  round,
  scatter,
  shadowed,
  shelfAt,
  shining,
  soft,
  words,
} from '../../art/rooms.ts';
import { GATE, GROUND, SIGN } from './bike.ts';
import { others, things } from './parts.art.ts';

/** The town outside. It is pale, so that it does not distract from the motorbike. */
const outside = [
  rect(-332, -192, 664, 384, 16, '#6C62A8'),
  `<clipPath id="gate"><rect x="-320" y="-180" width="640" height="360" rx="8"/></clipPath><g clip-path="url(#gate)">`,
  rect(-320, -180, 640, 360, 0, down('#6A63C8', '#B184DA', '#FFB7CF')),
  scatter(18, 640, 170, (x, y, i) => oval(x - 320, y - 130, 1.5 + (i % 3) * 0.7, 1.5 + (i % 3) * 0.7, '#FFF6D8')),
  oval(-268, -122, 60, 60, glow('#FFF3C090', '#FFF3C000')) + oval(-268, -122, 22, 22, round('#FFF0B8')),
  ...[150, 96, 190, 120, 76, 160, 110, 200, 88, 140].map((tall, i) =>
    rect(-330 + i * 66, 130 - tall, 62, tall + 60, 5, down('#9A7CD6', '#D79ACB'), 'opacity=".75"'),
  ),
  path('M-320 112q160-14 320 0t320 0v80h-640z', down('#8E78C0', '#7A68AE')),
  line('M-320 150H320', 5, '#FFE9B8', 'stroke-dasharray="42 30" opacity=".6"'),
  rect(-320, -180, 640, 40, 0, down('#2B1F5C66', '#2B1F5C00')),
  '</g>',
].join('');

const SHUTTER = '#8E86D8';
const slats = Array.from({ length: 4 }, (_, i) =>
  rect(-330, -420 + i * 46, 660, 44, 6, soft(i % 2 ? SHUTTER : lighter(SHUTTER, 0.16))),
);

/** The closed shutter. It is dark, so that the parts in front of it stand out. */
const shut = svg(
  GATE.width,
  GATE.height,
  [
    rect(0, 0, GATE.width, GATE.height, 0, '#342B66'),
    ...Array.from({ length: 8 }, (_, i) =>
      rect(0, i * 45 + 1, GATE.width, 43, 5, down(i % 2 ? '#4C4288' : '#51478F', i % 2 ? '#3D3474' : '#41387A')),
    ),
    oval(GATE.width / 2, GATE.height * 0.55, 330, 190, glow('#8E7BE066', '#8E7BE022', '#8E7BE000')),
    rect(0, GATE.height - 14, GATE.width, 14, 4, down('#FFD978', '#E9A23B')),
    rect(GATE.width / 2 - 44, GATE.height - 32, 88, 14, 7, '#2A2255'),
  ].join(''),
  { density: 0.8 },
);

/** White, since the scene tints each tube. */
const tube = svg(
  360,
  44,
  [
    [40, 0.14],
    [26, 0.24],
    [14, 0.5],
  ]
    .map(([wide, opacity]) => line('M24 22H336', wide!, '#FFFFFF', `opacity="${opacity}"`))
    .join('') + line('M24 22H336', 6, '#FFFFFF'),
  { density: 0.8 },
);

const ramp = at(
  0,
  -GROUND,
  [
    oval(0, 58, 400, 20, '#241C3E', 'opacity=".35"'),
    [-300, -45, 210].map((x) => rect(x, 20, 90, 40, 6, soft('#4B4454'))).join(''),
    shadowed(rect(-350, 0, 700, 30, 12, down('#FFD978', '#F5A93B'))),
    `<clipPath id="lift"><rect x="-350" y="10" width="700" height="20" rx="8"/></clipPath><g clip-path="url(#lift)">${Array.from(
      { length: 15 },
      (_, i) => path(`M${-360 + i * 50} 30l20-20h24l-20 20z`, '#4B4454'),
    ).join('')}</g>`,
    gleam(-336, 2, 672, 5, 0.7),
  ].join(''),
);

const sign = (text: string, colour: string) =>
  [
    [16, 0.16],
    [9, 0.3],
  ]
    .map(([width, opacity]) =>
      words(
        text,
        130,
        62,
        56,
        'none',
        `stroke="${colour}" stroke-width="${width}" opacity="${opacity}" stroke-linejoin="round"`,
      ),
    )
    .join('') + words(text, 130, 62, 56, '#FFF4FB', `stroke="${colour}" stroke-width="2.500"`);

export default art({
  room: room(
    {
      light: 'neon',
      wall: ['#B9AEE6', '#9C8FD2'],
      pattern: 'bricks',
      ink: ['#FFFFFF', 0.35],
      horizon: -130,
      floor: ['#B5AECB', '#8F87AE'],
      ground: 'plain',
      skirting: '#FFC457',
    },
    at(GATE.x, GATE.y, outside),
    at(0, 0, shadowed(slats.join(''))),
    at(SIGN.x, SIGN.y, put(-130, -42, words('喵喵机车', 130, 62, 56, '#7E6CB4', 'opacity=".55"'), 3)),
    shelfAt(-522, 60, 260, '#D9A06A'),
    shelfAt(522, 60, 260, '#D9A06A'),
    ramp,
    shining(lamplight(0, 0, 520, 330)),
  ),
  ...lit('neon', { ...things, ...others }),
  ...ghosts(things, 0.6),
  卷帘: shut,
  灯管: tube,
  划痕: svg(260, 12, path('M0 6L130 0l130 6-130 6z', '#6B3F2A'), { density: 1 }),
  招牌: svg(260, 84, sign('喵喵机车', '#FF5FB0'), { density: 1.2 }),
  车流: svg(150, 40, oval(75, 20, 75, 14, glow('#FFF3C0', '#FFE9A870', '#FFE9A800')), { density: 0.6 }),
  光束: svg(
    420,
    240,
    path('M0 96L420 0v240L0 144z', across('#FFF6C8C8', '#FFF0B050', '#FFF0B000')) +
      oval(10, 120, 40, 46, glow('#FFFFFF', '#FFF3B080', '#FFF3B000')),
    { density: 0.6 },
  ),
  汽油: svg(12, 46, rect(0, 0, 12, 46, 6, down('#FFD978', '#F0A02B')), { density: 1 }),
});
