// Hair, beards and headwear, drawn around the point between the eyes. Draw `hairBehind` before the head and `hair`
// after it.

import { COLOURS, darker, down, glow, lighter, line, oval, path, put, rect, round, soft } from '../paint.ts';

/**
 * Names for common colours. The functions below also take any other colour string, which `toneOf`
 * passes on. For `stubble` it must be a six-digit hex colour, because opacity digits are appended
 * to it.
 */
export const HAIR = {
  brown: '#7D5240',
  black: '#4B3A3C',
  blond: '#F2C063',
  red: '#D9713F',
  grey: '#CFC9CB',
  white: '#F0EBE8',
  pink: '#F59AB4',
} as const;

export type HairColour = keyof typeof HAIR;

/**
 * Light streaks over a filled shape. They are mixed from the colour given, so they suit dark and
 * fair hair alike.
 */
const strands = (d: string, colour: string, width = 8) => line(d, width, lighter(colour, 0.4), 'opacity=".4"');

/** Locks along an arc around the head. `from` and `to` are degrees, clockwise from the top. */
const locks = (from: number, to: number, count: number, radius: [number, number], size: number, colour: string) =>
  Array.from({ length: count }, (_, i) => {
    // Spreads the locks evenly with one at each end: 84 to 118 with a count of 3 gives 84, 101 and
    // 118 degrees. `count` must be at least 2, as 1 would divide by zero.
    const angle = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    // Varies the size in a fixed cycle of 1, 1.16 and 1.08, so the row looks uneven but is the
    // same in each drawing.
    const r = size * (1 + ((i * 5) % 3) * 0.08);
    // Sine gives x and minus cosine gives y because 0 degrees is at the top. The middle of the arc
    // is at 0, -10, and two radii make it an ellipse.
    const [x, y] = [Math.sin(angle) * radius[0], -10 - Math.cos(angle) * radius[1]];
    return (
      oval(Math.round(x), Math.round(y), r, r, soft(colour)) +
      strands(
        `M${x - r * 0.5} ${y - r * 0.1}c${r * 0.1}${-r * 0.4} ${r * 0.5}${-r * 0.5} ${r * 0.8}${-r * 0.3}`,
        colour,
        5,
      )
    );
  }).join('');

/**
 * An open path over the crown, from left to right. Whoever uses it must add the lower edge back to
 * -192, 40 and close it.
 */
const CAP = 'M-192 40C-214-110-130-214 0-214S214-110 192 40';

/**
 * `behind` is for hair that shows around or below the head. Cuts that lie close to the head leave
 * it out, and `hairBehind` then returns an empty string.
 */
interface Cut {
  behind?: (colour: string) => string;
  before: (colour: string) => string;
}

/**
 * In most cuts the front is a closed shape: over the crown, then back along the hairline, which
 * must stay above the eyes. Streaks and ornaments come after the fill, or it would hide them.
 */
