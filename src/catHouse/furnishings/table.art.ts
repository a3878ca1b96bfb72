// A table with paws for feet, laid for tea.

import { iconBody, standingIcon } from '../../art/define.ts';
import { COLOURS, darker, gleam, heart, lighter, line, oval, path, paw, put, soft } from '../../art/paint.ts';
import { cobweb, type Furnishing, fade, ground, under } from './worn.art.ts';

/**
 * Paints a laid table out of reusable legs and cups, placing each by the middle of its base so
 * that it can be stood up, moved or tipped over with one call. The legs come first, the top covers
 * their upper ends, and the tea things come last. When worn, the cloth is gone, a cup lies on its
 * side, and one leg has come off and lies on the floor beside the tilted table.
 */
const leg = (x: number, wood: string, sock: string) =>
  put(
    x,
    0,
    path('M-17-120h34l-3 92c16 2 22 12 20 22-1 6-5 8-11 8h-46c-6 0-10-2-11-8-2-10 4-20 20-22z', soft(wood)) +
      path('M-15-44h30l-1 16c16 2 22 12 20 22-1 6-5 8-11 8h-46c-6 0-10-2-11-8-2-10 4-20 20-22z', soft(sock)) +
      under(0, -100, 33, 40) +
      line('M-9-12v9M9-12v9', 3.5, darker(sock, 0.3)),
  );

export const table: Furnishing = (isWorn) => {
  const hue = fade(isWorn);
  const [wood, cloth, cream] = [hue('#F2B57C'), hue(COLOURS.rose), hue('#FFF6E6')];
  const steps = 6;
  // Must stay twice the 134 at which the path of the cloth starts, or the hem will no longer be
  // centred.
  const wide = 268;
  // Spaces both the scallops and the paws: 268 / 6 is about 44.7, so the first paw sits at -134 +
  // 22.3, about -111.7, in the middle of the first scallop. Changing the number of steps keeps
  // them aligned.
  const step = wide / steps;
  const top =
    oval(0, -124, 146, 30, soft(wood)) +
    oval(0, -130, 136, 24, lighter(wood, 0.25)) +
    (isWorn
      ? line('M-90-134q50-10 96 2M20-124q40 6 74-4', 3, darker(wood, 0.4), 'opacity=".5"')
      : path(`M-134-132v30${`a${step / 2} 21 0 0 0 ${step} 0`.repeat(steps)}v-30z`, soft(cloth)) +
        Array.from({ length: steps }, (_, i) =>
          put(-wide / 2 + step * (i + 0.5), -98, paw('#fff', 'opacity=".8"'), 0, 0.34),
        ).join('') +
        oval(0, -132, 140, 25, lighter(cloth, 0.35)) +
        oval(0, -133, 126, 20, lighter(cloth, 0.6)));
  // The handle is painted first so that the cup covers its ends. A turn pivots on the base, which
  // is how 96 lays the cup down.
  const cup = (x: number, y: number, colour: string, turn = 0) =>
    put(
      x,
      y,
      line('M17-20c15-3 15 17 0 14', 5, darker(colour, 0.15)) +
        path('M-19-28h38c2 17-5 28-19 28s-21-11-19-28z', soft(colour)) +
        oval(0, -28, 19, 5, darker(colour, 0.35)) +
        put(0, -13, heart('#fff'), 0, 0.3),
      turn,
    );
  // The plate and the cake share the point 72, -130, and the plate comes first so that the cake
  // stands on it.
  const laid = isWorn
    ? cup(66, -118, cream, 96) +
      path('M84-122c26-4 52 4 46 10-8 6-50 4-56-2z', '#C98A5E', 'opacity=".55"') +
      cobweb(-118, -118, 0.9)
    : [
        // A teapot with ears and a tail as its handle.
        put(
          -58,
          -138,
          line('M32-30c34-8 30-46 8-42', 9, soft(COLOURS.mint)) +
            path(
              'M-30-34c-20-2-22-18-34-24',
              'none',
              `stroke="${COLOURS.mint}" stroke-width="11" stroke-linecap="round"`,
            ) +
            path('M-36-30c0-26 16-40 36-40s36 14 36 40C36-8 22 0 0 0S-36-8-36-30z', soft(COLOURS.mint)) +
            path('M-28-54l-4-22 20 10zM28-54l4-22-20 10z', soft(COLOURS.mint)) +
            oval(0, -72, 6, 6, COLOURS.coral) +
            line('M-15-34v5M15-34v5M-4-26q4 4 8 0', 4.5, '#2B6B55') +
            gleam(-22, -56, 18, 6, 0.5),
        ),
        cup(6, -116, COLOURS.honey),
        put(72, -130, oval(0, 0, 42, 10, '#fff') + oval(0, -2, 34, 7, '#FFE7C7')),
        standingIcon('shortcake', 72, -130, 54),
        iconBody('cherries', 118, -128, 26),
      ].join('');
  // The shadow on each leg starts at y -100, close to where the edge of the table top crosses it.
  // The floor shadow and the loose leg are outside the tilted group, so the tilt of -7 leaves them
  // alone.
  return [
    ground(290),
    put(0, 0, leg(-96, wood, cream) + (isWorn ? '' : leg(96, wood, cream)) + top + laid, isWorn ? -7 : 0),
    isWorn ? put(128, -14, leg(0, wood, cream), 84, 0.9) : '',
  ].join('');
};
