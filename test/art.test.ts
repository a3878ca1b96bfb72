// How drawings are packed into a sheet, and which characters the texts of the game need.

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { type Art, icon, standingIcon, svg, target } from '../src/art/define';
import { lit, room, windowAt } from '../src/art/rooms';
import { Picture } from '../src/engine';
import { root } from '../tools/art/cache';
import { packCovers } from '../tools/art/cover';
import { makeSheet } from '../tools/art/sheet';
import { missingFrom } from '../tools/letters/font';
import { charactersIn } from '../tools/letters/plugin';

/**
 * Shares the sheet with the tested drawing, so the tests also depend on the right frame being
 * found among several.
 */
const neighbour = svg(40, 90, '<rect width="40" height="90"/>');

/** Returns the pixels of a picture in its finished sheet, with their positions in the picture's box. */
async function packed(art: Art) {
  const sheet = packCovers(await makeSheet('test', { neighbour, it: art }));
  const data = sheet.pictures.it!;
  const [left, top, width, height] = data.frame;
  // The frame is in pixels of the page, while `at` and the size of the picture are in units of the
  // drawing. `density` converts between them.
  const page = sharp(join(root, sheet.pages[data.page ?? 0]!)).extract({ left, top, width, height });
  const rgba = await page.ensureAlpha().raw().toBuffer();
  // Adding 0.5 gives the centre of a pixel. With a width of 10 and a density of 2, pixel 14 is in
  // column 4 of row 1, so it lies 2.25 to the right of `at` and 0.75 below it. The fourth byte of
  // each pixel is its alpha.
  const points = Array.from({ length: width * height }, (_, pixel) => ({
    x: data.at[0] + ((pixel % width) + 0.5) / sheet.density,
    y: data.at[1] + (Math.floor(pixel / width) + 0.5) / sheet.density,
    alpha: rgba[pixel * 4 + 3]!,
  }));
  return { points, picture: new Picture('it', sheet, data) };
}

test.each<[string, Art]>([
  ['an icon', icon('alarm-clock', 110, { turn: 25, flip: true, shadow: 'lift' })],
  ['a drawing', svg(90, 40, '<rect width="90" height="40"/>', { turn: 25, shadow: 'lift' })],
])('the box of %s fits its rotated outline, without its shadow', async (_, art) => {
  const { points, picture } = await packed(art);
  // The shadow is fainter than the drawing, so this limit leaves only the drawing itself.
  const thing = points.filter(({ alpha }) => alpha > 150);
  const sides = (all: number[]) => [Math.min(...all), Math.max(...all)];
  const [[left, right], [top, bottom]] = [sides(thing.map(({ x }) => x)), sides(thing.map(({ y }) => y))];
  // The box starts at 0, so `left` and `top` are already gaps. A gap may be slightly negative,
  // because smooth edges blur the outline.
  for (const gap of [left!, top!, picture.width - right!, picture.height - bottom!])
    expect(Math.abs(gap)).toBeLessThan(1.5);
  // The shadow must still be in the sheet, although it lies outside the box: some faint pixels are
  // more than 6 units below it.
  expect(points.some(({ y, alpha }) => y > picture.height + 6 && alpha > 20)).toBe(true);
});

test('a standing icon touches the ground at its position', async () => {
  const { points } = await packed(svg(120, 120, standingIcon('hot-dog', 60, 100, 80)));
  // y grows downwards in drawings, so the largest value is the lowest visible point. It should be
  // at 100, the ground given to `standingIcon`.
  const foot = Math.max(...points.filter(({ alpha }) => alpha > 150).map(({ y }) => y));
  expect(Math.abs(foot - 100)).toBeLessThan(1.5);
});

test('the windows of a room show the weather, and items are tinted by the light of the scene', () => {
  const body = (art: Art) => (art.kind === 'svg' ? art.body : '');
  const [rain, noon] = (['rain', 'noon'] as const).map((light) => body(room({ light }, windowAt(0, 100))));
  // `<panes` marks the place where a room inserts its weather. None may be left in the finished
  // drawing.
  for (const scene of [rain, noon]) expect(scene).not.toContain('<panes');
  // The window in the room was made without a weather. It must equal one that was given rain
  // explicitly, which shows that the room passes on its light.
  expect(rain).toContain(body(room({ light: 'rain' }, windowAt(0, 100, '#FF9C8A', 'rain'))));
  const duck = icon('duck', 50);
  const things = lit('sunset', { duck, shape: target(duck) });
  expect(things.duck).toHaveProperty('tint');
  // Shapes to aim at keep their colours in any light; only the icon gets a tint.
  expect(things.shape).toEqual(target(duck));
});

