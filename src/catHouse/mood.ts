// How the cat feels about its house.

import { CatMoodCfg } from '../sheets/vo/cat';

/** Returns the row of the mood table for this number of points. If two rows share a limit, the later one applies. */
export const moodRow = (points: number) => {
  const rows = CatMoodCfg.getAll();
  return rows.findLast(({ mood: [low, high] }) => low <= points && points <= high) ?? rows[0]!;
};
