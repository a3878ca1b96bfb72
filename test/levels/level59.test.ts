// The fan: power, on and off.

import { expect, test } from 'vitest';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import fan from '../../src/levels/level59/plays';
import { Lite } from '../../src/script/framework/Lite';
import { handThat, play } from '../support/levels';

const mapNow = () => Lite.myGame.map as levelMap;

test('a fan is unplugged and plugged in again as often as one likes, and runs only with power', async () => {
  const { hand, happens } = handThat('15 按钮', (hand) => {
    hand.drag('插头', hand.at(-200, 100));
    hand.tap(hand.findAll('按钮')[1]!);
    hand.wait(1);
    expect(mapNow().isWon).toBe(false);
    hand.drag('插头', '插头2');
    hand.wait(0.5);
    expect([mapNow().errorStep, mapNow().thing('插头')!.state.tss!.isPutOver]).toEqual([0, true]);
  });
  expect(await play(59, hand, fan.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});
