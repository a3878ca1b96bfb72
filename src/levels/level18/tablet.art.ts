// A tablet that is mostly used by a cat, its protective film, and the tools for putting the film on.

import { svg } from '../../art/define.ts';
import {
  boxPath,
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  paw,
  put,
  rect,
  scatter,
  soft,
  words,
} from '../../art/paint.ts';
import { GLASS, SCREEN, TABLET } from './places.ts';
import { PACKETS } from './texts.ts';

const { width: W, height: H } = TABLET;
const { width: GW, height: GH } = GLASS;
const { width: SW, height: SH } = SCREEN;

/** The tablet, in a case with cat ears. */
export const tablet = svg(
  W,
  H + 44,
  put(
    W / 2,
    H / 2 + 44,
    [
      [-1, 1]
        .map(
          (side) =>
            path(
              `M${side * 296}-200C${side * 300}-262 ${side * 286}-292 ${side * 268}-284C${side * 236}-276 ${side * 204}-250 ${side * 190}-236z`,
              soft(COLOURS.honey),
            ) +
            path(
              `M${side * 278}-236C${side * 280}-260 ${side * 272}-268 ${side * 262}-264C${side * 244}-258 ${side * 234}-248 ${side * 226}-238z`,
              '#FF9C8A',
            ),
        )
        .join(''),
      rect(-W / 2, -H / 2, W, H, 50, soft(COLOURS.honey)),
      gleam(-W / 2 + 50, -H / 2 + 7, W - 140, 6, 0.7),
      rect(-GW / 2 - 6, -GH / 2 - 6, GW + 12, GH + 12, 26, '#B9772A'),
      rect(-GW / 2, -GH / 2, GW, GH, 22, '#2B2F45'),
      rect(-SW / 2, -SH / 2, SW, SH, 6, down('#3D4565', '#262B42')),
      oval(-GW / 2 + 12, 0, 5, 5, '#5C668C'),
      path(
        `M${-SW / 2 + 40} ${SH / 2}L${-SW / 2 + 240} ${-SH / 2}h90L${-SW / 2 + 130} ${SH / 2}z`,
        '#fff',
        'opacity=".05"',
      ),
    ].join(''),
  ),
  { shadow: 'rest', density: 0.8 },
);

const onGlass = (body: string, density: number, cover = true) =>
  svg(GW, GH, cut(boxPath(0, 0, GW, GH, 20), body), { density, cover });

/** Paw prints of a cat that had just eaten. */
export const prints = onGlass(
  [
    // Smears from wiping the glass with a sleeve.
    line(
      'M70 150q120-70 250-20M90 190q130-60 240-14M380 130q90-50 170 10M400 168q80-40 150 14M150 330q100-50 210 0M400 330q70-40 150 6',
      26,
      '#B9BCC4',
      'opacity=".2"',
    ),
    [
      [96, 96, -20, 1.5],
      [214, 188, 14, 1.3],
      [330, 92, 30, 1.2],
      [446, 214, -8, 1.6],
      [540, 96, 22, 1.2],
      [140, 320, 10, 1.3],
      [318, 334, -24, 1.5],
      [520, 352, 8, 1.2],
    ]
      .map(([x, y, turn, size]) => put(x!, y!, paw('#F0E0B8', 'opacity=".82"'), turn, size))
      .join(''),
    // A grain of rice and a fishbone.
    put(410, 330, oval(0, 0, 12, 6, '#FFF8E8'), 30),
    put(250, 290, line('M-22 0h44M-10-8v16M2-8v16M14-6v12', 5, '#FFF3DC') + path('M-34-9L-20 0-34 9z', '#FFF3DC'), -24),
  ].join(''),
  0.6,
);

/** Water on the whole glass. Its even transparency compresses well. */
export const wet = onGlass(
  `<g opacity=".6">${rect(0, 0, GW, GH, 0, '#7FBFE6')}${scatter(70, GW, GH, (x, y, i) => {
    const r = 7 + ((i * 5) % 6) * 4;
    return oval(x, y, r, r * 0.9, '#C4E9FA') + oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.22, '#fff');
  })}${line('M60 80q80 40 160 0t160 10 160-10M40 240q90-40 170 0t160 0 200-20M70 370q100 20 180-10t180 10', 9, '#B5E2F7')}</g>`,
  0.45,
);

