// The items on the table of the nail salon. First they are put away, then the player does the nails with them.

import {
  backOut,
  by,
  inTurn,
  meet,
  type Node,
  overlap,
  type Point,
  run,
  Sprite,
  set,
  sineInOut,
  type Touch,
  to,
  wait,
  within,
} from '../../engine';
import { again, pointAt, RUBS } from '../../gameform/script/guide/pointing';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { hop, quiver } from '../../gameform/script/motions';
import { thickestLeft } from '../../gameform/script/scratch/Scratch_ticket';
import { cleanedBy, wipe } from '../../gameform/script/scratch/wiping';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { RACK } from './places';
import type { levelMap31 } from './rules';

const WHOLE_STAIN_PERCENT = 98.1;

/** A used tissue. It wipes the oil over which it is dragged, and belongs in the bin. */
export class Tissue extends levelDropItem<levelMap31> {
  override inHand = { scale: 1.1 };
  override band = Number.NEGATIVE_INFINITY;
  override bin = () => this.map.trashRim;

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    wipe(this.map.stains, this.node.toWorld());
  }

  override onTouchEnd(touch: Touch) {
    for (const stain of cleanedBy(this.map.stains, WHOLE_STAIN_PERCENT)) {
      this.map.shine(stain);
      this.report(true);
    }
    super.onTouchEnd(touch);
  }

  /** The guiding hand takes the tissue to the oil, as long as there is any, and then to the bin. */
  override get destination() {
    const [stain] = this.map.oil;
    return stain?.inSpaceOf(this.node.parent!, thickestLeft(stain)) ?? super.destination;
  }

  override get gesture() {
    return this.map.oil.length ? RUBS : undefined;
  }

  private get isLast() {
    const others = this.map.things.filter(({ state: { tss } }) => tss instanceof Tissue && tss !== this);
    return others.every(({ state }) => state.tss!.isPutOver);
  }

  /** Lets the remaining oil hop when the player picks up the last tissue. The tissue is still needed there. */
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (this.isLast) this.warn();
  }

  private isGivenBack = false;

  /**
   * Puts the last tissue back where it was, because there is still oil. This happens only once. The guiding hand shows
   * where to use the tissue.
   */
  private giveBack([stain]: readonly Node[]) {
    const { node } = this;
    this.isGivenBack = true;
    this.goBack();
    quiver(this.map.trashKou);
    this.warn(true);
    Lite.ui.showToast('油还没擦干净，这张纸还有用喵！');
    const { x, y } = stain!.inSpaceOf(node.parent!);
    const way = { x: x - node.x, y: y - node.y };
    pointAt(node, inTurn(by(0.7, way, sineInOut), RUBS, again(by(0, { x: -way.x, y: -way.y }))));
  }

  /** Throws the tissue into the bin, where it remains visible. */
  protected override leave(way: Point) {
    const { trashKou, oil } = this.map;
    if (this.isLast && oil.length && !this.isGivenBack) return this.giveBack(oil);
    super.leave(way);
    const { picture } = this.node as Sprite;
    const beside = trashKou.children.length ? 20 : -16;
    const inBin = new Sprite('纸团', picture, { x: beside, y: beside / 2, angle: beside * 2, active: false });
    trashKou.add(inBin);
    run(inBin, wait(0.25), set({ active: true, scale: 0.9 }), to(0.2, { scale: 0.56 }, backOut));
    this.warn(true);
  }

  private warn(isLong = false) {
    for (const stain of this.map.oil) hop(stain, isLong);
  }
}

/**
 * A tool for the nails. First, the player puts the tool away. There it stays until the customer's hand appears. From
 * then on, the tool works while it is held. When released, it goes back, unless `stays` returns true.
 */
class Tool extends levelPutItem<levelMap31> {
  override inHand: levelPutItem['inHand'] = { scale: 1.2, angle: 0 };
  override tilts = false;
  // A touch picks up the tool at once, even after it was put away.
  override staysPut = false;
  private readonly loop = new LoopSound();

  /** Angle of the tool while it works on a nail. */
  protected readonly leans: number = 0;

  /** The next nail that needs this tool. */
  protected get nail(): Node | undefined {
    return undefined;
  }

  override get destination() {
    if (!this.map.hasHand) return super.destination;
    return this.nail ? this.withTipAt(this.nail) : null;
  }

  override get heldAngle() {
    return this.map.hasHand ? this.leans : super.heldAngle;
  }

  override get gesture() {
    return this.map.hasHand ? RUBS : undefined;
  }

  protected override canMove() {
    return !this.map.isWon && (!this.isPutOver || this.map.hasHand);
  }

  override onTouchStart(touch: Touch) {
    if (!this.isPutOver) return super.onTouchStart(touch);
    this.pickUp();
    this.taken(true);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.isPutOver) this.works();
  }

  override onTouchEnd(touch: Touch) {
    if (!this.isPutOver) return super.onTouchEnd(touch);
    this.drop();
    this.node.zIndex = this.putDepth as number;
    this.rest();
    if (touch.isInterrupted) this.goBack();
    else if (this.isInBin) this.thrownAway();
    else if (!this.stays()) this.goBack();
  }

  override onHoming(): boolean {
    if (!this.isInBin) return super.onHoming();
    this.thrownAway();
    return false;
  }

  override onDisable() {
    super.onDisable();
    this.rest();
  }

  override leaveHand() {
    super.leaveHand();
    this.rest();
  }

  private rest() {
    this.loop.stop();
    if (this.isPutOver) this.taken(false);
  }

  private get isInBin() {
    const { trashKou } = this.map;
    return within(this.node, trashKou.inSpaceOf(this.node.parent!), trashKou);
  }

  /** Called when the item was dropped into the bin. Loses the level: only rubbish belongs there. */
  protected thrownAway() {
    this.map.reason = { wrong: this.node };
    this.map.lose();
  }

  /** The nails that the tip of the tool touches. */
  protected get touched(): Node[] {
    const tip = this.node.child('trigger')!;
    return this.map.nails.filter((nail) => overlap(tip.inSpaceOf(nail.parent!), tip, nail, nail));
  }

  protected sounds(name: string) {
    this.loop.start(name);
  }

  /** Called when the tool is taken from its place, and when it is released. */
  protected taken(isTaken: boolean) {
    if (isTaken) this.node.angle = this.leans;
  }
  protected works() {}
  /** Whether the tool stays where it was released. */
  protected stays() {
    return false;
  }
}

