// The player tidies a tea bar, and then makes a drink to order, as the recipe shows. The player can start the drink
// as soon as the shaker is in its place.

import {
  type Action,
  backOut,
  by,
  call,
  cubicIn,
  distance,
  type Figure,
  hide,
  inTurn,
  type Node,
  type Point,
  pop,
  random,
  repeat,
  rock,
  run,
  Sprite,
  set,
  show,
  sineIn,
  sineInOut,
  sineOut,
  TOUCH_START,
  type Touch,
  to,
  wait,
  within,
} from '../../engine';
import { demonstrate, type Help, STROKES } from '../../gameform/script/guide/pointing';
import { Reading } from '../../gameform/script/item/reading';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { FALL_SECONDS, flowInto } from '../../gameform/script/level/flow';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { hop } from '../../gameform/script/motions';
import type { LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import { pic } from './pictures';
import { CLOSE, FAR, HERO, ORDER, SILL, SPOUT, type STEPS, WINDOW } from './places';
import { BarItem } from './things';

interface Step {
  /** The name of the step's picture on the recipe. */
  sign: (typeof STEPS)[number];
  tool: string;
  /** The vessel or tap to which the player brings the tool. By default, the player shakes the tool instead. */
  to?: string;
  acts?: (carried: Node) => Action;
}

/** The area in which a tool works on a vessel, relative to the vessel's middle. */
const OVER = { x: 0, y: 40, width: 146, height: 250 };
/** The y position of a vessel's rim, relative to its middle. */
const RIM = 68;
/** The y position of a vessel's floor, relative to its middle. */
const FLOOR = -73;
/** The height of the drink in a full shaker. */
const DEPTH = 128;
const SHAKEN_UNITS = 900;
/** Seconds from a mistake to the loss. */
const SPOILS_SECONDS = 2;
const ORDER_PRINTS_SECONDS = 0.8;
const ORDER_READ_SECONDS = 2.5;

const TEAS: Record<string, number> = { 红茶: 0xc4683c, 绿茶: 0x9ccf5c, 乌龙茶: 0xe0a83e };
/** The bowls look alike under their lids, so each may be put in the place of another one. */
const BOWLS = ['碧根果', '红色茶冻', '黄色茶冻'];
const MEASURED = ['葡萄糖', '制冰机'];
/** The names of the ice from the first and from the second dose. Both the shaker and the cup have these children. */
const ICE = ['冰块底', '冰块底1'];
const COLOURS = { syrup: 0xa078d8, milk: 0xffffff, drink: 0xdca878 };

const times = (count: number, step: Step) => Array.from({ length: count }, () => step);

export class levelMap38 extends levelMap {
  /** The customer's order. It hangs on the wall. */
  order!: Node;
  /** The card with the recipe. */
  recipe!: Node;
  /** The button that shows the card with the recipe. */
  button!: Node;
  /** Covers the shop until it opens. */
  front!: Node;
  /** The customer's speech bubble, shown at the end. */
  bubble!: Node;
  guest!: Figure;

  override readonly items = [
    row('杯', BarItem, { missGoes: 'home', inHand: { scale: HERO }, putScale: HERO }),
    row('', BarItem, { missGoes: 'home' }),
  ];
  override readonly ending: Ending = { ...CURTAIN_ENDING, effect: { name: 'ef_ganjing' } };

  /** 1 if the order asks for a second dose of syrup, or else 0. */
  tangfen = 0;
  /** 1 if the order asks for a second dose of ice, or else 0. */
  iceKuai = 0;
  private steps: Step[] = [];
  private at = 0;
  private shaken = 0;
  readonly rattle = new LoopSound();

  get due(): Step | undefined {
    return this.isPlaying ? this.steps[this.at] : undefined;
  }

  protected override placesOf(item: Node, kind?: string) {
    const own = super.placesOf(item, kind);
    if (!BOWLS.includes(item.name)) return own;
    return [
      ...own,
      ...this.hideItemNode.children.filter((place) => BOWLS.includes(place.name) && !own.includes(place)),
    ];
  }

  // ---- the order

  protected override setUpItems() {
    super.setUpItems();
    this.tangfen = Math.floor(random() * 2);
    this.iceKuai = Math.floor(random() * 2);
    for (const [name, isMeant] of Object.entries({
      少糖: !this.tangfen,
      半糖: this.tangfen,
      少冰: !this.iceKuai,
      正常冰: this.iceKuai,
    }))
      for (const slip of [this.order, this.front]) slip.find(name)!.active = Boolean(isMeant);
    this.steps = [
      ...times(1 + this.tangfen, { sign: '糖', tool: '葡萄糖', to: '雪克杯', acts: this.pump }),
      ...times(1 + this.iceKuai, { sign: '冰', tool: '制冰机', to: '雪克杯', acts: this.cool }),
      { sign: '茶', tool: '雪克杯', to: '红茶', acts: this.tap },
      { sign: '奶', tool: '牛奶', to: '雪克杯', acts: this.whiten },
      { sign: '摇', tool: '雪克杯' },
      { sign: '倒', tool: '雪克杯', to: '茶杯2', acts: this.serve },
      { sign: '奶油', tool: '奶油', to: '茶杯2', acts: this.squeeze },
      { sign: '果', tool: '碧根果', to: '茶杯2', acts: this.top },
    ];
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.bringsClose(this.order, this.order, 1.8);
    this.bringsClose(this.button, this.recipe, 1.2);
    this.order.active = false;
    this.front.on(TOUCH_START, (touch: Touch) => touch.stop());
    this.scheduleOnce(() => this.open(), 1);
  }

  private get reading() {
    return this.node.getComponent(Reading)!;
  }

  private bringsClose(touched: Node, card: Node, scale: number) {
    touched.on(TOUCH_START, (touch: Touch) => {
      touch.stop();
      if (!touch.isDouble) this.reading.bring(card, { ...CLOSE, scale });
    });
  }

  /** Prints the order, large enough to be read. Then the shop opens, and the order moves to the wall. */
  private open() {
    const { front, order } = this;
    const [bg, top, bottom, slip] = ['bg', 'top', 'bottom', 'xiaopiao'].map((name) => front.find(name)!);
    Lite.audio.playAudio('外卖订单');
    run(front.find('打印机')!, repeat(5, inTurn(by(0.05, { y: 3 }), by(0.1, { y: -6 }), by(0.05, { y: 3 }))));
    run(slip!, to(ORDER_PRINTS_SECONDS, { y: 141 }));
    this.scheduleOnce(() => {
      Lite.audio.playAudio('卷帘');
      run(top!, by(0.5, { y: 520 }, cubicIn));
      run(bottom!, by(0.5, { y: -520 }, cubicIn));
      run(bg!, to(0.5, { opacity: 0 }));
      slip!.moveInto(front);
      run(slip!, to(0.5, { ...ORDER, angle: 0 }, sineInOut));
      run(
        front,
        wait(0.5),
        call(() => {
          order.active = true;
          Lite.audio.playAudio('物品吸附音效');
        }),
        hide,
      );
    }, ORDER_PRINTS_SECONDS + ORDER_READ_SECONDS);
  }

  /**
   * Shows the recipe when everything has been put away, unless the drink is already begun. The level is not won yet.
   */
  protected override allDone() {
    this.scheduleOnce(() => this.at || this.reading.bring(this.recipe, { ...CLOSE, scale: 1.2 }), 0.5);
  }

  // ---- the work

  /** Whether a step uses this thing as its tool. Other things cannot be moved after they were placed. */
  isUsed(thing: Node) {
    return this.steps.some(({ tool }) => tool === thing.name);
  }

  /** Returns the angle of a thing in the player's hand. The cream is upside down when it is due. */
  angleOf({ name }: Node) {
    return name === '奶油' && this.due?.sign === '奶油' ? 180 : 0;
  }

  private isAbove(carried: Node, goal: string) {
    const node = this.thing(goal)!;
    if (TEAS[goal]) return node.contains(carried.toWorld());
    return within(carried.inSpaceOf(node), OVER, OVER);
  }

  /** Whether something pours for the last time. Until it has finished, it is still due, although no more is needed. */
  get isLastPouring() {
    const isPouring = this.things.some((thing) => thing.getComponent(BarItem)?.isBusy);
    return isPouring && this.steps[this.at + 1]?.tool !== this.due?.tool;
  }

  /** Whether a vessel is in its place, and neither held nor in use. Always true for the tea taps. */
  private isReady(goal: string) {
    const item = this.thing(goal)?.getComponent(BarItem);
    return !item || (item.isPutOver && !item.isHeld && !item.isBusy);
  }

  isDueHere(thing: Node) {
    const { due } = this;
    return due?.tool === thing.name && !thing.child('份') && !!due.to && !TEAS[due.to] && this.meets(thing, due.to);
  }

  private meets(carried: Node, goal: string) {
    return this.isReady(goal) && this.isAbove(carried, goal);
  }

  /** Called whenever the player moves a tool that was in its place. */
  carry(item: BarItem, carried: Node, from: Point) {
    const { due } = this;
    if (due?.tool !== item.node.name) return;
    if (!due.to) this.shake(item, carried, from);
    else if (this.meets(carried, due.to)) this.use(item, carried);
  }

  /** Lets the tool do the work of the current step by itself. */
  use(item: BarItem, carried: Node) {
    const { to: goal, acts } = this.due!;
    this.perform(item, goal!, acts!(carried), () => this.finish());
  }

  private perform(item: BarItem, goal: string, action: Action, done: () => void) {
    this.reading.putBack();
    const vessel = this.thing(goal)!.getComponent(BarItem);
    if (vessel) vessel.isBusy = true;
    item.act(action, () => {
      if (vessel) vessel.isBusy = false;
      done();
    });
  }

  private finish() {
    const { due } = this;
    if (!due) return;
    this.tick(due);
    this.at++;
    // The order shows how many doses are left.
    if (this.due?.sign === due.sign) return hop(this.order);
    run(this.recipe.child(due.sign)!, set({ active: true }), pop());
    if (!this.due) this.handOver();
  }

  /** Ticks off one dose on the order. */
  private tick({ sign }: Step) {
    const dose = this.steps.slice(0, this.at).filter((step) => step.sign === sign).length;
    const line = { 糖: this.tangfen ? '半糖' : '少糖', 冰: this.iceKuai ? '正常冰' : '少冰' }[sign as '糖' | '冰'];
    const tick = line && this.order.find(line)!.children[dose];
    if (tick) run(tick, set({ active: true }), pop());
  }

  /** Wins the level. The order disappears, and the customer gets the drink. */
  private handOver() {
    this.winIn(4.2);
    this.reading.putBack();
    const { order, guest, bubble, button } = this;
    run(button, to(0.3, { scale: 0 }), hide);
    run(order, wait(0.3), by(0.12, { y: 12 }), to(0.5, { y: order.y - 90, opacity: 0 }), hide);
    guest.play('wave', 0);
    const cup = this.thing('茶杯2')!;
    const straw = cup.child('吸管')!;
    cup.zIndex = 10;
    const scale = 0.62;
    run(
      cup,
      // First, let the player look at the drink.
      wait(1),
      to(0.7, { x: WINDOW.x + 62, y: SILL + 4 + 76 * scale, scale }, sineInOut),
      call(() => {
        Lite.audio.playAudio('物品吸附音效');
        run(straw.set({ active: true }), pop());
      }),
      wait(0.35),
      call(() => {
        // The customer empties the cup at once.
        Lite.audio.playAudio('吸');
        guest.play('glad', 0);
        run(cup.child('杯子奶茶')!, to(1, { fill: 0.04 }, sineInOut));
        for (const name of ['奶油成品', 'naiyouAndBi'])
          run(cup.child(name)!, to(0.9, { y: -40, scale: 0.5, opacity: 0 }, sineInOut), hide);
        for (const [i, name] of ICE.entries()) run(cup.child(name)!, to(1, { y: FLOOR + 24 + i * 22 }, sineInOut));
      }),
      rock(4, 1),
      call(() => {
        run(bubble.set({ active: true }), pop());
        Lite.audio.playAudio('好喝');
      }),
    );
  }

  protected override ended(isWin: boolean) {
    if (isWin) this.celebrate();
    else this.clear();
  }

  /** Drops good reviews onto the counter. */
  private celebrate() {
    for (const [i, x] of [-90, 320, -350, 130, 470, -220].entries()) {
      const praise = new Sprite('好评', pic('好评'), { x, y: 500, scaleY: 0.8, angle: 40, zIndex: 20 });
      this.view.add(praise);
      run(
        praise,
        wait(0.5 + i * 0.24),
        to(0.45, { y: -262 + (i % 3) * 18, angle: (i % 2 ? -1 : 1) * (6 + i * 2) }, sineIn),
        call(() => Lite.audio.playAudio('纸')),
      );
    }
  }

  /** Hides the order, the recipe and the drink after a loss. */
  private clear() {
    for (const node of [this.order, this.recipe, this.front, this.thing('茶杯2')!, this.thing('雪克杯')!])
      node.active = false;
  }

  // ---- mistakes

  /** Returns the tap or vessel at which the player holds this thing, if any. */
  goalOf(carried: Node, name = carried.name) {
    return [...Object.keys(TEAS), '雪克杯', '茶杯2'].find((goal) => goal !== name && this.isAbove(carried, goal));
  }

  /**
   * Called when the player lets go of an item. `carried` is the item itself, or the portion taken from it.
   * If this is the next step of the recipe, the item does its work. If it would spoil the drink, that is a mistake.
   * In all other cases, the item that is due hops, but only if `carried` is at a vessel or a tap.
   */
  letGoOf(item: BarItem, carried: Node) {
    const { due } = this;
    const { name } = item.node;
    if (due?.to && due.tool === name && this.meets(carried, due.to)) return this.use(item, carried);
    // Even a short shake counts. The shaker does the rest by itself.
    if (due && !due.to && due.tool === name && this.shaken) return this.shakeOn(item, carried);
    const goal = this.goalOf(carried, name);
    if (!due || !goal) return;
    // An empty shaker cannot be spoilt: the player may still be tidying, or the drink is already in the cup.
    const isShakerDue = this.steps.slice(this.at).some(({ tool }) => tool === '雪克杯');
    if (!this.at || !isShakerDue) return this.showDue('hop');
    // Syrup and ice spoil the drink if they come at the wrong time, or too often. But if the shaker is still busy, the
    // player was just too fast. This is no mistake.
    const isOutOfTurn = goal === '雪克杯' && MEASURED.includes(name) && due.tool !== name && this.isReady(goal);
    const isTeaDue = this.steps.slice(this.at).some(({ sign }) => sign === '茶');
    const isWrongTea = name === '雪克杯' && TEAS[goal] && goal !== '红茶' && isTeaDue;
    if (!isOutOfTurn && !isWrongTea) return this.showDue('hop');
    // The shaker disappears after a loss, so mark the tank of the right tea instead.
    const right = isWrongTea || due.sign === '茶' ? this.thing('红茶')!.child('罐') : this.dueThings[0];
    this.reason = isWrongTea ? { right } : { wrong: item.node, right };
    // First, the player sees the mistake.
    this.loseIn(SPOILS_SECONDS, { isMistake: true });
    const spoils = isWrongTea ? this.tap : name === '葡萄糖' ? this.pump : this.cool;
    this.perform(item, goal, spoils(carried, goal), () => hop(this.button));
  }

  /**
   * If the shaker is due, but the player takes something else, only the button for the recipe hops. A highlighted shaker
   * would look like the place for that thing, which would spoil the drink there.
   */
  override correct(wrong?: Node) {
    const isShakerDue = this.due?.tool === '雪克杯' && this.dueThings[0]?.name === '雪克杯';
    if (isShakerDue && wrong?.name !== '雪克杯') hop(this.button);
    else super.correct(wrong);
  }

  /** The tool for the next step. If the vessel for this tool is not in its place yet, this vessel is due instead. */
  override get dueThings() {
    const { due } = this;
    if (!due) return [];
    const goal = due.to && this.thing(due.to);
    const isWaiting = goal && goal.getComponent(BarItem)?.isPutOver === false;
    return [isWaiting ? goal : this.thing(due.tool)!];
  }

  override showsItself({ state }: Node) {
    return state.tss?.isPutOver === true;
  }

  override showDue(help: Help) {
    const { due } = this;
    if (!due || help === 'hop' || !this.isReady(due.tool) || (due.to && !this.isReady(due.to)))
      return super.showDue('hop');
    const tool = this.thing(due.tool)!;
    const { picture } = (tool.child('份') ?? tool) as Sprite;
    const { x, y } = this.thing(due.to ?? due.tool)!.inSpaceOf(tool.parent!);
    if (!due.to) demonstrate(tool, picture!, { x, y: y + 60, scale: HERO }, STROKES);
    else if (TEAS[due.to]) demonstrate(tool, picture!, { x, y, scale: FAR });
    else demonstrate(tool, picture!, { x, y: y + 170 });
  }

  // ---- the work of each tool

  /** Returns the middle of a vessel's rim. */
  private rim(name: string): Point {
    const vessel = this.thing(name)!;
    const { x, y } = vessel.inSpaceOf(this.view);
    return { x, y: y + RIM * vessel.scale };
  }

  /**
   * Pours a stream into a vessel, while the drink in the vessel rises to `fill`. The stream starts `above` units over
   * the rim.
   */
  private pour(name: string, layer: string, fill: number, color: number, seconds: number, above = 58) {
    const vessel = this.thing(name)!;
    flowInto(vessel, pic('流'), { top: RIM + above / vessel.scale, floor: FLOOR, seconds, color });
    run(vessel.child(layer)!.set({ active: true }), wait(FALL_SECONDS), to(seconds, { fill }));
    if (name !== '雪克杯' || layer === '葡萄茶底') return;
    // Ice floats.
    const surface = FLOOR + DEPTH * fill;
    for (const [i, cubes] of ICE.entries())
      run(vessel.child(cubes)!, wait(FALL_SECONDS), to(seconds, { y: surface - 12 + i * 20 }));
  }

  private loud(name: string, seconds: number): Action {
    return call(() => {
      const sound = Lite.audio.playAudio(name, true);
      this.scheduleOnce(() => Lite.audio.stopSound(sound), seconds);
    });
  }

  private readonly pump = (bottle: Node) => {
    const { x, y } = this.rim('雪克杯');
    const dose = 0.11 * (this.at + 1);
    return inTurn(
      to(0.25, { x: x + 66, y: y + 35, angle: 35 }, sineOut),
      call(() => {
        Lite.audio.playAudio('泵');
        run(bottle.child('挤压盖')!, by(0.2, { y: -14 }), wait(0.25), by(0.2, { y: 14 }));
        this.pour('雪克杯', '葡萄茶底', dose, COLOURS.syrup, 0.5);
      }),
      wait(0.8),
    );
  };

  private readonly cool = (cubes: Node) => {
    const { x, y } = this.rim('雪克杯');
    const shaker = this.thing('雪克杯')!;
    const place = shaker.child(ICE[this.at > this.tangfen + 1 ? 1 : 0]!)!;
    return inTurn(
      to(0.15, { x, y: y + 40 }, sineOut),
      to(0.22, { y: y - 120, scale: 1.1 }, cubicIn),
      call(() => {
        Lite.audio.playAudio('冰块');
        cubes.opacity = 0;
        run(place, set({ active: true }), pop());
      }),
      wait(0.2),
    );
  };

  private readonly tap = (_shaker: Node, name = '红茶') => {
    const { x, y } = this.thing(name)!.inSpaceOf(this.view);
    const color = TEAS[name]!;
    const layer = name === '红茶' ? '红茶茶底' : '牛奶底';
    return inTurn(
      to(0.2, { x, y, angle: 0, scale: FAR }, sineOut),
      this.loud('茶水', 1.2),
      call(() => {
        if (layer === '牛奶底') (this.thing('雪克杯')!.child(layer) as Sprite).color = color;
        this.pour('雪克杯', layer, 0.55, color, 1, SPOUT - y - RIM * FAR);
      }),
      wait(1.3),
    );
  };

  private readonly whiten = () => {
    const { x, y } = this.rim('雪克杯');
    return inTurn(
      to(0.3, { x: x + 72, y: y + 74, angle: 105 }, sineOut),
      this.loud('倒奶', 0.9),
      call(() => this.pour('雪克杯', '牛奶底', 0.78, COLOURS.milk, 0.8, 54)),
      wait(1),
      call(() => this.cover()),
    );
  };

  /** Puts the lid on the shaker. */
  private cover() {
    const lid = this.thing('雪克杯')!.child('盖')!;
    run(lid, set({ active: true, opacity: 255 }), to(0.3, { y: lid.y - 60 }, backOut));
  }

  private shake(item: BarItem, shaker: Node, from: Point) {
    const way = distance(from, shaker);
    this.shaken += way;
    this.rattle.start('摇晃雪克杯');
    shaker.angle = Math.sin(this.shaken / 40) * 24;
    const drink = shaker.child('奶茶') as Sprite;
    drink.set({ active: true, fill: 0.78, opacity: Math.min(255, (this.shaken / SHAKEN_UNITS) * 255) });
    if (this.shaken < SHAKEN_UNITS) return;
    this.rattle.stop();
    item.spend();
    shaker.angle = 0;
    this.finish();
  }

  private shakeOn(item: BarItem, shaker: Node) {
    run(shaker.child('奶茶')!, to(0.5, { opacity: 255 }));
    const shakes = inTurn(to(0.1, { angle: 24 }), to(0.2, { angle: -24 }), to(0.1, { angle: 0 }));
    item.act(inTurn(this.loud('摇晃雪克杯', 0.8), repeat(2, shakes)), () => this.finish());
  }

  private readonly serve = (shaker: Node) => {
    const { x, y } = this.rim('茶杯2');
    const lid = shaker.child('盖')!;
    for (const name of ['葡萄茶底', '红茶茶底', '牛奶底']) shaker.child(name)!.active = false;
    return inTurn(
      call(() => run(lid, to(0.25, { y: lid.y + 60, opacity: 0 }), hide)),
      to(0.35, { x: x + 90, y: y + 134, angle: 100 }, sineOut),
      this.loud('倒奶', 1.1),
      call(() => {
        run(shaker.child('奶茶')!, to(1.1, { fill: 0 }));
        this.pour('茶杯2', '杯子奶茶', 0.86, COLOURS.drink, 1, 44);
        // The ice goes into the cup with the drink.
        for (const [i, name] of ICE.entries()) {
          const cubes = shaker.child(name)!;
          if (!cubes.active) continue;
          run(cubes, wait(FALL_SECONDS + 0.2), hide);
          run(this.thing('茶杯2')!.child(name)!, wait(FALL_SECONDS + 0.2), show, to(0.8, { y: 26 - i * 18 }));
        }
      }),
      wait(1.2),
    );
  };

  private readonly squeeze = () => {
    const { x, y } = this.rim('茶杯2');
    return inTurn(
      to(0.25, { x, y: y + 122, angle: 180 }, sineOut),
      this.loud('挤奶油', 0.8),
      call(() =>
        run(this.thing('茶杯2')!.child('奶油成品')!, set({ active: true, scale: 0.1 }), to(0.8, { scale: 1 }, sineOut)),
      ),
      to(0.4, { scaleX: 0.84 }),
      to(0.4, { scaleX: 1, y: y + 180 }),
    );
  };

  private readonly top = (nuts: Node) => {
    const { x, y } = this.rim('茶杯2');
    return inTurn(
      to(0.15, { x, y: y + 134 }, sineOut),
      to(0.2, { y: y + 67 }, cubicIn),
      call(() => {
        Lite.audio.playAudio('物品吸附音效');
        nuts.opacity = 0;
        run(this.thing('茶杯2')!.child('naiyouAndBi')!, set({ active: true }), pop());
      }),
    );
  };
}
