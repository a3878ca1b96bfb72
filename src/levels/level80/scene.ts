// The bar, the barmaid, and the cat that waits for a drink.

import { Animated, by, forever, inTurn, Mask, Node, Sprite, sineInOut } from '../../engine';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { ghostFor, levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { AREAS, BASKET, CABINETS, COUNTER, GUEST, LAMPS, MAID, PLACES } from './places';
import { levelMap80 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

const lean = (angle: number) => by(0.9, { angle }, sineInOut);
/** The motion of the barmaid. */
const SWAYS = forever(inTurn(lean(3.2), lean(-6.4), lean(3.2)));

function level80() {
  const places = PLACES.map(([name, x, y, hangs], zIndex) => {
    const { width, height } = pic(name as Name);
    const isGlass = name === '高脚杯';
    return new Node(name, {
      x,
      y: y + ((hangs ? -1 : 1) * height) / 2,
      angle: isGlass ? 180 : 0,
      width: Math.max(width, 100),
      height: Math.max(height, 100),
      zIndex: zIndex - 100,
    });
  });

  const girlNode = new Sprite('酒保', pic('酒保'), { x: MAID.x, y: COUNTER.far - 8, anchorY: 0 }).with(Animated, {
    actions: [SWAYS],
  });
  const guest = catFigure('客人', 'home', { x: GUEST.x, y: GUEST.y, scale: 0.56 }).with(Idle);
  const counter = new Sprite('台面', pic('台面'), { y: COUNTER.far, anchorY: 1, mode: 'wide' });
  const bubble = new Sprite('对话框', pic('对话框'), { x: MAID.x + 60, y: 84, anchorX: 0.1, anchorY: 0, scale: 0 });
  const endItemNode1 = new Node('endItemNode1', { active: false }).add(
    new Sprite('夜', pic('夜'), { scale: 4 }),
    new Sprite('牛奶', pic('牛奶'), { x: GUEST.x + 74, y: COUNTER.far + 16 }),
  );
  const lamps = LAMPS.map((at) => new Sprite('灯', pic('灯灭'), at));
  const basketNode = new Sprite('箱子', pic('箱子'), { x: BASKET.x, y: BASKET.y });
  const maskNode = new Mask('箱口', { x: BASKET.x, y: BASKET.y + 20, width: 220, height: 10 });
  const targetNodeList = AREAS.map((area, i) => new Node(`目标范围${i + 1}`, area));
  const areaNode = new Node('areaNode', { y: 70, width: CABINETS.right * 2 + CABINETS.width, height: 380 });

  const parts = levelParts(pic('room'), {
    scenery: [girlNode, guest, counter],
    shapes: places.map((place) => ghostFor(place, pic(place.name as Name))),
    behind: [areaNode, ...targetNodeList, maskNode, basketNode],
    places,
    things: places.map(({ name }) => new Sprite(name, pic(name as Name))),
    front: [endItemNode1, ...lamps, bubble],
  });
  const root = levelRoot(80, parts).with(levelMap80, {
    ...parts,
    areaNode,
    basketNode,
    targetNodeList,
    girlNode,
    bubble,
    endItemNode1,
    lamps,
    guest,
  });
  basketNode.with(LevelPopOutBox, { maskNode });
  return root;
}

export default levelBundle(80, { map: level80, sheet, hint, sounds });
