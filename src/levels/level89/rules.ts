// The player takes a crab apart with seven tools, collects its meat in a bowl, and feeds it to the cat.

import {
  backOut,
  by,
  call,
  clock,
  cubicIn,
  distance,
  hide,
  inTurn,
  isMoving,
  type Node,
  overlap,
  type Point,
  polar,
  pop,
  run,
  type Sprite,
  sineInOut,
  sineOut,
  stop,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { Load } from '../../gameform/script/bench/Load';
import { leftOf, ticketOf } from '../../gameform/script/bench/layers';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import { type Job, placeOf, type Step } from '../../gameform/script/bench/steps';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import type { LivingCat } from '../../resources/cat/living';
import { Lite } from '../../script/framework/Lite';

/** How far each part moves and turns when it comes off. */
const OFF: Record<string, (thing: Node) => { x?: number; y?: number; angle?: number }> = {
  蟹腿: ({ x }) => ({ x: Math.sign(x) * 220 }),
  肉壳: ({ x }) => ({ x: Math.sign(x) * 240, angle: -Math.sign(x) * 40 }),
  关节: ({ y, state }) => ({ y: (state.isOver && y > 0 ? 1 : -1) * 90 }),
};

/** How long the needle sticks in a leg, unless the player pulls it out. */
const STICKS_SECONDS = 0.25;
const PULL_UNITS = 70;
const CARRIED_UNITS = 150;
const FINGERTIP = { width: 52, height: 52 };
/** The spoon takes the rest of the roe when this share is gone. Each half of the crab counts separately. */
const SCOOPED_PERCENT = 75;
/** The colour of meat that was dipped into the sauce. */
const SAUCED = 0xd08a5a;
const HALF_ASIDE_UNITS = 28;
/** When this share of the meat is on the heap, the heap looks complete, and the player can take it. */
const HEAPED = 0.8;

/**
 * A tool that works not only at its tip, but also under the finger. If the next step needs the same tool, the player
 * can go on without letting go.
 */
class HandTool extends levelScratchToolItem<levelMap89> {
  override isOn(part: Node) {
    return super.isOn(part) || overlap(this.node.inSpaceOf(part.parent!), FINGERTIP, part, part);
  }

  /** Ignores parts that have come off: they have flown to the side. */
  protected override isAtPlace({ work }: Job) {
    return this.map.named(placeOf(work)).some((part) => !part.state.isOver && this.isOn(part));
  }

  protected override does(job: Job) {
    // Ignore parts that are still sliding in: the player has not aimed at them.
    return !isMoving(this.map.part) && super.does(job);
  }

  protected override meets(thing: Node, job: Job) {
    super.meets(thing, job);
    if (this.isHeld) this.isSpent = !this.map.jobsOf(this.node.name).length;
  }
}

class Parter extends HandTool {
  protected override takesAway(thing: Node) {
    if (thing.name === '腿肉') return this.bare(thing);
    const way = OFF[thing.name]?.(thing);
    if (!way) return super.takesAway(thing);
    run(thing, together(by(0.6, way, sineOut), inTurn(wait(0.25), to(0.35, { opacity: 0 }))), hide);
  }

  /** Moves the meat of a leg to the plate, and drops the empty shell. */
  private bare(meat: Node) {
    const leg = this.map.named(meat.name).indexOf(meat);
    const shell = this.map.named('管')[leg]!;
    const falls = by(0.5, { y: -90, angle: Math.sign(shell.scaleX) * 40 }, sineOut);
    run(shell, together(falls, inTurn(wait(0.2), to(0.3, { opacity: 0 }))), hide);
    const served = this.map.plate.children[leg]!;
    const { x, y, angle, scale } = served;
    served.set({ ...meat.inSpaceOf(served.parent!), angle: 0, scale: 1, active: true });
    run(served, by(0.2, { y: 50 }, sineOut), to(0.45, { x, y, angle, scale }, sineInOut));
    meat.active = false;
  }
}

/** The needle. It sticks in each leg for a moment, until the meat is out. */
class Needle extends Parter {
  private stuckUntil = 0;

  override onTouchMove(touch: Touch) {
    const isPulled = distance(touch.in(this.node.parent!), this.node) > PULL_UNITS;
    if (isPulled || clock.play >= this.stuckUntil) super.onTouchMove(touch);
  }

  protected override takesAway(meat: Node) {
    this.stuckUntil = clock.play + STICKS_SECONDS;
    super.takesAway(meat);
  }
}

/**
 * The tweezers. They carry an inedible piece until the player has moved it far enough or lets go. Then the piece
 * vanishes, together with its two nearest neighbours.
 */
class Tweezers extends HandTool {
  protected override readonly carried = new Load((piece) => this.throwOff(piece));
  private from: Point = { x: 0, y: 0 };

  protected override does(job: Job) {
    const { piece } = this.carried;
    if (!piece) return super.does(job);
    piece.position = this.tip.inSpaceOf(piece.parent!);
    if (distance(piece, this.from) >= CARRIED_UNITS) {
      this.carried.putDown();
      if (this.isDone(job)) this.map.finish(job);
    }
    return true;
  }

  protected override meets(piece: Node) {
    Lite.audio.playAudio('镊子夹');
    this.carried.piece = piece;
    this.from = piece.position;
  }

  override onTouchEnd(touch: Touch) {
    const { carried } = this;
    if (touch.isInterrupted) {
      carried.piece?.set(this.from);
      carried.piece = null;
    }
    super.onTouchEnd(touch);
  }

  private throwOff(piece: Node) {
    const left = this.map.named(piece.name).filter((one) => one !== piece && !one.state.isOver);
    const away = (one: Node) => distance(one, this.from);
    for (const one of [piece, ...left.sort((a, b) => away(a) - away(b)).slice(0, 2)]) {
      one.state.isOver = true;
      run(one, together(by(0.4, { y: -50, angle: 90 }), to(0.4, { opacity: 0 })), hide);
    }
  }
}

/** The spoon for the cat. If the player forgets the sauce, the cat refuses the meat and points at the sauce. */
class Spoon extends HandTool {
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (this.isHeld && this.map.named('嘴').some((mouth) => this.isOn(mouth))) this.map.refuse();
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.map.refuse();
  }
}

