// The items of the toolbox. First, the player puts all of them away. From then on, each item goes back to its place
// when it is released. Only screws can be put into the holes of the door.

import { distance, isMoving, type Node, type Point, run, stop, type Touch, to, wait, within } from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import type { levelMap42 } from './rules';

/** Maximum distance between the tip of the screwdriver and the middle of a screw. */
const GRIPS = 44;
/**
 * The greatest distance from which a socket slips into its hole by itself. This happens when the socket box is put into
 * the toolbox. The player may be unable to move the socket such a short way, because very short drags count as taps.
 */
const SLOTS = 30;
const SCREW_SECONDS = 1;
/** Angle of the screwdriver over a screw. */
const LEANS = 35;

export class Tool extends levelPutItem<levelMap42> {
  override tilts = false;

  override onHoming() {
    if (!this.map.isScrewing) return super.onHoming();
    this.goBack();
    return this.isPutOver;
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.map.laidDown();
  }

  /** Makes the item a child of the box that is being lifted, so that both move together. */
  comeAlong(box: Node) {
    this.unlock();
    stop(this.node);
    this.node.moveInto(box);
  }

  /** Moves the socket from the box back into the level. If its place is close and free, the socket slips in. */
  comeOff() {
    const [place] = this.data.targetNodeArr;
    this.node.moveInto(this.parentNode!);
    if (!place!.state.lock && distance(this.node, place!) <= SLOTS) this.put(place!);
  }
}

/** The box for the sockets. It carries the sockets that lie in it. */
export class Rack extends Tool {
  private get load(): Tool[] {
    const { node } = this;
    const isIn = (thing: Node) => within(thing.inSpaceOf(node.parent!), node, node);
    const sockets = this.map.things.filter((thing) => /^套筒\d/.test(thing.name) && isIn(thing));
    return sockets.flatMap((socket) => socket.getComponent(Tool) ?? []).filter(({ isHeld }) => !isHeld);
  }

  protected override pickUp() {
    if (!this.map.isScrewing) for (const socket of this.load) socket.comeAlong(this.node);
    super.pickUp();
  }

  protected override settle(from: Point) {
    // Unload the box only if it was placed. Otherwise it may glide back first, and `update` unloads it when it rests.
    if (this.isPutOver) this.unload();
    super.settle(from);
  }

  /** Unloads the box after it has moved by itself, for example back into sight. */
  override update() {
    super.update();
    this.unload();
  }

  override leaveHand() {
    super.leaveHand();
    this.unload();
  }

  private unload() {
    if (this.isHeld || isMoving(this.node)) return;
    for (const socket of [...this.node.children]) socket.getComponent(Tool)?.comeOff();
  }
}

/** A screw. It is shown from the side in the toolbox, and from above on its way to the door. */
export class Screw extends Tool {
  hole: Node | null = null;
  private turned = 0;

  get isIn() {
    return this.turned >= SCREW_SECONDS;
  }

  override get destination() {
    const { isScrewing, holes, door } = this.map;
    const hole = isScrewing && holes.find(({ active }) => active);
    return hole ? this.node.parent!.toLocal(door.toWorld(hole)) : super.destination;
  }

  private get top() {
    return this.node.child('上')!;
  }

  protected override canMove() {
    return !this.hole && super.canMove();
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.look(this.map.isScrewing);
  }

  private look(fromAbove: boolean) {
    this.top.active = fromAbove;
    this.node.child('侧')!.active = !fromAbove;
  }

  override onHoming() {
    const { map, node } = this;
    const hole = map.holeUnder(node);
    if (!hole || !map.isScrewing) {
      this.look(false);
      return hole ? this.comesTooEarly() : super.onHoming();
    }
    this.hole = hole;
    hole.active = false;
    node.parent = this.parentNode = map.door;
    node.position = hole.position;
    node.angle = 0;
    node.zIndex = 1;
    this.isPutOver = true;
    Lite.audio.playAudio('物品吸附音效');
    return true;
  }

  /** Sends the screw back. Another item hops, because it has to be put away first. */
  private comesTooEarly() {
    const others = this.map.things.filter(({ state: { tss } }) => tss && tss !== this && !tss.isPutOver);
    const first = others.find((thing) => !thing.getComponent(Screw) && !thing.getComponent(Rack)) ?? others[0];
    if (first) meFirst(this, first);
    this.goBack();
    return this.isPutOver;
  }

  /** Drives the screw in for this many seconds. */
  turn(seconds: number) {
    const { top } = this;
    this.turned = Math.min(SCREW_SECONDS, this.turned + seconds);
    const share = this.turned / SCREW_SECONDS;
    top.set({ angle: -360 * share, scale: 1 - 0.3 * share });
    if (!this.isIn) return;
    Lite.audio.playAudio('拧紧');
    run(top, to(0.08, { scale: 0.82 }), to(0.1, { scale: 0.7 }));
    this.map.screwIsIn();
  }
}

/** A screwdriver. Held over a screw in the door, it drives that screw in. */
export class Driver extends Tool {
  private readonly motor = new LoopSound();

  private get tip(): Point {
    return this.node.child('trigger')!.inSpaceOf(this.map.view);
  }

  override get destination() {
    const screw = this.map.isScrewing && this.map.screws.find(({ isIn }) => !isIn);
    return screw ? this.withTipAt(screw.node) : super.destination;
  }

  override get heldAngle() {
    return this.map.isScrewing ? LEANS : super.heldAngle;
  }

  /** The guiding hand holds the screwdriver still over the screw. */
  override get gesture() {
    return this.map.isScrewing ? wait(SCREW_SECONDS + 0.3) : undefined;
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (this.map.isScrewing) this.node.angle = LEANS;
  }

  /** Some players move their finger to a screw instead of the tip. Then the tip jumps to that screw. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const { map, node } = this;
    const screw = map.isScrewing && !this.screwUnder(this.tip) && this.screwUnder(touch.in(map.view));
    if (screw) node.position = this.withTipAt(screw.node);
  }

  override update(dt = 0) {
    super.update();
    const under = this.isHeld && this.map.isScrewing ? this.screwUnder(this.tip) : undefined;
    if (under) this.motor.start('螺丝刀');
    else this.motor.stop();
    under?.turn(dt);
  }

  private screwUnder({ x, y }: Point) {
    return this.map.screws.find(({ hole, isIn, node }) => {
      if (!hole || isIn) return false;
      const place = node.inSpaceOf(this.map.view);
      return Math.hypot(place.x - x, place.y - y) < GRIPS;
    });
  }

  override onDisable() {
    super.onDisable();
    this.motor.stop();
  }
}
