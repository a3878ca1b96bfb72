// Items with special rules: numbered items, items that depend on others, containers, fastened items, books, wrapped
// items, rubbish, lids and plugs.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, Node, Sprite, world, worldBox } from '../../src/engine';
import { caseLidNode } from '../../src/gameform/script/item/caseLidNode';
import { levelBindItem } from '../../src/gameform/script/item/levelBindItem';
import { levelBookItem } from '../../src/gameform/script/item/levelBookItem';
import { levelBubbleItem } from '../../src/gameform/script/item/levelBubbleItem';
import { levelCombItem } from '../../src/gameform/script/item/levelCombItem';
import { levelOrderItem } from '../../src/gameform/script/item/levelOrderItem';
import { levelPremiseItem } from '../../src/gameform/script/item/levelPremiseItem';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { PowerPlug } from '../../src/gameform/script/item/PowerPlug';
import { plugItemNode } from '../../src/gameform/script/item/plugItemNode';
import { type ItemRow, levelMap, row } from '../../src/gameform/script/level/levelMap';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { listen, open, press, scene, thing } from './level';

/** Returns a level class. Items named "x..." follow the rules `special`, and all others are plain `levelPutItem`s. */
const mapOf = (special: ItemRow, areaNode?: Node) =>
  class extends levelMap {
    override areaNode = areaNode;
    override readonly items = [special, row('', levelPutItem)];
  };

/**
 * The place lies at y 2000, off the screen, whose upper edge is at 375, so no drag in these tests
 * reaches it. It adds a place to the level that stays empty.
 */
const far = (name: string) => thing(name, 0, 2000);
/**
 * Keeps the payloads of the count reports, in the order heard. Returning an empty array drops any
 * other event, and the extra brackets keep a payload whole, because flatMap removes one level of
 * nesting.
 */
const reports = (heard: ReturnType<typeof listen>) =>
  heard.flatMap(([, name, payload]) => (name === 'LEVEL_ITEM_NUM_CHANGE' ? [payload] : []));

test('a numbered item that is placed too early counts as soon as the previous ones are in place', async () => {
  const names = ['xorder1', 'xorder2', 'xorder3'];
  // The three items stand at y -150, 0 and 150, each level with its own place at x 200, so the
  // sign of x tells whether an item is at home or in place.
  const things = names.map((name, i) => thing(name, -400, (i - 1) * 150));
  const places = names.map((name, i) => thing(name, 200, (i - 1) * 150));
  const rules = mapOf(row('x', levelOrderItem, { isPutOverCanMove: true, missGoes: 'home' }));
  const { hand, map } = await open(scene({ things, places: [...places, far('z')] }, rules));
  // Returns the level's count after the attempt. A second drag follows if the first one left the
  // item on the left side.
  const put = (order: number) => {
    const i = order - 1;
    hand.drag(things[i]!, things[i]!.x > 0 ? hand.at(0, 0) : places[i]!);
    if (things[i]!.x < 0) hand.drag(things[i]!, places[i]!);
    return map.itemNumCur;
  };
  // The array is evaluated from left to right, so item 3 goes first. It and item 2 stay uncounted
  // while item 1 is missing; placing item 1 closes the gap, and the count jumps from 0 to 3.
  expect([put(3), put(2), put(1)]).toEqual([0, 0, 3]);
  expect(things.map(({ x }) => x)).toEqual([200, 200, 200]);
  // Taking item 1 away again costs just its own point: 3 becomes 2, and items 2 and 3 stay counted
  // although the one before them is gone.
  press(things[0]!).to(-400, 0).up();
  expect(map.itemNumCur).toBe(2);
  // The keys are the numbers at the end of the names. Key 0 belongs to none of the three items and
  // is true all the same.
  expect(map.mOrderObj).toEqual({ 0: true, 1: false, 2: true, 3: true });
});

test('an item that depends on another one can be placed only after it', async () => {
  const bindNode = thing('a', -400, 100);
  const item = thing('x', -400, -100);
  const contents = { things: [bindNode, item], places: [thing('a', 300, 100), thing('x', 300, -100), far('z')] };
  const rules = mapOf(row('x', levelPremiseItem, { bindNode, missGoes: 'home' }));
  const { hand, map } = await open(scene(contents, rules));
  // The first attempt comes before the other item is in place, so it must fail: the count stays 0
  // and the item returns to x -400.
  hand.put('x');
  expect([map.itemNumCur, item.x]).toEqual([0, -400]);
  // Read right after the refused drop, while the hop is still under way; the other item started at
  // y 100.
  expect(bindNode.y, 'the other item hops').toBeGreaterThan(100);
  hand.put('a');
  hand.put('x');
  expect([map.itemNumCur, item.x]).toEqual([2, 300]);
});

