import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

/** The texts in the hint, by step. Steps with an empty text are shown without words. */
const TOLD = { 1: '刮掉油脂', 2: '叫醒黑头', 3: '', 4: '', 5: '', 6: '', 7: '' };

/** Taps the boy, so that he comes closer. */
function call(hand: Hand) {
  hand.tap('role');
  hand.wait(1);
}

export default {
  async win(hand) {
    call(hand);
    hand.drag('毛巾', '鼻头');
    hand.wait(1);
    await hand.mark('0 毛巾 "热敷鼻子"');
    hand.wait(3.6);
    await work(hand, {}, TOLD);
    hand.wait(0.8);
    await hand.mark('hint');
    hand.wait(1.8);
    await hand.mark('photo');
  },

  /** Puts cream on the pimple too early. */
  async lose(hand) {
    call(hand);
    await misuse('面签棒', '痘痘')(hand);
  },

  gone: ['斗眼', '愁眉', '愁嘴', '毛孔', '痘痘', '鼻霜'],
  seen: ['闭眼', '笑嘴', '相册', '看', '眉'],
} satisfies Plays;
