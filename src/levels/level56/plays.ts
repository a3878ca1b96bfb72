import type { Hand, Plays } from '../../play/hand';
import { ANSWER, NAME } from './texts';

/** Holds the tile with the cat's name until the word on it is "coffee". */
function brew(hand: Hand) {
  const finger = hand.press(hand.find(NAME));
  hand.wait(3.2);
  finger.lift();
}

/** Takes all words out of the sentence. */
function takeBack(hand: Hand) {
  for (const tile of [...hand.find('wordLayout').children].reverse()) hand.tap(tile);
}

export default {
  isGame: true,

  async win(hand) {
    // With the cat's name instead of "coffee", the sentence is wrong.
    for (const word of [...ANSWER.slice(0, -1), NAME]) hand.tap(word);
    hand.wait(0.4);
    await hand.mark('wrong');
    hand.wait(2.5);
    takeBack(hand);
    for (const word of ANSWER.slice(0, 4)) hand.tap(word);
    await hand.mark('half');
    for (const word of ANSWER.slice(4, -1)) hand.tap(word);
    brew(hand);
    hand.wait(0.4);
    // The hint shows granny's speech bubble. Wait until it is gone before taking the picture for the level list.
    await hand.mark('hint');
    hand.wait(1.5);
    await hand.mark('card 163,70,720');
  },

  seen: ['咖啡'],
} satisfies Plays;
