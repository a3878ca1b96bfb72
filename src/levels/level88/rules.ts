// The van: a tap on the parcel flings something onto the road. What has a box belongs anywhere into it.

import { by, type Figure, forever, inTurn, type Node, run, type Sprite } from '../../engine';
import { fliesOnto, levelPopOutBox } from '../../gameform/script/item/levelPopOutBox';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { insideItsBox } from '../../gameform/script/item/numbered';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';

const shake = (y: number) => by(0.06, { y });

export class levelMap88 extends levelMap {
  areaNode!: Node;
  basketNode!: Node;
  /** On the road, where things land. */
  targetNodeList!: Node[];
  boxNode!: Node;
  endItemNode!: Sprite;
  driver!: Figure;

  override readonly ending: Ending = { ...PLAIN_ENDING, winSound: '变干净' };

  override readonly items: ItemRow[] = [
    {
      type: levelPutItem,
      rules: { hits: insideItsBox(() => this.boxNode), putDepth: 'as the place' },
      data: () => ({ areaNode: this.areaNode, isPutOverCanMove: true }),
    },
  ];

  protected override setUpItems() {
    super.setUpItems();
    this.endItemNode.picture = pic('准备中');
    const basket = this.basketNode.getComponent(levelPopOutBox)!;
    const fling = fliesOnto(() => this.targetNodeList);
    basket.wayOut = (thing) => {
      Lite.audio.playAudio('拆箱');
      return fling(thing);
    };
    basket.fill(this.things);
  }

  protected override celebrate() {
    Lite.audio.playAudio('收纳成功');
    Lite.audio.playAudio('喇叭');
    this.endItemNode.picture = pic('营业中');
    run(this.endItemNode, forever(inTurn(shake(4), shake(-4))));
    this.driver.play('wave', 0);
  }
}
