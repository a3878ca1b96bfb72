// The chair before the mirror, and the tray with everything on it.

import { BEAUTY } from '../../art/people/places';
import { tipOf } from '../../art/tools/tips';
import { Node, type NodeProps, type Picture, type Point, Sprite } from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BULBS } from './places';
import { levelMap76 } from './rules';
import sounds from './sounds';

const { eyeLeft, eyeRight, mouth, lobeLeft, lobeRight } = BEAUTY;

/** A piece for either side, mirrored on her right. */
const both = (
  name: string,
  picture: Picture,
  [left, right]: [Point, Point],
  size: [number, number],
  props: NodeProps = {},
) =>
  [left, right].map((place, i) =>
    new Node(name, { ...place, width: size[0], height: size[1], active: false }).add(
      new Sprite('画', picture, { ...props, x: (props.x ?? 0) * (i ? 1 : -1), scaleX: i ? 1 : -1 }),
    ),
  );

const DROPS: [number, number][] = [
  [-84, 124],
  [84, 124],
  [-150, -84],
  [150, -84],
  [0, -246],
];

/** They come out wherever the pipette is near enough. */
const drops = (name: '神仙水滴' | '粉底液滴') =>
  DROPS.map(([x, y]) =>
    new Node(name, { x, y, width: 90, height: 90, active: false }).add(new Sprite('画', pic(name))),
  );

const marks = () => DROPS.map(([x, y]) => new Sprite('圈', pic('圈'), { x, y }));

const below = ({ x, y }: Point, way: number) => ({ x, y: y - way });

function woman() {
  return new Node('role', { x: -190, y: -36 }).add(
    new Sprite('长发', pic('长发'), { y: -100, active: false }),
    new Sprite('脸图', pic('脸图'), { y: -114 }),
    new Node('脸', { y: -20, width: 400, height: 460 }),
    new Sprite('眼袋', pic('眼袋'), { y: -66 }),
    new Sprite('泛红', pic('泛红'), { y: -50 }),
    layer('神仙水层', pic('神仙水层')).set({ y: -17 }),
    layer('粉底层', pic('粉底层')).set({ y: -17 }),
    layer('腮红1层', pic('腮红1层')).set({ y: -92 }),
    new Sprite('鼻子', pic('鼻子'), { y: -78 }),
    layer('眼影1层', pic('眼影1层')).set({ y: 50 }),
    layer('眼影2层', pic('眼影2层')).set({ y: 50 }),
    layer('眼影3层', pic('眼影3层')).set({ y: 50 }),
    new Sprite('眼珠', pic('眼珠')),
    ...both(
      '美瞳',
      pic('美瞳'),
      [
        { x: eyeLeft.x - 2, y: 5 },
        { x: eyeRight.x + 2, y: 5 },
      ],
      [90, 90],
    ),
    new Sprite('眉毛', pic('眉毛'), { y: 116 }),
    layer('画眉层', pic('画眉层')).set({ y: 124 }),
    new Sprite('嘴唇', pic('嘴唇'), mouth),
    layer('润唇层', pic('润唇层')).set(mouth),
    layer('口红层', pic('口红层')).set(mouth),
    ...both('睫毛', pic('睫毛'), [eyeLeft, eyeRight], [130, 100], { x: 14, y: 42 }),
    new Sprite('闭眼', pic('闭眼'), { active: false }),
    ...both('眼膜', pic('眼膜'), [below(eyeLeft, 74), below(eyeRight, 74)], [130, 80]),
    ...marks(),
    ...drops('神仙水滴'),
    ...drops('粉底液滴'),
    new Sprite('头发', pic('头发'), { y: 110 }),
    new Sprite('发箍', pic('发箍'), { y: 176 }),
    new Sprite('化妆头发', pic('化妆头发'), { y: -60, active: false }),
    ...both('耳环', pic('耳环'), [below(lobeLeft, 36), below(lobeRight, 36)], [90, 110]),
  );
}

const TRAY = { x: 446, y: -60 };
/** Where a tool lies that is alone, or beside its colours, and where two pieces lie side by side. */
const ALONE: [number, number] = [TRAY.x, TRAY.y];
const BESIDE: [number, number] = [TRAY.x + 96, TRAY.y];
const ASIDE = 86;

const two = (name: '眼膜' | '美瞳' | '睫毛' | '耳环', picture: Picture, y: number) =>
  [-ASIDE, ASIDE].map((x) => tool(name, picture, TRAY.x + x, y, [0, 0, 50, 50]));

const tuft = () => new Sprite('logo', pic('刷头1'), { y: 56 });
const tip = ({ x, y }: Point, size: number): [number, number, number, number] => [x, y, size, size];

function level76() {
  const roleNode = woman();
  const cat = catFigure('猫', 'home', { x: TRAY.x, y: -306, scale: 0.95 }).with(Idle);
  cat.part('head')!.add(new Sprite('猫妆', pic('猫妆'), { y: 45 }));
  const box = (name: string, picture: Picture, ...chips: number[]) =>
    new Sprite(name, picture, { x: TRAY.x - 96, y: TRAY.y }).add(
      ...chips.map((y, i) => new Node(String(i + 1), { y, width: 110, height: 100 })),
    );
  const boxNode = new Node('boxNode').add(box('眼影', pic('眼影盒'), 108, 2, -104), box('腮红', pic('腮红盒'), 0));
  const brush = tip(tipOf('makeupBrush'), 24);
  const things = [
    new Sprite('盘', pic('tray'), TRAY),
    boxNode,
    tool('神仙水', pic('神仙水'), TRAY.x - 130, 116, tip(tipOf('pipette'), 30)),
    tool('唇膏笔', pic('唇膏笔'), TRAY.x - 6, 116, tip(tipOf('lipstick'), 24)),
    tool('喷雾', pic('喷雾'), TRAY.x + 120, 116, [-80, 64, 60, 60]),
    ...two('眼膜', pic('眼膜'), -72),
    ...two('美瞳', pic('美瞳片'), -234),
    tool('粉底液', pic('粉底液'), ...ALONE, tip(tipOf('tube'), 30)),
    tool('粉底刷', pic('粉底刷'), ...ALONE, brush),
    tool('画眉', pic('眉笔'), ...ALONE, [0, 80, 16, 16]),
    tool('眼影', pic('眼影刷'), ...BESIDE, brush, tuft()),
    tool('腮红', pic('腮红刷'), ...BESIDE, brush, tuft()),
    tool('口红', pic('口红'), ...ALONE, tip(tipOf('lipstick'), 24)),
    ...two('睫毛', pic('睫毛'), TRAY.y),
    ...two('耳环', pic('耳环'), TRAY.y),
  ];
  const lights = new Node('灯光').add(
    ...BULBS.map((place) => new Sprite('灯', pic('灯'), { ...place, active: false })),
  );
  const parts = levelParts(pic('room'), { behind: [lights, cat, roleNode], things });
  return levelRoot(76, parts).with(levelMap76, { ...parts, roleNode, boxNode, cat, lights });
}

export default levelBundle(76, { map: level76, sheet, hint, sounds });
