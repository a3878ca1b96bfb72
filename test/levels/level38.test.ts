// The tea bar: how little a shake may be.

import { expect, test } from 'vitest';
import tea from '../../src/levels/level38/plays';
import type { levelMap38 } from '../../src/levels/level38/rules';
import { Hand } from '../../src/play/hand';
import { enterWithHand } from '../support/levels';

test('a shake is one, however short', async () => {
  const { map } = await enterWithHand<levelMap38>(38);
  const next: (string | undefined)[] = [];
  const note = () => next.push(map.due?.sign);
  const hand: Hand<levelMap38> = new Hand((mark) => {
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
