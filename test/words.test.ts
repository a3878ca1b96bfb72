// The levels whose heroes are letters.

import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Hand } from '../src/play/hand';
import { enter } from './support/levels';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

async function begin(level: number) {
  await enter(level);
  const hand = new Hand();
  hand.wait(1.5);
  return hand;
}

const seen = (hand: Hand, ...names: string[]) => names.filter((name) => hand.findAll(name).length);

describe('characters from their parts', () => {
  test('parts that are waiting for a third one take only what belongs to them', async () => {
    const hand = await begin(36);
    hand.drag('木', '厂');
    for (const stranger of ['十', '古', '木1']) hand.drag(stranger, '厂');
    expect(seen(hand, '枥', '十', '古', '木1', '木', '厂')).toEqual(['十', '古', '木1', '木', '厂']);
    hand.drag('力', '厂');
    expect(seen(hand, '枥', '木1', '木', '厂')).toEqual(['枥', '木1']);
    hand.drag('木1', '黄');
    expect(seen(hand, '横')).toEqual(['横']);
  });

  test('where parts were used up others can be put together', async () => {
    const hand = await begin(36);
    const place = hand.find('士').toWorld();
    hand.drag('心', '士');
    hand.drag('志', hand.at(0, 0));
    hand.drag('黄', place);
    hand.drag('木', place);
    expect(seen(hand, '志', '横')).toEqual(['志', '横']);
  });

  test('a mountain must have fallen over, and of two mouths one must have grown', async () => {
    const hand = await begin(36);
    hand.drag('扌', '山');
    expect(seen(hand, '扫')).toEqual([]);
    hand.tap('山');
    hand.wait(0.5);
    hand.drag('扌', '山');
    expect(seen(hand, '扫')).toEqual(['扫']);
    hand.tap('口');
    hand.tap('口');
    hand.drag('口', '白');
    expect(seen(hand, '自')).toEqual([]);
    hand.drag('口1', '口');
    expect(seen(hand, '回')).toEqual(['回']);
    hand.drag('口2', '白');
    expect(seen(hand, '自')).toEqual(['自']);
  });
});
