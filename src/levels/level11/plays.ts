import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await work(
      hand,
      {
        async 翻面() {
          hand.gone('泥', '果酱', '茶渍', '灰', '皂液', '泡沫', '脸1');
          await hand.mark('13 role (→-30,240) "往上抛，翻面"');
          hand.drag(hand.at(-30, -60), hand.at(-30, 200));
          hand.wait(1.6);
        },
      },
      // The hint shows the first round of washing, the throw, and one step on the other side. All other rounds are the
      // same with other tools.
      { 0: '喷满皂液', 1: '刷满泡沫', 2: '这样洗4遍，工具会换', 15: '背面同样洗2遍' },
      // A single stroke of the squeegee must not be enough.
      {
        2: (hand) => hand.drag('刮水器', hand.at(-200, -40), hand.at(160, -40)),
        // By now, the bear looks happier: its sad face is gone.
        5: (hand) => hand.gone('脸1'),
      },
    );
    // The rug turns over again, and the cat lies down on it.
    hand.wait(2.6);
    await hand.mark('card -40,-39,730');
    await hand.mark('hint');
  },

  gone: ['脸1', '皂液', '泡沫', '里子', '水', '背'],
  seen: ['脸3'],
} satisfies Plays;
