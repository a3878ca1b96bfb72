// The crocodile in the evening river, the magpie, our cat in a tub, and the magpies' bridge.

import { tipOf } from '../../art/tools/tips';
import { Animated, type Effect, forever, inTurn, Node, Particles, Sprite, sineInOut, to } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import { festival } from './festival';
import hint from './hint.webp';
import { Patient } from './patient';
import { pic, sheet } from './pictures';
import { BAD_PLACE, EYES, GAPS } from './places';
import { levelMap48 } from './rules';
import sounds from './sounds';

const bobs = (y: number) =>
  forever(inTurn(to(1.3, { y: y + 9, angle: 1.5 }, sineInOut), to(1.3, { y, angle: -1.5 }, sineInOut)));

const JET: Effect = {
  pictures: [effects('streak'), effects('drop')],
  rate: 90,
  life: [0.14, 0.2],
  area: [6, 8],
  direction: [176, 190],
  speed: [420, 620],
  size: [[0.4, 0.8], 1],
  fade: [0.9, 0.9, 0.3],
  turn: [176, 190],
  tints: [0xa9e3ff, 0xd9f3ff, 0xffffff],
};

function crocodile() {
  return new Node('role', { x: -126, y: -82 }).add(
    new Sprite('鳄鱼', pic('鳄鱼'), { y: 10 }),
    ...EYES.flatMap((place) => [
      new Sprite('瞳', pic('瞳'), place),
      new Sprite('心眼', pic('心眼'), { ...place, active: false }),
      new Sprite('眼皮', pic('眼皮'), { ...place, active: false }),
    ]),
    ...GAPS.map(({ x, y, angle }) => new Sprite('缺', pic('缺'), { x, y, angle, active: false })),
    ...GAPS.map(({ x, y, angle }) => new Sprite('新牙', pic('新牙'), { x, y, angle, active: false })),
    ...GAPS.map(({ x, y, angle }) => layer('补', pic('补')).set({ x, y, angle })),
    layer('茶渍', pic('茶渍')).set({ y: -26 }),
    layer('磨', pic('磨')).set(BAD_PLACE),
    layer('蛀', pic('蛀')).set(BAD_PLACE),
    layer('蓝胶', pic('蓝胶')).set({ y: -26 }),
    layer('糖', pic('糖')).set({ y: -16 }),
    layer('剩饭', pic('剩饭')).set({ y: -16 }),
  );
}

/** Our cat in a floating tub. It wants to watch from close by, but not too close. */
const ferry = (x: number, y: number) =>
  new Node('木盆', { x, y })
    .add(new Sprite('盆', pic('木盆')), ...catBehind(0, 40, 0.5))
    .with(Animated, { actions: [bobs(y)] });

const TRAY = { x: 492, y: -78 };
const [TOP, LOW] = [TRAY.y + 108, TRAY.y - 104];

function level48() {
  const magpie = new Sprite('喜鹊', pic('嫌弃'), { x: -566, y: 76, anchorY: 0, scale: 0.82 });
  const roleNode = crocodile().with(Patient, { beloved: magpie });
  const drill = new Node('磨牙器', { x: TRAY.x - 6, y: TOP, width: 56, height: 170 }).add(
    new Node('trigger', { y: 66, width: 24, height: 24 }),
    new Sprite('头', pic('磨牙器')),
  );
  const things = [
    new Sprite('盘', pic('tray'), TRAY),
    tool(
      '水枪',
      pic('水枪'),
      TRAY.x - 74,
      TRAY.y - 104,
      [-150, 10, 30, 30],
      new Particles('水柱', JET, { x: -66, y: 20 }),
    ),
    tool(
      '刮刀',
      pic('刮刀'),
      TRAY.x - 96,
      TOP,
      [0, 76, 24, 24],
      new Sprite('补料', pic('补料'), { y: 72, active: false }),
    ),
    drill,
    tool(
      '蓝光灯',
      pic('蓝光灯'),
      TRAY.x + 84,
      TOP,
      [0, 70, 24, 24],
      new Sprite('光', pic('光'), { y: 84 }),
      new Sprite('闪', pic('光'), { y: 70, active: false }),
    ),
    tool('牙膏', pic('牙膏'), TRAY.x + 34, LOW, [tipOf('tube').x, tipOf('tube').y, 20, 20]),
    tool('牙刷', pic('牙刷'), TRAY.x + 104, LOW, [tipOf('toothbrush').x, tipOf('toothbrush').y, 24, 30]),
  ];
  const bridge = festival();
  const parts = levelParts(pic('room'), { behind: [magpie, roleNode, ferry(-540, -306)], things, front: [bridge] });
  return levelRoot(48, parts).with(levelMap48, {
    ...parts,
    roleNode,
    magpie,
    bridge,
    patient: roleNode.getComponent(Patient)!,
  });
}

export default levelBundle(48, { map: level48, sheet, hint, sounds });
