// The cat as a jointed figure, seen from the front.

import { Component, Figure, type Motion, Node, type NodeProps, type Part, pictures, Sprite } from '../../engine';
import type art from './art';
import sheet from './art?sheet';
import { JOINTS, SIZE } from './joints';
import { cheer, glad, idle, lose, meow, sleep, wave, win } from './motions';

export const pic = pictures<typeof art>(sheet);

export const catSheet = sheet;
export const tailPicture = () => pic('sweep');

export type Picture = keyof typeof art;
type Joint = keyof typeof JOINTS;
type Name = Exclude<Joint, 'feet' | 'top' | 'face'>;

/**
 * The parts of the cat.
 * - `on`: the parent of the part
 * - `z`: the depth of the part among the parent's parts
 * - `picture`: the first picture of the part, if its name differs from the part's name
 */
const PARTS: [name: Name, on?: Name, z?: number, picture?: Picture][] = [
  ['shadow'],
  ['body'],
  ['tail', 'body', -1],
  ['tail2', 'tail', -1],
  ['tail3', 'tail2', -1],
  ['tail4', 'tail3', -1],
  ['head', 'body'],
  ['earLeft', 'head', -1],
  ['earRight', 'head', -1],
  ['eyes', 'head', 0, 'eyes/open'],
  ['mouth', 'head', 0, 'mouth/smile'],
  ['tears', 'head'],
  ['armLeft', 'body', 1],
  ['armRight', 'body', 1],
];

interface CatData {
  /** The joint that marks the cat's own position. */
  origin: 'feet' | 'top';
  without: Name[];
  motions: Record<string, Motion>;
}

/** The cats of the different screens. Their motions "newAnimation" differ. */
const CATS = {
  home: { origin: 'feet', without: ['tears'], motions: { idle, wave, sleep, glad, cheer } },
  win: { origin: 'feet', without: ['tears'], motions: { idle, newAnimation: cheer, jump: win } },
  lose: { origin: 'feet', without: [], motions: { newAnimation: lose } },
  meow: { origin: 'top', without: ['tears', 'shadow'], motions: { newAnimation: meow } },
} satisfies Record<string, CatData>;

export type Cat = keyof typeof CATS;

const partsOf = (names: Name[], origin: Joint) =>
  PARTS.filter(([name]) => names.includes(name)).map(([name, on, z, picture = name as Picture]): Part => {
    const carrier = on && names.includes(on) ? on : undefined;
    const [x, y] = JOINTS[name];
    const [baseX, baseY] = JOINTS[carrier ?? origin];
    return { name, picture: pic(picture), on: carrier, x: x - baseX, y: baseY - y, pivot: [x / SIZE, 1 - y / SIZE], z };
  });

/** `more` contains additional motions, which only some bundles need. */
export function catFigure(name: string, cat: Cat, props: NodeProps = {}, more: Record<string, Motion> = {}): Figure {
  const { origin, without, motions }: CatData = CATS[cat];
  const names = PARTS.map(([name]) => name).filter((name) => !without.includes(name));
  const looks = Object.fromEntries(Object.keys(sheet.pictures).map((look) => [look, pic(look as Picture)]));
  const data = { parts: partsOf(names, origin), looks, motions: { ...motions, ...more } };
  return new Figure(name, data, { width: 300, height: 360, anchorY: 0, ...props });
}

/** Plays the idle motion whenever the node becomes active. */
export class Idle extends Component {
  override onEnable() {
    (this.node as Figure).play('idle', 0);
  }
}

/** A cat that looks over the upper edge of its parent, and holds on to it with both paws. */
export function catBehind(x: number, edge: number, scale = 0.62, more: Record<string, Motion> = {}): Node[] {
  const paws = (['armLeft', 'armRight'] as const).map((arm) => {
    const aside = arm === 'armLeft' ? -1 : 1;
    // In its picture, the paw is at the cat's side. Move it to the parent's upper edge, beside the chin.
    return new Sprite('paw', pic(arm), { x: x + aside * (88 - 40 * scale), y: edge + 158 * scale, scale });
  });
  return [catFigure('cat', 'home', { x, y: edge - 116 * scale, scale, zIndex: -1 }, more).with(Idle), ...paws];
}

/** Eyes, mouth and background colour of each mood. */
const MOODS = {
  happy: ['eyes/happy', 'mouth/open', 0x8be6c4],
  angry: ['eyes/angry', 'mouth/angry', 0xff8a78],
  asleep: ['eyes/shut', 'mouth/smile', 0xb9c8f5],
  cheeky: ['eyes/cheeky', 'mouth/cheeky', 0xffd36b],
  sad: ['eyes/sad', 'mouth/sad', 0xa9dcf7],
  inLove: ['eyes/love', 'mouth/smile', 0xffc1cd],
} as const satisfies Record<string, [eyes: Picture, mouth: Picture, colour: number]>;

/** The head of the cat in a certain mood, on a round badge. */
export function catLook(name: string, mood: keyof typeof MOODS, props: NodeProps = {}): Node {
  const [eyes, mouth, color] = MOODS[mood];
  const parts = partsOf(['head', 'earLeft', 'earRight', 'eyes', 'mouth'], 'face');
  const head = new Figure('head', { parts, motions: {} });
  head.part('eyes')!.picture = pic(eyes);
  head.part('mouth')!.picture = pic(mouth);
  return new Node(name, props).add(
    new Sprite('ring', pic('disc'), { width: 324, height: 324 }),
    new Sprite('disc', pic('disc'), { color }),
    head,
  );
}
