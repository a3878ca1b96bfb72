import type { Hand, Plays } from '../../play/hand';

/** The shoes behind each pane. */
const SHOES = [
  ['鞋子599', '鞋子1299'],
  ['鞋子899', '鞋子366'],
  ['鞋子999', '鞋子482'],
  ['鞋子1688', '鞋子699'],
  ['鞋子1099', '鞋子520'],
  ['鞋子288', '鞋子1988'],
];

function turn(hand: Hand, door: string, isOpen: boolean) {
  for (let tries = 0; tries < 5 && hand.find(door).state.isOpen !== isOpen; tries++) {
    hand.tap(door);
    hand.wait(0.4);
  }
}

export default {
  async win(hand) {
    await hand.mark('1 鞋盒 (tap)');
    for (let i = 0; i < 14; i++) {
      hand.tap('鞋盒');
      hand.wait(0.25);
      if (i === 5) await hand.mark('out of the box');
    }
    hand.wait(0.8);
    await hand.mark('all out');
    hand.inVain('鞋子699');
    await hand.mark('2 玻璃门1 (tap)');
    for (const [i, pair] of SHOES.entries()) {
      const door = `玻璃门${i + 1}`;
      turn(hand, door, true);
      if (i === 0) await hand.mark('3 鞋子599 (→-351,160)');
      for (const shoe of pair) hand.put(shoe);
      hand.wait(0.3);
      if (i === 0) await hand.mark('card -300,170,268');
      if (i === 0) await hand.mark('4 玻璃门1 (tap)');
      if (i === 3) await hand.mark('half');
      turn(hand, door, false);
    }
    for (const heel of ['女鞋子31', '女鞋子32']) {
      const isLeft = (hand.findAll(heel)[0]?.x ?? 0) < 0;
      if (heel === '女鞋子31') await hand.mark(`5 女鞋子31 (→${isLeft ? -640 : 640},-250)`);
      hand.drag(heel, hand.edge(isLeft ? 'left' : 'right', -250));
    }
    hand.wait(1);
    await hand.mark('hint');
  },

  gone: ['鞋盒'],
  seen: ['猫'],
} satisfies Plays;