test('a container can be put away when all its items are inside; they move with it and do not count for the level', async () => {
  // Two items share the name 1, and so do two of the places inside the container. The positions
  // are relative to the container until the level opens.
  const inner = [thing('1', -200, 250), thing('1', 0, 250), thing('2', 200, 250)];
  const box = thing('x', -300, -100, { width: 300 }).add(
    new Node('hideItemNode').add(...['1', '1', '2'].map((name, i) => thing(name, (i - 1) * 100))),
    new Node('showItemNode').add(...inner),
    thing('areaNode'),
  );
  const contents = { things: [box], places: [thing('x', 300, -100), far('z')] };
  const { hand, map } = await open(scene(contents, mapOf(row('x', levelCombItem))));
  // Opening the level has moved the items out of the container into the view, where they can be
  // dragged on their own.
  expect(inner.map(({ parent }) => parent)).toEqual([map.view, map.view, map.view]);
  // An unfilled container may rest on its place at x 300, but it adds nothing to the count.
  hand.put('x');
  expect([box.x, map.itemNumCur]).toEqual([300, 0]);
  hand.drag(box, hand.at(0, -200));

  const places = box.child('hideItemNode')!.children;
  inner.forEach((item, i) => void hand.drag(item, places[i]!));
  // Each packed item must have become a child of the container again, because that is what makes
  // it move along when the container is dragged.
  expect(inner.every((item) => item.state.tss!.isPutOver && item.parent === box.child('showItemNode'))).toBe(true);
  expect(map.itemNumCur).toBe(0);
  // Listening starts after the packing, so the list below holds just what the container itself
  // reports.
  const heard = listen('LEVEL_ITEM_NUM_CHANGE');
  hand.drag(box, hand.at(-100, 0));
  // The first inner place is at x -100 in the container, and the container is now at -100, which
  // gives -200 in the view. Rounding removes the small errors of the conversion.
  expect(Math.round(map.view.toLocal(inner[0]!.toWorld()).x)).toBe(-200);
  hand.put('x');
  expect(reports(heard)).toEqual([{ isAdd: true, uuid: map.node.uuid, isPutOverCanMove: false, node: box }]);
  expect(map.itemNumCur).toBe(1);
});

test('a fastened item follows the node to which it is fastened', async () => {
  const bindNode = thing('a', 100);
  const item = thing('x', -400, 0, { angle: 20 });
  // The target is the other node's position plus the offset: 100 + 10 and 0 + 60 give (110, 60).
  // None of the level's places bears the name of this item.
  const rules = mapOf(row('x', levelBindItem, { bindNode, bindAddPos: { x: 10, y: 60 }, missGoes: 'home' }));
  const { hand, map } = await open(scene({ things: [bindNode, item], places: [far('z'), far('z')] }, rules));
  // This drop is more than 100 units from the target, so the item goes home and keeps its tilt of
  // 20 degrees.
  hand.drag(item, hand.at(0, 0));
  expect([item.x, item.angle, map.itemNumCur]).toEqual([-400, 20, 0]);
  hand.drag(item, hand.at(60, 60));
  // A drop 50 units to the left of the target is near enough. The item snaps to it, loses its tilt
  // and goes one layer below the node it is fastened to.
  expect([item.x, item.y, item.angle, item.zIndex, map.itemNumCur]).toEqual([110, 60, 0, bindNode.zIndex - 1, 1]);
  // The finger is still down here, so the item has to follow during the drag and not just after
  // the release: 300 + 10 and 200 + 60.
  press(bindNode).to(300, 200);
  expect([item.x, item.y]).toEqual([310, 260]);
});

test('when an item is put on its shelf, its book slides into the row, and returns when the item is picked up', async () => {
  const book = thing('book', 0, 40);
  const item = thing('x', -400).add(book);
  const bookNode = thing('shelf', 200, 0, { width: 200, height: 200, angle: 10 });
  const contents = { behind: [bookNode], things: [item], places: [thing('x', 260, 30), far('z')] };
  const rules = mapOf(row('x', levelBookItem, { bookNode, missGoes: 'home', isPutOverCanMove: true }));
  const { hand, map } = await open(scene(contents, rules));
  // At y 61 the drop is refused, while the same x at y 20 is accepted below. The accepted item
  // stays where it was dropped and takes over the shelf's angle of 10.
  hand.drag(item, hand.at(200, 61));
  expect([item.x, map.itemNumCur]).toEqual([-400, 0]);
  hand.drag(item, hand.at(200, 20));
  expect([item.x, item.y, item.angle, map.itemNumCur]).toEqual([200, 20, 10, 1]);
  // The book is a child of the tilted item, so its own coordinates do not show where it is in the
  // level. Converted to the view, it must be on the item's place at (260, 30).
  const { x, y } = map.view.toLocal(book.toWorld());
  expect([Math.round(x), Math.round(y)]).toEqual([260, 30]);
  // The finger is not lifted: touching and moving the item is enough to bring the book back to (0,
  // 40) inside it and to take the point away.
  press(item).to(200, 80);
  expect([book.x, book.y, map.itemNumCur]).toEqual([0, 40, 0]);
});

