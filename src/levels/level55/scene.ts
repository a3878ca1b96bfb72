// The wall, the box, and the items in it.

import { Animated, forever, inTurn, Mask, Node, Particles, Sprite, sineInOut, to } from '../../engine';
import { mist } from '../../gameform/effects';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BOARDS, BOX, DISHES, RACK, SILL, STANDING, WALL } from './places';
import { levelMap55 } from './rules';
import sounds from './sounds';

type Name = Parameters<typeof pic>[0];

/** The sleeping cat wags its tail. */
const WAGS = forever(inTurn(to(0.8, { angle: 12 }, sineInOut), to(0.8, { angle: -10 }, sineInOut)));

const foot = (name: string, x: number, y: number) => ({ name, x, y: y + pic(name as Name).height / 2 });

/** Returns the places in drawing order, from back to front. */
function spots() {
  const rack = BOARDS[DISHES.board];
  const [plates, others] = [true, false].map((isPlate) =>
    STANDING.filter(([name]) => (name === '盘子2') === isPlate).map(([name, board, x]) => foot(name, x, BOARDS[board])),
  );
  return [
    foot('左杆子', -RACK.x, RACK.foot),
    foot('右杆子', RACK.x, RACK.foot),
    ...BOARDS.map((y, i) => ({ name: `台面${i + 1}`, x: 0, y: y - RACK.thick / 2 })),
    foot('碗架后', DISHES.x, rack),
    ...plates!,
    foot('碗架', DISHES.x, rack),
    ...others!,
  ];
}

/** Adds the sleeping cat to the soup pot. At first, only its tail is visible. */
function soupPot(pot: Node) {
  return pot.add(
    new Sprite('尾巴', pic('锅尾'), { x: 66, y: 30, anchorX: 0.1, anchorY: 0.1, zIndex: -1 }).with(Animated, {
      actions: [WAGS],
    }),
    new Sprite('锅猫', pic('锅猫'), { y: -6, zIndex: -1, active: false }),
    new Sprite('盖', pic('锅盖'), { y: 58 }),
  );
}

function level55() {
  const all = spots();
  const places = all.map(({ name, x, y }, zIndex) => {
    const { width, height } = pic(name as Name);
    return new Node(name, { x, y, width: Math.max(90, width), height: Math.max(80, height), zIndex });
  });
  const isLong = (name: string) => name.endsWith('杆子');
  const things = all.map(({ name }) => new Sprite(name, pic(name as Name), { angle: isLong(name) ? 90 : 0 }));
  soupPot(things.find(({ name }) => name === '汤锅')!);

  const wallNode = scratchLayer(new Node('wall', WALL), true, new Sprite('油', pic('油污')));
  const boxNode = new Node('箱子', {
    x: BOX.x,
    y: BOX.foot + BOX.height / 2 + 14,
    width: BOX.width,
    height: BOX.height + 36,
  }).add(new Sprite('身', pic('箱子'), { y: -14 }), new Sprite('boxgaizi', pic('箱盖'), { y: BOX.height / 2 - 10 }));
  const maskNode = new Mask('箱口', { x: BOX.x, y: BOX.foot + BOX.height, width: 200, height: 10 });
  const haimianCha = new Sprite('海绵擦_4', pic('海绵擦'), { x: SILL.x - 44, y: SILL.y + 36 });
  const qingxijiNode = new Sprite('清洁剂_3', pic('清洁剂'), { x: SILL.x + 62, y: SILL.y + 75 }).add(
    new Particles('雾', mist, { x: -40, y: 58, active: false }),
    new Node('trigger', { x: -100, y: 58 }),
  );
  const lamp = new Sprite('灯光', pic('灯光'), { y: BOARDS[0] - RACK.thick - 58, scaleX: 4, scaleY: 2, active: false });
  const landing = new Node('台上').add(
    ...[-252, -312].map((y) => new Node('目标范围', { x: -110, y, width: 920, height: 60 })),
  );
  const parts = levelParts(pic('room'), {
    behind: [
      wallNode,
      lamp,
      new Node('shapes').add(...places.map((place) => shapeFor(place, pic(`影${place.name}` as Name)))).with(Outlines),
      landing,
      maskNode,
      boxNode,
    ],
    places,
    things,
    front: [qingxijiNode, haimianCha],
  });
  boxNode.with(LevelPopOutBox, { maskNode, pause: 0.17 });
  return levelRoot(55, parts).with(levelMap55, { ...parts, boxNode, wallNode, qingxijiNode, haimianCha, lamp });
}

export default levelBundle(55, { map: level55, sheet, hint, sounds });
