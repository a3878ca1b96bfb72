import type { Hand, Plays } from '../../play/hand';

/** Cuts along the whole dashed line in one stroke. */
function cut(hand: Hand) {
  const carton = hand.find('纸箱');
  const [from, end] = [-130, 130].map((x) => carton.toWorld({ x, y: 40 }));
  hand.drag('美工刀', from!, end!);
}

const PARTS = ['车轮', '车轮', '发动机', '排气管', '挡泥板', '车座', '边箱', '睡袋', '油箱', '车把', '后视镜', '车灯'];

export default {
  async win(hand) {
    await hand.mark('1 美工刀 (→640,-232) "沿胶带划开"');
    cut(hand);
    hand.wait(0.6);
    await hand.mark('carton');
    hand.wait(1.2);
    hand.inVain('绑带1', '绑带2', '钥匙');
    for (const part of PARTS.slice(0, 6)) hand.put(part);
    await hand.mark('half');
    for (const part of [...PARTS.slice(6), '仪表', '绑带1', '绑带2']) hand.put(part);
    await hand.mark('all parts');
    hand.inOrder();
    hand.inVain('油桶');
    await hand.mark('2 钥匙 (→油箱盖) "零件装齐，打开油箱"');
    hand.drag(hand.find('钥匙'), '油箱盖');
    hand.wait(0.5);
    await hand.mark('3 油桶 (→44,140)');
    hand.put('油桶');
    hand.wait(0.4);
    await hand.mark('petrol');
    hand.wait(1.8);
    await hand.mark('4 头盔 (→骑手/body/head)');
    hand.drag('头盔', '骑手/body/head');
    hand.wait(0.6);
    await hand.mark('card 0,50,700');
    await hand.mark('5 钥匙 (→216,164)');
    hand.put('钥匙');
    hand.wait(0.9);
    await hand.mark('hint');
    hand.wait(1.9);
    await hand.mark('leaves');
    hand.wait(2);
  },

  gone: ['划痕', '美工刀', '纸箱开', '汽油'],
} satisfies Plays;
