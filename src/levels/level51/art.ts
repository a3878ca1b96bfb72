// A car park in the morning, seen from above, the controls of a car, and a phone.

import { cat, dog } from '../../art/animals.ts';
import { type Art, art, iconBody, svg } from '../../art/define.ts';
import { button, saying } from '../../art/kit.ts';
import {
  at,
  COLOURS,
  darker,
  down,
  fromAbove,
  glow,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  round,
  soft,
  thing,
  words,
} from '../../art/rooms.ts';
import { cars, PAINT, SIGNS } from './cars.art.ts';
import { BAY, BAYS, type CarName, KERB, OWN_BAY, STOP } from './places.ts';

const lift = { shadow: 'lift' } as const;
const LIGHT = 'morning';

// ---- the ground

/** A bay: white lines around the colour and the sign of its car. */
function bay(name: CarName) {
  const [x, y] = BAYS[name];
  const { width, height } = name === 'mycar' ? OWN_BAY : BAY;
  const [w, h] = [width / 2, height / 2];
  const isOpenLeft = x > 0;
  const lines = isOpenLeft ? `M${-w} ${-h}H${w}V${h}H${-w}` : `M${w} ${-h}H${-w}V${h}H${w}`;
  return at(
    x,
    y,
    [
      rect(-w, -h, w * 2, h * 2, 4, PAINT[name], 'opacity=".38"'),
      line(name === 'car7' || name === 'car8' ? `M${-w} ${-h}H${w}V${h}H${-w}z` : lines, 5, '#FFF6E6', 'opacity=".9"'),
      `<g opacity=".75">${put(0, 0, SIGNS[name]('#FFFFFF'), 0, 1.15)}</g>`,
    ].join(''),
  );
}

const arrow = (x: number, y: number, turn: number) =>
  at(x, y, path('M-60-8H14V-26L60 0 14 26V8H-60z', '#FFF6E6', 'opacity=".5"'), turn, 0.8);

const oldTyre = (x: number, y: number, colour = '#5A5366') =>
  at(
    x,
    y,
    `${oval(3, 6, 21, 19, '#3A2440', 'opacity=".25"')}${oval(0, 0, 20, 18, round(colour))}${oval(0, 0, 9, 8, '#2F2937')}${line('M-14-7c3-5 8-8 14-8', 3, '#fff', 'opacity=".35"')}`,
  );

const kerb = Array.from({ length: 46 }, (_, i) => oldTyre(-900 + i * 40, KERB.y, ['#FFFFFF', '#FF7F6E'][i % 2]));

/** The crown of a tree, seen from above. */
const crown = (x: number, y: number, size: number, colour = COLOURS.leaf) =>
  at(
    x,
    y,
    `${oval(16, 22, 74, 70, '#2F4A3A', 'opacity=".25"')}${[0, 60, 120, 180, 240, 300]
      .map((turn) => put(0, 0, oval(0, -38, 38, 36, round(colour)), turn))
      .join('')}${oval(0, 0, 46, 44, round(colour))}${oval(-16, -18, 16, 10, '#fff', 'opacity=".25"')}`,
    0,
    size,
  );

const lawn = (from: number, to: number) =>
  rect(0, 500 - to, 1800, to - from, 0, down('#A9DE9C', '#7CC98A')) +
  Array.from({ length: 40 }, (_, i) =>
    oval((i * 0.618034 * 1800) % 1800, 500 - to + ((i * 0.754878) % 1) * (to - from), 3, 3, i % 3 ? '#fff' : '#FFE27A'),
  ).join('');

/** An oil stain where a car has often stood. */
const oil = (x: number, y: number) =>
  at(
    x,
    y,
    oval(0, 0, 46, 24, glow('#4A3F5C66', '#4A3F5C33', '#4A3F5C00')) + oval(-8, -4, 12, 5, '#fff', 'opacity=".18"'),
  );

const lane = (d: string) => line(d, 7, '#FFF6E6', 'opacity=".55" stroke-dasharray="38 30"');

/** A zebra crossing. */
const zebra = (x: number, y: number) =>
  at(x, y, [0, 1, 2, 3, 4, 5].map((i) => rect(-52, -96 + i * 34, 104, 17, 3, '#FFFDF6', 'opacity=".62"')).join(''));