export class NailFile extends Tool {
  /**
   * Corrects the player who brings the file to the cat too early: highlights the item that comes next. The table must
   * be tidy first. The cat invites this mistake, because it holds out its paw.
   */
  override onHoming() {
    const isPut = super.onHoming();
    if (!isPut && !this.map.hasHand && meet(this.node, this.map.paw)) this.map.correct(this.node);
    return isPut;
  }

  protected override readonly leans = -20;

  protected override get nail() {
    return this.map.nails[0];
  }

  /** Does nothing once all nails are smooth. */
  protected override works() {
    if (this.map.canDiyNail) return;
    for (const nail of this.touched) {
      this.sounds('指甲锉');
      this.map.file(nail);
    }
  }
}

export class DustBrush extends Tool {
  protected override readonly leans = 40;

  protected override get nail() {
    return this.map.dustyNails[0];
  }

  protected override works() {
    for (const nail of this.touched) {
      this.sounds('刷粉尘');
      this.map.brush(nail);
    }
  }
}

/** A nail polish. While the player paints nails, the bottle stays in its place, and only the brush moves. */
export class Polish extends Tool {
  override missGoes = 'back' as const;
  /** Some colours are hard to tell apart, so a bottle dropped anywhere on the rack goes to its own place. */
  override hits = (bottle: Node, place: Node) => boxesMeet(bottle, place) || within(bottle, RACK, RACK);

  private get number() {
    return Number(this.node.name.at(-1));
  }

  protected override get nail() {
    return this.map.bareNails[0];
  }

  protected override taken(isTaken: boolean) {
    this.node.child('瓶')!.active = !isTaken;
    // If the player has left the level while holding the brush, `Lite.myGame.map` is null.
    if (Lite.myGame.map) this.map.bottles[this.number - 1]!.active = isTaken;
  }

  protected override works() {
    const { touched } = this;
    const tip = this.node.child('trigger')!;
    for (const claw of this.map.claws)
      if (overlap(tip.inSpaceOf(claw.parent!), tip, claw, claw)) this.map.paintClaw(claw, this.number);
    if (!touched.length || !this.map.isReady()) return;
    this.sounds('涂指甲油');
    for (const nail of touched) this.map.paint(nail, this.number);
  }
}

/** A closed jar with gems. Once the customer's hand is there, a touch opens it. */
export class CappedJar extends Tool {
  override onTouchStart(touch: Touch) {
    if (!this.isPutOver) return super.onTouchStart(touch);
    this.letGo();
    this.map.open(this.node);
  }
}

/** A sticker or a gem. On a nail it takes the angle and size of the nail. */
class Ornament extends Tool {
  /** The nail or place where the ornament lies. */
  protected spot: Node | null = null;
  protected size = 1;

  /** During the manicure, an ornament that the player no longer wants goes back to its sheet or jar. */
  protected override thrownAway() {
    if (!this.map.hasHand) return super.thrownAway();
    const [row] = this.data.targetNodeArr;
    this.spot = null;
    if (row) this.lieAt(row);
    else this.goHome();
  }

  protected override stays() {
    const { node } = this;
    const nail = this.map.nailNear(node);
    if (!nail || !this.map.isReady()) return false;
    Lite.audio.playAudio(this.putSound);
    this.lieAt(nail);
    return true;
  }

  /** If the ornament goes back to a nail, it gets the size of that nail again. */
  protected override goBack() {
    super.goBack();
    if (this.isPutOver && this.spot) this.lieAt(this.spot);
  }

  protected lieAt(spot: Node) {
    const { node } = this;
    const isNail = this.map.nails.includes(spot);
    this.spot = spot;
    node.position = spot.inSpaceOf(node.parent!);
    node.angle = spot.angle;
    node.scale = isNail ? spot.scaleX * this.map.hand.scaleX * this.size : 1;
  }
}

export class Sticker extends Ornament {
  /** A sticker may be dropped anywhere in its row of the sheet, or in a neighbouring row. */
  override hits = (item: Node, place: Node) => {
    const { x, y } = place.inSpaceOf(item.parent!);
    return Math.abs(item.x - x) < item.width * 4.5 && Math.abs(item.y - y) < item.height * 1.5;
  };

  protected override canMove() {
    return !this.map.isWon;
  }

  /** Puts the sticker in its place at the start, without counting it. */
  lieReady() {
    const [place] = this.data.targetNodeArr;
    this.lieOn(place!);
    this.occupy(place!);
  }

  protected override put(place: Node) {
    this.spot = place;
    super.put(place);
  }

  protected override stays() {
    const [home] = this.data.targetNodeArr;
    if (super.stays()) return true;
    if (!home || !this.hits(this.node, home)) return false;
    Lite.audio.playAudio(this.putSound);
    this.lieAt(home);
    return true;
  }

  /** Hides the polish below the sticker. */
  protected override lieAt(spot: Node) {
    super.lieAt(spot);
    this.map.cover(spot);
  }
}

export class Gem extends Ornament {
  override inHand = { scale: 1.4 };
  override putDepth = 1;
  protected override size = 1.1;
}
