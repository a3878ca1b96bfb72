// The player tidies a washstand: first the cups and hooks, then the items that belong in them. The steamed-up mirror
// has to be wiped, too. It shows a cat at its spa.

import {
  backOut,
  by,
  type Figure,
  hide,
  inTurn,
  meet,
  type Node,
  repeat,
  run,
  set,
  show,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
  together,
  within,
} from '../../engine';
import { LevelClothItem } from '../../gameform/script/item/LevelClothItem';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import { boxesMeet, type Hit, nearby } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { Scratch_ticket } from '../../gameform/script/scratch/Scratch_ticket';
import { cleanedBy } from '../../gameform/script/scratch/wiping';
import { Lite } from '../../script/framework/Lite';
import { Common } from '../../script/framework/utils/Common';

/** This percentage of the steam has to be wiped off. */
const CLEAR_PERCENT = 70;
const BRUSH = 100;
/** A finger that moves this far on the steamed mirror rubs it. */
const RUB = 60;

/** The items that belong in each holder, or on it. */
export const HOLDERS = {
  玻璃杯: ['牙刷红', '牙刷蓝', '牙膏'],
  洗漱杯: ['梳子', '剃刀', '粉刷'],
  挂钩: ['毛巾', '吹风机'],
} as const;

/** An item that is dropped on the mirror does not stay there: it goes back. On the worktop, it then lies askew. */
class Toiletry extends LevelInnerItem<levelMap52> {
  override counts = undefined;

  protected override miss() {
    const { mirrorNode } = this.map;
    if (!within(this.node, mirrorNode.inSpaceOf(this.node.parent!), mirrorNode)) return super.miss();
    this.goBack();
    if (!this.isPutOver) this.node.angle = this.initAngle + (Common.randomNumBoth(0, 1) ? 15 : -15);
  }
}

/** An item may be dropped anywhere on its holder, or on the outline of its place. */
const intoHolder: Hit = (item, place) => boxesMeet(item, place.parent!) || boxesMeet(item, place);

/** Wipes the steam off the mirror. */
export class Cloth extends LevelClothItem<levelMap52> {
  isUse = false;

  protected override canMove() {
    return !this.isUse;
  }

  /** While the mirror stands open, it cannot be wiped. */
  protected override get layers() {
    const { steam, door } = this.map;
    return door.state.isOpen ? [] : [steam];
  }

  override onTouchEnd(touch: Touch) {
    const { door } = this.map;
    if (door.state.isOpen && meet(this.node, door)) hop(door);
    super.onTouchEnd(touch);
    if (!cleanedBy(this.layers, CLEAR_PERCENT).length) return;
    this.isUse = true;
    this.map.mirrorWiped();
  }
}

const CHEWS = repeat(3, inTurn(by(0.07, { scaleY: -0.06 }), by(0.07, { scaleY: 0.06 })));

export class levelMap52 extends levelMap {
  /** The cabinet. Its door is the mirror. */
  mirrorNode!: Node;
  door!: Node;
  steam!: Node;
  showPropNode!: Node;
  clothNode!: Node;
  /** The sparkles on the clean mirror. */
  endNode!: Node;
  cat!: Figure;
  /** The slices of cucumber on the eyes of the cat. */
  slices!: Node[];

  private readonly holderOf = (name: string) =>
    this.thing(Object.entries(HOLDERS).find(([, inner]) => (inner as readonly string[]).includes(name))![0])!;

  override readonly rest = 1;
  override readonly items = [
    ...Object.entries(HOLDERS).flatMap(([holder, inner]) =>
      inner.map((named) =>
        row(named, Toiletry, { hits: intoHolder, missing: needs(holder), putDepth: holder === '挂钩' ? 1 : -1 }).into(
          () => this.holderOf(named).children.filter(({ name }) => name === named),
        ),
      ),
    ),
    row('', Toiletry, () => ({ hits: nearby, isPutOverCanMove: true, initParent: this.showItemNode })),
  ];

  /** Counts all items and the mirror. */
  protected override get total() {
    return this.things.length + 1;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.steam.getComponent(Scratch_ticket)!.onInit(BRUSH, BRUSH);
    this.steam.state.isClean = false;
    this.clothNode.need(Cloth).setData({});
    // A finger that rubs the steam does not open the door. The player needs the cloth for this.
    let isRubbed = false;
    this.door.on(TOUCH_START, () => (isRubbed = false), this);
    this.door.on(TOUCH_MOVE, (touch) => (isRubbed ||= touch.way > RUB), this);
    this.door.getComponent(LevelDoor)!.missing = (opens) =>
      opens && isRubbed && this.steam.active ? this.clothNode : null;
  }

  /** When everything is put away, the mirror is due: it has to be closed, then wiped. */
  override get dueThings() {
    const isLoose = this.things.some(({ state }) => !state.tss!.isPutOver);
    if (isLoose) return super.dueThings;
    return this.door.state.isOpen ? [this.door] : [this.clothNode];
  }

  /** If items already lie where their holder is put, they go into it. */
  protected override counted() {
    for (const { state } of this.things) {
      const item = state.tss as Toiletry;
      if (!item.isPutOver && !item.isHeld) item.judgeHere();
    }
  }

  mirrorWiped() {
    Lite.audio.playAudio('照镜子');
    run(this.steam, to(0.3, { opacity: 0 }), hide);
    run(this.showPropNode, to(0.3, { opacity: 0 }), hide);
    this.count();
  }

  protected override winning() {
    this.door.getComponent(LevelDoor)!.isLocked = true;
    Lite.audio.playAudio('变干净');
    run(
      this.endNode,
      show,
      set({ scale: 0.7, opacity: 0 }),
      together(to(0.4, { scale: 1 }, backOut), to(0.2, { opacity: 255 })),
    );
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.eatSlices();
  }

  /** The cat eats the slices of cucumber. */
  private eatSlices() {
    const { cat, slices } = this;
    for (const slice of slices) run(slice, to(0.3, { x: 0, y: 34, scale: 0.3 }), hide);
    run(cat, to(0.3, {}), CHEWS);
    this.scheduleOnce(() => cat.play('wave', 0), 0.8);
  }
}
