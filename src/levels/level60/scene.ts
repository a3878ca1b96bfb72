// The tub behind the house, the trays beside the tub, and the room where the girl waits for her dress.

import { Node, Sprite } from '../../engine';
import { rain, warmAir } from '../../gameform/script/bench/jet';
import { layer, lookOf, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap60 } from './rules';
import { Sneaking } from './sneaking';
import sounds from './sounds';

/** A look of the dress. `dirt` has the opacities of its mud, wrinkles and drops, from 0 to 255. */
function look(number: number, color: number, dirt: Partial<Record<'泥' | '皱' | '水珠', number>>) {
  const parts = Object.entries(dirt) as [keyof typeof dirt, number][];
  const pictures = parts.map(([name, opacity]) => new Sprite(name, pic(name), { opacity }));
  return lookOf(`样${number}`, pic('裙子'), color, ...pictures).set({ active: number === 1 });
}

const water = (number: number, color: number) =>
  new Sprite(`污水${number}`, pic('污水'), { y: -2, color, active: false });

function tub(board: Node, paw: Node) {
  return new Node('盆', { y: -28 }).add(
    water(1, 0xa67c58),
    water(2, 0xc2bd98),
    water(3, 0xcfeaf2),
    board,
    paw,
    new Sprite('影', pic('裙子'), { x: 8, y: -14, color: 0x1f4f78, opacity: 70 }),
    look(1, 0xece0cb, { 皱: 200, 泥: 255 }),
    look(2, 0xece2cf, { 皱: 200, 泥: 150, 水珠: 255 }),
    look(3, 0xeee6d6, { 皱: 200, 泥: 60, 水珠: 255 }),
    look(4, 0xf0ebde, { 皱: 200, 水珠: 255 }),
    look(5, 0xe6f1fa, { 皱: 180, 水珠: 255 }),
    look(6, 0xffffff, { 皱: 230 }),
    look(7, 0xffffff, {}),
    layer('洗衣粉层', pic('洗衣粉层')),
    layer('洗衣液层', pic('洗衣液层')),
    layer('香皂层', pic('香皂层')),
    layer('泡沫', null, [0, 0, 540, 560]),
  );
}

const WEARER = { x: 180, y: -88 };

function dressingRoom(girl: Node, gown: Node, gownPlace: Node) {
  const cat = catFigure('猫', 'home', { x: 478, y: -338, scale: 0.66 }).with(Idle);
  for (const arm of ['armLeft', 'armRight']) cat.part(arm)!.add(new Sprite('泥爪', pic('泥爪'), { y: -60 }));
  return new Node('衣帽间').add(
    // The picture is mirrored at its edges, because the room swings a little too far when it comes in.
    new Sprite('墙', pic('衣帽间'), { mode: 'mirrored' }),
    new Sprite('衣架', pic('衣架'), { x: -400, y: 150 }),
    girl,
    cat,
    gownPlace,
    gown,
  );
}

function level60() {
  const paw = new Sprite('猫手', pic('猫手'), { x: -250, y: -660, angle: 180 }).with(Sneaking);
  const board = new Sprite('烫台', pic('烫台'), { active: false });
  const girl = new Node('女孩', WEARER).add(
    new Sprite('身体', pic('女孩'), { y: -30 }),
    new Sprite('头', pic('头'), { y: 252 }),
    new Sprite('着急', pic('着急'), { y: 252 }),
    new Sprite('开心', pic('开心'), { y: 252, active: false }),
  );
  const gown = new Sprite('衣服', pic('裙子'), { x: -400, y: -30, scale: 0.5 });
  const gownPlace = new Node('衣服New', { ...WEARER, width: 280, height: 290 });
  const roleNode = new Node('role').add(tub(board, paw), dressingRoom(girl, gown, gownPlace));
  const things = [
    new Sprite('左盘', pic('tray'), { x: -558, y: -62 }),
    new Sprite('右盘', pic('tray'), { x: 558, y: -62 }),
    tool('洗衣粉', pic('洗衣粉'), -558, 116, [-10, 80, 40, 40]),
    tool('刷子', pic('刷子'), -558, -66, [0, 72, 90, 40]),
    tool('花洒', pic('花洒'), -554, -246, [-80, -82, 60, 60], rain()),
    tool('洗衣液', pic('洗衣液'), 558, 104, [-6, 84, 40, 40], new Sprite('盖子', pic('盖子'), { x: -6, y: 72 })),
    tool('香皂', pic('香皂'), 558, -50, [0, 0, 90, 60]),
    tool('漂白剂', pic('漂白剂'), 562, -214, [-70, 64, 50, 50]),
    tool('吹风机', pic('吹风机'), -556, -62, [-120, 32, 60, 60], warmAir()),
    tool('烫斗', pic('烫斗'), 558, -62, [0, 0, 90, 110]),
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode], things });
  return levelRoot(60, parts).with(levelMap60, {
    ...parts,
    roleNode,
    girl,
    board,
    gown,
    gownPlace,
    paw: paw.getComponent(Sneaking)!,
  });
}

export default levelBundle(60, { map: level60, sheet, hint, sounds });
