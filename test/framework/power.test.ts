// Energy: spent on levels, regained over time, unlimited for a day.

import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { clock, Node, world } from '../../src/engine';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { GameState } from '../../src/script/framework/modules/GameState';
import { AGREED, pass, sleep, start, testHost } from '../support/game';

/**
 * Follows the player's energy through saved values, events and the clock. Tests start the game
 * with a prepared storage, call `listen` to record energy events, and move time in two ways:
 * `pass` runs the game, while `sleep` stands for time away from it. The numbers rest on one energy
 * per 600 seconds and a regular maximum of 3.
 */
const KNOWN = { ...AGREED, token: 'known' };
const MINUTE = 60;
const DAY = 24 * 60 * MINUTE;

/** The values that energy events have reported since the call of `listen`. */
let changes: number[];
let countdown: number[];

/**
 * Called after the game has started and any setup is done, so the lists leave out the changes made
 * before.
 */
const listen = () => {
  bus.addListener('POWER_CHANGE', changes, (power) => changes.push(power));
  bus.addListener('POWER_COUNTDOWN', countdown, (seconds) => countdown.push(seconds));
};

beforeEach(() => {
  changes = [];
  countdown = [];
});

// Ten minutes bring one energy: 25 minutes give 2, and 40 minutes would give 4 but stop at 3. A
// stored 6 is above the maximum and stays, -1 is invalid and becomes 3, and a time in the future
// adds nothing.
describe('a start after some time away', () => {
  test.each([
    [0, 25, 2],
    [0, 9, 0],
    [1, 40, 3],
    [6, 10, 6],
    [-1, 10, 3],
    [1, -30, 1],
  ])('with %i energy, after %i minutes, gives the player %i', async (power, minutes, then) => {
    const away = Math.round(clock.now()) - minutes * MINUTE * 1000;
    const { saved } = await start(testHost({ ...KNOWN, POWER: `${power}`, POWER_TIME: `${away}` }));
    expect(Lite.data.getPower()).toBe(then);
    expect(Number(saved.get('POWER'))).toBe(then);
    // The saved time moves up to the present. Otherwise the next start would pay for the same
    // absence again.
    expect(Math.abs(clock.now() - Number(saved.get('POWER_TIME')))).toBeLessThan(5000);
  });

  // A saved countdown is accepted from 1 to 600 seconds. Values outside this range, or text that
  // is no number, start a full one.
  test.each([
    ['120', 120],
    ['0', 600],
    ['601', 600],
    ['?', 600],
  ])('a countdown saved as %j continues at %i seconds', async (saved, from) => {
    await start(testHost({ ...KNOWN, POWER_C_TIME: saved }));
    listen();
    pass(1);
    expect(from - countdown[0]!).toBeLessThan(3);
    expect(countdown[0]).toBeLessThan(from);
  });
});

test('while the game runs, one energy comes back every ten minutes, up to three', async () => {
  const { saved } = await start(testHost({ ...KNOWN, POWER: '2' }));
  listen();
  pass(9 * MINUTE);
  expect(changes).toEqual([]);
  expect(saved.get('POWER_C_TIME')).toBe('60');
  // This makes 20.5 minutes in all, so two periods have ended. The second one also reports 3, as
  // the event is sent even when the energy is already at its maximum.
  pass(11.5 * MINUTE);
  expect(changes).toEqual([3, 3]);
  const end = countdown.indexOf(0);
  // The countdown reports 0 before it starts over, and the next report is 599, not 600.
  expect(countdown.slice(end - 1, end + 2)).toEqual([1, 0, 599]);
  expect(saved.get('POWER')).toBe('3');
});

