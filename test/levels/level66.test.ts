// Liar's dice: how many dice a hand counts, which calls are allowed, how the cat answers, and which players beat her.

import { describe, expect, test } from 'vitest';
import { clock, seedRandom } from '../../src/engine';
import { WINDOWS } from '../../src/gameform/script/level/LevelClocks';
import { type Call, callState, countOf, isHigher, Person, winOrLoseLogic } from '../../src/levels/level66/logic';
import { Opponent } from '../../src/levels/level66/opponent';
import type { levelMap66 } from '../../src/levels/level66/rules';
import { Lite } from '../../src/script/framework/Lite';
import { heard, settle } from '../support/game';
import { enterWithHand } from '../support/levels';

/** Parse dice like "11444", and calls like "3x4" for three fours. The game counts the faces from 0, not from 1. */
const dice = (pips: string) => [...pips].map((pip) => Number(pip) - 1);
const call = (said: string): Call => ({ count: Number(said.split('x')[0]), face: Number(said.split('x')[1]) - 1 });

test.each([
  ['11444', 4, 6],
  ['42255', 4, 1],
  ['11444', 1, 2],
  ['11111', 1, 7],
  ['11111', 5, 6],
  ['44444', 4, 7],
  ['14444', 4, 6],
  ['14444', 5, 1],
  ['12345', 6, 1],
])('with the dice %s, the count of face %i is %i', (hand, pip, count) => {
  expect(countOf(dice(hand), pip - 1)).toBe(count);
});

test.each([
  ['3x5', '3x6 3x1 4x2 5x5', '3x4 3x5 2x6'],
  ['4x1', '5x1', '4x1 5x6 4x6'],
  ['3x6', '3x1 4x2', '3x6 3x2'],
])('after the call %s, the calls %s are allowed, but not %s', (standing, allowed, refused) => {
  const may = (said: string) => isHigher(call(said), call(standing));
  expect(allowed.split(' ').every(may)).toBe(true);
  expect(refused.split(' ').some(may)).toBe(false);
});

function opponentWith(hand: string, state: Person['callDiceState'] = callState.WU) {
  const opponent = new Opponent();
  opponent.deal();
  opponent.person.dices = dice(hand);
  opponent.person.callDiceState = state;
  return opponent;
}

const said = (called: Call | null) => (called ? `${called.count}x${called.face + 1}` : 'opens');

test.each([
  // The cat never believes a call of a face that she does not have. With one or two dice of the face, she believes
  // calls up to a count of four. With three dice, she believes calls up to a count of six.
  ['33556', '3x2', 'opens'],
  ['22356', '4x2', '5x2'],
  ['22356', '5x2', 'opens'],
  ['12236', '6x2', '7x2'],
  ['12236', '7x2', 'opens'],
  // With four or five of a kind, she calls only that face. With four, she raises up to a count of seven. With five, she
  // raises up to a count of eight.
  ['14446', '3x3', '4x4'],
  ['44442', '6x4', '7x4'],
  ['44442', '7x4', 'opens'],
  ['14444', '7x4', '8x4'],
  ['14444', '8x4', 'opens'],
])('with the dice %s, the cat answers the call %s with "%s"', (hand, called, answer) => {
  expect(said(opponentWith(hand).aiFollowCallDice(call(called)))).toBe(answer);
});

test('with a weak hand, the cat starts half of the games with a bluff about one face, and then believes no call of that face', () => {
  seedRandom(3);
  let bluffs = 0;
  for (let i = 0; i < 400; i++) {
    const opponent = opponentWith('22356');
    const { face } = opponent.aiCallDice();
    if (face !== 3) continue;
    bluffs++;
    expect(opponent.aiFollowCallDice({ face, count: 4 })).toBe(null);
  }
  expect(bluffs).toBeGreaterThan(160);
  expect(bluffs).toBeLessThan(240);
  for (let i = 0; i < 50; i++) expect(dice('2356')).toContain(opponentWith('12356').aiCallDice().face);
});

test('the mood of the cat shows how many of the called dice she has', () => {
  for (const [hand, mood] of Object.entries({
    22336: 'xinxu 2',
    12236: 'xinxu 1',
    55236: 'daiji 0',
    15523: 'deyi 1',
    15552: 'deyi 2',
  })) {
    const opponent = opponentWith(hand);
    opponent.person.call = call('3x5');
    expect(opponent.mood.join(' '), hand).toBe(mood);
  }
});

