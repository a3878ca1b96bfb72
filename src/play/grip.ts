// Fingers on the screen, and the lines along which they rub.

import { distance, look, type Node, type Point, pointBetween, type Size, world } from '../engine';
import { ticketOf } from '../gameform/script/bench/layers';
import type { levelScratchToolItem } from '../gameform/script/bench/levelScratchToolItem';
import { LOWEST } from '../gameform/script/level/sight';

export const FRAME = 1 / 30;
/** How far a quick finger moves in one frame. */
const STRIDE = 40;
/** Distance between the points that `mostLeft` examines. */
const STEP = 16;

let fingers = 0;

/** Runs the game for this time. */
export function pass(seconds: number) {
  for (let left = seconds; left > 1e-9; left -= FRAME) world.step(Math.min(FRAME, left));
}

const isInWindow = ({ x, y }: Point) => x >= 0 && y >= 0 && x <= world.view.width && y <= world.view.height;

/** Returns the nearest point that players can touch on every phone: on the screen and above `LOWEST`. */
export function inWindow({ x, y }: Point): Point {
  const { width, height } = world.view;
  return { x: Math.min(width - 4, Math.max(4, x)), y: Math.min(height - 4, Math.max(LOWEST, y)) };
}

export class Finger {
  private readonly id = ++fingers;

  constructor(private at: Point) {
    // Outside of the window there is nothing to touch.
    if (isInWindow(at)) world.fingers.start(this.id, at);
    pass(FRAME);
  }

  get place() {
    return this.at;
  }

  glide({ x, y }: Point) {
    const from = this.at;
    const steps = Math.max(1, Math.ceil(Math.hypot(x - from.x, y - from.y) / STRIDE));
    for (let i = 1; i <= steps; i++) {
      this.at = { x: from.x + ((x - from.x) * i) / steps, y: from.y + ((y - from.y) * i) / steps };
      world.fingers.move(this.id, this.at);
      pass(FRAME);
    }
  }

  lift(pause = 0.3) {
    world.fingers.end(this.id, this.at);
    pass(pause);
  }
}

/**
 * A finger that holds a tool. Callers say where the tool's tip should go. Without a tool, the finger itself is the tip.
 */
export class Grip {
  private readonly finger: Finger;
  private readonly tip: Node | null;

  constructor(
    private readonly tool: Node | null,
    start: Point,
  ) {
    this.tip = tool && (tool.child('trigger') ?? tool);
    this.finger = new Finger(inWindow(start));
    // Keep the finger on the spot for another frame.
    this.finger.glide(this.finger.place);
  }

  /** Moves the tip to a point. If the straight way is dangerous, takes a detour. */
  go(target: Point) {
    const from = this.tip?.toWorld() ?? this.finger.place;
    const round = (y: number) => [
      { x: from.x, y: from.y + y },
      { x: target.x, y: target.y + y },
    ];
    const corners: Point[][] = [
      [],
      [{ x: target.x, y: from.y }],
      [{ x: from.x, y: target.y }],
      ...[40, -40, 70, -70, 110, -110].map(round),
    ];
    const way = corners.find((corner) => !this.hurts([from, ...corner, target])) ?? [];
    for (const point of [...way, target]) this.move(point);
  }

  /** Whether the tip would pass a danger zone on its way through these points. */
  hurts(points: Point[]) {
    const item = this.tool?.state.tss as levelScratchToolItem | undefined;
    const zones = item?.dangers ?? [];
    if (!zones.length) return false;
    return points.some((to, i) => {
      const from = points[i - 1] ?? to;
      const steps = Math.ceil(distance(from, to) / 10) + 1;
      return Array.from({ length: steps }, (_, n) => pointBetween(from, to, n / steps)).some((point) =>
        zones.some((zone) => zone.contains(point)),
      );
    });
  }

  private move(target: Point) {
    // Tools turn in the hand, so look up the position of the tip before each move.
    const { place } = this.finger;
    const from = this.tip?.toWorld() ?? place;
    this.finger.glide(inWindow({ x: place.x + target.x - from.x, y: place.y + target.y - from.y }));
  }

  release() {
    this.finger.lift();
  }
}

/**
 * Returns the ends of lines that cover the unfinished part of a scratch layer. The lines run back and forth. The
 * distance between them is slightly less than the height of the brush.
 */
export function linesLeft(layer: Node, brush: number): Point[] {
  const { maskNode } = ticketOf(layer);
  const isWiped = maskNode.inverted;
  // Invert the mask of a painted layer for a moment: an inverted mask shows what is left to do.
  maskNode.inverted = true;
  const { columns, rows, seen } = look(layer, 2, layer.state.covers);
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

/** Returns the point where one press of the brush removes the largest part of a wiped layer. */
export function mostLeft(layer: Node, brush: Size): Point {
  const { columns, rows, seen } = look(layer, STEP, layer.state.covers);
  const { left, top } = layer.box();
  const [wide, high] = [Math.floor(brush.width / STEP), Math.floor(brush.height / STEP)];
  let [most, best] = [-1, { x: 0, y: 0 }];
  for (let row = 0; row <= Math.max(0, rows - high); row += 2)
    for (let column = 0; column <= Math.max(0, columns - wide); column += 2) {
      let count = 0;
      for (let y = row; y < Math.min(rows, row + high); y++)
        for (let x = column; x < Math.min(columns, column + wide); x++) count += seen[y * columns + x]!;
      if (count <= most) continue;
      most = count;
      best = { x: left + (column + wide / 2) * STEP, y: top - (row + high / 2) * STEP };
    }
  return layer.toWorld(best);
}

/** Returns the ends of lines that cover an area from top to bottom. They run alternately to the right and left. */
export function linesOver(area: Node, gap: number): Point[] {
  const { left, right, top, bottom } = area.box();
  const count = Math.max(1, Math.ceil((top - bottom) / gap));
  return Array.from({ length: count }, (_, line) => {
    const y = top - ((line + 0.5) * (top - bottom)) / count;
    const ends = [area.toWorld({ x: left, y }), area.toWorld({ x: right, y })];
    return line % 2 ? ends.reverse() : ends;
  }).flat();
}
