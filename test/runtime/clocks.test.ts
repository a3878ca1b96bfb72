// The clocks of a level, and the windows that offer more time or another chance.

import { describe, expect, test } from 'vitest';
import { by, clock, run } from '../../src/engine';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { bus } from '../../src/host';
import type { EntityName } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { FORGIVES_ONE, listen, NO_COUNTDOWN, open, PLAIN, press, scene, thing } from './level';

const plain = scene({ places: [thing('a')] });
const withItem = scene({ places: [thing('a', 300)], things: [thing('a')] });
const shown = (name: EntityName) => Lite.entity.getAllEntity(name).length;
const clocks = (map: levelMap) => [map.countdownNum, Lite.myGame.starCountdownTime];
const error = () => bus.sendEventImmediately('ERROR_GAME_OVER', null);

describe('the countdown', () => {
  test('stops while the hint is open, and then continues with a full second', async () => {
    const { hand, map } = await open(plain);
    hand.wait(5);
    const [now] = clocks(map);
    expect(clocks(map)).toEqual([174, 174]);
    hand.tap('btnTips');
    await settle();
    hand.wait(5);
    hand.tap('tipsNode/view/btnClose');
    hand.wait(0.9);
    expect(clocks(map)).toEqual([now, now]);
    hand.wait(0.2);
    expect(clocks(map)).toEqual([now! - 1, now! - 1]);
  });

  test('warns with a meow; a video adds a minute, and declining it loses the level', async () => {
    const { hand, host, map } = await open(plain);
    const heard = listen('SHOW_MIAO_ANIM', 'COUNTDOWN_OVER', 'GAME_LEVEL_END');
    const events = () => heard.splice(0).filter(([, name]) => /^[A-Z]/.test(name));
    hand.wait(200);
    expect([...clocks(map), shown('addTimeWindow')]).toEqual([0, 0, 1]);
    expect(events()).toEqual([[173.8, 'SHOW_MIAO_ANIM', null]]);

    host.video = 'closed';
    hand.tap('addTimeWindow/view/btnVideo');
    await settle();
    expect([shown('addTimeWindow'), host.toasts.length]).toEqual([1, 1]);
    host.video = 'finished';
    hand.tap('addTimeWindow/view/btnVideo');
    await settle();
    expect([...clocks(map), shown('addTimeWindow')]).toEqual([60, 60, 0]);
    hand.wait(70);
    expect(events()).toHaveLength(1);
    hand.tap('addTimeWindow/view/btnClose');
    expect(events().map(([, ...event]) => event)).toEqual([
      ['COUNTDOWN_OVER', null],
      ['GAME_LEVEL_END', false],
    ]);
  });

  test('continues if the reward of a video arrives after the time has run out', async () => {
    const { hand, map } = await open(plain);
    hand.wait(200);
    // The player had tapped the clock just before the time ran out.
    bus.sendEventImmediately('ADD_COUNTDOWN_TIME', 60);
    hand.wait(1.1);
    expect([...clocks(map), shown('addTimeWindow')]).toEqual([59, 59, 0]);
  });

  test('is a button that clicks and shrinks, even while it pulses in the last seconds', async () => {
    const { hand, host } = await open(plain);
    host.video = 'closed';
    hand.wait(172);
    const clock = hand.find('btnAddCountdownTime');
    const heard = listen();
    for (const wait of [0.95, 0.3, 0.5]) {
      const finger = press(clock);
      hand.wait(0.1);
      expect(clock.scale).toBeLessThan(0.8);
      finger.up(wait);
      await settle();
    }
    expect(heard.filter(([, what]) => what === 'btnClick')).toHaveLength(3);
  });

  test('is hidden in some levels and while the cat is happy, but stars still depend on the time', async () => {
    const hidden = await open(plain, NO_COUNTDOWN);
    hidden.hand.wait(3);
    expect(clocks(hidden.map)).toEqual([20000, 19996]);
    expect(() => hidden.hand.find('btnAddCountdownTime')).toThrow();

    const { hand, map } = await open(plain);
    hand.find('btnAddCountdownTime');
    Lite.data.getIsCatMoodMax = () => true;
    bus.sendEventImmediately('GAME_STATE_REPLAY', PLAIN);
    const replayed = Lite.myGame.map!;
    expect(replayed).not.toBe(map);
    hand.wait(200);
    expect(clocks(replayed)).toEqual([180, -20]);
    expect(shown('addTimeWindow')).toBe(0);
  });
});

