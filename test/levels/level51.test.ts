// Tests the car park: how the car reacts to its controls, when it is parked, and the calls.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, isMoving, polar, world } from '../../src/engine';
import { BAYS } from '../../src/levels/level51/places';
import plays51, { park, shift } from '../../src/levels/level51/plays';
import { level51PutItem, type levelMap51 } from '../../src/levels/level51/rules';
import { Follower } from '../../src/play/follower';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { enterWithHand, handThat, play } from '../support/levels';

const start = () => enterWithHand<levelMap51>(51);

let fingers = 7000;

/** Holds a control for this many seconds, on a display with this frame rate. */
function hold(hand: Hand, name: string, seconds: number, frames = 60) {
  world.fingers.start(++fingers, hand.find(name).toWorld());
  for (let i = 0; i < Math.round(seconds * frames); i++) world.step(1 / frames);
  world.fingers.end(fingers);
}

/** Turns the steering wheel by these degrees, step by step. Returns a function that releases it. */
function turn(hand: Hand, degrees: number, steps = 10) {
  const { x, y } = hand.find('steeringWheel').toWorld();
  const at = (angle: number) => {
    const rim = polar(90, 90 + angle);
    return { x: x + rim.x, y: y + rim.y };
  };
  world.fingers.start(++fingers, at(0));
  for (let i = 1; i <= steps; i++) {
    world.fingers.move(fingers, at((degrees * i) / steps));
    world.step(1 / 60);
  }
  return () => world.fingers.end(fingers);
}

test('the car has the same speed on every display, and does not exceed its maximum', async () => {
  const ways: number[] = [];
  for (const frames of [30, 60, 120]) {
    const { hand, map } = await start();
    const from = map.myCarNode.x;
    shift(hand, 'd');
    hold(hand, 'gas', 1.5, frames);
    expect(map.car.currentSpeed).toBe(2);
    ways.push(map.myCarNode.x - from);
  }
  expect(Math.max(...ways) - Math.min(...ways)).toBeLessThan(8);
});

test('each 40 degrees of the wheel turn a moving car by 2 degrees, in reverse the other way, and a standing car not at all', async () => {
  const { hand, map } = await start();
  const { myCarNode: car } = map;
  const turned: number[] = [];
  for (const [gear, degrees] of [
    ['n', 40],
    ['d', 40],
    ['d', -400],
    ['r', 40],
  ] as const) {
    shift(hand, gear);
    const from = car.angle;
    turn(hand, degrees)();
    hand.wait(0.6);
    turned.push(Math.round((car.angle - from) * 10) / 10);
  }
  expect(turned).toEqual([0, 2, -20, -2]);
});

test('the wheel can be turned while a thumb rests on it', async () => {
  const { hand, map } = await start();
  shift(hand, 'd');
  world.fingers.start(++fingers, hand.find('steeringWheel').toWorld());
  hand.wait(0.5);
  const { angle } = map.myCarNode;
  turn(hand, 40)();
  expect(map.myCarNode.angle - angle).toBeCloseTo(2);
});

test('the car continues to turn until the wheel is released, even after more than two turns of the wheel', async () => {
  const { hand, map } = await start();
  shift(hand, 'd');
  const letGo = turn(hand, 800, 80);
  const { angle } = map.myCarNode;
  hand.wait(0.5);
  expect(map.myCarNode.angle).toBeGreaterThan(angle + 20);
  letGo();
  const after = map.myCarNode.angle;
  hand.wait(0.5);
  expect(map.myCarNode.angle).toBe(after);
});

test('the car stands when a window closes, and then drives off slowly', async () => {
  const { hand, map } = await start();
  shift(hand, 'd');
  hold(hand, 'gas', 1.5);
  hand.tap('btnTips');
  await settle();
  hand.wait(0.6);
  const { x } = map.myCarNode;
  hand.tap('tipsNode/view/btnClose');
  hand.wait(1);
  expect(map.myCarNode.x).toBe(x);
  // A standing car cannot be steered.
  expect(map.dueThings).toEqual([map.gasNode]);
  hold(hand, 'gas', 0.25);
  expect(map.car.currentSpeed).toBeLessThan(0.5);
});

test('a car that is outside of a smaller window can come back', async () => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  const { hand, map } = await start();
  world.resize(844 / 390);
  map.myCarNode.set({ x: -730, y: 28 });
  world.resize(DESIGN.width / DESIGN.height);
  shift(hand, 'r');
  hold(hand, 'gas', 1);
  expect(map.myCarNode.x).toBe(-730);
  shift(hand, 'd');
  hold(hand, 'gas', 1);
  expect(map.myCarNode.x).toBeGreaterThan(-700);
});

test('a tyre stop holds the car until it leaves in the other direction', async () => {
  const { hand, map } = await start();
  const { myCarNode: car } = map;
  const [, y, angle] = BAYS.mycar;
  car.set({ x: 540, y, angle });
  shift(hand, 'd');
  hold(hand, 'gas', 1);
  const { x } = car;
  shift(hand, 'd');
  hold(hand, 'gas', 1);
  expect(car.x).toBe(x);
  shift(hand, 'r');
  hand.wait(1);
  expect(car.x).toBeLessThan(x - 8);
  expect(Lite.myGame.isGameOver).toBe(false);
});

