// The player makes a popsicle in the desert: pours in the ingredients, stirs and freezes them, and thaws the mould with
// a torch. In the end, a camel eats the popsicle.

import {
  type Action,
  backOut,
  by,
  call,
  cubicIn,
  type Figure,
  forever,
  hide,
  inTurn,
  type Label,
  type Node,
  type Point,
  pop,
  repeat,
  rock,
  run,
  Sprite,
  set,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  tintTo,
  to,
  together,
  wait,
} from '../../engine';
import type { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step } from '../../gameform/script/bench/steps';
import { demonstrate, type Help } from '../../gameform/script/guide/pointing';
import { CARE_ENDING } from '../../gameform/script/level/ending';
import { FALL_SECONDS, flowInto } from '../../gameform/script/level/flow';
import { hop, VANISH } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { isPlainBrowser } from '../../host';
import { UIForms } from '../../script/config/UIForms';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { ALL_DOSES, GOODS, type Goods, type GoodsName, NAMES, SEAL, TUB } from './places';
import { Stick } from './tools';

/** The depth of the tub. */
const DEPTH = TUB.height - 14;
/** y of the tub's floor, measured from the middle of the tub. */
const FLOOR = 3 - DEPTH / 2;
/** The share of the tub that is filled in the end. */
const FULL = 0.78;
/** The lowest y of lumps that are not stirred in yet. In a nearly empty tub, they lie on the floor. */
const LOWEST = FLOOR + 34;
const CHOCOLATE = 0x693d3d;
/** x at which tubes are squeezed, from the middle of the tub. In the middle, they would cover the countdown. */
const ASIDE = -158;
/** How far an empty bottle sinks into the ice. */
const SINK_UNITS = 44;
const FREEZING_SECONDS = 5;
const DOOR_OPEN_SECONDS = 1;

/** Speech bubbles that recommend the hint, and the seconds after which they appear. */
const TALK = [
  [30, '配不出来就看答案吧，不丢人'],
  [100, '拿这配料回家还能做呢，不亏的'],
] as const;

/** Rounds a price or an amount to four decimal places. As text, the result has no trailing zeros. */
const price = (coins: number) => Number(coins.toFixed(4));

export class levelMap32 extends levelStepMap {
  labNum!: Label;
  labCostCoin!: Label;
  till!: Node;
  coins!: Label;
  /** The lights on the name tags, one for each dose. */
  lights!: Node;
  jar!: Node;
  cat!: Figure;
  /** The cat behind the cart, and its paws. */
  guest: Node[] = [];
  camel!: Node;
  arm!: Node;
  imgEnd!: Node;

  /** How much of each ingredient is in the tub. */
  readonly joinData: Partial<Record<GoodsName, number>> = {};
  isChangeColor = false;
  mCostCoin = 0;

  override readonly steps: Step[] = [
    {
      name: '配料',
      part: '料理台',
      due: () => this.nextGoods,
      all: [
        ...NAMES.map((tool) => ({ tool, touches: '托盘', acts: this.pours(tool) })),
        { tool: '搅拌棍', uses: '托盘' },
      ],
    },
    { name: '关门', part: '冰柜', taps: '打开冰柜', before: () => run(this.thing('搅拌棍')!, VANISH) },
    { name: '冷冻', takes: FREEZING_SECONDS + DOOR_OPEN_SECONDS, before: () => this.freeze() },
    {
      name: '化霜',
      part: '盘子',
      tool: '喷火枪',
      wipes: ['霜'],
      // One touch is enough: the heat spreads by itself.
      touched: 1,
      fades: ['霜'],
      before: () => this.bringTorch(),
      after: () => this.unmould(),
    },
  ];

  override readonly tools: Record<string, ToolRow> = {
    ...Object.fromEntries(NAMES.map((name) => [name, { angle: name === '奶油' ? 180 : undefined }])),
    搅拌棍: { type: Stick, angle: 0, sound: '搅拌' },
    喷火枪: { angle: 30, sound: '喷火枪', always: true, working: '火' },
  };