describe('mistakes', () => {
  test('the first one loses a level that forgives none', async () => {
    await open(plain);
    const heard = listen('COUNTDOWN_OVER', 'GAME_LEVEL_END');
    error();
    expect(heard.slice(0, 2)).toEqual([
      [0, 'COUNTDOWN_OVER', false],
      [0, 'GAME_LEVEL_END', false],
    ]);
  });

  test('too many open the offer to continue, each time; declining it loses the level', async () => {
    const { hand, host, map } = await open(plain, FORGIVES_ONE);
    const heard = listen('SHOW_CAT_EMO', 'GAME_LEVEL_END');
    error();
    hand.wait(2);
    expect(shown('respawnWindow')).toBe(0);
    error();
    hand.wait(0.5);
    error();
    hand.wait(0.6);
    // Taps that were still meant for the level do not press the buttons.
    for (const button of ['btnVideo', 'btnClose']) hand.tap(`respawnWindow/view/${button}`);
    await settle();
    expect([host.videos, shown('respawnWindow')]).toEqual([0, 1]);
    hand.wait(0.5);
    expect(shown('respawnWindow')).toBe(1);
    const before = clocks(map);
    hand.wait(5);
    expect(clocks(map)).toEqual(before);
    hand.tap('respawnWindow/view/btnVideo');
    await settle();
    hand.wait(1.1);
    expect(clocks(map)).toEqual(before.map((seconds) => seconds - 1));
    error();
    hand.wait(1.6);
    hand.tap('respawnWindow/view/btnClose');
    expect(heard.filter(([, name]) => name === 'SHOW_CAT_EMO')).toHaveLength(4);
    expect(heard).toContainEqual([expect.any(Number), 'GAME_LEVEL_END', false]);
  });

  test.each([
    [5, 20],
    [60, 60],
  ])('with %i seconds left, the player goes on with %i seconds', async (left, expected) => {
    const { hand, map } = await open(plain, FORGIVES_ONE);
    error();
    map.countdownNum = left + 1;
    error();
    hand.wait(1.6);
    hand.tap('respawnWindow/view/btnVideo');
    await settle();
    expect([map.countdownNum, shown('respawnWindow')]).toEqual([expected, 0]);
  });

  test.each<[string, (map: levelMap) => void]>([
    ['too many mistakes', () => [1, 2].forEach(error)],
    [
      'the end of the time',
      (map) => {
        map.countdownNum = 1;
        map.onChangeCountdown();
      },
    ],
  ])('after %s, no hint is sold until the player has accepted the offer to go on', async (_, happens) => {
    const { hand, host, map } = await open(plain, FORGIVES_ONE);
    const buy = async () => {
      hand.tap('btnTips');
      await settle();
      return shown('tipsNode');
    };
    happens(map);
    expect([await buy(), host.videos]).toEqual([0, 0]);
    hand.wait(4);
    hand.tap('btnVideo');
    await settle();
    expect([await buy(), host.videos]).toEqual([1, 2]);
  });

  test('several in quick succession open one offer, which reacts to taps', async () => {
    const { hand } = await open(plain, FORGIVES_ONE);
    error();
    error();
    hand.wait(0.5);
    error();
    hand.wait(1.1);
    hand.tap('respawnWindow/view/btnClose');
    expect(Lite.myGame.isGameOver).toBe(true);
  });

  test('too many lose the level after a second if there are no offers', async () => {
    const { hand } = await open(plain, FORGIVES_ONE);
    Lite.myGame.isOpenRespawn = false;
    error();
    error();
    hand.wait(0.9);
    expect(Lite.myGame.isGameOver).toBe(false);
    hand.wait(0.2);
    expect([Lite.myGame.isGameOver, shown('respawnWindow')]).toEqual([true, 0]);
  });
});

