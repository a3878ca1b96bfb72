// The player sorts rubbish into four bins. Most mistakes lose the level at once. A carton and a lunch box have to be
// emptied before they are thrown away. The fish is not rubbish at all: a cat behind the wall is waiting for it.

import {
  backOut,
  by,
  call,
  curveTo,
  distance,
  inTurn,
  isMoving,
  meet,
  type Node,
  type Point,
  repeat,
  run,
  type Touch,
  to,
  together,
  world,
} from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { levelItem } from '../../gameform/script/item/levelItem';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelItemData, LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import type { AlleyCat } from './alleyCat';
import type { Bin } from './bin';
import { GUSTS, LEFTOVERS, PACKED, SPOTS } from './sorts';

/** A gust of wind brings more rubbish when at most this many pieces are left on the street. */
const FEW = 2;
/** Sufficient distance between the middles of two pieces. */
const ROOM = 96;
const USUAL = 100;

/** Most pieces land around this spot. */
const MARKET = { x: -60, y: -150 };

const STILL_FULL = '里面还有东西，先点一点倒出来喵！';

const RATTLE = repeat(
  3,
  inTurn(by(0.04, { x: 5, angle: 4 }), by(0.08, { x: -10, angle: -8 }), by(0.04, { x: 5, angle: 4 })),
);

type PieceData = Pick<LevelItemData, 'uuid'>;

class levelPutItem24 extends levelItem<levelMap24, PieceData> {
  /** Whether the item is empty: it never had contents, or the player has taken them out. */
  protected isEmpty = true;

  protected override canMove() {
    return !this.isPutOver;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.map.offer(this.isEmpty ? this.node : null);
  }

  protected override drop() {
    super.drop();
    this.map.offer(null);
  }

  protected override dropped() {
    const under = this.map.binUnder(this.node);
    if (under) this.goInto(under);
  }

  /** The right bin for the item, or null while the item still contains something. */
  protected get belongsTo() {
    return this.isEmpty ? this.map.bins.findLast((each) => each.takes(this.node.name))?.node : null;
  }

  override get destination() {
    return this.belongsTo?.inSpaceOf(this.node.parent!) ?? super.destination;
  }

  /** Whether the warning not to throw away the full item is used up. The next such mistake loses the level. */
  protected isWarned = false;

  /** The item goes back, and a message tells the player why. */
  protected refuse(under: Bin, why: string) {
    Lite.ui.showToast(why);
    under.shake();
    this.goBack();
    // Hop after the item has glided back.
    this.scheduleOnce(() => hop(this.node), 0.3);
  }

  /**
   * Drops the item into a bin. The first time that the item is dropped while it is full, the bin refuses it. In all
   * other cases, the item disappears in the bin. The level is then lost if the item is full or the bin is wrong.
   */
  protected goInto(under: Bin) {
    if (!this.isEmpty && !this.isWarned) {
      this.isWarned = true;
      this.refuse(under, STILL_FULL);
      pointAt(this.node, TAPS);
      return;
    }
    if (!this.isEmpty) Lite.ui.showToast(STILL_FULL);
    const isRight = this.isEmpty && under.takes(this.node.name);
    this.isPutOver = true;
    under.swallow(this.node);
    if (!isRight) return this.map.onGameEndWrong(under, this.node, this.belongsTo);
    Lite.audio.playAudio('物品吸附音效');
    this.report(true);
  }
}

/** An item with contents. While it is full, it rattles over a bin, and the bin shakes. */
abstract class Box extends levelPutItem24 {
  protected get isRattling() {
    return this.node.children.some(isMoving);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const under = this.isEmpty ? null : this.map.binUnder(this.node);
    if (!under || this.isRattling) return;
    under.shake();
    this.rattle();
  }

  protected rattle() {
    for (const part of this.node.children) run(part, RATTLE);
    Lite.audio.playAudio('掏出');
  }
}

