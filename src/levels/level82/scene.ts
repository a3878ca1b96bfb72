// The attic, the sofa with everything on it, a tub for one of the pillows, and the cat with its fishing rod.

import { tipOf } from '../../art/tools/tips';
import {
  by,
  forever,
  inTurn,
  Node,
  type NodeProps,
  type Picture,
  type Point,
  run,
  type Size,
  Sprite,
  sineInOut,
  WHITE,
} from '../../engine';
import { tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BOX, COSY, DANGLES, HOOK, LITTER, SHELF, SOFA, TEAR, TIP } from './places';
import { levelMap82 } from './rules';
import sounds from './sounds';
import { Vermin } from './vermin';

const layer = (name: string, picture: Picture, place: NodeProps, { width, height }: Size = picture) =>
  scratchLayer(new Node(name, { ...place, width, height }), true, new Sprite('画', picture, { width, height }));

/** Creates a layer of the pink foam that the scrubbing machine leaves. */
const suds = (name: string, place: NodeProps, { width, height }: Size = pic('泡沫')) =>
  scratchLayer(
    new Node(name, { ...place, width, height }),
    true,
    new Sprite('画', pic('泡沫'), { width, height, scaleX: -1, color: 0xffd9ea }),
  );

/**
 * Creates a layer of fluff balls. `spots` are relative to its middle. Every third ball is orange, since it comes from
 * our cat.
 */
const fluffs = (
  name: string,
  place: Point,
  { width, height }: Size,
  spots: readonly (readonly [x: number, y: number, size: number])[],
) =>
  scratchLayer(
    new Node(name, { ...place, width, height }),
    true,
    ...spots.map(
      ([x, y, scale], i) =>
        new Sprite('球', pic(i % 3 === 1 ? '毛球橘' : '毛球灰'), { x, y, scale, angle: (i % 3) * 12 - 12 }),
    ),
  );
const ON_SOFA = [
  [-262, -30, 1],
  [-150, -22, 0.75],
  [-210, 106, 0.8],
  [-50, -16, 1.1],
  [-90, 60, 0.7],
  [66, -28, 0.8],
  [30, 110, 0.9],
  [170, -18, 1.1],
  [140, 70, 0.75],
  [250, -30, 0.8],
  [230, 112, 0.95],
  [-340, 20, 0.9],
  [342, 22, 0.8],
  [-250, -138, 0.8],
  [10, -140, 0.95],
  [222, -142, 0.8],
] as const;
const ON_PILLOW = [
  [-100, -20, 1],
  [-30, 50, 0.8],
  [60, 20, 1],
  [112, -40, 0.75],
  [-110, 96, 0.7],
  [112, 92, 0.8],
] as const;

type Lying = readonly [x: number, y: number, angle: number];
const lying = ([x, y, angle]: Lying) => ({ x, y, angle });

const entriesOf = <Name extends string, Value>(table: Record<Name, Value>) => Object.entries(table) as [Name, Value][];

// ---- the sofa

const middle = { x: SOFA.x, y: SOFA.y };
const FOAM = { x: SOFA.x, y: SOFA.y - 6 };

function sofa(clutter: Node[], vermin: Node) {
  const spider = new Sprite('蜘蛛', pic('蜘蛛'), { x: -372, y: 128 }).add(
    new Sprite('线', WHITE, { width: 3, height: 420, y: 20, anchorY: 0, zIndex: -1, opacity: 190 }),
  );
  const ghosts = entriesOf(COSY).map(([name, { to }]) => new Sprite(name, pic(name), { ...lying(to), opacity: 90 }));
  return new Node('沙发').add(
    new Sprite('灯', pic('灯'), { x: -520, y: -20 }),
    layer('灯污渍', pic('灯污渍'), { x: -520, y: 122 }),
    new Sprite('尾巴', pic('尾巴'), { x: 300, y: 24 }),
    new Sprite('沙发底', pic('沙发底'), middle),
    layer('破损', pic('破损'), TEAR),
    layer('破损填充', pic('破损填充'), TEAR),
    layer('沙发污渍', pic('沙发污渍'), middle),
    fluffs('沙发灰尘', middle, SOFA, ON_SOFA),
    layer('沙发泡沫', pic('泡沫'), FOAM),
    suds('沙发打磨', FOAM),
    layer('地面污渍', pic('地面污渍'), { x: -90, y: -306 }),
    layer('拍印', pic('拍印'), { ...DANGLES, active: false }),
    new Node('样子', { active: false }).add(...ghosts),
    new Sprite('老鼠', pic('老鼠'), { x: -306, y: -62 }),
    vermin,
    ...clutter,
    layer('蜘蛛网', pic('蜘蛛网'), { x: -392, y: 116 }),
    spider,
  );
}