test('the countdown continues while the page is hidden, even if only for short times', async () => {
  await start(testHost({ ...KNOWN, POWER: '0' }));
  listen();
  for (let absences = 0; absences < 3; absences++) {
    // Three rounds of 591 seconds make 1773. Two energies use up 1200 of them, and 573 seconds of
    // the third period leave 27.
    sleep(590);
    pass(1);
  }
  expect(changes).toEqual([1, 2]);
  // A precision of -1 allows a difference of less than 5 seconds.
  expect(Lite.myGame.recovePowerTime).toBeCloseTo(27, -1);
  sleep(-5 * MINUTE);
  pass(1);
  expect(changes, 'a clock that was set back changes nothing').toEqual([1, 2]);
  expect(Lite.myGame.recovePowerTime).toBeCloseTo(27, -1);
});

test('the game in two browser tabs regains no more energy than in one', async () => {
  await start(testHost({ ...KNOWN, POWER: '0' }));
  // The short delay puts the second `GameState` out of step with the first, as two tabs would be.
  pass(0.4);
  world.scene.add(new Node('the other window').with(GameState));
  listen();
  pass(9 * MINUTE);
  expect(changes).toEqual([]);
  pass(12 * MINUTE);
  // After 21 minutes two periods are over. If both countdowns paid out, there would be more than
  // two changes.
  expect(changes).toEqual([1, 2]);
});

test('rewards may exceed the maximum, and regained energy does not reduce them', async () => {
  await start(testHost({ ...KNOWN, POWER: '1' }));
  listen();
  Lite.data.addPower(5, true);
  Lite.data.addPower(1);
  Lite.data.addPower(2000, true);
  Lite.data.subPower(1);
  // The flag lets a reward go past 3: 1 + 5 = 6. Without it, adding 1 leaves the 6 as it is. Even
  // flagged rewards stop at 999, and spending 1 then gives 998.
  expect(changes).toEqual([6, 6, 999, 998]);
});

describe('a day of unlimited energy', () => {
  let saved: Map<string, string>;

  // The three videos must be counted before the day is switched on. The changes end at 999 - 9 =
  // 990, and `listen` comes last so that they are not recorded.
  beforeEach(async () => {
    ({ saved } = await start(testHost(KNOWN)));
    for (let videos = 0; videos < 3; videos++) Lite.data.addInfinitePowerVideoNum();
    Lite.data.setInfinitePowerVideoTime();
    Lite.data.addPower(999, true);
    Lite.data.subPower(9);
    listen();
  });

  // After both tests, the energy in memory must match the saved one.
  afterEach(() => expect(Lite.data.getPower()).toBe(Number(saved.get('POWER'))));

  test('adds no energy over time', () => {
    expect(Lite.data.getInfinitePowerVideoTime()).toBe(true);
    pass(10 * MINUTE);
    expect(changes).toEqual([]);
    expect(Lite.data.getPower()).toBe(990);
  });

  test('ends when the next day begins', () => {
    let counts = 0;
    // This listener calls `getInfinitePowerVideoTime` again while the first call is still running.
    bus.addListener('InfinitePowerVideoNumChange', {}, () => {
      counts++;
      Lite.data.getInfinitePowerVideoTime();
    });
    sleep(DAY);
    expect(Lite.data.getInfinitePowerVideoTime()).toBe(false);
    // The end of the day brings the energy from 990 down to the regular maximum.
    expect(changes).toEqual([3]);
    // The nested call must find the day already ended. If it sent the event again, the listener
    // would call itself without end.
    expect(counts).toBe(1);
    expect(Lite.data.getInfinitePowerVideoNum()).toBe(0);
    expect(saved.get('InfinitePowerVideoTime')).toBe('');
  });
});

test('two of the three videos for unlimited energy still count on the next day', async () => {
  const { saved } = await start(testHost(KNOWN));
  Lite.data.addInfinitePowerVideoNum();
  Lite.data.addInfinitePowerVideoNum();
  sleep(DAY);
  // A new start with the stored values shows that the count of 2 was saved and survives the change
  // of day.
  await start(testHost(Object.fromEntries(saved)));
  expect(Lite.data.getInfinitePowerVideoTime()).toBe(false);
  Lite.data.addInfinitePowerVideoNum();
  expect(Lite.data.getInfinitePowerVideoNum()).toBe(3);
});
