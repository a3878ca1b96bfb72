// Breaks Chinese text into lines. A break is possible between any two characters, but no line starts with closing
// punctuation or ends with opening punctuation. Foreign words are not split. Breaks after a comma, a full stop and the
// like are preferred, unless the text then needs more lines.

const OPENING = '“‘（《【〈「';
const CLOSING = '”’）》】〉」，。！？、；：…—～·,.!?;:%)';
/** Matches a unit after which a reader pauses. */
const PAUSE = new RegExp(`[，。！？；：,!?;][${CLOSING}]*\\s*$`, 'u');
const UNIT = new RegExp(`[${OPENING}]*(?:[\\w'+#@&/-]+|[^\\s])[${CLOSING}]*\\s*`, 'gu');

export function linesOf(text: string, width: number, measure: (text: string) => number): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const units = Array.from(paragraph.matchAll(UNIT), ([unit]) => unit);
    const textOf = (start: number, end?: number) => units.slice(start, end).join('');
    /** Returns the end of the longest line that starts with this unit. */
    const longest = (start: number) => {
      let end = start + 1;
      while (end < units.length && measure(textOf(start, end + 1).trimEnd()) <= width) end++;
      return end;
    };
    const counts: number[] = [];
    /** Returns how many lines the text needs from this unit on. */
    const count = (start: number): number => {
      counts[start] ??= start < units.length ? 1 + count(longest(start)) : 0;
      return counts[start];
    };

    const lines: string[] = [];
    let start = 0;
    for (let most = longest(start); most < units.length; most = longest(start)) {
      // Prefer the last pause after which the text needs no more lines than after the longest line.
      let end = most;
      while (end > start && !(PAUSE.test(units[end - 1]!) && count(end) === count(most))) end--;
      if (end === start) end = most;
      lines.push(textOf(start, end).trimEnd());
      start = end;
    }
    return [...lines, textOf(start)];
  });
}
