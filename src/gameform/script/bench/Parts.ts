// The parts of the person or object on the bench. Only one is visible at a time: it leaves when the next one comes in.

import {
  backOut,
  by,
  cubicIn,
  isMoving,
  type Node,
  type Point,
  run,
  set,
  stop,
  to,
  wait,
  world,
} from '../../../engine';
import type { Step } from './steps';

/** The side from which the next part comes. The previous part leaves to the opposite side. */
export type PartWay = 'right' | 'left' | 'below' | 'at once';

export class Parts {
  /** The part that the player works on now. If the steps name no parts, this is `roleNode`. */
  current: Node;
  /** The resting positions of parts that have moved. */
  private readonly homes = new Map<Node, Point>();

  constructor(
    private readonly role: Node,
    steps: Step[],
  ) {
    const names = steps.flatMap(({ part }) => part ?? []);
    for (const name of names) role.child(name)!.active = name === names[0];
    this.current = names[0] ? role.child(names[0])! : role;
  }

  /** Makes this the current part. Returns the previous one. */
  turnTo(name: string): Node {
    const before = this.current;
    this.current = this.role.child(name)!;
    return before;
  }

  /** Returns the resting position of a part, even while the part is moving. */
  private homeOf(part: Node): Point {
    const home = (isMoving(part) && this.homes.get(part)) || part.position;
    this.homes.set(part, home);
    return home;
  }

  /** Moves one part out, and after a pause, in seconds, the other one in. */
  slide(before: Node, next: Node, way: PartWay, pause: number) {
    const [old, home] = [this.homeOf(before), this.homeOf(next)];
    stop(before);
    stop(next);
    if (way === 'at once') {
      before.active = false;
      next.active = true;
      return;
    }
    const { width, height } = world.view;
    const [axis, far] = (
      { right: ['x', width + 200], left: ['x', -width - 200], below: ['y', -height - 200] } as const
    )[way];
    run(before, by(0.5, { [axis]: -far }, cubicIn), set({ active: false, ...old }));
    next.set({ ...home, active: true, [axis]: home[axis] + far });
    run(next, wait(pause), to(0.7, home, backOut));
  }
}
