// The browser's storage: when it is full, shared by two tabs, or also used by other pages.

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { browserStorage } from '../../src/host/browser/storage';
import { Lite } from '../../src/script/framework/Lite';
import { start, testHost } from '../support/game';

let saved: Map<string, string>;
let isFull: boolean;
/** Reports a change by another browser tab. */
let hear: () => void;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  saved = new Map();
  isFull = false;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => saved.get(key) ?? null,
    setItem(key: string, text: string) {
      if (isFull) throw new Error('full');
      saved.set(key, text);
    },
    removeItem: (key: string) => saved.delete(key),
  });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const later = () => vi.advanceTimersByTime(10_000);

/** Opens the game in a new page of the same browser. */
async function play() {
  vi.useRealTimers();
  const onForeignChange = (run: () => void) => void (hear = run);
  await start(testHost({}, { storage: { ...browserStorage(), onForeignChange } }));
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  return Lite.data;
}

test('stars won while the storage is full are stored later, merged with those of another browser tab', async () => {
  await play();
  isFull = true;
  Lite.data.setLevelStar(3, 3);
  Lite.data.setLevelStar(2, 1);
  Lite.data.lockUserLevel(16);
  later();
  const [key, stored] = [...saved].find(([name]) => name.endsWith('USER_LEVEL'))!;
  const others = JSON.parse(stored);
  Object.assign(others[5], { isLock: true, star: 2 });
  Object.assign(others[2], { isLock: true, star: 2 });
  saved.set(key, JSON.stringify(others));
  hear();
  expect([Lite.data.getLevelStar(3), Lite.data.getLevelStar(5)]).toEqual([3, 2]);
  Lite.data.setLevelStar(16, 1);
  isFull = false;
  later();
  const data = await play();
  expect([3, 5, 2, 16].map((level) => data.getLevelStar(level))).toEqual([3, 2, 2, 1]);
  expect([16, 5].map((level) => data.getLevelIsLock(level))).toEqual([true, true]);
});

test('without browser storage, values are kept in memory, and the player is told once', () => {
  vi.stubGlobal('localStorage', undefined);
  const tell = vi.fn();
  const storage = browserStorage(tell);
  storage.set('POWER', '3');
  later();
  expect(storage.get('POWER')).toBe('3');
  storage.remove('POWER');
  expect(storage.get('POWER')).toBe(null);
  expect(tell).toHaveBeenCalledOnce();
});

test('the token of another page does not count as saved progress', async () => {
  saved.set('token', 'theirs');
  saved.set('POWER', 'full');
  const data = await play();
  expect([data.getPower(), data.getToken() !== 'theirs', saved.get('token')]).toEqual([3, true, 'theirs']);
});

const KNOWN = { USER_LEVEL: '{"3":{"isLock":true,"star":3}}', AGREEMENT: 'true', AUDIO_MUTE: 'true', POWER: '1' };
const SEEDED = ['COIN', 'USER_SKIN', 'PET_CARRY', 'GUA_JI_TIME', 'SIGN_NUM', 'FIRST_VIDEO', 'LOCK_NEW_VIP'];

test.each([
  ['a token of the game', { token: 'ours', ...Object.fromEntries(SEEDED.map((key) => [key, '1'])) }, 'ours', 1],
  ['a token of another page', { token: 'theirs' }, expect.not.stringMatching('theirs'), 3],
])('the game imports progress that was saved without a key prefix, with %s', async (_, more, token, power) => {
  for (const [key, text] of Object.entries({ ...KNOWN, ...more })) saved.set(key, text);
  const data = await play();
  expect([data.getLevelStar(3), data.getIsAgreement(), data.getToken(), data.getPower()]).toEqual([
    3,
    true,
    token,
    power,
  ]);
  data.setPower(0);
  expect((await play()).getPower(), 'it is imported only once').toBe(0);
});
