// A yeti on his first holiday, without the foot that he holds up for a pedicure.

import { EYES } from '../../art/animals/faces.ts';
import { type Art, svg } from '../../art/define.ts';
import { lock } from '../../art/people.ts';
import {
  COLOURS,
  cut,
  darker,
  down,
  gleam,
  heart,
  lighter,
  line,
  oval,
  path,
  put,
  rect,
  round,
  scatter,
  soft,
} from '../../art/rooms.ts';

/**
 * The light colour of the fur, and the default for single locks. `SHADE` is its darker partner: it
 * colours the rear ring of locks around the head and the lower end of the gradients on leg and
 * foot, so both should change together.
 */
export const FUR = '#DDF4FF';
export const SHADE = '#9CD0F2';
const SKIN = '#A9B4E6';

/**
 * Sets one lock at a point, turned and scaled. The locks on the open chest have turns of 170 and
 * 186, which puts them nearly upside down compared with the hair on top of the head.
 */
const curl = (x: number, y: number, turn: number, size = 1, colour = FUR) => put(x, y, lock(colour), turn, size);

/** Locks of fur around an oval. */
const ruff = (rx: number, ry: number, count: number, size: number, colour: string, from = 0, to = 360) =>
  Array.from({ length: count }, (_, i) => {
    // A full circle is divided by `count`, because its end is also its start: 15 locks stand 24
    // degrees apart and stop at 336, so none lands on the first. An open arc is divided by one
    // less, so that both ends get a lock: 9 locks from -100 to 100 stand 25 apart. An open arc
    // therefore needs at least two locks, as one would divide by zero.
    const turn = from + ((to - from) * i) / (count - (to - from === 360 ? 0 : 1));
    const angle = (turn * Math.PI) / 180;
    // Zero is the top of the oval, and the turn grows anticlockwise: 90 gives (-rx, 0), the left
    // end. The extra -6, 0 or 6 degrees turn only the lock and not its position, so the ring looks
    // ruffled but stays evenly filled.
    return curl(-Math.sin(angle) * rx, -Math.cos(angle) * ry, turn + (i % 3) * 6 - 6, size, colour);
  }).join('');

/** The head without eyes and mouth. */
export const head: Art = svg(
  350,
  340,
  put(
    175,
    190,
    [
      ruff(118, 104, 15, 1.2, SHADE),
      ruff(104, 90, 14, 1.2, FUR),
      oval(0, 0, 128, 114, down('#FFFFFF', FUR)),
      // Hair that stands on end.
      curl(-14, -128, 14, 1.3),
      curl(16, -124, -18, 1.1),
      path('M-104-10C-108-66-50-84 0-56C50-84 108-66 104-10C112 60 60 92 0 92S-112 60-104-10z', soft(SKIN)),
      oval(-74, 34, 24, 15, '#FF8FA6', 'opacity=".55"'),
      oval(74, 34, 24, 15, '#FF8FA6', 'opacity=".55"'),
      oval(0, 14, 22, 15, round('#7C86C8')),
      oval(-6, 8, 7, 4, '#fff', 'opacity=".7"'),
      // Heart-shaped sunglasses, pushed up.
      ...[-1, 1].map((side) =>
        put(
          side * 46,
          -92,
          heart('#FF5F7E') + put(0, 0, heart('#7A3A6A'), 0, 0.72) + line('M-12-8l6-5', 4, '#fff', 'opacity=".8"'),
          side * -6,
          2,
        ),
      ),
      line('M-14-92q14-12 28 0', 7, '#FF5F7E'),
    ].join(''),
  ),
  { shadow: 'lift' },
);

/** Eyes and mouth. */
const face = (eyes: string, mouth: string): Art =>
  svg(210, 170, put(105, 62, put(-210, -168, eyes) + put(0, 62, mouth)));
/**
 * Two mirrored fangs that point upwards, with `y` as the height of their base. For 9, the tips are
 * at -6, since y grows downwards in the picture.
 */
