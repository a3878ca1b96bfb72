// The running scene with its touches, keyboard, tasks and window.

import type { Component } from './component';
import { Keyboard } from './keyboard';
import { complain } from './log';
import type { Size } from './math';
import { hooks, Node } from './node';
import type { Task } from './tasks';
import { clock } from './time';
import { Fingers } from './touch';

export const DESIGN: Size = { width: 1334, height: 750 };

/**
 * Minimum step of calm tasks, in seconds. Calm tasks are endless motions: breathing, swaying, drifting dust, the
 * guiding hand. They move about 30 times a second, all in the same frames. So a screen on which nothing else happens is
 * drawn only half as often. The value is slightly less than two frames at 60 Hz, or four at 120 Hz.
 */
const CALM_STEP = 1 / 32;

/** Longest step in seconds, so that the game does not jump after a frozen frame. */
const LONGEST_STEP = 0.1;

class World {
  /** Root of the scene. Its anchor point is the lower left corner of the window. */
  scene = new Node('scene');
  /** Size of the visible part of the world. The height is always that of `DESIGN`; the width depends on the window. */
  readonly view: Size = { ...DESIGN };
  /** Widths of the strips at the left and right edge that a phone's notch or round corners can hide. */
  readonly rims = { left: 0, right: 0 };
  readonly fingers = new Fingers(() => this.scene);
  readonly keys = new Keyboard();

  /** Seconds by which calm tasks (see `CALM_STEP`) advance in this frame, or 0 if they are skipped. */
  calm = 0;

  private busy = new Set<Node>();
  /** Seconds since the calm tasks last advanced (see `CALM_STEP`). */
  private restedSeconds = 0;
  private readonly waiting = new Set<Component>();
  private readonly updating = new Set<Component>();
  private readonly updatingLate = new Set<Component>();
  private readonly resized = new Set<() => void>();
  /** The nodes that stand still at times, each with its condition. */
  private readonly halts = new Map<Node, () => boolean>();
  /** The nodes that stand still in this frame. */
  private halted: Node[] = [];

  constructor() {
    hooks.isScene = (node) => node === this.scene;
    hooks.busy = (node) => void this.busy.add(node);
    hooks.enabled = (component) => {
      if (component.start && !component.life.started) this.waiting.add(component);
      if (component.update) this.updating.add(component);
      if (component.lateUpdate) this.updatingLate.add(component);
    };
    hooks.disabled = (component) => {
      this.waiting.delete(component);
      this.updating.delete(component);
      this.updatingLate.delete(component);
    };
    this.scene.refresh();
  }

  /** Replaces the scene and destroys the old one. Nodes in `keep` move to the new scene. */
  open(scene: Node, keep: Node[] = []) {
    const old = this.scene;
    scene.anchorX = scene.anchorY = 0;
    this.fingers.cancelAll();
    this.scene = scene;
    for (const node of keep) node.parent = scene;
    old.destroy();
    scene.refresh();
  }

  /** Runs one frame. */
  step(dt: number) {
    const seconds = Math.min(dt, LONGEST_STEP);
    clock.advance(seconds);
    this.restedSeconds += seconds;
    this.calm = this.restedSeconds >= CALM_STEP ? this.restedSeconds : 0;
    if (this.calm) this.restedSeconds = 0;
    this.fingers.flush();
    this.halted = [...this.halts].filter(([, isSo]) => isSo()).map(([node]) => node);
    this.startWaiting();
    this.each(this.updating, 'update', seconds);
    this.runTasks(seconds);
    this.beginNew();
    this.each(this.updatingLate, 'lateUpdate', seconds);
  }

  private startWaiting() {
    for (const component of this.waiting) {
      this.waiting.delete(component);
      component.life.started = true;
      try {
        component.start!();
      } catch (error) {
        complain(`${component.node.path} ${component.constructor.name}.start`, error);
      }
    }
  }

  private each(components: Set<Component>, hook: 'update' | 'lateUpdate', dt: number) {
    for (const component of components) {
      // Skip components whose `start` has not been called yet.
      if (this.waiting.has(component) || this.isHalted(component.node)) continue;
      try {
        component[hook]!(dt);
      } catch (error) {
        complain(`${component.node.path} ${component.constructor.name}.${hook}`, error);
      }
    }
  }

  private runTasks(dt: number) {
    const nodes = this.busy;
    this.busy = new Set();
    const { calm } = this;
    for (const node of nodes) {
      for (const task of this.isHalted(node) ? [] : [...node.tasks]) {
        if (!task.isCalm || calm) runTask(node, task, task.isCalm ? calm : dt);
      }
      if (node.tasks.some(({ resting }) => !resting)) this.busy.add(node);
    }
  }

  /** Starts components and actions that were added during this frame, so that they are drawn in their first state. */
  private beginNew() {
    this.startWaiting();
    for (const node of this.busy) for (const task of [...node.tasks]) if (task.isNew) runTask(node, task, 0);
  }

  /**
   * Lets a node stand still with everything in it while `isSo` returns true: its actions, timers and updates wait.
   * Returns a function that ends this.
   */
  haltWhile(node: Node, isSo: () => boolean) {
    this.halts.set(node, isSo);
    return () => void this.halts.delete(node);
  }

  /** Whether the node or one of its ancestors stands still. */
  isHalted(node: Node | null): boolean {
    return this.halted.length > 0 && node !== null && (this.halted.includes(node) || this.isHalted(node.parent));
  }

  /**
   * Sets the window's aspect ratio, width divided by height, and its `rims`. The rims are limited, so that no button
   * comes nearer to the middle than in a window of the design size.
   */
  resize(aspect: number, hidden = { left: 0, right: 0 }) {
    const { view, rims } = this;
    const width = DESIGN.height * aspect;
    const spare = Math.max(0, (width - DESIGN.width) / 2);
    const [left, right] = [Math.min(hidden.left, spare), Math.min(hidden.right, spare)];
    if (width === view.width && left === rims.left && right === rims.right) return;
    view.width = width;
    Object.assign(rims, { left, right });
    for (const run of [...this.resized]) run();
  }

  /** Calls `run` whenever `resize` changes something. Returns a function that stops this. */
  onResize(run: () => void) {
    this.resized.add(run);
    return () => void this.resized.delete(run);
  }

  /** Counts the nodes, listeners and tasks of the scene, so that tests can find leaks. */
  census() {
    let nodes = 0;
    let listeners = 0;
    let tasks = 0;
    const count = (node: Node) => {
      nodes++;
      listeners += node.listenerCount();
      tasks += node.tasks.length;
      node.children.forEach(count);
    };
    count(this.scene);
    return { nodes, listeners, tasks, updating: this.updating.size };
  }
}

function runTask(node: Node, task: Task, dt: number) {
  if (task.resting || task.stopped) return;
  let isOver = true;
  try {
    isOver = task.step(dt) >= 0;
  } catch (error) {
    complain(node.path, error);
  }
  if (isOver && !task.stopped) node.tasks.splice(node.tasks.indexOf(task), 1);
}

export const world = new World();
