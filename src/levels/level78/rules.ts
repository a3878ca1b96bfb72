// The player repairs a broken lipstick: takes out the old stick, cleans the tube, melts the old stick, and casts a new
// one from it.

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
  leap,
  type Node,
  type Picture,
  pop,
  run,
  type Sprite,
  set,
  shake,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step } from '../../gameform/script/bench/steps';
import { drags } from '../../gameform/script/guide/pointing';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { LEANS, MOULD, TUBE } from './places';
import { Coat, FrozenMould, PULLED_OFF, Spatula, TAKEN_OUT, TubeBrush, Vessel } from './tools';

const CLEANING = ['棉线_4', '酒精棉_5', '透明溶液_6', '刷子_7', '膏体_8'];

const MELTING_SECONDS = 4;
const FREEZING_SECONDS = 3;
const CASTING_SECONDS = 2;
/** The `fill` of the liquid when everything has melted. */
const FULL = 0.68;

const FLICKERS = inTurn(to(0.3, { opacity: 255 }, sineInOut), to(0.3, { opacity: 170 }, sineInOut));
const SHIVERS = inTurn(shake(0.04, { x: 4 }), wait(0.08));
/** The motion of the guiding hand that takes the mould out of the freezer. */
const ASIDE = drags({ x: 230, y: -20 });
/** The motion of the guiding hand that pulls off the rubber coat. */
const UPWARDS = drags({ x: 0, y: 160 });

export class levelMap78 extends levelStepMap {
  /** The glass for the remains of the old stick. */
  glass!: Node;
  cat!: Figure;
  lips!: Node;
  kiss!: Node;

  readonly mouldPlace = { x: MOULD.x, y: MOULD.y };

  override readonly steps: Step[] = [
    {
      name: '断头',
      part: '口红_1',
      tray: ['镊子_2', '铲子_3', '膏体_8'],
      tool: '镊子_2',
      removes: '断头',
      into: '膏体_8',
    },
    { name: '残根', tool: '铲子_3', uses: '残根' },
    {
      tray: CLEANING,
      tool: '棉线_4',
      wipes: ['红渍'],
      fades: ['红渍'],
      before: () => this.feel(pic('脸笑')),
    },
    { tool: '酒精棉_5', wipes: ['油渍'], fades: ['油渍'] },
    { tool: '透明溶液_6', touches: '管口', acts: (bottle) => this.drips(bottle) },
    { name: '刷管', tool: '刷子_7', uses: '外壳范围', hides: ['起沫', '药水'] },
    {
      tool: '酒精棉_5',
      wipes: ['泡沫'],
      fades: ['泡沫'],
      after: () => this.feel(pic('脸喜')),
    },
    {
      name: '倒料',
      part: '烧杯_2',
      tray: ['膏体_8'],
      tool: '膏体_8',
      touches: '杯口',
      acts: (glass) => this.empties(glass),
      before: () => run(this.thing('架子')!, by(0.5, { x: 500 }, cubicIn), hide),
    },
    { taps: '旋钮' },
    { name: '熔化', takes: MELTING_SECONDS, before: () => this.melt(), hides: ['大杯'] },
    {
      name: '浇铸',
      tray: ['量杯1'],
      tool: '量杯1',
      touches: '注口',
      acts: (beaker) => this.casts(beaker),
      hides: ['磨具', '膏液'],
    },
    { part: '冰柜_3', tray: ['磨具2'], tool: '磨具2', places: '冻磨具' },
    { name: '冷冻', takes: FREEZING_SECONDS + 0.9, before: () => this.freeze() },
    { name: TAKEN_OUT, things: 1, before: () => this.beckon(this.named('冻磨具')[0]!, ASIDE) },
    { part: '口红_4', tray: ['新膏'], tool: '新膏', places: '橡胶套', after: () => this.feel(pic('脸喜')) },
    { name: PULLED_OFF, things: 1, praised: true, before: () => this.beckon(this.named('橡胶套')[0]!, UPWARDS) },
  ];