/** Lint from the cloth, and cat hair. */
export const lint = onGlass(
  scatter(46, GW - 40, GH - 40, (x, y, i) =>
    put(
      x + 20,
      y + 20,
      i % 3
        ? oval(0, 0, 4 + (i % 4), 4 + (i % 3), '#F4F0E8')
        : line('M-20 6C-12-10 6-14 22 0', 3.5, i % 2 ? '#F9B161' : '#FFFFFF'),
      i * 57,
    ),
  ),
  0.9,
  false,
);

/** Air bubbles under the film. One of them looks like a cat. */
export const bubbles = onGlass(
  [
    scatter(30, GW - 90, GH - 80, (x, y, i) => {
      const [rx, ry] = [16 + ((i * 7) % 5) * 9, 13 + ((i * 3) % 5) * 7];
      return put(
        x + 45,
        y + 40,
        oval(0, 0, rx, ry, '#E9F7FF', 'opacity=".5"') +
          oval(0, 0, rx, ry, 'none', 'stroke="#FFFFFF" stroke-width="4" opacity=".9"') +
          oval(-rx * 0.35, -ry * 0.4, rx * 0.3, ry * 0.2, '#fff'),
        i * 40,
      );
    }),
    put(
      GW / 2,
      GH / 2,
      path(
        'M-74 10C-80-30-70-76-54-74C-40-70-26-54-20-46C-8-50 8-50 20-46C26-54 40-70 54-74C70-76 80-30 74 10C70 52-70 52-74 10z',
        '#E9F7FF',
        'stroke="#fff" stroke-width="6" opacity=".92"',
      ) + line('M-38-2q10-12 20 0M18-2q10-12 20 0M-8 16q8 10 16 0', 6, '#7FB3CF'),
    ),
  ].join(''),
  0.7,
);

/** The film on the glass. */
export const film = svg(
  GW,
  GH,
  [
    rect(2, 2, GW - 4, GH - 4, 20, '#BFE6FF', 'opacity=".26" stroke="#fff" stroke-width="4"'),
    path(`M110 ${GH - 6}L330 6h76L186 ${GH - 6}z`, '#fff', 'opacity=".22"'),
    path(`M220 ${GH - 6}L440 6h22L242 ${GH - 6}z`, '#fff', 'opacity=".22"'),
  ].join(''),
  { density: 0.6 },
);

/** The film while it is not on the glass. */
export const loose = svg(
  GW,
  GH,
  [
    rect(2, 2, GW - 4, GH - 4, 20, '#A9DCFF', 'opacity=".5" stroke="#3F8FD8" stroke-width="5"'),
    path(`M110 ${GH - 6}L330 6h76L186 ${GH - 6}z`, '#fff', 'opacity=".35"'),
  ].join(''),
  { density: 0.6, shadow: 'lift' },
);

/** The label of the film. It is only read on the tray, where the film is small, so a low density is enough. */
export const tag = svg(
  400,
  230,
  rect(0, 0, 400, 230, 70, soft('#FF8474')) + words(PACKETS[3], 200, 172, 168, '#FFFFFF'),
  { density: 0.4 },
);

/** Marks for the corners of the film. They are white, so that they can take any colour. */
export const corners = svg(
  GW + 24,
  GH + 24,
  put(
    GW / 2 + 12,
    GH / 2 + 12,
    [-1, 1]
      .flatMap((x) =>
        [-1, 1].map((y) =>
          line(
            `M${x * (GW / 2 - 60)} ${(y * GH) / 2}H${x * (GW / 2 - 16)}Q${(x * GW) / 2} ${(y * GH) / 2} ${(x * GW) / 2} ${y * (GH / 2 - 16)}V${y * (GH / 2 - 60)}`,
            9,
            '#FFFFFF',
          ),
        ),
      )
      .join(''),
  ),
  { density: 0.6 },
);

