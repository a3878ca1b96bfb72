// What prepares the others: held over something for a second, or let go there, a ham strikes it, and a yogurt is poured.

import { call, clock, meet, type Node, run, sineIn, sineInOut, type Touch, to, wait } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { highlight } from '../../gameform/script/level/highlight';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import type { levelPutItem70 } from './packing';
import type { levelMap70 } from './rules';

/** Over the same thing. */
const HOLD_SECONDS = 1;
/** What would be a waste waits longer, while something else says: me first! */
const DOUBT_SECONDS = 2.2;

interface Goal {
  node: Node;
  act: () => void;
  isTooEarly?: boolean;
}

abstract class Helper extends levelItem<levelMap70> {
  override inHand = { scale: 1 };
  override tapped = () => {
    Lite.audio.playAudio('btnClick');
    this.node.angle = this.initAngle = this.turned(this.initAngle);
  };
  private over: Node | null = null;
  private since = 0;

  /** What it can be used on now. */
  protected abstract get goals(): Goal[];

  /** How it lies after a tap. */
  protected abstract turned(angle: number): number;

  /** What would have to come out of the box first. */
  protected abstract get packed(): levelPutItem70;

  protected override canMove() {
    return !this.map.isBusy && super.canMove();
  }

  private get goal() {
    return this.goals.find(({ node }) => meet(this.node, node));
  }

  /** What it is for at the moment. */
  private get due(): Node | undefined {
    return this.goals.find(({ isTooEarly }) => !isTooEarly)?.node;
  }

  override get destination() {
    return this.due?.inSpaceOf(this.node.parent!) ?? null;
  }

  /** Whoever takes it up sees what it is for. */
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const { due } = this;
    if (due) highlight(due, () => this.isHeld);
    else if (this.packed.isLaid) hop(this.packed.node);
  }

  override update() {
    if (!this.isHeld) return;
    const { goal } = this;
    if (goal?.node !== this.over) this.since = clock.play;
    this.over = goal?.node ?? null;
    if (!goal) return;
    // It is about to happen.
    if (!goal.isTooEarly) this.node.angle = this.initAngle + 5 * Math.sin(clock.play * 30);
    if (clock.play - this.since <= (goal.isTooEarly ? DOUBT_SECONDS : HOLD_SECONDS)) return;
    this.over = null;
    this.letGo();
    goal.act();
  }

  override onTouchEnd(touch: Touch) {
    const { goal } = this;
    if (goal && !goal.isTooEarly && this.hasMoved(touch)) goal.act();
    else super.onTouchEnd(touch);
  }

  protected override dropped() {
    const { packed } = this;
    // Nothing is prepared in the box: it comes out, and waits where it lay.
    if (packed.isLaid && meet(this.node, packed.node)) packed.comeOut();
    this.goHome();
  }

  /** By itself from here to there; nothing else can be touched meanwhile. */
  protected comeHome() {
    this.drop();
    this.goHome();
    this.map.isBusy = false;
  }

  protected useUp() {
    this.isPutOver = true;
    this.node.active = false;
  }
}

export class Hammer extends Helper {
  protected override turned(angle: number) {
    return angle === 90 ? 0 : 90;
  }

  protected override get packed() {
    return this.map.phone;
  }

  protected override get goals(): Goal[] {
    const { map } = this;
    const { phone, cookie } = map;
    const isTooEarly = !map.isCookieBroken;
    const goals: Goal[] = [];
    if (isTooEarly) goals.push({ node: cookie, act: () => this.strike(cookie, () => map.breakCookie()) });
    if (!map.isSmashed && !phone.isLaid) goals.push({ node: phone.node, act: () => this.smash(), isTooEarly });
    return goals;
  }

  /** Up, and down on it. */
  private strike(goal: Node, then: () => void) {
    const { node, map } = this;
    map.isBusy = true;
    const { x, y } = goal.inSpaceOf(node.parent!);
    run(
      node,
      to(0.3, { x: x + 96, y: y + 40, angle: 0 }, sineInOut),
      to(0.7, { angle: -56 }, sineInOut),
      to(0.12, { angle: 16 }, sineIn),
      call(then),
      wait(0.25),
      call(() => this.comeHome()),
    );
  }

  private smash() {
    const { map } = this;
    const isTooEarly = !map.isCookieBroken;
    this.strike(map.phone.node, () => {
      map.smashPhone(isTooEarly);
      this.scheduleOnce(() => this.useUp(), 0.3);
    });
  }
}

export class Yogurt extends Helper {
  protected override turned(angle: number) {
    return (angle + 90) % 360;
  }

  protected override get packed() {
    return this.map.dish;
  }

  protected override get goals(): Goal[] {
    const { dish } = this.map;
    return dish.isLaid ? [] : [{ node: dish.node, act: () => this.pour() }];
  }

  private pour() {
    const { node, map } = this;
    map.isBusy = true;
    const { x, y } = map.dish.node.child('targetsuannai')!.inSpaceOf(node.parent!);
    run(
      node,
      to(0.3, { x: x - 60, y: y + 84, angle: 0 }, sineInOut),
      to(0.7, { angle: -112 }, sineInOut),
      call(() => {
        Lite.audio.playAudio('倒茶');
        map.pourYogurt();
      }),
      wait(0.7),
      call(() => {
        this.comeHome();
        this.useUp();
      }),
    );
  }
}

/** Only crumbs go into the yogurt; there they stay. */
export class Crumbs extends levelItem<levelMap70> {
  protected override canMove() {
    return !this.isPutOver && !this.map.isBusy;
  }

  override firstMissing() {
    const { map } = this;
    if (this.isPutOver) return null;
    return map.isCookieBroken ? (map.isPoured ? null : map.thing('suannai')) : map.thing('ham');
  }

  /** What has to come first is shown when it lies down again: in the hand it would be taken there. */
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    if (!this.firstMissing()) highlight(this.map.dish.node, () => this.isHeld);
  }

  protected override dropped() {
    const { node, map } = this;
    const dish = map.dish.node;
    const first = this.firstMissing();
    if (!meet(node, dish) || first) {
      this.goHome();
      if (first) this.callFor(first);
      return;
    }
    const place = dish.child('碎')!;
    node.moveInto(dish);
    node.set({ ...place.position, angle: 0 });
    this.isPutOver = true;
    Lite.audio.playAudio('物品吸附音效');
  }

  /** The helper lies on a bright disc until it is taken, and its likeness shows what it does. */
  private callFor(helper: Node) {
    highlight(helper, () => this.firstMissing() === helper);
    this.map.showDue();
  }
}
