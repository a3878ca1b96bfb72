// How level 73 is played: by somebody who knows when to keep still.

import { world } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { BOX } from './places';
import type { levelMap73 } from './rules';

let fingers = 7300;

export const catNow = () => Lite.entity.getAllEntity('level73Cat')[0]?.node;

/** Holds a button down until something has happened. */
export function hold(hand: Hand, button: string, until: () => boolean) {
  const id = ++fingers;
  world.fingers.start(id, hand.find(button).toWorld());
  for (let seconds = 0; seconds < 15 && !until(); seconds += 1 / 30) hand.wait(1 / 30);
  world.fingers.end(id);
  hand.wait(0.05);
}

/** Until the lights are on and the cat is there. */
export function begin(hand: Hand) {
  for (let seconds = 0; seconds < 5 && !catNow(); seconds += 0.1) hand.wait(0.1);
  hand.wait(0.3);
}

const cleared = (maps: number) => () => (Lite.myGame.map as levelMap73).itemNumCur >= maps;

/** Right through whatever comes, both feet on the ground. */
export async function walkThrough(hand: Hand) {
  begin(hand);
  hold(hand, 'right', () => catNow()!.x > -60);
  await hand.mark('thorns');
  hold(hand, 'right', cleared(1));
}

export async function knock(hand: Hand) {
  begin(hand);
  hold(hand, 'right', () => catNow()!.x > BOX.x - 20);
  hand.tap('jump');
  hand.wait(2.6);
  await hand.mark('card');
  hand.wait(2);
  hand.tap('jump');
  hand.wait(2.4);
  hand.tap('catHouse');
  hand.tap('catHouse');
  hand.wait(0.4);
  await hand.mark('hint');
  hold(hand, 'right', cleared(2));
}

export default {
  async win(hand) {
    await hand.mark('first');
    await walkThrough(hand);
    await knock(hand);
    begin(hand);
    hand.wait(1);
    await hand.mark('tempts');
    hand.wait(6);
    await hand.mark('prize');
    hand.wait(7);
    await hand.mark('eats');
    hand.wait(3.5);
    await hand.mark('faints');
    for (let seconds = 0; seconds < 20 && !Lite.myGame.isGameOver; seconds += 0.5) hand.wait(0.5);
  },
  lose: null,
} satisfies Plays;
