import type { Hand, Plays } from '../../play/hand';
import { type Packed, packedAt, SHAPES } from './places';

/** Holds one item over another for some seconds, then releases it. `mark`: name of a picture to take for the hint. */
async function hold(hand: Hand, thing: string, over: string, mark = '', seconds = 1.2) {
  const held = hand.find(thing);
  const grip = hand.hold(held);
  // First a little to the side, so that the picture shows the item below.
  grip.go(hand.find(over).toWorld({ x: 60, y: 56 }));
  if (mark) await hand.mark(mark);
  grip.go(hand.find(over).toWorld());
  hand.wait(seconds);
  grip.release();
  hand.wait(1.8);
}

function pack(hand: Hand, name: Packed) {
  const { x, y } = packedAt(name);
  hand.drag(name, hand.at(x, y));
}

/** Packs the whole bar of chocolate. It fits, but does not count. */
const packWhole = (hand: Hand) => hand.drag(hand.find('chuiPhone'), hand.at(50, 92));

export default {
  isPuzzle: true,
  leaveAlone: ['chuiPhone', 'spoon'],

  async win(hand) {
    hand.inOrder();
    if (hand.strays('packs the chocolate as it is')) {
      packWhole(hand);
      hand.drag(hand.find('chuiPhone'), hand.at(500, 0));
    }
    await hold(hand, 'ham', 'cookie', '1 ham');
    hand.inVain(() => hand.drag('cookie', 'toastDish'));
    await hold(hand, 'suannai', 'targetsuannai', '2 suannai');
    hand.inVain(() => pack(hand, 'toastDish'));
    await hand.mark('3 cookie (→toastDish)');
    hand.drag('cookie', 'toastDish');
    hand.inVain(packWhole);
    await hold(hand, 'ham', 'chuiPhone', '4 ham');
    hand.wait(1);
    // This may take more than one tap: a careless player may have turned the spoon already.
    for (let taps = 0; taps < 9 && hand.find('spoon').angle % 180; taps++) {
      hand.tap('spoon');
      hand.wait(0.4);
    }
    const all = Object.keys(SHAPES) as Packed[];
    for (const [i, name] of all.entries()) {
      if (i === 4) await hand.mark('half');
      if (i === all.length - 1) await hand.mark('card 饭盒');
      pack(hand, name);
    }
    // Wait until the packed lunch has come closer.
    hand.wait(0.2);
    await hand.mark('hint large "1和4用鸡腿砸碎，勺子点一下会转"');
    hand.wait(1.7);
  },

  /** Uses up the ham on the chocolate before the cookie is broken. */
  async lose(hand) {
    await hold(hand, 'ham', 'chuiPhone', '', 2.4);
    hand.wait(2);
  },

  seen: ['鱼'],
} satisfies Plays;
