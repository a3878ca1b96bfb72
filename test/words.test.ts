// The levels whose heroes are letters.

import { describe, expect, test } from 'vitest';
import { isMoving, type Label } from '../src/engine';
import type { levelMap } from '../src/gameform/script/level/levelMap';
import { levelWordTileItem } from '../src/gameform/script/word/levelWordTileItem';
import { bus } from '../src/host';
import type { levelMap57 } from '../src/levels/level57/rules';
import { ANSWERS, SENTENCES } from '../src/levels/level57/texts';
import { Kuang, type levelMap81 } from '../src/levels/level81/rules';
import { LINES } from '../src/levels/level81/texts';
import { GameEventName } from '../src/levels/level97/level97';
import { Finger } from '../src/play/grip';
import type { Hand } from '../src/play/hand';
import { Lite } from '../src/script/framework/Lite';
import { FrameworkEvent } from '../src/script/framework/utils/FrameworkEvent';
import { enterWithHand } from './support/levels';

/**
 * Only the hand is returned. Tests that need the level itself read it from Lite.myGame.map.
 */
const begin = async (level: number) => (await enterWithHand(level)).hand;

test.each([
  [36, '马'],
  [56, '我'],
  [57, '停顿1'],
  [64, 'editBox'],
  [69, 'A'],
  [97, 'sponge'],
])('level %i shows whoever does nothing where to begin: "%s"', async (level, name) => {
  const hand = await begin(level);
  const isCalling = () => isMoving(hand.find(name));
  // The hand does nothing for at most 40 steps of 0.1, which makes four seconds, and stops as soon
  // as the hint moves.
  for (let i = 0; i < 40 && !isCalling(); i++) hand.wait(0.1);
  expect(isCalling()).toBe(true);
});

/**
 * The result keeps the order in which the names were asked for, not their order in the scene, so
 * expected lists must follow the call.
 */
const seen = (hand: Hand, ...names: string[]) => names.filter((name) => hand.findAll(name).length);

describe('characters from their parts', () => {
  test('parts that are waiting for a third one take only what belongs to them', async () => {
    const hand = await begin(36);
    // These two do not make a character yet. Both stay visible and wait for 力.
    hand.drag('木', '厂');
    for (const stranger of ['十', '古', '木1']) hand.drag(stranger, '厂');
    expect(seen(hand, '枥', '十', '古', '木1', '木', '厂')).toEqual(['十', '古', '木1', '木', '厂']);
    hand.drag('力', '厂');
    expect(seen(hand, '枥', '木1', '木', '厂')).toEqual(['枥', '木1']);
    // The second 木 was turned away before and must still be usable, here for another character.
    hand.drag('木1', '黄');
    expect(seen(hand, '横')).toEqual(['横']);
  });

  test('where parts were used up others can be put together', async () => {
    const hand = await begin(36);
    // The place is noted now because 士 is used up by the next step and could not be found
    // afterwards.
    const place = hand.find('士').toWorld();
    hand.drag('心', '士');
    // The finished character is moved away, so that the two parts dropped on the old place meet
    // only each other.
    hand.drag('志', hand.at(0, 0));
    hand.drag('黄', place);
    hand.drag('木', place);
    expect(seen(hand, '志', '横')).toEqual(['志', '横']);
  });

  test('a mountain must have fallen over, and of two mouths one must have grown', async () => {
    const hand = await begin(36);
    // The part is laid on the upright mountain without effect, but it stays there. Once the
    // mountain has fallen, 扫 forms without another drag.
    hand.drag('扌', '山');
    expect(seen(hand, '扫')).toEqual([]);
    hand.tap('山');
    hand.wait(0.5);
    expect(seen(hand, '扫')).toEqual(['扫']);
    hand.tap('口');
    hand.tap('口');
    // After two taps this mouth is the large one, which does not go with 白. A small one does, as
    // the last drag shows.
    hand.drag('口', '白');
    expect(seen(hand, '自')).toEqual([]);
    hand.drag('口1', '口');
    expect(seen(hand, '回')).toEqual(['回']);
    hand.drag('口2', '白');
    expect(seen(hand, '自')).toEqual(['自']);
  });

  test('a mouth joins the large one however often it was let go before', async () => {
    const hand = await begin(36);
    hand.tap('口');
    hand.tap('口');
    // The mouth is first let go at an empty place, and this must not spoil the later drag.
    hand.drag('口1', hand.at(560, 40));
    hand.drag('口1', '口');
    expect(seen(hand, '回')).toEqual(['回']);
  });

  test('of two small mouths the second stays where it is laid, and a tap lets it grow around the first', async () => {
    const hand = await begin(36);
    hand.drag('口1', '口');
    const [one, other] = [hand.find('口'), hand.find('口1')].map((mouth) => mouth.toWorld());
    // A distance below 5 means that the second mouth was neither sent back nor pushed aside.
    expect(Math.abs(one!.x - other!.x)).toBeLessThan(5);
    hand.tap('口1');
    expect(seen(hand, '回')).toEqual(['回']);
  });
});

