// The file with the data tables of the levels and the cat house, as the game reads it.

import { expect, test } from 'vitest';
import { SheetManager } from '../../src/sheets/SheetManager';
import { LEVELS } from '../../src/sheets/source/levels';
import { CatBuildingCfg, CatMoodCfg, CatToolsCfg } from '../../src/sheets/vo/cat';
import { LeveL_Group_Type, LevelCfg } from '../../src/sheets/vo/LevelCfg';
import { packTables } from '../../tools/tables/pack';

const file = packTables();

test('the file with the data tables contains each value only once', () => {
  const texts = file.dic.map((value) => JSON.stringify(value));
  expect(new Set(texts).size).toBe(texts.length);
});

test('the game reads all rows of the data tables', () => {
  SheetManager.read(JSON.parse(JSON.stringify(file)));
  const levels = LevelCfg.getAll();
  expect(levels.map(({ ID }) => ID)).toEqual(LEVELS.map(({ ID }) => ID));
  expect(new Set(levels.map(({ order }) => order)).size, 'no two levels have the same order').toBe(LEVELS.length);
  expect(LevelCfg.get('54')).toBe(LevelCfg.get(54));
  expect(LevelCfg.get(0)).toBeUndefined();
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
  expect(CatBuildingCfg.get(1001)?.lackDialog).toHaveLength(3);
  expect(CatBuildingCfg.getAll().reduce((sum, { addMoodNum }) => sum + addMoodNum, 0)).toBe(100);
  expect(CatMoodCfg.get(3001)?.action[0]).toEqual({ 2005: 8, 2006: 15, 2007: 5 });
  expect(CatToolsCfg.get(10002)?.time).toBe(300);
});
