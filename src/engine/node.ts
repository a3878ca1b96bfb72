// The scene tree. A node has a position, a size, children and components.

import type { Component, ComponentClass } from './component';
import { guard } from './log';
import {
  apply,
  type Box,
  IDENTITY,
  invert,
  isFlat,
  type Matrix,
  multiply,
  type Point,
  radians,
  type Size,
} from './math';
import type { Task } from './tasks';
import type { Touch, TouchType } from './touch';

/** Small values that levels keep on nodes. A level adds its own by extending this interface. */
export interface NodeState {
  /** Set on a place that holds an item. */
  lock?: boolean;
}

/** Callbacks through which a node reports to the world. */
export const hooks = {
  /** Whether this node is the root of the running scene. */
  isScene: (_node: Node): boolean => false,
  /** Called when a node gets a task, and when a node with tasks becomes active. */
  busy: (_node: Node) => {},
  enabled: (_component: Component) => {},
  disabled: (_component: Component) => {},
};

type Handler = (payload: never) => void;

interface Listener {
  handler: Handler;
  owner: unknown;
  off: boolean;
}

/** Whether a field can be set. False for getters and read-only fields. */
type Writable<C, K extends keyof C> =
  (<T>() => T extends { [Q in K]: C[K] } ? 1 : 2) extends <T>() => T extends { -readonly [Q in K]: C[K] } ? 1 : 2
    ? true
    : false;

/** The fields of a component that always hold nodes. All of them are required when the component is added. */
type Bindings<C> = {
  [K in keyof C as K extends 'node'
    ? never
    : C[K] extends Node | Node[]
      ? Writable<C, K> extends true
        ? K
        : never
      : never]: C[K];
};

/** The fields of a component that have a default, so that setting them is optional. */
type Settings<C> = Partial<{
  [K in keyof C as K extends keyof Component | keyof Bindings<C>
    ? never
    : C[K] extends (...args: never[]) => unknown
      ? never
      : K]: C[K];
}>;

/** All fields of a component that can be set from outside. */
export type Fields<C> = Partial<Bindings<C>> & Settings<C>;

export interface NodeProps {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  scaleX?: number;
  scaleY?: number;
  scale?: number;
  angle?: number;
  opacity?: number;
  zIndex?: number;
  color?: number;
  active?: boolean;
}

let nodeCount = 0;

export class Node {
  readonly uuid = `n${++nodeCount}`;
  readonly state: NodeState = {};

  /** Position of the anchor point relative to the parent's anchor point. The y axis points up. */
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  scaleX = 1;
  scaleY = 1;
  /** Degrees, counter-clockwise. Not normalised: 370 stays 370. */
  angle = 0;
  /** 0 to 255. Multiplied with the parent's opacity. */
  opacity = 255;
  /** Tint of the node's own picture, not of its children. */
  color = 0xffffff;
  /** Replaces the default hit test against the node's rectangle. The point is in the node's space. */
  hitTest?: (point: Point) => boolean;
  /**
   * Returns by how many units a touch may miss the node and still count as a touch on it. Other nodes that are hit
   * directly take precedence, unless their own `reach` returns 0. `touch` is the position of the touch in world space.
   */
  reach?: (touch?: Point) => number;

  /** @internal incremented when the active children or their drawing order change */
  order = 0;
  /** @internal timers and actions that run on this node */
  readonly tasks: Task[] = [];

  readonly components: Component[] = [];
  #kids: Node[] = [];
  #above: Node | null = null;
  #depth = 0;
  #shown = true;
  #live = false;
  #valid = true;
  // Do not use `??=` on private fields: Safari 15.0 then assigns nothing.
  #listeners?: Map<string, Listener[]>;
  #endings?: Set<() => void>;

  constructor(
    public name = '',
    props?: NodeProps,
  ) {
    if (props) this.set(props);
  }

  /** Sets several fields at once. */
  set(props: NodeProps) {
    Object.assign(this, props);
    return this;
  }

