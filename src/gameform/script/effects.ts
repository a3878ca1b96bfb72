// Effects and bubbles that levels show by name.

import type { Picture, Sprite } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';

/** The place of an effect in its parent; null leaves it where its prefab has it. */
export type EffectData = { x: number; y: number } | null;

/** An effect plays from its start at each show and goes on until it is hidden. */
export class levelEf extends EntityLogic<EffectData> {
  override willShow(data: EffectData) {
    super.willShow(data);
    if (data) this.node.position = data;
  }
}

export interface BubbleNodeData {
  x: number;
  y: number;
  /** Which foam picture. */
  type: number;
  scale?: number;
  type2ID?: number;
  type4ID?: number;
}

/** Foam in a scratch layer. */
export class bubbleNode extends EntityLogic<BubbleNodeData> {
  /** By type, or by type and variant: "2", "2-1". */
  spriteF: Record<string, Picture> = {};

  override willShow(data: BubbleNodeData) {
    super.willShow(data);
    const { x, y, type, scale = 1, type2ID, type4ID } = data;
    const sprite = this.node as Sprite;
    const variant = type === 2 ? type2ID : type === 4 ? type4ID : undefined;
    const picture = this.spriteF[`${type}-${variant}`] ?? this.spriteF[type];
    if (picture) sprite.wear(picture);
    sprite.set({ x, y, scale });
  }
}
