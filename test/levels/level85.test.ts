// Father Winter: the cat's hat, and drops from pipettes, also in other levels.

import { expect, test } from 'vitest';
import plays from '../../src/levels/level85/plays';
import type { levelMap85 } from '../../src/levels/level85/rules';
import { Finger } from '../../src/play/grip';
import { from, hand } from '../support/bench';
import { handThat, play } from '../support/levels';

test('the cat wears its hat in the family photo', async () => {
  const { hand, happens } = handThat<levelMap85>('family', ({ map }) => expect(map.hat.active).toBe(true));
  expect(await play(85, hand, plays.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test.each([
  [85, '精油'],
  [76, '神仙水'],
  [98, '神仙水'],
])(
  'in level %d, a drop falls on the mark below the tip of the pipette, and also on the one below the finger',
  async (level, name) => {
    const map = await from(level, 0);
    while (!map.jobsOf(name).length) map.finish(map.jobs[0]!);
    hand.wait(4);
    const drops = map.named(`${name}滴`);
    const pipette = map.thing(name)!;
    const finger = new Finger(pipette.toWorld());
    finger.glide(hand.at(0, 0));
    const [tip, { x, y }] = [pipette.child('trigger')!.toWorld(), finger.place];
    /** Returns the drops that fall while the finger rests here. Forgets those that fell on its way. */
    const fallenAt = (point: { x: number; y: number }) => {
      finger.glide(point);
      for (const drop of drops) drop.active = false;
      for (const aside of [1, 0, 1]) finger.glide({ x: point.x + aside, y: point.y });
      return drops.filter(({ active }) => active);
    };
    for (const drop of drops) {
      const mark = drop.toWorld();
      expect(fallenAt({ x: mark.x + x - tip.x, y: mark.y + y - tip.y })).toEqual([drop]);
      // A child misses by up to 22 units.
      expect(fallenAt({ x: mark.x, y: mark.y - 22 })).toContain(drop);
    }
  },
);
