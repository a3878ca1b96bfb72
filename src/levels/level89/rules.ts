// A crab is taken apart bit by bit, with patience and seven tools, for the one spoonful that somebody is waiting for.

import {
  backOut,
  by,
  call,
  hide,
  inTurn,
  type Node,
  pop,
  run,
  sineOut,
  stop,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import type { LivingCat } from '../../resources/cat/living';
import { Lite } from '../../script/framework/Lite';

/** Where a part goes when it comes off; what is not named just vanishes. */
const OFF: Record<string, (thing: Node) => { x?: number; y?: number; angle?: number }> = {
  蟹腿: ({ x }) => ({ x: Math.sign(x) * 220 }),
  肉壳: ({ x }) => ({ x: Math.sign(x) * 240, angle: -Math.sign(x) * 40 }),
  关节: ({ y, state }) => ({ y: (state.isOver && y > 0 ? 1 : -1) * 90 }),
  垃圾: ({ x }) => ({ x: (Math.sign(x) || 1) * 120, y: 220, angle: 90 }),
};

class Parter extends levelScratchToolItem {
  protected override takesAway(thing: Node) {
    if (thing.name === '腿肉') return this.bare(thing);
    const way = OFF[thing.name]?.(thing);
    if (!way) return super.takesAway(thing);
    run(thing, together(by(0.6, way, sineOut), inTurn(wait(0.25), to(0.35, { opacity: 0 }))), hide);
  }

  /** The meat stays on the board, and its empty shell is gone. */
  private bare(meat: Node) {
    const shell = this.map.named('管')[this.map.named(meat.name).indexOf(meat)]!;
    const falls = by(0.5, { y: -90, angle: Math.sign(shell.scaleX) * 40 }, sineOut);
    run(shell, together(falls, inTurn(wait(0.2), to(0.3, { opacity: 0 }))), hide);
    run(meat, HOP);
  }
}

/** What it takes lies on it until it comes to the bowl. */
class Scoop extends levelScratchToolItem {
  private get load() {
    return this.node.child('一勺')!;
  }

  private get bowl() {
    return this.map.named('碗')[0]!;
  }

  protected override hit(layer: Node) {
    super.hit(layer);
    if (!this.load.active) run(this.load.set({ active: true }), pop());
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const { load, bowl, map } = this;
    if (!load.active || !this.isOn(bowl)) return;
    stop(load);
    load.active = false;
    Lite.audio.playAudio('物品吸附音效');
    for (const heap of map.named('碗1')) run(heap.set({ active: true }), pop());
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    if (this.load.active) run(this.bowl, HOP, HOP);
  }

  protected override isDone(job: Job) {
    return super.isDone(job) && !this.load.active;
  }
}

const HOP = inTurn(by(0.12, { y: 22 }, sineOut), by(0.12, { y: -22 }, sineOut));

const knock = (angle: number) =>
  inTurn(
    to(0.1, { angle }),
    call(() => void Lite.audio.playAudio('锤螃蟹')),
    to(0.08, { angle: 0 }),
  );

export class levelMap89 extends levelStepMap {
  /** The one who eats it. */
  cat!: LivingCat;

  override readonly steps: Step[] = [
    { tool: '剪刀', removes: '蟹腿', part: '螃蟹', tray: ['剪刀'] },
    { tool: '剪刀', removes: '关节', part: '腿' },
    { tool: '针', removes: '腿肉', tray: ['针'] },
    { tool: '锤子', touches: '盖', acts: () => this.hammer(), part: '螃蟹', tray: ['锤子'], shows: ['裂'] },
    {
      tool: '铲子',
      touches: '盖',
      acts: () => inTurn(by(0.2, { angle: 30 }), by(0.25, { angle: -30, y: 60 }, backOut)),
      tray: ['铲子'],
      hides: ['裂'],
      after: () => this.unlid(),
    },
    { tool: '镊子', removes: '垃圾', tray: ['镊子'] },
    { tool: '剪刀', touches: '中线', tray: ['剪刀'], shows: ['碗'], after: () => this.split() },
    { name: '蟹膏', tool: '勺子', wipes: ['蟹膏'], tray: ['勺子'] },
    { tool: '剪刀', removes: '肉壳', tray: ['剪刀'] },
    { tool: '刀', wipes: ['壳肉'], tray: ['刀'] },
    { tool: '蟹肉', places: '碗2', on: '碗', tray: ['蟹肉'] },
    { tool: '镊子', removes: '垃圾', part: '背面', tray: ['镊子'] },
    { tool: '刀', wipes: ['背肉'], tray: ['刀'] },
    { tool: '蟹肉2', places: '碗3', on: '碗', tray: ['蟹肉2'] },
    { tool: '勺', touches: '肉', part: '开饭', tray: ['勺'], after: () => this.load() },
    { tool: '勺', touches: '调料', acts: (spoon) => this.feed(spoon) },
  ];

  override readonly tools: Record<string, ToolRow> = {
    剪刀: { type: Parter, angle: 30, sound: '剪刀', strikes: true },
    针: { type: Parter, sound: '刮黑头', strikes: true },
    锤子: {},
    铲子: { angle: 20, sound: '扎针', strikes: true },
    镊子: { type: Parter, angle: 30, sound: '镊子夹', strikes: true },
    勺子: { type: Scoop, angle: 30, sound: '刮黑头' },
    刀: { angle: 30, sound: '涂抹保湿霜' },
    蟹肉: {},
    蟹肉2: {},
    勺: { angle: 20 },
  };

  override readonly praises = 'strokes';
  override readonly mistakes = 'never';
  override readonly brush = 50;
  override readonly routine = 1.6;
  override readonly rest = 1.6;

  private hammer() {
    const [lid] = this.named('盖');
    run(
      lid!,
      ...Array.from({ length: 5 }, () =>
        inTurn(wait(0.1), to(0.05, { scaleY: 0.94 }), to(0.09, { scaleY: 1 }, backOut)),
      ),
    );
    return inTurn(
      knock(34),
      by(0.06, { x: -40, y: 30 }),
      knock(40),
      by(0.06, { x: 70 }),
      knock(34),
      by(0.06, { y: -40 }),
      knock(40),
      by(0.06, { x: -40 }),
      knock(34),
    );
  }

  private unlid() {
    const [lid] = this.named('盖');
    run(lid!, together(by(0.5, { y: 420, angle: 24 }, sineOut), inTurn(wait(0.25), to(0.25, { opacity: 0 }))), hide);
  }

  /** The halves part a little, with all that is in them. */
  private split() {
    Lite.audio.playAudio('扎针');
    for (const name of ['蟹膏', '壳肉', '肉壳'])
      for (const part of this.named(name)) run(part, by(0.5, { x: Math.sign(part.x) * 16 }, backOut));
  }

  private load() {
    this.view.find('一勺')!.active = true;
  }

  private feed(spoon: Node) {
    const mouth = this.named('嘴')[0]!.inSpaceOf(spoon.parent!);
    return inTurn(
      by(0.2, { x: -10, y: 14 }),
      to(0.6, { x: mouth.x, y: mouth.y - 30, angle: 0 }, sineOut),
      call(() => {
        spoon.child('一勺')!.active = false;
        Lite.audio.playAudio('咀嚼');
        this.cat.play('kaixin');
        // Closer, with all that stands on the table.
        run(this.view, to(0.8, { scale: this.view.scaleX * 1.18, y: 34 }, sineOut));
      }),
      wait(0.5),
    );
  }
}
