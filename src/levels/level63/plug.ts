// The plug of the television. Plugging it in before the television is rebuilt causes sparks, and the second time a
// short circuit.

import { EarlyPlug, type Powered } from '../../gameform/script/item/EarlyPlug';
import type { levelMap } from '../../gameform/script/level/levelMap';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { LevelCfg } from '../../sheets/vo/LevelCfg';

export class Plug extends EarlyPlug<levelMap & Powered> {
  protected override refuse() {
    if (this.map.errorStep < (LevelCfg.get(Lite.myGame.gameLevel)?.isAllowError ?? 0)) return super.refuse();
    this.mIsCut = true;
    bus.sendEventImmediately(FrameworkEvent.SHORT_CUT, null);
  }
}
