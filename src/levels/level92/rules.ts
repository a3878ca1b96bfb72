// The canteen: three customers, each wants four dishes. A touch on a pan fills the ladle, a touch on the tray empties it.
// Both can be had in one go, by a drag. Whoever shakes it gives away less; the cat under it knows why.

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
/** A customer who waits says again what is missing. */
const REPEAT_SECONDS = 7;
const DRAG_UNITS = 24;
/** Pours: of dishes, and of all with the rice. */
const MOST = { dishes: 4, all: 5 };

/** By then a customer who has enough of something has been heard. */
const HEARD_SECONDS = 0.8;

type Kind = keyof typeof ENOUGH;

const isOneOf = (dishes: readonly string[], dish: string) => dishes.includes(dish);
const kindOf = (dish: string): Kind =>
  isOneOf(CargoMustHun, dish) ? 'meat' : isOneOf(CargoMustSu, dish) ? 'greens' : 'rice';

const hasMoved = (touch: Touch) => distance({ x: touch.startX, y: touch.startY }, touch) > DRAG_UNITS;

export class levelMap92 extends levelCustomerMap {
  /** With the five hollows; it comes and goes with its customer. */
  tray!: Node;
  hollows!: Node[];
  caiLayer!: Node;
  caiSao!: Node;
  fanSao!: Node;
  /** Dips into the pans. */
  saozianim!: Node;
  /** The order, with a child for each portion; what has been served is ticked off. */
  slip!: Node;
  portions!: { meat: Picture; greens: Picture };
  cat!: Figure;
  /** The last one to be served. */
  supper!: Node;

  protected override readonly counterX = CUSTOMER;
  protected override readonly opensIn = 2;

  /** What is still owed: meat, and vegetables. */
  _hunAll = 0;
  _suAll = 0;
  private _ranPerHun = 0;
  /** Portions of meat in this order; the others are greens. */
  private meat = 0;
  private _lunboran = 0;
  /** Pours for this customer. */
  private _time = 0;
  private _timefan = 0;
  /** The full ladle. */
  private full: Ladle | null = null;
  private isBusy = false;
  /** Drags what is in the ladle, or will be. */
  private finger: Touch | null = null;
  /** Where the ladle is emptied as soon as it is full. */
  private aim: Node | null = null;
  private readonly _putMap = new Set<Node>();
  /** This customer has said that it is enough of them. Whoever insists serves them all the same. */
  private readonly refused = new Set<Kind>();

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this._ranPerHun = this.randomNumber(4);
    this.slip.active = this.supper.active = this.caiSao.active = this.fanSao.active = this.saozianim.active = false;
    for (const pan of this.caiLayer.children) {
      pan.on(TOUCH_MOVE, (touch: Touch) => this.drag(pan, touch), this);
      pan.on(TOUCH_END, (touch: Touch) => this.release(touch) || this.move(pan), this);
      pan.on(TOUCH_CANCEL, this.release, this);
    }
    for (const hollow of this.hollows) hollow.on(TOUCH_END, () => this.daocai(hollow), this);
    for (const scoop of [this.caiSao, this.fanSao].map((node) => node.getComponent(Ladle)!)) {
      scoop.douBtn.on(TOUCH_END, () => this.shake(scoop), this);
      const bowl = scoop.node.child('勺')!;
      bowl.on(TOUCH_START, (touch: Touch) => this.hold(touch), this);
      for (const type of [TOUCH_END, TOUCH_CANCEL] as const) bowl.on(type, this.release, this);
    }
  }

  override update() {
    const { finger, full } = this;
    if (finger && full && hasMoved(finger)) full.carry(finger);
    const customer = this.people[this._currentPerson - 1]!;
    this.tray.set({ active: customer.active && !(this.isWon && this.isOver), x: customer.x });
  }

  /** While nobody is being served, or something goes by itself, nothing answers. */
  get isShut() {
    return !this.isWaiting || this.isBusy || !this.isPlaying;
  }

  /** A pan of which something is owed, or a free hollow for what is in the ladle. */
  override get dueThings() {
    if (this.isShut) return [];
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

  /** One portion too many would cost the whole order: the customer says so before there is anything in the ladle. */
  private isTooMuch(pan: Node) {
    const kind = kindOf(pan.name);
    const isOwed = { meat: this._hunAll > 0, greens: this._suAll > 0, rice: this._timefan === 0 }[kind];
    if (isOwed || this.refused.has(kind)) return false;
    quiver(pan);
    this.say(ENOUGH[kind]);
    // Nothing is said over it: the order is repeated later.
    this._currentSec = 0;
    this.scheduleOnce(() => this.refused.add(kind), HEARD_SECONDS);
    return true;
  }

  /** The ladle dips into a pan. */
  private move(pan: Node) {
    if (this.isShut || this.full || this.isTooMuch(pan)) return;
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

  /** A finger that pulls at a pan wants some of it. */
  private drag(pan: Node, touch: Touch) {
    if (this.finger || this.isShut || this.full || !hasMoved(touch)) return;
    this.finger = touch;
    this.move(pan);
  }

  private hold(touch: Touch) {
    if (!this.finger && !this.isShut) this.finger = touch;
  }

  /** Over the tray the ladle is emptied; anywhere else it goes back. Answers whether that finger dragged anything. */
  private release(touch: Touch) {
    if (touch !== this.finger) return false;
    this.finger = null;
    const hollow = touch.isInterrupted ? null : this.hollowAt(touch);
    if (!this.full) this.aim = this.isBusy ? hollow : null;
    else if (hollow && !this.isShut) this.daocai(hollow);
    else this.full.goHome();
    return true;
  }

  /** The free hollow that is nearest to a place on the tray. */
  private hollowAt(place: Point) {
    if (!this.tray.contains(place)) return null;
    const free = this.hollows.filter((hollow) => !this._putMap.has(hollow));
    const far = (hollow: Node) => distance(hollow.toWorld(), place);
    return free.sort((a, b) => far(a) - far(b))[0] ?? null;
  }

  /** Into a hollow that is still empty. */
  private daocai(hollow: Node) {
    const { full } = this;
    if (this.isShut || !full || this._putMap.has(hollow)) return;
    this._putMap.add(hollow);
    full.douBtn.active = false;
    full.pourInto(hollow);
    this.full = null;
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

  /** From this moment on nobody is served any more. */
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

  // ---- an unsteady hand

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
