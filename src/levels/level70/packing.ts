// Items that are packed into the cells of the lunch box. An item can be put down only where all cells below it are
// free. A tap sends an item back to its first position, and turns it if `turns` is set.

import { meet, type Node, type Point, stop, type Touch, within } from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { levelItem } from '../../gameform/script/item/levelItem';
import { type Missing, meFirst } from '../../gameform/script/item/missing';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { CELL, type Packed, packedAt } from './places';
import type { levelMap70 } from './rules';

export class levelPutItem70 extends levelItem<levelMap70> {
  override inHand = { scale: 1 };
  /** The second half of a double tap does not turn the item again. */
  override tapped = (_item: levelItem, { isDouble }: Touch) => this.turn(isDouble ? 0 : this.turns);
  /** Degrees by which a tap turns the item. */
  turns = 0;
  /** Returns the item that the player has to use first. Until then, this item does not count, even in the box. */
  missing: Missing = () => null;
  /** Whether the item counts only if it stands upright or upside down. */
  isUpright = false;
  /** The cells that the item covers. */
  private cells: readonly Node[] = [];
  /** The cells that the item covered before it was picked up. */
  private before: readonly Node[] = [];

  get isLaid() {
    return this.cells.length > 0;
  }

  /** The nodes that mark the middle of each cell that the item needs. */
  protected get blocks(): readonly Node[] {
    return this.node.children.filter(({ name }) => name === 'xiaobaikuai');
  }

  /**
   * Limits touches to the cells of the item, because its bounding box may also contain other items. The cells overlap
   * slightly, so that the lines between them receive touches, too. A packed item does not take touches beside it.
   */
  override onLoad() {
    super.onLoad();
    const reach = this.node.reach!;
    this.node.reach = () => (this.isLaid ? 1 : reach());
    const size = { width: CELL + 1, height: CELL + 1 };
    this.node.hitTest = (point) => this.blocks.some((block) => within(point, block, size));
  }

  protected override canMove() {
    return !this.map.isBusy && super.canMove();
  }

  private get counts() {
    return !this.missing(this, null) && !this.liesAcross;
  }

  /** Whether the item has to be turned before it counts. */
  get liesAcross() {
    return this.isUpright && this.node.angle % 180 !== 0;
  }

  /** The guiding hand taps the item until the player does. */
  askToBeTurned() {
    if (!this.node.child('pointer')) pointAt(this.node, TAPS);
  }

  override firstMissing() {
    return this.isPutOver ? null : this.missing(this, null);
  }

  /**
   * The item's position when everything is packed. If the player has to tap the item first, this is its current
   * position. The tap turns the item, or takes it out of the box.
   */
  override get destination() {
    if (this.liesAcross || this.isLaid) return this.node.position;
    return this.map.view.inSpaceOf(this.node.parent!, packedAt(this.node.name as Packed));
  }

  /** The item that covers the cells where this one belongs. */
  get intruder(): Node | undefined {
    const { x, y } = packedAt(this.node.name as Packed);
    const spots = this.blocks.map((block) => this.map.view.toWorld({ x: x + block.x, y: y + block.y }));
    const isThere = (cells: readonly Node[]) => cells.some((cell) => spots.some((spot) => cell.contains(spot)));
    const others = this.map.things.flatMap(({ state: { tss } }) => (tss instanceof levelPutItem70 ? tss : []));
    return others.find((other) => other !== this && isThere(other.cells))?.node;
  }

  // ---- the finger

  override onTouchStart(touch: Touch) {
    this.before = this.cells;
    this.leave();
    super.onTouchStart(touch);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.map.show(this.fit() ?? []);
  }

  override onTouchEnd(touch: Touch) {
    const cells = touch.isInterrupted ? this.formerCells : this.hasMoved(touch) ? this.fit() : null;
    const isOverBox = this.hasMoved(touch) && meet(this.node, this.map.boxNode);
    super.onTouchEnd(touch);
    if (cells) this.lay(cells);
    else this.goHome();
    if (!this.isPutOver && isOverBox && this.liesAcross) this.askToBeTurned();
    else if (!cells && isOverBox && this.map.hasUnprepared) this.map.showDue('move');
    this.map.show([]);
  }

  private turn(degrees: number) {
    this.leave();
    Lite.audio.playAudio('btnClick');
    this.goHome();
    this.node.angle = this.initAngle = (this.initAngle + degrees) % 360;
    this.map.show([]);
  }

  override leaveHand() {
    super.leaveHand();
    this.map.show([]);
  }

  // ---- the cells

  /** Returns the cells below the item if all of them exist and are free. */
  private fit(): readonly Node[] | null {
    const found = new Set<Node>();
    const { blocks } = this;
    for (const block of blocks) {
      const cell = this.map.cells.find((one) => within(block.inSpaceOf(one.parent!), one, one));
      if (!cell || cell.state.lock) return null;
      found.add(cell);
    }
    return blocks.length && found.size === blocks.length ? [...found] : null;
  }

  /** The cells to which the item returns after an interrupted touch. Null if it was not in the box. */
  private get formerCells() {
    const { before } = this;
    return before.length && before.every(({ state }) => !state.lock) ? before : null;
  }

  private lay(cells: readonly Node[]) {
    const { node } = this;
    const space = node.parent!;
    const [from, to] = [this.blocks[0]!, cells[0]!].map((one) => one.inSpaceOf(space)) as [Point, Point];
    node.position = { x: node.x + to.x - from.x, y: node.y + to.y - from.y };
    this.cells = cells;
    for (const cell of cells) cell.state.lock = true;
    Lite.audio.playAudio('物品吸附音效');
    this.count();
    if (this.isPutOver) return;
    const first = this.missing(this, null);
    if (first) this.callFor(first);
    else if (!this.liesAcross) hop(node);
  }

  /** Called when the item was put into the box too early. `first` is the item that the player has to use first. */
  protected callFor(first: Node) {
    meFirst(this, first);
  }

  /** Sends the item back to its first position, out of the box. */
  comeOut() {
    const from = this.node.toWorld();
    stop(this.node);
    this.leave();
    this.goHome();
    this.settle(from);
    this.map.show([]);
  }

  private leave() {
    for (const cell of this.cells) cell.state.lock = false;
    this.cells = [];
    if (!this.isPutOver) return;
    this.isPutOver = false;
    this.report(false);
  }

  private count() {
    if (!this.isLaid || this.isPutOver || !this.counts) return;
    this.isPutOver = true;
    this.report(true);
  }

  /** Counts the item in the box as soon as `missing` returns null. */
  override update() {
    if (!this.isHeld && this.map.isPlaying) this.count();
  }
}
