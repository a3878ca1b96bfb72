// How level 73 is played. On the third map, `win` only waits.

import { draw, random, world } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, reaction, think } from '../../play/newcomer';
import { Lite } from '../../script/framework/Lite';
import { BOX } from './places';
import type { levelMap73 } from './rules';

let fingers = 7300;

export const catNow = () => Lite.entity.getAllEntity('level73Cat')[0]?.node;

/** Holds a button down until `until` returns true. */
export function hold(hand: Hand, button: string, until: () => boolean) {
  const id = ++fingers;
  world.fingers.start(id, hand.find(button).toWorld());
  for (let seconds = 0; seconds < 15 && !until(); seconds += 1 / 30) hand.wait(1 / 30);
  world.fingers.end(id);
  hand.wait(0.05);
}

/** Waits until the lights are on and the cat is there. */
export function begin(hand: Hand) {
  for (let seconds = 0; seconds < 5 && !catNow(); seconds += 0.1) hand.wait(0.1);
  hand.wait(0.3);
}

const cleared = (hand: Hand, maps: number) => () => hand.map.itemNumCur >= maps;

/** Walks through the first map without a jump. */
export async function walkThrough(hand: Hand) {
  begin(hand);
  hold(hand, 'right', () => catNow()!.x > -76);
  hand.wait(0.3);
  await hand.mark('1 level73Cat (right) "按住箭头走，别跳"');
  hold(hand, 'right', cleared(hand, 1));
}

export async function knock(hand: Hand) {
  begin(hand);
  hold(hand, 'right', () => catNow()!.x > BOX.x - 20);
  // Wait until the speech bubble of the cat has disappeared.
  hand.wait(1.7);
  await hand.mark('2 boxNode (jump ×2) "跳一下，等箱子晃了再跳"');
  hand.tap('jump');
  hand.wait(2.6);
  await hand.mark('card -64,-112,380');
  hand.wait(2);
  hand.tap('jump');
  hand.wait(2.4);
  await hand.mark('2 catHouse (logo ×2) "敲两下门"');
  hand.tap('catHouse');
  hand.tap('catHouse');
  hand.wait(0.4);
  await hand.mark('2 catHouse (right) "走进门"');
  hold(hand, 'right', cleared(hand, 2));
}

/**
 * Plays like a newcomer who learns from failures. At first, half of the moves are tempting mistakes. Each failure
 * reduces this share. All other moves are right.
 */
function tryOut(hand: Hand<levelMap73>) {
  const { map } = hand;
  const fails = [0, 0, 0];
  let last: unknown = null;
  for (let moves = 0; moves < 400 && hand.isPlaying; moves++) {
    const at = map.itemNumCur;
    begin(hand);
    if (last && last !== catNow()) fails[at]!++;
    last = catNow();
    if (!last || !hand.isPlaying) continue;
    if (notices(50 / (1 + fails[at]!))) hand.tap(at === 2 ? hand.at(0, 0) : 'jump');
    else if (at === 2) hand.wait(2);
    else {
      const [due] = map.dueThings;
      const seconds = 0.3 + random() * 0.7;
      const until = catNow()!.x + 300 * seconds * (due === map.btnLeft ? -1 : 1);
      if (due === map.btnJump || due?.name === 'catHouse') {
        think(hand, 2);
        hand.tap(due);
        if (due !== map.btnJump) hand.tap(due);
      } else hold(hand, due === map.btnLeft ? 'left' : 'right', () => !catNow() || Math.abs(catNow()!.x - until) < 12);
    }
    hand.wait(reaction());
  }
}

export default {
  isGame: true,
  leaveAlone: ['jump'],

  async win(hand) {
    await hand.mark('first');
    await walkThrough(hand);
    await knock(hand);
    begin(hand);
    hand.wait(1);
    await hand.mark('3 开始游戏 (off) "弹出来的别碰，等着"');
    for (let seconds = 0; seconds < 40 && hand.isPlaying; seconds += 0.5) hand.wait(0.5);
    // Wait until the cat has bowed.
    hand.wait(2.8);
  },
  newcomer: tryOut,

  thoughtless(hand) {
    for (let taps = 0; taps < 500 && hand.isPlaying; taps++) {
      hand.tap(['left', 'right', 'jump'][draw(3)]!);
      hand.wait(random() * 0.6);
    }
  },
  lose: null,
} satisfies Plays<levelMap73>;
