// Merges a saved value that two windows have changed, so that neither loses its progress.

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** If both windows have changed a value, the larger one wins: more stars, an unlocked level. */
function joinValues(before: unknown, own: unknown, theirs: unknown): unknown {
  if (isSame(own, before)) return theirs;
  if (isSame(theirs, before)) return own;
  if (!isRecord(own) || !isRecord(theirs)) return (own as number) > (theirs as number) ? own : theirs;
  const old = isRecord(before) ? before : {};
  const keys = Object.keys({ ...theirs, ...own });
  return Object.fromEntries(keys.map((key) => [key, joinValues(old[key], own[key], theirs[key])]));
}

/** Parses JSON. Any other text is returned unchanged. */
function parse(text: string | null): unknown {
  try {
    return text === null ? undefined : JSON.parse(text);
  } catch {
    return text;
  }
}

/** Merges two versions. `before` is the text from which both started. Null means that the key is missing. */
export function join(before: string | null, own: string | null, theirs: string | null): string | null {
  const joined = joinValues(parse(before), parse(own), parse(theirs));
  for (const text of [own, theirs]) if (isSame(joined, parse(text))) return text;
  return JSON.stringify(joined);
}
