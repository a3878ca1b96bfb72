// Power is for a television that stands again. Before that it sparks, and the second time it burns through.

import { EarlyPlug } from '../../gameform/script/item/EarlyPlug';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LevelCfg } from '../../sheets/vo/LevelCfg';

export class Plug extends EarlyPlug {
  protected override refuse() {
    if (this.map.errorStep < (LevelCfg.get(Lite.myGame.gameLevel)?.isAllowError ?? 0)) return super.refuse();
    this.mIsCut = true;
    bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
  }
}
