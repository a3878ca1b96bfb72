// Effects and foam bubbles that levels show by name.

import type { NodeProps, Picture, Sprite } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities extends Effects {
    bubbleNode: bubbleNode;
  }
}

/** The position of an effect in its parent. Null keeps the position of its prefab. */
export type EffectData = { x: number; y: number } | null;

/** Resets a reused entity to the values of its prefab. */
class Fresh<Data> extends EntityLogic<Data> {
  private prefab?: NodeProps;

  override willShow(data: Data) {
    const { node } = this;
    const { x, y, scaleX, scaleY, angle, opacity, color } = node;
    this.prefab ??= { x, y, scaleX, scaleY, angle, opacity, color };
    node.set(this.prefab);
    super.willShow(data);
  }
}

/** All effects by name. */
// biome-ignore lint/suspicious/noEmptyInterface: files that create effects extend it
export interface Effects {}

/** An effect. It starts again each time it is shown, and runs until it is hidden. */
export class levelEf extends Fresh<EffectData> {}

export interface BubbleNodeData {
  x: number;
  y: number;
  /** The key of a foam picture in `spriteF`. */
  type: number;
  scale?: number;
}

/** A foam bubble in a scratch layer (see `Scratch_ticket`). */
export class bubbleNode extends Fresh<BubbleNodeData> {
  /** Foam pictures by type. */
  spriteF: Record<number, Picture> = {};

  override willShow(data: BubbleNodeData) {
    super.willShow(data);
    const { type, scale = 1 } = data;
    const sprite = this.node as Sprite;
    const picture = this.spriteF[type];
    if (picture) sprite.wear(picture);
    sprite.scale = scale;
  }
}
