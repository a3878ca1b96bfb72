// The player serves three customers in a canteen, each with four dishes. A tap on a pan fills the ladle. A tap on the
// tray empties the ladle. A drag does both at once. Shaking the ladle makes the portions smaller. This pleases the cat
// below the ladle.

import {
  backOut,
  call,
  distance,
  type Figure,
  hide,
  type Node,
  type Picture,
  type Point,
  run,
  type Sprite,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../engine';
import { quiver } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { levelCustomerMap } from '../../gameform/script/shop/levelCustomerMap';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Ladle } from './ladle';
import { COMPLAINTS, EMPTY, ENOUGH, GREETINGS, NUMBERS, WRONG } from './lines';
import { CargoMustHun, CargoMustSu, CUSTOMER } from './places';

const DIP_SECONDS = 0.75;
/** How often a waiting customer repeats what is missing. */
const REPEAT_SECONDS = 7;
const DRAG_UNITS = 24;
/** The maximum number of portions for a customer: without rice, and including rice. */
const MOST = { dishes: 4, all: 5 };

/** How long a customer keeps refusing unwanted food after the first refusal. Then the customer accepts it. */
const HEARD_SECONDS = 0.8;

type Kind = keyof typeof ENOUGH;

const isOneOf = (dishes: readonly string[], dish: string) => dishes.includes(dish);
const kindOf = (dish: string): Kind =>
  isOneOf(CargoMustHun, dish) ? 'meat' : isOneOf(CargoMustSu, dish) ? 'greens' : 'rice';

const hasMoved = (touch: Touch) => touch.way > DRAG_UNITS;

export class levelMap92 extends levelCustomerMap {
  /** The tray with its five hollows. It comes and goes with its customer. */
  tray!: Node;
  hollows!: Node[];
  caiLayer!: Node;
  caiSao!: Node;
  fanSao!: Node;
  /** The ladle that dips into the pans. */
  saozianim!: Node;
  /** The slip with the order. It has a child for each portion, which is ticked off when served. */
  slip!: Node;
  portions!: { meat: Picture; greens: Picture };
  cat!: Figure;
  /** The cat's food, served after a win. */
  supper!: Node;

  protected override readonly counterX = CUSTOMER;
  protected override readonly opensIn = 2;

