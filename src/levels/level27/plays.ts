import type { Plays } from '../../play/hand';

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

const LITTER = ['纸团', '糖', '骨头'];

export default {
  async win(hand) {
    hand.inVain('bind3', 'bind15', 'bind17');
    for (const litter of LITTER) hand.inVain(() => hand.drag(litter, hand.find('垃圾桶/target')));
    for (const thing of THINGS.slice(0, 7)) hand.put(thing);
    await hand.mark('half');
    for (const thing of THINGS.slice(7)) hand.put(thing);
    for (const thing of ['bind3', 'bind15', 'bind17']) hand.put(thing);
    await hand.mark('1 骨头 (→垃圾桶)');
    await hand.mark('2 ticket19 (→ticket1)');
    await hand.mark('hint "骨头、纸团、糖都进桶，画全擦掉"');
    for (const litter of LITTER) hand.drag(litter, hand.find('垃圾桶/target').toWorld());
    // Strokes that miss by a few millimetres leave gaps, so rub again over what is left.
    for (const drawing of ['ticket1', 'ticket2', 'ticket3', 'ticket4'])
      for (let tries = 0; tries < 4 && hand.findAll(drawing).length; tries++) await hand.rub('ticket19', drawing);
    hand.wait(1.5);
    await hand.mark('card 0,-145,600');
  },
} satisfies Plays;
