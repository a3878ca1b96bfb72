// The player stacks fourteen cats into a pyramid that reaches up to the fish. A cat that lacks support or is dropped
// carelessly brings the whole pile down. In the code, the cats are called blocks.

import { by, call, inTurn, type Node, pop, repeat, run, stop, type Touch, together, wait } from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';

declare module '../../host/bus' {
  interface Payloads {
    LEVEL_14_DROP: null;
  }
}

/** For each slot, the slots on which it rests. The bottom row is 0 to 3, the top row 11 to 13. */
export const RESTS_ON: number[][] = [[], [], [], [], [0], [1], [2], [3], [4, 5], [5, 6], [6, 7], [8, 9], [9], [9, 10]];

/** The names of places and blocks consist of slot and shape: "4_1". */
const slotOf = (node: Node) => Number.parseInt(node.name, 10);
const shapeOf = (node: Node) => node.name.slice(node.name.lastIndexOf('_') + 1);

interface Slot {
  /** The places that must be filled before this one. */
  combNodeArr: Node[];
  /** The places that must be free before the block in this slot can be taken away. */
  supNodeArr: Node[];
}

export class levelMap14 extends levelMap {
  /** The confetti after a win. */
  particle!: Node;
  /** The fish on the line, one above each cat of the top row. */
  caught!: Node[];
  /** Names of the places in each row, the lowest row first. */
  rows!: string[][];
  override readonly ending = { ...PLAIN_ENDING, confetti: false };
  mapData: Record<number, Slot> = {};
  private isNear = 0;
  override readonly items = [row('', level14Item)];

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.particle.active = false;
  }

  protected override setUpItems() {
    const places = this.hideItemNode.children;
    const placesOf = (slots: number[]) => places.filter((place) => slots.includes(slotOf(place)));
    this.mapData = Object.fromEntries(
      RESTS_ON.map((below, slot) => {
        const above = RESTS_ON.flatMap((rests, other) => (rests.includes(slot) ? [other] : []));
        return [slot, { combNodeArr: placesOf(below), supNodeArr: placesOf(above) }];
      }),
    );
    super.setUpItems();
  }

  /** A block fits into every place of its shape. */
  protected override placesOf(item: Node) {
    return this.hideItemNode.children.filter((place) => shapeOf(place) === shapeOf(item));
  }

  /** Each full row brings the cats closer to the fish, which tremble. */
  protected override counted() {
    const isFull = (row: string[]) => row.every((name) => this.hideItemNode.child(name)!.state.lock);
    const isNear = this.rows.filter(isFull).length;
    if (this.isNear === isNear || this.itemNumCur === this.itemNumTotal) return;
    if (isNear > this.isNear) Lite.audio.playAudio('发抖');
    this.isNear = isNear;
    this.look(isNear ? '怕' : '鱼');
    const tremble = inTurn(by(0.05, { x: 4 * isNear }), by(0.1, { x: -8 * isNear }), by(0.05, { x: 4 * isNear }));
    for (const fish of this.caught) for (const look of fish.children) run(look, repeat(6, tremble));
  }

  private look(name: '鱼' | '怕' | '鱼骨') {
    for (const fish of this.caught) for (const each of fish.children) each.active = each.name === name;
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.particle.active = true;
    this.scheduleOnce(() => this.feast(), 1.3);
  }

  /** The cats have eaten the fish. Only bones are left. */
  private feast() {
    Lite.audio.playAudio('开饭');
    this.look('鱼骨');
    for (const fish of this.caught) run(fish, pop());
  }
}

/** y at which fallen blocks come to rest. */
const FLOOR = -200;
const FALL_SPEED = 600;

/**
 * Whether a block overlaps a place. First, the boxes of both are scaled by `factor`. Below its middle, the block's box
 * extends by `foot` times the block's height.
 */
function overlaps(block: Node, place: Node, factor: number, foot = factor / 2) {
  const { x, y } = place.inSpaceOf(block.parent!);
  const half = factor / 2;
  return (
    Math.abs(block.x - x) < half * (block.width + place.width) &&
    block.y + half * block.height > y - half * place.height &&
    block.y - foot * block.height < y + half * place.height
  );
}

