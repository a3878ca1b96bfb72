// The player builds a motorbike: puts parts on the frame, straps on the luggage, and fills the tank. Then the rider
// wants a helmet, and the key starts the engine.

import {
  backOut,
  by,
  call,
  type Figure,
  hide,
  inTurn,
  meet,
  type Node,
  type Point,
  repeat,
  run,
  set,
  sineIn,
  sineInOut,
  sineOut,
  TOUCH_START,
  type Touch,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import { levelItem } from '../../gameform/script/item/levelItem';
import { anchorInside, closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { type Missing, needs, needsAll, needsCount } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { highlight } from '../../gameform/script/level/highlight';
import { strewConfetti } from '../../gameform/script/level/joy';
import { lightUp, putOut } from '../../gameform/script/level/lamps';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { endWithMotor } from '../../gameform/script/level/machines';
import { hop, quiver } from '../../gameform/script/motions';
import type { LevelItemData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { CAP, GATE, SEAT } from './bike';

/** What is left to do when every part is mounted: petrol, helmet, key. */
const FINALE = ['油桶', '头盔', '钥匙'];
/** Length of the cut that opens the carton. It must be a single stroke. */
const CUT_UNITS = 250;

/** The player may drop the key slightly beside a lock, for example on the instruments beside the ignition. */
const nearLock = closerThan(90);

/** The key. First it opens the tank, and at the end it starts the engine. */
class Key extends levelPutItem<levelMap20> {
  override hits = nearLock;
  override missing = needsAll(needs('仪表'), needsCount());

  private get opensTank() {
    return this.map.isTankLocked;
  }

  override get destination() {
    return this.opensTank ? this.map.cap.inSpaceOf(this.node.parent!) : super.destination;
  }

  override firstMissing() {
    return this.opensTank ? null : super.firstMissing();
  }

  /** Highlights the cap of the tank, since the player may not know that it has a lock. */
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const { cap } = this.map;
    if (this.opensTank) highlight(cap, () => this.opensTank);
  }

  override onHoming(): boolean {
    const { cap, openTank } = this.map;
    if (!this.opensTank || !nearLock(this.node, cap)) return super.onHoming();
    openTank();
    this.miss();
    return false;
  }
}

class Canister extends levelPutItem<levelMap20> {
  protected override placed() {
    super.placed();
    this.map.refuel(this.node);
  }
}

/** The knife. One long cut opens the carton. If the knife leaves the carton, the cut starts again. */
export class Cutter extends levelItem<levelMap20, Partial<LevelItemData>> {
  override inHand = { scale: 1.1, angle: -45 };
  /** Positions of the knife since it reached the carton. The distance to the farthest one is the length of the cut. */
  private stroke: Point[] = [];

  /** The guiding hand cuts from one side of the carton to the other, along the dashed line. */
  override get destination() {
    const { carton, slit } = this.map;
    return carton.active ? carton.inSpaceOf(this.node.parent!, { x: -CUT_UNITS * 0.6, y: slit.y }) : null;
  }

  override get gesture() {
    return by(0.8, { x: CUT_UNITS * 1.2 }, sineInOut);
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.stroke = [];
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const { node } = this;
    const map = this.map;
    this.stroke = meet(node, map.carton) ? [...this.stroke, node.position] : [];
    const way = Math.max(0, ...this.stroke.map(({ x, y }) => Math.hypot(node.x - x, node.y - y)));
    map.slit.scaleX = Math.min(1, way / CUT_UNITS);
    if (way < CUT_UNITS) return;
    this.lift();
    this.isAway = true;
    run(node, to(0.25, { opacity: 0 }), hide);
    map.onBoxChange();
  }

  protected override drop() {
    super.drop();
    this.map.slit.scaleX = 0;
  }
}

export class levelMap20 extends levelMap {
  /** The carton, which contains two more parts. */
  carton!: Node;
  /** The cut in the tape of the carton. */
  slit!: Node;
  /** The picture of the open carton. */
  opened!: Node;
  knife!: Node;
  /** The cap of the tank. */
  cap!: Node;
  petrol!: Node;
  rider!: Figure;
  /** The place of the helmet, on the rider's head. */
  helmetPlace!: Node;
  /** The shutter of the gate. It opens when the rider comes. */
  shutter!: Node;
  /** Neon tubes and the neon sign. They light up one by one as more parts are mounted. */
  lamps!: Node[];
  wheels!: Node[];
  /** The smoke of the exhaust and the beam of the headlight. They appear when the engine starts. */
  running!: Node[];

  override readonly ending = CURTAIN_ENDING;

  /** The tank can be filled only after all parts are mounted. */
  private readonly needsParts: Missing = (item, place) => needsCount(this.itemNumTotal - FINALE.length)(item, place);
  private readonly needsRider: Missing = (item, place) => needsCount(this.itemNumTotal - 2)(item, place);
  private readonly needsLuggage: Missing = (item, place) =>
    needs(place?.name === '绑带1' ? '睡袋' : '边箱')(item, place);
  private readonly needsOpenTank: Missing = () => (this.isTankLocked ? this.thing('钥匙') : null);

  override readonly items = [
    ...['车架', '骑手', '纸箱'].map((named) => row(named, null)),
    row('绑带', levelPutItem, {
      missGoes: 'home',
      hits: anchorInside(),
      missing: this.needsLuggage,
      putDepth: 'as the place',
    }).into('绑带'),
    row('钥匙', Key, { missGoes: 'home', putDepth: 'as the place' }),
    row('油桶', Canister, {
      missGoes: 'home',
      missing: needsAll(needs('油箱'), this.needsOpenTank, this.needsParts),
      putDepth: 99,
    }),
    row('头盔', LevelInnerItem, { missing: this.needsRider, putScale: 1 / SEAT.size, putDepth: 9, tilts: false }).into(
      () => [this.helmetPlace],
    ),
    row('', levelPutItem, { hits: anchorInside(), putDepth: 'as the place' }),
  ];

  private isTankOpen = false;

  protected override get total() {
    return this.things.filter(({ state }) => state.tss).length;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.isTankOpen = false;
    putOut(this.lamps);
    this.adopt(this.knife, Cutter);
    this.carton.on(TOUCH_START, this.refuse, this);
    for (const thing of this.packed) thing.set({ active: false });
    for (const thing of this.packed) thing.state.hiddenBy = this.carton;
  }

  // ---- the carton

  private get packed() {
    return ['仪表', '绑带1'].map((name) => this.thing(name)!);
  }

  /** The sealed carton shows that the knife has to open it. */
  private refuse() {
    quiver(this.carton);
    hop(this.knife);
  }

  onBoxChange() {
    const { carton, opened } = this;
    Lite.audio.playAudio('割破');
    opened.active = true;
    const unpack = call(() => {
      for (const thing of this.packed) {
        thing.state.hiddenBy = null;
        thing.set({ active: true, scale: 0.3 });
        run(thing, to(0.35, { scale: 1 }, backOut));
      }
    });
    run(carton, wait(0.5), to(0.5, { opacity: 125 }), unpack, to(0.5, { opacity: 0 }), hide);
  }

  // ---- the tank

  /** Whether the tank is mounted, but has not been opened yet. */
  get isTankLocked() {
    return !this.isTankOpen && this.thing('油箱')!.state.tss!.isPutOver;
  }

  readonly openTank = () => {
    this.isTankOpen = true;
    Lite.audio.playAudio('物品吸附音效');
    run(this.cap, by(0.15, { y: 26 }, sineOut), to(0.25, { ...CAP.open, angle: 90 }));
  };

  /** The canister stays tilted over the tank until the canister is empty. */
  refuel(can: Node) {
    const { cap, petrol } = this;
    Lite.audio.playAudio('加油');
    this.scheduleOnce(() => {
      run(petrol, set({ active: true, scaleY: 0 }), to(0.15, { scaleY: 1 }), wait(0.75), to(0.1, { scaleY: 0 }), hide);
      run(can, wait(0.9), to(1, { opacity: 0 }), hide);
      run(cap, wait(1.1), to(0.3, { ...CAP.shut, angle: 0 }));
    }, 0.35);
  }

  // ---- the rider

  protected override counted() {
    lightUp(this.lamps, this.itemNumCur / (this.itemNumTotal - FINALE.length));
    if (this.itemNumCur !== this.itemNumTotal - 2 || this.rider.active) return;
    const { rider } = this;
    const { x, y } = SEAT;
    rider.set({ active: true, opacity: 0, x: x - 90, y: y + 70 });
    Lite.audio.playAudio('开门');
    run(this.shutter, to(1.4, { y: GATE.height }, sineInOut));
    run(rider, together(to(1, { opacity: 255 }), inTurn(to(0.45, { x, y: y + 60 }, sineOut), to(0.25, { y }, sineIn))));
  }

  /** When all parts are mounted, the remaining items are due one by one. */
  override get dueThings() {
    const due = super.dueThings;
    if (due.includes(this.carton)) return [this.knife];
    if (this.itemNumCur < this.itemNumTotal - FINALE.length) return due;
    const left = FINALE.map((name) => this.thing(name)!).filter(({ state }) => !state.tss!.isPutOver);
    return this.isTankLocked ? [this.thing('钥匙')!] : left.slice(0, 1);
  }

  // ---- the end

  protected override playEnding(isWin: boolean) {
    if (isWin) this.rideOff();
    else super.playEnding(false);
  }

  /** The motorbike shakes, smokes and rides off. */
  private rideOff() {
    const { showItemNode, rider, wheels, running } = this;
    for (const node of running) node.active = true;
    strewConfetti(this);
    endWithMotor('摩托车发动');
    rider.play('wave', 0);
    const shake = repeat(24, inTurn(by(0.04, { y: 3 }), by(0.04, { y: -3 })));
    const away = world.view.width / this.view.scaleX + 400;
    run(showItemNode, shake, by(0.3, { x: -36 }, sineOut), by(1.1, { x: away }, sineIn));
    for (const wheel of wheels) run(wheel, wait(1.9), by(0.3, { angle: 25 }), by(1.1, { angle: -900 }, sineIn));
  }
}
