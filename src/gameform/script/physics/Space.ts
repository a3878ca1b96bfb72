// The space in which solid nodes fall, roll and collide: a component of one of their ancestors. It advances with the
// game's clock in steps of a fixed length, so the same touches always give the same result. Only levels that use it
// load the physics engine.

import { type Contact, Settings, World } from 'planck';
import { Component, type Node, type Point } from '../../../engine';
import type { Solid } from './Solid';

/** Lengths are in design units. The physics engine expects metres; this many units are one metre. */
const METRE = 60;
Settings.lengthUnitsPerMeter = METRE;

/** Below this speed, in units per second, nothing bounces. */
const SOFT = 15;

/**
 * The longest time that counts per frame. On slow phones, frames take longer, so objects fall more slowly. Extra steps
 * to catch up would slow these phones down even more.
 */
const LONGEST_FRAME_SECONDS = 1 / 30;

/** Emitted on both nodes when two solid nodes begin to touch. */
export const CONTACT = 'contact';

export interface Touching {
  other: Node;
  /** The speed at which the two nodes collided, in units per second. */
  speed: number;
}

export class Space extends Component {
  /** Downwards, in units per second squared. */
  gravity = 0;
  /** Steps per second. Fast objects and thin walls need more. */
  rate = 120;
  /**
   * Whether objects are kept from passing through thin walls. If all walls are thick, set this to false. This saves a
   * third of the work.
   */
  looksAhead = true;

  /** @internal */
  readonly solids = new Set<Solid>();
  /** @internal */
  readonly world = new World({ gravity: { x: 0, y: 0 } });
  private owed = 0;
  private readonly met: [one: Solid, other: Solid, speed: number][] = [];

  override onLoad() {
    this.world.on('begin-contact', (contact) => {
      const [one, other] = [contact.getFixtureA(), contact.getFixtureB()].map(
        (fixture) => fixture.getBody().getUserData() as Solid,
      );
      this.met.push([one!, other!, closing(contact)]);
    });
  }

  /** Runs after everything else has moved in this frame. */
  override lateUpdate(dt: number) {
    const { world, rate } = this;
    this.owed += Math.min(dt, LONGEST_FRAME_SECONDS);
    const steps = Math.floor(this.owed * rate + 1e-6);
    this.owed = Math.max(0, this.owed - steps / rate);
    world.setGravity({ x: 0, y: -this.gravity });
    world.setContinuousPhysics(this.looksAhead);
    // Slower collisions than this do not bounce. In every step, gravity speeds up resting objects a little. If this
    // small speed made them bounce, a heap would never come to rest.
    Settings.velocityThreshold = Math.max(SOFT, (2 * this.gravity) / rate) / METRE;
    if (steps) for (const solid of this.solids) solid.follow(steps / rate);
    for (let i = 0; i < steps; i++) {
      for (const solid of this.solids) solid.prepare(1 / rate);
      world.step(1 / rate);
      this.tell();
    }
    for (const solid of this.solids) solid.show(this.owed * rate);
  }

  /** Emits new contacts between the steps, because a listener may remove nodes. */
  private tell() {
    for (const [one, other, speed] of this.met.splice(0)) {
      if (one.isSolid && other.isSolid) one.node.emit(CONTACT, { other: other.node, speed } satisfies Touching);
      if (one.isSolid && other.isSolid) other.node.emit(CONTACT, { other: one.node, speed } satisfies Touching);
    }
  }

  /** Whether all solid nodes are at rest. */
  get isStill() {
    return [...this.solids].every((solid) => solid.isStill);
  }
}

/** Returns the speed at which two bodies approach each other at their point of contact. */
function closing(contact: Contact): number {
  const [one, other] = [contact.getFixtureA().getBody(), contact.getFixtureB().getBody()];
  const way: Point = contact.getWorldManifold(null)?.normal ?? { x: 0, y: 0 };
  const [a, b] = [one.getLinearVelocity(), other.getLinearVelocity()];
  return Math.abs((a.x - b.x) * way.x + (a.y - b.y) * way.y);
}
