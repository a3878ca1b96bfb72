// Windows, and the weather and time of day outside.

import { COLOURS, down, gleam, line, oval, path, put, rect, shadowed, soft } from './paint.ts';
import { at } from './places.ts';

const cloud = (x: number, y: number, size: number, fill = '#fff', opacity = 0.9) =>
  put(
    x,
    y,
    path(
      'M-42 18a18 18 0 0 1-2-36 26 26 0 0 1 48-10 24 24 0 0 1 36 20 13 13 0 0 1 2 26z',
      fill,
      `opacity="${opacity}"`,
    ),
    0,
    size,
  );

const sun = (x: number, y: number, size: number, colour: string) =>
  oval(x, y, size * 2.4, size * 2.4, `url(#glow-${colour.slice(1)}99-${colour.slice(1)}00)`) +
  oval(x, y, size, size, colour);

/** Spreads drawings over the panes without a visible pattern. */
const scattered = (count: number, draw: (x: number, y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) =>
    draw(((i * 0.618034) % 1) * 236 - 118, ((i * 0.754878 + 0.1) % 1) * 190 - 96, i),
  ).join('');

/**
 * For each view: the colours of the upper sky, the lower sky, the distant hills and the near hills, and a drawing of
 * everything else.
 */
const VIEWS = {
  day: [
    '#8FD6FA',
    '#DFF5FF',
    '#B4E6B0',
    '#8ED79A',
    sun(62, -52, 22, '#FFDF6B') + cloud(-58, -44, 0.75) + cloud(28, -8, 0.5),
  ],
  morning: ['#BFE3FA', '#FFF0D0', '#C8EBB5', '#9EDD9F', sun(-50, -2, 24, '#FFD36B') + cloud(48, -52, 0.7)],
  evening: ['#FF9F85', '#FFE0A3', '#C98C9C', '#A86F8C', sun(40, 6, 28, '#FF7F55') + cloud(-50, -46, 0.7, '#FFD0BE')],
  night: [
    '#2F3D7A',
    '#6673B5',
    '#41598A',
    '#33476F',
    scattered(12, (x, y, i) => oval(x, y, 1.5 + (i % 3), 1.5 + (i % 3), '#FFF6D8')) +
      path('M62-74a27 27 0 1 0 25 38 23 23 0 0 1-25-38z', '#FFE9A8'),
  ],
  rain: [
    '#8FA8BF',
    '#CBD9E2',
    '#93BBA4',
    '#78A58C',
    cloud(-48, -56, 1, '#E4ECF2') +
      cloud(50, -46, 1.1, '#D3DEE7') +
      scattered(26, (x, y) => line(`M${x} ${y + 20}l-5 15`, 3, '#EAF6FF', 'opacity=".8"')),
  ],
  /** A rainy night with lit windows in the distance. */
  drizzle: [
    '#36416F',
    '#7A80AE',
    '#46587F',
    '#374869',
    cloud(-52, -58, 1, '#5A6494') +
      cloud(48, -50, 1.1, '#525C8B') +
      [-88, -70, -22, 30, 46, 92]
        .map(
          (x, i) =>
            rect(x, 44 - (i % 3) * 10, 9, 11, 2, '#FFD98A') +
            oval(x + 4, 50 - (i % 3) * 10, 16, 16, '#FFD98A', 'opacity=".14"'),
        )
        .join('') +
      scattered(22, (x, y) => line(`M${x} ${y + 20}l-5 15`, 3, '#C3CFF0', 'opacity=".6"')),
  ],
  snow: [
    '#A9C6E0',
    '#EAF3FA',
    '#FFFFFF',
    '#E3EEF7',
    cloud(-50, -58, 0.9) + scattered(30, (x, y, i) => oval(x, y + 10, 3 + (i % 3), 3 + (i % 3), '#fff')),
  ],
  city: [
    '#9FDCF7',
    '#F3F6E4',
    '#B9C9DB',
    '#93A9C4',
    cloud(54, -62, 0.6) +
      [
        [-104, 90, 44],
        [-54, 140, 38],
        [-10, 70, 50],
        [46, 118, 36],
        [88, 84, 46],
      ]
        .map(
          ([x, height, width]) =>
            rect(x! - width! / 2, 100 - height!, width!, height! + 20, 6, '#A9BED6') +
            Array.from({ length: 4 }, (_, i) =>
              rect(x! - 12 + (i % 2) * 15, 112 - height! + Math.floor(i / 2) * 20, 9, 11, 2, '#FFF1C4'),
            ).join(''),
        )
        .join(''),
  ],
  neon: [
    '#2B1F5C',
    '#8A4FA8',
    '#3A2B70',
    '#2A2058',
    scattered(8, (x, y, i) => oval(x, y * 0.5 - 40, 1.5 + (i % 2), 1.5 + (i % 2), '#FFF6D8')) +
      [
        [-92, 120, 50, '#FF6FB5'],
        [-36, 160, 46, '#5FE0FF'],
        [20, 96, 52, '#FFD25F'],
        [78, 146, 50, '#9BFF9F'],
      ]
        .map(([x, tall, wide, colour]) => {
          const [left, top] = [Number(x) - Number(wide) / 2, 110 - Number(tall)];
          return (
            rect(left, top, Number(wide), Number(tall), 5, '#3B2D78') +
            rect(left + 8, top + 14, 12, 46, 4, 'none', `stroke="${colour}" stroke-width="4"`) +
            [0, 1, 2].map((i) => rect(left + 28, top + 16 + i * 18, 12, 9, 2, '#FFE9A8', 'opacity=".7"')).join('')
          );
        })
        .join(''),
  ],
} as const;

