import type { Hand, Plays } from '../../play/hand';
import { CargoMustHun, CargoMustSu } from './places';
import type { levelMap92 } from './rules';

/** Waits until a customer has ordered. */
function greeted(hand: Hand<levelMap92>) {
  for (let seconds = 0; seconds < 8 && hand.map.isShut; seconds += 0.2) hand.wait(0.2);
}

async function give(hand: Hand, dish: string, hollow: number, isTold = false) {
  if (isTold) await hand.mark(`1 caiLayer/${dish} (tap) "点一盆菜"`);
  hand.tap(hand.find(`caiLayer/${dish}`));
  hand.wait(0.9);
  if (hand.strays('shakes the ladle')) {
    hand.tap('douBtn');
    hand.wait(1.2);
  }
  if (isTold) await hand.mark(`2 餐盘/${hollow} (tap) "再点一个空格"`);
  hand.tap(hand.find(`餐盘/${hollow}`));
  hand.wait(0.3);
  if (isTold) await hand.mark('3 点单 "红荤绿素，打满四份"');
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.inOrder();
    for (let person = 1; person <= 3; person++) {
      greeted(hand);
      const { map } = hand;
      const order = [...CargoMustHun.slice(0, map._hunAll), ...CargoMustSu.slice(0, map._suAll)];
      if (person === 1) await give(hand, 'fan', 5);
      for (const [i, dish] of order.entries()) {
        // The picture for the level list shows the customer, the order and the cat.
        if (person === 2 && i === 3) await hand.mark('card 43,9,800');
        await give(hand, dish, i + 1, person === 2 && i === 0);
      }
      if (person === 2) await hand.mark('hint "三位客人都照单打菜"');
      await hand.mark(`served ${person}`);
      hand.wait(1);
    }
    hand.wait(3);
  },

  /** Serves four portions of meat. Customers order at most three. */
  async lose(hand) {
    greeted(hand);
    const owed = hand.map._hunAll;
    for (const [i, dish] of CargoMustHun.entries()) {
      // The customer refuses more meat. Serve it anyway.
      if (i === owed) {
        hand.tap(hand.find(`caiLayer/${dish}`));
        hand.wait(0.9);
      }
      await give(hand, dish, i + 1);
    }
    hand.wait(3);
  },

  gone: ['点单', '餐盘'],
  seen: ['猫饭'],
} satisfies Plays<levelMap92>;
