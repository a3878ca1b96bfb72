// The scratch layer: strokes wipe it away or paint it in. It also measures how much of the layer the strokes have
// covered.

import {
  angleBetween,
  type Brush,
  brushSize,
  Component,
  countVisible,
  distance,
  Ink,
  log,
  look,
  Mask,
  type Node,
  OneFinger,
  oval,
  type Point,
  polar,
  type Size,
  Sprite,
  strokeCovers,
  type Touch,
  type UprightBrush,
  WHITE,
} from '../../../engine';
import { Common } from '../../../script/framework/utils/Common';

declare module '../../../engine/node' {
  interface NodeState {
    /** How many sample points of the complete layer are visible. The progress of strokes is measured against this. */
    pixelsLen?: number;
    /** Nodes that cover parts of the layer. Players cannot reach these parts, so they do not count. */
    covers?: Node[];
  }
}

/**
 * The largest rest of a layer that players cannot see, in percent of the layer. The rest is only invisible if all its
 * spots are also thinner than `SLIVER_UNITS`.
 */
const LITTLE_PERCENT = 20;
const SLIVER_UNITS = 10;
/** `glanceAt` only checks every eighth column and row. */
const GLANCE_STEP = 8;
/** Distance between two puffs of a spray, as a share of the shorter side of the brush. */
const PUFFS = 0.45;

interface Cell {
  rect: Point & Size;
  isHit: boolean;
}

export class Scratch_ticket extends Component {
  /** The child "ticket_mask". If it is inverted, strokes wipe its pictures away; otherwise they paint them in. */
  maskNode!: Mask;
  _CALC_RECT_WIDTH = 50;
  _CLEAR_LINE_WIDTH = 50;
  _rect: UprightBrush | null = null;
  private polygonPointsList: Cell[] = [];
  /** The current end of the stroke. */
  private last: Point | null = null;
  private lastPuffs: Point | null = null;
  private ownTouch = false;
  /** With `ownTouch`, the finger that draws. */
  private readonly finger = new OneFinger(this);

  /** Resets the layer. With `ownTouch`, a finger on the layer draws without a tool. */
  onInit(cellSize: number, brushWidth: number, rect: UprightBrush | null = null, ownTouch = false) {
    this._CALC_RECT_WIDTH = cellSize;
    this._CLEAR_LINE_WIDTH = brushWidth;
    this._rect = rect;
    this.listen(ownTouch);
    this.reset();
  }

  reset() {
    const { node, maskNode } = this;
    const side = this._CALC_RECT_WIDTH;
    maskNode.ink ??= new Ink(node.size);
    maskNode.ink.clear();
    this.last = null;
    this.finger.letGo();
    this.polygonPointsList = [];
    for (let x = 0; x < node.width; x += side) {
      for (let y = 0; y < node.height; y += side) {
        const rect = { x: x - node.width / 2, y: y - node.height / 2, width: side, height: side };
        this.polygonPointsList.push({ rect, isHit: false });
      }
    }
  }

  /** Continues the stroke to a point in world coordinates. Returns whether it covered new cells. */
  setClearMask(worldPoint: Point): boolean {
    return this.draw(this.node.toLocal(worldPoint));
  }

  /** Adds puffs of random size along both sides of the stroke: spray has no straight edges. */
  spatter(worldPoint: Point) {
    const point = this.node.toLocal(worldPoint);
    const { width, height } = brushSize(this._rect ?? this._CLEAR_LINE_WIDTH);
    const narrow = Math.min(width, height);
    const from = this.lastPuffs;
    if (from && distance(from, point) < narrow * PUFFS) return;
    this.lastPuffs = point;
    if (!from || distance(from, point) > narrow) return;
    for (const side of [-90, 90]) {
      const aside = polar(0.4, angleBetween(from, point) + side);
      const puff = { x: point.x + aside.x * width, y: point.y + aside.y * height };
      const share = Common.randomNumBoth(40, 90) / 100;
      this.maskNode.ink!.draw({ from: puff, to: puff, brush: oval(width * share, height * share) });
    }
  }

  private draw(point: Point): boolean {
    const brush: Brush = this._rect ?? this._CLEAR_LINE_WIDTH;
    if (!this.reaches(point, brush)) {
      this.last = null;
      return false;
    }
    const stroke = { from: this.last ?? point, to: point, brush };
    this.last = point;
    this.maskNode.ink!.draw(stroke);
    const { width, height } = this.node;
    let isFresh = false;
    for (const cell of this.polygonPointsList) {
      if (cell.isHit) continue;
      // Cells can extend beyond the layer. So check the middle of the cell's part inside the layer. Strokes close to
      // this point also count, because the cell then looks wiped.
      const { rect } = cell;
      const x = (rect.x + Math.min(rect.x + rect.width, width / 2)) / 2;
      const y = (rect.y + Math.min(rect.y + rect.height, height / 2)) / 2;
      cell.isHit = strokeCovers(stroke, x, y, rect.width / 4);
      isFresh ||= cell.isHit;
    }
    return isFresh;
  }

  /** Whether the brush touches the layer. A stroke ends where it leaves the layer. */
  private reaches({ x, y }: Point, brush: Brush) {
    const { width, height } = brushSize(brush);
    return Math.abs(x) < (this.node.width + width) / 2 && Math.abs(y) < (this.node.height + height) / 2;
  }

