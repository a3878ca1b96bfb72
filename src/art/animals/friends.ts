// Dog, bear, cow and penguin. They sit like the cat, in the same square of 420 units, and have its eyes.

import { COLOURS, darker, down, glow, lighter, line, oval, path, put, round, soft } from '../paint.ts';
import { type AnimalMood, eyesFor, mildMouthFor, mouthFor } from './faces.ts';

/**
 * Also used by the animals in `water.ts`. A missing mood becomes `calm`, and a missing colour
 * becomes the default of that animal. For the cow `colour` is the markings, for the penguin the
 * scarf.
 */
export interface AnimalLook {
  colour?: string;
  mood?: AnimalMood;
  /** Parts that the level draws as separate pictures. */
  without?: ('eyes' | 'mouth')[];
}

/**
 * The same outline as the cat's trunk. `trunk` uses it both as the filled shape and as the clip,
 * so a change here also moves the limits of the neck shade and of the cow's spots.
 */
const BODY = 'M210 232c58 0 92 50 92 100 0 40-34 58-92 58s-92-18-92-58c0-50 34-100 92-100z';
/**
 * Its centre at y 392 is the height that `sitting` moves to the origin. It goes first in a
 * drawing, because later parts cover earlier ones.
 */
const SHADOW = oval(212, 392, 112, 13, '#6B3F2A', 'opacity=".18"');
const BLUSH = [126, 294].map((x) => oval(x, 208, 25, 16, glow('#FF8B7ABF', '#FF8B7A00'))).join('');
const LIGHT = oval(160, 112, 92, 52, glow('#FFFFFF55', '#FFFFFF00'));
const NECK = oval(210, 250, 96, 26, glow('#6B3F2A66', '#6B3F2A33', '#6B3F2A00'));

/**
 * Unlike `pair` in `faces.ts`, this passes -1 and 1 as `x` too, not a position. `mirrored`
 * measures x from the middle line at 210: an arm at 40 lands at 210 + 40 = 250 and at 210 - 40 =
 * 170, where the cat has its arms.
 */
const both = (draw: (x: number, side: -1 | 1) => string) => draw(-1, -1) + draw(1, 1);
/** Draws the right side and mirrors it to the left. */
const mirrored = (body: string) => both((side) => `<g transform="translate(210 0) scale(${side} 1)">${body}</g>`);

/**
 * Defines the clip path `trunk`, which the cow uses again for its spots. The neck shade is wider
 * than the trunk and would spill over the sides without the clip.
 */
const trunk = (fur: string, belly: string) =>
  path(BODY, soft(fur)) +
  path('M210 262c32 0 52 32 52 66 0 30-20 46-52 46s-52-16-52-46c0-34 20-66 52-66z', soft(belly)) +
  `<clipPath id="trunk"><path d="${BODY}"/></clipPath><g clip-path="url(#trunk)">${NECK}</g>`;

const arms = (fur: string, paws: string) =>
  mirrored(
    `${path('M20 322c0-22 40-22 40 0l4 44c1 18-49 18-48 0z', soft(fur))}${oval(40, 376, 25, 16, soft(paws))}${line('M32 373v8M48 373v8', 3.5, darker(paws, 0.3), 'opacity=".6"')}`,
  );

const feet = (colour: string) => mirrored(oval(64, 381, 27, 14, soft(colour)));

/**
 * Drawn around its own centre, so that `size` scales it in place. Its lower edge at 199 + 15 = 214
 * covers the start of the mouth at 210.
 */
const nose = (colour: string, size = 1) =>
  put(
    210,
    199,
    path('M-21-7C-21-18 21-18 21-7C21 6 9 15 0 15S-21 6-21-7z', soft(colour)) +
      oval(-7, -8, 6, 3.5, '#fff', 'opacity=".7"'),
    0,
    size,
  );

/**
 * `top` goes over the mouth and is drawn even if `without` leaves out both eyes and mouth.
 */
const face = (mood: AnimalMood, without: AnimalLook['without'], top = '') =>
  (without?.includes('eyes') ? '' : eyesFor(mood)) + (without?.includes('mouth') ? '' : mouthFor(mood)) + top;

