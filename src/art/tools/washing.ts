// Tools for large objects: a pressure washer, a foam gun and a mop.

import { type Art, svg } from '../define.ts';
import { COLOURS, darker, down, gleam, lighter, line, oval, path, put, rect, round, soft } from '../paint.ts';
import { CHROME, DARK, grip, lift } from './parts.ts';

/** The part that both guns share: a handle with a trigger. The barrel belongs on its left. */
const handle = (colour: string) =>
  [
    path('M96 34h44c8 0 12 6 10 14l-14 46c-2 8-8 12-16 12h-8c-8 0-12-6-10-14l10-40h-16z', soft(darker(colour, 0.12))),
    line('M92 56q-4 22 12 24', 7, DARK),
    rect(72, 14, 84, 36, 16, soft(colour)),
    gleam(84, 19, 36, 6, 0.6),
  ].join('');

/** The gun of a pressure washer, with a long, thin pipe and the end of its hose. */
export const pressureGun = (colour = COLOURS.coral): Art =>
  svg(
    160,
    126,
    [
      line('M122 98C126 126 98 124 82 112S50 88 34 98 22 118 8 114', 12, '#3F8FD0'),
      line('M119 106C116 116 98 116 84 108S50 84 33 94', 3, '#fff', 'opacity=".5"'),
      rect(10, 26, 72, 9, 4, CHROME),
      path('M0 18L16 25V36L0 43z', soft(COLOURS.honey)),
      handle(colour),
      oval(132, 32, 14, 14, '#FFF8EC'),
      path('M132 21c6 8 8 11 8 14a8 8 0 0 1-16 0c0-3 2-6 8-14z', '#3F9FE0'),
    ].join(''),
    lift,
  );

/** A foam gun. Its wide nozzle is on the left. */
export const foamGun = (colour = COLOURS.lilac, foam = '#FFC4DE'): Art =>
  svg(
    160,
    140,
    [
      rect(38, 24, 44, 15, 4, CHROME),
      path('M0 12q0-4 6-4l40 12v22L6 54q-6 0-6-4z', soft(lighter(colour, 0.35))),
      oval(5, 31, 6, 22, darker(colour, 0.3)),
      handle(colour),
      oval(140, 32, 6, 6, '#FFF8EC'),
      rect(50, 46, 30, 14, 5, DARK),
      rect(34, 56, 60, 84, 20, '#FFFFFF', 'opacity=".9"'),
      rect(40, 82, 48, 52, 15, soft(foam)),
      [
        [52, 80, 9],
        [66, 77, 11],
        [79, 81, 8],
      ]
        .map(([x, y, r]) => oval(x!, y!, r!, r!, round('#FFF3F9')))
        .join(''),
      line('M45 72v50', 6, '#fff', 'opacity=".8"'),
    ].join(''),
    lift,
  );

/** A mop with its threads at the top. */
export const mop = (colour = COLOURS.sky): Art => {
  const threads = Array.from({ length: 11 }, (_, i) => {
    const x = 14 + i * 9.2;
    const long = 44 + ((i * 5) % 4) * 5;
    return line(
      `M${60 + (x - 60) * 0.8} 66Q${x - 4} ${58 - long / 2} ${x} ${66 - long}`,
      15,
      i % 2 ? colour : lighter(colour, 0.4),
    );
  });
  return svg(
    120,
    180,
    [
      grip(50, 70, 20, 110, COLOURS.honey),
      ...threads,
      rect(14, 56, 92, 26, 12, soft(darker(colour, 0.18))),
      gleam(26, 61, 66, 5, 0.6),
      put(60, 69, oval(0, 0, 6, 6, down('#FFFFFF', '#D5DDE8'))),
    ].join(''),
    lift,
  );
};
