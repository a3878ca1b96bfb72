// Effects and bubbles that levels show by name.

import { type NodeProps, type Picture, type Sprite, stop } from '../../engine';
import { bus } from '../../host';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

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

/** An effect plays from its start at each show and goes on until it is hidden. */
export class levelEf extends Fresh<EffectData> {}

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
export class bubbleNode extends Fresh<BubbleNodeData> {
  /** By type, or by type and variant: "2", "2-1". */
  spriteF: Record<string, Picture> = {};

  override willShow(data: BubbleNodeData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.HIDE_BUBBLE, this, this.onHideBubble);
    const { type, scale = 1, type2ID, type4ID } = data;
    const sprite = this.node as Sprite;
    const variant = type === 2 ? type2ID : type === 4 ? type4ID : undefined;
    const picture = this.spriteF[`${type}-${variant}`] ?? this.spriteF[type];
    if (picture) sprite.wear(picture);
    sprite.scale = scale;
  }

  override willHide() {
    bus.removeListener(FrameworkEvent.HIDE_BUBBLE, this);
  }

  private onHideBubble() {
    stop(this.node);
    this.node.opacity = 0;
    Lite.entity.hideEntity(this);
  }
}