const cuts = {
  /** Combed to one side, with a quiff. */
  parted: {
    before: (c) =>
      path(
        'M-188 58C-206-6-204-62-182-108C-150-172-84-208-4-202C58-222 132-206 150-146C190-122 204-54 188 58L172-34C128-36 80-56 48-86C-10-46-92-30-160-48C-174-20-180 16-188 58z',
        soft(c),
      ) + strands('M-134-98c54 8 122-4 166-36M-72-160c50-14 112-10 144 24', c),
  },
  /** Short all around. */
  crew: {
    before: (c) =>
      path(
        'M-190 44C-208-110-130-206 0-206S208-110 190 44L172-20C168-70 130-96 84-98C30-104-30-104-84-98C-130-96-168-70-172-20z',
        soft(c),
      ) + strands('M-120-140c40-34 90-40 130-34', c),
  },
  /** Messy, as if just out of bed. */
  tousled: {
    before: (c) =>
      path(
        'M-192 44C-214-30-206-90-178-124C-190-146-204-150-216-150C-190-178-150-180-128-172C-126-196-134-212-146-222C-104-226-70-212-54-200C-40-222-14-240 22-242C10-226 12-214 18-204C60-222 104-216 130-196C124-184 122-176 126-168C166-160 190-138 204-112C194-112 190-106 190-98C206-50 204 0 190 44L170-28C160-44 150-56 138-64L112-34C104-60 90-78 72-88L36-42C24-66 8-80-10-88L-48-44C-58-64-70-76-86-82L-124-40L-140-60C-160-40-178 0-192 44z',
        soft(c),
      ) + strands('M-120-130c30-30 70-40 110-38M40-170c30 4 56 16 76 38', c),
  },
  curls: {
    // A ring of 13 locks, a little darker than the front so that the two layers stay apart.
    behind: (c) => locks(-112, 112, 13, [196, 186], 52, darker(c, 0.14)),
    // The plain shape closes the gaps between the locks. The inner row of locks comes last and
    // lies over the outer one.
    before: (c) =>
      `${path('M-186-10C-186-130-110-206 0-206S186-130 186-10C150-80 90-110 0-110S-150-80-186-10z', soft(c))}${locks(-80, 80, 9, [178, 172], 42, c)}${locks(-56, 56, 6, [150, 116], 34, c)}`,
  },
  afro: {
    // The large oval fills the middle, and the locks on its rim make the outline bumpy.
    behind: (c) => `${oval(0, -60, 262, 236, soft(c))}${locks(-125, 125, 17, [240, 222], 54, c)}`,
    before: (c) =>
      `${path('M-190-10C-190-130-110-206 0-206S190-130 190-10C150-80 90-110 0-110S-150-80-190-10z', soft(c))}${locks(-84, 84, 9, [200, 196], 54, c)}${locks(-66, 66, 8, [172, 130], 36, c)}`,
  },
  bob: {
    // Ends at about y 240, just below the chin, and darkens downwards, as if in the shadow of the
    // head.
    behind: (c) =>
      path(
        'M0-222C146-222 232-130 228 0C226 80 240 140 232 196C228 238 160 246 110 226H-110C-160 246-228 238-232 196C-240 140-226 80-228 0C-232-130-146-222 0-222z',
        down(c, darker(c, 0.3)),
      ),
    // Completes `CAP` with a fringe at about y -50 and two side pieces that come down past the
    // eyes.
    before: (c) =>
      path(
        `${CAP}C190 60 176 60 174 40C172 0 164-34 148-62C60-36-60-36-148-62C-164-34-172 0-174 40C-176 60-190 60-192 40z`,
        soft(c),
      ) + strands('M-130-110c36-56 90-78 150-74M-60-60c2-14 6-24 14-36M20-54c0-12 2-24 8-36', c),
  },
  /** Long, with a centre parting. */
  long: {
    // Falls to about y 390, over the height of the shoulders, so it belongs behind the clothes as
    // well as the head.
    behind: (c) =>
      path(
        'M0-222C146-222 230-130 228 0C226 120 262 220 250 330C246 388 170 400 130 380H-130C-170 400-246 388-250 330C-262 220-226 120-228 0C-230-130-146-222 0-222z',
        down(c, darker(c, 0.28)),
      ),
    // The two halves part at 6, -152 and frame the face down to y 190.
    before: (c) =>
      path(
        'M0-214C132-214 214-116 206 24C204 90 216 140 226 190C186 170 172 80 168 24C158-46 66-74 6-152C-54-74-158-46-168 24C-172 80-186 170-226 190C-216 140-204 90-206 24C-214-116-132-214 0-214z',
        soft(c),
      ) + strands('M-40-186c-60 20-110 70-124 140M60-180c50 24 88 66 102 120', c),
  },
  /** A bun on top with a ribbon. */
  bun: {
    // The bun's lower part, down to y -172, is hidden by the hair in front, whose crown is at y
    // -212.
    behind: (c) =>
      `${oval(0, -236, 74, 64, round(c))}${strands('M-36-250c14-24 44-30 64-18M-24-226c20 8 44 6 60-8', c, 6)}`,
    // The ribbon lies across the place where the bun meets the crown. It stays coral whatever the
    // hair colour.
    before: (c) =>
      `${path('M-192 34C-212-112-128-212 0-212S212-112 192 34C184 0 178-24 164-44C120-46 62-70 20-112C-30-70-104-44-164-44C-178-24-184 0-192 34z', soft(c))}${strands('M-140-90c50-10 96-38 124-76M60-120c26 30 60 46 98 52', c)}${rect(-44, -214, 88, 20, 10, soft(COLOURS.coral))}`,
  },
  /** Waves and a small bun. */
  granny: {
    behind: (c) =>
      `${oval(0, -232, 66, 54, round(darker(c, 0.06)))}${strands('M-34-240c16-20 44-22 62-10M-30-220c20 10 42 10 60 0', darker(c, 0.2), 5)}`,
    before: (c) =>
      `${path('M-190-4C-196-126-116-206 0-206S196-126 190-4C160-74 96-112 0-112S-160-74-190-4z', soft(c))}${locks(-96, 96, 11, [178, 160], 36, c)}`,
  },
  /** Two tails with ties. */
  tails: {
    // One tail, drawn for the right and mirrored. It starts at x 178, inside the outline of the
    // head, so its root is covered.
    behind: (c) =>
      [-1, 1]
        .map(
          (side) =>
            `<g transform="scale(${side} 1)">${path('M178-70C240-130 306-96 304-20C304 50 280 96 258 128C252 92 226 82 214 50C200 16 190-20 178-70z', soft(c))}${strands('M228-72c34 12 46 50 36 100', c)}${oval(194, -76, 24, 24, round(COLOURS.coral))}${oval(188, -83, 6, 5, '#fff', 'opacity=".7"')}</g>`,
        )
        .join(''),
    before: (c) =>
      path(
        'M-192 30C-212-112-128-212 0-212S212-112 192 30C184 0 176-26 162-48C130-40 104-44 84-56C40-34-10-36-44-58C-84-36-124-36-162-48C-176-26-184 0-192 30z',
        soft(c),
      ) + strands('M0-206v90M-130-120c20-34 50-56 90-66', c),
  },
  ponytail: {
    behind: (c) =>
      `${path('M60-200C160-290 290-240 286-90C284 30 250 110 262 190C214 160 190 100 196 20C200-50 150-120 60-150z', soft(c))}${strands('M150-220c70 10 100 80 88 170', c)}`,
    // The honey-coloured tie is tilted and sits over the root of the tail, on the right.
    before: (c) =>
      `${path('M-192 34C-212-112-128-212 0-212S212-112 192 34C186-10 172-44 140-74C60-60-60-66-110-118C-140-90-176-40-192 34z', soft(c))}${strands('M-70-150c50 40 130 54 200 46', c)}${put(96, -186, oval(0, 0, 34, 15, soft(COLOURS.honey)), 24)}`,
  },
  /** Hair only at the sides. */
  bald: {
    // A few locks and a patch above each ear. The shine on the bare scalp is added outside the
    // loop, so it appears on one side.
    before: (c) =>
      [-1, 1]
        .map(
          (side) =>
            `<g transform="scale(${side} 1)">${locks(84, 118, 3, [196, 150], 30, c)}${oval(190, -44, 26, 34, soft(c))}</g>`,
        )
        .join('') + put(-74, -150, oval(0, 0, 44, 17, '#fff', 'opacity=".5"'), 24),
  },
  /** A towel around wet hair. */
  turban: {
    // The colour is that of the towel, and no hair shows. The lighter fold is laid over the wrap
    // to make it look wound.
    before: (c) =>
      `${path('M-200-40C-236-160-150-290-10-292C90-300 160-262 190-200C226-130 214-70 200-40C130-104-130-104-200-40z', soft(c))}${path('M-200-40C-150-150 40-220 190-196C150-120 40-80-60-84C-120-80-170-64-200-40z', soft(lighter(c, 0.2)))}${line('M-150-92C-80-150 40-184 150-182M-120-210c40-40 100-56 150-50', 7, darker(c, 0.25), 'opacity=".35"')}`,
  },
  /** A scarf around hair and neck. */
  scarf: {
    // The inside of the scarf, darker than the front, visible wherever the head doesn't fill the
    // opening.
    behind: (c) =>
      path(
        'M0-226C150-226 234-130 230 10C228 120 246 190 236 250C200 330-200 330-236 250C-246 190-228 120-230 10C-234-130-150-226 0-226z',
        soft(darker(c, 0.16)),
      ),
    // Two outlines in one path. The even-odd rule turns the inner one into a hole for the face,
    // 324 wide and from y -150 to 204. The colour is that of the scarf, so hair at the forehead
    // has to be added separately, as the girl in customers.ts does with `more`.
    before: (c) =>
      `${path('M0-226C150-226 234-130 230 10C228 150 190 272 0 290S-228 150-230 10C-234-130-150-226 0-226zM0-150C-96-150-162-90-162 8C-162 120-96 204 0 204S162 120 162 8C162-90 96-150 0-150z', soft(c), 'fill-rule="evenodd"')}${line('M-196-20C-190-120-110-190 0-194M-150 196C-90 244 70 262 160 190', 8, '#fff', 'opacity=".35"')}`,
  },
} satisfies Record<string, Cut>;

