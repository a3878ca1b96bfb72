// The box in the rain with the cat in it, and two trays.

import { type Effect, Node, Particles, Sprite } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap29 } from './rules';
import sounds from './sounds';

const RAIN: Effect = {
  pictures: [pic('雨')],
  rate: 60,
  life: [0.7, 0.9],
  area: [1800, 20],
  direction: [262, 264],
  speed: [1100, 1300],
  size: [[0.6, 1], 1],
  fade: [0.7, 0.7, 0.5],
  turn: [-7, -7],
};

/** The position and angle of the wounds: on the forehead, an arm and the chest. */
const WOUNDS = [
  [-96, 128, -10],
  [80, -96, 16],
  [-62, -148, 6],
] as const;

/** The part of the cat that is visible above the box. */
const ABOVE_BOX: Box = [0, 34, 620, 552];

function stray() {
  const role = new Node('role', { x: 0, y: -30, width: 620, height: 620 });
  const each = (make: (x: number, y: number, angle: number) => Node) =>
    WOUNDS.map(([x, y, angle]) => make(x, y, angle));
  return role.add(
    new Sprite('累了', pic('tired')),
    new Sprite('干净', pic('clean'), { active: false }),
    layer('毛', pic('毛'), ABOVE_BOX),
    ...each((x, y, angle) => new Sprite('伤口', pic('伤口'), { x, y, angle })),
    ...each((x, y) => new Node('伤口心', { x, y, width: 30, height: 22 })),
    ...each((x, y, angle) => layer('脏', pic('脏')).set({ x, y, angle })),
    ...each((x, y, angle) => layer('药水层', pic('药水层')).set({ x, y, angle })),
    ...each((x, y, angle) => layer('药膏', pic('药膏')).set({ x, y, angle })),
    ...each((x, y, angle) => new Sprite('贴好', pic('贴好'), { x, y, angle })),
    layer('灰', pic('灰'), ABOVE_BOX),
    layer('泡沫层', pic('泡沫层'), ABOVE_BOX),
    new Node('嘴部', { x: 0, y: 4, width: 110, height: 80 }),
  );
}

function level29() {
  const roleNode = stray();
  // The tools lie in the order of their use: first down the left tray, then down the right one.
  const things = [
    new Sprite('左盘', pic('tray'), { x: -548, y: -70 }),
    new Sprite('右盘', pic('tray'), { x: 548, y: -70 }),
    tool('毛巾', pic('毛巾'), -548, 130, [0, 0, 90, 60]),
    tool('剃毛刀', pic('剃毛刀'), -548, -10, [0, 70, 60, 30]),
    tool('棉球', pic('棉球'), -548, -150, [0, 0, 50, 50]),
    tool('药水', pic('药水'), -548, -262, [-46, 62, 40, 40]).set({ scale: 0.9 }),
    tool('棉签', pic('棉签'), 548, 116, [0, 72, 26, 26]).set({ scale: 0.9 }),
    tool('创口贴', pic('创口贴'), 548, 14, [0, 0, 60, 40]),
    tool('创口贴', pic('创口贴'), 540, -14, [0, 0, 60, 40]),
    tool('创口贴', pic('创口贴'), 556, -42, [0, 0, 60, 40]),
    tool('香波', pic('香波'), 548, -146, [-38, 54, 40, 40]).set({ scale: 0.84 }),
    tool('食物', pic('食物'), 548, -276, [-40, 0, 40, 40]),
  ];
  const friend = catFigure('猫', 'home', { x: 1000, y: -350, scale: 0.7 }).with(Idle);
  const parts = levelParts(pic('room'), {
    behind: [new Sprite('back', pic('back'), { y: -212 }), roleNode, new Sprite('box', pic('box'), { y: -372 })],
    things,
    front: [friend, new Particles('雨', RAIN, { x: 60, y: 480 })],
  });
  return levelRoot(29, parts).with(levelMap29, { ...parts, roleNode, friend });
}

export default levelBundle(29, { map: level29, sheet, hint, sounds });
