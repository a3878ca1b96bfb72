// Animations as data. An action describes how a node changes over time, and can be run any number of times.

import { cubic, type Point, radians } from './math';
import type { Node } from './node';
import type { Task } from './tasks';

export type Ease = (t: number) => number;

const BACK = 1.70158;

export const linear: Ease = (t) => t;
export const backOut: Ease = (t) => 1 + (BACK + 1) * (t - 1) ** 3 + BACK * (t - 1) ** 2;
export const backIn: Ease = (t) => (BACK + 1) * t ** 3 - BACK * t ** 2;
export const sineIn: Ease = (t) => 1 - Math.cos((t * Math.PI) / 2);
export const sineOut: Ease = (t) => Math.sin((t * Math.PI) / 2);
export const sineInOut: Ease = (t) => (1 - Math.cos(t * Math.PI)) / 2;
export const cubicIn: Ease = (t) => t ** 3;

/** The numeric fields of a node that an action can change over time. */
export interface Moves {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  opacity?: number;
  /** Share of a "filled" sprite that is shown, from 0 to 1. */
  fill?: number;
}

/** Creates a task that runs this action once on a node. The node does not change before the task's first step. */
export type Action = (node: Node) => Task;

type Numbers = Record<string, number>;

const unfold = ({ scale, ...rest }: Moves): [string, number][] =>
  Object.entries(scale === undefined ? rest : { scaleX: scale, scaleY: scale, ...rest });

/**
 * Creates an action of fixed length. `begin` is called once, at the start, and returns a function. This function is
 * called at each step, with the share of the time that has passed.
 */
function lasting(seconds: number, begin: (node: Node) => (share: number) => void): Action {
  return (node) => {
    let passed = 0;
    let apply: ((share: number) => void) | undefined;
    return {
      step(dt) {
        apply ??= begin(node);
        passed += dt;
        const ended = passed >= seconds - 1e-9;
        apply(ended ? 1 : passed / seconds);
        return ended ? Math.max(0, passed - seconds) : -1;
      },
    };
  };
}

/** Changes the fields gradually to these values. */
export const to = (seconds: number, values: Moves, ease: Ease = linear): Action =>
  lasting(seconds, (node) => {
    const fields = node as unknown as Numbers;
    const ways = unfold(values).map(([key, end]) => ({ key, from: fields[key]!, end }));
    return (share) => {
      const eased = ease(share);
      for (const { key, from, end } of ways) fields[key] = share === 1 ? end : from + (end - from) * eased;
    };
  });

/** Adds these amounts to the fields, on top of whatever else moves the node. */
export const by = (seconds: number, amounts: Moves, ease: Ease = linear): Action =>
  lasting(seconds, (node) => {
    const fields = node as unknown as Numbers;
    const ways = unfold(amounts);
    let done = 0;
    return (share) => {
      const eased = share === 1 ? 1 : ease(share);
      for (const [key, amount] of ways) fields[key]! += amount * (eased - done);
      done = eased;
    };
  });

/** Turns the node to this angle the shorter way round. */
export const turnTo = (seconds: number, angle: number, ease: Ease = linear): Action =>
  lasting(seconds, (node) => {
    const from = node.angle;
    const way = ((((angle - from) % 360) + 540) % 360) - 180;
    return (share) => {
      node.angle = share === 1 ? angle : from + way * ease(share);
    };
  });

/** Fades the node's tint to another colour. */
export const tintTo = (seconds: number, color: number): Action =>
  lasting(seconds, (node) => {
    const from = node.color;
    const mix = (shift: number, share: number) => {
      const start = (from >> shift) & 255;
      return Math.round(start + (((color >> shift) & 255) - start) * share) << shift;
    };
    return (share) => {
      node.color = mix(16, share) | mix(8, share) | mix(0, share);
    };
  });

/** Moves the node along a cubic Bézier curve with two control points to `end`. All points are in the parent's space. */
export const curveTo = (seconds: number, first: Point, second: Point, end: Point, ease: Ease = linear): Action =>
  lasting(seconds, (node) => {
    const start = node.position;
    return (share) => {
      node.position = share === 1 ? end : cubic(ease(share), start, first, second, end);
    };
  });

export const wait = (seconds: number): Action => lasting(seconds, () => () => {});

export const call =
  (run: (node: Node) => void): Action =>
  (node) => ({
    step(dt) {
      run(node);
      return dt;
    },
  });

/** Sets the fields immediately. */
export const set = (values: Moves & { active?: boolean; zIndex?: number }): Action =>
  call((node) => void Object.assign(node, values));

export const show = set({ active: true });
export const hide = set({ active: false });

/** Runs actions one after the other. If one ends during a frame, the next action gets the rest of the frame. */
export const inTurn =
  (...actions: Action[]): Action =>
  (node) => {
    let next = 0;
    let running: Task | undefined;
    return {
      get isCalm() {
        return running?.isCalm;
      },
      step(dt) {
        let left = dt;
        while (running || next < actions.length) {
          running ??= actions[next++]!(node);
          left = running.step(left);
          if (left < 0 || wasStopped()) return -1;
          running = undefined;
        }
        return left;
      },
    };
  };

