// The saved state of the cat house: goods, styles, tools, and the cat's mood.

import { bus, store } from '../../../host';
import { CatBuildingCfg } from '../../../sheets/vo/cat';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { PlainModule } from './BaseModule';
import { ascendingKeys, byId, isRecord, type Numbered, today } from './saved';

/** The mood of a cat that has everything. */
export const FULL_MOOD = 100;

export abstract class CatHouseData extends PlainModule {
  readonly CAT_DATA = 'CAT_DATA';
  readonly CAT_TIME_B = 'CAT_TIME_B';
  readonly CAT_STONE = 'CAT_STONE';
  readonly CUR_CAT_STONE = 'CUR_CAT_STONE';
  readonly CAT_TOOLS = 'CAT_TOOLS';
  readonly CAT_TOOLS_TIME = 'CAT_TOOLS_TIME';
  readonly HAS_NEW_CAT = 'HAS_NEW_CAT';

  private mCatData: Numbered<{ isOpen: boolean }> | null = null;
  private mCatStone: Numbered<{ videoNum: number }> | null = null;
  private mCatTools: Numbered<number> | null = null;
  private mCatToolsTime: Numbered<number> | null = null;

  /** Drops all cached values, because the game in another browser tab may have changed them. */
  protected readCatHouseAnew() {
    this.mCatData = this.mCatStone = this.mCatTools = this.mCatToolsTime = null;
  }

  /** The cat's goods by ID. `isOpen` is false for worn-out ones. */
  getCatData() {
    return (this.mCatData ??= byId(this.CAT_DATA, isRecord));
  }

  getCatDataItemById = (id: number): { isOpen: boolean } | undefined => this.getCatData()[id];

  addCatData(id: number) {
    this.getCatData()[id] = { isOpen: true };
    store.setObject(this.CAT_DATA, this.getCatData());
    bus.sendEventImmediately(FrameworkEvent.ADD_CAT_GOODS, id);
  }

  /** Whether goods have worn out and the player has not been told yet. */
  hasNewlyWorn = false;

  /** Wears out up to four goods, those with the lowest IDs first. Happens once a day. */
  subCatData() {
    const goods = this.getCatData();
    const owned = ascendingKeys(goods).filter((id) => goods[id]?.isOpen);
    for (const id of owned.slice(0, 4)) goods[id]!.isOpen = false;
    this.hasNewlyWorn = owned.length > 0;
    store.setObject(this.CAT_DATA, goods);
  }

  /** Stores that goods have worn out today. */
  setCatTime = () => store.setValue(this.CAT_TIME_B, today());

  /**
   * Wears out goods on the first call of each day. Returns nothing, despite its name.
   *
   * The stored day is in the future if the phone's clock was once set ahead. Such a day counts as past. Otherwise, the
   * goods might never wear out again.
   */
  isInitCatData() {
    const stamp = store.getString(this.CAT_TIME_B, '');
    if (stamp === today()) return;
    if (stamp === '') {
      store.setObject(this.CAT_DATA, null);
      this.mCatData = null;
    } else this.subCatData();
    this.setCatTime();
  }

  /** The cat's mood, from 0 to `FULL_MOOD`. Each of the goods in the house raises it. */
  getCatMood = (): number =>
    CatBuildingCfg.getAll()
      .filter(({ ID }) => this.getCatDataItemById(ID)?.isOpen)
      .reduce((sum, { addMoodNum }) => sum + addMoodNum, 0);

  /** Whether the cat is content: it has all goods, or a cat tool is working. Levels then have no countdown. */
  getIsCatMoodMax(): boolean {
    return Object.values(this.getCatToolsTime()).some((seconds) => seconds > 0) || this.getCatMood() >= FULL_MOOD;
  }

  /** The ID of the current house style. */
  getCurCatStone = () => store.getInt(this.CUR_CAT_STONE, 10001);

  setCurCatStone(id: number) {
    store.setValue(this.CUR_CAT_STONE, id);
    bus.sendEventImmediately(FrameworkEvent.CAT_HOUSE_BG_CHANGE, id);
  }

  /** The number of videos watched for each house style. */
  getCatStone() {
    if (!this.mCatStone) {
      this.mCatStone = byId(this.CAT_STONE, isRecord, '{"10001":{"videoNum":1}}');
      store.setObject(this.CAT_STONE, this.mCatStone);
    }
    return this.mCatStone;
  }

  addCatStoneVideo(id: number) {
    const styles = this.getCatStone();
    styles[id] = { videoNum: (styles[id]?.videoNum ?? 0) + 1 };
    store.setObject(this.CAT_STONE, styles);
  }

  /** The number of tools that the player has, by ID. */
  getCatTools() {
    return (this.mCatTools ??= byId(this.CAT_TOOLS, Number.isFinite));
  }

  getCatToolsById = (id: number): number | undefined => this.getCatTools()[id];

  addCatTools = (id: number) => this.setCatTools(id, (this.getCatToolsById(id) ?? 0) + 1);

  subCatTools(id: number) {
    const count = this.getCatToolsById(id);
    if (count) this.setCatTools(id, count - 1);
  }

  private setCatTools(id: number, count: number) {
    this.getCatTools()[id] = count;
    store.setObject(this.CAT_TOOLS, this.getCatTools());
    bus.sendEventImmediately(FrameworkEvent.CAT_TOOLS_CHANGE, id);
  }

  /** The seconds for which each tool continues to work, by ID. */
  getCatToolsTime() {
    return (this.mCatToolsTime ??= byId(this.CAT_TOOLS_TIME, Number.isFinite));
  }

  getCatToolsTimeById = (id: number): number | undefined => this.getCatToolsTime()[id];

  addCatToolsTime = (id: number, seconds: number) =>
    this.setCatToolsTime(id, (this.getCatToolsTimeById(id) ?? 0) + seconds);

  subCatToolsTime = (id: number) => this.setCatToolsTime(id, Math.max(0, (this.getCatToolsTimeById(id) ?? 0) - 1));

  private setCatToolsTime(id: number, seconds: number) {
    this.getCatToolsTime()[id] = seconds;
    store.setObject(this.CAT_TOOLS_TIME, this.getCatToolsTime());
    bus.sendEventImmediately(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, id);
  }

  /** The lowest ID of a cat tool that is working, or null. */
  runningCatTool = (): number | null =>
    ascendingKeys(this.getCatToolsTime()).find((id) => this.getCatToolsTimeById(id)! > 0) ?? null;

  /** Whether the cat house button has the "new" badge. */
  getHasNewCat = () => store.getBool(this.HAS_NEW_CAT, true);

  setHasNewCat(flag: boolean) {
    store.setBool(this.HAS_NEW_CAT, flag);
    bus.sendEventImmediately(FrameworkEvent.HAS_NEW_CAT_CHANGE, null);
  }
}
