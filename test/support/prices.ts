// For tests of levels 84 and 91, in which customers order goods for an amount of money.

import type { LevelPriceMap } from '../../src/gameform/script/cut/LevelPriceMap';
import { serveCut } from '../../src/play/cutting';
import { enterWithHand } from './levels';

/**
 * Offers each customer ten percent too much, and then the correct amount. Returns the goods of which a customer
 * accepted too much, and whether the level was won.
 */
export async function takeTooMuch(level: number) {
  const { hand, map } = await enterWithHand<LevelPriceMap>(level);
  map.onCloseCountdown();
  const content: string[] = [];
  for (const customer of [1, 2, 3]) {
    hand.until(() => map._currentPerson === customer && map.isOrdering, 12);
    const { money, called, tolerance } = map.sale;
    map.board.demonstrate(0);
    await serveCut(hand, money * 1.1, 0.01);
    hand.wait(0.5);
    if (!map.isOrdering) content.push(called);
    await serveCut(hand, money, tolerance);
  }
  return { content, isWon: map.isWon };
}
