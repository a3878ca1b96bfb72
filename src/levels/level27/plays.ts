// How level 27 is played.

import type { Hand, Plays, Spot } from '../../play/hand';

const THINGS = [
  '垃圾桶',
  '小熊',
  '抱枕',
  '4',
  '16',
  '18',
  '闹钟',
  '拖鞋',
  '吉他',
  '书包',
  '上衣',
  '裙子',
  '帽子',
  '足球',
];

/** Rubs the towel over each drawing, line by line, and brings it back to its hook. */
function wipe(hand: Hand) {
  const way: Spot[] = [];
  for (const layer of hand.find('涂鸦').children) {
    const { left, right, top, bottom } = layer.box();
    const step = 30;
    for (let y = top, side = 0; y > bottom - step; y -= step, side = 1 - side) {
      way.push(layer.toWorld({ x: side ? right : left, y }), layer.toWorld({ x: side ? left : right, y }));
    }
  }
  const hook = hand.find('ticket19');
  hand.drag(hook, ...way, hook.toWorld());
}

export default {
  async win(hand) {
    for (const thing of THINGS.slice(0, 7)) hand.put(thing);
    await hand.mark('half');
    for (const thing of THINGS.slice(7)) hand.put(thing);
    for (const thing of ['bind3', 'bind15', 'bind17']) hand.put(thing);
    for (const litter of ['纸团', '糖', '骨头']) hand.drag(litter, hand.find('垃圾桶/target').toWorld());
    await hand.mark('before the towel');
    wipe(hand);
    hand.wait(0.5);
  },
} satisfies Plays;
