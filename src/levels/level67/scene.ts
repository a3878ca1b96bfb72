// The lane under the tree, the bicycle on its branch, and a shelf with the tools.

import { by, type Figure, forever, inTurn, Node, type Picture, run, type Size, Sprite, sineInOut } from '../../engine';
import { tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BASKET, BRANCH, HANDLE, HUNG, PARTS, PUMP, SWING } from './places';
import { levelMap67 } from './rules';
import sounds from './sounds';

/** A rope from the branch down to a hook. `top` and `hook` are y of its ends, in the space of the parent. */
const rope = (x: number, top: number, hook: number) =>
  new Sprite('绳', pic('绳'), { x, y: (top + hook) / 2, mode: 'sliced', width: 30, height: top - hook });

// ---- the bicycle

type PartName = keyof typeof PARTS;

/** A part of the bicycle, with the dirt on it. */
const part = (name: PartName, picture: Picture, ...dirt: Picture[]) =>
  new Sprite(name, picture, PARTS[name]).add(
    ...dirt.map((mud) => new Sprite('脏', mud, { width: PARTS[name].width, height: PARTS[name].height })),
  );

/**
 * The basket comes in from outside because `level67` also hands it to the map, while here it
 * becomes a child of the bicycle and so moves along on the ride. Parts are added from the back to
 * the front, in agreement with `covers` in the rules: gears, chain, guard, pedal.
 */
function bicycle(basket: Node) {
  // The ropes are children of the bicycle, so its own height is subtracted: 246 + 20 - 34 = 232.
  // The first rope then runs from 232 down to 88, which gives it a height of 144 and its middle at
  // 160.
  const top = BRANCH + 20 - HUNG.y;
  return new Node('单车', { ...HUNG, width: 640, height: 330 }).add(
    rope(-86, top, 88),
    rope(110, top, 96),
    new Sprite('影子', pic('影子'), { y: -182, active: false }),
    part('前轮', pic('瘪轮'), pic('轮泥')),
    part('后轮', pic('瘪轮'), pic('轮泥')),
    new Sprite('框架', pic('框架')).add(new Sprite('脏', pic('框架油'))),
    basket,
    part('齿轮2', pic('齿轮2'), pic('齿锈')),
    part('齿轮1', pic('齿轮1'), pic('齿锈')),
    part('链条', pic('链条'), pic('链锈')),
    part('挡板', pic('挡板'), pic('挡板泥')),
    part('踏板', pic('踏板'), pic('踏板泥')),
  );
}

// ---- the pages on which the parts are cleaned

/** A scratch layer with its middle at this point. `size` is its scale. */
const layer = (name: string, x: number, y: number, { width, height }: Size, size: number, ...contents: Node[]) =>
  scratchLayer(new Node(name, { x, y, width: width * size, height: height * size }), true, ...contents);
/**
 * A layer with a single picture. The node and the sprite in it are both multiplied by `size`, so
 * that the picture fills the layer exactly.
 */
const coat = (name: string, picture: Picture, x: number, y: number, size: number) =>
  layer(
    name,
    x,
    y,
    picture,
    size,
    new Sprite('画', picture, { width: picture.width * size, height: picture.height * size }),
  );

/**
 * Pages are shifted sideways only. Their y values are those of the parent, so the ropes can start
 * at `TOP` without a correction like the one in `bicycle`.
 */
const page = (name: string, ...things: Node[]) => new Node(name, { x: -78, y: 0 }).add(...things);
const TOP = BRANCH + 20;

function framePage() {
  const [y, size] = [-24, 1.04];
  return page(
    '车架页',
    rope(-86 * size, TOP, y + 88 * size),
    rope(110 * size, TOP, y + 96 * size),
    new Sprite('框架', pic('框架'), { y, scale: size }),
    coat('污渍', pic('框架油'), 0, y, size),
    coat('泡沫', pic('泡沫'), 0, y, size),
  );
}

