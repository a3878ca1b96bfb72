// The roof with the cat in the tub, and later on its mat.

import { type Effect, Node, Particles, type Picture, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { rain, warmAir } from '../../gameform/script/bench/jet';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { EAR, MAT, SIZE, TAP, TRAY, TUB } from './places';
import { levelMap41 } from './rules';
import sounds from './sounds';

const STEAM: Effect = {
  pictures: [shared('smoke')],
  rate: 4,
  life: [2.2, 3.2],
  area: [460, 20],
  direction: [80, 100],
  speed: [30, 60],
  size: [[0.4, 0.8], 2.2],
  fade: [0, 0.3, 0],
};
/** Position of the cat's drawings in the tub. */
const CAT = { x: 0, y: 132 };

const WHEEL = { x: TAP.x - 27, y: TAP.y + 74 };

const bath = (pond: Node, stream: Node, steam: Node) =>
  new Node('浴缸', { x: TUB.x, y: TUB.y }).add(
    new Sprite('盆后', pic('盆后')),
    new Sprite('水', pic('水'), { active: false }),
    stream,
    new Sprite('腿', pic('腿'), { x: 0, y: CAT.y - 192 * SIZE }),
    new Sprite('猫', pic('猫'), CAT),
    layer('湿', pic('湿')).set(CAT),
    layer('结', pic('结')).set(CAT),
    layer('泥', pic('泥')).set(CAT),
    layer('泡沫', pic('泡沫')).set(CAT),
    new Sprite('脸', pic('脸/sad'), CAT),
    new Sprite('浴液', pic('浴液'), { x: 0, y: CAT.y + 176, active: false }),
    new Sprite('发膜', pic('发膜'), { x: 0, y: CAT.y + 176, active: false }),
    new Node('头', { x: 0, y: CAT.y + 120, width: 300, height: 150 }),
    new Sprite('水前', pic('水前'), { y: -22, active: false }),
    new Sprite('盆前', pic('盆前'), { y: -126 }),
    steam,
    // Only an area to tap. The visible wheel belongs to the tank, and stays when the tub leaves.
    new Node('龙头', { x: WHEEL.x - TUB.x, y: WHEEL.y - TUB.y, width: 110, height: 110 }),
    pond,
  );

/** Position of the pictures of the cat on the mat. */
const UP = { y: 236 };

/** An ear of the thin cat. It hangs while the cat is wet. */
const ear = (name: '左耳' | '右耳', x: number, angle: number) =>
  new Sprite(name, pic(name), { x: (x - 210) * SIZE, y: UP.y + (215 - EAR.y) * SIZE, angle });

const mat = () =>
  new Node('地毯', { x: MAT.x, y: MAT.y }).add(
    new Sprite('毯', pic('地毯')),
    ear('左耳', EAR.left, -EAR.hang),
    ear('右耳', EAR.right, EAR.hang),
    new Sprite('瘦', pic('瘦'), UP),
    layer('滴水', pic('滴水')).set(UP),
    layer('蓬松', pic('蓬松')).set(UP),
    new Sprite('毛球', pic('毛球'), { ...UP, active: false }),
    new Sprite('脸', pic('脸/angry'), { y: UP.y + 49 }),
    new Sprite('浴衣', pic('浴衣'), { y: UP.y - 131, active: false }),
    new Sprite('头巾', pic('头巾'), { y: UP.y + 150, active: false }),
  );

const at = (x: number, y: number) => ({ x: TRAY.x + x, y: TRAY.y + y });
const held = (
  name: string,
  picture: Picture,
  { x, y }: { x: number; y: number },
  tip: [number, number],
  ...parts: Node[]
) => tool(name, picture, x, y, [...tip, 50, 40], ...parts);

/** Creates a garment. The area that has to touch the cat is large, so the player need not aim well. */
const worn = (name: string, picture: Picture, { x, y }: { x: number; y: number }) =>
  tool(name, picture, x, y, [0, 0, 200, 160]);

function level41() {
  const pond = new Node('水面', { x: 196, y: 42, width: 200, height: 120 });
  const stream = new Sprite('水柱', pic('水柱'), {
    x: TAP.x + 24 - TUB.x,
    y: TAP.y - 8 - TUB.y,
    anchorY: 1,
    active: false,
  });
  const steam = new Particles('汽', STEAM, { y: -10, active: false });
  const roleNode = new Node('role').add(bath(pond, stream, steam), mat());
  const wheel = new Sprite('轮', pic('龙头'), WHEEL);
  const duck = new Sprite('鸭子', pic('鸭子'), at(0, 208));
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    duck,
    held('沐浴露', pic('沐浴露'), at(-74, 58), [-34, 72]),
    held('护毛素', pic('护毛素'), at(74, 58), [-34, 72]),
    held('刷子', pic('刷子'), at(-74, -156), [0, 64]),
    held('花洒', pic('花洒'), at(74, -156), [-70, -52], rain()),
    held('毛巾', pic('毛巾'), at(-66, 200), [0, 0]),
    held('吹风机', pic('吹风机'), at(66, 190), [-120, 32], warmAir()),
    worn('头巾', pic('头巾'), at(0, 40)).set({ scale: 0.7 }),
    worn('浴衣', pic('浴衣'), at(0, -140)).set({ scale: 0.4 }),
  ];
  const parts = levelParts(pic('room'), { scenery: [], behind: [wheel, roleNode], things });
  return levelRoot(41, parts).with(levelMap41, { ...parts, roleNode, wheel, stream, steam, pond, duck });
}

export default levelBundle(41, { map: level41, sheet, hint, sounds });
