// The player hides a coin in a radish, this radish in a larger one, and the larger one in the hole of a door. After
// each step, the player repairs the outside until nothing shows what is inside.

import {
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
  pop,
  run,
  type Sprite,
  set,
  sineInOut,
  sineOut,
  stop,
  to,
  together,
  wait,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import { layersOf, type Step } from '../../gameform/script/bench/steps';
import { LevelInnerItem } from '../../gameform/script/item/LevelInnerItem';
import type { Rules } from '../../gameform/script/item/levelItem';
import { meFirst, needs } from '../../gameform/script/item/missing';
import { SLOW_TRAY_ENDING } from '../../gameform/script/level/ending';
import { row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import { pic } from './pictures';
import { SIZES } from './places';

/** The scale of the finished red radish on the bench. */
const ASIDE = 0.88;
const STEPS_BEFORE_DOOR = 11;
/** An item is above its place if it is at most this share of the place's width away. */
const ABOVE = 0.45;

/** An item with a single place. After a miss, the item moves onto the bench, and the place hops if the item is due. */
class Secret extends LevelInnerItem<levelMap71> {
  /** Also moves the item up or down onto the bench, so that it neither floats nor covers the drawers of the bench. */
  protected override wayToRest() {
    const way = super.wayToRest();
    const { x, y } = way ?? { x: 0, y: 0 };
    const air = (this.node.y - this.initPos.y) * Lite.myGame.view_scale + y;
    return Math.abs(air) > 1 ? { x, y: y - air } : way;
  }

  /** Also draws a due item above the others if half a radish covers its middle. */
  override makeWay() {
    super.makeWay();
    if (!this.firstMissing()) this.comeUp(this.node.toWorld());
  }

  /** Goes into its place if the player has moved half a radish with this place below the item. */
  joins(bowl: Node) {
    const { node } = this;
    const place = this.data.targetNodeArr.find(({ parent, state }) => parent === bowl && !state.lock);
    if (!place || this.isPutOver || this.isHeld || !node.activeInHierarchy) return;
    if (Math.abs(node.inSpaceOf(bowl).x - place.x) >= place.width * ABOVE) return;
    const missing = this.firstMissing();
    if (missing) return meFirst(this, missing);
    const from = node.toWorld();
    if (this.onHoming()) this.settle(from);
  }

  protected override miss() {
    super.miss();
    const holder = this.data.targetNodeArr[0]!.parent!;
    if (!this.firstMissing()) hop(holder.child(`影${this.node.name}`) ?? holder);
  }
}

/** The brush. It only works with the colour of the layer that it has to paint. */
class Brush extends levelScratchToolItem<levelMap71> {
  /**
   * The current work of the brush. If there is none, this is its next work, because the player may fetch paint before
   * the sanding is finished.
   */
  private get painting() {
    const works = [...this.jobs.map(({ work }) => work), ...this.map.worksLater];
    return works.find(({ tool }) => tool === this.node.name);
  }

  private isDue(colour: string) {
    const { painting } = this;
    return colour !== '' && painting !== undefined && layersOf(painting).some((name) => name.endsWith(colour));
  }

  /**
   * Returns the pot that colours the brush. Prefers a pot with a colour that is needed now.
   *
   * The brush may already have a needed colour. A pot with a wrong colour replaces it only if the middle of the tip is
   * over this pot.
   */
  protected override dippedInto(pots: Node[]) {
    const met = pots.filter((pot) => this.isOn(pot) || pot.contains(this.node.toWorld()));
    const right = met.find(({ name }) => this.isDue(name));
    if (right) return right;
    return this.isDue(this.colour) ? met.find((pot) => pot.contains(this.tip.toWorld())) : met[0];
  }

  override get lacksColour() {
    return !this.isDue(this.colour) && this.jobs.some((job) => this.isAtPlace(job));
  }
}

export class levelMap71 extends levelStepMap {
  granny!: Sprite;
  bubble!: Sprite;
  bench!: Node;
  /** A drawing on the wall that shows the tools for the door in their order. */
  plan!: Node;
  /** The cat that keeps watch behind the tool board. It wants a fish for that. */
  lookout!: Node;
  /** The cat that has kept watch. After the win, it comes in through the cat flap with a fish. */
  cat!: Figure;
  /** The owner of the coin. */
  grandpa!: Node;
  hush!: Node;

  override readonly steps: Step[] = [
    { name: '藏钱', part: '红', things: 1, after: () => this.emptiesSock() },
    { name: '合红', things: 1, after: () => this.shuts('红上', '钱') },
    { tool: '胶水', paints: ['红胶水'], shows: ['砂'] },
    { tool: '磨砂纸', wipes: ['红胶水'] },
    { tool: '毛笔', paints: ['红毛笔3'], after: () => this.finishes('红萝卜') },
    { name: '藏红', part: '白', things: 1, after: () => this.swallows() },
    { name: '合白', things: 1, after: () => this.shuts('白上', '红萝卜') },
    { tool: '胶水', paints: ['白胶水'], shows: ['砂'] },
    { tool: '磨砂纸', wipes: ['白胶水'] },
    { tool: '毛笔', paints: ['白毛笔6'], after: () => this.finishes('白萝卜') },
    { name: '进门', part: '门', things: 1, after: () => this.clearBench() },
    { tool: '瓜子', paints: ['门瓜子'] },
    { tool: '胶水', paints: ['门胶水'] },
    { tool: '刮刀', paints: ['门刮刀'], along: ['门瓜子', '门胶水'], hides: ['洞'], after: () => this.bury() },
    { tool: '铲子', paints: ['门铲子'], hides: ['门刮刀'] },
    { tool: '毛笔', paints: ['门毛笔11'], hides: ['门铲子'] },
    { tool: '铅笔', paints: ['门铅笔'], praised: true },
  ];

  override readonly tools: Record<string, ToolRow> = {
    // The player may take the glue while the radish is still open.
    胶水: { angle: 145, sound: '挤大黑头', excused: () => this.isOpen },
    磨砂纸: { angle: 0, sound: '磨砂纸', crumbs: [pic('屑')] },
    毛笔: {
      type: Brush,
      angle: 45,
      sound: '涂抹保湿霜',
      colours: { 3: pic('漆头3'), 6: pic('漆头6'), 11: pic('漆头11') },
    },
    // After the white radish is painted, it goes into the door without a tool. So the seeds are the next tool.
    瓜子: {
      angle: 130,
      sound: '倒沙子',
      working: '流',
      excused: () => this.unfinished.some(({ name }) => name === '白毛笔6'),
    },
    刮刀: { angle: 45, sound: '刮瓜子' },
    铲子: { angle: 45, sound: '涂抹保湿霜' },
    铅笔: { angle: 45, sound: '铅笔涂' },
  };

  override readonly items = [
    this.goesInto('钱', '红'),
    this.goesInto('红上', '红', '钱'),
    this.goesInto('红萝卜', '白'),
    this.goesInto('白上', '白', '红萝卜'),
    this.goesInto('白萝卜', '门'),
    row('', null),
  ];

  /** Tools that are not due are dimmed. Otherwise, players would try to fill the hole in the door immediately. */
  override readonly shades = true;
  override readonly praises = 'strokes';
  override readonly mistakes = 'layers';
  override readonly limits = { left: 5, seen: 95 };
  override readonly brush = 120;
  /** So wide that a single stroke along the opening of a radish is enough. */
  override readonly brushes = { 红胶水: 130, 白胶水: 140, 红毛笔3: 140, 白毛笔6: 150 };
  override readonly partWay = 'at once';
  override readonly rest = 1.6;
  override readonly ending = {
    ...SLOW_TRAY_ENDING,
    winWait: 4,
    slides: () => [this.showItemNode, this.boxNode],
  };

  private goesInto(named: string, part: string, ...first: string[]) {
    const rules: Rules<Secret> = {
      inHand: { scale: named === '红萝卜' ? ASIDE : 1 },
      loose: { scale: named === '红萝卜' ? ASIDE : 1 },
      putScale: SIZES[named as keyof typeof SIZES] ?? 1,
      missing: needs(...first),
      putDepth: named.endsWith('上') ? 1 : -1,
      tilts: false,
    };
    return row(named, Secret, rules).into(() =>
      this.roleNode.child(part)!.children.filter(({ name }) => name === `放${named}`),
    );
  }

  protected override setUpItems() {
    super.setUpItems();
    Lite.audio.playAudio('存钱');
    // Show the door from the start, so that the player sees where the radish will go.
    this.roleNode.child('门')!.active = true;
    const cat = this.lookout.child('板后')!.children[0]!;
    const { y } = cat;
    run(
      this.granny,
      forever(
        inTurn(
          wait(5),
          call(() => run(cat, to(0.25, { y: y - 110 }, cubicIn), wait(3.2), to(0.4, { y }, backOut))),
          to(1, { x: 0 }, sineOut),
          call(() => this.says('问', '奶奶')),
          wait(1.4),
          call(() => run(this.bubble, to(0.15, { scale: 0 }), hide)),
          to(1, { x: 260 }, sineInOut),
          set({ x: -260 }),
          wait(7),
        ),
      ),
    );
  }

  private says(words: '问' | '夸', sound: string) {
    Lite.audio.playAudio(sound);
    this.bubble.wear(pic(words));
    stop(this.bubble);
    run(this.bubble.set({ active: true }), pop());
  }

  /** If paint is needed, returns only the pot with the right colour instead of all pots. */
  override get dueThings(): Node[] {
    const layers = this.jobs.flatMap(({ work }) => layersOf(work));
    const isRight = ({ name }: Node) => layers.some((layer) => layer.endsWith(name));
    return super.dueThings.map((thing) =>
      thing.parent === this.boxNode ? (thing.children.find(isRight) ?? thing) : thing,
    );
  }

  // ---- radishes

  /** Whether the player can still move the lower half of the radish. */
  get isOpen() {
    return ['藏钱', '合红', '藏红', '合白'].some((name) => this.isAt(name));
  }

  /** Called when the player has moved the lower half. It takes in the item above it that belongs in or on it. */
  takesIn(bowl: Node) {
    for (const { state } of this.things) if (state.tss instanceof Secret) state.tss.joins(bowl);
  }

  /** Lets the lower half swallow the item that was put into it. The upper half may already lie above it. */
  private swallows() {
    Lite.audio.playAudio('吞钱');
    const [bowl] = this.named('下');
    run(
      bowl!,
      set({ scaleX: 1.06, scaleY: 0.92 }),
      to(0.3, { scaleX: 1, scaleY: 1 }, backOut),
      call(() => this.takesIn(this.part)),
    );
  }

  /** Lets the radish swallow the coin. Removes the empty sock, to make room for the finished radish. */
  private emptiesSock() {
    this.swallows();
    run(this.bench.child('袜')!, wait(0.3), by(0.12, { y: 24 }, sineOut), by(0.4, { x: -300 }, cubicIn), hide);
  }

  /** Replaces the two halves and their contents with one radish with a visible crack. */
  private shuts(top: '红上' | '白上', secret: '钱' | '红萝卜') {
    const { part } = this;
    this.scheduleOnce(() => {
      Lite.audio.playAudio('合上');
      for (const name of [top, secret]) this.thing(name)!.active = false;
      for (const name of ['底', '下', `影${secret}`]) part.child(name)!.active = false;
      run(
        part.child('合')!.set({ active: true }),
        set({ scaleX: 1.1, scaleY: 0.88 }),
        to(0.35, { scaleX: 1, scaleY: 1 }, backOut),
      );
    }, 0.22);
  }

  /** Shows the finished radish. The red one then moves to the side of the bench. */
  private finishes(name: '红萝卜' | '白萝卜') {
    const radish = this.thing(name)!;
    const home = radish.position;
    const { scale } = radish;
    const { x, y } = this.part.position;
    const way = { x: home.x - x, y: home.y - y };
    Lite.audio.playAudio('变干净');
    this.part.active = false;
    radish.active = true;
    stop(radish);
    run(
      radish,
      set({ x, y, scaleX: 1.1, scaleY: 0.9 }),
      to(0.3, { scaleX: 1, scaleY: 1 }, backOut),
      ...(name === '红萝卜' ? [together(by(0.5, way, sineInOut), to(0.5, { scale }, sineInOut), leap(90, 0.5))] : []),
    );
  }

  /** Brings up the white radish when the red one is finished. */
  protected override change(_before: Node, next: Node) {
    if (next.name === '门') return;
    const { y } = next;
    const top = this.thing('白上')!;
    run(next.set({ active: true, y: y - 400 }), wait(0.5), to(0.5, { y }, backOut));
    top.active = true;
    const { y: home } = top;
    stop(top);
    run(top, set({ y: home - 400 }), wait(0.65), to(0.5, { y: home }, backOut));
  }

  // ---- the door

  private clearBench() {
    this.part.child('影白萝卜')!.active = false;
    Lite.audio.playAudio('搬桌');
    run(this.bench, wait(0.3), by(0.6, { y: -760 }, cubicIn), hide);
    run(this.plan, wait(0.9), set({ active: true }), pop());
  }

  /** Dims the pictures of used tools on the plan. */
  override finish(...job: Parameters<levelStepMap['finish']>) {
    super.finish(...job);
    const next = this.itemNumCur - STEPS_BEFORE_DOOR;
    for (const [i, tool] of this.plan.children.entries()) tool.opacity = i < next ? 70 : 255;
  }

  private bury() {
    this.thing('白萝卜')!.active = false;
  }

  // ---- the ending

  protected override winning() {
    const { granny, lookout, cat, bubble } = this;
    const flap = this.view.find('猫门')!;
    stop(granny);
    run(this.plan, to(0.3, { opacity: 0 }), hide);
    bubble.active = false;
    lookout.active = false;
    granny.wear(pic('奶奶乐'));
    run(
      granny,
      set({ x: -260 }),
      to(0.6, { x: 0 }, backOut),
      call(() => this.says('夸', '奶奶乐')),
    );
    // The cat has been paid for keeping watch: it comes in with a fish.
    run(
      flap,
      wait(1),
      call(() => Lite.audio.playAudio('猫门')),
      to(0.25, { scaleY: 0.12 }, sineOut),
    );
    run(
      cat,
      wait(1.15),
      set({ active: true, scale: 0.3, y: cat.y + 30 }),
      to(0.5, { scale: 0.62, y: cat.y }, backOut),
      call(() => cat.play('glad', 0)),
    );
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    this.boxNode!.active = false;
    const { grandpa, hush } = this;
    const { y } = grandpa;
    run(grandpa, set({ active: true, y: y - 520 }), wait(0.3), to(0.5, { y }, backOut));
    run(hush, wait(1), set({ active: true }), pop());
  }
}
