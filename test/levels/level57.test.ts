// Pauses in sentences: marks, gaps, and handing in the paper.

import { expect, test } from 'vitest';
import type { levelMap57 } from '../../src/levels/level57/rules';
import { ANSWERS, SENTENCES } from '../../src/levels/level57/texts';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { calls, enterWithHand } from '../support/levels';

const begin = async () => (await enterWithHand(57)).hand;

test('an idle player is shown where to begin', async () => {
  expect(await calls(57, '停顿1')).toBe(true);
});

const put = (hand: Hand, sentence: number, gap: number) => {
  const { x, y } = SENTENCES[sentence]!.gaps[gap - 1]!;
  const marks = hand.find('showItemNode').children.filter(({ active, state }) => active && !state.tss!.isPutOver);
  hand.drag(marks.at(-1)!, hand.at(x, y));
};
const filled = () => (Lite.myGame.map as levelMap57).gaps.flat().filter(({ state }) => state.lock).length;

test('a gap takes only one mark, and the restart button empties all gaps', async () => {
  const hand = await begin();
  put(hand, 0, 2);
  put(hand, 0, 2);
  put(hand, 0, 7);
  expect([filled(), hand.findAll('tips').length]).toEqual([2, 0]);
  hand.tap('btnRest');
  expect([filled(), hand.findAll('tips').length]).toEqual([0, 0]);
});

test('a mark can be taken out of its gap', async () => {
  const hand = await begin();
  put(hand, 0, 3);
  put(hand, 0, 2);
  const { x, y } = SENTENCES[0]!.gaps[2]!;
  hand.drag(hand.at(x, y), 'btnRest');
  expect(filled()).toBe(1);
  for (const gap of ANSWERS[0]!.slice(1)) put(hand, 0, gap);
  hand.tap('btnPapers');
  expect((Lite.myGame.map as levelMap57).curType).toBe(2);
});

test.each([
  { what: 'no marks', gaps: [], wrong: [], right: ['slash1-2'] },
  { what: 'one mark too many', gaps: [10, 2, 4, 6, 8, 1], wrong: ['slash1-1'], right: [] },
  { what: 'a mark beside its gap', gaps: [10, 2, 4, 7, 8], wrong: ['slash1-7'], right: ['slash1-6'] },
])('the level is lost and shows the reason: $what', async ({ gaps, wrong, right }) => {
  const hand = await begin();
  for (const gap of gaps) put(hand, 0, gap);
  hand.tap('btnPapers');
  expect(Lite.myGame.isGameOver).toBe(false);
  hand.wait(1.2);
  expect([Lite.myGame.isGameOver, Lite.myGame.map!.isWon]).toEqual([true, false]);
  const ringed = (mark: string) => hand.findAll(mark).map(({ parent }) => parent!.name);
  expect([ringed('wrong'), ringed('right')]).toEqual([wrong, right]);
});

test('each sentence makes sense with its pauses', () => {
  const read = SENTENCES.map(({ letters, gaps }, i) => {
    const pauses = ANSWERS[i]!.map((gap) => ({ ...gaps[gap - 1]!, text: '，' }));
    return [...letters, ...pauses].sort((a, b) => b.y - a.y || a.x - b.x).map(({ text }) => text);
  });
  expect(read.map((signs) => signs.join(''))).toEqual([
    '明明，明明，明白，白白，喜欢，小鱼干',
    '你要是行，干一行，行一行，一行行了，行行都行',
    '如果，用刷子，刷，刷子，刷子，会干净吗',
  ]);
});

test('time cannot run out after the last sentence is correct', async () => {
  const hand = await begin();
  for (const [sentence, gaps] of ANSWERS.entries()) {
    for (const gap of [...gaps].reverse()) put(hand, sentence, gap);
    if (sentence === 2) Lite.myGame.map!.countdownNum = 1;
    hand.tap('btnPapers');
    hand.wait(1.2);
  }
  expect([Lite.myGame.map!.isWon, hand.findAll('addTimeWindow').length]).toEqual([true, 0]);
});
