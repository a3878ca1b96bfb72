// Paper B, a maths test: when the signs of the sums change, and when they do not.

import { expect, test } from 'vitest';
import { type Label, type Sprite, seedRandom } from '../../src/engine';
import { NumberRecognizerBoard } from '../../src/gameform/script/quiz/NumberRecognizerBoard';
import { answerOf, drawQuestion, MINUS, PLUS, TIMES } from '../../src/gameform/script/quiz/questions';
import plays17 from '../../src/levels/level17/plays';
import { getSignFromArray } from '../../src/levels/level17/rules';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { play } from '../support/levels';
import { CURTAINS, digit, quiz, solved, text, watchVideo } from '../support/quiz';

test('results are never negative, even after the sign has changed', () => {
  seedRandom(3);
  for (let i = 0; i < 300; i++) {
    const question = drawQuestion(10);
    const operator = getSignFromArray(question);
    expect(answerOf(question)).toBeGreaterThanOrEqual(0);
    expect(answerOf({ ...question, operator })).toBeGreaterThanOrEqual(0);
    expect(operator).not.toBe(question.operator);
  }
  expect(getSignFromArray({ a: 2, operator: PLUS, b: 7 })).toBe(TIMES);
  expect([MINUS, PLUS]).toContain(getSignFromArray({ a: 3, operator: TIMES, b: 3 }));
});

test('the sign no longer changes once the whole answer is written, even if the last digit is not read yet', async () => {
  await play(17, new Hand(), (hand) => {
    hand.wait(CURTAINS);
    const board = hand.find('numberBoard');
    const reader = board.getComponent(NumberRecognizerBoard)!;
    // A board that knows the answer would read its last digit at once.
    reader.awaited = () => undefined;
    for (let sum = 0; sum < 20; sum++) {
      const sign = hand.find('examinLayout').children[sum]!.child('operator') as Sprite;
      const value = String(quiz(hand).calValue());
      for (const name of value.slice(0, -1)) digit(hand, name);
      hand.drag(board, hand.at(288, 100));
      reader.unscheduleAll();
      const { picture } = sign;
      hand.wait(2.2);
      expect(sign.picture).toBe(picture);
      digit(hand, value.at(-1)!);
      expect(solved(hand)).toBe(sum + 1);
      hand.wait(0.25);
    }
  });
});

test('when the sign of a sum changes, the digits written so far disappear; after a complete answer, the sign no longer changes', async () => {
  await play(17, new Hand(), (hand) => {
    hand.wait(CURTAINS);
    let changes = 0;
    for (let sum = 0; sum < 20; sum++) {
      const row = hand.find('examinLayout').children[sum]!;
      const sign = row.child('operator') as Sprite;
      const { picture } = sign;
      const right = String(quiz(hand).calValue());
      const isEven = sum % 2 === 0;
      // Write an incomplete answer to every other sum, and a complete but wrong answer to the rest.
      const written = isEven ? right.slice(0, -1) : right.replace(/\d/g, (name) => String((Number(name) + 1) % 10));
      for (const name of written) digit(hand, name);
      hand.wait(2.1);
      if (!isEven) expect(sign.picture).toBe(picture);
      else if (sign.picture !== picture) {
        changes++;
        expect((row.child('answer') as Label).text).toBe('');
      }
      const known = (row.child('answer') as Label).text.length;
      for (const name of String(quiz(hand).calValue()).slice(known)) digit(hand, name);
      expect(solved(hand)).toBe(sum + 1);
      hand.wait(0.25);
    }
    expect(changes).toBeGreaterThan(2);
  });
});

test('everything behind the curtains becomes visible, even if the countdown is started several times', async () => {
  await play(17, new Hand(), (hand) => {
    for (let i = 0; i < 2; i++) {
      quiz(hand).chooseLevel();
      hand.wait(0.1);
      hand.tap('easyBtn');
      hand.wait(0.1);
    }
    hand.wait(4);
    expect(hand.find('view_main').children.filter(({ active, opacity }) => active && !opacity)).toEqual([]);
  });
});

test('the hard version has two-digit numbers and more time', async () => {
  await play(17, new Hand(), async (hand) => {
    await plays17.hard(hand);
    const numbers = hand.findAll('first').map((label) => Number((label as Label).text));
    expect(Math.max(...numbers)).toBeGreaterThan(9);
    expect(Lite.myGame.starCountdownTime).toBeGreaterThan(300);
  });
  expect(Lite.data.getLevelStar(17)).toBe(3);
});

test('a video adds a minute, and each press of the clear button costs 5 of 100 points', async () => {
  await play(17, new Hand(), async (hand) => {
    hand.wait(CURTAINS);
    for (let i = 0; i < 3; i++) hand.tap('btnClear');
    hand.wait(60.5);
    await watchVideo(hand, 'addTime');
    await plays17.win(hand);
    expect([text(hand, 'rightNum'), text(hand, 'zuizhong')]).toEqual(['30', '85']);
  });
});
