// The sink, and the stove with everything that goes into the pot.

import {
  by,
  call,
  cubicIn,
  type Effect,
  forever,
  inTurn,
  Node,
  Particles,
  run,
  Sprite,
  set,
  sineInOut,
  to,
  wait,
} from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { lyingCat } from '../../resources/cat/lying';
import hint from './hint.webp';
import hint2 from './hint2.webp';
import { pic, sheet } from './pictures';
import { FACE } from './places';
import { levelMap50 } from './rules';
import sounds from './sounds';

const STEAM: Effect = {
  pictures: [pic('热')],
  rate: 10,
  life: [0.9, 1.4],
  area: [200, 60],
  direction: [80, 100],
  speed: [60, 120],
  size: [[0.8, 1.4], 2.2],
  fade: [0, 0.8, 0],
};

/** The tint of raw crayfish. */
const RAW = 0xcfa79a;
const POT = { x: 0, y: 50 };
/** The places of the ten crayfish, relative to the middle of the pot. */
const FRIENDS = Array.from({ length: 10 }, (_, i) => {
  const angle = i * 2.4;
  const reach = 16 + i * 7.6;
  return { x: Math.cos(angle) * reach, y: Math.sin(angle) * reach * 0.85, angle: i * 53 };
});

/** The stove is closer to the right tray than to the left one, because the right tray holds more items. */
const STOVE = { x: 96, y: -40 };
/** The recipe is on the left, because a cat hangs down on the right when time is short. */
const RECIPE = { x: -396, y: 20 };
/** x of the ticks, which have their own column in the recipe. */
const TICKS = RECIPE.x + 62;
const LINES = 6;
const LINE = 74;

/** The other crayfish wait in a tub. A cat's paw tries to steal one, and gets pinched. */
function queue() {
  const basin = new Node('排队', { x: 492, y: -70 }).add(new Sprite('盆', pic('盆')));
  const places = [
    [-56, 52, 30],
    [34, 70, -24],
    [-76, -34, 80],
    [70, -14, -70],
    [0, -66, 170],
    [-6, 4, 6],
  ];
  for (const [i, [x, y, angle]] of places.entries()) {
    const friend = new Sprite('友', pic('熟虾'), { x, y, angle, color: RAW });
    const sway = inTurn(by(0.5 + i * 0.06, { angle: 9 }, sineInOut), by(0.5 + i * 0.06, { angle: -9 }, sineInOut));
    run(friend, forever(sway));
    basin.add(friend);
  }
  const thief = new Sprite('猫手', pic('猫手'), { x: 420, y: -40, angle: -82, anchorY: 1 });
  const pincher = new Sprite('夹', pic('熟虾'), { y: -336, angle: 180, color: RAW, active: false });
  run(
    thief.add(pincher),
    forever(
      inTurn(
        wait(5),
        to(1.2, { x: 330 }, sineInOut),
        wait(0.5),
        call(() => void (pincher.active = true)),
        by(0.06, { angle: 5 }),
        by(0.06, { angle: -10 }),
        by(0.06, { angle: 5 }),
        to(0.3, { x: 700 }, cubicIn),
        wait(3),
        call(() => void (pincher.active = false)),
        set({ x: 560 }),
      ),
    ),
  );
  return basin.add(thief);
}

const sink = () =>
  new Node('水槽', { x: 0, y: -26 }).add(
    new Sprite('sink', pic('sink')),
    new Sprite('虾', pic('虾')),
    new Sprite('脸', pic('脸'), FACE),
    new Sprite('剪线', pic('剪线'), { x: 0, y: -104, active: false }),
    layer('开背', pic('开背')).set({ x: 0, y: -110 }),
    new Sprite('虾线', pic('虾线'), { x: 0, y: -104, active: false }),
    layer('苔', pic('苔')),
    layer('泥', pic('泥')),
    new Sprite('单子', pic('单子'), { x: 420, y: 240, angle: -7 }),
    queue(),
  );

/** All ten crayfish on one plate, with the spices on top. */
const dinner = () =>
  new Node('装盘', { x: 20 - STOVE.x, y: 10, active: false }).add(
    new Sprite('盘', pic('plate')),
    ...FRIENDS.map(
      ({ x, y, angle }) => new Sprite('熟虾', pic('熟虾'), { x: x * 1.5, y: y * 1.2, angle, scale: 1.25 }),
    ),
    new Sprite('葱', pic('锅葱'), { scale: 1.3 }),
    new Sprite('辣椒', pic('锅辣椒'), { scale: 1.2 }),
  );