test('a tap unwraps a wrapped item, which counts only after two other items are in place', async () => {
  const item = thing('x', -400).add(thing('泡泡纸'));
  const wrap = item.child('泡泡纸')!;
  const things = [thing('a', -400, 200), thing('b', -400, -200), item];
  const areaNode = thing('area', 0, 0, { width: 900, height: 700 });
  const contents = {
    behind: [areaNode],
    things,
    places: [thing('a', 200, 200), thing('b', 200, -200), thing('x', 200), far('z')],
  };
  const rules = mapOf(row('x', levelBubbleItem, { missGoes: 'home', isPutOverCanMove: true }), areaNode);
  const { hand, map } = await open(scene(contents, rules));
  const heard = listen('SHOW_BUBBLE_NODE', 'LEVEL_ITEM_NUM_CHANGE');
  // Dragging the item while it is wrapped sends it home, hides the wrap and reports this with the
  // value true.
  hand.drag(item, hand.at(200, 0));
  expect([item.x, wrap.active, heard]).toEqual([-400, false, [[0, 'SHOW_BUBBLE_NODE', true]]]);
  // Sending the same event with false brings the wrap back, because the item has not been
  // unwrapped yet. The tap that follows removes it for good.
  bus.sendEventImmediately('SHOW_BUBBLE_NODE', false);
  expect(wrap.active).toBe(true);
  hand.tap(item);

  hand.put('a');
  hand.drag(item, hand.at(180, 10));
  // With one of the two other items in place, the item snaps to its place but stays tilted by 15
  // degrees to either side, and the count remains 1.
  expect([item.x, item.y, Math.abs(item.angle), map.itemNumCur]).toEqual([200, 0, 15, 1]);
  hand.put('b');
  hand.drag(item, hand.at(180, 10));
  expect([item.x, item.angle, map.itemNumCur]).toEqual([200, 0, 3]);
  expect(reports(heard).at(-1)).toMatchObject({ isAdd: true, isPutOverCanMove: false });
  // After the tap, the event that restored the wrap earlier must no longer do so.
  bus.sendEventImmediately('SHOW_BUBBLE_NODE', false);
  expect(wrap.active).toBe(false);
});

// The screen reaches from -667 to 667 and from -375 to 375. With 50 units from centre to side, 617
// just touches the right edge, while 616 ends at 666 and stays. Rubbish that leaves stops 50 units
// beyond the edge, at 717 or 425. In the corner the right edge wins over the top.
test.each<[string, drop: [number, number], out: [number, number] | null]>([
  ['right', [617, 0], [717, 0]],
  ['right before top', [650, 370], [717, 370]],
  ['left, touching the edge', [-617, 0], [-717, 0]],
  ['top', [0, 340], [0, 425]],
  ['bottom', [0, -340], [0, -425]],
  ['elsewhere, it stays', [616, -310], null],
])('rubbish that is dropped near an edge leaves the screen there: %s', async (_way, drop, out) => {
  const item = thing('rubbish');
  const { hand, map } = await open(scene({ litter: [item], places: [far('z')] }));
  hand.drag(item, hand.at(...drop));
  expect([Math.round(item.x), Math.round(item.y)]).toEqual(out ?? drop);
  expect([item.active, map.itemNumCur]).toEqual(out ? [false, 1] : [true, 0]);
});

test('in a narrow window the level shrinks to fit, and items can still be placed and thrown away', async () => {
  world.resize(4 / 3);
  // Registered at once, so that the usual shape comes back even if an expectation fails; the world
  // is shared with the tests that follow.
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  const litter = thing('rubbish');
  const { hand, map } = await open(scene({ things: [thing('a', -500)], places: [thing('a', 500)], litter: [litter] }));
  // At a ratio of 4 to 3 the world is 1000 units wide and 750 high, so a level designed for 1334
  // units shrinks by 1000 / 1334.
  expect([map.view.scale, map.bg.scale, Lite.myGame.view_scale]).toEqual(Array(3).fill(1000 / 1334));
  hand.put('a');
  hand.drag(litter, { x: 970, y: 375 });
  // The item is scaled too, so its real box is measured: its left side must be exactly at the
  // right edge of the world, at 1000.
  const { left } = worldBox(litter);
  expect([Math.round(left), map.itemNumCur]).toEqual([1000, 2]);
});

