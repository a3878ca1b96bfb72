// The parts of what is worked on: one of them is there at a time. It leaves when the next one comes in.

import { backOut, by, cubicIn, isMoving, type Node, type Point, run, set, stop, to, world } from '../../../engine';
import type { Step } from './steps';

/** Where the next part comes from; the one before leaves to the other side. */
export type PartWay = 'right' | 'left' | 'below' | 'at once';

export class Parts {
  /** The one that is being worked on; without parts it is all of the role. */
  current: Node;
  /** Where parts stand that have moved. */
  private readonly homes = new Map<Node, Point>();

  constructor(
    private readonly role: Node,
    steps: Step[],
  ) {
    const names = steps.flatMap(({ part }) => part ?? []);
    for (const name of names) role.child(name)!.active = name === names[0];
    this.current = names[0] ? role.child(names[0])! : role;
  }

  /** The next one's turn has come. Answers which it was before. */
  turnTo(name: string): Node {
    const before = this.current;
    this.current = this.role.child(name)!;
    return before;
  }

  /** Somebody may be quick: whatever is still on its way has its home nevertheless. */
  private homeOf(part: Node): Point {
    const home = (isMoving(part) && this.homes.get(part)) || part.position;
    this.homes.set(part, home);
    return home;
  }

  /** One part leaves, and the other comes in. */
  slide(before: Node, next: Node, way: PartWay) {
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
    run(next, to(0.7, home, backOut));
  }
}
