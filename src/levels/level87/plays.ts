// How level 87 is played.

import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { FRUITS, type Fruit } from './bottle';

/** Takes so many seconds between two fruits; the cat has her own pace. */
function fill(hand: Hand, name: Fruit, pause: number) {
  for (let i = 0; i < FRUITS[name].count && !Lite.myGame.isGameOver; i++) {
    hand.tap(name);
    hand.wait(name === '橙子' ? 1.6 : pause);
  }
}

export default {
  /** The small ones lie close; after each kind a shake makes room for the next. */
  async win(hand) {
    for (const name of ['蓝莓', '猕猴桃', '山竹'] as const) {
      fill(hand, name, 0.3);
      await hand.mark(name);
      hand.tap('glass');
      hand.wait(2.1);
    }
    await hand.mark('card');
    hand.tap('橙子');
    hand.wait(0.95);
    await hand.mark('a swing');
    hand.wait(0.35);
    await hand.mark('a kick');
    hand.wait(0.6);
    hand.tap('橙子');
    hand.wait(4);
  },

  /** All at once, the large ones first: it heaps up and falls beside the bottle. */
  async lose(hand) {
    for (const name of ['橙子', '山竹', '猕猴桃', '蓝莓'] as const) fill(hand, name, 0);
    await hand.mark('too full');
    hand.wait(1);
  },
} satisfies Plays;
