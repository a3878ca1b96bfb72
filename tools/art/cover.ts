// Covers as the game gets them. What can be seen of a picture is a few long runs, so a hundred levels full of layers to be
// wiped stay small.

import type { SheetData } from '../../src/engine/picture.ts';

/** The lengths of the runs, hidden and seen in turn, from a bit for each place. */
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
