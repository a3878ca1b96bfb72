// Doors, drawers and box lids that open and shut with a tap. An open door lowers the level's count by one, so that the
// level is won only when the door is shut. With the rule `needsWay`, items cannot get past a shut door.

import { Component, call, type Moves, meet, type Node, run, stop, TOUCH_CANCEL, TOUCH_END, to } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { levelNow } from '../level/Level';
import { hop, quiver } from '../motions';
import type { Missing } from './missing';

export class LevelDoor extends Component {
  /** Properties of the open door that differ from the shut one: position, angle or scale. */
  opened: Moves = {};
  seconds = 0.3;
  /** Whether an open door lowers the level's `itemNumCur` by one, so that the player has to shut the door. */
  counts = true;
  /** Whether the door also reacts if the finger is lifted beside it. The player can then push the door aside. */
  slides = false;
  /** A node that is only visible while the door is open, such as the inside of a drawer. */
  inside: Node | null = null;

  /** Set by the level. Returns the node that the player has to deal with before the door can be opened or shut. */
  missing: (opens: boolean) => Node | null | undefined = () => null;
  /** Called when the door has stopped moving. */
  onMoved?: (isOpen: boolean) => void;
  /** A locked door can be neither opened nor shut. */
  isLocked = false;
  /**
   * Whether a tap on the moving door reverses it. By default such taps are ignored, so that a double tap just opens the
   * door.
   */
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

  /** Opens or shuts the door. */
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
    // Stop the hop that asks the player to open the door first.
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
