import type { Plays } from '../../play/hand';
import { NEEDED } from './board';

export default {
  isPuzzle: true,

  async win(hand) {
    hand.inVain(...Object.keys(NEEDED), '杯子', '书1', '书2', '书3', '盆栽', '收音机');
    const peg = () => hand.findAll('木钉').find(({ state }) => !state.tss?.isPutOver)!;
    for (const { x, y } of Object.values(NEEDED).flat()) hand.drag(peg(), `${x}-${y}`);
    await hand.mark('pegs');
    for (const thing of Object.keys(NEEDED)) hand.put(thing);
    hand.drag('勺子', '杯子');
    hand.put('杯子');
    hand.wait(0.75);
    await hand.mark('card 杯子');
    hand.wait(1.5);
    for (const thing of ['盆栽', '收音机', '书1', '书3', '书2']) hand.put(thing);
    hand.drag('便签', '相框');
    hand.wait(0.8);
  },
} satisfies Plays;
