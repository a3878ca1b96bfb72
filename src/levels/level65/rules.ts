// The player prepares three orders of rolled yoghurt on a cold plate: pour, flavour, stir, roll up, fill the bowl, and
// sprinkle beans on top.

import {
  type Action,
  backOut,
  by,
  call,
  cubicIn,
  forever,
  hide,
  inTurn,
  Node,
  pop,
  run,
  Sprite,
  set,
  show,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  to,
  wait,
} from '../../engine';
import type { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Job, Step, Work } from '../../gameform/script/bench/steps';
import { demonstrate, type Help } from '../../gameform/script/guide/pointing';
import { setRules } from '../../gameform/script/item/levelItem';
import { Reading } from '../../gameform/script/item/reading';
import { TRAY_ENDING } from '../../gameform/script/level/ending';
import { hop } from '../../gameform/script/motions';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { pic } from './pictures';
import { BOWL, BOWL_SIZE, PACKED, PITCH, RECEIPT, SHEET, STRIPS } from './places';
import { Receipt, write } from './receipt';
import { type Beans, DRINKS, type Drink, drawOrders, RECIPES, type Recipe, SAUCES } from './recipes';
import { Roller, Strip } from './strips';

const ORDERS = 3;
/** The scale of the courier's box. It is large enough to hide the plate. */
const SERVED = 1.64;
const CUT_SECONDS = 0.32;
const JUMP_PAUSE_SECONDS = 0.05;
/** The tools that are needed for every order. */
const UTENSILS = ['酸奶', '铲子', '卷铲'];

const GLOW = inTurn(
  to(0.5, { scale: 1.45, opacity: 255 }, sineInOut),
  to(0.5, { scale: 1.15, opacity: 130 }, sineInOut),
);

/** Mixes a colour with white, like a sauce with yoghurt. */
const pale = (color: number) =>
  [16, 8, 0].reduce((sum, shift) => sum | (Math.round(((color >> shift) & 255) * 0.62 + 255 * 0.38) << shift), 0);

export class levelMap65 extends levelStepMap {
  /** The receipts. The first order is the last child, since it lies on top. */
  receiptsNode!: Node;
  /** A bowl for each order. Only the first one is visible at the start. */
  bowlsNode!: Node;
  arm!: Node;
  crate!: Node;
  strips: Strip[] = [];

  /** The numbers of the recipes, in the order in which the player makes them. */
  readonly orders = drawOrders(ORDERS);
  private order = 0;
  private isHeld = false;
  /** True while other rolls follow the player's roll into the bowl by themselves. */
  private isFollowed = false;

  private get recipe(): Recipe {
    return RECIPES[this.orders[this.order]!]!;
  }

  /**
   * The receipts, beginning with the first order. The children of `receiptsNode` do not keep this sequence: they change
   * places when the player reads a receipt.
   */
  private receipts: Receipt[] = [];

  private get receipt(): Receipt {
    return this.receipts[this.order]!;
  }

  private get bowl(): Node {
    return this.bowlsNode.children[this.order]!;
  }

  /** Returns `acts` for a step with a bottle: the bottle moves over the plate, tilts, calls `pour`, and goes home. */
  private readonly pours =
    (pour: () => void) =>
    (bottle: Node): Action => {
      const { x, y } = this.named('面')[0]!.inSpaceOf(bottle.parent!);
      return inTurn(
        to(0.18, { x: x + 120, y: y + 96, angle: 112 }, sineOut),
        call(pour),
        wait(0.75),
        to(0.2, { ...bottle.state.tss!.initPos, angle: 0 }, sineInOut),
      );
    };

