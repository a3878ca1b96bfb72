// Dough and mooncakes. All cakes except the bitten one are drawn in white. The level tints them in the colour of their
// filling, and darker after baking.

import { type Art, svg } from '../../art/define.ts';
import { blob, cut, down, glow, line, oval, path, put, rect, scatter } from '../../art/rooms.ts';
import { PITCH, ROUND, ROUNDS, SHEET } from './places.ts';

const lift = { shadow: 'lift', density: 1.1 } as const;
const SHADE = '#B98A5E';

const WAVES = 14;

/** The outline of a mooncake with its wavy edge. */
export const wavy = (radius: number) => {
  const point = (i: number, far: number) => {
    const angle = (i / (WAVES * 2)) * 2 * Math.PI;
    return `${(Math.cos(angle) * far).toFixed(1)} ${(Math.sin(angle) * far).toFixed(1)}`;
  };
  const step = Array.from(
    { length: WAVES },
    (_, i) => `Q${point(i * 2 + 1, radius * 1.12)} ${point(i * 2 + 2, radius * 0.94)}`,
  );
  return `M${point(0, radius * 0.94)}${step.join('')}z`;
};

const PATTERNS = {
  /** An osmanthus flower. */
  flower:
    [0, 90, 180, 270].map((turn) => put(0, 0, oval(0, -20, 13, 17, 'INK'), turn + 45)).join('') +
    oval(0, 0, 8, 8, 'INK'),
  /** The rabbit that lives on the moon. */
  rabbit:
    put(-9, -22, oval(0, 0, 7, 18, 'INK'), 10) +
    put(9, -22, oval(0, 0, 7, 18, 'INK'), -12) +
    oval(0, 8, 22, 19, 'INK') +
    oval(22, 22, 7, 7, 'INK'),
  /** A fish, for cats. */
  fish: path('M-34 0C-20-24 12-24 24-3L40-17V19L24 5C12 24-20 24-34 0z', 'INK'),
} as const;

/** A mooncake from above. */
export const mooncake = (pattern: keyof typeof PATTERNS): Art => {
  const r = ROUND / 2;
  const inked = (colour: string) => PATTERNS[pattern].replaceAll('INK', colour);
  return svg(
    ROUND,
    ROUND,
    put(
      r,
      r,
      [
        put(0, 4, path(wavy(r * 0.92), '#D2A67C')),
        path(wavy(r * 0.92), down('#FFFFFF', '#E9CBA8')),
        oval(0, 0, r * 0.72, r * 0.72, down('#E5C3A0', '#FFFFFF')),
        oval(0, 1, r * 0.66, r * 0.66, down('#FFFFFF', '#F3DEC6')),
        ...Array.from({ length: WAVES }, (_, i) =>
          put(0, 0, line(`M0 ${-r * 0.79}V${-r * 0.87}`, 4, SHADE, 'opacity=".4"'), (i * 360) / WAVES),
        ),
        put(0, 3, inked('#FFFFFF'), 0, r / 66),
        put(0, 0, inked('#C99A6C'), 0, r / 66),
        line(`M${-r * 0.6} ${-r * 0.42}C${-r * 0.46} ${-r * 0.66} ${-r * 0.22} ${-r * 0.76} 0 ${-r * 0.78}`, 5, '#fff'),
      ].join(''),
    ),
    lift,
  );
};

/** A mooncake from the side, for the oven. */
export const sideways: Art = svg(
  88,
  52,
  [
    path('M4 16C4 4 84 4 84 16V42C84 54 4 54 4 42z', down('#FFFFFF', '#D9AE82')),
    ...[14, 28, 44, 60, 74].map((x) => line(`M${x} 20V44`, 4, SHADE, 'opacity=".4"')),
    oval(44, 15, 40, 10, down('#FFFFFF', '#F6E1C8')),
    line('M16 13C26 8 40 7 52 8', 3, '#fff'),
  ].join(''),
);

const floury = (count: number, w: number, h: number) =>
  scatter(count, w, h, (x, y, i) =>
    oval(x, y, 5 + (i % 4) * 3, 3 + (i % 3) * 2, i % 3 ? '#fff' : '#D9A869', `opacity="${i % 3 ? 0.7 : 0.2}"`),
  );

