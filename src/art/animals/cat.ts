// The shapes of our cat in its square of 420 units. The animated figure and the cats with other coats are built from
// them.

import { darker, down, glow, lighter, line, oval, path, put } from '../paint.ts';
import { type AnimalMood, eyesFor, mouthFor } from './faces.ts';

export interface Coat {
  fur: [light: string, deep: string];
  /** Colour of the stripes. Empty for a coat without stripes. */
  stripe: string;
  /** Colours of the paws, and of the lines between the toes. */
  paws: [string, string];
  belly: [string, string, string];
  /** Colours of the feet behind the paws. By default, they are slightly darker than the paws. */
  feet?: [string, string];
  whiskers: string;
  /** Colour of a light ring around the eyes. Dark eyes need it in dark fur. */
  ring?: string;
  /** Patches on the head, clipped to its outline. */
  marks?: string;
  /** Patches on the body, clipped to its outline. */
  spots?: string;
  /** Colours of the ears, if they differ from the fur. */
  ears?: [string, string];
}

const CREAM: [string, string, string] = ['#FFF8EA', '#FFF3DF', '#FFE3BF'];
const SNOW: [string, string, string] = ['#FFFFFF', '#FFFDFA', '#F3EBE6'];

const BLOTCH = 'M60 60H214C206 96 214 120 186 136C150 150 120 130 90 140L60 150z';

export const COATS = {
  ginger: {
    fur: ['#FFC47D', '#F59A45'],
    stripe: '#E5822F',
    paws: ['#FFF6E6', '#F0C79A'],
    belly: CREAM,
    feet: ['#F7DDBE', '#E5B888'],
    whiskers: '#fff',
  },
  grey: { fur: ['#C3CCD8', '#94A1B3'], stripe: '#77859A', paws: ['#FFFFFF', '#CBD3DD'], belly: SNOW, whiskers: '#fff' },
  black: {
    fur: ['#6F6672', '#484150'],
    stripe: '',
    paws: ['#FFFFFF', '#D5CCD2'],
    belly: SNOW,
    whiskers: '#fff',
    ring: '#FFE08A',
  },
  white: {
    fur: ['#FFFFFF', '#F1E7DF'],
    stripe: '',
    paws: ['#FFFFFF', '#E3D5CA'],
    belly: SNOW,
    whiskers: '#D8C8BB',
  },
  /** Three colours are said to bring luck. */
  calico: {
    fur: ['#FFFFFF', '#F3E9E0'],
    stripe: '',
    paws: ['#FFFFFF', '#E3D5CA'],
    belly: SNOW,
    whiskers: '#D8C8BB',
    marks:
      path(BLOTCH, '#F5A352') +
      path('M226 56H350V156C320 160 300 130 262 132C230 128 236 90 226 56z', '#6A5A5C', 'opacity=".82"'),
    spots:
      path('M100 280C140 270 160 300 150 340C140 370 110 360 96 350z', '#F5A352') +
      path('M270 250C310 260 320 320 300 350C270 340 262 300 270 250z', '#6A5A5C', 'opacity=".82"'),
    ears: ['#FFB970', '#F0964A'],
  },
  siamese: {
    fur: ['#FFF4E2', '#F0DABF'],
    stripe: '',
    paws: ['#7B5B4E', '#5C4137'],
    belly: ['#FFFAF0', '#FFF4E4', '#F5E2CB'],
    whiskers: '#fff',
    marks: oval(210, 206, 96, 72, glow('#7B5B4EEE', '#7B5B4EBB', '#7B5B4E00')),
    ears: ['#8A6859', '#644739'],
  },
} satisfies Record<string, Coat>;

export type CatCoat = keyof typeof COATS;

export const CAT_COATS = Object.keys(COATS) as CatCoat[];

const HEAD = 'M210 62c78 0 126 44 126 104 0 62-54 98-126 98S84 228 84 166C84 106 132 62 210 62z';
const BODY = 'M210 232c58 0 92 50 92 100 0 40-34 58-92 58s-92-18-92-58c0-50 34-100 92-100z';