  override readonly tools: Record<string, ToolRow> = {
    镊子_2: { angle: LEANS },
    铲子_3: { type: Spatula, angle: 158 },
    棉线_4: { angle: 168, sound: '刮黑头' },
    酒精棉_5: { sound: '毛巾擦' },
    // A drop of the liquid does no harm if it comes too early.
    透明溶液_6: { angle: LEANS, excused: true },
    刷子_7: { type: TubeBrush, angle: 180, sound: '小刷子' },
    膏体_8: { type: Vessel },
    量杯1: { type: Vessel },
    磨具2: {},
    新膏: {},
  };

  override readonly praises = 'steps';
  /** Dims the tools that are not due. Without this, four tools look as if they could clean the tube. */
  override readonly shades = true;
  override readonly partWay = 'below';
  override readonly brush = 60;
  override readonly brushes = { 油渍: 84, 泡沫: 84 };
  /** Gives the cat time to try on the lipstick. */
  override readonly rest = 4.4;
  override readonly ending = TRAY_ENDING;

  protected override setUpItems() {
    super.setUpItems();
    const data = { uuid: this.node.uuid, targetNodeArr: [] };
    this.roleNode.child('冰柜_3')!.child('冻磨具')!.need(FrozenMould).setData(data);
    this.roleNode.child('口红_4')!.child('橡胶套')!.need(Coat).setData(data);
    for (const { children } of this.roleNode.children)
      for (const base of children) if (base.name === '底座') base.on(TOUCH_START, () => this.squeaks(base));
  }

  /** Never dims the glass: it receives the old stick before it becomes a tool itself. */
  protected override dimOthers() {
    super.dimOthers();
    this.glass.opacity = 255;
  }

  private feel(mood: Picture) {
    const [face] = this.named('脸') as Sprite[];
    run(face!.wear(mood), pop(0.1, 0.1));
  }

  /** The lipstick squeaks when the player touches its base. */
  private squeaks(base: Node) {
    if (!this.isPlaying) return;
    Lite.audio.playAudio('捏');
    // Do not use `named` to find the face: `base` may belong to a part that is no longer the current one.
    for (const part of [base, base.parent!.child('脸')!]) {
      stop(part);
      run(part, set({ scaleX: 1.05, scaleY: 0.92 }), to(0.3, { scale: 1 }, backOut));
    }
  }

  // ---- the old stick

  missingFrom(name: string) {
    return this.glass.children.filter((piece) => piece.name === name && !piece.active);
  }

  /** Takes a scoop off the stump. The second scoop removes the rest. */
  breakOff(source: Node) {
    Lite.audio.playAudio('铲');
    const low = pic('残根低');
    if (source.height === low.height) return void (source.active = false);
    const foot = source.y - source.height / 2;
    (source as Sprite).wear(low).y = foot + low.height / 2;
    run(source, set({ scaleY: 1.2 }), to(0.2, { scaleY: 1 }, backOut));
  }

  // ---- the tube

  private drips(bottle: Node): Action {
    const [mouth] = this.named('管口');
    const { x, y } = mouth!.inSpaceOf(bottle.parent!);
    const [bead] = this.named('水滴');
    const falls = call(() => {
      Lite.audio.playAudio('挤清理液');
      run(
        bead!.set({ active: true, opacity: 255, scale: 0.2, x: mouth!.x, y: mouth!.y + 40 }),
        to(0.2, { scale: 1 }, backOut),
        by(0.35, { y: -TUBE.height }, sineIn),
        to(0.2, { scaleX: 3, scaleY: 0.3, opacity: 0 }),
        hide,
      );
      // Show that the liquid is in the tube.
      const [pool] = this.named('药水');
      run(pool!, wait(0.5), set({ active: true, scaleY: 0 }), to(0.3, { scaleY: 1 }, backOut));
    });
    return inTurn(
      to(0.2, { x: x + 70, y: y + 92, angle: LEANS }, sineOut),
      falls,
      to(0.1, { scaleX: 0.85 }),
      to(0.15, { scaleX: 1 }),
      wait(0.5),
    );
  }

