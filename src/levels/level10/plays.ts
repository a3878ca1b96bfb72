import type { Hand, Plays } from '../../play/hand';

const PARTS = [
  'bindOver1_CPU',
  'bindClick2_内存条',
  'bindClick3_显卡',
  'click2_风扇',
  'click3_硬盘',
  'click5_水冷散热',
];

const slide = (hand: Hand, way: number) => {
  const lid = hand.find('机箱盖');
  hand.drag(lid.toWorld({ x: 190, y: 0 }), lid.toWorld({ x: 190 + way, y: 0 }));
  hand.wait(1);
};

/** Drags a part to its place on the board or in the case. */
const mount = (hand: Hand, name: string) => {
  const board = hand.find('主板1');
  const place = board.child(name) ?? hand.find('view').child(`hideItemNode/${name}`)!;
  hand.drag(name, place.toWorld());
};

export default {
  async win(hand) {
    // The glass lid is still shut.
    for (const part of [...PARTS, '电源4']) hand.inVain(() => mount(hand, part));
    await hand.mark('1 机箱盖 (→-380,0) "先拉开玻璃门"');
    slide(hand, -200);
    // The cooler needs the processor below it.
    hand.inVain(() => mount(hand, 'click5_水冷散热'));
    for (const part of PARTS) mount(hand, part);
    mount(hand, '电源4');
    await hand.mark('2 机箱盖 (→areaNode) "零件装齐，关上玻璃门"');
    slide(hand, 420);
    await hand.mark('3 插头 (→插头2) "最后插上电源"');
    hand.drag('插头', '插头2');
    hand.wait(0.6);
    await hand.mark('hint');
    await hand.mark('card 390,0,400');
  },

  /** Plugs the computer in while most parts are missing. This causes a short circuit. */
  async lose(hand) {
    slide(hand, -200);
    mount(hand, 'bindOver1_CPU');
    mount(hand, '电源4');
    hand.drag('插头', '插头2');
    hand.wait(0.3);
    await hand.mark('spark');
    hand.wait(1.5);
    await hand.mark('smoke');
  },

  seen: ['插头', '灯'],
} satisfies Plays;
