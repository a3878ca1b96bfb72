// What single care levels have besides the bench: a nail that sits tight, tools that are feared, and lodgers who may
// leave one by one.

import { expect, test, vi } from 'vitest';
import type { Node } from '../src/engine';
import { ticketOf } from '../src/gameform/script/bench/layers';
import { levelScratchToolItem } from '../src/gameform/script/bench/levelScratchToolItem';
import type { levelStepMap } from '../src/gameform/script/bench/levelStepMap';
import type { levelTakeApartMap } from '../src/gameform/script/bench/levelTakeApartMap';
import { bus } from '../src/host';
import { SAUCES } from '../src/levels/level65/recipes';
import type { levelMap65 } from '../src/levels/level65/rules';
import { Finger, Grip, linesLeft } from '../src/play/grip';
import { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { FrameworkEvent } from '../src/script/framework/utils/FrameworkEvent';
import { enter } from './support/levels';

const hand = new Hand();

/** Starts a level and takes so many steps of it as done. */
async function from(level: number, steps: number) {
  await enter(level);
  hand.wait(1.5);
  const map = Lite.myGame.map as levelStepMap;
  for (let i = 0; i < steps; i++) map.finish(map.jobs[0]!);
  hand.wait(0.5);
  return map;
}

/** Brings the tip of a tool there. */
function hold(map: levelStepMap, name: string, goal: Node) {
  const tool = map.showItemNode.child(name)!;
  const grip = new Grip(tool, tool.toWorld());
  grip.go(goal.toWorld());
  return grip;
}

test('pliers that are held still pull twice, a second apart', async () => {
  const map = await from(12, 3);
  const grip = hold(map, '钳子', map.named('钉子')[0]!);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(3);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(4);
  grip.release();
});

test('the cow minds no tool that is laid back, used or not, but one that comes too early', async () => {
  const map = await from(12, 3);
  for (const tool of ['刮刀', '药']) hand.drag(tool, hand.at(-500, 0), tool);
  expect(map.errorStep).toBe(0);
  hold(map, '药', map.named('药泡')[0]!).release();
  expect(map.errorStep).toBe(1);
});

test.each([-24, 24])('a cut along the line opens the whole crayfish, also %i beside it', async (x) => {
  const map = await from(50, 2);
  const [line] = map.named('剪线');
  const scissors = map.showItemNode.child('剪刀')!;
  const grip = new Grip(scissors, scissors.toWorld());
  for (const y of [80, 0, -80]) grip.go(line!.toWorld({ x, y }));
  grip.release();
  expect(map.isAt('虾线')).toBe(true);
});

test('a vein that is let go half way stays there, and is pulled on from there', async () => {
  const map = await from(50, 3);
  const [vein] = map.named('虾线');
  const half = hand.at(0, 120).y;
  hand.drag('虾线', hand.at(0, 120));
  hand.wait(2);
  expect([vein!.toWorld().y, map.isAt('虾线')]).toEqual([half, true]);
  hand.drag('虾线', hand.at(0, 340));
  hand.wait(1);
  expect(map.isAt('虾线')).toBe(false);
});

test('a fish that comes too early is no mistake, and an eaten one does not come back', async () => {
  const map = await from(29, 2);
  hold(map, '食物', map.named('嘴部')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
  while (map.itemNumCur < 7) map.finish(map.jobs[0]!);
  hold(map, '食物', map.named('嘴部')[0]!).release();
  hand.wait(0.9);
  expect([map.itemNumCur, map.showItemNode.child('食物')!.active]).toEqual([8, false]);
});

test('a lodger that is awake may leave while the others sleep', async () => {
  const map = await from(16, 2);
  hand.tap('role');
  hand.wait(1.2);
  const [first, second] = map.named('黑头');
  hold(map, '挤痘针', first!).release();
  hold(map, '挤痘器', first!).release();
  hold(map, '挤痘器', second!).release();
  expect([first!.state.isOver, second!.state.isOver, map.errorStep]).toEqual([true, undefined, 0]);
});

test('what came out of the computer first is cleaned first, and while it boots its plug stays in', async () => {
  const map = (await from(37, 3)) as levelTakeApartMap;
  for (const screw of map.named('螺丝')) hold(map, '螺丝刀_1', screw).release();
  hand.wait(1);
  const out = ['主机盖', '电源', '风扇', '内存', '风扇', '散热器', 'CPU', '装饰', '水冷', '显卡', '主板'];
  for (const name of out)
    hand.drag(map.pieces.find((part) => part.name === name && part.zIndex < 100)!, hand.at(400, 0));
  const pages = ['电源', '风扇', '内存', '风扇2', '散热器', 'CPU', '装饰', '水冷', '显卡', '主板'].map(
    (kind) => `${kind}页`,
  );
  expect(map.steps.flatMap(({ part }) => part ?? [])).toEqual(['机箱', ...pages, '机箱']);
  while (!map.isAt('插电')) map.finish(map.jobs[0]!);
  hand.wait(1);
  hand.drag('插头', '插头2');
  hand.drag('插头', hand.at(300, -200));
  expect([map.isWon, hand.find('插头').state.tss!.isPutOver]).toEqual([true, true]);
});

test('who still holds the scraper when the yoghurt is cut gets the other one, too', async () => {
  const map = await from(65, 4);
  const grip = hold(map, '铲子', map.named('面')[0]!);
  while (!map.isAt('卷')) hand.wait(0.2);
  grip.release();
  expect(['铲子', '卷铲'].map((name) => [map.thing(name)!.active, map.thing(name)!.parent!.name])).toEqual([
    [false, map.showItemNode.name],
    [true, map.showItemNode.name],
  ]);
});

test('an ordered sauce that comes too early is a mistake, which the next order does not forget', async () => {
  const map = (await from(65, 0)) as levelMap65;
  hand.drag(Object.keys(SAUCES).find((name) => map.asks(name))!, '面');
  expect(map.errorStep).toBe(1);
  for (let i = 0; i < 6; i++) map.finish(map.jobs[0]!);
  expect(map.errorStep).toBe(1);
});

const shown = (map: levelStepMap, name: string) => map.named(name).filter(({ active }) => active).length;

test('a thread goes through the holes of the ear while it is held, and lies there for the next steps', async () => {
  const map = await from(61, 1);
  hand.wait(1);
  const holes = map.named('耳洞');
  const grip = hold(map, '耳线', holes[0]!);
  expect(shown(map, '耳洞')).toBe(1);
  for (const hole of holes) grip.go(hole.toWorld());
  expect(holes.every(({ state }) => state.isOver)).toBe(true);
  grip.release();
  expect([map.itemNumCur, map.thing('耳线')!.active]).toEqual([2, true]);
});

test('who rests on the bed in the ear errs, but the honey that is gone stays gone', async () => {
  const map = await from(61, 6);
  hand.wait(1);
  const layers = map.named('蜂蜜');
  const grip = hold(map, '耳扒', layers[0]!);
  for (const layer of layers) for (const point of linesLeft(layer, 50)) grip.go(point);
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 6]);
  grip.go(map.named('床')[0]!.toWorld());
  hand.wait(0.8);
  grip.go(map.named('床')[0]!.toWorld());
  expect([map.errorStep, map.itemNumCur]).toEqual([1, 7]);
  grip.release();
});