test('`covers` finds the visible pixels of a picture, but not its shadow', async () => {
  // A frame from (5, 5) to (95, 65) with a hole from (30, 20) to (70, 50). `evenodd` is what makes
  // the inner rectangle a hole. Below, (50, 35) is in the hole, (28, 35) is on the left bar, and
  // (50, 68) is under the frame, where only the shadow can be.
  const ring = '<path fill-rule="evenodd" d="M5 5H95V65H5ZM30 20V50H70V20Z"/>';
  const { picture } = await packed(svg(101, 70, ring, { cover: true, shadow: 'rest' }));
  for (const [x, y, isSeen] of [
    [8, 8, true],
    [92, 62, true],
    [50, 35, false],
    [28, 35, true],
    [2, 35, false],
    [98, 62, false],
    [50, 68, false],
  ] as const)
    expect(picture.covers(x, y), `${x}, ${y}`).toBe(isSeen);
});

test('the error message of a faulty drawing contains its name and a suggestion', async () => {
  // Turns the rejection into its message. If no error occurs, the result is a sheet instead of a
  // text, and `toMatch` fails.
  const error = (art: Art) => makeSheet('levels/level0', { neighbour, 闹钟: art }).catch(({ message }) => message);
  // The pattern also fixes the order: the sheet, the drawing, the wrong name and then the
  // suggestion.
  expect(await error(icon('alarm-clok', 50))).toMatch(/levels\/level0.*闹钟.*alarm-clok.*alarm-clock/);
  expect(await error(svg(9, 9, '<rect width="9" height="9" fill="url(#hony)"/>'))).toMatch(/闹钟.*hony.*honey/);
  // The rectangle starts at x = 400 in a drawing that is 9 wide, so nothing of it is visible. This
  // has to be an error too.
  expect(await error(svg(9, 9, '<rect x="400" width="9" height="9"/>'))).toMatch(/闹钟/);
});

test('equal drawings make equal sheets, and changed drawings a different one', async () => {
  // Only the colour varies. Positions and sizes stay equal, so a difference must come from the
  // pixels.
  const drawings = (colour: string) => ({
    neighbour,
    one: svg(50, 50, `<circle cx="25" cy="25" r="25" fill="${colour}"/>`, { shadow: 'lift' }),
    two: svg(50, 50, `<circle cx="25" cy="25" r="20" fill="${colour}"/>`),
  });
  // Sheets with different names are packed and drawn separately.
  const [first, second, other] = await Promise.all(
    [
      ['a', 'red'],
      ['b', 'red'],
      ['c', 'blue'],
    ].map(async ([name, colour]) => {
      // Returns the bytes of the page and not its path, since the comparison is about the content.
      const sheet = await makeSheet(name!, drawings(colour!));
      return { pictures: sheet.pictures, page: await readFile(join(root, sheet.pages[0]!)) };
    }),
  );
  expect(second).toEqual(first);
  expect(other!.page.equals(first!.page)).toBe(false);
});

test('`charactersIn` finds the characters of all visible texts, and `missingFrom` those that the font lacks', async () => {
  // Each piece has a trap: `//` inside a text does not start a comment, a text in backticks can
  // contain a line break, and the apostrophe in "it's" does not end a text. In the second piece,
  // names of nodes and pictures, keys, and the entries of `hides` are never shown to players.
  const characters = charactersIn([
    `// 注释\nconst a = '猫 // 爱'; /* 不 */ const b = \`整\n理\`; const c = "it's 喵";`,
    "new Label('名', '字'); pic('图'); const steps = [{ '键': 1, hides: ['甲', '乙'], text: '文' }];",
  ]);
  for (const letter of '猫爱整理喵字文') expect(characters).toContain(letter);
  for (const letter of '注释不名图键甲乙') expect(characters).not.toContain(letter);
  // The last character takes two UTF-16 units. It must be reported once and whole, not as two
  // halves.
  expect(await missingFrom('猫a，\u{1f408}')).toEqual(['\u{1f408}']);
});