  /** Ends the stroke and returns the progress. */
  touchEndEvent(): number {
    this.last = null;
    return this.calcProgress();
  }

  /** Returns the share of cells that strokes have covered, in percent. */
  calcProgress(): number {
    const cells = this.polygonPointsList;
    return cells.length ? (cells.filter(({ isHit }) => isHit).length / cells.length) * 100 : 0;
  }

  touchStartEvent(touch: Touch) {
    this.draw(touch.in(this.node));
  }

  touchMoveEvent(touch: Touch) {
    this.draw(touch.in(this.node));
  }

  begin(touch: Touch) {
    this.last = null;
    this.touchStartEvent(touch);
  }

  follow(touch: Touch) {
    this.touchMoveEvent(touch);
  }

  release() {
    this.touchEndEvent();
  }

  /** Sets whether a finger on the layer draws without a tool. Keeps the strokes. */
  listen(ownTouch: boolean) {
    if (ownTouch === this.ownTouch) return;
    this.ownTouch = ownTouch;
    this.last = null;
    if (ownTouch) this.finger.listen(this.node);
    else this.finger.ignore(this.node);
  }
}

/** Resets a layer and counts the visible samples of its complete picture, so that its progress can be measured. */
export function setPixelsLen(layer: Node, size: number) {
  const ticket = layer.getComponent(Scratch_ticket)!;
  ticket.onInit(size, size);
  countWhole(layer);
}

/** Counts the visible samples of the complete layer, ignoring strokes. Does nothing if they are already known. */
export function countWhole(layer: Node) {
  if (layer.state.pixelsLen) return;
  const { maskNode } = layer.getComponent(Scratch_ticket)!;
  const { masking } = maskNode;
  maskNode.masking = false;
  layer.state.pixelsLen = countVisible(layer, layer.state.covers);
  maskNode.masking = masking;
}

/**
 * Returns how much of a layer is visible now, in percent of the whole layer. If the layer has no picture, returns the
 * value of a finished layer.
 */
export function ticketPixelProgress(layer: Node): number {
  countWhole(layer);
  const { pixelsLen = 0, covers } = layer.state;
  const { inverted } = layer.getComponent(Scratch_ticket)!.maskNode;
  const progress = pixelsLen ? (countVisible(layer, covers) / pixelsLen) * 100 : inverted ? 0 : 100;
  log.info('---progerss---', progress);
  return progress;
}

/**
 * Returns roughly how much of a layer is visible, in percent. Cheap enough to be called while the player is rubbing.
 */
export function glanceAt(layer: Node): number {
  countWhole(layer);
  const { pixelsLen = 0, covers } = layer.state;
  return pixelsLen ? (countVisible(layer, covers, GLANCE_STEP) * (GLANCE_STEP / 2) ** 2 * 100) / pixelsLen : 0;
}

/**
 * Whether a layer is completely wiped or painted. After wiping, at most `threshold` percent of the layer may still be
 * visible. After painting, at least `threshold` percent must be visible. The layer is also complete if the rest is too
 * thin to be seen.
 */
export function isComplete(layer: Node, threshold: number): boolean {
  const { inverted } = layer.getComponent(Scratch_ticket)!.maskNode;
  const progress = ticketPixelProgress(layer);
  if (inverted ? progress <= threshold : progress >= threshold) return true;
  return (inverted ? progress : 100 - progress) <= LITTLE_PERCENT && thickestLeft(layer).size < SLIVER_UNITS;
}

/** Returns the largest square that is still to be wiped or painted: its middle, in the layer's space, and its size. */
export function thickestLeft(layer: Node): Point & { size: number } {
  const { maskNode } = layer.getComponent(Scratch_ticket)!;
  const { inverted } = maskNode;
  // Invert the mask of a painted layer, so that `look` finds the area without strokes.
  maskNode.inverted = true;
  const { columns, rows, seen } = look(layer, 2, layer.state.covers);
  maskNode.inverted = inverted;
  const { left, top } = layer.box();
  const best = { x: 0, y: 0, size: 0 };
  // For each sample of the row above: the side of the largest full square that has this sample as its lower right
  // corner.
  let above = new Uint16Array(columns + 1);
  for (let row = 0; row < rows; row++) {
    const sides = new Uint16Array(columns + 1);
    for (let column = 0; column < columns; column++) {
      if (!seen[row * columns + column]) continue;
      const side = Math.min(sides[column]!, above[column]!, above[column + 1]!) + 1;
      sides[column + 1] = side;
      if (side * 2 > best.size)
        Object.assign(best, { x: left + column * 2 - side + 1, y: top - row * 2 + side - 1, size: side * 2 });
    }
    above = sides;
  }
  return best;
}

/** Creates a scratch layer for a scene. Strokes wipe its pictures away, or paint them in if `inverted` is false. */
export function scratchLayer(layer: Node, inverted: boolean, ...pictures: Node[]): Node {
  for (const node of pictures)
    if (node instanceof Sprite && node.picture && node.picture !== WHITE && node.picture.data.cover === undefined)
      log.error(`${layer.name}: "${node.picture.name}" needs \`cover: true\`, otherwise its transparent corners count`);
  const maskNode = new Mask('ticket_mask', { ...layer.size, inverted });
  maskNode.ink = new Ink(layer.size);
  return layer.add(maskNode.add(...pictures)).with(Scratch_ticket, { maskNode });
}
