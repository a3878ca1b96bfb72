// A sentence of tiles: the order of the words, and the tile that changes from the cat's name to "coffee".

import { expect, test } from 'vitest';
import { clock, type Label } from '../../src/engine';
import { levelWordTileItem } from '../../src/gameform/script/word/levelWordTileItem';
import { CORRECTS } from '../../src/levels/level56/rules';
import { Finger } from '../../src/play/grip';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calls, enterWithHand } from '../support/levels';

const begin = async () => (await enterWithHand(56)).hand;

/** Holds a finger on something for a while. */
const hold = (hand: Hand, name: string, seconds: number) => {
  const finger = new Finger(hand.find(name).toWorld());
  hand.wait(seconds);
  finger.lift();
};

test('an idle player is shown where to begin', async () => {
  expect(await calls(56, '我')).toBe(true);
});

const ANSWER = ['我', '喜欢', '闻', '奶奶', '煮', '的', '猫', '屎'];

const sentence = (hand: Hand) =>
  hand.find('wordLayout').children.map((tile) => tile.getComponent(levelWordTileItem)!.myname);

test('a tap adds a word at the end or takes it out, and the words behind it move up', async () => {
  const hand = await begin();
  for (const word of ['我', '猫', '闻', '猫']) hand.tap(word);
  hand.drag('屎', hand.at(0, 100));
  expect(sentence(hand)).toEqual(['我', '闻', '屎']);
});

test('holding the tile with the name of the cat changes it to "coffee", and a wrong sentence does not change it back', async () => {
  const hand = await begin();
  hold(hand, '卡飞', 2.8);
  expect(sentence(hand)).toEqual(['卡飞']);
  hand.tap('wordLayout/卡飞');
  hold(hand, '卡飞', 3.2);
  expect(sentence(hand)).toEqual([]);
  for (const word of ['卡飞', ...ANSWER]) hand.tap(word);
  expect(sentence(hand)[0]).toBe('咖啡');
  hand.wait(3);
  expect(sentence(hand)).toEqual([]);
  for (const word of [...ANSWER, '卡飞']) hand.tap(word);
  expect(Lite.myGame.map!.isWon).toBe(true);
});

test('when only the name of the cat is missing, a hand shows a long press on its tile', async () => {
  const hand = await begin();
  const hands = () => hand.findAll('pointer').length;
  for (const word of ANSWER) hand.tap(word);
  expect(hands()).toBe(1);
  // The hand disappears while a window is open.
  Lite.entity.showEntity('tipsNode', hand.find('gameForm'), null);
  hand.wait(1);
  expect(hands()).toBe(0);
  Lite.entity.hideAllEntity('tipsNode');
  hand.wait(1);
  expect(hands()).toBe(1);
  hand.tap('屎');
  expect(hands()).toBe(0);
  hand.tap('屎');
  hand.tap('卡飞');
  hand.wait(3);
  expect([hands(), sentence(hand)]).toEqual([0, []]);
});

test('the hand shows how long the tile has to be held, even after reminders have begun', async () => {
  const hand = await begin();
  for (const word of ANSWER) hand.tap(word);
  const coffee = hand.find('卡飞').child('咖啡')!;
  const turns = Array.from({ length: 4 }, () => {
    hand.until(() => coffee.active);
    const from = clock.play;
    hand.until(() => !coffee.active);
    return clock.play - from;
  });
  expect(Math.min(...turns)).toBeGreaterThan(3);
});

test.each([
  '奶奶 喜欢 闻 我 煮 的 猫 屎 卡飞',
  '我 奶奶 喜欢 闻 煮 的 猫 屎 卡飞',
  '奶奶 煮 的 猫 屎 卡飞 我 喜欢 闻',
  '奶奶 煮 我 喜欢 闻 的 猫 屎 卡飞',
])('"%s" is also a correct answer', async (words) => {
  const hand = await begin();
  hold(hand, '卡飞', 3.1);
  for (const word of words.split(' ')) hand.tap(word);
  hand.wait(2.5);
  expect(Lite.myGame.map!.isWon).toBe(true);
});

test('if time runs out while the last tile is held, the player can finish the sentence', async () => {
  const hand = await begin();
  for (const word of ANSWER) hand.tap(word);
  Lite.myGame.map!.countdownNum = 1;
  hold(hand, '卡飞', 3.1);
  expect(Lite.myGame.map!.isWon).toBe(true);
});

test('a wrong sentence ignores touches and shows its first wrong word; after a correct sentence, time cannot run out', async () => {
  const hand = await begin();
  for (const word of ANSWER) hand.tap(word);
  hand.tap('卡飞');
  hand.tap('我');
  expect(sentence(hand)).toEqual([...ANSWER, '卡飞']);
  expect(hand.find('wrong').parent!.name).toBe('卡飞');
  // Granny says what to do as soon as the player can do it.
  expect(hand.findAll('speech')).toEqual([]);
  hand.wait(3);
  expect((hand.find('speech/words') as Label).text).toBe(CORRECTS);
  expect(hand.findAll('wrong')).toEqual([]);
  for (const word of ANSWER) hand.tap(word);
  const map = Lite.myGame.map!;
  map.countdownNum = 4;
  hold(hand, '卡飞', 3.1);
  hand.wait(2.5);
  expect([Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([true, 0]);
});
