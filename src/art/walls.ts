// Wallpapers, panelling and floors.

import { across, darker, down, fivePoints, gleam, glow, heart, line, oval, paw, put, rect } from './paint.ts';
import { ROOM } from './places.ts';

const INK = 'currentColor';

/** One tile of each wallpaper: its side length and its drawing in a single colour. */
const PATTERNS = {
  dots: [72, '<circle cx="18" cy="18" r="4.5"/><circle cx="54" cy="54" r="4.5"/>'],
  stripes: [72, '<rect width="36" height="72"/>'],
  lines: [60, '<rect x="8" width="5" height="60"/><rect x="20" width="14" height="60" opacity=".6"/>'],
  checks: [56, '<rect width="28" height="56" opacity=".6"/><rect width="56" height="28" opacity=".6"/>'],
  hearts: [72, put(18, 18, heart(INK), 0, 0.5) + put(54, 54, heart(INK), 0, 0.5)],
  paws: [72, put(20, 18, paw(INK), 14, 0.34) + put(54, 54, paw(INK), -16, 0.34)],
  stars: [90, put(22, 22, fivePoints(INK), 10, 0.42) + put(67, 67, fivePoints(INK), -14, 0.6)],
  flowers: [
    96,
    [24, 72]
      .map((place, i) =>
        put(
          place,
          place,
          `${[0, 72, 144, 216, 288].map((turn) => `<ellipse cy="-8" rx="5.5" ry="8" transform="rotate(${turn})"/>`).join('')}`,
          i * 30,
          i ? 1 : 0.7,
        ),
      )
      .join(''),
  ],
  leaves: [
    88,
    [22, 66]
      .map(
        (place, i) =>
          put(place, place, '<path d="M0-15c11 8 11 20 0 30C-11 5-11-7 0-15z"/>', i ? -38 : 38) +
          put(place + (i ? -9 : 9), place + 7, '<path d="M0-8c6 4 6 11 0 16-6-5-6-12 0-16z"/>', i ? 60 : -60),
      )
      .join(''),
  ],
  clouds: [
    150,
    [
      [40, 36, 1],
      [112, 110, 0.75],
    ]
      .map(([x, y, size]) =>
        put(x!, y!, '<path d="M-26 12a12 12 0 0 1 0-24 16 16 0 0 1 30-6 15 15 0 0 1 22 13 9 9 0 0 1 0 17z"/>', 0, size),
      )
      .join(''),
  ],
  diamonds: [
    64,
    '<path d="M32 6l12 26-12 26-12-26zM0-26L12 0 0 26-12 0zM64-26L76 0 64 26 52 0zM0 38l12 26L0 90l-12-26zM64 38l12 26-12 26-12-26z" opacity=".7"/>',
  ],
  scales: [
    60,
    '<path d="M0 0a30 30 0 0 0 60 0h-7a23 23 0 0 1-46 0zM-30 30a30 30 0 0 0 60 0h-7a23 23 0 0 1-46 0zM30 30a30 30 0 0 0 60 0h-7a23 23 0 0 1-46 0z"/>',
  ],
  /** Tiles for kitchens and bathrooms. */
  tiles: [72, '<path d="M0 0h72v3H0zM0 36h72v3H0zM0 0h3v36H0zM36 36h3v36h-3z"/>'],
  squares: [
    76,
    '<path d="M0 0h76v4H0zM0 0h4v76H0z"/><path d="M12 10h30a3 3 0 0 1 0 6H18v18a3 3 0 0 1-6 0z" opacity=".7"/>',
  ],
  bricks: [96, '<path d="M0 0h96v4H0zM0 32h96v4H0zM0 64h96v4H0zM20 0h4v32h-4zM68 32h4v32h-4zM44 64h4v32h-4z"/>'],
  planks: [84, '<rect width="4" height="84"/><rect x="4" width="5" height="84" opacity=".4"/>'],
  plain: [1, ''],
} satisfies Record<string, [number, string]>;

export type Pattern = keyof typeof PATTERNS;

