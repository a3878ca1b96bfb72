// Tests billiards: when balls can be potted, what happens to litter, and the cat's ball.

import { expect, onTestFinished, test, vi } from 'vitest';
import { DESIGN, distance, world } from '../../src/engine';
import { host } from '../../src/host';
import { ball } from '../../src/levels/level34/ball';
import { tidy } from '../../src/levels/level34/plays';
import type { levelMap34 } from '../../src/levels/level34/rules';
import { HEAD, POCKETS } from '../../src/levels/level34/table';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { enterWithHand } from '../support/levels';

const start = () => enterWithHand<levelMap34>(34);

test('before everything is in its place, no ball can be potted, and the ball of the cat does not count', async () => {
  const { hand, map } = await start();
  const pocket = map.wall.child('7')!;
  hand.drag('showItemNode/0', pocket);
  hand.drag('showItemNode/ball3', pocket);
  expect([Lite.myGame.isGameOver, map._qiuNum, map.itemNumCur]).toEqual([false, 0, 0]);
  hand.tap(map.onBtnAnimNode.toWorld({ x: 0, y: 250 }));
  hand.wait(1);
  hand.drag('ball16', hand.at(-350, -180));
  expect(map.itemNumCur).toBe(0);
  expect(map.ballbarItemNode.active).toBe(false);
});

test('litter counts when it is put on the floor beside the table', async () => {
  const { hand, map } = await start();
  for (const [x, left] of [
    [500, 1],
    [606, 0],
  ] as const) {
    hand.drag('甜甜圈', hand.at(x, 0));
    hand.wait(0.5);
    expect([hand.findAll('甜甜圈').length, map.itemNumCur]).toEqual([left, 1 - left]);
  }
});

test('the cat takes litter that is given to it, and continues to sleep', async () => {
  const { hand, map } = await start();
  hand.drag('薯条', map.onBtnAnimNode.toWorld({ x: 0, y: 340 }));
  expect(map.onBtnAnimNode.motion).toBe('cheer');
  hand.wait(3);
  expect([map.itemNumCur, map.onBtnAnimNode.motion]).toEqual([1, 'sleep']);
});

test('a video pots all balls except the white one, and a second video pots the ball of the cat', async () => {
  const { hand, map } = await start();
  tidy(hand);
  const videos = vi.spyOn(host, 'showVideo');
  // The white ball is rolling towards a pocket.
  const white = map.thing('0')!;
  white.getComponent(ball)!.setBall0LinearVec(-1300, -1290);
  hand.tap('allIn');
  await settle();
  hand.wait(0.05);
  const { position } = white;
  // From now on, a shot could only lose, and there is nothing left to pot.
  hand.tap('allIn');
  hand.drag('球杆', hand.at(-400, 0));
  await settle();
  hand.wait(2);
  expect([videos.mock.calls.length, distance(white, position)]).toEqual([1, 0]);
  const left = () =>
    map.showItemNode.children
      .filter(({ active }) => active)
      .map(({ name }) => name)
      .sort();
  expect(left()).toEqual(['0']);
  expect(Lite.myGame.isGameOver).toBe(false);
  hand.tap(map.pinchNode);
  expect(map.dueThings).toEqual([map.onBtnAnimNode]);
  hand.tap(map.onBtnAnimNode.toWorld({ x: 0, y: 250 }));
  expect(left()).toEqual(['0', 'ball16']);
  hand.wait(1);
  expect(map.dueThings.map(({ name }) => name)).toEqual(['ball16']);
  hand.drag('ball16', map.moveOf(map.dueThings[0]!)!.to!);
  expect(map.dueThings).toEqual([map.ballbarItemNode]);
  expect(map.onBtnAnimNode.motion, 'a sitting cat would hide a pocket').toBe('sleep');
  hand.tap('allIn');
  await settle();
  hand.tap('allIn');
  await settle();
  hand.wait(2);
  expect([videos.mock.calls.length, Lite.myGame.isGameOver]).toEqual([2, true]);
  expect(Lite.data.getLevelStar(34)).toBe(3);
});

test('potting the white ball loses the level: even a held cue is swept away, but the table stays', async () => {
  const { hand, map } = await start();
  tidy(hand);
  const cue = map.ballbarItemNode;
  const table = map.view.child('zhuozi')!;
  const before = table.toWorld();
  world.fingers.start(9000, cue.toWorld());
  world.fingers.move(9000, hand.at(-300, -100));
  const white = map.thing('0')!;
  const [x, y] = POCKETS[0]!;
  white.getComponent(ball)!.setBall0LinearVec((x + 12 - white.x) * 6, (y + 12 - white.y) * 6);
  hand.wait(2.5);
  expect(map.isPlaying).toBe(false);
  expect(table.toWorld()).toEqual(before);
  expect(cue.toWorld().x).toBeGreaterThan(world.view.width);
});

