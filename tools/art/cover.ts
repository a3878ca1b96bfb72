// Compresses the covers, which say where a picture is visible. Most covers consist of a few long runs, so they stay
// small even for a hundred levels.

import type { SheetData } from '../../src/engine/picture.ts';

/** Returns the lengths of the hidden and visible runs in turn. `bits` has one bit for each sample. */
function runsOf(bits: Buffer): string {
  const runs: string[] = [];
  let isSeen = 0;
  let from = 0;
  for (let at = 0; at < bits.length * 8; at++) {
    if (((bits[at >> 3]! >> (at & 7)) & 1) === isSeen) continue;
    runs.push((at - from).toString(36));
    isSeen ^= 1;
    from = at;
  }
  if (isSeen) runs.push((bits.length * 8 - from).toString(36));
  return runs.join(' ');
}

export const packCovers = (sheet: SheetData): SheetData => ({
  ...sheet,
  pictures: Object.fromEntries(
    Object.entries(sheet.pictures).map(([name, { cover, ...data }]) => [
      name,
      cover === undefined ? data : { ...data, cover: runsOf(Buffer.from(cover, 'base64')) },
    ]),
  ),
});
