// The rules of the levels that ask: what counts, what it costs, and how they end.

import { describe, expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Label, type Node, type Sprite, seedRandom, world } from '../../src/engine';
import { NumberRecognizerBoard, RECOGNIZER } from '../../src/gameform/script/quiz/NumberRecognizerBoard';
import { answerOf, drawQuestion, MINUS, PLUS, TIMES } from '../../src/gameform/script/quiz/questions';
import { view_main } from '../../src/gameform/script/quiz/view_main';
import plays17 from '../../src/levels/level17/plays';
import { getSignFromArray } from '../../src/levels/level17/rules';
import { type Colour, oddColour, offsetOf, panelOf } from '../../src/levels/level21/rules';
import { EQUAL, GESTURES, type Gesture, judgeWin, LOSE, WIN, yearsFor } from '../../src/levels/level26/rules';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { settle, until } from '../support/game';
import { play } from '../support/levels';

const CURTAINS = 2.5;
const text = (hand: Hand, name: string) => (hand.find(name) as Label).text;

async function watchVideo(hand: Hand, offer: string) {
  hand.tap(`${offer}/view/btnVideo`);
  await settle();
}

describe('arithmetic', () => {
  const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main)!;
  const digit = (hand: Hand, name: string) => {
    hand.find('numberBoard').emit(RECOGNIZER, { Name: name });
    hand.wait(0.03);
  };
  const answer = (hand: Hand, value = quiz(hand).calValue()!) => {
    for (const name of String(value)) digit(hand, name);
  };
  const solved = (hand: Hand) => hand.find('examinLayout').children.filter((row) => row.child('gou')!.active).length;
  /** Solves on until an answer has two digits; answers with them. */
  const findLong = (hand: Hand) => {
    while (quiz(hand).calValue()! < 10) answer(hand);
    hand.wait(0.3);
    return String(quiz(hand).calValue()!);
  };

  test('nothing is taken from less than itself, also after the sign has changed', () => {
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

  test('an answer is judged whole; a wrong one costs nothing, and the next digit begins anew', async () => {
    await play(13, new Hand(), (hand) => {
      hand.wait(CURTAINS);
      const long = findLong(hand);
      const before = solved(hand);
      // "31" for 13 leaves no 1 behind, nor does any other wrong end.
      const wrong = [String((Number(long[0]) % 9) + 1) + long[0], long[0] + String((Number(long[1]) + 1) % 10)];
      for (const written of wrong) for (const name of written) digit(hand, name);
      expect(solved(hand)).toBe(before);
      answer(hand);
      expect(solved(hand)).toBe(before + 1);
      // A slip at the beginning is gone after a moment, and what is right so far stays.
      const next = findLong(hand);
      const done = solved(hand);
      digit(hand, String((Number(next[0]) % 9) + 1));
      hand.wait(1.5);
      digit(hand, next[0]!);
      hand.wait(1.5);
      digit(hand, next.slice(1));
      expect(solved(hand)).toBe(done + 1);
      while (quiz(hand).calValue() !== undefined) answer(hand);
      expect(text(hand, 'failureNum')).toBe('0');
    });
  });

  test('from its own result a level leads on for a video, and home for nothing', async () => {
    const solveAll = (hand: Hand) => {
      hand.wait(CURTAINS);
      while (quiz(hand).calValue() !== undefined) answer(hand);
      hand.wait(1);
    };
    await play(13, new Hand(), async (hand) => {
      // Wins do not open the levels of this category.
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

  test('the time, presses of the clear button and a video add up on the result', async () => {
    await play(13, new Hand(), async (hand) => {
      hand.wait(CURTAINS);
      for (let i = 0; i < 3; i++) hand.tap('btnClear');
      hand.wait(60.5);
      await watchVideo(hand, 'addTime');
      hand.wait(9);
      while (quiz(hand).calValue() !== undefined) answer(hand);
      const told = ['rightNum', 'timedNum', 'failure', 'failureNum', 'zuizhong'].map((name) => text(hand, name));
      expect(told).toEqual(['30', '70', '3', '15', '55']);
      // 20 of 60 seconds were left.
      expect(Lite.data.getLevelStar(13)).toBe(2);
      expect(Lite.myGame.gameStarted).toBe(false);
    });
  });

  test('whoever has written the whole answer keeps the sign, also while it waits to be read', async () => {
    await play(17, new Hand(), (hand) => {
      hand.wait(CURTAINS);
      const board = hand.find('numberBoard');
      for (let sum = 0; sum < 20; sum++) {
        const sign = hand.find('examinLayout').children[sum]!.child('operator') as Sprite;
        const value = String(quiz(hand).calValue());
        for (const name of value.slice(0, -1)) digit(hand, name);
        hand.tap(board);
        board.getComponent(NumberRecognizerBoard)!.unscheduleAll();
        const { picture } = sign;
        hand.wait(2.2);
        expect(sign.picture).toBe(picture);
        digit(hand, value.at(-1)!);
        expect(solved(hand)).toBe(sum + 1);
        hand.wait(0.25);
      }
    });
  });

  test('a sign that changes takes the digits of the old sum with it, and comes to nobody who has answered', async () => {
    await play(17, new Hand(), (hand) => {
      hand.wait(CURTAINS);
      let changes = 0;
      for (let sum = 0; sum < 20; sum++) {
        const row = hand.find('examinLayout').children[sum]!;
        const sign = row.child('operator') as Sprite;
        const { picture } = sign;
        const right = String(quiz(hand).calValue());
        const isEven = sum % 2 === 0;
        // Every second sum is answered wrongly before anything can change: then nothing does.
        const written = isEven ? right.slice(0, -1) : right.slice(0, -1) + ((Number(right.at(-1)) + 1) % 10);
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

  test('however often the count begins anew, everything behind the curtains can be seen in the end', async () => {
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

  test('in the hard mode two digits meet two digits, and there is time for that', async () => {
    await play(17, new Hand(), async (hand) => {
      await plays17.hard(hand);
      const numbers = hand.findAll('first').map((label) => Number((label as Label).text));
      expect(Math.max(...numbers)).toBeGreaterThan(9);
      expect(Lite.myGame.starCountdownTime).toBeGreaterThan(300);
    });
    expect(Lite.data.getLevelStar(17)).toBe(3);
  });
});

describe('the odd colour', () => {
  test.each<[Colour, number, Colour]>([
    [[200, 200, 100], 22, [178, 200, 100]],
    [[0, 0, 0], 22, [22, 0, 0]],
    [[10, 127, 30], 13, [10, 140, 30]],
    [[10, 30, 128], 13, [10, 30, 115]],
  ])('differs from %j by %i', (colour, offset, odd) => expect(oddColour(colour, offset)).toEqual(odd));

  test('panels grow and colours come closer', () => {
    expect([0, 10, 11, 20, 21, 30, 31, 39].map(offsetOf)).toEqual([22, 22, 18, 18, 15, 15, 13, 13]);
    expect([10, 11, 21, 39].map((topic) => panelOf(topic).squares)).toEqual([9, 12, 15, 15]);
  });

  test('its room fills a tablet once the curtains are open', async () => {
    world.resize(4 / 3);
    onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
    await play(21, new Hand(), (hand) => {
      hand.wait(5);
      expect(Lite.myGame.view_scale).toBeCloseTo(1000 / 1334);
    });
  });

  test('fingers that tap twice lose no life on the next panel', async () => {
    await play(21, new Hand(), (hand) => {
      hand.wait(5.6);
      const squares = () => hand.find('panelContent').children;
      const colour = (square: Node) => (square.child('sprNode') as Sprite).color;
      for (let topic = 0; topic < 12; topic++) {
        const odd = squares().find((one) => squares().filter((other) => colour(other) === colour(one)).length === 1)!;
        const place = hand.find('panelContent').toWorld(odd.position);
        hand.tap(place);
        hand.wait(0.1 + 0.01 * topic);
        hand.tap(place);
        hand.wait(0.9);
      }
      expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
    });
  });

  test('while new lives are on offer no topic runs out, and the count never falls below none', async () => {
    await play(21, new Hand(), async (hand) => {
      hand.wait(4 + 3 * 4.6);
      hand.find('addLife');
      hand.wait(20);
      await watchVideo(hand, 'addLife');
      hand.wait(1.7);
      expect(text(hand, 'curLevel')).toBe('0');
      expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
      hand.tap(hand.find('panelContent').children[0]!);
    });
  });
});

describe('rock, paper, scissors', () => {
  test('paper wraps rock, rock blunts scissors, scissors cut paper', () => {
    const outcomes = GESTURES.map((mine) => GESTURES.map((cats) => judgeWin(mine, cats)));
    expect(outcomes).toEqual([
      [EQUAL, WIN, LOSE],
      [LOSE, EQUAL, WIN],
      [WIN, LOSE, EQUAL],
    ]);
  });

  test('failures make older', () => {
    const ages = (failures: number) => Array.from({ length: 400 }, () => 20 + yearsFor(failures));
    const range = (failures: number) => [Math.min(...ages(failures)), Math.max(...ages(failures))];
    expect([0, 1, 3, 4, 5, 6, 10, 11].map(range)).toEqual([
      [20, 25],
      [25, 35],
      [25, 35],
      [35, 44],
      [35, 44],
      [45, 60],
      [45, 60],
      [60, 98],
    ]);
  });

  test('a turn costs one life at the most; the last one lost in the last turn still wins, without a star', async () => {
    const shown = (hand: Hand, name: string) => hand.find(name).children.find(({ active }) => active)!.name;
    const lives = (hand: Hand) => hand.find('lifeLayout').children.filter((life) => life.child('live')!.active).length;
    await play(26, new Hand(), (hand) => {
      hand.wait(2.2);
      for (let turn = 1; turn <= 20; turn++) {
        hand.wait(0.7);
        const demand = Number(shown(hand, 'examinNode'));
        if (turn <= 10) expect(demand).not.toBe(EQUAL);
        const isRight = turn < 18;
        const pick = GESTURES.find(
          (mine) => (judgeWin(mine, shown(hand, 'catHandNode') as Gesture) === demand) === isRight,
        )!;
        hand.tap(`showItemNode/${pick}`);
        // Too late for a better one.
        for (const other of GESTURES) hand.tap(`showItemNode/${other}`);
        expect(lives(hand)).toBe(isRight ? 3 : 20 - turn);
        hand.wait(1.6);
      }
      expect(hand.find('gameEndLayer').active).toBe(true);
      expect(Lite.data.getLevelStar(26)).toBe(0);
    });
  });
});
