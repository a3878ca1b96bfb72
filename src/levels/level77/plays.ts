import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { LIFTED, type levelMap77, SCRAPED } from './rules';

/** Scrapes the wood until there is enough powder. */
async function scrape(hand: Hand<levelMap77>) {
  await hand.mark('0 香刀 (→沉香) "慢慢刮三下"');
  for (let tries = 0; !hand.map.isScraped && tries < 5; tries++) {
    await hand.rub('香刀', '沉香', { gap: 60, mark: tries ? '' : 'scraped' });
    hand.wait(0.6);
  }
  await hand.mark('enough');
}

export default {
  async win(hand) {
    await work(
      hand,
      {
        [SCRAPED]: scrape,
        async [LIFTED](own) {
          own.wait(0.6);
          await own.mark('7 香篆 (→-96,230)');
          own.drag('香篆', own.at(-96, 230));
          own.wait(0.5);
          await own.mark('card 香');
        },
      },
      undefined,
      // Both moves come too early, and must fail. A single stroke of the knife is not enough. The mould must not come
      // off before it is full.
      { [SCRAPED]: () => hand.use('香刀', '沉香'), 5: (own) => own.drag('香篆', own.at(-96, 230)) },
    );
    hand.wait(4);
    await hand.mark('verse');
  },

  /** Uses the feather before the ash has been stirred. */
  async lose(hand) {
    await scrape(hand);
    hand.wait(1.6);
    await misuse('羽扫', '香炉')(hand);
  },

  gone: ['沉香', '刀痕', '木花', '硬灰', '粉线', '火苗'],
  seen: ['香炉', '平灰', '诗1', '诗2', '香'],
} satisfies Plays<levelMap77>;