/**
 * The mud is added after the grass and lies over it, because the water jet has to wipe the mud
 * before the brush gets to the grass. Both wheels use the same layer names, since a step names its
 * layers only once.
 */
function wheelPage() {
  const [y, size] = [-50, 1.25];
  const at = [-166, 166];
  return page(
    '车轮页',
    ...at.map((x) => rope(x, TOP, y + 88 * size)),
    ...at.map((x) => new Sprite('轮', pic('瘪轮'), { x, y, scale: size })),
    ...at.map((x) => coat('草屑', pic('草屑'), x, y, size)),
    ...at.map((x) => coat('泥', pic('轮泥'), x, y, size)),
  );
}

/** Returns the position of a gear relative to the chain. */
const inChain = (name: '齿轮1' | '齿轮2', size: number) => ({
  x: (PARTS[name].x - PARTS.链条.x) * size,
  y: (PARTS[name].y - PARTS.链条.y) * size,
});

/**
 * The chain is at the middle of the page's picture, and the gears are placed around it. With size
 * 2.2, 齿轮2 is at x = (-190 + 101) * 2.2 = -195.8 and 齿轮1 at 178.2. The gears keep their names
 * here, because `squeak` looks them up on this page.
 */
function drivePage() {
  const [y, size] = [-40, 2.2];
  const gears = (['齿轮2', '齿轮1'] as const).map((name) => ({ name, ...inChain(name, size) }));
  // One rust picture serves both gears, enlarged for the wider one: 112 / 92 * 2.2 is about 2.68.
  // These positions leave out the page's `y`, because the layer that holds the rust is already
  // there.
  const rust = gears.map(
    ({ name, ...at }) => new Sprite('画', pic('齿锈'), { ...at, scale: (PARTS[name].width / 92) * size }),
  );
  return page(
    '传动页',
    ...gears.map(({ x, y: up }) => rope(x, TOP, y + up)),
    ...gears.map(({ name, x, y: up }) => new Sprite(name, pic(name), { x, y: y + up, scale: size })),
    new Sprite('链条', pic('链条'), { y, scale: size }),
    layer('锈', 0, y, PARTS.链条, size, ...rust, new Sprite('画', pic('链锈'), { scale: size })),
    coat('锈沫', pic('传动沫'), 0, y, size),
    coat('油光', pic('油光'), 0, y, size),
  );
}

/**
 * From the bottom up lie rust, foam and mud, the reverse of the order of work: the jet removes the
 * mud, the spray paints the foam, and the brush wipes rust and foam together.
 */
function pedalPage() {
  const [y, size] = [-30, 1.9];
  const things = [
    { name: '挡板', x: -110 },
    { name: '踏板', x: 270 },
  ] as const;
  return page(
    '踏板页',
    rope(-230, TOP, y + 20),
    rope(-40, TOP, y + 20),
    rope(210, TOP, y + 40),
    ...things.map(({ name, x }) => new Sprite(name, pic(name), { x, y, scale: size })),
    ...things.map(({ name, x }) => coat('锈', pic(`${name}锈`), x, y, size)),
    ...things.map(({ name, x }) => coat('锈沫', pic(`${name}沫`), x, y, size)),
    ...things.map(({ name, x }) => coat('泥', pic(`${name}泥`), x, y, size)),
  );
}

// ---- under the tree

/**
 * Our cat in the swing or the basket. `edge` is y of the edge over which it looks, and `paws` is y of its paws, which
 * are close together.
 */
function sitter(edge: number, scale: number, paws: number) {
  const [cat, ...both] = catBehind(0, edge, scale);
  (cat as Figure).part('shadow')!.active = false;
  both.forEach((paw, i) => void paw.set({ x: i ? 26 : -26, y: paws }));
  return [cat!, ...both];
}