test('a jewel that misses its place lies askew on the fan, and still finds it', async () => {
  const map = await from(86, 0);
  while (!map.isAt('装饰')) map.finish(map.jobs[0]!);
  hand.wait(1);
  const lotus = map.thing('荷花')!;
  const { x, y } = hand.find('位荷花').toWorld();
  hand.drag(lotus, { x: x + 150, y });
  expect([Math.abs(lotus.angle), lotus.state.tss!.isPutOver]).toEqual([15, false]);
  hand.drag(lotus, { x, y });
  expect([lotus.angle, lotus.state.tss!.isPutOver]).toEqual([0, true]);
});

/** The film, let go so far to the right of its place. */
const lay = (aside: number) => () => {
  const { x, y } = hand.find('平板').toWorld();
  hand.drag('手膜', { x: x + aside, y });
};
const use = (packet: string) => () => hand.rub(packet, '平板', { mark: '' });

test.each<[what: string, steps: number, does: () => Promise<void> | void, isFine: boolean]>([
  ['the scraper first', 0, use('刮板'), false],
  ['a packet that is only tapped', 1, () => hand.tap('刮板'), true],
  ['a tap on a packet that is used up', 2, () => hand.tap('酒精棉'), true],
  ['a packet that is used up', 2, use('酒精棉'), true],
  ['the sticker before the glass is washed', 0, use('粘纸'), false],
  ['the sticker later', 3, use('粘纸'), true],
  ['a film that leaves a gap', 3, lay(34), false],
  ['a film that covers the screen', 3, lay(28), true],
])('a film kit forgives a tap, and little else: %s', async (_what, steps, does, isFine) => {
  const map = await from(18, steps);
  await does();
  expect(map.isWon).toBe(false);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(!isFine);
});

