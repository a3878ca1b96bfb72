// A hot spring in the snow. A cat lies in it and holds out a paw.

import { claws, onPaw, pawCloseUp, pawPads } from '../../art/animals.ts';
import { type Art, art, icon, svg } from '../../art/define.ts';
import { layer } from '../../art/people.ts';
import {
  across,
  at,
  ball,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  glow,
  heart,
  lighter,
  line,
  mix,
  outside,
  oval,
  path,
  put,
  ROOM,
  rect,
  round,
  scatter,
  soft,
  thing,
} from '../../art/rooms.ts';
import { clippers, shampoo, spray, tray, tube } from '../../art/tools.ts';
import { COVER, SIZE, WATER } from './places.ts';

const lift = { shadow: 'lift' } as const;

// ---- the hot spring

const SHALLOW = '#8FDDDD';
const DEEP = '#2E7D9E';

/** Returns the colour of the water at this y of the screen, so that all pictures of the water match. */
const depth = (y: number) => mix(SHALLOW, DEEP, Math.min(1, (WATER.far - y) / 430));
const water = (width: number, top: number, bottom: number) =>
  rect(0, 0, width, top - bottom, 0, down(depth(top), depth(bottom)));

const snowOn = (x: number, y: number, width: number, height: number) =>
  path(
    `M${x} ${y + height}C${x - 6} ${y + 2} ${x + width * 0.2} ${y} ${x + width * 0.5} ${y}S${x + width + 6} ${y + 2} ${x + width} ${y + height}C${x + width * 0.8} ${y + height * 0.7} ${x + width * 0.7} ${y + height * 1.5} ${x + width * 0.5} ${y + height}S${x + width * 0.2} ${y + height * 1.3} ${x} ${y + height}z`,
    down('#FFFFFF', '#D5E3F3'),
  );

/** Bamboo canes side by side, tied with rope. The position is the lower left corner. */
const fence = (x: number, y: number, count: number) =>
  at(
    x,
    y,
    Array.from({ length: count }, (_, i) => {
      const high = 168 + ((i * 7) % 5) * 7;
      const [left, colour] = [i * 31, i % 3 ? '#A98A58' : '#957646'];
      return (
        rect(left, -high, 29, high, 8, soft(colour)) +
        line(`M${left + 3} ${-high * 0.64}h23M${left + 3} ${-high * 0.28}h23`, 4, darker(colour, 0.4), 'opacity=".6"') +
        gleam(left + 6, -high + 14, 5, high - 30, 0.22) +
        snowOn(left - 3, -high - 12, 35, 15)
      );
    }).join('') +
      rect(-4, -128, count * 31 + 6, 12, 5, '#6E4C31') +
      rect(-4, -54, count * 31 + 6, 12, 5, '#6E4C31'),
  );

const pine = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      rect(-13, -60, 26, 62, 6, '#5B4136'),
      ...[0, 1, 2].map((i) => {
        const [foot, wide] = [-34 - i * 74, 118 - i * 28];
        return (
          path(
            `M0 ${foot - 128}C${wide * 0.3} ${foot - 70} ${wide * 0.7} ${foot - 30} ${wide} ${foot}C${wide * 0.4} ${foot + 18}${-wide * 0.4} ${foot + 18}${-wide} ${foot}C${-wide * 0.7} ${foot - 30}${-wide * 0.3} ${foot - 70} 0 ${foot - 128}z`,
            down('#5E9482', '#32616A'),
          ) +
          path(
            `M0 ${foot - 130}C${wide * 0.2} ${foot - 86} ${wide * 0.4} ${foot - 62} ${wide * 0.56} ${foot - 44}C${wide * 0.3} ${foot - 58} ${wide * 0.2} ${foot - 34} 0 ${foot - 52}S${-wide * 0.36} ${foot - 44}${-wide * 0.56} ${foot - 44}C${-wide * 0.4} ${foot - 62}${-wide * 0.2} ${foot - 86} 0 ${foot - 130}z`,
            down('#FFFFFF', '#D5E3F3'),
          )
        );
      }),
    ].join(''),
    0,
    size,
  );

const lanternAt = (x: number, y: number, size: number) =>
  at(x, y, oval(0, 0, size * 1.5, size * 1.4, glow('#FFB45CCC', '#FF9A4A55', '#FF9A4A00'))) +
  thing('red-paper-lantern', x, y, size);

