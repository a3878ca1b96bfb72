// The ham, the yogurt and the cookie. The ham and the yogurt are helpers: they prepare other items. The ham hits an
// item if the player holds it over that item for a second, or drops it there. The yogurt is poured in the same way.

import { call, clock, meet, type Node, run, sineIn, sineInOut, type Touch, to, wait } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { highlight } from '../../gameform/script/level/highlight';
import { hop } from '../../gameform/script/motions';
import { Lite } from '../../script/framework/Lite';
import type { levelPutItem70 } from './packing';
import type { levelMap70 } from './rules';

/** The ham or yogurt is used on an item after the player has held it over that item for this time. */
const HOLD_SECONDS = 1;
/**
 * Replaces `HOLD_SECONDS` if the player holds the ham over the chocolate before the cookie is broken. This mistake
 * wastes the ham. The longer time helps the player to notice that the cookie is highlighted.
 */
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

  /** The items on which the helper can be used now. */
  protected abstract get goals(): Goal[];

  /** Returns the angle of the helper after a tap. */
  protected abstract turned(angle: number): number;

  /** The item that the helper can prepare only outside the box. */
  protected abstract get packed(): levelPutItem70;

  protected override canMove() {
    return !this.map.isBusy && super.canMove();
  }

  private get goal() {
    return this.goals.find(({ node }) => meet(this.node, node));
  }

  /** The item on which the helper should be used now. */
  private get due(): Node | undefined {
    return this.goals.find(({ isTooEarly }) => !isTooEarly)?.node;
  }

  /** If the item lies in the box, dropping the helper on it takes it out. */
  override get destination() {
    return (this.due ?? this.packed.node).inSpaceOf(this.node.parent!);
  }

  /** Highlights the item on which the ham or yogurt should be used, until the player lets go. */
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
    // The helper shakes before it acts.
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
    // An item cannot be prepared in the box. If it lies there, it goes back to its first position.
    if (packed.isLaid && meet(this.node, packed.node)) packed.comeOut();
    this.goHome();
  }

  /** Ends an action: the helper goes home, and the player can touch items again. */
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

  /** Moves the ham over the item, raises it and strikes. Calls `then` when it hits. */
  private strike(goal: Node, then: () => void) {
    const { node, map } = this;
    map.isBusy = true;
    // Another finger may hold the item.
    goal.state.tss!.leaveHand();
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
    map.dish.leaveHand();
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
        map.dish.comeOut();
        this.comeHome();
        this.useUp();
      }),
    );
  }
}

/**
 * The cookie. First the ham has to break it, and the yogurt has to be in the dish. Then the player puts the crumbs into
 * the dish.
 */
export class Crumbs extends levelItem<levelMap70> {
  protected override canMove() {
    return !this.isPutOver && !this.map.isBusy;
  }

  override firstMissing() {
    const { map } = this;
    if (this.isPutOver) return null;
    return map.isCookieBroken ? (map.isPoured ? null : map.thing('suannai')) : map.thing('ham');
  }

  override get destination() {
    return this.map.dish.node.inSpaceOf(this.node.parent!);
  }

  /**
   * Highlights the dish if the crumbs can go into it.
   *
   * Otherwise, the ham or the yogurt has to be used first. `dropped` highlights this helper, but only after the drag.
   * During the drag, a highlighted item would look like the place for the crumbs.
   */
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

  /** Highlights the helper that is needed first, and demonstrates what it does. */
  private callFor(helper: Node) {
    highlight(helper, () => this.firstMissing() === helper);
    this.map.showDue('move');
  }
}
