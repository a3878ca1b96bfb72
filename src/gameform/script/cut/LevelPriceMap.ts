// A shop in which each customer wants other goods, for a certain amount of money.

import { type Figure, type Label, type Node, type PolygonSprite, pop, run, type Sprite } from '../../../engine';
import type { LevelMapData } from '../records';
import { LevelCutMap } from './LevelCutMap';

const GOODS_STAY_SECONDS = 1;

export interface Sale {
  /** The name of the goods in `goods`. */
  taskName: string;
  /** What the customer calls the goods. */
  called: string;
  money: number;
  /** The price of the uncut goods. */
  graty: number;
  /** The accepted difference from `money`, as a share. */
  tolerance: number;
  /** The size of the card with the order: 1 is its normal size. */
  card: number;
}

/** Formats an amount the way people say it: "150万", "666万6666". */
export const spoken = (money: number) =>
  money < 10_000 ? `${money}` : `${Math.floor(money / 10_000)}万${money % 10_000 || ''}`;

export abstract class LevelPriceMap extends LevelCutMap {
  /** All goods of the shop. */
  goods!: PolygonSprite[];
  /** A card that shows the order: the amount, and a picture of the goods. */
  card!: Node;
  wordNum!: Label;
  wordNumOrder!: Sprite;
  /** The cat on the counter. It is not for sale. */
  cat!: Figure;

  protected abstract readonly sales: readonly Sale[];
  protected override readonly opensIn = 2;
  protected override readonly counterX: number = 250;
  protected override readonly party: readonly number[] = [-250, 180, 350];

  get sale() {
    return this.sales[this._currentPerson - 1]!;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.card.active = false;
    this.display(this.sale);
    this.board.onCut = () => this.cat.play('startled', 1, () => this.cat.play('idle', 0));
  }

  private wareFor({ taskName }: Sale) {
    return this.goods.find(({ name }) => name === taskName)!;
  }

  /** Lays out the goods before the customer asks for them. */
  private display(sale: Sale) {
    this.lay(this.wareFor(sale), sale.graty);
  }

  protected override takeOrder() {
    const { money, tolerance, called, card } = this.sale;
    const thing = this.wareFor(this.sale);
    this.wordNum.text = `${money}`;
    this.wordNumOrder.wear(thing.picture);
    this.wordNumOrder.scale = Math.min(96 / thing.picture.width, 50 / thing.picture.height);
    this.card.active = true;
    run(this.card, pop());
    this.card.parent!.scale = card;
    return { target: money, tolerance, says: `${called}，\n切${spoken(money)}元！`, isExact: true };
  }

  /**
   * The goods stay on the scale for a moment after the customer was served, so that the player can read the price.
   * After the last customer, the remaining goods stay on the board.
   */
  protected override takeAway() {
    const next = this.sales[this._currentPerson];
    this.card.active = false;
    this.scheduleOnce(() => {
      super.takeAway();
      if (next) this.display(next);
    }, GOODS_STAY_SECONDS);
  }
}
