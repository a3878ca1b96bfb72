// Common objects that the icon package lacks, or that levels need in different sizes and colours. Each is a picture:
// use it directly in an `art.ts`, wrap it in `target`, or place it in a room with `thing`.

import { type Art, svg } from './define.ts';
import { across, COLOURS, darker, down, gleam, heart, lighter, line, oval, path, put, rect, soft } from './paint.ts';

const lift = { shadow: 'lift' } as const;

const SIDES = across('#6B3F2A14', '#FFFFFF55', '#FFFFFF00', '#6B3F2A00', '#6B3F2A3A');

/** Shading for round objects, from side to side. Slightly smaller than the shape, so that its edge stays clean. */
const sides = (width: number, height: number, shape: string) =>
  put(width / 2, height / 2, put(-width / 2, -height / 2, path(shape, SIDES)), 0, 0.985);

const box = (y: number, width: number, height: number, r: number) =>
  `M${r} ${y}H${width - r}a${r} ${r} 0 0 1 ${r} ${r}V${height - r}a${r} ${r} 0 0 1${-r} ${r}H${r}a${r} ${r} 0 0 1${-r}${-r}V${y + r}a${r} ${r} 0 0 1 ${r}${-r}z`;

/** A label with a heart, or with `inside` drawn around its centre. */
const label = (
  width: number,
  height: number,
  inside = put(0, 0, heart(COLOURS.coral), 0, Math.min(width, height) / 62),
) => rect(-width / 2, -height / 2, width, height, Math.min(10, height / 4), '#FFF8EC') + inside;

/** A bottle. Without a cap (`null`), its mouth is visible. */
export function bottle(
  colour: string,
  width = 70,
  height = 170,
  cap: string | null = COLOURS.white,
  inside?: string,
): Art {
  const neck = width * 0.36;
  const [top, shoulder] = [height * 0.16, height * 0.34];
  const body = `M${(width - neck) / 2} ${top}h${neck}c0 ${height * 0.08} ${(width - neck) / 2} ${height * 0.06} ${(width - neck) / 2} ${shoulder - top}V${height - 16}a16 16 0 0 1-16 16H16a16 16 0 0 1-16-16V${shoulder}c0${-(height * 0.1)} ${(width - neck) / 2}${-(height * 0.08)} ${(width - neck) / 2}${-(shoulder - top)}z`;
  return svg(
    width,
    height,
    [
      path(body, soft(colour)),
      put(width / 2, height * 0.64, label(width, height * 0.34, inside)),
      sides(width, height, body),
      cap === null
        ? rect((width - neck) / 2 - 2, top - 4, neck + 4, 8, 4, lighter(colour, 0.35))
        : bottleCap(width, height, cap),
    ].join(''),
    lift,
  );
}

/** The cap for a bottle of this size. The origin is the upper left corner of the bottle. */
export function bottleCap(width: number, height: number, colour: string) {
  const neck = width * 0.36;
  return (
    rect((width - neck) / 2 - 4, 0, neck + 8, height * 0.16 + 4, 7, soft(colour)) +
    gleam((width - neck) / 2, 4, neck, 5, 0.6)
  );
}

/** A bottle with a trigger. Its nozzle points to the left, a ninth of the height below the top. */
export const sprayBottle = (colour: string, height = 180, head = COLOURS.coral, inside?: string): Art =>
  svg(
    (height * 108) / 180,
    height,
    `<g transform="scale(${height / 180})">${line('M42 32c-2 16 2 24-8 34', 9, darker(head, 0.2))}${path('M50 66h28l2 14c18 8 26 18 26 34v50c0 10-6 16-16 16H38c-10 0-16-6-16-16v-50c0-16 8-26 26-34z', soft(colour))}${put(64, 130, label(84, 50, inside))}${sides(128, 240, 'M50 66h28l2 14c18 8 26 18 26 34v50c0 10-6 16-16 16H38c-10 0-16-6-16-16v-50c0-16 8-26 26-34z')}${rect(48, 36, 32, 36, 6, soft(lighter(head, 0.5)))}${path('M22 12c0-4 3-6 8-6h44c18 0 28 10 30 28 0 5-3 8-8 8H52c-6 0-8-10-16-10h-8c-4 0-6-2-6-6z', soft(head))}${rect(8, 10, 18, 20, 5, darker(head, 0.25))}${gleam(34, 11, 42, 6, 0.5)}</g>`,
    lift,
  );