const stones = Array.from({ length: 22 }, (_, i) => {
  const [x, wide, high] = [i * 86 - 20, 62 + ((i * 5) % 4) * 9, 38 + ((i * 3) % 4) * 7];
  const colour = ['#8D93AB', '#7D8299', '#9BA2B8'][i % 3]!;
  return `${oval(x, 0, wide, high, round(colour))}${snowOn(x - wide * 0.72, -high - 8, wide * 1.44, high * 0.62)}`;
});

const room = {
  ...outside(
    { sky: 'night', ground: '#C9D8EC', horizon: 60 },
    pine(-560, 30, 1.25),
    pine(640, 30, 1.35),
    // The fence ends behind a tree.
    fence(-420, 0, 20),
    pine(210, 12, 1.05),
    at(-420, 262, line('M-260-20C-60 60 300 70 620-10S1000-10 1200 20', 5, '#4A3A4A')),
    lanternAt(-236, 232, 84),
    lanternAt(292, 226, 78),
    put(0, ROOM.height / 2 - WATER.far, water(ROOM.width, WATER.far, -ROOM.height / 2)),
    put(0, ROOM.height / 2 - WATER.far, rect(0, 0, ROOM.width, 46, 0, down('#1D3F5C66', '#1D3F5C00'))),
    put(0, ROOM.height / 2 - WATER.far, stones.join('')),
    at(-236, -150, oval(0, 0, 60, 12, '#FFC27A', 'opacity=".35"') + oval(10, 26, 34, 7, '#FFC27A', 'opacity=".3"')),
    at(292, -150, oval(0, 0, 60, 12, '#FFC27A', 'opacity=".35"') + oval(10, 26, 34, 7, '#FFC27A', 'opacity=".3"')),
    at(
      -900,
      -130,
      scatter(34, 1800, 350, (x, y, i) =>
        line(`M${x} ${y}q${24 + (i % 3) * 12}-9 ${50 + (i % 3) * 24} 0`, 4, '#fff', 'opacity=".28"'),
      ),
    ),
  ),
  density: 1.1,
};

/**
 * Water that covers the lower part of a body. `wide` is the width of the body at the surface. The picture fades out at
 * the sides and at the bottom, so that its edges do not show.
 */
const before = (width: number, top: number, height: number, wide: number) => {
  const [left, right] = [(width - wide) / 2, (width + wide) / 2];
  const clear = Array<string>(6).fill('#FFFFFF');
  const melting = across('#000000', ...clear, '#000000');
  const sinking = down(...clear, '#000000');
  return {
    ...svg(
      width,
      height,
      `<mask id="melting">${rect(0, 0, width, height, 0, melting)}</mask><mask id="sinking">${rect(0, 0, width, height, 0, sinking)}</mask><g mask="url(#melting)"><g mask="url(#sinking)">${cut(`M0 0H${left}C${left} 28 ${right} 28 ${right} 0H${width}V${height}H0z`, water(width, top, top - height))}</g></g>`,
    ),
    density: 0.75,
  };
};

const ripples = svg(
  420,
  76,
  [
    oval(210, 38, 206, 35, '#fff', 'opacity=".16"'),
    oval(210, 36, 172, 26, 'none', 'stroke="#fff" stroke-width="5" opacity=".75"'),
    oval(210, 38, 204, 35, 'none', 'stroke="#fff" stroke-width="3" opacity=".4"'),
  ].join(''),
);

// ---- the paw

const large = (body: string) => put(0, 0, body, 0, SIZE);
const cover = (body: string, density = 0.75) => ({
  ...layer(large(body), COVER.width, COVER.height, COVER),
  cover: true,
  density,
});

const DRY = '#BC958C';
const ROSY = '#FF8FA6';

const cracks = line(
  'M-46 22l16 14-6 16M30 12l-10 18 14 12M-6 74l10-14-8-12M-112-76l8 12-6 10M-46-132l8 14-8 10M44-136l-8 14 8 12M112-72l-8 12 6 10',
  5,
  '#7E5A55',
  'opacity=".5"',
);

/** A lock of fur with three tips. It grows upwards from its root. */
const lock = (x: number, y: number, turn: number, size: number, colour: string) =>
  put(
    x,
    y,
    path(
      'M-27 12C-33-8-31-26-22-42C-18-32-14-26-9-22C-8-38-2-52 8-64C11-48 13-36 16-26C20-30 25-36 28-44C35-24 34-6 27 12C14 20-14 20-27 12z',
      down(lighter(colour, 0.42), lighter(colour, 0.1), colour),
    ) +
      line('M-16 6C-20-6-20-16-18-26M2 8C0-14 2-28 6-42M18 6C22-6 23-16 23-26', 3, darker(colour, 0.3), 'opacity=".3"'),
    turn,
    size,
  );

