// The bottle rocket: where its caps go.

import { expect, test } from 'vitest';
import { isMoving, type Node } from '../../src/engine';
import type { levelMap46 } from '../../src/levels/level46/rules';
import { capOf, Screw } from '../../src/levels/level46/things';
import { Follower } from '../../src/play/follower';
import type { Hand } from '../../src/play/hand';
import { enterWithHand } from '../support/levels';

test('a cap that is dropped on an empty place of the rocket goes to the bottle or screw that belongs there', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const bottle = map.bottlesLeft[0]!;
  hand.drag(capOf(bottle)!, hand.at(0, -32));
  expect(capOf(bottle)).not.toBeNull();

  // Pretend that the lower bottles are in place, so that the screws between them can be placed.
  for (const { name, state } of map.hideItemNode.children)
    if (name === '雪碧瓶子' && !state.slot!.isCapped) state.lock = true;
  hand.drag(capOf(bottle)!, hand.at(-46, -139));
  expect(capOf(bottle)).toBeNull();
  expect(map.screws.filter(({ node }) => capOf(node)).map(({ node }) => node.name)).toEqual(['链接螺丝']);
});

test('the last cap falls off if it is put on a fourth screw, and all bottles hop as a warning', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const { bottlesLeft, screws } = map;
  const caps = bottlesLeft.map((bottle) => capOf(bottle)!);
  for (const cap of caps) hand.tap(cap);
  hand.wait(1);
  for (const [i, cap] of caps.entries()) hand.drag(cap, screws[i]!.node);
  expect(screws.filter(({ node }) => capOf(node))).toHaveLength(3);
  hand.wait(0.9);
  expect([map.isPlaying, bottlesLeft.every(isMoving)]).toEqual([true, true]);
});

test('the guiding hand puts the last cap back onto its bottle', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  map.onCloseCountdown();
  const [last, ...caps] = map.bottlesLeft.map((bottle) => capOf(bottle)!);
  for (const [i, cap] of caps.entries()) hand.drag(cap, map.screws[i]!.node);
  // The last cap clings to its bottle at first.
  for (let taps = 0; taps < 2; taps++) hand.tap(last!);
  hand.wait(1);
  expect(map.looseCap).toBe(last);
  expect([new Follower().play(), map.isWon]).toEqual(['', true]);
});

const capsOf = ({ map }: Hand<levelMap46>) => map.bottlesLeft.map((bottle) => capOf(bottle)!);

test('a lower place calls for an open bottle, not for the cap that has to stay on its bottle', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const [last, ...caps] = capsOf(hand) as [Node, ...Node[]];
  for (const [i, cap] of caps.entries()) hand.drag(cap, map.screws[i]!.node);
  hand.wait(2);
  const lower = map.hideItemNode.children.find(({ name, state }) => name === '雪碧瓶子' && !state.slot!.isCapped)!;
  hand.drag(last.parent!, lower);
  expect([isMoving(map.bareBottle!), isMoving(last)]).toEqual([true, false]);
});

test('two screws join while both are held, and stay together', async () => {
  const { hand } = await enterWithHand<levelMap46>(46);
  const [long, short] = [hand.find('固定螺丝'), hand.find('链接螺丝')];
  hand.drag(capsOf(hand)[0]!, long);
  const [one, other] = [hand.press(long), hand.press(short)];
  one.glide(hand.at(-200, -60));
  other.glide(hand.at(-200, -110));
  one.lift();
  other.glide(hand.at(-100, -250));
  other.lift();
  expect(long.getComponent(Screw)!.tail).toBe(short);
});

test('a held cap joins the screw that is brought to it, and stays there', async () => {
  const { hand } = await enterWithHand<levelMap46>(46);
  const [cap] = capsOf(hand);
  const thumb = hand.press(cap!);
  thumb.glide(hand.at(-100, -200));
  const screw = hand.find('固定螺丝');
  hand.drag(screw, hand.at(-100, -220));
  thumb.glide(hand.at(100, -200));
  thumb.lift();
  expect(capOf(screw)).toBe(cap);
});

test('a cap that is held while its bottle is put away falls onto the grass', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const [cap, ...caps] = capsOf(hand);
  for (const [i, one] of caps.entries()) hand.drag(one, map.screws[i]!.node);
  const bottle = cap!.parent!;
  const thumb = hand.press(cap!);
  hand.drag(bottle, map.hideItemNode.children[0]!);
  thumb.lift();
  expect([bottle.state.tss!.isPutOver, capOf(bottle)]).toEqual([true, null]);
});

test('the last cap and the last screw do not join when one is laid beside the other', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const spare = hand.find('链接螺丝');
  const others = map.screws.flatMap(({ node }) => (node === spare ? [] : node));
  const [last, ...caps] = capsOf(hand) as [Node, ...Node[]];
  for (const [i, cap] of caps.entries()) hand.drag(cap, others[i]!);
  // The last cap clings to its bottle at first.
  for (let taps = 0; taps < 2; taps++) hand.tap(last);
  hand.wait(1);
  for (const [thing, other] of [
    [last, spare],
    [spare, last],
  ] as const) {
    const { x, y } = other.toWorld();
    hand.drag(thing, { x: x + 55, y });
    hand.wait(1);
    expect([map.isPlaying, capOf(spare)]).toEqual([true, null]);
  }
});

test('after a loss, rings mark the cap on the fourth screw and the bottle that needs it', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const [last, ...caps] = capsOf(hand) as [Node, ...Node[]];
  const bottle = last.parent!;
  for (const [i, cap] of caps.entries()) hand.drag(cap, map.screws[i]!.node);
  while (map.bareBottle) hand.put('雪碧瓶子');
  // The last cap clings to its bottle at first.
  for (let taps = 0; taps < 2; taps++) hand.tap(last);
  hand.wait(1);
  hand.drag(last, map.screws[3]!.node);
  hand.wait(0.9);
  expect([hand.find('wrong').parent, hand.find('right').parent]).toEqual([last, bottle]);
});
