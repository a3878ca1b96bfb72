// The scratch layer: strokes wipe it away or paint it in, and it tells how much of it they have covered.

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
  type Point,
  polar,
  type Size,
  Sprite,
  strokeCovers,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  WHITE,
} from '../../../engine';
import { Common } from '../../../script/framework/utils/Common';

declare module '../../../engine/node' {
  interface NodeState {
    /** What can be seen of a whole scratch layer, in samples. */
    pixelsLen?: number;
    /** What lies over a scratch layer: nobody can reach under it, so nothing there counts. */
    covers?: Node[];
  }
}

/** So little that is left, and all of it so thin, can't be told from the rest. */
const LITTLE_PERCENT = 20;
const SLIVER_UNITS = 10;
/** A glance leaves out most columns and rows. */
const GLANCE_STEP = 8;
/** From one puff of a spray to the next, as a share of the brush. */
const PUFFS = 0.45;

interface Cell {
  rect: Point & Size;
  isHit: boolean;
}

export class Scratch_ticket extends Component {
  /** The child "ticket_mask": inverted, the strokes wipe its pictures away; otherwise they paint them in. */
  maskNode!: Mask;
  _CALC_RECT_WIDTH = 50;
  _CLEAR_LINE_WIDTH = 50;
  _rect: Size | null = null;
  private polygonPointsList: Cell[] = [];
  /** The end of the current stroke. */
  private last: Point | null = null;
  private lastPuffs: Point | null = null;
  private ownTouch = false;
  /** The finger that draws, with `ownTouch`; others change nothing. */
  private finger: Touch | null = null;

  /** Starts the layer anew. With `ownTouch` the finger itself draws. */
  onInit(cellSize: number, brushWidth: number, rect: Size | null = null, ownTouch = false) {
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
    this.last = this.finger = null;
    this.polygonPointsList = [];
    for (let x = 0; x < node.width; x += side) {
      for (let y = 0; y < node.height; y += side) {
        const rect = { x: x - node.width / 2, y: y - node.height / 2, width: side, height: side };
        this.polygonPointsList.push({ rect, isHit: false });
      }
    }
  }

  /** Draws the brush at a point of the world, on from where the stroke was. Answers whether it came to a fresh spot. */
  setClearMask(worldPoint: Point): boolean {
    return this.draw(this.node.toLocal(worldPoint));
  }

  /** What is sprayed has no straight edge: puffs of any size grow along both sides of the stroke. */
  spatter(worldPoint: Point) {
    const point = this.node.toLocal(worldPoint);
    const { height } = brushSize(this._rect ?? this._CLEAR_LINE_WIDTH);
    const from = this.lastPuffs;
    if (from && distance(from, point) < height * PUFFS) return;
    this.lastPuffs = point;
    if (!from || distance(from, point) > height) return;
    for (const side of [-90, 90]) {
      const aside = polar(height * 0.4, angleBetween(from, point) + side);
      const puff = { x: point.x + aside.x, y: point.y + aside.y };
      this.maskNode.ink!.draw({ from: puff, to: puff, brush: height * (Common.randomNumBoth(40, 90) / 100) });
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
      // The middle of what lies within the layer; a stroke close by counts, as it looks wiped.
      const { rect } = cell;
      const x = (rect.x + Math.min(rect.x + rect.width, width / 2)) / 2;
      const y = (rect.y + Math.min(rect.y + rect.height, height / 2)) / 2;
      cell.isHit = strokeCovers(stroke, x, y, rect.width / 4);
      isFresh ||= cell.isHit;
    }
    return isFresh;
  }

  /** Whether the brush reaches the layer; a stroke that leaves it ends. */
  private reaches({ x, y }: Point, brush: Brush) {
    const { width, height } = brushSize(brush);
    return Math.abs(x) < (this.node.width + width) / 2 && Math.abs(y) < (this.node.height + height) / 2;
  }

  /** Ends the stroke and answers the progress. */
  touchEndEvent(): number {
    this.last = null;
    return this.calcProgress();
  }

  /** The share of cells that strokes have covered, in percent. */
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

