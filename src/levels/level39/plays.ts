import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import type { levelMap39 } from './rules';

/** Taps the part until it is in the middle of the row. */
function bring(hand: Hand<levelMap39>, name: string) {
  const part = hand.map.thing(name)!;
  for (let taps = 0; taps < 6 && hand.map.row.current !== part; taps++) {
    hand.tap(part);
    hand.wait(0.8);
  }
  return part;
}

/** Returns the outline that shows the place of this part. */
const outlineOf = (hand: Hand, name: string) =>
  hand
    .findAll('shapes')
    .flatMap(({ children }) => children)
    .find(({ state }) => state.place?.name === name)!;

function mount(hand: Hand<levelMap39>, name: string) {
  hand.drag(bring(hand, name), outlineOf(hand, name));
  hand.wait(0.3);
}

/** Tries a part too early: it goes back into the row, and the row moves to the part that is needed first. */
const tooEarly = (hand: Hand<levelMap39>, name: string) => hand.inVain(() => mount(hand, name));

async function build(hand: Hand<levelMap39>) {
  for (const part of ['听筒', '马达', '摄像头', '触点', '屏蔽罩', '喇叭']) tooEarly(hand, part);
  mount(hand, '前壳');
  tooEarly(hand, '天线');
  bring(hand, '主板');
  await hand.mark(`1 主板${wayTo(outlineOf(hand, '主板'))} "先装前壳和主板，再装其余"`);
  mount(hand, '主板');
  await hand.mark('board');
  tooEarly(hand, '电池');
  for (const part of ['触点', '电池', '听筒', '马达', '摄像头', '天线', '屏蔽罩']) mount(hand, part);
  const supper = bring(hand, '小鱼干');
  await hand.mark('2 小鱼干 (→-640,-300) "小鱼干丢掉"');
  hand.drag(supper, hand.edge('left', -300));
  hand.wait(0.5);
  mount(hand, '喇叭');
  hand.wait(0.5);
  await hand.mark('card -157,30,700');
  tooEarly(hand, '电话卡');
  await hand.mark('3 手机背 (→0,28) "盖上后盖"');
  hand.drag(hand.find('手机背'), hand.at(0, 28));
  hand.wait(1.2);
  await hand.mark('front');
  bring(hand, '电话卡');
  await hand.mark(`4 电话卡${wayTo(outlineOf(hand, '电话卡'))} "插上电话卡"`);
  mount(hand, '电话卡');
  hand.wait(3.5);
  await hand.mark('paws');
  hand.wait(2);
  await hand.mark('ringing');
  await hand.mark('5 贴膜 (→-500,0) "撕掉贴膜"');
  hand.drag(hand.find('贴膜'), hand.edge('left', 0));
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
    await hand.mark('6 btn1 (tap)');
    press(hand, 'btn1');
    await hand.mark('7 btn5 (tap) "再按星号，按错就输"');
    press(hand, 'btn1', 'btn5');
    await hand.mark('8 btn2 (tap) "最后按绿键"');
    press(hand, 'btn2');
    hand.wait(1);
    await hand.mark('hint');
    hand.wait(2);
  },

  /** A wrong key ends the call. */
  async lose(hand) {
    await build(hand);
    press(hand, 'btn5', 'btn1', 'btn2');
    hand.wait(1);
  },

  gone: ['手机背', '贴膜', '击掌', '揭我'],
  seen: ['手机', '手机亮'],
} satisfies Plays<levelMap39>;
