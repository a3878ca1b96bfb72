// Power is for a television that stands again. Before that it sparks, and the second time it burns through.

import { meFirst } from '../../gameform/script/item/missing';
import { plugItemNode } from '../../gameform/script/item/plugItemNode';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LevelCfg } from '../../sheets/vo/LevelCfg';
import type { levelMap63 } from './rules';

export class Plug extends plugItemNode {
  protected override plugged() {
    const map = this.map as levelMap63;
    if (map.isPowerDue) return super.plugged();
    if (map.errorStep >= (LevelCfg.get(Lite.myGame.gameLevel)?.isAllowError ?? 0)) {
      this.mIsCut = true;
      return bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
    }
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
    this.mUnlockNode!.state.lock = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.init();
    // Where it should have begun.
    const [due] = map.dueThings;
    if (due) meFirst(this, due);
  }
}