export class level14Item extends levelPutItem<levelMap14> {
  override missGoes = 'home' as const;
  override homeDepth = null;
  override isPutOverCanMove = true;
  /** The finger hides the cat, so players cannot aim exactly. */
  override hits: levelPutItem['hits'] = (block, place) => overlaps(block, place, 0.6) && this.isSupported(place);
  private _isDrop = false;

  override onEnable() {
    super.onEnable();
    bus.addListener('LEVEL_14_DROP', this, this.onDrop);
  }

  override onDisable() {
    super.onDisable();
    bus.removeListener('LEVEL_14_DROP', this);
    stop(this.node);
  }

  private slot(place: Node) {
    return this.map.mapData[slotOf(place)]!;
  }

  private isSupported(place: Node) {
    return this.slot(place).combNodeArr.every((below) => below.state.lock);
  }

  protected override canMove() {
    if (this._isDrop) return false;
    return !this.mUnlockNode || this.slot(this.mUnlockNode).supNodeArr.every((place) => !place.state.lock);
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.node.angle = 0;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const near = this.data.targetNodeArr.findLast(
      (place) => !place.state.lock && overlaps(this.node, place, 0.5, 1 / 8),
    );
    this.node.angle = near?.angle ?? 0;
  }

  /** The first free place whose supporting places are all filled. */
  override get freePlace() {
    return this.data.targetNodeArr.find((place) => !place.state.lock && this.isSupported(place));
  }

  /**
   * Looks for a free place that the block overlaps. Then the block is placed, brings the pile down, or misses. A block
   * that has only slipped returns to its place.
   */
  override onHoming() {
    this.steadyPile();
    const [place] = this.near;
    const own = this.slippedFrom;
    if (own) this.put(own);
    else if (place && this.hits(this.node, place)) this.put(place);
    else if (place && overlaps(this.node, place, 2 / 3)) this.onFail();
    else this.miss();
    return this.isPutOver;
  }

  /** The free places that the block overlaps. Only the first one matters. */
  private get near() {
    return this.data.targetNodeArr.filter((place) => !place.state.lock && overlaps(this.node, place, 1, 1 / 4));
  }

  /**
   * The place from which the block was taken, if the block has hardly moved: it still overlaps this place, or one that
   * rests on it.
   */
  private get slippedFrom(): Node | null {
    const from = this.drag?.from;
    const own = from?.is === 'put' ? from.place : null;
    if (!own || own.state.lock || !this.isSupported(own)) return null;
    const { near } = this;
    const restsOnOwn = near[0] && this.slot(near[0]).combNodeArr.includes(own);
    return restsOnOwn || near.includes(own) ? own : null;
  }

  /** Returns blocks that a thumb has only shifted to their places, so that this one can rest on them. */
  private steadyPile() {
    for (const { state } of this.map.things) {
      const other = state.tss as level14Item;
      if (other.isHeld && other.slippedFrom) other.lift();
    }
  }

  protected override placed() {
    if (this.slot(this.mUnlockNode!).combNodeArr.length) Lite.audio.playAudio('压住');
    super.placed();
  }

  /** The pile falls down, including this block. Two seconds later, the level is lost. */
  private onFail() {
    Lite.audio.playAudio('叠高高掉落');
    this.isPutOver = true;
    this.map.reason = { wrong: this.node };
    // First end the touches: a cat that goes back to its place falls down as well.
    this.map.loseIn(2);
    bus.sendEventImmediately('LEVEL_14_DROP', null);
  }

  private onDrop() {
    if (!this.isPutOver || this._isDrop) return;
    this._isDrop = true;
    const { node } = this;
    stop(node);
    const y = FLOOR - node.y;
    const x = Common.randomNumBoth(-Math.round(Math.abs(y / 2)), Math.round(Math.abs(y / 2)));
    const angle = Common.randomNumBoth(0, 1) ? 360 : -360;
    const land = inTurn(
      by(Math.abs(y) / FALL_SPEED, { x, y }),
      call(() => stop(node)),
    );
    run(node, wait(0.5), together(by(3, { angle }), land));
  }
}