test('no water runs while the cat is still coming down', async () => {
  await enter(41);
  const map = Lite.myGame.map as levelStepMap;
  const taps = (after: number) => {
    hand.wait(after);
    hand.tap('龙头');
    return map.named('水')[0]!.active;
  };
  expect([taps(1.1), taps(1.5)]).toEqual([false, true]);
  expect(map.errorStep).toBe(0);
});

test('the duck counts in the water, not over its tray, and squeaks there at each touch', async () => {
  const map = await from(41, 3);
  hand.wait(2);
  hand.drag('鸭子', hand.at(330, -40));
  expect(map.itemNumCur).toBe(3);
  hand.drag('鸭子', hand.at(-96, -60));
  expect(map.itemNumCur).toBe(4);
  const sounds = vi.spyOn(Lite.audio, 'playAudio');
  hand.tap('鸭子');
  expect(sounds).toHaveBeenCalledWith('橡皮小鸭');
  expect(map.itemNumCur).toBe(4);
});

test('a lost paw: no tail sweeps, and its owner is seen before the tray goes', async () => {
  const map = await from(8, 0);
  const tails = vi.fn();
  bus.addListener(FrameworkEvent.COUNTDOWN_OVER, {}, tails);
  const { x } = map.showItemNode;
  map.lose();
  expect(tails).toHaveBeenCalledWith(true);
  hand.wait(1.8);
  expect(map.showItemNode.x).toBe(x);
  hand.wait(0.9);
  expect(map.showItemNode.x).toBeLessThan(x - 1000);
});

test('joints are cut where the finger passes them, a whole row in one stroke', async () => {
  const map = await from(89, 1);
  hand.wait(0.5);
  const joints = map.named('关节').map((joint) => joint.toWorld());
  const rows = new Set(joints.map(({ y }) => y));
  expect([rows.size, joints.length]).toEqual([4, 16]);
  for (const row of rows) hand.drag('剪刀', ...joints.filter(({ y }) => y === row));
  expect(map.itemNumCur).toBe(2);
});

test('tweezers carry one piece at a time; it is off when it is far enough away or let go', async () => {
  const map = await from(89, 5);
  // From the right, where the tweezers come from.
  const pieces = map.named('垃圾').sort((one, other) => other.x - one.x);
  const left = () => pieces.filter(({ state }) => !state.isOver).length;
  const grip = hold(map, '镊子', pieces[0]!);
  grip.go(pieces[1]!.toWorld());
  expect(left()).toBe(5);
  grip.go(hand.at(500, 250));
  expect(left()).toBe(4);
  grip.release();
  hand.wait(0.5);
  hold(map, '镊子', pieces.find(({ state }) => !state.isOver)!).release();
  expect(left()).toBe(3);
});

test('the heap of roe grows with each trip, and the spoon leaves no crumbs behind', async () => {
  const map = await from(89, 7);
  hand.wait(0.5);
  const [heap] = map.named('碗1');
  const sizes = map.named('蟹膏').map((roe) => {
    const grip = hold(map, '勺子', roe);
    for (const [x, y] of [
      [-40, 30],
      [40, 30],
      [40, -30],
      [-40, -30],
    ] as const)
      grip.go(roe.toWorld({ x, y }));
    hand.wait(0.3);
    expect(roe.active).toBe(false);
    grip.go(map.named('碗')[0]!.toWorld());
    grip.release();
    hand.wait(0.3);
    return heap!.scale;
  });
  expect(sizes[0]).toBeLessThan(sizes[1]!);
  expect(map.isAt('蟹膏')).toBe(false);
});

test('a double tap on the knob lights the stove and is no mistake; a later one is', async () => {
  const map = await from(50, 4);
  hand.wait(1);
  hand.tap('开关');
  hand.tap('开关');
  expect([map.isAt('点火'), map.errorStep]).toEqual([false, 0]);
  hand.wait(1);
  hand.tap('开关');
  expect(map.errorStep).toBe(1);
});

test('the swab may rub a wound that is sprayed, and none that is not', async () => {
  const map = await from(29, 3);
  const [sprayed, dry] = map.named('药水层');
  sprayed!.state.isOver = true;
  hold(map, '棉签', sprayed!).release();
  expect(map.errorStep).toBe(0);
  hold(map, '棉签', dry!).release();
  expect(map.errorStep).toBe(1);
});

