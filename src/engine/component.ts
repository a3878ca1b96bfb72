// The base class of all behaviour that is attached to a node.

import type { Node } from './node';
import { type Task, Timer } from './tasks';

export abstract class Component {
  /** Set when the component is added to its node, before any hook runs. */
  node!: Node;

  /** @internal which hooks have run */
  readonly life = { loaded: false, on: false, started: false };

  #switchedOn = true;

  /** Called once, when the node is active for the first time. */
  onLoad?(): void;
  /** Called each time the node becomes active, or the component is enabled. */
  onEnable?(): void;
  /** Called once, before the first `update`. */
  start?(): void;
  update?(dt: number): void;
  /** Called once per frame, after all updates, timers and actions. */
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled() {
    return this.#switchedOn;
  }

  set enabled(value: boolean) {
    this.#switchedOn = value;
    this.node?.refreshComponent(this);
  }

  /** False once the node has been destroyed. */
  get isValid() {
    return this.node?.isValid === true && this.node.components.includes(this);
  }

  /**
   * Calls `run` every `interval` seconds, `times` times in all. The first call comes after `delay` seconds. Scheduling
   * the same function again restarts its timer.
   */
  schedule(run: () => void, interval: number, times = Number.POSITIVE_INFINITY, delay = interval) {
    this.unschedule(run);
    this.node.runTask(new Timer(this, run, interval, times, delay));
  }

  scheduleOnce(run: () => void, delay = 0) {
    this.schedule(run, 0, 1, delay);
  }

  unschedule(run: () => void) {
    this.node.endTasks((task) => isTimerOf(task, this) && task.run === run);
  }

  unscheduleAll() {
    this.node.endTasks((task) => isTimerOf(task, this));
  }
}

const isTimerOf = (task: Task, owner: Component): task is Timer => task instanceof Timer && task.owner === owner;

// biome-ignore lint/suspicious/noExplicitAny: any constructor of the class will do for look-ups
export type ComponentClass<T extends Component = Component> = abstract new (...args: any[]) => T;
