// A plug on a cable that stretches from its fixed end while the plug is dragged to its socket.
// Plug, socket and the three pictures of the cable lie under one parent, the plug holder.

import { angleBetween, type Node, overlap, type Picture, type Sprite, type Touch } from '../../../engine';
import { Bundles } from '../../../script/framework/config/Bundles';
import { Lite } from '../../../script/framework/Lite';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';

type PlugData = Pick<LevelItemData, 'uuid' | 'isRecoverPos' | 'isPutOverCanMove'>;

export class plugItemNode extends levelItem<PlugData> {
  isPutOverCanMove = true;
  /** The socket's hole, while the plug is in it. */
  protected mUnlockNode: Node | null = null;
  /** After a short circuit the plug ignores every touch. */
  protected mIsCut = false;

  override onEnable() {
    super.onEnable();
    this.init();
    this.mIsCut = false;
  }

  override setData(data: PlugData) {
    super.setData(data);
    this.isPutOver = false;
    this.mUnlockNode = null;
    this.isPutOverCanMove = data.isPutOverCanMove === true;
  }

  /** Back to where it lay at the start. */
  init() {
    this.goHome();
    this.wear(this.node.name);
    this.showCable('线2');
  }

  protected override canMove() {
    return !this.mIsCut && (!this.isPutOver || this.isPutOverCanMove);
  }

  override onTouchStart(_touch: Touch) {
    if (this.mUnlockNode) {
      this.mUnlockNode.state.lock = false;
      this.mUnlockNode = null;
      this.isPutOver = false;
      this.report(false);
    }
    this.pickUp();
    this.wear(`${this.node.name}绑定`);
    this.showCable('线3');
  }

  /** Plug and cable share one space, so the plug stays with its holder. */
  protected override get holder() {
    return this.parentNode!;
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.onHoming();
  }

  /** Answers whether the plug went into the hole. */
  onHoming(): boolean {
    const { node } = this;
    const hole = this.parentNode!.child('插头2')!;
    if (this.mUnlockNode || hole.state.lock || !overlap(node, node, hole, hole)) {
      if (this.data.isRecoverPos) this.init();
      return false;
    }
    this.isPutOver = true;
    this.mUnlockNode = hole;
    hole.state.lock = true;
    node.angle = 0;
    node.zIndex = -1;
    node.position = hole.position;
    Lite.audio.playAudio('物品吸附音效');
    this.showCable('线1');
    this.plugged();
    return true;
  }

  /** What plugging in means here. */
  protected plugged() {
    this.report(true);
  }

  protected showCable(name: '线1' | '线2' | '线3') {
    for (const cable of ['线1', '线2', '线3']) {
      const node = this.parentNode!.child(cable);
      if (node) node.active = cable === name;
    }
  }

  /** The loose and the held picture come from the game screen's bundle. */
  protected wear(name: string) {
    this.worn = name;
    Lite.resource.loadBundleRes(Bundles.gameform, `texture/common/${name}`, 'picture', (_error, picture?: Picture) => {
      if (picture && this.worn === name) (this.node as Sprite).picture = picture;
    });
  }
  private worn = '';

  /** The cable reaches from its own place to the plug's lower edge. */
  override update() {
    const cable = this.parentNode?.child('线3');
    if (!cable) return;
    const end = { x: this.node.x, y: this.node.y - this.node.height / 2 };
    cable.width = Math.hypot(end.x - cable.x, end.y - cable.y);
    cable.angle = angleBetween(end, cable);
  }
}
