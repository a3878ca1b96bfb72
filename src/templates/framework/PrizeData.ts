// Saved values of games with coins and prize boxes.

import { bus, store } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from './FrameworkEvent';

export const PRIZE_KEY_CHANGE = 'PRIZE_KEY_CHANGE';
export const PRIZE_BOX_UNLOCAK = 'PRIZE_BOX_UNLOCAK';

declare module '../../host/bus' {
  interface Payloads {
    /** The new number of keys. */
    PRIZE_KEY_CHANGE: number;
    /** The ID of the opened box. */
    PRIZE_BOX_UNLOCAK: number;
    COIN_CHANGED: number;
    SP_NUM_CHANGED: number;
  }
}

export interface PrizeBox {
  ID: number;
  /** The coins in the box. */
  coin: number;
}

export const PrizeBoxCfg: readonly PrizeBox[] = [20, 30, 50, 50, 80, 100, 150, 200, 500].map((coin, i) => ({
  ID: i + 1,
  coin,
}));

const KEYS = 'PRIZE_KEY';
const OPENED = 'PRIZE_BOX';
const COINS = 'COIN';
const VIDEOS = 'SP_NUM';

export const PrizeData = {
  getPrizeKey: () => store.getInt(KEYS, 0),

  addPrizeKey(count: number) {
    const keys = this.getPrizeKey() + count;
    store.setValue(KEYS, keys);
    bus.sendEventImmediately(PRIZE_KEY_CHANGE, keys);
  },

  clearPrizeKey() {
    this.addPrizeKey(-this.getPrizeKey());
  },

  isBoxOpen: (id: number) => id in store.getObject(OPENED, '{}'),
  /** The number of open boxes. */
  openBoxNum: () => Object.keys(store.getObject(OPENED, '{}')).length,
  clearBoxes: () => store.setObject(OPENED, null),

  /** Opens a box with one key and adds its coins. Returns false if there is no key or if the box is already open. */
  openBox({ ID, coin }: PrizeBox): boolean {
    if (this.getPrizeKey() <= 0 || this.isBoxOpen(ID)) return false;
    store.setObject(OPENED, { ...store.getObject(OPENED, '{}'), [ID]: true });
    this.addPrizeKey(-1);
    this.addCoin(coin);
    bus.sendEventImmediately(PRIZE_BOX_UNLOCAK, ID);
    return true;
  },

  getCoin: () => store.getInt(COINS, 0),

  addCoin(count: number) {
    const coins = this.getCoin() + count;
    store.setValue(COINS, coins);
    bus.sendEventImmediately(FrameworkEvent.COIN_CHANGED, coins);
  },

  /** The number of videos watched. */
  getVideoSp: () => store.getInt(VIDEOS, 0),

  /** Counts a video. */
  addVideoSp() {
    const videos = this.getVideoSp() + 1;
    store.setValue(VIDEOS, videos);
    bus.sendEventImmediately(FrameworkEvent.SP_NUM_CHANGED, videos);
  },

  /** Stores the stars of a level, unless it already has more. */
  setUserLevel: (level: number, stars: number) => Lite.data.setLevelStar(level, stars),
};