/** A ball of dough. */
export const dough: Art = svg(
  290,
  280,
  put(
    145,
    140,
    [
      path(
        blob([
          [-130, -40],
          [-70, -126],
          [40, -134],
          [126, -70],
          [138, 40],
          [70, 122],
          [-50, 130],
          [-132, 60],
        ]),
        down('#FFF0CF', '#F0CD92'),
      ),
      oval(-24, -36, 80, 62, glow('#FFFFFFE0', '#FFFFFF00')),
      line('M-70 50C-30 84 40 80 84 36M-30-70C4-50 44-56 70-78', 9, '#D9A869', 'opacity=".4"'),
    ].join(''),
  ),
  { shadow: 'lift', density: 0.75 },
);

const flat = (w: number, h: number, r: number) =>
  `M${r} 3Q${w / 2}-3 ${w - r} 3Q${w} 3 ${w - 3} ${r}Q${w + 3} ${h / 2} ${w - 3} ${h - r}Q${w} ${h} ${w - r} ${h - 3}Q${w / 2} ${h + 3} ${r} ${h - 3}Q0 ${h} 3 ${h - r}Q-3 ${h / 2} 3 ${r}Q0 3 ${r} 3z`;

/** The rolled-out dough. */
export const sheet: Art = svg(
  SHEET.width,
  SHEET.height,
  cut(
    flat(SHEET.width, SHEET.height, 44),
    rect(0, 0, SHEET.width, SHEET.height, 0, down('#FFF0CF', '#F3D29B')) +
      floury(46, SHEET.width, SHEET.height) +
      line(`M30 ${SHEET.height - 12}H${SHEET.width - 30}`, 12, '#D9A869', 'opacity=".3"') +
      line('M40 16H250', 8, '#fff', 'opacity=".8"'),
  ),
  { shadow: 'lift', density: 0.75 },
);

export const strip: Art = svg(
  PITCH - 6,
  SHEET.height,
  rect(0, 0, PITCH - 6, SHEET.height, 16, down('#FFF0CF', '#EFCB90')) +
    floury(10, PITCH - 6, SHEET.height) +
    line(`M10 14V${SHEET.height - 30}`, 5, '#fff', 'opacity=".8"'),
  { shadow: 'lift', density: 0.75 },
);

/** A round piece of dough. */
export const round: Art = svg(
  ROUND,
  ROUND,
  put(
    ROUND / 2,
    ROUND / 2,
    oval(0, 0, 75, 74, down('#FFF3D8', '#EBC58A')) +
      oval(0, 3, 58, 56, down('#EFCF9C', '#FFF0D0')) +
      line('M-56-30C-46-50-26-62-4-64', 6, '#fff'),
  ),
  lift,
);

/** A ball of filling. */
export const filling: Art = svg(
  96,
  96,
  [
    oval(48, 48, 46, 46, down('#FFFFFF', '#C9A08A')),
    oval(38, 36, 26, 22, glow('#FFFFFF', '#FFFFFF00')),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      oval(22 + ((i * 31) % 54), 30 + ((i * 23) % 46), 3.5, 3, '#7A4526', 'opacity=".28"'),
    ),
    line('M20 36C24 24 34 16 46 14', 5, '#fff', 'opacity=".9"'),
  ].join(''),
  lift,
);

/** The shine of the oil on the cakes. */
export const glaze: Art = svg(
  500,
  340,
  ROUNDS.map(({ x, y }) =>
    put(
      250 + x,
      170 - y,
      `<g opacity=".55">${path(wavy(71), '#F2A630')}</g>` +
        line('M-46-22C-38-42-18-52 6-52', 10, '#FFF9D8') +
        oval(30, 34, 8, 5, '#FFF9D8'),
    ),
  ).join(''),
  { cover: true, density: 0.45 },
);

/** A mooncake with a bite missing. */
export const bitten: Art = svg(
  120,
  120,
  `<mask id="bites"><rect x="-60" y="-60" width="120" height="120" fill="#fff"/>${[
    [46, -40, 26],
    [58, -6, 24],
    [14, -52, 22],
  ]
    .map(([x, y, r]) => oval(x!, y!, r!, r!, '#000'))
    .join('')}</mask>${put(
    60,
    60,
    `<g mask="url(#bites)">${path(wavy(54), down('#F6BE62', '#C9762B'))}${oval(0, 0, 38, 38, down('#FFD586', '#DE9440'))}${oval(
      4,
      -2,
      20,
      20,
      '#9E4A3A',
    )}</g>`,
  )}`,
);
