// The wardrobe, the bag and the boxes.

import { Animated, by, forever, inTurn, Mask, Node, type Point, Sprite, wait } from '../../engine';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BAG, DOOR, FIELDS, FLOOR, MOUTH, STAND, WARDROBE } from './places';
import { levelMap7 } from './rules';
import sounds from './sounds';

const turn = (angle: number) => by(0.09, { angle });
/** The bag draws attention to itself, since the player has to tap it. Each tap brings out one item. */
const WRIGGLES = forever(inTurn(wait(1.4), turn(8), turn(-16), turn(16), turn(-16), turn(8)));

/** Creates a box: a body and a lid, with room for contents between them. */
function boxNode(name: '盒子1' | '盒子2' | '首饰箱') {
  const body = pic(`${name}身`);
  const lid = pic(`${name}盖`);
  const { width, height } = pic(`影${name}`);
  const inside = new Node('盒中', { y: -height / 2, active: false });
  const rim = body.height - height / 2;
  return new Node(name, { width, height }).add(
    new Sprite('盖', lid, { y: (height - lid.height) / 2 }),
    new Sprite('里', pic('里'), { y: rim + 2, width: body.width - 8, active: false }),
    inside,
    new Sprite('身', body, { y: (body.height - height) / 2 }),
  );
}

/** Returns the position at which an item stands on this floor. */
const on = (floor: number, x: number, name: Parameters<typeof pic>[0]): [number, number] => [
  x,
  floor + pic(name).height / 2,
];

/** Returns the position of clothes whose hanger hooks onto the rail. */
const hung = (i: number, name: Parameters<typeof pic>[0]): [number, number] => [
  FIELDS.rail.x - 153 + i * 102,
  FIELDS.rail.y + FIELDS.rail.height / 2 - 10 - pic(name).height / 2,
];

const LYING = [0, 0] as const;

function level7() {
  const { things, places, shapes } = strays(
    {
      连衣裙: { from: [...LYING, 82], to: hung(0, '连衣裙') },
      毛衣: { from: [...LYING, -82], to: hung(1, '毛衣') },
      猫猫衫: { from: [...LYING, -78], to: hung(2, '猫猫衫') },
      短裙: { from: [...LYING, 94], to: hung(3, '短裙') },
      皇冠: { from: [...LYING, -10], to: on(FLOOR.top, -6, '皇冠'), room: 0 },
      草帽: { from: LYING, to: on(FLOOR.top, 120, '草帽'), room: 0 },
      折扇: { from: [...LYING, 24], to: on(FLOOR.top, 248, '折扇'), room: 0 },
      舞鞋: { from: [...LYING, 8], to: on(FLOOR.bottom, 26, '舞鞋'), room: 0 },
      爱心耳环: { from: LYING, to: [STAND.x - 36, STAND.y + 34] },
      水滴耳环: { from: LYING, to: [STAND.x + 36, STAND.y + 34] },
    },
    pic,
  );

  const boxes = (['盒子1', '盒子2', '首饰箱'] as const).map(boxNode);
  const spots: Point[] = [
    { x: 26, y: FLOOR.middle },
    { x: 214, y: FLOOR.middle },
    { x: DOOR.x, y: FLOOR.cabinet },
  ];
  const boxPlaces = boxes.map(({ name, width, height }, i) => {
    const { x, y } = spots[i]!;
    return new Node(name, { x, y: y + height / 2, width, height });
  });
  const boxShapes = boxPlaces.map((place) => shapeFor(place, pic(`影${place.name as '盒子1' | '盒子2' | '首饰箱'}`)));

  const { width, height } = pic('日记');
  const secret = new Node('夹层', { y: 14 + height / 2, width, height });
  boxes[2]!.child('盒中')!.add(secret, new Node('shapes').add(shapeFor(secret, pic('影日记'))).with(Outlines));

  const cabinet = new Node('柜中');
  const door = new Sprite('移门', pic('移门'), { x: DOOR.x, y: DOOR.y }).with(LevelDoor, {
    opened: { x: DOOR.x + 208 },
    seconds: 0.2,
  });
  const bagMask = new Mask('袋口', { ...MOUTH, width: 150, height: 10 });
  const bag = new Sprite('袋子', pic('袋子'), BAG)
    .with(Animated, { actions: [WRIGGLES] })
    .with(LevelPopOutBox, { maskNode: bagMask, pause: 0.15 });
  const areaNode = new Node('areaNode', WARDROBE);
  const earringStand = new Node('耳环架', STAND);
  const parts = levelParts(pic('room'), {
    shapes: [...shapes, ...boxShapes],
    behind: [areaNode, earringStand, cabinet, door, bagMask, bag],
    places: [...places, ...boxPlaces],
    things: [...things, ...boxes, new Sprite('日记', pic('日记'), { angle: 12 })],
  });
  return levelRoot(7, parts).with(levelMap7, {
    ...parts,
    areaNode,
    bag,
    door,
    cabinet,
    earringStand,
    secret,
    cat: catFigure('猫', 'home', { y: 14, scale: 0.36 }).with(Idle),
  });
}

export default levelBundle(7, { map: level7, sheet, hint, sounds });
