// Rubbish. The player drops it at the edge of the screen, or into the bin if there is one. Then the rubbish flies out
// of sight and counts.

import { by, call, type Figure, hide, inTurn, meet, type Node, type Point, run, within, world } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { Level } from '../level/Level';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';
import { type Missing, meFirst } from './missing';

/** How far rubbish hops towards the side of the screen. The short hop keeps the rubbish within reach. */
const OFF_UNITS = 90;

export class levelDropItem<Map extends Level = Level> extends levelItem<Map, Pick<LevelItemData, 'uuid'>> {
  /** Returns the node that the player has to deal with before the rubbish can be thrown away. */
  missing: Missing = () => null;
  /**
   * The item is thrown away if it is dropped at most this far from the edge of the screen. The distance is measured
   * from the middle of the item, in level units. By default, the item's box must touch the edge.
   */
  band?: number;
  /**
   * Where the item goes after a drop that does not throw it away. 'home': its first position. 'back': its position
   * before the drag.
   */
  missGoes: 'home' | 'back' | 'stays' = 'stays';
  /**
   * An item that is dropped in this area stays there, whatever `missGoes` says. This does not apply to an item that
   * lies on another one.
   */
  ground?: () => Node;
  /** The bin. Rubbish that is dropped on it is thrown away. */
  bin?: () => Node | null | undefined;
  /** A figure that likes this rubbish, and eats it when it is dropped on the figure. */
  eater?: () => Figure;
  /** The area that has to be cleared. Rubbish that is dropped outside of it is thrown away. */
  clears?: () => Node;
  /** Whether the `eater` has eaten the item. */
  isEaten = false;

  protected override canMove() {
    return !this.isPutOver;
  }

  override firstMissing() {
    return this.isPutOver ? null : this.missing(this, null);
  }

  /** Without a bin, rubbish hops towards the nearer side of the screen. */
  override get wayAside() {
    return this.bin?.() ? 0 : Math.sign(this.measures.x) * OFF_UNITS;
  }

  override get destination() {
    const { node } = this;
    const bin = this.bin?.();
    if (bin) return bin.inSpaceOf(node.parent!);
    const { x, y } = node.toWorld();
    return node.parent!.toLocal({ x: x < world.view.width / 2 ? 0 : world.view.width, y });
  }

  protected override dropped() {
    const eater = this.eaterHere();
    const way = eater ? this.wayTo(eater) : (this.wayOut() ?? this.wayFromBin() ?? this.wayFromBeside());
    if (!way) return this.miss();
    const missing = this.missing(this, null);
    if (missing) {
      this.miss();
      return meFirst(this, missing);
    }
    if (eater) this.feed(eater);
    this.leave(way);
  }

  private feed(eater: Figure) {
    this.isEaten = true;
    if (eater.motion === 'cheer') return;
    const after = eater.motion === 'sleep' ? 'sleep' : 'idle';
    eater.play('cheer', 1, () => eater.play(after, 0));
  }

  private miss() {
    if (this.missGoes === 'stays' || this.rests()) return;
    if (this.missGoes === 'home') this.goHome();
    else this.goBack();
  }

  private rests() {
    const { node, map } = this;
    const ground = this.ground?.();
    if (!ground || !within(node, ground.inSpaceOf(node.parent!), ground)) return false;
    const liesOn = (other: Node) => other !== node && other.activeInHierarchy && meet(node, other);
    return !map.things.some((other) => !other.state.tss?.isPutOver && liesOn(other));
  }

  /** Lets the item fly out of sight, and then counts it. */
  protected leave(way: Point) {
    this.isPutOver = true;
    run(
      this.node,
      inTurn(
        by(0.25, way),
        hide,
        call(() => this.report(true)),
      ),
    );
  }

  /**
   * Returns the item's position (`x`, `y`), the right and upper edges of the window, and half the item's size (`w`,
   * `h`). All are in level units, measured from the middle of the window.
   */
  private get measures() {
    const { node } = this;
    const { view_scale } = Lite.myGame;
    const { x, y } = node.toWorld();
    const [right, top] = [world.view.width / 2 / view_scale, world.view.height / 2 / view_scale];
    return { x: x / view_scale - right, y: y / view_scale - top, right, top, w: node.width / 2, h: node.height / 2 };
  }

  /** Returns how far the item has to move to be out of sight, or null if it is not at an edge. */
  private wayOut(): Point | null {
    const { x, y, right, top, w, h } = this.measures;
    const { band } = this;
    const [nearX, nearY] = band === undefined ? [w, h] : [band, band];
    if (x + nearX >= right) return { x: right + w - x, y: 0 };
    if (x - nearX <= -right) return { x: -(right + w + x), y: 0 };
    if (y + nearY >= top) return { x: 0, y: top + h - y };
    if (y - nearY <= -top) return { x: 0, y: -(top + h + y) };
    return null;
  }

  /** Returns the shortest way out of sight if the item was dropped beside the area that has to be cleared. */
  private wayFromBeside(): Point | null {
    const table = this.clears?.();
    if (!table || within(this.node, table.inSpaceOf(this.node.parent!), table)) return null;
    const { x, y, right, top, w, h } = this.measures;
    const [overX, overY] = [right + w - Math.abs(x), top + h - Math.abs(y)];
    return overX < overY ? { x: x < 0 ? -overX : overX, y: 0 } : { x: 0, y: y < 0 ? -overY : overY };
  }

  private eaterHere(): Figure | null {
    const eater = this.eater?.();
    return eater && meet(this.node, eater) ? eater : null;
  }

  private wayTo(eater: Figure): Point {
    const { x, y } = eater.inSpaceOf(this.node.parent!);
    return { x: x - this.node.x, y: y + 60 - this.node.y };
  }

  /** Returns the way into the bin if the item was dropped on it. */
  private wayFromBin(): Point | null {
    const bin = this.bin?.();
    if (!bin) return null;
    const { node } = this;
    const { x, y } = bin.inSpaceOf(node.parent!);
    return within(node, { x, y }, bin) ? { x: x - node.x, y: y - node.y } : null;
  }
}
