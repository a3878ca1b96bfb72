// The player takes apart a muddy bicycle, cleans and oils it, puts it together, and pumps up its tyres. Then the cat
// goes for a ride.

import {
  backOut,
  by,
  call,
  cubicIn,
  curveTo,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  repeat,
  run,
  type Sprite,
  set,
  shake,
  sineIn,
  sineOut,
  stop,
  to,
  wait,
  world,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import type { Step } from '../../gameform/script/bench/steps';
import { PULLS } from '../../gameform/script/guide/pointing';
import { row } from '../../gameform/script/level/levelMap';
import type { LevelMapData } from '../../gameform/script/records';
import { catFigure } from '../../resources/cat/figure';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { STANDS } from './places';
import { PUMPING_SECONDS, Pump } from './pump';

export const PUMPED = '打气';
const WHEELS = ['前轮', '后轮'];
const PAGES = 4;

/** Without air, the bicycle is lower. If only one tyre is full, the bicycle leans. */
const FLAT = { sinks: 12, leans: 1.4 };
/** The duration of the cat's jump into the basket, of its ride off the screen, and of its way back. */
const RIDE = { leap: 0.55, off: 0.8, back: 0.9 };
const ROLLING = forever(by(0.5, { angle: -360 }));

/**
 * Returns a place under the bicycle. A part goes there if the player taps it, or drops it in front of the bicycle.
 * These places lie side by side, so that no part covers another.
 */
const onLane = (x: number) => ({ x, y: -240, scale: 0.7 });

export class levelMap67 extends levelTakeApartMap {
  puddle!: Node;
  flowers!: Node[];
  /** The swing in which the cat waits. */
  cradle!: Node;
  /** The bicycle's basket, in which the cat would rather sit. */
  basket!: Node;

  override readonly steps: Step[] = [
    { name: APART, part: '单车', things: 7, tray: [] },
    {
      part: '车架页',
      tray: ['清洁剂', '海绵擦', '水枪', '刷子', '除锈剂', '润滑油'],
      tool: '清洁剂',
      paints: ['泡沫'],
    },
    { tool: '海绵擦', wipes: ['污渍'], along: ['泡沫'], after: () => this.bloom(1) },
    { part: '车轮页', tool: '水枪', wipes: ['泥'] },
    { tool: '刷子', wipes: ['草屑'], after: () => this.bloom(2) },
    { part: '传动页', tool: '除锈剂', paints: ['锈沫'] },
    { tool: '刷子', wipes: ['锈'], along: ['锈沫'] },
    { tool: '润滑油', paints: ['油光'], before: () => this.squeak(), after: () => this.bloom(3) },
    { part: '踏板页', tool: '水枪', wipes: ['泥'] },
    { tool: '除锈剂', paints: ['锈沫'] },
    { tool: '刷子', wipes: ['锈'], along: ['锈沫'], after: () => this.bloom(4) },
    { name: REBUILT, part: '单车', things: 7, tray: [], after: () => this.stand() },
    { name: PUMPED, things: WHEELS.length, tray: ['打气筒'], before: () => this.bringPump() },
  ];

  override readonly parts: Record<string, PartRow> = {
    踏板: { covers: ['挡板'], aside: onLane(-85) },
    挡板: { covers: ['链条'], aside: onLane(60) },
    链条: { covers: ['齿轮1', '齿轮2'], aside: onLane(-240) },
    齿轮1: { aside: onLane(202) },
    齿轮2: { covers: ['后轮'], aside: onLane(-383) },
    后轮: { twins: ['前轮'], aside: onLane(-515) },
    前轮: { twins: ['后轮'], aside: onLane(336) },
  };

  override readonly ground = -100;

  override readonly tools: Record<string, ToolRow> = {
    海绵擦: { sound: '毛巾擦' },
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    润滑油: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    除锈剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    水枪: { sound: '水枪冲洗', always: true, effect: 'ef_shuiqiang' },
    刷子: { angle: 45, sound: '清洁刷', effect: 'ef_010' },
  };

  override readonly items = [row('打气筒', Pump), row('', null)];

  override readonly praises = 'strokes';
  /** Wide strokes, since sprays and jets reach a little farther than they are aimed. */
  override readonly brush = 190;
  override readonly limits = { left: 5, seen: 95 };
  override readonly mistakes = 'layers';
  override readonly partWay = 'left';
  override readonly tray = { way: 'right' } as const;
  override readonly rest = PUMPING_SECONDS + RIDE.leap + RIDE.off + RIDE.back + 0.3;

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.beckon(this.machine.child('前轮')!, PULLS, this.isNext);
  }

  private get pump() {
    return this.thing('打气筒')!;
  }

  get wheels() {
    return WHEELS.map((name) => this.machine.child(name) as Sprite);
  }

  protected override setUpItems() {
    super.setUpItems();
    // The small gear must be mounted after the rear wheel. Either wheel can serve as the rear wheel.
    const { machine, wheels } = this;
    const hub = machine.child('places')!.child('后轮')!;
    const gear = machine.child('齿轮2')!.getComponent(levelTakeApartPut)!;
    gear.missing = () => (hub.state.lock ? undefined : wheels.find(({ state }) => !state.tss!.isPutOver));
  }

  /** The gears are clean, but dry. They jerk, to show that they have to be oiled. */
  private squeak() {
    const jerk = shake(0.07, { angle: 7 });
    for (const name of ['齿轮1', '齿轮2']) run(this.part.child(name)!, wait(0.3), repeat(3, inTurn(jerk, wait(0.25))));
    this.scheduleOnce(() => this.showDue('hop'), 1);
  }

  /** Called when another group of parts is clean. The sun dries some more of the puddle, and a flower grows. */
  private bloom(pages: number) {
    const flower = this.flowers[pages - 1];
    if (flower) run(flower.set({ active: true }), pop());
    run(this.puddle, to(0.8, { scale: 1 - pages / PAGES, opacity: 255 * (1.2 - pages / PAGES) }, sineIn));
  }

  /** Takes the bicycle off its ropes and puts it on its flat tyres. */
  private stand() {
    const { machine } = this;
    for (const rope of machine.children)
      if (rope.name === '绳') run(rope, to(0.3, { y: rope.y + 200, opacity: 0 }, sineIn), hide);
    run(
      machine,
      wait(0.2),
      to(0.25, { y: STANDS.y - FLAT.sinks }, cubicIn),
      call(() => {
        Lite.audio.playAudio('落地');
        machine.child('影子')!.active = true;
      }),
      by(0.08, { y: -6 }),
      by(0.16, { y: 6 }, backOut),
    );
  }

  private bringPump() {
    this.showItemNode.child('架')!.active = false;
    this.beckon(this.pump);
  }

  /** Called when a tyre is full. Raises that end of the bicycle. After the second tyre, the cat can go for a ride. */
  inflate(wheel: Sprite) {
    const isLast = this.wheels.every(({ state }) => state.isOver);
    wheel.wear(pic('前轮'));
    run(wheel, to(0.1, { scale: 1.08 }), to(0.2, { scale: 1 }, backOut));
    const y = STANDS.y - (isLast ? 0 : FLAT.sinks / 2);
    const angle = isLast ? 0 : FLAT.leans * Math.sign(wheel.x);
    run(this.machine, to(0.3, { y, angle }, backOut));
    if (isLast) this.ride();
  }

  /** The cat jumps from the swing into the basket, rides off the screen, and comes back from the other side. */
  private ride() {
    const { basket, cradle, machine, view, pump } = this;
    pump.active = false;
    const seat = cradle.child('轮胎')!;
    const from = seat.inSpaceOf(view);
    const goal = basket.inSpaceOf(view);
    for (const part of seat.children) part.active = false;
    const cat = catFigure('骑手', 'home', { x: from.x, y: from.y - 150, scale: 0.5 });
    view.add(cat);
    cat.play('cheer', 0);
    Lite.audio.playAudio('车铃');
    const height = { x: (from.x + goal.x) / 2, y: goal.y + 260 };
    run(
      cat,
      curveTo(RIDE.leap, height, height, { x: goal.x, y: goal.y - 20 }),
      call(() => {
        cat.destroy();
        for (const part of basket.children) part.active = true;
        this.roll();
      }),
    );
    const away = world.view.width + 200;
    run(
      machine,
      wait(RIDE.leap + 0.1),
      to(RIDE.off, { x: away }, cubicIn),
      set({ x: -away }),
      to(RIDE.back, { x: STANDS.x }, sineOut),
      call(() => this.wheels.forEach((wheel) => void stop(wheel))),
    );
  }

  private roll() {
    Lite.audio.playAudio('车铃');
    for (const wheel of this.wheels) run(wheel, ROLLING);
  }
}