export const NOSE = path('M197 198c0-8 26-8 26 0 0 6-8 13-13 13s-13-7-13-13z', down('#FF8F80', '#FF6F60'));

const ear = (outer: string, inner: string, coat: Coat) =>
  path(outer, down(...(coat.ears ?? coat.fur))) + path(inner, down('#FFB0A0', '#FF8B7A'));

// The ears turn in the game. Their round lower ends stay inside the head at any angle.
export const earLeft = (coat: Coat = COATS.ginger) =>
  ear(
    'M92 140C78 94 82 50 96 40c12-8 54 24 72 46 12 28-8 64-38 68-22 2-34-2-38-14z',
    'M105 116c-6-27-4-48 2-52 7-3 28 14 38 27z',
    coat,
  );
export const earRight = (coat: Coat = COATS.ginger) =>
  ear(
    'M328 140c14-46 10-90-4-100-12-8-54 24-72 46-12 28 8 64 38 68 22 2 34-2 38-14z',
    'M315 116c6-27 4-48-2-52-7-3-28 14-38 27z',
    coat,
  );

/** An arm that hangs from the shoulder and shows the back of the paw. */
export const arm = (x: number, { fur, paws }: Coat = COATS.ginger) =>
  `${path(`M${x - 20} 322c0-22 40-22 40 0l4 44c1 18-49 18-48 0z`, down(...fur))}${oval(x, 376, 25, 16, paws[0])}${line(`M${x - 8} 373v8M${x + 8} 373v8`, 3.5, paws[1])}`;

/** Like `arm`, but shows the inside of the paw, for arms that the game turns upwards. */
export const raisedArm = (x: number, { fur, paws }: Coat = COATS.ginger) =>
  `${path(`M${x - 20} 322c0-22 40-22 40 0l5 40c10 38-60 38-50 0z`, down(...fur))}${oval(x, 372, 27, 22, paws[0])}${path(`M${x} 358c9 0 15 7 13 13-2 5-8 4-13 4s-11 1-13-4c-2-6 4-13 13-13z`, '#FF9C8A')}${[-16, -6, 6, 16].map((way) => oval(x + way, 387 - Math.abs(way) * 0.45, 4.6, 5.6, '#FF9C8A')).join('')}`;

export const body = (
  { fur, stripe, belly, paws, feet = [darker(paws[0], 0.08), paws[1]], spots = '' }: Coat = COATS.ginger,
) => `
    <clipPath id="trunk"><path d="${BODY}"/></clipPath>${path(BODY, down(...fur))}
    <g clip-path="url(#trunk)">
      ${spots}${path('M210 262c32 0 52 32 52 66 0 30-20 46-52 46s-52-16-52-46c0-34 20-66 52-66z', glow(...belly))}
      ${stripe ? path('M112 300l22 6c5 2 5 8 0 9l-24 2zM110 330l20 2c6 1 6 8 0 9l-18 2zM308 300l-22 6c-5 2-5 8 0 9l24 2zM310 330l-20 2c-6 1-6 8 0 9l18 2z', stripe, 'opacity=".85"') : ''}
      ${oval(210, 248, 104, 34, glow('#9C4F1C77', '#9C4F1C44', '#9C4F1C00'))}
    </g>
    ${[148, 272].map((x) => `${oval(x, 381, 25, 13, feet[0])}${line(`M${x - 7} 378v6M${x + 7} 378v6`, 3, feet[1])}`).join('')}`;

export const head = ({ fur, stripe, belly, whiskers, marks = '' }: Coat = COATS.ginger) => `
    <clipPath id="skull"><path d="${HEAD}"/></clipPath>${path(HEAD, down(...fur))}
    <g clip-path="url(#skull)">
      ${marks}${oval(160, 104, 92, 52, glow('#FFFFFF55', '#FFFFFF00'))}
      ${stripe ? path('M201 56h18l-4 46c-1 7-9 7-10 0zM166 60l17-3 3 34c0 7-8 8-11 2zM254 60l-17-3-3 34c0 7 8 8 11 2z', stripe) : ''}
      ${stripe ? path('M76 168l36 4c6 1 6 8 0 9l-32 4zM344 168l-36 4c-6 1-6 8 0 9l32 4z', stripe) : ''}
      ${oval(210, 232, 70, 46, glow(...belly))}
    </g>
    ${oval(128, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00'))}${oval(292, 206, 25, 16, glow('#FF8B7ABF', '#FF8B7A00'))}
    ${line('M122 224l-44 8M126 238l-38 18M298 224l44 8M294 238l38 18', 4, whiskers, 'opacity=".9"')}`;