const COAT = ['#F9BC74', '#F5AC5C', '#FCCB90'];

/** Fur that is so long that the pads can hardly be seen. Each row covers the roots of the row above. */
const fleece = [
  [-76, 84, 4],
  [-44, 128, 6],
  [-14, 142, 7],
  [20, 146, 7],
  [54, 140, 7],
  [88, 124, 6],
  [120, 92, 5],
]
  .map(([y, half, count], row) =>
    Array.from({ length: count! }, (_, i) => {
      const share = count! > 1 ? i / (count! - 1) - 0.5 : 0;
      const turn = -share * 56 + (((i * 5 + row * 3) % 5) - 2) * 7;
      return lock(share * 2 * half!, y!, turn, 0.95 + ((i * 2 + row) % 3) * 0.13, COAT[(i * 2 + row) % 3]!);
    }).join(''),
  )
  .join('');

/** Dirt that a paw collects in a week. */
const dirt = onPaw(
  [
    rect(-240, -230, 480, 500, 0, '#8A674F', 'opacity=".34"'),
    ...[
      [-120, -80, 46, 34],
      [-30, -140, 40, 30],
      [70, -110, 44, 34],
      [130, -40, 34, 40],
      [-110, 70, 56, 44],
      [20, 30, 76, 46],
      [104, 90, 48, 42],
      [-20, 140, 90, 34],
    ].map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, glow('#5F4130CC', '#6B4A3699', '#6B4A3600'))),
    scatter(34, 330, 330, (x, y, i) =>
      oval(x - 165, y - 180, 3 + (i % 3) * 2, 3 + (i % 2) * 2, i % 4 ? '#5B3E2E' : '#D9C3A4', 'opacity=".8"'),
    ),
    // Confetti from a party, and a fishbone.
    ...[
      [-128, 20, COLOURS.coral],
      [60, -60, COLOURS.honey],
      [118, 20, COLOURS.mint],
      [-60, 104, COLOURS.lilac],
      [-74, -120, COLOURS.sky],
    ].map(([x, y, colour], i) => put(x as number, y as number, rect(-9, -6, 18, 12, 3, colour as string), i * 37)),
    put(
      34,
      92,
      line('M-40 0H34M-18-13l6 26M-4-12l6 24M10-10l5 20', 5, '#F6EBDD') +
        path('M30-12C50-12 56-4 58 0C56 4 50 12 30 12z', '#F6EBDD') +
        path('M-38 0l-16-12v24z', '#F6EBDD') +
        oval(44, -2, 3, 3, '#5B3E2E'),
      18,
    ),
  ].join(''),
);

const FOAM = ball('#FFFFFF', '#F4FBFF', '#C5E4F4');
const foam = onPaw(
  rect(-240, -230, 480, 500, 0, '#E9F6FD') +
    scatter(95, 380, 400, (x, y, i) => {
      const r = 15 + ((i * 5) % 7) * 3.4;
      return (
        oval(x - 190, y - 205, r, r, FOAM) +
        put(x - 190 - r * 0.36, y - 205 - r * 0.42, oval(0, 0, r * 0.2, r * 0.12, '#fff'), 35)
      );
    }),
);

/** A long, yellow claw. `more` is the drawing of something that is caught on it. */
const claw = (more = ''): Art =>
  svg(
    92,
    124,
    put(
      46,
      62,
      path(
        'M-25 58C-29 18-20-30 8-58C13-63 19-59 18-53C14-24 27 18 25 58C14 64-14 64-25 58z',
        down('#FFF6DF', '#E3C48E'),
      ) +
        line('M-10 44C-14 12-8-14 6-38', 5, '#fff', 'opacity=".8"') +
        line('M12 48C14 24 8 2 10-16', 4, '#C9A063', 'opacity=".5"') +
        more,
    ),
    lift,
  );

const yarn = line(
  'M-24-6C-8 6 14 2 24-10M-26 6C-8 18 16 14 26 0M24-10C44-20 40 22 20 26S12 54 38 52',
  6,
  COLOURS.coral,
);
const shred = put(
  0,
  -4,
  path('M-34-8L30-16L38 8L14 12L8 20L-6 12L-28 20z', soft(COLOURS.mint)) +
    line('M-26 2L28-6', 4, '#fff', 'opacity=".6" stroke-dasharray="6 6"'),
  -8,
);

// ---- the tools

