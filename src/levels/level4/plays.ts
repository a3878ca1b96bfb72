import type { Plays } from '../../play/hand';

export default {
  async win(hand) {
    hand.inVain('锅盖');
    hand.inVain('茶巾');
    for (const tool of ['叉子', '勺子', '餐刀', '锅铲', '汤勺', '擀面杖', '打蛋器']) hand.put(tool);
    // The order does not matter: a larger bowl slides under a smaller one.
    for (const bowl of ['中碗', '大碗', '小碗']) hand.put(bowl);
    await hand.mark('half');
    hand.put('汤锅');
    hand.put('锅盖');
    await hand.mark('who is it');
    hand.put('茶巾');
    hand.wait(1);
  },
} satisfies Plays;
