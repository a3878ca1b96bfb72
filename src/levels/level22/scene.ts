// The cabinet, everything that belongs inside, and our cat, which would like to be there as well.

import { Figure, Label, Mask, Node, Particles, Sprite, WHITE } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { PowerPlug } from '../../gameform/script/item/PowerPlug';
import { loosePlug, plugHolder, wallSocket } from '../../gameform/script/item/plugHolder';
import { ARC } from '../../gameform/script/level/machines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  BASKET,
  BOARDS,
  FIELD,
  FIELDS,
  HIDDEN,
  NOOK,
  PLINTH,
  PUDDLES,
  REST,
  SHELF,
  SOCKET,
  START,
  TOP,
  WINDOW,
} from './places';
import { LOOSE, levelMap22 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

/** Returns the position at which an item stands on a board of the cabinet. */
const on = (board: 0 | 1 | 2, x: number, name: Name): [number, number] => [x, BOARDS[board] + pic(name).height / 2];

/** Returns the position at which a loose item stands at the height `y`. */
const standing = (x: number, y: number, name: Name): [number, number] => [x, y + (pic(name).height / 2) * LOOSE];

/** Creates a case or a sleeve. Its contents lie elsewhere at the start, and belong at the `to` positions inside it. */
function packing(
  name: 'VR盒' | '唱片套1' | '唱片套2',
  at: [number, number],
  inner: [name: Name, x: number, y: number, to: [number, number]][],
) {
  const [x, y] = at;
  const things = inner.map(
    ([thing, left, top]) =>
      new Sprite(thing, pic(thing), { x: (left - x) / LOOSE, y: (top - y) / LOOSE, scale: LOOSE }),
  );
  const places = inner.map(([thing, , , [px, py]]) => new Node(thing, { x: px, y: py, width: 60, height: 80 }));
  const holder = new Sprite(name, pic(name), { x, y, scale: LOOSE });
  const inside = [new Node('hideItemNode').add(...places), new Node('showItemNode').add(...things)];
  // A record goes behind the front of its sleeve.
  for (const node of inside) node.zIndex = name === 'VR盒' ? 0 : -1;
  return holder.add(...inside);
}

const dripping = (x: number, y: number, width: number) =>
  new Particles(
    '水滴',
    {
      pictures: [shared('drop')],
      rate: 2.4,
      life: [0.4, 0.5],
      area: [width, 4],
      direction: 270,
      speed: 20,
      gravity: 380,
      size: [[0.3, 0.5], 0.8],
    },
    { x, y },
  );

function level22() {
  const { things, places, shapes } = strays(
    {
      木吉他: { from: [-604, -102, 5], to: on(0, -372, '木吉他') },
      电吉他: { from: [-498, -36, 12], to: on(0, -248, '电吉他') },
      投影仪: { from: [-236, -240], to: on(2, -97, '投影仪') },
      相机: { from: standing(614, SHELF.y, '相机'), to: on(2, 16, '相机') },
      拍立得: { from: standing(236, TOP, '拍立得'), to: on(2, 113, '拍立得') },
      功放: { from: [-58, -315], to: on(1, 0, '功放') },
      收录机: { from: standing(512, SHELF.y, '收录机'), to: on(0, -98, '收录机') },
      低音炮: { from: [-562, -306], to: on(0, 9, '低音炮') },
      摄像机: { from: standing(-236, TOP, '摄像机'), to: on(0, 108, '摄像机') },
      影碟机: { from: standing(-352, TOP, '影碟机'), to: [NOOK.x, NOOK.y + pic('影碟机').height / 2] },
      无人机: { from: [304, -315, -4], to: on(2, 285, '无人机') },
      遥控器: { from: [58, -318], to: on(2, 391, '遥控器') },
    },
    pic,
  );
  const speakers = [-92, -24].map((x) => new Sprite('音箱', pic('音箱'), { x, y: -250 }));
  const { width, height } = pic('音箱');
  const speakerPlaces = [-122, 122].map((x) => {
    const [left, y] = on(1, x, '音箱');
    return new Node('音箱', { width, height, x: left, y });
  });
  for (const thing of [...things, ...speakers]) if (!thing.name.includes('吉他')) thing.scale = LOOSE;

  const packings = [
    packing(
      'VR盒',
      [-254, -315],
      [
        ['VR眼镜', ...standing(336, TOP, 'VR眼镜'), [0, 0]],
        ['手柄', 56, -234, [-69, 0]],
        ['手柄', 268, -242, [69, 0]],
      ],
    ),
    packing('唱片套1', [-436, -315], [['唱片1', 162, -238, [0, 13]]]),
    packing('唱片套2', [146, -315], [['唱片2', -352, -238, [0, 13]]]),
  ];
  const packingPlaces = (
    [
      ['VR盒', ...on(1, 310, 'VR盒')],
      ['唱片套1', ...on(0, 250, '唱片套1')],
      ['唱片套2', ...on(0, 368, '唱片套2')],
    ] as const
  ).map(([name, x, y]) => new Node(name, { width: pic(name).width, height: pic(name).height, x, y }));

  const shapesOf = [...speakerPlaces, ...packingPlaces].map((place) =>
    shapeFor(place, pic(`影${place.name as '音箱'}`)),
  );
  // Show the shapes even while the doors are shut, because the doors are made of glass.
  for (const shape of [...shapes, ...shapesOf]) shape.state.isEarly = true;
  const umbrella = new Sprite('雨伞', pic('雨伞'), { x: 404, y: -244 }).add(dripping(20, -54, 24));
  const socks = new Sprite('袜子', pic('袜子'), { x: -470, y: -238 }).add(dripping(0, -44, 60));

  const doors = FIELDS.map(({ x, width }, i) => {
    const name = (['左玻璃门', '中玻璃门', '右玻璃门'] as const)[i]!;
    const side = i === 2 ? 1 : -1;
    const hinge = { x: x + (side * (width + 10)) / 2, y: FIELD.y };
    const [shut, open] = [pic(name), pic('开门')];
    return new Sprite(name, shut, { ...hinge, anchorX: i === 2 ? 1 : 0 }).with(LevelDoor, {
      // The glass then lies hidden behind the picture of the open door, so that a touch there shuts the door.
      opened: { x: hinge.x + (side * open.width) / 2, scaleX: open.width / shut.width },
      seconds: 0.5,
      inside: new Sprite('开门', open, { ...hinge, scaleX: -side }),
    });
  });
  const openDoors = doors.map((door) => door.getComponent(LevelDoor)!.inside!);
  const latches = FIELDS.map(({ x }, i) => new Sprite(['left', 'middle', 'right'][i]!, pic('latch'), { x, y: PLINTH }));
  const gauge = new Label('gauge', '', { x: 155, y: PLINTH, width: 116, height: 34, fontSize: 25, color: 0x2f5e4c });

  const wetCat = catFigure('湿猫', 'home', { y: -118, scale: 0.42 }).with(Idle);
  const lightning = new Sprite('闪电', WHITE, { width: WINDOW.width, height: WINDOW.height, active: false });
  const outside = new Mask('窗外', WINDOW).add(lightning, wetCat);
  const dryCat = catFigure('干猫', 'home', { y: -FIELD.height / 2 - 4, scale: 0.44, active: false });
  const inside = new Mask('柜中', { x: FIELDS[0].x, y: FIELD.y, width: FIELDS[0].width, height: FIELD.height }).add(
    dryCat,
  );
  const warmth = new Sprite('warmth', pic('warmth'), { y: FIELD.y, active: false });

  const hideDianGuitaNode = new Node('hideDianGuitaNode');
  const cable = { start: START, socket: SOCKET, plugged: pic('线1'), resting: pic('线2') };
  const plugNode = plugHolder(loosePlug(REST).with(PowerPlug), cable, wallSocket(SOCKET)).set(HIDDEN);
  const plugBtnNode = new Sprite('plug', pic('plug'), { x: 484, y: -18 });
  const puddles = PUDDLES.map((at) => new Sprite('水洼', pic('水洼'), at));
  const anim = new Figure(
    'anim',
    { parts: [{ name: '电弧', picture: pic('电弧'), x: 0, y: 0 }], motions: { dianhu: ARC } },
    { active: false },
  );
  const floors = new Node('floors').add(new Node('floor', { y: -460, width: 2400, height: 520 }));

  const parts = levelParts(pic('room'), {
    scenery: [
      outside,
      new Sprite('玻璃', pic('玻璃'), { x: WINDOW.x, y: WINDOW.y }),
      hideDianGuitaNode,
      plugNode,
      new Sprite('柜子', pic('柜子')),
      warmth,
      gauge,
      ...puddles,
    ],
    shapes: [...shapes, ...shapesOf],
    behind: [floors, plugBtnNode, new Sprite('湿衣篮', pic('湿衣篮'), BASKET)],
    places: [...places, ...speakerPlaces, ...packingPlaces],
    things: [...things, ...speakers, ...packings],
    litter: [umbrella, socks],
    front: [inside, ...doors, ...openDoors, ...latches, anim],
  });
  return levelRoot(22, parts).with(levelMap22, {
    ...parts,
    floors,
    doors,
    latches,
    plugNode,
    plugBtnNode,
    puddles,
    hideDianGuitaNode,
    anim,
    gauge,
    warmth,
    wetCat,
    lightning,
    dryCat,
  });
}

export default levelBundle(22, { map: level22, sheet, hint, sounds });
