// The player washes a car from outside, inside and below. The arrows of a panel lead from one side to the next. The
// player can choose the order, but has to finish a side after starting it.

import {
  backIn,
  backOut,
  by,
  call,
  type Figure,
  fadeIn,
  forever,
  hide,
  inTurn,
  isMoving,
  type Node,
  pop,
  repeat,
  run,
  Sprite,
  set,
  show,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  wait,
  world,
} from '../../engine';
import { SPLASH } from '../../gameform/script/bench/jet';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import type { Step, Track } from '../../gameform/script/bench/steps';
import { demonstrate, type Help } from '../../gameform/script/guide/pointing';
import { setRules } from '../../gameform/script/item/levelItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { Litter, Savings } from './litter';
import { pic } from './pictures';
import { CAR, LITTER, LOST, OUT } from './places';

export const SIDES = ['外面', '里面', '底下'] as const;
export const CLUTTERED = '清垃圾';
export const UNCOVERED = '座椅下';

const OUTSIDE_TOOLS = ['高压水枪', '泡沫枪', '拖把', '抹布擦'];
const INSIDE_TOOLS = ['花洒', '刷子', '抹布', '吸尘器'];

const [ARRIVAL_SECONDS, ADMIRED_SECONDS, LEAVING_SECONDS, SPARKLE_SECONDS] = [1.5, 1.3, 1.7, 1.5];
/** x position at which the car of the next customer stops. */
const MUDDY = 290;
/** Seconds until the level shows again how to take out a seat. */
const AGAIN = 2.6;
/** Duration of the change to another side of the car. */
const TURN = 0.3;
/** For this time after a change, the arrows ignore further taps. So a double tap moves on by one side only. */
const REST_SECONDS = 0.6;

const WRIGGLES = inTurn(
  by(0.06, { angle: 4 }),
  by(0.12, { angle: -8 }),
  by(0.12, { angle: 8 }),
  by(0.06, { angle: -4 }),
);

export class levelMap54 extends levelTakeApartMap {
  panel!: Node;
  driver!: Figure;
  /** The cat at the window. Its savings lie under a seat of the car. */
  beggar!: Figure;
  /** The car of the next customer. */
  next!: Node;
  /** Everything that lies in the car. */
  found!: Node[];
  private sides: Track[] = [];
  /** True from when the player first picks up something on a side until that side is clean. */
  private isBusy = false;
  private isTurning = true;
  private isPaid = false;

  override readonly tracks: Step[][] = [
    [
      {
        part: '外面',
        tray: OUTSIDE_TOOLS,
        tool: '高压水枪',
        wipes: ['泥'],
        after: () => this.mirrorWithout('泥'),
      },
      { tool: '泡沫枪', paints: ['泡沫'], after: () => run(this.mirror('泡沫'), show) },
      {
        tool: '拖把',
        paints: ['水珠'],
        along: ['泡沫', '灰'],
        after: () => this.mirrorWithout('泡沫', '灰'),
      },
      { tool: '抹布擦', wipes: ['水珠'] },
    ],
    [
      {
        name: CLUTTERED,
        part: '里面',
        tray: INSIDE_TOOLS,
        things: Object.keys(LITTER).length,
        before: () => this.showWayOut(),
        hides: ['出去'],
      },
      { tool: '花洒', paints: ['泡沫'] },
      { tool: '刷子', paints: ['细沫'], along: ['泡沫'] },
      { tool: '抹布', wipes: ['污渍'], along: ['细沫'] },
      { name: APART, things: 2, before: () => this.showSeat() },
      {
        name: UNCOVERED,
        things: Object.keys(LOST).length,
        before: () => this.showWayOut(),
        hides: ['出去'],
        after: () => !this.isPaid && this.showSavings(),
      },
      { tool: '吸尘器', wipes: ['碎屑'] },
      { name: REBUILT, things: 2, before: () => run(this.machine.child('座影')!, show, fadeIn()), hides: ['座影'] },
    ],
    [
      { part: '底下', tray: OUTSIDE_TOOLS.slice(0, 3), tool: '高压水枪', wipes: ['泥'] },
      { tool: '泡沫枪', paints: ['泡沫'] },
      { tool: '拖把', paints: ['水沫'], along: ['泡沫', '灰'] },
      { tool: '高压水枪', wipes: ['水沫'], after: () => this.wake() },
    ],
  ];