describe('while a window is open', () => {
  test('everything in the level stands still, and no other window opens', async () => {
    const { hand, map } = await open(withItem, FORGIVES_ONE);
    const item = map.showItemNode.children[0]!;
    run(item, by(10, { x: 100 }));
    error();
    error();
    map.openWindow('tipsNode', null);
    await settle();
    const before = [...clocks(map), item.x];
    hand.wait(3);
    expect([...clocks(map), item.x]).toEqual(before);
    expect([shown('tipsNode'), shown('respawnWindow')]).toEqual([1, 0]);
    hand.tap('tipsNode/view/btnClose');
    hand.wait(1.1);
    expect([shown('tipsNode'), shown('respawnWindow')]).toEqual([0, 1]);
    expect(item.x).toBeGreaterThan(before[2]!);
  });

  test('what the player holds goes back', async () => {
    const { hand, map } = await open(withItem);
    const item = map.showItemNode.children[0]!;
    const { position } = item;
    const finger = press(item).to(100, 100);
    Lite.entity.showEntity('tipsNode', Lite.ui.getUIForm('gameForm')!.node, null);
    finger.up();
    expect(item.state.tss!.isHeld).toBe(false);
    hand.tap('tipsNode/view/btnClose');
    hand.wait(0.5);
    expect(item.position).toEqual(position);
  });
});

describe('when the time is up', () => {
  const isOffered = () => shown('addTimeWindow') > 0;

  test.each([
    ['at once, if the player has been idle', 10, 0],
    ['when what the player has just started had time to finish', 0.5, 2],
    ['after a few seconds, however busy the player is', 0, 5],
  ])('more time is offered %s', async (_, idle, most) => {
    const { hand, map } = await open(plain);
    map.countdownNum = 1;
    hand.tap(hand.at(0, 300));
    hand.wait(idle);
    const from = clock.play;
    if (!isOffered()) map.countdownNum = 1;
    if (!isOffered()) map.onChangeCountdown();
    while (!isOffered() && clock.play < from + 9) {
      if (idle) hand.wait(0.1);
      else hand.tap(hand.at(0, 300));
    }
    expect(isOffered() ? Math.round(clock.play - from) : 'never').toBe(most);
  });

  test('nothing is offered if the level is won as soon as the player lets go', async () => {
    class Movable extends levelMap {
      override readonly items = [row('', levelPutItem, { isPutOverCanMove: true })];
    }
    const contents = { places: [thing('a', 300), thing('b', -300)], things: [thing('a'), thing('b', 0, 200)] };
    const { hand, map } = await open(scene(contents, Movable));
    hand.put('a');
    press(map.thing('a')!).to(200, 200);
    hand.put('b');
    map.countdownNum = 1;
    map.onChangeCountdown();
    hand.wait(6);
    expect([map.isWon, shown('addTimeWindow')]).toEqual([true, 0]);
  });

  test('a mistake and the time do not both open a window, and one video is enough to go on', async () => {
    const { hand, map } = await open(plain, FORGIVES_ONE);
    error();
    map.countdownNum = 1;
    map.onChangeCountdown();
    error();
    hand.wait(2);
    expect([shown('addTimeWindow'), shown('respawnWindow')]).toEqual([1, 0]);
    hand.tap('addTimeWindow/view/btnVideo');
    await settle();
    hand.wait(3);
    expect([map.countdownNum, shown('addTimeWindow'), shown('respawnWindow')]).toEqual([57, 0, 0]);
  });
});
