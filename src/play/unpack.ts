// Plays a box from which items come out in random order. Each is put away before the next one is taken out.

import type { levelMap } from '../gameform/script/level/levelMap';
import type { Hand } from './hand';

/** Returns the item that was just taken out and the position of its place, as `hand.mark` expects them. */
function wayOf({ things, hideItemNode, view }: levelMap) {
  const { name } = things.find(({ state }) => !state.hiddenBy && !state.tss?.isPutOver)!;
  const { x, y } = hideItemNode.children.find((place) => place.name === name && !place.state.lock)!.inSpaceOf(view);
  return `${name} (→${Math.round(x)},${Math.round(y)})`;
}

/**
 * Takes out all items and puts them away. `told`: the numbers of the items that the hint shows, counted from 0. By
 * default, the hint shows the last item but one, because the box is still visible then.
 */
export async function unpack(hand: Hand, box: string, told?: number[]) {
  const { map } = hand;
  const { things } = map;
  if (told) await hand.mark(`1 ${box} (tap) "点到箱子空"`);
  for (let i = 0; i < things.length && hand.findAll(box).length; i++) {
    hand.tap(box);
    hand.wait(0.5);
    if (!told && i === things.length - 2) await hand.mark(`1 ${box} (tap)`);
    if ((told ?? [things.length - 2]).includes(i)) await hand.mark(`2 ${wayOf(map)}`);
    for (const { name, state } of things) if (!state.hiddenBy && !state.tss?.isPutOver) hand.put(name);
    hand.wait(0.3);
    if (i === things.length >> 1) await hand.mark('half');
  }
  await hand.mark(told ? 'hint' : `hint "点${box}，再放到影子上"`);
}
