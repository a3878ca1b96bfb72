// A tap opens a bag, so that items can be put into it. A full bag closes by itself and can then be packed. If it has a
// zip, the player has to close the zip first.

import {
  backOut,
  Component,
  call,
  clamp,
  type Node,
  OneFinger,
  run,
  stop,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../engine';
import { levelCombItem } from '../../gameform/script/item/levelCombItem';
import { TAP_WAY } from '../../gameform/script/item/levelItem';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import { hop } from '../../gameform/script/motions';
import type { ItemNumChangeData, LevelItemData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { WET, ZIP } from './places';

export class Bag extends levelCombItem {
  shutLook!: Node;
  openLook!: Node;
  /** The parts of the bag that are drawn above its contents: plastic film and the zip. */
  front!: Node;
  /** Angle of the bag on the bed until the player opens it. */
  thrown = 0;
  private isShut = false;

  protected override readonly innerType = Content;
  override tapped = () => this.open();

  get zip() {
    return this.front.child('拉链头')?.getComponent(Zip) ?? null;
  }

  get contents(): readonly Node[] {
    return this.inner;
  }

  get isOpen() {
    return this.node.state.isOpen === true;
  }

  /** Whether an item can be taken out of the bag again. */
  givesBack(content: Node) {
    return this.isOpen && !this.isShut && !this.isZipped(content);
  }

  /** Whether the closed zip blocks the item. The player can then neither put the item into the bag nor take it out. */
  isZipped({ name }: Node) {
    return WET.includes(name) && this.zip?.isShut === true;
  }

  protected override innerRules() {
    return { isPutOverCanMove: true };
  }

  /** Returns the node that the player has to deal with before the bag can be packed. */
  override missing = () => {
    if (this.isShut) return null;
    const left = this.inner.find((item) => !item.state.tss?.isPutOver);
    return left ?? (this.zip?.isShut === false ? this.zip.node : this.shutLook);
  };

  override setData(data: LevelItemData) {
    super.setData(data);
    // Turn the bag only now: its items have been moved into the level, so they are not turned with it.
    this.node.angle = this.initAngle = this.thrown;
    if (this.zip) this.zip.onMoved = () => this.shut();
  }

  private open() {
    const { node, shutLook, openLook, front } = this;
    if (this.isOpen) return meFirst(this, this.missing() ?? node);
    if (this.isShut) return;
    Lite.audio.playAudio('开包');
    node.state.isOpen = true;
    node.size = openLook.size;
    // Items that lie about stay above the open bag.
    this.onChangeInitZindex(-1);
    this.initAngle = 0;
    stop(node);
    run(node, to(0.2, { angle: 0 }));
    shutLook.active = false;
    for (const look of [openLook, front]) {
      look.set({ active: true, scale: 0.5 });
      run(look, to(0.25, { scale: 1 }, backOut));
    }
  }

  protected override onChangeItemNum(data: ItemNumChangeData) {
    super.onChangeItemNum(data);
    if (data.uuid === this.node.uuid) this.shut();
  }

  private shut() {
    if (!this.mIsCombOver || this.isShut || !this.isOpen) return;
    if (this.zip?.isShut === false) return hop(this.zip.node);
    const { node, shutLook, openLook, front } = this;
    this.isShut = true;
    // Drop the bag: the player may still hold it with one finger while another finger closes the zip.
    this.lift();
    const looks = [openLook, front, node.child('showItemNode')!];
    for (const look of looks) run(look, wait(0.35), to(0.15, { scaleX: 0.4 }));
    this.scheduleOnce(() => {
      Lite.audio.playAudio('合包');
      node.state.isOpen = false;
      for (const look of looks) look.active = false;
      node.size = shutLook.size;
      this.initZindex = 0;
      if (!this.isPutOver) node.zIndex = 0;
      shutLook.set({ active: true, scale: 0.7 });
      run(shutLook, to(0.25, { scale: 1 }, backOut));
    }, 0.5);
  }
}

/** An item that belongs in a bag. Dropped anywhere on the bag, it goes to its place there. */
class Content extends levelPutItem {
  private get bag() {
    return this.initParent!.parent!.getComponent(Bag)!;
  }

  override hits = (item: Node) => boxesMeet(item, this.bag.node);

  override missing = () => {
    const { isOpen, shutLook, zip } = this.bag;
    if (!isOpen) return shutLook;
    return this.bag.isZipped(this.node) ? zip!.node : null;
  };

  protected override canMove() {
    return super.canMove() && (!this.isPutOver || this.bag.givesBack(this.node));
  }

  /** An item that was dropped somewhere else, for example in the suitcase, may look packed. So its bag hops. */
  protected override miss() {
    super.miss();
    if (!this.hits(this.node)) hop(this.bag.node, true);
  }
}

/** The slider of the zip. Dragging it down closes the zip, and dragging it up opens the zip. A tap toggles the zip. */
export class Zip extends Component {
  /** The closed part of the zip, above the slider. It grows when the slider moves down. */
  teeth!: Node;
  isShut = false;
  onMoved?: () => void;
  private from = 0;

  override onLoad() {
    // The slider is small, and its bag lies below. Otherwise, touches beside the slider would take the bag.
    this.node.hitTest = ({ x, y }) => Math.abs(x) < 36 && y > -65 && y < 40;
    new OneFinger(this).listen(this.node);
    // The bag does not move with its slider.
    this.node.on(TOUCH_START, (touch) => touch.stop());
  }

  accepts() {
    return Lite.myGame.map?.isPlaying === true;
  }

  begin(touch: Touch) {
    this.from = touch.in(this.node.parent!).y;
    stop(this.node);
  }

  follow(touch: Touch) {
    const { y } = touch.in(this.node.parent!);
    this.node.y = clamp((this.isShut ? ZIP.bottom : ZIP.top) + y - this.from, ZIP.bottom, ZIP.top);
  }

  release(touch: Touch) {
    const way = touch.in(this.node.parent!).y - this.from;
    const isTap = Math.abs(way) < TAP_WAY;
    const stays = touch.isInterrupted || (isTap && touch.isDouble);
    const isShut = stays ? this.isShut : isTap ? !this.isShut : way < 0;
    if (isShut !== this.isShut) Lite.audio.playAudio('拉链');
    this.isShut = isShut;
    const y = isShut ? ZIP.bottom : ZIP.top;
    run(
      this.node,
      to(0.15, { y }),
      call(() => this.onMoved?.()),
    );
  }

  override update() {
    this.teeth.scaleY = clamp((ZIP.top - this.node.y) / (ZIP.top - ZIP.bottom), 0.001, 1);
  }
}
