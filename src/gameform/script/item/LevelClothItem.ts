// A cloth or sponge. It wipes the layers it is dragged over. Its sound starts with the first wipe and ends when the
// cloth is released. Then the cloth goes home.

import type { Node, Touch } from '../../../engine';
import { LoopSound } from '../../../script/framework/utils/LoopSound';
import { STROKES } from '../guide/pointing';
import type { Level } from '../level/Level';
import type { LevelItemData } from '../records';
import { thickestLeft } from '../scratch/Scratch_ticket';
import { wipe } from '../scratch/wiping';
import { levelItem } from './levelItem';

export class LevelClothItem<Map extends Level = Level> extends levelItem<Map, Partial<LevelItemData>> {
  override inHand = {};
  /** The layers that the cloth wipes now. */
  protected get layers(): readonly Node[] {
    return [];
  }
  protected readonly sound: string = '毛巾擦';
  private readonly loop = new LoopSound();

  /** The guiding hand takes the cloth to the dirtiest part of the first layer. */
  override get destination() {
    const [layer] = this.layers;
    return layer ? this.withTipAt(layer, thickestLeft(layer)) : super.destination;
  }

  override get gesture() {
    return STROKES;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const tip = this.node.child('trigger') ?? this.node;
    if (wipe(this.layers, tip.toWorld())) this.loop.start(this.sound);
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.loop.stop();
    this.goHome();
  }

  override onDisable() {
    super.onDisable();
    this.loop.stop();
  }
}
