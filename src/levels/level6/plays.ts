import type { Plays } from '../../play/hand';
import { NEEDED } from './board';

const ON_SHELVES = ['音箱1', '盆栽', '笔筒', '音箱2', '书1', '书2', '书3', '书4', '书5', '书6', '书7', '书8'];

export default {
  isPuzzle: true,

  async win(hand) {
    hand.inVain(...Object.keys(NEEDED), '杯子', ...ON_SHELVES);
    const peg = () => hand.findAll('木钉').find(({ state }) => !state.tss?.isPutOver)!;
    for (const { x, y } of Object.values(NEEDED).flat()) hand.drag(peg(), `${x}-${y}`);
    await hand.mark('pegs');
    for (const thing of Object.keys(NEEDED)) hand.put(thing);
    hand.put('杯子');
    hand.wait(0.75);
    await hand.mark('card 杯子');
    hand.wait(1.5);
    hand.drag('笔1', '笔筒');
    for (const thing of ON_SHELVES) hand.put(thing);
    hand.drag('笔2', '笔筒');
    for (const note of ['便签1', '便签2', '便签3']) hand.put(note);
    hand.wait(0.8);
  },
} satisfies Plays;
