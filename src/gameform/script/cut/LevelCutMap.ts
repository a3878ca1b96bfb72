// A shop that cuts its goods to order. A customer names an amount, and is served as soon as the goods on the scale come
// close to it.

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
import { Speech } from '../shop/speech';
import { Scale } from './Scale';
import { splitTexture } from './splitTexture';
import type { TexturePlus } from './TexturePlus';

const THANKS_SECONDS = 2.5;
/** The customer's bag, relative to the customer. */
const BAG = { x: 0, y: 110 };
/** Goods may already lie on the scale when a customer orders. They are checked after this time. */
const LOOK_SECONDS = 1;

/** If the goods differ from the order by less than this share, the customer says that they are only a little off. */
const CLOSE = 0.1;

export interface CutOrder {
  /** The value that the scale should show. */
  target: number;
  /** The accepted difference from `target`, as a share of it. */
  tolerance: number;
  /** The spoken order. */
  says: string;
  /** The last words of the customer. Without them the customer leaves at once. */
  thanks?: string;
  /** Whether the scale shows exactly `target` as soon as the order is fulfilled. */
  isExact?: boolean;
}

/** If there are more pieces than this, `choose` does not search, because there are too many combinations. */
const MANY = 10;

/** Returns pieces that together fulfil the order, if there are any. */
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
  /** Covers all goods while there is no order. */
  forbidPic!: Node;

  /** After a loss, nothing is swept away: `dropItemNode` is empty in these levels. */
  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    effect: { name: 'ef_ganjing' },
    slides: ({ dropItemNode }) => [dropItemNode],
  };

  protected order: CutOrder | null = null;
  /** The weight on the scale when the customer last commented on it. 0 if no comment on this order is visible. */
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

  /** Whether there is an order that has not been fulfilled yet. */
  get isOrdering() {
    return this.order !== null;
  }

  /** The piece that the player should put on the scale or take off next. If no piece helps, the knife. */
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

  /** The guiding hand does not show how much to cut, because the player has to find that out. */
  override showsItself() {
    return true;
  }

  /** Puts new goods on the board. `gratiy` is their weight or price. */
  protected lay(thing: PolygonSprite, gratiy: number) {
    this.scale.most = gratiy;
    run(this.board.lay(thing, gratiy), pop());
  }

  /** Returns the order of the current customer. */
  protected abstract takeOrder(): CutOrder;

  protected override gameStart() {
    this.order = this.takeOrder();
    this.judged = 0;
    this.forbidPic.active = false;
    this.say(this.order.says);
    this.board.demonstrate(this.order.target / this.scale.most);
    this.scheduleOnce(() => this.updateLabel(), LOOK_SECONDS);
  }

  /** Checks whether the goods on the scale fulfil the order. */
  private updateLabel() {
    const { order, isWaiting, scale } = this;
    if (!order || !isWaiting || !this.isPlaying) return;
    if (scale.isTouched) return this.scheduleOnce(() => this.updateLabel(), LOOK_SECONDS);
    if (Math.abs(scale.reading - order.target) >= order.target * order.tolerance) return this.comment(order);
    this.order = null;
    this.forbidPic.active = true;
    for (const piece of scale.lying) {
      piece.leaveHand();
      piece.isSold = true;
    }
    if (order.isExact) scale.rounded = order.target;
    this.onSold();
    this.serve(order.thanks, THANKS_SECONDS);
  }

  /** Tells the player how far the amount on the scale is from the order. The words stay until the amount changes. */
  private comment({ target }: CutOrder) {
    const { total, reading } = this.scale;
    if (total === this.judged) return;
    this.judged = total;
    if (!reading) return this.speech.getComponent(Speech)!.hush();
    const off = reading / target - 1;
    if (off > 0) this.say(off < CLOSE ? '就多了一点点！' : '太多啦！', Number.POSITIVE_INFINITY);
    else this.say(off > -CLOSE ? '还差一点点！' : '还不够哦！', Number.POSITIVE_INFINITY);
    // Restart the waiting time, so that the customer does not complain again immediately.
    this._currentSec = 0;
  }

  /** A waiting customer does not chat while a comment is visible, because the chatter would replace it. */
  protected override onWait(seconds: number) {
    if (!this.judged) super.onWait(seconds);
  }

  protected override disappoint(line?: string) {
    this.order = null;
    this.forbidPic.active = true;
    super.disappoint(line);
  }

  protected onSold() {}

  /** Moves the goods from the scale into the customer's bag. */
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
