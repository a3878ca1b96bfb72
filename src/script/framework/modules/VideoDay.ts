// A day of unlimited energy, or a day with all levels open. The player earns it by watching three videos.

import { bus, store } from '../../../host';
import { today } from './saved';

export const VIDEOS = 3;

export class VideoDay {
  constructor(
    private readonly countKey: string,
    private readonly dayKey: string,
    readonly countChanged: 'InfinitePowerVideoNumChange' | 'OPEN_ALL_LEVEL_VideoNumChange',
    /** Called when `isToday` notices that the day is over. */
    private readonly onPassed = () => {},
  ) {}

  /** The number of videos watched. */
  get count() {
    return store.getInt(this.countKey, 0);
  }

  set count(count: number) {
    store.setValue(this.countKey, count);
    bus.sendEventImmediately(this.countChanged, null);
  }

  /** Counts a video. Returns true if it was the last one needed: the earned day then starts at once. */
  watch(): boolean {
    this.count++;
    if (this.count < VIDEOS) return false;
    this.begin();
    return true;
  }

  begin() {
    store.setValue(this.dayKey, today());
  }

  /** Whether today is the day that the player has earned. If that day is over, resets the day and the video count. */
  isToday(): boolean {
    const day = store.getString(this.dayKey, '');
    if (day === '' || day === today()) return day !== '';
    store.setValue(this.dayKey, '');
    this.count = 0;
    this.onPassed();
    return false;
  }
}