test('if the white ball falls right after the last other one, nothing praises the shot or leads to the cat', async () => {
  const { hand, map } = await start();
  tidy(hand);
  const node = map.thing('0')!;
  const { uuid } = map.node;
  for (let balls = 0; balls < map._qiuTotal; balls++) map.onChangeItemNum({ uuid, isAdd: true, node, qiu: true });
  const praise = () => [map.inHoleNode, map.pinchNode].map(({ active }) => active);
  expect(praise()).toEqual([true, true]);
  map.onChangeItemNum({ uuid, isAdd: true, node, gameover: true });
  hand.wait(0.1);
  expect(praise()).toEqual([false, false]);
});

test.each([
  { shot: 'straight into a pocket', lies: HEAD, from: [-90, 129], isMade: false },
  { shot: 'across a pocket, from its edge', lies: { x: 31.5, y: 236 }, from: [325, 290], isMade: false },
  { shot: 'into a pocket by way of a cushion', lies: HEAD, from: [-146, 228], isMade: true },
  { shot: 'from one cushion into a pocket', lies: { x: 395.6, y: 224 }, from: [628, 94], isMade: true },
  { shot: 'along a cushion', lies: { x: -200, y: 224 }, from: [-350, 216], isMade: true },
])('a careless shot $shot does not lose the level', async ({ lies, from: [x, y], isMade }) => {
  const { hand, map } = await start();
  tidy(hand);
  const { warningNode } = map;
  warningNode.active = false;
  const white = map.thing('0')!.set(lies);
  hand.drag('球杆', hand.at(x!, y!));
  hand.wait(1.5);
  // The sign explains why the cue goes back without a shot.
  const hasRolled = distance(white, lies) > 1;
  expect([map.isPlaying, hasRolled, warningNode.active]).toEqual([true, isMade, !isMade]);
});

test.each([
  { touch: 'a thumb that rests on the cue', lies: HEAD, by: [], isShot: false },
  { touch: 'a short pull beside the white ball', lies: { x: -300, y: -224 }, by: [], isShot: true },
  { touch: 'a pull that ends near its start', lies: HEAD, by: [{ x: -330, y: -200 }], isShot: true },
])('$touch shoots: $isShot', async ({ lies, by, isShot }) => {
  const { hand, map } = await start();
  tidy(hand);
  const white = map.thing('0')!.set(lies);
  hand.drag(hand.at(-330, -315), ...by.map(({ x, y }) => hand.at(x, y)), hand.at(-310, -335));
  expect(distance(white, lies) > 1).toBe(isShot);
});

test.each([
  { finger: 'rolls while it lifts', way: [0, 0, 0, 0, 0, 0, 0, 16] },
  { finger: 'is still aiming while it lifts', way: [-56, -48, -40, -32, -24, -16, -8, 0] },
])('a finger that $finger shoots where the player aimed', async ({ way }) => {
  const { hand, map } = await start();
  tidy(hand);
  const finger = hand.press('球杆');
  for (const y of way) finger.glide(hand.at(-340, y));
  finger.lift(0.1);
  expect(map.thing('0')!.y).toBeCloseTo(0);
});

test('the ball of the cat stays on the cloth, even if it is put under litter', async () => {
  const { hand, map, thing } = await start();
  hand.tap(map.onBtnAnimNode.toWorld({ x: 0, y: 250 }));
  hand.wait(1);
  const { position } = thing('手机');
  hand.drag('ball16', thing('手机'));
  expect(distance(thing('ball16'), position)).toBeLessThan(1);
});

test('the shot that the guiding hand shows hits the nearest ball', async () => {
  const { hand, map, thing } = await start();
  tidy(hand);
  const before = thing('ball1').position;
  hand.drag('球杆', map.moveOf(map.ballbarItemNode)!.to!);
  hand.wait(2);
  expect([map.isPlaying, distance(thing('ball1'), before) > 1]).toEqual([true, true]);
});

test('the rack never takes touches meant for the balls on which it lies', async () => {
  const { hand, thing } = await start();
  hand.drag('jiaojia', thing('ball6'));
  hand.put('ball6');
  expect(thing('ball6').state.tss!.isPutOver).toBe(true);
});

test('the table fits into a window that became smaller while the player looked at the cat', async () => {
  const { hand, map } = await start();
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  tidy(hand);
  hand.tap('allIn');
  await settle();
  hand.wait(2);
  hand.tap(map.pinchNode);
  world.resize(4 / 3);
  hand.wait(0.1);
  hand.tap('猫');
  hand.wait(1);
  hand.drag('ball16', hand.at(180, 60));
  hand.wait(1);
  expect(map.view.scale).toBeCloseTo(world.view.width / DESIGN.width);
});
