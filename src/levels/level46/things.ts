// The items for the rocket: parts to be cut out, capped, screwed together and taped, and the tools for that.

import {
  backOut,
  by,
  call,
  cubicIn,
  distance,
  inTurn,
  leap,
  type Node,
  overlap,
  type Picture,
  type Point,
  pop,
  repeat,
  run,
  type Size,
  Sprite,
  stop,
  type Touch,
  to,
} from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { firstOf, type Missing, meFirst } from '../../gameform/script/item/missing';
import { highlight } from '../../gameform/script/level/highlight';
import { showSnap } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { BOTTLE, CAP, LONG, SHEET, SHORT, type Slot } from './places';
import type { levelMap46 } from './rules';

declare module '../../engine/node' {
  interface NodeState {
    /** The part of the rocket that belongs in this place. */
    slot?: Slot;
    /** The picture that is visible until the part is placed. */
    shape?: Node;
  }
}

/** Distance at which two screws are joined, and at which tape sticks to its place. */
const NEAR = 76;
/** The grass in front, where dropped caps lie. */
const GRASS = { y: -292, width: 560 };
/** The least distance between things on the grass. */
const GAP = 14;

/** The cap shakes when it is pulled, but stays on. */
const CLINGS = inTurn(
  by(0.05, { y: 12 }),
  repeat(3, inTurn(by(0.05, { x: 7 }), by(0.05, { x: -7 }))),
  by(0.08, { y: -12 }),
);

const isFree = ({ state }: Node) => !state.lock;

/** Returns a free place that has to be filled before this one. */
const gateOf = (place: Node) => place.state.after?.find(isFree);

/** Returns the place that has to be filled first, before `place`. This is `place` itself if it can be filled now. */
const firstGate = (place: Node): Node => {
  const gate = gateOf(place);
  return gate ? firstGate(gate) : place;
};

/** A part that can be placed on the rocket as soon as the parts that hold it are there. */
export class RocketPart extends levelPutItem<levelMap46> {
  override tilts = false;
  override putDepth = 'as the place' as const;
  override putScale = 'as the place' as const;
  override missGoes = 'home' as const;
  override homeDepth = null;
  override missing: Missing = (_, place) => (place && this.map.whatFills(gateOf(place))) ?? this.lacks(place);

  /**
   * After a refusal, shows which place has to be filled first. Highlights the item that the player needs for this,
   * because it may be far from where the player looks.
   */
  protected override miss() {
    const place = this.data.targetNodeArr.find((one) => isFree(one) && this.hits(this.node, one));
    super.miss();
    if (!place) return;
    const awaited = () => (this.isPutOver ? null : firstOf(this, this.missing(this, place)));
    const first = awaited();
    if (first) highlight(first, () => awaited() === first);
    this.map.showWanted(firstGate(place));
    this.showLack();
  }

  /** Called after a refusal. Shows on the part what it still lacks. */
  protected showLack() {}

  /** Returns what the part itself still lacks, or the cap that has to come off first. */
  protected lacks(_place: Node | null): Node | null {
    return null;
  }

  override firstMissing() {
    if (this.isPutOver) return null;
    const stuck = this.stuck(this, null);
    if (stuck) return stuck;
    const missing = this.data.targetNodeArr.filter(isFree).map((place) => this.missing(this, place));
    return missing.some((thing) => !thing) ? null : missing[0];
  }
}

// ---- caps

/** A cap. It sits on a bottle or a screw. A tap takes it off, and it falls onto the grass. */
export class Cap extends levelItem<levelMap46> {
  get wearer(): Node | null {
    const { parentNode } = this;
    return parentNode?.state.tss && !this.isHeld ? parentNode : null;
  }

  /** Where the cap belongs: on a screw that needs a cap. If no screw does, a loose cap belongs on a bottle. */
  private get goal(): Node | undefined {
    return this.map.capless[0] ?? (this.wearer ? undefined : this.map.bareBottle);
  }

  override get destination() {
    const { goal } = this;
    return goal?.inSpaceOf(this.node.parent!, seatOn(goal)) ?? null;
  }

  protected override canMove() {
    return !this.wearer || (this.wearer.state.tss instanceof Bottle && !this.wearer.state.tss.isPutOver);
  }

