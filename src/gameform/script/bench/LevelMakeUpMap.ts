// Make-up in fifteen steps, from a tired face to a finished one. Levels can add steps after these. The pictures come
// from `art/people/makeup.ts`.

import { call, forever, inTurn, type Node, type Picture, pop, run, type Sprite, stop, to, wait } from '../../../engine';
import { SLOW_TRAY_ENDING } from '../level/ending';
import { Headband } from './Headband';
import { levelStepMap, type ToolRow } from './levelStepMap';
import { SidedTool } from './SidedTool';
import type { Job, Step } from './steps';

/**
 * Creates a step for which only its own tool lies on the tray, with the colours for that tool. All steps from the
 * foundation to the earrings are created like this.
 */
const alone = (step: Step): Step => ({ ...step, tray: [step.tool!] });

/** The tools of the first steps. */
const FIRST = ['神仙水', '眼膜', '唇膏笔', '喷雾', '美瞳'];

export abstract class LevelMakeUpMap extends levelStepMap {
  /** The bulbs of the mirror. They light up one after the other as the steps are done. */
  lights!: Node;

  protected abstract look(name: '闭眼妆' | '刷头1' | '刷头2' | '刷头3' | '刷头4'): Picture;
  /** The side of the face on which the tray lies: 1 is right, -1 is left. */
  protected get side(): 1 | -1 {
    return 1;
  }

  /** Whether the first tools also come one by one, instead of lying on the tray together. */
  protected get comesOneByOne() {
    return false;
  }

  /** The tools for the steps after the headband has come off, such as jewellery. */
  protected get finery(): Record<string, ToolRow> {
    return {};
  }

  /** The steps after the headband has come off. */
  protected dressing(): Step[] {
    return [];
  }
  /** Called when the headband has come off. */
  protected abstract letHairDown(): void;

  private one(step: Step): Step {
    return this.comesOneByOne ? alone(step) : step;
  }

  override readonly steps: Step[] = [
    { tool: '神仙水', reveals: '神仙水滴', hides: ['圈'], tray: this.comesOneByOne ? ['神仙水'] : FIRST },
    {
      paints: ['神仙水层'],
      sweeps: '神仙水滴',
      hides: ['神仙水滴'],
      fades: ['泛红', '神仙水层'],
      before: () => this.shutEyes(true),
    },
    this.one({ tool: '眼膜', places: '眼膜', fades: ['眼袋', '眼膜'], before: () => this.shutEyes(false) }),
    this.one({ tool: '唇膏笔', paints: ['润唇层'] }),
    this.one({ tool: '喷雾', passes: '脸', praised: true, before: () => this.shutEyes(true) }),
    this.one({ tool: '美瞳', places: '美瞳', shows: ['圈'], before: () => this.shutEyes(false) }),
    alone({ tool: '粉底液', reveals: '粉底液滴', hides: ['圈'] }),
    alone({
      tool: '粉底刷',
      paints: ['粉底层'],
      along: ['素鼻'],
      shows: ['颈耳'],
      sweeps: '粉底液滴',
      hides: ['粉底液滴'],
      before: () => this.shutEyes(true),
    }),
    alone({ tool: '画眉', paints: ['画眉层'], hides: ['眉毛'], before: () => this.shutEyes(false) }),
    alone({
      tool: '眼影',
      paints: ['眼影1层', '眼影2层', '眼影3层'],
      after: () => void this.lids.wear(this.look('闭眼妆')),
    }),
    alone({ tool: '睫毛', places: '睫毛' }),
    alone({ tool: '腮红', paints: ['腮红1层'], seen: 80 }),
    alone({ tool: '口红', paints: ['口红层'] }),
    alone({ tool: '耳环', places: '耳环' }),
    { name: '发箍', things: 1, tray: [], before: () => this.loosenBand(), after: () => this.letHairDown() },
    ...this.dressing(),
  ];

  override readonly tools: Record<string, ToolRow> = {
    神仙水: { angle: 150, sound: '挤粉底液', strikes: true },
    眼膜: {},
    唇膏笔: { angle: 30, sound: '刮黑头' },
    喷雾: { sound: '喷雾', always: true, effect: 'ef_penwu', effectAngle: this.side < 0 ? 180 : 0 },
    美瞳: { sound: '戴美瞳' },
    粉底液: { angle: 150, sound: '挤粉底液', strikes: true },
    粉底刷: { angle: 45, sound: '刮黑头' },
    画眉: { angle: 45, sound: '刮黑头' },
    眼影: {
      angle: 45,
      sound: '毛巾擦',
      colours: { 1: this.look('刷头1'), 2: this.look('刷头2'), 3: this.look('刷头3') },
    },
    睫毛: { type: SidedTool },
    腮红: { angle: 45, sound: '毛巾擦', colours: { 1: this.look('刷头4') } },
    口红: { angle: 30, sound: '刮黑头' },
    耳环: { type: SidedTool },
    ...this.finery,
  };

