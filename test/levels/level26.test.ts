// Rock, paper, scissors: results, lives, and the player's age on the result screen.

import { expect, test } from 'vitest';
import { EQUAL, GESTURES, type Gesture, judgeWin, LOSE, WIN, yearsFor } from '../../src/levels/level26/rules';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { play } from '../support/levels';
import { watchVideo } from '../support/quiz';

test('paper wraps rock, rock blunts scissors, scissors cut paper', () => {
  const outcomes = GESTURES.map((mine) => GESTURES.map((cats) => judgeWin(mine, cats)));
  expect(outcomes).toEqual([
    [EQUAL, WIN, LOSE],
    [LOSE, EQUAL, WIN],
    [WIN, LOSE, EQUAL],
  ]);
});

test('the more failures, the higher the age on the result screen', () => {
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

const shown = (hand: Hand, name: string) => hand.find(name).children.find(({ active }) => active)!.name;
const lives = (hand: Hand) => hand.find('lifeLayout').children.filter((life) => life.child('live')!.active).length;

test('a player who does not answer loses all lives, and a video brings them back', async () => {
  await play(26, new Hand(), async (hand) => {
    hand.wait(2.2);
    const left: number[] = [];
    for (let seconds = 0; seconds < 30 && !hand.findAll('addLife').length; seconds++) {
      hand.wait(1);
      if (left.at(-1) !== lives(hand)) left.push(lives(hand));
    }
    expect(left).toEqual([3, 2, 1, 0]);
    hand.wait(1);
    await watchVideo(hand, 'addLife');
    hand.wait(1);
    expect(lives(hand)).toBe(3);
  });
});

test('a turn costs at most one life; losing the last life in the last turn still wins, without a star', async () => {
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
      // Too late: the turn is over.
      for (const other of GESTURES) hand.tap(`showItemNode/${other}`);
      expect(lives(hand)).toBe(isRight ? 3 : 20 - turn);
      hand.wait(1.6);
    }
    expect(hand.find('gameEndLayer').active).toBe(true);
    expect(Lite.data.getLevelStar(26)).toBe(0);
  });
});

test('taps do not count before the player can see what the cat demands', async () => {
  await play(26, new Hand(), (hand) => {
    hand.wait(2.2);
    for (let turn = 1; turn <= 3; turn++) {
      hand.wait(0.7);
      const demand = Number(shown(hand, 'examinNode'));
      const isRight = (mine: Gesture) => judgeWin(mine, shown(hand, 'catHandNode') as Gesture) === demand;
      hand.tap(`showItemNode/${GESTURES.find(isRight)}`);
      // The next turn begins after two seconds. Its demand appears a moment later.
      for (let i = 0; i < 18; i++) {
        hand.tap(`showItemNode/${GESTURES[i % 3]}`);
        hand.wait(0.03);
      }
      expect(lives(hand)).toBe(3);
    }
  });
});
