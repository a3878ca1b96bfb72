// The saved state of the cat house: goods that wear out daily, tools that keep the cat content for a while, and the
// cat's mood.

import { expect, test } from 'vitest';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, pass, sleep, start, testHost } from '../support/game';

const DAY = 86400;
const GOODS = [1001, 1002, 1003, 1004, 1005];
const again = ({ saved }: { saved: Map<string, string> }) => start(testHost(Object.fromEntries(saved)));
const owned = () => GOODS.filter((id) => Lite.data.getCatDataItemById(id)?.isOpen);

test('a new house is empty and has the first style', async () => {
  const { saved } = await start(testHost({ ...AGREED, CAT_DATA: '{"1001":{"isOpen":true}}' }));
  expect(owned()).toEqual([]);
  expect(Lite.data.getCurCatStone()).toBe(10001);
  expect(Lite.data.getHasNewCat()).toBe(true);
  Lite.data.getCatStone();
  expect(saved.get('CAT_STONE')).toBe('{"10001":{"videoNum":1}}');
  Lite.data.addCatStoneVideo(10001);
  Lite.data.addCatStoneVideo(10002);
  expect(saved.get('CAT_STONE')).toBe('{"10001":{"videoNum":2},"10002":{"videoNum":1}}');
});

test.each([
  [GOODS, 1, [1005]],
  [GOODS, 3, [1005]],
  [GOODS, 0, GOODS],
  [[1002, 1005], 1, []],
])('with the goods %j, after %i days only %j are left', async (bought, days, left) => {
  const host = await start(testHost(AGREED));
  for (const id of bought) Lite.data.addCatData(id);
  sleep(days * DAY);
  const later = await again(host);
  expect(owned()).toEqual(left);
  await again(later);
  expect(owned(), 'a second start on the same day').toEqual(left);
});

test.each(['2099/01/01', '?', '2030/5/06'])('goods still wear out daily if the saved date is %s', async (stamp) => {
  const host = await start(testHost(AGREED));
  for (const id of GOODS) Lite.data.addCatData(id);
  host.saved.set('CAT_TIME_B', stamp);
  const later = await again(host);
  expect(owned()).toEqual([1005]);
  await again(later);
  expect(owned(), 'a second start on the same day').toEqual([1005]);
});

test('the cat is content with all goods, or while a tool works', async () => {
  await start(testHost(AGREED));
  for (const id of [1001, 1002, 1003, 1004]) Lite.data.addCatData(id);
  expect(Lite.data.getIsCatMoodMax()).toBe(false);
  Lite.data.addCatToolsTime(10002, 2);
  expect(Lite.data.getIsCatMoodMax()).toBe(true);
  Lite.data.subCatToolsTime(10002);
  Lite.data.subCatToolsTime(10002);
  expect(Lite.data.getIsCatMoodMax()).toBe(false);
  Lite.data.addCatData(1005);
  expect(Lite.data.getIsCatMoodMax()).toBe(true);
});

test('using a tool that the player does not have changes nothing', async () => {
  await start(testHost(AGREED));
  const changes: number[] = [];
  bus.addListener('CAT_TOOLS_CHANGE', changes, (id) => changes.push(id));
  Lite.data.subCatTools(10001);
  Lite.data.addCatTools(10001);
  Lite.data.subCatTools(10001);
  Lite.data.subCatTools(10001);
  expect(Lite.data.getCatToolsById(10001)).toBe(0);
  expect(changes).toEqual([10001, 10001]);
});

test('the tools work one after the other, even after a restart', async () => {
  const host = await start(testHost(AGREED));
  const left = () => [10001, 10002].map((id) => Lite.data.getCatToolsTimeById(id) ?? 0);
  const use = (id: number, seconds: number) => {
    Lite.data.addCatToolsTime(id, seconds);
    bus.sendEventImmediately('USE_CAT_TOOLS', id);
  };
  use(10001, 5);
  pass(2.5);
  use(10002, 4);
  expect(left()).toEqual([3, 4]);
  pass(3.5);
  expect(left()).toEqual([0, 4]);
  // The next tool starts a second later.
  pass(1);
  expect(left()).toEqual([0, 4]);
  pass(1);
  expect(left()).toEqual([0, 3]);
  sleep(3600);
  await again(host);
  const [, now] = left();
  pass(60);
  expect(now).toBeGreaterThan(1);
  expect(left()).toEqual([0, 0]);
  expect(Lite.myGame.mUseCatToolsTimeId).toBe(null);
  use(10002, 3);
  pass(1.5);
  expect(left()).toEqual([0, 2]);
});