const teeth = (y: number) => path(`M-24 ${y}l5-15 9 15zM24 ${y}l-5-15-9 15z`, '#fff');

/**
 * The teeth come first, so that the line of the mouth runs over their lower ends. Open and
 * blinking eyes share this mouth, and so only the eyes change during a blink.
 */
const CALM = teeth(9) + line('M-40-2Q0 20 40-2', 6, '#4E4A86');

/**
 * All looks have the same size and centre, so the face can swap them without a jump. `face` moves
 * the eyes by (-210, -168), because the `EYES` drawings have their middle at (210, 168). The eyes
 * of `ouch` are drawn around zero and first get the opposite shift, which cancels it. `replace`
 * changes only the first path tag, so these eyes must remain a single path.
 */
export const faces = {
  calm: face(EYES.open, CALM),
  blink: face(EYES.shut, CALM),
  giggle: face(
    EYES.happy,
    path('M-42-8C-20 0 20 0 42-8C40 30 20 42 0 42S-40 30-42-8z', '#5A3A6E') +
      oval(0, 32, 20, 9, '#FF9CAA') +
      path('M-30-4l6 14 8-12zM30-4l-6 14-8-12z', '#fff'),
  ),
  ouch: face(
    line('M-72-14L-38 2L-72 16M72-14L38 2L72 16', 9, '#4A2A18').replace(
      '<path',
      '<path transform="translate(210 168)"',
    ),
    path('M-30 18C-34-14 34-14 30 18C20 26-20 26-30 18z', '#5A3A6E') +
      path('M-20 19l5-12 8 14zM20 19l-5-12-8 14z', '#fff'),
  ),
  bliss: face(
    EYES.love,
    path('M-42-8C-20 0 20 0 42-8C40 30 20 42 0 42S-40 30-42-8z', '#5A3A6E') +
      oval(0, 32, 20, 9, '#FF9CAA') +
      path('M-30-4l6 14 8-12zM30-4l-6 14-8-12z', '#fff'),
  ),
};

/**
 * Each petal is drawn above the centre and then turned around it in steps of 72 degrees. The
 * yellow middle comes last and covers the inner ends. A petal reaches 13 + 12 = 25 from the
 * centre, or about 31 at the size of 1.25 used on the shirt.
 */
const flower = (x: number, y: number, colour: string, size: number) =>
  put(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -13, 8, 12, colour), turn)).join('') +
      oval(0, 0, 6, 6, '#FFE27A'),
    0,
    size,
  );

