// A cloth or sponge: it wipes what it is drawn over, is heard while there is anything to wipe, and goes home.

import type { Node, Touch } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { levelMap } from '../level/levelMap';
import type { LevelItemData } from '../records';
import { wipe } from '../scratch/wiping';
import { levelItem } from './levelItem';

export class LevelClothItem<Map extends levelMap = levelMap> extends levelItem<Map, Partial<LevelItemData>> {
  override inHand = {};
  /** What it wipes now. */
  protected get layers(): readonly Node[] {
    return [];
  }
  protected readonly sound: string = '毛巾擦';
  private loop = 0;

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const tip = this.node.child('trigger') ?? this.node;
    if (wipe(this.layers, tip.toWorld())) this.loop ||= Lite.audio.playAudio(this.sound, true);
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.quieten();
    this.goHome();
  }

  override onDisable() {
    super.onDisable();
    this.quieten();
  }

  private quieten() {
    if (this.loop) Lite.audio.stopSound(this.loop);
    this.loop = 0;
  }
}
