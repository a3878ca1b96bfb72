// The tray of a bench: which tools lie on it, where they lie, and how they come and go.

import {
  type Action,
  angleBetween,
  backOut,
  call,
  cubicIn,
  distance,
  hide,
  inTurn,
  type Node,
  type Picture,
  type Point,
  polar,
  pop,
  run,
  Sprite,
  sineInOut,
  stop,
  to,
  wait,
  world,
} from '../../../engine';
import { type Move, STROKES } from '../guide/pointing';
import { isInWindow } from '../level/sight';
import { Scratch_ticket, thickestLeft } from '../scratch/Scratch_ticket';
import type { levelScratchToolItem } from './levelScratchToolItem';
import type { levelStepMap } from './levelStepMap';
import { goalOf, layersOf, placeOf, type Work } from './steps';

export interface TrayRules {
  /** The side to which the tray leaves to fetch other tools. With `stays`, the tools change while the tray stays. */
  way?: 'left' | 'right' | 'below' | 'above' | 'stays';
  /** Places for the tools in a step's `tray` list, in the order of that list. By default, each tool keeps its place. */
  slots?: Point[];
}

/** Returns an action that shows colour on the head of a brush while the guiding hand demonstrates the brush. */
const wears =
  (picture: Picture, head: Node | null): Action =>
  (brush) =>
    call(() => void brush.add(new Sprite('logo', picture, { ...head?.position })))(brush);

export class Tray {
  /** The names in the `tray` lists of all steps: tools, and items to put away. */
  private readonly brought: Set<string>;
  /** The original scale of everything on the tray. */
  private readonly sizes: Map<Node, number>;

  constructor(
    private readonly map: levelStepMap,
    private readonly rules: TrayRules,
  ) {
    this.sizes = new Map([...this.node.children, ...this.boxes].map((thing) => [thing, thing.scale]));
    this.brought = new Set(map.allTracks.flat().flatMap(({ tray = [] }) => tray));
  }

  private get node() {
    return this.map.showItemNode;
  }

  /** Boxes of colours. Each has the name of its brush. */
  private get boxes() {
    return this.map.boxNode?.children ?? [];
  }

  /** Returns the visible tools with this name on the tray. */
  find(name: string): Node[] {
    return this.node.children.filter((tool) => tool.active && tool.name === name);
  }

  /** Returns the colour that a brush needs for this work. */
  private colourFor(work: Work): Node | undefined {
    const { colours } = this.map.tools[work.tool ?? ''] ?? {};
    const place = colours && this.placeFor(work);
    const box = place && this.boxes.find(({ active, name }) => active && name === work.tool);
    return box?.children.find(({ name }) => colours![name] && place!.name.includes(name));
  }

  /** Returns the first place of this work where something is left to do, preferably a place on the screen. */
  private placeFor(work: Work): Node | undefined {
    const { map } = this;
    const goal = goalOf(work);
    const layers = map.layersFor(work);
    const left = [
      ...layers.filter(({ state }) => !state.isOver),
      ...map.named(goal?.name).filter(goal?.isLeft ?? Boolean),
    ];
    return left.find(isInWindow) ?? left[0] ?? (layers.length || goal ? undefined : map.named(placeOf(work))[0]);
  }

  /** Returns the colour that a brush needs next, unless the brush has it already. */
  private missingColour(work: Work): Node | undefined {
    const colour = this.colourFor(work);
    const brush = this.map.thing(work.tool!)?.state.tss as levelScratchToolItem | undefined;
    return colour?.name === brush?.colour ? undefined : colour;
  }

  /**
   * Returns the pot of colour into which the brush must be dipped before this work. If the colours of a box are not
   * separate pictures, returns the whole box. Empty if the brush needs no dip.
   */
  firstDip(work: Work): Node[] {
    const colour = this.missingColour(work);
    return colour ? [colour instanceof Sprite ? colour : colour.parent!] : [];
  }