  /**
   * Shows the brush inside the tube. `depth` is the height of its tip above the middle of the tube. Null hides the
   * brush.
   */
  brushAt(depth: number | null) {
    const [brush] = this.named('管中刷');
    if (!brush) return;
    brush.active = depth !== null;
    if (depth !== null) brush.y = TUBE.y + Math.max(depth, 24 - TUBE.height / 2) + 64;
  }

  lather(share: number) {
    const [foam] = this.named('起沫') as Sprite[];
    run(foam!.set({ active: true }), to(0.25, { fill: share }, backOut));
  }

  // ---- heat

  /** The glass tips the pieces of the old stick into the beaker. */
  private empties(glass: Node): Action {
    const { x, y } = this.named('杯口')[0]!.inSpaceOf(glass.parent!);
    const home = glass.state.tss!.initPos;
    const fall = call(() => {
      Lite.audio.playAudio('挤大黑头');
      for (const piece of glass.children)
        if (piece.name === '断头' || piece.name === '残根') run(piece, by(0.15, { y: 40 }), hide);
      const scrap = this.named('大杯')[0]!.child('碎料')!;
      const { y: ground } = scrap;
      run(
        scrap.set({ active: true, y: ground + 180, scale: 0.6 }),
        to(0.3, { y: ground, scale: 1 }, sineIn),
        set({ scaleY: 0.8 }),
        to(0.25, { scaleY: 1 }, backOut),
      );
    });
    return inTurn(
      to(0.25, { x: x - 70, y: y + 84, angle: -70 }, sineOut),
      to(0.15, { angle: -112 }),
      fall,
      wait(0.5),
      to(0.25, { ...home, angle: 0 }, sineInOut),
    );
  }

  /** The pieces melt and sink, and the red liquid rises. */
  private melt() {
    const [beaker] = this.named('大杯');
    const [fire, knob, steam] = ['炉火', '旋钮', '蒸汽'].map((name) => this.named(name)[0]!);
    Lite.audio.playAudio('开关');
    const sound = Lite.audio.playAudio('加热器', true);
    run(fire!.set({ active: true, opacity: 0 }), forever(FLICKERS));
    run(knob!, to(0.2, { angle: -100 }, backOut), to(MELTING_SECONDS - 0.2, { angle: 0 }));
    run(beaker!.child('碎料')!, wait(0.4), to(MELTING_SECONDS - 1, { scaleY: 0.1, scaleX: 1.06 }, sineInOut), hide);
    run(beaker!.child('溶液')!.set({ active: true }), wait(0.4), to(MELTING_SECONDS - 0.8, { fill: FULL }, sineInOut));
    run(beaker!.child('水银')!, to(MELTING_SECONDS - 0.5, { fill: 0.92 }, sineInOut));
    run(beaker!.child('气泡')!, wait(1.4), set({ active: true }));
    run(steam!, wait(1.8), set({ active: true }));
    run(
      knob!,
      wait(MELTING_SECONDS),
      call(() => {
        Lite.audio.stopSound(sound);
        Lite.audio.playAudio('叮');
        stop(fire!);
        run(fire!, to(0.5, { opacity: 0 }), hide);
        steam!.active = false;
      }),
    );
  }

