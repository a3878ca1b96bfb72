// How the cat feels about its house.

import { CatMoodCfg } from '../sheets/vo/cat';

/** The row for a sum of mood points. Two share an edge: the later one has it. */
export const moodRow = (points: number) => {
  const rows = CatMoodCfg.getAll();
  return rows.findLast(({ mood: [low, high] }) => low <= points && points <= high) ?? rows[0]!;
};
