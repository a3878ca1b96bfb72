// The car wash, the car from outside, inside and below, and the panel and the rack on the posts.

import { tipOf } from '../../art/tools/tips';
import {
  forever,
  inTurn,
  Node,
  type NodeProps,
  Particles,
  type Picture,
  run,
  Sprite,
  to,
  WHITE,
  wait,
} from '../../engine';
import { pic as effects } from '../../gameform/pictures';
import { jet } from '../../gameform/script/bench/jet';
import { tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catBehind, catFigure, Idle } from '../../resources/cat/figure';
import hint1 from './hint.webp';
import hint2 from './hint2.webp';
import hint3 from './hint3.webp';
import { pic, sheet } from './pictures';
import {
  AXLES,
  BELLY,
  CABIN,
  CAR,
  DRIVER,
  HATCH,
  HOOKS,
  LITTER,
  LOST,
  OUT,
  PANEL,
  PURSE,
  RACK,
  SEATS,
  SILL,
  SOILED,
  STASH,
} from './places';
import { levelMap54, SIDES } from './rules';
import sounds from './sounds';

/** Creates a layer of the size of its picture, or stretches the picture to the size in `props`. */
const layer = (name: string, picture: Picture, props: NodeProps = {}, color = 0xffffff) => {
  const { width = picture.width, height = picture.height } = props;
  return scratchLayer(
    new Node(name, { width, height, ...props }),
    true,
    new Sprite('画', picture, { width, height, color }),
  );
};

type Lying = readonly [x: number, y: number, angle: number];
const lying = ([x, y, angle]: Lying) => ({ x, y, angle });
const entriesOf = <Name extends string, Value>(table: Record<Name, Value>) => Object.entries(table) as [Name, Value][];

/** Creates three arrows that light up one after the other. They point to the left. */
const arrows = (gap: number, place: NodeProps) =>
  new Node('箭头', place).add(
    ...[0, 1, 2].map((i) => {
      const arrow = new Sprite('箭头', pic('箭头'), { x: -i * gap, opacity: 70 });
      run(
        arrow,
        wait(i * 0.25),
        forever(inTurn(to(0.1, { opacity: 255 }), wait(0.25), to(0.3, { opacity: 70 }), wait(0.6))),
      );
      return arrow;
    }),
  );

// ---- outside

const BETWEEN = { x: 46, y: 116 };

/** Creates the reflection of the car on the wet ground. It has the same dirt as the car. */
const mirrored = () =>
  new Node('倒影', { y: -CAR.height + 8, scaleY: -1 }).add(
    new Sprite('车身', pic('车身'), { opacity: 96, color: 0xe4d2ff }),
    ...[AXLES.front, AXLES.rear].map((x) => new Sprite('轮', pic('车轮'), { x, y: AXLES.y, opacity: 56 })),
    new Sprite('灰', pic('灰'), { opacity: 90, color: 0xb9a0e0 }),
    new Sprite('泥', pic('泥'), { opacity: 100, color: 0xb9a0e0 }),
    new Sprite('泡沫', pic('车泡沫'), { opacity: 90, color: 0xd9ccff, active: false }),
  );

const coach = (...inside: Node[]) => [
  mirrored(),
  new Sprite('影子', pic('影子'), { y: -CAR.height / 2 + 4 }),
  new Sprite('车内', pic('车内'), BETWEEN),
  ...inside,
  new Sprite('车身', pic('车身')),
  ...[AXLES.front, AXLES.rear].map((x) => new Sprite('车轮', pic('车轮'), { x, y: AXLES.y })),
  new Sprite('玻璃', pic('玻璃'), BETWEEN),
];

function outside() {
  const driver = catFigure('司机', 'home', DRIVER).with(Idle);
  driver.part('shadow')!.active = false;
  const node = new Node('外面', { x: CAR.x, y: CAR.y }).add(
    ...coach(driver),
    layer('灰', pic('灰')),
    layer('泥', pic('泥')),
    layer('水珠', pic('水珠')),
    layer('泡沫', pic('车泡沫')),
  );
  return { outside: node, driver };
}

/** Creates the next customer, a panda. His car has another colour, which is visible between the mud. */
function customer() {
  const car = new Node('下一位', { y: CAR.y, active: false }).add(
    new Sprite('熊猫', pic('熊猫'), HATCH),
    ...coach(),
    new Sprite('泥', pic('泥')),
  );
  const bodies = [car.child('车身')!, car.child('倒影')!.child('车身')!];
  for (const body of bodies) body.set({ color: 0x7fd8ff });
  car.child('倒影')!.child('灰')!.active = false;
  return car;
}

// ---- inside

