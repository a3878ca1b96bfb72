// The player drives their own car into its bay, then moves the others by hand. Three honks bring up a phone with two
// numbers. One of them helps, the other does not.

import {
  by,
  distance,
  type Figure,
  hide,
  inTurn,
  type Node,
  radians,
  run,
  type Slider,
  sineIn,
  sineInOut,
  stop,
  TOUCH_END,
  to,
  together,
  wait,
} from '../../engine';
import { type Collider, TOUCHED } from '../../gameform/script/contact/Contacts';
import { again } from '../../gameform/script/guide/pointing';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelItemData, LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import type { Car } from './car';
import { EVENCAR, Pedal } from './controls';
import type { Contact, Phone } from './phone';
import { OWN, SIZE, STRAYS } from './places';

/** What the other cars know about the player's car. */
interface carDataShare {
  /** Whether the player's car is parked in its bay. */
  parkState: boolean;
}

/** Cars whose middles are farther apart than this cannot touch each other, even if one of them shakes. */
const BESIDE = 165;

export class level51PutItem extends levelPutItem<levelMap51> {
  override putScale = SIZE;
  override loose = { scale: SIZE };
  override inHand = { scale: 1.2, angle: -90 };
  override tilts = false;

  override setData(data: LevelItemData) {
    super.setData(data);
    if (this.node.name === 'car8') this.inHand.angle = 90;
    if (this.node.name === 'mycar') this.putScale = OWN;
  }

  /** The player's car has to be parked before any car can be moved by hand. */
  override stuck = () => (this.map.carDataShareScript.parkState ? null : this.map.dueThings[0]);

  protected override resist(blocker: Node) {
    // Don't shake the player's car or a car beside it, because they might collide. Let the blocker hop instead.
    if (distance(this.node, this.map.myCarNode) < BESIDE) meFirst(this, blocker);
    else super.resist(blocker);
    this.map.car.showWaves();
  }

  /** The car stays where it was dropped, at its previous angle. */
  protected override miss() {
    this.node.angle = this.initAngle;
  }

  /** Moves the car into its bay without a sound, even if a finger holds it. */
  autoOnHoming() {
    this.leaveHand();
    const [bay] = this.data.targetNodeArr;
    if (this.isPutOver || !bay) return;
    const { x, y, angle } = this.node;
    this.lieOn(bay);
    this.occupy(bay);
    this.isAdd = true;
    // Turn the shorter way.
    const turn = ((((angle - bay.angle) % 360) + 540) % 360) - 180;
    this.node.set({ x, y, angle: bay.angle + turn });
    run(this.node, to(0.35, { ...bay.position, angle: bay.angle }, sineInOut));
    this.report(true);
  }
}

const GEARS = { p: 0, r: 0.4, n: 0.65, d: 1 } as const;
type Gear = keyof typeof GEARS;

const ASKEW_DEGREES = 5;

/** The guiding hand turns the wheel to the left. */
const TURNS = inTurn(
  by(0.3, { x: -42, y: -11 }),
  by(0.3, { x: -31, y: -31 }),
  by(0.3, { x: -10, y: -27 }),
  wait(0.2),
  again(by(0, { x: 83, y: 69 })),
  wait(0.2),
);

const WIGGLE = inTurn(...[-20, 40, -40, 40, -20].map((angle) => by(0.2, { angle }, sineInOut)));

export class levelMap51 extends levelMap {
  myCarNode!: Node;
  /**
   * The bay of the player's car. While the car stands straight in the bay, the child "fits" is visible. Otherwise, the
   * child "here" is visible.
   */
  parkArea!: Node;
  obstacleNode!: Node;
  controlLayer!: Node;
  gearSliderNode!: Node;
  /** The visible knob of the gear lever. It follows the invisible handle of the slider. */
  knobNode!: Node;
  wheelNode!: Node;
  gasNode!: Node;
  brakeNode!: Node;
  /** Points at the gear that is needed next. */
  pointerNode!: Node;
  phoneBtn!: Node;
  bangNode!: Node;
  /** The cat, after it has left the car. */
  sunbatherNode!: Node;
  car!: Car;
  slider!: Slider;
  phone!: Phone;

  override readonly items = [row('', level51PutItem)];
  override readonly ending: Ending = { ...CURTAIN_ENDING, extra: 200 };

