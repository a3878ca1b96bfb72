// A lid that slides open and shut. An open lid counts as an unfinished item, which prevents a win.

import {
  Component,
  call,
  type Point,
  run,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelNow } from '../level/Level';

/** A touch that moves less than this is a tap, which opens or shuts the lid. */
const TAP = 12;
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
  /** The finger that moves the lid. While it rests, another one can take over. */
  private held: Touch | null = null;
  /** Whether the finger has moved farther than a tap, even if it came back. */
  private isDragged = false;

  override onLoad() {
    this.mMaxX = this.node.x;
    this.mY = this.node.y;
    this.mMinX = this.mMaxX - this.node.width - this.reach;
    this.node.on(TOUCH_START, this.onClickCaseLid, this);
    this.node.on(TOUCH_MOVE, this.onCaseLidMove, this);
    this.node.on(TOUCH_END, this.onClickCaseLidEnd, this);
    this.node.on(TOUCH_CANCEL, this.onClickCaseLidEnd, this);
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  setData(data: { uuid: string }) {
    this.data = data;
  }

  private onClickCaseLid(touch: Touch) {
    if (levelNow().isOver || (this.held && !this.held.makesRoomFor(touch))) return;
    this.held = touch;
    this.isDragged = false;
    stop(this.node);
    // If the lid was hopping, it may be too high.
    this.node.y = this.mY;
    const { x, y } = touch.in(this.node.parent!);
    this.mOffset = { x: x - this.node.x, y: y - this.node.y };
    Lite.audio.playAudio('拖动音效');
  }

  private onCaseLidMove(touch: Touch) {
    if (this.held?.makesRoomFor(touch)) this.onClickCaseLid(touch);
    if (levelNow().isOver || touch !== this.held) return;
    this.isDragged ||= Math.abs(touch.x - touch.startX) >= TAP;
    const x = touch.in(this.node.parent!).x - this.mOffset.x;
    if (x >= this.mMinX && x <= this.mMaxX) this.node.x = x;
  }

  private onClickCaseLidEnd(touch: Touch) {
    if (touch !== this.held) return;
    this.held = null;
    if (levelNow().isOver) return;
    const { x, width } = this.node;
    if (!this.isDragged && !touch.isInterrupted) this.slide(!this.isOpen);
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
