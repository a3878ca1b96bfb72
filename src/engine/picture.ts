// Pictures as the build makes them: parts of one sheet for each bundle.

import { log } from './log';

/** What the build knows of one picture. All numbers but `frame` are in design units, y downwards. */
export interface PictureData {
  /** The part of the page, in its pixels: x, y, width, height. */
  frame: [number, number, number, number];
  /** Which of the sheet's pages; the first one if missing. */
  page?: number;
  /** Pixels for one design unit, where they are not the sheet's. */
  density?: number;
  /** Where that part lies within the picture: shadows reach past the edges, empty borders are cut away. */
  at: [number, number];
  size: [number, number];
  /** Borders that keep their size when the picture is stretched: left, top, right, bottom. */
  slice?: [number, number, number, number];
  /**
   * Where something can be seen, at every second column and row, rows from the top: so many places hidden, so many seen,
   * and so on, to the base of 36.
   */
  cover?: string;
}

export interface SheetData {
  name: string;
  /** The images' addresses; none where nothing is drawn. */
  pages: string[];
  /** Pixels for one design unit. */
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

  /** The unpacked cover: one bit for every second column and row. Without one all of it can be seen. */
  get cover(): Uint8Array | undefined {
    const { cover } = this.data;
    if (cover !== undefined) this.bits ??= unpack(cover, Math.ceil(this.width / 2) * Math.ceil(this.height / 2));
    return this.bits;
  }

  /** Whether something can be seen there; from the upper left corner. */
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

/** The picture of that name, or null, logged, when the sheet has none. */
export function findPicture(sheet: SheetData, name: string): Picture | null {
  let known = made.get(sheet);
  if (!known) made.set(sheet, (known = new Map()));
  let picture = known.get(name);
  const data = sheet.pictures[name];
  if (!picture && data) known.set(name, (picture = new Picture(name, sheet, data)));
  if (!picture) log.warn(`picture "${name}" is not in the sheet "${sheet.name}"`);
  return picture ?? null;
}

/** Looks pictures up by names that the compiler knows: `const pic = pictures<typeof art>(sheet)`. */
export const pictures =
  <Art extends object>(sheet: SheetData) =>
  (name: keyof Art & string): Picture =>
    findPicture(sheet, name) ?? WHITE;
