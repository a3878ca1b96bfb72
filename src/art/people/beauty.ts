// A woman's face for make-up. It is 470 wide without the ears, and drawn around the point between the eyes. The parts
// that make-up changes are separate drawings. Eyes, lids, lashes and brows are drawn around the centre of an eye. They
// fit the eye on the right of the picture; mirror them for the other eye. All positions are in `places.ts`.

import { across, COLOURS, darker, down, glow, lighter, line, oval, path, put, round, soft } from '../paint.ts';
import { shoulders, type Wear } from './clothes.ts';
import { type Age, HEADS, head, neckAndEars, SKINS, type Skin } from './face.ts';

/** Scales a face to the size of this close-up, and makes it slightly slimmer. */
const large = (body: string) => `<g transform="scale(1.240 1.350)">${body}</g>`;
/** The eyes are larger than in other faces, because the player looks at them most. */
const eye = (body: string) => put(0, 0, body, 0, 1.16);
const LASH = '#3F2419';

/** A face without hair, eyes, brows and mouth. */
export const bareFace = (tone: Skin = 'fair', wear: Wear = 'robe', colour = COLOURS.white, age: Age = 'woman') =>
  large(shoulders(wear, colour, age) + head(age, tone));

/** Covers the whole skin of the face, including the nose. */
export const overFace = (fill: string, more = '', age: Age = 'woman') => large(path(HEADS[age], fill, more));

/** Clips a drawing so that it never covers the face. */
const behindFace = (body: string, age: Age) =>
  large(
    `<clipPath id="around"><path clip-rule="evenodd" d="M-300-300H300V400H-300z${HEADS[age]}"/></clipPath><g clip-path="url(#around)">${body}</g>`,
  );

/** Neck and ears in the colour of the foundation. The foundation itself covers only the face. */
export const aroundFace = (skin: string, age: Age = 'woman') => behindFace(neckAndEars(age, skin), age);

/** A nose to draw over `overFace`, which hides the nose of the face. */
export const fineNose = (skin: string = SKINS.fair) =>
  put(
    0,
    76,
    oval(3, 8, 27, 22, darker(skin, 0.3), 'opacity=".3"') +
      oval(0, 0, 27, 23, round(darker(skin, 0.05))) +
      put(-9, -9, oval(0, 0, 8, 5, '#fff', 'opacity=".8"'), 12),
  );

const ALMOND = 'M-56 8C-48-34-20-53 6-53C34-53 58-28 64-6C52 34 26 47 0 47C-28 47-50 30-56 8z';

export const iris = (colour: string) =>
  [
    oval(0, 0, 35, 39, down(darker(colour, 0.7), colour)),
    oval(0, 0, 35, 39, 'none', `stroke="${darker(colour, 0.9)}" stroke-width="4" opacity=".6"`),
    oval(0, 18, 25, 17, glow(`${lighter(colour, 0.6)}EE`, `${lighter(colour, 0.4)}00`)),
    oval(0, 0, 17, 20, down('#2A1712', '#4A2A1C')),
    oval(-12, -16, 12, 13, '#fff'),
    oval(13, 17, 6, 6, '#fff', 'opacity=".9"'),
  ].join('');

export const fineEye = (colour = '#7A4E35') =>
  eye(
    [
      `<clipPath id="fine-eye"><path d="${ALMOND}"/></clipPath>${path(ALMOND, down('#E9DDD8', '#FFFFFF', '#FFFFFF'))}<g clip-path="url(#fine-eye)">`,
      put(2, -4, iris(colour)),
      path('M-70-70H80V-22C40-46-30-46-70-8z', '#6B3F2A', 'opacity=".16"'),
      '</g>',
      line('M-57 8C-48-36-20-55 6-55C34-55 60-30 67-10', 8, LASH),
      line('M-44-58C-18-76 28-78 58-50', 4, '#A9653F', 'opacity=".4"'),
    ].join(''),
  );

/** The closed lid over `fineEye`. `shadow`: eyeshadow from the inner to the outer corner. */
export const fineLid = (tone: Skin = 'fair', shadow: string[] = []) => {
  // The lid ends at the lashes.
  const lid = 'M-58 8C-56-46-20-64 8-64C44-62 71-32 68-4C42 50-42 44-58 8z';
  return eye(
    [
      // Without eyeshadow the lid has no fill, so that skin and make-up below stay visible.
      ...(shadow.length
        ? [
            path(lid, down(lighter(SKINS[tone], 0.2), lighter(SKINS[tone], 0.08))),
            path(lid, across(...shadow), 'opacity=".8"'),
          ]
        : []),
      line('M-58 8C-42 44 42 50 68-4', 8, LASH),
      line('M-30 34l-8 12M-4 40l-2 14M24 36l6 13M46 22l12 10M62 4l15 5', 5, LASH),
    ].join(''),
  );
};