  /** Returns the cap itself as long as it cannot be placed anywhere. */
  override firstMissing() {
    return this.canMove() && this.goal ? null : this.node;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.clings()) this.letGo();
  }

  /** Takes the cap off its bottle, or puts a loose cap onto a bottle. */
  override tapped = () => {
    if (this.wearer) return this.clings() || this.fall();
    const { bareBottle } = this.map;
    if (bareBottle) this.sitOn(bareBottle);
  };

  /** The last cap stays on its bottle when the player pulls it for the first time. Returns whether it stayed. */
  private clings(): boolean {
    const bottle = this.parentNode;
    if (!(bottle?.state.tss instanceof Bottle) || this.isLeft || !this.map.warns([bottle])) return false;
    this.drop();
    this.goHome();
    run(this.node, CLINGS);
    return true;
  }

  /** Whether the bottle was put away without this cap, because another finger held the cap. */
  private get isLeft() {
    return this.parentNode?.state.tss?.isPutOver === true;
  }

  protected override goBack() {
    if (this.isLeft) this.fall();
    else super.goBack();
  }

  override onTouchEnd(touch: Touch) {
    const { map, node } = this;
    const wearer = this.hasMoved(touch) && (map.wearerNear(node) ?? map.wearerDrawnAt(node));
    if (wearer) {
      const from = node.toWorld();
      this.sitOn(wearer);
      this.settle(from);
    } else if (this.hasMoved(touch)) this.fall();
    else super.onTouchEnd(touch);
  }

  sitOn(wearer: Node) {
    this.letGo();
    if (wearer.state.tss instanceof Screw && this.map.warns()) return this.fall();
    this.parentNode = wearer;
    this.onChangeInitPos(seatOn(wearer));
    this.drop();
    this.goHome();
    this.node.zIndex = 1;
    Lite.audio.playAudio('物品吸附音效');
    if (this.map.countCaps(this.node)) showSnap(this.map, this.node);
  }

  /** Drops the cap onto a free spot on the grass, so that it cannot get lost among the screws. */
  fall() {
    this.parentNode = this.map.showItemNode;
    this.drop();
    const { node } = this;
    const spot = { x: this.freeSpot(node.x), y: Math.min(GRASS.y, Math.max(GRASS.y - 30, node.y)) };
    this.onChangeInitPos(spot);
    node.zIndex = 1;
    run(
      node,
      to(0.32, { ...spot, angle: 0 }, cubicIn),
      call(() => Lite.audio.playAudio('落盖')),
      leap(18, 0.2),
    );
  }

  /** Returns the free x that is closest to where the cap was dropped. */
  private freeSpot(from: number) {
    const lying = this.map.things.flatMap(({ width, state: { tss } }) => {
      if (!tss || tss === this || tss.isPutOver || tss.parentNode !== this.map.showItemNode) return [];
      return tss.initPos.y < GRASS.y + width ? [{ x: tss.initPos.x, room: (width + CAP.width) / 2 + GAP }] : [];
    });
    const isFree = (x: number) => lying.every((other) => Math.abs(other.x - x) >= other.room);
    const away = (x: number) => Math.abs(x - from);
    const spots = Array.from({ length: GRASS.width / 5 }, (_, i) => i * 10 - GRASS.width);
    return spots.filter(isFree).sort((a, b) => away(a) - away(b))[0] ?? from;
  }
}

const seatOn = (wearer: Node): Point =>
  wearer.state.tss instanceof Bottle ? { x: 0, y: BOTTLE.cap } : { x: 0, y: wearer.height / 2 + CAP.height / 2 - 9 };

export const capOf = (wearer: Node | null | undefined) => wearer?.child('盖子') ?? null;

/** The lower bottles are engines and must be open. The upper one keeps its cap. */
export class Bottle extends RocketPart {
  override inHand = { scale: 1.06, angle: 180 };

  protected override lacks(place: Node | null) {
    const { map } = this;
    const cap = capOf(this.node);
    if (place?.state.slot?.isCapped) return cap ? null : (map.looseCap ?? this.node);
    // The last cap stays on its bottle, so a bottle without a cap comes first.
    return cap && map.isCapped ? (map.bareBottle ?? cap) : cap;
  }
}

/**
 * A short screw with a cap links two bottles. A long and a short screw that are joined under one cap connect the two
 * stages.
 */
