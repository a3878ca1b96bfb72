// Gives a node a physical body. One of the node's ancestors must have the component `Space`. The parents of all solid
// nodes must share one origin, because the positions of the nodes are compared directly.

import { type Body, Box, Circle, Polygon, type Shape } from 'planck';
import { Component, type Point, radians } from '../../../engine';
import { Space } from './Space';

/**
 * A shape relative to the node's anchor point. Polygons are convex, with at most twelve corners, listed
 * counter-clockwise.
 */
export type Form =
  | { radius: number; x?: number; y?: number }
  | { width: number; height: number; x?: number; y?: number }
  | { corners: (readonly [x: number, y: number])[] };

interface Pose extends Point {
  angle: number;
}

function note(pose: Pose, x: number, y: number, angle: number) {
  pose.x = x;
  pose.y = y;
  pose.angle = angle;
}

/** Below this speed, in units per second, movement is invisible. */
const CREEP = 4;

const STILL: Point = { x: 0, y: 0 };

export class Solid extends Component {
  /**
   * `free`: moved by collisions and gravity. `led`: moved by the game, and pushes free bodies. `fixed`: never moves.
   */
  kind: 'free' | 'led' | 'fixed' = 'free';
  forms: Form[] = [];
  /** The share of the speed that remains after a collision. */
  bounce = 0.2;
  grip = 0.3;
  weight = 1;
  /** How quickly a moving body slows down, in proportion to its speed. */
  drag = 0;
  /** How much speed a moving body loses in each second, in units per second. */
  brake = 0;
  /** How quickly the rotation slows down, in proportion to its speed. By default the same as `drag`. */
  turnDrag?: number;
  /** Set this for fast and small bodies, which would otherwise pass through others. */
  isQuick = false;

  private body: Body | null = null;
  private space: Space | null = null;
  /** The pose of the body one step ago. */
  private readonly before: Pose = { x: 0, y: 0, angle: 0 };
  /** The last known pose of the node. If the node has another pose, the game has moved it. */
  private readonly shown: Pose = { x: 0, y: 0, angle: 0 };

  /** Whether there is a body: the node is active and the component is enabled. */
  get isSolid() {
    return this.body !== null;
  }

  override onEnable() {
    const { node } = this;
    for (let up = node.parent; up && !this.space; up = up.parent) this.space = up.getComponent(Space);
    if (!this.space) throw new Error(`${node.path} is Solid, but no node above it has a Space`);
    const { x, y } = node;
    note(this.before, x, y, node.angle);
    note(this.shown, x, y, node.angle);
    this.body = this.space.world.createBody({
      type: this.kind === 'fixed' ? 'static' : this.kind === 'led' ? 'kinematic' : 'dynamic',
      position: { x, y },
      angle: radians(node.angle),
      bullet: this.isQuick,
      linearDamping: this.drag,
      angularDamping: this.turnDrag ?? this.drag,
      userData: this,
    });
    for (const form of this.forms) {
      this.body.createFixture({
        shape: shapeOf(form, node.scale),
        density: this.weight,
        friction: this.grip,
        restitution: this.bounce,
      });
    }
    this.space.solids.add(this);
  }

  override onDisable() {
    if (!this.space || !this.body) return;
    this.space.solids.delete(this);
    this.space.world.destroyBody(this.body);
    this.body = this.space = null;
  }

  /** Changes the friction, also for bodies that already touch this one. */
  setGrip(grip: number) {
    this.grip = grip;
    for (let fixture = this.body?.getFixtureList(); fixture; fixture = fixture.getNext()) fixture.setFriction(grip);
    for (let edge = this.body?.getContactList(); edge; edge = edge.next) edge.contact.resetFriction();
  }

  get speed(): Point {
    const { x, y } = this.body?.getLinearVelocity() ?? { x: 0, y: 0 };
    return { x, y };
  }

  /** In units per second. */
  set speed(speed: Point) {
    this.body?.setLinearVelocity(speed);
    this.body?.setAwake(true);
  }

  get isStill() {
    return !this.body?.isAwake() || this.kind !== 'free';
  }

  /**
   * @internal Lets the body follow its node if the game has moved the node. A free body is placed there directly. A led
   * body moves there at the speed that is needed, so that it pushes other bodies.
   */
  follow(seconds: number) {
    const { node, body, shown } = this;
    if (!body || this.kind === 'fixed') return;
    const { x, y } = body.getPosition();
    if (this.kind === 'led') {
      const [dx, dy, turn] = [node.x - x, node.y - y, radians(node.angle) - body.getAngle()];
      // Ignore rounding errors: they would keep the bodies on top awake.
      const isThere = Math.abs(dx) + Math.abs(dy) + Math.abs(turn) < 1e-3;
      body.setLinearVelocity(isThere ? STILL : { x: dx / seconds, y: dy / seconds });
      body.setAngularVelocity(isThere ? 0 : turn / seconds);
    } else if (node.x !== shown.x || node.y !== shown.y || node.angle !== shown.angle) {
      body.setTransform(node.position, radians(node.angle));
      body.setLinearVelocity(STILL);
      body.setAwake(true);
      note(this.before, node.x, node.y, node.angle);
      note(shown, node.x, node.y, node.angle);
    }
  }

  /** @internal Called before each step. */
  prepare(seconds: number) {
    const { body } = this;
    if (!body || this.kind !== 'free' || !body.isAwake()) return;
    const { x, y } = body.getPosition();
    note(this.before, x, y, (body.getAngle() * 180) / Math.PI);
    if (!this.brake) return;
    const speed = body.getLinearVelocity();
    const now = Math.hypot(speed.x, speed.y);
    const left = Math.max(0, now - this.brake * seconds);
    if (now > 0) body.setLinearVelocity(speed.clone().mul(left < CREEP ? 0 : left / now));
  }

  /** @internal Places the node between the last two poses of its body. This looks smooth at every frame rate. */
  show(share: number) {
    const { node, body, before, shown } = this;
    if (!body || this.kind !== 'free') return;
    // If the game has moved the node, the body follows in the next step.
    if (node.x !== shown.x || node.y !== shown.y || node.angle !== shown.angle) return;
    const { x, y } = body.getPosition();
    const part = body.isAwake() ? share : 1;
    node.x = before.x + (x - before.x) * part;
    node.y = before.y + (y - before.y) * part;
    const angle = (body.getAngle() * 180) / Math.PI;
    node.angle = before.angle + (angle - before.angle) * part;
    note(shown, node.x, node.y, node.angle);
  }
}

function shapeOf(form: Form, scale: number): Shape {
  if ('corners' in form) return new Polygon(form.corners.map(([x, y]) => ({ x: x * scale, y: y * scale })));
  const middle = { x: (form.x ?? 0) * scale, y: (form.y ?? 0) * scale };
  if ('radius' in form) return new Circle(middle, form.radius * scale);
  return new Box((form.width * scale) / 2, (form.height * scale) / 2, middle);
}
