// Equipment for bathrooms, shops and workshops: worktops, taps, rails, boards, awnings, lights and more.

import type { Art } from './define.ts';
import {
  across,
  COLOURS,
  darker,
  down,
  gleam,
  glow,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  repeated,
  round,
  shadowed,
  soft,
  words,
} from './paint.ts';
import { at, ROOM, rowAt, standsAt } from './places.ts';
import { type Surface, surface } from './surfaces.ts';

/**
 * Shared metal fill for the base and mouth of the tap and for the rail of `hungAt`, so that
 * changing it recolours them together. The bent pipe of the tap is a stroke with its own two greys
 * and has to be matched by hand.
 */
const CHROME = across('#F8FBFD', '#DDE5EC', '#A9B6C4');

/**
 * A worktop across the whole width, seen slightly from above. It reaches from `y` down to `edge`; its front lies below.
 */
export function worktopAt(
  y: number,
  edge: number,
  top: Surface,
  front: string = COLOURS.wood,
  colour?: string,
  /** Whether the front has doors. */
  doors = true,
) {
  // Room heights count upward from the centre, while the drawing counts downward from its top,
  // hence the subtraction. In a room 1000 high, `y` = -100 gives `far` = 600 and `edge` = -300
  // gives `near` = 800. `edge` has to be lower than `y`, because `near - far` becomes the height
  // of the top.
  const [far, near] = [ROOM.height / 2 - y, ROOM.height / 2 - edge];
  const { width, height } = ROOM;
  // Doors repeat every 300 units, and each is 276 wide, which leaves a gap of 24 between
  // neighbours. A faint copy 2 units lower serves as the shadow of the door, so it has to come
  // first.
  const door = (i: number) =>
    rect(i * 300 + 12, near + 44, 276, 400, 18, '#6B3F2A', 'opacity=".14"') +
    rect(i * 300 + 12, near + 42, 276, 396, 18, soft(lighter(front, 0.14))) +
    gleam(i * 300 + 30, near + 50, 240, 7, 0.35) +
    rect(i * 300 + 110, near + 62, 80, 13, 6, COLOURS.honey);
  // Later pieces cover earlier ones. The front hides the part of the large light spot that spills
  // below `near`, and the strip of `top` laid over the front gives the worktop a visible thickness
  // of 24. The pieces are already in drawing coordinates, so they are joined without `at`.
  return [
    rect(0, far - 16, width, 18, 0, down('#6B3F2A00', '#6B3F2A26')),
    put(0, far, surface(top, width, near - far, colour)),
    rect(0, far, width, 60, 0, down('#6B3F2A2E', '#6B3F2A00')),
    oval(560, far + 40, 800, near - far, glow('#FFFFFF66', '#FFFFFF00')),
    rect(0, near, width, height, 0, soft(front)),
    doors ? [0, 1, 2, 3, 4, 5].map(door).join('') : '',
    rect(0, near + 20, width, 26, 0, down('#6B3F2A55', '#6B3F2A00')),
    put(0, near, surface(top, width, 24, colour)),
    rect(0, near, width, 24, 0, down('#6B3F2A11', '#6B3F2A44')),
    rect(0, near - 2, width, 5, 0, '#fff', 'opacity=".6"'),
  ].join('');
}

/** A tap, about 100 high, positioned by its base. */
export const tapAt = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    shadowed(
      `${rect(-26, -10, 52, 12, 6, CHROME)}<path d="M0-6V-66q0-24 24-24t24 24v8" fill="none" stroke="#AEBBC8" stroke-width="17"/><path d="M0-6V-66q0-24 24-24t24 24v8" fill="none" stroke="#E3EAF0" stroke-width="11"/>${line('M-3-14V-64', 3, '#fff')}${oval(-20, -38, 14, 9, round(COLOURS.sky))}${rect(37, -62, 22, 10, 4, CHROME)}`,
      'lift',
    ),
    0,
    size,
  );

/**
 * Pans, tools or clothes that hang from a rail. `x`, `y`: the middle of the rail. With `rope`, they hang from a clothes
 * line.
 */