  override readonly parts: Record<string, PartRow> = {
    前座: { twins: ['后座'], lies: { x: -284, y: -190, scale: 0.8 } },
    后座: { twins: ['前座'], lies: { x: 300, y: -190, scale: 0.8 } },
  };

  override readonly tools: Record<string, ToolRow> = {
    高压水枪: { sound: '水枪冲洗', always: true, effect: 'ef_shuiqiang', effectScale: 0.7, working: SPLASH },
    泡沫枪: { sound: '泡沫花洒', effect: 'penwu_bai', working: SPLASH },
    拖把: { angle: 35, sound: '清洁刷', effect: 'ef_010' },
    抹布擦: { sound: '毛巾擦' },
    花洒: { sound: '泡沫花洒', effect: 'ef_001', effectScale: 0.8 },
    刷子: { angle: 45, sound: '清洁刷', effect: 'ef_010' },
    抹布: { sound: '毛巾擦' },
    吸尘器: {
      angle: 160,
      sound: '烘干机',
      always: true,
      effect: 'xichengqi',
      effectScale: 0.7,
      // During these steps, only the floor is dirty, so trying the vacuum cleaner makes sense.
      excused: () => this.isAt(APART) || this.isAt(UNCOVERED),
    },
  };

  override readonly shades = true;
  override readonly brush = 280;
  override readonly endsStrokes = true;
  override readonly brushes = { 碎屑: 180 };
  override readonly limits = { left: 8, seen: 92 };
  override readonly tray = { way: 'right' } as const;
  override readonly partWay = 'at once';
  /** Long enough for the player to see that the last side is clean, and for the car to come back into view. */
  override readonly rest = SPARKLE_SECONDS + TURN;
  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    effect: { name: 'ef_ganjing', x: CAR.x },
    hops: false,
    winWait: 4.6,
  };

  // ---- the arrival

  override willShow(data: LevelMapData) {
    super.willShow(data);
    bus.addListener(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, (isHeld: boolean) => {
      if (!isHeld || this.isClean) return;
      this.isBusy = true;
      this.lightUp();
    });
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const { panel, car } = this;
    car.x = world.view.width / 2 / this.view.scale + CAR.width;
    this.roll(car, 1, ARRIVAL_SECONDS);
    run(
      car,
      wait(1),
      to(ARRIVAL_SECONDS, { x: CAR.x }, backOut),
      call(() => {
        run(panel, show, pop());
        this.isTurning = false;
        this.lightUp();
      }),
    );
    this.scheduleOnce(() => Lite.audio.playAudio('刹车'), 1.5);
  }

  protected override opening(tracks: Track[]) {
    this.sides = tracks;
    return tracks.slice(0, 1);
  }

  protected override setUpItems() {
    super.setUpItems();
    const { machine, panel } = this;
    for (const thing of this.rubbish) this.adopt(thing, Litter);
    this.adopt(this.savings, Savings, [machine.child('存钱处')!]);
    for (const seat of this.pieces) {
      const item = seat.getComponent(levelTakeApartPut)!;
      setRules(item, { missing: () => (this.isPaid ? null : this.savings), missGoes: 'back' });
    }
    for (const thing of [...this.found, ...this.pieces]) thing.on(TOUCH_START, () => this.refuse(thing), this);
    panel.child('上')!.on(TOUCH_START, () => this.turn(1), this);
    panel.child('下')!.on(TOUCH_START, () => this.turn(-1), this);
    machine.child('方向盘')!.on(TOUCH_START, () => this.honk(), this);
  }

  private get car() {
    return this.roleNode.child('外面')!;
  }

  private roll(car: Node, after: number, seconds: number) {
    for (const wheel of car.children)
      if (wheel.name === '车轮') run(wheel, wait(after), by(seconds, { angle: 720 }, sineOut));
  }

  private mirror(dirt: string) {
    return this.car.child('倒影')!.child(dirt)!;
  }

  /** Removes this dirt from the car's reflection on the wet ground. */
  private mirrorWithout(...dirts: string[]) {
    for (const dirt of dirts) run(this.mirror(dirt), to(0.5, { opacity: 0 }), hide);
  }

  private honk() {
    if (!this.isPlaying) return;
    Lite.audio.playAudio('汽车喇叭声');
    hop(this.beggar);
  }

  // ---- changing sides

  private get inView() {
    return this.sides.indexOf(this.running[0]!);
  }

  private get isClean() {
    return !this.running[0]?.step;
  }

  private turn(way: 1 | -1) {
    if (!this.isPlaying || this.isTurning) return;
    const button = this.panel.child(way > 0 ? '上' : '下')!;
    run(button, to(0.06, { scale: 0.86 }), to(0.16, { scale: 1 }, backOut));
    const side = this.sides[this.inView + way];
    if (!side || this.isBusy) {
      Lite.audio.playAudio('按不动');
      return this.showDue('hop');
    }
    Lite.audio.playAudio('风扇开关');
    this.isTurning = true;
    this.scheduleOnce(() => {
      this.isTurning = false;
    }, REST_SECONDS);
    this.running = [side];
    this.bring(SIDES[this.inView]!);
    this.begin(side);
    this.dimOthers();
    this.rack.fetch(side.step?.tray ?? []);
    this.lightUp();
  }

  protected override change(before: Node, next: Node) {
    stop(before);
    stop(next);
    run(before, to(TURN / 3, { scale: 1.3, opacity: 0 }), set({ active: false, scale: 1, opacity: 255 }));
    next.set({ active: true, scale: 1.3, opacity: 0 });
    run(next, wait(TURN / 3), to((TURN * 2) / 3, { scale: 1, opacity: 255 }, sineOut));
  }

  /** Updates the panel. It shows the current side, the clean sides, and which arrows work. */
  private lightUp() {
    const { panel, inView, sides } = this;
    SIDES.forEach((name, i) => {
      const sign = panel.child(`标${name}`)!;
      const isClean = !sides[i]!.step;
      sign.set({ opacity: i === inView ? 255 : isClean ? 190 : 120, scale: i === inView ? 1.12 : 0.9 });
      sign.color = isClean ? 0x8ff2c6 : i === inView ? 0xffe08a : 0xffffff;
      sign.child('星')!.active = isClean;
    });
    panel.child('上')!.opacity = !this.isBusy && inView < sides.length - 1 ? 255 : 110;
    panel.child('下')!.opacity = !this.isBusy && inView > 0 ? 255 : 110;
  }

  override finish(...job: Parameters<levelTakeApartMap['finish']>) {
    super.finish(...job);
    if (!this.isBusy || !this.isClean) return;
    this.isBusy = false;
    this.lightUp();
    Lite.audio.playAudio('变干净');
    if (this.isWon) return;
    Lite.entity.showEntity('ef_ganjing', this.node, { x: CAR.x, y: 0 });
    this.scheduleOnce(() => Lite.entity.hideAllEntity('ef_ganjing'), SPARKLE_SECONDS);
    this.rack.fetch([]);
    hop(this.onwards);
    this.guide.remindOf(this.onwards);
  }

  /** Returns the arrow that leads towards a dirty side. */
  private get onwards() {
    const { sides, inView } = this;
    return this.panel.child(sides.some(({ step }, i) => step && i > inView) ? '上' : '下')!;
  }

  // ---- the things in the car

  private get rubbish() {
    return this.found.filter(({ name }) => name in LITTER || name in LOST);
  }

  private get savings() {
    return this.found.find(({ name }) => name === '私房钱')!;
  }

  /** Returns the rubbish of the current step, including what is already thrown out. */
  get clutter(): Node[] {
    const names = this.isAt(CLUTTERED) ? LITTER : this.isAt(UNCOVERED) ? LOST : {};
    return this.rubbish.filter(({ name }) => name in names);
  }

  private showWayOut() {
    run(this.named('出去')[0]!, show, fadeIn());
  }

  /** Whether the seats were taken out, which makes the savings visible. */
  get isFound() {
    const { at, steps } = this.sides[1]!;
    return at >= steps.findIndex(({ name }) => name === UNCOVERED);
  }

  /**
   * Called when the savings are in the piggy bank. Now the seats can be put back. The driver and the cat at the window
   * get sunglasses.
   */
  pay() {
    this.isPaid = true;
    Lite.audio.playAudio('投币');
    for (const seat of this.pieces) seat.getComponent(levelTakeApartPut)!.missGoes = 'stays';
    for (const cat of [this.beggar, this.driver])
      cat.part('head')!.add(new Sprite('墨镜', pic('墨镜'), { y: 84, scale: 1.5 }));
    this.beggar.play('glad', 1, () => this.beggar.play('idle', 0));
  }

  override get dueThings(): Node[] {
    if (this.isClean) return [this.onwards];
    const clutter = this.clutter.filter(({ state }) => !state.tss?.isPutOver);
    if (clutter.length) return clutter;
    return this.isRebuilt && !this.isPaid ? [this.savings] : super.dueThings;
  }

  /** Lets the piggy bank hop, because the savings belong in it. */
  showBank() {
    hop(this.machine.child('存钱罐')!);
  }

  override showDue(help: Help) {
    if (help === 'hop' || !this.dueThings.includes(this.savings)) return super.showDue(help);
    this.showSavings();
  }

  private showSavings() {
    const { x, y } = this.machine.child('存钱罐')!;
    demonstrate(this.savings, pic('私房钱'), { x, y: y + 40 });
    this.showBank();
  }

  /** Shakes a thing that cannot be moved yet, and shows what has to come first. */
  private refuse(thing: Node) {
    if (!this.isPlaying || thing.reach?.()) return;
    if (!isMoving(thing)) run(thing, WRIGGLES);
    this.showDue('hop');
  }

  /** Demonstrates again and again how a seat is taken out, until the player has taken out both. */
  private showSeat() {
    const seat = this.pieces.find(this.isNext);
    if (!this.isApart || !seat) return;
    const isWatched = this.isPlaying && !world.fingers.count;
    if (isWatched) demonstrate(seat, pic('座椅'), { x: seat.x - 40, y: OUT.y + 60, scale: 1.15 });
    this.scheduleOnce(() => this.showSeat(), AGAIN);
  }

  /** Wakes the mouse that has slept below the car. */
  private wake() {
    const mouse = this.part.child('睡鼠') as Sprite;
    Lite.audio.playAudio('老鼠叫');
    run(mouse.wear(pic('醒鼠')), to(0.1, { scale: 1.25 }), to(0.25, { scale: 1 }, backOut));
  }

  // ---- the end

  protected override winning() {
    this.rack.fetch([]);
    run(this.panel, to(0.3, { opacity: 0 }), hide);
    if (this.part !== this.car) this.scheduleOnce(() => this.bring('外面'), SPARKLE_SECONDS);
  }

  /** After a win, the car honks and drives away, and the muddy car of the next customer arrives. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { car, next } = this;
    const away = world.view.width / 2 / this.view.scale + CAR.width;
    Lite.audio.playAudio('汽车喇叭声');
    run(
      car,
      repeat(2, inTurn(by(0.12, { y: 18 }, sineOut), by(0.12, { y: -18 }))),
      wait(ADMIRED_SECONDS),
      call(() => {
        Lite.audio.playAudio('开出');
        this.roll(car, 0, LEAVING_SECONDS);
      }),
      to(LEAVING_SECONDS, { x: -away }, backIn),
      hide,
    );
    next.x = away;
    this.roll(next, ADMIRED_SECONDS + LEAVING_SECONDS, 1);
    run(
      next,
      wait(ADMIRED_SECONDS + LEAVING_SECONDS),
      show,
      to(0.9, { x: MUDDY }, backOut),
      call(() => Lite.audio.playAudio('汽车喇叭声')),
      forever(inTurn(by(0.14, { y: 3 }, sineInOut), by(0.14, { y: -3 }, sineInOut))),
    );
  }
}
