// Packs the readable tables into the data file of the game. Each value is stored once, and the tables contain its
// index.

import type { DataFile, PackedTable } from '../../src/sheets/SheetManager';
import { CAT_TABLES } from '../../src/sheets/source/cat.ts';
import { LEVELS } from '../../src/sheets/source/levels.ts';
import { hintPages } from '../hints.ts';

/**
 * Packs all tables. The game offers a level to players as soon as the level's scene imports a hint. Returning players
 * then also see a "new" badge on the category of the level. Levels with `isOpen: null` in their row are never offered.
 */
export function packTables(): DataFile {
  const dic: unknown[] = [];
  const known = new Map<string, number>();
  const index = (value: unknown) => {
    const key = JSON.stringify(value);
    let at = known.get(key);
    if (at === undefined) {
      at = dic.push(value) - 1;
      known.set(key, at);
    }
    return at;
  };
  const pack = (rows: Record<string, unknown>[]): PackedTable => {
    const keys = Object.keys(rows[0]!);
    const cells = (row: Record<string, unknown>) => keys.map((key) => index(row[key]));
    return { keys: keys.map(index), ...Object.fromEntries(rows.map((row) => [String(row.ID), cells(row)])) };
  };

  const levels = LEVELS.map((row) => {
    const tipsNum = hintPages(row.ID);
    return { ...row, resID: row.ID, isOpen: tipsNum ? row.isOpen : null, tipsNum };
  });
  const { CatStoneCfg, CatActionCfg, CatBuildingCfg, CatMoodCfg, CatToolsCfg } = CAT_TABLES;
  return {
    LevelCfg: pack(levels),
    CatStoneCfg: pack(CatStoneCfg),
    CatActionCfg: pack(CatActionCfg),
    CatBuildingCfg: pack(CatBuildingCfg),
    CatMoodCfg: pack(CatMoodCfg),
    CatToolsCfg: pack(CatToolsCfg),
    dic,
  };
}