/** A finger that stays where it is for a while. */
const hold = (hand: Hand, name: string, seconds: number) => {
  // The finger goes down as soon as it is created, so the wait that follows is time spent
  // pressing. Without lift the press would never end.
  const finger = new Finger(hand.find(name).toWorld());
  hand.wait(seconds);
  finger.lift();
};

describe('a sentence of tiles', () => {
  // The ninth word is missing here on purpose: it is the coffee, which comes from holding 卡飞 for
  // about three seconds.
  const ANSWER = ['我', '喜欢', '闻', '奶奶', '煮', '的', '猫', '屎'];

  const sentence = (hand: Hand) =>
    hand.find('wordLayout').children.map((tile) => tile.getComponent(levelWordTileItem)!.myname);

  test('a tap puts a word at the end or takes it out; the others move up', async () => {
    const hand = await begin(56);
    // The second tap on 猫 takes it out again, so 我 and 闻 close up before 屎 is added by dragging.
    for (const word of ['我', '猫', '闻', '猫']) hand.tap(word);
    hand.drag('屎', hand.at(0, 100));
    expect(sentence(hand)).toEqual(['我', '闻', '屎']);
  });

  test('the cat becomes coffee in a warm hand, and a wrong sentence makes it a cat again', async () => {
    const hand = await begin(56);
    // At 2.8 seconds the word is still the cat, at 3.2 it has changed. In both cases letting go
    // puts it into the sentence.
    hold(hand, '卡飞', 2.8);
    expect(sentence(hand)).toEqual(['卡飞']);
    hand.tap('wordLayout/卡飞');
    hold(hand, '卡飞', 3.2);
    expect(sentence(hand)).toEqual(['咖啡']);
    // With the coffee in front all nine words are used, but in a wrong order. After the judgement
    // the sentence is empty and the word is a cat again.
    for (const word of ANSWER) hand.tap(word);
    hand.wait(3);
    expect(sentence(hand)).toEqual([]);
    hand.tap('卡飞');
    expect(sentence(hand)).toEqual(['卡飞']);
  });

  test('when only the cat is left a hand shows how it is held', async () => {
    const hand = await begin(56);
    const hands = () => hand.findAll('pointer').length;
    for (const word of ANSWER) hand.tap(word);
    expect(hands()).toBe(1);
    // Taking out the last word means that more than the cat is left, so the hint must go. Putting
    // it back and tapping the cat without holding it gives a wrong sentence.
    hand.tap('屎');
    expect(hands()).toBe(0);
    hand.tap('屎');
    hand.tap('卡飞');
    hand.wait(3);
    expect([hands(), sentence(hand)]).toEqual([0, []]);
  });

  test.each(['奶奶 喜欢 闻 我 煮 的 猫 屎', '我 奶奶 喜欢 闻 煮 的 猫 屎', '奶奶 煮 的 猫 屎 卡飞 我 喜欢 闻'])(
    '"%s" makes sense, too',
    async (words) => {
      const hand = await begin(56);
      // A hold of 0.1 seconds works like a tap, so one loop can place all the words. The last
      // example has the coffee in the middle, and the others get it at the end from the next line.
      for (const word of words.split(' ')) hold(hand, word, word === '卡飞' ? 3.1 : 0.1);
      if (!words.includes('卡飞')) hold(hand, '卡飞', 3.1);
      hand.wait(2.5);
      expect((Lite.myGame.map as levelMap).isWon).toBe(true);
    },
  );

  test('while a sentence is judged its words rest, and a right one cannot be lost', async () => {
    const hand = await begin(56);
    for (const word of ANSWER) hand.tap(word);
    hand.tap('卡飞');
    // Normally a tap takes a word out. Here all nine are in place and being judged, so it must
    // change nothing.
    hand.tap('我');
    expect(sentence(hand)).toEqual([...ANSWER, '卡飞']);
    hand.wait(3);
    for (const word of ANSWER) hand.tap(word);
    const map = Lite.myGame.map as levelMap;
    // Four seconds are left, but holding takes 3.1 and the judgement up to 2.5 more. The time
    // would run out in between if a right sentence did not stop it.
    map.countdownNum = 4;
    hold(hand, '卡飞', 3.1);
    hand.wait(2.5);
    expect([Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([true, 0]);
  });
});

describe('pauses in a sentence', () => {
  // Sentences are counted from 0 and gaps from 1, so put(hand, 0, 2) fills gaps[1] of the first
  // sentence. The mark used is the last active one that has not been laid down yet.
  const put = (hand: Hand, sentence: number, gap: number) => {
    const { x, y } = SENTENCES[sentence]!.gaps[gap - 1]!;
    const marks = hand.find('showItemNode').children.filter(({ active, state }) => active && !state.tss!.isPutOver);
    hand.drag(marks.at(-1)!, hand.at(x, y));
  };
  const filled = () => (Lite.myGame.map as levelMap57).gaps.flat().filter(({ state }) => state.lock).length;

  test('a gap takes one mark; beginning again empties all of them', async () => {
    const hand = await begin(57);
    put(hand, 0, 2);
    put(hand, 0, 2);
    put(hand, 0, 7);
    // Three marks were laid but two of them on the same gap, so only two gaps are filled.
    expect([filled(), hand.findAll('tips').length]).toEqual([2, 0]);
    hand.tap('btnRest');
    expect([filled(), hand.findAll('tips').length]).toEqual([0, 0]);
  });

  test('a mark is taken out of its gap again', async () => {
    const hand = await begin(57);
    put(hand, 0, 3);
    put(hand, 0, 2);
    const { x, y } = SENTENCES[0]!.gaps[2]!;
    hand.drag(hand.at(x, y), 'btnRest');
    expect(filled()).toBe(1);
    // One mark is still in its gap after the other was dragged out, so the first gap of the answer
    // is left out here.
    for (const gap of ANSWERS[0]!.slice(1)) put(hand, 0, gap);
    hand.tap('btnPapers');
    expect((Lite.myGame.map as levelMap57).curType).toBe(2);
  });

  test.each([
    ['nothing', []],
    ['one too many', [10, 2, 4, 6, 8, 1]],
  ])('%s is wrong, and the level is lost', async (_what, gaps) => {
    const hand = await begin(57);
    for (const gap of gaps) put(hand, 0, gap);
    hand.tap('btnPapers');
    // The loss is not immediate. The check before the wait makes sure that the verdict is held
    // back for a moment.
    expect(Lite.myGame.isGameOver).toBe(false);
    hand.wait(1.2);
    expect([Lite.myGame.isGameOver, (Lite.myGame.map as levelMap).isWon]).toEqual([true, false]);
  });

  test('time cannot run out any more once the last sentence is right', async () => {
    const hand = await begin(57);
    for (const [sentence, gaps] of ANSWERS.entries()) {
      // The marks go in from last to first, since only the set of filled gaps should count. The
      // copy is needed because reverse changes a list in place, and ANSWERS is shared with the
      // game.
      for (const gap of [...gaps].reverse()) put(hand, sentence, gap);
      // One second is left, and the wait after btnPapers takes 1.2, so the clock would end the
      // level first if it still ran.
      if (sentence === 2) (Lite.myGame.map as levelMap).countdownNum = 1;
      hand.tap('btnPapers');
      hand.wait(1.2);
    }
    expect([(Lite.myGame.map as levelMap).isWon, hand.findAll('addTimeWindow').length]).toEqual([true, 0]);
  });
});

describe('an answer that has to be held', () => {
  const errors = () => (Lite.myGame.map as levelMap).errorStep;

  test.each([
    ['let go too early', 'D', 1.8],
    ['no use', 'A', 4],
  ])('%s', async (_what, card, seconds) => {
    const hand = await begin(69);
    hold(hand, card, seconds);
    hand.tap('B');
    hand.wait(1.5);
    // The hold and the tap on B together cost a single mistake, and all four cards are still
    // there.
    expect([errors(), seen(hand, 'A', 'B', 'C', 'D')]).toEqual([1, ['A', 'B', 'C', 'D']]);
  });

  test('it alone is left, and right from then on; nothing can be lost any more', async () => {
    const hand = await begin(69);
    hold(hand, 'D', 4);
    expect([errors(), seen(hand, 'A', 'B', 'C', 'D')]).toEqual([0, ['D']]);
    const map = Lite.myGame.map as levelMap;
    map.countdownNum = 2;
    // The first hold has already decided the matter, so a short touch is enough now. The wait of
    // 2.6 seconds is longer than the two that are left.
    hold(hand, 'D', 0.1);
    hand.wait(2.6);
    expect([map.isWon, Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([true, true, 0]);
  });
});

describe('lines from a remote control', () => {
  const map = () => Lite.myGame.map as levelMap81;
  const score = () => [map().allScoreLabel, map().overLabel].map((label) => (label as Label).text);

  // With wanted set to false this taps the first active key that carries any other character,
  // which makes a sure mistake.
  const press = (hand: Hand, letter: string | undefined, wanted = true) => {
    const keys = map().showItemNode.children.filter(({ active }) => active);
    hand.tap(keys.find((key) => (key.getComponent(Kuang)!.typename === letter) === wanted)!);
  };

  async function watch() {
    const hand = await begin(81);
    hand.tap('red');
    hand.wait(13);
    return hand;
  }

  test('ten keys hold the next two characters; only their order is right, and every mistake costs ten', async () => {
    const hand = await watch();
    const [first, second] = map().line;
    press(hand, second);
    press(hand, first);
    // Two wrong-ordered presses cost only ten of the hundred points: the second comes too soon
    // after the mistake and is ignored. After half a second the keys answer again.
    expect([map()._step, score()[0]]).toEqual([0, '90']);
    hand.wait(0.5);
    press(hand, first);
    press(hand, second);
    expect([map()._step, map().showItemNode.children.filter(({ active }) => active).length]).toEqual([2, 10]);
  });

  test('whoever has forgotten a line touches the screen and has it said again', async () => {
    const hand = await begin(81);
    hand.tap('red');
    hand.wait(12.5);
    const said = () => hand.findAll('echo').length;
    expect(said()).toBe(12);
    hand.wait(5);
    expect(said()).toBe(0);
    hand.tap('screen');
    // The words come back with the touch itself, without another wait of twelve seconds.
    expect(said()).toBe(12);
  });

  // Every mistake takes ten from 100, so nine leave 10. Twelve would give -20, but the score stops
  // at 0, and the rank does not fall below 1.
  test.each([
    [0, ['100', '10']],
    [9, ['10', '1']],
    [12, ['0', '1']],
  ])('after %i mistakes the rank is %j, and no clock takes it away', async (mistakes, told) => {
    const hand = await watch();
    for (let i = 0; i < mistakes; i++) {
      press(hand, map().due, false);
      hand.wait(0.5);
    }
    while (map().due) {
      // On the last line the clock is set to 20 before each press. The 30 seconds waited after the
      // loop would exhaust it if it were still running.
      if (map().line === LINES.at(-1)) map().countdownNum = 20;
      press(hand, map().due);
      // A step of 0 after a right press means that a line has just been completed, and the next
      // one needs time before its keys can be pressed.
      if (!map()._step) hand.wait(2.5);
    }
    hand.wait(30);
    // Finishing the lines does not end the game by itself; that takes the tap on btnOver.
    expect([score(), Lite.myGame.isGameOver, hand.findAll('addTimeWindow').length]).toEqual([told, false, 0]);
    hand.tap('btnOver');
    expect(Lite.myGame.isGameOver).toBe(true);
  });
});

describe('strokes too many', () => {
  /** Over letters that are right. */
  const rubInVain = (hand: Hand) => hand.drag(hand.at(100, -40), hand.at(160, -40));

  test('old paint stays, and the cat loses its patience once', async () => {
    const hand = await begin(97);
    const moods: unknown[] = [];
    bus.addListener(FrameworkEvent.SHOW_CAT_EMO, {}, (mood) => void moods.push(mood));
    for (let i = 0; i < 8; i++) rubInVain(hand);
    expect(moods).toEqual([]);
    for (let i = 0; i < 3; i++) rubInVain(hand);
    // Eight strokes leave the cat calm and eleven upset it. The list holds one entry, so the
    // strokes after the limit do not report the mood again.
    expect([moods, Lite.myGame.isGameOver]).toEqual([[false], false]);
  });

  test('only a won game ends the level, and no menu offers it', async () => {
    await begin(97);
    // A lost game must neither end the level nor leave an entry for it in the saved levels.
    bus.sendEventImmediately(GameEventName.GAME_OVER97, { gameWin: false });
    expect([Lite.myGame.isGameOver, Lite.data.getUserLevel()[97]]).toEqual([false, undefined]);
    bus.sendEventImmediately(GameEventName.GAME_OVER97, { gameWin: true });
    expect(Lite.myGame.isGameOver).toBe(true);
  });
});
