// Tests the toy stage: how the cat moves, what kills it, and what clears a map.

import { expect, test } from 'vitest';
import { clock, isMoving, world } from '../../src/engine';
import { begin, catNow, hold, knock, walkThrough } from '../../src/levels/level73/plays';
import type { levelMap73 } from '../../src/levels/level73/rules';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { heard } from '../support/game';
import { enterWithHand } from '../support/levels';

/** Starts a map by its position in the order of play, counted from 0. */
async function start(at = 0) {
  const { hand, map } = await enterWithHand<levelMap73>(73);
  // The third map needs both earlier ones to be cleared in order, so start(2) walks through the
  // first and then knocks in the second.
  if (at > 0) await walkThrough(hand);
  if (at > 1) await knock(hand);
  begin(hand);
  // Empties the shared list of sounds in place, so that those of the earlier maps are not counted.
  heard.length = 0;
  return { hand, map };
}

const cat = () => Lite.entity.getAllEntity('level73Cat')[0];

/** Returns the greatest height of the cat within this time. */
function highest(hand: Hand, seconds: number) {
  let top = Number.NEGATIVE_INFINITY;
  for (let left = seconds; left > 0; left -= 1 / 30) {
    // The cat may vanish during the measurement. The greatest height so far is then kept, and the
    // clock still runs on to the end.
    top = Math.max(top, catNow()?.y ?? top);
    hand.wait(1 / 30);
  }
  return top;
}

test('a forbidden jump kills the cat at the top, and the next cat starts without a comment', async () => {
  const { hand } = await start();
  const { y } = catNow()!;
  hand.tap('jump');
  // Measuring also lets 0.6 seconds pass, so the state below is that of a cat which has already
  // reached the top.
  expect(highest(hand, 0.6) - y).toBeGreaterThan(180);
  expect(cat()!.state).toBe('DIE');
  hand.wait(1);
  // The dead cat is gone after a second, and begin brings the next one, which must stand silent.
  expect(catNow()).toBeUndefined();
  begin(hand);
  expect([cat()!.state, cat()!.dialog.active]).toEqual(['AWAIT', false]);
});

test('the cat walks and jumps at the same time, with keys or two thumbs, and jumps only once until it lands', async () => {
  const { hand } = await start(1);
  // Each entry presses walking and jumping together and returns the function that lets go again,
  // so the same checks can run for both ways of playing.
  const press = {
    keys: () => {
      world.keys.press('d');
      world.keys.press('j');
      return () => world.keys.releaseAll();
    },
    thumbs: () => {
      for (const [id, name] of [
        [1, 'right'],
        [2, 'jump'],
      ] as const)
        world.fingers.start(id, hand.find(name).toWorld());
      return () => world.fingers.cancelAll();
    },
  };
  for (const down of [press.keys, press.thumbs]) {
    const from = catNow()!.position;
    heard.length = 0;
    const up = down();
    hand.wait(0.2);
    // This tap comes 0.2 seconds into the jump. It must not start another one, which the single
    // jump sound confirms.
    hand.tap('jump');
    expect(highest(hand, 0.5) - from.y).toBeGreaterThan(200);
    expect(heard.filter((sound) => sound === '猫跳')).toHaveLength(1);
    up();
    hand.wait(0.4);
    expect(catNow()!.x - from.x).toBeGreaterThan(180);
    const { x } = catNow()!;
    hand.wait(0.3);
    // The exact same x after 0.3 more seconds proves that the cat stands still once the keys or
    // thumbs are up.
    expect(catNow()!.x).toBe(x);
    // Walks back to the left, so that the second way of playing has room to the right as well.
    hold(hand, 'left', () => catNow()!.x < -440);
  }
});

test('the cat climbs the curtain up to the pelmet, and comes down again', async () => {
  const { hand } = await start(1);
  const { y } = catNow()!;
  // mUpMove is true while the cat climbs. The first hold ends when it enters the curtain, the
  // second when it leaves it at the top.
  hold(hand, 'right', () => cat()!.mUpMove);
  expect(catNow()!.angle).toBe(90);
  hold(hand, 'right', () => !cat()!.mUpMove);
  expect(catNow()!.y - y).toBeGreaterThan(380);
  hand.wait(1);
  expect([catNow()!.angle, Math.round(catNow()!.y - y)]).toEqual([0, 0]);
  hold(hand, 'right', () => cat()!.mUpMove);
  // Turning back on the curtain before the top must also set the cat upright again.
  hold(hand, 'left', () => catNow()!.x < 400);
  expect(catNow()!.angle).toBe(0);
});

