// The desk with its mat, the compact in all its states, two dishes and a tray.

import { tipOf } from '../../art/tools/tips';
import { Mask, type Motion, Node, type Picture, Sprite } from '../../engine';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure, Idle } from '../../resources/cat/figure';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import hint3 from './hint3.webp';
import hint4 from './hint4.webp';
import { pic, sheet } from './pictures';
import { BASE, DISHES, GLASS, LID_Y, PANS, PRINTS, ROLE, SHARDS, TRAY, WELL, WELLS } from './places';
import { COLOURS, levelMap58 } from './rules';
import sounds from './sounds';

const SHARD_PICTURES = ['碎0', '碎1', '碎2', '碎3', '碎4'] as const;
/** How far each shard moved and turned when the compact fell. */
const THROWN = [
  { x: 14, y: 12, angle: 16 },
  { x: -4, y: 30, angle: -24 },
  { x: -22, y: 4, angle: 12 },
  { x: -10, y: -18, angle: -14 },
  { x: 12, y: -16, angle: 22 },
];

/** The cat looks around as if it had not done anything. */
const guilty: Motion = {
  seconds: 4,
  parts: {
    head: {
      angle: [
        [0, 0],
        [0.6, 8],
        [1.8, 8],
        [2.2, -8],
        [3.6, -8],
        [4, 0],
      ],
    },
    eyes: {
      look: [
        [0, 'eyes/cheeky'],
        [1.9, 'eyes/shut'],
        [2.05, 'eyes/sad'],
      ],
    },
    mouth: { look: [[0, 'mouth/smile']] },
  },
};

const CAT = 0.84;
const reflection = (name: string) => catFigure(name, 'home', { y: -238 * CAT, scale: CAT }, { guilty });

/** Creates the open lid with the cat in its mirror. */
const mirror = (cat: Node) =>
  new Sprite('镜盖', pic('镜盖'), { y: LID_Y }).add(
    new Mask('镜', { shape: 'ellipse', y: GLASS.y - LID_Y, width: GLASS.width, height: GLASS.height }).add(cat),
    new Sprite('镜光', pic('镜光'), { y: GLASS.y - LID_Y }),
  );

const sides = Object.entries(COLOURS);
/** The colours of the dust. They are paler than the powder. */
const DUST = [0xffd3da, 0xdcd2fb];

/** Creates a layer of powder over both wells of the case, each in its own colour. One long stroke cleans both. */
const onWells = (name: string, picture: Picture, colours: number[]) => {
  const [{ x: left, y }, { x: right }] = WELLS;
  const powder = [left, right].map((x, i) => new Sprite('画', picture, { x, color: colours[i]! }));
  return scratchLayer(
    new Node(name, { y, width: right - left + picture.width, height: picture.height }),
    true,
    ...powder,
  );
};

function broken() {
  const cat = reflection('犯人');
  cat.play('guilty', 0);
  const shards = sides.flatMap(([side, color], i) =>
    SHARDS.map(({ x, y }, n) => {
      const { x: aside, y: up, angle } = THROWN[(n + i * 2) % THROWN.length]!;
      return new Sprite(`item${n + 1}_${side}`, pic(SHARD_PICTURES[n]!), {
        x: WELLS[i]!.x + x * 1.06 + aside,
        y: WELLS[i]!.y + y * 1.06 + up,
        angle,
        color,
      });
    }),
  );
  const litter = new Node('碎粉', { y: BASE.y, width: 440, height: 200 }).add(
    // A shard that comes back lies as deep in the pile as before.
    ...shards.map((shard, i) => shard.set({ y: shard.y - BASE.y, zIndex: i })),
  );
  const part = new Node('碎盒').add(
    mirror(cat),
    new Sprite('底座', pic('底座'), { y: BASE.y }),
    onWells('残粉', pic('残粉'), Object.values(COLOURS)),
    onWells('粉尘', pic('粉尘'), DUST),
    litter,
  );
  return { part, shards };
}

/** Creates the compact as the player finds it: closed, and covered with powder. */
const found = () =>
  new Node('合盒').add(
    new Sprite('盒盖', pic('盒盖'), { scale: 1.06 }).add(new Sprite('脏', pic('盒污'), { opacity: 130 })),
  );

/** Creates one side of the closed case with layers of dirt, foam and water. */
const face = (name: string, own: string, picture: Picture) =>
  new Node(name).add(
    new Sprite(own, picture),
    layer('污渍', pic('盒污')),
    layer('泡沫', pic('盒沫')),
    layer('水珠', pic('盒水')),
  );

const eachPan = (make: () => Node) => PANS.map((place) => make().set(place));

