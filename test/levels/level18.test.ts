// A protective film for a tablet: which mistakes the level forgives, and how it warns.

import { expect, test } from 'vitest';
import { distance, type Point } from '../../src/engine';
import { isDrawnAt } from '../../src/gameform/script/bench/layers';
import { Grip } from '../../src/play/grip';
import type { LivingCat } from '../../src/resources/cat/living';
import { Lite } from '../../src/script/framework/Lite';
import { from, hand } from '../support/bench';
import { enterWithHand } from '../support/levels';

/** Drops the film this far to the right of its place. */
const lay = (aside: number) => () => {
  const { x, y } = hand.find('平板').toWorld();
  hand.drag('手膜', { x: x + aside, y });
};
const use = (packet: string) => () => hand.rub(packet, '平板', { mark: '' });
/** Presses the sticker on both halves of the glass. Only a little dust is left then. */
const dab = () => {
  const { x, y } = hand.find('平板').toWorld();
  for (const aside of [-150, 150]) hand.drag('粘纸', { x: x + aside, y });
};
const hurry = () => {
  dab();
  lay(0)();
};
/** Presses the sticker only once, near the edge, which leaves much of the dust. Then lays the film. */
const rush = () => {
  const { x, y } = hand.find('平板').toWorld();
  hand.drag('粘纸', { x: x - 240, y: y + 120 });
  lay(0)();
};
/** Washes the upper two thirds of the glass. */
const wash = () => {
  const { x, y } = hand.find('平板').toWorld();
  const way: [number, number][] = [
    [-220, 130],
    [220, 130],
    [220, -30],
    [-220, -30],
  ];
  hand.drag('酒精棉', ...way.map(([aside, up]) => ({ x: x + aside, y: y + up })));
};
const washAndDry = async () => {
  wash();
  await use('擦布')();
};

test.each<[what: string, steps: number, does: () => Promise<void> | void, isFine: boolean]>([
  ['the scraper is used first', 0, use('刮板'), false],
  ['a packet is only tapped', 1, () => hand.tap('刮板'), true],
  ['a used packet is tapped', 2, () => hand.tap('酒精棉'), true],
  ['a used packet is used again', 2, use('酒精棉'), true],
  ['the sticker is used before the glass is washed', 0, use('粘纸'), false],
  ['the sticker is used again later', 3, use('粘纸'), true],
  ['the glass is dried while a few prints are left', 0, washAndDry, true],
  ['the film is laid over a little dust', 2, hurry, true],
  ['the film is laid over much dust, but some is gone', 2, rush, true],
  ['the film is laid before any dust is gone', 2, lay(0), false],
  ['the film lies far beside its place', 3, lay(64), false],
  ['the film lies a little beside its place', 3, lay(48), true],
])('if %s, the level continues: $3', async (_what, steps, does, isFine) => {
  const map = await from(18, steps);
  await does();
  expect(map.isWon).toBe(false);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(!isFine);
});

test('the film goes back to the tray from dusty glass, and can be laid later', async () => {
  const map = await from(18, 2);
  rush();
  hand.wait(0.5);
  dab();
  lay(0)();
  expect(map.itemNumCur).toBe(4);
});

test('the film stays small under a finger that only rests on it', async () => {
  await from(18, 0);
  const film = hand.find('手膜');
  const { scale } = film;
  const grip = new Grip(film, film.toWorld());
  hand.wait(0.5);
  expect(film.scale).toBe(scale);
  grip.release();
});

test('after washing, the ring marks a print, not clean glass', async () => {
  const map = await from(18, 0);
  wash();
  hand.wait(0.5);
  const ring = hand.find('rest');
  const [prints] = map.named('爪印');
  expect(isDrawnAt(prints!, ring.inSpaceOf(prints!))).toBe(true);
});

test('a wrong packet over the glass makes the owner frown, and ruins the glass only when it is dropped there', async () => {
  const { hand, map, thing } = await enterWithHand(18);
  const glass = hand.find('平板').toWorld();
  hand.tap('擦布');
  hand.tap('手膜');
  await hand.rub('酒精棉', '湿');
  expect(map.itemNumCur).toBe(1);
  // Using the same packet again does no harm.
  await hand.rub('酒精棉', '平板');

  const scraper = thing('刮板');
  const home = scraper.toWorld();
  const owner = hand.find('主人') as LivingCat;
  const grip = new Grip(scraper, home);
  expect(owner.front.motion).toBe('daiji');
  grip.go(glass);
  expect(owner.front.motion).toBe('qi');
  grip.go(home);
  grip.release();
  hand.wait(1.5);
  expect([owner.front.motion, Lite.myGame.isGameOver]).toEqual(['daiji', false]);

  hand.drag(scraper, glass);
  hand.wait(1.5);
  expect(Lite.myGame.isGameOver).toBe(true);
  expect(['wrong', 'right'].map((mark) => hand.find(mark).parent!.name)).toEqual(['刮板', '擦布']);
});

test('while dust is left, each drop of the sticker shows at once where to press it next', async () => {
  await from(18, 2);
  const spots = [hand.find('平板').toWorld()];
  for (let drop = 0; drop < 2; drop++) {
    hand.drag('粘纸', spots.at(-1)!);
    hand.wait(0.9);
    const shown = hand.find('样子');
    spots.push(shown.toWorld());
    hand.wait(0.3);
    expect(shown.toWorld(), 'the hand rubs').toEqual(spots.at(-1));
  }
  const [middle, next, last] = spots as [Point, Point, Point];
  expect([distance(middle, next) > 100, distance(next, last) > 100]).toEqual([true, true]);
});

test('after the last dust, nobody shows any more how to use the sticker', async () => {
  await from(18, 2);
  dab();
  expect(hand.findAll('样子')).toEqual([]);
});
