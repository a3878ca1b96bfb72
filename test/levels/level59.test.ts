// The fan: its plug and its buttons.

import { expect, test } from 'vitest';
import fan from '../../src/levels/level59/plays';
import type { levelMap59 } from '../../src/levels/level59/rules';
import { handThat, play } from '../support/levels';

test('the fan can be unplugged and plugged in again, and runs and lights its buttons only with power', async () => {
  const { hand, happens } = handThat<levelMap59>('15 按钮', (hand) => {
    const looks = () => hand.map.keys.map(({ picture }) => picture);
    const lit = looks();
    hand.drag('插头', hand.at(-200, 100));
    for (const look of looks()) expect(lit).not.toContain(look);
    hand.tap(hand.findAll('按钮')[1]!);
    hand.wait(1);
    expect(hand.map.isWon).toBe(false);
    hand.drag('插头', '插头2');
    hand.wait(0.5);
    expect(looks()).toEqual(lit);
    expect([hand.map.errorStep, hand.map.thing('插头')!.state.tss!.isPutOver]).toEqual([0, true]);
  });
  expect(await play(59, hand, fan.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});
