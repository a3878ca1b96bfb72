/*
 * Draws furniture as strings of SVG, mostly by stacking shapes around a local origin and handing
 * them to `at`, which places them in the room. Inside such a drawing, y grows downward, so pieces
 * positioned by their base use negative heights. The order of the shapes is the order of painting:
 * legs and feet come before the bodies that hide their upper ends. Lighter and darker parts are
 * mostly derived from a single colour argument, so one value recolours a piece. `deskAt` is the
 * exception: it spans the room and converts room heights into drawing coordinates itself.
 */
import { COLOURS, darker, down, gleam, lighter, line, oval, path, rect, round, shadowed, soft } from './paint.ts';
import { at, ROOM } from './places.ts';

/**
 * Default colour of the shelf, the table, the cupboard and the bed. The desk has its own colours.
 */
const WOOD = COLOURS.wood;

/** A board with a bright upper edge. */
const board = (x: number, y: number, width: number, height: number, colour = WOOD) =>
  rect(x, y, width, height, height / 2, soft(colour)) + gleam(x + 10, y + 4, width - 20, Math.min(7, height / 4), 0.42);

/** A dark compartment. */
export const hollow = (x: number, y: number, width: number, height: number, radius = 20) =>
  rect(x, y, width, height, radius, down('#8A4A24', '#B66E3C')) +
  rect(x, y, width, Math.min(26, height / 3), Math.min(radius, 13), down('#5C301566', '#5C301500')) +
  rect(x + 10, y + height - 7, width - 20, 4, 2, '#FFD9A8', 'opacity=".35"');

/** A wall shelf on two brackets, positioned by the middle of its upper edge. */
export const shelfAt = (x: number, y: number, width: number, colour = WOOD) => {
  // Begins at 22 although the board is 26 thick, so the board, painted later, hides the joint. In
  // this function `at` is a number, the middle of the bracket, not the imported function.
  const bracket = (at: number) => path(`M${at - 7} 22h14v12c0 14-14 14-14 0z`, darker(colour, 0.25));
  return at(
    x,
    y,
    `${bracket(-width * 0.34)}${bracket(width * 0.34)}${shadowed(board(-width / 2, 0, width, 26, colour))}`,
  );
};

/** A table from the front, positioned by the middle of its upper edge. */
export function tableAt(x: number, y: number, width: number, height: number, colour = WOOD, cloth?: string) {
  // `side` is -1 or 1 and mirrors the leg. It narrows from 44 to 26 and starts at 26, behind the
  // board, which is 40 thick.
  const leg = (side: number) =>
    path(
      `M${side * (width / 2 - 30)} 26h${-side * 44}l${side * 8} ${height - 26}c${side * 2} 8 ${side * 24} 8 ${side * 26} 0z`,
      soft(darker(colour, 0.32)),
    );
  // The cloth is 12 wider than the table, and `step` divides this full width, so the scallops end
  // exactly at its left edge. A width of 700 gives 10 scallops of 71.2.
  const scallops = Math.round(width / 70);
  const step = (width + 12) / scallops;
  // The cloth drops 58 and its scallops add 20. It is painted after the board and hides the front
  // of it.
  const covered = cloth
    ? path(`M${-width / 2 - 6} 0h${width + 12}v58${`a${step / 2} 20 0 0 1${-step} 0`.repeat(scallops)}z`, soft(cloth)) +
      rect(-width / 2 - 6, 46, width + 12, 7, 0, '#fff', 'opacity=".5"') +
      rect(-width / 2 - 12, -8, width + 24, 22, 11, lighter(cloth, 0.35))
    : '';
  return at(
    x,
    y,
    `${oval(0, height, width * 0.5, 16, '#6B3F2A', 'opacity=".16"')}${shadowed(leg(-1) + leg(1) + board(-width / 2, 0, width, 40, colour) + covered)}`,
  );
}

