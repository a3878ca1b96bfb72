// Breaks Chinese text into lines. A break is possible between any two characters, but no line starts with closing
// punctuation or ends with opening punctuation. Foreign words are not split. Breaks after a comma, a full stop and the
// like are preferred, unless the text then needs more lines.

const OPENING = '“‘（《【〈「';
const CLOSING = '”’）》】〉」，。！？、；：…—～·,.!?;:%)';
/** Matches a unit after which a reader pauses. */
const PAUSE = new RegExp(`[，。！？；：,!?;][${CLOSING}]*\\s*$`, 'u');
const UNIT = new RegExp(`[${OPENING}]*(?:[\\w'+#@&/-]+|[^\\s])[${CLOSING}]*\\s*`, 'gu');

export function linesOf(text: string, width: number, measure: (text: string) => number): string[] {
  /** Returns how many units fit into one line. */
  const fitting = (units: string[]) => {
    let line = '';
    const end = units.findIndex((unit) => {
      const isFull = line !== '' && measure((line + unit).trimEnd()) > width;
      line += unit;
      return isFull;
    });
    return end < 0 ? units.length : end;
  };
  const countLines = (units: string[]): number => (units.length ? 1 + countLines(units.slice(fitting(units))) : 0);

  return text.split('\n').flatMap((paragraph) => {
    const lines: string[] = [];
    const rest = Array.from(paragraph.matchAll(UNIT), ([unit]) => unit);
    for (let most = fitting(rest); most < rest.length; most = fitting(rest)) {
      const needed = countLines(rest.slice(most));
      let end = most;
      while (end && !(PAUSE.test(rest[end - 1]!) && countLines(rest.slice(end)) === needed)) end--;
      const line = rest.splice(0, end || most);
      lines.push(line.join('').trimEnd());
    }
    return [...lines, rest.join('')];
  });
}
