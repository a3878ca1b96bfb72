// Tests the fish on the chopping board: touches, dangers, and the offer of new lives.

import { expect, test } from 'vitest';
import { chancesAt, type levelMap47, turnsWith, yearsFor } from '../../src/levels/level47/rules';
import { Lite } from '../../src/script/framework/Lite';
import { heard, settle } from '../support/game';
import { enterWithHand } from '../support/levels';

const start = (seed?: number) => enterWithHand<levelMap47>(47, 3.5, seed);

test('dangers become more frequent, and the knife can come before, between or after the flames', () => {
  expect([19, 20, 29, 30, 40].map((second) => Object.values(chancesAt(second)))).toEqual([
    [50, 50],
    [70, 70],
    [70, 70],
    [90, 95],
    [100, 100],
  ]);
  expect([turnsWith(0), turnsWith(3)]).toEqual([
    [3, 0, 1, 2],
    [0, 1, 2, 3],
  ]);
  expect([yearsFor(0), yearsFor(1)]).toEqual([100, 99]);
});

test('a tap that slips a little makes the fish jump, a long swipe up moves it up, and any other swipe moves it down', async () => {
  const { hand, map } = await start();
  const { x, y } = hand.at(0, 0);
  const lanes: number[] = [];
  for (const [dx, dy] of [
    [0, 50],
    [18, -20],
    [0, 49],
    [0, -60],
    [0, 80],
    [0, 80],
    [0, 80],
    [-90, 0],
  ] as const) {
    hand.drag({ x, y }, { x: x + dx, y: y + dy });
    // A jump takes longer than a move to the next lane.
    hand.wait(dy === -20 ? 0.8 : 0.3);
    lanes.push(map.yIndex);
  }
  expect(lanes).toEqual([1, 1, 0, 0, 1, 2, 2, 1]);
  heard.length = 0;
  for (const name of ['up', 'up', 'jump']) {
    hand.tap(name);
    hand.wait(0.6);
  }
  expect(heard.filter((sound) => ['翻滚', '跳'].includes(sound))).toEqual(['翻滚', '翻滚', '跳']);
});

test('a swipe can begin on any button, but a finger that slips off a button has pressed it', async () => {
  const { hand, map } = await start();
  const { x, y } = hand.find('up').toWorld();
  const { width } = hand.find('up');
  const lanes: number[] = [];
  for (const [button, way] of [
    ['jump', 200],
    ['down', 300],
    ['jump', -200],
  ] as const) {
    const from = hand.find(button).toWorld();
    hand.drag(from, { x: from.x, y: from.y + way });
    hand.wait(0.3);
    lanes.push(map.yIndex);
  }
  hand.drag({ x: x + width / 2 - 10, y }, { x: x + width / 2 + 20, y: y - 10 });
  expect([...lanes, map.yIndex]).toEqual([1, 2, 1, 2]);
});

test('behind the hint, nothing hurts the fish, but the clock runs on', async () => {
  const { hand, map } = await start();
  hand.until(() => hand.findAll('fire1').length > 0, 60);
  const text = () => map.labCountdown.text;
  const before = text();
  hand.tap('btnTips');
  await settle();
  hand.wait(20);
  expect([hand.findAll('live').length, before.at(-2), text().at(-2)]).toEqual([3, '5', '3']);
});

test('the knife is visible a second before it comes, fire and knife both hurt, and one mistake costs one life', async () => {
  const hurts = new Set<string>();
  for (let seed = 1; seed < 9; seed++) {
    const { hand } = await start(seed);
    const count = (name: string) => hand.findAll(name).length;
    let [lives, hurt, raised, warned] = [count('live'), -1, 0, 0];
    for (let now = 0; lives > 0; now += 1 / 30, hand.wait(1 / 30)) {
      raised = count('raised') && raised + 1 / 30;
      if (count('knife') > warned) expect(raised).toBeGreaterThan(0.9);
      warned = count('knife');
      if (count('live') === lives) continue;
      expect(now - hurt).toBeGreaterThan(0.6);
      [lives, hurt] = [lives - 1, now];
    }
    for (const sound of heard) if (sound.endsWith('受击')) hurts.add(sound);
  }
  expect([...hurts].sort()).toEqual(['刀受击', '火焰受击']);
});

test.each([
  { touch: 'a quick tap as soon as the knife comes out', at: 1, seconds: 0, isHurt: false },
  { touch: 'a slow tap that ends after the knife has struck', at: 1.2, seconds: 0.8, isHurt: false },
  { touch: 'a thumb that rests on the button', at: 0, seconds: 2, isHurt: true },
])('with $touch, the knife hurts the fish: $isHurt', async ({ at, seconds, isHurt }) => {
  const { hand } = await start();
  // The knife comes out a second after the cat has raised it.
  hand.until(() => hand.findAll('raised').length > 0, 60);
  hand.wait(at);
  const finger = hand.press('jump');
  hand.wait(seconds);
  finger.lift(1.2);
  expect(['刀', '刀受击', '跳'].map((sound) => heard.filter((one) => one === sound).length)).toEqual([1, +isHurt, 1]);
});

test('the clock pauses while new lives are offered, and the game continues after the video', async () => {
  const { hand, map } = await start();
  const offer = () => hand.findAll('addLife')[0];
  const wait = () => {
    for (let seconds = 0; seconds < 130 && !offer() && Lite.myGame.gameStarted; seconds++) hand.wait(1);
  };
  wait();
  const { text } = map.labCountdown;
  hand.wait(130);
  expect(map.labCountdown.text).toBe(text);
  for (let video = 0; Lite.myGame.gameStarted && video < 40; video++) {
    expect(offer()).toBeDefined();
    hand.tap('addLife/view/btnVideo');
    await settle();
    hand.wait(0.5);
    wait();
  }
  expect(map.labCountdown.text).toBe('00a00');
  expect(Lite.data.getLevelStar(47)).toBeGreaterThan(0);
});

test('after the video, a fish that moves into the way of a torch is still safe', async () => {
  const { hand } = await start();
  hand.until(() => hand.findAll('addLife').length > 0, 130);
  hand.wait(0.6);
  hand.tap('addLife/view/btnVideo');
  await settle();
  hand.tap('up');
  hand.wait(1.3);
  expect(hand.findAll('live')).toHaveLength(3);
});