/** A table top across the whole width, seen from above. `y`: its far edge, `edge`: its near one. */
export function deskAt(
  y: number,
  colours: [light: string, deep: string] = ['#F3B27A', '#DE9560'],
  front = '#B9683A',
  edge = -315,
) {
  // Turns room heights, which count upward from the centre, into drawing heights, which count
  // downward from the top. `edge` must be lower than `y`.
  const far = ROOM.height / 2 - y;
  const near = ROOM.height / 2 - edge;
  const { width, height } = ROOM;
  // Nine grain lines, spread evenly from 40 below the far edge to 30 above the near one. The
  // remainder scatters their starts without chance, so the same arguments give the same drawing:
  // the first three start at -60, 337 and 734.
  const grain = Array.from({ length: 9 }, (_, i) => {
    const from = far + 40 + ((near - far - 70) * i) / 8;
    return line(`M${((i * 397) % 1500) - 60} ${from}c120-8 260 8 400 0`, 4, '#A9592C', 'opacity=".1"');
  });
  // Already in drawing coordinates, so it is not passed to `at`. The line break inside the
  // template is just white space between SVG elements.
  return `${rect(0, far - 14, width, 16, 0, down('#6B3F2A00', '#6B3F2A22'))}${rect(0, far, width, near - far, 0, down(...colours))}${grain.join('')}${rect(0, far, width, 13, 0, '#FFD0A0')}${gleam(0, far + 2, width, 4, 0.5)}
    ${rect(0, near, width, height - near, 0, down(front, darker(front, 0.3)))}${rect(0, near, width, 14, 0, down('#6B3F2A55', '#6B3F2A00'))}${rect(0, near - 5, width, 6, 0, '#FFD0A0', 'opacity=".7"')}`;
}

/**
 * `top` counts downward. In a cupboard of 400 by 300, a compartment at 20, 30 is drawn at -180,
 * -120 from the centre.
 */
export type Hollow = [left: number, top: number, width: number, height: number];

/**
 * A cupboard or box with compartments, positioned by its centre. The compartments are measured from its upper left
 * corner.
 */
export const cupboardAt = (x: number, y: number, width: number, height: number, hollows: Hollow[], colour = WOOD) =>
  at(
    x,
    y,
    `${shadowed(rect(-width / 2, -height / 2, width, height, 30, soft(colour)))}${gleam(-width / 2 + 22, -height / 2 + 6, width - 44, 6, 0.45)}${hollows.map(([left, top, w, h]) => hollow(left - width / 2, top - height / 2, w, h)).join('')}`,
  );

/** A sofa (480 wide) or an armchair (300 wide), positioned by the middle of its base. */
export function sofaAt(x: number, y: number, colour = COLOURS.mint, width = 480) {
  const half = width / 2;
  // Widths above 400 get two seats. The 130 taken off leave 65 at either end: a sofa of 480 has
  // seats of 175, an armchair of 300 has one of 170.
  const seats = width > 400 ? 2 : 1;
  const seat = (width - 130) / seats;
  const cushions = Array.from({ length: seats }, (_, i) => {
    const left = -half + 65 + i * seat;
    return rect(left, -150, seat, 84, 28, soft(lighter(colour, 0.18))) + gleam(left + 20, -144, seat - 40, 9, 0.35);
  });
  // An arm is 82 wide but the seats start 65 from the end, so it covers 17 of the cushion beside
  // it. That is why the arms are painted after the cushions.
  const arm = (side: number) =>
    rect(side > 0 ? half - 82 : -half, -176, 82, 156, 38, soft(darker(colour, 0.04))) +
    gleam((side > 0 ? half - 82 : -half) + 18, -168, 46, 10, 0.35);
  const foot = (at: number) => rect(at - 12, -28, 24, 28, 9, COLOURS.cocoa);
  return at(
    x,
    y,
    `${oval(0, 0, half, 14, '#6B3F2A', 'opacity=".16"')}${foot(-half + 60)}${foot(half - 60)}${shadowed(
      rect(-half + 26, -270, width - 52, 240, 62, soft(colour)) +
        gleam(-half + 70, -262, width - 140, 12, 0.35) +
        rect(-half + 40, -96, width - 80, 76, 20, soft(darker(colour, 0.12))) +
        cushions.join('') +
        arm(-1) +
        arm(1),
    )}`,
  );
}

