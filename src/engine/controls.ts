// Controls for scrolling and sliding.

import { Component } from './component';
import { clamp, type Point } from './math';
import type { Node } from './node';
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch, WHEEL } from './touch';

/** How far a finger may move, in units, before a tap becomes a scroll. */
const SLACK = 12;
/** A touch that stops a list which glides faster than this, in units per second, is no tap. */
const GLIDE = 150;

/**
 * Scrolls `content` within this node by finger, with momentum and elastic ends. `offset` is measured from the left or
 * upper end.
 */
export class Scroll extends Component {
  content!: Node;
  direction: 'across' | 'down' = 'down';
  private speed = 0;
  /** The finger that scrolls, or the first one that rests on the list. */
  private held: Touch | null = null;
  private dragging = false;

  override onEnable() {
    this.node.on(TOUCH_START, this.begin, this);
    this.node.on(TOUCH_MOVE, this.follow, this);
    this.node.on(TOUCH_END, this.release, this);
    this.node.on(TOUCH_CANCEL, this.release, this);
    this.node.on(WHEEL, this.turn, this);
  }

  override onDisable() {
    this.held = null;
    this.speed = 0;
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL, WHEEL]) this.node.off(type, undefined, this);
  }

  private turn(distance: number) {
    this.scrollTo(this.offset + distance);
  }

  /** How far the content can be scrolled. */
  get range() {
    const { content, node } = this;
    const long = this.direction === 'across' ? content.width - node.width : content.height - node.height;
    return Math.max(0, long);
  }

  /** How far the content is scrolled from its left or upper end. */
  get offset() {
    const { content, node } = this;
    if (this.direction === 'across') return node.box().left - (content.x + content.box().left);
    return content.y + content.box().top - node.box().top;
  }

  set offset(value: number) {
    const change = value - this.offset;
    if (this.direction === 'across') this.content.x -= change;
    else this.content.y += change;
  }

  scrollTo(offset: number) {
    this.speed = 0;
    this.offset = clamp(offset, 0, this.range);
  }

  private begin(touch: Touch) {
    if (this.held) return;
    const isGliding = Math.abs(this.speed) > GLIDE;
    this.held = touch;
    this.dragging = false;
    this.speed = 0;
    if (isGliding) this.drag(touch);
  }

  /** From now on, the finger moves the list. Whatever lies under it is not tapped. */
  private drag(touch: Touch) {
    this.held = touch;
    this.dragging = true;
    this.last = this.along(touch);
    touch.takeOver(this.node);
  }

  private last = 0;
  private moved = 0;

  private along(place: Point) {
    const point = this.node.toLocal(place);
    return this.direction === 'across' ? -point.x : point.y;
  }

  private follow(touch: Touch) {
    // A list that fits on the screen leaves all touches to its items.
    if (!this.range) return;
    const now = this.along(touch);
    if (touch !== this.held || !this.dragging) {
      const isTaken = this.held && this.dragging && !this.held.makesRoomFor(touch);
      if (isTaken || Math.abs(now - this.along({ x: touch.startX, y: touch.startY })) < SLACK) return;
      this.drag(touch);
    }
    const outside = this.offset < 0 || this.offset > this.range;
    this.offset += (now - this.last) * (outside ? 0.4 : 1);
    this.moved += now - this.last;
    this.last = now;
  }

  private release(touch: Touch) {
    if (touch === this.held) this.held = null;
  }

  override update(dt: number) {
    if (dt <= 0) return;
    if (this.held) {
      this.speed += (this.moved / dt - this.speed) * Math.min(1, dt * 20);
      this.moved = 0;
      return;
    }
    const wanted = clamp(this.offset, 0, this.range);
    if (wanted !== this.offset) {
      this.speed = 0;
      const rest = wanted - this.offset;
      this.offset = Math.abs(rest) < 0.5 ? wanted : this.offset + rest * Math.min(1, dt * 14);
    } else if (Math.abs(this.speed) > 4) {
      this.offset += this.speed * dt;
      this.speed *= Math.exp(-dt * 3.5);
    } else this.speed = 0;
  }
}

/**
 * A handle on a bar. `progress` runs from 0 at the left to 1. Emits "slide" on its node when the player moves the
 * handle.
 */
export class Slider extends Component {
  handle!: Node;
  private value = 0;

  get progress() {
    return this.value;
  }

  set progress(value: number) {
    this.value = clamp(value, 0, 1);
    const { left } = this.node.box();
    this.handle.x = left + this.value * this.node.width;
  }

  override onEnable() {
    this.node.on(TOUCH_START, this.slide, this);
    this.node.on(TOUCH_MOVE, this.slide, this);
  }

  override onDisable() {
    this.node.off(TOUCH_START, this.slide, this);
    this.node.off(TOUCH_MOVE, this.slide, this);
  }

  private slide(touch: Touch) {
    touch.stop();
    // Measure where the slider lies at rest. Otherwise, a hop would change the value.
    this.progress = (this.node.toLocal(touch, true).x - this.node.box().left) / this.node.width;
    this.node.emit('slide', this.progress);
  }
}
