// The tools for the powder: tweezers for the shards, and dishes that keep the two colours apart.

import { clock, distance, type Node, run, stop, to } from '../../engine';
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
 * After holding a shard still for this time, the player has seen its colour. From then on, a wrong dish is a mistake.
 */
const SEEING_SECONDS = 0.25;
/** While the tip of the tweezers moves no farther than this, it counts as staying in place. */
const TREMBLE = 12;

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

  /** The guiding hand leads the tweezers to a shard, and then to its dish. */
  override get stops() {
    const shard = this.map.shards.find(({ state }) => !state.isOver);
    return shard ? [shard, this.map.dishFor(shard)] : [];
  }

  private shardAt(factor: number) {
    return this.map.shards.find((one) => one !== this.carried.piece && !one.state.isOver && this.isOn(one, factor));
  }

  protected override does(): boolean {
    const found = this.shardAt(0.8);
    if (found) this.met.push(found);
    this.offer();
    return false;
  }

  override update() {
    if (!this.isHeld || !this.jobs.length) return;
    const tip = this.tip.toWorld();
    if (distance(tip, this.stay) > TREMBLE) this.stay = { ...tip, since: clock.play, isOver: false };
    const stayed = clock.play - this.stay.since;
    if (stayed >= SEEING_SECONDS) this.isKnown = this.carried.piece !== null;
    // Pick up only one shard until the tip moves on. Otherwise, the tweezers would keep swapping overlapping shards.
    if (stayed < AIMING_SECONDS || this.stay.isOver) return;
    const meant = this.shardAt(0.6);
    if (!meant) return;
    this.stay.isOver = true;
    this.carried.putDown();
    this.take(meant);
  }

  private take(shard: Node) {
    this.forget();
    hop(this.map.dishFor(shard));
    Lite.audio.playAudio('夹起来');
    this.carried.take(shard, this.node);
    shard.zIndex = -1;
    run(shard, to(0.08, this.tip.position));
  }

  /** Delivers the shard if the tip is over a dish. The first shard decides which colour belongs in which dish. */
  private offer() {
    const { map } = this;
    const shard = this.carried.piece;
    const tip = this.tip.toWorld();
    const dish = map.dishes.find((one) => {
      const { x, y } = one.toLocal(tip);
      return Math.hypot(x, y) < DISH * 0.4;
    });
    if (!dish) return;
    if (shard && map.accepts(dish, shard)) return this.deliver(shard, dish);
    if (this.isKnown) return this.fail();
    const meant = this.met.findLast((one) => !one.state.isOver && map.accepts(dish, one));
    this.carried.putDown();
    this.forget();
    if (meant) this.deliver(meant, dish);
    else if (shard) hop(map.dishFor(shard));
  }

  private deliver(shard: Node, dish: Node) {
    const { x, y } = SHARDS[this.map.shards.indexOf(shard) % SHARDS.length]!;
    this.carried.piece = null;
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
