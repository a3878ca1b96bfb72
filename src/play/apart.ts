// Takes machines apart and puts them together again. Use it with `work(hand, { ...machines, ... })`.

import type { Node } from '../engine';
import { APART, type levelTakeApartMap, REBUILT } from '../gameform/script/bench/levelTakeApartMap';
import type { levelTakeApartPut } from '../gameform/script/bench/levelTakeApartPut';
import type { Hand, Play } from './hand';
import { wayTo } from './steps';
import type { Own } from './work';

/** Where parts are laid down: two columns on each side of the machine. */
const SPOTS = [-230, -90, 50, 190].flatMap((y) => [-540, 540, -400, 400].map((x) => [x, y] as const));

const itemOf = (part: Node) => part.state.tss as unknown as levelTakeApartPut;

/** Makes a careless hand pull at a part that another part still holds. */
function pullWrong(hand: Hand<levelTakeApartMap>) {
  const held = hand.map.pieces.filter((part) => itemOf(part).firstMissing() && part.activeInHierarchy);
  if (held.length && hand.strays('a part that is not due')) hand.drag(held[0]!, hand.at(0, 260));
}

const freePlaceOf = (part: Node) => itemOf(part).data.targetNodeArr.find(({ state }) => !state.lock);

/** Drags a part to a free place where it belongs. */
export function putBack(hand: Hand, part: Node) {
  const place = freePlaceOf(part);
  if (place) hand.drag(part, hand.aim(place.toWorld(), part));
}

export const machines: Own<levelTakeApartMap> = {
  async [APART](hand) {
    const { map } = hand;
    for (let at = 0; map.isApart && at < SPOTS.length; at++) {
      pullWrong(hand);
      const part = map.pieces.findLast((piece) => !itemOf(piece).isOut && !itemOf(piece).firstMissing());
      if (!part) break;
      // Take a picture only of the first part: the others are removed in the same way.
      if (!at) await hand.mark(`${map.itemNumCur} ${part.name} (→${SPOTS[0]!.join(',')}) "全部拆下来"`);
      hand.drag(part, hand.aim(hand.at(...SPOTS[at]!), part));
    }
  },

  [REBUILT]: rebuild,
};

async function rebuild(hand: Hand<levelTakeApartMap>) {
  const { map } = hand;
  // Wait until all parts lie still.
  hand.wait(1);
  await hand.mark('to be put together');
  for (let tries = 0; map.isRebuilt && tries < 2 * map.pieces.length; tries++) {
    pullWrong(hand);
    const part = map.pieces.findLast((piece) => !itemOf(piece).isPutOver && !itemOf(piece).firstMissing());
    const place = part && freePlaceOf(part);
    if (place && !tries) await hand.mark(`${map.itemNumCur} ${part.name}${wayTo(place)} "全部装回去"`);
    if (part) putBack(hand, part);
  }
}

/**
 * Puts a machine together. First tries to put back the parts in `tooEarly`. These tries must fail, because the parts
 * that belong below are still missing.
 */
export const rebuildTrying =
  (...tooEarly: string[]): Play<levelTakeApartMap> =>
  async (hand) => {
    // Wait until all parts lie still.
    hand.wait(1.5);
    for (const part of tooEarly) hand.inVain(() => putBack(hand, hand.find(part)));
    await rebuild(hand);
  };

/**
 * Plugs in a machine twice, although it is not repaired yet. The first time is forgiven. The second time, there is
 * smoke.
 */
export async function plugTwice(hand: Hand) {
  hand.drag('插头', '插头2');
  await hand.mark('cross');
  hand.wait(1);
  hand.drag('插头', '插头2');
  hand.wait(1.5);
  await hand.mark('smoke');
}
