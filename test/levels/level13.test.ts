// The holiday homework: how answers are judged, and what the result window shows.

import { expect, test } from 'vitest';
import { type Label, world } from '../../src/engine';
import { RECOGNIZER, type Recognized } from '../../src/gameform/script/quiz/NumberRecognizerBoard';
import { Hand } from '../../src/play/hand';
import { write } from '../../src/play/write';
import { Lite } from '../../src/script/framework/Lite';
import { until } from '../support/game';
import { play } from '../support/levels';
import { answer, CURTAINS, digit, findLong, quiz, solved, text, watchVideo } from '../support/quiz';

test('only wrong digits disappear; they cost nothing', async () => {
  await play(13, new Hand(), (hand) => {
    hand.wait(CURTAINS);
    const long = findLong(hand);
    const before = solved(hand);
    const shown = hand.find('examinLayout').children[before]!.child('answer') as Label;
    for (const [i, right] of [...long].entries()) {
      const wrong = String((Number(right) % 9) + 1);
      digit(hand, wrong);
      expect(shown.text).toBe(long.slice(0, i) + wrong);
      hand.wait(0.7);
      expect(shown.text).toBe(long.slice(0, i));
      // The right digit may also follow while the wrong one is still visible.
      digit(hand, wrong);
      digit(hand, right);
      hand.wait(0.7);
      expect(shown.text).toBe(long.slice(0, i + 1));
    }
    expect(solved(hand)).toBe(before + 1);
    // The clear button removes all digits immediately. Each press costs five seconds. Wrong answers cost nothing.
    const last = findLong(hand);
    digit(hand, String((Number(last[0]) % 9) + 1));
    hand.tap('btnClear');
    const count = solved(hand);
    answer(hand);
    expect(solved(hand)).toBe(count + 1);
    while (quiz(hand).calValue() !== undefined) answer(hand);
    expect(text(hand, 'failureNum')).toBe('5');
  });
});

test('the result window leads to the next level and to the home screen', async () => {
  const solveAll = (hand: Hand) => {
    hand.wait(CURTAINS);
    while (quiz(hand).calValue() !== undefined) answer(hand);
    hand.wait(1);
  };
  await play(13, new Hand(), async (hand) => {
    // With this value, a win does not unlock VIP levels. The button for the next level then shows a video first.
    Lite.myGame.isOpenType2 = true;
    solveAll(hand);
    const next = Lite.data.getNextLevel(13)!;
    expect(Lite.data.getLevelIsLock(next)).toBe(false);
    hand.tap('gameEndLayer/view/buttons/btnNext');
    await until(() => Lite.myGame.gameLevel === next && Lite.myGame.map, 'the next level');
  });
  await play(13, new Hand(), async (hand) => {
    solveAll(hand);
    Lite.data.setPower(0);
    hand.tap('gameEndLayer/view/buttons/btnHome');
    await until(() => Lite.ui.hasUIForm('homeForm') && !Lite.myGame.map, 'the home screen');
  });
});

test('the result window shows the time, the penalty for the clear button, and the final result', async () => {
  await play(13, new Hand(), async (hand) => {
    hand.wait(CURTAINS);
    for (let i = 0; i < 3; i++) hand.tap('btnClear');
    hand.wait(60.5);
    await watchVideo(hand, 'addTime');
    hand.wait(9);
    while (quiz(hand).calValue() !== undefined) answer(hand);
    const told = ['rightNum', 'timedNum', 'failure', 'failureNum', 'zuizhong'].map((name) => text(hand, name));
    expect(told).toEqual(['30', '70', '3', '15', '55']);
    // 20 seconds are left. That is a third of the original 60 seconds.
    expect(Lite.data.getLevelStar(13)).toBe(2);
    expect(Lite.myGame.gameStarted).toBe(false);
  });
});

/** Answers all sums but the last, and waits until this many seconds are left. */
function waitForEnd(hand: Hand, seconds: number) {
  hand.wait(CURTAINS);
  while (solved(hand) < 29) answer(hand);
  hand.until(() => text(hand, 'min') === '00' && Number(text(hand, 'sec')) <= seconds, 70);
}

const isOffered = (hand: Hand) => hand.findAll('addTime').length > 0;

test('the first digit of an answer may be a "1" whose flag is written last', async () => {
  await play(13, new Hand(), async (hand) => {
    hand.wait(CURTAINS);
    while (!/^1\d$/.test(String(quiz(hand).calValue()))) answer(hand);
    const [count, second] = [solved(hand), String(quiz(hand).calValue())[1]!];
    const board = hand.find('numberBoard');
    for (const x of [0, -40]) {
      const finger = hand.press(board.toWorld({ x: 0, y: 80 }));
      finger.glide(board.toWorld({ x, y: x ? 40 : -80 }));
      finger.lift();
    }
    hand.wait(0.5);
    await write(hand, second);
    hand.wait(0.5);
    expect(solved(hand)).toBe(count + 1);
  });
});

test('an answer that is written when the time runs out still counts', async () => {
  await play(13, new Hand(), async (hand) => {
    waitForEnd(hand, 1);
    hand.wait(0.3);
    await write(hand, quiz(hand).calValue()!, () => hand.until(() => text(hand, 'sec') === '00', 1));
    hand.wait(6);
    expect([isOffered(hand), Lite.data.getLevelStar(13)]).toEqual([false, 1]);
  });
});

test('the time also runs while the hint is open, but more time is only offered afterwards', async () => {
  await play(13, new Hand(), async (hand) => {
    waitForEnd(hand, 5);
    Lite.entity.showEntity('tipsNode', hand.find('gameForm'), null);
    hand.wait(15);
    expect([text(hand, 'sec'), isOffered(hand)]).toEqual(['00', false]);
    Lite.entity.hideAllEntity('tipsNode');
    hand.wait(1);
    expect(isOffered(hand)).toBe(true);
  });
});

test.each(['pen', 'underLine', 'numberBoard'])('a tap on "%s" lets the pen show where to write', async (name) => {
  await play(13, new Hand(), (hand) => {
    hand.wait(CURTAINS);
    const [pen, board] = [hand.find('pen'), hand.find('numberBoard')];
    expect(board.contains(pen.toWorld())).toBe(false);
    hand.tap(name);
    hand.wait(0.6);
    expect(board.contains(pen.toWorld())).toBe(true);
    hand.wait(1);
    expect(board.contains(pen.toWorld())).toBe(false);
  });
});

test('a stroke that begins just above the board counts', async () => {
  await play(13, new Hand(), (hand) => {
    hand.wait(CURTAINS);
    const board = hand.find('numberBoard');
    const heard: string[] = [];
    board.on(RECOGNIZER, ({ Name }: Recognized) => void heard.push(Name));
    const at = (y: number) => board.toWorld({ x: 0, y });
    world.fingers.start(1, at(board.height / 2 + 22));
    for (let y = board.height / 2; y > 0; y -= 40) {
      world.fingers.move(1, at(y));
      hand.wait(0.04);
    }
    world.fingers.end(1);
    hand.wait(0.6);
    expect(heard).toEqual(['1']);
  });
});
