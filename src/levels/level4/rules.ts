// The player puts kitchen tools into a drawer, stacks bowls, and moves a lid to the right pot. At first, the lid covers
// a sleeping cat, which would rather have a blanket.

import { call, type Node, run, type Sprite, stop, type Touch, wait } from '../../engine';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

class PotLid extends levelPutItem<levelMap4> {
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.map.stir();
  }

  /** Stops the lid from moving with the cat's breath. */
  protected override placed() {
    super.placed();
    for (const picture of this.node.children) {
      stop(picture);
      picture.scale = 1;
    }
    Lite.audio.playAudio('盖锅盖');
  }
}

class Blanket extends levelPutItem<levelMap4> {
  protected override placed() {
    (this.node as Sprite).wear(pic('铺开'));
    this.map.tuckIn();
    super.placed();
  }
}

export class levelMap4 extends levelMap {
  /** The head of the sleeping cat. */
  head!: Sprite;
  dreams!: Node;
  /** Hearts above the happy cat. */
  love!: Node;

  override readonly ending = CURTAIN_ENDING;

  override readonly items = [
    row('锅盖', PotLid, { missGoes: 'home', missing: needs('汤锅') }),
    row('茶巾', Blanket, () => ({
      missGoes: 'home',
      missing: needs('锅盖'),
      // The place is beside the cat's face. A drop on the face counts as well.
      hits: (cloth, place) => [place, this.head].some((part) => boxesMeet(cloth, part)),
    })),
    row('碗', levelPutItem, { missGoes: 'home', putDepth: 'as the place' }),
    row('', levelPutItem, { missGoes: 'home' }),
  ];

  /** The cat opens one eye for a moment. */
  stir() {
    if (this.love.active) return;
    Lite.audio.playAudio('睡猫');
    stop(this.head);
    run(
      this.head,
      call(() => this.look('偷看')),
      wait(1.8),
      call(() => this.look('睡')),
    );
  }

  tuckIn() {
    stop(this.head);
    this.look('开心');
    Lite.audio.playAudio('呼噜');
    this.dreams.active = false;
    this.love.active = true;
  }

  private look(face: '睡' | '偷看' | '开心') {
    this.head.picture = pic(face);
  }
}
