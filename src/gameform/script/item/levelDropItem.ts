// Rubbish: flung over the edge of the screen, or into the bin where there is one, it is gone, and counted.

import { by, call, type Figure, hide, inTurn, meet, type Node, type Point, run, within, world } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { Level } from '../level/Level';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';
import { type Missing, meFirst } from './missing';

/** By itself it gets no farther: a finger still finds it. */
const OFF_UNITS = 90;

export class levelDropItem<Map extends Level = Level> extends levelItem<Map, Pick<LevelItemData, 'uuid'>> {
  /** What has to be seen to before it may go. */
  missing: Missing = () => null;
  /** How near to the edge its middle must come, in the level's own units; without it its box must touch the edge. */
  band?: number;
  /** Where it goes when it is let go anywhere else. */
  missGoes: 'home' | 'back' | 'stays' = 'stays';
  /** Put down there it stays in any case, if it lies on nothing else. */
  ground?: () => Node;
  /** Dropped there it goes too. */
  bin?: () => Node | null | undefined;
  /** Somebody who likes it: given to them it goes, too. */
  eater?: () => Figure;
  /** What has to be clear of it: put down beside this it goes, too. */
  clears?: () => Node;
  /** Somebody has got it who likes it. */
  isEaten = false;

  protected override canMove() {
    return !this.isPutOver;
  }

  override firstMissing() {
    return this.isPutOver ? null : this.missing(this, null);
  }

  /** What has to leave the picture hops towards its nearer side: out there. */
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

  /** Counts it, and lets it fly out of sight. */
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

  /** Everything is measured in the level's own units, from the middle of the window. */
  private get measures() {
    const { node } = this;
    const { view_scale } = Lite.myGame;
    const { x, y } = node.toWorld();
    const [right, top] = [world.view.width / 2 / view_scale, world.view.height / 2 / view_scale];
    return { x: x / view_scale - right, y: y / view_scale - top, right, top, w: node.width / 2, h: node.height / 2 };
  }

  /** How far it still has to go to be out of sight, if it has come to an edge. */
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

  /** The way over the nearest edge, where it was put down beside what it has to be clear of. */
  private wayFromBeside(): Point | null {
    const table = this.clears?.();
    if (!table || within(this.node, table.inSpaceOf(this.node.parent!), table)) return null;
    const { x, y, right, top, w, h } = this.measures;
    const [overX, overY] = [right + w - Math.abs(x), top + h - Math.abs(y)];
    return overX < overY ? { x: Math.sign(x) * overX, y: 0 } : { x: 0, y: Math.sign(y) * overY };
  }

  private eaterHere(): Figure | null {
    const eater = this.eater?.();
    return eater && meet(this.node, eater) ? eater : null;
  }

  private wayTo(eater: Figure): Point {
    const { x, y } = eater.inSpaceOf(this.node.parent!);
    return { x: x - this.node.x, y: y + 60 - this.node.y };
  }

  /** The way into the bin, where it was let go over one. */
  private wayFromBin(): Point | null {
    const bin = this.bin?.();
    if (!bin) return null;
    const { node } = this;
    const { x, y } = bin.inSpaceOf(node.parent!);
    return within(node, { x, y }, bin) ? { x: x - node.x, y: y - node.y } : null;
  }
}
