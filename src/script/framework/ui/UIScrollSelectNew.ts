// A carousel: the item in the middle is large, and a swipe brings the next one. The row always stops at an item, and
// reports this item. When an item is pulled out, the others close the gap. An item that returns finds its place by its
// `zIndex`.

import { Component, clamp, clock, type Node, OneFinger, type Touch } from '../../../engine';

export interface Selection {
  /** 1: the row starts to move. 2: it has stopped. */
  type: 1 | 2;
  /** Position of the middle item in the row. */
  index: number;
  /** Name of the middle item. */
  nameIndex: string;
}

/** The row follows a finger that has moved this far. */
const START = 10;
/** A touch that ends closer to its start is a tap, because fingers slip. The tapped item moves to the middle. */
const TAP = 30;
/** After a swipe, the row continues as far as it would move in this time at its last speed. */
const SWING_SECONDS = 0.16;
/**
 * For this time after a tap on an item, further taps at the same place do not count. So an item that is tapped two or three
 * times moves to the middle, and stays there.
 */
const REPEAT_SECONDS = 0.4;
/** The row stops when it is this close to its goal. The value is a share of `deltaX`. */
const REST = 0.004;
/** How quickly items glide to their new places after one was added or removed. */
const CLOSES = 10;
/** How much the opacity of an item can grow in a second. */
const FADES = 1500;

export class UIScrollSelectNew extends Component {
  /** Its children are the items of the row. */
  content!: Node;
  /** The distance from one place in the row to the next. */
  deltaX = 100;
  /** Scale of all items that are at least one place away from the middle. */
  minScale = 0.7;
  /** How quickly the row approaches its goal. */
  scrollSpeed = 12;
  /** Called when the player starts to move the row, when the row has stopped, and when items join or leave it. */
  selectEvents: ((selection: Selection) => void)[] = [];
  /** Called when an item is pulled out of the row. Must hand the touch over to the item. */
  onPull?: (thing: Node, touch: Touch) => void;

  /** How far the row has moved, in places. Full rounds are counted too. */
  private place = 0;
  private goal = 0;
  private isResting = true;
  private readonly finger = new OneFinger(this);
  private from = { x: 0, y: 0, place: 0 };
  /** The item where the finger was put down. */
  private touched: Node | undefined;
  private speed = 0;
  /** Play time at which a tap on an item last counted. */
  private tapped = Number.NEGATIVE_INFINITY;
  /**
   * The items that glide to a new place because another item was added or removed. The value is the distance that is
   * left, in places.
   */
  private readonly late = new Map<Node, number>();
  private standing: readonly Node[] = [];
  /** The `x` that the row has last given to each item. A refused item that still glides back to the row has another. */
  private readonly given = new Map<Node, number>();

  private get count() {
    return Math.max(1, this.content.children.length);
  }

  private get row(): readonly Node[] {
    return [...this.content.children].sort((a, b) => a.zIndex - b.zIndex);
  }

  /** The item in the middle. */
  get current(): Node | undefined {
    return this.row[this.currentIndex];
  }

  /** Moves an item of the row to the middle. */
  show(thing: Node) {
    const index = this.row.indexOf(thing);
    if (index < 0 || this.finger.isAtWork) return;
    this.finger.letGo();
    this.scrollTo(index);
  }

  get currentIndex() {
    const { count } = this;
    return ((Math.round(this.place) % count) + count) % count;
  }

  scrollTo(index: number, isAnimated = true) {
    this.goal = this.place + this.wayTo(index - this.place);
    this.isResting = false;
    if (!isAnimated) this.settle();
  }

  /** Stops the row immediately, at the item nearest to its goal. */
  settle() {
    if (this.isResting) return;
    this.finger.letGo();
    this.place = this.goal = Math.round(this.goal);
    this.isResting = true;
    this.arrange();
    this.tell(2);
  }

  override onEnable() {
    this.finger.listen(this.node);
    this.arrange();
  }

  override onDisable() {
    this.finger.ignore(this.node);
  }

  private tell(type: Selection['type']) {
    const selection = { type, index: this.currentIndex, nameIndex: this.current?.name ?? '' };
    for (const tell of this.selectEvents) tell(selection);
  }

