import type { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

const DISHES = ['葱', '蒜', '姜', '辣椒'];

async function knob(hand: Hand, step: number) {
  hand.wait(0.6);
  await hand.mark(`${step} 开关 (tap)`);
  hand.tap('开关');
}

export default {
  async win(hand) {
    await hand.mark('card 0,-20,780');
    await work(hand, {
      async 0(hand) {
        await hand.mark('0 水枪 (→泥)');
        await hand.rub('水枪', '泥');
      },
      async 虾线() {
        await hand.mark('3 虾线 (→0,340)');
        hand.drag('虾线', hand.at(0, 340));
        hand.wait(0.8);
        await hand.mark('hint');
      },
      点火: (hand) => knob(hand, 4),
      async 7(hand) {
        await hand.mark('7 葱 (→锅口) "四样都放"');
        for (const dish of DISHES) hand.drag(dish, '锅口');
      },
      async 8(hand) {
        const { jobs } = hand.map;
        await hand.mark(`8 ${jobs[0]!.work.tool} (→锅口) "四样都倒，顺序随意"`);
        for (const { work } of [...jobs]) {
          hand.drag(work.tool!, '锅口');
          hand.until(() => !hand.map.jobs.some((job) => job.work === work));
        }
      },
      关火: (hand) => knob(hand, 11),
    });
  },

  /** Uses the scissors before the crayfish is washed. */
  lose: misuse('剪刀', '开背'),

  gone: ['单子', '猫手', '剪线', '开背', '开关', '做法'],
  seen: ['熟虾', '虾线'],
} satisfies Plays<levelStepMap>;
