// Does a single task of a level with tools: rubs layers, or goes from thing to thing. Some tasks need
// only the bare finger.

import { distance, type Node, type Point, pointBetween, type Size } from '../engine';
import { brushSize } from '../engine/ink';
import { leftOf, ticketOf } from '../gameform/script/bench/layers';
import type { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import type { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { goalOf, layersOf, type Work } from '../gameform/script/bench/steps';
import { Grip, linesLeft, mostLeft } from './grip';
import type { Hand } from './hand';

/** For tools that go home by themselves: take the screenshot when this share of the layer is done. */
const SHOWS_PERCENT = 25;

/** A line that still has to be rubbed. The first one on each layer has no `from`. */
interface Stroke {
  layer: Node;
  brush: Size;
  from?: Point;
  to: Point;
}

class ToolUse {
  private readonly tool: Node | null;
  private readonly item: levelScratchToolItem | undefined;
  private grip!: Grip;

  constructor(
    private readonly hand: Hand,
    private readonly map: levelStepMap,
    private readonly work: Work,
    /** The name of the screenshot that still has to be taken, or "". */
    private mark: string,
  ) {
    this.tool = map.showItemNode.children.find(({ name, active }) => name === work.tool && active) ?? null;
    this.item = this.tool?.state.tss as levelScratchToolItem | undefined;
  }

  /** Takes the screenshot, unless it was already taken. */
  private async show() {
    const { mark } = this;
    this.mark = '';
    if (mark) await this.hand.mark(mark);
  }

  async play() {
    const { hand, map, work, tool, item } = this;
    const layers = layersOf(work)
      .flatMap((name) => map.named(name))
      .filter(({ state }) => !state.isOver);
    const [layer] = layers;
    const strokes = layers.flatMap((layer) => this.strokesOn(layer));
    const things = this.thingsLeft();
    // Take the screenshot before the tool moves, so that it shows the way to the tool's place.
    if (work.places) await this.show();
    this.grip = new Grip(tool, tool?.toWorld() ?? strokes[0]!.to);
    if (layer && hand.strays(`${work.tool}: beside its layer`)) this.miss(layer);
    if (layer && item?.stamps) await this.stamp(layer);
    else if (layer) await this.rub(strokes);
    await this.visit(things);
    this.grip.release();
    // Wait until the tool's own animation has finished.
    if (work.acts) hand.until(() => !map.jobs.some((job) => job.work === work));
  }

  // ---- layers

  private strokesOn(layer: Node): Stroke[] {
    const brush = brushSize(this.map.brushFor(layer));
    const points = linesLeft(layer, brush.height);
    return points.map((to, at) => ({ layer, brush, from: points[at - 1], to }));
  }

  /** Moves the tool beside the layer, as if the player missed. Does nothing if the tool would hurt something there. */
  private miss(layer: Node) {
    const { left, top } = layer.box();
    const beside = layer.toWorld({ x: left - 40, y: top + 40 });
    if (!this.grip.hurts([beside])) this.grip.go(beside);
  }

  /** Presses the tool where most of the layer is left. */
  private async stamp(layer: Node) {
    const spot = mostLeft(layer, brushSize(this.map.brushFor(layer)));
    this.grip.go(this.hand.aim(spot, { width: 60, height: 60 }));
    await this.show();
  }

  private async rub(strokes: Stroke[]) {
    const { hand, map, work, tool, item, grip } = this;
    for (const [at, { layer, brush, from, to }] of strokes.entries()) {
      // Stop if the tool has gone home because all is done.
      if (item?.isHeld === false) break;
      if (!from) this.dip(layer);
      if (tool && this.mark && map.knowsItsEnd(tool)) await this.approach(tool, layer, to);
      const isHalfDone = at + 1 > strokes.length / 2;
      if (from && this.mark && isHalfDone) {
        // Take the screenshot in the middle of this stroke. If there are only a few strokes, the layer may be clean at
        // the end of this one.
        grip.go(pointBetween(from, to, 0.5));
        await this.show();
      }
      grip.go(hand.aim(to, brush));
      // Some tools go home as soon as enough is touched, so take the screenshot early.
      const isWellTouched = work.touched !== undefined && ticketOf(layer).calcProgress() * 4 > work.touched;
      if (isHalfDone || isWellTouched) await this.show();
    }
    await this.show();
  }

  /** Dips the tool into the colour of the layer, if the tool is a brush with several colours. */
  private dip({ name }: Node) {
    const colour = this.item?.colours.find((colour) => name.includes(colour));
    if (colour) this.grip.go(this.map.boxNode!.child(`${this.work.tool}/${colour}`)!.toWorld());
  }

  /** Rubs most of the way to a point. The tool may go home before it gets there, so take the screenshot on the way. */
  private async approach(tool: Node, layer: Node, to: Point) {
    const from = (tool.child('trigger') ?? tool).toWorld();
    for (const share of [0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8]) {
      this.grip.go(pointBetween(from, to, share));
      if (100 - leftOf(layer) > SHOWS_PERCENT) await this.show();
    }
  }

  // ---- things

  /**
   * Returns the things that are left, nearest first. So the tool does not pass over one of them on its way to another.
   */
  private thingsLeft(): Node[] {
    const goal = goalOf(this.work);
    const things = goal ? this.map.named(goal.name).filter(goal.isLeft) : [];
    // A tool that works only when it is let go does one thing at a time.
    if (goal?.atRelease) return things.slice(0, 1);
    const start = this.tool?.toWorld();
    return start
      ? things.sort((one, other) => distance(one.toWorld(), start) - distance(other.toWorld(), start))
      : things;
  }

  /** Moves the tool from thing to thing. If the tool picks one up, carries it to its dish. */
  private async visit(things: Node[]) {
    const { hand, item, grip } = this;
    for (const thing of things) {
      grip.go(hand.aim(thing.toWorld(), thing));
      await this.show();
      const dish = item?.dish;
      if (dish) grip.go(hand.aim(dish.toWorld(), dish));
    }
  }
}

/**
 * Does a single task, and takes a screenshot with the name `mark` as soon as the effect of the tool is visible. If
 * `mark` is "", takes no screenshot.
 */
export async function useTool(hand: Hand, map: levelStepMap, work: Work, mark: string) {
  hand.ready();
  await new ToolUse(hand, map, work, mark).play();
}
