// A badge that shows a knife. When the player holds it over the stall's banner, it is sewn on and becomes larger. The
// badge is only for fun, and not needed for a win.

import { backOut, hide, meet, type Node, run, set, show, to, wait } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';

const SIZE = 0.5;

export class level62PutItem extends levelItem {
  /**
   * The stall's banner, with the badges "small" and "big". The player must hold the new badge over the child
   * "showTarget".
   */
  banner!: Node;
  override inHand = { scale: SIZE };
  override loose = { scale: SIZE };

  override onLoad() {
    super.onLoad();
    this.setData({ uuid: '', targetNodeArr: [] });
  }

  override lateUpdate() {
    if (this.isHeld && !this.isAway && meet(this.node, this.banner.child('showTarget')!)) this.sewOn();
  }

  private sewOn() {
    const { banner, node } = this;
    this.isAway = true;
    Lite.audio.playAudio('物品吸附音效');
    banner.child('small')!.active = false;
    run(banner.child('big')!, show, set({ scale: 0.3 }), to(0.3, { scale: 1 }, backOut));
    run(node, to(0.2, { opacity: 0 }), wait(0.8), hide);
  }

  protected override drop() {
    super.drop();
    if (!this.isAway) this.goHome();
  }
}
