import { APART } from '../../gameform/script/bench/levelTakeApartMap';
import { machines } from '../../play/apart';
import type { Hand, Plays } from '../../play/hand';
import { misuse, ONWARDS, work } from '../../play/work';
import { LITTER, LOST } from './places';
import { CLUTTERED, type levelMap54, UNCOVERED } from './rules';

const ARRIVAL_SECONDS = 2.8;
/** Things that must not be visible on a clean side. */
const DIRT = ['灰', '泡沫', '细沫', '水珠', '水沫'];

/** Cleans all sides. `way` is the arrow that leads to the next side. By default, it is the one that hops. */
export const clean = (hand: Hand<levelMap54>, way?: '上' | '下') =>
  work(
    hand,
    {
      ...machines,
      async [CLUTTERED](own) {
        await own.mark('4 垃圾披萨 (→38,-300) "都扔到车外"');
        for (const name of Object.keys(LITTER)) own.drag(name, own.at(-90, 330));
      },
      async [APART](own) {
        await machines[APART]!(own);
        own.wait(0.6);
      },
      async [UNCOVERED](own) {
        await own.mark('9 私房钱 (→存钱罐) "钱放进存钱罐，其余扔掉"');
        for (const name of Object.keys(LOST)) own.drag(name, own.at(-90, 330));
        own.drag('私房钱', '存钱罐');
        own.wait(0.5);
        await own.mark('paid');
      },
      async [ONWARDS](own) {
        own.gone(...DIRT);
        own.wait(1.6);
        await own.mark('13 上 (tap) "点箭头，洗下一面"');
        own.tap(way ?? own.map.dueThings[0]!);
        own.wait(0.8);
        await own.mark('hint');
      },
    },
    14,
  );

export default {
  async win(hand) {
    hand.wait(ARRIVAL_SECONDS);
    await clean(hand);
    hand.gone(...DIRT);
    hand.wait(0.7);
    await hand.mark('clean below');
    hand.wait(1.8);
    await hand.mark('card -67,40,780');
    await hand.mark('hint');
    hand.wait(1.6);
    await hand.mark('off');
    hand.wait(1.2);
    await hand.mark('next');
  },
  /** Uses the dry rag on the muddy car. */
  async lose(hand) {
    hand.wait(ARRIVAL_SECONDS);
    await misuse('抹布擦', '外面')(hand);
  },

  gone: ['标外面', '标里面', '标底下', '泡沫', '存钱罐', '方向盘'],
  seen: ['熊猫'],
} satisfies Plays<levelMap54>;
