// A plug on a cable. The cable stretches from its fixed end while the player drags the plug to the socket.
// Plug, socket and the pictures of the cable have the same parent, the plug holder.

import { angleBetween, distance, type Sprite, type Touch } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { pic } from '../../pictures';
import type { Level } from '../level/Level';
import type { LevelItemData } from '../records';
import { anchorInside, boxesMeet, type Hit, levelPutItem } from './levelPutItem';

export class plugItemNode<Map extends Level = Level> extends levelPutItem<Map> {
  override tilts = false;
  override missGoes = 'home' as const;
  override isPutOverCanMove = true;
  /** In front of the socket. */
  override putDepth = 1;
  /** After a short circuit the plug ignores every touch. */
  protected mIsCut = false;

  /** Whether the plug may go in now. */
  get isDue() {
    return true;
  }

  /** A plug that comes too early has to be meant: its middle must be in the socket. */
  override hits: Hit = (plug, socket) => (this.isDue ? boxesMeet : anchorInside())(plug, socket);

  override onEnable() {
    super.onEnable();
    if (this.isPutOver) return;
    this.init();
    this.mIsCut = false;
  }

  /** The plug has one place: the hole of the socket. */
  override setData({ uuid }: Pick<LevelItemData, 'uuid'>) {
    super.setData({ uuid, targetNodeArr: [this.node.parent!.child('插头2')!] });
  }

  /** Moves the plug to where it lay at the start. */
  init() {
    this.goHome();
    this.wear('插头');
    this.showCable('线2');
  }

  protected override canMove() {
    return !this.mIsCut && super.canMove();
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.wear('插头');
    this.showCable('线3');
  }

  /** A held plug keeps its parent, so that its position and the cable are measured in the same space. */
  protected override get holder() {
    return this.parentNode!;
  }

  protected override miss() {
    this.init();
  }

  protected override goBack() {
    this.init();
    super.goBack();
  }

  protected override placed() {
    this.node.angle = 0;
    // A picture without prongs: they are in the socket.
    this.wear('插头绑定');
    this.showCable('线1');
    Lite.audio.playAudio('物品吸附音效');
    this.plugged();
  }

  /** Called when the plug is in the socket. */
  protected plugged() {
    this.report(true);
  }

  protected showCable(name: '线1' | '线2' | '线3') {
    for (const cable of ['线1', '线2', '线3']) {
      const node = this.parentNode!.child(cable);
      if (node) node.active = cable === name;
    }
  }

  private wear(name: '插头' | '插头绑定') {
    (this.node as Sprite).picture = pic(`texture/common/${name}`);
  }

  /** Stretches the cable from its fixed end to the lower edge of the plug. */
  override update() {
    super.update();
    const cable = this.parentNode?.child('线3');
    if (!cable) return;
    const end = { x: this.node.x, y: this.node.y - this.node.height / 2 };
    cable.width = distance(cable, end);
    cable.angle = angleBetween(end, cable);
  }
}
