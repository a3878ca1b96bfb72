// Pictures of materials, and layers of dirt to wipe off, in any size and outline:
//
//   lid: material('steel', 300, 90, { outline: 'M20 90Q150-60 280 90z' }),
//   rust: dirt('rust', 300, 90),

import { type Art, type Look, svg } from './define.ts';
import {
  blob,
  boxPath,
  cut,
  darker,
  down,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  scatter,
} from './paint.ts';
import { type Surface, surface } from './surfaces.ts';

const boxed = (width: number, height: number) => boxPath(0, 0, width, height, Math.min(24, width / 4, height / 4));

export interface Made extends Look {
  /** A path inside the box. By default, materials are rounded boxes, and dirt has an uneven edge. */
  outline?: string;
  colour?: string;
}

/** A surface with a bright upper edge and a darker lower one. */
const body = (name: Surface, width: number, height: number, outline: string, colour?: string) =>
  cut(
    outline,
    surface(name, width, height, colour) +
      put(0, -3, path(outline, 'none', 'stroke="#6B3F2A" stroke-width="12" opacity=".07"')) +
      put(0, -2, path(outline, 'none', 'stroke="#6B3F2A" stroke-width="6" opacity=".1"')) +
      put(0, 3, path(outline, 'none', 'stroke="#fff" stroke-width="5" opacity=".5"')),
  );

/** A material as part of a drawing. The origin is its upper left corner. */
export const filled = (name: Surface, width: number, height: number, { outline, colour }: Made = {}) =>
  body(name, width, height, outline ?? boxed(width, height), colour);

export const material = (name: Surface, width: number, height: number, { outline, colour, ...look }: Made = {}): Art =>
  svg(width, height, filled(name, width, height, { outline, colour }), { shadow: 'lift', ...look });

/** An uneven edge that looks accidental. */
function wobbly(width: number, height: number): string {
  const count = Math.max(11, Math.round((width + height) / 26));
  const points = Array.from({ length: count }, (_, i): [number, number] => {
    const angle = (i / count) * 2 * Math.PI;
    const reach = 0.88 + 0.12 * Math.sin(i * 2.1);
    // Halfway between an oval and a box.
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const wide = reach * 0.5 * Math.sign(cos) * Math.abs(cos) ** 0.62;
    const tall = reach * 0.5 * Math.sign(sin) * Math.abs(sin) ** 0.62;
    return [Math.round(width * (0.5 + wide)), Math.round(height * (0.5 + tall))];
  });
  return blob(points);
}

/** Spots. Large ones have soft edges. */
const blots = (width: number, height: number, each: number, colours: string[], size: number, opacity: number) =>
  scatter(Math.ceil((width * height) / each) + 3, width, height, (x, y, i) => {
    const colour = colours[i % colours.length]!;
    const fill = size > 10 ? glow(colour, `${colour}E0`, `${colour}00`) : colour;
    return oval(
      x,
      y,
      size * (0.7 + ((i * 3) % 5) * 0.2),
      size * (0.55 + ((i * 2) % 5) * 0.16),
      fill,
      `opacity="${opacity}"`,
    );
  });

const ground = (width: number, height: number, light: string, deep: string, opacity: number) =>
  rect(0, 0, width, height, 0, down(light, deep), `opacity="${opacity}"`);

type Layer = (width: number, height: number) => string;