/** The eyes for this coat. Open eyes get its `ring`, and the brows of sad eyes match the fur. */
export function catEyes({ ring, stripe, fur }: Coat, mood: AnimalMood = 'calm'): string {
  const eyes = eyesFor(mood).replaceAll('#B5662B', darker(stripe || fur[1], 0.4));
  if (!ring) return eyes;
  const open = mood === 'happy' || mood === 'asleep' ? [] : mood === 'cheeky' ? [156] : [156, 264];
  const rings = open.map((x) => oval(x, 168, 25, 30, down(lighter(ring, 0.4), ring)));
  return rings.join('') + eyes.replaceAll('#4A2A18', ring);
}

const tailOf = ({ fur, paws }: Coat) =>
  line('M282 360C330 372 366 340 352 284', 33, fur[1]) + line('M354 296C354 286 352 270 356 258', 31, paws[0]);

export interface CatLook {
  coat?: CatCoat;
  mood?: AnimalMood;
  /** Parts that the level draws as separate pictures. */
  without?: ('eyes' | 'mouth' | 'body')[];
}

/** Only the head, in the square of 420 units. */
export function catHead({ coat: name = 'ginger', mood = 'calm', without = [] }: CatLook = {}): string {
  const coat: Coat = COATS[name];
  return [
    earLeft(coat),
    earRight(coat),
    head(coat),
    without.includes('eyes') ? '' : catEyes(coat, mood),
    without.includes('mouth') ? '' : mouthFor(mood) + NOSE,
  ].join('');
}

/** A sitting cat in a square of 420 units. To place it: `at(0, -200, sitting(cat({ coat: 'grey' }), 260))`. */
export function cat(look: CatLook = {}): string {
  const coat: Coat = COATS[look.coat ?? 'ginger'];
  return [
    oval(212, 392, 112, 13, '#6B3F2A', 'opacity=".18"'),
    tailOf(coat),
    body(coat),
    catHead(look),
    arm(170, coat),
    arm(250, coat),
  ].join('');
}

/** Enlarges a part of the cat to the size of `catCloseUp`. */
const near = (part: string) => put(0, 0, put(-210, -168, part), 0, 2.05);

const CHEST = 'M-150 110C-250 200-300 340-310 700H310C300 340 250 200 150 110z';
const FLANKS =
  'M-268 330l80 18c12 4 12 18 0 20l-90 4zM268 330l-80 18c-12 4-12 18 0 20l90 4zM-290 450l84 10c14 3 14 19 0 21l-90 4zM290 450l-84 10c-14 3-14 19 0 21l90 4z';

/**
 * The cat so close that the player can brush, wash and tickle it. The head is 520 wide, with the point between the eyes
 * at the origin. The chest continues below the edge of the screen.
 */
export function catCloseUp(look: CatLook = {}): string {
  const { fur, belly, stripe }: Coat = COATS[look.coat ?? 'ginger'];
  const chest = [
    `<clipPath id="chest"><path d="${CHEST}"/></clipPath>${path(CHEST, down(...fur))}<g clip-path="url(#chest)">`,
    path('M0 170C90 170 150 300 156 700H-156C-150 300-90 170 0 170z', down(belly[1], belly[2])),
    stripe ? path(FLANKS, stripe, 'opacity=".85"') : '',
    oval(0, 190, 230, 76, glow('#9C4F1C77', '#9C4F1C44', '#9C4F1C00')),
    '</g>',
  ];
  return (look.without?.includes('body') ? '' : chest.join('')) + near(catHead(look));
}
