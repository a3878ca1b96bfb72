// The day of the school photo: the boy, the blackheads on his nose, and the studio.

import { type Art, art, icon, svg } from '../../art/define.ts';
import { SKINS } from '../../art/people/face.ts';
import { brows, eyelids, eyes, layer, mouth, person } from '../../art/people.ts';
import {
  at,
  COLOURS,
  closeUp,
  cut,
  darker,
  down,
  fivePoints,
  gleam,
  glow,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  scatter,
  shadowed,
  soft,
} from '../../art/rooms.ts';
import { pricker, squeezer, swab, towel, tray } from '../../art/tools.ts';
import { NOSE, SIZE } from './places.ts';

const lift = { shadow: 'lift' } as const;
const TONE = 'fair';
const SKIN = SKINS[TONE];
const HAIR = '#5A4038';

const large = (body: string) => put(0, 0, body, 0, SIZE);
/** Creates a layer of the face. Multiplies the drawing, its size and its position by `SIZE`. */
const part = (body: string, width: number, height: number, x = 0, y = 0) =>
  layer(large(body), Math.ceil(width * SIZE), Math.ceil(height * SIZE), { x: x * SIZE, y: y * SIZE });

// ---- the face

/** Hair that was combed with a lot of water. */
const combed = [
  path(
    'M-192 0C-214-120-150-222-20-226C110-236 212-150 192 0C186-34 182-74 160-110C120-146 40-150-60-128C-110-122-150-112-168-82C-182-56-186-30-192 0z',
    soft(HAIR),
  ),
  path('M-96-128C-60-190 60-214 156-150C100-176 20-164-96-128z', lighter(HAIR, 0.16)),
  line(
    'M-150-108C-120-180-30-206 50-200M-120-124C-80-176 0-192 90-182M160-92C150-120 130-136 104-146',
    6,
    lighter(HAIR, 0.4),
    'opacity=".5"',
  ),
  // One hair never obeys.
  line('M-30-222C-34-250-14-262 2-252', 11, HAIR),
].join('');

const BULB =
  'M0 14C30 12 52 20 74 32C116 50 122 110 82 128C58 140 32 134 22 126C10 136-10 136-22 126C-32 134-58 140-82 128C-122 110-116 50-74 32C-52 20-30 12 0 14z';
const ROSY = darker(SKIN, 0.1);
const RED = '#F5A184';

const nose = [
  path('M-24-24C-26 8-40 20-62 34H62C40 20 26 8 24-24C12-36-12-36-24-24z', down(darker(SKIN, 0.02), ROSY)),
  oval(0, 136, 100, 16, glow('#B8603C66', '#B8603C00')),
  path(BULB, round(ROSY)),
  oval(-46, 122, 19, 10, '#A8543C', 'opacity=".75"'),
  oval(46, 122, 19, 10, '#A8543C', 'opacity=".75"'),
].join('');

/** Creates a layer on the round end of the nose. All these layers have the same size and position. */
const onNose = (body: string, density = 1) => ({
  ...part(cut(BULB, body), NOSE.width, NOSE.height, NOSE.x, NOSE.y),
  cover: true,
  density,
});

/** The red skin of the nose, below everything else. */
const flush = onNose(rect(-130, 0, 260, 150, 0, glow('#F26A4E55', '#F26A4E77', '#E8583F99')), 0.75);

const shine = onNose(
  [
    rect(-130, 0, 260, 150, 0, down('#FFE08AEE', '#F2B84BDD')),
    ...[
      [-62, 46, 34, 15, 24],
      [40, 34, 26, 10, -14],
      [88, 82, 15, 26, -10],
      [-96, 92, 10, 20, 10],
      [0, 120, 40, 8, 0],
    ].map(([x, y, rx, ry, turn]) => put(x!, y!, oval(0, 0, rx!, ry!, '#FFFFFF', 'opacity=".8"'), turn)),
    line('M-40 92C-40 108-34 112-30 118M22 84C24 100 30 104 30 112M70 104v12', 9, '#FFF0B8', 'opacity=".8"'),
  ].join(''),
);

const cream = onNose(
  [
    rect(-130, 0, 260, 150, 0, down('#FFFFFF', '#F5F2FF')),
    scatter(16, 240, 130, (x, y, i) =>
      put(
        x - 120,
        y + 10,
        put(0, 7, line('M-30 4c8-16 26-18 34-6 6 10 18 10 26-2', 10, '#D9D6EE', 'opacity=".5"')) +
          line('M-30 4c8-16 26-18 34-6 6 10 18 10 26-2', 10, '#FFFFFF'),
        (i % 5) * 9 - 18,
      ),
    ),
  ].join(''),
);

/** Eyes that both look at the nose. */
const squint = [-1, 1]
  .map((side) => cut(side < 0 ? 'M-140-60H0V60H-140z' : 'M0-60H140V60H0z', eyes('open', { look: [side * -9, 9] })))
  .join('');

// ---- the blackheads