export class Screw extends RocketPart {
  /** The upper screw, if this one is joined to it from below. */
  private under: Screw | null = null;

  get isLong() {
    return this.node.name === '固定螺丝';
  }

  get tail(): Node | null {
    return this.node.children.find(({ state }) => state.tss instanceof Screw) ?? null;
  }

  /** Whether the two screws can be joined: one is long and one short, and exactly one of them has a cap. */
  private suits(other: Screw) {
    const isBare = (screw: Screw) => !capOf(screw.node);
    const isAlone = (screw: Screw) => !screw.isPutOver && !screw.tail && !screw.under;
    return isAlone(this) && isAlone(other) && this.isLong !== other.isLong && isBare(this) !== isBare(other);
  }

  private get partner(): Screw | null {
    return this.map.screws.find((other) => this.suits(other)) ?? null;
  }

  protected override lacks(place: Node | null) {
    const isForBoth = place?.name === '固定螺丝';
    if (!capOf(this.node)) return this.map.nextCap ?? this.partner?.node ?? this.node;
    if (this.tail) return isForBoth ? null : this.node;
    if (isForBoth) return this.partner?.node ?? this.node;
    return this.isLong ? this.node : null;
  }

  override firstMissing() {
    if (this.isPutOver) return null;
    return this.partner && this.map.isCapped ? null : super.firstMissing();
  }

  /** The position of a free place, or else of another screw that can be joined to this one. */
  override get destination() {
    const place = this.freePlace ?? this.partner?.node;
    return place?.inSpaceOf(this.node.parent!) ?? null;
  }

  /** Shows pale pictures of what the screw still lacks: a cap, or the other screw. */
  override update() {
    super.update();
    const { map, node } = this;
    const isLoose = !this.isPutOver && !this.under && map.isPlaying;
    const isCapped = capOf(node) !== null;
    node.child('缺盖')!.set({ ...seatOn(node), active: isLoose && map.capless.includes(node) });
    const needsTail = isCapped && this.partner !== null && (this.isLong || map.isCapped);
    node.child('缺尾')!.set({ y: tailSeat(node, this.isLong ? SHORT : LONG), active: isLoose && needsTail });
  }

  protected override showLack() {
    this.map.blink(this.node.child(capOf(this.node) ? '缺尾' : '缺盖')!);
  }

  override onTouchEnd(touch: Touch) {
    const other = this.hasMoved(touch) && this.map.screws.find((one) => this.suits(one) && isNear(this.node, one.node));
    if (!other) return super.onTouchEnd(touch);
    this.drop();
    this.goHome();
    if (capOf(this.node)) this.takeUnder(other);
    else other.takeUnder(this);
  }

  override onHoming() {
    // The last cap belongs on a bottle. It never joins a screw by itself.
    const cap = capOf(this.node) || this.map.isCapped ? null : this.map.capNear(this.node);
    if (!cap) return super.onHoming();
    this.goHome();
    cap.sitOn(this.node);
    return false;
  }

  private takeUnder(other: Screw) {
    const { node } = other;
    other.leaveHand();
    other.under = this;
    other.isPutOver = true;
    stop(node);
    node.parent = this.node;
    const y = tailSeat(this.node, node);
    node.set({ x: 0, y: y - 40, angle: 0, zIndex: -1 });
    run(node, to(0.16, { y }, backOut));
    Lite.audio.playAudio('物品吸附音效');
    showSnap(this.map, this.node);
  }

  /** A tap takes the screw apart. */
  override tapped = () => {
    if (this.isPutOver) return;
    const tail = this.tail?.state.tss;
    if (tail instanceof Screw) tail.comeOff();
    else capOf(this.node)?.getComponent(Cap)?.fall();
    this.map.countCaps();
  };

  private comeOff() {
    this.under = null;
    this.isPutOver = false;
    this.node.moveInto(this.parentNode!);
    this.node.zIndex = this.initZindex;
    run(this.node, to(0.25, { ...this.initPos, angle: this.initAngle }));
  }
}

/** Returns the y of the lower screw, relative to the middle of the upper one. */
const tailSeat = (upper: Size, lower: Size) => -(upper.height + lower.height) / 2 + 16;

const isNear = (one: Node, other: Node) => distance(one.toWorld(), other.toWorld()) < NEAR * Lite.myGame.view_scale;

// ---- scissors and what they cut

