// People of all ages and moods, close-ups, make-up and customers.

import type { Art } from '../define.ts';
import { COLOURS, put } from '../paint.ts';
import type { Person } from '../people.ts';
import * as people from '../people.ts';
import { framed } from './framed.ts';

/** A small picture from the hair to the chest. */
const portrait = (look: Person): Art => framed(250, 240, 108, people.person(look), 0.33);

/** A close-up at half the size that it has in a level. */
const half = (body: string, more = ''): Art => framed(340, 310, 155, body + more);

/**
 * The keys are labels, and nothing checks them against the look beside them. Fields that are left
 * out show the defaults of a person: the first entry sets nothing but the cape, and the men have
 * no age. With a scarf or a turban, hair holds a colour from COLOURS instead of a name such as
 * 'black'.
 */
const PERSONS: Record<string, Person> = {
  'man, parted, cape': { wear: 'cape' },
  'man, full beard, happy': { beard: 'full', mood: 'happy', wear: 'tee', colour: COLOURS.leaf },
  'man, curls, stubble, curious': {
    cut: 'curls',
    hair: 'black',
    skin: 'brown',
    beard: 'stubble',
    mood: 'curious',
    wear: 'shirt',
    colour: COLOURS.mint,
  },
  'man, crew, suit, angry': { cut: 'crew', skin: 'tan', mood: 'angry', wear: 'suit', colour: COLOURS.blue },
  'woman, bob, blouse, happy': {
    age: 'woman',
    cut: 'bob',
    hair: 'black',
    mood: 'happy',
    wear: 'blouse',
    colour: COLOURS.rose,
  },
  'woman, long, robe, worried': { age: 'woman', cut: 'long', hair: 'red', mood: 'worried', wear: 'robe' },
  'woman, afro, jumper, delighted': {
    age: 'woman',
    cut: 'afro',
    hair: 'black',
    skin: 'deep',
    mood: 'delighted',
    wear: 'jumper',
    colour: COLOURS.honey,
  },
  'woman, bun, apron, crying': {
    age: 'woman',
    cut: 'bun',
    hair: 'blond',
    mood: 'crying',
    wear: 'apron',
    colour: COLOURS.coral,
  },
  'woman, ponytail, sad': { age: 'woman', cut: 'ponytail', hair: 'pink', mood: 'sad', colour: COLOURS.lilac },
  'woman, scarf': { age: 'woman', cut: 'scarf', hair: COLOURS.leaf, skin: 'tan', colour: COLOURS.cream },
  'woman, turban, asleep': {
    age: 'woman',
    cut: 'turban',
    hair: COLOURS.rose,
    skin: 'honey',
    mood: 'asleep',
    wear: 'robe',
    colour: COLOURS.white,
  },
  'child, tails, dungarees, cheeky': {
    age: 'child',
    cut: 'tails',
    hair: 'red',
    freckles: true,
    mood: 'cheeky',
    wear: 'dungarees',
    colour: COLOURS.blue,
  },
  'child, tousled, hoodie, ah': {
    age: 'child',
    cut: 'tousled',
    hair: 'blond',
    mood: 'ah',
    wear: 'hoodie',
    colour: COLOURS.mint,
  },
  'child, bob, bored': {
    age: 'child',
    cut: 'bob',
    hair: 'black',
    skin: 'pale',
    mood: 'bored',
    wear: 'jumper',
    colour: COLOURS.coral,
  },
  'granny, glasses, proud': {
    age: 'granny',
    cut: 'granny',
    glasses: '#D9713F',
    mood: 'proud',
    wear: 'blouse',
    colour: COLOURS.lilac,
  },
  'grandpa, bald, moustache, dizzy': {
    age: 'grandpa',
    cut: 'bald',
    skin: 'honey',
    beard: 'moustache',
    mood: 'dizzy',
    wear: 'suit',
    colour: '#8A6B5C',
  },
};

/**
 * The second argument of half is drawn over the first, so the sole lies on the fur. A frame of 340
 * x 310 at half size shows 680 x 620 of a drawing. The back goes through framed directly with
 * 0.34, which makes room for about 1000 x 912.
 */
const CLOSE_UPS: Record<string, Art> = {
  earCloseUp: half(people.earCloseUp()),
  teeth: half(people.teeth([3], { 10: '#F2DC9A' })),
  hand: half(people.hand('fair', COLOURS.sky)),
  palm: half(people.palm('tan')),
  holding: half(people.holding()),
  foot: half(people.foot('fair', COLOURS.blue)),
  sole: half(people.sole()),
  'furAround + bigSole': half(people.furAround('#CFE9F7'), people.bigSole('#E8B7B4', '#FF9FA0')),
  bigFootAbove: half(people.bigFootAbove('#F2B48C')),
  back: framed(340, 310, 165, people.back(), 0.34),
};

/** Draws both eyes. The left one is the mirror image. */
const pair = (body: string) =>
  [-1, 1].map((side) => `<g transform="translate(${side * 106} 0) scale(${side} 1)">${body}</g>`).join('');

/**
 * The order of the layers matters. Waves that fall behind the head come before the face, the front
 * hair after it. In the last sample, overFace covers the face, so nose, eyes and lips are drawn on
 * top of it, and the powder lies under the eye and the lashes. Eye parts are drawn once around
 * their own centre; pair puts them at 106 to both sides, so a point at 10 lands at 116 and,
 * mirrored, at -116.
 */
const BEAUTIES: Record<string, Art> = {
  'bareFace, fineEye, tiedHair': half(
    people.bareFace('fair', 'robe', COLOURS.sky),
    people.tiedHair('#8A4038') +
      pair(people.fineEye() + people.fineBrow('#6B3A30', false)) +
      put(0, 176, people.fineLips('#E5A99B', 0.2)),
  ),
  'fineLid, wavesBehind, waves': half(
    people.wavesBehind('#8A4038') + people.bareFace('fair', 'robe', COLOURS.sky),
    people.waves('#8A4038') +
      pair(people.fineLid('fair', ['#FFD58A', '#F59AB4', '#9B5FA8']) + people.fineBrow('#6B3A30')) +
      put(0, 176, people.fineLips('#E0405A')),
  ),
  'falseLashes, lidPowder': half(
    people.bareFace('fair', 'robe', COLOURS.sky),
    people.overFace('#FFE4CC', 'opacity=".8"') +
      people.fineNose() +
      pair(people.lidPowder('#F59AB4', '#9B5FA8') + people.fineEye('#5B8FB9') + people.falseLashes()) +
      put(0, 176, people.fineLips('#E0405A')),
  ),
};

/**
 * The groups are merged in this order, and an equal key in a later group would replace the earlier
 * entry; the prefixes for make-up and customers prevent that. Make-up parts and customers are used
 * as they come, without a frame. The remainder by 3 makes customers 0, 3, 6 and so on happy and
 * the others calm, so both moods appear.
 */
export const peopleSamples: Record<string, Art> = {
  ...Object.fromEntries(Object.entries(PERSONS).map(([name, look]) => [name, portrait(look)])),
  ...CLOSE_UPS,
  ...BEAUTIES,
  ...Object.fromEntries(Object.entries(people.makeUp()).map(([name, part]) => [`makeUp: ${name}`, part])),
  ...Object.fromEntries(
    people.CUSTOMER_NAMES.map((name, i) => [`customer: ${name}`, people.customer(name, i % 3 ? 'calm' : 'happy')]),
  ),
};