/** Eyeshadow between lid and brow. */
export const lidPowder = (...colours: string[]) =>
  path('M-66 0C-68-66-26-100 14-99C60-97 92-52 82-12C70-48 42-62 8-62C-22-62-48-44-60 2z', across(...colours));

/** One eyelash, thin at its tip. `x`, `y`: its root on the edge of the lid, `dx`, `dy`: its direction and length. */
const lash = ([x, y, dx, dy]: number[]) => {
  const long = Math.hypot(dx!, dy!);
  const [px, py] = [(-dy! / long) * 4.5, (dx! / long) * 4.5];
  const bend = `${Math.round(x! + dx! * 0.5 - px * 1.6)} ${Math.round(y! + dy! * 0.5 - py * 1.6)}`;
  return path(`M${x! - px} ${y! - py}Q${bend} ${x! + dx!} ${y! + dy!}Q${bend} ${x! + px} ${y! + py}z`, LASH);
};

export const falseLashes = () =>
  eye(
    [
      [-40, -34, -8, -20],
      [-20, -49, -4, -25],
      [2, -54, 4, -29],
      [24, -50, 14, -31],
      [43, -38, 24, -28],
      [58, -20, 30, -21],
    ]
      .map(lash)
      .join('') + line('M-56 4C-46-38-20-57 6-57C34-57 60-34 70-10', 11, LASH),
  );

/** A full, painted brow, or only a few hairs. */
export const fineBrow = (colour: string, isFull = true) =>
  isFull
    ? path('M-54-118C-20-142 40-152 98-116C50-130 2-126-48-102C-58-100-62-112-54-118z', soft(colour))
    : line('M-48-110l14-8M-28-116l14-8M-6-121l15-6M18-125l15-2M42-126l14 3M64-122l13 6', 6, colour, 'opacity=".45"');

/** Closed lips with a slight smile. */
export const fineLips = (colour: string, gloss = 0.6) =>
  [
    path('M-72-16C-48-20-20-34 0-21C20-34 48-20 72-16C40 12-40 12-72-16z', soft(darker(colour, 0.16))),
    path('M-72-16C-40 10 40 10 72-16C58 26 28 39 0 39S-58 26-72-16z', soft(colour)),
    line('M-74-17C-40 11 40 11 74-17', 5, darker(colour, 0.6), 'opacity=".65"'),
    line('M-26 20c14 7 30 8 44 4', 8, '#fff', `opacity="${gloss}"`),
  ].join('');

/** Hair that is tied back. */
export const tiedHair = (colour: string) =>
  path(
    'M-242 60C-272-150-166-290 0-290S272-150 242 60C234 10 222-44 200-86C154-168 76-196 0-196S-154-168-200-86C-222-44-234 10-242 60z',
    soft(colour),
  ) +
  line(
    'M-196-120C-178-180-120-240-56-262M196-120C178-180 120-240 56-262M-112-176C-94-210-66-240-28-256M112-176C94-210 66-240 28-256',
    8,
    lighter(colour, 0.4),
    'opacity=".35"',
  );

/** Loose, wavy hair. Draw `wavesBehind` behind the head and `waves` in front of it. */
export const wavesBehind = (colour: string) =>
  path(
    'M0-300C190-300 304-180 300 0C296 100 352 170 336 270C324 350 360 420 306 500H-306C-360 420-324 350-336 270C-352 170-296 100-300 0C-304-180-190-300 0-300z',
    down(colour, darker(colour, 0.3)),
  );

export const waves = (colour: string) =>
  [
    path(
      'M72-294C-70-310-270-250-290-40C-300 60-338 130-322 220C-310 290-352 340-306 420C-262 360-238 300-250 230C-254 176-296 140-296 92C-296 52-262 46-234 22C-236-30-218-76-178-110C-104-160 30-172 80-236z',
      soft(colour),
    ),
    path(
      'M72-294C190-296 286-190 290-40C300 60 338 130 322 220C310 290 352 340 306 420C264 360 238 300 250 230C254 176 296 140 296 92C296 52 262 46 234 22C236-36 222-96 178-146C146-184 104-196 80-236z',
      soft(colour),
    ),
    line('M73-290Q72-262 80-238', 5, darker(colour, 0.3), 'opacity=".7"'),
    line(
      'M30-268C-70-262-200-220-244-90M50-250C0-200-120-170-200-110M-302 150C-302 180-296 200-290 230M-276 280C-290 320-300 350-292 380M110-262C190-222 240-140 256-40M302 150C302 180 296 200 290 230M276 280C290 320 300 350 292 380',
      9,
      lighter(colour, 0.45),
      'opacity=".4"',
    ),
  ].join('');
