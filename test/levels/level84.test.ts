// Cutting goods to the price that a customer wants to pay: the knife, the scale, and the customers' comments.

import { expect, test, vi } from 'vitest';
import { type Label, world, worldBox } from '../../src/engine';
import { hop } from '../../src/gameform/script/motions';
import type { levelMap84 } from '../../src/levels/level84/rules';
import { serveCut } from '../../src/play/cutting';
import { Finger } from '../../src/play/grip';
import { settle } from '../support/game';
import { enterWithHand } from '../support/levels';
import { takeTooMuch } from '../support/prices';

/** Opens the shop and waits. By default, waits until the first customer has ordered. */
async function openShop(seconds = 4.5) {
  const { hand, map } = await enterWithHand<levelMap84>(84, seconds);
  return { hand, map, board: map.board, scale: map.scale, words: () => (hand.find('words') as Label).text };
}

test('the dotted line shows a cut that serves the first customer, and a failed cut shows its reason', async () => {
  const { hand, map, board, scale } = await openShop();
  const [bag] = board.textures;
  const { x } = board.guide.toWorld();
  const { y } = bag!.node.toWorld();
  /** Swipes with the knife, and returns whether a text has appeared. */
  const swipe = async (from: number, to: number) => {
    hand.drag({ x, y: y + from }, { x, y: y + to });
    await settle();
    hand.wait(0.1);
    return hand.findAll('toastForm').length > 0;
  };
  expect([map.isOrdering, await swipe(170, 40)]).toEqual([true, true]);
  hand.wait(4);
  expect(await swipe(170, -170)).toBe(false);
  const strip = board.textures.reduce((a, b) => (a.biliArea < b.biliArea ? a : b));
  expect(strip.biliArea).toBeCloseTo(1314, -2);
  hand.drag(strip.node, scale.rectCheng);
  hand.wait(0.5);
  expect(map.isOrdering).toBe(false);
});

test.each(
  [62, 84, 91].flatMap((level) => [22, -22].flatMap((above) => [22, -22].map((below) => ({ level, above, below })))),
)('in level $level, a first cut $above and $below units beside the dotted line serves the customer', async (miss) => {
  const { level, above, below } = miss;
  const { hand, map } = await enterWithHand<levelMap84>(level, 5);
  const { board, scale } = map;
  const { top, bottom } = board.guide.box();
  const end = (y: number, beside: number) => {
    const at = board.guide.toWorld({ x: 0, y });
    return { x: at.x + beside, y: at.y + beside };
  };
  hand.drag(end(top, above), end(bottom, below));
  hand.wait(0.5);
  hand.drag(board.textures.reduce((a, b) => (a.node.x > b.node.x ? a : b)).node, scale.rectCheng);
  hand.wait(0.5);
  expect(map.isOrdering).toBe(false);
});

test('goods at the edge of the plate stay on the scale, even on a slow phone', async () => {
  const { hand, board, scale } = await openShop();
  const { x, y } = scale.rectCheng.toWorld();
  const weighed = vi.spyOn(scale, 'onWeigh');
  const finger = hand.press(board.textures[0]!.node);
  finger.glide({ x, y: y - 120 });
  finger.lift(0);
  for (let i = 0; i < 30; i++) world.step(1 / 15);
  expect(weighed.mock.calls).toEqual([[true]]);
});

test('a cut that is close enough shows the exact price, and the next customer finds a clean board', async () => {
  const { hand, map, board, scale } = await openShop();
  // Without the dotted line, the cut goes exactly where the finger goes.
  board.demonstrate(0);
  await serveCut(hand, 1314 * 1.04, 0.002);
  expect([map.isOrdering, Math.round(scale.total / 10)]).toEqual([false, expect.closeTo(137, -1)]);
  hand.wait(0.2);
  expect(scale.num.text).toBe('1314');
  hand.wait(1);
  // The next goods lie on the board before their customer orders.
  expect(board.textures.map(({ biliArea }) => Math.round(biliArea))).toEqual([2_300_000]);
  expect(scale.total).toBe(0);
});

test('goods can be moved only after they are ordered, and the scale shows their price until they are dropped elsewhere', async () => {
  const { hand, board, scale } = await openShop(1.5);
  const { node } = board.textures[0]!;
  const home = node.toWorld();
  const plate = scale.rectCheng.toWorld();
  hand.drag(home, plate);
  expect(node.toWorld()).toEqual(home);
  hand.wait(4);
  hand.drag(home, plate);
  hand.wait(0.3);
  expect(scale.reading).toBe(20_000);
  const finger = new Finger(node.toWorld());
  finger.glide(home);
  hand.wait(0.5);
  expect(scale.reading).toBe(20_000);
  finger.lift();
  hand.wait(0.3);
  expect(scale.reading).toBe(0);
});

