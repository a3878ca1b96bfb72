// Tests how the player hides a coin in radishes and a door: the colours of the brush, the halves of the radishes, and
// the layers on the door.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, isMoving, meet, world } from '../../src/engine';
import { levelScratchToolItem } from '../../src/gameform/script/bench/levelScratchToolItem';
import { linesLeft } from '../../src/play/grip';
import { from, hand, hold } from '../support/bench';

test('using a dry brush on a radish is a mistake', async () => {
  const map = await from(71, 4);
  // The brush goes straight to the paint layer without visiting a pot, so it carries no colour.
  hold(map, '毛笔', map.named('红毛笔3')[0]!).release();
  expect(map.errorStep).toBe(1);
});

test('the brush takes the colour of every pot into which it is dipped, even if it already has the colour that is needed', async () => {
  const map = await from(71, 4);
  const brush = map.thing('毛笔')!.getComponent(levelScratchToolItem)!;
  const pots = map.boxNode!.child('毛笔')!.children;
  const grip = hold(map, '毛笔', pots[0]!);
  const colours = [brush.colour];
  for (const pot of pots.slice(1)) {
    // The brush comes to the pot, stays for 0.2 seconds and is led there again. Resting at the pot
    // makes it a dip; the next test shows that merely passing one does not change the colour.
    grip.go(pot.toWorld());
    hand.wait(0.2);
    grip.go(pot.toWorld());
    colours.push(brush.colour);
  }
  // The pots are named after their colours. At step 4 the first of them, 3, is the one that is
  // needed, yet the brush still changes at the other two.
  expect(colours).toEqual(['3', '6', '11']);
});

test('the brush can fetch paint before the sanding is finished, and keeps its colour when it passes another pot', async () => {
  const map = await from(71, 3);
  const [glue] = map.named('红胶水');
  const points = linesLeft(glue!, 60);
  const sand = hold(map, '磨砂纸', glue!);
  // Sands about 60% of the points. The end of the slice may be a fraction and is cut off: of 11
  // points, 6.6 leaves the first 6.
  for (const point of points.slice(0, points.length * 0.6)) sand.go(point);
  sand.release();
  hand.wait(0.5);
  const [red, white] = map.boxNode!.child('毛笔')!.children;
  const grip = hold(map, '毛笔', red!);
  // Leads the brush past the white pot, at its left side and without a pause, on the way to the
  // radish.
  for (const y of [80, 0]) grip.go(white!.toWorld({ x: -60, y }));
  grip.go(glue!.toWorld());
  hand.wait(1);
  grip.release();
  // The level has moved on from step 3 to 4 although part of the sanding was left out, and
  // fetching paint early cost no mistake.
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 4]);
});

test('an item that misses its place lands on the bench below, and its place hops', async () => {
  const map = await from(71, 0);
  const coin = map.thing('钱')!;
  const { y } = coin;
  hand.drag('红上', hand.at(-300, 60));
  hand.wait(0.5);
  const spots = [hand.at(-420, y - 60), hand.at(-250, 40)];
  const lies = spots.map((spot) => {
    hand.drag(coin, spot);
    // The hopping is read right after the drop, before the wait in which the coin comes to rest.
    const isCalling = isMoving(hand.find('红/影钱'));
    hand.wait(0.8);
    // The coin must end straight below or above the point of the drop, at the height it had on the
    // bench. One spot is 60 lower than that, the other at a height of 40.
    return [isCalling, Math.round(coin.toWorld().x - spot.x), Math.round(coin.y)];
  });
  expect(lies).toEqual([
    [true, 0, y],
    [true, 0, y],
  ]);
  expect(map.itemNumCur).toBe(0);
});

test('the lower half of a radish can be moved with its contents until it is shut', async () => {
  const map = await from(71, 0);
  const [bowl] = map.named('下');
  const { x, y } = bowl!.toWorld();
  // The target is 200 higher than the bowl, and measured from where it stood at first. The
  // expected height stays y, so the bowl follows the finger sideways but not upwards.
  const push = (way: number) => {
    hand.drag(bowl!, { x: x + way, y: y + 200 });
    hand.wait(0.5);
    return bowl!.toWorld();
  };
  hand.drag('钱', '放钱');
  const coin = map.thing('钱')!;
  const before = coin.toWorld();
  const there = push(-150);
  expect([there.x < x - 100, there.y]).toEqual([true, y]);
  // The coin has to move by the same distance as the bowl, whatever that distance turns out to be.
  expect(coin.toWorld().x - before.x).toBeCloseTo(there.x - x);
  hand.drag('红上', '放红上');
  hand.wait(0.5);
  // The halves are shut by now, so this drag must leave the radish at the x to which it was pushed
  // before.
  hand.drag(map.part, hand.at(0, 0));
  expect([map.isAt('合红'), map.part.toWorld().x]).toEqual([false, there.x]);
});

