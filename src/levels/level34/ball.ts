// A billiard ball. Before the game, the player puts it in its place by hand. During the game, only physics moves it.

import { Component, clock, distance, type Point, type Sprite } from '../../engine';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { Solid } from '../../gameform/script/physics/Solid';
import { CONTACT, type Touching } from '../../gameform/script/physics/Space';
import type { LevelItemData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { CLOTH, RADIUS } from './table';

export const CUE_BALL = 0;
export const CAT_BALL = 16;

/**
 * The cat's ball is back on the table when it is dropped in a square around the middle of the table. This is half the
 * width of the square.
 */
const NEAR_TABLE = 500;

/** Contacts that are slower than this cause neither sparks nor a click. */
const SOFTEST = 45;
/** For each minimum speed: the sound of hitting another ball, and the sound of hitting a cushion. */
const CLICKS: [speed: number, ball: string, cushion: string][] = [
  [1300, '碰球重', '碰库重'],
  [420, '碰球中', '碰库轻'],
  [SOFTEST, '碰球轻', ''],
];

/** Minimum seconds between two `CLICKS` sounds, for all balls together. */
const PAUSE = 0.035;
let clicked = 0;

export class ball extends levelPutItem {
  override tilts = false;
  private pickedUp: Point & { scale: number } = { x: 0, y: 0, scale: 1 };

  get _ballName() {
    return Number(this.node.name.replace('ball', ''));
  }

  /** Whether the ball is in its place or in play. The player can no longer pick up such a ball. */
  _putOver = false;

  /** Whether the white ball has hit a cushion since the last shot. */
  hasBounced = false;

  /** Whether the ball can still be potted. The white ball must not be potted. */
  get isLeft() {
    const isFalling = this._putOver && !this.node.getComponent(Solid)!.isSolid;
    return this._ballName !== CUE_BALL && this.node.active && !isFalling;
  }

  override onLoad() {
    super.onLoad();
    this.node.on(CONTACT, this.onContact, this);
  }

  override setData(data: LevelItemData) {
    super.setData(data);
    // Balls without a place in the scene lie in the rack from the start. The cat's ball is the only exception.
    this.isPutOver = this._putOver = this._ballName !== CAT_BALL && !this.map.hideItemNode.child(this.node.name);
    this.setSensor();
  }

  /** Sets whether the ball is a sensor. Only balls that are not sensors roll, bump and fall into pockets. */
  setSensor(on = true) {
    this.node.getComponent(Solid)!.enabled = !on;
  }

  /** Sets the speed in units per second. */
  setBall0LinearVec(x: number, y: number) {
    this.hasBounced = false;
    this.node.getComponent(Solid)!.speed = { x, y };
  }

  /** The guiding hand drags the cat's ball to the middle of the table. */
  override get destination() {
    return this._ballName === CAT_BALL && !this._putOver ? { x: 0, y: 0 } : super.destination;
  }

  protected override canMove() {
    return !this._putOver && super.canMove();
  }

  protected override pickUp() {
    const { x, y, scale } = this.node;
    this.pickedUp = { x, y, scale };
    super.pickUp();
    this.node.scale = scale;
  }

  protected override dropped() {
    if (this._ballName !== CAT_BALL) return super.dropped();
    const { node, pickedUp } = this;
    if (Math.max(Math.abs(node.x), Math.abs(node.y)) >= NEAR_TABLE) {
      node.set(pickedUp);
      return;
    }
    // A ball on the frame could never be played, so it is moved onto the cloth.
    const inside = (value: number, edge: number) => Math.max(-edge, Math.min(edge, value));
    node.set({ x: inside(node.x, CLOTH.x - RADIUS * 3), y: inside(node.y, CLOTH.y - RADIUS * 3) });
    this._putOver = true;
    this.setSensor(false);
    this.report(false, { suohui: true });
  }

  /** A ball in play stays on the cloth, even if litter covers it. */
  protected override goAstray(isAstray = true) {
    super.goAstray(isAstray && !this._putOver);
  }

  /** Puts the ball into the nearest free place. */
  override onHoming() {
    const far = (place: Point) => distance(this.node, place);
    this.data.targetNodeArr.sort((a, b) => far(a) - far(b));
    return super.onHoming();
  }

  protected override placed() {
    this._putOver = true;
    super.placed();
  }

  private onContact({ other, speed }: Touching) {
    const isBall = other.getComponent(ball) !== null;
    if (speed < SOFTEST || (isBall && other.uuid < this.node.uuid)) return;
    const spark = Lite.entity.showEntity('pengzhaung', this.node, { x: 0, y: 0 });
    if (spark) this.scheduleOnce(() => Lite.entity.hideAllEntity('pengzhaung'), 0.5);
    const name = CLICKS.find(([from]) => speed > from)?.[isBall ? 1 : 2];
    if (!name || clock.play < clicked + PAUSE) return;
    clicked = clock.play;
    Lite.audio.playAudio(name);
  }
}

/**
 * Shows how a ball rolls: its mark moves across the ball. When the mark disappears at one edge, it appears again at the
 * opposite edge.
 */
export class Rolling extends Component {
  mark!: Sprite;
  /** Direction of the mark, from the middle of the ball. z points towards the player. */
  private up = { x: 0, y: 0, z: 1 };
  private last: Point | null = null;

  override onEnable() {
    this.last = null;
  }

  override lateUpdate() {
    const { x, y } = this.node;
    const last = this.last ?? { x, y };
    this.last = { x, y };
    const [dx, dy] = [x - last.x, y - last.y];
    const way = Math.hypot(dx, dy);
    // A ball that is carried does not roll.
    if (way < 0.01 || !this.node.getComponent(Solid)?.isSolid) return;
    const { up, mark } = this;
    const [alongX, alongY] = [dx / way, dy / way];
    const along = up.x * alongX + up.y * alongY;
    const turn = way / RADIUS;
    const change = along * (Math.cos(turn) - 1) + up.z * Math.sin(turn);
    const z = up.z * Math.cos(turn) - along * Math.sin(turn);
    const side = z < 0 ? -1 : 1;
    this.up = { x: (up.x + alongX * change) * side, y: (up.y + alongY * change) * side, z: z * side };
    mark.set({
      x: this.up.x * RADIUS * 0.72,
      y: this.up.y * RADIUS * 0.72,
      scale: 0.4 + 0.6 * this.up.z,
      opacity: Math.min(255, 900 * this.up.z),
    });
  }
}
