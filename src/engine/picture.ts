// Pictures from the build, which packs them into sheets. Bundles list the sheets that they need.

import { log } from './log';

/** Data of one picture in a sheet. Positions and sizes, except for `frame`, are in design units, y downwards. */
export interface PictureData {
  /** Position in the page, in pixels: x, y, width, height. */
  frame: [number, number, number, number];
  /** Index of the sheet's page; 0 by default. */
  page?: number;
  /** Pixels per design unit, if different from the sheet's. */
  density?: number;
  /**
   * Offset from the upper left corner of the picture to that of `frame`. Negative if the shadow extends beyond the
   * picture's `size`, positive if a transparent border was cut off.
   */
  at: [number, number];
  size: [number, number];
  /** Widths of the borders that are not stretched: left, top, right, bottom. */
  slice?: [number, number, number, number];
  /**
   * Tells which points of the picture are visible. There is one sample for every second column and row, from the top.
   * The samples are stored as run lengths in base 36. The first number counts hidden samples, the next one visible
   * samples, and so on.
   */
  cover?: string;
}

export interface SheetData {
  name: string;
  /** URLs of the images. Empty in tests without a screen. */
  pages: string[];
  /** Pixels per design unit. */
  density: number;
  pictures: Record<string, PictureData>;
}

function unpack(cover: string, places: number): Uint8Array {
  const bits = new Uint8Array(Math.ceil(places / 8));
  let at = 0;
  let isSeen = false;
  for (const run of cover.split(' ')) {
    const end = at + Number.parseInt(run, 36);
    if (isSeen) for (; at < end; at++) bits[at >> 3]! |= 1 << (at & 7);
    at = end;
    isSeen = !isSeen;
  }
  return bits;
}

export class Picture {
  readonly width: number;
  readonly height: number;
  private bits?: Uint8Array;

  constructor(
    readonly name: string,
    readonly sheet: SheetData,
    readonly data: PictureData,
  ) {
    [this.width, this.height] = data.size;
  }

  /** The unpacked `cover`, one bit per sample. Without it, the whole picture counts as visible. */
  get cover(): Uint8Array | undefined {
    const { cover } = this.data;
    if (cover !== undefined) this.bits ??= unpack(cover, Math.ceil(this.width / 2) * Math.ceil(this.height / 2));
    return this.bits;
  }

  /** Whether the picture is visible at this point, measured from the upper left corner. */
  covers(x: number, y: number): boolean {
    if (x < 0 || y < 0 || x >= this.width || y >= this.height) return false;
    const { cover } = this;
    if (!cover) return true;
    const at = (y >> 1) * Math.ceil(this.width / 2) + (x >> 1);
    return (cover[at >> 3]! & (1 << (at & 7))) !== 0;
  }
}

/** A plain white picture, to be tinted and stretched. */
export const WHITE = new Picture(
  'white',
  { name: 'built-in', pages: [], density: 1, pictures: {} },
  { frame: [0, 0, 1, 1], at: [0, 0], size: [1, 1] },
);

const made = new WeakMap<SheetData, Map<string, Picture>>();

/** Returns the picture of that name. If the sheet has none, logs a warning and returns null. */
export function findPicture(sheet: SheetData, name: string): Picture | null {
  let known = made.get(sheet);
  if (!known) made.set(sheet, (known = new Map()));
  let picture = known.get(name);
  const data = sheet.pictures[name];
  if (!picture && data) known.set(name, (picture = new Picture(name, sheet, data)));
  if (!picture) log.warn(`picture "${name}" is not in the sheet "${sheet.name}"`);
  return picture ?? null;
}

/** Looks up pictures by names that the compiler checks: `const pic = pictures<typeof art>(sheet)`. */
export const pictures =
  <Art extends object>(sheet: SheetData) =>
  (name: keyof Art & string): Picture =>
    findPicture(sheet, name) ?? WHITE;
