// The saved progress: levels, energy, and days earned with videos. Each change is stored at once. Events on the bus
// announce unlocked levels, "new" badges, and changes of the energy and of the number of watched videos.

import { clock } from '../../../engine';
import { bus, host, store } from '../../../host';
import { LeveL_Group_Type, LevelCfg } from '../../../sheets/vo/LevelCfg';
import { Lite } from '../Lite';
import { Common } from '../utils/Common';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { CatHouseData } from './CatHouseData';
import { ascendingKeys, byId, isRecord, type Numbered } from './saved';
import { VideoDay } from './VideoDay';

export interface UserLevelRecord {
  /** The level's ID. */
  prefab: number;
  /** Whether the level is unlocked, despite the name. */
  isLock: boolean;
  order: number;
  /** Whether the level is offered to players, locked or not. */
  isOpen: 1 | boolean | null | undefined;
  star?: number;
  /** Whether the player has opened the level's hint. */
  videoTips?: boolean;
}

/** Whether a stored `isOpen` equals that in the level list. Null equals undefined, and a stored true equals 1. */
const sameFlag = (a: unknown, b: unknown) => a === b || (a ?? null) === (b ?? null) || (a === true && b === 1);

/** The part of the level's time that must be left for two and for three stars. */
export const TIME_LEFT_FOR = { 2: 0.25, 3: 0.5 };

export const starsFor = (left: number, countdownTime: number) => {
  const share = left / countdownTime;
  return share >= TIME_LEFT_FOR[3] ? 3 : share >= TIME_LEFT_FOR[2] ? 2 : 1;
};

export class GameDataCenter extends CatHouseData {
  readonly TOKEN = 'token';
  readonly AGREEMENT = 'AGREEMENT';
  readonly USER_LEVEL = 'USER_LEVEL';
  /** A second copy of the stars, by level ID. It is used if the copy in `USER_LEVEL` is lost. */
  readonly USER_STAR = 'USER_STAR';
  readonly HAS_NEW_LEVEL = 'HAS_NEW_LEVEL';
  readonly POWER = 'POWER';
  readonly POWER_TIME = 'POWER_TIME';
  readonly POWER_C_TIME = 'POWER_C_TIME';
  readonly InfinitePowerVideoNum = 'InfinitePowerVideoNum';
  readonly InfinitePowerVideoTime = 'InfinitePowerVideoTime';
  readonly OPEN_ALL_LEVEL_NUM = 'OPEN_ALL_LEVEL_NUM';
  readonly OPEN_ALL_LEVEL_TIME = 'OPEN_ALL_LEVEL_TIME';
  readonly HAS_FOLLOW_TT = 'HAS_FOLLOW_TT';

  readonly maxPower = 3;
  private readonly ceiling = 999;

  private mPower: number | null = null;
  private mUserLevel: Numbered<UserLevelRecord> | null = null;
  private mHasNewLevel: Numbered<boolean> | null = null;

  constructor() {
    super();
    this.initNewData();
    host.storage.onForeignChange?.(() => this.readAnew());
  }

  /** Reads everything again, because the player may have won levels or spent energy in another browser tab. */
  private readAnew() {
    const power = this.mPower;
    this.mPower = this.mUserLevel = this.mHasNewLevel = null;
    this.readCatHouseAnew();
    // If the storage was cleared, the player starts from the beginning immediately.
    this.initNewData();
    if (Common.isEmpty(this.getUserLevel())) this.initUserLevel();
    if (power !== null && power !== this.getPower()) {
      bus.sendEventImmediately(FrameworkEvent.POWER_CHANGE, this.getPower());
    }
  }

  // ---- first run and consent

  /** The ID of this installation, not of a login. If it is missing, `initNewData` treats the player as new. */
  getToken = () => store.getString(this.TOKEN, '');
  setToken = (text: string) => store.setValue(this.TOKEN, text);

  getIsAgreement = () => store.getBool(this.AGREEMENT, false);
  setIsAgreement = (flag: boolean) => store.setBool(this.AGREEMENT, flag);

