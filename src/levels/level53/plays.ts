import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { GUEST, type levelMap53 } from './rules';

/** The hint shows all steps. Only the dirt under the nails has a text, because it is easily overlooked. */
const TOLD = Object.fromEntries(Array.from({ length: 11 }, (_, step) => [step, step === 1 ? '抠掉甲泥' : '']));

/**
 * Pulls the crab off the foot with the pliers. This happens as soon as the pliers reach the crab. Therefore, the
 * picture for the hint is taken just before.
 */
async function pinch(hand: Hand) {
  const [pliers, crab] = [hand.find('钳子'), hand.find(GUEST)];
  const { x, y } = crab.toWorld();
  const grip = hand.hold(pliers);
  grip.go({ x: x + crab.width / 2 + 30, y });
  await hand.mark(`${hand.map.itemNumCur} 钳子`);
  grip.go(hand.aim({ x, y }, crab));
  grip.release();
}

export default {
  async win(hand) {
    await hand.mark('card 头');
    await work(hand, { [GUEST]: pinch }, TOLD);
    hand.wait(2.7);
    await hand.mark('hint');
  },

  /** Uses the scraper before the foot is washed. */
  lose: misuse('刮刀', '贝壳'),

  gone: ['小旗', '夹痕', '磨头', '水柱', '药膏', '乳霜'],
  seen: ['爪印', '霜'],
} satisfies Plays<levelMap53>;
