import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    // Nothing is wet yet.
    hand.gone('水渍');
    await work(
      hand,
      {
        async 晾() {
          await hand.mark('17 role (→posNode) "挂上架子"');
          hand.drag('role', 'posNode');
          // The carpet rises into the air with the cat.
          hand.wait(1.5);
          await hand.mark('card');
          await hand.mark('hint "挂好，它就飞啦"');
        },
      },
      // The carpet is washed five times. The hint shows only the first time, since the others work the same way.
      { 0: '喷满皂液', 1: '刷满泡沫', 2: '这样洗5遍，工具会换', 15: '吸干水' },
      // A dirty carpet must not be hung up, and one wipe must not dry it.
      { 0: (hand) => hand.drag('role', 'posNode'), 15: (hand) => hand.use('吸水机', '水渍') },
    );
  },

  gone: ['皂液', '泡沫', '水'],
} satisfies Plays;
