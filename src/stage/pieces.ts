// Splits a picture into the pieces that each sprite mode needs.

import { type Picture, type Sprite, WHITE } from '../engine';

/** One piece along one axis. All values are in design units. */
interface Stretch {
  /** Range of the piece in the frame (see `Axis`). */
  from: number;
  to: number;
  /** Range of the piece in the node's box. */
  start: number;
  end: number;
}

/** One piece: its frame in pixels, and its box in the node's space. The y axis points down. */
export interface Piece {
  frame: { x: number; y: number; width: number; height: number };
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Axis {
  /** Length of the picture. */
  size: number;
  /** Position of the frame within the picture. The frame is the part of the picture that the sheet contains. */
  at: number;
  /** Length of the frame. */
  long: number;
  /** Length of one pixel in design units. */
  pixel: number;
  /** Length of the node. */
  length: number;
  /** Borders that are not stretched. */
  slice: [number, number];
  /** Share of the picture that is shown. */
  fill: number;
  /** Whether the end of the picture is shown instead of its start, if `fill` is less than 1. */
  fromEnd: boolean;
}

const stretched = ({ size, at, long, length }: Axis, offset = 0, factor = length / size): Stretch[] => [
  { from: 0, to: long, start: offset + at * factor, end: offset + (at + long) * factor },
];

const natural = (axis: Axis) => stretched(axis, (axis.length - axis.size) / 2, 1);

function filled(axis: Axis): Stretch[] {
  const [all] = stretched(axis) as [Stretch];
  const { fill, fromEnd } = axis;
  const mix = (a: number, b: number, share: number) => a + (b - a) * share;
  return fromEnd
    ? [{ ...all, from: mix(all.to, all.from, fill), start: mix(all.end, all.start, fill) }]
    : [{ ...all, to: mix(all.from, all.to, fill), end: mix(all.start, all.end, fill) }];
}

function sliced({ size, at, long, length, slice: [low, high] }: Axis): Stretch[] {
  // If the node is smaller than its borders, shrink them.
  const factor = Math.min(1, length / (low + high || 1));
  const sources = [0, low - at, size - high - at, long];
  const places = [at, low * factor, length - high * factor, length + at + long - size];
  return [0, 1, 2].map((i) => ({ from: sources[i]!, to: sources[i + 1]!, start: places[i]!, end: places[i + 1]! }));
}

function tiled({ size, at, long, length, pixel }: Axis): Stretch[] {
  const tiles: Stretch[] = [];
  for (let tile = 0; tile < length; tile += size) {
    const from = Math.max(0, -at);
    const to = Math.min(long, Math.min(size, length - tile) - at);
    // Half a pixel less on both sides, or the transparent rim would show as a seam.
    tiles.push({ from: from + pixel / 2, to: to - pixel / 2, start: tile + at + from, end: tile + at + to });
  }
  return tiles;
}

function mirrored({ size, at, long, length, pixel }: Axis): Stretch[] {
  // Leave out the transparent rim, which would show as a seam.
  const from = Math.max(0, -at) + pixel / 2;
  const to = Math.min(long, size - at) - pixel / 2;
  // The first and the last piece are mirrored: their `end` is less than their `start`.
  return [
    { from, to, start: 0, end: -length },
    { from, to, start: 0, end: length },
    { from, to, start: 2 * length, end: length },
  ];
}

/** Pictures in sheets have a transparent rim. It is drawn as well, to keep the edges of rotated pictures smooth. */
const RIM_PIXELS = 1;

export function piecesOf(sprite: Sprite, picture: Picture, density: number): Piece[] {
  const { mode, fill, fillFrom } = sprite;
  const { data, width, height } = picture;
  const { left, top } = sprite.box();
  const [x, y, wide, high] = data.frame;
  const rim = picture === WHITE ? 0 : RIM_PIXELS;
  const pixel = 1 / density;
  const slice = data.slice ?? [0, 0, 0, 0];
  const isAcross = fillFrom === 'left' || fillFrom === 'right';
  const fromEnd = fillFrom === 'right' || fillFrom === 'bottom';
  const lay = { plain: stretched, natural, filled, sliced, tiled, mirrored, wide: stretched }[mode];
  const across = (mode === 'wide' ? mirrored : lay)({
    size: width,
    at: data.at[0] - rim * pixel,
    long: (wide + rim * 2) * pixel,
    pixel,
    length: sprite.width,
    slice: [slice[0], slice[2]],
    fill: isAcross ? fill : 1,
    fromEnd,
  });
  const down = lay({
    size: height,
    at: data.at[1] - rim * pixel,
    long: (high + rim * 2) * pixel,
    pixel,
    length: sprite.height,
    slice: [slice[1], slice[3]],
    fill: isAcross ? 1 : fill,
    fromEnd,
  });
  return down.flatMap((row) =>
    across.map((column) => ({
      frame: {
        x: x - rim + column.from * density,
        y: y - rim + row.from * density,
        width: (column.to - column.from) * density,
        height: (row.to - row.from) * density,
      },
      x: left + column.start,
      y: row.start - top,
      width: column.end - column.start,
      height: row.end - row.start,
    })),
  );
}