const DARK = '#4B3A40';
const eyeOf = (x: number, size: number, look: number) =>
  oval(x, -2, size, size * 1.12, '#fff') + oval(x + look, -1, size * 0.5, size * 0.6, '#2E1A22');

const pore = svg(
  66,
  62,
  oval(33, 34, 32, 27, darker(RED, 0.3), 'opacity=".6"') + oval(33, 33, 25, 21, down('#7A3A34', '#A8584A')),
);

const lodger = (face: string, ...more: string[]): Art =>
  svg(
    70,
    72,
    put(35, 38, more.join('') + oval(0, 0, 23, 22, round(DARK)) + face + oval(-9, -14, 6, 3, '#fff', 'opacity=".35"')),
  );

const bored =
  eyeOf(-8, 6.5, 1.5) + eyeOf(8, 6.5, 1.5) + line('M-15-8H-1M1-8H15', 4, DARK) + line('M-5 10H5', 3, '#fff');
const startled =
  eyeOf(-8, 8, 0) + eyeOf(8, 8, 0) + oval(0, 13, 4, 5, '#fff') + line('M-22-24l-7-8M0-27v-9M22-24l7-8', 5, '#FFD04A');

/** A blackhead that leaves with its suitcase. */
const leaving = svg(
  100,
  86,
  put(
    44,
    46,
    [
      line('M20 6L36 12', 6, DARK),
      line('M-20 4L-34-12', 6, DARK),
      line('M-8 20V32M8 20V32', 6, DARK),
      oval(0, 0, 23, 22, round(DARK)),
      eyeOf(-8, 7, -1),
      eyeOf(8, 7, -1),
      line('M-7 13q7-6 14 0', 3, '#fff'),
      line('M-18-12l12 4M18-12L6-8', 4, DARK),
      line('M38 14v-6h10v6', 4, '#7A4526'),
      rect(30, 14, 27, 21, 5, soft(COLOURS.coral)),
      rect(30, 22, 27, 4, 0, '#FFF1DA'),
    ].join(''),
  ),
);

// ---- the pimple: a small volcano

const volcano = svg(
  124,
  112,
  put(
    62,
    58,
    [
      oval(0, 10, 60, 42, glow('#F0574AEE', '#FF7A6AAA', '#FF7A6A00')),
      path('M-44 28C-34-4-24-22-14-26H14C24-22 34-4 44 28C24 42-24 42-44 28z', soft('#F7796B')),
      oval(0, -25, 15, 6, '#D9493F'),
      oval(-9, 6, 4, 5, '#7A2A2A'),
      oval(9, 6, 4, 5, '#7A2A2A'),
      line('M-6 18q6-5 12 0M-17-4l10 4M17-4l-10 4', 3.5, '#7A2A2A'),
      line('M-24-6C-28 4-32 12-34 20', 5, '#fff', 'opacity=".45"'),
    ].join(''),
  ),
);

const lava = {
  ...svg(
    90,
    80,
    path(
      'M30 14C34 4 56 4 60 14C74 18 84 34 80 52C76 66 68 60 64 50C60 70 48 78 42 66C38 56 34 56 30 62C20 74 8 62 10 44C12 28 20 16 30 14z',
      soft('#FFE9A8'),
    ) + line('M26 26C32 18 42 16 50 18', 6, '#fff', 'opacity=".8"'),
  ),
  cover: true,
};

const dab = {
  ...svg(
    120,
    104,
    path(
      'M8 54C0 24 32 4 58 10C88 0 116 26 110 54C108 84 74 100 50 94C26 100 12 78 8 54z',
      soft('#FFFFFF'),
      'opacity=".96"',
    ) + line('M34 50c12-18 40-18 50 0M44 70c10-10 26-10 34 0', 7, '#D9D6EE'),
  ),
  cover: true,
};

// ---- the studio

/** A studio lamp with a white umbrella, on a stand. */
const umbrella = (x: number, y: number, way: 1 | -1) =>
  at(
    x,
    y,
    `<g transform="scale(${way} 1)">${oval(60, 30, 190, 170, glow('#FFF6C8CC', '#FFF6C800'))}${line('M-30 20L-52 700', 9, '#77808F')}${shadowed(
      path('M-74-60C10-100 96-40 96 70C70 44 52 44 40 58C26 26 4 10-14 16C-18-14-40-40-74-60z', soft('#FFFFFF')),
    )}${line('M-74-60C-40-20 0 30 40 58M-74-60C-30-50 20-20 96 70', 3, '#C9C2D6')}${rect(-60, 2, 44, 34, 9, soft('#5B6478'))}</g>`,
  );

