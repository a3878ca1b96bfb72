// The level table.

import { Table } from './table.ts';

export const LeveL_Group_Type = {
  解压: 1,
  收纳: 2,
  烧脑: 3,
  手作: 4,
  VIP: 5,
  汉字: 6,
  1: '解压',
  2: '收纳',
  3: '烧脑',
  4: '手作',
  5: 'VIP',
  6: '汉字',
} as const;

export interface LevelRecord {
  ID: number;
  countdownTime: number;
  name: string;
  /** Number of the level's bundle and map. */
  resID: number;
  /** 1 if the level is offered to players, locked or not. */
  isOpen: 1 | null;
  order: number;
  groupType: number;
  isShowCountdownTime: 1 | null;
  /** 1: stars for the time left. 2: stars for the lives left. */
  starType: 1 | 2;
  /** The number of pages of the hint. */
  tipsNum: number;
  /** The number of mistakes that are forgiven; null: none. */
  isAllowError: number | null;
}

export const LevelCfg = new Table<LevelRecord>();

/** Values of a level that is not in the table. */
const UNLISTED = {
  countdownTime: 180,
  name: '',
  isOpen: null,
  order: 0,
  groupType: 0,
  isShowCountdownTime: 1,
  starType: 1,
  tipsNum: 1,
  isAllowError: 1,
} as const;

export const levelRow = (ID: number): LevelRecord => LevelCfg.get(ID) ?? { ID, resID: ID, ...UNLISTED };