  override readonly brush = 80;
  override readonly partWay = 'below';
  /** Enough time to remove the mould, stamp the plate, and look at the popsicle. */
  override readonly rest = 2.9;
  override readonly ending = { ...CARE_ENDING, winSounds: ['收纳成功'], winWait: 4, hops: false };

  override onShow(data: LevelMapData) {
    super.onShow(data);
    if (isPlainBrowser()) return;
    for (const [seconds, str] of TALK) this.scheduleOnce(() => this.recommendHint(str), seconds);
  }

  protected override setUpItems() {
    super.setUpItems();
    this.thing('喷火枪')!.active = false;
  }

  /** Shows a bubble beside the light bulb. */
  private recommendHint(str: string) {
    const form = Lite.ui.getUIForm(UIForms.GameForm);
    if (!form || !this.isPlaying) return;
    const { parent, x, y } = form.btnTips;
    Lite.entity.showEntity('tips', parent!, { str, x: x - 230, y: y - 96, delayTime: 3, fromRight: true });
  }

  // ---- the ingredients

  private isGoods = (name: string): name is GoodsName => name in GOODS;
  private isFilled = (name: GoodsName) => (this.joinData[name] ?? 0) >= GOODS[name].total;

  get isFull() {
    return NAMES.every(this.isFilled);
  }

  get isBegunToFill() {
    return Object.keys(this.joinData).length > 0;
  }

  /** The ingredient that the player has begun but not finished. */
  private get begun() {
    return NAMES.find((name) => this.joinData[name] !== undefined && !this.isFilled(name));
  }

  /** Returns no jobs for the other ingredients until the current one is finished. */
  override jobsOf(tool: string) {
    const { begun } = this;
    const waits = begun && begun !== tool && this.isGoods(tool) && this.isAt('配料');
    return waits ? [] : super.jobsOf(tool);
  }

  /** Adding another ingredient is a mistake as long as the current one is not finished. */
  override verdictOn(tool: levelScratchToolItem) {
    const { name } = tool.node;
    if (!this.isGoods(name) || !this.isAt('配料') || !tool.isOn(this.named('托盘')[0]!)) return 'fine';
    return this.begun !== undefined && this.begun !== name && !this.isFilled(name) ? 'mistake' : 'fine';
  }

  protected override flinch() {
    const scale = this.named('秤')[0];
    if (scale) run(scale, rock(4, 0.4));
  }

  /** Does not finish the task of an ingredient while more of the ingredient is needed. Its bottle hops instead. */
  override finish(job: Job) {
    const { tool = '' } = job.work;
    if (this.isGoods(tool)) {
      const bottle = this.thing(tool)!;
      if (!this.isFilled(tool)) return this.scheduleOnce(() => hop(bottle));
      this.sink(bottle);
    }
    super.finish(job);
  }

  /** Lets an empty bottle sink into the ice. */
  private sink(empty: Node) {
    const angle = NAMES.indexOf(empty.name as GoodsName) % 2 ? 6 : -5;
    const { x, y } = empty.state.tss!.initPos;
    const deeper = { x, y: y - SINK_UNITS };
    empty.state.tss!.onChangeInitPos(deeper);
    run(empty, together(to(0.3, { ...deeper, angle }, backOut), tintTo(0.3, 0xd9d2dc)));
  }

  private get nextGoods(): Node[] {
    const names = this.begun ? [this.begun] : NAMES.filter((name) => !this.isFilled(name));
    return (names.length ? names : ['搅拌棍']).map((name) => this.thing(name)!);
  }

