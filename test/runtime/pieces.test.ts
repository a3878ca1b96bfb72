// Effects that levels show by name, and scenes without a row in the level table.

import { expect, test } from 'vitest';
import type { EffectData } from '../../src/gameform/script/effects';
import { Lite } from '../../src/script/framework/Lite';
import { until } from '../support/game';
import { open, scene, thing } from './level';

const build = () => scene({ things: [thing('a', -300)], places: [thing('a', 300)] })();

test('a reused effect is shown with its original properties', async () => {
  const { map } = await open(build);
  const show = (data: EffectData) => Lite.entity.showEntity('ef_001', map.view, data)!;
  const first = show({ x: 40, y: 50 });
  const { node } = first;
  expect([node.x, node.y]).toEqual([40, 50]);
  node.set({ angle: 90, scale: 3, opacity: 10 });
  Lite.entity.hideEntity(first);
  expect(show(null).node).toBe(node);
  expect([node.x, node.y, node.angle, node.scale, node.opacity]).toEqual([0, 0, 0, 1, 255]);
});

test('a scene without a row in the level table can be won', async () => {
  const { hand, map } = await open(build, 95);
  expect(map.countdownNum).toBeGreaterThan(100);
  hand.put('a');
  hand.wait(3.5);
  await until(() => Lite.ui.getUIForm('endForm')?.node.active, 'the result');
  expect(hand.find('endForm').child('view/win')!.active).toBe(true);
});
