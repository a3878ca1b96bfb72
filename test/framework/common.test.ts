// The small helpers of `Common`.

import { expect, test } from 'vitest';
import { Component, Node, Sprite, seedRandom, WHITE, world } from '../../src/engine';
import { EntityLogic } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { Common } from '../../src/templates/framework/Common';
import { AGREED, expectFault, pass, start, testHost } from '../support/game';

// Checks helpers of `Common` mainly by comparing a call's result with a written-out value, in
// tables of cases. Random helpers are run after a fixed seed, thousands of times where a
// distribution matters, and their counts are rounded to thousands. The pixel, screen shake and
// coin tests need live nodes, so they build them and, for the last two, start the game and step
// its clock by hand with `pass`. In those two tests the order of calls matters, because later
// expectations build on time that has already passed.
test.each([
  [0, '00:00', '00a00'],
  [59.9, '00:59.9', '00a59'],
  [60, '01:00', '01a00'],
  [3599, '59:59', '59a59'],
  [3600, '60:00', '60a00'],
  [6300, '105:00', '105a00'],
  [Number.NaN, '00:00', '00a00'],
])('%d seconds are %j as text, and %j for picture digits', (seconds, text, digits) => {
  // The two formats treat fractions differently: 59.9 keeps its fraction in the text but becomes
  // `59` in the picture digits. Neither rolls over into hours, so 6300 seconds are 105 minutes.
  // `NaN` counts as zero.
  expect([Common.secondToDate(seconds), Common.secondToDate3(seconds)]).toEqual([text, digits]);
});

// Months count from 0 in `Date`, so 2 is March. Month and day are both padded to two digits.
test('`formatTime` formats a date', () => expect(Common.formatTime(new Date(2031, 2, 5))).toBe('2031/03/05'));

// The number 0 is a value, not an empty one, and an object counts as filled once it has a key,
// even if the value under it is 0.
test.each([
  [null, true],
  ['', true],
  [{}, true],
  [{ 10001: 0 }, false],
  [0, false],
])('%j is empty: %s', (value, empty) => expect(Common.isEmpty(value)).toBe(empty));

test('`randomNumBoth` returns the ends of its range half as often as the numbers between them', () => {
  // The fixed seed makes the counts repeatable, so the rounded comparison below cannot fail by
  // chance.
  seedRandom(3);
  const counts = [0, 0, 0];
  // Adding 1 turns the results -1, 0 and 1 into the indexes 0, 1 and 2.
  for (let i = 0; i < 4000; i++) counts[Common.randomNumBoth(-1, 1) + 1]!++;
  // Of 4000 draws, about 1000 fall on either end and 2000 on the middle, which gives 1, 2, 1 in
  // thousands.
  expect(counts.map((count) => Math.round(count / 1000))).toEqual([1, 2, 1]);
  const drawn = Common.getRandomArrayElements([1, 2, 3, 4, 5], 4);
  // A set drops duplicates, so a size of 4 shows that no element was drawn twice.
  expect(new Set(drawn).size).toBe(4);
});

test('a hidden node has no visible pixels', () => {
  const parent = new Node('parent');
  const node = new Sprite('node', WHITE, { width: 4, height: 2 });
  world.scene.add(parent.add(node));
  // The sprite has 4 × 2 pixels with four channels, so 32 values. Dropping the zeros first means
  // that the count also proves that no channel is empty.
  expect(Common.getPixelsData(node)?.filter(Boolean)).toHaveLength(4 * 2 * 4);
  // The sprite itself stays active. Hiding its parent must be enough, and the result is then null
  // and not an empty array.
  parent.active = false;
  expect(Common.getPixelsData(node)).toBe(null);
});

/**
 * The collider's points move by the offset, then scale, then shift with the node: (0, 0) becomes
 * ((0 - 10) × 2 + 100, 0) = (80, 0). The other corners land at (160, 0) and (80, 80).
 */
const triangle = () => ({
  node: new Node('collider', { x: 100, scale: 2 }),
  points: [
    { x: 0, y: 0 },
    { x: 40, y: 0 },
    { x: 0, y: 40 },
  ],
  offset: { x: -10, y: 0 },
});

