// The player restores an old sofa in the attic: drives away the animals, clears away the rubbish, washes and mends the
// sofa, and puts pillows and a blanket on it.

import {
  backOut,
  by,
  call,
  cubicIn,
  curveTo,
  type Figure,
  fadeIn,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  type Point,
  pop,
  run,
  type Sprite,
  set,
  show,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { TAPS } from '../../gameform/script/guide/pointing';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { DUSTS, quiver } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { Clutter } from './clutter';
import { pic } from './pictures';
import { BOX, COSY, DANGLES, LITTER, SOFA } from './places';
import type { Vermin } from './vermin';

export const CLUTTERED = '清场';
export const ADMIRED = '闪亮';
export const MADE_COSY = '摆好';

/**
 * Returns the steps that wash something: spray foam on it, scrub it, wipe it, and vacuum up the balls of fluff.
 * `bubbles` is the scale of the bubbles that appear while the player scrubs.
 */
const washed = (part: string, what: string, bubbles: number): Step[] => [
  { part, tray: ['清洁剂'], tool: '清洁剂', paints: [`${what}泡沫`] },
  {
    tray: ['打磨机'],
    tool: '打磨机',
    paints: [`${what}打磨`],
    along: [`${what}泡沫`],
    foam: [`${what}打磨`, 2, bubbles],
  },
  { tray: ['海绵擦'], tool: '海绵擦', wipes: [`${what}污渍`], along: [`${what}打磨`] },
  { tray: ['吸尘器'], tool: '吸尘器', wipes: [`${what}灰尘`] },
];

/** The swatter swings up, and strikes. */
const SWAT = inTurn(
  together(to(0.22, { angle: -38 }, sineOut), by(0.22, { y: 46 }, sineOut)),
  together(to(0.08, { angle: 34 }, sineIn), by(0.08, { y: -46 }, sineIn)),
);
const SWINGS = forever(inTurn(to(0.9, { angle: 7 }, sineInOut), to(0.9, { angle: -7 }, sineInOut)));

const ADMIRING_SECONDS = 2;
/** The cat tries the sofa, thinks about it, and leaves it again. All values are in seconds. */
const TRIAL = { leap: 0.6, thinks: 1.1, leaves: 0.6, rest: 1.2 };
/** The animals that come back as soon as the cat has left the sofa, and their positions on the sofa. */
const GUESTS = { 老鼠: { x: -424, y: -4 }, 蟑螂: { x: 86, y: -72 }, 蜘蛛: { x: -36, y: 74 } };

export class levelMap82 extends levelStepMap {
  cat!: Figure;
  rod!: Node;
  /** The back and the front of the cardboard box. */
  box!: Node[];
  /** Everything that is switched off until the end: the glow in the room, the light of the lamp, and the bulbs. */
  lights!: Node[];
  clutter!: Node[];
  vermin!: Vermin;
  private readonly purr = new LoopSound();

  override readonly steps: Step[] = [
    {
      part: '沙发',
      tray: ['鸡毛掸子'],
      tool: '鸡毛掸子',
      wipes: ['蜘蛛网'],
      after: () => this.dangle(),
    },
    {
      tray: ['苍蝇拍子'],
      tool: '苍蝇拍子',
      touches: '蜘蛛',
      acts: () =>
        inTurn(
          SWAT,
          call(() => this.swat()),
          wait(0.2),
        ),
      shows: ['拍印'],
    },
    {
      name: CLUTTERED,
      things: Object.keys(LITTER).length + 1,
      tray: [],
      before: () => this.beckon(this.clutter, TAPS, ({ state }) => !state.tss!.isPutOver),
      due: () => this.unwanted,
    },
    ...washed('沙发', '沙发', 0.6),
    { tray: ['铲子'], tool: '铲子', paints: ['破损填充'] },
    { tray: ['笔'], tool: '笔', wipes: ['破损'], along: ['破损填充'] },
    ...washed('枕头页', '枕头', 0.4),
    {
      part: '沙发',
      before: () => (this.thing('神情') as Sprite).wear(pic('笑')),
      tray: ['海绵擦'],
      tool: '海绵擦',
      wipes: ['地面污渍', '灯污渍', '拍印'],
    },
    { name: ADMIRED, things: 1, tray: [], before: () => this.admire() },
    {
      name: MADE_COSY,
      things: Object.keys(COSY).length,
      tray: Object.keys(COSY),
      before: () => run(this.thing('样子')!, show, fadeIn()),
      after: () => this.tryOut(),
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    鸡毛掸子: { angle: 45, held: DUSTS, sound: '鸡毛掸子', effect: 'saohui' },
    苍蝇拍子: { angle: 20 },
    清洁剂: { sound: '喷雾', always: true, effect: 'ef_penwu' },
    打磨机: { sound: '打磨机', effect: 'ef_010', foam: { type: 2, every: 0.1, inset: 46 } },
    海绵擦: { sound: '毛巾擦' },
    吸尘器: { angle: 0, sound: '烘干机', always: true, effect: 'xichengqi' },
    铲子: { angle: -45, sound: '涂抹保湿霜' },
    笔: { angle: -45, sound: '涂抹保湿霜' },
  };

  override readonly items = [row('put', levelPutItem, { tilts: false }), row('', null)];
  override readonly praises = 'strokes';
  override readonly endsStrokes = true;
  override readonly brush = 170;
  override readonly routine = 1.5;
  override readonly brushes = { 地面污渍: 150, 灯污渍: 150, 拍印: 150, 破损: 90, 破损填充: 90 };
  override readonly tray = { way: 'above' } as const;
  override readonly rest = TRIAL.leap + TRIAL.thinks + TRIAL.leaves + TRIAL.rest;
  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    winWait: 4,
    effect: { name: 'ef_ganjing' },
    hops: false,
    slides: () => [this.roleNode, this.showItemNode],
  };

  override onShow(data: LevelMapData) {
    super.onShow(data);
    for (const side of this.box) side.on(TOUCH_START, () => this.isPlaying && this.box.forEach(quiver), this);
  }

  protected override setUpItems() {
    super.setUpItems();
    for (const thing of this.clutter) {
      this.adopt(thing, Clutter);
      for (const type of [TOUCH_END, TOUCH_CANCEL] as const) thing.on(type, () => this.refuse(thing), this);
    }
    this.vermin.whenCaught = () => this.report();
    // Let the mouse squeak, so that the player knows that animals live in the sofa.
    this.scheduleOnce(() => Lite.audio.playAudio('老鼠叫'), 1.5);
  }

  /** Counts progress that no item reports, such as a caught animal. */
  private report() {
    this.count();
  }

  // ---- the animals and the rubbish

  get isCluttered() {
    return this.isAt(CLUTTERED);
  }

  /**
   * Called when the player tries to clear away rubbish while the spider or its web is still there. Highlights the tool
   * that comes first.
   */
  private refuse(thing: Node) {
    if (!this.isPlaying || this.isCluttered || thing.state.tss!.isPutOver) return;
    quiver(thing);
    this.correct(thing);
  }

  /**
   * Always demonstrates the tool instead of letting it hop. Usually only one tool hangs on the hook. So the player
   * already knows which tool comes next.
   */
  override showDue() {
    super.showDue('move');
  }

  /** The rubbish that still has to be thrown away. If there is none, the beetle. */
  private get unwanted(): Node[] {
    const left = this.clutter.filter(({ state }) => !state.tss!.isPutOver);
    return left.length ? left : [this.vermin.node];
  }

  /** Lets the spider hang down, because its web is gone. */
  private dangle() {
    const spider = this.thing('蜘蛛')!;
    run(spider, to(0.7, DANGLES, backOut));
    run(spider, SWINGS);
  }

  /** The spider is unhurt, and climbs up its thread. Only the print of the swatter stays on the wall. */
  private swat() {
    Lite.audio.playAudio('苍蝇拍子');
    const spider = this.thing('蜘蛛')!;
    stop(spider);
    run(
      spider,
      set({ scaleX: 1.3, scaleY: 0.8 }),
      wait(0.2),
      to(0.3, { scaleX: 1, scaleY: 1, angle: 0 }, backOut),
      leap(26, 0.26),
      to(0.7, { y: 620 }, sineIn),
      hide,
    );
  }

  /** Called when an item was cleared away. If an animal slept under the item, the animal comes out. */
  uncover(pillow: string) {
    if (pillow.includes('蟑螂')) return this.vermin.comeOut();
    if (!pillow.includes('老鼠')) return;
    Lite.audio.playAudio('老鼠叫');
    const mouse = this.thing('老鼠')!;
    run(mouse, leap(60, 0.3), wait(0.25), to(0.5, { x: -420, y: -10 }), to(0.4, { x: -780, y: -160 }, sineIn), hide);
  }

  // ---- the pillow in the tub

  protected override change(before: Node, next: Node) {
    const [page, way] = next.name === '枕头页' ? [next, 1] : [before, 0];
    const { width } = world.view;
    stop(page);
    if (way) run(page.set({ active: true, x: -width }), to(0.6, { x: 0 }, backOut));
    else run(page, wait(0.9), to(0.5, { x: width }, cubicIn), hide);
  }

  // ---- the cosy sofa

  private admire() {
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
    this.scheduleOnce(() => {
      Lite.entity.hideAllEntity('ef_ganjing');
      this.report();
    }, ADMIRING_SECONDS);
  }

  /** The cat tries the sofa, but prefers a cardboard box. */
  private tryOut() {
    const { cat, rod, lights } = this;
    for (const light of lights) run(light, show, fadeIn(0.8));
    for (const tackle of [rod, this.thing('鱼线')!, this.thing('钩')!]) run(tackle, to(0.3, { opacity: 0 }), hide);
    const seat = { x: SOFA.x, y: SOFA.y - 60 };
    stop(cat);
    run(
      cat,
      together(hopTo(TRIAL.leap, cat, seat), to(TRIAL.leap, { scale: 0.6 })),
      call(() => {
        Lite.audio.playAudio('落座');
        this.bounce();
        cat.play('glad', 1, () => cat.play('idle', 0));
      }),
      wait(TRIAL.thinks),
      hopTo(TRIAL.leaves, seat, { x: BOX.x, y: BOX.y + 16 }),
      call(() => {
        cat.play('sleep', 0);
        this.purr.start('沙发呼噜');
        this.comeBack();
      }),
    );
  }

  private bounce() {
    for (const { state, parent, name } of this.things)
      if (state.tss?.isPutOver && name.includes('枕头')) run(parent!.child(name)!, leap(34, 0.34));
  }

  private comeBack() {
    for (const [name, place] of Object.entries(GUESTS)) {
      const guest = this.thing(name)!;
      stop(guest);
      guest.moveInto(this.view);
      run(guest.set({ ...place, zIndex: 50, angle: 0, opacity: 255, scaleX: 1 }), wait(0.2), show, pop());
    }
  }
}

const hopTo = (seconds: number, from: Point, goal: Point) => {
  const height = { x: (from.x + goal.x) / 2, y: Math.max(from.y, goal.y) + 150 };
  return inTurn(set({}), curveTo(seconds, height, height, goal, sineInOut));
};
