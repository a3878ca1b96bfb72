// The kitchen, the fridge with its drawers, and the basket.

import { Mask, Node, Particles, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { loosePlug, plugHolder, wallSocket } from '../../gameform/script/item/plugHolder';
import { Outlines } from '../../gameform/script/level/outlines';
import { ghostFor, levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  BASKET,
  BOARDS,
  DEPTH,
  DRAWERS,
  FLOORS,
  FRIDGE,
  IN_DRAWERS,
  INSIDE,
  MOUTH,
  ON_BOARDS,
  PULL,
  REST,
  SOCKET,
  START,
} from './places';
import { FridgePlug } from './plug';
import { levelMap33 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

const placeOf = (name: string, x: number, y: number, zIndex: number) => {
  const { width, height } = pic(name as Name);
  return new Node(name, { x, y, width, height, zIndex });
};

function drawer(name: keyof typeof DRAWERS) {
  const places = IN_DRAWERS[name].map(([thing, x, y], i) => placeOf(thing, x, y, i));
  const contents = new Node('contents');
  const inside = new Node('inside', { active: false }).add(
    new Sprite('里', pic(`${name}里`), { x: DRAWERS[name].x, y: DEPTH.y - 8 }),
    new Node('shapes').add(...places.map((place) => ghostFor(place, pic(place.name as Name)))).with(Outlines),
    contents,
  );
  const { x, y } = DRAWERS[name];
  const front = new Sprite(name, pic(name), { x, y }).with(LevelDoor, { opened: { y: y - PULL }, inside });
  return { places, contents, inside, front };
}

const cold = () =>
  new Particles(
    '冷气',
    {
      pictures: [shared('puff')],
      rate: 14,
      life: [1.6, 2.6],
      area: [INSIDE.width - 60, INSIDE.height - 60],
      direction: [250, 290],
      speed: [20, 60],
      size: [[0.6, 1.2], 2],
      fade: [0, 0.4, 0],
    },
    { ...INSIDE, active: false },
  );

function level33() {
  const standing = ON_BOARDS.flatMap((row, i) =>
    row.map(([name, x, raised = 0]) => {
      const { height } = pic(name as Name);
      return placeOf(name, x, BOARDS[i]! + raised + height / 2, -100);
    }),
  );
  for (const [i, place] of standing.entries()) place.zIndex += i;
  const [left, right] = [drawer('左抽屉'), drawer('右抽屉')];
  const places = [...standing, ...left.places, ...right.places];
  // At first, the plug is half hidden behind the fridge.
  const plug = loosePlug(REST).with(FridgePlug);
  const holder = plugHolder(plug, { start: START, socket: SOCKET, plugged: pic('线1') }, wallSocket(SOCKET));

  const cat = catFigure('篮中猫', 'home', { x: BASKET.x + 8, y: BASKET.y - 72, scale: 0.54 }).with(Idle);
  const maskNode = new Mask('篮口', { ...MOUTH, width: 180, height: 10 });
  const basketNode = new Sprite('篮子', pic('篮子'), { x: BASKET.x, y: BASKET.y }).with(LevelPopOutBox, {
    maskNode,
    groups: [['鸡蛋'], ['黄油']],
  });
  const lamp = new Sprite('灯光', pic('灯光'), { ...INSIDE, active: false });
  const mist = cold();
  const areaNode = new Node('areaNode', FRIDGE);

  const floors = new Node('地上').add(...FLOORS.map((floor) => new Node('floor', floor)));

  const parts = levelParts(pic('room'), {
    scenery: [holder, new Sprite('冰箱', pic('冰箱'), { x: FRIDGE.x, y: FRIDGE.y }), lamp],
    shapes: standing.map((place) => ghostFor(place, pic(place.name as Name))),
    behind: [areaNode, floors, left.inside, right.inside, left.front, right.front, cat, maskNode, basketNode],
    places,
    things: places.map(({ name }) => new Sprite(name, pic(name as Name))),
    front: [mist],
  });
  return levelRoot(33, parts).with(levelMap33, {
    ...parts,
    areaNode,
    floors,
    basketNode,
    drawers: { 左抽屉: left.front, 右抽屉: right.front },
    contents: { 左抽屉: left.contents, 右抽屉: right.contents },
    plug,
    lamp,
    mist,
    cat,
  });
}

export default levelBundle(33, { map: level33, sheet, hint, sounds });
