// The terrace, the pool with its layers of dirt, and the cat on the diving board.

import { type Tool, tipOf } from '../../art/tools/tips';
import {
  forever,
  inTurn,
  Node,
  type NodeProps,
  Particles,
  type Picture,
  type Point,
  run,
  Sprite,
  to,
} from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { jet } from '../../gameform/script/bench/jet';
import { tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { Hydrant } from './hydrant';
import { pic, sheet } from './pictures';
import { BASIN, BOARD, DRAIN, FRIENDS, LANDING, LEFTOVERS, QUEUE, SHALLOW, SLOT, WATER } from './places';
import { levelMap35 } from './rules';
import sounds from './sounds';

const coat = (name: string, picture: Picture) => scratchLayer(new Node(name, BASIN), true, new Sprite('画', picture));

/** Water in the pool. Its lower edge is the anchor, so only the upper edge moves when the water rises. */
const level = (name: string, picture: Picture, props: NodeProps = {}) =>
  new Sprite(name, picture, { x: BASIN.x, y: WATER.y, anchorY: 0, scaleY: SHALLOW, active: false, ...props });

const DROPS = [0xffffff, 0xd9f3ff, 0x9ce3f7];

/** The splash where an animal jumps in or comes up. */
const splash = ({ x, y }: Point, size = 1) =>
  new Particles(
    '浪花',
    {
      pictures: [effects('drop'), effects('puff'), effects('drop')],
      burst: 70 * size,
      life: [0.7, 1.3],
      area: [190 * size, 30],
      direction: [55, 125],
      speed: [260 * size, 760 * size],
      gravity: 1100,
      size: [[0.5, 1.7], 0.7],
      fade: [1, 0.95, 0],
      tints: DROPS,
    },
    { x, y: y - 14, active: false },
  );

/** Glitter of the sun on the water. */
const glitter = () =>
  new Particles(
    '闪光',
    {
      pictures: [effects('sparkle')],
      rate: 9,
      life: [0.7, 1.3],
      area: [780, 250],
      size: [[0.3, 0.9], 0.8],
      fade: [0, 1, 0],
      spin: [-60, 60],
    },
    { x: BASIN.x, y: BASIN.y - 20, active: false },
  );

function basin() {
  const drain = new Sprite('排水口', pic('水圈'), { x: DRAIN.x, y: DRAIN.y, width: 190, height: 60, active: false });
  run(drain, forever(inTurn(to(0.5, { scale: 1.14 }), to(0.5, { scale: 0.94 }))));
  return new Node('role').add(
    new Sprite('池底', pic('池底'), BASIN),
    coat('污垢1', pic('污垢1')),
    coat('污垢2', pic('污垢2')),
    coat('污垢3', pic('污垢3')),
    coat('浮渣', pic('浮渣')),
    level('污水', pic('污水')),
    coat('泡沫', pic('泡沫')),
    coat('细沫', pic('泡沫')),
    drain,
    level('清水', pic('清水')),
    level('波光', pic('波光'), { scaleY: 1 }),
    glitter(),
    ...[0, 1, 2].map(() => new Sprite('水圈', pic('水圈'), { x: LANDING.x, y: LANDING.y - 30, active: false })),
    ...Object.keys(FRIENDS).map((name) => new Sprite(name, pic(name as '企鹅'), { active: false })),
    ...[LANDING, ...Object.values(FRIENDS)].map((spot, i) => splash(spot, i ? 0.7 : 1)),
  );
}

function guest() {
  const cat = catFigure('猫', 'home', { y: -38, scale: 0.5 }).with(Idle);
  cat.part('shadow')!.active = false;
  cat.part('head')!.add(new Sprite('墨镜', pic('墨镜'), { y: 84, scale: 1.5, active: false }));
  const swimmer = new Node('泳客', { x: QUEUE[0], y: BOARD.y + 62 }).add(
    new Sprite('圈后', pic('圈后')),
    cat,
    new Sprite('圈前', pic('圈前')),
  );
  return { swimmer, cat };
}

const waiting = (
  name: Parameters<typeof pic>[0],
  of: Tool | null,
  [width, height]: [number, number],
  ...parts: Node[]
) => {
  const { x, y } = of ? tipOf(of) : { x: 0, y: -50 };
  return tool(name, pic(name), SLOT.x, SLOT.y, [x, y, width, height], ...parts).set({ scale: 1.3 });
};

/** The wheel that opens the hydrant's valve. */
const WHEEL = { x: 12, y: 62 };

function level35() {
  const roleNode = basin();
  const { swimmer, cat } = guest();
  const plank = new Sprite('跳板', pic('跳板'), { x: BOARD.x - BOARD.width / 2, y: BOARD.y + 20, anchorX: 0 });
  const board = new Sprite('跳台', pic('跳台'), { x: BOARD.x, y: BOARD.y - 24 });
  const can = new Sprite('垃圾桶', pic('垃圾桶'), { x: SLOT.x, y: SLOT.y }).add(
    new Sprite('桶盖', pic('桶盖'), { y: 68 }),
  );
  const nozzle = tipOf('pressureGun');
  const tip = { x: nozzle.x - 130, y: nozzle.y };
  const gun = tool('高压水枪', pic('高压水枪'), SLOT.x, SLOT.y, [tip.x, tip.y, 70, 70], ...jet(nozzle, tip));
  const stream = new Particles(
    '水柱',
    {
      pictures: [effects('streak'), effects('drop'), effects('dot')],
      rate: 150,
      life: [0.5, 0.62],
      area: [4, 26],
      direction: [162, 174],
      speed: [560, 700],
      gravity: 900,
      size: [[0.7, 1.4], 1.2],
      fade: [1, 0.95, 0.4],
      tints: DROPS,
    },
    { x: -92, y: -18, active: false },
  );
  const glasses = new Sprite('墨镜', pic('墨镜'), { x: 16, y: -4, scale: 0.62, active: false });
  const hydrant = new Sprite('消防栓', pic('消防栓'), { x: SLOT.x, y: SLOT.y })
    .add(new Sprite('阀门', pic('阀门'), { ...WHEEL, scale: 0.9 }), stream, glasses, new Node('hold', WHEEL))
    .with(Hydrant);
  const leftovers = Object.entries(LEFTOVERS).map(([name, [x, y, angle]]) => {
    const picture = pic(name as keyof typeof LEFTOVERS);
    const mire = new Sprite('泥坑', pic('泥坑'), { y: -picture.height * 0.36, angle: -angle });
    return new Sprite(name, picture, { x, y, angle }).add(mire);
  });
  const things = [
    can,
    waiting('清洁剂', 'spray', [60, 60]),
    waiting('花洒', 'showerHead', [60, 60]),
    waiting('清洁刷', 'scrubBrush', [90, 50]),
    gun.set({ scale: 1.2 }),
    waiting('抽水泵', null, [120, 160], new Sprite('叶轮', pic('叶轮'), { x: 1, y: -17 })).set({ scale: 1 }),
    hydrant,
    ...leftovers,
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode, board, plank, swimmer], things });
  return levelRoot(35, parts).with(levelMap35, { ...parts, roleNode, can, hydrant, swimmer, cat, plank });
}

export default levelBundle(35, { map: level35, sheet, hint, sounds });
