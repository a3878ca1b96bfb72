// Packs the readable tables into the game's data file: every value stands once, the tables hold its number.

import type { DataFile, PackedTable } from '../../src/sheets/SheetManager';
import { CAT_TABLES } from '../../src/sheets/source/cat.ts';
import { LEVELS } from '../../src/sheets/source/levels.ts';

/** A level without a scene is not offered; it opens by itself, with a badge, once it has one. */
export function packTables(hasScene: (level: number) => boolean): DataFile {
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
  const pack = (rows: Record<string, unknown>[]): PackedTable => ({
    keys: Object.keys(rows[0]!).map(index),
    ...Object.fromEntries(rows.map((row) => [String(row.ID), Object.values(row).map(index)])),
  });

  const levels = LEVELS.map(
    ([ID, name, countdownTime, order, groupType, isOpen, isShowCountdownTime, starType, tipsNum, isAllowError]) => ({
      ID,
      countdownTime,
      name,
      resID: ID,
      isOpen: hasScene(ID) ? isOpen : null,
      order,
      groupType,
      isShowCountdownTime,
      starType,
      tipsNum,
      isAllowError,
    }),
  );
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
