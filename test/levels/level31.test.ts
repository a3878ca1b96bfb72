// Tests the nail salon: where items may go and when, and that the photo secures the win.

import { expect, test } from 'vitest';
import { isMoving, type Node } from '../../src/engine';
import { BIN } from '../../src/levels/level31/places';
import plays, { tidyUp } from '../../src/levels/level31/plays';
import type { levelMap31 } from '../../src/levels/level31/rules';
import { Lite } from '../../src/script/framework/Lite';
import { calmly, declineOffers, enterWithHand, handThat, play } from '../support/levels';

const salon = () => enterWithHand<levelMap31>(31);

test('while oil is left, the bin returns the last tissue once; throwing the tissue away again loses the level', async () => {
  const { hand, map, thing } = await salon();
  const rim = hand.at(BIN.x - 70, BIN.y);
  const throwAway = (paper: string) => {
    // Drag the tissue around the oil.
    hand.drag(paper, hand.at(-80, -330), hand.at(560, -330), rim);
    hand.wait(0.1);
  };
  throwAway('纸1');
  expect([map.oil.map(isMoving), thing('纸1').state.tss!.isPutOver]).toEqual([[true, true, true], true]);
  hand.wait(1);
  expect(map.isPlaying).toBe(true);
  const { position } = thing('纸2');
  throwAway('纸2');
  hand.wait(0.3);
  expect([thing('纸2').position, map.isPlaying]).toEqual([position, true]);
  throwAway('纸2');
  hand.wait(0.3);
  expect([map.isOver, map.isWon]).toEqual([true, false]);
});

test('a swipe on the bin does not throw in the sticker beside it', async () => {
  const { hand, map } = await salon();
  hand.drag('nail13', hand.at(BIN.x + 32, BIN.y - 98));
  for (const x of [-60, -20, 20, 60]) hand.drag(hand.at(BIN.x + x, BIN.y - 68), hand.at(BIN.x, BIN.y));
  expect(map.isPlaying).toBe(true);
});

test('nails take polish and stickers only after they are filed and dusted; a sticker hides the polish', async () => {
  const { hand, map, thing } = await salon();
  await tidyUp(hand);
  const nail = (i: number) => map.nails[i - 1]!;
  const coat = (i: number) => nail(i).child('色')!;
  const sticker = thing('nail7');
  const row = sticker.position;
  hand.drag(sticker, nail(3));
  hand.wait(0.5);
  await hand.rub('指甲油4', nail(3));
  expect([sticker.position, coat(3).active]).toEqual([row, false]);

  await hand.rub('锉刀', nail(3));
  expect(map.canDiyNail).toBe(false);
  for (const one of map.nails) await hand.rub('毛刷', one);
  expect(map.canDiyNail).toBe(true);
  await hand.rub('锉刀', nail(3));
  expect(map.canDiyNail).toBe(true);
  await hand.rub('指甲油3', nail(3));
  expect([coat(3).active, coat(3).color]).toEqual([true, 0xf3a599]);
  hand.drag(sticker, nail(3));
  hand.wait(0.5);
  expect([sticker.angle, coat(3).active]).toEqual([nail(3).angle, false]);
  hand.drag(sticker, map.showItemNode.toWorld(row));
  hand.wait(0.5);
  expect(sticker.position).toEqual(row);
});

test('a sticker that comes back because of a dusty nail leaves a mark there until the nail is clean', async () => {
  const { hand, map, thing } = await salon();
  await tidyUp(hand);
  for (const nail of map.nails) await hand.rub('锉刀', nail);
  const [thumb, ...others] = map.nails as [Node, ...Node[]];
  for (const nail of others) await hand.rub('毛刷', nail);
  const { position } = thing('nail7');
  hand.drag('nail7', others[1]!);
  hand.wait(3);
  expect(thing('nail7').position).toEqual(position);
  expect(hand.findAll('due').map(({ parent }) => parent)).toEqual([thumb]);
  await hand.rub('毛刷', thumb);
  hand.wait(1.5);
  expect([map.canDiyNail, hand.findAll('due')]).toEqual([true, []]);
});

test('the photo shows a hopping nail on its finger, without its mark', async () => {
  const { hand, map } = await salon();
  await tidyUp(hand);
  const places = () => map.nails.map(({ position }) => position);
  const before = places();
  for (const nail of map.nails) await hand.rub('锉刀', nail);
  const [thumb, ...others] = map.nails as [Node, ...Node[]];
  for (const nail of others) await hand.rub('毛刷', nail);
  hand.drag('nail7', others[1]!);
  hand.until(() => thumb.y > thumb.positionAtRest.y + 10, 3);
  hand.tap('btnComplete');
  expect([places(), hand.findAll('due')]).toEqual([before, []]);
});

test('taking the photo secures the win and its stars', async () => {
  const { hand, map } = await salon();
  await tidyUp(hand);
  Lite.myGame.starCountdownTime = 60;
  hand.tap('btnComplete');
  expect(map.gameEndLayer.active).toBe(false);
  hand.drag('指甲油1', 'trashKou');
  hand.tap('btnComplete');
  map.onErrorGameOver();
  hand.wait(1.5);
  expect([map.gameEndLayer.active, map.isWon, Lite.data.getLevelStar(31)]).toEqual([true, true, 2]);
  expect(hand.findAll('btnAddCountdownTime'), 'the clock is drawn above the result').toEqual([]);
});

test('during the manicure, a sticker or gem in the bin goes back to its sheet or jar', async () => {
  const { hand, map, thing } = await salon();
  await tidyUp(hand);
  for (const tool of ['锉刀', '毛刷']) for (const nail of map.nails) await hand.rub(tool, nail);
  for (const ornament of [thing('nail7'), map.showStarNode.children[0]!]) {
    const { position, angle } = ornament;
    hand.drag(ornament, map.nails[2]!);
    hand.wait(0.5);
    expect(ornament.position).not.toEqual(position);
    hand.drag(ornament, 'trashKou');
    hand.wait(0.5);
    expect([ornament.position, ornament.angle, ornament.scale, map.isPlaying]).toEqual([position, angle, 1, true]);
    hand.tap(ornament);
    hand.wait(0.5);
    expect(ornament.position).toEqual(position);
  }
});

test('if the time runs out during the manicure and the player wants no more, the photo is taken', async () => {
  const { hand, map } = await salon();
  await tidyUp(hand);
  map.countdownNum = Lite.myGame.starCountdownTime = 1;
  hand.wait(6);
  declineOffers(hand);
  expect(map.isWon).toBe(true);
  hand.wait(1.5);
  expect([map.gameEndLayer.active, Lite.data.getLevelStar(31)]).toEqual([true, 1]);
});

test('the customer comes only when the tissues are in the bin', async () => {
  const { hand, happens } = handThat<levelMap31>('3 纸1 (→trashKou)', ({ map }) => expect(map.hasHand).toBe(false));
  await play(31, hand, async () => {
    await tidyUp(hand);
    expect(hand.map.hasHand).toBe(true);
  });
  expect(happens).toHaveBeenCalled();
});

test('no guiding hand appears when all nails are painted', async () => {
  const { hand, happens } = handThat<levelMap31>('card 15,-115,670', (one) => {
    one.wait(10);
    expect(one.findAll('pointer')).toEqual([]);
  });
  await play(31, hand, calmly(plays.win));
  expect(happens).toHaveBeenCalled();
});