// ---- the pillow

const PILLOW = { x: -85, y: -52 };
const SUDS = { width: 440, height: 300 };

const bath = () =>
  new Node('枕头页').add(
    new Sprite('大枕头', pic('大枕头'), PILLOW),
    new Sprite('神情', pic('愁'), { x: PILLOW.x, y: PILLOW.y - 34 }),
    layer('枕头污渍', pic('枕头污渍'), PILLOW),
    fluffs('枕头灰尘', PILLOW, pic('大枕头'), ON_PILLOW),
    new Sprite('木盆', pic('木盆'), { x: PILLOW.x, y: -244 }),
    layer('枕头泡沫', pic('泡沫'), PILLOW, SUDS),
    suds('枕头打磨', PILLOW, SUDS),
  );

// ---- the tools on the hook

function hung(name: Parameters<typeof pic>[0], tip: { x: number; y: number }, [width, height] = [60, 60]) {
  const picture = pic(name);
  const node = tool(name, picture, HOOK.x, HOOK.y - 14 - picture.height / 2, [tip.x, tip.y, width, height]);
  // Tools with a handle hang by it, with their tips down.
  return node.set({ angle: tip.y > 40 && name !== '清洁剂' ? 180 : 0 });
}

function level82() {
  const clutter = entriesOf(LITTER).map(([name, place]) => new Sprite(name, pic(name), lying(place)));
  const beetle = new Sprite('蟑螂', pic('蟑螂'), { x: 132, y: -62 }).add(new Node('身')).with(Vermin, {
    holes: [
      { x: -160, y: -62 },
      { x: 60, y: -62 },
      { x: -290, y: -62 },
      { x: 140, y: -62 },
    ],
  });
  const roleNode = new Node('role').add(sofa(clutter, beetle), bath());

  const things = [
    new Sprite('鱼线', WHITE, { ...TIP, width: 3, height: TIP.y - HOOK.y - 20, anchorY: 1 }),
    new Sprite('钩', pic('钩'), HOOK),
    hung('鸡毛掸子', tipOf('featherDuster'), [80, 60]),
    hung('苍蝇拍子', tipOf('flySwatter'), [70, 70]),
    hung('清洁剂', tipOf('spray')),
    hung('打磨机', { x: 0, y: 0 }, [100, 100]),
    hung('海绵擦', { x: 0, y: 0 }, [80, 50]),
    hung('吸尘器', tipOf('vacuum'), [90, 40]),
    hung('铲子', tipOf('scraper')),
    hung('笔', tipOf('paintbrush')),
    ...entriesOf(COSY).map(([name, { from }]) => new Sprite(name, pic(name), lying(from))),
  ];
  const places = entriesOf(COSY).map(([name, { to }]) => new Node(name, { ...lying(to), width: 110, height: 110 }));

  const cat = catFigure('猫', 'home', { x: SHELF.x, y: SHELF.y - 6, scale: 0.44 }).with(Idle);
  const rod = new Sprite('鱼竿', pic('鱼竿'), { x: TIP.x - 60, y: TIP.y - 58 });
  run(rod, forever(inTurn(by(1.3, { angle: 2 }, sineInOut), by(1.3, { angle: -2 }, sineInOut))));
  const glow = new Sprite('暖光', pic('暖光'), { mode: 'mirrored', active: false });
  const halo = new Sprite('灯光', pic('灯光'), { x: -520, y: 110, active: false });
  const bulbs = new Sprite('灯泡', pic('灯泡'), { x: -60, y: 246, active: false });

  const box = [new Sprite('箱后', pic('箱后'), { x: BOX.x, y: BOX.y + 62 }), new Sprite('箱前', pic('箱前'), BOX)];
  const parts = levelParts(pic('room'), {
    scenery: [glow, bulbs],
    behind: [halo, roleNode],
    places,
    things,
    front: [box[0]!, cat, rod, box[1]!],
  });
  const vermin = beetle.getComponent(Vermin)!;
  const lights = [glow, halo, bulbs];
  return levelRoot(82, parts).with(levelMap82, { ...parts, roleNode, cat, rod, box, lights, clutter, vermin });
}

export default levelBundle(82, { map: level82, sheet, hint, sounds });
