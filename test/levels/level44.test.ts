// The till: customers lose patience only after it was opened, and the player can take back change.

import { expect, test } from 'vitest';
import { isMoving, type Label } from '../../src/engine';
import { OWED, TOO_MUCH } from '../../src/levels/level44/lines';
import type { levelMap44 } from '../../src/levels/level44/rules';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

const lying = (map: levelMap44) =>
  map.showItemNode.children.filter(({ active, state }) => active && !state.tss?.isPutOver);

test('goods are scanned, money is taken, and a customer who waits too long for change loses the level', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  const give = (name: string) => hand.drag(map.drawer.child(name)!.children.at(-1)!, 'changeArea');

  // Goods that are dropped beside the scanner are not scanned.
  hand.drag(lying(map)[0]!, hand.at(-500, 250));
  expect(lying(map)).toHaveLength(4);
  for (let i = 0; i < 4; i++) hand.drag(lying(map)[0]!, 'activeArea');
  expect(map.turn).toBe('paying');
  hand.wait(65);
  // Scanned goods stay, and shake when they are touched.
  const scanned = map.showItemNode.children.at(-1)!;
  hand.tap(scanned);
  expect(isMoving(scanned)).toBe(true);
  hand.tap('收银按键');
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(false);

  const [note] = lying(map);
  // A note only fits into its own slot.
  hand.drag(note!, map.drawer.child('5')!);
  expect(map.turn).toBe('paying');
  hand.drag(note!, map.drawer.child(note!.name)!);
  expect(map.turn).toBe('changing');

  const { due } = map;
  give('100');
  expect(map.due).toBe(due - 100);
  hand.drag(lying(map).at(-1)!, map.drawer.child('100')!);
  expect(map.due).toBe(due);
  // No slot is ever empty.
  for (const slot of map.drawer.children) expect(slot.children.filter(({ active }) => active)).toHaveLength(1);

  hand.wait(61);
  expect(map.turn).toBe('nothing');
  hand.wait(2);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('if the customer pays with two notes, both must be in the till before the player can give change', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  for (let i = 0; i < 4; i++) hand.drag(lying(map)[0]!, 'activeArea');
  map.sum = 120;
  hand.tap('收银按键');
  hand.wait(1);
  for (const turn of ['paying', 'changing']) {
    const [note] = lying(map);
    hand.drag(note!, map.drawer.child(note!.name)!);
    expect(map.turn).toBe(turn);
  }
  expect(map.due).toBe(30);
});

const inTill = (map: levelMap44, name: string) => map.drawer.child(name)!.children.at(-1)!;

/** Takes the money of the first customer, who then gets change. */
function cashUp(hand: Hand, map: levelMap44, change: number) {
  for (let i = 0; i < 4; i++) hand.drag(lying(map)[0]!, 'activeArea');
  map.sum = 100 - change;
  hand.tap('收银按键');
  hand.wait(1);
  const [note] = lying(map);
  hand.drag(note!, map.drawer.child(note!.name)!);
  expect(map.due).toBe(change);
}

/** Serves the first customer. */
function sell(hand: Hand, map: levelMap44) {
  cashUp(hand, map, 10);
  hand.drag(inTill(map, '10'), 'changeArea');
}

test('the guiding hand scans the goods, opens the till and takes the money', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  for (let moves = 0; moves < 9 && map.dueThings.length; moves++) {
    const { thing, to } = map.moveOf(map.dueThings[0]!)!;
    if (to) hand.drag(thing, to);
    else hand.tap(thing);
    hand.wait(1);
  }
  expect(map.turn).toBe('changing');
});

test('a video for more time also gives the customer new patience', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  cashUp(hand, map, 10);
  hand.wait(50);
  map.onAddCountdownTime(60);
  hand.wait(50);
  expect(map.turn).toBe('changing');
});

test('a note that the player holds while a customer is served goes back into the till', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  cashUp(hand, map, 10);
  const five = inTill(map, '5');
  const finger = hand.press(five);
  finger.glide(hand.at(380, -124));
  hand.drag(inTill(map, '10'), 'changeArea');
  hand.until(() => map.turn === 'scanning', 20);
  finger.lift();
  expect(five.parent!.name).toBe('5');
  cashUp(hand, map, 15);
});

test('the first product can be scanned while the others are still coming', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 1);
  hand.until(() => map.showItemNode.children[0]?.scaleX === 1, 10);
  hand.drag(map.showItemNode.children[0]!, 'activeArea');
  expect(lying(map)).toHaveLength(3);
});

test('a coin can be taken from any part of its heap, and a note by a touch in the gap beside it', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  cashUp(hand, map, 10);
  for (const x of [-85, 85]) hand.drag(map.drawer.child('1')!.toWorld({ x, y: 0 }), 'changeArea');
  expect(map.due).toBe(8);
  hand.drag(map.drawer.child('5')!.toWorld({ x: -41, y: 0 }), 'changeArea');
  expect(map.due).toBe(3);
});

test('change counts even if a hand rests on it', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  cashUp(hand, map, 15);
  hand.drag(inTill(map, '10'), hand.at(220, -124));
  hand.press(hand.at(220, -124));
  hand.drag(inTill(map, '5'), hand.at(460, -124));
  expect(map.turn).toBe('nothing');
});

test('the customer asks for the change, and only complains about it if it is too much', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  const says = () => hand.findAll('words').map((words) => (words as Label).text);
  cashUp(hand, map, 15);
  hand.until(() => says().length > 0, 13);
  expect(says()).toEqual([OWED]);
  hand.wait(3);
  hand.drag(inTill(map, '5'), 'changeArea');
  expect(says()).toEqual([]);
  for (const note of ['20', '1']) {
    hand.drag(inTill(map, note), 'changeArea');
    expect(says()).toEqual([TOO_MUCH]);
    hand.wait(3);
  }
});

test('a paper bag that the player forgot does not cover the goods of the next customer', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  sell(hand, map);
  hand.until(() => map.turn === 'scanning', 20);
  hand.tap(map.btnPolybag);
  expect(map.polybag.active).toBe(false);
});

test('the last customer gets a paper bag, too', async () => {
  const { hand, map } = await enterWithHand<levelMap44>(44, 6);
  // Nobody comes after the first customer.
  map.people.splice(1);
  sell(hand, map);
  hand.tap(map.btnPolybag);
  expect([map.isPlaying, map.polybag.active]).toEqual([false, true]);
});
