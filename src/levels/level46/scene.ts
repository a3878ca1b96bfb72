// The hill with the launch pad, the parts of the rocket, and the sky above.

import { Node, type Picture, type Point, Sprite } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { Outlines } from '../../gameform/script/level/outlines';
import { ghostFor, levelBundle, levelParts, levelRoot, shapeFor } from '../../gameform/script/level/scene';
import { catFigure, catLook, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BOTTLE, CLIMB, DRAWN_CAP, PORTHOLE, ROCKET, SHEET, type Slot } from './places';
import { levelMap46 } from './rules';
import sounds from './sounds';

// ---- the rocket's places

const PLACED: Record<Slot['part'], Picture> = {
  雪碧瓶子: pic('雪碧瓶子'),
  链接螺丝: pic('链接螺丝'),
  固定螺丝: pic('固定螺丝'),
  白纸: pic('白纸'),
  红纸: pic('翼'),
  蓝瓶子: pic('舱'),
  小白瓶子: pic('头'),
  胶带: pic('胶条'),
};

const SHADES: Partial<Record<Slot['part'], Picture>> = {
  雪碧瓶子: pic('影雪碧瓶子'),
  红纸: pic('影翼'),
  蓝瓶子: pic('影舱'),
  小白瓶子: pic('影头'),
};

function places() {
  const nodes = new Map<string, Node>();
  for (const [name, slot] of Object.entries(ROCKET) as [string, Slot][]) {
    const { part, x, y, angle = 0, scale = 1, flip, depth } = slot;
    const { width, height } = PLACED[part];
    const size = { width: Math.max(88, width), height: Math.max(88, height) };
    const node = new Node(part, { x, y, angle, scale, ...size, zIndex: depth });
    if (flip) node.scaleX = -scale;
    node.state.slot = slot;
    nodes.set(name, node);
  }
  for (const [name, { after = [] }] of Object.entries(ROCKET) as [string, Slot][])
    nodes.get(name)!.state.after = after.map((first) => nodes.get(first)!);
  return [...nodes.values()];
}

/**
 * Returns the picture that marks a place. Places for large parts have a dark shape behind the rocket. Places for small
 * parts have a pale picture in front of the rocket.
 */
function shapeOf(place: Node): Node {
  const { part, isCapped } = place.state.slot!;
  const { x, y, angle, scaleX, scaleY } = place;
  const shade = SHADES[part];
  const shape = shade
    ? shapeFor(place, shade, { x, y, angle, scaleX, scaleY })
    : part === '胶带'
      ? shapeFor(place, pic('记号'), { x, y, angle })
      : ghostFor(place, PLACED[part], 0.6);
  if (isCapped) shape.add(new Sprite('留盖', pic('盖子'), { y: BOTTLE.cap, opacity: 170 }));
  if (part === '链接螺丝' || part === '固定螺丝')
    shape.add(new Sprite('盖', pic('盖子'), { y: DRAWN_CAP[part], opacity: 150 }));
  if (part === '固定螺丝') shape.add(new Sprite('尾', pic('链接螺丝'), { y: -53, opacity: 150 }));
  place.state.shape = shape;
  // The dark shapes show the whole rocket from the start.
  if (shade) shape.state.isEarly = true;
  else shape.state.after = place.state.after;
  return shape;
}

// ---- the parts

const SODA = [0x7df0b0, 0xffc250, 0xff92ae, 0x7accff];
const CAPS = [0x3fb98c, 0xf79a2e, 0xf4607f, 0x4a9fe0];

/** A screw, with pale pictures of what it still lacks. */
const screw = (name: '链接螺丝' | '固定螺丝', x: number, y: number) =>
  thing(
    name,
    pic(name),
    [x, y],
    new Sprite('缺盖', pic('缺盖'), { opacity: 170 }),
    new Sprite('缺尾', pic(name === '固定螺丝' ? '链接螺丝' : '固定螺丝'), { opacity: 140, zIndex: -1 }),
  );

const thing = (name: keyof typeof PLACED | '剪刀', picture: Picture, [x, y]: number[], ...parts: Node[]) =>
  new Sprite(name, picture, { x, y }).add(...parts);

function things() {
  const bottles = SODA.map((color, i) => {
    const cap = new Sprite('盖子', pic('盖子'), { y: BOTTLE.cap, color: CAPS[i], zIndex: 1 });
    return thing('雪碧瓶子', pic('雪碧瓶子'), [-586 + i * 100, -22], cap).set({ color });
  });
  const strips = [0, 1, 2, 3].map((i) => {
    const strip = thing('白纸', pic('白纸'), [SHEET.x, SHEET.y - i * SHEET.pitch]);
    return i ? strip.add(new Sprite('裁线', pic('裁线'), { y: 15.5 })) : strip;
  });
  const scissors = new Node('剪刀', { x: 588, y: 32, width: 92, height: 170 }).add(
    new Sprite('刃右', pic('刃'), { x: 10, scaleX: -1, anchorY: 0.46 }),
    new Sprite('刃左', pic('刃'), { x: -10, anchorY: 0.46 }),
    new Node('trigger', { y: 46, width: 40, height: 70 }),
  );
  return [
    ...bottles,
    ...[-470, -392, -314].map((x) => screw('链接螺丝', x, -276)),
    screw('固定螺丝', -236, -268),
    ...strips,
    ...[0, 1, 2, 3].map((i) => thing('红纸', pic('红纸'), [402 + (i % 2) * 94, i < 2 ? 102 : -34])),
    thing('小白瓶子', pic('小白瓶子'), [324, -246]),
    thing('蓝瓶子', pic('蓝瓶子'), [430, -242]),
    thing('胶带', pic('胶带'), [222, -300]),
    scissors,
  ];
}

