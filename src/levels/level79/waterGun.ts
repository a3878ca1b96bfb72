// The water gun hangs on a hose: as long as the tap is open it sprays, held or not; with the tap shut it does nothing.

import type { Node } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap79 } from './rules';

export class WaterGun extends levelScratchToolItem<levelMap79> {
  private jet: Node | null = null;

  protected override get jobs() {
    return this.map.isWaterOn ? super.jobs : [];
  }

  spray(isOn: boolean) {
    if (isOn) this.jet ??= Lite.entity.showEntity('ef_shuiqiang', this.node, this.tip.position)?.node ?? null;
    this.jet?.set({ active: isOn, scale: 0.6, zIndex: -1 });
  }
}
