// A player who never touches one of several equal items or doors does not win. Each game leaves out a different item or
// door. `ROUNDS=20` plays up to 20 games per level.

import { afterEach, expect, test } from 'vitest';
import { type Node, type Point, world } from '../../src/engine';
import { Hand } from '../../src/play/hand';
import { takeFaults } from '../support/game';
import { calmly, levels, play, playsOf } from '../support/levels';

const ROUNDS = Number(process.env.ROUNDS ?? (process.env.LEVELS ? 4 : 1));
/** A playthrough gives up after this many touches without a reaction. */
const MOST = 40;
/** A playthrough gives up after waiting for this many seconds in total. */
const ENOUGH = 600;

class WaitingHand extends Hand {
  private waited = 0;

  override wait(seconds: number) {
    this.waited += seconds;
    if (this.waited > ENOUGH) throw new Error(`the level does not end after ${ENOUGH} seconds`);
    super.wait(seconds);
  }
}

/**
 * Levels that can be won although one of several equal items is never touched. In 37 and 65, the last screws or rolls
 * move to their places by themselves. In 68, the third gear also does the work of the second.
 */
const SPARED = [37, 65, 68];

const { fingers } = world;
const { start } = fingers;
afterEach(() => {
  fingers.start = start;
});

/** Returns the kind of an item: its name without a number. All doors, latches and switches are of the same kind. */
const kindOf = ({ name, state }: Node) => (state.tss ? name.replace(/[\d_]+$/, '') : 'fixture');

function thingAt(point: Point) {
  const hit = fingers.reach(point);
  for (let node = hit; node; node = node.parent) if (node.state.tss) return node;
  return hit;
}

/** Plays a level without ever touching one of several equal items. `count` chooses this item. */
async function forget(level: number, count: number) {
  const { win } = await playsOf(level);
  const met = new Map<string, Node>();
  const copies = new Set<Node>();
  let forgotten: Node | undefined;
  let tries = 0;
  const forgetful = calmly(async () => {
    fingers.start = (id, point) => {
      const thing = thingAt(point);
      if (thing) {
        const kind = kindOf(thing);
        if (!met.has(kind)) met.set(kind, thing);
        if (met.get(kind) !== thing) copies.add(thing);
        forgotten ??= [...copies][count];
      }
      if (!thing || thing !== forgotten) start.call(fingers, id, point);
      else if (++tries > MOST) throw new Error('the item does not react');
    };
    // Play as far as possible without this item. Ignore the errors of the playthrough.
    await (async () => win(new WaitingHand()))().catch(() => {});
    fingers.start = start;
  });
  const isWon = await play(level, new Hand(), forgetful);
  takeFaults();
  return { isWon, forgotten };
}

test.for(levels)(
  'level %i is not won while one of several equal items is untouched',
  { timeout: 20_000 * ROUNDS },
  async (level, { skip }) => {
    skip((await playsOf(level)).isGame || SPARED.includes(level));
    for (let count = 0; count < ROUNDS; count++) {
      const { isWon, forgotten } = await forget(level, count);
      if (!forgotten) return skip(!count, 'there are no equal items');
      expect(isWon, `won without ever touching "${forgotten.name}"`).not.toBe(true);
    }
  },
);
