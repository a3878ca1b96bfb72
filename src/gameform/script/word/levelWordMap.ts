// Base class of the levels about words and sayings. If the scene has a `catAnimNode`, this cat paces through the level.
// If the scene has a bell, `btnMiao`, a tap on the bell lets a cat look in from above and meow.

import { type Figure, forever, inTurn, type Node, run, set, stop, TOUCH_START, to } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelMap } from '../level/levelMap';
import type { LevelMapData } from '../records';

/** How far the cat walks to each side of its first position, and the time between two turns. */
const WALK = { reach: 300, seconds: 3 };
const MEOW_PAUSE_SECONDS = 4;

export class levelWordMap extends levelMap {
  catAnimNode?: Figure;
  btnMiao?: Node;
  /** True for a few seconds after a tap on the bell. Further taps are ignored then. */
  private _clickLengque = false;

  override onLoad() {
    this.btnMiao?.on(TOUCH_START, this.onBtnMiao, this);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.catGogo();
  }

  protected override counted() {
    this.onChangeItemNumEx();
  }

  /** Called when `itemNumCur` has changed. */
  protected onChangeItemNumEx() {}

  /** A full count does not win: the words must also be right. */
  protected override allDone() {}

  /** Lets the cat walk back and forth, facing the way it goes. */
  private catGogo() {
    const cat = this.catAnimNode;
    if (!cat) return;
    const { x, scaleY } = cat;
    const { reach, seconds } = WALK;
    const walk = inTurn(
      set({ scaleX: -scaleY }),
      to(seconds, { x: x + reach }),
      set({ scaleX: scaleY }),
      to(seconds, { x: x - reach }),
    );
    cat.play('zou', 0);
    run(cat, forever(walk));
  }

  /** The pacing cat stops and cheers after a win. */
  protected override playEnding(isWin: boolean) {
    super.playEnding(isWin);
    if (!isWin) return;
    const cat = this.catAnimNode;
    if (!cat) return;
    stop(cat);
    cat.play('joy', 0);
  }

  private onBtnMiao() {
    if (this._clickLengque) return;
    this._clickLengque = true;
    this.scheduleOnce(() => {
      this._clickLengque = false;
    }, MEOW_PAUSE_SECONDS);
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
  }
}
