// Tests the old phone: the row of parts, the cover, the SIM card, the protective film and the call.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { CARD, PHONE } from '../../src/levels/level39/places';
import type { levelMap39 } from '../../src/levels/level39/rules';
import { Grip } from '../../src/play/grip';
import type { Hand } from '../../src/play/hand';
import { press } from '../runtime/level';
import { enterWithHand } from '../support/levels';

/** Moves the part to the middle of the row and drops it on its place. */
function mount(hand: Hand, map: levelMap39, name: string) {
  const part = map.thing(name)!;
  map.row.show(part);
  hand.wait(1);
  hand.drag(part, map.hideItemNode.children.find((place) => place.name === name)!);
  hand.wait(0.8);
  return part;
}

test('a part that is placed too early returns to its place in the row, and the row moves to the part that is needed', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const names = () => [...map.showItemNode.children].sort((a, b) => a.zIndex - b.zIndex).map(({ name }) => name);
  const before = names();
  const battery = mount(hand, map, '电池');
  expect([names(), map.row.current?.name, battery.y]).toEqual([before, '前壳', 0]);
  mount(hand, map, '前壳');
  expect([names().length, map.itemNumCur]).toEqual([before.length - 1, 1]);
  // A drag to the side moves the row. A drag upwards takes the part that was touched, even if it is not in the middle.
  const board = map.thing('主板')!;
  hand.drag(board, { x: board.toWorld().x - 120, y: board.toWorld().y });
  hand.wait(1);
  expect([board.parent, map.row.current === board]).toEqual([map.showItemNode, false]);
  hand.drag(board, hand.find('前壳'));
  expect(board.state.tss!.isPutOver).toBe(true);
  // A drag that goes more sideways than upwards also takes the touched part, if the finger leaves the row at the top.
  const fish = map.thing('小鱼干')!;
  const { x, y } = fish.toWorld();
  const held = new Grip(fish, { x, y });
  held.go({ x: x + (x < 0 ? 200 : -200), y: y + 120 });
  expect([fish.state.tss!.isHeld, fish.parent]).toEqual([true, map.view]);
  held.release();
  hand.wait(1);
  expect(fish.parent).toBe(map.showItemNode);
});

test('a refused part stays visible on its way back to a short row', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  for (const name of ['前壳', '主板', '天线', '摄像头', '听筒', '屏蔽罩', '马达']) mount(hand, map, name);
  const card = map.thing('电话卡')!;
  map.row.show(card);
  hand.wait(1);
  const finger = hand.press(card);
  finger.glide(hand.at(500, 0));
  finger.lift(0.1);
  expect([card.parent, card.y > 0, card.opacity > 120]).toEqual([map.showItemNode, true, true]);
});

test('the cover counts near the middle of the phone, and the card wherever it touches its slot', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(39);
  map.itemNumCur = 10;
  map.onChangeItemNum({ isAdd: true, uuid: map.node.uuid });
  hand.wait(1);
  const cover = hand.find('手机背');
  for (const [x, isOn] of [
    [PHONE.x - 120, false],
    [PHONE.x - 100, true],
  ] as const) {
    hand.drag(cover, hand.at(x, PHONE.y));
    hand.wait(0.5);
    expect(cover.state.tss!.isPutOver).toBe(isOn);
  }
  hand.wait(1.5);
  // Touching the film too early shows what has to be done first.
  hand.tap('贴膜');
  expect(map.things.some(isMoving)).toBe(true);
  const { width, height } = thing('电话卡');
  hand.drag('电话卡', hand.at(CARD.x + width * 0.8, CARD.y + height * 0.8));
  expect(isPut('电话卡')).toBe(true);
});

test('the row still moves after one finger has moved a part to the middle and another one has taken it', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const before = map.row.current;
  const battery = map.thing('电池')!;
  const { x, y } = battery.inSpaceOf(map.view);
  const first = press(battery);
  first.to(x / 2, y).to(0, y);
  hand.wait(0.5);
  expect(map.row.current).toBe(battery);
  const second = press(battery);
  second.to(0, 100);
  first.up();
  second.up();
  map.row.show(before!);
  hand.wait(1);
  expect(map.row.current).toBe(before);
});

