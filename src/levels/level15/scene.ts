// The tea table, its items, and our cat as the guest.

import { type Effect, Mask, Node, Particles, Sprite } from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { COLUMNS, DISH, FLOOR, GUEST, TABLE, TREE } from './places';
import { levelMap15 } from './rules';
import sounds from './sounds';
import { tree } from './tree';

const PETALS: Effect = {
  pictures: [pic('花瓣')],
  life: [3.4, 5],
  area: [330, 120],
  direction: [270, 340],
  speed: [40, 90],
  size: [[0.5, 0.9], 0.8],
  fade: [0, 1, 0],
  turn: [0, 360],
  spin: [-120, 120],
};

const steam = () =>
  new Particles(
    '热气',
    {
      pictures: [effects('puff')],
      rate: 5,
      life: [0.9, 1.5],
      area: [30, 4],
      direction: [80, 100],
      speed: [26, 44],
      size: [[0.3, 0.5], 0.9],
      fade: [0, 0.4, 0],
    },
    { y: 30, active: false },
  );

const on = (name: Parameters<typeof pic>[0], x: number): [number, number] => [x, TABLE.y + pic(name).height / 2];

/** Creates three pastries, and their places on the plate: two side by side, and one on top. */
function stack(name: '桃花酥' | '绿豆糕', x: number, from: [number, number, number][]) {
  const { width, height } = pic(name);
  const foot = TABLE.y + 24 + height / 2;
  const spots = [
    { x: x - 44, y: foot },
    { x: x + 44, y: foot },
    { x, y: foot + 43 },
  ];
  const places = spots.map((spot) => new Node(name, { ...spot, width, height }));
  const shapes = places.map((place) => shapeFor(place, pic(`影${name}`)));
  shapes[2]!.state.after = places.slice(0, 2);
  const things = from.map(([left, y, angle]) => new Sprite(name, pic(name), { x: left, y, angle }));
  return { places, shapes, things };
}

function blossoms() {
  const { width, height } = pic('桃花');
  const spots = [-34, 34].map((x) => ({ x: DISH.x + x, y: DISH.y + 6 }));
  return {
    things: spots.map((spot, i) => new Sprite(`桃花${i + 1}`, pic('桃花'), { ...spot, scale: 0.8 })),
    places: spots.map((spot) => new Node('花碟', { ...spot, width, height })),
  };
}

/** Adds the place of a blossom to a cake, so that it moves with the cake. */
function garnish(cake: Node) {
  const place = new Node('花位', { y: 22, width: 90, height: 70 });
  const shape = shapeFor(place, pic('影桃花'));
  shape.scale = 0.8;
  cake.add(place, new Node('shapes').add(shape).with(Outlines));
}

function level15() {
  const { things, places, shapes } = strays(
    {
      红盘: { from: [-540, -300], to: on('红盘', COLUMNS.red), room: 0 },
      白盘: { from: [180, -322], to: on('白盘', COLUMNS.white), room: 0 },
      花糕1: { from: [-70, -276], to: on('花糕1', COLUMNS.cakes[0]) },
      花糕2: { from: [-368, -262], to: on('花糕2', COLUMNS.cakes[1]) },
      茶壶: { from: [334, -268], to: on('茶壶', COLUMNS.pot) },
    },
    pic,
  );
  for (const name of ['花糕1', '花糕2']) garnish(things.find((thing) => thing.name === name)!);

  const red = stack('桃花酥', COLUMNS.red, [
    [-226, -318, 0],
    [64, -262, 8],
    [440, -322, -6],
  ]);
  const white = stack('绿豆糕', COLUMNS.white, [
    [-462, -240, 6],
    [-120, -322, -8],
    [220, -252, 0],
  ]);
  const { width, height } = pic('茶杯');
  const cupPlaces = COLUMNS.cups.map((x) => new Node('茶杯', { x, y: TABLE.y + height / 2, width, height }));
  const cups = [
    [-268, -232],
    [46, -322],
  ].map(([x, y]) =>
    new Sprite('茶杯', pic('茶杯'), { x, y }).add(new Sprite('茶', pic('茶'), { y: 18, active: false }), steam()),
  );
  const flowers = blossoms();

  const guest = catFigure('客人', 'home', { y: -164, scale: 0.68 }).with(Idle);
  const petal = new Sprite('花瓣', pic('花瓣'), { active: false, zIndex: 9 });
  guest.part('head')!.add(petal);
  const seat = new Mask('座位', { x: GUEST, y: TABLE.y + 12 + 150, width: 420, height: 300 }).add(guest);

  const treeNode = new Sprite('树', pic('树'), { x: TREE.x, y: TREE.y - 250, anchorY: 0 });
  const crown = { x: TREE.x, y: TREE.y + 130 };
  const petals = new Particles('花雨', { ...PETALS, burst: 34 }, { ...crown, active: false });
  const touchNode = new Node('touchNode', { ...crown, width: 390, height: 220 }).with(tree, {
    treeNode,
    petals,
    guest,
    petal,
  });

  const floors = new Node('地上').add(new Node('floor', FLOOR));
  const stream = new Sprite('茶水', pic('茶水'), { active: false });
  const parts = levelParts(pic('room'), {
    scenery: [treeNode, new Sprite('花盆', pic('花盆'), { x: TREE.x - 104, y: TREE.y - 262 }), seat],
    shapes: [...shapes, ...red.shapes, ...white.shapes],
    behind: [touchNode, floors],
    places: [...places, ...red.places, ...white.places, ...cupPlaces, ...flowers.places],
    things: [...things, ...red.things, ...white.things, ...cups, ...flowers.things],
    front: [stream, new Particles('落花', { ...PETALS, rate: 1.6 }, crown), petals],
  });
  return levelRoot(15, parts).with(levelMap15, {
    ...parts,
    floors,
    cupPlaces,
    stream,
    guest,
    tree: touchNode.getComponent(tree)!,
  });
}

export default levelBundle(15, { map: level15, sheet, hint, sounds });
