import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

const puts =
  (thing: string, place: string, step = '', words = '') =>
  async (hand: Hand) => {
    if (step) await hand.mark(`${step} ${thing} (→${place})${words}`);
    hand.drag(thing, place);
    hand.wait(1.2);
  };

/**
 * The texts in the hint, by step. Steps with an empty text are shown without words. The steps that repair the second
 * radish are left out, since they are the same as for the first.
 */
const TOLD = { 2: '', 3: '', 4: '先蘸红漆', 11: '', 12: '', 13: '', 14: '', 15: '先蘸棕漆' };

export default {
  async win(hand) {
    await work(
      hand,
      {
        藏钱: puts('钱', '放钱', '0', ' "放进去，合上"'),
        async 合红(own) {
          await puts('红上', '放红上')(own);
          own.gone('钱');
        },
        藏红: puts('红萝卜', '放红萝卜', '5', ' "合上，粘、磨、涂白"'),
        合白: puts('白上', '放白上'),
        async 进门(own) {
          await puts('白萝卜', '放白萝卜', '10')(own);
          await own.mark('card 白萝卜');
        },
      },
      TOLD,
      { 藏钱: (own) => own.drag('红上', '放红上'), 藏红: (own) => own.drag('白上', '放白上') },
    );
    hand.gone('洞', '门瓜子', '门胶水', '门刮刀', '门铲子');
    hand.wait(3.4);
    await hand.mark('hint "最后用铅笔画猫"');
  },

  /** Uses the pencil at the very start. */
  lose: misuse('铅笔', '红/下'),

  gone: ['板后', '桌面', '红毛笔3', '计划', '门瓜子', '门胶水'],
  seen: ['门毛笔11', '门铅笔', '爷爷', '话', '嘘'],
} satisfies Plays;
