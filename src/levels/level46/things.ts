// What is cut, capped, screwed together and taped until it is a rocket.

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
    /** Which part of the rocket belongs there. */
    slot?: Slot;
    /** What shows there until it has come. */
    shape?: Node;
  }
}

/** So near to its neck a cap finds its bottle, and a piece of tape what it has to hold. */
const NEAR = 76;
/** The grass in front, on which caps come to lie. */
const GRASS = { y: -292, width: 560 };
/** Between things that lie there. */
const GAP = 14;

/** Pulled at, but it stays. */
const CLINGS = inTurn(
  by(0.05, { y: 12 }),
  repeat(3, inTurn(by(0.05, { x: 7 }), by(0.05, { x: -7 }))),
  by(0.08, { y: -12 }),
);

const isFree = ({ state }: Node) => !state.lock;

/** The place that must be filled before this one. */
const gateOf = (place: Node) => place.state.after?.find(isFree);

/** The first that has to be filled for this one: itself, if nothing is before it. */
const firstGate = (place: Node): Node => {
  const gate = gateOf(place);
  return gate ? firstGate(gate) : place;
};

/** Goes to its place on the rocket as soon as what holds it is there. */
export class RocketPart extends levelPutItem<levelMap46> {
  override tilts = false;
  override putDepth = 'as the place' as const;
  override putScale = 'as the place' as const;
  override missGoes = 'home' as const;
  override homeDepth = null;
  override missing: Missing = (_, place) => (place && this.map.whatFills(gateOf(place))) ?? this.lacks(place);

  /** Refused, it shows which place has to be filled first, and what belongs there: that lies far from where one looks. */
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

  /** Refused, it shows on itself what it is still without. */
  protected showLack() {}

  /** What the part itself is still without. */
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

/** Screws and bottles wear it. A tap on what wears it takes it off again. */
export class Cap extends levelItem<levelMap46> {
  get wearer(): Node | null {
    const { parentNode } = this;
    return parentNode?.state.tss && !this.isHeld ? parentNode : null;
  }

  /** Onto a screw that needs one. */
  override get destination() {
    const [screw] = this.map.capless;
    return screw?.inSpaceOf(this.node.parent!, seatOn(screw)) ?? null;
  }

  protected override canMove() {
    return !this.wearer || (this.wearer.state.tss instanceof Bottle && !this.wearer.state.tss.isPutOver);
  }

  /** There is use for it as long as screws are without. */
  override firstMissing() {
    const isOnScrew = this.wearer?.state.tss instanceof Screw;
    return isOnScrew || !this.canMove() || this.map.isCapped ? this.node : null;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.clings()) this.letGo();
  }

  /** Off its bottle, or onto one. */
  override tapped = () => {
    if (this.wearer) return this.clings() || this.fall();
    const bottle = this.map.bottlesLeft.find((one) => !capOf(one));
    if (bottle) this.sitOn(bottle);
  };

  /** The last one stays on its bottle when it is first pulled at. */
  private clings(): boolean {
    const bottle = this.parentNode;
    if (!(bottle?.state.tss instanceof Bottle) || !this.map.warns([bottle])) return false;
    this.drop();
    this.goHome();
    run(this.node, CLINGS);
    return true;
  }

  override onTouchEnd(touch: Touch) {
    const { map, node } = this;
    const wearer = this.hasMoved(touch) && (map.wearerNear(node) ?? map.wearerDrawnAt(node));
    if (wearer) {
      const from = node.toWorld();
      this.sitOn(wearer);
      this.settle(from);
    } else if (this.hasMoved(touch)) this.fall();
    else {
      super.onTouchEnd(touch);
      this.goBack();
    }
  }

  sitOn(wearer: Node) {
    if (wearer.state.tss instanceof Screw && this.map.warns()) return this.fall();
    this.parentNode = wearer;
    this.onChangeInitPos(seatOn(wearer));
    this.drop();
    this.goHome();
    this.node.zIndex = 1;
    Lite.audio.playAudio('物品吸附音效');
    if (this.map.countCaps()) showSnap(this.map, this.node);
  }

  /** Nothing stays in the air, and nothing is lost among the screws. */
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

  /** As near as possible to where it was let go. */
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

/** The lower ones are engines and must be open; the upper one keeps its cap. */
export class Bottle extends RocketPart {
  override inHand = { scale: 1.06, angle: 180 };

  protected override lacks(place: Node | null) {
    const cap = capOf(this.node);
    if (!place?.state.slot?.isCapped) return cap;
    return cap ? null : (this.map.looseCap ?? this.node);
  }
}

/** A short one with a cap links two bottles; a long one with a cap and a short one under it holds both stages. */
export class Screw extends RocketPart {
  /** Another one has taken it under its head. */
  private under: Screw | null = null;

  get isLong() {
    return this.node.name === '固定螺丝';
  }

  get tail(): Node | null {
    return this.node.children.find(({ state }) => state.tss instanceof Screw) ?? null;
  }

  /** Whether they can be joined: a long one and a short one, of which just one has a cap. */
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

  /** To its place, or first to the other screw. */
  override get destination() {
    const place = this.freePlace ?? this.partner?.node;
    return place?.inSpaceOf(this.node.parent!) ?? null;
  }

  /** What it still lacks shows pale on it: a cap, or the other screw. */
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
    const cap = capOf(this.node) ? null : this.map.capNear(this.node);
    if (!cap) return super.onHoming();
    this.goHome();
    cap.sitOn(this.node);
    return false;
  }

  private takeUnder(other: Screw) {
    const { node } = other;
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

  /** A tap takes it apart. */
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

/** How far below the middle of a screw the one under it has its own. */
const tailSeat = (upper: Size, lower: Size) => -(upper.height + lower.height) / 2 + 16;

const isNear = (one: Node, other: Node) => distance(one.toWorld(), other.toWorld()) < NEAR * Lite.myGame.view_scale;

// ---- scissors and what they cut

/** Of paper and two more bottles only a part is wanted. */
export class Uncut extends RocketPart {
  isCut = false;
  /** How the part looks that is cut out of it. Null: a paper strip, which stays as it is. */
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

/** Four of them are one sheet until they are cut; then they slide up out of it. */
export class Strip extends Uncut {
  override stuck: Missing = () => this.lacks();

  /** On the sheet it hangs together with this one. */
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
      // One that has lost its neighbours is cut out as well.
      if (!neighbours.length && !strip.isCut) strip.cut();
    }
  }
}

/** They snap at whatever comes between their blades. */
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

/** Drawn over the rocket it leaves a piece wherever something has to be held. */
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
