// Combines head, hair and clothes into a person in close-up.

import { COLOURS, darker } from '../paint.ts';
import { shoulders, type Wear } from './clothes.ts';
import { type Age, freckles, glasses, head, type Skin } from './face.ts';
import { type Brows, brows, type EyeLook, type Eyes, eyes, type Mouth, mouth, tears } from './features.ts';
import { beard, HAIR, type HairColour, type HairCut, hair, hairBehind, moustache, stubble } from './hair.ts';

/**
 * Each row lists eyes, brows and mouth in that order, because `person` unpacks it by position. `as
 * const` keeps the exact strings, and `satisfies` checks them against the three types without
 * widening the keys, so a new row also extends `Mood`.
 */
const MOODS = {
  calm: ['open', 'calm', 'smile'],
  happy: ['open', 'up', 'laugh'],
  delighted: ['happy', 'up', 'laugh'],
  proud: ['happy', 'calm', 'grin'],
  cheeky: ['wink', 'cheeky', 'tongue'],
  curious: ['wide', 'up', 'o'],
  worried: ['open', 'sad', 'wobbly'],
  sad: ['sad', 'sad', 'sad'],
  crying: ['shut', 'sad', 'crying'],
  angry: ['open', 'angry', 'sad'],
  bored: ['sleepy', 'calm', 'flat'],
  asleep: ['shut', 'calm', 'smile'],
  /** For the dentist, or for being fed. */
  ah: ['open', 'up', 'ah'],
  dizzy: ['dizzy', 'sad', 'wobbly'],
} as const satisfies Record<string, [Eyes, Brows, Mouth]>;

export type Mood = keyof typeof MOODS;

export interface Person {
  age?: Age;
  skin?: Skin;
  cut?: HairCut;
  /**
   * A key of `HAIR` or a colour value. If absent, granny and grandpa get grey and other ages
   * brown.
   */
  hair?: HairColour | string;
  wear?: Wear;
  colour?: string;
  mood?: Mood;
  /**
   * Spread after the `lashes` default, so a `lashes` value given here wins over the one derived
   * from age.
   */
  eyes?: EyeLook;
  beard?: 'full' | 'moustache' | 'stubble';
  freckles?: boolean;
  /** Colour of the frame. */
  glasses?: string;
  /** Drawn on top of everything else. */
  more?: string;
  /** Parts that the level draws as separate pictures. */
  without?: ('eyes' | 'brows' | 'mouth' | 'hair' | 'beard' | 'neck' | 'clothes')[];
}

/**
 * The keys match the values of `Person.beard`, and each function is called with the hair tone
 * alone.
 */
const BEARDS = { full: beard, moustache, stubble };

/** A person from the hair down to below the edge of the screen. */
export function person(look: Person = {}): string {
  const { age = 'man', skin = 'fair', cut = 'parted', mood = 'calm', without = [] } = look;
  const tone = look.hair ?? (age === 'granny' || age === 'grandpa' ? 'grey' : 'brown');
  const [eye, brow, lip] = MOODS[mood];
  // Takes a function so that a part left out is never drawn at all. `'hair'` guards two layers:
  // one behind the head and one over the eyes.
  const unless = (part: (typeof without)[number], draw: () => string) => (without.includes(part) ? '' : draw());
  const lashes = age === 'woman';
  const isScarf = cut === 'scarf' || cut === 'turban';
  // A scarf or turban gives brown brows whatever the tone. Otherwise `'grey'` is looked up in
  // `HAIR`, while a value such as `'#AA3355'` is no key there and is darkened directly.
  const browColour = darker(isScarf ? HAIR.brown : tone in HAIR ? HAIR[tone as HairColour] : tone, 0.3);
  return [
    unless('hair', () => hairBehind(cut, tone)),
    unless('clothes', () => shoulders(look.wear, look.colour ?? COLOURS.sky, age)),
    head(age, skin, !without.includes('neck')),
    look.freckles ? freckles(skin) : '',
    unless('mouth', () => mouth(lip)),
    look.beard ? unless('beard', () => BEARDS[look.beard!](tone)) : '',
    unless('eyes', () => eyes(eye, { lashes, ...look.eyes })),
    mood === 'crying' ? tears() : '',
    unless('hair', () => hair(cut, tone)),
    unless('brows', () => brows(brow, browColour, age === 'man' || age === 'grandpa' ? 18 : 11)),
    look.glasses ? glasses(look.glasses) : '',
    look.more ?? '',
  ].join('');
}
