// The player takes a dirty fan apart, cleans the parts, rebuilds the fan, plugs it in and switches it on, which revives
// the melted cat.

import {
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  fadeIn,
  forever,
  inTurn,
  type Node,
  oval,
  type Particles,
  repeat,
  run,
  type Sprite,
  set,
  show,
  sineInOut,
  stop,
  TOUCH_END,
  to,
  together,
  wait,
} from '../../engine';
import type { ToolRow } from '../../gameform/script/bench/levelStepMap';
import { APART, levelTakeApartMap, type PartRow, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { levelTakeApartPut } from '../../gameform/script/bench/levelTakeApartPut';
import { HALF_TURN } from '../../gameform/script/bench/Screwdriver';
import type { Step, Work } from '../../gameform/script/bench/steps';
import { TAPS } from '../../gameform/script/guide/pointing';
import { PLAIN_ENDING } from '../../gameform/script/level/ending';
import { DUSTS, hop, PRESSES } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { pic } from './pictures';
import { LIE, SCREWS, SCREWS_LIE } from './places';
import { Plug } from './plug';

export const PLUGGED = '插电';
export const SWITCHED = '开风扇';

const PARTS = Object.keys(LIE).length + SCREWS.length;
const TOOLS = ['鸡毛掸子', '清洁剂', '毛巾', '除锈剂', '钢丝球'];

const derusted: Work[] = [
  { tool: '除锈剂', paints: ['除锈沫'] },
  { tool: '钢丝球', wipes: ['锈'], along: ['除锈沫'] },
];
const polished: Work[] = [
  { tool: '清洁剂', paints: ['清洁沫'] },
  { tool: '毛巾', wipes: ['油'], along: ['清洁沫'] },
];
/** Creates the steps that clean a part. */
const cleaned = (part: string, ...works: Work[]): Step[] => works.map((work) => ({ part, ...work }));
/** For this time, a clean part sparkles: first where it is, and then on its way out. In seconds. */
const SHINES = { still: 0.4, total: 1 };

/**
 * Seconds from the touch of a speed button until the wind rises, the cat meows, the melon appears, and the ending
 * begins.
 */
const WIND_SECONDS = { rises: 0.8, sings: 1.7, feast: 2.4, won: 4.5 };
/**
 * The cat at each speed: it likes the first one, leans against the wind at the second, and has to hold on at the third.
 */
const BLOWN = [
  { angle: -5, shakes: 2 },
  { angle: 17, shakes: 6 },
  { angle: -74, shakes: 7, x: -576, y: -210 },
];
const PULSE = repeat(2, inTurn(to(0.15, { scale: 1.1 }), to(0.15, { scale: 1 })));

export class levelMap59 extends levelTakeApartMap {
  /** The plug, its socket and its cables. */
  plugNode!: Node;
  keys!: Sprite[];
  cat!: Figure;
  sweat!: Node;
  /** The wind chime and its slip of paper. */
  hung!: Node[];
  mercury!: Node;
  wind!: Particles;
  melon!: Node;
  private pressed: Sprite | null = null;
  private readonly motor = new LoopSound();

  /** A step in which the player can look at a clean part for a moment. */
  private readonly shown: Step = { takes: SHINES.still, before: () => this.sparkle() };

  override readonly steps: Step[] = [
    {
      name: APART,
      part: '电风扇',
      things: PARTS,
      tray: [],
      before: () => this.beckon(this.pieces, TAPS, this.isNext),
      after: () => this.showPlug(false),
    },
    ...cleaned('外壳页', { tool: '鸡毛掸子', wipes: ['灰'] }, ...derusted).map((step, i) =>
      i ? step : { ...step, tray: TOOLS },
    ),
    this.shown,
    ...cleaned('扇叶页', ...derusted, ...polished),
    this.shown,
    ...cleaned('内壳页', ...derusted),
    this.shown,
    ...cleaned('电风扇', ...derusted, ...polished),
    {
      name: REBUILT,
      part: '电风扇',
      things: PARTS,
      tray: [],
      before: () => {
        this.sparkle();
        this.showPlug(true);
      },
    },
    {
      name: PLUGGED,
      things: 1,
      before: () => hop(this.plug.node),
      after: () => this.lightUp(),
      due: () => [this.plug.node],
    },
    {
      name: SWITCHED,
      things: 1,
      before: () =>
        this.beckon(
          [this.plug.node, this.keys[1]!],
          undefined,
          (thing) => this.hasPower === (thing !== this.plug.node),
        ),
      due: () => [this.hasPower ? this.keys[1]! : this.plug.node],
    },
  ];

  override readonly parts: Record<string, PartRow> = {
    螺丝: { covers: ['外壳'] },
    外壳: { covers: ['扇叶'], lies: LIE.外壳 },
    扇叶: { covers: ['内壳'], lies: LIE.扇叶 },
    内壳: { lies: LIE.内壳 },
  };

  override readonly tools: Record<string, ToolRow> = {
    鸡毛掸子: { angle: 45, held: DUSTS, sound: '鸡毛掸子', effect: 'saohui' },
    清洁剂: { sound: '清洁剂', effect: 'ef_penwu' },
    毛巾: { angle: -45, sound: '毛巾擦' },
    除锈剂: { sound: '喷雾', effect: 'penwu_hong' },
    钢丝球: { held: PRESSES, sound: '大刷子', effect: 'ef_010' },
  };

  override readonly endsStrokes = true;
  override readonly leastStroke = 0.3;
  override readonly brush = oval(200, 460);
  override readonly routine = 1.4;
  override readonly mistakes = 'layers';
  override readonly partWay = 'below';
  override readonly tray = { way: 'right' } as const;
  override readonly pull = 30;
  override readonly rest = WIND_SECONDS.won;
  override readonly ending = {
    ...PLAIN_ENDING,
    hops: false,
    slides: () => [this.roleNode, this.plugNode, this.showItemNode],
  };

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.keys.forEach((button, speed) => void button.on(TOUCH_END, () => this.press(button, speed), this));
  }

  protected override setUpItems() {
    const screws = this.machine.children.filter(({ name }) => name === '螺丝');
    super.setUpItems();
    screws.forEach((screw, i) => {
      const part = screw.getComponent(levelTakeApartPut)!;
      part.data.lies = { x: SCREWS_LIE.x + i * SCREWS_LIE.step, y: SCREWS_LIE.y };
      part.tapped = () => this.unscrew(part);
    });
    this.plug.setData({ uuid: this.node.uuid });
  }

  /** A tap on a screw unscrews it. No screwdriver is needed. */
  private unscrew(screw: levelTakeApartPut) {
    if (!this.isApart || screw.isOut) return;
    Lite.audio.playAudio('螺丝刀');
    screw.leave(HALF_TURN);
    this.report();
  }

  private report() {
    this.count();
  }

  /** Called when the part in the middle is clean. */
  private sparkle() {
    Lite.entity.showEntity('ef_ganjing', this.part, { x: 0, y: 0 });
    this.scheduleOnce(() => Lite.entity.hideAllEntity('ef_ganjing'), SHINES.total);
  }

  // ---- power

  private get plug() {
    return this.plugNode.child('插头')!.getComponent(Plug)!;
  }

  /** Whether the fan may have power. If so, the player can plug it in and unplug it as often as they like. */
  get isPowerDue() {
    return this.isAt(PLUGGED) || this.isAt(SWITCHED);
  }

  private get hasPower() {
    return this.isAt(SWITCHED) && this.plug.isPutOver;
  }

  /** Shows or hides the plug. It is hidden while the parts of the fan are cleaned. */
  private showPlug(isShown: boolean) {
    const { plugNode } = this;
    stop(plugNode);
    if (isShown) run(plugNode, show, fadeIn());
    else plugNode.active = false;
  }

  smoke() {
    Lite.audio.playAudio('短路');
    const { x, y } = this.plugNode.child('插头2')!;
    Lite.entity.showEntity('fx_dianyan', this.view, { x, y });
    this.scheduleOnce(() => Lite.entity.hideAllEntity('fx_dianyan'), 2);
  }

  // ---- the buttons

  private lightUp(isLit = true) {
    this.pressed = null;
    for (const button of this.keys) button.wear(pic(isLit ? '键亮' : '键暗'));
  }

  /** The buttons go dark when the player pulls the plug out again, and light up when it is back. */
  protected override counted(thing: Node | null, isAdd: boolean) {
    super.counted(thing, isAdd);
    if (!this.isAt(SWITCHED) || thing !== this.plug.node) return;
    this.lightUp(isAdd);
    // Without power, the guiding hand no longer points at a button.
    this.machine.child('pointer')?.destroy();
    if (isAdd) this.pointers.show();
  }

  private release() {
    this.pressed?.wear(pic(this.hasPower ? '键亮' : '键暗'));
    this.pressed = null;
  }

  private press(button: Sprite, speed: number) {
    if (!this.isPlaying) return;
    this.release();
    Lite.audio.playAudio('风扇开关');
    this.pressed = button.wear(pic('键按'));
    if (!speed) this.scheduleOnce(() => this.release(), 0.1);
    else if (this.hasPower) {
      this.report();
      this.blow(speed);
    }
  }

  // ---- the wind

  private blow(speed: number) {
    const pace = 1 + speed / 2;
    const blade = this.machine.child('扇叶')!;
    run(blade, by(2 / pace, { angle: -1080 }, cubicIn), forever(by(0.4 / pace, { angle: -360 })));
    // Once the blades turn fast, they look like a whole melon.
    run(blade.child('整瓜')!, set({ opacity: 0 }), show, wait(1.2 / pace), to(0.8 / pace, { opacity: 235 }));
    Lite.audio.playAudio('电风扇启动');
    this.scheduleOnce(() => {
      this.motor.start('持续转动');
    }, 1);
    // Hide the guiding hand, whichever button was touched.
    this.machine.child('pointer')?.destroy();
    this.scheduleOnce(() => this.cool(speed), WIND_SECONDS.rises);
    this.scheduleOnce(() => Lite.audio.playAudio('对着风扇喵'), WIND_SECONDS.sings);
    run(
      this.melon,
      wait(WIND_SECONDS.feast),
      set({ scale: 0 }),
      show,
      to(0.4, { scale: 1.3 }, backOut),
      forever(inTurn(PULSE, wait(0.3))),
    );
  }

  /** The cat gets its shape back. */
  private cool(speed: number) {
    const { cat, wind, hung, mercury, sweat } = this;
    const { angle, shakes, ...where } = BLOWN[speed - 1]!;
    Lite.audio.playAudio('风铃');
    wind.active = true;
    sweat.active = false;
    for (const thing of hung) {
      stop(thing);
      run(thing, forever(inTurn(to(0.22, { angle: -34 }, sineInOut), to(0.3, { angle: -12 }, sineInOut))));
    }
    run(mercury, to(2.5, { scaleY: 0.3 }, sineInOut));
    stop(cat);
    run(
      cat,
      together(to(0.6, { scaleX: 0.66, scaleY: 0.66 }, backOut), to(0.6, { ...where, angle })),
      call(() => cat.play('cheer', 0)),
      forever(inTurn(by(0.09, { angle: shakes }), by(0.18, { angle: -2 * shakes }), by(0.09, { angle: shakes }))),
    );
  }
}
