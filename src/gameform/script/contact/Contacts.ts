// Detects which nodes touch each other, without physics. Add `Contacts` to a node above those that have a `Collider`.
// It checks once per frame, after all nodes have moved, and both nodes emit `TOUCHED` when a touch begins.

import { type Box, Component, IDENTITY, multiply, type Node } from '../../../engine';
import type { Form } from '../physics/Solid';
import { type Outline, outlineOf, touch } from './outline';

/** Emitted on a node, with the collider of the other node. */
export const TOUCHED = 'touched';

/** Colliders touch if their distance is at most this: rounding may leave a gap between two edges. */
const SLACK = 0.5;

export class Contacts extends Component {
  /** The groups that each group can touch. List each pair in one direction only: both nodes emit `TOUCHED`. */
  notices: Record<string, readonly string[]> = {};
  readonly colliders = new Set<Collider>();

  override lateUpdate() {
    const begun: [one: Collider, other: Collider][] = [];
    for (const one of this.colliders) {
      const groups = this.notices[one.group];
      if (!groups) continue;
      one.look();
      for (const other of this.colliders) {
        if (other === one || !groups.includes(other.group)) continue;
        const isTouching = one.touches(other);
        if (isTouching && !one.touching.has(other)) begun.push([one, other]);
        if (isTouching) one.touching.add(other);
        else one.touching.delete(other);
      }
    }
    // An earlier listener may have removed one of the two colliders.
    for (const [one, other] of begun) {
      if (one.touching.has(other)) one.node.emit(TOUCHED, other);
      if (one.touching.has(other)) other.node.emit(TOUCHED, one);
    }
  }
}

export class Collider extends Component {
  group = '';
  /** Convex shapes, relative to the node's anchor point. If empty, the box of the node is used. */
  forms: Form[] = [];
  /** @internal */
  readonly touching = new Set<Collider>();
  private outlines: Outline[] = [];
  private contacts: Contacts | null = null;

  override onEnable() {
    for (let up = this.node.parent; up && !this.contacts; up = up.parent) this.contacts = up.getComponent(Contacts);
    if (!this.contacts) throw new Error(`${this.node.path} has a Collider, but no node above it has Contacts`);
    this.contacts.colliders.add(this);
  }

  override onDisable() {
    if (!this.contacts) return;
    this.contacts.colliders.delete(this);
    for (const other of this.contacts.colliders) other.touching.delete(this);
    this.touching.clear();
    this.contacts = null;
  }

  /** @internal Updates the outlines, in the space of the `Contacts` node. */
  look() {
    const { node, contacts } = this;
    let matrix = IDENTITY;
    for (let up: Node | null = node; up && up !== contacts?.node; up = up.parent) {
      matrix = multiply(up.localMatrix(), matrix);
    }
    const { left, right, bottom, top } = node.box();
    const own = { width: right - left, height: top - bottom, x: (left + right) / 2, y: (bottom + top) / 2 };
    this.outlines = (this.forms.length ? this.forms : [own]).map((form) => outlineOf(form, matrix));
  }

  /** The bounding box, in the space of the `Contacts` node. Circles count as points: their radius is ignored. */
  get frame(): Box {
    this.look();
    const corners = this.outlines.flatMap(({ corners }) => corners);
    const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
    return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
  }

  /** Returns all other colliders of a group. */
  others(group: string) {
    return [...(this.contacts?.colliders ?? [])].filter((other) => other !== this && other.group === group);
  }

  /** @internal */
  touches(other: Collider) {
    other.look();
    return this.outlines.some((mine) => other.outlines.some((its) => touch(mine, its, SLACK)));
  }
}
