// Breaks a text into lines as it is done in Chinese: between any two characters, but no line begins with a mark that
// closes or ends with one that opens, and foreign words stay whole.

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