  /**
   * Draws attention to what is due. In the first step, 'move' shows where the next thing belongs. Otherwise,
   * things hop, or a tool is demonstrated.
   */
  override showDue(help: Help, chosen?: Node) {
    if (!this.isAt('配料') || help === 'hop') return super.showDue(help, chosen);
    const { dueThings } = this;
    const thing = chosen && dueThings.includes(chosen) ? chosen : dueThings[0];
    if (!(thing instanceof Sprite) || thing.parent !== this.showItemNode) return;
    const { x, y } = this.named('托盘')[0]!.inSpaceOf(thing.parent);
    demonstrate(thing, thing.picture, { x, y: y + 120 }, wait(0.5));
  }

  /** Returns the motion of a bottle that pours one dose by itself and goes home. */
  private pours(name: GoodsName) {
    return (held: Node): Action => {
      const { isPowder }: Goods = GOODS[name];
      const { x, y } = this.named('托盘')[0]!.inSpaceOf(held.parent!);
      const home = held.state.tss!.initPos;
      const rim = y + TUB.height / 2;
      const far = held.height / 2;
      const comesHome = to(0.2, { ...home, angle: 0 }, sineInOut);
      if (name === '奶油' || name === '炼乳') {
        const cap = held.child('盖子');
        const press = inTurn(to(0.2, { scaleX: 0.82 }), to(0.3, { scaleX: 1 }));
        return inTurn(
          call(() => cap?.set({ active: false })),
          to(0.15, { x: x + ASIDE, y: rim + far - 6 }, sineOut),
          call(() => this.join(name, rim - 8 - y, ASIDE)),
          press,
          wait(0.1),
          comesHome,
          call(() => cap?.set({ active: true })),
        );
      }
      return inTurn(
        to(0.2, { x: x - far - 24, y: rim + 62, angle: -104 }, sineOut),
        call(() => this.join(name, rim + 44 - y, -18)),
        isPowder ? repeat(3, inTurn(by(0.09, { y: 9 }), by(0.09, { y: -9 }))) : wait(0.55),
        comesHome,
      );
    };
  }

  /** Adds one dose. It falls from the height `top` above the middle of the tub. */
  private join(name: GoodsName, top: number, x: number) {
    const { total, single, coin, color, isPowder }: Goods = GOODS[name];
    const before = this.joinData[name] ?? 0;
    const now = Math.min(total, before + single);
    this.joinData[name] = now;
    const cost = (now - before) * coin;
    this.mCostCoin += cost;
    Lite.audio.playAudio(name === '奶油' || name === '炼乳' ? '挤奶油' : isPowder ? '倒粉状' : '倒茶');
    this.charge(cost);
    this.labNum.text = String(price(now));
    const light = this.lights.children.filter((one) => one.name === name)[Math.ceil(price(before / single))];
    if (light) run(light, set({ active: true }), pop());

    const [tub] = this.named('盆');
    const thick = name === '奶油' || name === '炼乳' ? 22 : 14;
    flowInto(tub!, pic(isPowder ? '粉流' : '流'), {
      x,
      top,
      floor: FLOOR,
      seconds: 0.36,
      width: isPowder ? 40 : thick,
      color,
    });
    this.rise(name, color);
  }

  /** Shows the new total on the till, and lets the cost of the dose fly there from the scale. */
  private charge(cost: number) {
    const { coins, labCostCoin } = this;
    const from = this.labNum.inSpaceOf(coins.parent!);
    const till = labCostCoin.inSpaceOf(coins.parent!);
    coins.text = `+${price(cost)}元`;
    const sum = `+${price(this.mCostCoin)}元`;
    stop(coins);
    run(
      coins,
      set({ active: true, opacity: 255, scale: 0.6, x: from.x, y: from.y + 10 }),
      to(0.2, { y: from.y + 52, scale: 1 }, backOut),
      wait(0.25),
      to(0.3, { ...till, scale: 0.7 }, sineIn),
      hide,
    );
    labCostCoin.text = sum;
  }

