// Fish, crab and crayfish, drawn around their centres.

import { COLOURS, darker, down, glow, lighter, line, oval, path, put, soft } from '../paint.ts';
import { type AnimalMood, eyesFor } from './faces.ts';
import type { AnimalLook } from './friends.ts';

/** The eyes of the sitting animals, moved and scaled for crab and crayfish. */
const eyesAt = (mood: AnimalMood, y: number, size: number) => put(0, y, put(-210, -168, eyesFor(mood)), 0, size);

const LIP = '#8A4A24';

/** A fish that swims to the left, about 270 wide. */
export function fish({ colour = COLOURS.coral, mood = 'calm', without }: AnimalLook = {}): string {
  const fin = lighter(colour, 0.3);
  // Used for the filled body and for its clip, which cuts the pale belly and the shine off at the
  // outline.
  const shape = 'M-116 4C-100-54-40-78 16-70C62-62 90-30 104 0C90 34 60 66 14 72C-42 78-102 56-116 4z';
  // Each pair is the middle of the straight line between the ends of an arc. With 4, -34 the arc
  // starts at y -34 - 12 = -46 and ends 24 lower, at -22. The arcs are joined into one path and
  // drawn with a single stroke.
  const scales = [
    [4, -34],
    [38, -24],
    [20, -4],
    [54, 2],
    [4, 26],
    [38, 30],
  ].map(([x, y]) => `M${x} ${y! - 12}c15 2 15 22 0 24`);
  // Closed and laughing eyes are simple lines on the fish. The other moods borrow an eye from
  // `eyesFor`.
  const awake = mood !== 'asleep' && mood !== 'happy';
  // Seen from the side, the fish shows one eye, but `eyesFor` returns two. The clip from x 110 to
  // 208 keeps the one at 156 and drops the one at 264. It applies in the square of 420 units,
  // before the eye is moved to the origin, scaled to 0.72 and placed on the white oval. Tail and
  // outer fins come before the body, which hides their roots; the side fin lies on top.
  return [
    path(
      'M88 0C104-40 140-64 154-54C164-40 148-16 146 0C148 16 164 40 154 54C140 64 104 40 88 0z',
      soft(darker(colour, 0.06)),
    ),
    line('M112-6L140-34M114 6L140 34', 5, '#fff', 'opacity=".4"'),
    path('M-30-62C-16-104 40-112 62-88C56-72 50-62 40-54z', soft(darker(colour, 0.06))),
    path('M-4 66C0 92 34 100 48 88C46 76 40 66 32 58z', soft(darker(colour, 0.06))),
    path(shape, soft(colour)),
    `<clipPath id="fish"><path d="${shape}"/></clipPath><g clip-path="url(#fish)">${oval(-20, 74, 110, 44, '#FFF6E6', 'opacity=".75"')}${oval(-40, -52, 60, 22, glow('#FFFFFF88', '#FFFFFF00'))}</g>`,
    line(scales.join(''), 5, darker(colour, 0.3), 'opacity=".38"'),
    path('M-10 14C14 0 44 12 46 26C30 42 2 44-12 34z', soft(fin)),
    line('M-34-46C-20-20-20 20-36 48', 6, darker(colour, 0.3), 'opacity=".4"'),
    without?.includes('eyes')
      ? ''
      : awake
        ? oval(-68, -12, 20, 24, '#fff') +
          put(
            -70,
            -10,
            put(
              -156,
              -168,
              `<clipPath id="fish-eye"><path d="M110 100H208V240H110z"/></clipPath><g clip-path="url(#fish-eye)">${eyesFor(mood)}</g>`,
            ),
            0,
            0.72,
          )
        : line(mood === 'asleep' ? 'M-84-10c8 10 24 10 32 0' : 'M-84-4c6-18 26-18 32 0', 7, '#4A2A18'),
    oval(-62, 22, 17, 11, glow('#FF6B5CBB', '#FF6B5C00')),
    without?.includes('mouth')
      ? ''
      : mood === 'amazed' || mood === 'happy'
        ? oval(-104, 20, 9, 11, '#9C352C')
        : line(mood === 'sad' || mood === 'angry' ? 'M-106 30c4-10 16-12 22-6' : 'M-108 20c4 10 16 12 22 6', 6, LIP),
  ].join('');
}

