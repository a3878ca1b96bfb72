// A shop that sells by the cut: the customer names an amount, and leaves with what lies on the scale once that comes near it.

import {
  call,
  hide,
  type Node,
  type PolygonSprite,
  pop,
  run,
  sineInOut,
  TOUCH_START,
  type Touch,
  to,
  together,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { CURTAIN_ENDING, type Ending } from '../level/ending';
import type { LevelMapData } from '../records';
import { levelCustomerMap } from '../shop/levelCustomerMap';
import { Scale } from './Scale';
import { splitTexture } from './splitTexture';
import type { TexturePlus } from './TexturePlus';

const THANKS_SECONDS = 2.5;
/** Where a customer takes what it has bought. */
const BAG = { x: 0, y: 110 };
/** Then a new customer is content with what lies on the scale already. */
const LOOK_SECONDS = 1;

/** Closer than this share to what was ordered, only a little is missing or too much. */
const CLOSE = 0.1;

export interface CutOrder {
  /** What the scale should show, and how far off it may be, as a share. */
  target: number;
  tolerance: number;
  /** What the customer says. */
  says: string;
  /** What the customer says at the end; without it the customer leaves at once. */
  thanks?: string;
  /** The scale then shows exactly what was asked for, though a little more or less lies on it. */
  isExact?: boolean;
}

/** Among more pieces nobody looks for the right ones. */
const MANY = 10;

/** Pieces that together are just what was ordered. */
function choose(pieces: readonly TexturePlus[], { target, tolerance }: CutOrder): TexturePlus[] | undefined {
  if (pieces.length > MANY) return;
  for (let choice = 1; choice < 2 ** pieces.length; choice++) {
    const chosen = pieces.filter((_, i) => (choice >> i) & 1);
    const sum = chosen.reduce((sum, { biliArea }) => sum + biliArea, 0);
    if (Math.abs(sum - target) < target * tolerance) return chosen;
  }
}

export abstract class LevelCutMap extends levelCustomerMap {
  boardNode!: Node;
  scaleNode!: Node;
  override readonly items = [];
  /** Covers all goods while nobody has ordered anything. */
  forbidPic!: Node;

  /** The goods stay where they are. */
  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    effect: { name: 'ef_ganjing' },
    slides: ({ dropItemNode }) => [dropItemNode],
  };

  protected order: CutOrder | null = null;
  /** What lay on the scale when the customer last said something about it. */
  private judged = 0;

  get board() {
    return this.boardNode.getComponent(splitTexture)!;
  }

  get scale() {
    return this.scaleNode.getComponent(Scale)!;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const { board, scale, forbidPic } = this;
    forbidPic.on(TOUCH_START, (touch: Touch) => {
      touch.stop();
      if (this.isPlaying) Lite.ui.showToast('客人还没开口呢');
    });
    scale.pieces = () => board.textures;
    scale.onWeigh = (isMore) => {
      if (isMore) Lite.audio.playAudio('扫码');
      this.updateLabel();
    };
  }

  /** True while a customer waits for an order. */
  get isOrdering() {
    return this.order !== null;
  }

  /**
   * A piece that should change places where those that have been cut are enough; one that makes the scale too heavy, or
   * still fits onto it; the knife where something has to be cut first.
   */
  override get dueThings(): Node[] {
    const { order, board, scale } = this;
    if (!order || board.guide.active) return [];
    const enough = choose(board.textures, order);
    const [misplaced] = board.textures.filter((piece) => enough?.includes(piece) !== piece.inPlaste);
    if (enough && misplaced) return [misplaced.node];
    const missing = order.target * (1 + order.tolerance) - scale.total;
    if (missing < 0) return scale.lying.slice(-1).map(({ node }) => node);
    const fitting = board.textures.filter(({ inPlaste, biliArea }) => !inPlaste && biliArea < missing);
    const [largest] = fitting.sort((a, b) => b.biliArea - a.biliArea);
    return [largest?.node ?? board.knife];
  }

  /** How much to cut is the question. */
  override showsItself() {
    return true;
  }

  /** Lays something on the board. */
  protected lay(thing: PolygonSprite, gratiy: number) {
    this.scale.most = gratiy;
    run(this.board.lay(thing, gratiy), pop());
  }

  /** What this customer wants. */
  protected abstract takeOrder(): CutOrder;

  protected override gameStart() {
    this.order = this.takeOrder();
    this.forbidPic.active = false;
    this.say(this.order.says);
    this.board.demonstrate(this.order.target / this.scale.most);
    this.scheduleOnce(() => this.updateLabel(), LOOK_SECONDS);
  }

  /** Judges what lies on the scale. */
  private updateLabel() {
    const { order, isWaiting, scale } = this;
    if (!order || !isWaiting || !this.isPlaying) return;
    if (scale.isTouched) return this.scheduleOnce(() => this.updateLabel(), LOOK_SECONDS);
    if (Math.abs(scale.reading - order.target) >= order.target * order.tolerance) return this.comment(order);
    this.order = null;
    this.forbidPic.active = true;
    for (const piece of scale.lying) piece.isSold = true;
    if (order.isExact) scale.rounded = order.target;
    this.onSold();
    this.serve(order.thanks, THANKS_SECONDS);
  }

  /** Says how far off it is, once for each thing that comes or goes. */
  private comment({ target }: CutOrder) {
    const { total, reading } = this.scale;
    if (total === this.judged) return;
    this.judged = total;
    if (!reading) return;
    const off = reading / target - 1;
    if (off > 0) this.say(off < CLOSE ? '就多了一点点！' : '太多啦！');
    else this.say(off > -CLOSE ? '还差一点点！' : '还不够哦！');
    // Nobody mutters something else right after it.
    this._currentSec = 0;
  }

  protected override disappoint(line?: string) {
    this.order = null;
    this.forbidPic.active = true;
    super.disappoint(line);
  }

  protected onSold() {}

  /** What lies on the scale goes into the customer's bag, and is gone for good. */
  protected override takeAway() {
    const bag = this.customer.node;
    const { board, scale } = this;
    for (const piece of scale.lying.filter(({ isSold }) => isSold)) {
      const { node } = piece;
      board.remove(piece);
      run(
        node,
        together(to(0.4, bag.inSpaceOf(node.parent!, BAG), sineInOut), to(0.4, { scale: 0.2 }, sineInOut)),
        hide,
        call(() => node.destroy()),
      );
    }
    scale.rounded = null;
  }
}
