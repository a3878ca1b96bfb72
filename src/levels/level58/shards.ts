// Picking up a broken cake of powder: tweezers for its shards, and dishes that keep the two colours apart.

import { type Node, run, to } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { Lite } from '../../script/framework/Lite';
import { DISH, SHARDS } from './places';
import type { levelMap58 } from './rules';

/** Shards lie closer together in a dish. */
const IN_DISH = 0.68;

export class Tweezers extends levelScratchToolItem<levelMap58> {
  private shard: Node | null = null;
  private home = { x: 0, y: 0, angle: 0 };

  protected override does(): boolean {
    const { shard, map } = this;
    if (shard) this.offer(shard);
    else {
      const found = map.shards.find((one) => !one.state.lock && this.isOn(one, 0.8));
      if (found) this.take(found);
    }
    return false;
  }

  private take(shard: Node) {
    const { x, y, angle } = shard;
    this.home = { x, y, angle };
    this.shard = shard;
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
    if (!map.accepts(dish, shard)) return this.fail();
    const { x, y } = SHARDS[map.shards.indexOf(shard) % SHARDS.length]!;
    this.shard = null;
    shard.state.lock = true;
    shard.moveInto(dish);
    shard.zIndex = 0;
    Lite.audio.playAudio('物品吸附音效');
    run(shard, to(0.15, { x: x * IN_DISH, y: y * IN_DISH, angle: 0, scale: IN_DISH }));
  }

  /** However the drag ends, a shard that is still held lies down where it was. */
  protected override drop() {
    const { shard } = this;
    this.shard = null;
    if (shard) {
      shard.moveInto(this.map.litterNode);
      shard.zIndex = 0;
      run(shard, to(0.2, this.home));
    }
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
