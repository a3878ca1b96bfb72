// The running scene: one tree, one clock, the fingers on it and the window it is seen through.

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
 * What goes on without end, breath and sway and drifting dust, is moved about thirty times a second, and so is what shows
 * the way, all of it in the same frames: nobody waits for it, and a screen on which nothing else happens is drawn half as
 * often. A little less than two frames of a usual screen, or four of a quick one.
 */
const CALM_STEP = 1 / 32;

/** A hung frame never makes the game jump. */
const LONGEST_STEP = 0.1;

class World {
  /** Its anchor point is the window's lower left corner. */
  scene = new Node('scene');
  /** The part of the world that can be seen: always as high as the design, as wide as the window allows. */
  readonly view: Size = { ...DESIGN };
  readonly fingers = new Fingers(() => this.scene);
  readonly keys = new Keyboard();

  /** Seconds by which calm things move on in this frame; 0 where it is not their turn. */
  calm = 0;

  private busy = new Set<Node>();
  /** Since their last turn. */
  private restedSeconds = 0;
  private readonly waiting = new Set<Component>();
  private readonly updating = new Set<Component>();
  private readonly updatingLate = new Set<Component>();
  private readonly resized = new Set<() => void>();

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

  /** Destroys all there is and begins with an empty scene; nodes in `keep` are carried over. */
  open(scene: Node, keep: Node[] = []) {
    const old = this.scene;
    scene.anchorX = scene.anchorY = 0;
    this.fingers.cancelAll();
    this.scene = scene;
    for (const node of keep) node.parent = scene;
    old.destroy();
    scene.refresh();
  }

  /** One frame. */
  step(dt: number) {
    const seconds = Math.min(dt, LONGEST_STEP);
    clock.advance(seconds);
    this.restedSeconds += seconds;
    this.calm = this.restedSeconds >= CALM_STEP ? this.restedSeconds : 0;
    if (this.calm) this.restedSeconds = 0;
    this.fingers.flush();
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
      // Who was enabled in the middle of this frame starts with the next one.
      if (this.waiting.has(component)) continue;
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
      for (const task of [...node.tasks]) {
        if (!task.isCalm || calm) runTask(node, task, task.isCalm ? calm : dt);
      }
      if (node.tasks.some(({ resting }) => !resting)) this.busy.add(node);
    }
  }

  /** What timers and actions have brought or started in this frame is drawn as it begins, not as it stood before. */
  private beginNew() {
    this.startWaiting();
    for (const node of this.busy) for (const task of [...node.tasks]) if (task.isNew) runTask(node, task, 0);
  }

  /** The window's shape has changed: its width over its height. */
  resize(aspect: number) {
    const width = DESIGN.height * aspect;
    if (width === this.view.width) return;
    this.view.width = width;
    for (const run of [...this.resized]) run();
  }

  /** Runs at every change of the window's shape; answers how to stop it. */
  onResize(run: () => void) {
    this.resized.add(run);
    return () => void this.resized.delete(run);
  }

  /** What is alive at the moment, to see that nothing is left behind. */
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
