// A piece of a machine. While the machine is taken apart, the player pulls the piece out: it stays where it was let go,
// or flies off. When the machine is rebuilt, the piece goes back to its place.

import {
  type Action,
  around,
  backOut,
  boxesOverlap,
  call,
  distance,
  hide,
  type Node,
  type Point,
  run,
  Sprite,
  set,
  sineInOut,
  stop,
  to,
  worldBox,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { levelPutItem } from '../item/levelPutItem';
import { firstOf, type Missing } from '../item/missing';
import { highlight } from '../level/highlight';
import { moved, wayIntoSight } from '../level/sight';
import { flight } from '../motions';
import type { LevelItemData } from '../records';
import type { Lying, levelTakeApartMap, PartRow } from './levelTakeApartMap';

export interface TakeApartData extends LevelItemData {
  /** The pieces that come out before this one. */
  above: Node[];
  /** The pieces that go back before this one. */
  below: Node[];
  /** The tool that takes this piece out, if a finger cannot. */
  by: Node | null;
  lies?: PartRow['lies'];
}

/** Removed pieces must not hide the middle of the machine: this share of its width and height. */
const OPEN_SHARE = 0.8;
const MACHINE_ARRIVAL_SECONDS = 1.2;
/** The depth of removed pieces: above the machine. */
const ABOVE = 100;

/** After the player has put back this many pieces of a kind, the others follow by themselves. */
const SHOWN = 2;
/** Delay before each piece that goes back by itself. */
const FOLLOWS_SECONDS = 0.12;

const partOf = (node: Node) => node.getComponent(levelTakeApartPut)!;

export class levelTakeApartPut extends levelPutItem<levelTakeApartMap, TakeApartData> {
  override inHand = { scale: 1, angle: 0 };
  override putDepth = 'as the place' as const;
  override tilts = false;
  override keepsGrip = true;
  /** True once the piece was pulled out. From then on, the player drags it like any item. */
  isOut = false;
  /** Pale copies of the piece in its free places, shown while the player holds it. */
  private likenesses: Node[] = [];
  /**
   * While the machine is taken apart, a tap removes the piece. When the machine is rebuilt, a tap puts the piece in if
   * it lies close to its place.
   */
  override tapped = () => (this.map.isRebuilt ? void this.onHoming() : this.slipOut());
  override missing: Missing = () => this.data.below.find((part) => !partOf(part).isPutOver);

  /** While the machine is taken apart: the piece or the tool that has to come before this piece. */
  protected override get blocker() {
    return this.map.isApart ? this.firstMissing() : null;
  }

  protected override resist(blocker: Node) {
    super.resist(blocker);
    // Also highlight the piece that has to come first. The pieces look alike, so a hop alone is easily missed.
    const first = firstOf(this, blocker);
    if (first) highlight(first, () => firstOf(this) === first);
  }

  /** While the machine is taken apart, the guiding hand taps the piece where it is. */
  override get destination() {
    return this.map.isApart ? this.node.position : super.destination;
  }

  /**
   * Returns the node into which the piece goes back: the machine, or the piece that contained it. Null if the piece is
   * already in that node.
   */
  protected override keeper(place: Node) {
    const holder = place.parent!.parent!;
    return holder === this.node.parent ? null : holder;
  }

  override firstMissing() {
    if (!this.map.isApart) return super.firstMissing();
    return this.isOut ? null : (this.data.above.find((part) => !partOf(part).isOut) ?? this.data.by);
  }

  protected override canMove() {
    const { map } = this;
    return map.isApart ? !this.firstMissing() : map.isRebuilt && super.canMove();
  }

  protected override placed() {
    super.placed();
    const { map } = this;
    if (!map.isRebuilt) return;
    const kin = map.pieces.filter(({ name }) => name === this.node.name).map(partOf);
    const next = kin.find((part) => !part.isPutOver && !part.isHeld);
    if (next && kin.filter(({ isPutOver }) => isPutOver).length >= SHOWN)
      this.scheduleOnce(() => next.slipIn(), FOLLOWS_SECONDS);
  }

  private slipIn() {
    const { node, freePlace } = this;
    if (!freePlace || this.isPutOver || this.isHeld || this.firstMissing() || !this.map.isRebuilt) return;
    const { scale, angle } = node;
    const from = node.toWorld();
    stop(node);
    this.put(freePlace);
    const there = { x: node.x, y: node.y, scale: node.scale, angle: node.angle };
    run(node, set({ ...node.parent!.toLocal(from), scale, angle }), to(0.3, there, sineInOut));
  }

  protected override pickUp() {
    super.pickUp();
    if (this.map.isRebuilt && !this.firstMissing()) this.showPlaces();
  }

  protected override drop() {
    super.drop();
    for (const likeness of this.likenesses.splice(0)) likeness.destroy();
  }

  private showPlaces() {
    const { node, data } = this;
    if (!(node instanceof Sprite)) return;
    for (const place of data.targetNodeArr) {
      if (place.state.lock) continue;
      const { x, y, angle, zIndex, width, height } = place;
      const likeness = new Sprite('样子', node.picture, { x, y, angle, zIndex, width, height, opacity: 0 });
      place.parent!.parent!.add(likeness);
      this.likenesses.push(likeness);
      run(likeness, to(0.2, { opacity: 120 }));
    }
  }

  override onHoming() {
    const { map, initPos, node } = this;
    if (map.isRebuilt) return super.onHoming();
    const isPulled = distance(initPos, node) >= Math.min(map.pull, node.width / 2);
    if (this.isOut || isPulled) this.lieAt(this.spot);
    return false;
  }

  /**
   * Returns where the piece lies after a drag. Usually, this is where the player dropped it. A piece that would hide the
   * machine moves aside.
   */
  private get spot(): Lying {
    const { map, node } = this;
    return this.hidesMachine ? map.aside(node) : { ...node.inSpaceOf(map.machine), scale: node.scale };
  }

  /** Whether the dropped piece would come to rest in front of the machine. */
  private get hidesMachine() {
    const { machine } = this.map;
    // A machine without a size has no area that must stay free.
    if (!machine.width) return false;
    const open = around(machine.toWorld(), machine, Lite.myGame.view_scale * OPEN_SHARE);
    return boxesOverlap(moved(worldBox(this.node), this.wayToRest() ?? { x: 0, y: 0 }), open);
  }

  /**
   * A refused piece must not stay in front of the machine: it would look as if it were put back, and cover the places of
   * others. It goes to its own spot instead.
   */
  protected override miss() {
    const { lies, targetNodeArr } = this.data;
    const own = lies === 'there' ? undefined : lies;
    const isEarly = own && targetNodeArr.some((place) => this.hits(this.node, place));
    if (!isEarly && !this.hidesMachine) return super.miss();
    const spot = own ?? this.map.aside(this.node);
    this.loose = { scale: spot.scale ?? this.loose.scale };
    this.glide(spot);
    // Another piece may lie at this spot, and have to go back first.
    this.goBehind();
    this.goAstray(false);
  }

  /** Moves the piece behind the other removed ones. */
  private goBehind() {
    const others = this.map.pieces.filter((piece) => piece !== this.node && !partOf(piece).isPutOver);
    this.onChangeInitZindex(Math.min(ABOVE, ...others.map(({ zIndex }) => zIndex)) - 1);
  }

  private slipOut() {
    const { node, map } = this;
    if (map.isApart && !this.isOut) this.lieAt(map.aside(node));
  }

  /**
   * Lets the piece glide to `spot`. A piece with `lies` flies off instead. With `lies: 'there'`, it reappears at `spot`
   * when the machine is rebuilt.
   */
  private lieAt(spot: Lying) {
    const { node, data } = this;
    this.loose = { scale: spot.scale };
    if (data.lies === 'there') data.lies = spot;
    if (!this.isOut) this.comeOut();
    if (data.lies || distance(node, spot) < 1) return;
    // Do not call `keepInSight` here: the machine may be leaving the screen, and takes the piece along.
    const arrive = call(() => this.goAstray());
    run(node, to(0.35, spot, backOut), arrive);
  }

  private comeOut() {
    const { node } = this;
    const { machine } = this.map;
    this.isOut = true;
    // Move the piece into the machine, since the piece that contained it may be taken elsewhere.
    node.moveInto(machine);
    this.parentNode = machine;
    this.onChangeInitZindex(ABOVE);
    if (this.data.lies) this.flyOff();
    this.report(true);
  }

  /** Removes a piece that the player does not drag. `how` is its motion before it flies off. */
  leave(how: Action) {
    this.isOut = this.isAway = true;
    this.onChangeInitZindex(ABOVE);
    run(
      this.node,
      how,
      call(() => this.flyOff()),
    );
  }

  /** Lets a piece that was let go in the air fall to the floor. The pieces that are still in it stay in sight, too. */
  protected override wayToRest() {
    const { node, loose, map } = this;
    const { position } = node;
    const from = node.toWorld();
    for (const piece of [...node.children.filter(({ active, state }) => active && state.tss), node]) {
      const way = wayIntoSight(piece, map.buttons);
      const { x, y } = node.toWorld();
      if (way) node.position = node.parent!.toLocal({ x: x + way.x, y: y + way.y });
    }
    const foot = node.inSpaceOf(map.view).y - (node.height * (loose.scale ?? 1)) / 2;
    const air = Math.max(0, (foot - map.ground) * Lite.myGame.view_scale);
    const { x, y } = node.toWorld();
    node.position = position;
    const way = { x: x - from.x, y: y - air - from.y };
    return Math.hypot(way.x, way.y) > 1 ? way : null;
  }

  protected override settle(from: Point) {
    super.settle(from);
    if (!this.isOut || this.isPutOver) return;
    this.node.scale = 1;
    run(this.node, to(0.2, this.loose, backOut));
  }

  private flyOff() {
    this.isAway = true;
    run(this.node, flight(this.node), hide);
  }

  /** Called when the machine is rebuilt: brings the clean piece to where the player can take it. */
  comeBack() {
    const { node } = this;
    const { lies } = this.data;
    if (!lies || lies === 'there') return this.scheduleOnce(() => this.arrive(), MACHINE_ARRIVAL_SECONDS);
    this.scheduleOnce(() => this.keepInSight(), MACHINE_ARRIVAL_SECONDS);
    stop(node);
    const { scale = this.loose.scale ?? 1 } = lies;
    this.loose = { scale };
    run(
      node.set({ ...lies, active: true }),
      set({ scale: scale / 2 }),
      to(0.3, { scale }, backOut),
      call(() => {
        this.isAway = false;
        this.goAstray();
      }),
    );
  }

  /** Brings the piece back if it has left the window together with the moving machine. */
  private arrive() {
    if (!this.isPutOver && !this.isHeld && this.moveIntoSight()) this.goBehind();
  }
}
