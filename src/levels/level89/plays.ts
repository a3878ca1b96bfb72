import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

/**
 * The steps of which `work` takes pictures for the hint. `win` itself takes the pictures of steps 6, 7 and 14. The
 * hammer is left out, because it explains itself. The underside of the crab is left out, because it repeats earlier
 * steps.
 */
const NEW = { 0: '', 1: '', 2: '', 4: '', 5: '', 8: '', 9: '', 10: '' };

export default {
  async win(hand) {
    await hand.mark('card -10,10,880');
    await work(
      hand,
      {
        async 中线(hand) {
          hand.wait(0.4);
          await hand.mark('6 剪刀 (→中线)');
          hand.drag('剪刀', '中线');
        },
        async 蟹膏(hand) {
          await hand.rub('勺子', '蟹膏', { mark: '' });
          // Stop beside the bowl, so that the picture for the hint shows the whole spoon and its roe.
          const [spoon, bowl] = [hand.find('勺子'), hand.find('碗').toWorld()];
          const grip = hand.hold(spoon);
          for (const high of [190, -10]) grip.go({ x: bowl.x - 280, y: bowl.y + high });
          await hand.mark('7 勺子 (→碗)');
          grip.go(bowl);
          grip.release();
        },
        开饭: (hand) => hand.rub('勺', '肉', { mark: '14 勺 (→调料)' }),
      },
      NEW,
    );
    await hand.mark('hint');
  },

  gone: ['中线', '剪线', '一勺', '碗1', '肉堆', '管'],
  seen: ['食客', '调料', '柠檬', '海', '壳'],
} satisfies Plays;
