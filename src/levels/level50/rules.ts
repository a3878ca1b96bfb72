// The player cleans a crayfish and pulls out its vein, and then cooks ten crayfish by a recipe.

import {
  backOut,
  by,
  call,
  clock,
  cubicIn,
  curveTo,
  fadeIn,
  forever,
  hide,
  inTurn,
  type Node,
  pop,
  run,
  set,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  wait,
  world,
} from '../../engine';
import { levelStepMap, type ToolRow } from '../../gameform/script/bench/levelStepMap';
import type { Step, Work } from '../../gameform/script/bench/steps';
import { drags } from '../../gameform/script/guide/pointing';
import { levelItem } from '../../gameform/script/item/levelItem';
import { type Ending, PLAIN_ENDING } from '../../gameform/script/level/ending';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';

/**
 * The vein comes out by itself once the player has pulled it this far, up or down. Until then, part of it is still in
 * the flesh, so it never lies loose on the shell.
 */
const PULLED = 120;

/**
 * The vein is pulled out lengthwise, in as many pulls as the player likes. If the player lets go halfway, the vein
 * stays where it is, even if a button covers it.
 */
class Vein extends levelItem<levelMap50> {
  override inHand = { scale: 1 };
  override keepsGrip = true;
  private readonly loop = new LoopSound();

  protected override canMove() {
    return this.map.isAt('虾线');
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.loop.start('去虾线');
  }

  override onTouchMove(touch: Touch) {
    const { node } = this;
    const { x } = node;
    super.onTouchMove(touch);
    node.x = x;
    if (Math.abs(this.way) >= PULLED) this.comeOut();
  }

  /** How far the vein has been pulled up, or, if negative, down. */
  private get way() {
    return this.node.inSpaceOf(this.parentNode!).y - this.initPos.y;
  }

  protected override wayToRest() {
    return null;
  }

  private comeOut() {
    const { node } = this;
    this.letGo();
    this.isAway = true;
    this.loop.stop();
    run(
      node,
      by(0.5, { y: Math.sign(this.way) * world.view.height }, cubicIn),
      call(() => this.report(true)),
    );
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.loop.stop();
  }

  protected override dropped() {
    this.map.showDue('hop');
  }

  override onDisable() {
    super.onDisable();
    this.loop.stop();
  }
}

/**
 * While the crayfish are due, a touch this close to one still picks it up. Several have to be carried, and time is
 * short.
 */
const NEAR_UNITS = 110;

/** Some players tap the knob several times. A tap that follows the previous one within this time is no mistake. */
const QUICK_TAP_SECONDS = 0.5;

const SHELF = ['油', '老抽', '料酒', '十三香', '生抽', '啤酒', '葱', '蒜', '姜', '辣椒', '小龙虾'];

const SEASONINGS = ['老抽', '料酒', '十三香', '生抽'];

export class levelMap50 extends levelStepMap {
  cat!: Node;

  /** Returns the action of a bottle that has reached the pot: it pours by itself. */
  private readonly pour = (bottle: Node) => {
    const pot = this.named('锅口')[0]!.inSpaceOf(bottle.parent!);
    return inTurn(to(0.2, { x: pot.x + 120, y: pot.y + 130, angle: 120 }), wait(0.45));
  };

  private poured(tool: string, ...shows: string[]): Work {
    return { tool, touches: '锅口', acts: this.pour, shows };
  }

  /** Returns the task of adding a seasoning. Each makes the broth darker, and 十三香 also adds spices that float on it. */
  private seasoned(tool: string): Work {
    const after = () => {
      const [broth] = this.named('锅里酱');
      const before = broth!.active ? broth!.opacity : 0;
      run(broth!.set({ active: true, opacity: before }), to(0.4, { opacity: before + 255 / SEASONINGS.length }));
      if (tool === '十三香') run(this.named('锅香')[0]!.set({ active: true }), pop());
    };
    return { tool, touches: '锅口', acts: this.pour, after };
  }

  /** Ticks the next line of the recipe. */
  private readonly tick = () => {
    const next = this.named('勾').find(({ active }) => !active);
    if (next) run(next.set({ active: true }), pop());
  };

  override readonly steps: Step[] = [
    { tool: '水枪', wipes: ['泥'], left: 5, part: '水槽', tray: ['水枪', '刷子', '剪刀'] },
    { tool: '刷子', wipes: ['苔'], left: 5 },
    {
      tool: '剪刀',
      paints: ['开背'],
      seen: 95,
      before: () => run(this.named('剪线')[0]!.set({ active: true }), fadeIn()),
      hides: ['剪线'],
      shows: ['虾线'],
    },
    {
      name: '虾线',
      things: 1,
      before: () => this.beckon(this.named('虾线')[0]!, drags({ x: 0, y: 220 })),
    },
    {
      name: '点火',
      taps: '开关',
      part: '灶台',
      tray: SHELF,
      shows: ['火'],
      before: () => run(this.showItemNode.child('右盘')!.set({ active: true }), pop()),
      after: () => this.turn('燃气灶', -90),
    },
    { ...this.poured('油', '锅里油'), after: () => this.sizzle() },
    { tool: '小龙虾', places: '锅虾', after: this.tick },
    { all: ['葱', '蒜', '姜', '辣椒'].map((tool) => ({ tool, places: `锅${tool}` })), after: this.tick },
    { all: SEASONINGS.map((tool) => this.seasoned(tool)), after: this.tick },
    { ...this.poured('啤酒', '锅里啤酒'), after: this.tick },
    { tool: '锅盖', places: '盖上', tray: [...SHELF, '锅盖'], after: () => this.simmer() },
    { name: '关火', taps: '开关', hides: ['火'], after: () => this.serve() },
  ];

