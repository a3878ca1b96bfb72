// The plug of the television. Plugging it in before the television is rebuilt is a mistake. If no more mistakes are
// forgiven, it causes a short circuit, which loses the level.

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