const drain = (x: number, y: number) =>
  at(
    x,
    y,
    `${oval(0, 2, 27, 25, '#5F6685')}${oval(0, 0, 27, 25, soft('#8890B0'))}${[-12, -4, 4, 12].map((dy) => rect(-15, dy - 2, 30, 4, 2, '#5F6685')).join('')}`,
  );

/** A puddle from last night. It reflects the sky. */
const puddle = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    path(
      'M-90 4C-96-26-40-40 0-30C34-44 96-32 94 0C100 26 50 40 8 30C-30 44-86 36-90 4z',
      down('#BFE4FA', '#8EC3EA'),
      'opacity=".8"',
    ) +
      path('M-60-8C-40-22-8-22 14-16', 'none', 'stroke="#fff" stroke-width="5" opacity=".7"') +
      oval(44, 12, 20, 5, '#fff', 'opacity=".35"'),
    0,
    size,
  );

const ground = fromAbove(
  'asphalt',
  { light: LIGHT, colour: '#A4ADC8' },
  lawn(KERB.y, 500),
  lawn(-500, -392),
  rect(0, 500 + 386, 1800, 14, 0, '#F4E3D0'),
  zebra(0, 180),
  lane('M560 786V240'),
  lane('M1236 786V240'),
  drain(-392, 226),
  drain(396, -250),
  puddle(350, -20, 0.62),
  oil(-60, -120),
  oil(-380, 120),
  arrow(-90, 46, 5),
  arrow(210, 68, 3),
  ...(Object.keys(BAYS) as CarName[]).map(bay),
  ...[STOP.y - 24, STOP.y + 24].map((y) => oldTyre(STOP.x + 4, y)),
  ...kerb,
  crown(-330, 384, 1.05),
  crown(-250, 420, 0.9, '#8FCB6B'),
  crown(300, 392, 1, '#8FCB6B'),
  crown(380, 424, 1.1),
  crown(-800, 352, 1.1),
  crown(806, 360, 1.2),
  thing('mushroom', -196, 348, 34, 8),
  thing('wilted-flower', 226, 344, 40, -12),
);

// ---- the controls

const wheel = svg(
  240,
  240,
  put(
    120,
    120,
    [
      `<circle r="100" fill="none" stroke="#5E3322" stroke-width="34"/>`,
      `<circle r="100" fill="none" stroke="${down('#B46A45', '#7C4329')}" stroke-width="28"/>`,
      `<circle r="110" fill="none" stroke="#fff" stroke-width="3" opacity=".3"/>`,
      `<circle r="91" fill="none" stroke="#FFD9B0" stroke-width="2.500" stroke-dasharray="8 7" opacity=".6"/>`,
      path(
        'M-96-18C-60-12-40-20-30-30H30C40-20 60-12 96-18V16C56 14 38 30 24 92H-24C-38 30-56 14-96 16z',
        down('#8F8796', '#5D5668'),
      ),
      path('M-92-14C-60-8-40-16-28-26H28C40-16 60-8 92-14', 'none', 'stroke="#fff" stroke-width="3" opacity=".3"'),
      oval(0, 4, 46, 44, '#C9402F'),
      oval(0, 0, 46, 44, round('#FF7F6E')),
      put(0, 0, paw('#FFF6EA'), 0, 0.95),
      // Shows how far the wheel is turned.
      rect(-9, -118, 18, 34, 6, '#FFD978'),
    ].join(''),
  ),
  lift,
);

const ribs = (w: number, h: number) =>
  Array.from({ length: Math.floor((h - 60) / 18) }, (_, i) =>
    rect(16, 20 + i * 18, w - 32, 8, 4, '#3A3344', 'opacity=".35"'),
  ).join('');

const pedal = (w: number, h: number, colour: string, word: string) =>
  svg(
    w,
    h,
    [
      rect(0, 8, w, h - 8, 26, darker(colour, 0.42)),
      rect(0, 0, w, h - 8, 26, soft(colour)),
      rect(5, 5, w - 10, h - 18, 22, 'none', 'stroke="#fff" stroke-width="3" opacity=".4"'),
      ribs(w, h),
      rect(12, h - 56, w - 24, 38, 16, '#FFF6EA'),
      words(word, w / 2, h - 27, 28),
    ].join(''),
    lift,
  );