test('an open lid lowers the number of finished items', async () => {
  const lid = thing('lid', 200).with(caseLidNode);
  const { hand, map } = await open(scene({ behind: [lid], places: [far('z')] }));
  lid.getComponent(caseLidNode)!.setData({ uuid: map.node.uuid });
  const slide = (by: number) => {
    press(lid)
      .to(lid.x + by, 40)
      .up();
    return [lid.x, map.itemNumCur];
  };
  expect(slide(-50)).toEqual([150, 0]);
  // The lid cannot be dragged past its shut position.
  expect(slide(60)).toEqual([150, 0]);
  // The limit is 150: at 150 the lid stays, and one unit further, at 149, it slides open to -130
  // and takes one from the count.
  expect(slide(-1)).toEqual([-130, -1]);
  // Pushed back to 150, the lid still counts as open. One unit more, at 151, shuts it at 200 and
  // returns the point.
  expect(slide(280)).toEqual([150, -1]);
  expect(slide(1)).toEqual([200, 0]);
  // A lid that was pulled open and pushed back still counts as shut.
  press(lid).to(80, 0).to(200, 0).up();
  expect([lid.x, map.itemNumCur]).toEqual([200, 0]);

  // A lid that was stopped on its way does not count as open.
  press(lid).to(100, 0).up(0.1);
  const { x } = lid;
  expect(x).toBeLessThan(100);
  // Touching the sliding lid must stop it, so its position is the same after a whole second.
  const finger = press(lid);
  hand.wait(1);
  expect([lid.x, map.itemNumCur]).toEqual([x, 0]);
  finger.to(170, 0).up();
  // A lid that still counts as shut rests where it is released, here at 170, whereas the open one
  // above snapped to 200.
  expect([lid.x, map.itemNumCur]).toEqual([170, 0]);
});

test('a plug stretches its cable to the socket, and returns after a miss', async () => {
  const node = (name: string, x: number, y = 0) => new Sprite(name, null, { x, y, width: 60, height: 80 });
  const plug = node('插头', -300).with(plugItemNode);
  // The level tells these nodes apart by name. The second cable shows while the plug is at rest,
  // the third while it is dragged, and the first once it is in the socket.
  const holder = new Node('holder').add(
    ...['线1', '线2'].map((name) => node(name, 0)),
    node('线3', -400, -200),
    node('插头2', 300, 100),
    plug,
  );
  const { hand, map } = await open(scene({ front: [holder], places: [far('z')] }));
  const { uuid } = map.node;
  plug.getComponent(plugItemNode)!.setData({ uuid });
  const cables = () =>
    holder.children.filter(({ name, active }) => name.startsWith('线') && active).map(({ name }) => name);
  expect(cables()).toEqual(['线2']);
  const finger = press(plug).to(-100, 240);
  expect(cables()).toEqual(['线3']);
  const cable = holder.child('线3')!;
  // The cable starts at (-400, -200) and ends at the lower side of the plug, 40 units below its
  // centre: (-100, 200). That is 300 across and 400 up, so its length is 500.
  expect(cable.width).toBeCloseTo(500);
  expect(cable.angle).toBeCloseTo(180 + (Math.atan2(400, 300) * 180) / Math.PI - 360);
  finger.up();
  expect([plug.x, ...cables(), map.itemNumCur]).toEqual([-300, '线2', 0]);
  press(plug).to(310, 90);
  // The touch is cancelled right above the socket, which must count as a miss although a release
  // there would be accepted.
  world.fingers.cancelAll();
  hand.wait(0.5);
  expect([plug.x, ...cables(), map.itemNumCur]).toEqual([-300, '线2', 0]);
  hand.drag(plug, hand.at(310, 90));
  expect([plug.x, plug.y, ...cables(), map.itemNumCur]).toEqual([300, 100, '线1', 1]);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('a power plug that was accepted once can be touched and plugged in again, whatever has been opened since', async () => {
  const plug = new Sprite('插头', null, { x: -300, width: 60, height: 80 }).with(PowerPlug, { forgives: 1 });
  const holder = new Node('holder').add(new Node('插头2', { x: 300, width: 60, height: 80 }), plug);
  // There are two places here, whereas the cable test has one and is over at a count of 1. This
  // level must go on after the first success.
  const { hand, map } = await open(scene({ front: [holder], places: [far('y'), far('z')] }));
  plug.getComponent(PowerPlug)!.setData({ uuid: map.node.uuid });
  hand.drag(plug, '插头2');
  expect(map.itemNumCur).toBe(1);
  // Takes the point away directly, as an opened lid would. Plugging in again must then work
  // without adding a second point, so the count ends at 0.
  map.itemNumCur--;
  hand.tap(plug);
  hand.drag(plug, hand.at(0, 0));
  hand.drag(plug, '插头2');
  expect([plug.x, map.itemNumCur]).toEqual([300, 0]);
});