/** All kinds of dirt. Each covers its outline without gaps, so that wiping has an effect everywhere. */
const DIRTS = {
  dust: (width, height) =>
    ground(width, height, '#D9CCBC', '#B9A996', 1) +
    blots(width, height, 3200, ['#EDE3D6', '#9A897A'], 26, 0.5) +
    scatter(Math.ceil((width * height) / 5200), width, height, (x, y, i) =>
      put(
        x,
        y,
        line('M-14 3q6-14 14-5t13-4M-9 8q9 6 19-3', 2.5, i % 2 ? '#8D7F75' : '#FFF6EA', 'opacity=".6"'),
        i * 40,
      ),
    ),
  grease: (width, height) =>
    ground(width, height, '#EDBE58', '#CE9238', 1) +
    blots(width, height, 3000, ['#F6D27A', '#AE6612'], 24, 0.5) +
    scatter(Math.ceil((width * height) / 7000), width, height, (x, y, i) => {
      const long = 26 + (i % 4) * 14;
      return (
        line(`M${x} ${y}v${long}`, 13, '#A96205', 'opacity=".75"') +
        oval(x, y + long + 3, 9, 11, '#B26A08') +
        oval(x - 3, y + long - 2, 2.5, 4, '#fff', 'opacity=".8"')
      );
    }),
  rust: (width, height) =>
    ground(width, height, '#CF7A3E', '#A5522A', 1) +
    blots(width, height, 2200, ['#E59A55', '#8A3F22', '#B9622F'], 22, 0.42) +
    blots(width, height, 900, ['#6E3019', '#F2B26E'], 3.5, 0.55),
  lime: (width, height) =>
    ground(width, height, '#FFFFFF', '#E3E6E2', 1) +
    scatter(Math.ceil((width * height) / 2600), width, height, (x, y, i) => {
      const r = 9 + (i % 4) * 6;
      return (
        oval(x, y, r, r * 0.86, '#fff', 'opacity=".55"') +
        oval(x, y, r, r * 0.86, 'none', 'stroke="#B9C4BE" stroke-width="3" opacity=".5"')
      );
    }),
  mould: (width, height) =>
    ground(width, height, '#AFBF90', '#869C70', 1) +
    blots(width, height, 2000, ['#4A6A3E', '#CBD9AA', '#4F7F60'], 20, 0.6) +
    scatter(Math.ceil((width * height) / 1400), width, height, (x, y, i) =>
      oval(x, y, 2 + (i % 3) * 1.4, 2 + (i % 3) * 1.4, i % 3 ? '#16301A' : '#EDF3D6', 'opacity=".85"'),
    ),
  mud: (width, height) =>
    ground(width, height, '#A8744C', '#7C4E30', 1) +
    blots(width, height, 2400, ['#C08D62', '#5F3A24'], 24, 0.36) +
    scatter(Math.ceil((width * height) / 9000), width, height, (x, y) =>
      line(`M${x} ${y}q12-9 26-4`, 5, '#fff', 'opacity=".35"'),
    ),
  soot: (width, height) =>
    ground(width, height, '#5F545C', '#453C46', 1) + blots(width, height, 2200, ['#1D161E', '#7A6E78'], 24, 0.5),
  stubble: (width, height) =>
    ground(width, height, '#7A5340', '#6A4535', 0.2) +
    repeated(
      width,
      height,
      [38, 34],
      line('M5 5q1 6 4 9M20 3q1 6 3 9M31 10q1 6 3 9M10 20q1 6 3 9M24 22q1 6 4 9', 3, '#5A3828', 'opacity=".8"'),
    ),
  cream: (width, height) =>
    ground(width, height, '#FFFFFF', '#FFF8F0', 1) +
    scatter(Math.ceil((width * height) / 3600) + 2, width, height, (x, y, i) => {
      const ridge = 'M-44 6c12-24 38-26 50-8 8 14 26 14 38-2';
      return put(
        x,
        y,
        put(0, 9, line(ridge, 15, '#E9D6C4', 'opacity=".38"')) + line(ridge, 15, '#FFFFFF'),
        (i % 5) * 9 - 18,
        0.7 + (i % 3) * 0.2,
      );
    }),
} satisfies Record<string, Layer>;

/**
 * Opacity of each kind of dirt. It applies to the layer as a whole: varying opacity looks no better and makes the file
 * three times as large.
 */
const STRENGTHS: Partial<Record<Dirt, number>> = {
  dust: 0.78,
  grease: 0.72,
  rust: 0.95,
  lime: 0.8,
  mould: 0.74,
  mud: 0.97,
  soot: 0.88,
};

export type Dirt = keyof typeof DIRTS;

export const DIRT_NAMES = Object.keys(DIRTS) as Dirt[];

/** A layer of dirt to wipe off. */
export function dirt(name: Dirt, width: number, height: number, { outline, colour, ...look }: Made = {}): Art {
  const shape = outline ?? wobbly(width, height);
  const strength = STRENGTHS[name] ?? 1;
  const layer = colour
    ? ground(width, height, lighter(colour, 0.14), darker(colour, 0.1), 1) +
      `<g opacity="${strength / 2}">${DIRTS[name](width, height)}</g>`
    : DIRTS[name](width, height);
  const clearness = colour ? 0.94 : strength;
  // The darker lower edge makes the layer look thick.
  const rim = [14, 8].map((wide) =>
    put(0, -3, path(shape, 'none', `stroke="#6B3F2A" stroke-width="${wide}" opacity=".07"`)),
  );
  const whole = cut(shape, layer + (name === 'stubble' ? '' : rim.join('')));
  return svg(width, height, clearness < 1 ? `<g opacity="${clearness}">${whole}</g>` : whole, { cover: true, ...look });
}