  /** The number of meat portions that are still missing. */
  _hunAll = 0;
  /** The number of vegetable portions that are still missing. */
  _suAll = 0;
  private _ranPerHun = 0;
  /** The number of meat portions in this order. The others are vegetables. */
  private meat = 0;
  private _lunboran = 0;
  /** The number of portions other than rice that this customer has received. */
  private _time = 0;
  /** The number of rice portions that this customer has received. */
  private _timefan = 0;
  /** The ladle that contains food. */
  private full: Ladle | null = null;
  private isBusy = false;
  /** The touch that drags the ladle, or will drag it as soon as it is full. */
  private finger: Touch | null = null;
  /** The hollow into which the ladle is emptied as soon as it is full. */
  private aim: Node | null = null;
  private readonly _putMap = new Set<Node>();
  /** Unwanted food that the customer has refused and would accept next time, until the player puts it back. */
  private readonly refused = new Set<Kind>();

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this._ranPerHun = this.randomNumber(4);
    this.slip.active = this.supper.active = this.caiSao.active = this.fanSao.active = this.saozianim.active = false;
    for (const pan of this.caiLayer.children) {
      pan.on(TOUCH_MOVE, (touch: Touch) => this.drag(pan, touch), this);
      pan.on(TOUCH_END, () => this.move(pan), this);
    }
    for (const hollow of this.hollows) hollow.on(TOUCH_END, () => this.daocai(hollow), this);
    // A tap on the rim of the tray counts for the nearest free hollow.
    this.tray.on(TOUCH_END, (touch: Touch) => touch.target === this.tray && this.daocai(this.hollowAt(touch)), this);
    const bowls = [this.caiSao, this.fanSao].map((node) => {
      const scoop = node.getComponent(Ladle)!;
      scoop.douBtn.on(TOUCH_END, () => this.shake(scoop), this);
      const bowl = node.child('勺')!;
      bowl.on(TOUCH_START, (touch: Touch) => this.hold(touch), this);
      return bowl;
    });
    for (const node of [this.caiLayer, ...bowls])
      for (const type of [TOUCH_END, TOUCH_CANCEL] as const) node.on(type, this.release, this);
  }

  override update() {
    const { finger, full } = this;
    if (finger && full && hasMoved(finger)) full.carry(finger);
    const customer = this.people[this._currentPerson - 1]!;
    this.tray.set({ active: customer.active && !(this.isWon && this.isOver), x: customer.x });
  }

  /** Whether touches have no effect, because no customer is waiting or a motion is still running. */
  get isShut() {
    return !this.isWaiting || this.isBusy || !this.isPlaying;
  }

  /**
   * What the player should tap now. If the ladle is full, these are the free hollows of the tray, or the pan to which
   * unwanted food has to return. Otherwise, these are the pans with food that the tray still lacks.
   */
  override get dueThings() {
    if (this.isShut) return [];
    if (this.isUnwanted) return this.caiLayer.children.filter(({ name }) => name === this.full!.dish);
    if (this.full) return this.hollows.filter((hollow) => !this._putMap.has(hollow));
    const owed: string[] = [...(this._hunAll ? CargoMustHun : []), ...(this._suAll ? CargoMustSu : [])];
    return this.caiLayer.children.filter(({ name }) => owed.includes(name));
  }

  // ---- the order

  protected override gameStart() {
    const o = (this._ranPerHun = this._ranPerHun >= 2 ? 0 : this._ranPerHun + 1);
    this._hunAll = o + 1;
    this._suAll = 3 - o;
    this._time = this._timefan = 0;
    this.refused.clear();
    this._lunboran = this.randomNumber(COMPLAINTS.length);
    this.meat = this._hunAll;
    this.tickOff();
    run(this.slip.set({ active: true, scale: 0 }), to(0.3, { scale: 1 }, backOut));
    this.say(`${this.oneOf(GREETINGS)}\n${this.order}`);
  }

  private get order() {
    const [meat, greens] = [this._hunAll, this._suAll].map((count) => NUMBERS[count]);
    return [this._hunAll ? `${meat}荤` : '', this._suAll ? `${greens}素` : ''].join('');
  }

  private tickOff() {
    this.slip.children.forEach((portion, i) => {
      const isMeat = i < this.meat;
      (portion as Sprite).wear(isMeat ? this.portions.meat : this.portions.greens);
      const served = isMeat ? this.meat - this._hunAll : 4 - this._suAll;
      portion.child('tick')!.active = i < served;
    });
  }

  protected override onWait(seconds: number) {
    if (seconds % REPEAT_SECONDS === 0 && !this.isBusy) this.say(`${this.order}，谢谢！`);
  }

  // ---- serving

  /**
   * Returns whether the customer refuses more food of this kind. One portion too many would lose the level, so the
   * customer refuses it once, before the ladle is filled.
   */
  private isTooMuch(pan: Node) {
    const kind = kindOf(pan.name);
    if (this.isOwed(kind) || this.refused.has(kind)) return false;
    quiver(pan);
    this.say(ENOUGH[kind]);
    // Restart the waiting time, so that the customer does not replace this text with the order too soon.
    this._currentSec = 0;
    this.scheduleOnce(() => this.refused.add(kind), HEARD_SECONDS);
    return true;
  }

  private isOwed(kind: Kind) {
    return { meat: this._hunAll > 0, greens: this._suAll > 0, rice: this._timefan === 0 }[kind];
  }

  /** Whether the ladle contains food that the customer has refused. */
  private get isUnwanted() {
    return this.full !== null && !this.isOwed(kindOf(this.full.dish));
  }

  /** Puts refused food back into its pan. The customer refuses it again, so a double tap does not take it again. */
  private putBack() {
    const { full } = this;
    full!.putBack(this.caiLayer.child(full!.dish)!);
    this.refused.delete(kindOf(full!.dish));
    this.full = this.finger = null;
    Lite.audio.playAudio('打菜');
  }

  /** Fills the ladle from a pan. If it contains unwanted food, a tap on any pan only puts that back. */
  private move(pan: Node) {
    if (this.isShut) return;
    if (this.isUnwanted) return this.putBack();
    if (this.full || this.isTooMuch(pan)) return;
    this.isBegun = this.isBusy = true;
    Lite.audio.playAudio('打菜');
    const { saozianim } = this;
    run(pan, to(0.08, { scale: 0.94 }), to(0.16, { scale: 1 }));
    run(
      saozianim.set({ active: true, opacity: 255, x: pan.x + 30, y: pan.y + 70, angle: 20 }),
      to(0.25, { y: pan.y + 20, angle: -14 }),
      to(DIP_SECONDS - 0.25, { y: pan.y + 110, angle: 0, opacity: 0 }),
      hide,
      call(() => {
        const scoop = (pan.name === 'fan' ? this.fanSao : this.caiSao).getComponent(Ladle)!;
        scoop.fill(pan.name);
        scoop.douBtn.active = true;
        this.full = scoop;
        this.isBusy = false;
        if (this.aim) this.daocai(this.aim);
        this.aim = null;
      }),
    );
  }

  /** Dragging from a pan also fills the ladle. */
  private drag(pan: Node, touch: Touch) {
    if (this.isDragged || this.isShut || this.full || !hasMoved(touch)) return;
    // The pan gets no more of this touch. Otherwise, the same drag could fill the ladle again.
    touch.takeOver(this.caiLayer);
    this.finger = touch;
    this.move(pan);
  }

  private hold(touch: Touch) {
    if (this.full && !this.isDragged && !this.isShut) this.finger = touch;
  }

  /** Whether a finger moves the ladle. One that only rests on it makes room for the next. */
  private get isDragged() {
    return this.finger !== null && !this.finger.isResting;
  }

  /** Ends a drag. If the finger is over the tray, the ladle is emptied. Otherwise, the ladle goes back. */
  private release(touch: Touch) {
    if (touch !== this.finger) return;
    this.finger = null;
    const hollow = touch.isInterrupted ? null : this.hollowAt(touch);
    if (!this.full) this.aim = this.isBusy ? hollow : null;
    else if (hollow && !this.isShut) this.daocai(hollow);
    else this.full.goHome();
  }

  /** Returns the free hollow nearest to a point on the tray. */
  private hollowAt(place: Point) {
    if (!this.tray.contains(place)) return null;
    const free = this.hollows.filter((hollow) => !this._putMap.has(hollow));
    const far = (hollow: Node) => distance(hollow.toWorld(), place);
    return free.sort((a, b) => far(a) - far(b))[0] ?? null;
  }

  /** Empties the ladle into a free hollow. */
  private daocai(hollow: Node | null) {
    const { full } = this;
    if (this.isShut || !full || !hollow || this._putMap.has(hollow)) return;
    this._putMap.add(hollow);
    full.pourInto(hollow);
    this.full = this.finger = null;
    Lite.audio.playAudio('物品吸附音效');
    this.judge(full.dish);
  }

  private judge(dish: string) {
    const kind = kindOf(dish);
    if (kind === 'meat' && this._hunAll > 0) this._hunAll--;
    if (kind === 'greens' && this._suAll > 0) this._suAll--;
    if (kind === 'rice') this._timefan++;
    else this._time++;
    this.tickOff();
    if (this._hunAll + this._suAll === 0) {
      this.serve(this.oneOf(['谢谢阿姨！', '真香！']));
      return;
    }
    if (this._time === MOST.dishes || this._time + this._timefan === MOST.all) this.fail(WRONG);
  }

  /** Loses the level. From now on, nothing can be served. */
  private fail(line: string) {
    this.scheduleOnce(() => bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null), 0.5);
    this.disappoint(line);
  }

  protected override takeAway() {
    run(this.slip, to(0.2, { scale: 0 }), hide);
    this.scheduleOnce(() => {
      this._putMap.clear();
      for (const hollow of this.hollows) for (const portion of [...hollow.children]) portion.destroy();
    }, 1.1);
  }

  // ---- shaking the ladle

  private shake(scoop: Ladle) {
    if (this.isShut || this.full !== scoop) return;
    this.isBusy = true;
    Lite.audio.playAudio('抖动');
    if (scoop.node === this.caiSao) this.say(COMPLAINTS[this._lunboran++ % COMPLAINTS.length]!);
    this.scheduleOnce(() => this.cat.play('glad', 1, () => this.cat.play('idle', 0)), 0.7);
    scoop.shake(this.view, () => {
      this.isBusy = false;
      if (!scoop.left) this.fail(EMPTY);
    });
  }

  // ---- the end

  protected override readonly party: readonly number[] = [-270, -40, 190];

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { supper } = this;
    const { y } = supper;
    run(supper.set({ active: true, y: y + 260, scale: 0.7 }), wait(0.3), to(0.35, { y, scale: 1 }));
    Lite.audio.playAudio('喵');
  }
}