/** The position of each gear in the slot of the gear lever, as a share of the slot's length. */
const GEARS = { p: 0, r: 0.4, n: 0.65, d: 1 };
/** The plate of the gear lever: a slot with four notches, and letters beside it. */
const gearPlate = svg(
  118,
  286,
  [
    rect(0, 6, 118, 280, 34, '#8A4A24'),
    rect(0, 0, 118, 278, 34, soft('#E5A365')),
    rect(5, 5, 108, 268, 30, 'none', 'stroke="#fff" stroke-width="3" opacity=".35"'),
    rect(26, 22, 22, 236, 11, down('#4A2A18', '#7A4526')),
    ...Object.entries(GEARS).map(([name, progress]) => {
      const y = 28 + progress * 224;
      return rect(24, y - 4, 26, 8, 4, '#4A2A18') + words(name.toUpperCase(), 86, y + 13, 36, '#4A2A18');
    }),
  ].join(''),
  lift,
);

const gearLetter = (letter: string) =>
  svg(48, 48, oval(24, 24, 23, 23, '#FFF6EA') + words(letter, 24, 37, 36, '#FF6B5C'), lift);

// ---- the phone

/** The body of the phone. The scene stretches it. */
const phone = svg(
  170,
  190,
  [
    rect(0, 6, 170, 184, 56, '#3A3344'),
    rect(0, 0, 170, 182, 56, down('#7B7388', '#4F4759')),
    rect(14, 14, 142, 154, 44, '#FFE0D8'),
    oval(42, 40, 8, 8, '#4F4759'),
  ].join(''),
  { shadow: 'rest', slice: [60, 60, 60, 68], density: 0.8 },
);

const receiver = path(
  'M-17-13c4-6 8-7 11-2l4 8c1 4-2 5-4 7 2 5 6 9 11 11 2-2 4-5 7-4l8 4c5 3 4 7-2 11C6 29-24-1-17-13z',
  '#fff',
);

const contact = (name: string, colour: string) =>
  svg(
    312,
    124,
    [
      rect(0, 4, 312, 120, 40, '#E7B9A6'),
      rect(0, 0, 312, 118, 40, '#FFFDF8'),
      words(name, 166, 70, name.length > 3 ? 29 : 33),
      oval(262, 63, 36, 35, '#2F9C77'),
      oval(262, 59, 36, 35, soft(colour)),
      put(262, 58, receiver, 0, 0.9),
    ].join(''),
    { density: 1 },
  );

const avatar = (body: string, colour: string) =>
  svg(
    190,
    190,
    `<clipPath id="round"><circle cx="95" cy="95" r="86"/></clipPath>${oval(95, 95, 94, 94, '#fff')}${oval(95, 95, 86, 86, soft(colour))}<g clip-path="url(#round)">${put(95, 176, put(-210, -300, body), 0, 0.5)}</g>`,
    lift,
  );

const bow = put(
  300,
  92,
  path('M0 0L-34-24V22zM0 0L34-24V22z', soft('#FF6B8A')) + oval(0, 0, 11, 11, round('#FF8FA6')),
  -14,
);
const helmet =
  path('M100 130C100 40 320 40 320 130L330 142H90z', soft('#FFC83D')) + rect(196, 58, 28, 74, 12, '#FFE48A');

/** Sets the resolution of several pictures, in pixels per design unit. */
const small = <Things extends Record<string, Art>>(things: Things, density: number): Things =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [name, { ...thing, density }])) as Things;

