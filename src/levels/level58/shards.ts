// The tools for the powder: tweezers for the shards, and dishes that keep the two colours apart.

import { angleBetween, clock, distance, type Node, polar, run, type Sprite, stop, type Touch, to } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { DISH, SHARDS } from './places';
import type { levelMap58 } from './rules';

/** Scale of the shards in a dish. */
const IN_DISH = 0.68;
/** The tweezers pick up a shard after the tip has stayed on it for this time. */
const AIMING_SECONDS = 0.08;
/**
 * After holding a shard still for this time, the player has seen its colour. From then on, dropping it into the wrong
 * dish is a mistake.
 */
const SEEING_SECONDS = 0.25;
/** While the tip of the tweezers moves no farther than this, it counts as staying in place. */
const TREMBLE = 12;

/** How far from the middle of its dish a shard still falls into it: while it is carried, and when it is let go. */
const REACH = { carried: DISH * 0.5, dropped: DISH * 0.7 };

/**
 * The tweezers pick up a shard when their tip stays on it. Passing over a shard is not enough.
 *
 * There is one exception: the tweezers may reach a dish without having stayed on a shard. Then they deliver the last
 * shard on their way that belongs in this dish.
 */
export class Tweezers extends levelScratchToolItem<levelMap58> {
  /** The shards that the tip has passed. */
  private met: Node[] = [];
  /** Where the tip stays, since when, and whether it has already picked up a shard there. */
  private stay = { x: 0, y: 0, since: 0, isOver: false };
  private isKnown = false;
  /** Where the carried shard has lain. */
  private gap = { x: 0, y: 0, angle: 0 };

  /** The guiding hand leads the tweezers to a shard, and then to its dish. A shard that was dropped comes first. */
  override get stops() {
    const shard = [this.returned, ...this.map.shards].find((one) => one && !one.state.isOver);
    return shard ? [shard, this.map.dishFor(shard)] : [];
  }

  /**
   * Returns the shard that the player sees under the tip. The gap that the carried shard has left counts as this shard:
   * the tweezers keep it while the tip moves on a little. With empty tweezers, a shard beside the tip will do, too.
   */
  private shardAt(factor: number) {
    const { piece } = this.carried;
    const loose = this.map.shards.filter(({ state }) => !state.isOver);
    const tip = this.tip.inSpaceOf(this.map.named('碎粉')[0]!);
    const isSeen = (shard: Node) => {
      const lies = shard === piece ? this.gap : shard;
      const { x, y } = polar(distance(lies, tip), angleBetween(lies, tip) - lies.angle);
      return (shard as Sprite).picture!.covers(shard.width / 2 + x, shard.height / 2 - y);
    };
    return loose.findLast(isSeen) ?? (piece ? undefined : loose.findLast((shard) => this.isOn(shard, factor)));
  }

  protected override does(): boolean {
    const found = this.shardAt(0.8);
    if (found) this.met.push(found);
    this.offer();
    return false;
  }

  /** Carrying a shard across the wrong dish does no harm, but dropping it there is a mistake. */
  override onTouchEnd(touch: Touch) {
    const piece = touch.isInterrupted ? null : this.carried.piece;
    // The tip may be beside the dish on which the player holds the tweezers.
    const near = [...this.dishesWithin(REACH.carried, this.node), ...this.dishesWithin(REACH.dropped)];
    const own = piece && near.find((dish) => this.map.accepts(dish, piece));
    const isWrong = piece && !own && this.isKnown && this.dishesWithin(REACH.carried).length > 0;
    if (own) this.deliver(piece, own);
    super.onTouchEnd(touch);
    if (isWrong) this.fail();
  }

  private dishesWithin(reach: number, part = this.tip) {
    return this.map.dishes.filter((dish) => distance(part.inSpaceOf(dish), { x: 0, y: 0 }) < reach);
  }

  override update() {
    if (!this.isHeld || !this.jobs.length) return;
    const tip = this.tip.toWorld();
    if (distance(tip, this.stay) > TREMBLE) this.stay = { ...tip, since: clock.play, isOver: false };
    const stayed = clock.play - this.stay.since;
    if (stayed >= SEEING_SECONDS) this.isKnown = this.carried.piece !== null;
    // Pick up only one shard until the tip moves on. Otherwise, the tweezers would keep swapping overlapping shards. Keep a
    // shard that the player has seen in the tweezers.
    if (stayed < AIMING_SECONDS || this.stay.isOver || (this.isKnown && this.carried.piece)) return;
    const meant = this.shardAt(0.6);
    if (!meant || meant === this.carried.piece) return;
    this.stay.isOver = true;
    this.carried.putDown();
    this.take(meant);
  }

  private take(shard: Node) {
    this.forget();
    hop(this.map.dishFor(shard));
    Lite.audio.playAudio('夹起来');
    this.gap = { ...shard.position, angle: shard.angle };
    this.carried.take(shard, this.node);
    shard.zIndex = -1;
    run(shard, to(0.08, this.tip.position));
  }

  /** Delivers the shard if the tip is over its dish. The first shard decides which colour belongs in which dish. */
  private offer() {
    const { map } = this;
    const [dish] = this.dishesWithin(REACH.carried);
    if (!dish) return;
    const shard = this.carried.piece;
    if (shard && map.accepts(dish, shard)) return this.deliver(shard, dish);
    const meant = !this.isKnown && this.met.findLast((one) => !one.state.isOver && map.accepts(dish, one));
    if (!meant) return;
    this.carried.putDown();
    this.deliver(meant, dish);
  }

  private deliver(shard: Node, dish: Node) {
    const { x, y } = SHARDS[this.map.shards.indexOf(shard) % SHARDS.length]!;
    this.carried.piece = null;
    this.hasWorked = true;
    this.forget();
    shard.state.isOver = true;
    stop(shard);
    shard.moveInto(dish);
    shard.zIndex = 0;
    Lite.audio.playAudio('物品吸附音效');
    run(shard, to(0.15, { x: x * IN_DISH, y: y * IN_DISH, angle: 0, scale: IN_DISH }));
  }

  private forget() {
    this.met = [];
    this.isKnown = false;
  }

  protected override drop() {
    super.drop();
    this.forget();
  }

  protected override isDone() {
    return this.map.shards.every(({ state }) => state.isOver);
  }
}

/** A dish full of powder. The player pours it into an empty pan. */
export class Dish extends levelScratchToolItem<levelMap58> {
  protected override canMove() {
    return super.canMove() && this.map.isAt('倒粉') && !this.map.isPouring;
  }

  override get stops() {
    return this.map
      .named('粉位')
      .filter(({ state }) => !state.lock)
      .slice(0, 1);
  }

  protected override meets(well: Node, job: Job) {
    if (well.state.lock) return;
    well.state.lock = true;
    this.map.aimed = well;
    super.meets(well, job);
  }
}
