// Picking up a broken cake of powder: tweezers for its shards, and dishes that keep the two colours apart.

import { clock, distance, type Node, type Point, run, to } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { hop } from '../../gameform/script/item/missing';
import { Lite } from '../../script/framework/Lite';
import { DISH, SHARDS } from './places';
import type { levelMap58 } from './rules';

/** Shards lie closer together in a dish. */
const IN_DISH = 0.68;
/** Seconds on a shard that mean: this one. */
const REST = 0.2;

export class Tweezers extends levelScratchToolItem<levelMap58> {
  private shard: Node | null = null;
  private home = { x: 0, y: 0, angle: 0 };
  /** Others lay on its way: one may not know which of them was taken. */
  private isUnsure = false;
  /** Where the tip rests, and since when. */
  private resting: Point & { since: number } = { x: 0, y: 0, since: 0 };

  protected override does(): boolean {
    const { shard, map } = this;
    const found = map.shards.find((one) => one !== shard && !one.state.lock && this.isOn(one, 0.8));
    if (!shard && found) this.take(found);
    else if (shard) {
      this.isUnsure ||= found !== undefined;
      this.offer(shard);
    }
    return false;
  }

  /** What is passed sticks to the tip, but the one on which it rests is the one that is meant. */
  override update() {
    if (!this.isHeld || !this.shard) return;
    const tip = this.tip.toWorld();
    if (distance(tip, this.resting) > 4) this.resting = { ...tip, since: clock.play };
    if (clock.play - this.resting.since < REST) return;
    const meant = this.map.shards.find((one) => one !== this.shard && !one.state.lock && this.isOn(one, 0.6));
    if (!meant) return;
    this.layBack();
    this.take(meant);
  }

  private take(shard: Node) {
    const { x, y, angle } = shard;
    this.home = { x, y, angle };
    this.shard = shard;
    this.isUnsure = false;
    hop(this.map.dishFor(shard));
    Lite.audio.playAudio('夹起来');
    shard.moveInto(this.node);
    shard.zIndex = -1;
    run(shard, to(0.08, this.tip.position));
  }

  /** The first shard chooses its dish, and the other colour gets the other one. */
  private offer(shard: Node) {
    const { map } = this;
    const tip = this.tip.toWorld();
    const dish = map.dishes.find((one) => {
      const { x, y } = one.toLocal(tip);
      return Math.hypot(x, y) < DISH * 0.4;
    });
    if (!dish) return;
    if (!map.accepts(dish, shard)) {
      if (!this.isUnsure) return this.fail();
      this.isUnsure = false;
      hop(map.dishFor(shard));
      return this.layBack();
    }
    const { x, y } = SHARDS[map.shards.indexOf(shard) % SHARDS.length]!;
    this.shard = null;
    shard.state.lock = true;
    shard.moveInto(dish);
    shard.zIndex = 0;
    Lite.audio.playAudio('物品吸附音效');
    run(shard, to(0.15, { x: x * IN_DISH, y: y * IN_DISH, angle: 0, scale: IN_DISH }));
  }

  private layBack() {
    const { shard } = this;
    this.shard = null;
    if (!shard) return;
    shard.moveInto(this.map.litterNode);
    shard.zIndex = 0;
    run(shard, to(0.2, this.home));
  }

  /** However the drag ends, a shard that is still held lies down where it was. */
  protected override drop() {
    this.layBack();
    super.drop();
  }

  protected override isDone() {
    return this.map.shards.every(({ state }) => state.lock);
  }
}

/** Full of powder, it is poured into a pan that has none. */
export class Dish extends levelScratchToolItem<levelMap58> {
  protected override canMove() {
    return super.canMove() && this.map.isAt('倒粉') && !this.map.isPouring;
  }

  protected override meets(well: Node, job: Job) {
    if (well.state.lock) return;
    well.state.lock = true;
    this.map.aimed = well;
    super.meets(well, job);
  }
}
