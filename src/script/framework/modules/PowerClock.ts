// Energy comes back over time, on every screen and even while the game is closed.

import { clock } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../Lite';
import { FrameworkEvent } from '../utils/FrameworkEvent';

export class PowerClock {
  /** Minutes until one energy comes back. */
  readonly mPowerRecoverTime = 10;
  /** Seconds until the next energy comes back. */
  recovePowerTime = 0;

  private get recoverySeconds() {
    return this.mPowerRecoverTime * 60;
  }

  /**
   * Must be called every second. Calculates the countdown from the stored values. So the countdown is the same in all
   * browser tabs, and continues while the page is hidden.
   */
  readonly onShowCountDown = () => {
    const { data } = Lite;
    const period = this.recoverySeconds;
    const stored = data.getPowerCTime();
    const passed = Math.round((clock.now() - data.getPowerTime()) / 1000);
    const left = (stored >= 1 && stored <= period ? stored : period) - Math.max(0, passed);
    const periods = left > 0 ? 0 : Math.floor(-left / period) + 1;
    this.recovePowerTime = (left + periods * period) % period;
    bus.sendEventImmediately(FrameworkEvent.POWER_COUNTDOWN, this.recovePowerTime);
    if (periods > 0 || passed < 0 || this.recovePowerTime % 60 === 0) {
      data.setPowerTime();
      data.setPowerCTime(this.recovePowerTime);
    }
    if (periods > 0) data.addPower(periods);
  };

  /** Adds one energy for every full ten minutes in which the game was closed. The remaining minutes are lost. */
  readonly onRecovePower = () => {
    const periods = Math.floor((clock.now() - Lite.data.getPowerTime()) / 1000 / this.recoverySeconds);
    Lite.data.setPowerTime();
    if (periods > 0) Lite.data.addPower(periods);
  };
}
