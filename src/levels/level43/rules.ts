// The player unpacks a box of shoes, puts them into the fields of a cabinet, and throws away the high heels. Each field
// has a sliding pane. While a pane is open, it covers a field beside its own. In the end, all panes have to be closed.

import {
  backOut,
  curveTo,
  type Figure,
  inDrawOrder,
  inTurn,
  isMoving,
  type Node,
  type Point,
  repeat,
  run,
  set,
  shake,
  show,
  stop,
  TOUCH_END,
  type Touch,
  to,
  together,
  wait,
  within,
} from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { LevelDoor } from '../../gameform/script/item/LevelDoor';
import { LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import type { levelItem } from '../../gameform/script/item/levelItem';
import { levelPutItem, nearby } from '../../gameform/script/item/levelPutItem';
import type { Missing } from '../../gameform/script/item/missing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { CABINET, DOOR, FIELDS, FLOOR } from './places';

/** Where the shoes land when they fly out of the box, in mixed order. */
const SPOTS = [0, 9, 4, 11, 2, 7, 13, 5, 10, 1, 12, 6, 3, 8].map((i) => ({
  x: (i < 7 ? -560 : -430) + (i % 7) * 142,
  y: i < 7 ? -206 : -315,
}));

const LID = 50;

const fieldAt = (spot: Point) => FIELDS.find((field) => within(spot, field, DOOR));

const RATTLE = repeat(3, shake(0.04, { x: 8 }));

/** A pane of the cabinet. While it is open, it covers the field next to it. */
export class SlidingDoor extends LevelDoor {
  /** The guiding hand that asks for a tap on the pane. */
  private finger: Node | null = null;

  override turn() {
    super.turn();
    if (this.finger?.isValid) this.finger.destroy();
    this.node.zIndex = this.isOpen ? 1 : 0;
  }

  /** The pane rattles, and the guiding hand taps it. */
  askForTap() {
    const { node } = this;
    if (!isMoving(node)) run(node, RATTLE);
    if (!this.finger?.isValid) this.finger = pointAt(node, TAPS, Lite.myGame.map!.view);
  }
}

/**
 * A shoe. The player may drop it on a pane in front of its place. Then the shoe falls to the floor, and the pane asks
 * for a tap. As soon as no pane covers the place, the shoe hops in.
 */
class Shoe extends levelPutItem<levelMap43> {
  override hits = nearby;
  /** The covered place on which the shoe was dropped. */
  private wanted: Node | null = null;

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.wanted = null;
  }

  override onHoming() {
    const place = this.data.targetNodeArr.find((one) => !one.state.lock && this.hits(this.node, one));
    const pane = place && this.missing(this, place);
    if (pane) {
      pane.getComponent(SlidingDoor)!.askForTap();
      this.wanted = place;
    }
    return super.onHoming();
  }

  /** Shoes cannot stay on the glass: they fall to the floor. */
  protected override wayToRest() {
    const { x, y } = this.node.inSpaceOf(this.map.view);
    if (!within({ x, y }, CABINET, CABINET)) return super.wayToRest();
    return { x: 0, y: (FLOOR.front - y) * Lite.myGame.view_scale };
  }

  override update() {
    super.update();
    const { wanted, node, map } = this;
    if (!wanted || this.isHeld || isMoving(node) || !map.isPlaying) return;
    if (this.isPutOver || wanted.state.lock) this.wanted = null;
    else if (!map.paneAt(wanted.inSpaceOf(map.doorNode))) {
      const from = node.toWorld();
      this.put(wanted);
      this.settle(from);
    }
  }
}

export class levelMap43 extends levelMap {
  boxNode!: Node;
  /** Holds the shoes in their places, behind the panes. */
  shelves!: Node;
  doorNode!: Node;
  /** The floor. High heels that are dropped outside of this area leave the screen. */
  floorNode!: Node;
  /** The sign that says that the shop is closed. */
  closedNode!: Node;
  /** The neon sign that says that the shop is open. */
  endItemNode!: Node;
  /** The cat in the box. It is hidden until the box is empty. */
  cat!: Figure;
  private thrown = 0;

