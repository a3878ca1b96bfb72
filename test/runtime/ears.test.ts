// The ear: tweezers may pull the hairs at any time, and the level goes on all the same.

import { expect, test } from 'vitest';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import plays from '../../src/levels/level61/plays';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { play } from '../support/levels';

test('hairs that are gone before their turn are not waited for', async () => {
  const won = await play(61, new Hand(), async (hand) => {
    hand.wait(0.5);
    for (const name of ['链子', '星钉', '金环']) hand.drag(name, '首饰盒');
    hand.wait(1.5);
    const map = Lite.myGame.map as levelStepMap;
    const hairs = map.named('耳毛');
    for (const hair of hairs) await hand.rub('镊子', hair, { mark: '' });
    expect(hairs.every(({ state }) => state.isOver)).toBe(true);
    expect(map.errorStep).toBe(0);
    await plays.win(hand);
  });
  expect(won).toBe(true);
});
