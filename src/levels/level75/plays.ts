import type { Hand, Plays } from '../../play/hand';
import { ringsAt } from '../../play/steps';
import { misuse, work } from '../../play/work';
import { WHITE_HAIRS } from './places';
import { DRIED, type levelMap75, OFF, ON } from './rules';

async function takeOff(hand: Hand) {
  hand.wait(0.4);
  await hand.mark('0 旧结 (→首饰盒)');
  hand.drag('旧结', '首饰盒');
  hand.wait(0.4);
}

/**
 * Pulls out a white hair. Before the first one, takes a picture for the hint. Rings in this picture mark all other
 * white hairs.
 */
async function pullWhiteHair(hand: Hand<levelMap75>) {
  const hairs = hand.map.named('白毛').filter(({ state }) => !state.isOver);
  const [hair, ...others] = hairs.reverse();
  const tweezers = hand.find('镊子');
  const grip = hand.hold(tweezers);
  grip.go(hand.aim(hair!.toWorld(), hair!));
  if (others.length === WHITE_HAIRS.length - 1)
    await hand.mark(`8 镊子${ringsAt(others.map((other) => other.toWorld()))} "一根根拔掉白发"`);
  grip.release();
}

export default {
  win: (hand) =>
    work(
      hand,
      {
        [OFF]: takeOff,
        async 6(own) {
          own.wait(0.5);
          await own.mark('sheep');
          await own.rub('花洒', '泡沫', { mark: '6 花洒 "冲掉泡沫"' });
          await own.mark('hint');
        },
        8: pullWhiteHair,
        [DRIED]: () => hand.rub('吹风机', '顺毛', { gap: 110, mark: '9 吹风机' }),
        async [ON](own) {
          own.wait(0.4);
          await own.mark('10 新首饰盒/花 (→影花)');
          own.drag('新首饰盒/花', own.find('影花'));
          own.wait(1.5);
          await own.mark('card');
        },
      },
      undefined,
      // Before step `DRIED`, check that a single puff of air does not dry the mane.
      { [DRIED]: () => hand.use('吹风机', '顺毛') },
    ),

  /** Uses the shampoo before the mane is combed. */
  async lose(hand) {
    await takeOff(hand);
    await misuse('洗发水', '头')(hand);
  },

  gone: ['顺毛', '旧结', '首饰盒', '发丝', '洗发水液', '新首饰盒'],
  seen: ['蓬毛', '雏鸟', '花'],
} satisfies Plays<levelMap75>;
