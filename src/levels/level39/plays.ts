// How level 39 is played.

import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import type { levelMap39 } from './rules';

const mapNow = () => Lite.myGame.map as levelMap39;

/** Taps its way through the row until the part is in the middle. */
function bring(hand: Hand, name: string) {
  const part = mapNow().thing(name)!;
  for (let taps = 0; taps < 6 && mapNow().row.current !== part; taps++) {
    hand.tap(part);
    hand.wait(0.8);
  }
  return part;
}

function mount(hand: Hand, name: string) {
  const part = bring(hand, name);
  // Onto the outline that one sees.
  const outlines = hand.findAll('shapes').flatMap(({ children }) => children);
  hand.drag(part, outlines.find(({ state }) => state.place?.name === name)!);
  hand.wait(0.3);
}

async function build(hand: Hand) {
  // Too early: it goes back, and what is needed comes to the middle.
  mount(hand, '电池');
  for (const part of ['前壳', '主板']) mount(hand, part);
  await hand.mark('board');
  for (const part of ['触点', '电池', '听筒', '马达', '摄像头', '天线', '屏蔽罩']) mount(hand, part);
  hand.drag(bring(hand, '小鱼干'), hand.at(-40, -420));
  hand.wait(0.5);
  mount(hand, '喇叭');
  hand.wait(0.5);
  await hand.mark('card -157,30,700');
  await hand.mark('hint');
  hand.drag(hand.find('手机背'), hand.at(0, 28));
  hand.wait(1.2);
  await hand.mark('front');
  mount(hand, '电话卡');
  hand.wait(3.5);
  await hand.mark('paws');
  hand.wait(2);
  await hand.mark('ringing');
  hand.drag(hand.find('贴膜'), hand.at(-700, 0));
  hand.wait(0.5);
}

const press = (hand: Hand, ...keys: string[]) => {
  for (const key of keys) {
    hand.tap(hand.find(key).toWorld());
    hand.wait(0.4);
  }
};

export default {
  async win(hand) {
    await build(hand);
    press(hand, 'btn1', 'btn1', 'btn5');
    await hand.mark('message');
    press(hand, 'btn2');
    hand.wait(1);
    await hand.mark('answered');
    hand.wait(2);
  },

  /** A wrong key cuts it off. */
  async lose(hand) {
    await build(hand);
    press(hand, 'btn5', 'btn1', 'btn2');
    hand.wait(1);
  },
} satisfies Plays;
