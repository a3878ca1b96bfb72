// Breaks Chinese text into lines. A break is possible between any two characters, but no line starts with closing
// punctuation or ends with opening punctuation. Foreign words are not split.

const OPENING = '“‘（《【〈「';
const CLOSING = '”’）》】〉」，。！？、；：…—～·,.!?;:%)';
const UNIT = new RegExp(`[${OPENING}]*(?:[\\w'+#@&/-]+|[^\\s])[${CLOSING}]*\\s*`, 'gu');

export function linesOf(text: string, width: number, measure: (text: string) => number): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines: string[] = [];
    let line = '';
    for (const [unit] of paragraph.matchAll(UNIT)) {
      if (line && measure((line + unit).trimEnd()) > width) {
        lines.push(line.trimEnd());
        line = '';
      }
      line += unit;
    }
    return [...lines, line];
  });
}