  carDataShareScript: carDataShare = { parkState: false };
  /** Whether the player has honked so often that the phone button has appeared. */
  isClickSteering = false;
  /** Whether the car waits, because the player has opened the phone. */
  _isPauseGame = false;
  private gear: Gear = 'n';
  /** The ids of the sounds that are playing. */
  private readonly sounds: Record<string, number> = {};

  override willShow(data: LevelMapData) {
    super.willShow(data);
    const { car, wheelNode, gasNode, brakeNode } = this;
    wheelNode.on(EVENCAR.steeringWheel, (step: number) => car.steer(step), this);
    wheelNode.on(EVENCAR.steerWheelTurned, (step: number) => this.steerBeyond(step), this);
    wheelNode.on(EVENCAR.steeringWheelEnd, () => this.steeringWheelEndFunction(), this);
    wheelNode.on(EVENCAR.showPhone, this.showPhoneFunction, this);
    gasNode.on(EVENCAR.carAccelreate, this.carAccelreateFuncion, this);
    gasNode.on(EVENCAR.carAccelEnd, () => this.silence('油门'), this);
    brakeNode.on(EVENCAR.carbraking, () => car.slowDown(), this);
    brakeNode.on(EVENCAR.carBreakingEnd, () => car.letRoll(), this);
    this.gearSliderNode.on('slide', this.sliderFunction, this);
    this.myCarNode.on(TOUCHED, this.carIsStopFunction, this);
    this.phoneBtn.on(TOUCH_END, this.onBtnPhone, this);
    this.phone.onCall = (who) => this.onCall(who);
    // After a window, the player needs time to find the pedals again, so the car stands.
    bus.addListener(FrameworkEvent.GAME_TO_PAUSE, this, () => car.neutral());
  }

  override onShow(data: LevelMapData) {
    this.carDataShareScript = { parkState: false };
    super.onShow(data);
    this.phone.close();
    this.phoneBtn.active = this.bangNode.active = false;
    this.shift('n');
  }

  /**
   * Until the car is parked, returns the control that the player needs next. This is the gear lever if the player has
   * to change gear. Otherwise, it is the gas pedal. But if the car rolls and the player has not steered at all, it is the
   * wheel: the car would pass its bay.
   */
  override get dueThings() {
    if (this.carDataShareScript.parkState) return super.dueThings;
    if (this.nextGear) return [this.gearSliderNode];
    const isUnsteered = this.gear === 'd' && !this.car.isBraking && this.myCarNode.angle === STRAYS.mycar[2];
    return [isUnsteered ? this.wheelNode : this.gasNode];
  }

  override moveOf(thing: Node) {
    return thing === this.wheelNode ? { thing, does: TURNS } : super.moveOf(thing);
  }

  /** Holding the gas pedal is playing, too, as long as the pedal moves the car. */
  override get isCarrying() {
    return super.isCarrying || (!this.nextGear && !this.gasNode.getComponent(Pedal)!.isEnd);
  }

  /** The gear lever has a guiding hand of its own, beside the gear that is needed next. */
  override showsItself(thing: Node) {
    return thing === this.gearSliderNode;
  }

  /** During a call, help may be on its way. */
  protected override get isUnderWay() {
    return super.isUnderWay || this.phone.callstate.activeInHierarchy;
  }

  // ---- continuous sounds

  private sound(name: string, isLoop = true) {
    if (this.sounds[name] === undefined) this.sounds[name] = Lite.audio.playAudio(name, isLoop);
  }

  private silence(name: string) {
    const id = this.sounds[name];
    if (id !== undefined) Lite.audio.stopSound(id);
    delete this.sounds[name];
  }

  // ---- gears

  /** The handle snaps into the nearest notch. */
  sliderFunction(progress: number) {
    const gear = progress < 0.2 ? 'p' : progress < 0.5 ? 'r' : progress < 0.8 ? 'n' : 'd';
    if ([0.2, 0.5, 0.8].includes(progress) || !this.isPlaying || this.carDataShareScript.parkState) return;
    this.isBegun = true;
    if (gear !== this.gear) Lite.audio.playAudio('换挡');
    this.shift(gear);
    if (gear === 'p') this.parkSuccess();
  }

