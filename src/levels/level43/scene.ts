// The cabinet with its panes, and the box with the cat in it.

import { Mask, Node, Sprite } from '../../engine';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { levelBundle, levelParts, levelRoot, type Stray, strays } from '../../gameform/script/level/scene';
import { catFigure } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { ASIDE, BOX, CABINET, DOOR, EDGE, FIELDS, FLOOR } from './places';
import { levelMap43, SlidingDoor } from './rules';
import sounds from './sounds';

const SHOES = [
  '鞋子599',
  '鞋子1299',
  '鞋子899',
  '鞋子366',
  '鞋子999',
  '鞋子482',
  '鞋子1688',
  '鞋子699',
  '鞋子1099',
  '鞋子520',
  '鞋子288',
  '鞋子1988',
] as const;

/** Returns the place of a shoe. Two shoes stand on the floor of each field. */
const standing = (name: (typeof SHOES)[number], i: number): Stray => {
  const { x, y } = FIELDS[i >> 1]!;
  return { from: [0, 0], to: [x + (i % 2 ? ASIDE : -ASIDE), y - DOOR.height / 2 + 9 + pic(name).height / 2] };
};

function box() {
  const y = BOX.foot + 63;
  return new Node('鞋盒', { x: BOX.x, y: y + 22, width: 260, height: 170 }).add(
    new Sprite('里', pic('里'), { y: 53 }),
    new Sprite('身', pic('身'), { y: -22 }),
    new Sprite('盖', pic('盖'), { y: 60 }),
  );
}

function level43() {
  const list = Object.fromEntries(SHOES.map((name, i) => [name, standing(name, i)])) as Record<
    (typeof SHOES)[number],
    Stray
  >;
  const { things, places, shapes } = strays(list, pic);
  const misfits = (['女鞋子31', '女鞋子32'] as const).map((name) => new Sprite(name, pic(name)));

  // The panes slide to the right, in front of their neighbours. Those at the right end slide to the left, and are
  // mirrored, so that their handles are on the right.
  const doorNode = new Node('doorNode').add(
    ...FIELDS.map((place, i) => {
      const way = i % 3 === 2 ? -1 : 1;
      const opened = { x: place.x + way * (DOOR.width - EDGE) };
      return new Sprite(`玻璃门${i + 1}`, pic('玻璃门'), { ...place, scaleX: way }).with(SlidingDoor, { opened });
    }),
  );
  const areaNode = new Node('areaNode', CABINET);
  const shelves = new Node('柜中');
  const floorNode = new Node('地上', FLOOR);
  const maskNode = new Mask('盒口', { x: BOX.x, y: BOX.foot + 150, width: 210, height: 10 });
  const boxNode = box().with(LevelPopOutBox, { maskNode, pause: 0.17 });
  const cat = catFigure('猫', 'home', { x: BOX.x, y: BOX.foot, scale: 0.6, active: false });
  const closedNode = new Sprite('休息中', pic('关门'), { x: -540, y: 58 });
  const endItemNode = new Sprite('营业中', pic('营业中'), { x: -540, y: 58, active: false });
  const parts = levelParts(pic('room'), {
    scenery: [closedNode, endItemNode],
    shapes,
    behind: [areaNode, floorNode, shelves, doorNode, cat, maskNode, boxNode],
    places,
    things: [...things, ...misfits],
  });
  return levelRoot(43, parts).with(levelMap43, {
    ...parts,
    areaNode,
    boxNode,
    shelves,
    doorNode,
    floorNode,
    closedNode,
    endItemNode,
    cat,
  });
}

export default levelBundle(43, { map: level43, sheet, hint, sounds });