/**
 * Drawn upright around its own origin and not symmetrical. Crab and crayfish place it inside a
 * group that is flipped for the left side, so that the two claws mirror each other.
 */
const claw = (colour: string) =>
  path(
    'M-6 30C-40 22-50-16-34-46C-22-64-6-62 2-56C-10-44-10-32 0-26C8-34 16-46 14-62C40-50 46-14 30 8C22 22 8 32-6 30z',
    soft(colour),
  ) + line('M-32-12c-2-14 2-24 10-32', 6, '#fff', 'opacity=".5"');

/** A crab with raised claws, 380 wide. */
export function crab({ colour = COLOURS.coral, mood = 'calm', without }: AnimalLook = {}): string {
  const deep = darker(colour, 0.18);
  // Drawn for the right; a `sign` of -1 flips it to the left. The claw's base is about 30 * 1.06 =
  // 32 below its centre, at y -52, and so overlaps the end of the arm at -46, which is 22 thick.
  const side = (sign: number) =>
    `<g transform="scale(${sign} 1)">${line('M88 40C124 38 140 56 146 80M82 62C112 66 124 84 126 106M66 78C88 90 94 106 92 122', 17, deep)}${line('M92 0C126-6 142-24 144-46', 22, deep)}${put(144, -84, claw(colour), -12, 1.06)}${line('M50-52L58-92', 14, deep)}</g>`;
  // The shell hides the roots of legs and arms. The shared eyes are 54 from their middle, and 54 *
  // 1.07 is about 58, the distance of the eyeballs. Change the size and the eyeballs together, or
  // the pupils drift off them.
  return [
    side(-1),
    side(1),
    path('M0-72C78-72 130-36 130 14C130 62 76 92 0 92S-130 62-130 14C-130-36-78-72 0-72z', soft(colour)),
    oval(-46, -40, 60, 20, glow('#FFFFFF88', '#FFFFFF00')),
    [
      [-92, 2, 9],
      [-76, -24, 6],
      [92, 2, 9],
      [78, -22, 6],
      [0, -52, 8],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.8, lighter(colour, 0.45), 'opacity=".65"'))
      .join(''),
    path('M-84 60C-40 46 40 46 84 60C60 84 30 92 0 92S-60 84-84 60z', '#FFF1DA', 'opacity=".5"'),
    [-58, 58].map((x) => oval(x, -104, 31, 34, down('#FFFFFF', '#F3E9E4'))).join(''),
    without?.includes('eyes') ? '' : eyesAt(mood, -102, 1.07),
    [-66, 66].map((x) => oval(x, 22, 24, 15, glow('#FFD0BECC', '#FFD0BE00'))).join(''),
    without?.includes('mouth')
      ? ''
      : mood === 'happy' || mood === 'amazed'
        ? path('M-30 14C-10 20 10 20 30 14C30 44 14 52 0 52S-30 44-30 14z', '#9C352C') + oval(0, 46, 16, 9, '#FF9C8A')
        : line(
            mood === 'sad' || mood === 'angry' ? 'M-24 38C-14 22 14 22 24 38' : 'M-26 20C-14 38 14 38 26 20',
            7,
            darker(colour, 0.75),
          ),
  ].join('');
}