  get scale() {
    return this.scaleX;
  }

  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }

  get position(): Point {
    return { x: this.x, y: this.y };
  }

  set position(point: Point) {
    this.x = point.x;
    this.y = point.y;
  }

  get size(): Size {
    return { width: this.width, height: this.height };
  }

  set size(size: Size) {
    this.width = size.width;
    this.height = size.height;
  }

  /** False after the node was destroyed. */
  get isValid() {
    return this.#valid;
  }

  // ---- tree

  get parent() {
    return this.#above;
  }

  /** Moves the node to another parent, or detaches it. Its coordinates stay the same. */
  set parent(next: Node | null) {
    if (next === this.#above) return;
    for (let up = next; up; up = up.#above) if (up === this) throw new Error(`${this.path} cannot hold itself`);
    if (this.#above) {
      this.#above.#kids = this.#above.#kids.filter((child) => child !== this);
      this.#above.order++;
    }
    this.#above = next;
    if (next) {
      next.#kids = [...next.#kids, this];
      next.order++;
    }
    this.refresh();
  }

  /** The children in the order in which they were added, not in drawing order. The array is never modified in place. */
  get children(): readonly Node[] {
    return this.#kids;
  }

  add(...children: (Node | null | undefined | false)[]) {
    for (const child of children) if (child) child.parent = this;
    return this;
  }

  /** Returns the first child of that name, or the node at the end of a path such as "a/b". */
  child(path: string): Node | null {
    const direct = this.#kids.find((kid) => kid.name === path);
    const cut = path.indexOf('/');
    if (direct || cut < 0) return direct ?? null;
    return this.child(path.slice(0, cut))?.child(path.slice(cut + 1)) ?? null;
  }

  /** Returns the first descendant of that name. */
  find(name: string): Node | null {
    for (const kid of this.#kids) {
      const found = kid.name === name ? kid : kid.find(name);
      if (found) return found;
    }
    return null;
  }

  /** Drawing order among siblings: higher is on top. A child below 0 is drawn behind its parent's own picture. */
  get zIndex() {
    return this.#depth;
  }

  set zIndex(value: number) {
    if (value === this.#depth) return;
    this.#depth = value;
    if (this.#above) this.#above.order++;
  }

  /** The names from the root to this node, for messages. */
  get path(): string {
    return this.#above ? `${this.#above.path}/${this.name}` : this.name;
  }

  // ---- activity

  get active() {
    return this.#shown;
  }

  set active(value: boolean) {
    if (value === this.#shown) return;
    this.#shown = value;
    if (this.#above) this.#above.order++;
    this.refresh();
  }

  /** Whether this node and all its ancestors up to the scene are active. */
  get activeInHierarchy() {
    return this.#live;
  }

  /** @internal updates the activity of this node and its descendants after a change in the tree */
  refresh() {
    const live = this.#valid && this.#shown && (this.#above ? this.#above.#live : hooks.isScene(this));
    if (live === this.#live) return;
    const nodes: Node[] = [];
    this.#spread(live, nodes);
    const components = nodes.flatMap((node) => node.components);
    if (live) {
      for (const component of components) loadComponent(component);
      for (const component of components) enableComponent(component);
    } else {
      // Skip nodes that another component has activated again in the meantime.
      for (const component of components) if (!component.node.#live) disableComponent(component);
    }
  }

  #spread(live: boolean, changed: Node[]) {
    this.#live = live;
    changed.push(this);
    for (const task of this.tasks) task.resting = !live;
    if (live && this.tasks.length) hooks.busy(this);
    for (const kid of this.#kids) if (kid.#shown && kid.#live !== live) kid.#spread(live, changed);
  }

  // ---- components

  /** Adds a component and sets its fields. Returns the node. */
  with<C extends Component>(type: new () => C, ...binds: BindArguments<C>): this {
    this.addComponent(type, ...binds);
    return this;
  }

  addComponent<C extends Component>(type: new () => C, ...[binds]: BindArguments<C>): C {
    const component = new type();
    component.node = this;
    if (binds) Object.assign(component, binds);
    this.components.push(component);
    this.refreshComponent(component);
    return component;
  }

  getComponent<C extends Component>(type: ComponentClass<C>): C | null {
    return this.components.find((component): component is C => component instanceof type) ?? null;
  }

  /** Returns the component of this type, and adds it first if it is missing. */
  need<C extends Component>(type: new () => C, ...binds: BindArguments<C>): C {
    return this.getComponent(type) ?? this.addComponent(type, ...binds);
  }

  /** @internal */
  refreshComponent(component: Component) {
    if (this.#live && component.enabled) {
      loadComponent(component);
      enableComponent(component);
    } else disableComponent(component);
  }

  // ---- tasks

  runTask(task: Task) {
    if (!this.#valid) return;
    this.tasks.push(task);
    hooks.busy(this);
  }

  endTasks(which: (task: Task) => boolean) {
    for (let i = this.tasks.length - 1; i >= 0; i--) {
      const task = this.tasks[i]!;
      if (!which(task)) continue;
      task.stopped = true;
      this.tasks.splice(i, 1);
    }
  }

  // ---- events of this node

  on(type: TouchType, handler: (touch: Touch) => void, owner?: unknown): void;
  on(type: string, handler: (payload: never) => void, owner?: unknown): void;
  on(type: string, handler: Handler, owner: unknown = null) {
    this.#listeners = this.#listeners ?? new Map();
    this.#listeners.set(type, [...this.#others(type, handler, owner), { handler, owner, off: false }]);
  }

  /** Adds a listener that is called before all others. Use it when another listener may remove the node. */
  onFirst(type: TouchType, handler: (touch: Touch) => void, owner: unknown = null) {
    this.#listeners = this.#listeners ?? new Map();
    const entry = { handler: handler as Handler, owner, off: false };
    this.#listeners.set(type, [entry, ...this.#others(type, entry.handler, owner)]);
  }

  #others(type: string, handler: Handler, owner: unknown): Listener[] {
    this.off(type, handler, owner);
    return this.#listeners!.get(type) ?? [];
  }

  /** Removes a listener. Without `handler`, removes all listeners of this owner for the event. */
  off(type: string, handler?: (payload: never) => void, owner: unknown = null) {
    const list = this.#listeners?.get(type);
    if (!list) return;
    for (const entry of list) {
      if (entry.owner === owner && (!handler || entry.handler === handler)) entry.off = true;
    }
    const rest = list.filter((entry) => !entry.off);
    if (rest.length) this.#listeners!.set(type, rest);
    else this.#listeners!.delete(type);
  }

  /** Calls the listeners synchronously. Listeners added or removed during the call are skipped. */
  emit(type: string, payload?: unknown) {
    for (const { handler, owner, off } of this.#listeners?.get(type) ?? []) {
      if (!off)
        guard(
          () => `${this.path} "${type}"`,
          () => (handler as (payload: unknown) => void).call(owner, payload),
        );
    }
  }

  hears(type: string) {
    return this.#listeners?.has(type) === true;
  }

  listenerCount() {
    let count = 0;
    for (const list of this.#listeners?.values() ?? []) count += list.length;
    return count;
  }

  // ---- space

  /** Returns the transform from this node's space to its parent's. `anchor`: position to use instead of the node's. */
  localMatrix(anchor: Point = this): Matrix {
    const { scaleX, scaleY, angle } = this;
    const { x, y } = anchor;
    if (angle === 0) return { a: scaleX, b: 0, c: 0, d: scaleY, tx: x, ty: y };
    const cos = Math.cos(radians(angle));
    const sin = Math.sin(radians(angle));
    return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y };
  }

  /**
   * Returns the transform from this node's space to the world. The origin of the world is the lower left corner of the
   * window. With `isAtRest`, hopping nodes count as if they lay at rest.
   */
  worldMatrix(isAtRest = false): Matrix {
    let matrix: Matrix = IDENTITY;
    for (let node: Node | null = this; node; node = node.#above) {
      matrix = multiply(node.localMatrix(isAtRest ? node.#rest : undefined), matrix);
    }
    return matrix;
  }

  toWorld(point: Point = { x: 0, y: 0 }): Point {
    return apply(this.worldMatrix(), point);
  }

  toLocal(worldPoint: Point, isAtRest = false): Point {
    return apply(invert(this.worldMatrix(isAtRest)), worldPoint);
  }

  /** Converts a point of this node's space, by default its anchor point, to the space of `other`. */
  inSpaceOf(other: Node, point?: Point): Point {
    return other.toLocal(this.toWorld(point));
  }

  /**
   * Moves the node to another parent. Its anchor point stays at the same place on the screen. The node's size and
   * angle on the screen change if the two parents differ in scale or angle.
   */
  moveInto(parent: Node) {
    const spot = this.inSpaceOf(parent);
    this.parent = parent;
    this.position = spot;
  }

  /** The node's rectangle in its own space. */
  box(): Box {
    const left = -this.anchorX * this.width;
    const bottom = -this.anchorY * this.height;
    return { left, bottom, right: left + this.width, top: bottom + this.height };
  }

  /** The position at rest of a hopping node. */
  get #rest(): Point | undefined {
    return this.tasks.find(({ rest }) => rest)?.rest;
  }

  /** Where a hopping node lies at rest. For any other node, its position. */
  get positionAtRest(): Point {
    return this.#rest ?? this.position;
  }

  /** Whether the node or one of its ancestors hops. */
  get isHopping(): boolean {
    for (let node: Node | null = this; node; node = node.#above) if (node.tasks.length && node.#rest) return true;
    return false;
  }

  /** Whether a touch at that point of the world hits the node. A hopping node can also be hit where it lies at rest. */
  contains(worldPoint: Point): boolean {
    return this.#isHit(worldPoint, false) || (this.isHopping && this.#isHit(worldPoint, true));
  }

  #isHit(worldPoint: Point, isAtRest: boolean): boolean {
    const matrix = this.worldMatrix(isAtRest);
    if (isFlat(matrix)) return false;
    const point = apply(invert(matrix), worldPoint);
    if (this.hitTest) return this.hitTest(point);
    const { left, bottom, right, top } = this.box();
    return point.x >= left && point.x <= right && point.y >= bottom && point.y <= top;
  }

  // ---- end

  /** Calls `run` when the node is destroyed. Returns a function that cancels this. */
  atEnd(run: () => void) {
    this.#endings = this.#endings ?? new Set();
    this.#endings.add(run);
    return () => void this.#endings?.delete(run);
  }

  /** Destroys the node with all its descendants, components and tasks. */
  destroy() {
    if (!this.#valid) return;
    this.active = false;
    this.parent = null;
    this.#wipe();
  }

  /** Destroys all children. */
  clear() {
    for (const kid of this.#kids) kid.destroy();
  }

  #wipe() {
    for (const kid of [...this.#kids]) kid.#wipe();
    this.#valid = false;
    this.endTasks(() => true);
    for (const component of this.components) if (component.life.loaded) guardHook(component, 'onDestroy');
    for (const run of this.#endings ?? []) guard(() => this.path, run);
    // Listeners of a destroyed node are skipped, even while an event is being delivered.
    for (const list of this.#listeners?.values() ?? []) for (const entry of list) entry.off = true;
    this.#listeners = undefined;
    this.#endings = undefined;
  }
}

type BindArguments<C> = keyof Bindings<C> extends never ? [binds?: Settings<C>] : [binds: Bindings<C> & Settings<C>];

type Hook = 'onLoad' | 'onEnable' | 'onDisable' | 'onDestroy';

function guardHook(component: Component, hook: Hook) {
  guard(
    () => `${component.node.path} ${component.constructor.name}.${hook}`,
    () => component[hook]?.(),
  );
}

const canRun = (component: Component) => component.node.activeInHierarchy && component.enabled && component.isValid;

function loadComponent(component: Component) {
  if (component.life.loaded || !canRun(component)) return;
  component.life.loaded = true;
  guardHook(component, 'onLoad');
}

function enableComponent(component: Component) {
  if (component.life.on || !canRun(component)) return;
  loadComponent(component);
  if (component.life.on || !canRun(component)) return;
  component.life.on = true;
  hooks.enabled(component);
  guardHook(component, 'onEnable');
}

function disableComponent(component: Component) {
  if (!component.life.on) return;
  component.life.on = false;
  hooks.disabled(component);
  guardHook(component, 'onDisable');
}