export function hungAt(x: number, y: number, width: number, things: (string | Art)[], size = 90, rope = false) {
  // The place of each thing is worked out first, because the pegs are needed again after the
  // things have been drawn.
  const hung = things.map((what, i) => {
    // Divides the width into equal slots and takes the middle of each. Three things on a width of
    // 600 hang at -200, 0 and 200 from the middle of the rail.
    const left = ((i + 0.5) / things.length - 0.5) * width;
    // Things are placed by their base, so their height is needed to make them hang by their top.
    // Only an `svg` picture carries a height; names, icons and silhouettes count as `size` high.
    const high = typeof what === 'string' ? size : what.kind === 'svg' ? what.height : size;
    // On a clothes line, two pegs sit symmetrically around the middle of the thing, from 17 to 26
    // units on either side. On a rail, a short hook starts 2 below its middle and ends at 16.
    const peg = rope
      ? rect(left - 26, -12, 9, 26, 4, COLOURS.honey) + rect(left + 17, -12, 9, 26, 4, COLOURS.honey)
      : line(`M${left} 2v14`, 5, '#9AA7B5');
    return { left, high, peg };
  });
  // The clothes line runs 400 past both ends, so it seems to continue beyond the things. The rail
  // ends 14 past them.
  const bar = rope
    ? line(`M${-width / 2 - 400} 0H${width / 2 + 400}`, 5, '#FFF8EC')
    : shadowed(rect(-width / 2 - 14, -6, width + 28, 12, 6, CHROME), 'lift');
  // The pegs come last so that they grip the things from the front. With a rope, the top of a
  // thing lies 4 above the line, under the pegs; on a rail it lies 10 below the middle, where the
  // hook, which reaches down to 16, overlaps it.
  return `${at(x, y, bar)}${things
    .map((what, i) =>
      standsAt(what, x + hung[i]!.left, y - hung[i]!.high - (rope ? -4 : 10), typeof what === 'string' ? size : 1),
    )
    .join('')}${at(x, y, hung.map(({ peg }) => peg).join(''))}`;
}

/** A pegboard, positioned by its centre. */
export const pegboardAt = (x: number, y: number, width: number, height: number, colour = '#F7DDB4') =>
  at(
    x,
    y,
    `${shadowed(rect(-width / 2 - 14, -height / 2 - 14, width + 28, height + 28, 24, soft(COLOURS.wood)))}${put(-width / 2, -height / 2, rect(0, 0, width, height, 14, soft(colour)) + repeated(width, height, [44, 44], oval(22, 23, 5, 5, '#fff', 'opacity=".6"') + oval(22, 21, 5, 5, darker(colour, 0.4))))}${rect(-width / 2, -height / 2, width, 16, 10, down('#6B3F2A33', '#6B3F2A00'))}`,
  );

/** A blackboard. The origin of `inside` is the centre. */
export const blackboardAt = (x: number, y: number, width: number, height: number, inside = '', colour = '#4F8F78') =>
  at(
    x,
    y,
    `${shadowed(rect(-width / 2 - 18, -height / 2 - 18, width + 36, height + 36, 22, soft(COLOURS.wood)))}${gleam(-width / 2, -height / 2 - 13, width, 5, 0.5)}${rect(-width / 2, -height / 2, width, height, 10, down(darker(colour, 0.16), colour))}${path(`M${-width * 0.42} ${height * 0.34}q${width * 0.3}-60 ${width * 0.6}-20t${width * 0.2}-40`, 'none', 'stroke="#fff" stroke-width="44" opacity=".05"')}${rect(-width / 2, -height / 2, width, 14, 8, '#2F4A40', 'opacity=".3"')}${inside}${shadowed(rect(-width / 2 - 6, height / 2 + 12, width + 12, 18, 9, soft(lighter(COLOURS.wood, 0.2))), 'lift')}${rect(-width * 0.3, height / 2 + 4, 46, 9, 4, '#fff')}${rect(-width * 0.3 + 58, height / 2 + 4, 30, 9, 4, COLOURS.honey)}${rect(width * 0.2, height / 2 - 6, 74, 20, 7, soft(COLOURS.coral))}`,
  );

/** A striped awning, positioned by the middle of its upper edge. */
export function awningAt(x: number, y: number, width: number, colour = COLOURS.coral, height = 84) {
  // The count is odd, so both outer stripes get `colour`. A width of 560 gives 2 * 4 + 1 = 9
  // stripes of about 62 each.
  const count = 2 * Math.round(width / 140) + 1;
  const step = width / count;
  // Each stripe ends in an arc that bulges 22 below `height`, so the awning hangs down to 106 with
  // the default of 84. Stripes with an even index are coloured, the others cream.
  const stripes = Array.from({ length: count }, (_, i) =>
    path(
      `M${-width / 2 + i * step} 0h${step}v${height}a${step / 2} 22 0 0 1${-step} 0z`,
      i % 2 ? soft('#FFF8EE') : soft(colour),
    ),
  );
  // The stripes are joined before they are shadowed, so the awning is treated as one shape. The
  // light and dark bands lie on top and run across the stripes.
  return at(
    x,
    y,
    `${shadowed(stripes.join(''))}${rect(-width / 2, 0, width, 12, 6, '#fff', 'opacity=".3"')}${rect(-width / 2, height - 14, width, 5, 0, '#6B3F2A', 'opacity=".08"')}`,
  );
}