function inside() {
  const [beggar, ...paws] = catBehind(SILL.x, SILL.y, 0.56);
  (beggar as ReturnType<typeof catFigure>).part('shadow')!.active = false;
  const things = (list: Record<string, Lying>) =>
    entriesOf(list).map(([name, place]) => new Sprite(name, pic(name as '私房钱'), lying(place)));
  const [lost, litter, stash] = [things(LOST), things(LITTER), things({ 私房钱: STASH })];
  const node = new Node('里面', { x: CABIN.x, y: CABIN.y, active: false }).add(
    new Sprite('夜', WHITE, { width: 3000, height: 2000, color: 0x2a2258, opacity: 130, zIndex: -2 }),
    beggar!,
    new Sprite('内壁', pic('内壁')),
    ...paws,
    new Sprite('存钱罐', pic('存钱罐'), PURSE),
    new Node('存钱处', { x: PURSE.x, y: PURSE.y + 20, width: 112, height: 106 }),
    new Sprite('方向盘', pic('方向盘'), { x: -274, y: -16 }),
    layer('碎屑', pic('碎屑'), { y: -182 }),
    ...lost,
    ...stash,
    new Node('座影', { active: false }).add(
      ...Object.values(SEATS).map((place) => new Sprite('影', pic('座椅'), { ...place, opacity: 80 })),
    ),
    ...entriesOf(SEATS).map(([name, place]) => new Sprite(name, pic('座椅'), place)),
    layer('污渍', pic('污渍'), { y: SOILED.y }),
    ...litter,
    layer('泡沫', pic('渍沫'), { y: SOILED.y }),
    layer('细沫', pic('渍沫'), { y: SOILED.y }, 0xffdcec),
    new Sprite('车框', pic('车框')),
    new Node('出去', { ...OUT, active: false }).add(arrows(21, { angle: 90 })),
  );
  return { machine: node, beggar: beggar as ReturnType<typeof catFigure>, found: [...lost, ...stash, ...litter] };
}

// ---- below

const below = () =>
  new Node('底下', { x: BELLY.x, y: BELLY.y, active: false }).add(
    ...[-206, 206].map((x) => new Sprite('带', pic('吊带'), { x, y: 330 })),
    new Sprite('底盘', pic('底盘')),
    new Sprite('睡鼠', pic('睡鼠'), { x: 30, y: 2 }),
    layer('灰', pic('油污')),
    layer('泥', pic('泥块')),
    layer('水沫', pic('泡沫'), { width: 740, height: 400 }, 0xcdeeff),
    layer('泡沫', pic('泡沫'), { width: 770, height: 430 }),
  );

// ---- the controls and tools on the posts

function controls() {
  const signs = SIDES.map((name, i) =>
    new Sprite(`标${name}`, pic(`标${name}`), { y: -66 + i * 66 }).add(
      new Sprite('星', effects('sparkle'), { x: 36, y: 18, scale: 0.5, active: false }),
    ),
  );
  return new Sprite('面板', pic('面板'), { x: PANEL.x, y: PANEL.y, active: false }).add(
    ...signs,
    new Sprite('上', pic('上'), { y: 158 }),
    new Sprite('下', pic('下'), { y: -158 }),
  );
}

const hung = (
  name: Parameters<typeof pic>[0],
  hook: number,
  [x, y]: [number, number],
  [width, height]: [number, number],
) => tool(name, pic(name), HOOKS[hook]!.x, HOOKS[hook]!.y, [x, y, width, height]).set({ scale: 0.86 });
const tip = (name: Parameters<typeof tipOf>[0]): [number, number] => {
  const { x, y } = tipOf(name);
  return [x, y];
};

/** Creates a gun. It works where its jet ends. */
function gun(name: '高压水枪' | '泡沫枪', hook: number, of: 'pressureGun' | 'foamGun', far: number) {
  const { x, y } = tipOf(of);
  const { x: at } = HOOKS[hook]!;
  return hung(name, hook, [x - far, y], [70, 70])
    .add(...jet({ x, y }, { x: x - far, y }))
    .set({ x: at - 10 });
}

function sign() {
  const node = new Sprite('招牌', pic('招牌'), { x: 330, y: 236 });
  run(
    node,
    forever(
      inTurn(
        wait(3.1),
        to(0.05, { opacity: 110 }),
        to(0.05, { opacity: 255 }),
        wait(0.1),
        to(0.04, { opacity: 140 }),
        to(0.1, { opacity: 255 }),
      ),
    ),
  );
  return node;
}

const bubbles = () =>
  new Particles(
    '气泡',
    {
      pictures: [effects('bubble')],
      rate: 2.4,
      life: [5, 7],
      area: [1400, 40],
      direction: [70, 110],
      speed: [50, 90],
      size: [[0.3, 0.9], 1.1],
      fade: [0, 0.8, 0],
    },
    { y: -330 },
  );

function level54() {
  const out = outside();
  const cabin = inside();
  const panel = controls();
  const next = customer();
  const roleNode = new Node('role').add(out.outside, cabin.machine, below());
  const things = [
    new Sprite('架', pic('架'), RACK),
    gun('高压水枪', 1, 'pressureGun', 90),
    gun('泡沫枪', 3, 'foamGun', 84),
    hung('拖把', 0, tip('mop'), [100, 60]),
    hung('抹布擦', 2, [0, 0], [90, 80]),
    hung('花洒', 0, tip('showerHead'), [60, 60]),
    hung('刷子', 1, tip('scrubBrush'), [80, 50]),
    hung('抹布', 2, [0, 0], [90, 70]),
    hung('吸尘器', 3, tip('vacuum'), [90, 50]),
  ];
  const parts = levelParts(pic('room'), {
    scenery: [sign(), arrows(46, { x: -330, y: 226 }), bubbles()],
    behind: [next, roleNode, panel],
    things,
  });
  const { machine, beggar, found } = cabin;
  const own = { roleNode, machine, panel, driver: out.driver, beggar, next, found };
  return levelRoot(54, parts).with(levelMap54, { ...parts, ...own });
}

export default levelBundle(54, { map: level54, sheet, hint: [hint1, hint2, hint3], sounds });
