// A plump foot that fills the screen. The sole is about 420 wide and 550 high, with the toes at the top. Seen from
// above, the toes are at the bottom. `onBigFoot` and `onFootAbove` clip dirt and foam to the outlines.

import { ball, darker, down, glow, idOf, lighter, line, moulded, oval, path, put, rect, soft } from '../paint.ts';
import { BIG_NAILS, BIG_TOES, type Spot } from './places.ts';

const BODY =
  'M-192-118C-210-30-172 40-152 116C-138 176-156 292 4 292S152 184 158 112C166 40 214-10 210-88C160-170-120-196-192-118z';
const BOX = [-240, -300, 480, 620];

const toes = (draw: (toe: Spot, i: number) => string) =>
  BIG_TOES.map((toe, i) => put(toe.x, -toe.y, draw(toe, i), toe.turn)).join('');

const TOE_SHAPES =
  toes(
    ({ width }) => oval(0, 0, width / 2, width * 0.58, '#fff') + rect(-width * 0.42, 0, width * 0.84, 90, 20, '#fff'),
  ) + oval(26, -160, 20, 30, '#fff');
const SHAPES = TOE_SHAPES + path(BODY, '#fff');

export const onBigFoot = (body: string) => {
  const id = idOf(body);
  const [x, y, width, height] = BOX;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}">${SHAPES}</mask><g mask="url(#${id})">${body}</g>`;
};

/** Shadows between the toes. */
const gaps = (skin: string) =>
  BIG_TOES.slice(1)
    .map(({ x, y }, i) => {
      const before = BIG_TOES[i]!;
      const [fromX, fromY] = [(x + before.x) / 2 + (i ? 0 : 12), -(y + before.y) / 2 + 26];
      return line(`M${fromX} ${fromY}l${-fromX * 0.05} 38`, 9, darker(skin, 0.4), 'opacity=".4"');
    })
    .join('');

const gleams = toes(({ width }) =>
  line(
    `M${-width * 0.28}-${width * 0.1}c0-${width * 0.14} ${width * 0.06}-${width * 0.24} ${width * 0.16}-${width * 0.3}`,
    width * 0.09,
    '#fff',
    'opacity=".55"',
  ),
);

/** The sole, with a pad under each toe, the ball and the heel. */
export const bigSole = (skin: string, cushion: string) =>
  [
    moulded(`sole-${skin.slice(1)}`, SHAPES, BOX, down(lighter(skin, 0.3), skin, darker(skin, 0.12))),
    gaps(skin),
    toes(({ width }) => oval(0, 4, width * 0.34, width * 0.38, soft(cushion), 'opacity=".8"')),
    path(
      'M-160-96C-120-150 120-150 176-76C190-20 130 20 60 2C0-12-30 30-90 20C-150 8-176-50-160-96z',
      soft(cushion),
      'opacity=".75"',
    ),
    oval(4, 210, 106, 62, soft(cushion), 'opacity=".75"'),
    line('M-74 52C-50 84-44 112-52 140M30 44C44 76 46 104 38 132', 9, darker(skin, 0.36), 'opacity=".3"'),
    gleams,
    line('M-168-40C-164 0-150 40-138 80', 14, '#fff', 'opacity=".35"'),
    oval(-70, -80, 60, 26, glow('#FFFFFF88', '#FFFFFF00')),
  ].join('');

// ---- seen from above, toes at the bottom, the leg leaves the picture at the top

const ABOVE =
  'M-192-118C-206-30-172 40-150 120C-134 180-124 230-122 300V760H128V300C130 230 142 180 158 112C172 40 214-10 210-88C160-170-120-196-192-118z';
const ABOVE_BOX = [-240, -620, 480, 920];
const FROM_ABOVE = `<g transform="scale(1 -1)">${TOE_SHAPES}${path(ABOVE, '#fff')}</g>`;