/** A paper lantern, positioned by its centre. It is 120 high without its cord and tassels. */
export const lanternAt = (x: number, y: number, colour = '#FF6B55', size = 1, text = '') =>
  at(
    x,
    y,
    `${oval(0, 0, 150, 140, glow(`${colour}70`, `${colour}00`))}${line('M0-52V-120', 4, COLOURS.cocoa)}${rect(-22, -60, 44, 14, 5, COLOURS.honey)}${oval(0, 0, 58, 50, glow('#FFF0B8', lighter(colour, 0.2), colour))}<g fill="none" stroke="#fff" stroke-width="3" opacity=".35"><ellipse rx="20" ry="49"/><ellipse rx="42" ry="49"/></g>${rect(-22, 46, 44, 12, 5, COLOURS.honey)}${line('M-8 60v26M0 60v32M8 60v26', 4, darker(colour, 0.1))}${text ? words(text, 0, 16, 46, '#FFF6D8') : ''}`,
    0,
    size,
  );

/** A string of light bulbs, positioned by the middle between its ends. */
export function bulbsAt(x: number, y: number, width: number, colours = ['#FFE59A'], sag = 46) {
  // About one bulb per 78 units: a width of 780 gives 10. Below 39 the count rounds to 0 and just
  // the cord remains.
  const count = Math.round(width / 78);
  // The bulbs follow the parabola 4 * sag * share * (1 - share), which is 0 at the ends and `sag`
  // in the middle. The first of 10 bulbs on a width of 780 has the share 0.05, so it sits at -351
  // and about 8.7 down. `colours` must not be empty, and its entries need the form "#rrggbb",
  // because two digits for opacity are appended.
  const bulbs = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.5) / count;
    const [left, top] = [(share - 0.5) * width, 4 * sag * share * (1 - share)];
    const colour = colours[i % colours.length]!;
    return `${oval(left, top + 19, 40, 40, glow(`${colour}88`, `${colour}00`))}${rect(left - 5, top, 10, 10, 3, COLOURS.cocoa)}${oval(left, top + 19, 10, 12, lighter(colour, 0.3))}`;
  });
  // A quadratic curve reaches half the depth of its control point, so 2 * `sag` makes the cord
  // hang exactly `sag` deep. It is the same parabola as that of the bulbs; change both together or
  // the bulbs leave the cord.
  return at(x, y, `${line(`M${-width / 2} 0Q0 ${2 * sag} ${width / 2} 0`, 4, '#7A5A78')}${bulbs.join('')}`);
}