/** A dog in `colour` and cream, with long ears. */
export function dog({ colour = '#F0B878', mood = 'calm', without }: AnimalLook = {}): string {
  const ears = darker(colour, 0.42);
  // The tail starts inside the trunk, which hides its root. The ears hang over the sides of the
  // head, so they follow it. The collar also has to follow the head, whose chin reaches down to y
  // 266 and would cover it.
  return [
    SHADOW,
    line('M286 350C330 350 346 310 336 272', 30, darker(colour, 0.08)),
    trunk(colour, '#FFF4E4'),
    feet('#FFF4E4'),
    path('M210 66c70 0 112 44 114 98 2 62-46 102-114 102S94 226 96 164c2-54 44-98 114-98z', soft(colour)),
    LIGHT,
    path(
      'M210 66c24 0 24 30 20 56-4 30 40 46 48 88 4 34-28 54-68 54s-72-20-68-54c8-42 52-58 48-88-4-26-4-56 20-56z',
      down('#FFFAF0', '#FFEBD2'),
    ),
    BLUSH,
    mirrored(
      path(
        'M74 82C124 64 160 104 164 164C166 208 152 236 130 234C104 230 104 170 92 132C86 112 70 96 74 82z',
        soft(ears),
      ) + line('M112 96C132 110 142 132 144 158', 7, '#fff', 'opacity=".22"'),
    ),
    face(mood, without, nose('#5B4038')),
    arms(colour, '#FFF4E4'),
    line('M160 262C190 276 230 276 260 262', 15, COLOURS.coral),
    oval(210, 281, 13, 14, round(COLOURS.honey)),
  ].join('');
}

export interface BearLook extends AnimalLook {
  /** Whether the bear is a panda, with black ears, arms and eye patches. */
  panda?: boolean;
}

export function bear({ colour = '#C98B5C', mood = 'calm', without, panda = false }: BearLook = {}): string {
  // A panda has fixed colours and ignores `colour`.
  const fur = panda ? '#FFFBF5' : colour;
  const dark = panda ? '#5A4D55' : colour;
  const muzzle = lighter(fur, 0.62);
  // The head hides the lower parts of the ears. The light ovals on a panda's patches are at 210 -
  // 54 = 156 and 210 + 54 = 264, exactly behind the eyes. They leave a rim of 4 units around an
  // eye of 20 by 25, which would be hard to see on the dark patch.
  return [
    SHADOW,
    trunk(fur, muzzle),
    feet(dark),
    mirrored(oval(98, 92, 40, 40, soft(dark)) + oval(98, 96, 23, 23, soft(panda ? '#7B6B74' : '#FFC2A6'))),
    path('M210 66c80 0 128 46 128 104 0 60-54 96-128 96S82 230 82 170C82 112 130 66 210 66z', soft(fur)),
    LIGHT,
    panda
      ? mirrored(put(58, 172, oval(0, 0, 35, 42, soft(dark)), 28)) + mirrored(oval(54, 168, 24, 29, '#FFF6E6'))
      : '',
    oval(210, 222, 58, 42, down(lighter(muzzle, 0.3), muzzle)),
    BLUSH,
    face(mood, without, nose('#5B4038', 0.95)),
    arms(dark, panda ? dark : lighter(colour, 0.3)),
  ].join('');
}