  /**
   * Returns the move that demonstrates this work. The tool is dipped if necessary, then works where most is left.
   * Returns null if the tool does not lie on the tray, or nothing is left to do in the window.
   */
  moveFor(work: Work): Move | null {
    const { map } = this;
    const [tool] = work.tool && this.node.active ? this.find(work.tool) : [];
    const item = tool?.state.tss as levelScratchToolItem | undefined;
    const place = item?.stops[0] ?? this.placeFor(work);
    if (!tool || !place || !isInWindow(place)) return null;
    const { colours, angle = tool.angle } = map.tools[tool.name] ?? {};
    const tip = tool.child('trigger')?.position ?? { x: 0, y: 0 };
    const turned = polar(distance(tip, { x: 0, y: 0 }) * tool.scale, angleBetween({ x: 0, y: 0 }, tip) + angle);
    const over = (goal: Node): Point => {
      const { left, right, top, bottom } = goal.box();
      const rest = goal.getComponent(Scratch_ticket) && thickestLeft(goal);
      const spot = rest?.size ? rest : { x: (left + right) / 2, y: (top + bottom) / 2 };
      const { x, y } = tool.parent!.toLocal(goal.toWorld(spot));
      return { x: x - turned.x, y: y - turned.y };
    };
    let does = item?.gesture ?? (layersOf(work).length ? STROKES : wait(0.5));
    const colour = this.colourFor(work);
    const usual = [this.missingColour(work), place, map.dishOf(work)].flatMap((one) => one ?? []);
    const [first = place, ...others] = item?.stops.length ? item.stops : usual;
    for (const stop of others.reverse()) does = inTurn(wait(0.3), to(0.6, over(stop), sineInOut), does);
    if (colour) does = inTurn(wears(colours![colour.name]!, tool.child('logo')), does);
    return { thing: tool, to: tool.parent!.toWorld(over(first)), does, angle };
  }

  lay(names: string[]) {
    const { tools, view } = this.map;
    const { slots = [] } = this.rules;
    for (const box of this.boxes) box.active = names.includes(box.name);
    // First put back the tools that the player still holds.
    for (const thing of [...view.children])
      if (tools[thing.name] || this.brought.has(thing.name)) thing.state.tss?.leaveHand();
    for (const tool of this.node.children) {
      const isPut = tool.state.tss?.isPutOver;
      if (isPut || !(tools[tool.name] || this.brought.has(tool.name))) continue;
      tool.active = names.includes(tool.name) && !tool.state.isOver;
      const slot = slots[names.indexOf(tool.name)];
      if (!slot) continue;
      // The tool may still be on its way back to its old place.
      stop(tool);
      tool.position = slot;
      tool.state.tss?.onChangeInitPos(slot);
    }
  }

  /**
   * Changes the tools on the tray. Depending on `way`, the tray leaves and comes back with the new tools, or stays. If
   * `names` is empty, the tray only leaves.
   */
  fetch(names: string[]) {
    const { node } = this;
    const { way = 'stays' } = this.rules;
    const { width, height } = world.view;
    const below = { y: -height };
    const away = { left: { x: -width }, right: { x: width }, below, above: { y: height }, stays: below }[way];
    const lay = call(() => this.lay(names));
    stop(node);
    if (!names.length) return void run(node, to(0.3, away, cubicIn), lay, hide);
    // The tray may still be leaving or arriving.
    const isAway = !node.active || node.x !== 0 || node.y !== 0;
    if (!node.active) node.set({ active: true, ...away });
    if (isAway || way !== 'stays') {
      // Items that the player has dropped while the tray was moving have moved with it.
      const arrive = call(() => {
        for (const { state } of node.children) state.tss?.keepInSight();
      });
      return void run(node, to(0.3, away, cubicIn), lay, to(0.4, { x: 0, y: 0 }, backOut), arrive);
    }
    this.lay(names);
    for (const tool of [...node.children, ...this.boxes])
      if (tool.active && names.includes(tool.name)) run(tool, pop(0.2, 0.1, this.sizes.get(tool)));
  }
}
