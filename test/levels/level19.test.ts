// Tests the paper cat: paper first, then ink.

import { expect, test } from 'vitest';
import { PIECES, STROKES, TIP } from '../../src/levels/level19/places';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('a stroke counts once all paper is in place and the ink is dry, and the last stroke stops the clock', async () => {
  const { hand, map, thing } = await enterWithHand(19);
  const over = ({ x, y }: { x: number; y: number }) => hand.at(x - TIP.x, y - TIP.y);
  const others = Object.values(STROKES).map(over);
  // Paint the last stroke before the others, so that the final drag ends at a stroke that is already painted.
  const first = others.at(-1)!;
  const names = Object.keys(PIECES);
  for (const name of names.slice(1)) hand.put(name);
  hand.drag('画笔', ...others);
  hand.wait(3);
  expect(map.itemNumCur).toBe(names.length - 1);

  hand.put(names[0]!);
  hand.drag('画笔', hand.at(400, 0), first);
  hand.wait(1);
  expect(map.itemNumCur).toBe(names.length);
  hand.wait(1);
  expect(map.itemNumCur).toBe(names.length + 1);

  // A thumb that rests on the picture changes nothing.
  hand.press('尾巴');
  hand.drag('画笔', ...others);
  const left = Lite.myGame.starCountdownTime;
  // The win is certain while the ink dries. Whatever the player still moves does not spoil the finished picture.
  expect(map.isWon).toBe(true);
  const ear = hand.hold(thing('左耳'));
  ear.go(hand.at(-400, 0));
  hand.wait(3.5);
  expect(hand.findAll('左耳').map(({ parent }) => parent!.name)).toEqual(['finally']);
  expect([map.isWon, Lite.myGame.isGameOver, Lite.myGame.starCountdownTime]).toEqual([true, false, left]);
  hand.wait(2);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('an ear also fits on the other side of the head, mirrored', async () => {
  const { hand, thing, isPut } = await enterWithHand(19);
  hand.put('左耳', '右耳');
  hand.put('右耳', '左耳');
  const ears = ['左耳', '右耳'];
  expect(ears.map((ear) => [isPut(ear), Math.sign(thing(ear).scaleX)])).toEqual([
    [true, -1],
    [true, -1],
  ]);
});
