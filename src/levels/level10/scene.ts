// The desk with the open computer.

import { Figure, type FigureData, Node, pictures, Sprite } from '../../engine';
import { caseLidNode } from '../../gameform/script/item/caseLidNode';
import { loosePlug, plugHolder } from '../../gameform/script/item/plugHolder';
import { powerPlug } from '../../gameform/script/item/powerPlug';
import { ARC } from '../../gameform/script/level/machines';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { levelMap10 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const CASE = { x: -150, y: 0 };
const BOARD = { x: -82, y: 60 };

/** Cable ends, as they are drawn. */
const START = { x: 72, y: -120 };
const REST = { x: 350, y: -262 };
const SOCKET = { x: 596, y: 40 };

const FIGURE: FigureData = {
  parts: [
    { name: '流光', picture: pic('流光'), x: 0, y: 0 },
    { name: '电弧', picture: pic('电弧'), x: 0, y: 0 },
  ],
  motions: {
    liugaung: {
      seconds: 1.2,
      parts: {
        流光: {
          opacity: [
            [0, 60],
            [0.6, 255],
            [1.2, 60],
          ],
          scaleX: [
            [0, 0.97],
            [0.6, 1.03],
            [1.2, 0.97],
          ],
          scaleY: [
            [0, 0.97],
            [0.6, 1.03],
            [1.2, 0.97],
          ],
        },
      },
    },
    dianhu: ARC,
  },
};

function level10() {
  const { things, places, shapes } = strays(
    {
      bindOver1_CPU: { from: [150, -172, 12], to: [-10, 40] },
      bindClick2_内存条: { from: [470, -190, -14], to: [-86, 26, 90] },
      bindClick3_显卡: { from: [-490, -262, -6], to: [-10, -74] },
      click2_风扇: { from: [-318, -280, 0], to: [122, 100] },
      click3_硬盘: { from: [-40, -282, 8], to: [124, -16] },
      click5_水冷散热: { from: [150, -290, -8], to: [-60, 101] },
      电源4: { from: [560, -286, 6], to: [-112, -138] },
    },
    pic,
  );
  const isOfBoard = ({ name }: Node) => name.includes('bind');
  const caseShapes = new Node('shapes').with(Outlines);
  shapes.forEach((shape, i) => {
    const onBoard = isOfBoard(places[i]!);
    shape.x += onBoard ? BOARD.x : 0;
    shape.y += onBoard ? BOARD.y : 0;
    caseShapes.add(shape);
  });

  const mainBoard = new Node('主板1', BOARD).add(...places.filter(isOfBoard));
  const board = new Sprite('board', pic('主板1'), BOARD);
  const caseNode = new Sprite('机箱', pic('机箱'), CASE).add(board, caseShapes, mainBoard, new Node('机箱节点1'));
  const lid = new Sprite('机箱盖', pic('机箱盖'), CASE).with(caseLidNode);
  const casePlaces = places.filter((place) => !isOfBoard(place));
  for (const place of casePlaces) place.position = { x: place.x + CASE.x, y: place.y + CASE.y };

  const plug = loosePlug(REST).with(powerPlug, { forgives: 1 });
  const plugNode = plugHolder(plug, { start: START, socket: SOCKET, plugged: pic('线1'), resting: pic('线2') });
  const mask = new Sprite('mask', pic('亮屏'), { x: 390, y: 21 });
  const anim = new Figure('anim', FIGURE, CASE);
  for (const { name } of FIGURE.parts) anim.part(name)!.opacity = 0;
  const areaNode = new Node('areaNode', { ...CASE, width: 450, height: 410 });
  const parts = levelParts(pic('room'), {
    behind: [areaNode, caseNode, lid, plugNode],
    places: casePlaces,
    things,
    front: [mask, anim],
  });
  return levelRoot(10, parts).with(levelMap10, {
    ...parts,
    areaNode,
    caseNode,
    caseLidNode: lid,
    mainBoard,
    plugNode,
    mask,
    anim,
  });
}

export default levelBundle(10, { map: level10, sheet, hint, sounds });
