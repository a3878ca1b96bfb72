// The player tidies a desk. Some items have to wait for others, and some change the room: a bulb brings light, coffee
// brings steam.

import { fadeIn, type Node, run } from '../../engine';
import { levelCombItem } from '../../gameform/script/item/levelCombItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';

/** A pen that misses the holder goes home. If it stayed on the place of another item, it would seem to belong there. */
class PenHolder extends levelCombItem {
  protected override innerRules() {
    return { missGoes: 'home' as const };
  }
}

export class levelMap2 extends levelMap {
  /** What appears in the room when an item is placed. The keys are the names of the items. */
  brings!: Record<string, Node>;

  override readonly ending = { ...CURTAIN_ENDING, visitor: 0 };

  override readonly items = [
    row('笔筒', PenHolder),
    row('耳机', levelPutItem, { missGoes: 'home', missing: needs('小熊') }),
    row('咖啡', levelPutItem, { missGoes: 'home', missing: needs('杯垫') }),
    row('', levelPutItem, { missGoes: 'home' }),
  ];

  protected override counted(thing: Node | null) {
    const name = thing?.name ?? '';
    const brought = this.brings[name];
    if (!brought) return;
    Lite.audio.playAudio(name);
    run(brought, fadeIn());
  }
}