export type HairCut = keyof typeof cuts;

const toneOf = (colour: HairColour | string) => (colour in HAIR ? HAIR[colour as HairColour] : colour);
/**
 * The wider type lets `behind` be read for any cut, also for those that lack it.
 */
const cutOf = (cut: HairCut): Cut => cuts[cut];

export const hair = (cut: HairCut = 'parted', colour: HairColour | string = 'brown') =>
  cutOf(cut).before(toneOf(colour));

export const hairBehind = (cut: HairCut, colour: HairColour | string = 'brown') =>
  cutOf(cut).behind?.(toneOf(colour)) ?? '';

/** The outline of the beard, with a hole around the mouth. Its lower edge consists of round locks. */
const BEARD =
  'M-194 30C-190 62-178 84-150 90C-110 96-74 96-44 84C-20 72 20 72 44 84C74 96 110 96 150 90C178 84 190 62 194 30C210 90 212 150 206 196A30 30 0 0 1 184 240A32 32 0 0 1 146 280A34 34 0 0 1 96 312A32 32 0 0 1 46 334A30 30 0 0 1 0 352A30 30 0 0 1-46 334A32 32 0 0 1-96 312A34 34 0 0 1-146 280A32 32 0 0 1-184 240A30 30 0 0 1-206 196C-212 150-210 90-194 30zM-62 122C-66 150-36 176 0 176S66 150 62 122C30 108-30 108-62 122z';

