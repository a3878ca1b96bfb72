// Unpacks the data file, in which every value stands once and the tables hold its number.

import { CatActionCfg, CatBuildingCfg, CatMoodCfg, CatStoneCfg, CatToolsCfg } from './vo/cat';
import { LevelCfg } from './vo/LevelCfg';
import type { Table } from './vo/table';

const TABLES = { LevelCfg, CatStoneCfg, CatActionCfg, CatBuildingCfg, CatMoodCfg, CatToolsCfg };

type TableName = keyof typeof TABLES;

/** "keys" names the columns; every other member is a row. */
export type PackedTable = Record<string, number[]>;
export type DataFile = Record<TableName, PackedTable> & { dic: unknown[] };

export const SheetManager = {
  read(file: DataFile) {
    for (const [name, table] of Object.entries(TABLES)) {
      const { keys, ...rows } = file[name as TableName];
      const columns = keys!.map((key) => file.dic[key] as string);
      const unpack = (cells: number[]) =>
        Object.fromEntries(columns.map((column, i) => [column, file.dic[cells[i]!]])) as { ID: number };
      (table as Table<{ ID: number }>).fill(Object.values(rows).map(unpack));
    }
  },
};
