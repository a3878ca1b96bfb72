// The desk: everything has its place, some things wait for others, and some set something going in the room.

import { fadeIn, type Node, run } from '../../engine';
import { levelCombItem } from '../../gameform/script/item/levelCombItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import type { ItemNumChangeData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';

/** A pen that misses its holder goes home: in another thing's place it would look as if it were right there. */
class PenHolder extends levelCombItem {
  protected override innerData(item: Node, places: readonly Node[], inner: Node) {
    return { ...super.innerData(item, places, inner), missGoes: 'home' as const };
  }
}

export class levelMap2 extends levelMap {
  /** Near the places a held thing turns as it will lie. */
  areaNode!: Node;
  /** What comes into the room with a thing: light with the bulb, steam with the coffee. */
  brings!: Record<string, Node>;

  override readonly ending = { ...CURTAIN_ENDING, visitor: 0 };

  private readonly row = (named: string, rules: ItemRow['rules'] = {}): ItemRow => ({
    named,
    type: levelPutItem,
    rules: { missGoes: 'home', ...rules },
    data: () => ({ areaNode: this.areaNode }),
  });

  override readonly items: ItemRow[] = [
    { named: '笔筒', type: PenHolder, data: () => ({ isPutOverCanMove: false, areaNode: this.areaNode }) },
    this.row('耳机', { missing: needs('小熊') }),
    this.row('咖啡', { missing: needs('杯垫') }),
    this.row(''),
  ];

  override onChangeItemNum(data: ItemNumChangeData) {
    super.onChangeItemNum(data);
    const name = data.node?.name ?? '';
    const brought = this.brings[name];
    if (!brought) return;
    Lite.audio.playAudio(name);
    run(brought, fadeIn());
  }
}
