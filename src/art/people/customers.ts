// Eight customers for shops. They are small full-length figures with the same heads as the people in close-up.

import { type Art, svg } from '../define.ts';
import { COLOURS, darker, down, fivePoints, gleam, line, oval, path, put, rect, round, soft } from '../paint.ts';
import { SKINS } from './face.ts';
import { HAIR } from './hair.ts';
import { type Mood, type Person, person } from './person.ts';
import { CUSTOMER_FACE } from './places.ts';

/**
 * The fields inherited from `Person` describe the head, and `colour` also paints the trunk. The
 * fields added here are in the units of the small figure, with the feet at y 0 and up being
 * negative.
 */
interface Customer extends Person {
  /** The lower half: clothes and shoes. */
  below: { kind: 'trousers' | 'skirt' | 'shorts'; colour: string; shoes: string };
  /** Drawn over the trunk. The neck is at 0, -126. */
  dress?: string;
  /** A thing in the hand on the right of the picture, drawn around the hand. Only visible while the arm hangs down. */
  carries?: string;
}

/**
 * The crown of a hat, in the units of the head. `top` moves the highest point and leaves the brim
 * ends at x -200 and 200. The lower edge arches up to about y -112 in the middle, which keeps the
 * eyes free.
 */
const dome = (colour: string, top = -244) =>
  path(`M-200-84C-208-190-116 ${top} 0 ${top}S208-190 200-84C120-122-120-122-200-84z`, soft(colour));

/**
 * Two scales meet in each entry. `dress` and `carries` use the units of the small figure, whose
 * trunk is about 80 wide, while `more` uses those of the large head and is shrunk with it in
 * `headOf`. A hat placed in figure units would therefore come out far too small. `satisfies`
 * checks every entry but keeps the exact keys, from which `CustomerName` is made.
 */
