// The old rocker from the side, the magnifying glass that shows the inside of his ear, and the tray.

import { tipOf } from '../../art/tools/tips';
import { Animated, forever, inTurn, Node, Particles, Sprite, sineInOut, to } from '../../engine';
import { Feeling } from '../../gameform/script/bench/Feeling';
import { layer, tip, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import hint from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import { BED, HAIRS, HOLES, JEWELS } from './places';
import { levelMap61 } from './rules';
import sounds from './sounds';

const BREATHES = forever(inTurn(to(1.4, { scaleY: 1.05 }, sineInOut), to(1.4, { scaleY: 1 }, sineInOut)));

/** Creates floating notes: music plays in the worm's burrow. */
const music = (x: number, y: number, direction: [number, number]) =>
  new Particles(
    '音乐',
    {
      pictures: [pic('音符')],
      rate: 0.9,
      life: [1.8, 2.4],
      direction,
      speed: [50, 80],
      size: [0.5, 1],
      fade: [0, 1, 0],
      turn: [-20, 20],
      tints: [0xff7f93, 0x6fb6ea, 0xffb93b, 0x9b7ae0],
    },
    { x, y },
  );

const jewels = Object.entries(JEWELS) as [keyof typeof JEWELS, { x: number; y: number }][];

const LOOKS = { open: pic('睁眼'), shut: pic('笑眼'), glad: pic('笑眼'), hurt: pic('疼眼') };

function outside() {
  const cat = new Node('猫', { x: -236, y: 262 }).add(new Sprite('身', pic('猫身')), new Sprite('头', pic('猫头')));
  return new Node('耳朵外', { x: 20, y: -24 }).add(
    new Sprite('爷爷', pic('爷爷'), { x: -36, y: -206 }),
    new Sprite('眼', pic('睁眼'), { x: -312, y: 56 }).with(Feeling, { looks: LOOKS }),
    // The guiding hand points at the child `hold`, so that it covers no hair and no hole.
    new Node('耳朵', { y: 10, width: 290, height: 400 }).add(new Node('hold', { x: 36, y: 140 })),
    layer('亮片', pic('亮片')),
    layer('灰尘', pic('灰尘')),
    ...HOLES.map((hole) => new Sprite('洞脏', pic('洞脏'), { ...hole, active: false })),
    music(-38, 20, [120, 170]),
    ...HAIRS.map((hair) => new Sprite('耳毛', pic('耳毛'), { ...hair, anchorY: 0.1 })),
    ...HOLES.map((hole) =>
      new Node('耳洞', { ...hole, width: 84, height: 84, active: false }).add(new Sprite('穿线', pic('穿线'))),
    ),
    ...jewels.map(([name, place]) => new Sprite('处', pic(`影${name}`), { ...place, active: false })),
    ...jewels.map(([name, place]) => new Sprite(name, pic(name), place)),
    new Sprite('墨镜', pic('墨镜'), { x: -238, y: 172, angle: -14 }),
    new Sprite('虫唱', pic('虫唱'), { x: -38, y: -58, anchorY: 0, active: false }),
    cat.with(Animated, { actions: [BREATHES] }),
  );
}

const WAX = [
  [-196, 136],
  [196, 136],
  [0, -46],
] as const;

function inside() {
  const comb = (x: number, picture: ReturnType<typeof pic>) => layer('蜂蜜', picture).set({ x, y: -22 });
  return new Node('耳朵内', { x: -70, y: -30 }).add(
    new Sprite('镜柄', pic('镜柄'), { y: -414 }),
    new Sprite('耳道', pic('耳道')),
    new Node('床', BED),
    new Sprite('虫', pic('虫睡'), { x: -38, y: 88, anchorY: 0.2 }).with(Animated, { actions: [BREATHES] }),
    music(30, 150, [20, 70]),
    layer('绒毛', pic('绒毛')).set({ y: -170 }),
    comb(-188, pic('蜂蜜左')),
    comb(188, pic('蜂蜜右')),
    ...WAX.map(([x, y]) => new Sprite('耳垢', pic('耳垢'), { x, y })),
  );
}

const HOLLOWS = [126, 0, -120];
const TRAY = { x: 506, y: -74 };

function level61() {
  const roleNode = new Node('role').add(outside(), inside());
  const box = new Sprite('首饰盒', pic('首饰盒'), TRAY).add(
    ...jewels.flatMap(([name], i) => [
      new Sprite('影', pic(`影${name}`), { y: HOLLOWS[i]! }),
      new Sprite(name, pic(name), { y: HOLLOWS[i]!, active: false }),
    ]),
  );
  const boxNode = new Node('boxNode').add(box);
  const brush = new Node('小刷子', { x: TRAY.x + 62, y: TRAY.y + 110, width: 60, height: 170 }).add(
    new Node('trigger', { ...tipOf('makeupBrush'), width: 30, height: 30 }),
    new Sprite('刷', pic('小刷子')),
  );
  const things = [
    new Sprite('盘', pic('tray'), TRAY),
    boxNode,
    tool('耳线', pic('耳线'), TRAY.x - 58, TRAY.y + 110, [0, 0, 40, 60]),
    brush,
    tool('刮片', pic('刮片'), TRAY.x - 58, TRAY.y - 104, tip(tipOf('scraper'), 30)),
    tool('镊子', pic('镊子'), TRAY.x + 62, TRAY.y - 104, tip(tipOf('tweezers'), 34)),
    tool('耳勺', pic('耳勺'), TRAY.x - 58, TRAY.y + 110, [0, 74, 34, 34]),
    tool('耳扒', pic('耳扒'), TRAY.x, TRAY.y - 104, [0, 68, 30, 30]),
    tool('鹅毛棒', pic('鹅毛棒'), TRAY.x + 56, TRAY.y + 110, [0, 44, 50, 50]),
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode], things });
  return levelRoot(61, parts).with(levelMap61, { ...parts, roleNode, boxNode });
}

export default levelBundle(61, { map: level61, sheet, hint: [hint, hint2], sounds });
