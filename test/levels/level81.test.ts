// Repeating the lines of a drama with a remote control: the keys, the mistakes and the rank.

import { expect, test } from 'vitest';
import type { Label } from '../../src/engine';
import { bus } from '../../src/host';
import { Kuang, type levelMap81 } from '../../src/levels/level81/rules';
import { LINES } from '../../src/levels/level81/texts';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { FrameworkEvent } from '../../src/script/framework/utils/FrameworkEvent';
import { enterWithHand } from '../support/levels';

const begin = async () => (await enterWithHand(81)).hand;

const map = () => Lite.myGame.map as levelMap81;
const score = () => [map().allScoreLabel, map().overLabel].map((label) => (label as Label).text);

const press = (hand: Hand, letter: string | undefined, wanted = true) => {
  const keys = map().showItemNode.children.filter(({ active }) => active);
  hand.tap(keys.find((key) => (key.getComponent(Kuang)!.typename === letter) === wanted)!);
};

async function watch() {
  const hand = await begin();
  hand.tap('red');
  hand.wait(8);
  return hand;
}

test('two of the ten keys have to be pressed in order, and every mistake costs ten points', async () => {
  const hand = await watch();
  const [first, second] = map().line;
  press(hand, second);
  press(hand, first);
  expect([map()._step, score()[0]]).toEqual([0, '90']);
  hand.wait(0.5);
  press(hand, first);
  press(hand, second);
  expect([map()._step, map().showItemNode.children.filter(({ active }) => active).length]).toEqual([2, 10]);
});

test('a double tap on the right key costs nothing, even a slow one', async () => {
  const hand = await watch();
  for (const letter of [...map().line]) {
    const key = map().showItemNode.children.find((one) => one.active && one.getComponent(Kuang)!.typename === letter)!;
    const place = key.toWorld();
    hand.tap(place);
    hand.wait(0.3);
    hand.tap(place);
    hand.wait(0.4);
  }
  expect([map()._level, score()[0]]).toEqual([1, '100']);
});

test('the clock stops during the title and the countdown, even after a pause', async () => {
  const hand = await begin();
  const left = () => [map().countdownNum, Lite.myGame.starCountdownTime];
  hand.tap('red');
  const before = left();
  bus.sendEventImmediately(FrameworkEvent.GAME_TO_PAUSE, null);
  bus.sendEventImmediately(FrameworkEvent.GAME_TO_START, null);
  hand.until(() => !map().isForbidden, 20);
  expect(left()).toEqual(before);
  hand.wait(5.1);
  expect(left()).toEqual(before.map((seconds) => seconds - 5));
});

test('a tap on the screen repeats the current line', async () => {
  const hand = await begin();
  hand.tap('red');
  hand.wait(5.6);
  const said = () => hand.findAll('echo').length;
  expect(said()).toBe(12);
  hand.wait(3.5);
  expect(said()).toBe(0);
  hand.tap('screen');
  expect(said()).toBe(12);
});

test.each([
  [0, ['100', '10']],
  [9, ['10', '1']],
  [12, ['0', '1']],
])('after %i mistakes, score and rank are %j, and the level cannot be lost any more', async (mistakes, told) => {
  const hand = await watch();
  for (let i = 0; i < mistakes; i++) {
    press(hand, map().due, false);
    hand.wait(0.5);
  }
  while (map().due) {
    if (map().line === LINES.at(-1)) map().countdownNum = 20;
    press(hand, map().due);
    if (!map()._step) hand.wait(2.5);
  }
  hand.wait(30);
  expect([score(), Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([told, false, 0]);
  hand.tap('btnOver');
  expect(Lite.myGame.isGameOver).toBe(true);
});
