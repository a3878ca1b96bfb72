// The water gun hangs on a hose: as long as the tap is open it sprays, held or not; with the tap shut it does nothing.

import { tipOf } from '../../art/tools/tips';
import { clock, type Node, type Touch } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap79 } from './rules';

/** How large its jet is in the hand, and at rest, where it only leaks. */
const [JET, LEAK] = [0.6, 0.28];
/** Where its jet begins: in the barrel, behind which it is drawn. */
const NOZZLE = { x: tipOf('waterGun').x + 16, y: tipOf('waterGun').y };
/** For whoever sprays what isn't due. */
const SIGN_PAUSE_SECONDS = 1.5;

export class WaterGun extends levelScratchToolItem<levelMap79> {
  private jet: Node | null = null;
  private lastSign = 0;

  protected override get jobs() {
    return this.map.isWaterOn ? super.jobs : [];
  }

  /** It does no harm where it was used last, and nothing else: something else is due, and says so. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.isHeld || this.jobs.length || clock.play - this.lastSign < SIGN_PAUSE_SECONDS) return;
    this.lastSign = clock.play;
    this.map.showDue();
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
