// Effects and bubbles that levels show by name.

import type { NodeProps, Picture, Sprite } from '../../engine';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities extends Effects {
    bubbleNode: bubbleNode;
  }
}

/** The place of an effect in its parent; null leaves it where its prefab has it. */
export type EffectData = { x: number; y: number } | null;

/** A reused piece forgets what its last user has made of it. */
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

/** The effects. Whoever makes one declares it here; `keyof Effects` are their names. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the effects are made
export interface Effects {}

/** An effect plays from its start at each show and goes on until it is hidden. */
export class levelEf extends Fresh<EffectData> {}

export interface BubbleNodeData {
  x: number;
  y: number;
  /** Which foam picture. */
  type: number;
  scale?: number;
}

/** Foam in a scratch layer. */
export class bubbleNode extends Fresh<BubbleNodeData> {
  /** By type. */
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
