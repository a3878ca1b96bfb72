// The toy stage, its three maps, and the figures on them.

import {
  type Figure,
  FullWindow,
  forever,
  inTurn,
  Label,
  Mask,
  Node,
  pictures,
  run,
  Sprite,
  sineInOut,
  to,
  WHITE,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { Collider, Contacts } from '../../gameform/script/contact/Contacts';
import { MoveControl } from '../../gameform/script/contact/MoveControl';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import type { Form } from '../../gameform/script/physics/Solid';
import { walkingCat } from '../../resources/cat/walking';
import { pic as ui } from '../../resources/pictures';
import { panel, stuck } from '../../resources/ui';
import { ButtonEx } from '../../script/framework/ui/ButtonEx';
import type art from './art';
import sheet from './art?sheet';
import { HALF, level73Cat, TALL } from './cat';
import hint from './hint.webp';
import { level73Map1, level73Map2, level73Map3 } from './maps';
import { jugong, kaixin1, si1 } from './motions';
import { Falling, level73Eagle } from './pieces';
import { BOX, GROUND, LARGE_HOUSE, PELMET, SMALL_HOUSE, SPIKES, START, WINGS } from './places';
import { levelMap73 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

// ---- the figures

function cat() {
  const mDragon: Figure = walkingCat('cat', { scaleX: -0.44, scaleY: 0.44 }, { si1, kaixin1, jugong });
  const dialog = new Node('dialog', { x: 24, y: 128 }).add(
    ...(['0', '1', '2', 'help0', 'help1', 'help2'] as const).map(
      (name) => new Sprite(name, pic(`say/${name}`), { anchorX: 0.14, anchorY: 0 }),
    ),
  );
  const node = new Node('level73Cat', { anchorY: 0, width: 2 * HALF, height: TALL })
    .add(mDragon, dialog)
    .with(Collider, { group: 'cat' })
    .with(MoveControl);
  return node.with(level73Cat, { mDragon, dialog, moveControl: node.getComponent(MoveControl)! });
}

const falling = (name: string, picture: 'pot' | 'rock', toss: number) => () =>
  new Sprite(name, pic(picture), { zIndex: 5 })
    .with(Collider, { group: 'enemy_bullet' })
    .with(Falling, { toss, half: pic(picture).height / 2 - 6 });

function eagle() {
  const wingNode = new Sprite('wing', pic('wing'), { x: 4, y: 14, anchorX: 0.2, anchorY: 0.1 });
  return new Sprite('level73Eagle', pic('eagle'))
    .add(new Sprite('string', pic('string'), { y: 30, height: 230, anchorY: 0, zIndex: -1 }), wingNode)
    .with(Collider, { group: 'enemy_bullet', forms: [{ width: 130, height: 50 }] })
    .with(level73Eagle, { wingNode });
}

// ---- what all maps have in common

const solid = (name: string, x: number, y: number, width: number, height: number) =>
  new Node(name, { x, y, width, height }).with(Collider, { group: 'road' });

const stage = () => [
  solid('地面', 0, GROUND - 100, 2400, 200),
  solid('左边', -WINGS - 100, 200, 200, 1200),
  solid('右边', WINGS + 100, 200, 200, 1200),
  solid('下边', 0, PELMET + 50, 2400, 100),
];

/** Height at which the strings end: slightly above the lower edge of the pelmet. */
const ROD = PELMET + 8;

/** Hangs a node on strings, and lets it sway a little. */
function hanging(node: Node, strings: number[], sway = 1.6) {
  const top = node.height / 2;
  const long = Math.max(10, (ROD - node.y) / node.scale - top) + 8;
  node.add(
    ...strings.map((x) => new Sprite('string', pic('string'), { x, y: top - 8, height: long, anchorY: 0, zIndex: -1 })),
  );
  run(node, forever(inTurn(to(1.7, { angle: sway }, sineInOut), to(1.7, { angle: -sway }, sineInOut))));
  return node;
}

const cloud = (x: number, y: number, scale = 1) => hanging(new Sprite('cloud', pic('cloud'), { x, y, scale }), [0], 3);

const notice = (name: '禁止跳跃' | '困了进窝' | '禁止睡猫窝' | '禁止点击屏幕', y = 250) => {
  const board = new Sprite(name, pic(name), { y });
  return hanging(board, [-board.width / 2 + 40, board.width / 2 - 40]);
};

function map(name: string, ...things: Node[]) {
  const catPos = new Node('catPos', START);
  const mask = new Sprite('mask', WHITE, { color: 0x2a1420 }).with(FullWindow);
  const node = new Node(name).add(...stage(), ...things, catPos, mask);
  node.with(Contacts, { notices: { cat: ['enemy', 'road', 'buffer', 'enemy_bullet', 'end'] } });
  return { node, catPos, mask };
}

const touching = (name: string, group: string, x: number, y: number, width: number, height: number) =>
  new Node(name, { x, y, width, height }).with(Collider, { group });

// ---- the maps

/** How far the thorns stick out before they shoot up. */
const PEEP_UNITS = 26;

function thorns() {
  const { width, height, count } = SPIKES;
  const node = new Node('sunkens', { y: PEEP_UNITS - height, width, height: height - PEEP_UNITS });
  for (let i = 0; i < count; i++) {
    const x = ((i + 0.5) / count - 0.5) * width;
    node.add(new Sprite('thorn', pic('thorn'), { x, anchorY: 0, scaleY: 0.84 + ((i * 5) % 4) * 0.05 }));
  }
  return node;
}

function map2() {
  const sunkensNode = thorns();
  const eagleNode = new Node('eaglePos', { x: 470, y: GROUND + 246 });
  // Show only the part of the thorns that is above the floor.
  const above = new Mask('above', { x: SPIKES.x, y: GROUND, width: 500, height: 260, anchorY: 0 }).add(sunkensNode);
  const home = new Sprite('house', pic('house'), { x: 468, y: GROUND + LARGE_HOUSE.height / 2 - 6 });
  const { node, ...parts } = map(
    'level73Map2',
    hanging(new Sprite('sun', pic('sun'), { x: -400, y: 190, scale: 0.9 }), [0], 4),
    cloud(390, 214, 0.9),
    notice('禁止跳跃'),
    home,
    above,
    touching('buffer', 'buffer', SPIKES.x - SPIKES.width / 2 - 150, GROUND + 40, 10, 80),
    touching('end', 'end', home.x, GROUND + 50, 40, 90),
  );
  return node.with(level73Map2, { ...parts, sunkensNode, eagleNode });
}

function map1() {
  const catHouse5 = new Sprite('1', pic('nest'), { width: SMALL_HOUSE.width, height: SMALL_HOUSE.height });
  catHouse5.with(Collider, { group: 'enemy', forms: [{ width: 130, height: 80 }] });
  const catHouse = new Sprite('catHouse', pic('house')).add(
    new Sprite('logo', pic('door'), { y: -48 }),
    ...(['who', 'door'] as const).map(
      (name) => new Sprite(name, pic(`say/${name}`), { x: 40, y: 96, anchorX: 0.14, anchorY: 0 }),
    ),
  );
  const way: Form = { width: 40, height: 90, y: -60 };
  catHouse.with(Collider, { group: 'end', forms: [way] });
  const usedNode = new Sprite('used', pic('box/used'));
  const moreNode = new Sprite('more', pic('say/more'), { x: 98, y: -56, anchorX: 0.14, anchorY: 0, active: false });
  const box = new Node('boxNode', { x: BOX.x, y: BOX.y }).add(
    new Node('mask').add(catHouse5, catHouse),
    new Sprite('box', pic('box')).add(usedNode),
    moreNode,
    // The block is wider than the box, so that the cat also bumps the box with the side of its head.
    solid('block', 0, 0, BOX.size + 2 * HALF, BOX.size),
    touching('buffer', 'buffer', 0, -BOX.size / 2 - 2, BOX.size + 2 * HALF - 10, 12),
  );
  const titleNode = new Node('title').add(notice('禁止睡猫窝'), notice('困了进窝'));
  const { node, ...parts } = map('level73Map1', cloud(-420, 180, 0.8), cloud(440, 206, 1), titleNode, box);
  return node.with(level73Map1, { ...parts, box, catHouse5, catHouse, usedNode, moreNode, titleNode });
}

/**
 * A false window with a button that looks as if it could be pressed. `refusal` is the small text below the button, for
 * players who want to decline.
 */
function bait(
  name: string,
  heading: string,
  text: string,
  face: 'honey' | 'mint' | 'coral',
  picture: Node,
  refusal = '',
) {
  const knob = new Sprite('knob', ui(`button/${face}`), { mode: 'sliced', width: 280, height: 96, y: -66 });
  run(knob, forever(inTurn(to(0.4, { scale: 1.07 }, sineInOut), to(0.4, { scale: 1 }, sineInOut))));
  const hand = new Sprite('hand', shared('pointer'), { x: 120, y: -100 });
  run(hand, forever(inTurn(to(0.4, { x: 104, y: -88 }, sineInOut), to(0.4, { x: 124, y: -104 }, sineInOut))));
  return panel(
    name,
    470,
    refusal ? 360 : 300,
    heading,
    picture,
    knob.add(new Label('text', text, { fontSize: 42, y: 4 })),
    new Label('refusal', refusal, { fontSize: 34, y: -139, opacity: 170 }),
    hand,
  ).set({ x: -40, y: 12, scale: 0.88 });
}

function map3() {
  const bowl = (name: '猫粮' | '小鱼干', x: number) =>
    new Sprite(name, pic(name), { x, y: GROUND + 56 }).with(Collider, {
      group: 'buffer',
      forms: [{ width: 60, height: 90 }],
    });
  const foodNode = bowl('猫粮', 318);
  const secondNode = bowl('小鱼干', 500);
  const titleNode = notice('禁止点击屏幕');
  const trapNode = new Node('trap', { zIndex: 998 }).add(
    bait('开始游戏', '准备好了吗', '开始游戏', 'mint', new Label('hint', '三、二、一……', { y: 40, fontSize: 40 })),
    bait('奖励', '恭喜获得', '立即领取', 'honey', new Sprite('prize', pic('猫粮'), { y: 48, scale: 0.86 }), '忍痛拒绝'),
    bait('失败', '好像吃坏了', '再来一次', 'coral', new Label('hint', '猫猫倒下了……', { y: 40, fontSize: 40 })),
  );
  const flowersNode = new Node('flowers', { zIndex: 10 }).add(
    ...Array.from({ length: 6 }, () => new Sprite('rose', pic('rose'), { active: false })),
  );
  const { node, ...parts } = map(
    'level73Map3',
    cloud(-430, 196, 0.9),
    cloud(430, 180, 0.8),
    titleNode,
    foodNode,
    secondNode,
    trapNode,
    flowersNode,
  );
  return node.with(level73Map3, { ...parts, titleNode, trapNode, foodNode, secondNode, flowersNode });
}

// ---- the level

function arrow(name: 'left' | 'right' | 'jump') {
  const node = new Sprite(name, pic(name), { zIndex: 500 }).with(ButtonEx, { enableMusic: false });
  // The touch area is larger than the button, so that players can use it without looking.
  node.hitTest = ({ x, y }) => Math.abs(x) < node.width * 0.62 && Math.abs(y) < node.height * 0.75;
  return node;
}

function level73() {
  const [btnLeft, btnRight, btnJump] = [arrow('left'), arrow('right'), arrow('jump')];
  const parts = levelParts(pic('room'), {});
  return levelRoot(73, parts)
    .add(
      stuck(btnLeft, { left: 28, bottom: 20 }),
      stuck(btnRight, { left: 182, bottom: 20 }),
      stuck(btnJump, { right: 34, bottom: 16 }),
    )
    .with(levelMap73, { ...parts, btnLeft, btnRight, btnJump });
}

const entities = {
  level73Map1: map1,
  level73Map2: map2,
  level73Map3: map3,
  level73Cat: cat,
  level73Bullet: falling('level73Bullet', 'rock', -500),
  // The pot flies up slightly slower than the jumping cat, so it hits the cat at the top of the jump.
  level73Obstacles: falling('level73Obstacles', 'pot', 1180),
  level73Eagle: eagle,
};

export default levelBundle(73, { map: level73, sheet, hint, sounds, entities });