// ---- the kit

const lift = { shadow: 'lift', density: 1.3 } as const;
const label = (text: string, x: number, y: number, colour: string) =>
  rect(x - 42, y - 24, 84, 48, 16, colour) + words(text, x, y + 13, 36, '#FFFFFF');

/** A folded wet wipe. */
export const swab = svg(
  128,
  116,
  [
    rect(0, 0, 128, 116, 24, soft('#FFFFFF')),
    line('M14 84h100M64 12v92', 4, '#D9E8F2'),
    scatter(16, 104, 92, (x, y) => oval(x + 12, y + 12, 3, 3, '#BFE3F5')),
    label(PACKETS[0], 64, 56, '#5FA8E0'),
  ].join(''),
  lift,
);

export const cloth = svg(
  128,
  116,
  [
    path(
      Array.from({ length: 9 }, (_, i) => `${i ? 'L' : 'M'}${i * 16} ${i % 2 ? 0 : 8}`).join('') +
        Array.from({ length: 9 }, (_, i) => `L${128 - i * 16} ${i % 2 ? 116 : 108}`).join('') +
        'z',
      soft(COLOURS.mint),
    ),
    rect(12, 18, 104, 80, 10, 'none', 'stroke="#fff" stroke-width="3" stroke-dasharray="8 7" opacity=".7"'),
    label(PACKETS[1], 64, 58, '#3FA58A'),
  ].join(''),
  lift,
);

/** A sticky sheet. One corner is already peeled back. */
export const sticker = svg(
  128,
  116,
  [
    path('M12 0H96L128 32V104a12 12 0 0 1-12 12H12A12 12 0 0 1 0 104V12A12 12 0 0 1 12 0z', soft('#8C7BE0')),
    path('M96 0L128 32H104a8 8 0 0 1-8-8z', lighter('#8C7BE0', 0.6)),
    label(PACKETS[2], 62, 62, '#5B4AB8'),
  ].join(''),
  lift,
);
/** Dust that the sticker has picked up. */
export const caught = svg(
  110,
  90,
  scatter(14, 96, 76, (x, y, i) =>
    put(x + 7, y + 7, i % 3 ? oval(0, 0, 4, 4, '#F4F0E8') : line('M-13 4C-8-7 4-9 14 0', 3.5, '#F9B161'), i * 57),
  ),
);

export const card = svg(
  150,
  104,
  [
    rect(0, 0, 150, 92, 16, soft(COLOURS.coral)),
    rect(0, 0, 150, 20, 8, darker(COLOURS.coral, 0.3)),
    gleam(14, 26, 120, 6, 0.5),
    label(PACKETS[4], 75, 58, '#C9443A'),
  ].join(''),
  lift,
);

// ---- the ending

export const pond = svg(
  SW,
  SH,
  [
    rect(0, 0, SW, SH, 6, down('#8FE3F5', '#4FB3E0')),
    scatter(12, SW, SH, (x, y, i) =>
      line(`M${x - 30} ${y}q14-9 28 0t28 0`, 5, '#fff', `opacity="${i % 2 ? 0.5 : 0.3}"`),
    ),
    [
      [70, 310, 54],
      [496, 70, 46],
      [500, 320, 34],
    ]
      .map(
        ([x, y, r]) =>
          path(
            `M${x! + r!} ${y}A${r} ${r! * 0.8} 0 1 1 ${x! + r! * 0.5} ${y! - r! * 0.7}L${x} ${y}z`,
            soft('#6FD08A'),
          ) + (r! > 40 ? put(x! - 8, y! - 10, heart('#FFB6CC'), 10, 0.8) : ''),
      )
      .join(''),
  ].join(''),
  { density: 0.7 },
);

/** A paw print on the new film. */
export const print = svg(
  130,
  120,
  put(65, 60, paw('#FFF6E0', 'opacity=".95" stroke="#C99A4E" stroke-width="2"'), 18, 1.9),
  { density: 1 },
);
