// Doors, drawers and box lids. They open and shut when the player taps, pushes or pulls them. An open door lowers the
// level's count by one, so that the level is won only when the door is shut. With the rule `needsWay`, items cannot get
// past a shut door.

import {
  Component,
  call,
  clock,
  distance,
  type Moves,
  meet,
  type Node,
  run,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelNow } from '../level/Level';
import { hop, quiver } from '../motions';
import { TAP_WAY } from './levelItem';
import type { Missing } from './missing';

/** For this time at least, a door that begins to move ignores new touches. So a double tap just opens or shuts it. */
const REST_SECONDS = 0.6;
/** Each further quick tap extends the rest by this time. So even five quick taps just open or shut a door. */
const QUICK_SECONDS = 0.4;
/** A push counts if its direction is at least this close to the way of the door, from 0 (across) to 1 (along). */
const ALONG = 0.5;

export class LevelDoor extends Component {
  /** Properties of the open door that differ from the shut one: position, angle or scale. */
  opened: Moves = {};
  seconds = 0.3;
  /** Whether an open door lowers the level's `itemNumCur` by one, so that the player has to shut the door. */
  counts = true;
  /** A node that is only visible while the door is open, such as the inside of a drawer. */
  inside: Node | null = null;

  /** Set by the level. Returns the node that the player has to deal with before the door can be opened or shut. */
  missing: (opens: boolean) => Node | null | undefined = () => null;
  /** Called when the player taps the door. By default, this opens or shuts it. */
  tapped: (touch: Touch) => void = (touch) => this.turn(touch);
  /** Called when the door has stopped moving. */
  onMoved?: (isOpen: boolean) => void;
  /** A locked door can be neither opened nor shut. */
  isLocked = false;
  /** Play time from which the door can be turned again. */
  private restsUntil = 0;
  private shut = { x: 0, y: 0, scaleX: 1, scaleY: 1, angle: 0 };

  override onLoad() {
    const { node } = this;
    const { x, y, scaleX, scaleY, angle } = node;
    this.shut = { x, y, scaleX, scaleY, angle };
    node.state.isOpen = false;
    if (this.inside) this.inside.active = false;
    node.on(TOUCH_END, (touch) => this.release(touch, true), this);
    // The finger may leave the door while it pushes, or slip off the door while it taps.
    const slips = ({ target, way, isInterrupted }: Touch) =>
      target === node && !isInterrupted && way < TAP_WAY * Lite.myGame.view_scale;
    node.on(TOUCH_CANCEL, (touch) => this.release(touch, slips(touch)), this);
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  /**
   * Called when the finger is lifted, on the door or beside it. A shut door opens whichever way it is pushed. An open one
   * shuts when it is pushed back, and stays when it is pulled further. With `mayTap`, any other touch is a tap.
   */
  private release(touch: Touch, mayTap: boolean) {
    const push = this.pushOf(touch);
    const isPulled = this.isOpen && push >= ALONG;
    if (this.isOpen ? push <= -ALONG : Math.abs(push) >= ALONG) this.turn();
    else if (mayTap && !isPulled) this.tapped(touch);
  }

  /** Returns the direction of a push: from 1, which opens the door, to -1, which shuts it. A tap is 0. */
  private pushOf(touch: Touch): number {
    const { node, shut } = this;
    if (touch.target !== node || touch.isInterrupted) return 0;
    const from = node.parent!.toLocal({ x: touch.startX, y: touch.startY });
    const to = touch.in(node.parent!);
    const far = distance(from, to);
    if (far < TAP_WAY) return 0;
    // How far the middle of the door moves. Hinged doors only become narrower.
    const { left, right, bottom, top } = node.box();
    const opened = { ...shut, ...this.opened };
    const way = {
      x: opened.x - shut.x + ((left + right) / 2) * (opened.scaleX - shut.scaleX),
      y: opened.y - shut.y + ((bottom + top) / 2) * (opened.scaleY - shut.scaleY),
    };
    const length = Math.hypot(way.x, way.y);
    // A box that only changes its look can be pushed in any direction.
    if (!length) return this.isOpen ? -1 : 1;
    return ((to.x - from.x) * way.x + (to.y - from.y) * way.y) / (far * length);
  }

  /** Opens or shuts the door, unless it still rested when the player began the `tap`. */
  turn(tap?: Touch) {
    if ((tap?.since ?? clock.play) < this.restsUntil) {
      if (tap?.isDouble) this.restsUntil = Math.max(this.restsUntil, clock.play + QUICK_SECONDS);
      return;
    }
    if (levelNow().isOver) return;
    if (this.isLocked) return quiver(this.node);
    const opens = !this.isOpen;
    const missing = this.missing(opens);
    if (missing) return hop(missing);
    const { node, inside } = this;
    node.state.isOpen = opens;
    this.restsUntil = clock.play + Math.max(this.seconds, REST_SECONDS);
    Lite.audio.playAudio('拖动音效');
    if (inside) {
      stop(inside);
      if (!inside.active) inside.set({ active: true, opacity: 0 });
      run(inside, to(this.seconds, { opacity: opens ? 255 : 0 }));
    }
    // Stop the hop that asks the player to open the door first.
    stop(node);
    run(
      node,
      to(this.seconds, opens ? { ...this.shut, ...this.opened } : this.shut),
      call(() => {
        if (inside) inside.active = opens;
        this.onMoved?.(opens);
      }),
    );
    if (!this.counts) return;
    const { uuid } = levelNow().node;
    bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: !opens, uuid });
  }

  /** Whether the door is shut and hides this item. */
  covers(thing: Node) {
    return !this.isOpen && this.node.activeInHierarchy && meet(this.node, thing);
  }
}

/** Items cannot get past a shut door: the door in their way must be opened first. */
export const needsWay =
  (doors: () => readonly Node[]): Missing =>
  ({ node }) =>
    doors().find((door) => door.getComponent(LevelDoor)?.covers(node));