const CUSTOMERS = {
  granny: {
    age: 'granny',
    cut: 'granny',
    glasses: '#D9713F',
    colour: COLOURS.lilac,
    below: { kind: 'skirt', colour: COLOURS.lilac, shoes: COLOURS.cocoa },
    dress:
      [-24, -12, 0, 12, 24].map((x) => oval(x, -122 + (24 - Math.abs(x)) * 0.4, 8, 7, '#fff')).join('') +
      [-92, -76].map((y) => oval(0, y, 4, 4, COLOURS.honey)).join(''),
    carries: `${line('M-10 10C-10-12 10-12 10 10', 5, darker(COLOURS.coral, 0.3))}${path('M-22 10H22L26 44C26 50 22 52 16 52H-16C-22 52-26 50-26 44z', soft(COLOURS.coral))}${oval(0, 24, 5, 5, COLOURS.honey)}`,
  },
  gentleman: {
    age: 'grandpa',
    cut: 'bald',
    skin: 'honey',
    beard: 'moustache',
    colour: '#7D6A86',
    below: { kind: 'trousers', colour: '#6D5C76', shoes: '#4B3A3C' },
    dress: `${path('M-14-128L0-84 14-128z', '#fff')}${path('M-12-120L0-112 12-120V-106L0-112-12-106z', COLOURS.coral)}`,
    carries: line('M-2 62V-4C-2-18 16-18 16-6', 7, COLOURS.cocoa),
    more: `${dome('#5C4A58', -290)}${path('M-196-130C-120-160 120-160 196-130V-100C120-130-120-130-196-100z', soft(COLOURS.coral))}${path('M-262-92C-180-136 180-136 262-92C262-66 180-100 0-100S-262-66-262-92z', soft('#5C4A58'))}${line('M-120-226C-90-260-50-272-10-274', 13, '#fff', 'opacity=".3"')}`,
  },
  builder: {
    age: 'woman',
    cut: 'ponytail',
    hair: 'black',
    skin: 'tan',
    colour: '#FF9A4D',
    below: { kind: 'trousers', colour: COLOURS.blue, shoes: '#8A5A3A' },
    dress: `${line('M-24-124V-48M24-124V-48', 9, '#FFF3A8')}${line('M-38-78H38', 9, '#FFF3A8')}`,
    carries: line('M0 40V-14', 9, COLOURS.cocoa) + rect(-22, -28, 42, 18, 6, down('#B9C4D0', '#7D8A9A')),
    more: `${dome('#FFD04A', -262)}${path('M-26-258H26V-112H-26z', soft('#FFE07F'))}${rect(-232, -110, 464, 34, 17, soft('#FFC02E'))}${gleam(-150, -104, 200, 9, 0.6)}`,
  },
  rocker: {
    age: 'man',
    cut: 'tousled',
    hair: 'pink',
    skin: 'pale',
    colour: '#5A4D55',
    below: { kind: 'trousers', colour: '#6F86B5', shoes: COLOURS.coral },
    dress: put(0, -86, fivePoints('#FFD04A'), 0, 0.8) + line('M-14-124L-8-108M14-124L8-108', 4, '#D5DEE6'),
    more: `${line('M-206 0C-230-290 230-290 206 0', 24, '#4B3A3C')}${[-1, 1].map((side) => rect(side * 212 - 30, -24, 60, 100, 28, soft(COLOURS.mint))).join('')}`,
  },
  boy: {
    age: 'child',
    cut: 'crew',
    hair: 'black',
    skin: 'brown',
    colour: COLOURS.mint,
    below: { kind: 'shorts', colour: COLOURS.blue, shoes: '#FFFFFF' },
    dress: line('M-37-84C-12-78 12-78 37-84', 12, '#fff'),
    carries: `${oval(4, 22, 25, 25, round('#FFFFFF'))}${path('M4 12L14 19 10 31H-2L-6 19z', '#5A4D55')}${line('M4 12V-2M14 19L27 14M10 31L18 43M-2 31L-10 43M-6 19L-19 14', 4, '#5A4D55')}`,
    more: `${dome(COLOURS.coral, -250)}${path('M-200-84C-120-122 120-122 200-84C290-96 316-62 296-46C240-66 120-92 0-92S-170-74-200-64z', soft(darker(COLOURS.coral, 0.14)))}${oval(0, -250, 17, 12, COLOURS.white)}`,
  },
  girl: {
    age: 'child',
    cut: 'scarf',
    hair: '#FFCB3D',
    freckles: true,
    colour: '#FFCB3D',
    below: { kind: 'skirt', colour: '#FFCB3D', shoes: COLOURS.coral },
    dress:
      line('M0-118V-24', 4, '#D98A1E', 'opacity=".5"') +
      [-96, -74, -52].map((y) => rect(-9, y, 18, 7, 3.5, '#A9592C')).join(''),
    more: path('M-150-52C-130-130-60-152 0-152S130-130 150-52C116-74 96-96 70-110C50-80-40-66-150-52z', soft(HAIR.red)),
  },
  woodcutter: {
    age: 'man',
    cut: 'parted',
    hair: 'red',
    beard: 'full',
    colour: '#E5594B',
    below: { kind: 'trousers', colour: '#6A5A5C', shoes: '#8A5A3A' },
    dress: line('M-20-122V-44M0-104V-44M20-122V-44M-38-62H38M-38-82H38', 6, '#5A3A40', 'opacity=".45"'),
  },
  star: {
    age: 'woman',
    cut: 'afro',
    hair: 'black',
    skin: 'deep',
    colour: '#F26D8B',
    below: { kind: 'skirt', colour: '#F26D8B', shoes: COLOURS.honey },
    dress:
      [-22, -11, 0, 11, 22].map((x) => oval(x, -122 + (24 - Math.abs(x)) * 0.5, 5.5, 5.5, '#FFF8EC')).join('') +
      [-20, 14, -4, 24].map((x, i) => put(x, -90 + i * 17, fivePoints('#FFE36B'), 0, 0.2)).join(''),
    more: `${path('M-330-110C-300-190 300-190 330-110C340-60 200-92 0-92S-340-60-330-110z', soft('#FFF1DA'))}${path('M-170-130C-180-270-90-306 0-306S180-270 170-130C90-152-90-152-170-130z', soft('#FFF8EC'))}${path('M-172-148C-90-174 90-174 172-148L170-112C90-138-90-138-170-112z', soft(COLOURS.coral))}${put(140, -140, path('M0-34C20-40 30-16 12-4C34 0 30 28 8 22C8 42-20 38-16 18C-38 22-40-4-18-8C-30-28-6-44 0-34z', soft('#F26D8B')), 0, 1.3)}`,
  },
} satisfies Record<string, Customer>;

