// Lets a node walk, jump and fall. Colliders of the group "road" stop it, and it slides along them. The node needs a
// `Collider`, and its parent must be the node with the `Contacts`.

import { type Box, boxesOverlap, Component, type Point } from '../../../engine';
import { Collider } from './Contacts';

/** `gravity` refers to this frame rate, not to the real one, so that a jump has the same height on every device. */
const FRAMES_A_SECOND = 60;
/** The longest step in which movement is calculated. In a longer one, a falling node could pass through a floor. */
const STEP_SECONDS = 1 / FRAMES_A_SECOND;
/** The maximum speed of a fall. At a higher speed the node could pass through a floor. */
const FASTEST = 1800;
/** The gap between the node and the ground, so that a standing node does not overlap the ground. */
const SKIN = 0.01;

export class MoveControl extends Component {
  /** In units per second. Positive y is upwards. */
  velocity: Point = { x: 0, y: 0 };
  /** Added to the vertical speed every 1/60 of a second. */
  gravity = -60;
  onGround = false;
  /** Set this to true to end a jump: the node falls until it stands. */
  down = false;

  override update(dt: number) {
    const collider = this.node.getComponent(Collider);
    if (!collider) return;
    const roads = collider.others('road').map((road) => road.frame);
    for (let left = dt; left > 1e-9; left -= STEP_SECONDS) this.move(Math.min(STEP_SECONDS, left), collider, roads);
  }

  private move(dt: number, collider: Collider, roads: Box[]) {
    const { velocity, gravity, node } = this;
    const before = this.down ? Math.min(0, velocity.y) : velocity.y;
    const after = Math.max(-FASTEST, before + gravity * FRAMES_A_SECOND * dt);
    this.velocity = { x: velocity.x, y: after };
    const mine = collider.frame;
    const hit = (box: Box) => roads.find((road) => boxesOverlap(road, box));

    const dx = velocity.x * dt;
    const side = hit({ ...mine, left: mine.left + dx, right: mine.right + dx });
    const across = !side ? dx : dx > 0 ? side.left - mine.right - SKIN : side.right - mine.left + SKIN;
    // Do not push the node out of a road that it already overlapped.
    const goes = Math.abs(across) <= Math.abs(dx) + 2 * SKIN ? across : 0;
    node.x += goes;
    if (side) this.velocity.x = 0;

    const dy = ((before + after) / 2) * dt;
    const [from, to] = [mine.left + goes, mine.right + goes];
    const at = (up: number) => hit({ left: from, right: to, bottom: mine.bottom + up, top: mine.top + up });
    const road = at(dy);
    let rises = dy;
    if (road) {
      rises = dy > 0 ? road.bottom - mine.top - SKIN : road.top - mine.bottom + SKIN;
      if (Math.abs(rises) > Math.abs(dy) + 2 * SKIN) rises = 0;
      this.velocity.y = 0;
    }
    node.y += rises;
    this.onGround = dy <= 0 && at(rises - 2 * SKIN) !== undefined;
    if (this.onGround) this.down = false;
  }
}
