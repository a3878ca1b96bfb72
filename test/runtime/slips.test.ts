// Tests the checks for playthroughs, with small levels that have typical faults. The checks must report each fault.

import { expect, test } from 'vitest';
import { call, hide, inTurn, run, to } from '../../src/engine';
import { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { LevelInnerItem } from '../../src/gameform/script/item/LevelInnerItem';
import { levelDropItem } from '../../src/gameform/script/item/levelDropItem';
import { levelItem } from '../../src/gameform/script/item/levelItem';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needs } from '../../src/gameform/script/item/missing';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { EarlyHand } from '../../src/play/early';
import { open, scene, thing } from './level';

test('a playthrough must try every waiting item too early, unless its place is still hidden', async () => {
  // The rider is inactive, so the place for the helmet inside it is out of sight.
  const rider = thing('rider', 0, 200, { active: false }).add(thing('helmet'));
  const missing = needs('saucer');
  class Waiting extends levelMap {
    override readonly items = [
      row('helmet', LevelInnerItem, { missing }).into(() => [...rider.children]),
      row('cup', levelPutItem, { missing }),
      row('', levelPutItem),
    ];
  }
  const things = [thing('saucer', -400), thing('cup', -250), thing('helmet', -100)];
  const places = [thing('saucer', 200), thing('cup', 400)];
  await open(scene({ behind: [rider], things, places }, Waiting));
  const hand = new EarlyHand();
  const waiting = hand.waiting();
  // Helmet and cup both wait for the saucer, but the helmet has no visible place yet, so a player
  // could not try it. That leaves the cup, paired with the item that comes first.
  expect([...waiting]).toEqual([['cup', 'saucer']]);
  hand.inVain('cup');
  // The list was made before the attempt, and `inVain` has ticked off its single entry.
  expect(hand.untried(waiting)).toEqual([]);
});

test.each<[string, (hand: EarlyHand) => unknown, string]>([
  ['a tapped item disappears', (hand) => hand.tap('fly'), '"fly" is gone'],
  ['a tapped item counts when it is out of sight', (hand) => hand.tap('wasp'), '1 of 2 are done'],
  ['a refused item stays in the bin', (hand) => hand.drag('paper', 'bin'), '"paper" stays where it was dropped'],
])('a playthrough reports a refused attempt that changes something: %s', async (_what, attempt, message) => {
  // Each row contains one fault: the fly vanishes at a tap, the wasp counts although the attempt
  // should change nothing, and the paper is not sent back from the bin.
  class Insects extends levelMap {
    override readonly items = [
      row('fly', levelItem, { tapped: ({ node }) => void run(node, hide) }),
      row('wasp', levelItem, {
        // The wasp counts only after a flight of 2 seconds, when it is already hidden. A check
        // right after the tap would miss this.
        tapped: ({ node }) =>
          void run(
            node,
            inTurn(
              to(2, { y: 600 }),
              hide,
              call(() => this.count()),
            ),
          ),
      }),
      row('paper', levelDropItem, { bin: () => this.view.find('bin'), missing: needs('cup') }),
      row('', levelPutItem),
    ];
  }
  // The four items stand 200 units apart, from x = -400 to 200, so that no attempt touches a
  // neighbour.
  const things = ['fly', 'wasp', 'paper', 'cup'].map((name, at) => thing(name, 200 * at - 400));
  await open(scene({ behind: [thing('bin', 0, 200)], things, places: [thing('cup', 400)] }, Insects));
  const hand = new EarlyHand();
  // `inVain` also accepts a function, for attempts other than dragging an item to its place.
  expect(() => hand.inVain(() => attempt(hand))).toThrow(message);
});

test('a playthrough reports an attempt that touches another item, because it lies on the one to try', async () => {
  class Boat extends levelMap {
    override readonly items = [row('oar', levelPutItem, { missing: needs('boat') }), row('', levelPutItem)];
  }
  // Net and oar share one position, and the net comes later and lies on top. A finger aimed at the
  // oar therefore takes the net, and the attempt would say nothing about the oar.
  const things = [thing('boat', -400), thing('oar', -200), thing('net', -200)];
  await open(scene({ things, places: [thing('boat', 200), thing('oar', 400)] }, Boat));
  const hand = new EarlyHand();
  expect(() => hand.inVain('oar')).toThrow(`hand.inVain('oar') touched "net" instead`);
});

test('a playthrough reports a refused attempt that does part of a step', async () => {
  class Insects extends levelStepMap {
    /**
     * The step needs three things, so one tap does not finish it. The fault shows just in the
     * number that is left.
     */
    override readonly steps = [{ things: 3 }];
    override readonly items = [row('', levelItem, { tapped: ({ node }) => this.count(node) })];
  }
  const roleNode = thing('role');
  await open(scene({ behind: [roleNode], things: [thing('wasp', 200)] }, Insects, { roleNode }));
  const hand = new EarlyHand();
  // The tap counted one of three, so the message has to name the two that remain.
  expect(() => hand.inVain(() => hand.tap('wasp'))).toThrow('(2 left)');
});