  /** Fills the tub further. The new ingredient floats on the mixture until it is stirred in. */
  private rise(name: GoodsName, color: number) {
    const [tub] = this.named('盆');
    const doses = NAMES.reduce((sum, one) => {
      const { total, single } = GOODS[one];
      return sum + Math.ceil(price(Math.min(this.joinData[one] ?? 0, total) / single));
    }, 0);
    const fill = 0.06 + (doses / ALL_DOSES) * (FULL - 0.06);
    const surface = FLOOR + DEPTH * fill;
    const mix = tub!.child('奶油') as Sprite;
    const ripple = tub!.child('波')!;
    const floats = tub!.child('浮')!;
    run(mix.set({ active: true }), wait(FALL_SECONDS), to(0.4, { fill }, sineOut));
    run(ripple.set({ active: true }), wait(FALL_SECONDS), to(0.4, { y: surface }, sineOut));
    run(floats, wait(FALL_SECONDS), to(0.4, { y: Math.max(LOWEST, surface - 12) }, sineOut));
    const lump = floats.child(name)!;
    if (!lump.active) run(lump.set({ active: true, opacity: 255, color }), wait(0.3), pop());
    lump.opacity = 255;
    if (name !== '可可粉' || this.isChangeColor) return;
    this.isChangeColor = true;
    for (const part of [mix, ripple]) run(part, wait(0.3), tintTo(0.6, CHOCOLATE));
  }

  // ---- stirring

  private stirred = 0;

  private get lumps() {
    return this.named('盆')[0]!
      .child('浮')!
      .children.filter(({ active }) => active);
  }

  get isSmooth() {
    return this.lumps.length === 0;
  }

  /**
   * Called when the player moves or releases the stick.
   * `at`: the position of its tip. Null if the tip is outside the tub, or if the stick was released.
   * `way`: how far the tip has moved since the last call.
   */
  stir(at: Point | null, way: number) {
    const tub = this.named('盆')[0];
    if (!tub) return;
    const whirl = tub.child('旋')!;
    const dipped = tub.child('棍')!;
    // In the tub, another picture replaces the stick, since the mixture hides a part of it.
    this.thing('搅拌棍')!.opacity = at ? 0 : 255;
    dipped.active = at !== null;
    if (at) dipped.set({ x: Math.max(-150, Math.min(150, at.x)), y: Math.max(FLOOR + 20, at.y - tub.y) + 96 });
    whirl.active = at !== null && this.isBegunToFill;
    if (!at || !whirl.active) return;
    const surface = tub.child('波')!.y;
    this.stirred += way;
    whirl.set({ x: Math.max(-70, Math.min(70, at.x)), y: surface - 30, scaleX: Math.cos(this.stirred / 50) });
    for (const lump of this.lumps) {
      lump.opacity -= way * 0.11;
      lump.x += (at.x - lump.x) * Math.min(0.2, way * 0.002);
      if (lump.opacity <= 10) lump.active = false;
    }
  }

  // ---- freezing

  /** Shuts the door and starts the clock. The cat behind the cart disappears meanwhile. */
  private freeze() {
    const [open, shut, dial, lid] = ['打开冰柜', '关闭冰柜', '表盘', '开门'].map((name) => this.named(name)[0]!);
    for (const part of this.guest) run(part, by(0.25, { y: -220 }, cubicIn), hide);
    Lite.audio.playAudio('关冰箱门');
    const width = shut!.scaleX;
    lid!.active = open!.active = false;
    run(shut!.set({ active: true, scaleX: 0.1 }), to(0.2, { scaleX: width }, sineIn));
    const ticking = Lite.audio.playAudio('计时器', true);
    run(dial!.child('分针')!, repeat(FREEZING_SECONDS * 2, by(0.5, { angle: -360 })));
    const shivers = inTurn(by(0.06, { x: 3 }), by(0.12, { x: -6 }), by(0.06, { x: 3 }), wait(0.3));
    run(this.part, wait(0.4), repeat(8, shivers));
    run(
      dial!.child('时针')!,
      by(FREEZING_SECONDS, { angle: -120 }),
      call(() => {
        Lite.audio.stopSound(ticking);
        if (!this.isPlaying) return;
        Lite.audio.playAudio('叮');
        this.opens(shut!, lid!);
      }),
    );
  }

