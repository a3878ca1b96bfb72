// Walks, jumps and falls among things of the group "road" as somebody on feet does: it stops at them and slides along.
// The node needs a `Collider`, and lies directly in the node that has the `Contacts`.

import { type Box, boxesOverlap, Component, type Point } from '../../../engine';
import { Collider } from './Contacts';

/** Weight is added at the same pace everywhere; so a jump is as high on every display. */
const FRAMES_A_SECOND = 60;
const STEP_SECONDS = 1 / FRAMES_A_SECOND;
/** Nobody falls faster than this: it could pass through a floor. */
const FASTEST = 1800;
/** The gap that is kept to the ground, so that standing isn't taken for being inside it. */
const SKIN = 0.01;

export class MoveControl extends Component {
  /** Units a second, upwards. */
  velocity: Point = { x: 0, y: 0 };
  /** What a sixtieth of a second adds to it. */
  gravity = -60;
  onGround = false;
  /** Set it to end a jump: it falls until it stands. */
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
    // Things that it was inside before don't push it out.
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
