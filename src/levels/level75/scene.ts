// The lion under his cape, the tray, and the cat, which admires him.

import { tipOf } from '../../art/tools/tips';
import { by, forever, inTurn, Node, type Picture, run, Sprite, sineInOut } from '../../engine';
import { Feeling } from '../../gameform/script/bench/Feeling';
import { layer, lookOf, tip, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import { CAT, COLUMN, FINDS, LION, MANE, OLD_BOX, TRAY, WHITE_HAIRS, WORN } from './places';
import { levelMap75 } from './rules';
import sounds from './sounds';

const finds = Object.entries(FINDS) as [keyof typeof FINDS, { x: number; y: number; angle: number }][];

/** Creates something that is caught in the mane, at this position. */
const caught = (name: string, picture: Picture, { x, y, angle }: { x: number; y: number; angle: number }) =>
  new Sprite(name, picture, { x, y, angle });

function lion() {
  const placed = (name: keyof typeof WORN) => new Sprite(name, pic(name), { ...WORN[name], active: false });
  const shape = (name: '花' | '新结') =>
    new Sprite(`影${name}`, pic(name), { ...WORN[name], opacity: 110, active: false });
  return new Node('role', { ...LION, ...MANE }).add(
    new Sprite('罩衣', pic('罩衣'), { y: -338 }),
    new Sprite('顺毛', pic('顺毛')),
    lookOf('湿毛', pic('顺毛'), 0xb98f86, new Sprite('画', pic('水珠'))),
    new Sprite('蓬毛', pic('蓬毛'), { active: false }),
    layer('乱毛', pic('乱毛')),
    new Sprite('洗发水液', pic('洗发水液'), { y: 180, active: false }),
    layer('泡沫', pic('泡沫')),
    new Sprite('头', pic('头'), { y: -8 }),
    new Sprite('神情', pic('愁'), { y: -8 }).with(Feeling, {
      looks: { open: pic('愁'), shut: pic('愁'), glad: pic('闭'), hurt: pic('闭') },
    }),
    ...WHITE_HAIRS.map((place) => caught('白毛', pic('白毛'), place)),
    ...finds.map(([name, place]) => caught('脏物', pic(name), place)),
    shape('花'),
    shape('新结'),
    placed('花'),
    placed('新结'),
    new Sprite('旧结', pic('旧结'), WORN.旧结),
    new Sprite('咩', pic('咩'), { x: 292, y: -4, active: false }),
  );
}

/** Where the chicks sit in the nest. */
const EGGS = [
  [-24, 20],
  [24, 20],
  [0, 14],
] as const;

/** The old bow in its box. */
const IN_BOX = { y: -20, scale: 0.6 };

function level75() {
  const { x, y } = TRAY;
  const oldBox = new Sprite('首饰盒', pic('首饰盒'), OLD_BOX).add(
    new Sprite('影', pic('旧结'), { ...IN_BOX, opacity: 90 }),
    new Sprite('旧结', pic('旧结'), { ...IN_BOX, active: false }),
  );
  const newBox = new Sprite('新首饰盒', pic('新首饰盒'), { x, y }).add(
    new Sprite('花', pic('花'), { y: 88 }),
    new Sprite('新结', pic('新结'), { y: -88 }),
  );
  const boxNode = new Node('boxNode').add(oldBox, newBox);
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    boxNode,
    tool('镊子', pic('镊子'), x - COLUMN, y + 172, tip(tipOf('tweezers'), 40)),
    tool(
      '梳子',
      pic('梳子'),
      x + COLUMN,
      y + 172,
      [-24, 30, 40, 90],
      new Sprite('发丝', pic('发丝'), { x: -14, y: 24, scaleX: 0.6, active: false }),
    ),
    tool('洗发水', pic('洗发水'), x - COLUMN, y - 10, tip(tipOf('shampoo'), 50)),
    tool('刷子', pic('刷子'), x + COLUMN, y - 10, tip(tipOf('hairBrush'), 70)),
    tool('毛巾', pic('毛巾'), x - COLUMN, y - 180, [0, 0, 90, 60]),
    tool('花洒', pic('花洒'), x + COLUMN, y - 186, [-44, 4, 70, 60]),
    tool('吹风机', pic('吹风机'), x + COLUMN - 6, y + 100, [-110, 30, 60, 60]),
  ];
  const roleNode = lion();
  const cat = catFigure('猫', 'home', { ...CAT, scale: 0.62 }).with(Idle);
  const nest = roleNode.children.find((thing) => thing instanceof Sprite && thing.picture === pic('鸟窝'))!;
  for (const [x, y] of EGGS) nest.add(new Sprite('雏鸟', pic('雏鸟'), { x, y, active: false }));
  const littleMane = new Sprite('小鬃毛', pic('小鬃毛'), { y: 90, active: false });
  cat.part('head')!.add(littleMane);
  run(roleNode, forever(inTurn(by(1.5, { y: 5 }, sineInOut), by(1.5, { y: -5 }, sineInOut))));
  const parts = levelParts(pic('room'), { behind: [roleNode, cat], things });
  return levelRoot(75, parts).with(levelMap75, { ...parts, roleNode, boxNode, cat, nest, littleMane });
}

export default levelBundle(75, { map: level75, sheet, hint: [hint, hint2], sounds });