export default art({
  room: ground,
  ...small(cars, 1.15),
  /** A ring around the car that the player drives. */
  ring: svg(
    150,
    236,
    rect(9, 9, 132, 218, 62, '#FFE27A33', 'stroke="#FFF6C8" stroke-width="12" opacity=".7"') +
      rect(9, 9, 132, 218, 62, 'none', 'stroke="#FFB93B" stroke-width="6"'),
    { density: 1 },
  ),
  /** The towel on which the cat lies at the end. */
  towel: svg(
    270,
    400,
    `${rect(0, 0, 270, 400, 20, soft('#8FD8E8'))}${[0, 1, 2, 3, 4].map((i) => rect(0, 28 + i * 76, 270, 34, 0, '#FFF8EA', 'opacity=".85"')).join('')}`,
    { ...lift, density: 0.7 },
  ),
  cone: svg(
    46,
    46,
    `${oval(25, 27, 21, 19, '#3A2440', 'opacity=".25"')}${rect(4, 4, 38, 38, 9, soft('#FF8A3D'))}${oval(23, 23, 14, 14, '#FFF6EA')}${oval(23, 23, 9, 9, soft('#FF8A3D'))}${oval(23, 23, 4, 4, '#FFF6EA')}`,
  ),
  beam: svg(220, 300, path('M86 300L4 20C70-8 150-8 216 20L134 300z', down('#FFF3B000', '#FFF3B0')), { density: 0.75 }),
  brake: svg(
    70,
    26,
    oval(14, 13, 14, 11, glow('#FF4D3D', '#FF4D3D88', '#FF4D3D00')) +
      oval(56, 13, 14, 11, glow('#FF4D3D', '#FF4D3D88', '#FF4D3D00')),
  ),
  here: svg(
    OWN_BAY.width + 20,
    OWN_BAY.height + 20,
    `${rect(5, 5, OWN_BAY.width + 10, OWN_BAY.height + 10, 14, '#FFFFFF33', 'stroke="#fff" stroke-width="8" stroke-dasharray="26 16"')}`,
    { density: 0.9 },
  ),
  fits: svg(
    OWN_BAY.width + 20,
    OWN_BAY.height + 20,
    `${rect(5, 5, OWN_BAY.width + 10, OWN_BAY.height + 10, 14, '#7DF0B466', 'stroke="#4CE39B" stroke-width="9"')}`,
    { density: 0.9 },
  ),
  ...small(
    {
      wheel,
      gas: pedal(104, 186, '#7EDDB8', '油门'),
      stop: pedal(128, 146, '#FF9C8A', '刹车'),
      gear: gearPlate,
    },
    1.1,
  ),
  ...small(
    {
      她: avatar(cat({ coat: 'white', mood: 'happy' }) + bow, '#FFB3C4'),
      她生气: avatar(cat({ coat: 'white', mood: 'angry' }) + bow, '#FF8A78'),
      救援: avatar(dog({ mood: 'happy' }) + helmet, '#8BD0F5'),
    },
    1,
  ),
  ...(Object.fromEntries([...'prnd'].map((letter) => [letter, gearLetter(letter.toUpperCase())])) as Record<
    'p' | 'r' | 'n' | 'd',
    ReturnType<typeof gearLetter>
  >),
  knob: svg(
    70,
    70,
    oval(35, 39, 31, 30, '#5E3322') + oval(35, 34, 31, 30, round('#FF7F6E')) + put(35, 35, paw('#FFF6EA'), 0, 0.6),
    lift,
  ),
  phone,
  call: button('sky', 96, 90, iconBody('mobile-phone', 0, 0, 62, -8)),
  女朋友: contact('女朋友', '#4CC79B'),
  道路救援: contact('道路救援', '#4CC79B'),
  先接我: { ...saying('宝贝，陪我逛街！', '现在就来！'), density: 0.9 },
  停好了吗: { ...saying('喂？', '车停好了吗？'), density: 0.9 },
  太久了: { ...saying('停个车要这么久？！', '我自己走回家了！'), density: 0.9 },
  马上到: { ...saying('道路救援，', '马上就到！'), density: 0.9 },
  bang: svg(
    190,
    170,
    path(
      'M95 6l18 40 40-22-8 44 40 10-34 28 26 38-46-4-8 28-28-26-28 26-8-28-46 4 26-38L5 78l40-10-8-44 40 22z',
      down('#FFF3A8', '#FFB03B'),
      'stroke="#fff" stroke-width="6" stroke-linejoin="round"',
    ) + words('砰！', 95, 104, 54, '#F4523F'),
    { ...lift, density: 0.9 },
  ),
});
