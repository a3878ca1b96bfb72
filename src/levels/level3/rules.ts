// The player puts flowers into a vase, throws away rubbish, and pops the bubble wrap around a picture to hang it up.

import {
  by,
  call,
  distance,
  type Figure,
  hide,
  inTurn,
  isMoving,
  Layout,
  type Node,
  run,
  set,
  stop,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
  wait,
  within,
  world,
} from '../../engine';
import type { Move } from '../../gameform/script/guide/pointing';
import { levelBubbleItem } from '../../gameform/script/item/levelBubbleItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

declare module '../../host/bus' {
  interface Payloads {
    /** The bubble with this number was popped. */
    BUBBLE_DATA_CHANGE: number;
  }
}

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    bubbleItem: bubbleItem;
  }
}

const BUBBLES = 90;
const POPS_SHOWN = 12;
const HAND_UNITS_A_SECOND = 1000;
/** A finger that moves less than this taps. */
const TAP_UNITS = 20;

export class levelMap3 extends levelMap {
  /** The vase that holds the flowers. */
  bottleNode!: Node;
  /** The panel with the bubble wrap: the grid "layout" of bubbles, and the dark background "mask". */
  bubbleNode!: Node;
  /** Our cat, which sleeps in its armchair until all bubbles are popped. */
  cat!: Figure;
  /** Whether each bubble is still whole. */
  private mBubbleData: Record<number, { isShow: boolean }> = {};
  /** True once all bubbles are popped or the level has ended. A tap beside the panel no longer closes it then. */
  private mBubbleOver = false;

  /** Rubbish can be thrown into the bin, or over the edge of the screen. */
  override readonly litter = { bin: () => this.view.child('bin') };

  override readonly items = [
    row('bubble', levelBubbleItem, { missGoes: 'home', isPutOverCanMove: true }),
    row('', levelPutItem, () => ({ missGoes: 'home', initParent: this.bottleNode })),
  ];

  private get layout() {
    return this.bubbleNode.child('layout')!;
  }

