// The tray of a bench: which tools lie on it, where, and how they come and go.

import {
  backOut,
  by,
  call,
  cubicIn,
  hide,
  inTurn,
  type Point,
  pop,
  run,
  sineOut,
  stop,
  to,
  world,
} from '../../../engine';
import type { levelStepMap } from './levelStepMap';

export interface TrayRules {
  /** Where it goes to fetch others, if it goes. */
  way?: 'left' | 'right' | 'below' | 'stays';
  /** The places that its tools take one after the other; without them each keeps its own. */
  slots?: Point[];
}

const HOP = inTurn(by(0.12, { y: 26 }, sineOut), by(0.12, { y: -26 }, sineOut));

export class Tray {
  constructor(
    private readonly map: levelStepMap,
    private readonly rules: TrayRules,
  ) {}

  private get node() {
    return this.map.showItemNode;
  }

  /** Boxes of colours, named like their brushes. */
  private get boxes() {
    return this.map.boxNode?.children ?? [];
  }

  /** What is due hops, and its colours with it. */
  hop(names: string[]) {
    for (const tool of [...this.node.children, ...this.boxes])
      if (tool.active && names.includes(tool.name) && !tool.state.tss?.isHeld) run(tool, HOP, HOP);
  }

  lay(names: string[]) {
    const { tools, view } = this.map;
    const { slots = [] } = this.rules;
    for (const box of this.boxes) box.active = names.includes(box.name);
    // One that is still in the hand comes back first.
    for (const tool of view.children) if (tools[tool.name]) tool.state.tss?.onCountDownOver();
    for (const tool of this.node.children) {
      if (!tools[tool.name]) continue;
      tool.active = names.includes(tool.name) && !tool.state.isOver;
      const slot = slots[names.indexOf(tool.name)];
      if (!slot) continue;
      tool.position = slot;
      tool.state.tss?.onChangeInitPos(slot);
    }
  }

  /** The tray leaves and comes back with other tools, if there are any. */
  fetch(names: string[]) {
    const { node } = this;
    const { way = 'stays' } = this.rules;
    const { width, height } = world.view;
    const below = { y: -height };
    const away = { left: { x: -width }, right: { x: width }, below, stays: below }[way];
    const lay = call(() => this.lay(names));
    stop(node);
    if (!names.length) return void run(node, to(0.3, away, cubicIn), lay, hide);
    const isBack = !node.active;
    if (isBack) node.set({ active: true, ...away });
    if (isBack || way !== 'stays') return void run(node, to(0.3, away, cubicIn), lay, to(0.4, { x: 0, y: 0 }, backOut));
    this.lay(names);
    for (const tool of [...node.children, ...this.boxes])
      if (tool.active && names.includes(tool.name)) run(tool, pop());
  }
}
