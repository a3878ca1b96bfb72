// The player takes apart a clogged vacuum cleaner, washes its parts, puts it together, and cleans a carpet with it. The
// sleeping cat hates the noise.

import {
  backOut,
  by,
  call,
  cubicIn,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  type Picture,
  repeat,
  run,
  type Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  together,
  wait,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import type { Step } from '../../gameform/script/bench/steps';
import { onPart, washed } from '../../gameform/script/bench/washing';
import { TAPS } from '../../gameform/script/guide/pointing';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { CARPET } from './places';
import { Sucker } from './sucker';

export const CARPETS = '吸地毯';
export const GEARS = ['档1', '档2', '档3'];

/** Returns the steps for parts that are sprayed first and then cleaned with the sponge. */
const sponged = (part: string) => onPart(part, washed('污渍', ['清洁剂', '海绵擦']));

/** Seconds in which the player can admire the clean machine. */
const ADMIRED = 2;
/** The number of leaps with which the cat comes back. */
const LEAPS = 4;
/** Seconds from the last bit of dirt to the ending. Meanwhile, the cat comes back and lies down. */
const RETURN = 2.6;

const GLOW = inTurn(to(0.4, { scale: 1.15 }, sineInOut), to(0.4, { scale: 1 }, sineInOut));
const SHIVER = inTurn(by(0.04, { y: 3 }), by(0.04, { y: -3 }));

export class levelMap68 extends levelTakeApartMap {
  cat!: Sprite;
  catLooks!: { asleep: Picture; awake: Picture };
  face!: Sprite;
  glad!: Picture;
  /** The three gears, and the frame around the current one. */
  panel!: Node;
  gear = 1;
  private readonly motor = new LoopSound();

  override readonly steps: Step[] = [
    {
      name: APART,
      part: '吸尘器',
      things: 6,
      tray: [],
      before: () => this.beckon(this.pieces, TAPS, this.isNext),
    },
    ...sponged('机头页').map((step, i) => (i ? step : { ...step, tray: ['海绵擦', '清洁剂', '刷子', '水枪'] })),
    ...sponged('尘罩页'),
    { part: '地刷页', tool: '清洁剂', paints: ['泡沫'] },
    { tool: '刷子', wipes: ['毛团'], along: ['泡沫'] },
    { tool: '水枪', wipes: ['泥'] },
    // The filter is already covered with foam, so it only has to be sponged.
    { part: '滤芯页', tool: '海绵擦', wipes: ['污渍'], along: ['泡沫'] },
    { name: REBUILT, part: '吸尘器', things: 6, tray: [], after: () => this.showButtons() },
    {
      all: [
        { taps: '电源', hides: ['电源'], after: () => this.switchOn() },
        { taps: '吸力', hides: ['吸力'], after: () => void Lite.audio.playAudio('物品吸附音效') },
      ],
    },
    {
      takes: ADMIRED,
      before: () => void Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 }),
      after: () => this.switchOff(),
    },
    {
      name: CARPETS,
      part: '地毯页',
      tray: ['吸头'],
      before: () => this.rollOut(),
      // The dirt that is left on the carpet may need a higher gear.
      due: () => this.nextGear ?? this.rack.find('吸头'),
      all: [
        { tool: '吸头', wipes: ['微尘'] },
        { tool: '吸头', wipes: ['猫毛'], waits: () => this.gear < 2 },
        { tool: '吸头', removes: '瓜子壳', waits: () => this.gear < 3 },
      ],
      after: () => this.comeHome(),
    },
  ];

  override readonly parts: Record<string, PartRow> = {
    机头: { covers: ['尘罩'], aside: { x: 330, y: 130 } },
    尘罩: { covers: ['气旋'], aside: { x: 60, y: -250 } },
    气旋: { aside: { x: 330, y: -250 } },
    滤芯: { aside: { x: 560, y: -60 } },
    地刷: { covers: ['滚筒'], aside: { x: -500, y: 90 } },
    滚筒: { aside: { x: -180, y: -230 } },
  };

  /**
   * Whether foam has to be removed from a part. Then no tool is a mistake, because the player cannot know which one removes
   * the foam from this part.
   */
  private readonly isFoamy = () => this.jobs.some(({ work }) => work.along?.includes('泡沫'));

  override readonly tools: Record<string, ToolRow> = {
    海绵擦: { sound: '毛巾擦', excused: this.isFoamy },
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu', excused: this.isFoamy },
    刷子: { angle: 45, sound: '清洁刷', effect: 'ef_010', excused: this.isFoamy },
    水枪: { sound: '水枪冲洗', always: true, effect: 'ef_shuiqiang', excused: this.isFoamy },
    吸头: { type: Sucker, sound: '吸尘', always: true, effect: 'xichengqi' },
  };

  override readonly praises = 'strokes';
  override readonly shades = true;
  override readonly brush = 130;
  override readonly routine = 1.4;
  override readonly brushes = { 微尘: { width: 180, height: 120 }, 猫毛: { width: 180, height: 120 } };
  override readonly limits = { left: 5, seen: 95 };
  override readonly mistakes = 'layers';
  override readonly partWay = 'left';
  override readonly tray = { way: 'right' as const };
  override readonly rest = RETURN;

  override onShow(data: LevelMapData) {
    super.onShow(data);
    const gears = GEARS.map((name) => this.panel.child(name)!);
    // The player can tap a gear, or push the frame to it.
    const turn = (touch: Touch) => {
      const gear = gears.find((one) => one.contains(touch)) ?? touch.current;
      if (!touch.isInterrupted) this.shift(gears.indexOf(gear) + 1);
    };
    for (const gear of gears) for (const type of [TOUCH_END, TOUCH_CANCEL] as const) gear.on(type, turn, this);
  }

  // ---- parts

  /** The sleeping cat takes no touches. So it counts as a button: no part may lie under it. */
  override get buttons() {
    return this.cat.activeInHierarchy ? [...super.buttons, this.cat] : super.buttons;
  }

  protected override counted(thing: Node | null, isAdd: boolean) {
    if (thing?.name === '地刷' && isAdd) this.turnOver(thing.child('刷壳')!);
  }

  /** Turns the floor brush over. The roller is visible only from below. */
  private turnOver(shell: Node) {
    stop(shell);
    if (this.isApart) run(shell, to(0.2, { scaleX: 0 }, sineIn), hide);
    else run(shell.set({ active: true }), to(0.2, { scaleX: 1 }, sineOut));
  }

  // ---- switched on

  private showButtons() {
    for (const name of ['电源', '吸力']) run(this.machine.child(name)!.set({ active: true }), forever(GLOW));
  }

  private switchOn() {
    const { cat, catLooks, face, glad, machine } = this;
    Lite.audio.playAudio('物品吸附音效');
    this.motor.start('吸尘');
    face.wear(glad);
    run(machine, forever(SHIVER));
    // The noise of the vacuum cleaner drives the cat away.
    stop(cat);
    cat.wear(catLooks.awake);
    Lite.audio.playAudio('吓醒');
    run(
      cat,
      together(by(0.14, { y: 70 }, sineOut), to(0.14, { scale: 0.76 })),
      together(by(0.14, { y: -70 }, sineIn), to(0.14, { scale: 0.66 })),
      wait(0.5),
      by(0.5, { x: -500 }, cubicIn),
      hide,
    );
  }

  private switchOff() {
    this.motor.stop();
    stop(this.machine);
    Lite.entity.hideAllEntity('ef_ganjing');
  }

  // ---- the carpet

  private rollOut() {
    this.showItemNode.child('盘')!.active = false;
    this.shift(1);
  }

  private shift(gear: number) {
    if (!this.isAt(CARPETS) || !this.isPlaying) return;
    this.gear = gear;
    Lite.audio.playAudio('按键');
    const { x } = this.panel.child(GEARS[gear - 1]!)!;
    run(this.panel.child('选中框')!, to(0.15, { x }, sineOut));
  }

  /** The next higher gear. Null if the current gear can still remove something. */
  private get nextGear(): Node[] | null {
    const { jobs } = this;
    if (!jobs.length || jobs.some(({ work }) => !work.waits?.())) return null;
    return [this.panel.child(GEARS[this.gear]!)!];
  }

  /** The cat comes back, because the room is quiet again, and clean. */
  private comeHome() {
    const { cat, catLooks, part, panel } = this;
    panel.active = this.showItemNode.active = false;
    const logo = part.child('标志') as Sprite;
    logo.look = 'shine';
    const way = (CARPET.x + 900) / LEAPS;
    run(
      cat.set({ active: true, scale: 0.9, angle: 0, x: -900, y: CARPET.y, zIndex: 1 }),
      repeat(LEAPS, together(by(0.3, { x: way }), leap(60, 0.3))),
      call(() => {
        cat.wear(catLooks.asleep);
        Lite.audio.playAudio('呼噜');
        // The cat sheds its hair on the clean carpet.
        cat.child('掉毛')!.active = true;
      }),
      to(0.1, { scaleX: 0.98, scaleY: 0.8 }),
      to(0.25, { scale: 0.9 }, backOut),
    );
  }
}
