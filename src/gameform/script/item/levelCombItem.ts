// A container with a small puzzle of its own: all its inner items must be inside before it can be put away.

import type { Node } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { Level } from '../level/Level';
import type { ItemNumChangeData, LevelItemData } from '../records';
import { levelItem, type Rules, setRules } from './levelItem';
import { anchorInside, boxesMeet, levelPutItem } from './levelPutItem';
import type { Missing } from './missing';

/** An inner item of a container. It can be dropped anywhere on the container and goes to the nearest free place. */
export class Contained extends levelPutItem {
  override hits: levelPutItem['hits'] = (item, place) =>
    boxesMeet(item, place) || anchorInside()(item, place.parent!.parent!);
}

export class levelCombItem<Map extends Level = Level> extends levelPutItem<Map> {
  /** Whether every inner item is inside. */
  mIsCombOver = false;
  /** The items that belong in the container. */
  protected inner: Node[] = [];
  protected readonly innerType: new () => levelPutItem = Contained;
  protected mItemNumTotal = 0;
  protected mItemNumCur = 0;
  override hits = anchorInside();
  protected override readonly reported = { isPutOverCanMove: false };
  /**
   * The container can be put away only after all its inner items are inside. Until then, returns the first inner item
   * that is still outside.
   */
  override missing: Missing = () =>
    this.mIsCombOver ? null : (this.inner.find((item) => !item.getComponent(levelItem)?.isPutOver) ?? this.node);

  override onEnable() {
    super.onEnable();
    bus.addListener(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.onChangeItemNum);
  }

  override onDisable() {
    super.onDisable();
    bus.removeListener(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this);
  }

  override setData(data: LevelItemData) {
    super.setData(data);
    const inner = this.node.child('showItemNode')!;
    const places = this.node.child('hideItemNode')!.children;
    this.mIsCombOver = false;
    this.mItemNumCur = 0;
    this.mItemNumTotal = places.length;
    for (const place of places) place.active = false;
    // The inner items lie loose in the level. Once placed, they move with the container.
    this.inner = [...inner.children].reverse();
    for (const item of this.inner) {
      item.moveInto(this.map.view);
      setRules(item.need(this.innerType), { initParent: inner, ...this.innerRules(item) }).setData({
        uuid: this.node.uuid,
        targetNodeArr: places.filter(({ name }) => name === item.name),
        areaNode: this.node.child('areaNode'),
      });
    }
  }

  /** Returns special rules for an item that belongs in this container. */
  protected innerRules(_item: Node): Rules<levelPutItem> {
    return {};
  }

  protected onChangeItemNum({ uuid, isAdd }: ItemNumChangeData) {
    if (uuid !== this.node.uuid) return;
    this.mItemNumCur += isAdd ? 1 : -1;
    this.mIsCombOver = this.mItemNumCur === this.mItemNumTotal;
  }
}
