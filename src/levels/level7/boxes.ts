// Boxes that open and shut with a tap, and the diary that belongs in one of them.

import { backOut, type Node, run, stop, type Touch, to } from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import type { levelItem } from '../../gameform/script/item/levelItem';
import { boxesMeet, inOwnPlace, levelPutItem } from '../../gameform/script/item/levelPutItem';
import type { Missing } from '../../gameform/script/item/missing';
import { highlight } from '../../gameform/script/level/highlight';
import { seenOf } from '../../gameform/script/level/sight';
import { Lite } from '../../script/framework/Lite';
import type { levelMap7 } from './rules';

/** A box. It counts only while it is shut and in its own place. */
export class Box extends levelPutItem<levelMap7> {
  override stands = true;
  override counts: levelPutItem['counts'] = (item, place) => !this.isOpen && inOwnPlace(item, place);
  override tapped = (_box: levelItem, touch: Touch) => {
    if (!touch.isDouble) this.turn();
  };
  private shutY = 0;

  override onLoad() {
    super.onLoad();
    this.shutY = this.lid.y;
  }

  private get lid() {
    return this.node.child('盖')!;
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  /** The guiding hand taps an open box, to shut it. */
  override get destination() {
    return this.isOpen ? this.node.position : super.destination;
  }

  turn() {
    const { node, lid, shutY } = this;
    const opens = !this.isOpen;
    node.state.isOpen = opens;
    Lite.audio.playAudio(opens ? '开盒' : '关盒');
    node.child('里')!.active = node.child('盒中')!.active = opens;
    stop(lid);
    run(lid, to(opens ? 0.25 : 0.1, { y: opens ? shutY + 18 : shutY, scaleY: opens ? 0.72 : 1, angle: 0 }, backOut));
    this.map.boxTurned(this);
  }
}

/** The chest for the diary. Its own place is behind the sliding door. */
export class Chest extends Box {
  override missing: Missing = (_item, place) => {
    const { door } = this.map;
    return place?.name === this.node.name && !door.state.isOpen ? door : null;
  };

  get isAtHome() {
    return this.mUnlockNode?.name === this.node.name;
  }

  protected override keeper(place: Node) {
    return place.name === this.node.name ? this.initParent : null;
  }
}

/**
 * The diary belongs in the open chest, wherever the chest is. While the player holds the diary, the chest is
 * highlighted. If the chest is behind the shut door, the door is highlighted instead.
 */
export class Diary extends LevelInnerItem<levelMap7> {
  override stands = true;
  private finger: Node | null = null;

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    highlight(seenOf(this.firstMissing() ?? this.map.chest.node), () => this.isHeld);
  }

  /** If the diary is dropped on the shut chest, it goes home. Then a hand shows how to open the chest. */
  override onHoming() {
    const chest = this.map.chest.node;
    if (this.missing(this, this.map.secret) !== chest || !boxesMeet(this.node, chest)) return super.onHoming();
    this.miss();
    if (!this.finger?.isValid) this.finger = pointAt(seenOf(chest), TAPS);
    return false;
  }

  override missing: Missing = (_item, place) => {
    if (!this.isInside(place)) return null;
    const { door, chest: box } = this.map;
    if (box.isAtHome && !door.state.isOpen) return door;
    return box.isOpen ? null : box.node;
  };
}
