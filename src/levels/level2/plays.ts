import type { Plays } from '../../play/hand';

const FIRST = ['剪刀', '蜡笔', '口红', '闹钟', '饼干', '钥匙', '杯垫'];
const THEN = ['书', '小熊', '咖啡', '香蕉', '耳机', '灯泡'];

export default {
  async win(hand) {
    hand.inVain('咖啡', '耳机', '笔筒');
    for (const thing of FIRST) hand.put(thing);
    await hand.mark('card 口红');
    for (const thing of THEN) hand.put(thing);
    hand.put('笔筒');
    for (const pen of ['铅笔', '画笔', '直尺']) hand.drag(pen, '笔筒');
    hand.wait(0.8);
  },
} satisfies Plays;