/** A full beard, long enough to be trimmed. It leaves the mouth free. */
export function beard(colour: HairColour | string = 'brown'): string {
  // The curls are arcs on a grid of 10 rows and 13 columns, and odd rows are moved by half a step,
  // like bricks. For i = 14, row and column are both 1, so the arc starts at -246 + 38 + 19 =
  // -189, 91.
  const tone = toneOf(colour);
  const curls = Array.from({ length: 10 * 13 }, (_, i) => {
    const [row, column] = [Math.floor(i / 13), i % 13];
    return `M${-246 + column * 38 + (row % 2) * 19} ${62 + row * 29}c0 18 26 18 26 0`;
  });
  // The grid is larger than the beard and is clipped to it. Both the fill and the clip need the
  // even-odd rule: without it the mouth would be filled, or curls would run across it.
  return `<clipPath id="beard"><path d="${BEARD}" clip-rule="evenodd"/></clipPath>${path(BEARD, soft(tone), 'fill-rule="evenodd"')}<g clip-path="url(#beard)">${line(curls.join(''), 6, darker(tone, 0.5), 'opacity=".5"')}</g>`;
}

export const moustache = (colour: HairColour | string = 'brown') => {
  const tone = toneOf(colour);
  return (
    path(
      'M0 92C-26 74-62 84-80 108C-90 120-108 122-118 112C-114 140-84 152-56 144C-34 138-14 126 0 112C14 126 34 138 56 144C84 152 114 140 118 112C108 122 90 120 80 108C62 84 26 74 0 92z',
      soft(tone),
    ) + strands('M-20 98c-20-6-40 2-54 18M24 98c16-4 34 0 46 12', tone, 6)
  );
};

/** One day's growth. */
export function stubble(colour: HairColour | string = 'brown'): string {
  const tone = toneOf(colour);
  // The lower edge repeats the chin of the man's head in `HEADS`, so that no hair sticks out over
  // the skin. If that outline changes, this one must follow.
  const jaw =
    'M-186 50C-170 90-120 104-70 98C-30 84 30 84 70 98C120 104 170 90 186 50C186 66 184 84 180 100C166 170 96 216 0 216S-166 170-180 100C-184 84-186 66-186 50z';
  // Scatters the hairs without random numbers, so each drawing is the same. The fractions of two
  // multiples spread them over x -180 to 180 and y 70 to 212. For i = 1 this gives 42, 177.
  const hairs = Array.from({ length: 150 }, (_, i) => {
    const [x, y] = [((i * 0.618034) % 1) * 360 - 180, 70 + ((i * 0.754878) % 1) * 142];
    // Leaves out hairs around the mouth, where they would lie on the lips.
    return Math.abs(x) < 56 && y > 108 && y < 160 ? '' : `M${x.toFixed(0)} ${y.toFixed(0)}l2 7`;
  });
  return `<clipPath id="jaw"><path d="${jaw}"/></clipPath><g clip-path="url(#jaw)">${oval(0, 170, 190, 110, glow(`${tone}66`, `${tone}44`, `${tone}00`))}${line(hairs.join(''), 4.5, tone, 'opacity=".75"')}</g>`;
}