export type CustomerName = keyof typeof CUSTOMERS;

/**
 * `Object.keys` is typed as plain strings, so the cast restores the names. Their order is that of
 * the entries above.
 */
export const CUSTOMER_NAMES = Object.keys(CUSTOMERS) as CustomerName[];

/**
 * Shared by `armOf` and `standing`, so that the pose of the arms and the layer they are drawn in
 * change together.
 */
const GLAD: Mood[] = ['happy', 'delighted'];

/** An arm: raised if the customer is glad, on the hip if angry. */
function armOf(side: -1 | 1, mood: Mood, sleeve: string, skin: string, carries = ''): string {
  // The control points and the end of the arm's curve, written for the right side. All arms start
  // at the shoulder, at 32, -110. A glad hand ends above it at y -156, an angry one at the waist
  // at x 42, and any other hangs at x 60.
  const [bend, hand] = GLAD.includes(mood)
    ? ['64-118 78-150', [80, -156]]
    : mood === 'angry'
      ? ['84-96 46-68', [42, -64]]
      : ['52-96 58-70', [60, -62]];
  const [x, y] = hand as [number, number];
  // A raised hand is at y -156 and fails the test of height. An angry hand is at y -64 and would
  // pass it, so that mood needs its own test.
  const holds = carries && y > -100 && mood !== 'angry';
  // The carried thing stays outside the mirrored group, so it is moved to the hand by `side * x`
  // but not flipped. It comes before the arm, which lets the hand cover its handle.
  return `${holds ? put(side * x, y, carries) : ''}<g transform="scale(${side} 1)">${line(`M32-110C${bend} ${x} ${y}`, 21, soft(sleeve))}${oval(x, y, 12, 12, soft(skin))}</g>`;
}

/**
 * Everything stands on y 0. `skin` is the fill of bare legs, for shorts and skirts.
 */
function legs({ kind, colour, shoes }: Customer['below'], skin: string): string {
  const leg = (x: number, fill: string) => rect(x - 13, -56, 26, 52, 11, soft(fill));
  // `side` pushes the toe end 3 units outwards, so the two shoes point away from each other.
  const shoe = (x: number, side: number) =>
    path(
      `M${x - 17}-4C${x - 17}-20 ${x + 17}-20 ${x + 17 + side * 3}-4C${x + 17}2 ${x - 17} 2 ${x - 17 + side * 3}-4z`,
      soft(shoes),
    );
  // The shoes come last and cover the lower ends of the legs.
  const both = (fill: string) => leg(-19, fill) + leg(19, fill) + shoe(-20, -1) + shoe(20, 1);
  if (kind === 'trousers') return both(colour);
  // Two short boxes over bare legs. They start at y -60, under the trunk, and end at y -26, which
  // leaves the knees and shins visible.
  if (kind === 'shorts')
    return both(skin) + rect(-36, -60, 34, 34, 9, soft(colour)) + rect(2, -60, 34, 34, 9, soft(colour));
  // The skirt itself is part of the trunk in `standing` and takes the colour of the trunk, so bare
  // legs are enough here.
  return both(skin);
}

/**
 * Shrinks the close-up of the same person. `mood` follows the spread so that it wins over a mood
 * in the entry. At 0.33 a man's chin, 216 below the eyes, lands at about y -119, which overlaps
 * the top of the trunk at y -130. Neck and clothes are left out because the trunk takes their
 * place.
 */