test('the pump waits until it is let go at the drain', async () => {
  const map = await from(35, 7);
  const at = map.itemNumCur;
  const grip = hold(map, '抽水泵', map.named('排水口')[0]!);
  hand.wait(3);
  expect(map.itemNumCur).toBe(at);
  grip.release();
  hand.wait(3);
  expect(map.itemNumCur).toBe(at + 1);
});

test('a brush without colour, or with that of another radish, is a mistake on the one that is mended', async () => {
  const map = await from(71, 4);
  hold(map, '毛笔', map.named('红毛笔3')[0]!).release();
  expect(map.errorStep).toBe(1);
});

test('every pot colours the brush, also one that has the right colour', async () => {
  const map = await from(71, 4);
  const brush = map.thing('毛笔')!.getComponent(levelScratchToolItem)!;
  const pots = map.boxNode!.child('毛笔')!.children;
  const grip = hold(map, '毛笔', pots[0]!);
  const colours = [brush.colour];
  for (const pot of pots.slice(1)) {
    grip.go(pot.toWorld());
    hand.wait(0.2);
    grip.go(pot.toWorld());
    colours.push(brush.colour);
  }
  expect(colours).toEqual(['3', '6', '11']);
});

test('the lower half of a radish may stand elsewhere, and what is in it goes along, until it is shut', async () => {
  const map = await from(71, 0);
  const [bowl] = map.named('下');
  const { x, y } = bowl!.toWorld();
  const push = (way: number) => {
    hand.drag(bowl!, { x: x + way, y: y + 200 });
    hand.wait(0.5);
    return bowl!.toWorld();
  };
  hand.drag('钱', '放钱');
  const coin = map.thing('钱')!;
  const before = coin.toWorld();
  const there = push(-150);
  expect([there.x < x - 100, there.y]).toEqual([true, y]);
  expect(coin.toWorld().x - before.x).toBeCloseTo(there.x - x);
  hand.drag('红上', '放红上');
  hand.wait(0.5);
  hand.drag(map.part, hand.at(0, 0));
  expect([map.isAt('合红'), map.part.toWorld().x]).toEqual([false, there.x]);
});

test('whoever goes on with the next tool for the door while a strip is left is shown it, and has not erred', async () => {
  const map = await from(71, 11);
  const [seeds] = map.named('门瓜子');
  const points = linesLeft(seeds!, 60);
  const pour = hold(map, '瓜子', seeds!);
  for (const point of points.slice(0, points.length * 0.7)) pour.go(point);
  pour.release();
  hand.wait(0.5);
  hold(map, '胶水', seeds!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 11]);
  hold(map, '刮刀', seeds!).release();
  expect(map.errorStep).toBe(1);
});

test('both eyes blink when a lens is put in', async () => {
  const map = await from(76, 5);
  const [lids] = map.named('闭眼');
  const finger = new Finger(map.showItemNode.child('美瞳')!.toWorld());
  finger.glide(map.named('美瞳')[0]!.toWorld());
  expect(lids!.active).toBe(false);
  finger.lift(0.1);
  expect(lids!.active).toBe(true);
  hand.wait(0.4);
  expect(lids!.active).toBe(false);
});

test('a swab also cleans with its other end', async () => {
  const map = await from(95, 3);
  const swab = map.showItemNode.child('棉签')!;
  const [stain] = map.named('渍');
  const { x, y } = stain!.toWorld();
  // Held by its middle, above and to the left of the stain: the lower end lies on it.
  const finger = new Finger(swab.toWorld());
  finger.glide({ x: x - 56, y: y + 80 });
  finger.lift();
  expect(swab.child('脏尾')!.active).toBe(true);
});

test('a brush without paint stays in the hand and leaves nothing, not even along the edge', async () => {
  const map = await from(95, 7);
  const [painted] = map.named('新色');
  const brush = map.showItemNode.child('大刷子')!;
  const finger = new Finger(brush.toWorld());
  // From above: the pot of paint stands beside it.
  for (const spot of [hand.at(0, 250), painted!.toWorld()]) finger.glide(spot);
  hand.wait(1.5);
  expect(brush.state.tss!.isHeld).toBe(true);
  expect([ticketOf(painted!).calcProgress(), map.errorStep]).toEqual([0, 0]);
  finger.lift();
});

test('whoever takes the brush to foam that wants the sponge makes no mistake', async () => {
  const map = await from(68, 2);
  hold(map, '刷子', map.named('污渍')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
});
