// How level 36 is played.

import type { Node } from '../../engine';
import type { levelMap } from '../../gameform/script/level/levelMap';
import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { LevelPartItem } from './rules';
import { CHARACTERS, kindOf } from './texts';

const things = () => (Lite.myGame.map as levelMap).showItemNode.children;
const isThere = (name: string) => things().some((thing) => thing.name === name && thing.active);

const partsOf = (kind: string): Node[] =>
  things().filter((thing) => thing.active && thing.getComponent(LevelPartItem) && kindOf(thing.name) === kind);

/** Turns and grows what has to be, and drags the parts to the first of them. */
function make(hand: Hand, character: string) {
  const used = new Set<Node>();
  const [first, ...others] = CHARACTERS[character]!.map((kind) => {
    const part = partsOf(kind).find((one) => !used.has(one))!;
    used.add(part);
    return part;
  });
  if (character === '扫' && !others[0]!.getComponent(LevelPartItem)!.isTurned) hand.tap(others[0]!);
  if (character === '回') while (!first!.getComponent(LevelPartItem)!.isLarge) hand.tap(first!);
  for (const part of others) hand.drag(part, first!);
}

/** What is not simply put together lies side by side: the mountain has fallen over, one of the mouths has grown. */
async function showTricks(hand: Hand) {
  const [mountain, mouth] = [partsOf('山')[0], partsOf('口')[0]];
  if (!mountain || !mouth) return;
  hand.tap(mountain);
  hand.drag(partsOf('扌')[0]!, hand.at(-76, -160));
  while (!mouth.getComponent(LevelPartItem)!.isLarge) hand.tap(mouth);
  hand.drag(partsOf('口').at(-1)!, hand.at(-122, -52));
  await hand.mark('hint');
}

/** Where a part has to fall over or to grow first. */
const TRICKY = ['扫', '回'];

export default {
  async win(hand) {
    hand.inOrder();
    const simple = Object.keys(CHARACTERS).filter((character) => !TRICKY.includes(character));
    for (const character of [...simple, ...TRICKY]) {
      for (let tries = 0; !isThere(character) && tries < 6; tries++) {
        if (hand.strays(`${character}: something else first`)) {
          const parts = things().filter((thing) => thing.active && thing.getComponent(LevelPartItem));
          hand.drag(parts.at(-1)!, parts[0]!);
        }
        if (!isThere(character)) make(hand, character);
      }
      hand.put(character);
      if (character === simple.at(-1)) await showTricks(hand);
    }
    hand.put('逗号');
    hand.wait(2);
    await hand.mark('card 0,212,284');
  },
} satisfies Plays;
