// The cue. The player pulls it back from the white ball and releases it. The farther back, the harder the shot.

import {
  angleBetween,
  call,
  clock,
  distance,
  inTurn,
  type Node,
  type Point,
  polar,
  run,
  sineOut,
  stop,
  type Touch,
  to,
} from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Solid } from '../../gameform/script/physics/Solid';
import { Lite } from '../../script/framework/Lite';
import { firstMeeting, glance, leadsToPocket } from './aim';
import { ball } from './ball';
import type { levelMap34 } from './rules';
import { RADIUS } from './table';

/** The greatest distance between the finger and the tip of the cue. */
const REACH = 130;
/** A thumb that rests on the cue slips by less than this. */
const SLIP = 40;
/** This close to the white ball, a shorter pull is a shot, too: there may be no room for a longer one. */
const CLOSE = 200;
/**
 * While a finger lifts, it rolls: by less than `way`, and for less than `seconds`. A finger that moved by more than
 * `still` in the same time before that is still aiming.
 */
const ROLL = { way: 25, seconds: 0.1, still: 6 };
/** Aiming lines that are shorter than this are hidden. */
const SHORT = 12;
/** How far behind the white ball the guiding hand releases the cue. Such a gentle shot is safe. */
const GENTLE = 100;
/** Colour that warns of a shot after which the white ball would fall into a pocket. */
const DANGER = 0xff4a3a;
/** Colours of the line by the strength of the shot. */
const STRENGTHS = [
  [330, 0xff8a5c],
  [220, 0xffe27a],
  [0, 0xffffff],
] as const;

export class ballbarItem extends levelItem<levelMap34> {
  /** The picture of the cue, with its origin at the tip. */
  stick!: Node;
  /**
   * The parent of the aiming lines. A dashed line shows the path of the white ball. A picture of the white ball shows
   * where it hits something. Two arrows show where the other ball and the white ball go from there.
   */
  xuxian!: Node;
  ball0!: Node;
  /** Speed of the white ball for each unit between the finger and the ball. */
  _intiVec = 10;

  private hasShot = false;
  /** Whether the finger has pulled the cue. A thumb that rests on it only slips. */
  private isPulled = false;
  /** Where the cue was in the last `2 * ROLL.seconds`, the oldest position first. */
  private trail: (Point & { at: number })[] = [];

  setNode(entity: ball) {
    this.ball0 = entity.node;
  }

  override onEnable() {
    super.onEnable();
    this.xuxian.active = false;
  }

  /** When only the white ball is left on the table, a shot could only lose. */
  protected override canMove() {
    return this.map.dueThings.includes(this.node);
  }

  override onTouchStart(touch: Touch) {
    stop(this.stick);
    this.isPulled = false;
    this.pickUp();
    this.node.scale = 1;
    this.onTouchMove(touch);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.isPulled ||= touch.way >= SLIP * Lite.myGame.view_scale || this.distance < CLOSE;
    this.ballBarAndBall0(false);
  }

  /** Updates the aiming lines in every frame, because the white ball may still be rolling while the player aims. */
  override update() {
    if (!this.isHeld || !this.map.isPlaying) return;
    this.trail = this.trail.filter(({ at }) => at >= clock.play - 2 * ROLL.seconds);
    this.trail.push({ ...this.node.position, at: clock.play });
    this.ballBarAndBall0(false);
  }

  override onTouchEnd(touch: Touch) {
    const { node, initPos, initAngle, stick } = this;
    // A tap or an interrupted touch is not a shot. The last ball may have been potted while the player was aiming.
    if (!this.hasMoved(touch) || !this.isPulled || !this.canMove()) return this.putBack();
    super.onTouchMove(touch);
    // Shoot where the line pointed before the finger began to lift.
    const [first] = this.trail;
    const steady = this.trail.find(({ at }) => at >= clock.play - ROLL.seconds);
    const wasStill = first && steady && distance(first, steady) < ROLL.still;
    if (wasStill && distance(steady, node) < ROLL.way) node.position = steady;
    // A shot straight into a pocket could only lose. Players who just let go of the cue often aim there.
    if (this.isLost) {
      this.map.warn();
      return this.putBack();
    }
    this.ballBarAndBall0();
    this.hasShot = true;
    const from = { ...this.node.position, angle: node.angle };
    const thrust = this.distance - RADIUS;
    this.drop();
    node.set({ ...initPos, angle: initAngle });
    // The shot has happened already. Now show how the cue strikes and returns.
    const { x, y } = node.parent!.toLocal(this.map.view.toWorld(from));
    node.set({ x, y, angle: from.angle });
    run(stick, to(0.05, { x: -thrust }), to(0.3, { x: -REACH }, sineOut));
    run(
      node,
      inTurn(
        to(0.16, {}),
        to(0.3, { ...initPos, angle: initAngle }, sineOut),
        call(() => node.set({ ...initPos, angle: initAngle })),
      ),
    );
  }

