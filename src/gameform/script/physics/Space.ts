// Where solid things fall, roll and bump: a component of the node around them. It is stepped by the game's clock in
// steps of one length, so the same touches give the same game. Only the levels that use it load the physics engine.

import { type Contact, Settings, World } from 'planck';
import { Component, type Node, type Point } from '../../../engine';
import type { Solid } from './Solid';

/** Lengths are design units; the engine thinks in metres and takes this many for one. */
const METRE = 60;
Settings.lengthUnitsPerMeter = METRE;

/** Slower than this, in units a second, nothing bounces. */
const SOFT = 15;

/** A phone that needs longer sees things fall more slowly: to catch up would cost it still more. */
const LONGEST_FRAME_SECONDS = 1 / 30;

/** Told on both nodes when two solid things begin to touch. */
export const CONTACT = 'contact';

export interface Touching {
  other: Node;
  /** How fast they came together, in units a second. */
  speed: number;
}

export class Space extends Component {
  /** Downwards, in units a second and second. */
  gravity = 0;
  /** Steps a second; the quicker the things and the thinner the walls, the more. */
  rate = 120;
  /** Nothing can jump through a thin wall. Where all walls are thick, a third of the work is saved without. */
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

  /** After everything else of the frame has moved. */
  override lateUpdate(dt: number) {
    const { world, rate } = this;
    this.owed += Math.min(dt, LONGEST_FRAME_SECONDS);
    const steps = Math.floor(this.owed * rate + 1e-6);
    this.owed = Math.max(0, this.owed - steps / rate);
    world.setGravity({ x: 0, y: -this.gravity });
    world.setContinuousPhysics(this.looksAhead);
    // What lies on something falls a little in every step: if that made it bounce, no heap would ever come to rest.
    Settings.velocityThreshold = Math.max(SOFT, (2 * this.gravity) / rate) / METRE;
    if (steps) for (const solid of this.solids) solid.follow(steps / rate);
    for (let i = 0; i < steps; i++) {
      for (const solid of this.solids) solid.prepare(1 / rate);
      world.step(1 / rate);
      this.tell();
    }
    for (const solid of this.solids) solid.show(this.owed * rate);
  }

  /** Tells of new touches between the steps, for a listener may remove things. */
  private tell() {
    for (const [one, other, speed] of this.met.splice(0)) {
      if (one.isSolid && other.isSolid) one.node.emit(CONTACT, { other: other.node, speed } satisfies Touching);
      if (one.isSolid && other.isSolid) other.node.emit(CONTACT, { other: one.node, speed } satisfies Touching);
    }
  }

  /** True when everything has come to rest. */
  get isStill() {
    return [...this.solids].every((solid) => solid.isStill);
  }
}

/** How fast the two come together along the line of their touch. */
function closing(contact: Contact): number {
  const [one, other] = [contact.getFixtureA().getBody(), contact.getFixtureB().getBody()];
  const way: Point = contact.getWorldManifold(null)?.normal ?? { x: 0, y: 0 };
  const [a, b] = [one.getLinearVelocity(), other.getLinearVelocity()];
  return Math.abs((a.x - b.x) * way.x + (a.y - b.y) * way.y);
}