  /** The beaker pours the liquid into the mould. */
  private casts(beaker: Node): Action {
    const { x, y } = this.named('注口')[0]!.inSpaceOf(beaker.parent!);
    const [stream, cast] = [...this.named('流'), ...this.named('膏液')];
    const [still, running] = ['溶液', '斜液'].map((name) => beaker.child(name)!);
    const pour = call(() => {
      Lite.audio.playAudio('倒溶液');
      still!.active = false;
      run(running!.set({ active: true }), to(CASTING_SECONDS, { scaleX: 0.2, opacity: 90 }), hide);
      run(
        stream!.set({ active: true, scaleY: 0 }),
        to(0.15, { scaleY: 1 }),
        // The spout sinks as the beaker tilts, so the stream gets shorter.
        by(CASTING_SECONDS - 0.3, { y: -54, scaleY: -0.5 }),
        to(0.15, { scaleX: 0 }),
        hide,
      );
      run(cast!.set({ active: true }), wait(0.1), to(CASTING_SECONDS, { fill: 1 }));
    });
    return inTurn(
      to(0.3, { x: x - 136, y: y + 128, angle: -40 }, sineOut),
      to(0.2, { angle: -62 }, sineInOut),
      pour,
      to(CASTING_SECONDS, { angle: -84 }),
      to(0.3, { ...beaker.state.tss!.initPos, angle: 0 }, sineInOut),
    );
  }

  // ---- cold

  /** The freezer closes its door. The door shivers until it opens again. */
  private freeze() {
    const [body, open, shut, mould, snow] = ['冰柜', '柜门开', '柜门', '冻磨具', '雪'].map(
      (name) => this.named(name)[0]!,
    );
    const closes = call(() => {
      Lite.audio.playAudio('关门');
      open!.active = false;
      snow!.active = mould!.child('霜')!.active = true;
      run(shut!.set({ active: true, scaleX: 0.2 }), to(0.2, { scaleX: 1 }, backOut), forever(SHIVERS));
    });
    const opens = call(() => {
      Lite.audio.playAudio('开门');
      shut!.active = false;
      open!.active = true;
    });
    let sound = 0;
    run(
      body!,
      wait(0.4),
      closes,
      wait(0.3),
      call(() => {
        sound = Lite.audio.playAudio('计时器', true);
      }),
      wait(FREEZING_SECONDS - 0.3),
      call(() => {
        Lite.audio.stopSound(sound);
        Lite.audio.playAudio('叮');
        snow!.active = false;
      }),
      wait(0.4),
      opens,
    );
  }

  /** Shows the new stick inside its rubber coat. The step itself shows only the coat. */
  override placed(spot: Node) {
    if (spot.name === '橡胶套') this.named('膏体')[0]!.active = true;
  }

  // ---- the end

  /** The cat tries on the lipstick, and kisses the screen. */
  protected override winning() {
    const { cat, lips, kiss, part } = this;
    const { x, y, scale } = cat;
    const [stick, mould, halo] = ['膏体', '磨具', '光'].map((name) => this.named(name)[0]!);
    run(halo!.set({ active: true, scale: 0.2, opacity: 0 }), to(0.6, { scale: 1.3, opacity: 255 }, backOut));
    // Turn the stick up as far as possible.
    run(stick!, wait(0.2), by(0.7, { y: 54 }, backOut));
    run(mould!, wait(0.3), by(0.5, { x: world.view.width }, cubicIn), hide);
    run(part.child('脸')!, wait(0.2), leap(14, 0.4));
    cat.play('glad', 0);
    run(
      cat,
      wait(0.7),
      set({ zIndex: 50 }),
      together(to(0.4, { x: x + 240 }, sineInOut), leap(60, 0.4)),
      wait(0.15),
      call(() => {
        Lite.audio.playAudio('小刷子');
        // Hide the cat's own mouth. Its picture contains the nose, and so does the picture of the lips.
        cat.part('mouth')!.active = false;
        run(lips.set({ active: true }), pop());
      }),
      wait(0.35),
      to(0.4, { x: 330, y: -420, scale: 1.7 }, sineIn),
      call(() => {
        Lite.audio.playAudio('亲');
        run(kiss.set({ active: true }), pop());
      }),
      wait(0.25),
      to(0.45, { x, y, scale }, sineInOut),
      set({ zIndex: 0 }),
      call(() => cat.play('cheer', 0)),
    );
  }
}
