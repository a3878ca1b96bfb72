// The player works at a till: scans the goods, adds up the prices, takes the money and gives change, before the
// customers lose their patience.

import {
  backOut,
  by,
  call,
  fadeIn,
  forever,
  inTurn,
  Label,
  type Node,
  run,
  Sprite,
  set,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { boxesMeet } from '../../gameform/script/item/levelPutItem';
import { quiver } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { levelCustomerMap } from '../../gameform/script/shop/levelCustomerMap';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { CARGO, CARGO_MUST, type Cargo, type Money, PRICES } from './goods';
import { CHANGELESS, LOST, OWED, START, THANKS, TOO_MUCH } from './lines';
import { Level44Money } from './money';
import { BAG, DISH, DRAWER, PACKED, ROW, SHUT } from './places';

/**
 * How long a customer waits after the till was opened. After half of this time, the customer starts to complain while
 * the player counts the change.
 */
const CUSTOMER_STAYS_SECONDS = 60;
/** After this time, the customer hops on the spot at regular intervals. */
const FIDGETS = { after: 45, every: 3 };
/** How often the customer asks for the change. */
const ASKS_SECONDS = 12;

const WIGGLE = inTurn(
  wait(0.7),
  to(0.1, { angle: 5 }),
  to(0.1, { angle: -5 }),
  to(0.1, { angle: 3 }),
  to(0.1, { angle: 0 }),
);

export class Level44Cargo extends levelItem<levelMap44> {
  override get destination() {
    return this.map.activeArea.inSpaceOf(this.node.parent!);
  }

  protected override canMove() {
    return !this.isPutOver && this.map.turn === 'scanning';
  }

  protected override dropped() {
    if (boxesMeet(this.node, this.map.activeArea)) {
      this.isPutOver = true;
      this.map.scan(this.node);
    } else this.goHome();
  }
}

export class levelMap44 extends levelCustomerMap {
  protected override readonly party = [120, 340, 560];
  /** Far from the customer, whose face and last words say why the level is lost. */
  override readonly catHangsAt = -330;
  /** A sample of each product, note and coin, whose pictures are used for new ones. */
  shelf!: Node;
  activeArea!: Node;
  /** The red light of the scanner. */
  laser!: Node;
  cargopiece!: Label;
  btnMoney!: Node;
  drawer!: Node;
  /** The dish for the customer's money, and for the change. */
  changeArea!: Node;
  polybag!: Node;
  btnPolybag!: Node;
  cat!: Node;

  /** What the player has to do for the customer. */
  turn: 'nothing' | 'scanning' | 'paying' | 'changing' = 'nothing';
  /** The total price of the goods. */
  sum = 0;
  /** The customer's money that still has to be put into the till. */
  private cash: Level44Money[] = [];
  /** The sum that the customer has paid. */
  private paid = 0;
  private bought: Node[] = [];
  private isTillOpen = false;
  private _mustCargoIndex = 0;
  private _wordIndex = 0;
  private isBagFree = false;

  override onLoad() {
    this.btnMoney.on(TOUCH_START, this.onBtnMoney, this);
    this.btnPolybag.on(TOUCH_START, this.onBtnPolybag, this);
    this.cat.on(TOUCH_START, this.onCat, this);
    // Shake goods and money that are touched but cannot be moved. Touches on movable ones do not bubble up to here.
    for (const holder of [this.showItemNode, this.drawer])
      holder.on(TOUCH_START, ({ target }) => target && target !== holder && quiver(target), this);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this._mustCargoIndex = this.randomNumber(4);
    this.cargopiece.text = '';
    for (const node of [this.shelf, this.drawer, this.changeArea, this.polybag, this.laser]) node.active = false;
    for (const slot of this.drawer.children) this.refill(slot);
    // A touch between two slots takes the money beside it.
    this.drawer.reach = () => 0;
  }

  /**
   * Goods for the scanner, the button that opens the till, or money for the till. Nothing is due while the player
   * counts the change, because counting is the game.
   */
  override get dueThings(): Node[] {
    if (this.turn === 'scanning') return this.bought.filter(({ state }) => !state.tss?.isPutOver).slice(0, 1);
    if (this.turn !== 'paying') return [];
    return this.isTillOpen ? this.cash.slice(0, 1).map(({ node }) => node) : [this.btnMoney];
  }

  // ---- the goods

  protected override gameStart() {
    this.say(this.oneOf(START), 1, () => this.createCargo());
  }

  private createCargo() {
    const [must, others] = [Object.keys(CARGO_MUST), Object.keys(CARGO)] as [Cargo[], Cargo[]];
    this._mustCargoIndex = (this._mustCargoIndex + 1) % must.length;
    const half = others.length / 2;
    const order = [
      must[this._mustCargoIndex]!,
      others[this.randomNumber(half)]!,
      others[half + this.randomNumber(half)]!,
      this.oneOf(others),
    ];
    this.sum = order.reduce((sum, name) => sum + PRICES[name], 0);
    this.bought = order.map((name, i) => {
      const { picture } = this.shelf.child(name) as Sprite;
      const node = new Sprite(name, picture, { ...ROW[i]!, scale: 0 });
      this.showItemNode.add(node);
      node.need(Level44Cargo).setData({ uuid: '', targetNodeArr: [] });
      run(
        node,
        wait(i * 0.2),
        call(() => Lite.audio.playAudio('物品吸附音效')),
        to(0.25, { scale: 1 }, backOut),
      );
      return node;
    });
    this.turn = 'scanning';
  }

  /** Scans a product. The display shows only its price, because the player has to add up the prices. */
  scan(node: Node) {
    Lite.audio.playAudio('扫码');
    this.cargopiece.text = `${PRICES[node.name as Cargo]}元`;
    run(this.laser, set({ active: true, opacity: 255 }), to(0.35, { opacity: 0 }), set({ active: false }));
    const at = this.scanned.length - 1;
    node.zIndex = at;
    // Scanned goods show their price, so that the player can add up again.
    const price = new Label('price', `${PRICES[node.name as Cargo]}`, { y: -64, fontSize: 36, outline: 0xffffff });
    node.add(price);
    run(node, wait(0.15), together(to(0.3, PACKED[at]!, sineOut), to(0.3, { scale: 0.86 })));
    if (this.scanned.length < this.bought.length) return;
    this.turn = 'paying';
    run(this.btnMoney, forever(WIGGLE));
  }

  private get scanned() {
    return this.bought.filter(({ state }) => state.tss?.isPutOver);
  }

  // ---- the till

  private onBtnMoney() {
    if (this.turn !== 'paying' || this.isTillOpen || !this.isPlaying) return;
    this.isTillOpen = true;
    this._currentSec = 0;
    Lite.audio.playAudio('开钱箱');
    stop(this.btnMoney);
    this.btnMoney.angle = 0;
    const { drawer, changeArea } = this;
    stop(drawer);
    run(
      drawer,
      set({ active: true, scale: 0.8, y: SHUT }),
      together(to(0.7, { y: DRAWER.y }, backOut), to(0.7, { scale: 1 })),
    );
    run(changeArea, set({ active: true, opacity: 255, scale: 0 }), to(0.3, { scale: 1 }, backOut));
    this.scheduleOnce(() => this.showCash(), 0.3);
  }

  private showCash() {
    const notes = this.cashFor(this.sum);
    this.cash = notes.map((name, i) => {
      const x = DISH.x + (i - (notes.length - 1) / 2) * 110;
      const note = this.money(name, this.showItemNode, { x, y: DISH.y + 4 });
      note.isCash = true;
      run(note.node, set({ scale: 0 }), to(0.25, { scale: 1 }, backOut));
      return note;
    });
    this.paid = this.cash.reduce((sum, { value }) => sum + value, 0);
  }

  private cashFor(total: number): Money[] {
    if (total <= 50) return ['50'];
    if (total <= 100) return ['100'];
    return total <= 150 ? ['50', '100'] : ['100', '100'];
  }

  private money(name: string, parent: Node, place = { x: 0, y: 0 }) {
    const slot = this.drawer.child(name)!;
    const { picture } = this.shelf.child(name) as Sprite;
    const node = new Sprite(name, picture, place);
    parent.add(node);
    const note = node.need(Level44Money, { slot });
    note.setData({ uuid: '', targetNodeArr: [] });
    return note;
  }

  /** Refills a slot, so that the till never runs out of money. */
  private refill(slot: Node) {
    this.money(slot.name, slot);
  }

  /** Called for each note of the customer that the player has put into the till. */
  take(note: Level44Money) {
    if (!this.isWaiting) return;
    this.cash.splice(this.cash.indexOf(note), 1);
    if (this.cash.length) return;
    if (this.paid === this.sum) this.sell(THANKS);
    else this.turn = 'changing';
  }

  give(note: Level44Money) {
    this.refill(note.slot);
    this.countChange();
  }

  /** The change that is still missing. Negative if the player has given too much. */
  get due() {
    return this.paid - this.sum - this.change.reduce((sum, { value }) => sum + value, 0);
  }

  /** The notes and coins that the player has given. One that the player lifts counts until it is back in the till. */
  private get change() {
    return [...this.showItemNode.children, ...this.view.children]
      .map((node) => node.getComponent(Level44Money))
      .filter((note) => note?.isGiven === true) as Level44Money[];
  }

  countChange() {
    if (!this.isWaiting) return;
    const { due } = this;
    if (due === 0) return this.sell(THANKS.slice(0, 2));
    if (due < 0) this.say(TOO_MUCH);
    else if (this._currentSec > CUSTOMER_STAYS_SECONDS / 2) this.communication();
  }

  /** Lets the customer complain, but only every second time. */
  private communication() {
    const count = this._wordIndex++;
    if (count % 2 === 0) this.say(CHANGELESS[(count / 2) % CHANGELESS.length]!);
  }

  private sell(thanks: string[]) {
    // A note in the player's hand goes back. Otherwise, it could count as change for the next customer.
    world.fingers.cancelAll();
    this.isBagFree = true;
    run(this.btnPolybag, WIGGLE);
    this.shutTill();
    this.serve(this.oneOf(thanks));
  }

  /** Closes the till. The customer takes the change. */
  private shutTill() {
    this.turn = 'nothing';
    this.isTillOpen = false;
    const { drawer, changeArea } = this;
    Lite.audio.playAudio('关钱箱');
    stop(drawer);
    run(drawer, together(to(0.7, { y: SHUT }), to(0.7, { scale: 0.8 })), set({ active: false }));
    run(changeArea, wait(0.4), to(0.3, { opacity: 0 }), set({ active: false }));
    for (const { node } of this.change) {
      run(
        node,
        wait(0.3),
        together(to(0.35, { x: DISH.x, y: DISH.y + 120 }, sineOut), to(0.35, { scale: 0.3, opacity: 0 })),
        set({ active: false }),
      );
    }
  }

  // ---- leaving

  protected override takeAway() {
    this.isBagFree = false;
    this.cargopiece.text = '';
    const goods = this.showItemNode.children.filter(({ active }) => active);
    for (const node of [...goods, this.polybag])
      run(node, together(by(0.8, { y: 90 }, sineOut), to(0.8, { opacity: 0 })));
    this.scheduleOnce(() => {
      for (const node of this.showItemNode.children) node.destroy();
      this.polybag.active = false;
    }, 0.8);
  }

  private onBtnPolybag() {
    // The last customer gets a bag, too, although the level is already won.
    if (!this.isBagFree || this.isOver) return;
    this.isBagFree = false;
    Lite.audio.playAudio('塑料袋');
    // The previous customer has carried the bag away, so move it back first.
    run(this.polybag, set(BAG), fadeIn(1));
  }

  protected override onWait(seconds: number) {
    if (!this.isTillOpen) return;
    if (seconds >= CUSTOMER_STAYS_SECONDS) {
      bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
      this.disappoint(LOST);
      return;
    }
    if (this.turn === 'changing' && seconds % ASKS_SECONDS === 0) this.say(this.due > 0 ? OWED : TOO_MUCH);
    if (seconds >= FIDGETS.after && seconds % FIDGETS.every === 0) this.customer.hop();
  }

  /** A video for more time also gives the customer new patience. */
  override onAddCountdownTime(seconds = 0) {
    super.onAddCountdownTime(seconds);
    this._currentSec = 0;
  }

  protected override disappoint(line = LOST) {
    this.turn = 'nothing';
    super.disappoint(line);
  }

  /** Called when the player touches the cat. The display then says that the cat is priceless. */
  private onCat() {
    if (!this.isPlaying || this.cargopiece.text === PRICELESS) return;
    const shown = this.cargopiece.text;
    Lite.audio.playAudio('喵');
    this.cargopiece.text = PRICELESS;
    this.scheduleOnce(() => {
      if (this.cargopiece.text === PRICELESS) this.cargopiece.text = shown;
    }, 1.2);
  }
}

const PRICELESS = '无价';
