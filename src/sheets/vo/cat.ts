// The tables of the cat house.

import { Table } from './table';

/** The house styles. `videoNum` is the number of videos that a style costs. */
export const CatStoneCfg = new Table<{ ID: number; name: string; videoNum: number; des: string }>();

/** What the cat does. It skips an action while it lacks the goods `bindBuildID`. */
export const CatActionCfg = new Table<{ ID: number; name: string; bindBuildID: number | null; dragonName: string }>();

/** The goods in the house. `posID` is the place where they stand. */
export const CatBuildingCfg = new Table<{
  ID: number;
  name: string;
  posID: number;
  addMoodNum: number;
  lackDialog: string[];
  allHaveDialog: string[];
}>();

export const CatMoodCfg = new Table<{
  ID: number;
  name: string;
  /** Lowest and highest sum, both included. */
  mood: [number, number];
  /** Each maps the IDs of actions to the seconds they last. */
  action: Record<string, number>[];
}>();

export const CatToolsCfg = new Table<{ ID: number; name: string; des: string; time: number; dialog: string[] }>();