/**
 * Moves or turns a node to one side, to the other side, and back: `shake(0.06, { angle: 9 })`. The whole action takes
 * four times `seconds`.
 */
export const shake = (seconds: number, way: { x?: number; angle?: number }): Action => {
  const across = Object.fromEntries(Object.entries(way).map(([field, amount]) => [field, -2 * amount]));
  return inTurn(by(seconds, way), by(2 * seconds, across), by(seconds, way));
};

/** Runs actions in parallel, and ends with the last of them. */
export const together =
  (...actions: Action[]): Action =>
  (node) => {
    const running = actions.map((action) => action(node));
    return {
      step(dt) {
        let least = dt;
        for (let i = 0; i < running.length; ) {
          const left = running[i]!.step(dt);
          if (wasStopped()) return -1;
          if (left < 0) i++;
          else {
            least = Math.min(least, left);
            running.splice(i, 1);
          }
        }
        return running.length ? -1 : least;
      },
    };
  };

export const repeat =
  (times: number, action: Action): Action =>
  (node) => {
    let count = 0;
    let running: Task | undefined;
    const isEndless = times === Number.POSITIVE_INFINITY;
    return {
      isCalm: isEndless,
      step(dt) {
        let left = dt;
        while (running || count < times) {
          if (!running) {
            running = action(node);
            count++;
          }
          const before = left;
          left = running.step(left);
          if (left < 0 || wasStopped()) return -1;
          running = undefined;
          // Repeat an action without duration only once per frame. Otherwise this loop would never end.
          if (left === before && isEndless) return -1;
        }
        return left;
      },
    };
  };

/**
 * Repeats an action until the action is stopped. The node moves at most about 30 times a second (see `CALM_STEP`).
 */
export const forever = (action: Action): Action => repeat(Number.POSITIVE_INFINITY, action);

/**
 * Runs a hop or another small motion at the low frame rate of endless animations. This halves the load on a phone. Use
 * it only for motions that end where they began, and for which the player does not wait. Meanwhile the node also reacts
 * to touches at its position at rest.
 */
export const calmly =
  (action: Action): Action =>
  (node) => {
    const task = action(node);
    return { isCalm: true, rest: node.position, step: (dt) => task.step(dt) };
  };

/** Makes a node pop up: from half its size to slightly too large, then to its own size. */
export const pop = (first = 0.2, second = 0.1, size = 1): Action =>
  inTurn(set({ scale: size * 0.5 }), to(first, { scale: size * 1.1 }), to(second, { scale: size }));

/** Jumps up and lands again. */
export const leap = (height = 40, seconds = 0.36): Action =>
  inTurn(by(seconds / 2, { y: height }, sineOut), by(seconds / 2, { y: -height }, sineIn));

/** Leans to one side, to the other, and upright again. */
export const rock = (angle = 6, seconds = 0.6): Action =>
  inTurn(
    by(seconds / 4, { angle }, sineOut),
    by(seconds / 2, { angle: -2 * angle }, sineInOut),
    by(seconds / 4, { angle }, sineIn),
  );

/** Fades a node in from invisible. */
export const fadeIn = (seconds = 0.3): Action =>
  inTurn(set({ active: true, opacity: 0 }), to(seconds, { opacity: 255 }));

class Run implements Task {
  resting = false;
  stopped = false;
  isNew = true;

  constructor(
    readonly action: Action,
    private readonly task: Task,
    private readonly node: Node,
  ) {}

  get isCalm() {
    return this.task.isCalm;
  }

  get rest() {
    return this.task.rest;
  }

  step(dt: number) {
    if (paused.has(this.node)) return -1;
    this.isNew = false;
    const outer = stepped;
    stepped = this;
    try {
      return this.task.step(dt);
    } finally {
      stepped = outer;
    }
  }
}

/** The `Run` whose `step` is executing. */
let stepped: Run | undefined;

/** Whether a callback of the current action has stopped this action or destroyed its node. */
const wasStopped = () => stepped?.stopped === true;

const paused = new WeakSet<Node>();

/** Starts an action on a node. Returns a function that stops it. */
export function run(node: Node, ...actions: Action[]): () => void {
  const action = actions.length === 1 ? actions[0]! : inTurn(...actions);
  const task = new Run(action, action(node), node);
  node.runTask(task);
  return () => node.endTasks((other) => other === task);
}

/** Stops all actions of a node, or only the runs of `action`. Timers continue. */
export function stop(node: Node, action?: Action) {
  node.endTasks((task) => task instanceof Run && (!action || task.action === action));
}

export const isMoving = (node: Node) => node.tasks.some((task) => task instanceof Run);

export const pauseActions = (node: Node) => void paused.add(node);
export const resumeActions = (node: Node) => void paused.delete(node);

/** Returns the direction from one point to another, in degrees. */
export const angleBetween = (from: Point, target: Point) =>
  (Math.atan2(target.y - from.y, target.x - from.x) * 180) / Math.PI;

/** Returns the point at this distance from the origin, in a direction in degrees. */
export const polar = (distance: number, angle: number): Point => ({
  x: distance * Math.cos(radians(angle)),
  y: distance * Math.sin(radians(angle)),
});
