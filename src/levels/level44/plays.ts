import { draw, type Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { notices, think } from '../../play/newcomer';
import { wayTo } from '../../play/steps';
import { type Cargo, MONEY, type Money, PRICES } from './goods';
import { Level44Money } from './money';
import { DISH } from './places';
import type { levelMap44 } from './rules';

const lying = (hand: Hand) =>
  hand.map.showItemNode.children.filter(({ active, state }) => active && !state.tss?.isPutOver);

function waitFor(hand: Hand<levelMap44>, turn: levelMap44['turn']) {
  for (let i = 0; i < 40 && hand.map.turn !== turn; i++) hand.wait(0.5);
}

/** Scans all goods. Takes a product again if it has missed the scanner. */
async function scan(hand: Hand<levelMap44>, isTold = false) {
  for (let i = 0; i < 20 && hand.map.turn === 'scanning'; i++) {
    const [thing, ...others] = lying(hand).reverse();
    if (isTold && !others.length) {
      // All other goods show their prices now.
      hand.wait(0.5);
      const prices = hand.map.showItemNode.children.map(({ name }) => PRICES[name as Cargo]);
      const total = prices.reduce((sum, price) => sum + price, 0);
      await hand.mark(`1 ${thing!.name} (→activeArea) "扫码，例如${prices.join('+')}=${total}元"`);
    }
    hand.drag(thing!, 'activeArea');
  }
}

async function cashUp(hand: Hand<levelMap44>, isTold: boolean) {
  hand.tap('收银按键');
  hand.wait(1);
  for (let i = 0; i < 20 && hand.map.turn === 'paying'; i++) {
    const [note] = lying(hand);
    if (!note) continue;
    const { slot } = note.getComponent(Level44Money)!;
    if (isTold) await hand.mark(`2 ${note.name}${wayTo(slot)} "按收银，收下客人的钱"`);
    isTold = false;
    hand.drag(note, slot);
  }
}

/** Gives the change, starting with the largest notes. */
async function giveChange(hand: Hand<levelMap44>, isTold: boolean) {
  const owed = hand.map.due;
  for (let i = 0; i < 40 && hand.map.turn === 'changing'; i++) {
    const { due, drawer, sum } = hand.map;
    const name = Object.entries(MONEY)
      .sort((a, b) => b[1] - a[1])
      .find(([, value]) => value <= due)![0];
    const slot = drawer.child(name) as Node;
    const spot = hand.at(DISH.x - 200 + (i % 6) * 80, DISH.y);
    // Show the last note or coin in the hint, when the rest of the change lies in the dish.
    if (isTold && MONEY[name as Money] === due)
      await hand.mark(`3 ${name}${wayTo(spot)} "找零，例如${owed + sum}-${sum}=${owed}元"`);
    hand.drag(slot.children.at(-1)!, spot);
  }
}

/** A typical error when adding up four prices; usually none. */
const slip = () => (notices(70) ? 0 : [-10, -1, -0.5, 0.5, 1, 10][draw(6)]!);

/** Adds up the prices and puts the change into the dish. Adds up again if the customer does not say thank you. */
function countOut(hand: Hand<levelMap44>) {
  for (let count = 0; count < 6 && hand.map.turn === 'changing'; count++) {
    think(hand, 7);
    const error = slip();
    for (let moves = 0; moves < 14 && hand.map.turn === 'changing' && hand.map.due + error !== 0; moves++) {
      const due = hand.map.due + error;
      const lies = lying(hand).filter((node) => node.getComponent(Level44Money));
      if (due < 0 && lies.length) {
        const note = lies.at(-1)!;
        hand.drag(note, hand.map.drawer.child(note.name)!);
      } else {
        const [name] = Object.entries(MONEY)
          .sort((a, b) => b[1] - a[1])
          .find(([, value]) => value <= due) ?? ['15'];
        const { x, y } = DISH;
        hand.drag(hand.map.drawer.child(name!)!.children.at(-1)!, hand.at(x - 170 + draw(5) * 85, y));
      }
      think(hand, 0.8);
    }
  }
}

function serveAll(hand: Hand<levelMap44>) {
  for (const _customer of [1, 2, 3]) {
    waitFor(hand, 'scanning');
    for (let i = 0; i < 20 && hand.map.turn === 'scanning'; i++) {
      hand.drag(lying(hand)[0]!, 'activeArea');
      think(hand, 1.5);
    }
    hand.tap('收银按键');
    hand.wait(1.2);
    for (let i = 0; i < 9 && hand.map.turn === 'paying'; i++) {
      const [note] = lying(hand);
      think(hand, 1.5);
      if (note) hand.drag(note, note.getComponent(Level44Money)!.slot);
    }
    countOut(hand);
    if (hand.map.turn !== 'nothing') hand.wait(70);
    if (!hand.isPlaying) return;
  }
  hand.wait(6);
}

/**
 * The number of the customer in the hint. The change for this customer differs from all prices. Otherwise, players
 * could mistake the price on the till's display for the change.
 */
const TOLD = 2;

export default {
  isGame: true,

  async win(hand) {
    hand.inOrder();
    for (const customer of [1, 2, 3]) {
      waitFor(hand, 'scanning');
      // Let all goods come first.
      hand.wait(1);
      if (customer === 1) await hand.mark('card 161,20,760');
      await scan(hand, customer === TOLD);
      await cashUp(hand, customer === TOLD);
      await giveChange(hand, customer === TOLD);
      hand.tap('btnPolybag');
      hand.wait(0.8);
      if (customer === TOLD) await hand.mark('hint "三位客人都这样"');
    }
    for (let i = 0; i < 20 && hand.isPlaying; i++) hand.wait(0.5);
    hand.wait(1);
  },

  newcomer: serveAll,

  async lose(hand) {
    waitFor(hand, 'scanning');
    await scan(hand);
    hand.tap('收银按键');
    hand.wait(70);
  },

  gone: ['菜刀', '收银柜'],
} satisfies Plays<levelMap44>;