/** A square cushion with a heart, positioned by its centre. */
export const cushionAt = (x: number, y: number, colour: string, turn = 0) =>
  at(
    x,
    y,
    `${shadowed(path('M-46-38c16-8 76-8 92 0 8 14 8 62 0 76-16 8-76 8-92 0-8-14-8-62 0-76z', soft(colour)), 'lift')}${path('M0 20C-24 4-26-16-12-20-5-21 0-16 0-12c0-4 5-9 12-8C26-16 24 4 0 20z', '#fff', 'opacity=".75"')}`,
    turn,
  );

/** A bed from the side with its head on the left, positioned by the middle of its base. */
export function bedAt(x: number, y: number, width = 620, cover = COLOURS.sky, colour = WOOD) {
  const half = width / 2;
  // Posts are centred on the ends of the bed, so they stand out 23 beyond `width`. The knob adds
  // 30 to `height`.
  const post = (at: number, height: number) =>
    rect(at - 23, -height, 46, height, 18, soft(colour)) + oval(at, -height - 10, 20, 20, round(colour));
  // The offsets depend on each other: the curve ends 34 before the right end, falls to 24 above
  // the floor, and the last curve returns to the starting point. With a width of 620, the blanket
  // runs from -142 to 300.
  const cloth = path(
    `M${-half + 190}-176c40-20 ${width - 300}-14 ${width - 224} 6 18 8 24 40 24 146H${-half + 168}c-10-70-4-136 22-152z`,
    soft(cover),
  );
  // The dots alternate between two rows and stop at least 66 before the right end, which keeps
  // them on the blanket. A width of 620 gives five, from -70 to 194.
  const dots = Array.from({ length: Math.floor((width - 240) / 66) }, (_, i) =>
    oval(-half + 240 + i * 66, -126 + (i % 2) * 44, 9, 9, '#fff', 'opacity=".5"'),
  );
  // Frame and mattress, pillow, blanket, dots, then the turned-back fold. The fold repeats the
  // left edge of the blanket, so a change to one has to be made in the other.
  return at(
    x,
    y,
    `${oval(0, 0, half * 1.04, 16, '#6B3F2A', 'opacity=".16"')}${shadowed(
      post(-half, 250) +
        post(half, 180) +
        rect(-half, -86, width, 56, 12, soft(darker(colour, 0.08))) +
        rect(-half + 20, -150, width - 42, 74, 26, soft('#FFF6EA')),
    )}${shadowed(path(`M${-half + 42}-222c24-14 112-14 134 0 14 18 14 56 0 74-22 12-110 12-134 0-14-18-14-56 0-74z`, soft('#FFFFFF')), 'lift')}${shadowed(cloth, 'lift')}${dots.join('')}${path(`M${-half + 190}-176c14-7 38-10 66-11-20 22-26 92-16 163h-72c-10-70-4-136 22-152z`, lighter(cover, 0.55))}`,
  );
}

/** A bathtub, positioned by the middle of its base. */
export const bathtubAt = (x: number, y: number, colour = COLOURS.white, width = 520) => {
  const half = width / 2;
  // `side` mirrors the foot. Its top reaches 6 units behind the tub, which is painted over it.
  const foot = (side: number) =>
    path(`M${side * (half - 100)}-20c${side * 24} 0 ${side * 34} 6 ${side * 30} 20h${-side * 40}z`, COLOURS.honey);
  // The bottom of the tub is `width - 292` long between its two curves, 228 by default, so `width`
  // has to stay above 292. The rim is painted last and covers the upper edge of the tub.
  return at(
    x,
    y,
    `${oval(0, 0, half, 14, '#6B3F2A', 'opacity=".16"')}${foot(-1)}${foot(1)}${shadowed(path(`M${-half + 16}-170h${width - 32}c0 110-50 156-130 156h${-width + 292}c-80 0-130-46-130-156z`, soft(colour)))}${path(`M${-half + 50}-130c6 50 24 78 50 90`, 'none', 'stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".8"')}${shadowed(board(-half, -186, width, 34, lighter(colour, 0.5)), 'lift')}`,
  );
};