describe('a thousand games', () => {
  /** Returns the answer to a call, or null to open the cups. `mine` is the player's last call. */
  type Player = (hand: readonly number[], standing: Call | null, mine: Call | null) => Call | null;

  function isWon(player: Player, opens: boolean): boolean {
    const opponent = new Opponent();
    const me = new Person(1);
    opponent.deal();
    me.init();
    let standing = opens ? null : opponent.aiCallDice();
    for (let mine: Call | null = null; ; ) {
      mine = player(me.dices, standing, mine);
      if (!mine) return !winOrLoseLogic.isWin(opponent.person.dices, me.dices, standing!);
      const answer = opponent.aiFollowCallDice(mine);
      if (!answer) return winOrLoseLogic.isWin(opponent.person.dices, me.dices, mine);
      standing = answer;
    }
  }

  function share(player: Player) {
    seedRandom(7);
    let won = 0;
    for (let game = 0, opens = false; game < 1000; game++) {
      const isMine = isWon(player, opens);
      opens = !isMine;
      if (isMine) won++;
    }
    return won / 1000;
  }

  const FACES = [1, 2, 3, 4, 5];
  const sorted = (hand: readonly number[]) => [...FACES].sort((a, b) => countOf(hand, a) - countOf(hand, b) || b - a);
  const lowest = (faces: number[], standing: Call | null): Call => {
    const calls = [3, 4, 5, 6, 7, 8, 9, 10].flatMap((count) => faces.map((face) => ({ face, count })));
    return calls.find((one) => !standing || isHigher(one, standing))!;
  };

  const believesNothing: Player = (hand, standing) => (standing ? null : lowest([sorted(hand).at(-1)!], null));
  const isHonest: Player = (hand, standing) => {
    const best = sorted(hand).at(-1)!;
    return standing && standing.count > countOf(hand, best) + 2 ? null : lowest([best], standing);
  };

  /**
   * Begins with the face of which the player has the fewest dice. Then guesses how many dice of the called face the cat
   * has: four if she has chosen the face herself, and two if the player has chosen it.
   */
  const thinks: Player = (hand, standing, mine) => {
    if (!mine || !standing) return lowest(sorted(hand).slice(0, 1), standing);
    const isStrong = standing.face !== mine.face;
    const all = countOf(hand, standing.face) + (isStrong ? 4 : 2);
    if (all < standing.count) return null;
    if (isStrong && all >= 7 && standing.count < 7) return { face: standing.face, count: 7 };
    return standing.count < 6 ? { face: standing.face, count: standing.count + 1 } : null;
  };

  test('the cat beats players who believe nothing, is even with honest ones, and loses to clever ones', () => {
    const shares = [believesNothing, isHonest, thinks].map(share);
    expect(shares[0]).toBeLessThan(0.3);
    expect(Math.abs(shares[1]! - 0.5)).toBeLessThan(0.06);
    expect(shares[2]).toBeGreaterThan(0.52);
  });
});

// ---- at the table

async function start() {
  const { hand, map } = await enterWithHand<levelMap66>(66);
  const untilMyTurn = () => {
    for (let seconds = 0; seconds < 20 && map.isWait; seconds += 0.1) hand.wait(0.1);
  };
  untilMyTurn();
  return { hand, map, untilMyTurn };
}

test('nothing on the table can be moved', async () => {
  const { hand } = await start();
  const cup = hand.find('playerbeizi');
  const lay = cup.toWorld();
  hand.press(cup).glide(hand.at(0, 0));
  expect(cup.toWorld()).toEqual(lay);
});

test('the cat answers the call that was made, even if the player has turned the dial since', async () => {
  const { hand, map, untilMyTurn } = await start();
  map.opponent.person.dices = dice('22356');
  map.opponent.person.callDiceState = callState.WU;
  map.opponent.person.call = call('3x2');
  hand.tap('callBtn/3');
  hand.tap('callDice');
  map.list.scrollTo(1, false);
  untilMyTurn();
  expect(said(map.opponent.person.call)).toBe('4x3');
});

test('after the cat has raised, the die that the player has called is marked again', async () => {
  const { hand, map, untilMyTurn } = await start();
  map.opponent.person.dices = dice('33356');
  const marked = () => hand.findAll('selected').map(({ parent }) => parent!.name);
  expect(marked()).toEqual([]);
  hand.tap('callBtn/3');
  map.list.scrollTo(7, false);
  hand.tap('callDice');
  untilMyTurn();
  expect(marked()).toEqual(['3']);
});

