// Tools against dust, cobwebs and flies.

import type { Art } from '../define.ts';
import { svg } from '../define.ts';
import { COLOURS, darker, gleam, line, path, rect, soft } from '../paint.ts';
import { grip, lift } from './parts.ts';

/** A feather duster. Its feathers are at the top, and hang over at the sides. */
export function featherDuster(): Art {
  const tones = ['#A9542F', '#D9803C', '#B9622F', '#E9A050', '#C46D36'];
  const feathers = Array.from({ length: 120 }, (_, i) => {
    const down = i / 120;
    const far = (4 + ((i * 7) % 11) * 3.9) * Math.min(1, 0.5 + down * 1.4);
    const out = i % 2 ? far : -far;
    return line(`M60 ${34 + down * 76}q${out / 2}-22 ${out} ${far * 0.45 - 20 - ((i * 5) % 7)}`, 5, tones[i % 5]!);
  });
  return svg(
    120,
    178,
    [grip(52, 100, 16, 78, COLOURS.wood), ...feathers, rect(47, 104, 26, 14, 6, soft(COLOURS.coral))].join(''),
    lift,
  );
}

export function flySwatter(colour = COLOURS.leaf): Art {
  const deep = darker(colour, 0.25);
  const holes = [24, 41, 58, 75].flatMap((y) => [19, 36, 53, 70].map((x) => `M${x} ${y}h9v9h-9z`)).join('');
  const net = 'M20 4H77C88 4 92 12 92 22V70C92 88 70 98 48 98S4 88 4 70V22C4 12 9 4 20 4z';
  return svg(
    96,
    186,
    [
      line('M48 92V170', 9, deep),
      rect(40, 128, 16, 56, 8, soft(COLOURS.honey)),
      path(net + holes, soft(colour), 'fill-rule="evenodd"'),
      line('M20 7H77C86 7 89 13 89 22V70C89 86 68 95 48 95S7 86 7 70V22C7 13 11 7 20 7z', 6, deep),
      gleam(22, 9, 50, 5, 0.6),
    ].join(''),
    lift,
  );
}
