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

const spot = (hand: Hand, gap: number) => hand.at(SENTENCES[0]!.gaps[gap - 1]!.x, SENTENCES[0]!.gaps[gap - 1]!.y);

test.each([
  { what: 'over its gap', gaps: ANSWERS[0]!.slice(1), from: null, over: ANSWERS[0]![0]! },
  { what: 'that was lifted out of its gap', gaps: ANSWERS[0]!, from: ANSWERS[0]![0]!, over: 1 },
])('a mark $what counts, although the player still holds it', async ({ gaps, from, over }) => {
  const hand = await begin();
  for (const gap of gaps) put(hand, 0, gap);
  const finger = hand.press(from ? spot(hand, from) : '停顿1');
  finger.glide(spot(hand, over));
  hand.tap('btnPapers');
  finger.lift();
  expect((Lite.myGame.map as levelMap57).curType).toBe(2);
});

test('a thumb on the button does not hand in an empty paper, and the first mark stays in the hand', async () => {
  const hand = await begin();
  const [gap] = ANSWERS[0]!;
  const finger = hand.press('停顿1');
  finger.glide(spot(hand, gap!));
  hand.tap('btnPapers');
  expect(filled()).toBe(0);
  finger.lift();
  expect([filled(), Lite.myGame.map!.isPlaying]).toEqual([1, true]);
});

test('taps that were meant for one sentence do not hand in the next one', async () => {
  const hand = await begin();
  for (const gap of ANSWERS[0]!) put(hand, 0, gap);
  const button = hand.find('btnPapers').toWorld();
  for (let i = 0; i < 8; i++) {
    hand.tap(button);
    hand.wait(0.3);
  }
  const { curType, isPlaying } = Lite.myGame.map as levelMap57;
  expect([curType, isPlaying]).toEqual([2, true]);
});

test('help only shows the button that hands in the paper if the marks are right; otherwise, it shows a wrong mark', async () => {
  const hand = await begin();
  const map = Lite.myGame.map as levelMap57;
  for (const gap of [1, ...ANSWERS[0]!.slice(1)]) put(hand, 0, gap);
  const [due, ...others] = map.dueThings;
  expect([due!.state.tss!.isPutOver, others]).toEqual([true, []]);
  hand.drag(due!, spot(hand, ANSWERS[0]![0]!));
  expect(map.dueThings).toEqual([map.btnPapers]);
});

test.each([
  { what: 'a missing mark', gaps: [10], wrong: [], right: ['slash1-2'] },
  { what: 'one mark too many', gaps: [10, 2, 4, 6, 8, 1], wrong: ['slash1-1'], right: [] },
  { what: 'a mark beside its gap', gaps: [10, 2, 4, 7, 8], wrong: ['slash1-7'], right: ['slash1-6'] },
])('the level is lost and shows the reason: $what', async ({ gaps, wrong, right }) => {
  const hand = await begin();
  for (const gap of gaps) put(hand, 0, gap);
  hand.tap('btnPapers');
  const ringed = (mark: string) => hand.findAll(mark).map(({ parent }) => parent!.name);
  // First, the paw leaves its scratches on the paper.
  hand.wait(0.8);
  expect([ringed('wrong'), ringed('right')]).toEqual([[], []]);
  hand.wait(0.4);
  expect([Lite.myGame.isGameOver, Lite.myGame.map!.isWon]).toEqual([true, false]);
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