test('a piece can be carried by its edge, and then also counts on the scale', async () => {
  const { hand, board, scale } = await openShop();
  const { node } = board.textures[0]!;
  const { x, y } = node.toWorld();
  hand.drag({ x: x + 140, y: y + 60 }, { x: x + 100, y: y + 90 });
  hand.wait(0.3);
  expect(node.toWorld()).toEqual({ x: expect.closeTo(x - 40), y: expect.closeTo(y + 30) });
  hand.drag({ x: x + 110, y }, scale.rectCheng.toWorld({ x: -100, y: 0 }));
  hand.wait(0.5);
  expect(scale.reading).toBe(20_000);
});

test.each([62, 84, 91])('in level %i, goods on the scale do not cover the reading', async (level) => {
  const { hand, map } = await enterWithHand<levelMap84>(level, 5);
  const { board, scale } = map;
  const { node } = board.textures[0]!;
  for (const y of [0, 100]) {
    hand.drag(node, scale.rectCheng.toWorld({ x: 0, y }));
    hand.wait(0.6);
    expect(scale.reading).toBeGreaterThan(0);
    expect(worldBox(node).top).toBeLessThan(worldBox(scale.num).bottom);
  }
});

test('a touch on a knife that lies on the goods takes the knife, not the goods', async () => {
  const { board } = await openShop();
  const [bag] = board.textures;
  const { x, y } = bag!.node.toWorld();
  const home = bag!.node.toWorld();
  const finger = new Finger({ x, y: y + 170 });
  finger.glide({ x, y });
  finger.lift();
  const again = new Finger(board.knife.toWorld());
  again.glide({ x: x + 40, y: y + 170 });
  again.glide({ x: x + 40, y: y - 170 });
  again.lift();
  expect(board.textures).toHaveLength(2);
  expect(Math.abs(bag!.node.toWorld().y - home.y)).toBeLessThan(20);
});

test.each([-30, 30])('a thin, slanted slice can be picked up by a touch %i units beside its middle', async (beside) => {
  const { hand, board, scale } = await openShop();
  const { left, top, bottom } = worldBox(board.textures[0]!.node);
  hand.drag({ x: left + 50, y: top + 40 }, { x: left + 20, y: bottom - 40 });
  hand.wait(0.5);
  const slice = board.textures.reduce((a, b) => (a.biliArea < b.biliArea ? a : b));
  const { x, y } = slice.node.toWorld();
  hand.drag({ x: x + beside, y }, scale.rectCheng);
  hand.wait(0.5);
  expect(scale.lying).toEqual([slice]);
});

test.each([62, 84, 91].flatMap((level) => ['all', 'one end'].map((covered) => ({ level, covered }))))(
  'in level $level, a piece that covers $covered of a slice can be dragged off the scale, and the slice stays there',
  async ({ level, covered }) => {
    const { hand, map } = await enterWithHand<levelMap84>(level, 5);
    const { board, scale } = map;
    const { left, right, top, bottom } = worldBox(board.textures[0]!.node);
    const y = (top + bottom) / 2;
    const pieceAt = (x: number, y: number) => board.textures.find(({ node }) => node.contains({ x, y }))!;
    for (const x of [left + 60, left + 90, left + 240]) {
      hand.drag({ x, y: top + 40 }, { x, y: bottom - 40 });
      hand.wait(0.3);
    }
    const slice = pieceAt(left + 75, y);
    hand.drag(slice.node.toWorld(), scale.rectCheng);
    hand.wait(0.5);
    if (covered === 'one end') hand.drag({ x: left - 40, y: y - 20 }, { x: right + 40, y: y - 20 });
    const upper = pieceAt(left + 165, y + 40);
    hand.drag(upper.node.toWorld(), scale.rectCheng.toWorld({ x: 0, y: covered === 'all' ? 60 : -80 }));
    hand.wait(0.5);
    expect(scale.lying).toEqual([slice, upper]);
    hand.drag(upper.node.toWorld(), { x: left + 165, y });
    hand.wait(0.5);
    expect(scale.lying).toEqual([slice]);
  },
);

test('the customer comments on each wrong amount on the scale', async () => {
  const { hand, map, board, scale, words } = await openShop();
  const home = board.textures[0]!.node.toWorld();
  await serveCut(hand, 700, 0.05);
  hand.wait(0.5);
  expect(words()).toBe('还不够哦！');
  const [rest] = board.textures.filter(({ inPlaste }) => !inPlaste);
  hand.drag(rest!.node, scale.rectCheng);
  hand.wait(0.5);
  expect(words()).toBe('太多啦！');
  hand.drag(rest!.node.toWorld(), home);
  hand.wait(0.5);
  expect([words(), map.isOrdering]).toEqual(['还不够哦！', true]);
});

test.each([
  [1230, '还差一点点！'],
  [1400, '就多了一点点！'],
])('if the goods cost %i instead of 1314, the customer says %j', async (money, says) => {
  const { hand, board, scale, words } = await openShop();
  // Without the dotted line, the cut goes exactly where the finger goes.
  board.demonstrate(0);
  await serveCut(hand, money, 0.005);
  hand.wait(0.5);
  expect([scale.reading, words()]).toEqual([expect.closeTo(money, -2), says]);
});

