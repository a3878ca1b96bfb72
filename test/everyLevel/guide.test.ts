// Whoever stops in the middle of a level is shown something that helps: what hops, or what a hand points at, is what the
// playthrough does next, or could.

import { afterEach, expect, test, vi } from 'vitest';
import { isMoving, type Node, type Point, world } from '../../src/engine';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import { pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { levels, play, playsOf } from '../support/levels';

/** Before these touches somebody stops. */
const STOPS = [2, 5, 9, 14, 20, 27];
/** A hand that points, and the likeness of a tool. */
const SIGNS = ['pointer', '样子'];

afterEach(() => vi.restoreAllMocks());

function moving(node: Node, found = new Set<Node>()) {
  if (!node.active) return found;
  if (isMoving(node)) found.add(node);
  for (const child of node.children) moving(child, found);
  return found;
}

/** What begins to move while nobody does anything, or has been moving to be noticed. */
function shown({ view, dueThings }: levelMap) {
  pass(3);
  const restless = new Set<Node>();
  for (let i = 0; i < 40; i++, pass(0.1)) for (const node of moving(view)) restless.add(node);
  const found = new Set<Node>(dueThings.filter((thing) => restless.has(thing)));
  for (let i = 0; i < 50; i++, pass(0.1)) for (const node of moving(view)) if (!restless.has(node)) found.add(node);
  // Whoever wants to take it lets it finish.
  for (let i = 0; i < 20 && dueThings.some(isMoving); i++) pass(0.1);
  return found;
}

const isWithin = (node: Node | null, all: Set<Node>): boolean =>
  node !== null && (all.has(node) || isWithin(node.parent, all));

test.for(levels)('level %i', async (level, { skip }) => {
  const plays = await playsOf(level);
  skip(plays.isGame === true);
  const stops: { before: number; signs: Set<Node>; isPointed: boolean; due: string }[] = [];
  const touched: (Node | null)[] = [];
  const hand = new Hand();
  const isWon = await play(level, hand, async () => {
    const { fingers } = world;
    const map = Lite.myGame.map!;
    map.onCloseCountdown();
    const start = fingers.start.bind(fingers);
    vi.spyOn(fingers, 'start').mockImplementation((id: number, point: Point) => {
      if (STOPS.includes(touched.length + 1) && !Lite.myGame.isGameOver && !map.isWon) {
        const signs = shown(map);
        const isPointed = map.view.find(SIGNS[0]!) !== null || [...signs].some(({ name }) => SIGNS.includes(name));
        stops.push({ before: touched.length, signs, isPointed, due: map.dueThings.map(({ name }) => name).join(' ') });
      }
      touched.push(fingers.reach(point));
      start(id, point);
    });
    await plays.win(hand);
  });
  expect(isWon).toBe(true);
  const silent = stops.filter(
    ({ before, signs, isPointed }) => !isPointed && !touched.slice(before).some((node) => isWithin(node, signs)),
  );
  expect(
    silent.map(
      ({ before, signs, due }) =>
        `touch ${before + 1}: ${[...signs].map(({ name }) => name).join(' ') || 'nothing'} (due: ${due})`,
    ),
  ).toEqual([]);
});