  override readonly tools: Record<string, ToolRow> = {
    水枪: { sound: '水枪冲洗', always: true, effect: 'ef_shuiqiang', effectAngle: 180, effectScale: 0.8 },
    刷子: { sound: '清洁刷' },
    剪刀: { angle: 30, sound: '切开' },
    ...Object.fromEntries(
      ['油', '老抽', '料酒', '生抽', '啤酒'].map((name) => [name, { sound: '倒茶', working: '流', resting: '盖子' }]),
    ),
    十三香: { sound: '倒粉状', working: '流', resting: '盖子' },
    ...Object.fromEntries(['葱', '蒜', '姜', '辣椒', '小龙虾', '锅盖'].map((name) => [name, {}])),
  };

  override readonly ending: Ending = {
    ...PLAIN_ENDING,
    winSounds: ['变干净', '收纳成功'],
    effect: { name: 'ef_ganjing' },
  };
  override readonly wearsOut = true;
  override readonly brush = 170;
  /** The scissors open a strip that is wider than the back, so a cut that is slightly off still opens all of it. */
  override readonly brushes = { 开背: { width: 170, height: 70 } };
  private boiling = 0;
  private lastTap = Number.NEGATIVE_INFINITY;

  protected override setUpItems() {
    super.setUpItems();
    this.adopt(this.roleNode.find('虾线')!, Vein);
    for (const friend of this.things.filter(({ name }) => name === '小龙虾')) {
      const { reach } = friend;
      friend.reach = () => {
        const usual = reach!();
        return usual && this.jobsOf('小龙虾').length ? NEAR_UNITS : usual;
      };
    }
    // Turning off the fire in the middle of the recipe is a mistake.
    const knob = this.roleNode.find('开关')!;
    knob.on(TOUCH_END, () => {
      const isRepeated = clock.play - this.lastTap < QUICK_TAP_SECONDS;
      this.lastTap = clock.play;
      if (!isRepeated && !this.jobs.some(({ work }) => work.taps === '开关')) this.onErrorGameOver();
    });
    // The player may also turn the knob: the finger is then lifted beside it.
    knob.on(TOUCH_CANCEL, () => {
      this.lastTap = clock.play;
    });
  }

  /** After the player has carried a crayfish to the pot, another one jumps after it. */
  override placed(spot: Node) {
    const isWaiting = ({ name, state, parent }: Node) =>
      name === '小龙虾' && parent === this.showItemNode && !state.isOver;
    const friend = spot.name === '锅虾' && this.things.find(isWaiting);
    const place = this.named('锅虾').find(({ active }) => !active);
    if (!friend || !place) return;
    friend.state.isOver = friend.state.tss!.isAway = true;
    const goal = place.children[0]!.inSpaceOf(friend.parent!);
    const above = { x: goal.x, y: Math.max(goal.y, friend.y) + 160 };
    run(friend, curveTo(0.4, friend.position, above, goal), hide);
    run(place.set({ active: true, scale: 0 }), wait(0.4), pop());
  }

  private turn(sound: string, angle: number) {
    Lite.audio.playAudio(sound);
    run(this.named('开关')[0]!, to(0.2, { angle }, backOut));
  }

  private sizzle() {
    this.tick();
    this.boiling = Lite.audio.playAudio('烹饪', true);
  }

  /** Lets the pot steam and rattle under its lid. */
  private simmer() {
    this.tick();
    for (const steam of this.named('冒气')) steam.active = true;
    run(
      this.named('盖上')[0]!,
      wait(0.4),
      forever(inTurn(to(0.07, { angle: 2 }), to(0.14, { angle: -2 }), to(0.07, { angle: 0 }), wait(0.2))),
    );
  }

  private serve() {
    this.turn('燃气灶关', 0);
    Lite.audio.stopSound(this.boiling);
    for (const part of this.part.children) part.active = false;
    for (const name of ['装盘', '冰啤酒'])
      for (const part of this.named(name))
        run(part, set({ active: true, scale: 0.6 }), to(0.35, { scale: 1 }, backOut));
    this.showItemNode.active = false;
    run(this.cat, to(0.6, { y: -60 }, backOut));
  }
}