test('a tap beside the count turns the dial, even if the finger slips', async () => {
  const { hand, map } = await start();
  const { x, y } = map.list.node.toWorld({ x: -60, y: 0 });
  hand.drag({ x, y }, { x: x + 20, y });
  hand.wait(0.5);
  expect(map.list.current!.name).toBe('4');
});

test.each([3, 6])('the guiding hand turns the dial from %i to the suggested count', async (from) => {
  const { hand, map } = await start();
  map.opponent.person.dices = dice('44436');
  map.opponent.person.call = call('4x4');
  map._player.dices = dice('55544');
  hand.tap('callBtn/5');
  map.list.scrollTo((11 - from) % 8, false);
  const tapped: string[] = [];
  while (!map.isWait && tapped.length < 5) {
    hand.until(() => hand.findAll('pointer').length > 0, 60);
    const tip = hand.find('pointer').toWorld();
    tapped.push(['callTime', 'callDice'].find((name) => hand.find(name).contains(tip))!);
    hand.tap(tip);
    hand.wait(0.5);
  }
  expect(tapped).toEqual([...Array(Math.abs(4 - from)).fill('callTime'), 'callDice']);
  expect(said(map._player.call)).toBe('4x5');
});

test('a call that is not higher is refused with a message, and changes nothing', async () => {
  const { hand, map } = await start();
  const standing = said(map.opponent.person.call);
  hand.tap('callDice');
  await settle();
  hand.wait(0.1);
  expect(hand.findAll('toastForm')).toHaveLength(1);
  expect([map.isWait, said(map.opponent.person.call)]).toEqual([false, standing]);
});

test('the loser starts the next game with any call, idle players are asked to hurry, and the third win stops the clock', async () => {
  const { hand, map, untilMyTurn } = await start();
  const lines = () => hand.findAll('aiTalk').length;
  /** Opens the cups with dice that win or lose the game. */
  const open = (isWin: boolean) => {
    map.opponent.person.dices = dice(isWin ? '22334' : '55555');
    map._player.dices = dice('22334');
    map.opponent.person.call = call('3x5');
    hand.tap('kaiShai');
    hand.wait(1.2);
  };
  open(false);
  expect([map._playerWin, map._aiWin]).toEqual([0, 1]);
  hand.wait(3);
  untilMyTurn();
  hand.tap('kaiShai');
  expect(map.isWait).toBe(false);
  hand.wait(3);
  expect(lines()).toBe(0);
  hand.wait(7);
  expect(lines()).toBe(1);
  hand.tap('callDice');
  expect(said(map._player.call)).toBe('3x2');
  untilMyTurn();
  for (const wins of [1, 2, 3]) {
    if (map._playerWin < wins) open(true);
    if (wins < 3) {
      hand.wait(3);
      untilMyTurn();
    }
  }
  expect([map._playerWin, Lite.myGame.isGameOver]).toEqual([3, false]);
  const { starCountdownTime } = Lite.myGame;
  const from = clock.play;
  heard.length = 0;
  hand.wait(4);
  expect([Lite.myGame.starCountdownTime, clock.play > from]).toEqual([starCountdownTime, true]);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test.each([
  ['14444', '44444', ['豹子 +1', '豹子 +2']],
  ['44433', '55555', ['', '']],
])(
  'when fours are counted, the dice %s and %s show their extra count until the next game',
  async (hers, mine, texts) => {
    const { hand, map } = await start();
    map.opponent.person.dices = dice(hers);
    map._player.dices = dice(mine);
    map.opponent.person.call = call('3x4');
    hand.tap('kaiShai');
    hand.wait(2);
    const read = () => map.extraLabels.map(({ text }) => text);
    expect(read()).toEqual(texts);
    hand.wait(4);
    expect(read()).toEqual(['', '']);
  },
);

test('as soon as the last game is lost, nothing is sold, but the story is told to its end', async () => {
  const { hand, map } = await start();
  map._aiWin = 2;
  map.opponent.person.dices = dice('55555');
  map.opponent.person.call = call('3x5');
  map.countdownNum = 1;
  hand.tap('kaiShai');
  hand.tap('btnTips');
  for (let i = 0; i < 48; i++) {
    hand.wait(0.1);
    expect(WINDOWS.flatMap((name) => hand.findAll(name))).toEqual([]);
  }
  expect([map.ruleNode.text, map.playWine.child('ban1')!.active]).toEqual(['0 : 3\n猫姐赢了', false]);
  hand.wait(1.5);
  expect(map.aiWine.active).toBe(false);
});
