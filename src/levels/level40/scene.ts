// The bed, the suitcase with a cat in its lid, two bags, and the items around them.

import { Animated, forever, inTurn, Node, Sprite, sineInOut, to } from '../../engine';
import { Outlines } from '../../gameform/script/level/outlines';
import { levelBundle, levelParts, levelRoot, shapeFor, strays } from '../../gameform/script/level/scene';
import { Bag, Zip } from './bags';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { HINGE, LINING, POUCH, SHELL, ZIP } from './places';
import { levelMap40 } from './rules';
import sounds from './sounds';

/** Scale of the sleeping cat. */
const SIZE = 0.62;
const BREATHES = forever(inTurn(to(1.6, { scale: SIZE * 1.03 }, sineInOut), to(1.6, { scale: SIZE }, sineInOut)));

type Name = Parameters<typeof pic>[0];

interface Packed {
  /** Position in the open bag, from its middle. */
  to: [x: number, y: number];
  /** Position on the bed. */
  from: [x: number, y: number, angle?: number];
}

/** Creates a bag with its places. The items that belong in it lie on the bed. */
function bagNode(
  name: '洗漱包' | '钱包',
  at: [number, number],
  thrown: number,
  things: Record<string, Packed>,
  over: Node[],
) {
  const rows = Object.entries(things) as [Name, Packed][];
  const places = rows.map(([thing, packed]) => {
    const [x, y] = packed.to;
    const { width, height } = pic(thing);
    return new Node(thing, { x, y, width, height });
  });
  const shapes = places.map((place) => shapeFor(place, pic(`影${place.name}` as Name)));
  const shutLook = new Sprite('合', pic(name));
  const openLook = new Sprite('开', pic(`${name}开`), { active: false });
  openLook.add(new Node('shapes').add(...shapes).with(Outlines));
  const front = new Node('面', { active: false }).add(...over);
  const contents = rows.map(([thing, { from }]) => {
    const [x, y, angle = 0] = from;
    return new Sprite(thing, pic(thing), { x: x - at[0], y: y - at[1], angle });
  });
  return new Node(name, { x: at[0], y: at[1], ...shutLook.size })
    .add(openLook, new Node('hideItemNode').add(...places), new Node('showItemNode').add(...contents), front, shutLook)
    .with(Bag, { shutLook, openLook, front, thrown });
}

function washbag() {
  const teeth = new Sprite('齿', pic('拉链合'), { x: ZIP.x, y: ZIP.top, anchorY: 1 });
  const pull = new Sprite('拉链头', pic('拉链头'), { x: ZIP.x, y: ZIP.top, anchorY: 0.75 }).with(Zip, { teeth });
  return bagNode(
    '洗漱包',
    [482, 110],
    45,
    {
      口红: { from: [-262, -302, 14], to: [-138, 0] },
      洗面奶: { from: [-52, -304, -10], to: [-90, 0] },
      粉扑: { from: [158, -306], to: [-26, 0] },
      梳子: { from: [366, -300, -22], to: [84, 0] },
      牙刷: { from: [588, -296, 16], to: [136, 0] },
    },
    [new Sprite('膜', pic('薄膜'), POUCH), new Sprite('链', pic('拉链'), { x: ZIP.x }), teeth, pull],
  );
}

const wallet = () =>
  bagNode(
    '钱包',
    [-524, -298],
    -8,
    { 银行卡: { from: [54, -306, 8], to: [-56, 0] }, 车票: { from: [262, -306, -8], to: [58, 0] } },
    [],
  );

function level40() {
  const { things, places, shapes } = strays(
    {
      花衬衫: { from: [-572, -22, 8], to: [-220, 46] },
      牛仔裤: { from: [-424, -24, -6], to: [-78, 46] },
      相机: { from: [-562, -168, 8], to: [236, 62] },
      凉鞋: { from: [-420, -166, -10], to: [-226, -116] },
      小熊: { from: [420, -92, 8], to: [-90, -114] },
      护照: { from: [598, -122, -12], to: [238, -108] },
    },
    pic,
  );
  const bags = [washbag(), wallet()];
  const spots = [
    { x: 86, y: 58 },
    { x: 84, y: -118 },
  ];
  const bagPlaces = bags.map(({ name, size }, i) => new Node(name, { ...spots[i], ...size }));
  const allPlaces = [...places, ...bagPlaces];
  // Packed items lie below the items that are still to be packed.
  allPlaces.forEach((place, i) => {
    place.zIndex = i - 100;
  });

  const cat = new Node('猫', { x: -226, y: 108, scale: SIZE })
    .add(new Sprite('身', pic('猫身')), new Sprite('头', pic('猫头')))
    .with(Animated, { actions: [BREATHES] });
  const lid = new Sprite('箱盖', pic('箱盖'), { y: HINGE, anchorY: 0 }).add(cat);
  const cover = new Sprite('箱面', pic('箱面'), { y: HINGE, anchorY: 1, active: false });
  const tail = new Sprite('尾巴', pic('尾巴'), {
    x: SHELL.width / 2 - 12,
    y: -120,
    anchorX: 0.04,
    anchorY: 0.7,
    active: false,
  });
  const areaNode = new Node('areaNode', LINING);
  const litter = [
    new Sprite('炸弹', pic('炸弹'), { x: -374, y: -300, angle: 8 }),
    new Sprite('菜刀', pic('菜刀'), { x: -158, y: -302 }),
    new Sprite('鞭炮', pic('鞭炮'), { x: 476, y: -300 }),
  ];
  const parts = levelParts(pic('room'), {
    scenery: [lid],
    shapes: [...shapes, ...bagPlaces.map((place) => shapeFor(place, pic(`影${place.name as '钱包' | '洗漱包'}`)))],
    behind: [areaNode],
    places: allPlaces,
    things: [...bags, ...things],
    litter,
    front: [tail, cover],
  });
  return levelRoot(40, parts).with(levelMap40, { ...parts, areaNode, lid, cover, tail });
}

export default levelBundle(40, { map: level40, sheet, hint, sounds });