  begin(touch: Touch) {
    // The first half of a double tap still moves the row. Let the row arrive, so that the second half does not stop it.
    if (touch.isDouble) this.place = this.goal;
    this.from = { ...touch.in(this.node), place: this.place };
    this.touched = this.row.find(({ x }) => Math.abs(x - this.from.x) < this.deltaX / 2);
    this.speed = 0;
  }

  follow(touch: Touch) {
    const { x, y } = touch.in(this.node);
    const moved = x - this.from.x;
    // An item is pulled out by a finger that moves more up than sideways, or leaves the row at the top.
    const isPulled = this.isResting && y - this.from.y > Math.max(TAP, Math.abs(moved));
    if (this.onPull && this.touched && (isPulled || y > this.node.height / 2)) return this.pull(touch, this.touched);
    if (this.isResting && Math.abs(moved) < START) return;
    if (this.isResting) this.tell(1);
    this.isResting = false;
    this.goal = this.from.place - moved / this.deltaX;
  }

  private pull(touch: Touch, thing: Node) {
    this.finger.letGo();
    this.goal = Math.round(this.goal);
    thing.opacity = 255;
    this.onPull?.(thing, touch);
  }

  release(touch: Touch) {
    const { x } = this.from;
    if (Math.abs(touch.in(this.node).x - x) >= TAP) this.goal = Math.round(this.goal + this.speed * SWING_SECONDS);
    // A tap on an arrow at either end moves the row by one place.
    else if (Math.abs(x) > this.node.width / 2 - this.deltaX) this.goal = Math.round(this.place) + Math.sign(x);
    else {
      const isRepeated = touch.isDouble && touch.since < this.tapped + REPEAT_SECONDS;
      if (!isRepeated) this.tapped = clock.play;
      this.goal = Math.round(this.place) + (isRepeated ? 0 : Math.round(x / this.deltaX));
    }
    if (this.goal === this.place) return;
    if (this.isResting) this.tell(1);
    this.isResting = false;
  }

  override update(dt: number) {
    for (const [thing, places] of this.late) this.late.set(thing, places * (1 - Math.min(1, dt * CLOSES)));
    if (!this.isResting) {
      const before = this.place;
      this.place += (this.goal - before) * (this.finger.isDown ? 1 : Math.min(1, dt * this.scrollSpeed));
      if (dt > 0) this.speed += ((this.place - before) / dt - this.speed) * Math.min(1, dt * 20);
      if (!this.finger.isDown && Math.abs(this.goal - this.place) < REST) return this.settle();
    }
    this.arrange(dt);
  }

  /** Returns the shorter way around the row. */
  private wayTo(places: number) {
    const { count } = this;
    return places - Math.round(places / count) * count;
  }

  /** Places the items. `dt`: time since the last frame. */
  private arrange(dt = 0) {
    const { deltaX, minScale, node, late, given, row } = this;
    const isNew = row.length !== this.standing.length || row.some((thing, i) => thing !== this.standing[i]);
    if (isNew) this.regroup(row);
    row.forEach((thing, i) => {
      const away = this.wayTo(i - this.place) + (late.get(thing) ?? 0);
      const far = Math.min(1, Math.abs(away));
      const edge = (node.width / 2 - Math.abs(away * deltaX)) / (deltaX / 2);
      const opacity = 255 * clamp(edge, 0, 1) * (1 - far * 0.4);
      const x = away * deltaX;
      // An item that changes from one end of the row to the other fades in there.
      const hasCrossed = thing.x === given.get(thing) && Math.abs(x - thing.x) > (row.length * deltaX) / 2;
      given.set(thing, x);
      thing.set({
        x,
        scale: 1 - (1 - minScale) * far,
        opacity: hasCrossed ? 0 : Math.min(opacity, thing.opacity + FADES * dt),
      });
    });
  }

  /** Called when an item was added or removed. The others glide to their new places, so the middle item may change. */
  private regroup(row: readonly Node[]) {
    const before = this.standing.length;
    this.standing = row;
    this.late.clear();
    if (!before) return;
    // Forget the full rounds so far: they were counted with the old length of the row.
    const rounds = Math.floor(this.place / before) * before;
    this.place -= rounds;
    this.goal -= rounds;
    this.from.place -= rounds;
    row.forEach((thing, i) => {
      const places = thing.x / this.deltaX - this.wayTo(i - this.place);
      // An item that changes from one end of the row to the other does not glide.
      if (Math.abs(places) < row.length / 2) this.late.set(thing, places);
    });
    if (this.isResting) this.tell(2);
  }
}