/** The chair, the shirt, an arm with a drink, and the foot that stands on the floor. */
export const body: Art = svg(
  560,
  690,
  put(
    280,
    250,
    [
      // A chair like a peacock's tail.
      oval(0, 10, 236, 232, soft('#E9A95F')),
      oval(0, 10, 212, 208, soft('#C97F3E')),
      cut(
        'M-212 10a212 208 0 0 1 424 0a212 208 0 0 1-424 0z',
        Array.from({ length: 17 }, (_, i) =>
          put(0, 190, line('M0-60V-420', 7, '#F3C07C', 'opacity=".75"'), (i - 8) * 8.4),
        ).join(''),
      ),
      oval(0, 10, 224, 220, 'none', 'stroke="#FFD79C" stroke-width="12"'),
      rect(-200, 250, 400, 150, 40, soft('#D9914C')),
      // The leg that rests on the floor.
      path('M-60 240C-76 300-60 350-56 400H66C76 340 84 300 104 240z', down(FUR, SHADE)),
      path('M-190 250C-200 130-120 70 0 74S210 130 200 300C120 340-120 330-190 250z', soft('#FF7F6E')),
      scatter(13, 360, 220, (x, y, i) =>
        (x < 30 && y < 60) || (x > 330 && y < 60)
          ? ''
          : flower(x - 180, y + 92, ['#FFF3DC', '#FFD36B', '#FFFFFF'][i % 3]!, 1.25),
      ),
      // The shirt stands open.
      path('M-50 76C-40 160-20 230-6 320H40C50 220 56 150 56 78C20 96-20 96-50 76z', down(lighter(FUR, 0.3), FUR)),
      curl(4, 150, 170, 0.8),
      curl(16, 220, 186, 0.8),
      path('M-56 72C-30 96-20 110-14 130L-62 128L-92 92zM60 74C40 96 34 110 30 130L76 126L104 94z', soft('#FF9A86')),
      // A coconut with a straw and a little umbrella.
      line('M-168 140C-214 168-216 196-156 216', 66, darker(FUR, 0.06)),
      line('M-164 128C-200 156-206 176-176 196', 10, '#fff', 'opacity=".5"'),
      put(
        -112,
        196,
        [
          line('M16-40L40-96', 7, '#FF8FA6'),
          line('M-12-34L-26-100', 4, '#B5773F'),
          path('M-70-92C-60-124 8-124 18-92C4-100-10-98-26-92C-40-98-56-100-70-92z', down('#FFE27A', '#FF9A5C')),
          oval(0, 0, 52, 50, round('#9A6238')),
          oval(0, -32, 38, 15, '#FFF8EC'),
          oval(0, -31, 30, 10, '#E9F4F0'),
          line('M-30 6C-28 22-20 32-8 38', 6, '#fff', 'opacity=".25"'),
        ].join(''),
      ),
      put(
        -158,
        214,
        oval(0, 0, 40, 34, soft(FUR)) + [-14, 4, 20].map((y) => rect(4, y - 9, 44, 19, 9, soft(SKIN))).join(''),
      ),
      // The foot in its slipper.
      put(
        4,
        392,
        rect(-104, 14, 210, 26, 13, soft('#3FB6A8')) +
          ruff(74, 34, 9, 0.8, SHADE, -100, 100) +
          path('M-92 22C-100-30-60-56 0-56S100-30 92 22z', down(FUR, SHADE)) +
          [-64, -30, 2, 34, 66]
            .map(
              (x, i) =>
                oval(x, 8, [24, 18, 17, 17, 15][i]!, [24, 19, 18, 17, 15][i]!, soft(SKIN)) +
                oval(x, 0, [12, 8, 8, 8, 7][i]!, [8, 6, 6, 6, 5][i]!, '#F7F0DC'),
            )
            .join('') +
          line('M-50 22C-40-20-10-34 0-36C20-34 50-20 62 22', 13, '#FFC457'),
      ),
    ].join(''),
  ),
  { density: 0.66 },
);

/** The slipper in which the cat sits. The strap is a separate picture in front of the cat. */
export const slipper: Art = svg(
  270,
  80,
  path('M10 40C30 14 240 14 260 40C262 62 240 76 135 76S8 62 10 40z', soft('#2E9C8F')) +
    path('M10 36C30 8 240 8 260 36C250 60 20 60 10 36z', down('#7FE0D2', '#4CC7B6')) +
    gleam(50, 18, 120, 6, 0.5),
  { shadow: 'lift' },
);
/**
 * The arch is open below, which leaves the cat visible under it. The light stroke runs up the left
 * half only and ends at (100, 17), where the flower at (100, 18) hides its end, so the flower must
 * be drawn last. The scene places strap and slipper at the same x, with the strap 30 higher; they
 * have to move together.
 */
export const strap: Art = svg(
  200,
  86,
  line('M14 74C30 34 70 18 100 14C130 18 170 34 186 74', 22, '#FFC457') +
    line('M20 66C36 34 72 20 100 17', 5, '#fff', 'opacity=".6"') +
    put(
      100,
      18,
      [0, 72, 144, 216, 288].map((turn) => put(0, 0, oval(0, -14, 9, 13, COLOURS.coral), turn)).join('') +
        oval(0, 0, 7, 7, '#FFF3C0'),
    ),
  { shadow: 'lift' },
);
