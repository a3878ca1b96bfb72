// The desk: everything has its place, some things wait for others, and in the end there is light.

import { fadeIn, type Node, run, to } from '../../engine';
import { levelCombItem } from '../../gameform/script/item/levelCombItem';
import { levelPremiseItem } from '../../gameform/script/item/levelPremiseItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';

/** What must be in place before. */
const AFTER: Record<string, string> = { 耳机: '小熊', 咖啡: '杯垫' };

/** A pen that misses its holder goes home: in another thing's place it would look as if it were right there. */
class penHolder extends levelCombItem {
  protected override innerData(item: Node, places: readonly Node[], inner: Node) {
    return { ...super.innerData(item, places, inner), isRecoverPos: true };
  }
}

export class levelMap2 extends levelMap {
  /** Near the places a held thing turns as it will lie. */
  areaNode!: Node;
  /** The light of the lamp. */
  light!: Node;

  override readonly ending = { ...CURTAIN_ENDING, visitor: 0 };

  override readonly items: ItemRow[] = [
    { named: '笔筒', type: penHolder, data: () => ({ isPutOverCanMove: false, areaNode: this.areaNode }) },
    ...Object.entries(AFTER).map(([named, first]) => ({
      named,
      type: levelPremiseItem,
      rules: { missGoes: 'home' as const },
      data: () => ({ areaNode: this.areaNode, bindNode: this.showItemNode.child(first) }),
    })),
    { type: levelPutItem, rules: { missGoes: 'home' as const }, data: () => ({ areaNode: this.areaNode }) },
  ];

  protected override celebrate() {
    Lite.audio.playAudio('开台灯');
    run(this.light, fadeIn(0.08), to(0.1, { opacity: 90 }), to(0.3, { opacity: 255 }));
  }
}