// ---- the sky

type Seen = [name: Parameters<typeof pic>[0], x: number, climbed: number, scale?: number, opacity?: number];

const ABOVE: Seen[] = [
  ...[4700, 5800, 6900, 8000, 9100].map(
    (y, i): Seen => ['星空', (i % 2) * 60 - 30, y, 2.6, [90, 170, 230, 255, 255][i]],
  ),
  ['云', -360, 560, 1.5],
  ['云', 430, 760, 1.1],
  ['风筝', -390, 880],
  ['云', 300, 1180, 1.8],
  ['鸭', 370, 1420],
  ['云', -480, 1560, 1.3],
  ['飞机', -330, 1950],
  ['云', 500, 2050, 2],
  ['卫星', 440, 4750],
  ['飞碟', -430, 5900],
  ['土星', 460, 7200],
  ['月', 470, CLIMB + 120],
];

/** The positions of the haze, which hides everything else for a moment during the ascent. */
const HAZE = [
  [-500, 2350],
  [100, 2420],
  [560, 2560],
  [-260, 2700],
  [340, 2850],
  [-560, 2980],
  [60, 3100],
  [560, 3240],
  [-360, 3360],
] as const;

function heaven() {
  const height = CLIMB + 700;
  const stars = [4600, 5640, 6680, 7720, 8760].map((y, i) => {
    const opacity = Math.min(255, 70 + i * 60);
    return new Sprite('星空', pic('星空'), { mode: 'tiled', y, anchorY: 0, width: 2100, height: 1040, opacity });
  });
  const sky = new Sprite('天', pic('天'), { y: 490, anchorY: 0, width: 2800, height });
  return new Node('天空', { active: false }).add(
    sky,
    ...stars,
    ...ABOVE.map(([name, x, y, scale = 1, opacity = 255]) => new Sprite(name, pic(name), { x, y, scale, opacity })),
    ...HAZE.map(([x, y]) => new Sprite('雾', shared('puff'), { x, y, width: 1300, height: 900 })),
  );
}

const guest = (name: '狗' | '企鹅' | '熊', { x, y }: Point) => new Sprite('客人', pic(name), { x, y, active: false });

const crowd = () =>
  new Node('观众').add(
    catFigure('猫', 'home', { x: 560, y: -336, scale: 0.46 }).with(Idle),
    guest('熊', { x: -560, y: -236 }),
    guest('狗', { x: -372, y: -252 }),
    guest('企鹅', { x: 520, y: -246 }),
    new Sprite('箱', pic('箱'), { x: 310, y: -270, active: false }),
    new Sprite('开箱', pic('开箱'), { x: 310, y: -270, active: false }).add(new Sprite('按钮', pic('按钮'), { y: 14 })),
  );

/** The scene above the clouds. The rocket falls behind them and becomes fireworks. */
function finale() {
  const light = (name: '猫光' | '鱼光' | '心光' | '爪光', x: number, y: number, angle = 0) =>
    new Sprite(name, pic(name), { x, y, angle, active: false });
  const sea = (y: number, scale: number, opacity: number, count: number, shift: number) =>
    Array.from({ length: count }, (_, i) => {
      const x = (i - (count - 1) / 2) * (1900 / count) + shift;
      return new Sprite('云', pic('云'), { x, y: y + (i % 2) * 26, scale, opacity, color: 0xc4cdf6 });
    });
  return new Node('星上', { active: false }).add(
    new Node('云后').add(
      ...sea(-290, 2, 150, 7, 60),
      light('猫光', 0, 76),
      light('鱼光', -420, 170, 10),
      light('心光', -430, -40, 14),
      light('爪光', 410, -50, -12),
    ),
    ...sea(-372, 2.3, 255, 7, 0),
    // This row fills the lower edge of tall screens, like those of tablets.
    ...sea(-480, 2.3, 255, 7, 130),
    new Node('跳伞', { x: -250, y: -262, active: false }).add(
      new Sprite('伞', pic('伞'), { y: 246 }),
      catFigure('猫', 'home', { scale: 0.56 }).with(Idle),
    ),
  );
}

function level46() {
  const porthole = new Node('舷窗', { ...PORTHOLE, zIndex: 5, active: false }).add(
    ...(
      [
        ['喜', 'happy'],
        ['惊', 'cheeky'],
        ['爱', 'inLove'],
        ['怕', 'sad'],
      ] as const
    ).map(([name, mood], i) => catLook(name, mood, { scale: 0.17, active: i === 0 })),
  );
  const rocket = new Node('火箭', { active: false }).add(new Node('火箭1').add(porthole), new Node('火箭2'));
  const where = places();
  const shapes = where.map(shapeOf);
  const isUnder = (shape: Node) => SHADES[shape.state.place!.state.slot!.part] !== undefined;
  const above = heaven();
  const guests = crowd();
  const end = finale();
  const parts = levelParts(pic('room'), {
    scenery: [above, guests],
    shapes: shapes.filter(isUnder),
    places: where,
    things: things(),
    front: [new Node('记号').add(...shapes.filter((shape) => !isUnder(shape))).with(Outlines), rocket, end],
  });
  return levelRoot(46, parts).with(levelMap46, { ...parts, rocket, heaven: above, crowd: guests, finale: end });
}

export default levelBundle(46, { map: level46, sheet, hint, sounds });
