// The board with the sword, a tray for the tool that is due, and the cat that stands guard.

import { tipOf } from '../../art/tools/tips';
import { Node, type Picture, Sprite } from '../../engine';
import { layer, lookOf, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure } from '../../resources/cat/figure';
import { Guard, salute } from './guard';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BLADE, BOARD, EYES, HILT, SOLDIERS } from './places';
import { levelMap74 } from './rules';
import sounds from './sounds';

/** The sprites of a blade: the metal in this colour, and the pictures on it. */
const metal = (color: number, ...on: Picture[]) => [
  new Sprite('剑身', pic('剑身'), { color }),
  ...on.map((picture) => new Sprite('画', picture)),
];
const look = (name: string, color: number, ...on: Picture[]) =>
  lookOf(name, pic('剑身'), color, ...on.map((picture) => new Sprite('画', picture)));

/** Creates one side of the blade, from the bare metal up to the layers that cover it. */
const side = (name: string, mark: Picture) =>
  new Node(name).add(
    ...metal(0xb08e72, mark),
    look('湿剑', 0xd9b596, mark, pic('水珠')),
    look('亮剑', 0xffffff, mark, pic('光泽')),
    layer('油膜', pic('油膜')),
    layer('暗斑', pic('暗斑')),
    layer('绿锈', pic('绿锈')),
    layer('泥壳', pic('泥壳')),
    layer('药膜', pic('药膜')),
    layer('泡沫', pic('泡沫')),
  );

const TRAY = { x: 500, y: -62 };

function level74() {
  const hiltPlace = new Node('剑柄', { ...HILT, width: 186, height: 120, active: false });
  const sword = new Node('剑').add(
    ...metal(0xffffff, pic('花纹')),
    layer('钝刃', pic('钝刃')),
    new Sprite('锋', pic('光泽'), { active: false }),
    hiltPlace,
  );
  const roleNode = new Node('role', { x: BOARD.x, y: BOARD.y, width: BLADE.width, height: BLADE.height }).add(
    side('正面', pic('花纹')),
    side('背面', pic('铭文')),
    sword,
  );
  const cat = catFigure('卫兵', 'home', { x: -556, y: -290, scale: 0.8 }, { salute });
  cat.part('body')!.add(new Sprite('铠甲', pic('铠甲'), { y: 83 }));
  cat.part('head')!.add(new Sprite('发髻', pic('发髻'), { x: 10, y: 202 }));
  const eyes = SOLDIERS.x.map(
    (x) => new Sprite('眼', pic('闭眼'), { x, y: SOLDIERS.y + EYES * SOLDIERS.size, scale: SOLDIERS.size }),
  );
  const { x, y } = TRAY;
  const spray = { ...tipOf('spray'), width: 50, height: 50 };
  const nozzle = [spray.x - 28, spray.y - 8, 50, 50] as [number, number, number, number];
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    tool('洗衣粉', pic('洗衣粉'), x, y, nozzle),
    tool('钢丝球', pic('钢丝球'), x, y, [0, 0, 90, 70]),
    tool('清洁剂', pic('清洁剂'), x, y, nozzle),
    tool('香皂', pic('香皂'), x, y, [0, 0, 90, 60]),
    tool('小水枪', pic('小水枪'), x, y, [-90, 20, 60, 60]),
    tool('刷子', pic('刷子'), x, y, [0, 0, 120, 120], new Sprite('刷头', pic('刷头'), { zIndex: -1 })),
    tool('洗衣液', pic('洗衣液'), x, y, nozzle),
    tool('磨刀石', pic('磨刀石'), x, y, [0, 0, 120, 60]),
    new Sprite('剑柄', pic('剑柄'), { ...TRAY, angle: 90 }),
  ];
  const parts = levelParts(pic('room'), { scenery: eyes, behind: [cat, roleNode], things });
  return levelRoot(74, parts).with(levelMap74, {
    ...parts,
    roleNode,
    hiltPlace,
    eyes,
    guard: cat.with(Guard).getComponent(Guard)!,
  });
}

export default levelBundle(74, { map: level74, sheet, hint, sounds });
