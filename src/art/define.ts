// What the pictures of a bundle are written with. An `art.ts` is read by the build alone and never reaches a player:
//
//   export default art({
//     'texture/插头': svg(120, 80, '<rect .../>', { shadow: 'lift' }),
//     闹钟: icon('alarm-clock', 110, { turn: 8 }),
//     '闹钟/影子': target(icon('alarm-clock', 110, { turn: 8 })),
//   });
//
// The game takes the finished sheet: `import sheet from './art?sheet'`.

export interface Look {
  /** Degrees, counter-clockwise. The picture grows to hold the turned thing. */
  turn?: number;
  /** Mirrored from left to right. */
  flip?: boolean;
  /** Multiplied with the picture's colours, "#rrggbb". */
  tint?: string;
  /** A soft brown shadow below: `lift` for things lying about, `rest` for furniture. It never adds to the size. */
  shadow?: 'lift' | 'rest';
  /** Borders that keep their size when the picture is stretched: left, top, right, bottom. */
  slice?: [number, number, number, number];
  /** Write down which parts can be seen, for layers that are scrubbed and measured. */
  cover?: boolean;
  /** Pixels for one design unit, where less than the usual 1.5 (large drawings: 1.2) will do. */
  density?: number;
}

export type Art =
  | ({ kind: 'svg'; width: number; height: number; body: string } & Look)
  | ({ kind: 'icon'; icon: string; size: number } & Look)
  | { kind: 'target'; of: Art; strength: number };

/** From this area on a drawing is about as fine as a room, unless it holds letters or says otherwise. */
const LARGE = { area: 300 * 300, density: 1.2 };

/** Drawn here: SVG elements in a box of that many design units, origin in its upper left corner. */
export const svg = (width: number, height: number, body: string, look: Look = {}): Art => ({
  kind: 'svg',
  width,
  height,
  body,
  density: width * height > LARGE.area && !body.includes('<text') ? LARGE.density : undefined,
  ...look,
});

/** A thing of the icon package; `size` is the longer side of what can be seen of it. */
export const icon = (name: string, size: number, look: Look = {}): Art => ({ kind: 'icon', icon: name, size, ...look });

/** An icon within an `svg` drawing: its middle, its longer visible side, and its turn in degrees, counter-clockwise. */
export const iconBody = (name: string, x: number, y: number, size: number, turn = 0): string =>
  `<icon name="${name}" x="${x}" y="${y}" size="${size}" turn="${turn}"/>`;

/** The same, standing: its place is the middle of its foot. */
export const standingIcon = (name: string, x: number, y: number, size: number): string =>
  `<icon name="${name}" x="${x}" y="${y}" size="${size}" stands="1"/>`;

/** A picture file of the project within an `svg` drawing, from its upper left corner; `instead` while there is none. */
export const photoBody = (file: string, width: number, height: number, instead = ''): string =>
  `<photo file="${file}" width="${width}" height="${height}">${instead}</photo>`;

/** The faint silhouette that shows where a thing belongs. */
export const target = (of: Art, strength = 0.25): Art => ({ kind: 'target', of, strength });

/** The same for many things at once: the silhouette of "闹钟" is called "影闹钟". */
export const targets = <Things extends Record<string, Art>>(things: Things, strength?: number) =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [`影${name}`, target(thing, strength)])) as {
    [Name in keyof Things & string as `影${Name}`]: Art;
  };

/** The pictures of one bundle by name. */
export const art = <Pictures extends Record<string, Art>>(pictures: Pictures): Pictures => pictures;
