// Trays for tools, seen from above.

import { type Art, svg } from '../define.ts';
import { across, darker, down, gleam, lighter, line, oval, rect, soft } from '../paint.ts';

/** Colours of the rim and the ground. */
const MATERIALS = {
  wood: ['#F3C596', '#E8B784'],
  bamboo: ['#F0D28B', '#F7E3AE'],
  steel: ['#D5DEE6', '#E9EFF4'],
  enamel: ['#FFFFFF', '#FBF3E7'],
  felt: ['#B98257', '#7FBFA5'],
  mint: ['#8FE0C2', '#BDEFDC'],
  rose: ['#FFB3BF', '#FFD9DD'],
  sky: ['#9AD5F2', '#CFEBF8'],
  card: ['#DDB07C', '#E9C799'],
} as const;

export type TrayMaterial = keyof typeof MATERIALS;

/** A tray of this size. Leave 22 units free along each edge. */
export function tray(width: number, height: number, material: TrayMaterial = 'wood'): Art {
  const [rim, ground] = MATERIALS[material];
  const [innerWidth, innerHeight] = [width - 28, height - 28];
  const grain = () =>
    Array.from({ length: Math.floor(innerHeight / 46) }, (_, i) => {
      const y = 36 + i * 46;
      const from = 30 + ((i * 67) % 60);
      return line(
        `M${from} ${y}q${innerWidth * 0.2} 7 ${innerWidth * 0.4} 0t${innerWidth * 0.28} 0`,
        3,
        darker(ground, 0.2),
        'opacity=".35"',
      );
    }).join('');
  const more: Partial<Record<TrayMaterial, string>> = {
    wood: grain(),
    bamboo: Array.from({ length: Math.floor(innerWidth / 44) }, (_, i) =>
      line(`M${14 + (i + 1) * 44} 20v${innerHeight - 12}`, 2.5, darker(ground, 0.2), 'opacity=".4"'),
    ).join(''),
    steel: rect(
      14,
      14,
      innerWidth,
      innerHeight,
      22,
      across('#FFFFFF00', '#FFFFFFBB', '#FFFFFF00', '#FFFFFF77', '#FFFFFF00'),
    ),
    enamel: rect(3, 3, width - 6, height - 6, 31, 'none', 'stroke="#6FB6EA" stroke-width="5"'),
    felt: rect(
      24,
      24,
      width - 48,
      height - 48,
      16,
      'none',
      'stroke="#fff" stroke-width="3" stroke-dasharray="10 9" stroke-linecap="round" opacity=".6"',
    ),
    card: [0.25, 0.5, 0.75]
      .map((share) => rect(14, 14 + innerHeight * share, innerWidth, 3, 0, darker(ground, 0.2), 'opacity=".2"'))
      .join(''),
  };
  return svg(
    width,
    height,
    [
      rect(0, 0, width, height, 34, soft(rim)),
      rect(14, 14, innerWidth, innerHeight, 22, down(darker(ground, 0.12), lighter(ground, 0.08))),
      more[material] ?? '',
      rect(14, 14, innerWidth, 18, 14, down('#6B3F2A55', '#6B3F2A00')),
      gleam(28, 4, width - 56, 5, 0.6),
      oval(width / 2, height - 7, width * 0.3, 2, '#fff', 'opacity=".25"'),
    ].join(''),
    { shadow: 'rest' },
  );
}

export const TRAYS = Object.keys(MATERIALS) as TrayMaterial[];
