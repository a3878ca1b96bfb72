// Plays bench levels by touches: their steps say what is to be done, so most of them need no playthrough of their own.
// A finger stays on the screen, so whatever a tool cannot reach is found out here.

import { look, type Node, type Point, world } from '../engine';
import { brushSize } from '../engine/ink';
import { ticketOf } from '../gameform/script/bench/layers';
import type { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import type { levelStepMap } from '../gameform/script/bench/levelStepMap';
import { type Job, layersOf } from '../gameform/script/bench/steps';
import { Lite } from '../script/framework/Lite';
import type { Hand } from './hand';

const FRAME = 1 / 30;
/** How far a finger that rubs goes in one frame. */
const STRIDE = 40;
/** So many drags may one work take. */
const PATIENCE = 12;

let fingers = 1000;

/** A finger on the screen, with or without a tool; it is led by where the tip shall go. */
class Grip {
  private readonly id = ++fingers;
  private readonly tip: Node | null;
  private finger: Point;

  constructor(
    private readonly hand: Hand,
    private readonly tool: Node | null,
    start: Point,
  ) {
    this.tip = tool && (tool.child('trigger') ?? tool);
    this.finger = this.inWindow(start);
    world.fingers.start(this.id, this.finger);
    hand.wait(FRAME);
    world.fingers.move(this.id, this.finger);
    hand.wait(FRAME);
  }

  private inWindow({ x, y }: Point): Point {
    const { width, height } = world.view;
    return { x: Math.min(width - 4, Math.max(4, x)), y: Math.min(height - 4, Math.max(4, y)) };
  }

  /** Where it hurts nobody: straight, or round a corner. */
  go(target: Point) {
    const from = this.tip?.toWorld() ?? this.finger;
    const corners: Point[][] = [[], [{ x: target.x, y: from.y }], [{ x: from.x, y: target.y }]];
    const way = corners.find((corner) => !this.hurts([from, ...corner, target])) ?? [];
    for (const point of [...way, target]) this.move(point);
  }

  private hurts(points: Point[]) {
    const item = this.tool?.state.tss as levelScratchToolItem | undefined;
    const zones = item?.dangers ?? [];
    return points.some((to, i) => {
      const from = points[i - 1] ?? to;
      const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / 10) + 1;
      return Array.from({ length: steps }, (_, n) => ({
        x: from.x + ((to.x - from.x) * n) / steps,
        y: from.y + ((to.y - from.y) * n) / steps,
      })).some((point) => zones.some((zone) => zone.contains(point)));
    });
  }

  private move(target: Point) {
    const from = this.tip?.toWorld() ?? this.finger;
    const start = this.finger;
    const end = this.inWindow({ x: start.x + target.x - from.x, y: start.y + target.y - from.y });
    const steps = Math.max(1, Math.ceil(Math.hypot(end.x - start.x, end.y - start.y) / STRIDE));
    for (let i = 1; i <= steps; i++) {
      this.finger = { x: start.x + ((end.x - start.x) * i) / steps, y: start.y + ((end.y - start.y) * i) / steps };
      world.fingers.move(this.id, this.finger);
      this.hand.wait(FRAME);
    }
  }

  release() {
    world.fingers.end(this.id, this.finger);
    this.hand.wait(0.3);
  }
}

/** What is left to do of a layer, in lines as wide as the brush, there and back. */
function lines(layer: Node, brush: number): Point[] {
  const { maskNode } = ticketOf(layer);
  const isWiped = maskNode.inverted;
  // What a painted layer still lacks is what it would show the other way round.
  maskNode.inverted = true;
  const { columns, rows, seen } = look(layer);
  maskNode.inverted = isWiped;
  const { left, top } = layer.box();
  const points: Point[] = [];
  const high = Math.max(1, Math.floor((brush * 0.8) / 2));
  for (let row = 0, isBack = false; row < rows; row += high) {
    let [first, last] = [columns, -1];
    for (let at = row * columns; at < Math.min(rows, row + high) * columns; at++) {
      if (!seen[at]) continue;
      first = Math.min(first, at % columns);
      last = Math.max(last, at % columns);
    }
    if (last < 0) continue;
    const y = top - (row + Math.min(high, rows - row) / 2) * 2;
    const ends = [first, last].map((column) => layer.toWorld({ x: left + column * 2, y }));
    points.push(...(isBack ? ends.reverse() : ends));
    isBack = !isBack;
  }
  return points;
}