const album = () => {
  const [width, height] = [620, 520];
  const [left, top] = [ROOM.width / 2 - width / 2, ROOM.height / 2 - height / 2 - 26];
  const hole = `M${left} ${top}v${height}h${width}v${-height}z`;
  const tape = (x: number, y: number, turn: number) =>
    put(
      x,
      y,
      rect(-70, -21, 140, 42, 4, '#FFD978', 'opacity=".85"') +
        line('M-50 0H50', 5, '#fff', 'opacity=".6" stroke-dasharray="10 12"'),
      turn,
    );
  return svg(
    ROOM.width,
    ROOM.height,
    [
      path(`M0 0H${ROOM.width}V${ROOM.height}H0z${hole}`, down('#BFE3DA', '#9CCFC4'), 'fill-rule="evenodd"'),
      scatter(34, ROOM.width, ROOM.height, (x, y, i) =>
        x > left - 90 && x < left + width + 90 && y > top - 80 && y < top + height + 130
          ? ''
          : put(x, y, i % 2 ? heart('#FFFFFF') : fivePoints('#FFFFFF'), i * 31, 0.9),
      ).replaceAll('fill="#FFFFFF"', 'fill="#FFFFFF" opacity=".5"'),
      `<g filter="url(#rest)">${path(`M${left - 34} ${top - 34}h${width + 68}v${height + 138}h${-width - 68}z${hole}`, '#FFFDF8', 'fill-rule="evenodd"')}</g>`,
      path(
        `M${left - 5} ${top - 5}h${width + 10}v${height + 10}h${-width - 10}z${hole}`,
        '#DDD2C6',
        'fill-rule="evenodd"',
      ),
      put(left + 110, top + height + 52, heart('#FF8FA6'), -10, 1.1),
      put(left + width - 110, top + height + 52, fivePoints(COLOURS.honey), 12, 1.1),
      line(`M${left + 210} ${top + height + 54}q26-22 50 0t50 0 50 0 50 0`, 8, '#C9B6A4'),
      tape(left - 10, top - 10, 38),
      tape(left + width + 10, top - 10, -38),
    ].join(''),
    { density: 0.75 },
  );
};

/** The strap by which the camera hangs from the cat's neck. */
const STRAP = 'M10 90C8 50 24 20 46 4M110 90C112 50 96 20 74 4';

export default art({
  room: closeUp(
    { colour: COLOURS.lilac },
    at(
      120,
      0,
      shadowed(rect(-500, -520, 1000, 1080, 8, down('#9FD9F2', '#6FB6E0'))) +
        scatter(40, 980, 1000, (x, y, i) =>
          oval(x - 490, y - 500, 70 + (i % 4) * 26, 50 + (i % 3) * 22, i % 2 ? '#B9E6F7' : '#5FA6D6', 'opacity=".2"'),
        ) +
        oval(0, -40, 420, 380, glow('#FFFFFFAA', '#FFFFFF00')) +
        rect(-530, -536, 1060, 34, 17, soft('#77808F')),
    ),
    umbrella(606, 190, -1),
    // The box on which the cat sits. Only tall screens, like those of tablets, show more than its upper edge.
    at(-430, -364, shadowed(rect(-150, 0, 300, 200, 18, soft(COLOURS.honey)) + gleam(-130, 8, 260, 8, 0.5))),
  ),

  身体: {
    ...layer(
      large(
        person({
          skin: TONE,
          freckles: true,
          wear: 'suit',
          colour: '#5F7FC4',
          without: ['eyes', 'brows', 'mouth', 'hair'],
        }) + combed,
      ),
      800,
      1000,
      { x: 0, y: -160 },
    ),
    density: 0.9,
  },
  鼻: part(nose, 250, 190, 0, -56),
  斗眼: part(squint, 240, 80),
  看: part(eyes('open'), 240, 80),
  闭眼: part(eyelids(TONE), 240, 90),
  愁眉: part(brows('sad', HAIR), 260, 70, 0, 62),
  眉: part(brows('up', HAIR), 260, 70, 0, 62),
  愁嘴: part(mouth('wobbly'), 110, 40, 0, -130),
  笑嘴: part(mouth('grin'), 140, 70, 0, -134),

  红: flush,
  油光: shine,
  鼻霜: cream,
  毛孔: pore,
  黑头: lodger(bored),
  惊: lodger(startled),
  房客: leaving,
  痘痘: volcano,
  白头: svg(
    40,
    30,
    path('M4 22C2 8 12 2 20 4C28 0 38 8 36 22C30 30 10 30 4 22z', soft('#FFF6D8')) + oval(14, 12, 5, 3, '#fff'),
  ),
  岩浆: lava,
  药膏: dab,

  tray: tray(470, 214, 'mint'),
  挤痘针: pricker(COLOURS.coral),
  挤痘器: squeezer(COLOURS.honey),
  面签棒: swab(),
  毛巾: towel(COLOURS.rose),
  相机: icon('camera-with-flash', 128, lift),
  相机带: svg(120, 96, line(STRAP, 10, '#5B6478') + line(STRAP, 2.5, '#FFD978', 'stroke-dasharray="7 8"')),
  闪光: svg(16, 16, rect(0, 0, 16, 16, 0, '#fff'), { density: 1 }),
  相册: album(),
  亮: svg(
    70,
    70,
    path('M35 0C38 24 46 32 70 35C46 38 38 46 35 70C32 46 24 38 0 35C24 32 32 24 35 0z', '#FFFFFF') +
      gleam(34, 34, 2, 2, 0),
  ),
});
