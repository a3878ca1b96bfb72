// The crab on its board, its legs, its underside, and the table at which the cat eats.

import {
  by,
  type Effect,
  forever,
  inTurn,
  Mask,
  Node,
  Particles,
  run,
  Sprite,
  sineInOut,
  to,
  wait,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { LivingCat } from '../../resources/cat/living';
import { GUEST } from './guest';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { levelMap89 } from './rules';
import sounds from './sounds';

/** The crab is still hot from the steamer. */
const STEAM: Effect = {
  pictures: [shared('smoke')],
  rate: 3,
  life: [1.4, 2.2],
  area: [300, 120],
  direction: [80, 100],
  speed: [50, 90],
  size: [[0.7, 1.1], 1.8],
  fade: [0, 0.5, 0],
};

const BOWL = { x: 300, y: -200 };
/** Vertical scale of the dishes on the table, which are seen at an angle. */
const FLAT = 0.66;
const SIDES = [-1, 1] as const;

/** The heaps of food in the bowl: their positions, and the names of their pictures (`of`). */
const HEAPS = {
  碗1: { x: -30, y: 20, of: '蟹膏' },
  碗2: { x: 32, y: 18, of: '蟹肉' },
  碗3: { x: 2, y: -24, of: '蟹肉' },
} as const;
type Heap = keyof typeof HEAPS;

/** Creates the picture of a heap, small enough for the bowl. */
const heap = (name: Heap) => {
  const { x, y, of } = HEAPS[name];
  return new Sprite('料', pic(of), { x, y, scale: 0.52 });
};
const bowl = (gathered: Heap[], ...fillings: Heap[]) => [
  new Sprite('碗', pic('碗'), BOWL).add(...gathered.map(heap)),
  // The place of a heap is the whole bowl. A new heap pops up to scale 1, so its picture inside the place is smaller.
  ...fillings.map((name) =>
    new Node(name, { ...BOWL, width: pic('碗').width, height: pic('碗').height, active: false }).add(heap(name)),
  ),
];

/** Position of the crab, both when it lies on its belly and when it lies on its back. */
const CRAB = { x: -10, y: 10 };

/** Creates the two halves of the crab's body, which lie below its lid. */
const halves = () => {
  const { width, height } = pic('身');
  return SIDES.map((side) =>
    new Mask('身', { x: (side * width) / 4, y: 20, width: width / 2, height }).add(
      new Sprite('画', pic('身'), { x: (-side * width) / 4 }),
    ),
  );
};

/** Creates a flashing dashed line. It appears as soon as the player has to cut there. */
function cutHere(name: '中缝' | '剪线', angle = 0) {
  const line = new Sprite('剪线', pic(name), { angle, scale: 1.5, active: false });
  run(line, forever(inTurn(to(0.4, { opacity: 120 }, sineInOut), to(0.4, { opacity: 255 }, sineInOut))));
  return line;
}

function crab() {
  const gills = [
    [-110, 60, 20],
    [-70, -70, -30],
    [0, 84, 0],
    [84, -66, 210],
    [116, 56, 160],
  ] as const;
  return new Node('螃蟹', CRAB).add(
    ...SIDES.map((side) => new Sprite('蟹腿', pic('腿'), { x: side * 290, y: -44, scaleX: -side })),
    ...halves(),
    ...SIDES.map((side) => layer('壳肉', pic('壳肉')).set({ x: side * 92, y: -46 })),
    ...SIDES.map((side) =>
      new Sprite('肉壳', pic('肉壳'), { x: side * 92, y: -46, scaleX: side }).add(cutHere('剪线', 4)),
    ),
    ...SIDES.map((side) => layer('蟹膏', pic('蟹膏')).set({ x: side * 92, y: 52 })),
    ...gills.map(([x, y, angle]) => new Sprite('垃圾', pic('垃圾'), { x, y, angle })),
    new Node('中线', { width: 240, height: 200 }).add(cutHere('中缝')),
    new Sprite('盖', pic('盖'), { y: 2 }).add(
      new Sprite('裂', pic('裂'), { active: false }),
      new Particles('热气', STEAM, { y: 40 }),
    ),
    pile(),
    ...bowl([], '碗1', '碗2').map((node) => node.set({ active: false })),
  );
}

/** Position of the heap of scraped meat, on the board in front of the crab. */
const PILE = { x: -40, y: -210 };
const pile = () => new Sprite('肉堆', pic('蟹肉'), { x: PILE.x - CRAB.x, y: PILE.y - CRAB.y, scale: 0, active: false });

/** Direction in which a leg is bent: legs of the left and the right side are mirrored. */
const bent = (i: number) => (i % 4 < 2 ? 1 : -1);

function limbs() {
  const places = Array.from({ length: 8 }, (_, i) => ({ x: -300 + (i % 4) * 190, y: i < 4 ? 128 : -150 }));
  return new Node('腿', { x: -20, y: 0 }).add(
    ...places.map(({ x, y }) => new Sprite('腿肉', pic('腿肉'), { x, y: y + 8 })),
    ...places.map((place, i) => new Sprite('管', pic('管'), { ...place, scaleX: bent(i) })),
    ...places.flatMap(({ x, y }, i) => [
      new Sprite('关节', pic('脚尖'), { x: x - 10 * bent(i), y: y - 122, scaleX: bent(i) }),
      new Sprite('关节', pic('关节'), { x: x + 2 * bent(i), y: y + 92, scaleX: bent(i) }),
    ]),
  );
}

const underside = () =>
  new Node('背面', CRAB).add(
    new Sprite('反面', pic('反面'), { y: 20 }),
    layer('背肉', pic('背肉')).set({ y: -2 }),
    new Sprite('垃圾', pic('垃圾'), { x: 10, y: 10, scale: 1.5 }),
    pile(),
    ...bowl(['碗1', '碗2'], '碗3'),
  );

/** The meat of the eight legs, side by side. */
const served = (place: object) =>
  Array.from(
    { length: 8 },
    (_, i) =>
      new Sprite('腿肉', pic('腿肉'), { x: -42 + i * 12, y: (i % 2) * 8 - 4, angle: 24 - i * 5, scale: 0.8, ...place }),
  );

function lunch(cat: Node) {
  return new Node('开饭').add(
    new Sprite('海', pic('海'), { y: 85, height: 850, mode: 'wide' }),
    cat,
    new Sprite('桌', pic('桌'), { y: -335, height: 400, mode: 'wide' }),
    new Sprite('壳', pic('盖'), { x: -474, y: -200, scale: 0.36, angle: 8 }).add(new Sprite('裂', pic('裂'))),
    new Sprite('盘', pic('盘'), { x: -332, y: -226, scaleX: 0.84, scaleY: 0.84 * FLAT }),
    new Node('肉', { x: -332, y: -216, width: 120, height: 80, scaleX: 0.84, scaleY: 0.84 * FLAT }).add(...served({})),
    new Sprite('碗', pic('碗'), { x: -150, y: -226, scaleY: FLAT }),
    new Node('肉', { x: -150, y: -226, width: 140, height: 120, scaleY: FLAT }).add(
      ...(['碗1', '碗2', '碗3'] as const).map(heap),
    ),
    new Sprite('调料', pic('调料'), { x: 150, y: -226, scaleY: FLAT }),
    new Sprite('柠檬', pic('柠檬'), { x: 290, y: -200 }),
    new Node('嘴', { x: 0, y: 8, width: 80, height: 60 }),
  );
}

/** Creates the paw of the cat, which drums on the edge of the table with a fork. */
function impatience() {
  const arm = new Sprite('猫手', pic('猫手'), { x: -830, y: -66, angle: 84, anchorY: 1 });
  const drum = inTurn(by(0.09, { angle: 5 }), by(0.07, { angle: -5 }));
  run(
    arm.add(new Sprite('叉子', pic('叉子'), { y: -300, x: 34, angle: 130 })),
    forever(inTurn(drum, drum, drum, wait(1.4))),
  );
  return arm;
}

/** The player holds the tools for the crab this far above their middles, closer to their tips. */
const NECK = 30;

function level89() {
  const cat = new LivingCat('食客', { y: -190, scale: 1.3 }, GUEST);
  cat.front.play('waits', 0);
  cat.front.part('body')!.add(new Sprite('围兜', pic('围兜'), { y: 90, scale: 0.9 }));
  const roleNode = new Node('role').add(crab(), limbs(), underside(), lunch(cat));
  const hand = (
    name: '剪刀' | '针' | '锤子' | '铲子' | '镊子' | '勺子' | '刀',
    [x, y, width, height]: [number, number, number, number],
  ) => {
    const anchorY = 0.5 + NECK / pic(name).height;
    return tool(name, pic(name), 540, 20 + NECK, [x, y - NECK, width, height]).set({ scale: 1.2, anchorY });
  };
  const plate = new Sprite('盘', pic('盘'), { x: -550, y: 128 }).add(...served({ active: false }));
  const things = [
    hand('剪刀', [0, 78, 44, 44]),
    hand('针', [0, 78, 24, 24]),
    hand('锤子', [-46, 56, 60, 60]),
    hand('铲子', [0, 64, 60, 40]),
    hand('镊子', [0, 80, 34, 34]),
    hand('勺子', [0, 62, 50, 44]).add(new Sprite('一勺', pic('一勺膏'), { y: 52 - NECK, active: false })),
    hand('刀', [8, 64, 30, 50]),
    tool('蟹肉', pic('蟹肉'), PILE.x, PILE.y, [0, 0, 90, 70]),
    tool('蟹肉2', pic('蟹肉'), PILE.x, PILE.y, [0, 0, 90, 70]),
    tool('勺', pic('勺'), 470, -100, [0, 62, 50, 44], new Sprite('一勺', pic('一勺'), { y: 66, active: false })).set({
      scale: 1.3,
    }),
  ];
  const parts = levelParts(pic('room'), { behind: [impatience(), roleNode, plate], things });
  return levelRoot(89, parts).with(levelMap89, { ...parts, roleNode, cat, plate });
}

export default levelBundle(89, { map: level89, sheet, hint, sounds });