  private get mask() {
    return this.bubbleNode.child('mask')!;
  }

  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.SHOW_BUBBLE_NODE, this, this.onShowBubbleNode);
    bus.addListener('BUBBLE_DATA_CHANGE', this, this.onBubbleDataChange);
    this.mask.on(TOUCH_MOVE, this.onTouchMoveMask, this);
    this.mask.on(TOUCH_END, this.onClickBubbleMask, this);
    this.layout.on(TOUCH_START, this.onTouchMoveLayout, this);
    this.layout.on(TOUCH_MOVE, this.onTouchMoveLayout, this);
  }

  override willHide(data: unknown) {
    super.willHide(data);
    Lite.entity.hideAllEntity('bubbleItem', true);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.initBubbleData();
    this.showLight(false);
    this.cat.play('sleep', 0);
  }

  private showLight(visible: boolean) {
    const light = this.view.child('lightAnim');
    if (light) light.active = visible;
  }

  /** Creates a new sheet of bubbles, half of them already popped. */
  private initBubbleData() {
    Lite.entity.hideAllEntity('bubbleItem');
    const all = Array.from({ length: BUBBLES }, (_, index) => index);
    const popped = new Set(Common.getRandomArrayElements(all, BUBBLES / 2));
    this.mBubbleData = {};
    for (const index of all) {
      const isShow = !popped.has(index);
      this.mBubbleData[index] = { isShow };
      Lite.entity.showEntity('bubbleItem', this.layout, { isShow, index });
    }
    this.mBubbleOver = false;
    this.bubbleNode.active = false;
  }

  private onShowBubbleNode(isOpen: boolean) {
    if (!isOpen) return;
    this.bubbleNode.active = true;
    this.layout.getComponent(Layout)?.arrange();
    stop(this.layout);
    run(this.layout, set({ scale: 0 }), to(0.5, { scale: 1.1 }), to(0.1, { scale: 1 }));
  }

  /** While the panel is open, the bubbles that are still whole are due. */
  override get dueThings(): Node[] {
    if (!this.bubbleNode.active || this.mBubbleOver) return super.dueThings;
    return this.layout.children.filter((bubble) => bubble.getComponent(bubbleItem)?.showNode.active);
  }

  /** The guiding hand runs over several bubbles. */
  override moveOf(thing: Node): Move | null {
    if (thing.parent !== this.layout) return super.moveOf(thing);
    const spots = this.dueThings.slice(0, POPS_SHOWN).map((bubble) => bubble.inSpaceOf(this.view));
    const steps = spots.map((spot, i) => to(distance(spot, spots[i - 1] ?? spot) / HAND_UNITS_A_SECOND, spot));
    return { thing: this.layout, does: inTurn(...steps, wait(0.4)) };
  }

  /** Pops the bubble under the finger. Called when the finger touches the panel, and whenever it moves there. */
  private onTouchMoveLayout(touch: Touch) {
    const point = touch.in(this.layout);
    const cell = this.layout.children.find((bubble) => within(point, bubble, bubble));
    cell?.getComponent(bubbleItem)?.onClick();
  }

  private onBubbleDataChange(index: number) {
    this.mBubbleData[index]!.isShow = false;
    if (Object.values(this.mBubbleData).some(({ isShow }) => isShow)) return;
    this.mBubbleOver = true;
    stop(this.layout);
    run(
      this.layout,
      set({ scale: 1 }),
      to(0.1, { scale: 1.2 }),
      to(0.2, { scale: 0 }),
      call(() => {
        this.bubbleNode.active = false;
        this.wakeUp();
      }),
    );
  }

  /** Wakes the cat after the last bubble was popped. */
  private wakeUp() {
    Lite.audio.playAudio('喵');
    this.cat.relax();
    this.cat.play('wave', 1, () => this.cat.play('idle', 0));
  }

  /** A stroke that begins beside the bubbles pops them as well. */
  private onTouchMoveMask(touch: Touch) {
    if (touch.way >= TAP_UNITS) touch.takeOver(this.layout);
  }

  /**
   * A tap beside the panel closes the panel. The picture is wrapped again then, but the popped bubbles stay popped. While
   * the panel still opens, the tap was meant for the picture.
   */
  private onClickBubbleMask(touch: Touch) {
    // If another finger has popped bubbles since then, this one only rested beside them.
    const isLatest = touch === world.fingers.latest;
    if (this.mBubbleOver || isMoving(this.layout) || !isLatest) return;
    this.bubbleNode.active = false;
    bus.sendEventImmediately(FrameworkEvent.SHOW_BUBBLE_NODE, false);
  }

  protected override ended(isWin: boolean) {
    this.mBubbleOver = true;
    this.bubbleNode.active = false;
    if (isWin) {
      this.cat.relax();
      this.cat.play('cheer', 0);
      return this.showLight(true);
    }
    bus.sendEventImmediately(FrameworkEvent.SHOW_BUBBLE_NODE, false);
    const scenery = this.view.child('otherNode');
    if (scenery) run(scenery, wait(0.1), by(0.4, { x: world.view.width / this.view.scaleX }));
  }
}

/** One bubble of the wrap. */
export class bubbleItem extends EntityLogic<{ isShow: boolean; index: number }> {
  showNode!: Node;
  hideNode!: Node;
  /** The flash when the bubble bursts. */
  anim!: Node;

  override onShow({ isShow }: { isShow: boolean }) {
    this.showNode.active = isShow;
    this.hideNode.active = !isShow;
    this.anim.active = false;
  }

  onClick() {
    if (!this.showNode.active) return;
    this.showNode.active = false;
    this.hideNode.active = true;
    Lite.audio.playAudio('点击泡沫');
    run(this.anim, set({ active: true, scale: 0.6, opacity: 255 }), to(0.2, { scale: 1.4, opacity: 0 }), hide);
    run(this.hideNode, set({ scale: 1.15 }), to(0.12, { scale: 1 }));
    bus.sendEventImmediately('BUBBLE_DATA_CHANGE', this.LogicData.index);
  }
}
