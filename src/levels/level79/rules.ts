// The player cleans a smelly washing machine: washes the lids, takes it apart, lets it spin, washes the parts, rebuilds
// it, and closes the tap. Then the machine washes the cat's toy fish.

import {
  type Action,
  backOut,
  by,
  call,
  curveTo,
  forever,
  hide,
  inTurn,
  isMoving,
  type Node,
  type Point,
  repeat,
  run,
  type Sprite,
  set,
  sineIn,
  sineOut,
  stop,
  TOUCH_START,
  type Touch,
  tintTo,
  to,
  together,
  wait,
} from '../../engine';
import type { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import { HALF_TURN, Screwdriver } from '../../gameform/script/bench/Screwdriver';
import { layersOf, type Step } from '../../gameform/script/bench/steps';
import { type Help, pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { REACH } from '../../gameform/script/item/levelItem';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { pic } from './pictures';
import { SCREWS } from './places';
import { WaterGun } from './waterGun';

export const SPINS = '转动';
export const DRAINS = '排水';
export const SHUT = '关水';

const LIDS = ['左盖', '右盖'];
/** Number of parts that the player takes out by hand. */
const LOOSE = 6;
const TOOLS = ['水枪', '螺丝刀', '清洁剂', '刷子', '洗衣液'];

/** The steps for parts in the basin. */
const cleaned = (part: string): Step[] => [
  { part, tool: '清洁剂', paints: ['泡沫'] },
  { tool: '刷子', paints: ['细沫'], along: ['泡沫'] },
  { tool: '水枪', wipes: ['污渍'], along: ['细沫'] },
];

const [SPIN_SECONDS, DRAIN_SECONDS, ADMIRED_SECONDS] = [1.4, 0.5, 0.5];
/** Durations after the win: the fish jumps into the machine, is washed, and jumps out. */
const WASH = { leap: 0.5, turns: 1.3, out: 0.55 };

/** zIndex of the lids while they lie beside the machine: above the machine, but below the other loose parts. */
const UNDER = 90;

/** How often the machine hops to the side while it washes the fish. */
const WALKS = 2;
const MURKY = 0x3a4048;
const LIFTED: Action = together(to(0.2, { scale: 1.1 }), by(0.2, { x: -50, y: 50 }, sineOut));
const leap = (seconds: number, from: Point, goal: Point) => {
  const height = { x: (from.x + goal.x) / 2, y: Math.max(from.y, goal.y) + 220 };
  return curveTo(seconds, height, height, goal);
};
const SHAKE = inTurn(
  to(0.1, { angle: 1 }),
  to(0.2, { angle: -1 }),
  to(0.1, { angle: 0 }),
  to(0.1, { scale: 0.98 }),
  to(0.1, { scale: 1 }),
);
const SWIRL = inTurn(
  together(to(0.5, { scale: 1.1 }), by(0.5, { angle: 720 })),
  wait(0.2),
  together(to(0.5, { scale: 1 }), by(0.5, { angle: -720 })),
);

export class levelMap79 extends levelTakeApartMap {
  /** The lever of the tap. */
  tap!: Node;
  isWaterOn = false;
  nest!: Node;
  cat!: Sprite;
  fish!: Sprite;
  /** The sound of the running water. */
  private readonly flow = new LoopSound();
  private readonly motor = new LoopSound();
  private isDrainAsked = false;

  override readonly steps: Step[] = [
    { part: '洗衣机', tray: TOOLS, tool: '清洁剂', paints: ['盖泡沫'] },
    { tool: '刷子', paints: ['刷子盖'], along: ['盖泡沫'] },
    {
      tool: '水枪',
      wipes: ['初始盖'],
      along: ['刷子盖'],
      before: () => this.askForWater(),
      after: () => this.openLids(),
    },
    {
      name: APART,
      before: () => this.beckon(this.pieces, TAPS, this.isNext),
      all: [{ tool: '螺丝刀', removes: '螺丝' }, { things: LOOSE }],
    },
    { tool: '洗衣液', paints: ['洗衣液'] },
    {
      all: [
        { tool: '刷子', wipes: ['洗衣液'] },
        { tool: '刷子', paints: ['底部泡沫'] },
      ],
      hides: ['底部污渍'],
    },
    { taps: '开机按钮' },
    { name: SPINS, takes: SPIN_SECONDS, before: () => this.spin() },
    { name: DRAINS, taps: '排水按钮', before: () => this.drainIfAsked() },
    { takes: DRAIN_SECONDS, before: () => this.drain() },
    { tray: [...TOOLS, '圆刷子'], tool: '圆刷子', wipes: ['顽固污渍'] },
    ...cleaned('转盘页'),
    ...cleaned('盖板页'),
    { part: '洗衣机', tray: ['水枪', '海绵擦'], tool: '海绵擦', wipes: ['机箱脏'] },
    {
      takes: ADMIRED_SECONDS,
      before: () => void Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 }),
      after: () => Lite.entity.hideAllEntity('ef_ganjing'),
    },
    {
      name: REBUILT,
      things: LOOSE + SCREWS.length + LIDS.length,
      tray: ['水枪'],
      before: () => this.scatter(),
    },
    { name: SHUT, things: 1, before: () => this.checkTap(), after: () => this.washFish() },
  ];

  override readonly parts: Record<string, PartRow> = {
    左盖: { covers: ['螺丝', '脱水盖', '左转固定'] },
    右盖: { covers: ['螺丝', '脱水盖'] },
    螺丝: { covers: ['固定面板'], by: '螺丝刀' },
    脱水盖: { covers: ['固定面板'], lies: 'there', aside: { x: -460, y: 236, scale: 0.8 } },
    固定面板: { covers: ['右转固定'], after: ['左转固定'], lies: 'there', aside: { x: 350, y: -24, scale: 0.7 } },
    左转固定: { covers: ['左转大'], lies: 'there', aside: { x: -460, y: 120 } },
    右转固定: { covers: ['右转大'], lies: 'there', aside: { x: -460, y: 10 } },
    左转大: { lies: 'there', aside: { x: 350, y: -190, scale: 0.7 } },
    右转大: { lies: 'there', aside: { x: 292, y: -310, scale: 0.7 } },
  };

  override readonly tools: Record<string, ToolRow> = {
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    刷子: { angle: 45, sound: '清洁刷', effect: 'ef_010' },
    水枪: { type: WaterGun },
    洗衣液: { sound: '蓝月亮', effect: 'xiyifen' },
    圆刷子: { sound: '清洁刷', effect: 'ef_010' },
    海绵擦: { sound: '毛巾擦' },
    螺丝刀: { type: Screwdriver, angle: 45, sound: '螺丝刀', strikes: true },
  };

  override readonly pull = 20;
  override readonly praises = 'strokes';
  override readonly endsStrokes = true;
  override readonly leastStroke = 0.3;
  /** Wide enough to clean a tub in one stroke. */
  override readonly brush = 340;
  override readonly routine = 1.5;
  override readonly mistakes = 'layers';
  override readonly partWay = 'left';
  /** Most tools lie on the tray from the start, so those that are not due are dimmed. */
  override readonly shades = true;
  override readonly rest = WASH.leap + WASH.turns + WASH.out + 0.3;

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const drain = this.machine.child('排水按钮')!;
    this.tap.on(TOUCH_START, (touch) => this.turnTap(touch), this);
    drain.on(TOUCH_START, () => this.askToDrain(), this);
    this.tap.reach = drain.reach = () => REACH;
  }

  protected override ended() {
    this.quiet();
  }

  // ---- the water

  private get gun() {
    return this.thing('水枪')!.getComponent(WaterGun)!;
  }

  private turnTap({ isDouble }: Touch) {
    if (isDouble || !this.isPlaying) return;
    this.isWaterOn = !this.isWaterOn;
    Lite.audio.playAudio('风扇开关');
    run(this.tap, to(0.2, { angle: this.isWaterOn ? 90 : 0 }, backOut));
    this.letRun(this.isWaterOn);
    this.checkTap();
  }

  /** Does not dim the water gun during the last two steps: it sprays until the player closes the tap. */
  protected override dimOthers() {
    super.dimOthers();
    if (this.isRebuilt || this.isAt(SHUT)) this.thing('水枪')!.opacity = 255;
  }

  private askForWater() {
    if (!this.isWaterOn) pointAt(this.tap, TAPS);
  }

  /** Whether the gun is due, but has no water. */
  private get isDry() {
    return !this.isWaterOn && this.jobs.some(({ work }) => work.tool === '水枪');
  }

  override get dueThings() {
    return this.isDry ? [this.tap] : super.dueThings;
  }

  override showDue(help: Help) {
    if (this.isDry) return hop(this.tap);
    super.showDue(help);
    // Let the part hop as well. The guiding hand alone could look like a request to wash the part.
    if (this.isApart) for (const piece of this.dueThings) if (!isMoving(piece)) hop(piece);
  }

  private letRun(isOn: boolean) {
    if (isOn) this.flow.start('水枪冲洗');
    else this.flow.stop();
    this.gun.spray(isOn);
  }

  /** Ends the last step once the tap is closed. Called when all parts are back, and after each turn of the tap. */
  private checkTap() {
    if (!this.isAt(SHUT)) return;
    if (this.isWaterOn) this.beckon(this.tap);
    else this.scheduleOnce(() => this.report());
  }

  private quiet() {
    this.letRun(false);
    this.motor.stop();
  }

  private report() {
    this.count();
  }

  /**
   * Judges whether using a tool here is a mistake. The screwdriver is a mistake only over a screw that the lids still
   * cover. A water gun without water is never a mistake. Any other tool can be a mistake only over the layers that are
   * washed now or next.
   */
  override verdictOn(tool: levelScratchToolItem, isLetGo: boolean) {
    if (tool instanceof Screwdriver)
      return this.isShut && this.named('螺丝').some((screw) => tool.isOn(screw)) ? 'mistake' : 'fine';
    const isDry = tool instanceof WaterGun && !this.isWaterOn;
    return isDry || !this.layersInWork.some((layer) => tool.isOn(layer)) ? 'fine' : super.verdictOn(tool, isLetGo);
  }

  /** Whether the lids still cover the screws. */
  private get isShut() {
    return this.partsNamed(LIDS).some((lid) => !lid.getComponent(levelTakeApartPut)!.isOut);
  }

  /** Returns the layers of the first task that has layers. The search starts at the current step. */
  private get layersInWork(): Node[] {
    const works = [...this.jobs.map(({ work }) => work), ...this.worksLater];
    const next = works.find((work) => layersOf(work).length);
    return next ? [...layersOf(next), ...(next.along ?? [])].flatMap((name) => this.named(name)) : [];
  }

  // ---- the parts

  private partsNamed(names: string[]) {
    return this.machine.children.filter(({ name }) => names.includes(name));
  }

  private openLids() {
    Lite.audio.playAudio('开盖');
    for (const lid of this.partsNamed(LIDS)) lid.getComponent(levelTakeApartPut)!.leave(LIFTED);
  }

  /** Lays out the lids and the screws, which have to be put back at the end. */
  private scatter() {
    this.showItemNode.child('盘')!.active = false;
    (this.machine.child('嘴') as Sprite).wear(pic('笑'));
    this.partsNamed(LIDS).forEach((lid, i) => {
      const part = lid.getComponent(levelTakeApartPut)!;
      part.data.lies = { x: 650, y: i ? -226 : -34, scale: 0.54 };
      // Draw the lids below the other loose parts, which have to go back first.
      part.onChangeInitZindex(UNDER);
    });
    this.partsNamed(['螺丝']).forEach((screw, i) => {
      screw.getComponent(levelTakeApartPut)!.data.lies = { x: 140 + i * 80, y: -294 };
    });
  }

  protected override counted(thing: Node | null, isAdd: boolean) {
    if (this.isRebuilt && isAdd && thing?.name === '螺丝') run(thing, wait(0.3), HALF_TURN);
  }

  // ---- washing and draining

  private press(name: string) {
    Lite.audio.playAudio('排水');
    Lite.audio.playAudio('风扇开关');
    run(this.machine.child(name)!, to(0.2, { angle: -90 }, backOut));
  }

  private spin() {
    const { machine } = this;
    this.press('开机按钮');
    const fill = (name: string, scale: number, whenFull: () => void) => {
      const water = machine.child(name)!;
      const swirl = water.child('漩涡')!;
      swirl.active = false;
      run(
        water.set({ active: true, scale: 0, color: 0xffffff }),
        to(1, { scale }, sineOut),
        call(() => {
          whenFull();
          run(swirl.set({ active: true }), forever(SWIRL));
          run(water, tintTo(1, MURKY));
          run(swirl, tintTo(1, MURKY));
        }),
      );
    };
    fill('左水', 1, () => run(machine, forever(SHAKE)));
    fill('右水', 0.9, () => {
      this.motor.start('洗衣机转动');
    });
    run(machine.child('底部泡沫')!, to(1, { opacity: 0 }), hide);
  }

  /** If the player presses the drain button while the machine still spins, it drains afterwards. */
  private askToDrain() {
    if (!this.isAt(SPINS) || this.isDrainAsked) return;
    this.isDrainAsked = true;
    this.press('排水按钮');
  }

  private drainIfAsked() {
    if (this.isDrainAsked) this.scheduleOnce(() => this.finish(this.jobs[0]!));
  }

  private drain() {
    const { machine } = this;
    this.motor.stop();
    stop(machine);
    machine.set({ angle: 0, scale: 1 });
    if (!this.isDrainAsked) this.press('排水按钮');
    for (const name of ['左水', '右水']) {
      const water = machine.child(name)!;
      stop(water);
      stop(water.child('漩涡')!);
      run(water, to(DRAIN_SECONDS, { scale: 0 }, sineIn), hide);
    }
  }

  // ---- the fish

  private washFish() {
    const { fish, machine, view, nest, cat } = this;
    const home = { x: fish.x, y: fish.y };
    const [into] = LIDS.map((name) => machine.child(name)!.inSpaceOf(view));
    const seat = nest.toWorld(home);
    stop(fish);
    fish.moveInto(view);
    Lite.audio.playAudio('讨鱼');
    run(
      fish,
      together(leap(WASH.leap, fish, into!), to(WASH.leap, { scale: 0.6 })),
      call(() => {
        this.motor.start('洗衣机转动');
        run(
          machine,
          repeat(WALKS, together(SHAKE, inTurn(by(0.3, { x: 90, y: 12 }, sineOut), by(0.3, { y: -12 }, sineIn)))),
        );
      }),
      hide,
    );
    this.scheduleOnce(() => {
      this.quiet();
      Lite.audio.playAudio('开盖');
      const back = view.toLocal(seat);
      const out = machine.child('右盖')!.inSpaceOf(view);
      fish.wear(pic('香鱼')).set({ ...out, active: true, scale: 0.5 });
      run(
        fish,
        together(leap(WASH.out, out, back), to(WASH.out, { scale: 1 })),
        call(() => cat.wear(pic('猫笑'))),
        set({ angle: 14 }),
      );
    }, WASH.leap + WASH.turns);
  }
}