const pans = () =>
  new Node('铁盘').add(
    ...eachPan(() => new Sprite('盘', pic('铁盘'))),
    ...eachPan(() => layer('污渍', pic('盘污'))),
    ...eachPan(() => layer('泡沫', pic('盘沫'))),
    ...eachPan(() => layer('水珠', pic('盘水'))),
    ...eachPan(() => new Sprite('散粉', pic('散粉'), { active: false })),
    ...eachPan(() => new Sprite('压粉', pic('压粉'), { active: false })),
    ...eachPan(() => new Node('粉位', { width: 150, height: 150 })),
    ...DISHES.map(({ x, y }, i) => new Node(`研磨${i + 1}`, { x: x - ROLE.x, y: y - ROLE.y, width: 150, height: 150 })),
  );

function repaired() {
  const cat = reflection('猫').with(Idle);
  const blush = [-84, 84].map((x) => new Sprite('腮红', pic('腮红'), { x, y: 44, active: false }));
  cat.part('head')!.add(...blush);
  const arm = new Sprite('猫臂', pic('猫臂'), { y: 36, anchorY: 1, zIndex: 5, active: false });
  const part = new Node('空盒').add(
    mirror(cat),
    new Sprite('底座', pic('底座'), { y: BASE.y }),
    ...WELLS.map((place) => new Node('胶', { ...place, width: 120, height: 120 }).add(new Sprite('画', pic('胶')))),
    ...WELLS.map((place) => new Node('盘位', { ...place, width: WELL, height: WELL })),
    arm,
  );
  return { part, cat, arm, blush };
}

const IN_CASE = 0.745;

/** Creates a pan with pressed powder, in the size of its place in the case. */
const block = (number: number) =>
  new Node(`粉盘_${number}`, { x: TRAY.x, y: TRAY.y + (number === 1 ? 102 : -102), width: WELL, height: WELL }).add(
    new Sprite('盘', pic('铁盘'), { scale: IN_CASE }),
    new Sprite('压粉', pic('压粉'), { scale: IN_CASE }),
  );

const square = ({ x, y }: { x: number; y: number }, size: number): Box => [x, y, size, size];

function level58() {
  const { part, shards } = broken();
  const { part: whole, cat, arm, blush } = repaired();
  const roleNode = new Node('role', ROLE).add(
    found(),
    part,
    face('正面', '盒盖', pic('盒盖')),
    face('背面', '盒底', pic('盒底')),
    pans(),
    whole,
  );
  const { x, y } = TRAY;
  const [left, right, upper, lower] = [x - 74, x + 74, y + 98, y - 98];
  const dishes = DISHES.map((place, i) =>
    tool(
      `透明容器_${i + 1}`,
      pic('皿'),
      place.x,
      place.y,
      [0, 0, 60, 60],
      new Sprite('散粉', pic('散粉'), { active: false }),
    ),
  );
  const large = 1.2;
  const things = [
    new Sprite('盘', pic('盘'), TRAY),
    ...dishes,
    tool('镊子', pic('镊子'), x - 92, y, square(tipOf('tweezers'), 44)).set({ scale: large }),
    tool('粉刷', pic('粉刷'), x, y, square(tipOf('makeupBrush'), 50)).set({ scale: large }),
    tool('棉签', pic('棉签'), x + 92, y, square(tipOf('swab'), 40)).set({ scale: large }),
    tool('清洁液', pic('清洁液'), left, upper, square(tipOf('tube'), 50)),
    tool('牙刷', pic('牙刷'), right, upper, square(tipOf('toothbrush'), 50)),
    tool('喷瓶', pic('喷瓶'), left, lower, [-90, 60, 60, 60]),
    tool('酒精片', pic('酒精片'), right, lower, [0, 0, 90, 90], new Sprite('包装', pic('包装'), { y: -18 })),
    // The grinder also works where the player holds it. Otherwise, it might work on the dish above the chosen one.
    tool('打磨机', pic('打磨机'), x, upper, [0, 28, 70, 106]),
    tool('印章', pic('印章'), x, lower, [0, 0, 60, 60]),
    tool('胶水', pic('胶水'), x, y, square(tipOf('glue'), 40), new Sprite('胶盖', pic('胶盖'), { y: 62 })).set({
      scale: large,
    }),
    block(1),
    block(2),
  ];
  const prints = new Node('爪印').add(
    ...PRINTS.map(
      (place, i) => new Sprite('印', pic('爪印'), { ...place, color: i % 2 ? COLOURS.left : COLOURS.right }),
    ),
  );
  const letter = new Node('道歉').add(
    new Sprite('信', pic('信'), { x: TRAY.x + 13, y: -30, angle: -7 }),
    new Sprite('鱼', pic('鱼'), { x: -540, y: -20, angle: 16 }),
  );
  const parts = levelParts(pic('room'), { behind: [prints, letter, roleNode], things });
  return levelRoot(58, parts).with(levelMap58, {
    ...parts,
    roleNode,
    shards,
    dishes,
    cat,
    arm,
    blush,
    prints,
    letter,
  });
}

export default levelBundle(58, { map: level58, sheet, hint: [hint1, hint2, hint3, hint4], sounds });
