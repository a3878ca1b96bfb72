// A lid that slides open and shut. An open lid counts as an unfinished item, which prevents a win.

import { Component, call, clock, OneFinger, type Point, run, stop, type Touch, to } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelNow } from '../level/Level';
import { TAP_WAY } from './levelItem';

/** A finger that stays longer rests on the lid. */
const TAP_SECONDS = 0.8;
const UNITS_A_SECOND = 1000;
const SLACK = 50;

export class caseLidNode extends Component {
  /** How far the lid opens beyond its own width. */
  reach = 230;
  data: { uuid: string } | null = null;
  private mOffset: Point = { x: 0, y: 0 };
  /** x of the shut lid. */
  private mMaxX = 0;
  private mY = 0;
  /** x of the fully open lid. */
  private mMinX = 0;
  /** Whether the finger has moved farther than a tap, even if it came back. */
  private isDragged = false;

  override onLoad() {
    this.mMaxX = this.node.x;
    this.mY = this.node.y;
    this.mMinX = this.mMaxX - this.node.width - this.reach;
    new OneFinger(this).listen(this.node);
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  setData(data: { uuid: string }) {
    this.data = data;
  }

  accepts() {
    return !levelNow().isOver;
  }

  begin(touch: Touch) {
    this.isDragged = false;
    stop(this.node);
    // If the lid was hopping, it may be too high.
    this.node.y = this.mY;
    const { x, y } = touch.in(this.node.parent!);
    this.mOffset = { x: x - this.node.x, y: y - this.node.y };
    Lite.audio.playAudio('拖动音效');
  }

  follow(touch: Touch) {
    if (levelNow().isOver) return;
    this.isDragged ||= Math.abs(touch.x - touch.startX) >= TAP_WAY;
    const x = touch.in(this.node.parent!).x - this.mOffset.x;
    if (x >= this.mMinX && x <= this.mMaxX) this.node.x = x;
  }

  release(touch: Touch) {
    if (levelNow().isOver) return;
    const { x, width } = this.node;
    const isTap = !this.isDragged && clock.play - touch.since < TAP_SECONDS;
    if (isTap && !touch.isInterrupted) this.slide(!this.isOpen);
    else if (this.isOpen && x > this.mMaxX - width + SLACK) this.slide(false);
    else if (!this.isOpen && x < this.mMaxX - SLACK) this.slide(true);
  }

  /** Slides the lid. It counts as open or shut only when it has arrived. */
  private slide(open: boolean) {
    const x = open ? this.mMinX : this.mMaxX;
    run(
      this.node,
      to(Math.abs(x - this.node.x) / UNITS_A_SECOND, { x }),
      call(() => {
        this.node.state.isOpen = open;
        if (this.data) bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: !open, ...this.data });
      }),
    );
  }
}