/** Paper or a bottle from which the player has to cut out a part. */
export class Uncut extends RocketPart {
  isCut = false;
  /** The picture of the part that is cut out. Null for a paper strip, which keeps its picture. */
  piece: Picture | null = null;

  override inHand = { scale: 1.08, angle: 0 };

  protected override lacks() {
    return this.isCut ? null : this.map.scissors;
  }

  cut() {
    const { node } = this;
    this.isCut = true;
    Lite.audio.playAudio('剪纸');
    const dashes = node.child('裁线');
    if (dashes) dashes.active = false;
    if (this.piece) {
      (node as Sprite).wear(this.piece);
      stop(node);
      run(node, pop());
    }
    showSnap(this.map, node);
  }
}

/** Four strips form a sheet. A strip that is cut off slides up. */
export class Strip extends Uncut {
  override stuck: Missing = () => this.lacks();

  /** Whether the other strip is next to this one on the sheet. */
  private touches({ node }: Strip) {
    return node !== this.node && Math.abs(node.y - this.node.y) < node.height * 1.5;
  }

  override cut() {
    super.cut();
    const { x, y } = this.initPos;
    const side = this.map.cutStrips % 2 ? 1 : -1;
    const spot = { x: x + side * 9, y: y + SHEET.slide };
    this.initAngle = side * 5;
    this.onChangeInitPos(spot);
    run(this.node, to(0.3, { ...spot, angle: this.initAngle }, backOut));
    const left = this.map.uncut.filter((one) => one instanceof Strip);
    for (const strip of left) {
      const neighbours = left.filter((other) => strip.touches(other));
      const dashes = strip.node.child('裁线');
      if (dashes) dashes.active = neighbours.some(({ node }) => node.y > strip.node.y);
      // A strip is completely cut out once it has no neighbours left.
      if (!neighbours.length && !strip.isCut) strip.cut();
    }
  }
}

/** Scissors that cut everything between their blades. */
export class Scissors extends levelItem<levelMap46> {
  override inHand = { scale: 1, angle: 0 };

  override firstMissing() {
    return this.map.uncut.length ? null : this.node;
  }

  override get destination() {
    return this.map.uncut[0]?.node.inSpaceOf(this.node.parent!) ?? null;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const tip = this.node.child('trigger')!;
    const met = this.map.uncut.find(({ node }) => overlap(tip.inSpaceOf(node.parent!), tip, node, node));
    if (!met) return;
    met.cut();
    for (const [name, way] of [
      ['刃左', 1],
      ['刃右', -1],
    ] as const) {
      const blade = this.node.child(name)!;
      stop(blade);
      run(blade, to(0.07, { angle: way * 22 }), to(0.08, { angle: 0 }));
    }
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.goHome();
    this.isPutOver = !this.map.uncut.length;
  }
}

// ---- tape

/** Tape that the player drags over the rocket. It leaves a piece at each place that needs one. */
export class Tape extends levelItem<levelMap46> {
  override inHand = { scale: 0.8 };

  private get left() {
    return this.data.targetNodeArr.filter(isFree);
  }

  override get destination() {
    return this.left[0]?.inSpaceOf(this.node.parent!) ?? null;
  }

  override firstMissing() {
    const { left } = this;
    if (!left.length || left.some((place) => !gateOf(place))) return null;
    return this.map.whatFills(gateOf(left[0]!)) ?? this.node;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    for (const place of this.left) if (!gateOf(place) && isNear(this.node, place)) this.stick(place);
  }

  override onTouchEnd(touch: Touch) {
    const early = this.hasMoved(touch) && this.left.find((place) => isNear(this.node, place));
    super.onTouchEnd(touch);
    this.goHome();
    const missing = early && this.map.whatFills(gateOf(early));
    if (missing) meFirst(this, missing);
  }

  private stick(place: Node) {
    const { x, y, angle, zIndex } = place;
    const piece = new Sprite('胶条', pic('胶条'), { x, y, angle, zIndex });
    piece.state.slot = place.state.slot;
    this.map.showItemNode.add(piece);
    run(piece.set({ scaleX: 0.1 }), to(0.16, { scaleX: 1 }, backOut));
    showSnap(this.map, piece);
    Lite.audio.playAudio('胶带');
    place.state.lock = true;
    this.isPutOver = !this.left.length;
    this.report(true);
  }
}