  /**
   * The gear that the player has to choose now: at the start, in the bay, and when the old tyres or the edge of the window
   * stop the car. Null while the car is on its way.
   */
  private get nextGear(): Gear | null {
    const { car, gear, fits, myCarNode, parkArea } = this;
    if (fits) return 'p';
    if (car.isCollision || car.isAtEdge) return car.isMoveForward ? 'r' : 'd';
    if (gear === 'd' || gear === 'r') return null;
    // If the car stands crooked in the bay with its nose to the tyres, it has to back out.
    const isInBay = myCarNode.inSpaceOf(parkArea.parent!).x > parkArea.x - parkArea.width;
    return isInBay && Math.sin(radians(myCarNode.angle)) < 0 ? 'r' : 'd';
  }

  private pointAtGear() {
    const { nextGear, pointerNode, gearSliderNode } = this;
    pointerNode.active = nextGear !== null;
    if (nextGear) pointerNode.x = gearSliderNode.child(nextGear)!.x + 26;
  }

  private shift(gear: Gear) {
    const { car, slider, gearSliderNode } = this;
    this.gear = gear;
    slider.progress = GEARS[gear];
    for (const name of Object.keys(GEARS)) gearSliderNode.child(name)!.active = name === gear;
    if (gear === 'r') this.sound('倒车');
    else this.silence('倒车');
    if (gear === 'd' && this.sounds.跑车启动 === undefined) {
      this.sound('跑车启动', false);
      this.scheduleOnce(() => this.silence('跑车启动'), 1);
    }
    if (gear === 'p') car.park();
    else if (gear === 'r') car.moveReserver();
    else if (gear === 'n') car.neutral();
    else car.moveDriver();
  }

  // ---- driving

  private carAccelreateFuncion() {
    if (!this.isPlaying || this._isPauseGame) return;
    this.sound('油门');
    this.car.speedUp();
  }

  private steerBeyond(step: number) {
    this.car.steerBeyond(step);
    if (Math.abs(step) > 1) this.sound('轮胎');
  }

  private steeringWheelEndFunction() {
    this.car.isTurned = false;
    this.silence('轮胎');
  }

  override onFwUpdate(dt: number) {
    const { car, knobNode, slider } = this;
    knobNode.x += (slider.handle.x - knobNode.x) * Math.min(1, dt * 22);
    if (!this.isPlaying) return;
    if (!car.iscarPark && !this._isPauseGame) car.drive(dt);
    car.rock(dt);
    this.pointAtGear();
    const { fits } = this;
    this.parkArea.child('fits')!.active = fits && !car.iscarPark;
    this.parkArea.child('here')!.active = !fits && !car.iscarPark;
  }

  private carIsStopFunction({ node }: Collider) {
    const { car, bangNode, myCarNode } = this;
    // Ignore collisions during a phone call. The rescue service moves the other cars then. They may pass through the
    // player's car.
    if (car.iscarPark || this._isPauseGame || !this.isPlaying) return;
    car.isBraking = true;
    if (node.name.includes('tires')) {
      car.isCollision = true;
      Lite.audio.playAudio('碰轮胎');
      return;
    }
    Lite.audio.playAudio('撞车');
    bangNode.set({ x: (myCarNode.x + node.x) / 2, y: (myCarNode.y + node.y) / 2, active: true, scale: 0 });
    run(bangNode, to(0.12, { scale: 1.2 }), to(0.1, { scale: 1 }), wait(0.6), to(0.1, { scale: 0 }), hide);
    for (const dented of [myCarNode, node]) run(dented, ...[9, -18, 14, -5].map((angle) => by(0.06, { angle })));
    this.reason = { wrong: node, right: this.parkArea };
    this.loseIn(1);
  }

  // ---- parking

  /**
   * Whether the car stands straight in its bay, with its nose to either side. The middle of the car has to be within a
   * box twice as large as `parkArea`.
   */
  private get fits() {
    const { myCarNode, parkArea } = this;
    const { x, y } = myCarNode.inSpaceOf(parkArea.parent!);
    const isThere = Math.abs(x - parkArea.x) < parkArea.width && Math.abs(y - parkArea.y) < parkArea.height;
    const fromAcross = Math.abs((((myCarNode.angle % 180) + 180) % 180) - 90);
    return isThere && fromAcross < ASKEW_DEGREES;
  }

