// The player clears the litter out of a pool, washes it in rounds, and fills it with water. Each round removes one
// layer of dirt with soap, a brush and a pressure washer. From the second round on, a pump drains the dirty water.

import {
  backOut,
  by,
  call,
  curveTo,
  type Figure,
  fadeIn,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  repeat,
  run,
  type Sprite,
  set,
  show,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import { SPLASH } from '../../gameform/script/bench/jet';
import { ticketOf } from '../../gameform/script/bench/layers';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { oneByOne } from '../../gameform/script/bench/washing';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { OPENING_SECONDS } from './hydrant';
import { Leftover } from './leftover';
import { DRAIN, FRIENDS, LANDING, LEFTOVERS, QUEUE, SHALLOW } from './places';

export const LITTERED = '清垃圾';
export const FILLS = '注水';

/** For each layer of dirt: the colour of the dirty water, and of the foam. */
const ROUNDS = {
  浮渣: { murk: 0x8a6a48, foam: 0xecd8bc },
  污垢3: { murk: 0x6f9a4e, foam: 0xcbe8b4 },
  污垢2: { murk: 0xc2ac62, foam: 0xf3e7ae },
  污垢1: { murk: 0xb9dfe4, foam: 0xc6ebf5 },
} as const;
type Dirt = keyof typeof ROUNDS;

/** Height of the dirty water, as a share of a full pool. It rises from `LOW` to `HIGH` while the player rinses. */
const [LOW, HIGH] = [SHALLOW, 0.92];
const [DRAIN_SECONDS, POUR_SECONDS, LEAP_SECONDS] = [1.1, 3, 0.75];

const BOBS = forever(
  inTurn(
    together(by(1.2, { y: 9 }, sineInOut), by(1.2, { angle: 4 }, sineInOut)),
    together(by(1.2, { y: -9 }, sineInOut), by(1.2, { angle: -4 }, sineInOut)),
  ),
);

/** The pressure washer. While it rinses something off, the dirty water in the pool rises. */
class Rinser extends levelScratchToolItem<levelMap35> {
  /** In the first round, the washer sounds heavier because of all the mud. */
  protected override get look() {
    // `Lite.myGame.map` is null if `look` is read right after the player has left the level.
    return Lite.myGame.map && !this.map.isFirstRound ? { ...super.look, sound: '水枪冲洗' } : super.look;
  }

  protected override does(job: Job) {
    const isAtWork = super.does(job);
    // If this stroke has finished the first round, the water is already running off. Do not raise it again.
    if (!job.isDone) this.map.rinse();
    return isAtWork;
  }
}

/** The pump. It starts only when the player lets it go at the drain. */
class Pump extends levelScratchToolItem<levelMap35> {
  protected override meets() {}

  override onTouchEnd(touch: Touch) {
    const [job] = this.jobs;
    const drain = this.map.named(job?.work.touches).find((spot) => this.isOn(spot));
    if (job && drain && !touch.isInterrupted) super.meets(drain, job);
    else super.onTouchEnd(touch);
  }
}

export class levelMap35 extends levelStepMap {
  can!: Node;
  hydrant!: Node;
  /** The cat in its swim ring, on the diving board. */
  swimmer!: Node;
  cat!: Figure;
  plank!: Node;
  private round = -1;
  /** The colour of the dirty water in this round. */
  private taken = 0xffffff;
  private readonly flow = new LoopSound();

  override readonly steps: Step[] = oneByOne([
    { name: LITTERED, things: Object.keys(LEFTOVERS).length, tray: ['垃圾桶'], due: () => this.leftovers },
    ...this.washed('清洁剂', '浮渣', () => this.runOff()),
    ...this.washed('清洁剂', '污垢3'),
    this.pumped(),
    ...this.washed('花洒', '污垢2'),
    this.pumped(),
    ...this.washed('清洁剂', '污垢1'),
    this.pumped(),
    { name: FILLS, things: 1, tray: ['消防栓'], before: () => this.beckon(this.hydrant), due: () => [this.hydrant] },
  ]);

  override readonly tools: Record<string, ToolRow> = {
    清洁剂: { sound: '清洁剂', effect: 'ef_penwu' },
    花洒: { sound: '清洁剂', effect: 'penwu_hong' },
    清洁刷: { angle: 45, sound: '清洁刷', effect: 'ef_010' },
    高压水枪: {
      type: Rinser,
      sound: '高压水枪',
      always: true,
      effect: 'ef_shuiqiang',
      effectScale: 0.7,
      working: SPLASH,
    },
    抽水泵: { type: Pump, sound: '抽水泵', effect: 'choushuibeng', motions: { 叶轮: by(0.4, { angle: -360 }) } },
  };
  override readonly items = [row('杂物', Leftover), row('', null)];
  override readonly endsStrokes = true;
  override readonly brush = 300;
  override readonly routine = 1.5;
  override readonly mistakes = 'never';
  override readonly tray = { way: 'right' } as const;
  /** The hydrant stays visible after a win, because it celebrates with the cat. */
  override readonly clearsTray = false;
  override readonly rest = OPENING_SECONDS + POUR_SECONDS + 1;
  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    effect: { name: 'ef_ganjing', x: -90, y: -100 },
    hops: false,
    winWait: 5,
  };

  private washed(soap: string, dirt: Dirt, after?: () => void): Step[] {
    return [
      { tool: soap, paints: ['泡沫'], before: () => this.begins(dirt) },
      {
        tool: '清洁刷',
        paints: ['细沫'],
        along: [dirt],
        fades: [dirt],
        hides: ['泡沫'],
      },
      { tool: '高压水枪', wipes: ['细沫'], after },
    ];
  }

  private pumped(): Step {
    return {
      tool: '抽水泵',
      touches: '排水口',
      acts: () => this.pumpOut(),
      before: () => run(this.thing('排水口')!, show, fadeIn()),
      hides: ['排水口'],
      after: () => this.edgeOn(),
    };
  }

  // ---- the litter

  openCan(isOpen: boolean) {
    const lid = this.can.child('桶盖')!;
    if (Boolean(lid.state.isOpen) === isOpen) return;
    lid.state.isOpen = isOpen;
    stop(lid);
    run(lid, to(0.15, isOpen ? { angle: -38, x: 46, y: 104 } : { angle: 0, x: 0, y: 68 }, backOut));
  }

  private get leftovers(): Node[] {
    return this.things.filter(({ name, state }) => name in LEFTOVERS && !state.tss!.isPutOver);
  }

  // ---- the rounds

  private get murk() {
    return this.thing('污水') as Sprite;
  }

  private begins(dirt: Dirt) {
    this.round++;
    const { murk, foam } = ROUNDS[dirt];
    this.taken = murk;
    for (const layer of this.named('细沫')) layer.find('画')!.set({ color: foam });
  }

  get isFirstRound() {
    return this.round <= 0;
  }

  /** Raises the dirty water as the player rinses off the foam. */
  rinse() {
    const share = ticketOf(this.named('细沫')[0]!).calcProgress() / 100;
    if (!share) return;
    const { murk } = this;
    stop(murk);
    murk.color = this.taken;
    murk.set({ active: true, opacity: 255 * Math.min(1, 0.3 + share), scaleY: LOW + (HIGH - LOW) * share });
  }

  /** Lets the water run off after the first round. In later rounds, the drain is blocked, and the pump has to help. */
  private runOff() {
    Lite.audio.playAudio('排空');
    run(this.murk, to(1, { scaleY: LOW, opacity: 0 }, sineIn), hide);
    this.edgeOn();
  }

  private pumpOut() {
    const shakes = repeat(
      Math.round(DRAIN_SECONDS / 0.1),
      inTurn(by(0.05, { x: 4, y: 3 }), by(0.05, { x: -4, y: -3 })),
    );
    return inTurn(
      to(0.12, { x: DRAIN.x, y: DRAIN.y + 66 }, sineOut),
      call(() => {
        Lite.audio.playAudio('物品吸附音效');
        run(this.murk, to(DRAIN_SECONDS, { scaleY: LOW }, sineIn), to(0.2, { opacity: 0 }), hide);
      }),
      shakes,
      wait(0.2),
    );
  }

  /** Moves the cat one step closer to the water. */
  private edgeOn() {
    const { swimmer, cat } = this;
    const x = QUEUE[Math.min(QUEUE.length - 1, this.round + 1)]!;
    run(swimmer, together(to(0.3, { x }), inTurn(by(0.15, { y: 26 }, sineOut), by(0.15, { y: -26 }, sineIn))));
    cat.play('glad', 1, () => cat.play('idle', 0));
  }

  // ---- the clean water

  pour() {
    const { hydrant } = this;
    const water = this.thing('清水')!;
    const jet = hydrant.child('水柱')!;
    stop(jet);
    jet.active = true;
    this.flow.start('注水');
    run(
      water.set({ active: true, opacity: 0, scaleY: LOW }),
      to(0.4, { opacity: 255 }),
      to(POUR_SECONDS, { scaleY: 1 }, sineInOut),
      call(() => {
        jet.active = false;
        this.flow.stop();
        const light = this.thing('波光')!;
        this.thing('闪光')!.active = true;
        run(light.set({ active: true, opacity: 0 }), to(0.4, { opacity: 200 }));
        run(light, forever(inTurn(by(2.2, { x: 14, y: 3 }, sineInOut), by(2.2, { x: -14, y: -3 }, sineInOut))));
      }),
    );
  }

  /** After a win, the cat jumps into the pool. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { swimmer, cat, plank } = this;
    const from = swimmer.position;
    const height = { x: (from.x + LANDING.x) / 2, y: from.y + 330 };
    Lite.audio.playAudio('变干净');
    run(this.hydrant, forever(inTurn(leap(30, 0.5), wait(0.7))));
    run(plank, to(0.16, { angle: -9 }, sineOut), to(0.1, { angle: 7 }), to(0.5, { angle: 0 }, backOut));
    cat.play('cheer', 0);
    run(
      swimmer,
      by(0.16, { y: -14 }, sineOut),
      together(
        curveTo(LEAP_SECONDS, height, height, LANDING),
        by(LEAP_SECONDS, { angle: 360 }),
        to(LEAP_SECONDS, { scale: 1.3 }),
      ),
      call(() => this.makeWaves()),
      set({ angle: -2 }),
      to(0.14, { y: LANDING.y - 34 }, sineOut),
      to(0.4, LANDING, backOut),
      BOBS,
    );
  }

  private makeWaves() {
    this.splash(0);
    for (const [i, ring] of this.named('水圈').entries())
      run(
        ring,
        wait(i * 0.35),
        set({ active: true, scale: 0.4, opacity: 255 }),
        together(to(1.3, { scale: 2 }, sineOut), to(1.3, { opacity: 0 })),
        hide,
      );
    // The cat and the hydrant put on sunglasses.
    [this.cat.part('head')!, this.hydrant].forEach((wearer, i) => {
      const glasses = wearer.child('墨镜')!;
      const scale = glasses.scaleX;
      run(glasses, wait(0.7 + i * 1.7), show, set({ scale: scale * 1.6 }), to(0.25, { scale }, backOut));
    });
    // Two friends come up from under the water.
    Object.entries(FRIENDS).forEach(([name, { x, y }], i) => {
      run(
        this.thing(name)!,
        wait(1 + i * 0.5),
        call(() => this.splash(i + 1)),
        set({ active: true, x, y: y - 50, scale: 0.4 }),
        to(0.22, { y: y + 30, scale: 1.1 }, sineOut),
        to(0.3, { y, scale: 1 }, backOut),
        BOBS,
      );
    });
  }

  private splash(who: number) {
    Lite.audio.playAudio('扑通');
    this.named('浪花')[who]!.active = true;
  }
}