  /** Stores the initial values of a new player. Does nothing if there is a token already. */
  initNewData() {
    if (this.getToken() !== '') return;
    store.setValue(this.POWER, this.maxPower);
    // This game never reads the values from `COIN` to `LOCK_NEW_VIP`. They are reserved for future games.
    store.setValue('COIN', 500);
    store.setObject('USER_SKIN', { 10001: { coinNum: 1000 } });
    store.setObject('PET_CARRY', { 1: { petSkinId: 0 } });
    store.setValue('GUA_JI_TIME', clock.now());
    store.setValue('SIGN_NUM', 1);
    store.setObject('FIRST_VIDEO', { 0: { isVideo: false }, 1: { isVideo: false }, 2: { isVideo: false } });
    store.setBool('LOCK_NEW_VIP', true);
    this.setToken(Common.generateUUID());
  }

  // ---- levels

  /** The records of all levels, by ID. */
  getUserLevel() {
    return (this.mUserLevel ??= byId(this.USER_LEVEL, isRecord));
  }

  private saveUserLevel() {
    store.setObject(this.USER_LEVEL, this.getUserLevel());
  }

  /** Creates the table of the player's levels, or updates it to the current level list. */
  initUserLevel() {
    const table = this.getUserLevel();
    const isFirstRun = Common.isEmpty(table);
    const stars = byId<number>(this.USER_STAR, Number.isFinite);
    for (const { ID, order, isOpen, groupType } of LevelCfg.getAll()) {
      const known = table[ID];
      if (!known) {
        const star = stars[ID];
        table[ID] = { prefab: ID, isLock: star !== undefined, order, isOpen, ...(star && { star }) };
        if (isOpen && !isFirstRun) this.setHasNewLevel(groupType, true);
      } else {
        known.prefab = ID;
        known.order = order;
        if (!sameFlag(known.isOpen, isOpen)) {
          known.isOpen = isOpen;
          if (isOpen) this.setHasNewLevel(groupType, true);
        }
      }
      if (order === 1) table[ID]!.isLock = true;
    }
    this.saveUserLevel();
    this.saveStars();
  }

  private saveStars() {
    const won = Object.entries(this.getUserLevel()).filter(([, { star }]) => star);
    store.setObject(this.USER_STAR, Object.fromEntries(won.map(([id, { star }]) => [id, star])));
  }

  /** Unlocks a level permanently. Without `force`, only if `isOpenedByWin` allows it. */
  lockUserLevel(id: number, force = false) {
    if (!force && !this.isOpenedByWin(id)) return;
    this.getUserLevel()[id]!.isLock = true;
    this.saveUserLevel();
    bus.sendEventImmediately(FrameworkEvent.LEVEL_CHANGED, id);
  }

  /** Whether winning the previous level unlocks this one, without a video. */
  isOpenedByWin(id: number): boolean {
    const flag = Lite.myGame.isOpenType2;
    const opensVip = flag !== undefined && flag !== null && Number(flag) === 0;
    return opensVip || LevelCfg.get(id)?.groupType !== LeveL_Group_Type.VIP;
  }

  /** Whether the level can be played. On a day with all levels open, every level can. */
  getLevelIsLock(id: number): boolean {
    return this.getOpenAllLevelVideoTime() || this.getUserLevel()[id]?.isLock === true;
  }

  /** The next offered level of the same category, locked or not. */
  getNextLevel(id: number): number | undefined {
    const table = this.getUserLevel();
    const after = table[id]?.order ?? Number.POSITIVE_INFINITY;
    const groupType = LevelCfg.get(id)?.groupType;
    return ascendingKeys(table)
      .filter((key) => table[key]!.order > after && table[key]!.isOpen && LevelCfg.get(key)?.groupType === groupType)
      .sort((a, b) => table[a]!.order - table[b]!.order)[0];
  }

  /** Returns the previous level of the same category. Skips levels that are not offered to players. */
  getLevelBefore = (id: number): number | undefined =>
    ascendingKeys(this.getUserLevel()).find(
      (other) => this.getUserLevel()[other]!.isOpen && this.getNextLevel(other) === id,
    );

  /** Stores a win: unlocks the next level and stores the stars. Without `stars`, the level keeps its earlier ones. */
  keepWin(id: number, stars?: number) {
    const next = this.getNextLevel(id);
    if (next) this.lockUserLevel(next);
    if (stars !== undefined) this.setLevelStar(id, stars);
  }

  setLevelStar(id: number, stars: number) {
    const record = this.getUserLevel()[id];
    if (!record) return;
    record.star = Math.max(record.star ?? 0, stars);
    this.saveUserLevel();
    this.saveStars();
  }

