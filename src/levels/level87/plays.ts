import { draw, random } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, reaction } from '../../play/newcomer';
import { FRUITS, type Fruit } from './bottle';

/**
 * Drops all fruit of one kind, with a `pause` after each. The pause after an orange is longer, because the cat has to
 * strike the orange.
 */
function fill(hand: Hand, name: Fruit, pause: number) {
  for (let i = 0; i < FRUITS[name].count && hand.isPlaying; i++) {
    hand.tap(name);
    hand.wait(name === '橙子' ? 1.6 : pause);
  }
}

const KINDS = Object.keys(FRUITS) as Fruit[];

/** Whether fruit lies in the neck of the bottle. */
function isFull(hand: Hand) {
  const { y } = hand.find('kouzi');
  const { children } = hand.find('fruits');
  return children.some((fruit) => fruit.y < y + 60 && fruit.y + fruit.height / 2 > y - 50);
}

/** Drops the fruit in any order. Usually notices when the bottle is full, and shakes it. */
function fillAndShake(hand: Hand) {
  const order = draw(2) ? KINDS : [...KINDS].sort(() => random() - 0.5);
  for (const name of order.flatMap((kind) => Array.from({ length: FRUITS[kind].count }, () => kind))) {
    for (let tries = 0; tries < 2 && hand.isPlaying && isFull(hand) && notices(80); tries++) {
      hand.wait(reaction());
      hand.tap('glass');
      hand.wait(2 + reaction());
    }
    if (!hand.isPlaying) return;
    hand.tap(name);
    hand.wait(reaction() + (name === '橙子' ? 1.5 : 0));
  }
  if (hand.isPlaying && isFull(hand)) hand.tap('glass');
  hand.wait(4);
}

export default {
  isGame: true,
  tapsCount: true,

  /** Begins with the smallest fruit. A shake after each kind makes room for the next. */
  async win(hand) {
    for (const name of ['蓝莓', '猕猴桃', '山竹'] as const) {
      await hand.mark(`1 glass (${name})`);
      fill(hand, name, 0.3);
      if (name === '蓝莓') await hand.mark('2 glass (tap) "放完一种，点瓶子摇一摇"');
      hand.tap('glass');
      hand.wait(2.1);
    }
    await hand.mark('card');
    hand.tap('橙子');
    hand.wait(0.95);
    await hand.mark('a swing');
    hand.wait(0.35);
    await hand.mark('2 猫 (橙子) "每放一个橙子摇一下"');
    hand.wait(0.6);
    hand.tap('glass');
    hand.wait(2.2);
    hand.tap('橙子');
    hand.wait(1.8);
    // The last orange may need more than one shake.
    for (let shakes = 0; shakes < 4 && hand.isPlaying; shakes++) {
      hand.tap('glass');
      hand.until(() => !hand.isPlaying, 3.5);
    }
    hand.wait(2);
  },

  newcomer: fillAndShake,

  thoughtless(hand) {
    for (let taps = 0; taps < 200 && hand.isPlaying; taps++) {
      hand.tap(KINDS[draw(KINDS.length)]!);
      hand.wait(0.2 + random() * 0.5);
    }
    hand.wait(4);
  },

  /** Drops all fruit without a shake, the largest first. The fruit piles up and falls beside the bottle. */
  async lose(hand) {
    for (const name of ['橙子', '山竹', '猕猴桃', '蓝莓'] as const) fill(hand, name, 0);
    await hand.mark('too full');
    hand.wait(1);
  },
} satisfies Plays;