/** The part of a crayfish that can be peeled: the segments and the tail fan. It hangs down from the origin. */
const crayfishTail = (colour: string = COLOURS.coral) =>
  [
    path(
      'M0 150C-40 150-74 176-80 214C-50 226-24 214 0 186C24 214 50 226 80 214C74 176 40 150 0 150z',
      soft(darker(colour, 0.12)),
    ),
    path('M-22 156H22L30 222C14 234-14 234-30 222z', soft(colour)),
    line('M-52 190l-10 16M52 190l10 16M0 190v26', 5, '#fff', 'opacity=".35"'),
    ...[4, 3, 2, 1, 0].map((i) => {
      // Counts down from the tail end, so that each segment overlaps the one below it. Segment 4
      // starts at y 128 with a half width of 34, segment 0 at y 0 with 58. The sides reach to y +
      // 36, while the next segment begins at y + 26, so no gap shows.
      const [y, half] = [i * 32, 58 - i * 6];
      return (
        path(
          `M${-half} ${y - 6}C${-half * 0.5} ${y - 14} ${half * 0.5} ${y - 14} ${half} ${y - 6}C${half + 10} ${y + 16} ${half + 4} ${y + 30} ${half - 4} ${y + 36}C${half * 0.4} ${y + 46} ${-half * 0.4} ${y + 46} ${-half + 4} ${y + 36}C${-half - 4} ${y + 30} ${-half - 10} ${y + 16} ${-half} ${y - 6}z`,
          soft(i % 2 ? darker(colour, 0.05) : colour),
        ) +
        line(`M${-half * 0.55} ${y + 6}c${half * 0.2}-6 ${half * 0.4}-7 ${half * 0.6}-7`, 5, '#fff', 'opacity=".45"')
      );
    }),
  ].join('');

/** Head, claws and legs of a crayfish, mostly above the origin. */
function crayfishHead({ colour = COLOURS.coral, mood = 'calm', without }: AnimalLook = {}): string {
  const deep = darker(colour, 0.16);
  // When asleep, the eyeballs take a lighter tone of the shell and look like closed lids under the
  // lash lines.
  const ball = mood === 'asleep' ? soft(lighter(colour, 0.16)) : down('#FFFFFF', '#F3E9E4');
  const side = (sign: number) =>
    `<g transform="scale(${sign} 1)">${line('M22-150C40-220 90-250 136-236', 6, deep)}${line('M56-64C96-70 104-110 102-140', 20, deep)}${put(106, -186, claw(colour), -6, 1.15)}${line('M58-36C92-40 104-24 110-4M56-16C84-14 92 4 94 24M48 0C68 8 74 22 72 40', 11, deep)}</g>`;
  // The origin is the joint with the tail. The shell reaches down to y 10, and `crayfish` draws it
  // after the tail, so it covers the upper edge of the first segment. As on the crab, eye size and
  // eyeballs belong together: 54 * 0.56 is about 30. The mouth has no open form, so `happy` and
  // `amazed` get the plain smile.
  return [
    side(-1),
    side(1),
    path('M0-176C50-176 74-130 74-80C74-30 60 6 0 10C-60 6-74-30-74-80C-74-130-50-176 0-176z', soft(colour)),
    oval(-24, -146, 34, 16, glow('#FFFFFF88', '#FFFFFF00')),
    line('M-58-34C-30-18 30-18 58-34', 6, darker(colour, 0.3), 'opacity=".45"'),
    [-30, 30].map((x) => oval(x, -118, 23, 26, ball)).join(''),
    without?.includes('eyes') ? '' : eyesAt(mood, -116, 0.56),
    [-50, 50].map((x) => oval(x, -80, 17, 11, glow('#FFD0BECC', '#FFD0BE00'))).join(''),
    without?.includes('mouth')
      ? ''
      : line(
          mood === 'sad' || mood === 'angry' ? 'M-14-62C-8-74 8-74 14-62' : 'M-16-76C-8-62 8-62 16-76',
          6,
          darker(colour, 0.75),
        ),
  ].join('');
}

/** A crayfish from above, with its head at the top. It is 300 wide and 490 high. */
export const crayfish = (look: AnimalLook = {}) => put(0, 0, crayfishTail(look.colour) + crayfishHead(look));

/** A dried fish that points to the left. */
export const driedFish = [
  path('M-64 0C-40-26 10-24 36-4L66-24C60-8 60 8 66 24L36 6C10 24-40 26-64 0z', soft('#D9A066')),
  line('M-30-8q6 8 0 16M-12-12q8 12 0 24M8-10q6 10 0 20', 4, '#8A5A3A', 'opacity=".6"'),
  oval(-46, -3, 4, 4, '#4A2A18'),
].join('');