  override readonly praises = 'strokes';
  override readonly shades = true;
  override readonly limits = { left: 5, seen: 95 };
  override readonly brush = 60;
  override readonly brushes = {
    神仙水层: 170,
    粉底层: 180,
    素鼻: 180,
    腮红1层: 120,
    眼影1层: 170,
    眼影2层: 170,
    眼影3层: 170,
    润唇层: 110,
    口红层: 110,
    画眉层: 90,
  };
  override readonly covered = {
    神仙水层: ['发箍', '头发', '嘴唇'],
    粉底层: ['发箍', '头发', '鼻子', '嘴唇'],
    腮红1层: ['发箍', '头发', '眼珠', '鼻子', '嘴唇'],
    眼影1层: ['发箍', '眼珠'],
    眼影2层: ['发箍', '眼珠'],
    眼影3层: ['发箍', '眼珠'],
    画眉层: ['发箍', '头发'],
  };
  override readonly ending = { ...SLOW_TRAY_ENDING, winWait: 5, toLeft: this.side < 0 };

  private areEyesShut = false;

  protected get lids() {
    return this.named('闭眼')[0] as Sprite;
  }

  protected override setUpItems() {
    super.setUpItems();
    this.schedule(() => this.flutter(), 4.3);
  }

  /** Also removes the powder of a finished eyeshadow from the tray. */
  override judge(layer: Node, job: Job) {
    if (layer.state.isOver) return true;
    const isDone = super.judge(layer, job);
    const powder = this.boxNode?.child(`眼影/${/^眼影(.)层$/.exec(layer.name)?.[1]}`);
    if (!isDone || !powder) return isDone;
    run(powder, to(0.4, { opacity: 0 }));
    this.praise();
    return true;
  }

  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    const lamps = this.lights.children;
    for (const lamp of lamps.slice(0, Math.ceil((lamps.length * this.itemNumCur) / this.itemNumTotal)))
      if (!lamp.active) run(lamp.set({ active: true }), pop());
  }

  /** Lets all bulbs of the mirror blink after a win. */
  protected override playEnding(isWin: boolean) {
    super.playEnding(isWin);
    if (!isWin) return;
    for (const [i, lamp] of this.lights.children.entries()) {
      const dim = inTurn(to(0.15, { opacity: 60 }), wait(0.15), to(0.15, { opacity: 255 }), wait(0.15));
      run(lamp, wait((i % 3) * 0.2), forever(dim));
    }
  }

  private shutEyes(areShut: boolean) {
    this.areEyesShut = areShut;
    stop(this.lids);
    this.close(areShut);
  }

  /** Closes or opens the eyes. The eyeballs are hidden too, because closed lids without eyeshadow are transparent. */
  private close(areShut: boolean) {
    this.lids.active = areShut;
    for (const eye of ['眼珠', '美瞳'].flatMap((name) => this.named(name))) eye.opacity = areShut ? 0 : 255;
  }

  /**
   * Called every few seconds. Blinks once, but not while the player holds a tool. A blink would then look like a
   * reaction to the tool. After the win, only the double blink remains.
   */
  private flutter() {
    if (this.isPlaying && !this.areEyesShut && !this.view.children.some(({ name }) => this.tools[name])) this.winks(1);
  }

  /** Blinks with both eyes. */
  protected winks(times: number) {
    stop(this.lids);
    run(
      this.lids,
      call(() => this.close(true)),
      wait(0.2),
      call(() => this.close(false)),
    );
    // Hide the long lashes during each blink: they would stick up from the closed lids.
    for (const lash of this.named('睫毛')) run(lash, to(0, { opacity: 0 }), wait(0.2), to(0, { opacity: 255 }));
    // The map starts the next blink: the lids are inactive while the eyes are open, so their actions pause.
    if (times > 1) this.scheduleOnce(() => this.winks(times - 1), 0.8);
  }

  /** Contact lenses tickle, so the eyes blink. */
  override placed({ name }: Node) {
    if (name === '美瞳') this.winks(1);
  }

  protected get band() {
    return this.named('发箍')[0]!;
  }

  private loosenBand() {
    this.adopt(this.band, Headband);
    this.beckon(this.band);
  }
}
