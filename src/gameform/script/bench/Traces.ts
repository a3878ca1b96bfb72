// What a tool leaves behind: crumbs that fall, and foam that stays in a layer.

import {
  by,
  call,
  clamp,
  clock,
  cubicIn,
  inTurn,
  type Node,
  type Picture,
  run,
  Sprite,
  to,
  together,
  wait,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { Common } from '../../../script/framework/utils/Common';
import { isDrawnAt, ticketOf } from './layers';
import type { ToolLook } from './toolLook';

export class Traces {
  private lastFoam = 0;
  private side = 1;

  constructor(private readonly tip: Node) {}

  crumble(part: Node, pictures: Picture[]) {
    const { x, y } = this.tip.inSpaceOf(part);
    const crumb = new Sprite('crumb', Common.getRandomArrayElements(pictures, 1)[0], { x, y: y - 30, zIndex: 1 });
    const fall = by(1, { y: -Common.randomNumBoth(90, 130), angle: Common.randomNumBoth(-60, 60) }, cubicIn);
    part.add(crumb);
    run(
      crumb,
      together(fall, inTurn(wait(0.5), to(0.5, { opacity: 0 }))),
      call(() => crumb.destroy()),
    );
  }

  /** Leaves a bubble from time to time, but only over the picture of the layer. */
  lather(layer: Node, { type, scale = 0.5, every = 0.08, inset }: NonNullable<ToolLook['foam']>) {
    if (clock.play - this.lastFoam < every) return;
    const { maskNode } = ticketOf(layer);
    const place = this.tip.inSpaceOf(maskNode);
    if (!isDrawnAt(layer, place)) return;
    this.lastFoam = clock.play;
    layer.active = true;
    if (inset !== undefined) {
      place.x = clamp(place.x, inset - layer.width / 2, layer.width / 2 - inset);
      place.y = clamp(place.y, inset - layer.height / 2, layer.height / 2 - inset);
    }
    const bubble = Lite.entity.showEntity('bubbleNode', maskNode, { ...place, type, scale });
    // Mirror every second bubble, so that neighbours don't look alike.
    this.side = -this.side;
    if (bubble) bubble.node.scaleX *= this.side;
  }
}