/** The knife. The meat that it scrapes off forms a growing heap in front of the crab. */
class Knife extends levelScratchToolItem<levelMap89> {
  protected override does(job: Job) {
    const isAtWork = super.does(job);
    const heel = this.node.toWorld();
    for (const layer of this.map.layersFor(job.work)) if (!layer.state.isOver) ticketOf(layer).setClearMask(heel);
    if (isAtWork) this.map.gather(job);
    return isAtWork;
  }

  protected override isDone(job: Job) {
    return this.map.takenOf(this.map.layersFor(job.work)) >= HEAPED;
  }
}

/** The spoon for the roe. The roe stays on it until it reaches the bowl. */
class Scoop extends levelScratchToolItem<levelMap89> {
  private get load() {
    return this.node.child('一勺')!;
  }

  private get bowl() {
    return this.map.named('碗')[0]!;
  }

  /** The guiding hand takes a spoon with roe on it to the bowl. */
  override get stops() {
    return this.load.active ? [this.bowl] : [];
  }

  /** At the bowl, the hand only lets go. */
  override get gesture() {
    return this.load.active ? wait(0.5) : undefined;
  }

  protected override hit(layer: Node) {
    super.hit(layer);
    if (!this.load.active) run(this.load.set({ active: true }), pop());
    if (ticketOf(layer).calcProgress() < SCOOPED_PERCENT) return;
    // Most of the layer is gone: remove the rest, too.
    layer.state.isOver = true;
    run(layer, to(0.15, { opacity: 0 }), hide);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const { load, bowl, map } = this;
    if (!load.active || !this.isOn(bowl)) return;
    stop(load);
    load.active = false;
    Lite.audio.playAudio('物品吸附音效');
    const scale = 0.4 + 0.6 * map.takenOf(map.named('蟹膏'));
    for (const heap of map.named('碗1')) {
      if (!heap.active) heap.set({ active: true, scale: 0 });
      run(heap, to(0.25, { scale }, backOut));
    }
    if (this.jobs.some((job) => this.isDone(job))) this.lift();
  }

