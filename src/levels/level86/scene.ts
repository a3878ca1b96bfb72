// The fan on a carpet, a tray, the lake with its fish, and the cat in its boat.

import {
  Animated,
  by,
  type Effect,
  forever,
  inTurn,
  Node,
  Particles,
  type Picture,
  Sprite,
  sineInOut,
  to,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BOAT, BUDS, FAN, HEAD, JEWELS, type Jewel, ROUND, SILK, TRAY } from './places';
import { levelMap86 } from './rules';
import sounds from './sounds';

/**
 * Nodes with these properties exist from the start but stay invisible until `rules.ts` looks them
 * up and sets `active`.
 */
const hidden = { active: false };

/**
 * Each puff starts and ends fully transparent, so that none appears or vanishes abruptly.
 */
const MIST: Effect = {
  pictures: [shared('smoke'), shared('puff')],
  rate: 1.6,
  life: [6, 9],
  area: [340, 700],
  direction: [-8, 8],
  speed: [10, 26],
  size: [[2.4, 4], 1.5],
  fade: [0, 0.2, 0],
  spin: [-4, 4],
};

/** Turns a node with two fish, so that they swim in a circle. */
const SWIMS = forever(by(11, { angle: -360 }));
/**
 * `to` moves to fixed values, so both ends are built from `BOAT.x`: the boat drifts between -544
 * and -558. Plain offsets here would send it to the middle of the screen.
 */
const BOBS = forever(
  inTurn(to(2.6, { angle: 5, x: BOAT.x + 8 }, sineInOut), to(2.6, { angle: -4, x: BOAT.x - 6 }, sineInOut)),
);

/** The jewels, which hang on the fan, swing a little. */
const SWINGS = forever(inTurn(to(1.5, { angle: 5 }, sineInOut), to(1.5, { angle: -5 }, sineInOut)));

/** Creates the hook on which a jewel swings. It contains the jewel's place and outline. */
const hook = (name: Jewel) => {
  // The hook sits at the top edge of the jewel and its children hang `top` lower, so turning the
  // hook swings the jewel from above and not around its middle. If a picture were 100 high, 蝴蝶
  // would have its hook at y = 216 and its place at 216 - 50 = 166, as in `JEWELS`.
  const { x, y } = JEWELS[name];
  const top = pic(name).height / 2;
  return new Node(`挂${name}`, { x, y: y + top, zIndex: 4 })
    .with(Animated, { actions: [SWINGS] })
    .add(
      new Sprite('影', pic(`影${name}`), { y: -top, ...hidden }),
      new Node(`位${name}`, { y: -top, width: 110, height: 110 }),
    );
};

/** Creates two fish on opposite sides of a circle. */
const school = (way = ROUND, scale = 0.94, look: 'none' | 'flash' = 'none') => [
  new Sprite('锦鲤', pic('锦鲤'), { y: way, scale, look }),
  new Sprite('锦鲤', pic('锦鲤'), { y: -way, angle: 180, scale, look }),
];

/**
 * The square that just encloses the round silk, 416 units on each side.
 */
const silk = { width: 2 * SILK, height: 2 * SILK };

/**
 * The names are a contract with `rules.ts`, whose steps paint, show and hide these nodes by name.
 * 鱼群 and 橙鱼 hold the same two fish in the same positions, so `winning` can swap the painted pair
 * for the swimming one unnoticed. The lamp's rays, the lamp and its button have the highest
 * `zIndex`, in that order, which keeps them above the jewels.
 */
function fan() {
  const coat = (name: string, picture: Picture) => layer(name, picture);
  const sheet = new Sprite('贴纸', pic('贴纸'), hidden).add(...pale());
  return new Node('role', FAN).add(
    new Sprite('绢', pic('绢')),
    coat('胶', pic('胶')),
    coat('粗胶', pic('粗胶')),
    coat('水波', pic('水波')),
    coat('亮胶', pic('亮胶')),
    new Sprite('水纹', pic('水纹'), hidden),
    new Node('白图', hidden).add(...school(ROUND, 0.94, 'flash'), new Sprite('叶', pic('叶'), { look: 'flash' })),
    new Node('鱼群', hidden).add(...school()),
    scratchLayer(new Node('橙鱼', silk), true, ...school()),
    layer('绿叶', pic('叶')),
    sheet,
    new Sprite('扇架', pic('扇架'), { y: -50 }),
    ...(Object.keys(JEWELS) as Jewel[]).map(hook),
    new Sprite('紫光', pic('紫光'), { ...hidden, zIndex: 8 }),
    new Sprite('紫光灯大', pic('灯'), { ...hidden, zIndex: 9 }),
    new Sprite('灯钮', pic('灯钮'), { ...hidden, zIndex: 10 }),
  );
}

