// The desk with the computer's case, its parts and its plug.

import { Figure, type FigureData, Node, Particles, type Point, pictures, Sprite } from '../../engine';
import { caseLidNode } from '../../gameform/script/item/caseLidNode';
import { PowerPlug } from '../../gameform/script/item/PowerPlug';
import { loosePlug, plugHolder } from '../../gameform/script/item/plugHolder';
import { ARC } from '../../gameform/script/level/machines';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import type art from './art';
import sheet from './art?sheet';
import hint from './hint.webp';
import { CABLE, CASE, INSIDE, LAMPS, LAMPS_Y, LID } from './places';
import { levelMap10 } from './rules';

const pic = pictures<typeof art>(sheet);

const BOARD = { x: -82, y: 60 };

/** Where the cable leaves the case, where the plug lies at the start, and where the socket is. */
const [START, REST, SOCKET] = [CABLE.start, CABLE.rest, CABLE.socket].map(([x, y]) => ({ x, y })) as [
  Point,
  Point,
  Point,
];

const RAINBOW = [0xff7a7a, 0xffb05c, 0xffe066, 0x7fe39a, 0x6fd8ff, 0x8fa0ff, 0xe08fff];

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
      bindClick3_显卡: { from: [-500, -272, -6], to: [-10, -74] },
      click2_风扇: { from: [-318, -304, 0], to: [122, 100] },
      click3_硬盘: { from: [-44, -302, 8], to: [124, -16] },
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
  // Show the shapes even while the lid is shut, because it is made of glass.
  for (const shape of shapes) shape.state.isEarly = true;
  const placeOf = (name: string) => places.find((place) => place.name === name)!;
  shapes[places.indexOf(placeOf('click5_水冷散热'))]!.state.after = [placeOf('bindOver1_CPU')];
  const caseNode = new Node('机箱', INSIDE).add(
    new Sprite('壳', pic('机箱'), { y: CASE.y - INSIDE.y }),
    board,
    caseShapes,
    mainBoard,
    new Node('机箱节点1'),
  );
  const lid = new Sprite('机箱盖', pic('机箱盖'), { x: LID.x, y: LID.y }).with(caseLidNode);
  const casePlaces = places.filter((place) => !isOfBoard(place));
  for (const place of casePlaces) place.position = { x: place.x + INSIDE.x, y: place.y + INSIDE.y };

  const plug = loosePlug(REST).with(PowerPlug, { forgives: 1 });
  const plugNode = plugHolder(plug, { start: START, socket: SOCKET, plugged: pic('线1'), resting: pic('线2') });
  const mask = new Sprite('mask', pic('亮屏'), { x: 390, y: 21 });
  const anim = new Figure('anim', FIGURE, { x: CASE.x, y: CASE.y });
  for (const { name } of FIGURE.parts) anim.part(name)!.opacity = 0;
  const areaNode = new Node('areaNode', LID);

  const lamps = LAMPS.map(
    (x, i) => new Sprite('灯', pic('灯'), { x: INSIDE.x + x, y: LAMPS_Y, scale: 1.3, color: RAINBOW[i]! }),
  );
  const halo = new Sprite('光晕', pic('光晕'), { ...INSIDE, opacity: 0 });
  const cat = catFigure('猫', 'home', { x: -258, y: CASE.y + CASE.height / 2 - 4, scale: 0.4 }).with(Idle);
  const dream = new Particles(
    '梦',
    {
      pictures: [pic('梦')],
      rate: 0.8,
      life: [1.8, 2.2],
      direction: [50, 80],
      speed: [34, 46],
      size: [[0.5, 0.6], 1.5],
      fade: [0, 1, 0],
    },
    { x: -216, y: 286, active: false },
  );
  const parts = levelParts(pic('room'), {
    scenery: [halo],
    behind: [areaNode, cat, caseNode, lid, ...lamps, plugNode],
    places: casePlaces,
    things,
    front: [mask, anim, dream],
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
    lamps,
    halo,
    cat,
    dream,
  });
}

export default levelBundle(10, { map: level10, sheet, hint });