test('while a layer of the door is partly done, using the next tool is no mistake, but using the tool after that is', async () => {
  const map = await from(71, 11);
  const [seeds] = map.named('门瓜子');
  const points = linesLeft(seeds!, 60);
  const pour = hold(map, '瓜子', seeds!);
  // Pours over about 70% of the points: enough to count as begun, but the step stays at 11, as the
  // check below confirms.
  for (const point of points.slice(0, points.length * 0.7)) pour.go(point);
  pour.release();
  hand.wait(0.5);
  hold(map, '胶水', seeds!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 11]);
  // The scraper comes after the glue, so it skips a layer, and that is a mistake even though the
  // seeds are begun.
  hold(map, '刮刀', seeds!).release();
  expect(map.errorStep).toBe(1);
});

test.each([
  ['while the white radish is partly painted, using the seeds is no mistake', 9, '白毛笔6', '6', 0],
  ['while the red radish is partly painted, using them is a mistake', 4, '红毛笔3', '3', 1],
])('%s', async (_what, step, layer, colour, mistakes) => {
  const map = await from(71, step);
  const [paint] = map.named(layer);
  // The grip starts at the pot with the colour of this row, so the brush is dipped before it
  // touches the radish. Half of the points leave the layer unfinished, and the step must not
  // change.
  const brush = hold(map, '毛笔', map.boxNode!.child('毛笔')!.child(colour)!);
  const points = linesLeft(paint!, 40);
  for (const point of points.slice(0, points.length / 2)) brush.go(point);
  brush.release();
  hold(map, '瓜子', paint!).release();
  expect([map.itemNumCur, map.errorStep]).toEqual([step, mistakes]);
});

test('while a radish is still open, using the glue is no mistake, but using the sandpaper is', async () => {
  const map = await from(71, 1);
  hold(map, '胶水', map.part).release();
  expect(map.errorStep).toBe(0);
  hold(map, '磨砂纸', map.part).release();
  expect(map.errorStep).toBe(1);
});

test('on a phone, the clock covers neither the patch on the door nor the ring around it', async () => {
  // The world is shared by the tests, so its shape is restored. This is registered before the
  // change and also runs if an expectation fails.
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(844 / 390);
  const map = await from(71, 15);
  hold(map, '毛笔', map.boxNode!.child('毛笔')!.child('11')!);
  const clock = hand.find('btnAddCountdownTime');
  expect(meet(map.named('门毛笔11')[0]!, clock)).toBe(false);
  // The ring has appeared by now, and pulses.
  hand.wait(0.4);
  // The pulse changes the size of the ring, so one look could miss its widest moment. It is
  // compared with the clock every 0.1 seconds for 0.6 seconds.
  for (let seconds = 0; seconds < 0.6; seconds += 0.1) {
    expect(meet(map.part.child('rest')!, clock)).toBe(false);
    hand.wait(0.1);
  }
});

test('the coin stays where it is while a tool is held over it', async () => {
  const map = await from(71, 0);
  const coin = map.thing('钱')!;
  const { position } = coin;
  const finger = hand.press('胶水');
  finger.glide(coin.toWorld());
  hand.wait(1.2);
  finger.lift(1);
  expect(coin.positionAtRest).toEqual(position);
});

test('the player can also bring the lower half of a radish to what belongs in it', async () => {
  const map = await from(71, 0);
  // Here the bowl is dragged and the coin and the upper half wait, the reverse of the usual way.
  // Each meeting must complete one step.
  const done = ['钱', '红上'].map((name) => {
    hand.drag(map.named('下')[0]!, map.thing(name)!);
    hand.wait(1);
    return map.itemNumCur;
  });
  expect(done).toEqual([1, 2]);
});

test('if the halves of a radish come together first, the coin hops, and then shuts them', async () => {
  const map = await from(71, 0);
  const [lower] = map.named('下');
  hand.drag(lower!, map.thing('红上')!);
  hand.wait(0.3);
  // Joining the halves without the coin completes nothing; the coin hops to show what is missing.
  expect([isMoving(map.thing('钱')!), map.itemNumCur]).toEqual([true, 0]);
  hand.drag('钱', lower!);
  hand.wait(1.5);
  // One drop of the coin raises the count from 0 to 2, since the halves, already together, shut by
  // themselves.
  expect(map.itemNumCur).toBe(2);
});

test('the ring around unfinished glue disappears when the glue is finished', async () => {
  const map = await from(71, 2);
  // Counts the rings instead of looking for one, so a second ring or one left behind would be
  // noticed.
  const rings = () => map.part.children.filter(({ name }) => name === 'rest').length;
  hold(map, '胶水', map.named('红胶水')[0]!).release();
  hand.wait(0.5);
  expect(rings()).toBe(1);
  await hand.rub('胶水', '红胶水', { mark: '' });
  hand.wait(0.5);
  expect([map.itemNumCur, rings()]).toEqual([3, 0]);
});
