// A shop: customers come one by one, and one of them gets angry if the player declines extra time.

import { describe, expect, test } from 'vitest';
import { WHITE } from '../../src/engine';
import { levelCustomerMap } from '../../src/gameform/script/shop/levelCustomerMap';
import { customers } from '../../src/gameform/script/shop/scene';
import { speech } from '../../src/gameform/script/shop/speech';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { listen, open, PLAIN, press, scene, thing } from './level';

/** A shop that counts orders and serves the customer on demand. */
class Shop extends levelCustomerMap {
  /**
   * Goes up each time `gameStart` runs, which happens when a customer has reached the counter and
   * orders.
   */
  orders = 0;
  protected override gameStart() {
    this.orders++;
  }
  /**
   * Makes `serve` available to the tests, which can then complete an order without any items.
   */
  sell = () => this.serve('谢谢');
}

async function openShop() {
  // The nodes are created inside the function, so each call gets its own people and bubble.
  // `scene` returns a builder, which is called right away.
  const build = () => {
    const { people, queue } = customers(['a', 'b', 'c'], () => WHITE, { counter: 0, feet: -50 });
    const bubble = speech({});
    const things = [thing('a', -300)];
    return scene({ behind: [queue], things, front: [bubble] }, Shop, { people, speech: bubble })();
  };
  const opened = await open(build, PLAIN);
  return { ...opened, map: opened.map as Shop };
}

/** Seconds from serving one customer until the next one is at the counter. */
const NEXT = 4.5;

describe('a shop', () => {
  test('serves one customer after another, and the level is won when the last one has left', async () => {
    const { hand, map } = await openShop();
    const heard = listen('GAME_LEVEL_END');
    for (const customer of [1, 2, 3]) {
      hand.wait(NEXT);
      expect(map.orders).toBe(customer);
      map.sell();
      // The second call comes while the customer is already leaving. It must not serve the next
      // one, or the count of orders would no longer match.
      map.sell();
    }
    // The last customer has been served but is still in the shop, so the level is not won yet.
    expect(heard.some(([, what]) => what === 'GAME_LEVEL_END')).toBe(false);
    hand.wait(NEXT);
    expect(heard).toContainEqual([expect.any(Number), 'GAME_LEVEL_END', true]);
  });

  // The columns after the name are the customers served, whether time is added afterwards, and the
  // expected orders and result. `undefined` means that the level goes on.
  test.each([
    ['the customer at the counter is angry immediately', 0, false, [1, false]],
    ['between two customers, the next one orders as usual', 1, false, [2, undefined]],
    ['nobody is angry if time was added in between', 1, true, [2, undefined]],
    ['the level is won if the last customer was already served', 3, false, [3, true]],
  ])('after the player has declined more time, %s', async (_, served, isAdded, [orders, end]) => {
    const { hand, map } = await openShop();
    const heard = listen('GAME_LEVEL_END');
    hand.wait(NEXT);
    for (let i = 0; i < served; i++) {
      // Each further customer needs time to arrive. There is no wait after the last sale, so the
      // refusal falls between two customers.
      if (i) hand.wait(NEXT);
      map.sell();
    }
    bus.sendEventImmediately('GAME_ADD_TIME_OVER', null);
    if (isAdded) map.onAddCountdownTime(60);
    hand.wait(NEXT + 2.5);
    expect(map.orders).toBe(orders);
    // Without an end event the optional access gives `undefined`, which is what the rows with a
    // running level expect.
    expect(heard.find(([, what]) => what === 'GAME_LEVEL_END')?.[2]).toBe(end);
    expect(Lite.myGame.isGameOver).toBe(end !== undefined);
  });

  test('sells nothing more as soon as a customer is angry, and what the player holds goes back', async () => {
    const { hand, map, host } = await openShop();
    hand.wait(NEXT);
    const [item] = map.showItemNode.children;
    // The finger is not lifted, so the item is still in the hand when the customer gets angry.
    press(item!).to(0, 0);
    map.onAddTimeGameOver();
    hand.wait(0.5);
    for (const button of ['btnTips', 'btnAddCountdownTime']) hand.tap(button);
    await settle();
    // No video for a hint or more time, and the item is back at x = -300, where the shop put it.
    expect([host.videos, item!.x]).toEqual([0, -300]);
  });
});
