// The player sets a tea table: pastries in stacks on plates, a blossom on each cake, and tea for two. The level is won
// when both cups are full and everything else is in its place.

import { call, type Figure, inTurn, type Node, run, set, sineInOut, type Touch, to, wait } from '../../engine';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import type { Rules } from '../../gameform/script/item/levelItem';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import type { tree } from './tree';

/** The pastry that belongs on each plate. */
const PASTRIES = { 红盘: '桃花酥', 白盘: '绿豆糕' } as const;
type Dish = keyof typeof PASTRIES;

/** A plate cannot be moved while pastries lie on it. */
class Plate extends levelPutItem<levelMap15> {
  protected override canMove() {
    return super.canMove() && !(this.isPutOver && this.map.isLaden(this.node.name as Dish));
  }
}

/** A pastry. Two pastries lie side by side on each plate, and a third one on top of them. */
class Pastry extends levelPutItem {
  private get onTop() {
    return this.data.targetNodeArr.at(-1)!;
  }

  /** A pastry cannot be moved while another one lies on it. */
  protected override canMove() {
    return super.canMove() && !(this.isPutOver && this.mUnlockNode !== this.onTop && this.onTop.state.lock);
  }

  /** The place on top can be used only when the others are occupied. */
  mayLieOn(place: Node | null) {
    return place !== this.onTop || this.data.targetNodeArr.every((other) => other === place || other.state.lock);
  }
}

/** A blossom. Each cake takes one, wherever the cake is. */
class Blossom extends LevelInnerItem<levelMap15> {
  protected override miss() {
    if (this.data.targetNodeArr.some((place) => this.hits(this.node, place))) this.goBack();
    else super.miss();
  }
}

/** The teapot. As soon as tea can be poured, a touch pours it. */
class Teapot extends levelPutItem<levelMap15> {
  protected override canMove() {
    const { isPouring, isEmpty } = this.map;
    return super.canMove() && !isPouring && !isEmpty;
  }

  override get destination() {
    return this.map.canPour ? this.node.position : super.destination;
  }

  protected override get staysAtTouch() {
    return !this.map.canPour && super.staysAtTouch;
  }

  override onTouchStart(touch: Touch) {
    const map = this.map;
    if (!map.canPour) return super.onTouchStart(touch);
    this.letGo();
    map.pour();
  }
}

const POUR_SECONDS = 1.5;
/**
 * Position and tilt of the pot while it pours. The position is relative to the cup, on the side that is farther from
 * the guest, our cat.
 */
const OVER = { x: 60, y: 118, angle: 38 };

export class levelMap15 extends levelMap {
  /** The places of the cups, in the order in which they are filled. */
  cupPlaces!: Node[];
  /** The surfaces on which items may lie. An item that is dropped neither there nor on its place goes back. */
  floors!: Node;
  stream!: Node;
  tree!: tree;
  guest!: Figure;
  /** Number of cups that are full or being filled. */
  private poured = 0;
  isPouring = false;

  private readonly onPlate = (plate: Dish): Rules<levelPutItem> => {
    const needsPlate = needs(plate);
    return {
      missing: (item, place) => needsPlate(item, place) ?? ((item as Pastry).mayLieOn(place) ? null : item.node),
      // A pastry that is dropped anywhere on its plate goes to a free place there.
      hits: (item, place) => [place, this.hideItemNode.child(plate)!].some((spot) => boxesMeet(item, spot)),
    };
  };

  private get handling(): Rules<levelPutItem> {
    return { missGoes: 'back', canPutNode: this.floors };
  }

  private readonly row = (named: string, type: new () => levelPutItem, rules: Rules<levelPutItem> = {}) =>
    row(named, type, () => ({ ...this.handling, isPutOverCanMove: true, ...rules }));

  override readonly items = [
    this.row(PASTRIES.红盘, Pastry, this.onPlate('红盘')),
    this.row(PASTRIES.白盘, Pastry, this.onPlate('白盘')),
    row('桃花', Blossom, () => ({
      missGoes: 'back',
      canPutNode: this.floors,
      putScale: 0.8,
      putDepth: 1,
      tilts: false,
      putSound: 'flower',
      isPutOverCanMove: true,
    })).into(() => [...this.onCakes, ...this.inDish]),
    this.row('茶壶', Teapot),
    this.row('盘', Plate),
    this.row('花糕', levelPutItem),
    row('', levelPutItem, () => this.handling),
  ];

  /** Whether pastries lie on this plate. */
  isLaden(plate: Dish) {
    return this.things.some(({ name, state: { tss } }) => name === PASTRIES[plate] && tss?.isPutOver);
  }

  private get onCakes() {
    return this.things.flatMap((thing) => thing.child('花位') ?? []);
  }

  private get inDish() {
    return this.hideItemNode.children.filter(({ name }) => name === '花碟');
  }

  /** Each cup counts twice: when it is in its place, and when it is full. */
  protected override get total() {
    return this.things.length + this.cupPlaces.length;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.poured = 0;
    this.isPouring = false;
    this.tree.bloom();
  }

  /** The tree sheds petals after every third item. */
  protected override counted(_thing: Node | null, isAdd: boolean) {
    if (isAdd && this.itemNumCur % 3 === 0) this.tree.bloom();
  }

  get isEmpty() {
    return this.poured === this.cupPlaces.length;
  }

  get canPour() {
    const isSet = this.thing('茶壶')!.state.tss!.isPutOver && this.cupPlaces.every(({ state }) => state.lock);
    return isSet && !this.isPouring && !this.isEmpty;
  }

  override get dueThings() {
    return this.canPour ? [this.thing('茶壶')!] : super.dueThings;
  }

  /** Returns the cup on this place. */
  private cupOn(place: Node) {
    return this.things.find(({ state: { tss } }) => tss instanceof levelPutItem && tss.mUnlockNode === place)!;
  }

  /** Moves the pot over the next cup, pours, and moves the pot back. */
  pour() {
    const pot = this.thing('茶壶')!;
    const { zIndex } = pot;
    // Use the position of the pot's place, since the pot itself may be hopping.
    const { x, y } = this.hideItemNode.child(pot.name)!;
    const side = this.poured ? 1 : -1;
    const place = this.cupPlaces[this.poured++]!;
    this.isPouring = true;
    // The last cup wins the level, even if the player leaves while it fills.
    if (this.itemNumCur === this.itemNumTotal - 1) this.winIn(POUR_SECONDS);
    const flow = (isOn: boolean) => call(() => this.stream.set({ active: isOn, x: place.x, y: place.y + 52 }));
    run(
      pot,
      set({ zIndex: 99 }),
      to(0.4, { x: place.x + side * OVER.x, y: place.y + OVER.y, scaleX: -side }, sineInOut),
      to(0.2, { angle: side * OVER.angle }),
      call(() => Lite.audio.playAudio('倒茶')),
      flow(true),
      wait(0.4),
      call(() => this.fill(this.cupOn(place))),
      flow(false),
      inTurn(to(0.15, { angle: 0 }), to(0.35, { x, y, scaleX: 1 }, sineInOut), set({ zIndex })),
      call(() => {
        this.isPouring = false;
        this.count();
      }),
    );
  }

  private fill(cup: Node) {
    for (const part of cup.children) part.active = true;
    this.guest.play('wave', 1, () => this.guest.play('idle', 0));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.tree.bloom();
    this.guest.play('wave', 0);
  }
}