/** What a level does on its own in a step of that number or name: things to put, doors to open. */
export type Own = Record<string, (hand: Hand) => Promise<void> | void>;

/** Does all the work of a bench level, with a few pictures on the way. */
export async function work(hand: Hand, own: Own = {}, pictures = 6) {
  const map = Lite.myGame.map as levelStepMap;
  const every = Math.max(1, Math.floor(map.itemNumTotal / pictures));
  const tried = new Map<Job, number>();
  while (!map.isWon && !Lite.myGame.isGameOver) {
    const job = map.jobs.find(
      ({ work }) => !work.tool || map.showItemNode.children.some(({ name, active }) => name === work.tool && active),
    );
    if (!job) {
      // A tray or a part is on its way.
      hand.wait(0.5);
      if (!map.jobs.length) throw new Error('nothing is left to do, and the level is not won');
      const [next] = map.jobs;
      tried.set(next!, (tried.get(next!) ?? 0) + 1);
      if (tried.get(next!)! > PATIENCE) throw new Error(`"${next!.work.tool}" does not come to the tray`);
      continue;
    }
    const step = map.stepOf(job);
    const tries = (tried.get(job) ?? 0) + 1;
    tried.set(job, tries);
    if (tries > PATIENCE) throw new Error(`step ${map.itemNumCur}: "${job.work.tool ?? 'the finger'}" cannot finish`);
    const mark = tries === 1 && map.itemNumCur % every === 0 ? `${map.itemNumCur} ${job.work.tool ?? ''}` : '';
    const ownWay = own[step?.name ?? ''] ?? own[map.itemNumCur];
    if (ownWay) await ownWay(hand);
    else if (job.work.taps) hand.tap(map.named(job.work.taps)[0]!);
    else await use(hand, map, job, mark);
    if (map.jobs.some(({ work }) => work === job.work)) continue;
    // Trays and parts come and go.
    hand.wait(step?.tray || map.stepOf(map.jobs[0])?.part ? 1.4 : 0.4);
  }
}

async function use(hand: Hand, map: levelStepMap, { work }: Job, mark: string) {
  const layers = layersOf(work)
    .flatMap((name) => map.named(name))
    .filter(({ state }) => !state.isOver);
  const tool = map.showItemNode.children.find(({ name, active }) => name === work.tool && active) ?? null;
  const item = tool?.state.tss as levelScratchToolItem | undefined;
  const isThere = (thing: Node) => (work.reveals || work.places ? !thing.active : !work.removes || !thing.state.isOver);
  const things = map.named(work.touches ?? work.passes ?? work.removes ?? work.reveals ?? work.places).filter(isThere);
  const goals = layers.map((layer) => ({
    colour: item?.colours.find((name) => layer.name.includes(name)),
    points: lines(layer, Math.min(...Object.values(brushSize(map.brushFor(layer))))),
  }));
  const grip = new Grip(hand, tool, tool?.toWorld() ?? goals[0]!.points[0]!);
  const total = goals.reduce((sum, { points }) => sum + points.length, 0);
  let count = 0;
  for (const { colour, points } of goals) {
    if (colour) grip.go(map.boxNode!.child(`${work.tool}/${colour}`)!.toWorld());
    for (const point of points) {
      grip.go(point);
      if (mark && ++count > total / 2) {
        await hand.mark(mark);
        mark = '';
      }
    }
  }
  for (const thing of work.places ? things.slice(0, 1) : things) {
    grip.go(thing.toWorld());
    if (mark) await hand.mark(mark);
    mark = '';
  }
  grip.release();
  // What a tool does by itself takes its time.
  if (work.acts) hand.wait(3);
}
