// Tests the help for players who stop in the middle of a level. The item that hops, or the goal of the guiding hand,
// must be what the playthrough uses next or later.

import { afterEach, expect, test, vi } from 'vitest';
import { isMoving, type Node, type Point, world } from '../../src/engine';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import { pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { ends, levels, playsOf } from '../support/levels';

/** The player stops before these touches. */
const STOPS = [2, 5, 9, 14, 20, 27];
/** The names of the guiding hand, and of the pale copy of an item that shows how to use the item. */
const SIGNS = ['pointer', '样子'];

afterEach(() => vi.restoreAllMocks());

function moving(node: Node, found = new Set<Node>()) {
  if (!node.active) return found;
  if (isMoving(node)) found.add(node);
  for (const child of node.children) moving(child, found);
  return found;
}

/**
 * Returns the nodes that draw the attention of an idle player:
 * - nodes that begin to move while the player does nothing
 * - due items that were already hopping
 * - nodes at which the guiding hand or another of the `SIGNS` points
 */
function shown({ view, dueThings }: levelMap, hand: Hand) {
  const found = new Set<Node>();
  const look = () => {
    for (const sign of SIGNS.flatMap((name) => hand.findAll(name))) {
      const thing = world.fingers.reach(sign.toWorld());
      if (thing) found.add(thing);
    }
    return moving(view);
  };
  pass(3);
  const restless = new Set<Node>();
  for (let i = 0; i < 40; i++, pass(0.1)) for (const node of look()) restless.add(node);
  for (const thing of dueThings) if (restless.has(thing)) found.add(thing);
  for (let i = 0; i < 50; i++, pass(0.1)) for (const node of look()) if (!restless.has(node)) found.add(node);
  // Let the item finish its movement, so that the playthrough can take it.
  for (let i = 0; i < 20 && dueThings.some(isMoving); i++) pass(0.1);
  return found;
}

const isAlike = (one: Node, other: Node) => one === other || (one.name === other.name && one.parent === other.parent);

/** Whether `all` contains the node or one of its ancestors, compared with `isAlike`. */
const isWithin = (node: Node | null, all: Node[]): boolean =>
  node !== null && (all.some((one) => isAlike(one, node)) || isWithin(node.parent, all));

test.for(levels)('an idle player is shown what to do in level %i', async (level, { skip }) => {
  const plays = await playsOf(level);
  skip(plays.isGame === true);
  const stops: { before: number; signs: Set<Node>; due: string }[] = [];
  const touched: (Node | null)[] = [];
  const hand = new Hand();
  await ends(true, level, hand, async () => {
    const { fingers } = world;
    const map = Lite.myGame.map!;
    map.onCloseCountdown();
    const start = fingers.start.bind(fingers);
    vi.spyOn(fingers, 'start').mockImplementation((id: number, point: Point) => {
      if (STOPS.includes(touched.length + 1) && !Lite.myGame.isGameOver && !map.isWon) {
        const signs = shown(map, hand);
        stops.push({ before: touched.length, signs, due: map.dueThings.map(({ name }) => name).join(' ') });
      }
      touched.push(fingers.reach(point));
      start(id, point);
    });
    await plays.win(hand);
  });
  const silent = stops.filter(({ before, signs }) => !touched.slice(before).some((node) => isWithin(node, [...signs])));
  expect(
    silent.map(
      ({ before, signs, due }) =>
        `touch ${before + 1}: ${[...signs].map(({ name }) => name).join(' ') || 'nothing'} (due: ${due})`,
    ),
  ).toEqual([]);
});
