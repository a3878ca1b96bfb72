// How level 44 is played.

import type { Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import { MONEY, type Money } from './goods';
import { level44Money } from './money';
import { DISH } from './places';
import type { levelMap44 } from './rules';

const map = () => Lite.myGame.map as levelMap44;

const lying = () => map().showItemNode.children.filter(({ active, state }) => active && !state.tss?.isPutOver);

function waitFor(hand: Hand, phase: levelMap44['phase']) {
  for (let i = 0; i < 40 && map().phase !== phase; i++) hand.wait(0.5);
}

/** Whatever slips off the scanner is taken again. */
function scan(hand: Hand) {
  for (let i = 0; i < 20 && map().phase === 'scanning'; i++) hand.drag(lying()[0]!, 'activeArea');
}

function cashUp(hand: Hand) {
  hand.tap('收银按键');
  hand.wait(1);
  for (let i = 0; i < 20 && map().phase === 'paying'; i++) {
    const [note] = lying();
    if (note) hand.drag(note, note.getComponent(level44Money)!.slot);
  }
}

/** The largest notes first. */
async function giveChange(hand: Hand, isFirst: boolean) {
  for (let i = 0; i < 40 && map().phase === 'changing'; i++) {
    const { due, drawer } = map();
    const name = Object.entries(MONEY)
      .sort((a, b) => b[1] - a[1])
      .find(([, value]) => value <= due)![0];
    if (isFirst && MONEY[name as Money] === due) await hand.mark('hint');
    const slot = drawer.child(name) as Node;
    hand.drag(slot.children.at(-1)!, hand.at(DISH.x - 170 + (i % 5) * 85, DISH.y));
  }
}

export default {
  async win(hand) {
    hand.inOrder();
    for (const customer of [1, 2, 3]) {
      waitFor(hand, 'scanning');
      if (customer === 1) await hand.mark('card');
      scan(hand);
      if (customer === 2) await hand.mark('scanned');
      cashUp(hand);
      await giveChange(hand, customer === 1);
      hand.tap('btnPolybag');
      hand.wait(0.8);
      if (customer === 1) await hand.mark('served');
    }
    hand.wait(6);
  },
  lose(hand) {
    waitFor(hand, 'scanning');
    scan(hand);
    hand.tap('收银按键');
    hand.wait(70);
  },
} satisfies Plays;
