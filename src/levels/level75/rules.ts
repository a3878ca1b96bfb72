// The player does the hair of a lion: takes off his old bow, combs, washes and dries his mane, and gives him a new
// ornament. For one of the eleven steps, he looks like a sheep.

import {
  backOut,
  by,
  call,
  curveTo,
  type Figure,
  forever,
  hide,
  inTurn,
  isMoving,
  leap,
  type Node,
  pop,
  repeat,
  rock,
  run,
  set,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
} from '../../engine';
import { Feeling, FeltTool } from '../../gameform/script/bench/Feeling';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { drags } from '../../gameform/script/guide/pointing';
import { LevelJewelItem } from '../../gameform/script/item/LevelJewelItem';
import { closerThan } from '../../gameform/script/item/levelPutItem';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { LION, OLD_BOX, PERCH, WORN } from './places';
import { Comb, Dryer, Tweezers } from './tools';

export const OFF = '摘下';
export const DRIED = '吹干';
export const ON = '戴上';

const WARM_AIR_SECONDS = 1.4;

const TOOLS = ['镊子', '梳子', '洗发水', '刷子', '毛巾'];
const ORNAMENTS = ['花', '新结'];
/** The path of the guiding hand. It ends inside the box, so that the player sees where the bow belongs. */
const way = { x: OLD_BOX.x - LION.x - WORN.旧结.x, y: OLD_BOX.y - LION.y - WORN.旧结.y };
const INTO_THE_BOX = drags(way, 1.3);

export class levelMap75 extends levelStepMap {
  cat!: Figure;
  feeling!: Feeling;
  /** The nest in the mane, with eggs in it. */
  nest!: Node;
  /** The little mane that the cat gets at the end. */
  littleMane!: Node;
  private warmth = 0;

  /** The bottle squirts shampoo onto the top of the lion's head, and the shampoo runs down. */
  private readonly squirts = (bottle: Node) => {
    const { x, y } = this.named('洗发水液')[0]!.inSpaceOf(bottle.parent!);
    const press = inTurn(to(0.1, { scaleY: 0.86 }), to(0.14, { scaleY: 1 }, backOut));
    return inTurn(
      to(0.18, { x: x + 74, y: y + 6 }, sineOut),
      call(() => {
        Lite.audio.playAudio('挤沐浴露');
        const [gel] = this.named('洗发水液');
        run(gel!.set({ active: true, scaleX: 0.3, scaleY: 0.1 }), to(0.7, { scaleX: 1, scaleY: 1 }, backOut));
      }),
      press,
      press,
    );
  };

