import type { Hand, Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';

const BIG = ['钳子', '扳手', '螺丝刀1', '螺丝刀2', '套筒盒'];
const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

/** Drives in one screw after the other, without putting down the screwdriver. */
async function driveIn(hand: Hand) {
  const driver = hand.find('螺丝刀1');
  const screws = hand.find('猫门').children.filter(({ name }) => name === '螺丝');
  const grip = hand.hold(driver);
  for (const [i, screw] of screws.entries()) {
    grip.go(screw.toWorld());
    hand.wait(0.5);
    if (i === 1) await hand.mark('4 螺丝刀1 "对准每颗停一秒，拧紧"');
    hand.wait(0.6);
  }
  return grip;
}

export default {
  async win(hand) {
    await hand.mark('card 猫门');
    await hand.mark('1 钳子 (→-476,142) "先全部放进工具箱"');
    for (const thing of BIG) hand.put(thing);
    await hand.mark('half');
    hand.inVain(() => hand.drag('套筒1', hand.map.hideItemNode.child('套筒9')!));
    await hand.mark('2 套筒1 (→hideItemNode/套筒1) "套筒按大小放"');
    for (const thing of [...numbered('套筒', 9), ...numbered('刀头', 7)]) hand.put(thing);
    for (let i = 0; i < 4; i++) hand.put('螺丝');
    hand.wait(1);
    await hand.mark('all put away');
    hand.inOrder();
    for (const [i, hole] of hand.findAll('孔').entries()) {
      const screw = hand.findAll('螺丝').find(({ parent }) => parent?.name === 'showItemNode')!;
      if (!i) await hand.mark(`3 螺丝${wayTo(hole)} "孔亮了，再放上螺丝"`);
      hand.drag(screw, hole);
    }
    hand.wait(0.5);
    const grip = await driveIn(hand);
    await hand.mark('turning');
    grip.release();
    hand.wait(1.6);
    await hand.mark('hint');
    hand.wait(3);
  },

  gone: ['孔'],
} satisfies Plays;