  /** The spoon does not go home by itself while it still has to take roe to the bowl. */
  protected override isEnough(job: Job) {
    return !this.load.active && super.isEnough(job);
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
  /** The cat, which eats the crab. */
  cat!: LivingCat;
  /** The plate for the meat of the legs. */
  plate!: Node;

  override readonly steps: Step[] = [
    { tool: '剪刀', removes: '蟹腿', part: '螃蟹', tray: ['剪刀'] },
    { tool: '剪刀', removes: '关节', part: '腿' },
    { tool: '针', removes: '腿肉', tray: ['针'] },
    {
      tool: '锤子',
      touches: '盖',
      acts: () => this.hammer(),
      part: '螃蟹',
      tray: ['锤子'],
      after: () => this.reveal('盖', '裂'),
    },
    {
      tool: '铲子',
      touches: '盖',
      acts: () => inTurn(by(0.2, { angle: 30 }), by(0.25, { angle: -30, y: 60 }, backOut)),
      tray: ['铲子'],
      after: () => this.unlid(),
    },
    { tool: '镊子', removes: '垃圾', tray: ['镊子'] },
    {
      name: '中线',
      tool: '剪刀',
      touches: '中线',
      tray: ['剪刀'],
      before: () => this.reveal('中线', '剪线'),
      hides: ['中线'],
      shows: ['碗'],
      after: () => this.split(),
    },
    { name: '蟹膏', tool: '勺子', wipes: ['蟹膏'], tray: ['勺子'] },
    { tool: '剪刀', removes: '肉壳', tray: ['剪刀'], before: () => this.reveal('肉壳', '剪线') },
    { tool: '刀', wipes: ['壳肉'], tray: ['刀'], hides: ['壳肉', '肉堆'] },
    { tool: '蟹肉', places: '碗2', on: '碗', tray: ['蟹肉'] },
    { tool: '镊子', removes: '垃圾', part: '背面', tray: ['镊子'] },
    { tool: '刀', wipes: ['背肉'], tray: ['刀'], hides: ['背肉', '肉堆'] },
    { tool: '蟹肉2', places: '碗3', on: '碗', tray: ['蟹肉2'] },
    {
      name: '开饭',
      tool: '勺',
      touches: '肉',
      part: '开饭',
      tray: ['勺'],
      before: () => this.clear(),
      after: () => this.load(),
    },
    { name: '调料', tool: '勺', touches: '调料', acts: (spoon) => this.feed(spoon) },
  ];

  override readonly tools: Record<string, ToolRow> = {
    剪刀: { type: Parter, angle: 30, sound: '剪刀', strikes: true },
    针: { type: Needle, sound: '刮黑头', strikes: true },
    锤子: { type: HandTool },
    铲子: { angle: 20, sound: '扎针', strikes: true },
    镊子: { type: Tweezers, angle: 30 },
    勺子: { type: Scoop, angle: 30, sound: '刮黑头' },
    刀: { type: Knife, angle: 30, sound: '涂抹保湿霜' },
    蟹肉: {},
    蟹肉2: {},
    勺: { type: Spoon, angle: 20, sound: '刮黑头', strikes: true },
  };

  override readonly praises = 'strokes';
  override readonly mistakes = 'never';
  override readonly brush = 76;
  /**
   * The strokes for the roe are narrow. Otherwise, the spoon would remove the roe on both sides of the crab in one
   * pass.
   */
  override readonly brushes = { 蟹膏: 64 };
  override readonly routine = 1.4;
  override readonly endsStrokes = true;
  /** From the sauce to the ending. Meanwhile, the cat eats. */
  override readonly rest = 2.9;

  override readonly ending = { ...CARE_ENDING, winSounds: [], toLeft: false, lossWait: 1.7 };

  /** The legs and the crab wait for each other, so that they do not slide across each other. */
  protected override change(before: Node, next: Node) {
    super.change(before, next, [before.name, next.name].includes('腿') ? 0.3 : 0);
  }

  /** Returns how much of these layers is removed, from 0 to 1. */
  takenOf(layers: Node[]) {
    return 1 - layers.reduce((sum, layer) => sum + leftOf(layer), 0) / 100 / layers.length;
  }

  /** Enlarges the heap of meat as more of it is scraped off. */
  gather({ work }: Job) {
    const [heap] = this.named('肉堆');
    heap!.set({ active: true, scale: Math.max(heap!.scale, this.takenOf(this.layersFor(work))) });
  }

  /** The cat shakes its head at meat without sauce, and points at the sauce. */
  refuse() {
    const { front } = this.cat;
    if (!this.isAt('调料') || front.motion === 'refuses') return;
    front.relax();
    front.play('refuses', 1, () => front.play('waits', 0));
    for (const sauce of this.named('调料')) run(sauce, wait(0.4), HOP, HOP, HOP);
  }

  /** Shows the marks on these things: lines to cut, or cracks. */
  private reveal(name: string, sign: string) {
    for (const thing of this.named(name)) thing.child(sign)!.active = true;
  }

  private hammer() {
    const [lid] = this.named('盖');
    run(
      lid!,
      ...Array.from({ length: 3 }, () =>
        inTurn(wait(0.1), to(0.05, { scaleY: 0.94 }), to(0.09, { scaleY: 1 }, backOut)),
      ),
    );
    return inTurn(
      to(0.15, { ...lid!.inSpaceOf(this.view), angle: 0 }, sineOut),
      knock(34),
      by(0.06, { x: -40, y: 30 }),
      knock(40),
      by(0.06, { x: 70 }),
      knock(34),
    );
  }

  private unlid() {
    const [lid] = this.named('盖');
    run(lid!, together(by(0.5, { y: 420, angle: 24 }, sineOut), inTurn(wait(0.25), to(0.25, { opacity: 0 }))), hide);
  }

  /** Moves the two halves of the crab apart, with everything in them. */
  private split() {
    for (const name of ['身', '蟹膏', '壳肉', '肉壳'])
      for (const part of this.named(name)) run(part, by(0.4, { x: Math.sign(part.x) * HALF_ASIDE_UNITS }, backOut));
  }

  /** Lets the pieces of meat disappear one after the other. */
  private eatUp() {
    const bites = this.named('肉').flatMap((meat) => [...meat.children, meat]);
    bites.forEach((bite, i) => {
      run(bite, wait(0.4 + i * 0.15), to(0.2, { scaleX: 0, scaleY: 0 }), hide);
    });
  }

  /** Removes the plate when the meal begins. */
  private clear() {
    run(this.plate, by(0.5, { x: -500 }, cubicIn), hide);
  }

  private load() {
    this.thing('勺')!.child('一勺')!.active = true;
  }

  /** The spoon moves from the sauce to the cat. Nothing can go wrong any more, so the level is won now. */
  private feed(spoon: Node) {
    this.allDone();
    const mouth = this.named('嘴')[0]!.inSpaceOf(spoon.parent!);
    const load = spoon.child('一勺') as Sprite;
    load.color = SAUCED;
    // The tip of the spoon goes to the mouth, and the handle stays at the side.
    const angle = 40;
    const tip = polar(spoon.child('trigger')!.y * spoon.scale, 90 + angle);
    return inTurn(
      by(0.2, { x: -10, y: 14 }),
      to(0.6, { x: mouth.x - tip.x, y: mouth.y - tip.y, angle }, sineOut),
      call(() => {
        load.active = false;
        Lite.audio.playAudio('咀嚼');
        this.cat.play('kaixin');
        this.eatUp();
        // Zoom in on the table.
        run(this.view, to(0.8, { scale: this.view.scaleX * 1.18, y: 10 }, sineOut));
      }),
      wait(0.5),
    );
  }
}