  /** Also hides the aiming lines: the white ball may fall into a pocket while the player is already aiming again. */
  protected override drop() {
    super.drop();
    this.xuxian.active = false;
  }

  /** Returns the cue to its first position without a shot. */
  private putBack() {
    this.stick.x = -REACH;
    this.drop();
    this.goHome();
  }

  /**
   * Until the player has made a shot, the guiding hand pulls the cue back from the white ball, in line with the nearest
   * other ball.
   */
  override get destination() {
    const { ball0, node, others } = this;
    if (this.hasShot) return null;
    const nearest = others.sort((a, b) => distance(a, ball0) - distance(b, ball0))[0];
    if (!nearest) return null;
    const back = polar(GENTLE, angleBetween(nearest, ball0));
    return node.parent!.toLocal(ball0.parent!.toWorld({ x: ball0.x + back.x, y: ball0.y + back.y }));
  }

  private get way(): Point {
    const { x, y } = this.ball0.inSpaceOf(this.node.parent!);
    return { x: x - this.node.x, y: y - this.node.y };
  }

  private get distance() {
    return Math.hypot(this.way.x, this.way.y);
  }

  /** Aims at the white ball, and shoots unless `isShot` is false. */
  ballBarAndBall0(isShot = true) {
    const { node, way, distance, xuxian } = this;
    node.angle = angleBetween({ x: 0, y: 0 }, way) - 180;
    this.stick.x = -Math.min(REACH, distance - RADIUS - 5);
    xuxian.active = !isShot;
    if (!isShot) return this.drawLine();
    const white = this.ball0.getComponent(ball)!;
    white.setBall0LinearVec(way.x * this._intiVec, way.y * this._intiVec);
    // A ball that already lies at a cushion bounces off it without a new contact.
    const meeting = firstMeeting(this.ball0, this.direction, this.others);
    white.hasBounced = !meeting.other && meeting.way < RADIUS;
    Lite.audio.playAudio('打桌球');
  }

  /** The balls that the white one can hit. */
  private get others() {
    const { ball0 } = this;
    return ball0.parent!.children.filter((other) => other !== ball0 && other.getComponent(Solid)?.isSolid);
  }

  /** The direction of the shot. Its length is 1. */
  private get direction(): Point {
    const { way, distance } = this;
    return { x: way.x / distance, y: way.y / distance };
  }

  /** Whether the white ball would roll straight into a pocket. If it first bounces off a cushion, it cannot fall. */
  private get isLost() {
    const { ball0, direction, others } = this;
    const { way, other } = firstMeeting(ball0, direction, others);
    return !other && leadsToPocket(ball0, direction, way);
  }

  private drawLine() {
    const { distance, direction, xuxian, ball0 } = this;
    if (distance < 1) return;
    const { way, at, other } = firstMeeting(ball0, direction, this.others);
    const [line, ghost, next, after] = xuxian.children as [Node, Node, Node, Node];
    line.color = STRENGTHS.find(([from]) => distance > from)![1];
    line.set({ x: -distance - RADIUS, width: Math.max(0, way - RADIUS), active: way > RADIUS + SHORT });
    ghost.x = -distance - way;
    ghost.color = this.isLost ? DANGER : 0xffffff;
    const rolls = other && glance(at, other, direction);
    next.active = other !== undefined;
    after.active = Boolean(rolls);
    if (!other) return;
    this.point(next, ghost.x, angleBetween(at, other), RADIUS * 3);
    if (!rolls) return;
    after.color = leadsToPocket(at, rolls) ? DANGER : 0xffffff;
    this.point(after, ghost.x, angleBetween({ x: 0, y: 0 }, rolls), RADIUS * 1.4);
  }

  /** Places an arrow `far` units from the point where the white ball hits another ball. `from`: x of this point. */
  private point(arrow: Node, from: number, direction: number, far: number) {
    const angle = direction - this.node.angle;
    const start = polar(far, angle);
    arrow.set({ x: from + start.x, y: start.y, angle });
  }
}