/** The carton. The first touch opens it, and each further touch takes out an item. */
class Carton extends Box {
  protected override isEmpty = false;
  private taps = 0;
  /**
   * Shows a hand if more taps are needed, but only after the player has tried to throw away the full carton. The tap
   * itself has already opened the carton or taken out an item, in `onTouchStart`.
   */
  override tapped = () => {
    if (this.isWarned && !this.isEmpty) pointAt(this.node, TAPS);
  };

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const peeping = this.node.child('露出')!;
    const isPulled = peeping.active && touch.in(this.node).y > peeping.y - peeping.height / 2;
    const next = PACKED[this.taps++ - 1];
    this.node.child('纸箱开')!.active = true;
    if (this.taps === 1) Lite.audio.playAudio('打开纸箱');
    if (next) this.map.takeOut(next, this.node);
    this.isEmpty = this.taps > PACKED.length;
    peeping.active = !this.isEmpty;
    // The player has touched the item that sticks out, so the finger must not drag the carton.
    if (isPulled) this.lift();
  }
}

/** The lunch box. The second touch puts the food beside it. */
class LunchBox extends Box {
  protected override isEmpty = false;
  private taps = 0;
  private wasFull = true;
  /** After the first tap, a hand shows that a second tap is needed. */
  override tapped = () => {
    this.serve();
    if (this.isEmpty || this.isRattling) return;
    this.rattle();
    pointAt(this.node, TAPS);
  };

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.taps++;
  }

  override onTouchEnd(touch: Touch) {
    this.wasFull = !this.isEmpty;
    if (!touch.isInterrupted) this.serve();
    super.onTouchEnd(touch);
  }

  /** A wrong bin is forgiven if the box was still full: the player may have wanted to throw away the food. */
  protected override goInto(under: Bin) {
    if (!this.wasFull || under.takes(this.node.name)) return super.goInto(under);
    this.refuse(under, this.isEmpty ? '饭菜倒出来了，饭盒要另外扔喵！' : STILL_FULL);
  }

  private serve() {
    if (this.isEmpty || this.taps < 2) return;
    this.isEmpty = true;
    this.node.child('饭')!.active = false;
    for (const name of LEFTOVERS) this.map.takeOut(name, this.node);
  }
}

/** The fish is too good for a bin. The bin for kitchen waste gives it back. Any other bin loses the level. */
class Fish extends levelPutItem24 {
  protected override dropped() {
    const { cat } = this.map;
    if (meet(this.node, cat.isOut ? cat.node : cat.button)) this.serve();
    else super.dropped();
  }

  /** The cat also eats a fish that already lies where it sits down. */
  override update() {
    const { map, node } = this;
    if (this.isPutOver || this.isHeld || !map.isPlaying || isMoving(node)) return;
    if (map.cat.isBegging && meet(node, map.cat.node)) this.serve();
  }

  private serve() {
    const { cat } = this.map;
    this.isPutOver = true;
    if (cat.isOut) cat.eat(this.node);
    else cat.fetch(this.node);
    this.report(true);
  }

  protected override get belongsTo() {
    const { cat } = this.map;
    return cat.isOut ? cat.node : cat.button;
  }

  protected override goInto(under: Bin) {
    if (under.node.name !== '厨余垃圾') return super.goInto(under);
    this.goBack();
    under.shake();
    this.map.cat.beckon();
  }
}

export class levelMap24 extends levelMap {
  bins!: Bin[];
  cat!: AlleyCat;
  /** The gusts that are still to come. */
  private later: (readonly string[])[] = [];
  /** Where flying items will land. */
  private readonly landing = new Map<Node, Point>();

  /** When time is short, a cat hangs down here, beside the bins. */
  override readonly catHangsAt = 550;

  override readonly ending: Ending = { ...CURTAIN_ENDING, effect: { name: 'ef_ganjing' } };

  override readonly items = [row('纸箱', Carton), row('饭盒', LunchBox), row('鱼', Fish), row('', levelPutItem24)];