/** One blade of a pair of small claw scissors. */
const half = (side: 1 | -1): Art =>
  svg(
    100,
    160,
    `<g transform="translate(50 78) scale(${side} 1)">${path('M-6 8C-12-16-10-48 4-72C12-70 18-62 18-54C6-48 4-36 14-28C12-14 10-2 8 8z', down('#F8FBFD', '#A3B0BF'))}${path('M-4 4l13 2c4 16 12 24 20 32l-13 9C4 36-4 20-4 4z', soft(COLOURS.mint))}<ellipse cx="26" cy="56" rx="17" ry="20" fill="none" stroke="${COLOURS.mint}" stroke-width="11"/>${side > 0 ? oval(1, 0, 6, 6, '#6B7786') : ''}</g>`,
    lift,
  );

const pawPrint = (colour: string) =>
  oval(0, 5, 11, 9, colour) +
  oval(-13, -4, 4.5, 6, colour) +
  oval(-4.5, -11, 4.5, 6, colour) +
  oval(4.5, -11, 4.5, 6, colour) +
  oval(13, -4, 4.5, 6, colour);

const tuft = (colour: string, turn: number): Art => svg(50, 50, put(25, 25, lock(0, 16, 0, 0.62, colour), turn));

export default art({
  room,
  水面1: before(440, WATER.cat, 200, 220),
  水面2: before(520, WATER.leg, 230, 312),
  波纹: ripples,

  爪: { ...layer(large(pawCloseUp('#F9B161', DRY) + cracks), 440, 536, { x: 0, y: -22 }), density: 1.1 },
  短指甲: layer(large(claws(0)), 440, 300, { x: 0, y: 140 }),
  指甲1: claw(),
  指甲2: claw(yarn),
  指甲3: claw(shred),
  乱毛: cover(fleece),
  污垢: cover(dirt),
  泡沫: cover(foam),
  粉肉垫: cover(
    pawPads(ROSY) + put(0, 56, heart('#FFC9D4', 'opacity=".9"'), 0, 1.5) + oval(-52, 34, 9, 6, '#fff', 'opacity=".8"'),
  ),

  黄瓜: svg(
    66,
    66,
    [
      oval(33, 33, 33, 33, soft('#5FAE62')),
      oval(33, 33, 28, 28, down('#F0FAD0', '#CBEBA4')),
      oval(33, 33, 17, 17, '#DDF3B8'),
      ...[0, 60, 120, 180, 240, 300].map((turn) => put(33, 33, oval(0, -13, 3, 6, '#FBFFE9'), turn)),
      line('M12 24C15 16 21 11 28 10', 4, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  ),
  头巾: svg(
    180,
    62,
    [
      rect(0, 24, 180, 38, 17, soft('#F6E3E0')),
      rect(6, 2, 168, 36, 16, soft('#FFFFFF')),
      rect(26, 2, 12, 36, 0, COLOURS.coral, 'opacity=".8"'),
      rect(44, 2, 5, 36, 0, COLOURS.coral, 'opacity=".8"'),
      gleam(64, 8, 90, 6, 0.9),
    ].join(''),
    lift,
  ),
  橘子: icon('tangerine', 76, lift),
  浮橘: svg(
    110,
    74,
    oval(55, 56, 52, 12, '#fff', 'opacity=".45"') +
      `<clipPath id="afloat"><path d="M0-20H110V54C80 66 30 66 0 54z"/></clipPath><g clip-path="url(#afloat)">${oval(55, 38, 34, 31, round('#FFA23B'))}${path('M54 10C60 0 76-2 82 6C74 14 62 16 54 10z', soft(COLOURS.leaf))}${oval(44, 26, 9, 6, '#fff', 'opacity=".6"')}</g>`,
  ),

  tray: { ...tray(300, 574, 'bamboo'), density: 0.75 },
  剪1: half(1),
  剪2: half(-1),
  剃毛刀: clippers(COLOURS.lilac),
  香波: shampoo(COLOURS.coral, put(0, 2, pawPrint('#FF8474'), 0, 0.95)),
  喷雾: spray(COLOURS.sky),
  护脚膏: tube(COLOURS.rose, put(0, 2, pawPrint('#F2708C'), 0, 0.95), true),
  盖子: svg(
    50,
    42,
    rect(0, 0, 50, 42, 11, down('#FFFFFF', '#F1E2E6')) + line('M14 12v20M25 12v20M36 12v20', 3, '#DCC6CC'),
    lift,
  ),
  碎毛1: tuft('#F3AE5E', 0),
  碎毛2: tuft('#FFDFA8', 70),
  碎毛3: tuft('#E99A4A', 140),
});
