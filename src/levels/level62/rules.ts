// The player sells nut cake by weight. Three customers want cake for a sum of money. The player works out the weight
// for this sum, and cuts the cake.

import {
  by,
  call,
  type Figure,
  hide,
  type Label,
  type Node,
  type PolygonSprite,
  run,
  set,
  sineIn,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { LevelCutMap } from '../../gameform/script/cut/LevelCutMap';
import { Reading } from '../../gameform/script/item/reading';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';

/** The weight of the whole slab, in grams. */
const GRATIY = 100_000;
const MONEY_FOR_50_GRAMS = 15;
const MONEY = { from: 3000, span: 6000 };
const TOLERANCE = 0.03;

/** The size of the cat that sleeps on the scale after a win, as a scale factor. */
const SLEEPS = 0.86;
/** The weight of the cat that sleeps on the scale, in grams. */
const WEIGHT = 4999;

/** The scale factor of the receipt while the player reads it. */
const LARGE = 1.2;

const THANKS = ['好香！老板手真稳', '哇，好多核桃！', '一刀就准，服了！'];

export class levelMap62 extends LevelCutMap {
  cake!: PolygonSprite;
  /** The button that moves the pieces of cake apart. */
  btnFly!: Node;
  /** The receipt. It hangs on a nail, small, and is enlarged for reading. */
  xiaopiaoBack!: Node;
  /** The nail for the receipt. */
  dingzi!: Node;
  wordNum!: Label;
  /** The cat behind the table. It would like a piece. */
  cat!: Figure;
  /** The paws of the cat behind the table. They lie on the table. */
  paws!: Node;
  /** The sleeping cat that lies on the scale after a win. */
  sleeperNode!: Node;

  protected override readonly opensIn = 2;
  protected override readonly party: readonly number[] = [-200, 215, 410];
  protected override readonly chatter = [
    '老板，好了没？',
    '核桃真大颗！',
    '这刀快不快呀？',
    '切歪了也没事的',
    '我闻到香味了',
    '小票上有单价',
    '别偷吃哦！',
    '我的骆驼还等着呢',
    '15元才50克？',
  ];

  private _randomStartMoney = 0;

  private get reading() {
    return this.node.getComponent(Reading)!;
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const { xiaopiaoBack, reading } = this;
    xiaopiaoBack.on(TOUCH_START, (touch: Touch) => {
      if (touch.isDouble || reading.near === xiaopiaoBack || !this.order || !this.isPlaying) return;
      touch.stop();
      reading.bring(xiaopiaoBack, { x: 0, y: 0, scale: LARGE }, this.dingzi);
    });
    this.btnFly.on(TOUCH_END, () => this.board.onClickFly(), this);
    this.showReceipt(false);
    this.lay(this.cake, GRATIY);
    this.board.onCut = () => this.cat.play('yum', 1, () => this.cat.play('idle', 0));
  }

  protected override takeOrder() {
    const money = this.randomNumber(MONEY.span) + MONEY.from;
    this._randomStartMoney = money;
    this.wordNum.text = `${money}元`;
    this.showReceipt(true);
    return {
      target: (money / MONEY_FOR_50_GRAMS) * 50,
      tolerance: TOLERANCE,
      says: `切${money}元！`,
      thanks: THANKS[this._currentPerson - 1]!,
    };
  }

  /** After a win, the cat lies down on the scale. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { sleeperNode, cat, paws } = this;
    paws.active = false;
    run(cat, by(0.25, { y: -260 }), hide);
    run(
      sleeperNode,
      wait(0.3),
      set({ active: true, scale: 0.3, y: sleeperNode.y + 260 }),
      together(by(0.3, { y: -260 }, sineIn), to(0.3, { scale: SLEEPS })),
      call(() => {
        this.scale.guest = WEIGHT;
        Lite.audio.playAudio('扫码');
      }),
    );
  }

  protected override onSold() {
    this.showReceipt(false);
  }

  // ---- the receipt

  private showReceipt(isShown: boolean) {
    this.reading.putBack();
    this.xiaopiaoBack.active = this.dingzi.active = isShown;
  }

  /** The sum that the customer pays. Playthroughs need it. */
  get money() {
    return this._randomStartMoney;
  }
}
