// What is special about the paper cat and the cabinet.

import { expect, test } from 'vitest';
import { PIECES, STROKES, TIP } from '../../src/levels/level19/places';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('paper cat: ink waits for all the paper, counts once it is dry, and the last stroke stops the clock', async () => {
  const { hand, map } = await enterWithHand(19);
  const over = ({ x, y }: { x: number; y: number }) => hand.at(x - TIP.x, y - TIP.y);
  const others = Object.values(STROKES).map(over);
  // There the brush stays, once it has been everywhere.
  const first = others.at(-1)!;
  const names = Object.keys(PIECES);
  for (const name of names.slice(1)) hand.put(name);
  hand.drag('画笔', ...others);
  hand.wait(3);
  expect(map.itemNumCur).toBe(names.length - 1);

  hand.put(names[0]!);
  hand.drag('画笔', first);
  hand.wait(1);
  expect(map.itemNumCur).toBe(names.length);
  hand.wait(1);
  expect(map.itemNumCur).toBe(names.length + 1);

  hand.drag('画笔', ...others);
  hand.wait(2);
  const left = Lite.myGame.starCountdownTime;
  hand.wait(1.5);
  expect([map.isWon, Lite.myGame.isGameOver, Lite.myGame.starCountdownTime]).toEqual([true, false, left]);
  hand.wait(2);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('cabinet: glass keeps things and fingers apart, and a plug that comes too early decides at once', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(22);
  const amplifier = thing('功放');
  const { position } = amplifier;
  hand.drag(amplifier, hand.at(0, -330));
  expect(amplifier.position).toEqual(position);

  hand.put('相机');
  expect([isPut('相机'), map.itemNumCur]).toEqual([false, 0]);
  hand.tap('middle');
  hand.wait(0.6);
  hand.put('相机');
  expect([isPut('相机'), map.itemNumCur]).toEqual([true, 0]);
  hand.tap('middle');
  hand.wait(0.6);
  // Whoever reaches for it opens the door.
  hand.drag(thing('相机').toWorld(), hand.at(0, -330));
  expect([isPut('相机'), map.itemNumCur]).toEqual([true, 1]);

  hand.tap('plug');
  hand.wait(0.6);
  hand.drag('插头', '插头2');
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.drag('插头', hand.at(528, -140));
  expect(map.itemNumCur).toBe(1);
});
