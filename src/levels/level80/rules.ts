// The player unpacks a crate and puts bottles, glasses and tools into a beach bar. A tap on the barmaid makes her
// speak.

import { type Figure, fadeIn, inTurn, type Node, repeat, run, type Sprite, TOUCH_END, to } from '../../engine';
import { fliesOnto, LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

export class levelMap80 extends levelMap {
  basketNode!: Node;
  /** The areas on the counter where the items from the crate land. */
  targetNodeList!: Node[];
  girlNode!: Sprite;
  bubble!: Node;
  /** Shown at the end: the evening light, and a glass of milk. */
  endItemNode1!: Node;
  /** One lamp is lit for each item in its place. */
  lamps!: Sprite[];
  guest!: Figure;
  /** Whether the barmaid is speaking. */
  private isUse = false;

  override readonly ending: Ending = { ...PLAIN_ENDING, winSounds: ['变干净', '收纳成功'] };

  override readonly items = [
    row('', levelPutItem, { hits: anchorInside(), putDepth: 'as the place', isPutOverCanMove: true }),
  ];

  protected override setUpItems() {
    super.setUpItems();
    this.isUse = false;
    for (const lamp of this.lamps) lamp.picture = pic('灯灭');
    this.bubble.scale = 0;
    this.endItemNode1.active = false;
    this.girlNode.on(TOUCH_END, this.speak, this);
    const basket = this.basketNode.getComponent(LevelPopOutBox)!;
    const fling = fliesOnto(() => this.targetNodeList);
    basket.wayOut = (thing) => {
      Lite.audio.playAudio('翻箱子');
      return fling(thing);
    };
    basket.fill(this.things);
  }

  protected override counted() {
    this.lamps.forEach((lamp, i) => {
      lamp.picture = pic(i < this.itemNumCur ? '灯亮' : '灯灭');
    });
  }

  private speak() {
    if (this.isUse || !this.isPlaying) return;
    this.isUse = true;
    Lite.audio.playAudio('酒保');
    this.girlNode.picture = pic('酒保笑');
    const nod = inTurn(to(0.5, { scale: 1.1 }), to(0.5, { scale: 1 }));
    run(this.bubble, to(0.5, { scale: 1.2 }), to(0.15, { scale: 1 }), repeat(2, nod), to(0.5, { scale: 0 }));
    this.scheduleOnce(() => {
      this.isUse = false;
      if (this.isPlaying) this.girlNode.picture = pic('酒保');
    }, 3.15);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.girlNode.picture = pic('酒保笑');
    run(this.endItemNode1, fadeIn(0.5));
    this.guest.play('wave', 0);
  }
}
