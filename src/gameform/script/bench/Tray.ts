// The tray of a bench: which tools lie on it, where, and how they come and go.

import {
  angleBetween,
  backOut,
  call,
  cubicIn,
  distance,
  hide,
  type Node,
  type Point,
  polar,
  pop,
  run,
  Sprite,
  stop,
  to,
  wait,
  world,
} from '../../../engine';
import type { levelStepMap } from './levelStepMap';
import { demonstrate, STROKES } from './pointing';
import { layersOf, placeOf, type Work } from './steps';

export interface TrayRules {
  /** Where it goes to fetch others, if it goes. */
  way?: 'left' | 'right' | 'below' | 'above' | 'stays';
  /** The places that its tools take one after the other; without them each keeps its own. */
  slots?: Point[];
}

export class Tray {
  /** Things to put that come with a step, as tools do. */
  private readonly brought: Set<string>;

  constructor(
    private readonly map: levelStepMap,
    private readonly rules: TrayRules,
  ) {
    this.brought = new Set(map.allTracks.flat().flatMap(({ tray = [] }) => tray));
  }

  private get node() {
    return this.map.showItemNode;
  }

  /** Boxes of colours, named like their brushes. */
  private get boxes() {
    return this.map.boxNode?.children ?? [];
  }

  /** The tools of that name that lie there, and their colours. */
  find(name: string): Node[] {
    return [...this.node.children, ...this.boxes].filter((tool) => tool.active && tool.name === name);
  }

  /** A pale likeness of a tool shows what it is for. Answers whether it can. */
  demonstrate(work: Work): boolean {
    const { map } = this;
    const [tool] = work.tool && this.node.active ? this.find(work.tool) : [];
    const picture = tool instanceof Sprite && tool.picture;
    const place = map.named(placeOf(work)).find(({ state }) => !state.isOver);
    const { colours, angle = tool?.angle ?? 0 } = map.tools[work.tool ?? ''] ?? {};
    if (!picture || !place || colours) return false;
    const { left, right, top, bottom } = place.box();
    const goal = tool.parent!.toLocal(place.toWorld({ x: (left + right) / 2, y: (top + bottom) / 2 }));
    const tip = tool.child('trigger')?.position ?? { x: 0, y: 0 };
    const turned = polar(distance(tip, { x: 0, y: 0 }) * tool.scale, angleBetween({ x: 0, y: 0 }, tip) + angle);
    const target = { x: goal.x - turned.x, y: goal.y - turned.y };
    demonstrate(tool, picture, target, layersOf(work).length ? STROKES : wait(0.5), angle);
    return true;
  }

  lay(names: string[]) {
    const { tools, view } = this.map;
    const { slots = [] } = this.rules;
    for (const box of this.boxes) box.active = names.includes(box.name);
    // One that is still in the hand comes back first.
    for (const tool of view.children) if (tools[tool.name]) tool.state.tss?.onCountDownOver();
    for (const tool of this.node.children) {
      const isPut = tool.state.tss?.isPutOver;
      if (isPut || !(tools[tool.name] || this.brought.has(tool.name))) continue;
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
    const away = { left: { x: -width }, right: { x: width }, below, above: { y: height }, stays: below }[way];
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
