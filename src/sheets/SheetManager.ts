// Unpacks the data file, which contains each value only once. The tables refer to values by their index.

import { CatActionCfg, CatBuildingCfg, CatMoodCfg, CatStoneCfg, CatToolsCfg } from './vo/cat';
import { LevelCfg } from './vo/LevelCfg';
import type { Table } from './vo/table';

const TABLES = { LevelCfg, CatStoneCfg, CatActionCfg, CatBuildingCfg, CatMoodCfg, CatToolsCfg };

type TableName = keyof typeof TABLES;

/** A table: the member "keys" lists the columns, and every other member is a row. All numbers are indexes in `dic`. */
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