/** A white cow with spots in `colour` and a bell around its neck. */
export function cow({ colour = '#7A6058', mood = 'calm', without }: AnimalLook = {}): string {
  const white = '#FFFBF5';
  // The spots need the clip path from `trunk` in the same drawing. The light oval at 264, 168
  // keeps the right eye visible on the coloured half of the head. `face` doesn't fit here, because
  // the muzzle has to lie between eyes and mouth: it would cover a mouth drawn earlier. The mouth
  // moves down by 18, so that it starts on the muzzle at 228 instead of 210.
  return [
    SHADOW,
    line('M292 356C330 350 340 318 332 286', 12, darker(white, 0.12)),
    oval(332, 280, 15, 21, soft(colour)),
    `${trunk(white, '#FFE6DA')}<g clip-path="url(#trunk)">${oval(124, 320, 34, 42, colour, 'opacity=".92"')}${oval(294, 286, 36, 30, colour, 'opacity=".92"')}</g>`,
    mirrored(
      `${path('M64 84C66 48 92 34 106 30C112 62 108 86 88 100z', down('#F5DDB0', '#CFA468'))}${path('M98 120C120 84 168 84 182 108C176 142 132 156 104 146z', soft(colour))}${path('M116 124C132 106 158 104 168 112C160 130 136 138 118 136z', '#FFB5A8')}`,
    ),
    `<clipPath id="cow-head"><path d="M210 66c72 0 112 40 112 96 0 70-42 104-112 104S98 232 98 162C98 106 138 66 210 66z"/></clipPath>${path('M210 66c72 0 112 40 112 96 0 70-42 104-112 104S98 232 98 162C98 106 138 66 210 66z', soft(white))}<g clip-path="url(#cow-head)">${path('M240 60H330V200C296 214 244 212 232 170C224 130 248 100 240 60z', soft(colour))}</g>`,
    oval(264, 168, 27, 32, '#FFFBF5'),
    LIGHT,
    path('M178 66C186 44 206 56 210 40C216 56 236 46 242 68C234 92 224 84 212 100C200 84 186 92 178 66z', soft(colour)),
    BLUSH,
    without?.includes('eyes') ? '' : eyesFor(mood),
    oval(210, 224, 78, 42, soft('#FFB9AE')),
    mirrored(oval(30, 212, 9, 12, '#D9766B') + oval(28, 208, 3, 4, '#fff', 'opacity=".5"')),
    without?.includes('mouth') ? '' : put(0, 0, put(0, 18, mildMouthFor(mood))),
    mirrored(
      `${path('M20 322c0-22 40-22 40 0l4 44c1 14-49 14-48 0z', soft(white))}${path('M15 360H65L68 384C68 394 12 394 12 384z', soft('#8A6A5C'))}${line('M40 364v22', 3.5, '#5E443A', 'opacity=".6"')}`,
    ),
    line('M150 268C190 288 230 288 270 268', 14, COLOURS.coral),
    path('M192 284C192 272 228 272 228 284L234 310H186z', soft(COLOURS.honey)) + oval(210, 313, 7, 6, '#A9642A'),
  ].join('');
}

/** A penguin with a scarf in `colour`. */
export function penguin({ colour = COLOURS.coral, mood = 'calm', without }: AnimalLook = {}): string {
  const coat = '#5D7094';
  // One outline forms head and body, so `trunk` isn't used. It comes after feet and wings to hide
  // their inner edges. The beak replaces the shared mouths: `happy` and `amazed` add an open lower
  // half, drawn first so that the upper half overlaps it. Other moods change only the eyes.
  return [
    SHADOW,
    mirrored(
      path('M16 376C20 360 76 358 84 380C88 396 12 398 16 376z', soft('#FFB03B')) +
        line('M38 378v9M58 378v9', 4, '#D98A1E', 'opacity=".6"'),
    ),
    mirrored(
      path('M96 236C140 250 158 300 146 338C138 352 124 344 116 330C104 306 96 280 96 236z', soft(darker(coat, 0.16))),
    ),
    path('M210 50C292 50 326 110 328 196C330 320 300 386 210 386S90 320 92 196C94 110 128 50 210 50z', soft(coat)),
    path(
      'M210 126C230 92 306 96 306 172C306 214 286 236 280 262C294 330 262 372 210 372S126 330 140 262C134 236 114 214 114 172C114 96 190 92 210 126z',
      down('#FFFFFF', '#FBEFE4'),
    ),
    LIGHT,
    BLUSH,
    without?.includes('eyes') ? '' : eyesFor(mood),
    without?.includes('mouth')
      ? ''
      : (mood === 'happy' || mood === 'amazed' ? path('M188 204C196 236 224 236 232 204z', soft('#E8762F')) : '') +
        path('M178 200C186 182 234 182 242 200C234 216 222 222 210 222S186 216 178 200z', soft('#FFB03B')) +
        line('M196 194c6-4 14-5 22-4', 5, '#fff', 'opacity=".6"'),
    line('M122 254C170 284 250 284 298 254', 28, colour),
    path('M246 266L288 262L296 328C284 336 268 336 256 330z', soft(darker(colour, 0.08))),
    line('M132 252C176 276 244 276 288 252', 5, '#fff', 'opacity=".35"'),
    line('M262 332v12M274 334v12M286 332v12', 5, darker(colour, 0.08)),
    path('M196 54C190 36 200 26 206 34C208 20 222 22 220 36C232 32 232 46 222 54z', soft(coat)),
  ].join('');
}