export type View = keyof typeof VIEWS;

/** The view that fills the panes. */
function view(name: View, width: number, height: number): string {
  const [high, low, behind, before, more] = VIEWS[name];
  const id = `panes-${name}-${width}-${height}`;
  const hills =
    name === 'city' || name === 'neon' ? '' : path('M-160 130c30-88 96-96 150-36 40-50 110-46 160 30v20h-310z', behind);
  return `<clipPath id="${id}">${rect(-width / 2, -height / 2, width, height, 14, '#fff')}</clipPath><g clip-path="url(#${id})">
    ${rect(-width / 2, -height / 2, width, height, 0, down(high, low))}
    <g transform="scale(${Math.max(width / 234, height / 194)})">${more}${hills}${path('M-160 130c50-60 120-50 170-20 50-26 100-24 150 0v30h-320z', before)}</g>
    ${path(`M${-width / 2} ${height * 0.1}L${width * 0.1} ${-height / 2}h${width * 0.16}L${-width / 2} ${height * 0.32}z`, '#fff', 'opacity=".2"')}
  </g>`;
}

/** Panes without a view of their own get a placeholder. `openWindows` replaces it. */
const panes = (seen: View | undefined, width: number, height: number) =>
  seen ? view(seen, width, height) : `<panes width="${width}" height="${height}"/>`;

/** Shows this view in all windows that have none of their own. */
export const openWindows = (body: string, seen: View) =>
  body.replace(/<panes width="([\d.]+)" height="([\d.]+)"\/>/g, (_, width, height) =>
    view(seen, Number(width), Number(height)),
  );

/** Curtains on both sides, with a valance above. */
function curtains(colour: string, width: number, height: number): string {
  const half = width / 2 + 34;
  const top = -height / 2 - 24;
  const [end, fold] = [height * 0.62, 30];
  const side = (sign: number) =>
    path(
      `M${sign * half} ${top}H${sign * (half - 84)}c${sign * 10} ${end * 0.4} ${sign * -2} ${end * 0.7} ${sign * 26} ${end}c${sign * 18} 10 ${sign * 40} 8 ${sign * 52}-4c${sign * 10}-${end * 0.4} ${sign * 8}-${end * 0.7} ${sign * 6}-${end}z`,
      soft(colour),
    ) +
    [22, 44, 64]
      .map((x) =>
        line(
          `M${sign * (half - x)} ${top + 34}c${sign * 4} ${end * 0.3} ${sign * 2} ${end * 0.5} ${sign * 8} ${end * 0.74}`,
          4,
          '#6B3F2A',
          'opacity=".1"',
        ),
      )
      .join('') +
    rect(sign > 0 ? half - 62 : -half + 2, top + end - 22, 60, 12, 6, COLOURS.honey);
  const scallops = Math.round((half * 2) / 58);
  const step = (half * 2) / scallops;
  const valance = `M${-half} ${top}h${half * 2}v${fold}${`a${step / 2} 17 0 0 1${-step} 0`.repeat(scallops)}z`;
  return `${shadowed(side(-1) + side(1), 'lift')}${shadowed(path(valance, soft(colour)), 'lift')}${rect(-half - 8, top - 10, half * 2 + 16, 16, 8, COLOURS.wood)}${gleam(-half, top - 7, half * 2, 5)}${gleam(-half + 8, top + 10, half * 2 - 16, 7, 0.25)}`;
}

export interface WindowLook {
  width?: number;
  height?: number;
  frame?: string;
  /** Whether the window is a plain opening without bars and sill, such as a gate or hatch. */
  open?: boolean;
}

/** A window, positioned by the centre of its panes. By default, the view fits the light of the scene. */
export function windowAt(x: number, y: number, curtain: string | null = '#FF9C8A', seen?: View, look: WindowLook = {}) {
  const { width = 234, height = 194, frame = '#FFFFFF', open } = look;
  const bars =
    rect(-6, -height / 2, 12, height, 0, frame) +
    rect(-width / 2, -6, width, 12, 0, frame) +
    rect(6, -height / 2, 4, height, 0, '#6B3F2A', 'opacity=".08"') +
    rect(-width / 2, 6, width, 4, 0, '#6B3F2A', 'opacity=".08"');
  const sill =
    shadowed(rect(-width / 2 - 32, height / 2 + 12, width + 64, 20, 10, frame), 'lift') +
    gleam(-width / 2 - 24, height / 2 + 14, width + 48, 5, 0.6);
  return at(
    x,
    y,
    `${shadowed(rect(-width / 2 - 18, -height / 2 - 18, width + 36, height + 36, 26, frame))}${panes(seen, width, height)}${open ? '' : bars + sill}${curtain ? curtains(curtain, width, height) : ''}`,
  );
}

export function portholeAt(x: number, y: number, radius: number, seen?: View, frame = COLOURS.wood) {
  const id = `port-${radius}`;
  return at(
    x,
    y,
    `${shadowed(oval(0, 0, radius + 18, radius + 18, soft(frame)))}<clipPath id="${id}">${oval(0, 0, radius, radius, '#fff')}</clipPath><g clip-path="url(#${id})">${panes(seen, radius * 2, radius * 2)}</g>${rect(-5, -radius, 10, radius * 2, 0, frame)}${rect(-radius, -5, radius * 2, 10, 0, frame)}`,
  );
}