/** Draws something on each toe, around the toe's centre. The tips of the toes point down. */
export const toesAbove = (draw: (toe: Spot, i: number) => string) =>
  BIG_TOES.map((toe, i) => put(toe.x, toe.y, draw(toe, i), -toe.turn)).join('');

/** Clips a drawing to the outline of the foot from above. */
export const onFootAbove = (body: string) => {
  const id = idOf(`above${body}`);
  const [x, y, width, height] = ABOVE_BOX;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}">${FROM_ABOVE}</mask><g mask="url(#${id})">${body}</g>`;
};

/** A toenail, drawn around its centre with its free edge at the bottom. */
export const toenail = (width: number, colour: string) => {
  const w = width / 2;
  return (
    path(
      `M${-w} ${-w * 0.5}C${-w * 0.9} ${-w * 1.05} ${w * 0.9} ${-w * 1.05} ${w} ${-w * 0.5}V${w * 0.3}C${w} ${w * 0.85} ${-w} ${w * 0.85} ${-w} ${w * 0.3}z`,
      soft(colour),
    ) + line(`M${-w * 0.55} ${-w * 0.4}v${w * 0.55}`, w * 0.22, '#fff', 'opacity=".75"')
  );
};

export function bigFootAbove(skin: string, nails = '#FFD3C4'): string {
  const shade = darker(skin, 0.36);
  return [
    moulded(`above-${skin.slice(1)}`, FROM_ABOVE, ABOVE_BOX, down(darker(skin, 0.1), skin, lighter(skin, 0.3))),
    // Tendons, ankles, and the highlight on the instep.
    line('M-66 70C-60 20-52-30-44-70M-4 84C-2 30 0-20 2-60M56 66C52 20 46-20 38-60', 9, shade, 'opacity=".16"'),
    line('M-128-210C-112-196-112-170-126-156M136-196C118-184 118-158 132-142', 8, shade, 'opacity=".3"'),
    oval(-30, -10, 90, 120, glow('#FFFFFF77', '#FFFFFF00')),
    toesAbove(
      ({ width }) =>
        oval(0, 0, width / 2 - 2, width * 0.57, ball(lighter(skin, 0.42), lighter(skin, 0.14), darker(skin, 0.16))) +
        line(
          `M${-width * 0.16}-${width * 0.34}q${width * 0.16}-${width * 0.08} ${width * 0.32} 0`,
          5,
          shade,
          'opacity=".35"',
        ) +
        line(`M${-width * 0.38} ${-width * 0.2}v${width * 0.26}`, width * 0.08, '#fff', 'opacity=".5"') +
        put(0, width * BIG_NAILS.down, toenail(width * BIG_NAILS.width, nails)),
    ),
  ].join('');
}

/** A lock of fur that points upwards, about 85 wide. */
export const lock = (colour: string) =>
  path(
    'M-42 34C-52 0-38-34-8-52C0-56 8-50 6-41C4-30 12-24 22-28C31-31 37-23 35-14C33 2 44 18 42 34z',
    down(lighter(colour, 0.3), colour),
  );

/** Locks of fur around the foot, except at the toes. Draw the fur behind the foot. */
export function furAround(fur: string, shade = darker(fur, 0.2)): string {
  const left = [-104, -46, 14, 74, 134, 190, 240].map((y, i) => [
    -[176, 178, 160, 142, 132, 124, 98][i]!,
    y,
    84 + i * 9,
  ]);
  const right = [240, 190, 134, 74, 14, -46].map((y, i) => [[104, 130, 138, 148, 168, 192][i]!, y, 218 + i * 10]);
  const rim = [...left, [-46, 268, 158], [8, 276, 180], [60, 266, 202], ...right];
  const row = (size: number, way: number, colour: string, lean: number) =>
    rim
      .map(([x, y, turn], i) => put(x! * way, y! * way, lock(colour), turn! + ((i * 5) % 3) * lean - lean, size))
      .join('');
  return row(1.3, 1, shade, 7) + row(1.15, 0.97, fur, -9);
}