/** A glass jar. `content`: the colour of its content, `full`: the filled share. */
export function jar(content: string, width = 96, height = 120, full = 0.72, lid = COLOURS.coral): Art {
  const high = (height - 34) * full;
  return svg(
    width,
    height,
    [
      rect(0, 16, width, height - 16, 22, down('#F2FBFF', '#D5EEF8'), 'opacity=".85"'),
      rect(7, height - 7 - high, width - 14, high, 16, soft(content)),
      oval(width / 2, height - 7 - high + 3, width / 2 - 10, 7, lighter(content, 0.45)),
      sides(width, height, box(16, width, height, 22)),
      line(`M14 44v${height - 84}`, 8, '#fff', 'opacity=".8"'),
      rect(3, 0, width - 6, 25, 9, soft(lid)),
      gleam(12, 4, width - 24, 5, 0.5),
    ].join(''),
    lift,
  );
}

/** A closed, upright book. Narrow ones show the spine, wide ones the cover. */
export function book(colour: string, width = 44, height = 150, inside = ''): Art {
  const isCover = width > height * 0.5;
  const trim = lighter(colour, 0.6);
  return svg(
    width,
    height,
    [
      isCover
        ? rect(6, 5, width - 6, height - 5, 6, '#FFF3DC') + rect(width - 7, 10, 3, height - 18, 1, '#E2C9A6')
        : '',
      rect(0, 0, isCover ? width - 6 : width, height - (isCover ? 6 : 0), 8, soft(colour)),
      isCover
        ? rect(0, 0, 15, height - 6, 7, darker(colour, 0.25), 'opacity=".6"')
        : [0.12, 0.18, 0.84].map((share) => rect(0, height * share, width, 5, 0, trim, 'opacity=".8"')).join(''),
      isCover ? '' : sides(width, height, box(0, width, height, 8)),
      put(width / 2 + (isCover ? 4 : 0), height / 2, inside),
    ].join(''),
    lift,
  );
}

/** A folded towel or cleaning cloth. */
export const cloth = (colour: string, width = 130, height = 84, stripe = '#FFFFFF'): Art =>
  svg(
    width,
    height,
    [
      rect(0, height * 0.34, width, height * 0.66, height * 0.22, soft(darker(colour, 0.1))),
      rect(0, height * 0.34, width, height * 0.34, height * 0.17, '#6B3F2A', 'opacity=".12"'),
      rect(0, 0, width, height * 0.62, height * 0.24, soft(colour)),
      ...[0.7, 0.79].map((share) => rect(width * share, 0, width * 0.045, height * 0.62, 0, stripe, 'opacity=".75"')),
      gleam(width * 0.1, height * 0.08, width * 0.5, height * 0.09, 0.45),
    ].join(''),
    lift,
  );

/** A mug with its handle on the right. */
export const cup = (colour: string, size = 96, inside = put(0, 0, heart('#fff', 'opacity=".85"'))): Art =>
  svg(
    size,
    size * 0.9,
    `<g transform="scale(${size / 100})">${line('M72 28c30-6 30 38-2 36', 11, darker(colour, 0.12))}${path('M2 10h74v52c0 18-10 28-24 28H26C12 90 2 80 2 62z', soft(colour))}${sides(78, 100, 'M2 10h74v52c0 18-10 28-24 28H26C12 90 2 80 2 62z')}${oval(39, 10, 37, 8, lighter(colour, 0.5))}${oval(39, 11, 31, 5.5, '#8A5230')}${put(39, 50, inside)}</g>`,
    lift,
  );

/** A plate from above. */
export const dish = (colour: string, size = 150): Art => {
  const r = size / 2;
  return svg(
    size,
    size,
    `${oval(r, r, r, r, soft(colour))}${oval(r, r, r * 0.92, r * 0.92, 'none', 'stroke="#fff" stroke-width="4" opacity=".7"')}${oval(r, r, r * 0.66, r * 0.66, down(darker(colour, 0.14), lighter(colour, 0.3)))}${oval(r, r + 3, r * 0.62, r * 0.62, soft(lighter(colour, 0.2)))}`,
    lift,
  );
};

/** A squeegee for windows. Its blade is at the top. */
export const squeegee = (colour: string, size = 150): Art =>
  svg(
    size,
    size,
    `<g transform="scale(${size / 150})">${rect(65, 26, 20, 122, 10, soft(colour))}${line('M71 60v74', 5, '#fff', 'opacity=".45"')}${rect(2, 0, 146, 16, 5, '#5B5560')}${rect(0, 10, 150, 26, 12, soft(lighter(colour, 0.2)))}${gleam(14, 14, 120, 6, 0.5)}</g>`,
    lift,
  );