test('at the edge of the window, the player is told to change gear', async () => {
  const { hand, map } = await start();
  shift(hand, 'r');
  hold(hand, 'gas', 0.2);
  expect(map.dueThings).toEqual([map.gasNode]);
  hold(hand, 'gas', 4);
  expect(map.dueThings).toEqual([map.gearSliderNode]);
  shift(hand, 'd');
  hand.wait(0.1);
  expect(map.dueThings).toEqual([map.wheelNode]);
});

test('a player who only follows the guiding hand parks all cars', async () => {
  const { map } = await start();
  new Follower().play();
  expect(map.isWon).toBe(true);
});

test.each([
  ['d', 'no reminder appears'],
  ['n', 'the player is reminded to change gear'],
])('while the gas pedal is held in gear %s, %s', async (gear) => {
  const { hand, map } = await start();
  const { position } = map.myCarNode;
  shift(hand, gear);
  world.fingers.start(++fingers, hand.find('gas').toWorld());
  for (let seconds = 0; seconds < 12; seconds++) {
    hand.wait(1);
    map.myCarNode.position = position;
  }
  expect(map.guide.turn > 0).toBe(gear === 'n');
});

test("a tap on another car shakes it, unless the player's car is beside it", async () => {
  const { hand, map, thing } = await start();
  const [near, far] = [thing('car1'), thing('car3')];
  map.myCarNode.set({ x: near.x - 144, y: near.y });
  hand.wait(0.3);
  const shakes = [near, far].map((car) => {
    const { x } = car;
    hand.tap(car);
    return car.x !== x;
  });
  hand.wait(1.5);
  expect([shakes, map.isPlaying]).toEqual([[false, true], true]);
});

test.each([
  [0, -90, true],
  [50, 90, true],
  [0, 450, true],
  [0, -274, true],
  [0, -80, false],
  [0, 0, false],
  [-70, -90, false],
])(
  '%i units beside the middle of its bay and at %i degrees, the car can be parked: %s',
  async (beside, angle, isRight) => {
    const { hand, map } = await start();
    const [x, y] = BAYS.mycar;
    map.myCarNode.set({ x: x + beside, y, angle });
    shift(hand, 'p');
    hand.wait(0.5);
    expect(map.carDataShareScript.parkState).toBe(isRight);
    expect(map.itemNumCur).toBe(isRight ? 1 : 0);
  },
);

test.each([
  [540, 78, -70, 'r'],
  [540, 120, -90, 'r'],
  [540, 78, 70, 'd'],
  [300, 78, -70, 'd'],
])('if the car cannot be parked at %i, %i and %i degrees, the pointer shows the gear %s', async (x, y, angle, gear) => {
  const { hand, map } = await start();
  map.myCarNode.set({ x, y, angle });
  shift(hand, 'p');
  hand.wait(0.5);
  const { pointerNode, gearSliderNode } = map;
  const distanceTo = (name: string) => Math.abs(gearSliderNode.child(name)!.x - pointerNode.x);
  expect(['p', 'r', 'n', 'd'].sort((a, b) => distanceTo(a) - distanceTo(b))[0]).toBe(gear);
});

test('the gear lever can be used while it hops', async () => {
  const { hand, map } = await start();
  const slider = map.gearSliderNode;
  const reverse = slider.child('r')!.toWorld();
  hand.tap('mycar');
  for (let i = 0; i < 15; i++) {
    hand.wait(0.1);
    hand.tap(reverse);
    expect(slider.child('r')!.active).toBe(true);
  }
});

/** Honks three times, and opens the phone. */
function ask(hand: Hand) {
  for (let i = 0; i < 3; i++) {
    // A real finger slides a little.
    const { x, y } = hand.find('steeringWheel').toWorld();
    hand.drag({ x, y }, { x: x + 11, y: y + 13 });
    hand.wait(0.8);
  }
  hand.tap('phoneBtn');
  hand.wait(0.6);
}

test('the rescue service parks all other cars; then parking the last car wins the level', async () => {
  const { hand, map } = await start();
  ask(hand);
  hand.tap('sos');
  hand.wait(6);
  expect(map.itemNumCur).toBe(8);
  for (const { name, x, y } of map.things.filter((car) => car !== map.myCarNode)) {
    expect([name, x, y]).toEqual([name, ...BAYS[name as 'car1'].slice(0, 2)]);
  }
  expect(map.things.every((car) => car.getComponent(level51PutItem)!.isPutOver === (car !== map.myCarNode))).toBe(true);
  await park(hand);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('calling the wrong number loses the level', async () => {
  const { hand, map } = await start();
  ask(hand);
  hand.tap('xiaogaga');
  hand.wait(5.3);
  expect([map.isPlaying, hand.findAll('callstate').length]).toEqual([false, 1]);
  hand.wait(0.5);
  expect([Lite.myGame.isGameOver, hand.findAll('callstate').length]).toEqual([true, 0]);
});

test('after all cars are parked, the time cannot run out while the player looks at the phone', async () => {
  const { hand, happens } = handThat('6 xiaogaga (tap)', (hand) => {
    hand.wait(200);
    expect(hand.findAll('addTimeWindow')).toEqual([]);
    const contact = hand.find('xiaogaga');
    hand.until(() => isMoving(contact), 3);
    expect(isMoving(contact)).toBe(true);
  });
  expect(await play(51, hand, plays51.win)).toBe(true);
  expect(happens).toHaveBeenCalled();
});
