// What the screen calculates before it draws: the parts of a picture, line breaks, and the resolution.

import { afterEach, describe, expect, test, vi } from 'vitest';
import { Picture, type PictureData, Sprite, type SpriteProps } from '../src/engine';
import { Fineness } from '../src/stage/fineness';
import { linesOf } from '../src/stage/lines';
import { piecesOf } from '../src/stage/pieces';

describe('pictures', () => {
  /**
   * A picture of 20 x 10 design units, surrounded by a shadow of 3 units. It has two pixels per unit, and a rim of one
   * pixel.
   */
  const data: PictureData = { frame: [100, 50, 52, 32], at: [-3, -3], size: [20, 10], slice: [6, 4, 6, 4] };
  const lay = (props: SpriteProps, its = data) => {
    const picture = new Picture('its', { name: 'test', pages: [], density: 2, pictures: {} }, its);
    return piecesOf(new Sprite('sprite', picture, props), picture, 2).map(({ frame, x, y, width, height }) => ({
      from: [frame.x, frame.y, frame.width, frame.height],
      to: [x, y, width, height],
    }));
  };

  test.each<[string, SpriteProps, number[], number[]]>([
    ['its own size', {}, [99, 49, 54, 34], [-13.5, -8.5, 27, 17]],
    [
      'stretched, with the anchor at its lower left corner',
      { width: 40, anchorX: 0, anchorY: 0 },
      [99, 49, 54, 34],
      [-7, -13.5, 54, 17],
    ],
    [
      'natural in the middle of a larger node',
      { mode: 'natural', width: 40, anchorX: 0 },
      [99, 49, 54, 34],
      [6.5, -8.5, 27, 17],
    ],
    ['the left third', { mode: 'filled', fill: 1 / 3 }, [99, 49, 18, 34], [-13.5, -8.5, 9, 17]],
    ['the lower half', { mode: 'filled', fill: 0.5, fillFrom: 'bottom' }, [99, 66, 54, 17], [-13.5, 0, 27, 8.5]],
  ])('the correct part of a picture is drawn at the correct position: %s', (_, props, from, to) => {
    expect(lay(props)).toEqual([{ from: from.map((n) => expect.closeTo(n)), to: to.map((n) => expect.closeTo(n)) }]);
  });

  test('borders keep their size when a picture is stretched, and share the space of a node that is too small', () => {
    const wide = lay({ mode: 'sliced', width: 100, height: 30 });
    expect(wide).toHaveLength(9);
    expect(wide.slice(0, 3).map(({ to: [x, , width] }) => [x, width])).toEqual([
      [-53.5, 9.5],
      [-44, 88],
      [44, 9.5],
    ]);
    expect(wide.map(({ from: [, , width, height] }) => width! * height!).reduce((a, b) => a + b)).toBe(54 * 34);
    const small = lay({ mode: 'sliced', width: 6, height: 30 });
    expect(small.slice(0, 3).map(({ to: [x, , width] }) => [x, width])).toEqual([
      [-6.5, 6.5],
      [0, 0],
      [0, 6.5],
    ]);
  });

  test('a mirrored picture is continued on all sides, a wide one on two sides, both without gaps', () => {
    const mirrored = lay({ mode: 'mirrored', width: 40 });
    expect(mirrored).toHaveLength(9);
    expect(mirrored.slice(0, 3).map(({ to: [x, , width] }) => [x, width])).toEqual([
      [-20, -40],
      [-20, 40],
      [60, -40],
    ]);
    expect(mirrored.filter((_, i) => i % 3 === 0).map(({ to: [, y, , height] }) => [y, height])).toEqual([
      [-5, -10],
      [-5, 10],
      [15, -10],
    ]);
    expect(lay({ mode: 'wide' })).toHaveLength(3);
  });

  test('tiles fill the node, and the last ones are cut off', () => {
    const tiles = lay({ mode: 'tiled', width: 50, height: 10 });
    expect(tiles.map(({ to }) => to)).toEqual([
      [-25, -5, 20, 10],
      [-5, -5, 20, 10],
      [15, -5, 10, 10],
    ]);
  });
});

test.each([
  ['点“同意”就表示你接受它们，好吗？', 4, ['点“同', '意”就表', '示你接受', '它们，', '好吗？']],
  ['生活条件太差，耽误了喵生！', 8, ['生活条件太差，', '耽误了喵生！']],
  ['不开心，我要去捣乱了', 5, ['不开心，我', '要去捣乱了']],
  ['再玩一次Tidora吧', 8, ['再玩一次', 'Tidora吧']],
  ['第一行\n\n第三行', 99, ['第一行', '', '第三行']],
  ['two words', 5, ['two', 'words']],
])('`linesOf` breaks "%s" into lines of at most %i characters', (text, width, lines) => {
  expect(linesOf(text, width, (part) => part.length)).toEqual(lines);
});

describe('the resolution', () => {
  afterEach(() => void vi.unstubAllGlobals());

  test.each<[string, (fineness: number) => number, number]>([
    ['a fast phone keeps the full resolution', () => 1 / 60, 2],
    ['a slow phone reduces the resolution as far as necessary', (fineness) => 0.012 * fineness, 1.5],
    ['a phone that is slow for other reasons keeps the full resolution', () => 1 / 30, 2],
  ])('%s', (_, secondsWith, end) => {
    vi.stubGlobal('window', { devicePixelRatio: 3 });
    const fineness = new Fineness(() => {});
    for (let i = 0; i < 2000; i++) fineness.judge(secondsWith(fineness.value));
    expect(fineness.value).toBe(end);
  });
});
