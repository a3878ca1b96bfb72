import type { Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import { LevelPartItem } from './rules';
import { CHARACTERS, kindOf } from './texts';

const thingsOf = (hand: Hand) => hand.map.showItemNode.children;
const isThere = (hand: Hand, name: string) => thingsOf(hand).some((thing) => thing.name === name && thing.active);

const cellOf = (hand: Hand, character: string) => hand.map.hideItemNode.child(character)!;

const partsOf = (hand: Hand, kind: string): Node[] =>
  thingsOf(hand).filter((thing) => thing.active && thing.getComponent(LevelPartItem) && kindOf(thing.name) === kind);

/** Turns or enlarges parts if necessary, then drags all parts onto the first one. */
function make(hand: Hand, character: string) {
  const used = new Set<Node>();
  const [first, ...others] = CHARACTERS[character]!.map((kind) => {
    const part = partsOf(hand, kind).find((one) => !used.has(one))!;
    used.add(part);
    return part;
  });
  if (character === '扫' && !others[0]!.getComponent(LevelPartItem)!.isTurned) hand.tap(others[0]!);
  if (character === '回') while (!first!.getComponent(LevelPartItem)!.isLarge) hand.tap(first!);
  for (const part of others) hand.drag(part, first!);
}

/** Marks the two special cases for the hint: the mountain (山) has to fall over, and one mouth (口) has to grow. */
async function showTricks(hand: Hand) {
  const [mountain, mouth] = [partsOf(hand, '山')[0], partsOf(hand, '口')[0]];
  if (!mountain || !mouth) return;
  await hand.mark('3 山 (tap) "山点倒+扌=扫"');
  const small = partsOf(hand, '口').find((one) => one !== mouth)!;
  const { x, y } = mouth.toWorld();
  hand.drag(small, { x: x - 150, y: y + 110 });
  await hand.mark(`4 ${small.name} (tap ×2) "大口+小口=回"`);
}

/** Characters with a part that the player must first turn or enlarge. */
const TRICKY = ['扫', '回'];

export default {
  async win(hand) {
    hand.inOrder();
    const simple = Object.keys(CHARACTERS).filter((character) => !TRICKY.includes(character));
    for (const character of [...simple, ...TRICKY]) {
      for (let tries = 0; !isThere(hand, character) && tries < 6; tries++) {
        if (hand.strays(`${character}: something else first`)) {
          const parts = thingsOf(hand).filter((thing) => thing.active && thing.getComponent(LevelPartItem));
          hand.drag(parts.at(-1)!, parts[0]!);
        }
        if (character === '自' && !tries) await hand.mark(`1 白${wayTo(partsOf(hand, '口')[0]!)} "白+口=自"`);
        if (!isThere(hand, character)) make(hand, character);
      }
      if (character === '自') await hand.mark(`2 自${wayTo(cellOf(hand, '自'))} "放上字和黑猫"`);
      if (character === '自') hand.inVain(() => hand.drag('自', cellOf(hand, '回')));
      hand.put(character);
      if (character === simple.at(-1)) await showTricks(hand);
    }
    hand.put('逗号');
    hand.wait(2);
    await hand.mark('hint wide');
    await hand.mark('card 0,212,284');
  },
} satisfies Plays;
