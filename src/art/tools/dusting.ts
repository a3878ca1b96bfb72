// Tools against dust, cobwebs and flies.

import type { Art } from '../define.ts';
import { svg } from '../define.ts';
import { COLOURS, darker, gleam, lighter, line, path, put, rect, soft } from '../paint.ts';
import { grip, lift } from './parts.ts';

/** A feather duster. Its feathers are at the top. */
export function featherDuster(colours = [COLOURS.rose, COLOURS.honey, COLOURS.sky]): Art {
  const feather = (turn: number, long: number, i: number) => {
    const colour = colours[i % colours.length]!;
    return put(
      60,
      92,
      path(
        `M-4 0C-24${-long * 0.35}-20${-long * 0.8} 0${-long} 20${-long * 0.8} 24${-long * 0.35} 4 0z`,
        soft(colour),
      ) + line(`M0-10V${-long * 0.78}`, 3, lighter(colour, 0.55), 'opacity=".8"'),
      turn,
    );
  };
  const [outer, inner] = [
    [78, -78, 52, -52, 27, -27, 0],
    [40, -40, 14, -14],
  ];
  return svg(
    120,
    178,
    [
      grip(51, 94, 18, 84, COLOURS.wood),
      outer!.map((turn, i) => feather(turn, 62 + (78 - Math.abs(turn)) * 0.34, i)).join(''),
      inner!.map((turn, i) => feather(turn, 58, i + 1)).join(''),
      rect(46, 84, 28, 18, 8, soft(COLOURS.coral)),
      gleam(50, 87, 20, 4, 0.6),
    ].join(''),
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