/** An area with this pattern in one colour. */
export function patterned(
  pattern: Pattern,
  [colour, opacity]: [colour: string, opacity: number],
  x: number,
  y: number,
  width: number,
  height: number,
): string {
  if (pattern === 'plain') return '';
  const [side, tile] = PATTERNS[pattern];
  const id = `${pattern}-${colour.slice(1)}-${x}-${y}`;
  return `<pattern id="${id}" x="${x}" y="${y}" width="${side}" height="${side}" patternUnits="userSpaceOnUse"><g color="${colour}" fill="${colour}" opacity="${opacity}">${tile}</g></pattern>${rect(x, y, width, height, 0, `url(#${id})`)}`;
}

/** Panelling on the lower part of a wall. */
export interface Wainscot {
  look: 'panels' | 'planks' | 'tiles';
  height: number;
  colours: [light: string, deep: string];
}

export function wainscot({ look, height, colours }: Wainscot, ground: number): string {
  const top = ground - height;
  const { width } = ROOM;
  const parts: string[] = [rect(0, top, width, height, 0, down(...colours))];
  if (look === 'tiles') parts.push(patterned('squares', ['#FFFFFF', 0.5], 0, top, width, height));
  if (look === 'planks') parts.push(patterned('planks', ['#6B3F2A', 0.1], 0, top, width, height));
  if (look === 'panels') {
    const side = 150;
    for (let x = -15; x < width; x += side + 20) {
      parts.push(rect(x, top + 30, side, height - 66, 14, '#6B3F2A', 'opacity=".1"'));
      parts.push(rect(x + 3, top + 34, side - 3, height - 70, 12, down(colours[0], colours[1])));
    }
  }
  parts.push(
    rect(0, top - 12, width, 18, 0, colours[0]),
    rect(0, top - 12, width, 5, 0, '#fff', 'opacity=".5"'),
    rect(0, top + 6, width, 8, 0, '#6B3F2A', 'opacity=".1"'),
  );
  return parts.join('');
}

export type Ground = 'boards' | 'parquet' | 'tiles' | 'carpet' | 'plain';

/** Perspective of the floor: at the lower edge, its pattern is this many times as wide as at the wall. */
const SPREAD = 1.9;
const middle = ROOM.width / 2;

/** Rows get taller towards the viewer. */
const rowsOf = (top: number, count: number) =>
  Array.from({ length: count + 1 }, (_, i) => top + (ROOM.height - top) * (i / count) ** 1.5);

export function floor(ground: Ground, [light, deep]: [string, string], top: number): string {
  const { width, height } = ROOM;
  const base = rect(0, top, width, height - top, 0, down(light, deep));
  const x = (at: number, y: number) => middle + at * (1 + (SPREAD - 1) * ((y - top) / (height - top)));
  const field = (left: number, right: number, high: number, low: number, opacity: number, colour = '#6B3F2A') =>
    `<path d="M${x(left, high)} ${high}H${x(right, high)}L${x(right, low)} ${low}H${x(left, low)}z" fill="${colour}" opacity="${opacity}"/>`;

  if (ground === 'boards' || ground === 'parquet') {
    const board = ground === 'boards' ? 150 : 75;
    const half = ground === 'boards' ? 6 : 12;
    const rows = rowsOf(top, 5);
    const boards: string[] = [];
    for (let i = -half; i < half; i++) {
      const [left, right] = [i * board, (i + 1) * board];
      // The boards differ slightly in colour and end at different points.
      const joint = rows[1 + ((((i * 7) % 4) + 4) % 4)]!;
      boards.push(field(left, right, top, joint, [0, 0.05, 0.02, 0.07][(i + 24) % 4]!));
      boards.push(field(left, right, joint, height, [0.06, 0, 0.07, 0.03][(i + 24) % 4]!));
      boards.push(line(`M${x(left, joint)} ${joint}H${x(right, joint)}`, 3, '#A9592C', 'opacity=".16"'));
      boards.push(line(`M${x(left, top)} ${top}L${x(left, height)} ${height}`, 3.5, '#A9592C', 'opacity=".18"'));
    }
    return base + boards.join('');
  }
  if (ground === 'tiles') {
    const rows = rowsOf(top, 6);
    const tiles = rows.slice(1).flatMap((low, row) =>
      Array.from({ length: 14 }, (_, column) => {
        const left = (column - 7) * 130;
        return (row + column) % 2 ? field(left, left + 130, rows[row]!, low, 0.32, '#FFFFFF') : '';
      }),
    );
    return base + tiles.join('');
  }
  if (ground === 'carpet') return base + patterned('dots', ['#FFFFFF', 0.2], 0, top, width, height - top);
  return base;
}

/** The board between wall and floor, with its shadow. */
export const skirtingBoard = (colour: string, top: number) =>
  rect(0, top - 12, ROOM.width, 26, 0, colour) +
  gleam(0, top - 11, ROOM.width, 6, 0.45) +
  rect(0, top + 14, ROOM.width, 16, 0, down('#6B3F2A33', '#6B3F2A00'));

/** Daylight from the top left, and darker sides that give the room depth. */
export function daylight(wall: string, floor: string, ground: number): string {
  const side = (colour: string, top: number, height: number) => {
    const shade = darker(colour, 0.4);
    return (
      rect(0, top, 300, height, 0, across(`${shade}33`, `${shade}00`)) +
      rect(ROOM.width - 480, top, 480, height, 0, across(`${shade}00`, `${shade}44`))
    );
  };
  const light = oval(430, 180, 800, 480, glow('#FFFFFF80', '#FFFFFF00'));
  return side(wall, 0, ground - 12) + side(floor, ground, ROOM.height - ground) + light;
}