/** Creates the faint picture on the sticker. */
function pale() {
  // Each call makes new nodes, since the sticker on the fan and the one on the tray both need
  // their own copy.
  const picture = new Node('图', { opacity: 110 }).add(...school(), new Sprite('叶', pic('叶')));
  return [picture];
}

/**
 * Returns the nodes that the rules animate by themselves, and again all of them in drawing order,
 * from the fish up to the boat.
 */
function lake() {
  const fish = (x: number, y: number, way: number) =>
    new Node('池', { x, y }).with(Animated, { actions: [SWIMS] }).add(...school(way, 0.5));
  // `winning` reads this scale as the final size before it lets the flower grow from 0.
  const buds = BUDS.map(({ x, y, scale }) => new Sprite('荷花', pic('荷花'), { x, y, scale, ...hidden }));
  const pads = BUDS.map(
    ({ x, y, scale }, i) => new Sprite('荷叶', pic('船'), { x, y, scale: scale * 0.6, angle: i * 100 }),
  );
  // The closed flowers stay visible, and the open ones are drawn over them.
  const closed = BUDS.map(
    ({ x, y, scale }) => new Sprite('花苞', pic('花苞'), { x: x + 6, y: y + 10, scale: scale * 0.9 }),
  );
  // The cat and its glasses are children of the boat, so they rock with it, and `HEAD` counts from
  // the boat's middle.
  const cat = new Sprite('猫', pic('猫睡'));
  const glasses = new Sprite('墨镜', pic('墨镜'), { ...HEAD, ...hidden });
  const boat = new Node('船', BOAT).with(Animated, { actions: [BOBS] }).add(new Sprite('叶', pic('船')), cat, glasses);
  return { cat, glasses, buds, nodes: [fish(-540, 108, 84), ...pads, ...closed, ...buds, boat] };
}

function level86() {
  const roleNode = fan();
  const { cat, glasses, buds, nodes } = lake();
  // The anchor is at one end of the arm, so when the rules change `scaleY` from 0 it stretches out
  // from the boat. It belongs to `front`, so that it reaches over the fan.
  const arm = new Sprite('猫臂', pic('猫臂'), { x: BOAT.x + 50, y: BOAT.y + 40, anchorY: 1, angle: 115, ...hidden });
  const { x, y } = TRAY;
  const [left, right] = [x - 62, x + 62];
  // The dishes are farther from the fan than the brush. Otherwise, the brush would touch another colour on its way to
  // the fan.
  const dishes = new Node('笔_5').add(
    new Sprite('橙', pic('橙颜料'), { x: right, y: y + 110 }),
    new Sprite('绿', pic('绿颜料'), { x: right, y: y - 90 }),
  );
  const boxNode = new Node('boxNode').add(dishes);
  const lies = (name: Jewel, x: number, y: number) => new Sprite(name, pic(name), { x, y });
  // Four tools share one spot, which works because the tray shows only the tool that is due. The
  // brush lies further left, at x = 398, to leave room for the dishes.
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    boxNode,
    tool('UV胶_1', pic('UV胶'), x, y, [0, 96, 40, 40]).set({ scale: 1.4 }),
    tool('紫光灯_2', pic('灯'), x, y, [0, 0, 200, 200]).set({ scale: 0.6 }),
    tool('勺_3', pic('勺'), x, y, [0, 50, 50, 50]).set({ scale: 1.5 }),
    tool('贴纸_4', pic('贴纸'), x, y, [0, 0, 200, 200], ...pale()).set({ scale: 0.58 }),
    tool(
      '笔_5',
      pic('笔'),
      left - 10,
      y,
      [0, 100, 36, 36],
      new Sprite('logo', pic('笔头橙'), { y: 77, ...hidden }),
    ).set({
      scale: 1.2,
    }),
    lies('蝴蝶', x - 42, y + 154),
    lies('荷花', x + 58, y + 40),
    lies('珠花', x - 64, y + 30),
    lies('流苏', left, y - 126),
    lies('玉佩', right, y - 126),
  ];
  const mist = new Particles('雾', MIST, { x: -620, y: 0 });
  // As wide as the floor allows on the left: -84 - 310 = -394, which is exactly the shore.
  const areaNode = new Node('areaNode', { x: FAN.x, y: FAN.y - 50, width: 620, height: 740 });
  const parts = levelParts(pic('room'), {
    scenery: [],
    behind: [...nodes, mist, areaNode, roleNode],
    things,
    front: [arm],
  });
  // `cat`, `glasses`, `arm` and `buds` fill the fields that `levelMap86` declares without a value,
  // so each must be passed here.
  return levelRoot(86, parts).with(levelMap86, { ...parts, areaNode, roleNode, boxNode, cat, glasses, arm, buds });
}

export default levelBundle(86, { map: level86, sheet, hint, sounds });
