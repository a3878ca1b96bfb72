// The balcony with the washing machine, a basin for its parts, and a cat in a basket that waits for its toy fish.

import { by, forever, inTurn, Node, type Picture, run, Sprite, shake, sineInOut, wait } from '../../engine';
import { type Box, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import hint3 from './hint3.webp';
import { pic, sheet } from './pictures';
import { BASKET, FACE, MACHINE, PARTS, SCREWS, TAP, TUBS } from './places';
import { levelMap79 } from './rules';
import sounds from './sounds';

const layer = (name: string, props: { x?: number; y?: number; width: number; height: number }, ...contents: Node[]) =>
  scratchLayer(new Node(name, props), true, ...contents);
const filling = (picture: Picture, width: number, height: number) => new Sprite('画', picture, { width, height });

// ---- the machine

const BOTH = [TUBS.左, TUBS.右];

/** Creates the same picture for both tubs, scaled to the size of each tub. */
const inTubs = (name: string, picture: Picture, middle = 0) =>
  BOTH.map(({ x, y, r }) => new Sprite(name, picture, { x: x - middle, y: y - TUBS.左.y, scale: r / TUBS.左.r }));

const tubLayer = (name: string, picture: Picture) => {
  const [left, right] = [TUBS.左.x - TUBS.左.r, TUBS.右.x + TUBS.右.r];
  const middle = (left + right) / 2;
  const size = { width: right - left, height: 2 * TUBS.左.r };
  return layer(name, { x: middle, y: TUBS.左.y, ...size }, ...inTubs('画', picture, middle));
};

const water = (side: '左' | '右') => {
  const { x, y, r } = TUBS[side];
  const size = { width: 2 * r, height: 2 * r };
  return new Sprite(`${side}水`, pic('水'), { x, y, ...size, active: false }).add(
    new Sprite('漩涡', pic('漩涡'), size),
  );
};

type PartName = keyof typeof PARTS;

/** Creates a part with its dirt. */
const part = (name: PartName, dirt?: Picture) => {
  const { width, height } = PARTS[name];
  const own = new Sprite(name, pic(name), PARTS[name]);
  return dirt ? own.add(new Sprite('脏', dirt, { width: width - 8, height: height - 8, opacity: 140 })) : own;
};

function machine() {
  const lids = { x: (PARTS.左盖.x + PARTS.右盖.x) / 2, y: PARTS.左盖.y, width: 606, height: 336 };
  const slime = inTubs('底部污渍', pic('泥垢')).map((one) => one.set({ y: one.y + TUBS.左.y }));
  return new Node('洗衣机', MACHINE).add(
    new Sprite('机箱', pic('机箱')),
    layer('机箱脏', MACHINE, filling(pic('机箱脏'), MACHINE.width, MACHINE.height)).set({ x: 0, y: 0 }),
    new Sprite('嘴', pic('愁'), FACE.嘴),
    new Sprite('开机按钮', pic('开机按钮'), FACE.开机按钮),
    new Sprite('排水按钮', pic('排水按钮'), FACE.排水按钮),
    tubLayer('顽固污渍', pic('水垢')),
    ...slime,
    tubLayer('洗衣液', pic('蓝液')),
    tubLayer('底部泡沫', pic('圆沫')),
    water('左'),
    water('右'),
    part('左转大', pic('泥垢')),
    part('右转大', pic('泥垢')),
    part('左转固定', pic('泥垢')),
    part('右转固定', pic('泥垢')),
    part('固定面板', pic('盖脏')).add(new Node('hold', { x: -96, y: 20 })),
    part('脱水盖', pic('泥垢')),
    ...SCREWS.map((at) => new Sprite('螺丝', pic('螺丝'), at)),
    part('左盖'),
    part('右盖'),
    layer('初始盖', lids, filling(pic('盖脏'), lids.width, lids.height)),
    layer('盖泡沫', lids, filling(pic('泡沫'), lids.width, lids.height)),
    layer('刷子盖', lids, filling(pic('细沫'), lids.width, lids.height)),
  );
}

// ---- the basin

type Thing = [name: PartName, x: number, y: number, scale: number];

const basin = (name: string, ...things: Thing[]) => {
  // The layers are small, so that a few strokes are enough.
  const size = { width: 470, height: 250 };
  const dirt = things.map(([part, x, y, scale]) => {
    const { width, height } = PARTS[part];
    const picture = part === '固定面板' ? pic('盖脏') : pic('泥垢');
    return new Sprite('画', picture, { x, y, width: width * scale, height: height * scale });
  });
  /**
   * Creates foam that covers only the parts, not the water. The square plate has two rows of foam, so that the bubbles
   * stay round.
   */
  const foam = (square: Picture, round: Picture) =>
    things.flatMap(([part, x, y, scale]) => {
      const [width, height] = [PARTS[part].width * scale + 12, PARTS[part].height * scale + 12];
      if (part !== '固定面板') return new Sprite('画', round, { x, y, width, height });
      const rows = [-1, 1].map((side) => y + side * height * 0.2);
      return rows.map((row) => new Sprite('画', square, { x, y: row, width, height: height * 0.6 }));
    });
  return new Node(name, { x: MACHINE.x, y: MACHINE.y }).add(
    new Sprite('盆', pic('盆')),
    ...things.map(([part, x, y, scale]) => new Sprite(part, pic(part), { x, y, scale })),
    layer('污渍', size, ...dirt),
    layer('泡沫', size, ...foam(pic('泡沫'), pic('圆沫'))),
    layer('细沫', size, ...foam(pic('细沫'), pic('圆细沫'))),
  );
};

// ---- the balcony

function nest() {
  const cat = new Sprite('猫', pic('猫愁'), { scale: 0.8 });
  run(cat, forever(inTurn(by(1.1, { scaleY: 0.02 }, sineInOut), by(1.1, { scaleY: -0.02 }, sineInOut))));
  const fish = new Sprite('鱼', pic('臭鱼'), { x: 54, y: 66, angle: 14 });
  run(fish, forever(inTurn(shake(0.12, { angle: 5 }), wait(1.8))));
  return { nest: new Sprite('篮', pic('篮'), BASKET).add(cat, fish), cat, fish };
}

function level79() {
  const { nest: basket, cat, fish } = nest();
  const washer = machine();
  const tap = new Sprite('水龙头', pic('把手'), TAP);
  const roleNode = new Node('role').add(
    washer,
    basin('转盘页', ['左转大', -112, 0, 1.04], ['右转大', 124, 0, 1.04]),
    basin(
      '盖板页',
      ['固定面板', -122, 0, 0.86],
      ['脱水盖', 64, 46, 0.86],
      ['左转固定', 180, 58, 0.94],
      ['右转固定', 110, -74, 0.94],
    ),
  );
  const small = (name: Parameters<typeof pic>[0], x: number, y: number, tip: Box, ...parts: Node[]) =>
    tool(name, pic(name), x, y, tip, ...parts).set({ scale: 0.82 });
  const things = [
    new Sprite('盘', pic('盘'), { x: 500, y: -60 }),
    small('水枪', 436, 142, [-84, 20, 50, 50]),
    // The tip is much larger than the blade, so that the player need not aim exactly at a screw.
    small('螺丝刀', 566, 128, [0, 41, 110, 110]),
    small('清洁剂', 440, 0, [-70, 64, 50, 50]),
    small('洗衣液', 562, -14, [-60, 56, 50, 50]),
    small('刷子', 440, -146, [0, 66, 70, 40]),
    small('圆刷子', 560, -154, [0, 0, 90, 90]),
    small('海绵擦', 500, -274, [0, 0, 80, 50]),
  ];
  const parts = levelParts(pic('room'), { behind: [basket, roleNode, tap], things });
  return levelRoot(79, parts).with(levelMap79, { ...parts, roleNode, machine: washer, tap, nest: basket, cat, fish });
}

export default levelBundle(79, { map: level79, sheet, hint: [hint1, hint2, hint3], sounds });
