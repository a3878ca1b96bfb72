// The bench in the repair shop with the television, and a mat on which the parts are cleaned.

import {
  by,
  type Effect,
  forever,
  inTurn,
  Mask,
  Node,
  Particles,
  type Picture,
  run,
  type Size,
  Sprite,
  set,
  sineInOut,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { tool } from '../../gameform/script/bench/scene';
import { levelEf } from '../../gameform/script/effects';
import { loosePlug, plugHolder } from '../../gameform/script/item/plugHolder';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { CABLE, PARTS, SCREEN } from './places';
import { Plug } from './plug';
import { levelMap63 } from './rules';
import sounds from './sounds';

declare module '../../gameform/script/effects' {
  interface Effects {
    dianhan: levelEf;
  }
}

// ---- the television

type PartName = keyof typeof PARTS;

/** Creates a part of the television with its dirt. */
function part(name: PartName, dirt: Picture, share = 1) {
  const { width, height } = PARTS[name];
  const layer = new Sprite('脏', dirt, {
    width: width * share,
    height: height * share,
    opacity: name === '外壳' ? 200 : 255,
  });
  return new Sprite(name, pic(name), PARTS[name]).add(layer);
}

/** The area of the television's picture. It is slightly larger than the opening in the case. */
const GLASS = { ...SCREEN, width: SCREEN.width + 12, height: SCREEN.height + 12 };

function news() {
  const reporter = catFigure('记者', 'home', { y: -138, scale: 0.8 }).with(Idle);
  reporter.part('body')!.add(new Sprite('领带', pic('领带'), { y: 60 }));
  const sky = new Node('地球').add(new Sprite('node1', pic('地球')), new Sprite('node2', pic('地球'), { x: -400 }));
  run(sky, forever(inTurn(by(8, { x: 400 }), set({ x: 0 }))));
  const ticker = new Sprite('滚动', pic('滚动'), { x: 640, y: -134 });
  run(ticker, forever(inTurn(set({ x: 640 }), by(14, { x: -1280 }))));
  return new Mask('新闻', { ...GLASS, active: false }).add(
    sky,
    reporter,
    new Sprite('主播台', pic('主播台'), { y: -86 }),
    ticker,
    new Sprite('带子1', pic('带子1'), { x: 60, y: 110, angle: 20 }),
    new Sprite('带子2', pic('带子2'), { x: 40, y: -60, angle: -16 }),
    new Sprite('带子3', pic('带子3'), { x: -40, y: 40, angle: 12 }),
    new Sprite('头条', pic('头条'), { y: 100, opacity: 0 }),
  );
}

const HEARTS: Effect = {
  pictures: [shared('heart-bit')],
  rate: 3,
  life: [1.6, 2.4],
  area: [60, 10],
  direction: [70, 110],
  speed: [40, 80],
  size: [[0.4, 0.9], 1],
  fade: [0, 1, 0],
  tints: [0xff6b8f, 0xff9fb4],
};

function drama() {
  const fish = new Sprite('鱼', pic('鱼'), { x: 4, y: -92, angle: 4, scale: 1.2 });
  run(fish, forever(inTurn(by(0.5, { x: -8 }, sineInOut), by(0.5, { x: 8 }, sineInOut))));
  return new Mask('剧', { ...GLASS, active: false }).add(
    new Sprite('月夜', pic('月夜')),
    catFigure('他', 'home', { x: -108, y: -142, scale: 0.5 }).with(Idle),
    new Sprite('她', pic('白猫'), { x: 112, y: -60 }),
    fish,
    new Particles('心', HEARTS, { y: -60 }),
    new Sprite('片名', pic('片名'), { y: 96 }),
  );
}

const television = () =>
  new Node('电视', { width: 560, height: 430 }).add(
    new Sprite('后壳', pic('后壳'), { y: -22 + 44 }),
    part('主板2', pic('尘')),
    part('主板3', pic('尘')),
    part('主板4', pic('尘')),
    part('主板1', pic('尘')),
    part('喇叭', pic('喇叭脏')),
    part('显示器', pic('显示器脏')),
    new Sprite('雪花', pic('雪花'), { ...GLASS, active: false }).add(
      new Sprite('node2', pic('雪花'), { width: GLASS.width, height: GLASS.height, scaleX: -1, scaleY: -1 }),
    ),
    news(),
    drama(),
    part('外壳', pic('外壳脏')),
    part('按钮', pic('果酱'), 0.9),
    part('开关', pic('果酱'), 0.8),
  );

// ---- the mats

const layer = (name: string, picture: Picture, { width, height }: Size = picture, x = 0) =>
  scratchLayer(new Node(name, { x, y: 20, width, height }), true, new Sprite('画', picture, { width, height }));

const mat = (name: string, ...things: Node[]) =>
  new Node(name, { x: -76, y: -14 }).add(new Sprite('垫', pic('垫')), ...things);

const lying = (name: PartName | '灰板' | '焦板', x = 0) => new Sprite(name, pic(name), { x, y: 20 });

const mats = () => [
  mat('外壳页', lying('外壳'), layer('污渍', pic('外壳脏')), layer('泡沫', pic('外壳沫'))),
  mat(
    '显示器页',
    lying('显示器'),
    layer('污渍', pic('显示器脏')),
    layer('泡沫', pic('泡沫'), { width: 430, height: 370 }),
  ),
  mat(
    '主板页',
    lying('灰板', -150),
    lying('焦板', 150),
    layer('灰', pic('灰'), pic('灰'), -150),
    layer('焦', pic('焦'), pic('焦'), 150),
  ),
  mat('按键页', lying('开关', -140), lying('按钮', 134), layer('污渍', pic('按键脏')), layer('泡沫', pic('按键沫'))),
  mat('喇叭页', lying('喇叭'), layer('污渍', pic('喇叭脏')), layer('泡沫', pic('泡沫'), { width: 350, height: 350 })),
];

// ---- the shop

const RAIN: Effect = {
  pictures: [shared('streak')],
  rate: 26,
  life: [0.5, 0.7],
  area: [320, 10],
  direction: [254, 260],
  speed: [420, 560],
  size: [[0.3, 0.6], 1],
  turn: [254, 260],
  fade: [0.5, 0.5, 0.2],
};

function level63() {
  const machine = television();
  const roleNode = new Node('role').add(machine, ...mats());
  const tag = new Sprite('牌', pic('牌'), { x: 14, y: -6, anchorX: 0, angle: 4 });
  run(tag, forever(inTurn(by(0.9, { angle: -8 }, sineInOut), by(0.9, { angle: 8 }, sineInOut))));
  const cable = { ...CABLE, plugged: pic('线1'), resting: pic('线2') };
  const plugNode = plugHolder(loosePlug(CABLE.rest).add(tag).with(Plug), cable);
  const socket = new Node('插座', CABLE.socket);
  const things = [
    new Sprite('盘', pic('盘'), { x: 500, y: -64 }),
    tool('海绵擦', pic('海绵擦'), 440, 70, [0, 0, 80, 50]),
    tool('清洁剂', pic('清洁剂'), 562, 50, [-70, 64, 50, 50]),
    tool('刷子', pic('刷子'), 440, -150, [0, 66, 50, 40]),
    tool('蓝光', pic('蓝光'), 562, -170, [0, 80, 30, 30]),
  ];
  const rain = new Mask('雨', { x: -560, y: 190, width: 280, height: 230 }).add(
    new Particles('雨点', RAIN, { y: 130 }),
  );
  const parts = levelParts(pic('room'), { scenery: [rain], behind: [plugNode, roleNode, socket], things });
  return levelRoot(63, parts).with(levelMap63, { ...parts, roleNode, machine, plugNode, socket });
}

// ---- effects

const effect = (name: string, look: Effect) => () => new Node(name).add(new Particles('particles', look)).with(levelEf);

const entities = {
  dianhan: effect('dianhan', {
    pictures: [shared('streak'), shared('dot')],
    rate: 70,
    life: [0.15, 0.4],
    direction: [0, 360],
    speed: [120, 420],
    gravity: 500,
    size: [[0.15, 0.4], 0.3],
    turn: [0, 360],
    tints: [0x7fe0ff, 0xffffff, 0xffe27a],
    glow: true,
  }),
};

export default levelBundle(63, { map: level63, sheet, hint, sounds, entities });
