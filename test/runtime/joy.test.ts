// Faint shapes of items, items that are swept away after a loss, shades over the whole window, and the cat on the
// result screen.

import { expect, test } from 'vitest';
import { type Figure, FullWindow, Node, WHITE, world } from '../../src/engine';
import { levelPremiseItem } from '../../src/gameform/script/item/levelPremiseItem';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { levelMap, row } from '../../src/gameform/script/level/levelMap';
import { shapeFor } from '../../src/gameform/script/level/scene';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { settle } from '../support/game';
import { open, scene, thing } from './level';

/** The cup has to wait for the saucer. */
class Table extends levelMap {
  override readonly items = [
    row('cup', levelPremiseItem, () => ({ bindNode: this.showItemNode.child('saucer') })),
    row('', levelPutItem, { isPutOverCanMove: true }),
  ];
}

const names = ['saucer', 'cup', 'spoon'];

test('a faint shape marks each place whose item is missing and can be placed now', async () => {
  const places = names.map((name, i) => thing(name, i * 150));
  const shapes = places.map((place) => shapeFor(place, WHITE));
  const things = names.map((name, i) => thing(name, i * 150, 250));
  const { hand } = await open(scene({ places, shapes, things }, Table));
  const seen = () => {
    hand.wait(0.5);
    return names.filter((_, i) => shapes[i]!.opacity === 255);
  };
  expect(seen()).toEqual(['saucer', 'spoon']);
  hand.put('saucer');
  expect(seen()).toEqual(['cup', 'spoon']);
  hand.drag(things[0]!, hand.at(-400, -200));
  expect(seen()).toEqual(['saucer', 'spoon']);
});

test('a loss also sweeps away items that were moved to another parent', async () => {
  const { hand, map } = await open(scene({ things: [thing('a')], places: [thing('a', 300)] }));
  const item = map.showItemNode.child('a')!;
  item.moveInto(map.view);
  map.onGameOver(false);
  hand.wait(0.6);
  expect(item.toWorld().x).toBeGreaterThan(world.view.width);
});

test('a shade covers the whole window, even if the level is scaled and moved', async () => {
  const { map } = await open(scene({}));
  const shade = new Node('shade').with(FullWindow);
  map.view.set({ x: 30, scale: 0.75 }).add(shade);
  const corner = shade.toWorld({ x: shade.width / 2, y: -shade.height / 2 });
  expect([Math.round(corner.x), Math.round(corner.y)]).toEqual([world.view.width, 0]);
});

test('the cat jumps when the last star lights up', async () => {
  const { hand } = await open(scene({}));
  Lite.myGame.map!.unscheduleAll();
  Lite.myGame.starCountdownTime = 100;
  bus.sendEventImmediately('GAME_STATE_OVER', { isWin: true });
  hand.wait(0.1);
  await settle();
  const cat = hand.find('winMiao') as Figure;
  const lit = () => hand.find('starNode').children.filter((slot) => slot.child('star')!.active).length;
  while (lit() < 3) {
    expect(cat.motion).not.toBe('jump');
    hand.wait(1 / 30);
  }
  expect(cat.motion).toBe('jump');
});
