// Scratch layers: strokes wipe them away or paint them in, and the layer measures how much is done.

import { beforeEach, describe, expect, test } from 'vitest';
import { Node, Sprite, WHITE, world } from '../../src/engine';
import {
  countWhole,
  isComplete,
  Scratch_ticket,
  scratchLayer,
  setPixelsLen,
  thickestLeft,
  ticketPixelProgress,
} from '../../src/gameform/script/scratch/Scratch_ticket';
import { finger, notes } from '../support/game';

// A fresh scene for each test, so that layers and covers of the last one can neither take touches
// nor hide anything.
beforeEach(() => world.open(new Node('scene')));

/** Creates a layer of 200 × 100 units. Its picture fills the left part: the share `across` of the width. */
function layerOf(inverted: boolean, across = 1) {
  // Anchored at its left edge, the picture starts at x = -100, the left edge of the layer. With
  // `across` at 0.5 it ends at x = 0.
  const picture = new Sprite('picture', WHITE, { x: -100, width: 200 * across, height: 100, anchorX: 0 });
  const layer = scratchLayer(new Node('ticket', { x: 600, y: 300, width: 200, height: 100 }), inverted, picture);
  world.scene.add(layer);
  const ticket = layer.getComponent(Scratch_ticket)!;
  // Strokes are given in world coordinates, while the tests think in units from the middle of the
  // layer. `at` converts between them.
  return { layer, ticket, at: (x: number, y: number) => layer.toWorld({ x, y }) };
}

describe('cells', () => {
  test('count once a stroke has covered them, until the layer is reset', () => {
    const { ticket, at } = layerOf(true);
    // Cells of 50 × 50 divide the layer into 4 × 2, so each of the 8 cells is worth 12.5 percent.
    ticket.onInit(50, 50);
    expect(ticket.calcProgress()).toBe(0);
    ticket.setClearMask(at(-75, 25));
    expect(ticket.calcProgress()).toBe(12.5);
    // A fast tool leaves no gaps.
    ticket.setClearMask(at(75, 25));
    // The stroke from x = -75 to 75 covers the four upper cells, which is 50 percent. A second
    // release without a stroke changes nothing.
    expect([ticket.touchEndEvent(), ticket.touchEndEvent()]).toEqual([50, 50]);
    // After a release, a new stroke begins: only the two lower corners are touched, not the cells between them.
    ticket.setClearMask(at(-75, -25));
    ticket.touchEndEvent();
    ticket.setClearMask(at(75, -25));
    // Four upper cells and two corners make 6 of 8. A stroke joined across the release would give
    // 100.
    expect(ticket.calcProgress()).toBe(75);
    ticket.onInit(100, 50);
    expect(ticket.calcProgress()).toBe(0);
  });

  test('are not hit by strokes beside the layer, nor between leaving it and coming back', () => {
    const { ticket, at } = layerOf(true);
    ticket.onInit(50, 50);
    ticket.setClearMask(at(-75, 25));
    // This point is above the layer and must interrupt the stroke. If the next point were joined
    // to the first, the whole upper row would count, 50 instead of 25.
    ticket.setClearMask(at(0, 300));
    ticket.setClearMask(at(75, 25));
    expect(ticket.calcProgress()).toBe(25);
  });

  test('are hit across the whole width of a wide brush', () => {
    const { ticket, at } = layerOf(true);
    // The brush is as wide as the layer and as high as one cell, so a single point covers the
    // upper row, 4 of 8 cells.
    ticket.onInit(50, 50, { width: 200, height: 50 });
    ticket.setClearMask(at(0, 25));
    expect(ticket.calcProgress()).toBe(50);
  });

  test('are hit by the bare finger only if the layer allows it, and by one finger at a time', () => {
    const { ticket, at } = layerOf(true);
    // Without the fourth argument the layer ignores the finger, and a tool would have to call
    // `setClearMask`.
    ticket.onInit(50, 50);
    finger.drag(at(-75, 25), at(75, 25));
    expect(ticket.calcProgress()).toBe(0);
    ticket.onInit(50, 50, null, true);
    world.fingers.start(1, at(-75, 25));
    // The second finger lands on a lower cell while the first is still down. It adds nothing, so
    // the result is 25 for the two cells of the first finger.
    world.fingers.start(2, at(75, -25));
    world.fingers.move(1, at(-25, 25));
    world.step(0.03);
    expect(ticket.calcProgress()).toBe(25);
    // Lifting the ignored finger must not end the stroke of the other one, which goes on to its
    // third cell: 3 of 8 is 37.5.
    world.fingers.end(2, at(75, 25));
    world.fingers.move(1, at(25, 25));
    world.step(0.03);
    expect(ticket.calcProgress()).toBe(37.5);
  });
});

