// Two windows have changed the same saved text: what each of them has added is kept.

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Where both have changed one value it is the larger one: more stars, an open level. */
function joinValues(before: unknown, own: unknown, theirs: unknown): unknown {
  if (isSame(own, before)) return theirs;
  if (isSame(theirs, before)) return own;
  if (!isRecord(own) || !isRecord(theirs)) return (own as number) > (theirs as number) ? own : theirs;
  const old = isRecord(before) ? before : {};
  const keys = Object.keys({ ...theirs, ...own });
  return Object.fromEntries(keys.map((key) => [key, joinValues(old[key], own[key], theirs[key])]));
}

/** A text that is no JSON stands for itself. */
function parse(text: string | null): unknown {
  try {
    return text === null ? undefined : JSON.parse(text);
  } catch {
    return text;
  }
}

/** `before` is the text from which both have started; null stands for none. */
export function join(before: string | null, own: string | null, theirs: string | null): string | null {
  const joined = joinValues(parse(before), parse(own), parse(theirs));
  for (const text of [own, theirs]) if (isSame(joined, parse(text))) return text;
  return JSON.stringify(joined);
}
