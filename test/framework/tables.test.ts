// The data file, as the game reads it.

import { expect, test } from 'vitest';
import { SheetManager } from '../../src/sheets/SheetManager';
import { CatBuildingCfg, CatMoodCfg, CatToolsCfg } from '../../src/sheets/vo/cat';
import { LeveL_Group_Type, LevelCfg } from '../../src/sheets/vo/LevelCfg';
import { packTables } from '../../tools/tables/pack';

const file = packTables(() => true);

test('every value stands once in the file', () => {
  const kinds = { string: 0, number: 0, array: 0, null: 0 };
  for (const value of file.dic) {
    const kind = value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value;
    kinds[kind as keyof typeof kinds]++;
  }
  expect(kinds).toEqual({ string: 146, number: 123, array: 12, null: 1 });
  expect(Object.keys(file)).toEqual([
    ...['LevelCfg', 'CatStoneCfg', 'CatActionCfg', 'CatBuildingCfg', 'CatMoodCfg', 'CatToolsCfg'],
    'dic',
  ]);
});

test('the game finds its rows again', () => {
  SheetManager.read(JSON.parse(JSON.stringify(file)));
  const levels = LevelCfg.getAll();
  expect(levels.map(({ ID }) => ID)).toEqual(Array.from({ length: 93 }, (_, i) => i + 1));
  expect(new Set(levels.map(({ order }) => order)).size).toBe(93);
  expect(LevelCfg.get('93')).toBe(LevelCfg.get(93));
  expect(LevelCfg.get(94)).toBeUndefined();
  expect(LevelCfg.get(54)).toEqual({
    ID: 54,
    countdownTime: 200,
    name: ' 洗车清理',
    resID: 54,
    isOpen: 1,
    order: 54,
    groupType: LeveL_Group_Type.解压,
    isShowCountdownTime: 1,
    starType: 1,
    tipsNum: 3,
    isAllowError: 1,
  });
  expect(levels.filter(({ isOpen }) => isOpen === null).map(({ ID }) => ID)).toEqual([55, 56, 70, 88, 91, 92]);
  const perCategory = [1, 2, 3, 4, 5, 6].map((type) => levels.filter(({ groupType }) => groupType === type).length);
  expect(perCategory).toEqual([26, 17, 20, 18, 12, 0]);
  expect(CatBuildingCfg.get(1001)?.lackDialog).toHaveLength(3);
  expect(CatBuildingCfg.getAll().reduce((sum, { addMoodNum }) => sum + addMoodNum, 0)).toBe(100);
  expect(CatMoodCfg.get(3001)?.action[0]).toEqual({ 2005: 8, 2006: 15, 2007: 5 });
  expect(CatToolsCfg.get(10002)?.time).toBe(300);
});
