// The eye test: panels of squares (called topics), taps and lives.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Node, type Sprite, world } from '../../src/engine';
import { type Colour, drawColour, oddColour, offsetOf, panelOf } from '../../src/levels/level21/rules';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { play } from '../support/levels';
import { text, watchVideo } from '../support/quiz';

test.each<[Colour, number, Colour]>([
  [[200, 200, 100], 22, [178, 200, 100]],
  [[0, 0, 0], 22, [22, 0, 0]],
  [[10, 127, 30], 13, [10, 140, 30]],
  [[10, 30, 128], 13, [10, 30, 115]],
])('the odd colour differs from %j by %i', (colour, offset, odd) => expect(oddColour(colour, offset)).toEqual(odd));

test('later panels have more squares and smaller colour differences', () => {
  expect([0, 10, 11, 20, 21, 30, 31, 39].map(offsetOf)).toEqual([22, 22, 18, 18, 15, 15, 13, 13]);
  expect([10, 11, 21, 39].map((topic) => panelOf(topic).squares)).toEqual([9, 12, 15, 15]);
});

test('late panels are never deep blue, where such small differences are hard to see', () => {
  const isDeepBlue = ([red, green, blue]: Colour) => blue > 150 && red + green < 150;
  const isSeen = (topic: number) => Array.from({ length: 500 }, () => drawColour(offsetOf(topic))).some(isDeepBlue);
  expect([20, 21].map(isSeen)).toEqual([true, false]);
});

test('the room fills a tablet when the curtains are open', async () => {
  world.resize(4 / 3);
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  await play(21, new Hand(), (hand) => {
    hand.wait(5);
    expect(Lite.myGame.view_scale).toBeCloseTo(1000 / 1334);
  });
});

test('the level can be lost while the curtains are closed', async () => {
  expect(await play(21, new Hand(), () => Lite.myGame.map!.lose())).toBe(false);
});

const isOdd = (square: Node, _: number, all: readonly Node[]) => {
  const colour = ({ children }: Node) => (children.find(({ name }) => name === 'sprNode') as Sprite).color;
  return all.filter((other) => colour(other) === colour(square)).length === 1;
};

test('a wrong square costs a life and 10 of 100 points', async () => {
  await play(21, new Hand(), (hand) => {
    hand.wait(5.6);
    const squares = () => hand.find('panelContent').children;
    hand.tap(squares().find((...square) => !isOdd(...square))!);
    hand.wait(1);
    for (let topic = 0; topic < 40; topic++) {
      hand.wait(0.9);
      hand.tap(squares().find(isOdd)!);
    }
    expect(text(hand, 'scoreNum')).toBe('90');
  });
  expect(Lite.data.getLevelStar(21)).toBe(2);
});

test('a double tap costs no life on the next panel', async () => {
  await play(21, new Hand(), (hand) => {
    hand.wait(5.6);
    for (let topic = 0; topic < 12; topic++) {
      const odd = hand.find('panelContent').children.find(isOdd)!;
      const place = hand.find('panelContent').toWorld(odd.position);
      hand.tap(place);
      hand.wait(0.1 + 0.01 * topic);
      // The second tap may last longer.
      const finger = hand.press(place);
      hand.wait(0.4);
      finger.lift(0.6);
    }
    expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
  });
});

test('no panel runs out of time while new lives are offered, and the number of solved panels never gets negative', async () => {
  await play(21, new Hand(), async (hand) => {
    hand.wait(4 + 3 * 4.6);
    hand.find('addLife');
    hand.wait(20);
    await watchVideo(hand, 'addLife');
    hand.wait(1.7);
    expect(text(hand, 'curLevel')).toBe('0');
    expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
    hand.tap(hand.find('panelContent').children[0]!);
  });
});

test('a finger that is lifted on a new panel costs no life', async () => {
  await play(21, new Hand(), (hand) => {
    hand.wait(5.6);
    const squares = () => hand.find('panelContent').children;
    for (const panel of [1, 2]) {
      // The finger stays on a wrong square until the time for this panel is over, and the next panel is shown.
      const finger = hand.press(squares().find((...square) => !isOdd(...square))!);
      hand.wait(4.9);
      finger.lift();
      expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3 - panel);
      hand.tap(squares().find(isOdd)!);
      hand.wait(0.6);
    }
  });
});

test('the right square counts if the finger slips off it, and a wrong one does not', async () => {
  await play(21, new Hand(), (hand) => {
    hand.wait(5.6);
    const { children } = hand.find('panelContent');
    const odd = children.find(isOdd)!;
    hand.drag(children.find((square) => square !== odd)!, 'doctor');
    hand.drag(odd, 'doctor');
    expect(text(hand, 'curLevel')).toBe('1');
    expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
  });
});

test('the right square counts if it is pressed in time, even if the finger is lifted too late', async () => {
  await play(21, new Hand(), (hand) => {
    hand.wait(6.8);
    const finger = hand.press(hand.find('panelContent').children.find(isOdd)!);
    hand.wait(1);
    finger.lift();
    expect(text(hand, 'curLevel')).toBe('1');
    expect(hand.find('lifeNode').children.filter(({ active }) => active)).toHaveLength(3);
  });
});
