// Doors, drawers and box lids that a tap opens and shuts. While one stands open it takes one from the level's count;
// while it is shut nothing gets past it.

import { Component, call, type Moves, meet, type Node, run, stop, TOUCH_CANCEL, TOUCH_END, to } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelNow } from '../level/Level';
import { hop, quiver } from '../motions';
import type { Missing } from './missing';

export class LevelDoor extends Component {
  /** How it stands open: where it is then (no way from where it was), how far turned or made narrow. */
  opened: Moves = {};
  seconds = 0.3;
  /** The level's count is one short while the door is open; false where it may stay open. */
  counts = true;
  /** Whoever pushes it aside, and lifts the finger beside it, moves it as well. */
  slides = false;
  /** What can be seen only while it is open: the inside of a drawer. */
  inside: Node | null = null;

  /** Set by the level: what has to be seen to before it may be opened, or shut. */
  missing: (opens: boolean) => Node | null | undefined = () => null;
  /** Called when the door has come to rest. */
  onMoved?: (isOpen: boolean) => void;
  /** True while it can be neither opened nor shut. */
  isLocked = false;
  /** A tap on its way makes it turn back; otherwise it means nothing, so that a double tap opens it. */
  turnsBack = false;
  private isMoving = false;
  private shut: Moves = {};

  override onLoad() {
    const { node } = this;
    const { x, y, scaleX, scaleY, angle } = node;
    this.shut = { x, y, scaleX, scaleY, angle };
    node.state.isOpen = false;
    if (this.inside) this.inside.active = false;
    node.on(TOUCH_END, () => this.turn(), this);
    node.on(TOUCH_CANCEL, (touch) => this.slides && touch.target === node && !touch.isInterrupted && this.turn(), this);
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  /** Opens or shuts it. */
  turn() {
    if ((this.isMoving && !this.turnsBack) || levelNow().isOver) return;
    if (this.isLocked) return quiver(this.node);
    const opens = !this.isOpen;
    const missing = this.missing(opens);
    if (missing) return hop(missing);
    const { node, inside } = this;
    node.state.isOpen = opens;
    this.isMoving = true;
    Lite.audio.playAudio('拖动音效');
    if (inside) {
      stop(inside);
      if (!inside.active) inside.set({ active: true, opacity: 0 });
      run(inside, to(this.seconds, { opacity: opens ? 255 : 0 }));
    }
    // It may be hopping to say "me first!".
    stop(node);
    run(
      node,
      to(this.seconds, opens ? { ...this.shut, ...this.opened } : this.shut),
      call(() => {
        this.isMoving = false;
        if (inside) inside.active = opens;
        this.onMoved?.(opens);
      }),
    );
    if (!this.counts) return;
    const { uuid } = levelNow().node;
    bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: !opens, uuid });
  }

  /** Whether the door is shut and hides that thing. */
  covers(thing: Node) {
    return !this.isOpen && this.node.activeInHierarchy && meet(this.node, thing);
  }
}

/** Nothing gets past a shut door: the one in the way must be opened first. */
export const needsWay =
  (doors: () => readonly Node[]): Missing =>
  ({ node }) =>
    doors().find((door) => door.getComponent(LevelDoor)?.covers(node));
