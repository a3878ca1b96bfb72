// The player bathes our muddy cat, and then blow-dries it until it is a huge ball of fur.

import {
  type Action,
  backOut,
  by,
  call,
  forever,
  hide,
  inTurn,
  leap,
  linear,
  type Node,
  type Point,
  pop,
  repeat,
  run,
  Sprite,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { type Hit, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { answersFinger } from '../../gameform/script/level/answering';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { pic } from './pictures';
import { TUB } from './places';

export const SWIMS = '鸭子下水';
/** Time until the cat has landed in the tub. The tap cannot be opened earlier. */
const ARRIVAL_SECONDS = 1.65;
const FIRST_FLOW_SECONDS = 1.5;
const RISE_SECONDS = 5;
/** How far the water rises while the tub fills. */
const DEPTH = 96;

/** The duck can be dropped this far above or below the rim. */
const TUB_REACH = 200;

/** The fronts of the tub and of the water. They hide the lower part of the cat. */
const RIM = ['盆前', '水前'];
const EARS = ['左耳', '右耳'];
/** Dry ears move inwards and up by this much, to where the fluffy cat has its ears. */
const EAR_WAY = { x: 22, y: 34 };
const CROSS_SECONDS = 1.6;

type Mood = 'calm' | 'sad' | 'angry' | 'happy' | 'asleep';

const BOB = inTurn(
  together(by(0.9, { y: 7 }, sineInOut), to(0.9, { angle: 5 }, sineInOut)),
  together(by(0.9, { y: -7 }, sineInOut), to(0.9, { angle: -4 }, sineInOut)),
);
const SQUEAK = inTurn(to(0.1, { scaleY: 0.72, scaleX: 1.16 }), to(0.1, { scaleY: 1, scaleX: 1 }));
const SHIVER = inTurn(by(0.05, { x: 5 }), by(0.05, { x: -5 }));

/** The duck may be dropped anywhere over the tub, from the feet of the tub to the cat's ears. */
const overTub: Hit = (duck, pond) => {
  const { x, y } = duck.inSpaceOf(pond.parent!);
  return Math.abs(x) < TUB.rx && Math.abs(y) < TUB_REACH;
};

/** The duck squeaks at every touch, even in the water. */
class Duck extends levelPutItem {
  override hits = overTub;
  override missGoes = 'home' as const;
  override putDepth = 'as the place' as const;
  private swimsAt: Point = { x: 0, y: 0 };

  override onLoad() {
    super.onLoad();
    const { node } = this;
    const reach = node.reach!;
    node.reach = () => reach() || 1;
    node.on(TOUCH_START, this.squeak, this);
  }

  private squeak() {
    Lite.audio.playAudio('橡皮小鸭');
    if (this.isPutOver) this.swim(SQUEAK);
  }

  private swim(...first: Action[]) {
    stop(this.node);
    run(this.node.set({ ...this.swimsAt, scale: 1 }), ...first, forever(BOB));
  }

  protected override placed() {
    super.placed();
    this.swimsAt = this.node.position;
    this.swim();
  }
}

export class levelMap41 extends levelStepMap {
  stream!: Node;
  steam!: Node;
  wheel!: Node;
  /** The place where the duck swims. */
  pond!: Node;
  duck!: Node;
  private readonly pouring = new LoopSound();
  private mood: Mood = 'sad';

  /** Holds a bottle over the head, tilts it, and squeezes it. */
  private readonly gives = (swirl: string) => (bottle: Node) => {
    const [head] = this.named('头');
    const { x, y } = head!.inSpaceOf(bottle.parent!);
    return inTurn(
      to(0.25, { x: x + 112, y: y + 96, angle: 58 }, sineOut),
      to(0.12, { scaleY: 0.86 }),
      call(() => {
        Lite.audio.playAudio('挤沐浴');
        const [cream] = this.named(swirl);
        const home = cream!.y;
        run(
          cream!.set({ active: true, y: home + 70, scale: 0.3 }),
          together(to(0.25, { y: home }, sineIn), to(0.25, { scale: 1 })),
          to(0.08, { scaleY: 0.75, scaleX: 1.15 }),
          to(0.2, { scaleX: 1, scaleY: 1 }, backOut),
        );
      }),
      to(0.15, { scaleY: 1 }),
      wait(0.35),
    );
  };

  override readonly steps: Step[] = [
    { takes: ARRIVAL_SECONDS, part: '浴缸', tray: [] },
    { taps: '龙头', after: () => this.fill() },
    { takes: FIRST_FLOW_SECONDS + RISE_SECONDS, after: () => this.shutTap() },
    {
      name: SWIMS,
      things: 1,
      tray: ['鸭子', '沐浴露', '刷子', '护毛素', '花洒'],
      after: () => this.feel('happy'),
    },
    { tool: '沐浴露', touches: '头', acts: this.gives('浴液') },
    { tool: '刷子', paints: ['泡沫'], seen: 95, hides: ['浴液'], after: () => this.feel('asleep') },
    { tool: '花洒', wipes: ['泡沫', '泥'], after: () => this.feel('sad') },
    { tool: '护毛素', touches: '头', acts: this.gives('发膜') },
    { tool: '刷子', wipes: ['结'], left: 5, after: () => this.feel('calm') },
    { tool: '花洒', paints: ['湿'], sweeps: '发膜', hides: ['发膜'], seen: 75, after: () => this.feel('angry') },
    {
      tool: '毛巾',
      wipes: ['滴水'],
      left: 5,
      part: '地毯',
      tray: ['毛巾', '吹风机', '头巾', '浴衣'],
      before: () => this.shiver(),
      after: () => this.perkUp(),
    },
    {
      tool: '吹风机',
      paints: ['蓬松'],
      seen: 90,
      hides: ['瘦', '蓬松', ...EARS],
      shows: ['毛球'],
      after: () => this.puffUp(),
    },
    {
      all: [
        { tool: '浴衣', places: '浴衣' },
        { tool: '头巾', places: '头巾' },
      ],
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    沐浴露: {},
    护毛素: {},
    刷子: { angle: 60, sound: '刷猫', foam: { type: 2, scale: 0.5 } },
    花洒: { sound: '泡沫花洒', always: true, working: '水柱', effect: 'ef_001', effectScale: 0.8 },
    毛巾: { sound: '擦干' },
    吹风机: { sound: '烘干机', always: true, working: '热风' },
    浴衣: { sound: '穿衣' },
    头巾: { sound: '穿衣' },
  };

  override readonly mistakes = 'layers';
  override readonly shades = true;
  override readonly covered = { 泡沫: RIM, 泥: RIM, 结: RIM, 湿: RIM };
  override readonly brush = 120;
  override readonly brushes = { 结: 110, 湿: 130 };
  override readonly tray = { way: 'right' } as const;
  override readonly rest = 1.4;
  override readonly ending = { ...CARE_ENDING, winWait: 5, hops: false };

  protected override setUpItems() {
    super.setUpItems();
    const { duck, pond } = this;
    this.adopt(duck, Duck, [pond]).initParent = pond.parent;
    for (const part of this.roleNode.children) answersFinger(part.child('脸')!, '喵');
    this.arrive();
  }

  private feel(mood: Mood) {
    this.mood = mood;
    this.show(mood);
  }

  private show(mood: Mood) {
    for (const face of this.named('脸')) {
      (face as Sprite).wear(pic(`脸/${mood}`));
      run(face, pop());
    }
  }

  protected override flinch() {
    this.show('angry');
    this.scheduleOnce(() => this.show(this.mood), CROSS_SECONDS);
  }

  /** Drops the cat into the tub. */
  private arrive() {
    const all = ['腿', '猫', '结', '泥', '脸'].flatMap((name) => this.named(name));
    for (const one of all) {
      const { y } = one;
      run(one.set({ y: y + 700 }), wait(1), to(0.35, { y: y - 16 }, sineIn), to(0.3, { y }, backOut));
    }
    this.scheduleOnce(() => {
      Lite.audio.playAudio('喵');
      const [tub] = this.named('盆前');
      run(tub!, to(0.08, { scaleY: 0.95 }), to(0.3, { scaleY: 1 }, backOut));
    }, 1.35);
  }

  /** Opens the tap and fills the tub. The cat gets angry. */
  private fill() {
    run(this.wheel, by(0.6, { angle: -220 }, sineOut));
    this.pouring.start('放水');
    run(this.stream.set({ active: true, scaleY: 0.1 }), to(0.3, { scaleY: 1 }, sineIn));
    Lite.entity.showEntity('ef_002', this.stream, { x: 0, y: -150 });
    const waters = [...this.named('水'), ...this.named('水前')];
    for (const water of waters) {
      const { y } = water;
      water.set({ active: true, y: y - DEPTH, scaleX: 0.8 });
      run(water, wait(FIRST_FLOW_SECONDS), to(RISE_SECONDS, { y, scaleX: 1 }, linear));
    }
    this.scheduleOnce(
      () => {
        this.steam.active = true;
        this.feel('angry');
      },
      FIRST_FLOW_SECONDS + RISE_SECONDS / 2,
    );
  }

  private shutTap() {
    this.pouring.stop();
    run(this.stream, to(0.25, { opacity: 0 }), hide);
    run(this.wheel, by(0.4, { angle: 220 }, sineOut));
  }

  private shiver() {
    for (const name of ['瘦', ...EARS, '滴水', '脸'])
      for (const one of this.named(name)) run(one, wait(1.1), repeat(8, SHIVER));
  }

  /** Raises the ears, which no longer hang when they are dry. */
  private perkUp() {
    this.feel('sad');
    for (const [i, name] of EARS.entries())
      for (const ear of this.named(name))
        run(ear, to(0.4, { x: ear.x + EAR_WAY.x * (i ? -1 : 1), y: ear.y + EAR_WAY.y, angle: 0 }, backOut));
  }

  /** Lets the huge ball of fur pop up. It has just replaced the thin cat. */
  private puffUp() {
    Lite.audio.playAudio('蓬');
    this.feel('happy');
    const [ball] = this.named('毛球');
    run(ball!.set({ scale: 0.6 }), to(0.16, { scale: 1.14 }, sineOut), to(0.5, { scale: 1 }, backOut));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const jump = leap(46, 0.42);
    run(this.part, wait(0.2), repeat(6, jump));
    // The duck wants to look like the cat, so it comes with a towel around its head.
    const { duck } = this;
    stop(duck);
    duck.parent = this.view;
    duck.add(new Sprite('头巾', pic('头巾'), { x: -18, y: 42, scale: 0.24 }));
    run(
      duck.set({ x: TUB.x + 900, y: -268, active: true, angle: 0, scale: 1.3, zIndex: 9 }),
      repeat(7, together(by(0.42, { x: -58 }), leap(34, 0.42))),
      forever(inTurn(SQUEAK, wait(0.8))),
    );
  }
}