/** A neon tube. `shape`: its SVG path, measured from `x`, `y`. Wrap the tube in `shining`. */
export const neonAt = (x: number, y: number, shape: string, colour = '#FF6FB5', size = 1) => {
  // One stroke along the shape. The round caps and joins keep the ends and corners of the wide
  // strokes soft.
  const tube = (width: number, ink: string, opacity: number) =>
    `<path d="${shape}" fill="none" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;
  // Four strokes on the same path, from wide and faint to narrow and bright, imitate the glow
  // around a white core. In reverse order, the wide ones would veil the core.
  return at(x, y, tube(30, colour, 0.14) + tube(19, colour, 0.22) + tube(9, colour, 1) + tube(4, '#fff', 0.9), 0, size);
};

/** A glass case for cakes and the like, positioned by the middle of its base. */
export function glassCaseAt(
  x: number,
  y: number,
  width: number,
  height: number,
  shelves: (string | Art)[][],
  size = 70,
) {
  const half = width / 2;
  // The 46 units taken off leave room for the base and the top of the case; the rest is shared
  // equally by the shelves.
  const step = (height - 46) / shelves.length;
  // The first list is the top shelf. With a height of 300 and two lists, `step` is 127, so the
  // first stands 157 above the base and the second 30.
  const boards = shelves.map((things, row) => {
    const foot = y + 30 + (shelves.length - 1 - row) * step;
    return (
      at(x, foot, rect(-half + 12, 0, width - 24, 10, 4, '#FFFFFF', 'opacity=".9"')) +
      rowAt(x, foot, width - 50, things, size)
    );
  });
  // Back wall, then shelves, then the reflection, which has to lie over the goods to look like
  // glass in front of them. The shelves are already placed in the room, so they stay outside the
  // two `at` groups.
  return [
    at(
      x,
      y,
      `${oval(0, 0, half * 1.04, 13, '#6B3F2A', 'opacity=".16"')}${shadowed(rect(-half, -height, width, height, 24, soft(COLOURS.wood)))}${rect(-half + 12, -height + 16, width - 24, height - 36, 14, down('#FFF9E8', '#FFE9C4'))}${oval(0, -height + 20, half, 60, glow('#FFE9A8C0', '#FFE9A800'))}`,
    ),
    ...boards,
    at(
      x,
      y,
      put(
        -half + 12,
        -height + 16,
        path(
          `M${width * 0.1} ${height - 36}L${width * 0.1 + 150} 0h60L${width * 0.1 + 60} ${height - 36}z`,
          '#fff',
          'opacity=".28"',
        ),
      ) + gleam(-half + 16, -height + 5, width - 32, 6, 0.5),
    ),
  ].join('');
}

/** A round stool, positioned by the middle of its base. */
export const stoolAt = (x: number, y: number, colour = COLOURS.coral, height = 150) =>
  at(
    x,
    y,
    `${oval(0, 0, 56, 10, '#6B3F2A', 'opacity=".18"')}${line(`M-26 ${-height + 20}L-42-4M26 ${-height + 20}L42-4M-36-40H36`, 9, COLOURS.cocoa)}${shadowed(rect(-56, -height, 112, 34, 17, soft(colour)), 'lift')}${gleam(-42, -height + 5, 84, 7, 0.45)}`,
  );

/** A parasol, about 400 high, positioned by its base. */
export const parasolAt = (x: number, y: number, colour = COLOURS.coral, size = 1) =>
  at(
    x,
    y,
    `${oval(0, 0, 60, 10, '#2F5A6B', 'opacity=".2"')}${rect(-6, -330, 12, 328, 5, soft(COLOURS.white))}${shadowed(`${path('M-190-270C-170-350-90-390 0-390s170 40 190 120q-32-20-63 0-32-20-63 0-32-20-64 0-32-20-64 0-31-20-63 0-31-20-63 0z', soft(colour))}${path('M-64-270C-60-340-30-386 0-390c30 4 60 50 64 120q-32-20-64 0-32-20-64 0z', soft('#FFF8EE'))}`)}${oval(0, -392, 10, 10, COLOURS.honey)}`,
    0,
    size,
  );

/** A mirror with light bulbs around it, positioned by its centre. */
export function vanityMirrorAt(x: number, y: number, width: number, height: number, frame = COLOURS.rose) {
  // Half sizes, because everything is measured from the centre.
  const [w, h] = [width / 2, height / 2];
  const bulb = (bx: number, by: number) =>
    oval(bx, by, 34, 34, glow('#FFF3B8A0', '#FFF3B800')) + oval(bx, by, 13, 13, round('#FFF0B0'));
  // Heights of the bulbs at the sides, in the middle of four equal parts. A height of 400 gives
  // -150, -50, 50 and 150.
  const along = Array.from({ length: 4 }, (_, i) => -h + ((i + 0.5) / 4) * height);
  const above = Array.from({ length: 4 }, (_, i) => -w + ((i + 0.5) / 4) * width);
  // The bulbs sit 17 outside the glass, in the middle of the frame, which is 34 wide. There are
  // four on the left, four on the right and four above, but none along the lower edge.
  return at(
    x,
    y,
    `${shadowed(rect(-w - 34, -h - 34, width + 68, height + 68, 46, soft(frame)))}${rect(-w, -h, width, height, 24, down('#E6F7FD', '#BCE2F0'))}${path(`M${-w + 20} ${h * 0.5}L${w * 0.2} ${-h + 10}h70L${-w + 20} ${h * 0.95}z`, '#fff', 'opacity=".45"')}${along.map((by) => bulb(-w - 17, by) + bulb(w + 17, by)).join('')}${above.map((bx) => bulb(bx, -h - 17)).join('')}`,
  );
}
