// The strips of yoghurt. To roll up a strip, the player pushes the shovel along it, from either end. Then the roll can
// be put into the bowl.

import {
  backOut,
  by,
  clamp,
  distance,
  leap,
  type Node,
  type Point,
  run,
  Sprite,
  set,
  stop,
  to,
  together,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { PITCH, SHEET } from './places';
import type { levelMap65 } from './rules';

/**
 * The shovel pushes each strip whose middle is at most this far from the middle of the shovel's edge. Usually, these
 * are two strips at once.
 */
const WIDE = PITCH * 0.95;
/** The roll jumps to the shovel if the shovel is ahead by at most this share of the strip. */
const AHEAD = 0.45;
/**
 * If the shovel is behind the roll, or farther ahead than `AHEAD`, the strip rolls up more slowly: by this share of the
 * shovel's movement. Therefore, rubbing to and fro in the middle of the strips also works, but takes longer.
 */
const LAZY = 0.3;
/** When more than this share of a strip is rolled up, the rest rolls up by itself. */
const ENOUGH = 0.85;
/** A roll that is dropped this close to the bowl goes into it. */
const BOWL_REACH = 150;

export class Strip extends levelPutItem {
  /** The share that is rolled up, from 0 to 1. */
  rolled = 0;
  isRolled = false;
  shovel!: Node;
  bowl!: Node;
  /** 1 if the strip is rolled upwards, -1 if downwards, and 0 before the first push. */
  private way: 1 | -1 | 0 = 0;
  /** The position of the shovel's edge on this strip at the previous push. */
  private last: Point | null = null;

  override tilts = false;
  override putDepth = 'as the place' as const;
  override homeDepth = null;
  override inHand = { scale: 1.15 };
  override stuck = () => (this.isRolled ? null : this.shovel);
  override hits = (item: Node) => distance(this.bowl.inSpaceOf(item.parent!), item) < BOWL_REACH;

  /** Lets the roll jump into the bowl by itself. Called after the player has put another roll there. */
  jumpIn() {
    const { node, freePlace } = this;
    if (!freePlace || !this.isRolled || this.isPutOver || this.isHeld) return;
    const start = node.toWorld();
    // The player may have touched the roll just now, so that it is still gliding back.
    stop(node);
    this.put(freePlace);
    const from = node.parent!.toLocal(start);
    const way = { x: node.x - from.x, y: node.y - from.y };
    run(node, set(from), together(by(0.3, way), leap(60, 0.3)));
  }

  /**
   * Pushes the strip with the shovel's edge, which is at `tip`. Returns false if the edge misses the strip, or if the
   * strip is already rolled up.
   */
  push(tip: Point): boolean {
    if (this.isRolled) return false;
    const spot = this.node.toLocal(tip);
    const end = spot.y / SHEET.height + 0.5;
    if (Math.abs(spot.x) > WIDE || end < -0.2 || end > 1.2) {
      this.last = null;
      return false;
    }
    this.way ||= end < 0.5 ? 1 : -1;
    const shareAt = ({ y }: Point) => clamp(0.5 + (this.way * y) / SHEET.height, 0, 1);
    const from = this.last ?? spot;
    const at = shareAt(spot);
    if (at > this.rolled && shareAt(from) <= this.rolled + AHEAD) this.rolled = at;
    else this.rolled += (distance(from, spot) / SHEET.height) * LAZY;
    this.last = spot;
    this.draw();
    if (this.rolled > ENOUGH) this.finish();
    return true;
  }

  private draw() {
    const { node, rolled, way } = this;
    const band = node.child('条') as Sprite;
    band.set({ fill: 1 - rolled, fillFrom: way > 0 ? 'top' : 'bottom' });
    const roll = node.child('滚')!;
    roll.set({ active: rolled > 0.03, y: way * (rolled - 0.5) * SHEET.height, scaleY: 0.5 + rolled * 0.7 });
  }

  /** Turns the strip into an upright roll, which can be put into the bowl. */
  private finish() {
    const { node, way } = this;
    this.isRolled = true;
    Lite.audio.playAudio('卷好');
    for (const child of node.children) child.active = false;
    const spot = { x: node.x, y: way * SHEET.height * 0.36 };
    node.set({ ...spot, width: PITCH, height: PITCH });
    this.onChangeInitPos(spot);
    const roll = new Sprite('卷', pic('卷'), { color: (node.child('条') as Sprite).color });
    node.add(roll);
    run(roll, set({ scale: 0.4 }), to(0.3, { scale: 1 }, backOut));
  }
}

/** The wide shovel. It rolls up all strips that it touches. */
export class Roller extends levelScratchToolItem<levelMap65> {
  protected override does(): boolean {
    const tip = this.tip.toWorld();
    return this.map.strips.filter((strip) => strip.push(tip)).length > 0;
  }

  protected override isDone(): boolean {
    return this.map.strips.every(({ isRolled }) => isRolled);
  }
}