  override readonly steps: Step[] = [
    {
      name: OFF,
      things: 1,
      tray: [...TOOLS, '首饰盒'],
      after: () => this.feeling.feel({ open: pic('惊'), shut: pic('闭') }),
      due: () => this.named('旧结'),
    },
    { tool: '镊子', removes: '脏物', tray: [...TOOLS, '花洒'] },
    { tool: '梳子', wipes: ['乱毛'] },
    { tool: '花洒', paints: ['湿毛'] },
    { tool: '洗发水', touches: '顺毛', acts: this.squirts },
    { tool: '刷子', paints: ['泡沫'], hides: ['洗发水液'], after: () => this.baa() },
    { tool: '花洒', wipes: ['泡沫'] },
    { tool: '毛巾', wipes: ['湿毛'] },
    { tool: '镊子', removes: '白毛', tray: ['镊子', '吹风机'], before: () => this.showWhiteHairs() },
    {
      name: DRIED,
      tool: '吹风机',
      uses: '顺毛',
      tray: ['吹风机'],
      after: () => this.feeling.feel({ open: pic('笑'), shut: pic('笑') }),
    },
    {
      name: ON,
      things: 1,
      tray: ['新首饰盒'],
      hides: ['顺毛'],
      praised: true,
      before: () => this.openBox(),
      after: () => this.admire(),
      due: () => ORNAMENTS.flatMap((name) => this.box('新首饰盒').child(name) ?? []),
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    镊子: { type: Tweezers, angle: 45 },
    梳子: { type: Comb, angle: 25, sound: '刷头发' },
    洗发水: { type: FeltTool<levelMap75> },
    刷子: { type: FeltTool<levelMap75>, angle: 30, sound: '毛巾擦', effect: 'ef_010', effectScale: 1 },
    花洒: { type: FeltTool<levelMap75>, sound: '泡沫花洒', always: true, effect: 'xiyifen', effectScale: 1.3 },
    毛巾: { type: FeltTool<levelMap75>, angle: -15, sound: '毛巾擦' },
    吹风机: { type: Dryer, sound: '烘干机', always: true, effect: 'ef_penwu', effectScale: 0.9 },
  };

  override readonly praises = 'steps';
  override readonly brush = 280;
  override readonly routine = 1.5;
  /** The mane is large, so the tools go home by themselves when their work looks finished. */
  override readonly endsStrokes = true;
  /**
   * The strokes on the tangled mane are wide enough to reach its edge. Otherwise, scraps would remain at this edge.
   * They would float in the air, because the combed mane below is smaller.
   */
  override readonly brushes = { 乱毛: 310 };
  override readonly mistakes = 'part';
  override readonly rest = 1;
  override readonly ending = { ...TRAY_ENDING, winWait: 4.5 };

  protected override setUpItems() {
    this.feeling = this.roleNode.child('神情')!.getComponent(Feeling)!;
    super.setUpItems();
    for (const hair of this.named('白毛')) hair.active = false;
    for (const find of [...this.named('脏物'), ...this.named('白毛')]) find.on(TOUCH_START, () => this.clings(find));
    this.bind(this.named('旧结')[0]!, this.box('首饰盒').child('旧结')!).intoBox(this.box('首饰盒'));
    // The box lies on the tray, which is drawn above the lion. So the guiding hand has to be drawn above both.
    this.beckon(this.named('旧结')[0]!, INTO_THE_BOX, undefined, this.view);
  }

  /** Called when the player touches something that is caught in the mane. Shakes it, and shows which tool is due. */
  private clings(find: Node) {
    if (find.state.isOver || isMoving(find)) return;
    run(find, repeat(2, inTurn(by(0.06, { angle: 12 }), by(0.06, { angle: -12 }))));
    this.showDue('hop');
  }

  private box(name: string) {
    return this.boxNode!.child(name)!;
  }

  private bind(jewel: Node, place: Node) {
    const item = this.adopt(jewel, LevelJewelItem, [place]);
    return item;
  }

  private openBox() {
    for (const name of ORNAMENTS) {
      // Far enough for the spot where the old bow was.
      this.bind(this.box('新首饰盒').child(name)!, this.named(name)[0]!).hits = closerThan(200);
      run(this.named(`影${name}`)[0]!.set({ active: true }), pop());
    }
  }

  // ---- his face

  /** The lion winces, because the tweezers pull his hair. */
  wince() {
    this.feeling.wince();
    const [head] = this.named('头');
    stop(head!);
    run(head!, set({ angle: 0 }), to(0.08, { angle: 3 }), to(0.25, { angle: 0 }, backOut));
  }

  /** The lion notices that he looks like a sheep. */
  private baa() {
    Lite.audio.playAudio('咩');
    const [bubble] = this.named('咩');
    run(
      bubble!.set({ active: true, scale: 0 }),
      to(0.3, { scale: 1.5 }, backOut),
      wait(1.5),
      to(0.2, { scale: 0 }),
      hide,
    );
  }

  // ---- the mane

  /** Moves the nest to the top of the pole, instead of dropping it. */
  settle() {
    const { nest } = this;
    const above = { x: PERCH.x, y: PERCH.y + 90 };
    run(
      nest,
      together(curveTo(0.6, above, above, PERCH), to(0.6, { scale: 1.25, angle: 0 })),
      call(() => Lite.audio.playAudio('物品吸附音效')),
      to(0.1, { scaleY: 1.05 }),
      to(0.2, { scaleY: 1.25 }, backOut),
    );
  }

  /** The cat's roar wakes the chicks, and they hatch. */
  private hatch() {
    for (const [i, chick] of this.nest.children.entries())
      run(
        chick,
        wait(i * 0.3),
        set({ active: true }),
        call(() => Lite.audio.playAudio('叽')),
        pop(),
        forever(inTurn(leap(9, 0.24), wait(0.5))),
      );
  }

  private showWhiteHairs() {
    for (const hair of this.named('白毛')) run(hair.set({ active: true }), pop());
  }

  get isDry() {
    return this.warmth > WARM_AIR_SECONDS;
  }

  dry(seconds: number) {
    const wasDry = this.isDry;
    this.warmth += seconds;
    if (wasDry || !this.isDry) return;
    const [mane] = this.named('蓬毛');
    run(mane!.set({ active: true, opacity: 255 }), set({ scale: 0.8 }), to(0.4, { scale: 1 }, backOut));
    Lite.audio.playAudio('变干净');
  }

  /** Lets the mane flutter while the dryer blows. When the dryer stops, the mane is slightly larger than before. */
  flutter(isOn: boolean) {
    const [mane] = this.named('顺毛');
    stop(mane!);
    const size = 1 + 0.06 * Math.min(1, this.warmth / WARM_AIR_SECONDS);
    if (!isOn) return void run(mane!, to(0.2, { scale: size, angle: 0 }));
    const gust = inTurn(
      to(0.07, { angle: 3, scaleX: 1.07, scaleY: 1.01 }),
      to(0.07, { angle: 1, scaleX: 1.02, scaleY: 1.07 }),
    );
    run(mane!, forever(gust));
  }

  /** The lion shows off his new mane, and the cat gets a little one. */
  private admire() {
    for (const name of ORNAMENTS) this.named(`影${name}`)[0]!.active = false;
    for (const name of ['蓬毛', '头', '神情']) run(this.named(name)[0]!, forever(rock(4, 1.2)));
    const { cat, littleMane } = this;
    run(
      littleMane.set({ active: true }),
      set({ scale: 0.2 }),
      to(0.35, { scale: 1.1 }, sineOut),
      to(0.2, { scale: 1 }, backOut),
      call(() => Lite.audio.playAudio('吼')),
      wait(1),
      call(() => this.hatch()),
    );
    cat.play('wave', 0);
  }
}