  private parkSuccess() {
    const { car, controlLayer } = this;
    if (!this.fits) return;
    this.carDataShareScript.parkState = true;
    car.iscarPark = true;
    car.ringNode.active = false;
    for (const name of Object.keys(this.sounds)) this.silence(name);
    Lite.audio.playAudio('停好');
    run(controlLayer, to(0.35, { y: -420 }, sineIn), hide);
    this.clearRoad();
    this.myCarNode.getComponent(level51PutItem)!.autoOnHoming();
    // The player has to park the other cars next, so they hop.
    const others = this.things.filter(({ state }) => !state.tss?.isPutOver);
    others.forEach((other, i) => {
      this.scheduleOnce(() => void (other.state.tss?.isHeld || hop(other)), 0.5 + i * 0.07);
    });
  }

  private clearRoad() {
    for (const obstacle of this.obstacleNode.children) run(obstacle, to(0.25, { scale: 0 }), hide);
  }

  // ---- all cars are parked

  protected override allDone() {
    Lite.entity.showEntity('ef_ganjing', this.node, null);
    Lite.audio.playAudio('变干净');
    if (this.isClickSteering) return this.onGameOver(true);
    // Store the win now: the phone call that follows only tells the end of the story.
    this.secureWin();
    this.phone.open('xiaogaga');
  }

  // ---- the phone

  private showPhoneFunction() {
    const { phoneBtn } = this;
    this.isClickSteering = true;
    phoneBtn.active = true;
    run(phoneBtn, WIGGLE);
  }

  private onBtnPhone() {
    if (this.isOver) return;
    this.phoneBtn.active = false;
    this._isPauseGame = true;
    this.car.isBraking = true;
    for (const name of Object.keys(this.sounds)) this.silence(name);
    this.phone.open('xiaogaga', 'sos');
  }

  private onCall(who: Contact) {
    if (this.isOver) return;
    if (who === 'sos') this.callRescue();
    else if (this.isClickSteering) this.callTooEarly();
    else this.callHome();
  }

  private callRescue() {
    const { phone } = this;
    phone.dial('sos', 3);
    this.scheduleOnce(() => this.sosArrive(), 3);
  }

  /** Clears the road, and moves all cars except the player's into their bays. */
  private sosArrive() {
    this.phone.say('comm', '道路救援');
    this.clearRoad();
    this.scheduleOnce(() => {
      this.phone.close();
      this._isPauseGame = false;
    }, 2.5);
    for (const car of this.things) if (car !== this.myCarNode) car.getComponent(level51PutItem)!.autoOnHoming();
  }

  /** The girlfriend wants to be picked up immediately, so the level is lost. */
  private callTooEarly() {
    this.phone.dial('xiaogaga', 10);
    this.scheduleOnce(() => this.phone.say('comm', '小姐姐打招呼'), 3);
    this.loseIn(5.5);
  }

  private callHome() {
    const { phone } = this;
    phone.dial('xiaogaga', 10);
    this.scheduleOnce(() => phone.say('comm1', '小姐姐接电话'), 3);
    this.scheduleOnce(() => {
      phone.frown(true);
      phone.say('comm2', '小姐姐生气');
    }, 5.5);
    this.scheduleOnce(() => this.onGameOver(true), 8);
  }

  protected override ended(isWin: boolean) {
    this.phone.close();
    this.phoneBtn.active = false;
    stop(this.controlLayer);
    run(this.controlLayer, to(0.35, { y: -420 }, sineIn), hide);
    if (isWin) this.sunbathe();
  }

  /** The cat leaves the car and lies down on a towel where the other cars have stood. */
  private sunbathe() {
    const { sunbatherNode, car } = this;
    const { x, y, scale } = sunbatherNode;
    (sunbatherNode.child('猫') as Figure).play('sunbathe', 0);
    car.driverNode.active = false;
    const seat = car.driverNode.inSpaceOf(sunbatherNode.parent!);
    sunbatherNode.set({ ...seat, scale: 0.2, angle: 100, active: true, zIndex: 5 });
    run(
      sunbatherNode,
      together(to(0.7, { x, y }, sineInOut), to(0.7, { scale: scale * 0.9, angle: 12 }, sineInOut)),
      to(0.12, { scaleX: 1.1, scaleY: 0.9 }),
      to(0.2, { scale }),
    );
  }
}