  private made([sauce, drink, beans]: Recipe): Step[] {
    const flavour: Work[] = [
      { tool: sauce, paints: ['酱'], after: () => this.receipt.tick(sauce) },
      {
        tool: drink,
        touches: '面',
        acts: this.pours(() => this.splash(drink)),
        after: () => this.receipt.tick(drink),
      },
    ];
    return [
      { tool: '酸奶', touches: '面', acts: this.pours(() => this.fill()), before: () => this.welcome() },
      { all: flavour },
      { tool: '铲子', paints: ['奶皮'], hides: ['奶', '酱', '水花'] },
      { name: '切', things: STRIPS - 1, hides: ['奶皮'], before: () => this.cut(), due: () => [] },
      {
        name: '卷',
        all: [{ things: STRIPS }, { tool: '卷铲', uses: '面' }],
        before: () => this.swap(true),
        due: () => this.dueRolls,
      },
      {
        name: '撒豆',
        tool: beans,
        touches: '碗',
        acts: this.strews(beans),
        before: () => this.swap(false),
        after: () => this.serve(),
      },
    ];
  }

  override readonly steps: Step[] = this.orders.flatMap((number) => this.made(RECIPES[number]!));

  override readonly tools: Record<string, ToolRow> = {
    ...Object.fromEntries(Object.keys(SAUCES).map((name) => [name, { angle: 20, sound: '刮黑头' }])),
    ...Object.fromEntries(['酸奶', ...Object.keys(DRINKS)].map((name) => [name, { sound: '倒茶', working: '流' }])),
    铲子: { angle: 20, sound: '炒' },
    卷铲: { type: Roller, sound: '铲子' },
    巧克力豆: { angle: 20 },
    彩虹豆: { angle: 20 },
  };

  override readonly endsStrokes = true;
  override readonly brushes = { 酱: 110, 奶皮: 160 };
  /** Gives the last bowl time to be packed. */
  override readonly rest = 3.4;
  /** An ending without hops, so that the rolls stay in their bowls. */
  override readonly ending = TRAY_ENDING;

  protected override setUpItems() {
    this.receipts = this.receiptsNode.children.map((node) => this.adopt(node, Receipt)).reverse();
    for (const [i, { node }] of this.receipts.entries()) write(node, this.orders[i]!);
    super.setUpItems();
    bus.addListener(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, (isHeld: boolean) => {
      this.isHeld = isHeld;
      this.light();
    });
  }

  // ---- mistakes

  /**
   * A tool that is not due makes a mistake over the plate, even if the order contains its ingredient. For spoons with
   * beans, the bowl counts instead of the plate. `Referee.spares` makes exceptions.
   */
  override verdictOn(tool: levelScratchToolItem) {
    const { name } = tool.node;
    const place = name.endsWith('豆') ? '碗' : '面';
    const isThere = this.named(place).some((part) => tool.isOn(part));
    const isAllowed = this.isWon || this.jobsOf(name).length > 0 || this.referee.spares(tool);
    return isThere && !isAllowed ? 'mistake' : 'fine';
  }

  /** Whether the current order contains this ingredient. */
  asks(name: string) {
    return this.recipe.some((ordered) => ordered === name);
  }

  // ---- the glow around due things

  override finish(job: Job) {
    super.finish(job);
    this.light();
  }

  /** Makes everything that is due glow: tools where they lie, and ordered ingredients on their receipt. */
  private light() {
    const due = this.isWon || this.isHeld ? [] : this.jobs.flatMap(({ work }) => work.tool ?? []);
    if (!this.isHeld) this.receipt.ask(due);
    for (const name of UTENSILS) {
      const glow = this.thing(name)?.child('光');
      const isDue = due.includes(name);
      if (!glow || glow.active === isDue) continue;
      stop(glow);
      glow.active = isDue;
      if (isDue) run(glow, forever(GLOW));
    }
  }

  /**
   * Makes the receipt hop if an ordered ingredient is due, so that the player reads the order. For 'move',
   * demonstrates the ingredient instead.
   */
  override showDue(help: Help, chosen?: Node) {
    const [tool] = this.jobs.flatMap(({ work }) => work.tool ?? []);
    if (tool && this.asks(tool) && help === 'hop') return hop(this.receipt.node);
    const ready = this.strips.find(({ isRolled, isPutOver }) => isRolled && !isPutOver);
    const flat = this.strips.find(({ isRolled }) => !isRolled);
    if (this.isAt('卷') && ready && !(flat && help === 'move'))
      return demonstrate(ready.node, pic('卷'), this.bowl.inSpaceOf(ready.node.parent!));
    if (tool !== '卷铲' || !flat) return super.showDue('move', chosen);
    const shovel = this.thing(tool) as Sprite;
    const { x, y } = this.named('面')[0]!.inSpaceOf(shovel.parent!);
    // Between two strips, the shovel rolls up both of them.
    const below = { x: x + flat.node.x + PITCH / 2, y: y - SHEET.height / 2 - 80 };
    demonstrate(shovel, shovel.picture!, below, by(0.8, { y: SHEET.height }, sineInOut));
  }