/** The swing, in which the cat waits for the bicycle. */
function swing() {
  // The node sits at the branch and is the pivot, so the tyre hangs below it: `hang` is (266 - 28)
  // / 2 - 54 = 65, and the tyre's y is -173.
  const hang = (BRANCH + 20 - SWING.y) / 2 - 54;
  const tyre = new Sprite('轮胎', pic('秋千'), { y: -hang - 108 });
  tyre.add(...sitter(-110, 0.48, -60));
  const node = new Node('秋千', { x: SWING.x, y: BRANCH + 20 }).add(tyre);
  // The turns are relative, so the start at -3 is what keeps the swing even, between -3 and 3
  // degrees.
  run(node.set({ angle: -3 }), forever(inTurn(by(1.5, { angle: 6 }, sineInOut), by(1.5, { angle: -6 }, sineInOut))));
  return node;
}

/**
 * In the order in which they grow: `bloom(1)` shows the first entry. There is one for each cleaned
 * page.
 */
const FLOWERS = [
  [-404, -128, '花2'],
  [-336, -134, '花1'],
  [306, -134, '花1'],
  [362, -128, '花2'],
] as const;

function level67() {
  const basket = new Sprite('车篮', pic('车篮'), BASKET);
  // The cat in the basket stays hidden until `ride` activates the basket's children, at the moment
  // when the jumping cat is removed.
  for (const part of sitter(34, 0.5, 112)) basket.add(part.set({ active: false }));
  const machine = bicycle(basket);
  const puddle = new Sprite('水洼', pic('水洼'), { y: -262 });
  const flowers = FLOWERS.map(([x, y, name]) => new Sprite('花', pic(name), { x, y, active: false }));
  const cradle = swing();
  const roleNode = new Node('role').add(machine, framePage(), wheelPage(), drivePage(), pedalPage());
  // The nozzle is left of the middle, towards the front wheel when the pump stands to the right of
  // it. For the rear wheel, `fill` mirrors the pump with `scaleX`. With a reach of 196, the nozzle
  // ends 196 - 58 = 138 from the middle of the wheel, just outside its radius of 120.
  const pump = new Sprite('打气筒', pic('打气筒'), PUMP).add(
    new Sprite('把手', pic('把手'), { ...HANDLE, zIndex: -1 }),
    new Sprite('气嘴', pic('气嘴'), { x: -58, y: 8 }),
    new Node('trigger', { x: -58, y: 8, width: 60, height: 60 }),
  );
  const [upper, middle, lower] = [74, -74, -222];
  // Puts the bottom edge of a tool on the shelf board. The factor 0.85 must equal the scale set in
  // `onShelf`: a picture 200 high gets its middle 85 above the board.
  const standing = (name: '海绵擦' | '清洁剂' | '水枪' | '刷子' | '润滑油' | '除锈剂', x: number, floor: number) => ({
    x,
    y: floor + (pic(name).height * 0.85) / 2,
  });
  const onShelf = (
    name: '海绵擦' | '清洁剂' | '水枪' | '刷子' | '润滑油' | '除锈剂',
    x: number,
    floor: number,
    tip: [number, number, number, number],
  ) => {
    const at = standing(name, x, floor);
    return tool(name, pic(name), at.x, at.y, tip).set({ scale: 0.85 });
  };
  const things = [
    new Sprite('架', pic('架'), { x: 500, y: 8 }),
    onShelf('清洁剂', 440, upper, [-70, 64, 50, 50]),
    onShelf('海绵擦', 556, upper, [0, 0, 80, 50]),
    onShelf('水枪', 440, middle, [-80, 20, 50, 50]),
    onShelf('刷子', 560, middle, [0, 66, 70, 40]),
    onShelf('除锈剂', 440, lower, [-70, 62, 50, 50]),
    onShelf('润滑油', 556, lower, [-80, 54, 50, 50]),
    pump,
  ];
  const parts = levelParts(pic('room'), { scenery: [puddle], behind: [...flowers, cradle, roleNode], things });
  return levelRoot(67, parts).with(levelMap67, { ...parts, roleNode, machine, puddle, flowers, basket, cradle });
}

export default levelBundle(67, { map: level67, sheet, hint, sounds });
