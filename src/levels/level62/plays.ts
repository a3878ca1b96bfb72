import { newcomerEye, serveCut } from '../../play/cutting';
import type { Plays } from '../../play/hand';
import type { levelMap62 } from './rules';

export default {
  isGame: true,

  async win(hand) {
    const { map } = hand;
    for (const customer of [1, 2, 3]) {
      // The customer orders after reaching the counter.
      for (let i = 0; i < 20 && !(map._currentPerson === customer && map.isOrdering); i++) hand.wait(0.5);
      if (customer === 1) {
        hand.wait(0.4);
        await hand.mark('card -300,-20,660');
        hand.tap('xiaopiaoBack');
        hand.wait(0.4);
        await hand.mark(`1 price "例如${map.money}÷15×50=${Math.round((map.money / 15) * 50)}克"`);
        hand.tap(hand.at(300, 300));
        hand.wait(0.3);
      }
      const weight = (map.money / 15) * 50;
      if (customer === 2) await serveCut(hand, weight * 0.6, 0.03);
      const cut = `整块10万克，切${Math.round(weight)}克`;
      const says = [{ cut, weigh: '放到秤上' }, { weigh: '不够？再切一片添上' }][customer - 1];
      await serveCut(hand, weight, 0.03, says);
      await hand.mark(customer === 2 ? 'hint "多了？拿回来切掉些"' : `customer ${customer}`);
    }
    hand.wait(4);
  },

  async newcomer(hand) {
    const { map } = hand;
    const goesOn = () => map.isPlaying && !hand.findAll('addTimeWindow').length;
    while (goesOn()) {
      hand.wait(0.5);
      if (map.isOrdering) await serveCut(hand, (map.money / 15) * 50, 0.03, {}, newcomerEye(hand));
    }
    hand.wait(8);
  },
} satisfies Plays<levelMap62>;
