import type { Hand, Plays } from '../../play/hand';

const BY_DOOR = {
  left: ['木吉他', '影碟机'],
  middle: ['投影仪', '相机', '拍立得', '收录机', '低音炮', '摄像机', '音箱', '音箱', '功放'],
  right: ['无人机', '遥控器', 'VR盒', '唱片套1', '唱片套2'],
};

const placeOf = (hand: Hand, name: string) => hand.find('view').child(`hideItemNode/${name}`)!;

/** Fills the case and the sleeves, which has to come first. */
function pack(hand: Hand) {
  hand.drag('VR眼镜', 'VR盒');
  for (const side of [-69, 69]) hand.drag('手柄', hand.find('VR盒').toWorld({ x: side, y: 0 }));
  for (const i of [1, 2]) hand.drag(`唱片${i}`, `唱片套${i}`);
}

const turn = (hand: Hand) => {
  for (const latch of Object.keys(BY_DOOR)) hand.tap(latch);
  hand.wait(0.6);
};

export default {
  async win(hand) {
    await hand.mark('1 唱片1 (→唱片套1) "先装好唱片和VR"');
    hand.inVain('VR盒', '唱片套1', '唱片套2');
    pack(hand);
    const loose = Object.values(BY_DOOR).flat();
    hand.inVain(
      ...loose.filter((name) => name !== 'VR盒'),
      () => hand.drag('电吉他', placeOf(hand, '电吉他')),
      // Pull the full case by its rim.
      () => hand.drag(hand.find('VR盒').toWorld({ x: 0, y: 46 }), placeOf(hand, 'VR盒')),
    );
    await hand.mark('2 middle (tap) "点金钮，开三扇门"');
    turn(hand);
    hand.inVain('功放');
    hand.drag('电吉他', placeOf(hand, '电吉他'));
    for (const thing of loose) hand.put(thing);
    await hand.mark('3 雨伞 (→湿衣篮) "放好东西，湿的扔进蓝筐"');
    hand.drag('雨伞', '湿衣篮');
    hand.drag('袜子', hand.edge('left', -320));
    await hand.mark('4 middle (tap) "三扇门都关上"');
    turn(hand);
    await hand.mark('5 plug (tap) "点黄色闪电，拿出插头"');
    hand.tap('plug');
    hand.wait(0.6);
    await hand.mark('6 插头 (→插座) "最后插上"');
    hand.drag('插头', '插头2');
    hand.wait(2);
    await hand.mark('hint');
    await hand.mark('card -310,18,312');
  },

  /** Plugs in the cabinet while a door is open. */
  async lose(hand) {
    hand.tap('middle');
    hand.put('投影仪');
    hand.tap('plug');
    hand.wait(0.6);
    hand.drag('插头', '插头2');
    hand.wait(0.8);
    await hand.mark('why');
    hand.wait(0.4);
    await hand.mark('spark');
    hand.wait(1.5);
    await hand.mark('smoke');
    hand.wait(3);
  },

  seen: ['柜中'],
} satisfies Plays;
