// A person in front of a mirror, and a tray with everything for the make-up. The rules are in `LevelMakeUpMap`.

import type { makeUp } from '../../../art/people/makeup';
import { BEAUTY } from '../../../art/people/places';
import { tipOf } from '../../../art/tools/tips';
import { Node, type NodeProps, type Picture, type Point, Sprite } from '../../../engine';
import { type Box, layer, tip, tool } from './scene';

/** The pictures of the level: those of the drawing kit, the bare face and the earrings. */
type Pictures = (name: keyof ReturnType<typeof makeUp> | '脸图' | '耳环') => Picture;

const { eyeLeft, eyeRight, mouth, lobeLeft, lobeRight } = BEAUTY;

/** Creates a hidden piece for each side of the face, such as an earring. The left one is mirrored. */
export const both = (
  name: string,
  picture: Picture,
  [left, right]: [Point, Point],
  size: [width: number, height: number],
  props: NodeProps = {},
) =>
  [left, right].map((place, i) =>
    new Node(name, { ...place, width: size[0], height: size[1], active: false }).add(
      new Sprite('画', picture, { ...props, x: (props.x ?? 0) * (i ? 1 : -1), scaleX: i ? 1 : -1 }),
    ),
  );

const DROPS: [x: number, y: number][] = [
  [-84, 124],
  [84, 124],
  [-150, -84],
  [150, -84],
  [0, -246],
];

/** The boxes of the drops are larger than their pictures, so the drops appear as soon as the tool is near. */
const drops = (name: string, picture: Picture) =>
  DROPS.map(([x, y]) =>
    new Node(name, { x, y, width: 150, height: 150, active: false }).add(new Sprite('画', picture)),
  );

const below = ({ x, y }: Point, way: number) => ({ x, y: y - way });

/** The whole face. `behind` and `onTop` are what the level adds. */
export const madeUpFace = (pic: Pictures, place: Point, behind: Node[], onTop: Node[]) =>
  new Node('role', place).add(
    ...behind,
    new Sprite('脸图', pic('脸图'), { y: -114 }),
    new Sprite('颈耳', pic('颈耳'), { y: -190, active: false }),
    new Node('脸', { y: -20, width: 400, height: 460 }),
    new Sprite('眼袋', pic('眼袋'), { y: -66 }),
    new Sprite('泛红', pic('泛红'), { y: -50 }),
    layer('粉底层', pic('粉底层')).set({ y: -17 }),
    layer('腮红1层', pic('腮红1层')).set({ y: -92 }),
    new Sprite('鼻子', pic('鼻子'), { y: -78 }),
    layer('素鼻', pic('素鼻')).set({ y: -78 }),
    layer('神仙水层', pic('神仙水层')).set({ y: -17 }),
    ...([1, 2, 3] as const).map((i) => layer(`眼影${i}层`, pic(`眼影${i}层`)).set({ y: 50 })),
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
    // The places of the eye masks are tall, since players also aim at the eyes themselves.
    ...both('眼膜', pic('眼膜'), [below(eyeLeft, 74), below(eyeRight, 74)], [130, 160]),
    ...DROPS.map(([x, y]) => new Sprite('圈', pic('圈'), { x, y })),
    ...drops('神仙水滴', pic('神仙水滴')),
    ...drops('粉底液滴', pic('粉底液滴')),
    ...onTop,
    ...both('耳环', pic('耳环'), [below(lobeLeft, 36), below(lobeRight, 36)], [90, 110]),
  );

/**
 * Creates the tools for a tray, and a node with the boxes of colours. The tray measures 404 × 584 units, and its middle
 * is at `x` and `y`. `side`: 1 if the tray is to the right of the face, -1 if it is to the left. `oneByOne`: whether
 * even the first tools lie on the tray one at a time. By default, the first tools lie there together.
 */
export function makeUpTools(pic: Pictures, { x, y }: Point, side: 1 | -1 = 1, oneByOne = false) {
  /** Tools that have the tray to themselves are larger. */
  const alone = (...[name, picture, tip, ...parts]: [string, Picture, Box, ...Node[]]) =>
    tool(name, picture, x, y, tip, ...parts).set({ scale: 1.3 });
  const first = (name: string, picture: Picture, aside: number, tip: Box) =>
    oneByOne ? alone(name, picture, tip) : tool(name, picture, x + aside, y + 176, tip);
  /** Between the colours and the face, so that the brush passes no other colour on its way. */
  const beside = [x - 96 * side, y] as const;
  const two = (name: string, picture: Picture, height: number) =>
    [-86, 86].map((aside) => tool(name, picture, x + aside, y + height, [0, 0, 50, 50]));
  /** Creates one piece for the left side and one for the right. */
  const pair = (name: string, picture: Picture) =>
    [-86, 86].map((aside) =>
      new Node(name, { x: x + aside, y, width: picture.width, height: picture.height }).add(
        new Sprite('画', picture, { scaleX: Math.sign(aside) }),
        new Node('trigger', { width: 50, height: 50 }),
      ),
    );
  const tuft = () => new Sprite('logo', pic('刷头1'), { y: 56 });
  const box = (name: string, picture: Picture, ...colours: Node[]) =>
    new Sprite(name, picture, { x: x + 96 * side, y }).add(...colours);
  const powder = (name: '1' | '2' | '3', height: number) => new Sprite(name, pic(`粉${name}`), { y: height });
  const brush = tip(tipOf('makeupBrush'), 24);
  const boxNode = new Node('boxNode').add(
    box('眼影', pic('眼影盒'), powder('1', 146), powder('2', 0), powder('3', -146)),
    box('腮红', pic('腮红盒'), new Node('1', { width: 150, height: 150 })),
  );
  const tools = [
    first('神仙水', pic('神仙水'), -130, tip(tipOf('pipette'), 80)),
    first('唇膏笔', pic('唇膏笔'), -6, tip(tipOf('lipstick'), 24)),
    first('喷雾', pic('喷雾'), 120, [-80 * side, 64, 60, 60]),
    ...two('眼膜', pic('眼膜'), oneByOne ? 0 : -12),
    ...two('美瞳', pic('美瞳片'), oneByOne ? 0 : -174),
    alone('粉底液', pic('粉底液'), tip(tipOf('tube'), 60)),
    alone('粉底刷', pic('粉底刷'), brush),
    alone('画眉', pic('眉笔'), [0, 80, 16, 16]),
    tool('眼影', pic('眼影刷'), ...beside, brush, tuft()),
    tool('腮红', pic('腮红刷'), ...beside, brush, tuft()),
    alone('口红', pic('口红'), tip(tipOf('lipstick'), 24)),
    ...pair('睫毛', pic('睫毛')).map((lash) => lash.set({ scale: 0.8 })),
    ...pair('耳环', pic('耳环')),
  ];
  return { boxNode, tools };
}