test('two or three quick taps on a part move it to the middle, and a swipe right after a tap moves the row by one place', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const { row } = map;
  const from = row.currentIndex;
  const beside = row.node.toWorld({ x: 2 * row.deltaX, y: 0 });
  for (const pause of [0.1, 0.1, 1]) {
    hand.tap(beside);
    hand.wait(pause);
  }
  expect(row.currentIndex).toBe(from + 2);
  hand.tap(beside);
  hand.wait(0.1);
  hand.drag(beside, { x: beside.x + 45, y: beside.y });
  hand.wait(1);
  expect(row.currentIndex).toBe(from + 3);
});

test('the row moves while a thumb rests on it', async () => {
  const { hand, map } = await enterWithHand<levelMap39>(39);
  const before = map.row.current!;
  const { x, y } = before.toWorld();
  const thumb = hand.press({ x: x - 400, y });
  hand.wait(0.3);
  hand.drag(before, { x: x - 97, y });
  hand.wait(1);
  const next = map.row.current!;
  map.row.show(before);
  hand.wait(1);
  expect([next === before, map.row.current]).toEqual([false, before]);
  thumb.lift();
  hand.wait(1);
  expect(map.row.current).toBe(before);
});

/** Skips to the ringing phone: only the film and the call are left. */
async function enterRinging() {
  const entered = await enterWithHand<levelMap39>(39);
  const { hand, map } = entered;
  map.itemNumCur = 11;
  map.count();
  hand.wait(1.5);
  map.count();
  hand.wait(5);
  const press = (key: string) => {
    hand.tap(hand.find(key).toWorld());
    hand.wait(0.4);
  };
  return { ...entered, press };
}

test.each([
  ['the left', -200, 0],
  ['the right', 200, 60],
])('the film slides away when it is dropped to %s of the phone, and the keys work', async (_side, x, y) => {
  const { hand, map, press } = await enterRinging();
  press('btn3');
  expect(map.isPlaying, 'the film covers the wrong key').toBe(true);
  hand.drag('贴膜', hand.at(x, y));
  hand.wait(0.4);
  hand.drag(hand.find('btn3').toWorld(), hand.at(x, y));
  expect(map.isPlaying, 'another swipe at the film presses no key').toBe(true);
  expect([map.film.active, map.itemNumCur]).toEqual([false, 14]);
  expect(Math.hypot(map.film.x, map.film.y), 'the film has left the screen').toBeGreaterThan(500);
  for (const key of ['btn1', 'btn5', 'btn2']) press(key);
  expect(map.isWon).toBe(true);
});

test('a hand shows each key as soon as a wrong one would lose the level', async () => {
  const { hand, map, press } = await enterRinging();
  hand.drag('贴膜', hand.at(250, 0));
  hand.wait(0.4);
  for (const key of ['btn1', 'btn5', 'btn2']) {
    expect(map.guide.shows?.name).toBe(key);
    press(key);
  }
  expect(map.isWon).toBe(true);
});

test('keys that the film does not cover work while the film lies on the phone or is held', async () => {
  const { hand, map, press } = await enterRinging();
  for (const [key, x, y] of [
    ['btn1', 110, 0],
    ['btn5', -110, 0],
  ] as const) {
    hand.drag('贴膜', hand.at(x, y));
    hand.wait(0.4);
    expect([map.film.active, map.dueThings.map(({ name }) => name)]).toEqual([true, [key]]);
    press(key);
  }
  expect(map.dueThings).toEqual([map.film]);
  const finger = hand.press('贴膜');
  finger.glide(hand.at(250, 0));
  press('btn2');
  expect([map.itemNumCur, map.isPlaying]).toEqual([14, true]);
  finger.lift();
  hand.wait(0.4);
  expect(map.isWon).toBe(true);
});

test('a wrong key does nothing while the film is still on the phone, and loses the level afterwards', async () => {
  const { hand, map, press } = await enterRinging();
  hand.drag('贴膜', hand.at(110, 0));
  hand.wait(0.4);
  press('btn4');
  hand.wait(1);
  expect([map.film.active, map.isPlaying]).toEqual([true, true]);
  hand.drag('贴膜', hand.at(250, 0));
  hand.wait(0.4);
  press('btn4');
  hand.wait(1);
  expect(map.isPlaying).toBe(false);
});
