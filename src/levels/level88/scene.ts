// The van, its boxes, and the cat that drives it.

import { Mask, Node, Sprite } from '../../engine';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { ghostFor, levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { AREAS, BOXES, GOODS, ON_DASHBOARD, PARCEL, SIGN, VAN, WINDOW } from './places';
import { levelMap88 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

/** Creates a place. `foot` is the y of its lower edge. */
const placeOf = (name: string, look: Name, x: number, foot: number) => {
  const { width, height } = pic(look);
  return { look, place: new Node(name, { x, y: foot + height / 2, width, height }) };
};

function level88() {
  const dashboard = WINDOW.y - WINDOW.height / 2;
  const goods = [
    ...GOODS.flatMap((row, i) =>
      row.map((look, column) => {
        const { x, y, height } = BOXES[i]!;
        return placeOf(`${look}_${i + 1}`, look, x + (column - 1) * 84, y - height / 2 + 10);
      }),
    ),
    ...ON_DASHBOARD.map(([name, x]) => placeOf(name, name, x, dashboard)),
  ];
  for (const [i, { place }] of goods.entries()) place.zIndex = i - 100;

  const driver = catFigure('司机', 'home', { y: -WINDOW.height / 2 - 42, scale: 0.56 }).with(Idle);
  const cab = new Mask('驾驶室', WINDOW).add(
    driver,
    new Sprite('方向盘', pic('方向盘'), { y: -WINDOW.height / 2 + 22 }),
  );
  const boxNode = new Node('boxNode').add(...BOXES.map((box, i) => new Node(`盒子${i + 1}`, box)));
  const lamps = BOXES.map(({ x, y }) => new Sprite('灯', pic('灯'), { x, y, opacity: 0 }));
  const headlight = new Sprite('车灯', pic('车灯'), { x: VAN.right - 12, y: -122, anchorX: 0, opacity: 0 });
  const basketNode = new Sprite('纸箱', pic('纸箱'), { x: PARCEL.x, y: PARCEL.y });
  const maskNode = new Mask('箱口', { x: PARCEL.x, y: PARCEL.y + 50, width: 130, height: 10 });
  const endItemNode = new Sprite('牌子', pic('准备中'), SIGN);
  const targetNodeList = AREAS.map((area, i) => new Node(`目标范围${i + 1}`, area));
  const areaNode = new Node('areaNode', { x: -40, y: 40, width: 1140, height: 330 });

  const parts = levelParts(pic('room'), {
    scenery: [cab, endItemNode, ...lamps, headlight],
    shapes: goods.map(({ look, place }) => ghostFor(place, pic(look))),
    behind: [areaNode, boxNode, ...targetNodeList, maskNode, basketNode],
    places: goods.map(({ place }) => place),
    things: goods.map(({ look, place }) => new Sprite(place.name, pic(look))),
  });
  const root = levelRoot(88, parts).with(levelMap88, {
    ...parts,
    areaNode,
    basketNode,
    targetNodeList,
    boxNode,
    lamps,
    headlight,
    endItemNode,
    driver,
  });
  basketNode.with(LevelPopOutBox, { maskNode });
  return root;
}

export default levelBundle(88, { map: level88, sheet, hint, sounds });