const headOf = (look: Customer, mood: Mood) =>
  put(0, -190, person({ ...look, mood, without: ['clothes', 'neck'] }), 0, look.age === 'child' ? 0.31 : 0.33);

/** A customer of about 170 x 290, positioned by the middle of the feet. */
function standing(name: CustomerName, mood: Mood = 'calm'): string {
  // The wider type makes optional fields such as `carries` readable, though some entries don't
  // have them.
  const look: Customer = CUSTOMERS[name];
  const { below, dress = '', carries } = look;
  const skin = SKINS[look.skin ?? 'fair'];
  const top = look.colour ?? COLOURS.sky;
  // The skirt flares and reaches down to y -20. The other trunk stops at y -40, which still covers
  // the tops of the legs at y -56 and of the shorts at y -60.
  const trunk =
    below.kind === 'skirt'
      ? 'M-28-130C-40-128-44-110-40-88L-54-34C-56-24-50-20-42-20H42C50-20 56-24 54-34L40-88C44-110 40-128 28-130z'
      : 'M-28-130C-42-128-44-110-41-86L-40-52C-39-42-32-40-26-40H26C32-40 39-42 40-52L41-86C44-110 42-128 28-130z';
  const isGlad = GLAD.includes(mood);
  // The sleeves are slightly darker than the trunk so that they stand out from it. The thing to
  // carry goes to the right arm alone.
  const arms = armOf(-1, mood, darker(top, 0.06), skin) + armOf(1, mood, darker(top, 0.06), skin, carries);
  // The order is the depth of the picture. Raised arms go over the trunk, and lowered ones behind
  // it, so `arms` has two places and one of them is left empty. The head comes last and hides the
  // neck end of the trunk.
  return [
    oval(0, 0, 58, 9, '#6B3F2A', 'opacity=".18"'),
    legs(below, skin),
    isGlad ? '' : arms,
    path(trunk, soft(top)),
    dress,
    oval(0, -126, 34, 11, '#6B3F2A', 'opacity=".2"'),
    isGlad ? arms : '',
    headOf(look, mood),
  ].join('');
}

/** A customer as a picture of 220 x 320. The feet are at the middle of its lower edge. */
export const customer = (name: CustomerName, mood: Mood = 'calm', density?: number): Art =>
  svg(220, 320, put(110, 320, standing(name, mood)), density ? { density } : {});

/**
 * The keys become the endings of the picture names, and `as const` keeps them exact for the return
 * type of `shoppers`.
 */
const FACES = { glad: 'happy', ang: 'angry', blink: 'asleep' } as const satisfies Record<string, Mood>;

/**
 * Draws the customers of a shop: `...shoppers('granny', 'boy')`. This call draws "granny" and three faces to lay over
 * it: "granny/glad", "granny/ang" and "granny/blink". The same four pictures are drawn for "boy". In the scene,
 * `customers` combines them.
 */
export function shoppers<Name extends CustomerName>(...names: Name[]) {
  // `x` and `y` give the middle of the face, with `y` counted upwards from the feet.
  const { width, height, x, y } = CUSTOMER_FACE;
  const density = 1.5;
  // Each name gives four pairs of name and picture. The offset brings the point x, -y of the
  // figure to the middle of the small picture, so a face laid there matches the head below it. The
  // faces contain the head alone, so the arms keep the calm pose of the full figure.
  const drawn = names.flatMap((name) => [
    [name, customer(name, 'calm', density)],
    ...Object.entries(FACES).map(([face, mood]) => [
      `${name}/${face}`,
      svg(width, height, put(width / 2 - x, height / 2 + y, headOf(CUSTOMERS[name], mood)), { density }),
    ]),
  ]);
  // `Object.fromEntries` loses the names, and the cast brings them back, so a misspelt picture
  // name is a type error.
  return Object.fromEntries(drawn) as Record<Name | `${Name}/${keyof typeof FACES}`, Art>;
}
