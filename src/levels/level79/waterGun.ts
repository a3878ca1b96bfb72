// The water gun on its hose. It sprays as long as the tap is open, even if the player does not hold it. Without
// water, it has no effect.

import { tipOf } from '../../art/tools/tips';
import { clock, type Node, type Touch } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap79 } from './rules';

/** Scale of the jet while the player holds the gun, and while the gun only leaks. */
const [JET, LEAK] = [0.6, 0.28];
/** The start of the jet. It lies inside the barrel, since the jet is drawn behind the gun. */
const NOZZLE = { x: tipOf('waterGun').x + 16, y: tipOf('waterGun').y };
/** Pause before the gun shows again which item is due. */
const SIGN_PAUSE_SECONDS = 1.5;

export class WaterGun extends levelScratchToolItem<levelMap79> {
  private jet: Node | null = null;
  private lastSign = 0;

  protected override get jobs() {
    return this.map.isWaterOn ? super.jobs : [];
  }

  /** Shows what is due while the player moves the gun without effect. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.isHeld || this.jobs.length || clock.play - this.lastSign < SIGN_PAUSE_SECONDS) return;
    this.lastSign = clock.play;
    this.map.showDue('hop');
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.jet?.set({ scale: JET });
  }

  protected override drop() {
    super.drop();
    this.jet?.set({ scale: LEAK });
  }

  spray(isOn: boolean) {
    if (isOn) this.jet ??= Lite.entity.showEntity('ef_shuiqiang', this.node, NOZZLE)?.node ?? null;
    this.jet?.set({ active: isOn, scale: this.isHeld ? JET : LEAK, zIndex: -1 });
  }
}
