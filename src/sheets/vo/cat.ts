// The tables of the cat house.

import { Table } from './table';

/** The house styles. `videoNum` is the number of videos that a style costs. */
export const CatStoneCfg = new Table<{ ID: number; name: string; videoNum: number; des: string }>();

/** The cat's actions. An action is skipped while the house lacks the goods `bindBuildID`. */
export const CatActionCfg = new Table<{ ID: number; name: string; bindBuildID: number | null; dragonName: string }>();

/** The goods in the house. `posID` is their place. */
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
  /** Lowest and highest mood, both included. */
  mood: [number, number];
  /** Each record contains the IDs of actions, with their duration in seconds. */
  action: Record<string, number>[];
}>();

export const CatToolsCfg = new Table<{ ID: number; name: string; des: string; time: number; dialog: string[] }>();