test.each([62, 84, 91])('in level %i, goods that are dropped on the customer go back', async (level) => {
  const { hand, map } = await enterWithHand<levelMap84>(level, 5);
  const { board, scale } = map;
  const { node } = board.textures[0]!;
  const weighed = vi.spyOn(scale, 'onWeigh');
  const face = map.people[0]!.toWorld({ x: 0, y: 150 });
  const home = node.toWorld();
  hand.drag(node, face);
  hand.wait(0.5);
  expect(node.toWorld()).toEqual(home);
  // Goods from the scale go back there, and count all the time.
  hand.drag(node, scale.rectCheng);
  hand.wait(0.5);
  const onScale = node.toWorld();
  hand.drag(node, face);
  hand.wait(0.5);
  expect(node.toWorld()).toEqual({ x: expect.closeTo(onScale.x, 0), y: expect.closeTo(onScale.y, 0) });
  expect(weighed).toHaveBeenCalledTimes(1);
});

test.each([62, 84, 91])('in level %i, a comment stays until the amount on the scale changes', async (level) => {
  const { hand, map } = await enterWithHand<levelMap84>(level, 5);
  map.onCloseCountdown();
  const { board, scale } = map;
  const { node } = board.textures[0]!;
  const home = node.toWorld();
  const said = () => hand.findAll('words').map((words) => (words as Label).text);
  hand.drag(node, scale.rectCheng);
  hand.wait(40);
  expect(said()).toEqual(['太多啦！']);
  hand.drag(node, home);
  hand.wait(0.3);
  expect(said()).toEqual([]);
  hand.until(() => said().length > 0, 30);
  expect(said(), 'the customer no longer chats').toHaveLength(1);
});

/** Opens a shop and cuts its goods in two. Returns the right part. */
async function openAndCut(level: number) {
  const { hand, map } = await enterWithHand<levelMap84>(level, 5);
  const { board, scale } = map;
  const { x, y } = board.textures[0]!.node.toWorld();
  hand.drag({ x: x + 90, y: y + 180 }, { x: x + 90, y: y - 180 });
  hand.wait(0.5);
  const { node } = board.textures.reduce((a, b) => (a.node.x > b.node.x ? a : b));
  return { hand, map, board, scale, node, x, y };
}

test.each([62, 84, 91])('in level %i, a piece that is tapped while it hops stays where it lies', async (level) => {
  const { hand, node } = await openAndCut(level);
  const { x, y } = node;
  hop(node);
  hand.wait(0.1);
  hand.tap(node);
  hand.wait(0.5);
  expect(node.position).toEqual({ x: expect.closeTo(x), y: expect.closeTo(y) });
});

test.each([62, 84, 91])('in level %i, goods that are dropped on the display are weighed', async (level) => {
  const { hand, scale, node } = await openAndCut(level);
  hand.drag(node, scale.num);
  hand.wait(0.5);
  expect(scale.reading).toBeGreaterThan(0);
});

test.each([62, 84, 91])('in level %i, goods can be cut while another finger holds them', async (level) => {
  const { hand, board, node, x, y } = await openAndCut(level);
  const [first] = board.textures.filter((piece) => piece.node !== node);
  hand.press(first!.node);
  hand.drag({ x, y: y + 180 }, { x, y: y - 180 });
  expect(board.textures).toHaveLength(3);
});

test('of two fingers that come down together, the one that moves cuts', async () => {
  const { hand, board, x, y } = await openAndCut(84);
  const palm = hand.press({ x: x + 200, y: y + 190 });
  hand.drag({ x, y: y + 180 }, { x, y: y - 180 });
  palm.lift();
  expect(board.textures).toHaveLength(3);
});

test('a customer is served even if a hand rests on the scale', async () => {
  const { hand, map, board, scale } = await openShop();
  await serveCut(hand, 700, 0.02);
  const thumb = hand.press(scale.lying[0]!.node);
  await serveCut(hand, 1314, 0.04);
  hand.wait(0.5);
  expect(map.isOrdering).toBe(false);
  thumb.lift();
  hand.wait(3);
  expect([scale.total, board.textures.length]).toEqual([0, 1]);
});

test('the next order is visible as long as usual, even if the last customer has commented', async () => {
  const { hand, map, words } = await openShop();
  await serveCut(hand, 700, 0.05);
  await serveCut(hand, 1314, 0.05);
  expect([map.isOrdering, hand.findAll('words')]).toEqual([false, []]);
  hand.until(() => map.isOrdering, 10);
  hand.wait(2);
  expect(words()).toContain('跑车');
});

test('no customer accepts 10 % too much', async () => {
  expect(await takeTooMuch(84)).toEqual({ content: [], isWon: true });
});