  getLevelStar(id: number): number | undefined {
    const record = this.getUserLevel()[id];
    return record ? record.star : 0;
  }

  /** Stores that the player has opened the level's hint. */
  setUserLevelTips(id: number) {
    const record = this.getUserLevel()[id];
    if (!record) return;
    record.videoTips = true;
    this.saveUserLevel();
  }

  /** Sets whether the level is offered to players. This does not unlock it. */
  setLevelIsOpen(id: number, flag: boolean) {
    const record = this.getUserLevel()[id];
    if (record) record.isOpen = flag;
    this.saveUserLevel();
  }

  /** Returns which categories have the "new" badge. */
  getHasNewLevel() {
    return (this.mHasNewLevel ??= store.getObject(this.HAS_NEW_LEVEL, '{}'));
  }

  getHasNewLevelByType = (groupType: number): boolean | undefined => this.getHasNewLevel()[groupType];

  setHasNewLevel(groupType: number, flag: boolean) {
    this.getHasNewLevel()[groupType] = flag;
    store.setObject(this.HAS_NEW_LEVEL, this.getHasNewLevel());
    bus.sendEventImmediately(FrameworkEvent.NEW_LEVEL_CHANGE, null);
  }

  // ---- energy

  getPower() {
    return (this.mPower ??= this.readPower());
  }

  /** Returns the stored energy. A damaged value would block every level. So the energy of a new player replaces it. */
  private readPower() {
    const text = store.getString(this.POWER, '0');
    return /^\d{1,3}$/.test(text) ? Number(text) : this.maxPower;
  }

  setPower(power: number) {
    this.mPower = power;
    store.setValue(this.POWER, power);
    bus.sendEventImmediately(FrameworkEvent.POWER_CHANGE, power);
  }

  subPower(count: number) {
    this.setPower(this.getPower() - count);
  }

  /** Adds energy up to `maxPower`. Rewards (`over`) may exceed this limit. Players who already have more keep it. */
  addPower(count: number, over = false) {
    if (!over && this.getInfinitePowerVideoTime()) return;
    const power = this.getPower();
    this.setPower(Math.max(power, Math.min(power + count, over ? this.ceiling : this.maxPower)));
  }

  /** Stores the current time, from which the next energy is counted. */
  setPowerTime = () => store.setValue(this.POWER_TIME, clock.now());
  getPowerTime = () => store.getInt(this.POWER_TIME, clock.now());
  /** Stores the seconds until the next energy. */
  setPowerCTime = (seconds: number) => store.setValue(this.POWER_C_TIME, seconds);
  getPowerCTime = () => store.getInt(this.POWER_C_TIME, 0);

  // ---- days earned with videos

  readonly endlessPower = new VideoDay(
    this.InfinitePowerVideoNum,
    this.InfinitePowerVideoTime,
    FrameworkEvent.InfinitePowerVideoNumChange,
    () => {
      if (this.getPower() > this.maxPower) this.setPower(this.maxPower);
    },
  );

  readonly openLevels = new VideoDay(
    this.OPEN_ALL_LEVEL_NUM,
    this.OPEN_ALL_LEVEL_TIME,
    FrameworkEvent.OPEN_ALL_LEVEL_VideoNumChange,
  );

  getInfinitePowerVideoNum = () => this.endlessPower.count;
  addInfinitePowerVideoNum = () => void this.endlessPower.count++;
  /** Starts a day of unlimited energy. Does not add the energy itself. */
  setInfinitePowerVideoTime = () => this.endlessPower.begin();
  /** Whether energy is unlimited today. */
  getInfinitePowerVideoTime = () => this.endlessPower.isToday();

  getOpenAllLevelVideoNum = () => this.openLevels.count;
  addOpenAllLevelVideoNum = () => void this.openLevels.count++;
  /** Opens all levels for today. */
  setOpenAllLevelVideoTime = () => this.openLevels.begin();
  /** Whether all levels are open today. */
  getOpenAllLevelVideoTime = () => this.openLevels.isToday();

  // ---- follow reward

  /** Whether the reward for following the game's account has been given. */
  getHasFollowTT = () => store.getBool(this.HAS_FOLLOW_TT, false);
  setHasFollowTT = () => store.setBool(this.HAS_FOLLOW_TT, true);
}
