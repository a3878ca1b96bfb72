// The player unpacks a parcel and fills the boxes of a van that is a shop. Goods count anywhere in their box.

import { by, type Figure, forever, inTurn, type Node, run, type Sprite, stop, to } from '../../engine';
import { fliesOnto, LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { boxOf, insideItsBox } from '../../gameform/script/item/numbered';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

const shake = (y: number) => by(0.06, { y });

export class levelMap88 extends levelMap {
  basketNode!: Node;
  /** The areas on the road where goods land. */
  targetNodeList!: Node[];
  boxNode!: Node;
  /** One lamp in each box. It is lit while the box is complete. */
  lamps!: Node[];
  headlight!: Node;
  endItemNode!: Sprite;
  driver!: Figure;

  override readonly ending: Ending = { ...PLAIN_ENDING, winSounds: ['变干净', '收纳成功'] };

  override readonly items = [
    row('', levelPutItem, { hits: insideItsBox(() => this.boxNode), putDepth: 'as the place', isPutOverCanMove: true }),
  ];

  protected override setUpItems() {
    super.setUpItems();
    this.endItemNode.picture = pic('准备中');
    const basket = this.basketNode.getComponent(LevelPopOutBox)!;
    const fling = fliesOnto(() => this.targetNodeList);
    basket.wayOut = (thing) => {
      Lite.audio.playAudio('拆箱');
      return fling(thing);
    };
    basket.fill(this.things);
  }

  protected override counted(thing: Node | null) {
    const box = thing && boxOf(thing, this.boxNode);
    if (!box) return;
    const isFull = this.things.every((thing) => boxOf(thing, this.boxNode) !== box || thing.state.tss!.isPutOver);
    const lamp = this.lamps[this.boxNode.children.indexOf(box)]!;
    stop(lamp);
    run(lamp, to(0.3, { opacity: isFull ? 255 : 0 }));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    run(this.headlight, ...[255, 0, 255, 0, 255].map((opacity) => to(0.12, { opacity })));
    Lite.audio.playAudio('喇叭');
    this.endItemNode.picture = pic('营业中');
    run(this.endItemNode, forever(inTurn(shake(4), shake(-4))));
    this.driver.play('wave', 0);
  }
}