  /** Opens the door. The cat sits in the freezer. */
  private opens(shut: Node, lid: Node) {
    const inner = this.named('柜内')[0]!;
    inner.child('冰猫')!.active = true;
    run(
      shut,
      to(0.15, { scaleX: 0.1 }, sineIn),
      hide,
      call(() => lid.set({ active: true })),
    );
    this.scheduleOnce(() => Lite.audio.playAudio('冷'), 0.3);
    run(inner.child('冰猫')!, repeat(14, inTurn(by(0.04, { x: 4 }), by(0.04, { x: -4 }))));
  }

  // ---- the finished popsicle

  private bringTorch() {
    run(this.jar, VANISH);
    run(this.thing('喷火枪')!.set({ active: true }), pop());
  }

  /** Takes off the mould. Then the cat's paw comes from above and stamps the plate. */
  private unmould() {
    const [mould, bar, mark] = ['模具', '雪糕', '印章'].map((name) => this.named(name)[0]!);
    Lite.audio.playAudio('脱模');
    run(
      mould!,
      inTurn(by(0.06, { x: 6 }), by(0.12, { x: -12 }), by(0.06, { x: 6 })),
      together(by(0.45, { y: 300, angle: 30 }, sineIn), inTurn(wait(0.2), to(0.25, { opacity: 0 }))),
      hide,
    );
    run(bar!, wait(0.3), to(0.12, { scaleX: 1.1, scaleY: 0.94 }), to(0.25, { scale: 1 }, backOut));
    const { arm } = this;
    const { x, y } = this.part.inSpaceOf(arm.parent!);
    run(
      arm.set({ x: x + SEAL.x }),
      wait(0.75),
      set({ active: true }),
      to(0.35, { y: y + SEAL.y + 30 }, cubicIn),
      call(() => {
        Lite.audio.playAudio('盖章');
        mark!.active = true;
        run(this.part, by(0.05, { y: -8 }), by(0.1, { y: 8 }));
      }),
      wait(0.15),
      by(0.35, { y: 620 }, sineIn),
      hide,
    );
  }

  /** After a win, the cat gets the popsicle, but the camel snatches it. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const { part, imgEnd, cat, camel, till } = this;
    run(part, to(0.25, { opacity: 0 }), hide);
    run(till, VANISH);
    run(imgEnd.set({ active: true, scale: 0.6, opacity: 0 }), to(0.35, { scale: 1, opacity: 255 }, backOut));
    cat.play('holds', 0);
    const bar = imgEnd.child('雪糕') as Sprite;
    const home = camel.position;
    const mouth = camel.child('嘴')!;
    const [ice, left] = [camel.child('冰柱')!, camel.child('棍')!];
    run(
      camel,
      wait(1.5),
      to(0.5, { x: -262, y: home.y + 56 }, sineInOut),
      call(() => {
        const { x, y } = mouth.inSpaceOf(imgEnd);
        run(bar, to(0.14, { x: x + 66, y: y - 10, angle: 74 }, sineOut), wait(0.15), hide);
        Lite.audio.playAudio('咬');
      }),
      wait(0.3),
      call(() => {
        left.active = true;
        cat.play('stares', 0);
      }),
      to(0.5, { x: -420, y: home.y + 30 }, sineInOut),
      // The camel has eaten too much ice at once, and freezes.
      call(() => {
        run(ice, set({ active: true }), pop());
        cat.play('holds', 0);
      }),
      repeat(10, inTurn(by(0.04, { x: 5 }), by(0.04, { x: -5 }))),
    );
    stop(mouth);
    run(mouth, forever(inTurn(by(0.12, { x: 7 }), by(0.24, { x: -14 }), by(0.12, { x: 7 }))));
  }
}
