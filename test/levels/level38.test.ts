// The tea bar: short shakes, and the doses that the customer orders.

import { expect, test } from 'vitest';
import { Reading } from '../../src/gameform/script/item/reading';
import tea from '../../src/levels/level38/plays';
import type { levelMap38 } from '../../src/levels/level38/rules';
import { Hand } from '../../src/play/hand';
import { ends, enterWithHand, handThat } from '../support/levels';

test('even a short shake counts', async () => {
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

const DOSES = { 少糖: 1, 半糖: 2, 少冰: 1, 正常冰: 2 };

test.each([1, 2])('order %i takes exactly the doses that it lists, and one more spoils the drink', async (seed) => {
  const { hand, map, thing } = await enterWithHand<levelMap38>(38, 6.5, seed);
  for (const thing of ['雪克杯', '葡萄糖', '制冰机']) hand.put(thing);
  const add = (tool: string, doses: number) => {
    for (let i = 0; i < doses; i++) {
      hand.drag(tool, '雪克杯');
      hand.wait(1.6);
    }
  };
  const [sugar, ice] = Object.entries(DOSES).filter(([line]) => map.order.find(line)!.active);
  add('葡萄糖', sugar![1]);
  add('制冰机', ice![1]);
  expect([map.due?.sign, map.isPlaying]).toEqual(['茶', true]);
  // No ring invites the player to fill more into the shaker.
  hand.press('葡萄糖').lift();
  expect(thing('雪克杯').child('due')).toBe(null);
  add(seed % 2 ? '葡萄糖' : '制冰机', 1);
  expect(map.isPlaying).toBe(false);
});

test.each([1, 2])(
  'order %i: taking the ice makes the syrup glow, except while the last dose is pouring',
  async (seed) => {
    const { hand, map, thing } = await enterWithHand<levelMap38>(38, 6.5, seed);
    for (const vessel of ['雪克杯', '葡萄糖', '制冰机']) hand.put(vessel);
    const doses = DOSES[map.order.find('少糖')!.active ? '少糖' : '半糖'];
    for (let dose = 1; dose <= doses; dose++) {
      hand.drag('葡萄糖', '雪克杯');
      const finger = hand.press('制冰机');
      expect(thing('葡萄糖').child('due') !== null).toBe(dose < doses);
      finger.lift();
      hand.wait(1.6);
    }
  },
);

test('if the cup is still missing when the drink is ready, taking the milk makes the cup glow', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap38>(38, 6.5);
  for (const name of ['雪克杯', '葡萄糖', '制冰机', '牛奶']) hand.put(name);
  while (map.due?.sign !== '倒') {
    const { tool, to } = map.due!;
    hand.drag(tool, to ?? hand.at(0, 0));
    hand.wait(2);
  }
  hand.press('牛奶').lift();
  expect(thing('茶杯2').child('due')).not.toBe(null);
});

test.each(['小票', 'btnPeiFang'])('a card that is being read (%s) hides the shaker from the finger', async (card) => {
  const { hand, map, thing } = await enterWithHand<levelMap38>(38, 6.5);
  const reading = map.node.getComponent(Reading)!;
  for (const name of ['雪克杯', '制冰机']) hand.put(name);
  const read = () => {
    hand.tap(card);
    hand.wait(0.4);
    return reading.near !== null;
  };
  expect(read()).toBe(true);
  // A swipe from the hidden shaker to the wrong tea only closes the card.
  hand.drag(thing('雪克杯').toWorld(), '绿茶');
  expect([reading.near, map.isPlaying]).toEqual([null, true]);
  expect(read()).toBe(true);
  hand.press('制冰机');
  expect(reading.near).toBe(null);
});

test('after a wrong tea, a ring marks the right one', async () => {
  const { hand } = await enterWithHand<levelMap38>(38, 6.5);
  hand.put('雪克杯');
  hand.drag('葡萄糖', '雪克杯');
  hand.wait(1.6);
  hand.drag('雪克杯', '绿茶');
  hand.wait(2.5);
  expect(hand.find('right').parent!.parent!.name).toBe('红茶');
});

test('an empty shaker cannot be spoilt, and it can be filled at the tank as well as below the tap', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap38>(38, 6.5);
  for (const name of ['雪克杯', '葡萄糖', '制冰机']) hand.put(name);
  for (const [tool, goal] of [
    ['雪克杯', '绿茶'],
    ['制冰机', '雪克杯'],
  ] as const) {
    hand.drag(tool, goal);
    hand.wait(2.5);
    expect([map.isPlaying, map.due?.sign]).toEqual([true, '糖']);
  }
  while (map.due?.sign !== '茶') {
    hand.drag(map.due!.tool, '雪克杯');
    hand.wait(1.6);
  }
  hand.drag('雪克杯', thing('红茶').child('罐')!);
  hand.wait(2);
  expect(map.due?.sign).toBe('奶');
});

test('when the drink is in the cup, the empty shaker cannot be spoilt any more', async () => {
  const { hand, happens } = handThat<levelMap38>('1 奶油 (→茶杯2)', (own) => {
    for (const tool of ['葡萄糖', '制冰机']) own.drag(tool, '雪克杯');
  });
  await ends(true, 38, hand, tea.win);
  expect(happens).toHaveBeenCalledOnce();
});
