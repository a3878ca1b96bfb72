import type { Node } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import type { Part } from './places';
import type { levelMap46 } from './rules';
import { capOf } from './things';

const CAP = '雪碧瓶子/盖子';

/** Cuts out everything in one drag, and puts caps on three screws. */
async function prepare(hand: Hand<levelMap46>) {
  await hand.mark('1 剪刀 (→蓝瓶子) "虚线都剪开"');
  hand.drag('剪刀', ...hand.map.uncut.map(({ node }) => node));
  await hand.mark('2 盖子 (→固定螺丝) "只拿3个瓶盖，留1个"');
  const screws = [hand.find('固定螺丝'), ...hand.findAll('链接螺丝')];
  for (const screw of screws.slice(0, 3)) {
    const cap = hand.findAll(CAP).at(-1);
    if (cap && !capOf(screw)) hand.drag(cap, screw);
  }
}

const put = (hand: Hand, count: number, part: Part) => {
  for (let i = 0; i < count; i++) hand.put(part);
};

/** Returns the first free place of this kind. */
const freePlace = (hand: Hand, part: Part) =>
  hand.map.hideItemNode.children.find(({ name, state }) => name === part && !state.lock);

/** Places a bottle with or without a cap. `hand.put` cannot tell them apart: all bottles have the same name. */
function putBottle(hand: Hand<levelMap46>, isCapped: boolean) {
  const bottle = hand.map.bottlesLeft.find((one) => Boolean(capOf(one)) === isCapped);
  const place = freePlace(hand, '雪碧瓶子');
  if (bottle && place) hand.drag(bottle, place);
}

/** Whether a place is free, and everything that it needs is in place. */
const isReady = ({ state }: Node) => !state.lock && state.after?.every((first) => first.state.lock);

/** Parts that cannot be placed at the start, because something else has to come first. */
const EARLY: Part[] = ['胶带', '雪碧瓶子', '链接螺丝', '固定螺丝', '白纸', '红纸', '小白瓶子', '蓝瓶子'];

export default {
  leaveAlone: ['链接螺丝', '固定螺丝', '盖子'],

  async win(hand) {
    // Nothing can be placed yet: bottles with caps cannot be engines, and all other parts need something else first.
    for (const part of EARLY) hand.inVain(() => hand.drag(part, freePlace(hand, part)!));
    await prepare(hand);
    await hand.mark('3 链接螺丝 (→固定螺丝) "没盖的短螺丝接上去"');
    hand.drag('链接螺丝', '固定螺丝');
    await hand.mark(`4 雪碧瓶子${wayTo(freePlace(hand, '雪碧瓶子')!)} "没盖的瓶子放下面"`);
    for (let i = 0; i < 3; i++) putBottle(hand, false);
    await hand.mark(`5 链接螺丝/盖子${wayTo(freePlace(hand, '链接螺丝')!)} "短螺丝夹在瓶口"`);
    put(hand, 2, '链接螺丝');
    await hand.mark(`6 固定螺丝${wayTo(freePlace(hand, '固定螺丝')!)} "长的横在上面"`);
    put(hand, 1, '固定螺丝');
    const { looseCap } = hand.map;
    if (looseCap) hand.tap(looseCap);
    await hand.mark(`7 ${CAP}${wayTo(freePlace(hand, '雪碧瓶子')!)} "带盖的放最上"`);
    putBottle(hand, true);
    put(hand, 4, '白纸');
    put(hand, 4, '红纸');
    put(hand, 1, '蓝瓶子');
    put(hand, 1, '小白瓶子');
    await hand.mark('8 胶带 (→92,-106) "全装好后，贴满虚线框"');
    hand.inOrder();
    for (const place of hand.map.hideItemNode.children) if (isReady(place)) hand.drag('胶带', place);
    hand.wait(0.5);
    await hand.mark('hint');
    hand.wait(4);
    await hand.mark('card 0,30,620');
    hand.tap('箱');
    hand.wait(0.6);
    hand.tap('按钮');
    hand.wait(1.2);
    await hand.mark('count');
    hand.wait(2.2);
    await hand.mark('lift-off');
    for (const moment of [1, 1.6, 2, 3.1, 1.4, 2.4]) {
      hand.wait(moment);
      await hand.mark('flight');
    }
    hand.wait(2);
  },

  /**
   * Puts the last cap on a fourth screw, although a bottle needs this cap. The cap clings to its bottle at the first
   * try.
   */
  async lose(hand) {
    await prepare(hand);
    const [last] = hand.findAll(CAP);
    const screw = hand.findAll('链接螺丝').at(-1)!;
    hand.drag(last!, screw);
    hand.wait(0.2);
    await hand.mark('clings');
    hand.tap(last!);
    hand.wait(0.6);
    await hand.mark('taken off');
    hand.drag(last!, screw);
    hand.wait(0.5);
    await hand.mark('foams over');
    hand.wait(1);
  },

  gone: ['缺盖', '裁线', '刃右', '刃左', '缺尾', '胶条'],
  seen: ['猫光', '鱼光', '心光', '爪光', '云'],
} satisfies Plays<levelMap46>;