  private begin(touch: Touch) {
    if (this.finger) return;
    this.finger = touch;
    this.touchStartEvent(touch);
  }

  private follow(touch: Touch) {
    if (touch === this.finger) this.touchMoveEvent(touch);
  }

  private release(touch: Touch) {
    if (touch !== this.finger) return;
    this.finger = null;
    this.touchEndEvent();
  }

  private listen(ownTouch: boolean) {
    if (ownTouch === this.ownTouch) return;
    this.ownTouch = ownTouch;
    const { node } = this;
    if (ownTouch) {
      node.on(TOUCH_START, this.begin, this);
      node.on(TOUCH_MOVE, this.follow, this);
      node.on(TOUCH_END, this.release, this);
      node.on(TOUCH_CANCEL, this.release, this);
    } else for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) node.off(type, undefined, this);
  }
}

/** Prepares a layer to be measured: the whole picture is counted once, whatever kind of layer it is. */
export function setPixelsLen(layer: Node, size: number) {
  const ticket = layer.getComponent(Scratch_ticket)!;
  ticket.onInit(size, size);
  countWhole(layer);
}

/** Counts the layer as its total, whatever strokes have done to it, unless it has one. */
export function countWhole(layer: Node) {
  if (layer.state.pixelsLen) return;
  const { maskNode } = layer.getComponent(Scratch_ticket)!;
  const { masking } = maskNode;
  maskNode.masking = false;
  layer.state.pixelsLen = countVisible(layer, layer.state.covers);
  maskNode.masking = masking;
}

/** What can be seen of a layer now, in percent of the whole. A layer without any picture is done from the start. */
export function ticketPixelProgress(layer: Node): number {
  countWhole(layer);
  const { pixelsLen = 0, covers } = layer.state;
  const { inverted } = layer.getComponent(Scratch_ticket)!.maskNode;
  const progress = pixelsLen ? (countVisible(layer, covers) / pixelsLen) * 100 : inverted ? 0 : 100;
  log.info('---progerss---', progress);
  return progress;
}

/** Roughly what can be seen of a layer, in percent of the whole: a glance that costs hardly anything, even at work. */
export function glanceAt(layer: Node): number {
  countWhole(layer);
  const { pixelsLen = 0, covers } = layer.state;
  return pixelsLen ? (countVisible(layer, covers, GLANCE_STEP) * (GLANCE_STEP / 2) ** 2 * 100) / pixelsLen : 0;
}

/** Wiping is complete at or below its threshold, painting at or above. What nobody sees any more completes itself. */
export function isComplete(layer: Node, threshold: number): boolean {
  const { inverted } = layer.getComponent(Scratch_ticket)!.maskNode;
  const progress = ticketPixelProgress(layer);
  if (inverted ? progress <= threshold : progress >= threshold) return true;
  return (inverted ? progress : 100 - progress) <= LITTLE_PERCENT && thickestLeft(layer).size < SLIVER_UNITS;
}

/** Where most is left to be wiped or painted: the middle and the side of the largest square, in the layer's space. */
export function thickestLeft(layer: Node): Point & { size: number } {
  const { maskNode } = layer.getComponent(Scratch_ticket)!;
  const { inverted } = maskNode;
  // Inverted, a painted layer shows what it still lacks.
  maskNode.inverted = true;
  const { columns, rows, seen } = look(layer, 2, layer.state.covers);
  maskNode.inverted = inverted;
  const { left, top } = layer.box();
  const best = { x: 0, y: 0, size: 0 };
  // For each sample the square of which it is the lower right corner.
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

/** A scratch layer of a scene: its pictures, cut by strokes. */
export function scratchLayer(layer: Node, inverted: boolean, ...pictures: Node[]): Node {
  for (const node of pictures)
    if (node instanceof Sprite && node.picture && node.picture !== WHITE && node.picture.data.cover === undefined)
      log.error(`${layer.name}: "${node.picture.name}" needs \`cover: true\`, or its empty corners count`);
  const maskNode = new Mask('ticket_mask', { ...layer.size, inverted });
  maskNode.ink = new Ink(layer.size);
  return layer.add(maskNode.add(...pictures)).with(Scratch_ticket, { maskNode });
}
