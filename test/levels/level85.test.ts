// Father Winter: the cat's hat.

import { expect, test } from 'vitest';
import plays from '../../src/levels/level85/plays';
import type { levelMap85 } from '../../src/levels/level85/rules';
import { handThat, play } from '../support/levels';

test('the cat wears its hat in the family photo', async () => {
  const { hand, happens } = handThat<levelMap85>('family', ({ map }) => expect(map.hat.active).toBe(true));
  expect(await play(85, hand, plays.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});
