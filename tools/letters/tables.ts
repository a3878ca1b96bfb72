// Reads tables of an uncompressed font.

/** Returns the position of a table in the font. */
export function tableAt(font: Buffer, name: string): number {
  const tables = font.readUInt16BE(4);
  for (let entry = 12; entry < 12 + tables * 16; entry += 16)
    if (font.toString('latin1', entry, entry + 4) === name) return font.readUInt32BE(entry + 8);
  throw new Error(`the typeface has no table "${name}"`);
}

/**
 * Returns the characters of the font with the numbers of their glyphs. The table "cmap" contains the characters in
 * segments, each with a first and a last character.
 */
export function glyphsIn(font: Buffer): Map<number, number> {
  const table = tableAt(font, 'cmap');
  const segments = table + font.readUInt32BE(table + 8);
  if (font.readUInt16BE(segments) !== 4)
    throw new Error('the typeface stores its list of characters in an unknown format');
  const length = font.readUInt16BE(segments + 6);
  const known = new Map<number, number>();
  for (let at = segments + 14; at < segments + 14 + length; at += 2) {
    const last = font.readUInt16BE(at);
    const first = font.readUInt16BE(at + length + 2);
    const shift = font.readUInt16BE(at + length * 2 + 2);
    const list = at + length * 3 + 2;
    const offset = font.readUInt16BE(list);
    for (let code = first; code <= last; code++) {
      const glyph = offset ? font.readUInt16BE(list + offset + (code - first) * 2) : code;
      known.set(code, (glyph + shift) & 0xffff);
    }
  }
  return known;
}
