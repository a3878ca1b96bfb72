// Defines the pictures of a bundle in its `art.ts`:
//
//   export default art({
//     'texture/插头': svg(120, 80, '<rect .../>', { shadow: 'lift' }),
//     闹钟: icon('alarm-clock', 110, { turn: 8 }),
//     '闹钟/影子': target(icon('alarm-clock', 110, { turn: 8 })),
//   });
//
// Only the build reads an `art.ts`. The game imports the finished sheet: `import sheet from './art?sheet'`.

export interface Look {
  /** Degrees, counter-clockwise. The picture grows to hold the turned drawing. */
  turn?: number;
  /** Mirrors the picture from left to right. */
  flip?: boolean;
  /** Multiplies the colours of the picture with "#rrggbb". */
  tint?: string;
  /**
   * A soft brown shadow: `lift` for small objects, `rest` for furniture. It does not change the size of the picture.
   */
  shadow?: 'lift' | 'rest';
  /** Borders that keep their size when the picture is stretched: left, top, right, bottom. */
  slice?: [number, number, number, number];
  /** Stores which parts of the picture are visible. Needed for layers whose scrubbed share is measured. */
  cover?: boolean;
  /** Pixels per design unit. The default is 1.5, or 1.2 for large drawings. */
  density?: number;
}

export type Art =
  | ({ kind: 'svg'; width: number; height: number; body: string } & Look)
  | ({ kind: 'icon'; icon: string; size: number } & Look)
  | { kind: 'target'; of: Art; strength: number };

/** Drawings above this area have this density, unless they contain text or set their own. */
const LARGE = { area: 300 * 300, density: 1.2 };

/** SVG elements in a box of this size in design units. The origin is the upper left corner. */
export const svg = (width: number, height: number, body: string, look: Look = {}): Art => ({
  kind: 'svg',
  width,
  height,
  body,
  density: width * height > LARGE.area && !body.includes('<text') ? LARGE.density : undefined,
  ...look,
});

/** An icon of the icon package. `size`: the longer side of its visible part. */
export const icon = (name: string, size: number, look: Look = {}): Art => ({ kind: 'icon', icon: name, size, ...look });

/**
 * An icon as part of an `svg` drawing. `x`, `y`: its centre, `size`: the longer side of its visible part, `turn`:
 * degrees, counter-clockwise.
 */
export const iconBody = (name: string, x: number, y: number, size: number, turn = 0): string =>
  `<icon name="${name}" x="${x}" y="${y}" size="${size}" turn="${turn}"/>`;

/** Like `iconBody`, but positioned by the middle of its base. */
export const standingIcon = (name: string, x: number, y: number, size: number): string =>
  `<icon name="${name}" x="${x}" y="${y}" size="${size}" stands="1"/>`;

/**
 * An image file of the project as part of an `svg` drawing. The origin is its upper left corner. `instead` is drawn if
 * the file does not exist.
 */
export const photoBody = (file: string, width: number, height: number, instead = ''): string =>
  `<photo file="${file}" width="${width}" height="${height}">${instead}</photo>`;

/** The faint silhouette that shows where an item belongs. */
export const target = (of: Art, strength = 0.25): Art => ({ kind: 'target', of, strength });

/** Silhouettes for many items. The silhouette of "闹钟" is called "影闹钟". */
export const targets = <Things extends Record<string, Art>>(things: Things, strength?: number) =>
  Object.fromEntries(Object.entries(things).map(([name, thing]) => [`影${name}`, target(thing, strength)])) as {
    [Name in keyof Things & string as `影${Name}`]: Art;
  };

/** The pictures of a bundle with their names. */
export const art = <Pictures extends Record<string, Art>>(pictures: Pictures): Pictures => pictures;
