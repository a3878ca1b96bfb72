// The washstand, and the mirror with the cat in it.

import { Animated, forever, inTurn, Mask, Node, Sprite, set, sineIn, to, wait } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { tool } from '../../gameform/script/bench/scene';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, type Stray, shapeFor, strays } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { CABINET, DISH, FOOT, GLASS, RAIL, SHELF } from './places';
import { HOLDERS, levelMap52 } from './rules';
import sounds from './sounds';

type Thing = Parameters<typeof pic>[0];
type Inner = (typeof HOLDERS)[keyof typeof HOLDERS][number];

const TAP = { x: 36, y: -28 };
/** The tap drips. */
const DRIPS = forever(
  inTurn(set({ ...TAP, scale: 0 }), wait(0.9), to(0.5, { scale: 1 }), to(0.3, { y: TAP.y - 88 }, sineIn)),
);

const on = (floor: number, x: number, name: Thing): [number, number] => [x, floor + pic(name).height / 2];

/**
 * The items that belong in a holder. `at` is the place in the holder, relative to the middle of the holder. `from` is
 * the position at the start.
 */
const INNER: Record<Inner, { at: [x: number, y: number, angle: number]; from: [x: number, y: number, angle: number] }> =
  {
    牙刷红: { at: [-32, 30, 9], from: [-150, -226, 76] },
    牙刷蓝: { at: [32, 30, -9], from: [246, -226, -80] },
    牙膏: { at: [0, 26, 0], from: [-112, -312, 66] },
    梳子: { at: [-36, 32, 8], from: [272, -312, 82] },
    剃刀: { at: [34, 32, -8], from: [-346, -308, -70] },
    粉刷: { at: [0, 44, 0], from: [606, -204, 24] },
    毛巾: { at: [-60, -88, 0], from: [-446, -208, 88] },
    吹风机: { at: [82, -68, 0], from: [500, -206, 6] },
  };

/** Adds a place and an outline to the holder for each item that belongs there. */
function furnish(holder: Node) {
  const inner = HOLDERS[holder.name as keyof typeof HOLDERS] as readonly Inner[];
  const isBehind = holder.name !== '挂钩';
  const shapes = new Node('shapes', { zIndex: isBehind ? -2 : 0 });
  for (const name of inner) {
    const [x, y, angle] = INNER[name].at;
    const { width, height } = pic(name);
    const place = new Node(name, { x, y, angle, width: Math.max(100, width), height, active: false });
    holder.add(place);
    shapes.add(shapeFor(place, pic(`影${name}`), { x, y, angle }));
  }
  holder.add(shapes.with(Outlines));
}

function mirror() {
  const { width, height } = CABINET;
  // The lower part of the cat is hidden behind the edge of the mirror.
  const cat = catFigure('猫', 'home', { y: -GLASS.height / 2 - 78, scale: 0.74 }).with(Idle);
  const slices = [-41, 41].map((x) => new Sprite('黄瓜', pic('黄瓜'), { x, y: 82, scale: 1.1 }));
  cat.part('head')!.add(...slices, new Sprite('头巾', pic('头巾'), { y: 166, zIndex: 2 }));
  const steam = scratchLayer(new Node('ticket6', GLASS), true, new Sprite('水汽', pic('水汽')));
  const endNode = new Node('闪亮', { active: false }).add(
    ...[
      [-150, 70, 1],
      [158, 78, 0.8],
      [140, -60, 1.1],
      [-136, -66, 0.7],
    ].map(([x, y, scale]) => new Sprite('星', effects('sparkle'), { x, y, scale })),
  );
  const leaf = new Node('镜子', { x: width / 2 }).add(
    new Mask('镜面', GLASS).add(new Sprite('底', pic('镜面')), cat),
    steam,
    new Sprite('镜框', pic('镜门')),
    endNode,
  );
  const door = new Node('镜门', { x: -width / 2, width, height, anchorX: 0 })
    .add(leaf)
    .with(LevelDoor, { opened: { scaleX: 0.2 } });
  return { mirrorNode: new Node('镜柜', CABINET).add(door), door, steam, endNode, cat, slices };
}

function level52() {
  const inner = Object.fromEntries(
    Object.entries(INNER).map(([name, { from }]) => [name, { from, to: [0, 0] }]),
  ) as unknown as Record<Inner, Stray>;
  const { things, places, shapes } = strays(
    {
      香水: { from: [-596, -204, 8], to: on(SHELF.y, SHELF.x - 92, '香水') },
      面霜: { from: [4, -318], to: on(SHELF.y, SHELF.x, '面霜') },
      蜡烛: { from: [-462, -314, -6], to: on(SHELF.y, SHELF.x + 94, '蜡烛') },
      洗发水: { from: [124, -314, 80], to: on(FOOT, 350, '洗发水') },
      爽肤水: { from: [-290, -206, -76], to: on(FOOT, 438, '爽肤水') },
      香皂: { from: [402, -322, -8], to: [DISH.x, DISH.y + 44] },
      玻璃杯: { from: [-228, -316, 0], to: on(FOOT, -420, '玻璃杯') },
      洗漱杯: { from: [374, -204, 0], to: on(FOOT, -278, '洗漱杯') },
      挂钩: { from: [34, -226, 0], to: [RAIL.x, RAIL.y] },
      ...inner,
    },
    pic,
  );
  const isInner = ({ name }: Node) => name in INNER;
  for (const thing of things) if (thing.name in HOLDERS) furnish(thing);

  const { mirrorNode, ...glass } = mirror();
  const clothNode = tool('抹布_1', pic('抹布'), 128, -126, [0, 0, 60, 60]);
  const showPropNode = new Node('showPropNode').add(clothNode);
  const areaNode = new Node('areaNode', { y: 110, width: 1334, height: 480 });
  const parts = levelParts(pic('room'), {
    scenery: [mirrorNode, new Sprite('水滴', pic('水滴'), TAP).with(Animated, { actions: [DRIPS] })],
    shapes: shapes.filter((_, i) => !isInner(places[i]!)),
    // The cloth lies below the items, so that it hides none of them.
    behind: [areaNode, showPropNode],
    places: places.filter((place) => !isInner(place)),
    things,
  });
  return levelRoot(52, parts).with(levelMap52, {
    ...parts,
    areaNode,
    mirrorNode,
    showPropNode,
    clothNode,
    ...glass,
  });
}

export default levelBundle(52, { map: level52, sheet, hint, sounds });