  /** Shows the buttons immediately, while the street still moves up into view. */
  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, true);
  }

  protected override get total() {
    return this.things.length;
  }

  protected override setUpItems() {
    super.setUpItems();
    for (const name of [...PACKED, ...LEFTOVERS, ...GUSTS.flat()]) this.thing(name)!.active = false;
    this.landing.clear();
    const [first, ...later] = GUSTS;
    for (const name of first) {
      const thing = this.thing(name)!.set(this.spotNear(MARKET)).set({ active: true });
      thing.state.tss!.onChangeInitPos(thing.position);
    }
    this.later = later;
    this.schedule(this.rattle, 5);
  }

  protected override counted() {
    if (this.later.length && this.lying.length <= FEW) this.blow();
  }

  /** The pieces from `GUSTS` that lie on the street. What comes out of the boxes does not count. */
  private get lying() {
    const pieces: readonly string[] = GUSTS.flat();
    return this.things.filter(({ name, active, state }) => pieces.includes(name) && active && !state.tss!.isPutOver);
  }

  /** The next gust of wind brings more rubbish, one piece after the other. */
  private blow() {
    Lite.audio.playAudio('起风');
    this.later.shift()!.forEach((name, at) => {
      const from = { x: world.view.width / 2 / this.view.scaleX + 90, y: 120 - at * 40 };
      this.bring(name, from, this.spotNear(MARKET), 0.7 + at * 0.12);
    });
  }

  /** Returns the free spot that is nearest to this point, or the spot with the most room if none is free. */
  private spotNear({ x, y }: Point): Point {
    const things = this.things.filter(({ active, state }) => active && !state.tss?.isPutOver);
    const away = (thing: Node, spot: Point) =>
      distance(this.landing.get(thing) ?? thing, spot) - Math.max(0, thing.width - USUAL) / 2;
    const room = (spot: Point) => Math.min(ROOM, ...things.map((thing) => away(thing, spot)));
    const spots = SPOTS.map(([left, height]) => ({ x: left, y: height }));
    const far = (spot: Point) => Math.hypot(spot.x - x, spot.y - y);
    return spots.sort((a, b) => room(b) - room(a) || far(a) - far(b))[0]!;
  }

  /** The carton hops while it still contains something. */
  private readonly rattle = () => {
    const last = this.thing(PACKED.at(-1)!)!;
    if (this.isPlaying && !last.active && !last.state.tss!.isPutOver) hop(this.thing('纸箱')!);
  };

  binUnder(thing: Node) {
    return this.bins.find((each) => each.isUnder(thing));
  }

  /** Opens the bin under this item, and shuts all others. */
  offer(thing: Node | null) {
    for (const each of this.bins) each.open(thing !== null && each.isUnder(thing));
  }

  /** An item comes out of a box and lands beside it. */
  takeOut(name: string, box: Node) {
    const from = box.inSpaceOf(this.showItemNode);
    Lite.audio.playAudio('掏出');
    this.bring(name, from, this.spotNear(from), 0.4);
  }

  /** Lets an item appear and fly to its spot in a high curve. */
  private bring(name: string, from: Point, end: Point, seconds: number) {
    const thing = this.thing(name)!;
    const top = Math.max(from.y, end.y) + 130;
    const item = thing.state.tss!;
    const { angle } = thing;
    this.landing.set(thing, end);
    thing.set({ ...from, scale: 0.3, angle: angle + 200, active: true });
    item.isAway = true;
    run(
      thing,
      together(
        curveTo(seconds, { x: from.x, y: top }, { x: end.x, y: top }, end),
        to(seconds, { angle }),
        to(0.4, { scale: 1 }, backOut),
      ),
      call(() => {
        item.isAway = false;
        item.onChangeInitPos(end);
        this.landing.delete(thing);
      }),
    );
  }

  /** The level is lost immediately. Before the ending, the bin refuses the item. */
  onGameEndWrong(under: Bin, wrong: Node, right?: Node | null) {
    if (!this.isPlaying) return;
    this.reason = { wrong, right };
    this.lose();
    bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    under.spitOut(wrong);
  }

  protected override playEnding(isWin: boolean) {
    if (this.reason.wrong) this.scheduleOnce(() => super.playEnding(isWin), 1);
    else super.playEnding(isWin);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    Lite.audio.playAudio('变干净');
    for (const [at, each] of this.bins.entries()) each.cheer(0.4 + at * 0.15);
    this.cat.thank();
  }
}