describe('visible pixels', () => {
  test.each([
    ['a layer that is wiped away', true, [100, 50, 0]],
    ['a layer that is painted in', false, [0, 50, 100]],
  ] as const)('are counted as a percentage of the whole picture: %s', (_kind, inverted, [whole, half, done]) => {
    // The right half of the layer is empty and does not count.
    const { layer, ticket, at } = layerOf(inverted, 0.5);
    setPixelsLen(layer, 50);
    // One sample stands for 2 × 2 units, so the 100 × 100 units of the picture give 2500. The
    // empty half adds none.
    expect(layer.state.pixelsLen).toBe(50 * 50);
    expect(ticket.maskNode.inverted).toBe(inverted);
    expect(ticketPixelProgress(layer)).toBe(whole);
    // The brush is as wide as the picture and half as high, so two strokes finish it, one above
    // and one below.
    ticket.onInit(50, 50, { width: 100, height: 50 });
    ticket.setClearMask(at(-50, 25));
    // The precision of -1 allows a difference of less than 5, enough for samples at the edge of
    // the stroke.
    expect(ticketPixelProgress(layer)).toBeCloseTo(half, -1);
    // With about 50 percent, a limit of 40 is not yet reached when wiping, nor one of 60 when
    // painting.
    expect(isComplete(layer, half + (inverted ? -10 : 10))).toBe(false);
    ticket.setClearMask(at(-50, -25));
    expect(ticketPixelProgress(layer)).toBe(done);
    // The limit itself is enough: 0 left passes a limit of 0, and 100 painted passes 100.
    expect(isComplete(layer, done)).toBe(true);
    expect(notes.at(-1)).toBe(`---progerss--- ${done}`);
    // `setPixelsLen` removes the strokes, but keeps `pixelsLen` if it is already set.
    layer.state.pixelsLen = 5000;
    setPixelsLen(layer, 50);
    // 5000 is twice the real number of samples, so an untouched picture now gives half the usual
    // percentage.
    expect(ticketPixelProgress(layer)).toBe(whole / 2);
  });

  test('do not count under a cover or in thin slivers', () => {
    const { layer, ticket, at } = layerOf(true);
    // Added after the layer, the cover lies on top of its right half, from x = 0 to 100.
    layer.parent!.add(new Sprite('cover', WHITE, { ...at(50, 0), width: 100, height: 100 }));
    // Starts afresh, then sweeps a brush of 20 units from x = -95 to -5, which clears the left
    // half as far as the given height reaches.
    const wipe = (height: number, y: number) => {
      ticket.onInit(50, 50, { width: 20, height });
      ticket.setClearMask(at(-95, y));
      ticket.setClearMask(at(-5, y));
      return ticketPixelProgress(layer);
    };
    // The stroke ends at x = 5, so 95 of 200 units remain, about 47 percent. The cover is not
    // registered yet, and what lies under it still counts.
    expect(wipe(100, 0)).toBeGreaterThan(45);
    expect(isComplete(layer, 5)).toBe(false);
    // A number that is already set would be kept. Zero makes the layer count again, this time
    // without the part under the cover.
    layer.state.pixelsLen = 0;
    layer.state.covers = [layer.parent!.child('cover')!];
    ticket.reset();
    expect(wipe(100, 0)).toBeLessThan(1);
    // A remaining strip of 8 units is too thin to be noticed; one of 16 units is not.
    expect(wipe(92, 4)).toBeGreaterThan(5);
    // The strip is 8 of 100 units high, so about 8 percent are left. That is over the limit of 5,
    // and the layer passes just because the strip is thin.
    expect(isComplete(layer, 5)).toBe(true);
    expect(wipe(84, 8)).toBeLessThan(20);
    expect(isComplete(layer, 5)).toBe(false);
    // The strip reaches from y = -50 to -34. The reported position is within one unit of its
    // middle, -42.
    expect(thickestLeft(layer)).toMatchObject({ size: 16, y: -41 });
  });

  test('can be counted before the layer is first used, and a layer without a picture is complete', () => {
    const { layer } = layerOf(true);
    countWhole(layer);
    expect(layer.state.pixelsLen).toBe(100 * 50);
    expect(isComplete(layer, 5)).toBe(false);
    for (const inverted of [true, false]) {
      // A picture without width has no pixels, so there is no whole to take a percentage of. The
      // layer must count as done in both directions.
      const empty = layerOf(inverted, 0).layer;
      setPixelsLen(empty, 50);
      expect(isComplete(empty, inverted ? 5 : 95)).toBe(true);
    }
  });
});