  // ---- one order

  private welcome() {
    // Forget which tools have worked on the previous order. Using them too early is a mistake again.
    this.done.clear();
    this.receipt.comeForward();
    const [sauce] = this.recipe;
    const color = SAUCES[sauce];
    (this.named('酱')[0]!.find('画') as Sprite).color = color;
    (this.named('奶皮')[0]!.find('画') as Sprite).color = pale(color);
    this.light();
  }

  private fill() {
    const [milk] = this.named('奶');
    run(milk!.set({ active: true, scale: 0.2, opacity: 255 }), to(0.8, { scale: 1 }, sineOut));
  }

  private splash(drink: Drink) {
    const [water] = this.named('水花') as Sprite[];
    water!.color = DRINKS[drink];
    run(water!.set({ active: true, scale: 0.3, opacity: 235 }), to(0.6, { scale: 1 }, backOut));
  }

  /** Replaces the shovel for stirring with the one for rolling, or the other way round. */
  private swap(isRolling: boolean) {
    const [scraper, roller] = ['铲子', '卷铲'].map((name) => this.thing(name)!);
    const [next, last] = isRolling ? [roller!, scraper!] : [scraper!, roller!];
    last.state.tss?.leaveHand();
    last.active = false;
    run(next.set({ active: true }), pop());
    this.scheduleOnce(() => this.light());
  }

  // ---- the strips

  private cut() {
    const pause = this.order ? CUT_SECONDS / 2 : CUT_SECONDS;
    const color = pale(SAUCES[this.recipe[0]]);
    this.strips = Array.from({ length: STRIPS }, (_, i) => this.strip(i, color));
    const [blades] = this.named('刀');
    blades!.children.forEach((blade, i) => {
      const top = SHEET.height / 2 + 70;
      run(
        blade.set({ active: true, x: (i + 1 - STRIPS / 2) * PITCH, y: top, opacity: 0 }),
        to(0.2, { opacity: 255 }),
        wait(i * pause),
        call(() => Lite.audio.playAudio('切')),
        to(0.3, { y: top - SHEET.height }, sineIn),
        call(() => {
          this.strips[i]!.node.active = true;
          if (i === STRIPS - 2) this.strips[i + 1]!.node.active = true;
        }),
        to(0.15, { opacity: 0 }),
        hide,
        call(() => this.count(blade)),
      );
    });
  }

  /** A roll that is put into the bowl brings the next one along. From the second order on, it brings all others. */
  protected override counted(thing: Node | null, isAdd: boolean) {
    const strip = thing?.getComponent(Strip);
    if (!isAdd || !strip || this.isFollowed) return;
    this.isFollowed = true;
    const friends = this.strips.filter((one) => one !== strip && !one.isPutOver).slice(0, this.order ? STRIPS : 1);
    friends.forEach((friend, i) => {
      this.scheduleOnce(() => friend.jumpIn(), (i + 1) * JUMP_PAUSE_SECONDS);
    });
    this.scheduleOnce(
      () => {
        this.isFollowed = false;
      },
      (friends.length + 1) * JUMP_PAUSE_SECONDS,
    );
  }

  /** The shovel, as long as there are flat strips, and then the rolls. */
  private get dueRolls(): Node[] {
    if (this.strips.some(({ isRolled }) => !isRolled)) return [this.thing('卷铲')!];
    return this.strips.filter(({ isPutOver }) => !isPutOver).map(({ node }) => node);
  }