test('the soft bed kills the cat and changes the notice; the house also opens after three slow knocks', async () => {
  const { hand, map } = await start(1);
  const notice = () => hand.find('title').children.find(({ active }) => active)!.name;
  // Walks to the place under the things that hang above, jumps there and waits for what comes
  // down.
  const jumpUnder = (wait: number) => {
    hold(hand, 'right', () => catNow()!.x > -20);
    hand.tap('jump');
    hand.wait(wait);
  };
  expect(notice()).toBe('困了进窝');
  jumpUnder(1);
  hand.tap('jump');
  hand.wait(3);
  expect(hand.findAll('catHouse')).toHaveLength(0);
  // The cat may already have been removed when this is evaluated, hence the optional access.
  hold(hand, 'left', () => cat()?.state === 'DIE');
  expect([notice(), hand.findAll('1')]).toEqual(['禁止睡猫窝', [expect.anything()]]);
  hand.wait(1.2);
  begin(hand);
  expect(hand.findAll('1')).toEqual([]);
  // The changed notice outlives the cat: it is still there for the next one, while the remark of
  // the death is gone.
  expect(notice()).toBe('禁止睡猫窝');
  jumpUnder(1);
  hand.tap('jump');
  hand.wait(2.2);
  // The three knocks are 1.2 and 1.3 seconds apart. After the second the house is still shut and
  // asks who is there, and 0.4 seconds after the third it is open.
  hand.tap('catHouse');
  hand.wait(1.2);
  hand.tap('catHouse');
  hand.wait(0.5);
  const isOpen = () => !hand.find('catHouse').child('logo')!.active;
  expect([isOpen(), hand.find('catHouse').child('who')!.active]).toEqual([false, true]);
  hand.wait(0.8);
  hand.tap('catHouse');
  hand.wait(0.4);
  expect(isOpen()).toBe(true);
  hold(hand, 'right', () => map.itemNumCur === 2);
  expect(map.itemNumCur).toBe(2);
});

test.each([
  ['left', 'DIE'],
  ['right', 'AWAIT'],
] as const)('after the soft bed has landed on the cat, walking to the %s leads to the state %s', async (way, state) => {
  const { hand } = await start(1);
  hold(hand, 'right', () => catNow()!.x > -70);
  hand.tap('jump');
  hand.wait(2.5);
  const from = catNow()!.x;
  // Ends either with the death of the cat or after it has walked more than 130, so the row with
  // the right arrow cannot run on forever.
  hold(hand, way, () => cat()!.state === 'DIE' || Math.abs(catNow()!.x - from) > 130);
  expect(cat()!.state).toBe(state);
});

test('in the third map, any touch kills the cat, even on a button or while the cat eats', async () => {
  const { hand, map } = await start(2);
  // The first round touches a button one second after the start, the second touches the mask after
  // 15 seconds, while the cat eats.
  for (const [wait, where] of [
    [1, 'right'],
    [15, 'mask'],
  ] as const) {
    hand.wait(wait);
    hand.tap(where);
    hand.wait(0.5);
    expect(cat()!.state).toBe('DIE');
    hand.wait(1);
    begin(hand);
  }
  // A cat that dies during its last bite has not cleared the map.
  for (let seconds = 0; seconds < 40 && heard.filter((sound) => sound === '吃').length < 3; seconds += 0.1)
    hand.wait(0.1);
  // A last bite ends 2.5 seconds after its sound, so the touch at 1.6 seconds comes before the map
  // is cleared. The count must stay at 2.
  hand.wait(1.6);
  hand.tap('mask');
  hand.wait(2);
  expect([map.itemNumCur, Lite.myGame.isGameOver]).toEqual([2, false]);
});

test('a rock that is still falling when the third map is won does not hit the cat', async () => {
  const { hand, map } = await start(2);
  // The last bite ends 2.5 seconds after its sound.
  hand.until(() => heard.filter((sound) => sound === '吃').length === 2, 40);
  // The touch comes 2.3 seconds after the sound, about 0.2 seconds before the win. The rock it
  // sets off is still in the air when the map is won.
  hand.wait(2.3);
  hand.tap('mask');
  hand.wait(3);
  expect([map.isWon, cat()!.state]).toEqual([true, 'MOVE']);
});

test('in the third map, keys neither move the cat nor stop it while it walks by itself', async () => {
  const { hand } = await start(2);
  const { x, y } = catNow()!;
  for (const key of ['a', 'd', 'j']) {
    world.keys.press(key);
    hand.wait(0.2);
    // No key may move the cat, neither sideways nor upwards.
    expect(catNow()).toMatchObject({ x, y });
    world.keys.releaseAll();
  }
  // Waits until the cat sets off by itself, 20 seconds at most.
  for (let seconds = 0; seconds < 20 && catNow()!.x === x; seconds += 0.1) hand.wait(0.1);
  const from = catNow()!.x;
  // Pressing and releasing at once would end a walk that the player steers. This one has to go on,
  // by more than 60 in 0.3 seconds.
  world.keys.press('d');
  world.keys.releaseAll();
  hand.wait(0.3);
  expect(catNow()!.x - from).toBeGreaterThan(60);
});

test('the third map is over before a phone dims its screen', async () => {
  const { hand, map } = await start(2);
  hand.until(() => map.isWon, 40);
  // The difference is the time without a touch at the moment of the win. The cat acts by itself in
  // this map, so the player has no reason to touch the screen.
  expect(clock.play - world.fingers.last).toBeLessThan(22);
});

test('the right arrow hops while the player holds the left one, but not while it is held itself', async () => {
  const { hand, map } = await start();
  const hops = (held: string) => {
    const finger = hand.press(held);
    // The button shrinks for a moment.
    hand.wait(0.5);
    // The guide reminds sooner of what it has just reminded of.
    map.guide.remindOf(map.btnRight);
    // The wait gives up after 3 seconds without an error, so the movement is read once more to
    // tell which way it ended, and before the finger is lifted.
    hand.until(() => isMoving(map.btnRight), 3);
    const isHopping = isMoving(map.btnRight);
    finger.lift();
    return isHopping;
  };
  expect([hops('right'), hops('left')]).toEqual([false, true]);
});
