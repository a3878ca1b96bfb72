// How level 47 is played: by somebody who keeps an eye on the paws.

import type { Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { FISH, LANES, REACH } from './lanes';

const laneOf = (y: number) => LANES.findIndex((lane) => Math.abs(lane - y) < 80);

const knifeComes = (board: readonly Node[]) =>
  board.some(({ name, active, x }) => name === 'knifeNode' && active && x < FISH + REACH - 60 && x > FISH - 40);

/** Out of a lane with a torch over it, into the nearest one without; over the knife when it comes. */
function dodge(hand: Hand) {
  const board = hand.find('showItemNode').children;
  const threatened = LANES.map((_, lane) => board.some(({ name, active }) => active && name === `fire${lane + 1}`));
  if (knifeComes(board)) return hand.tap(hand.at(60, 40));
  const lane = laneOf(hand.find('fishNode').y);
  if (!threatened[lane]) return;
  const safe = [1, 0, 2]
    .filter((other) => !threatened[other])
    .sort((a, b) => Math.abs(a - lane) - Math.abs(b - lane))[0];
  if (safe !== undefined) hand.tap(safe > lane ? 'up' : 'down');
}

const goesOn = () => Lite.myGame.gameStarted && !Lite.myGame.isGameOver;

export default {
  async win(hand) {
    await hand.mark('how to');
    hand.tap(hand.at(0, 0));
    hand.wait(0.4);
    await hand.mark('card');
    let jumps = 0;
    while (goesOn()) {
      const isJump = knifeComes(hand.find('showItemNode').children);
      dodge(hand);
      if (isJump && ++jumps === 1) {
        hand.wait(0.1);
        await hand.mark('hint');
      }
      hand.wait(1 / 30);
      if (jumps === 12 && hand.findAll('firefire').length) {
        jumps++;
        await hand.mark('fire');
      }
    }
    hand.wait(2);
  },

  /** It sleeps on. */
  async lose(hand) {
    hand.tap(hand.at(0, 0));
    for (let seconds = 0; seconds < 100 && !hand.findAll('addLife').length; seconds += 0.1) hand.wait(0.1);
    await hand.mark('offer');
    hand.tap('addLife/view/btnClose');
  },
} satisfies Plays;
