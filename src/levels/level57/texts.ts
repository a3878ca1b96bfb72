// Three sentences that make no sense without the right pauses.

/** "·" is a gap for a mark, and "/" starts a new line. Gaps are counted from 1. */
const TEXTS = [
  '明·明·明·明·明·白·白·/白·喜·欢·小鱼干',
  '你·要·是·行·干·一·行·行·一·/行·一·行·行·了·行·行·都·行',
  '如·果·用刷·子·刷·刷·/子·刷·子·会干净吗',
];

/** The gaps that must contain a mark. All others must be empty. */
export const ANSWERS = [
  [2, 4, 6, 8, 10],
  [4, 7, 10, 14],
  [2, 4, 5, 7, 9],
];

const LETTER = 92;
const GAP = 28;
const LINES = [174, 64];

interface Spot {
  x: number;
  y: number;
}

export interface Sentence {
  letters: (Spot & { text: string })[];
  gaps: Spot[];
}

/** The characters and gaps of each sentence. Positions are relative to the middle of the screen, with y upwards. */
export const SENTENCES: Sentence[] = TEXTS.map((text) => {
  const letters: Sentence['letters'] = [];
  const gaps: Spot[] = [];
  text.split('/').forEach((line, row) => {
    const width = [...line].reduce((sum, sign) => sum + (sign === '·' ? GAP : LETTER), 0);
    let x = -width / 2;
    for (const sign of line) {
      const wide = sign === '·' ? GAP : LETTER;
      const spot = { x: x + wide / 2, y: LINES[row]! };
      if (sign === '·') gaps.push(spot);
      else letters.push({ ...spot, text: sign });
      x += wide;
    }
  });
  return { letters, gaps };
});

/** The middle and the size of the paper. */
export const PAPER = { x: 0, y: 42, width: 1180, height: 468 };
/** The position of the painting that shows the meaning of the sentence. */
export const PAINTING = { x: -10, y: -90 };
/** Where the paw leaves its print. */
export const STAMP = { x: 486, y: -92 };
/** The position of the dish with the punctuation marks. */
export const DISH = { x: -400, y: -284 };
