// What is special about the paper cat, the cabinet, the sushi bar and the tea bar.

import { expect, test } from 'vitest';
import type { Point } from '../../src/engine';
import { PIECES, STROKES, TIP } from '../../src/levels/level19/places';
import { FILLINGS, INGREDIENTS, MAT, PLATE, TOPPINGS } from '../../src/levels/level28/places';
import type { levelMap28 } from '../../src/levels/level28/rules';
import tea from '../../src/levels/level38/plays';
import type { levelMap38 } from '../../src/levels/level38/rules';
import { Hand } from '../../src/play/hand';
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
  hand.drag('画笔', hand.at(400, 0), first);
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
  hand.drag('插头', hand.at(528, -122));
  expect(map.itemNumCur).toBe(1);
});

test('cabinet: what drips goes into the basket or out of the picture, and back to its puddle from anywhere else', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(22);
  const socks = thing('袜子');
  const { position } = socks;
  for (const spot of [hand.at(512, 190), hand.at(0, -240)]) {
    hand.drag(socks, spot);
    hand.wait(0.5);
    expect([isPut('袜子'), socks.position]).toEqual([false, position]);
  }
  hand.drag(socks, '湿衣篮');
  hand.drag('雨伞', hand.edge('right', -100));
  hand.wait(0.5);
  expect(map.itemNumCur).toBe(2);
});

test('sushi bar: each step waits for the one before, and all that was made goes to the guest on its plate', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap28>(28);
  const [mat, plate] = [MAT, PLATE].map(({ x, y }) => hand.at(x, y)) as [Point, Point];
  const onto = (place: Point, ...names: string[]) => {
    for (const name of names) hand.drag(name, place);
    hand.wait(0.3);
    return names.map((name) => hand.find(name).parent?.parent?.name);
  };
  const knife = thing('刀');
  const { position } = knife;
  expect(onto(mat, '米饭')).not.toContain('comb1');
  for (const name of INGREDIENTS) hand.put(name);
  hand.wait(0.5);
  expect(onto(mat, '米饭', FILLINGS[0])).not.toContain('comb1');
  expect(onto(plate, TOPPINGS[0])).not.toContain('comb2');
  onto(mat, '海苔', '米饭', ...FILLINGS.slice(1));
  hand.drag(knife, mat);
  expect([knife.position, map.itemNumCur]).toEqual([position, 9]);
  onto(mat, FILLINGS[0]);
  hand.wait(3);
  // Along the dashed line, and beyond the mat.
  hand.drag(knife, hand.at(MAT.x, MAT.y + 60), hand.at(MAT.x, -330));
  hand.wait(2);
  expect(map.itemNumCur).toBe(11);

  // Half over the edge is on the plate.
  onto(hand.at(PLATE.x - PLATE.width / 2 - 10, PLATE.y), ...Array(5).fill('寿司'));
  expect(onto(plate, TOPPINGS[0])).not.toContain('comb2');
  onto(plate, '寿司', ...TOPPINGS);
  expect([map.itemNumCur, map.itemNumTotal]).toEqual([12, 25]);
  for (const { name, state } of map.things) if (state.tss?.isPutOver === false) hand.put(name);
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.wait(2);
  const { showItemNode, comb2 } = map;
  expect(comb2.child('showItemNode')!.children.length).toBe(8);
  expect([comb2.child('小旗')?.name, showItemNode.child('小旗'), comb2.y > PLATE.y]).toEqual(['小旗', null, true]);
});

test('tea bar: a shake is one, however short', async () => {
  const { map } = await enterWithHand<levelMap38>(38);
  const next: (string | undefined)[] = [];
  const note = () => next.push(map.due?.sign);
  const hand: Hand = new Hand((mark) => {
    if (!mark.includes('牛奶') || next.length) return;
    hand.wait(1.6);
    note();
    const { x, y } = hand.find('雪克杯').toWorld();
    hand.drag('雪克杯', { x: x + 30, y });
    hand.wait(1.2);
    note();
  });
  await tea.win(hand);
  expect(next).toEqual(['摇', '倒']);
});
