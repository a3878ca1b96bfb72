// Typing characters that are hidden in a figure: which ones count, which ones count only after a flower was moved, and
// how they are drawn.

import { expect, test } from 'vitest';
import { TextField } from '../../src/engine';
import type { levelMap64 } from '../../src/levels/level64/rules';
import { drawingOf, STROKES, strList } from '../../src/levels/level64/texts';
import { calls, enterWithHand } from '../support/levels';

test('an idle player is shown where to begin', async () => {
  expect(await calls(64, 'editBox')).toBe(true);
});

test('a tap beside the text field, or one that slips off it, opens the keyboard', async () => {
  const { hand, map } = await enterWithHand<levelMap64>(64);
  const field = map.edibox.getComponent(TextField)!;
  const { x, y } = map.edibox.toWorld();
  for (const [from, to] of [
    [48, 48],
    [30, 60],
  ] as const) {
    hand.drag({ x, y: y - from }, { x, y: y - to });
    expect(field.isEdited).toBe(true);
    field.blur();
  }
});

test('each character counts once, and some only after the flower was moved', async () => {
  const { hand, map } = await enterWithHand<levelMap64>(64);
  const field = map.edibox.getComponent(TextField)!;
  const found = () => map.layout.children.map(({ name }) => name).join('');
  const write = (text: string) => {
    if (!field.isEdited) hand.tap('editBox');
    hand.type(text);
    return [found(), field.text, field.isEdited];
  };

  expect(write('儿')).toEqual(['', '', true]);
  expect(write('工花')).toEqual(['工', '', false]);
  expect(write('工')).toEqual(['工', '', true]);
  expect(write('花')).toEqual(['工', '', false]);
  hand.put('小红花');
  expect(write('儿')).toEqual(['工儿', '', false]);
});

test('every character has a drawing, and no two look the same', () => {
  const letters = new Map<string, string>();
  for (const letter of new Set(strList)) {
    const drawing = JSON.stringify(
      drawingOf(letter)
        .map((part) => Object.values(part).join())
        .sort(),
    );
    // 曰 and 日 have the same drawing, because they differ only in width.
    if (letter !== '曰') expect(letters.get(drawing), letter).toBeUndefined();
    letters.set(drawing, letter);
  }
  expect(letters.has('[]')).toBe(false);
});

test('the figure fades while a character is shown, and comes back afterwards', async () => {
  const { hand, map } = await enterWithHand<levelMap64>(64);
  for (const letter of '来平') {
    hand.tap('editBox');
    hand.type(letter);
    hand.wait(0.7);
  }
  const { drawing, strokes } = map;
  expect(drawing.children.map(({ name }) => name)).toEqual(drawingOf('平').map(({ stroke }) => stroke));
  const [down] = drawing.children.slice(-1);
  expect(down!.y, 'the long stroke has moved up').toBe(240);
  expect(strokes.opacity).toBeLessThan(100);
  hand.wait(1.5);
  expect([drawing.opacity, strokes.opacity]).toEqual([0, 255]);
});

test('after a win no stroke of the figure remains white', async () => {
  const { hand, map } = await enterWithHand<levelMap64>(64);
  hand.put('小红花');
  const undotted = [...new Set(strList)].filter((letter) => !drawingOf(letter).some(({ stroke }) => stroke === '左点'));
  for (const letter of undotted.slice(0, 32)) {
    hand.tap('editBox');
    hand.type(letter);
    hand.wait(0.1);
  }
  expect(map.isWon).toBe(true);
  hand.wait(2);
  const strokes = map.strokes.children.filter(({ name }) => name in STROKES);
  expect(strokes.filter(({ color }) => color === 0xffffff)).toEqual([]);
});

test('a character that is typed when the time runs out counts; then the keyboard closes', async () => {
  const { hand, map } = await enterWithHand<levelMap64>(64);
  const field = map.edibox.getComponent(TextField)!;
  hand.wait(3);
  hand.tap('editBox');
  map.countdownNum = 1;
  hand.wait(4);
  hand.type('工');
  expect(map.layout.children).toHaveLength(1);
  hand.tap('editBox');
  hand.wait(4);
  expect([hand.findAll('addTimeWindow').length, field.isEdited]).toEqual([1, false]);
});