  private strip(i: number, color: number): Strip {
    const picture = pic('条');
    const node = new Node(`条${this.order * STRIPS + i}`, {
      x: (i - (STRIPS - 1) / 2) * PITCH,
      width: picture.width,
      height: picture.height,
      active: false,
    }).add(new Sprite('条', picture, { mode: 'filled', color }), new Sprite('滚', pic('滚'), { color, active: false }));
    const strip = node.need(Strip, { shovel: this.thing('卷铲')!, bowl: this.bowl });
    const places = this.bowl.child('位')!.children;
    setRules(strip, { initParent: this.bowl.child('卷'), missGoes: 'home' });
    this.adopt(node, Strip, [...places]);
    this.named('条')[0]!.add(node);
    return strip;
  }

  // ---- serving

  private strews(beans: Beans) {
    return (spoon: Node): Action => {
      const { x, y } = this.named('碗')[0]!.inSpaceOf(spoon.parent!);
      return inTurn(
        to(0.15, { x: x + 40, y: y + 30, angle: 100 }, sineOut),
        call(() => {
          Lite.audio.playAudio('物品吸附音效');
          // Add the beans to the rolls, because the courier steals a roll later. Its beans move with it.
          for (const [i, roll] of this.bowl.child('卷')!.children.entries()) {
            const strewn = new Sprite('豆', pic(`撒${beans}`), { angle: i * 50 });
            roll.add(strewn);
            run(strewn, pop());
          }
        }),
        by(0.08, { angle: 16 }),
        by(0.08, { angle: -16 }),
        by(0.08, { angle: 16 }),
        wait(0.2),
        to(0.2, { ...spoon.state.tss!.initPos, angle: spoon.state.tss!.initAngle }, sineInOut),
      );
    };
  }

  /** A paw fetches the bowl, and its receipt disappears. */
  private serve() {
    const { bowl, receipt, arm } = this;
    receipt.tick(this.recipe[2]);
    receipt.ask([]);
    receipt.isCurrent = false;
    Lite.audio.playAudio('叮');
    // The player may still be reading the receipt. Later, it would come back and cover the next one.
    this.node.getComponent(Reading)!.putBack();
    run(receipt.node, wait(0.5), to(0.4, { opacity: 0, y: RECEIPT.y + 80 }, cubicIn), hide);
    run(
      arm,
      set({ active: true, x: BOWL.x + 620 }),
      to(0.3, { x: BOWL.x + 260 }, sineOut),
      by(0.4, { x: 400 }, cubicIn),
      hide,
    );
    run(bowl, wait(0.3), by(0.4, { x: 400 }, cubicIn), hide);
    if (this.order === ORDERS - 1) return this.scheduleOnce(() => this.pack(), 0.8);
    this.order++;
    run(this.bowl, wait(0.8), set({ scale: 0.5 }), show, to(0.3, { scale: BOWL_SIZE }, backOut));
  }

  /** Puts all three bowls into the courier's box. */
  private pack() {
    const { crate } = this;
    const isSmall = { scale: 0.5 };
    run(this.showItemNode, by(0.4, { y: -700 }, cubicIn), hide);
    run(crate, set({ active: true, ...isSmall }), to(0.35, { scale: SERVED }, backOut));
    this.bowlsNode.children.forEach((bowl, i) => {
      stop(bowl);
      const { x, y } = PACKED[i]!;
      run(
        bowl,
        wait(0.4 + i * 0.25),
        set({ x: crate.x + x * SERVED, y: crate.y + y * SERVED, active: true, ...isSmall }),
        call(() => Lite.audio.playAudio('物品吸附音效')),
        to(0.3, { scale: SERVED }, backOut),
      );
    });
    this.scheduleOnce(() => this.taste(), 1.25);
  }

  /** The courier's paw steals a roll. */
  private taste() {
    const { arm, bowl } = this;
    const roll = bowl.child('卷')!.children.at(-1)!;
    const { x, y } = roll.inSpaceOf(arm.parent!);
    run(
      arm,
      set({ active: true, x: x + 700, y }),
      to(0.35, { x: x + 176 }, sineOut),
      wait(0.1),
      call(() => {
        stop(roll);
        roll.moveInto(arm);
        roll.scale *= bowl.scale;
        roll.zIndex = -1;
        Lite.audio.playAudio('喵');
      }),
      by(0.5, { x: 640 }, cubicIn),
      hide,
    );
  }
}