  override readonly rest = 1;
  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    winSounds: ['变干净', '收纳成功'],
    slides: (map) => [...PLAIN_ENDING.slides(map), this.shelves],
  };

  /** Returns the topmost pane over the middle of the field behind an item. The player has to move this pane first. */
  private readonly paneBehind: Missing = ({ node }) => {
    const field = fieldAt(node.inSpaceOf(this.doorNode));
    return field && this.paneAt(field);
  };

  /** Returns the topmost pane at this spot, open or closed. */
  paneAt(spot: Point) {
    return inDrawOrder(this.doorNode.children).findLast((door) => within(spot, door, door));
  }

  /** A tap on an item in front of a pane moves the pane. */
  private readonly tapped = ({ node }: levelItem, touch: Touch) =>
    this.tapCabinet(touch, node.inSpaceOf(this.doorNode));

  /**
   * Moves the topmost pane at the tapped spot.
   * One tap opens a field that still lacks shoes: all panes in front of this field move, wherever the tap hits the field.
   * Otherwise, if no pane covers the spot, the open pane of the field closes.
   */
  private tapCabinet(touch: Touch, spot = touch.in(this.doorNode)) {
    // The second half of a double tap may hit another pane.
    if (touch.isDouble) return;
    const field = fieldAt(spot);
    const own = field && this.doorNode.children[FIELDS.indexOf(field)];
    const pane = this.paneAt(spot) ?? own;
    if (!pane) return;
    const panes = new Set<Node>();
    if (field && this.lacksShoes(field))
      for (const door of this.doorNode.children) if (within(field, door, door)) panes.add(door);
    const shuts = pane === own && pane.state.isOpen;
    if (!shuts || !panes.size) panes.add(pane);
    for (const each of panes) each.getComponent(SlidingDoor)!.turn();
  }

  private lacksShoes(field: Point) {
    const places = this.hideItemNode.children.filter((place) => within(place.inSpaceOf(this.doorNode), field, DOOR));
    return places.some(({ state }) => !state.lock);
  }

  override readonly items = [
    row('女鞋子', levelDropItem, { tapped: this.tapped, clears: () => this.floorNode }),
    row('', Shoe, () => ({ missing: this.paneBehind, tapped: this.tapped, initParent: this.shelves })),
  ];

  private get lid() {
    return this.boxNode.child('盖')!;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.thrown = 0;
    const box = this.boxNode.getComponent(LevelPopOutBox)!;
    box.wayOut = (shoe) => this.fly(shoe);
    box.onOut = () => {
      if (box.isEmpty && !this.cat.active) this.showCat();
    };
    box.fill(this.things);
    this.shelves.hitTest = (spot) => within(spot, CABINET, CABINET);
    this.shelves.on(TOUCH_END, (touch) => this.tapCabinet(touch), this);
    for (const pane of this.doorNode.children) {
      // The finger may slip off the pane while it taps.
      pane.getComponent(LevelDoor)!.tapped = (touch) =>
        this.tapCabinet(touch, this.doorNode.toLocal({ x: touch.startX, y: touch.startY }));
    }
    this.closedNode.on(TOUCH_END, this.tapSign, this);
    this.schedule(this.peep, 2.6);
    this.schedule(this.sneak, 2.5);
  }

  // ---- the box

  private fly(shoe: Node) {
    Lite.audio.playAudio('扔鞋');
    const { x, y } = shoe;
    const end = SPOTS[this.thrown++ % SPOTS.length]!;
    stop(this.lid);
    run(this.lid, set({ y: this.lidY }), to(0.05, { y: this.lidY + LID }), wait(0.14), to(0.05, { y: this.lidY }));
    const high = y + 300;
    return together(
      curveTo(0.45, { x, y: high }, { x: (x + end.x) / 2, y: high }, end),
      inTurn(set({ scale: 0.5 }), to(0.3, { scale: 1 }, backOut)),
    );
  }

  private lidY = 0;

  override onEnable() {
    super.onEnable();
    this.lidY = this.lid.y;
  }

  /** The cat peeps out of the box. */
  private readonly peep = () => {
    if (!this.isPlaying) return;
    run(this.lid, to(0.2, { y: this.lidY + 30 }), wait(0.7), to(0.1, { y: this.lidY }));
  };

  private showCat() {
    const { cat } = this;
    const { scaleX: scale } = cat;
    Lite.audio.playAudio('盒中猫');
    run(cat, show, set({ scaleX: scale, scaleY: scale / 4 }), to(0.35, { scaleY: scale }, backOut));
    cat.play('wave', 1, () => cat.play('idle', 0));
  }

  /** If only high heels are left, they hop. If nothing is left, the open panes hop. */
  private readonly sneak = () => {
    const left = this.things.filter(({ state }) => !state.tss!.isPutOver);
    if (!this.isPlaying || left.some(({ name }) => !name.includes('女鞋子'))) return;
    const open = this.doorNode.children.filter(({ state }) => state.isOpen);
    for (const thing of left.length ? left : open) hop(thing);
  };

  // ---- the sign

  private flicker(...opacities: number[]) {
    Lite.audio.playAudio('开灯');
    run(this.endItemNode, show, set({ opacity: 0 }), ...opacities.map((opacity) => to(0.08, { opacity })));
  }

  private tapSign() {
    if (!this.isPlaying) return;
    this.flicker(200, 40, 160, 0);
    this.showDue('hop');
  }

  protected override winning() {
    for (const door of this.doorNode.children) door.getComponent(LevelDoor)!.isLocked = true;
    this.flicker(255, 60, 255, 120, 255);
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.cat.play('wave', 0);
  }
}