// Some rows pin down limits. A full day of 86400 seconds gives an empty text, and a frame of 5000
// ms counts as 16.67 ms for speed, while 100 ms still counts fully for rotation. Distances to the
// polygon are in the collider's own units: (74, -8) is 6 and 8 away from the corner (80, 0), so 10
// in the world and 5 at scale 2.
test.each<[name: keyof typeof Common, given: unknown[], wanted: unknown]>([
  ['secondToDate1', [3661], '01:01:01'],
  ['secondToDate1', [86399.9], '23:59:59'],
  ['secondToDate1', [86400], ''],
  ['secondToDate1', [Number.NaN], '00:00:00'],
  ['millisecondToDate', [61_500], '01:01'],
  ['formatAttack', [9998], '9998'],
  ['formatAttack', [9999], '10K'],
  ['formatAttack', [1_234_567], '1235K'],
  ['formatAttack', [5e22], '50B'],
  ['formatDiamond', [5e10], '50000M'],
  ['formatMoney', [1500], '1500'],
  ['numFixed', [1.2345, 2], 1.23],
  ['convertSpeedByDelta', [300, 20], 6],
  ['convertSpeedByDelta', [1000, 5000], 16.67],
  ['convertRotationByDelta', [90, 100], 9],
  ['isObject', [null], false],
  ['isObject', [[]], true],
  ['isRemote', ['https://x.example/a.png'], true],
  ['isRemote', ['prefab/ui/toastForm'], false],
  ['copy', [Object.create({ a: 1 }), { b: 2 }], { a: 1, b: 2 }],
  [
    'dist2DSqr',
    [
      { x: 1, y: 1 },
      { x: 4, y: 5 },
    ],
    25,
  ],
  ['threeOrderBezier', [0.5, { x: 0, y: 0 }, { x: 0, y: 8 }, { x: 8, y: 8 }, { x: 8, y: 0 }], { x: 4, y: 6 }],
  ['pointInPolygonCollider', [triangle(), { x: 90, y: 10 }], true],
  ['pointInPolygonCollider', [triangle(), { x: 150, y: 50 }], false],
  ['pointMinDistancePolygon', [triangle(), { x: 100, y: -6 }], 3],
  ['pointMinDistancePolygon', [triangle(), { x: 74, y: -8 }], 5],
  ['isWeChat', [], false],
  ['isQQPlay', [], false],
])('%s of %j is %j', (name, given, wanted) => {
  // The members have different signatures, so the cast gives them a common one. It does not detach
  // the method: `Common` is still `this` during the call.
  expect((Common[name] as (...given: unknown[]) => unknown)(...given)).toEqual(wanted);
});

test('changing a copy does not change the original', () => {
  const original = { list: [1] };
  // Both functions are called without `Common` as `this`. A shallow copy would share `list`, and
  // the 2 would then show up in `original`.
  for (const clone of [Common.deepCopy, Common.cloneObject]) clone(original).list.push(2);
  expect(original).toEqual({ list: [1] });
});

test('random numbers keep to their limits and weights', () => {
  seedRandom(5);
  const draw = (factor?: number) => {
    const counts = [0, 0, 0, 0, 0];
    // Subtracting 3 maps the results 3 to 7 to the indexes 0 to 4.
    for (let i = 0; i < 7000; i++) counts[Common.getRandomArr(3, 7, factor) - 3]!++;
    return counts.map((count) => Math.round(count / 1000));
  };
  // Without a factor, the middle number 5 takes practically all draws. A factor of 1 spreads them
  // evenly, about 1400 per number, which rounds to 1, and 0.5 lies between the two.
  expect([draw(), draw(1), draw(0.5)]).toEqual([
    [0, 0, 7, 0, 0],
    [1, 1, 1, 1, 1],
    [1, 1, 3, 1, 1],
  ]);
  expect([Common.randomToRatio(1, 3, 3), Common.randomToRatio(1, 3, 0)]).toEqual([true, false]);
  expect(Common.randName()).toMatch(/^[a-z]{8}[1-9]\d\d$/);
});

test('`FindComponent` finds a component at any depth', () => {
  class Badge extends Component {}
  const deep = new Node('deep').with(Badge);
  // The badge sits two levels below the root and behind a sibling without one, so the search has
  // to go past a dead end and then deeper.
  const root = new Node('root').add(new Node('aside'), new Node('middle').add(deep));
  expect(Common.FindComponent(Badge, root)?.node).toBe(deep);
  expect(Common.FindComponent(Badge)).toBe(null);
});

test('the screen shakes unless the player has turned this off', async () => {
  const { saved } = await start(testHost(AGREED));
  const { mainCamera } = Lite.myGame;
  const rest = mainCamera!.y;
  const heights = () => {
    Common.shakeEffect();
    pass(0.02);
    // The first height is measured during the shake, the second after it. The second is not
    // rounded, because the camera must return exactly to its resting place or repeated shakes
    // would make it drift.
    const up = mainCamera!.y - rest;
    pass(0.1);
    return [Math.round(up), mainCamera!.y - rest];
  };
  expect(heights()).toEqual([5, 0]);
  // The setting changes in the storage while the game runs, so `shakeEffect` has to notice it
  // without a new start.
  saved.set('VIBRATE_SWITCH', 'false');
  expect(heights()).toEqual([0, 0]);
});

test('coins appear around a point, or fly to their counter; `onDone` is called even without a coin prefab', async () => {
  await start(testHost(AGREED));
  const parent = new Node('purse');
  const target = new Node('counter', { x: 300 });
  world.scene.add(parent.add(target));
  const count = (name: 'coin' | 'homeCoin') => Lite.entity.getAllEntity(name).length;
  let counted = 0;
  Common.addHomeCoin(parent, target, () => counted++);
  // No prefab is registered yet, so the call above is expected to report a fault that names
  // `homeCoin`. Its `onDone` must still come, and the 2.2 seconds below leave time for it.
  expectFault('homeCoin');
  pass(2.2);
  for (const name of ['coin', 'homeCoin']) Lite.entity.addPrefab(name, () => new Node(name).with(EntityLogic));
  Common.addCoin(parent, { x: 50, y: 50 });
  expect([5, 6, 7, 8]).toContain(count('coin'));
  Common.addHomeCoin(parent, target, () => counted++);
  // The 1 stems from the first call, which had no coins. The second call has just put out its 30
  // coins and has not called back yet.
  expect([count('homeCoin'), counted]).toEqual([30, 1]);
  pass(1.1);
  // The coins are gone after 1.1 seconds, but the callback comes later, within the next 1.1
  // seconds.
  expect([count('homeCoin'), counted]).toEqual([0, 1]);
  pass(1.1);
  expect(counted).toBe(2);
});