function stove() {
  const inPot = { ...POT, width: 340, height: 330 };
  const shown = (name: string, picture = name) => new Sprite(name, pic(picture as '锅'), { ...POT, active: false });
  // Turn each ingredient differently, so that they do not cover each other.
  const dish = (name: '葱' | '蒜' | '姜' | '辣椒', i: number) =>
    new Node(`锅${name}`, inPot).add(new Sprite('料', pic(`锅${name}`), { angle: i * 72 }));
  return new Node('灶台', STOVE).add(
    new Sprite('灶', pic('stove')),
    new Sprite('火', pic('fire'), { ...POT, active: false }),
    new Sprite('锅', pic('锅'), POT),
    shown('锅里油'),
    ...FRIENDS.map((place) => new Node('锅虾', inPot).add(new Sprite('熟虾', pic('熟虾'), place))),
    ...(['葱', '蒜', '姜', '辣椒'] as const).map(dish),
    shown('锅里酱'),
    shown('锅香').set({ angle: -72 }),
    shown('锅里啤酒'),
    new Node('盖上', inPot).add(new Sprite('盖', pic('锅盖'))),
    new Node('锅口', { ...POT, width: 300, height: 260 }),
    new Particles('冒气', STEAM, { ...POT, active: false }),
    new Sprite('开关', pic('开关'), { x: 0, y: -236 }),
    dinner(),
    new Sprite('做法', pic('做法'), RECIPE),
    ...Array.from({ length: LINES }, (_, i) => {
      const y = RECIPE.y + ((LINES - 1) / 2 - i) * LINE;
      return new Sprite('勾', pic('勾'), { x: TICKS, y, active: false });
    }),
    new Node('冰啤酒', { x: 390 - STOVE.x, y: 30, angle: -8, active: false }).add(
      new Sprite('瓶', pic('啤酒'), { scale: 1.5 }),
    ),
  );
}

function bottle(name: '油' | '老抽' | '料酒' | '十三香' | '生抽' | '啤酒', x: number, y: number) {
  const mouth = name === '啤酒' ? 66 : 56;
  const parts = [
    new Sprite('流', pic('流'), { y: mouth + 60, active: false }),
    new Sprite('盖子', pic('盖子'), { y: mouth }),
  ];
  return tool(name, pic(name), x, y, [0, 30, 70, 100], ...parts);
}

function level50() {
  const roleNode = new Node('role').add(sink(), stove());
  const friends = Array.from({ length: 10 }, (_, i) =>
    tool('小龙虾', pic('熟虾'), 474 + (i % 3) * 58, -110 - Math.floor(i / 3) * 62, [0, 0, 70, 90]).set({
      scale: 0.8,
      angle: ((i * 31) % 50) - 25,
      color: RAW,
    }),
  );
  const things = [
    new Sprite('左盘', pic('tray'), { x: -532, y: -62 }),
    new Sprite('右盘', pic('tray'), { x: 532, y: -62, active: false }),
    // The water gun cleans where its jet hits, not at its nozzle.
    tool('水枪', pic('水枪'), -532, 110, [96, 20, 60, 60], new Node('nozzle', { x: 66, y: 20 })),
    tool('刷子', pic('刷子'), -532, -70, [0, 70, 90, 50]),
    tool('剪刀', pic('剪刀'), -532, -254, [0, 78, 40, 40]),
    bottle('油', -576, 124),
    bottle('老抽', -490, 124),
    bottle('料酒', -576, -50),
    bottle('十三香', -490, -50),
    bottle('生抽', -576, -226),
    bottle('啤酒', -490, -226),
    tool('葱', pic('葱'), 480, 140, [0, 0, 90, 90]),
    tool('蒜', pic('蒜'), 586, 140, [0, 0, 90, 90]),
    tool('姜', pic('姜'), 480, 24, [0, 0, 90, 90]),
    tool('辣椒', pic('辣椒'), 586, 24, [0, 0, 90, 90]),
    ...friends,
    tool('锅盖', pic('锅盖'), 532, -190, [0, 0, 200, 200]).set({ scale: 0.6 }),
  ];
  const cat = lyingCat('猫', { x: -430, y: -900, scale: 0.95, angle: 8 });
  cat.play('paddle', 0);
  const parts = levelParts(pic('room'), { behind: [roleNode], things, front: [cat] });
  return levelRoot(50, parts).with(levelMap50, { ...parts, roleNode, cat });
}

export default levelBundle(50, { map: level50, sheet, hint: [hint, hint2], sounds });
