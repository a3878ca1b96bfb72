// The player finishes the picture of a cat: pieces of cut paper go where the pencil sketch shows them, then a brush
// paints the face. The finished cat wakes up and plays.

import {
  backOut,
  by,
  call,
  hide,
  inTurn,
  isMoving,
  type Node,
  run,
  set,
  show,
  sineInOut,
  sineOut,
  type Touch,
  to,
  turnTo,
  wait,
  within,
} from '../../engine';
import type { Rules } from '../../gameform/script/item/levelItem';
import { levelItem } from '../../gameform/script/item/levelItem';
import { anchorInside, closerThan, type Hit, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import { PLAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import type { LevelItemData, LevelMapData } from '../../gameform/script/records';
import { Lite } from '../../script/framework/Lite';
import { TIP } from './places';

/** Scale of loose pieces. There are many, so they are smaller than in the finished picture. */
export const LOOSE = 0.62;

/** Maximum distance at which the brush paints a stroke, or a small piece snaps into its place. */
const NEAR = 50;
const isNear = closerThan(NEAR);
const isWithin = anchorInside(0.7);
/** A piece also fits if its middle is well inside its place. So large pieces may be farther away than `NEAR`. */
const fits: Hit = (piece, place) => isNear(piece, place) || isWithin(piece, place);

const DRYING_SECONDS = 2;
/** How long the cat plays before the ending. */
const GAME_SECONDS = 3.2;

const GUIDE = 70;

/** An ear. It fits on either side of the head, and is mirrored if it is not on its own side. */
class Ear extends levelPutItem<levelMap19> {
  protected override lieOn(place: Node) {
    super.lieOn(place);
    if (place.name !== this.node.name) this.node.scaleX = -1;
  }
}

export class InkBrush extends levelItem<levelMap19, Partial<LevelItemData>> {
  override inHand = { scale: 1 };
  /** Whether everything is painted. */
  isDone = false;

  /** Lets the player also grab the brush slightly beside its handle. */
  override onLoad() {
    super.onLoad();
    const long = Math.hypot(TIP.x, TIP.y);
    this.node.hitTest = ({ x, y }) => {
      const along = (x * TIP.x + y * TIP.y) / long;
      return Math.abs(along) < long + 10 && Math.abs(x * TIP.y - y * TIP.x) / long < 34;
    };
  }

  protected override canMove() {
    return !this.isDone;
  }

  /** All the paper has to be in place before the player can paint, and again after the last stroke. */
  override firstMissing() {
    const { isPainting, unpainted, nextPiece } = this.map;
    return isPainting && unpainted.length ? null : nextPiece;
  }

  override get destination() {
    const [next] = this.map.unpainted;
    return next ? this.withTipAt(next) : null;
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    if (!this.map.isPainting) return;
    const tip = this.node.child('trigger')!;
    for (const stroke of this.map.unpainted) {
      const { x, y } = tip.inSpaceOf(stroke.parent!);
      if (Math.hypot(x - stroke.x, y - stroke.y) < NEAR) this.paint(stroke);
    }
  }

  protected override dropped() {
    const missing = this.firstMissing();
    if (missing && this.map.isOnPage(this.node)) meFirst(this, missing);
  }

  private paint(stroke: Node) {
    Lite.audio.playAudio('毛笔');
    stroke.parent = this.map.showItemNode;
    stroke.set({ active: true, opacity: 0 });
    this.map.showGuides();
    run(
      stroke,
      to(DRYING_SECONDS, { opacity: 255 }, sineOut),
      call(() => this.report(true)),
    );
    this.map.finish();
  }

  /** The brush goes back to the ink. */
  rest() {
    this.isDone = true;
    run(this.node, to(0.3, { ...this.map.endPosNode.position, angle: 0 }, sineInOut));
  }
}

const swing = (angle: number, seconds = 0.5) => turnTo(seconds, angle, sineInOut);
const squeeze = (scaleY: number) => to(0.4, { scaleY }, sineInOut);

export class levelMap19 extends levelMap {
  /** The pencil sketch, which shows where the paper belongs. */
  sketch!: Node;
  /** All ink strokes. */
  strokes!: Node[];
  /** Faint copies of the strokes, in the same order. */
  guides!: Node[];
  /** Where the brush lies at the end. */
  endPosNode!: Node;
  /** The finished picture, which replaces the items after the win. Its paw, its tail and its ball of wool can move. */
  finallyNode!: Node;
  catPawNode!: Node;
  tail!: Node;
  hairballNode!: Node;
  /** The painted mouth. */
  meowNode!: Node;
  /** The open mouth, which replaces the painted one when the cat meows. */
  mouthNode2!: Node;
  /** The arm of the real cat. */
  thief!: Node;

  override readonly ending = { ...PLAIN_ENDING, hops: false };
  override readonly rest = GAME_SECONDS;

  private readonly rules: Rules<levelPutItem> = {
    hits: fits,
    inHand: { scale: 1 },
    loose: { scale: LOOSE },
    putDepth: 'as the place',
    isPutOverCanMove: true,
  };

  override readonly items = [
    row('画笔', InkBrush),
    row('耳', Ear, this.rules).into('耳'),
    row('', levelPutItem, this.rules),
  ];

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.showGuides();
    this.schedule(this.steal, 7);
  }

  protected override counted() {
    this.showGuides();
  }

  isOnPage(node: Node) {
    return within(node, this.areaNode!, this.areaNode!);
  }

  private readonly isPainted = (stroke: Node) => stroke.parent === this.showItemNode;

  get unpainted() {
    return this.strokes.filter((stroke) => !this.isPainted(stroke));
  }

  /** Whether all the paper is in place, so that the player can paint. */
  get isPainting() {
    return this.itemNumCur >= this.itemNumTotal - this.strokes.length;
  }

  get nextPiece() {
    return this.things.find(({ state: { tss } }) => tss instanceof levelPutItem && !tss.isPutOver) ?? null;
  }

  showGuides() {
    this.guides.forEach((guide, i) => {
      const isShown = this.isPainting && !this.isPainted(this.strokes[i]!);
      if (isShown && !guide.active) run(guide.set({ active: true, opacity: 0 }), to(0.4, { opacity: GUIDE }));
      else guide.active = isShown;
    });
  }

  override get dueThings() {
    return this.isPainting && this.unpainted.length ? [this.thing('画笔')!] : super.dueThings;
  }

  /** The real cat reaches for the ball of wool. */
  private readonly steal = () => {
    const { thief } = this;
    if (isMoving(thief) || !this.isPlaying) return;
    const pat = inTurn(by(0.12, { angle: 9 }, sineInOut), by(0.12, { angle: -9 }, sineInOut));
    run(thief, by(0.5, { y: 130 }, sineOut), wait(0.4), pat, pat, wait(0.5), by(0.4, { y: -130 }, sineInOut));
  };

  /** Wins the level as soon as all is placed and painted. The last ink may still have to dry. */
  finish() {
    if (!this.unpainted.length && !this.nextPiece) this.winIn(DRYING_SECONDS + GAME_SECONDS);
  }

  protected override winning() {
    this.scheduleOnce(() => this.wakeUp(), this.strokes.some(isMoving) ? DRYING_SECONDS : 0);
  }

  /** The finished cat plays before the ending. */
  private wakeUp() {
    const { showItemNode, finallyNode, catPawNode, hairballNode, tail } = this;
    this.each((item) => item.leaveHand());
    this.thing('画笔')!.getComponent(InkBrush)!.rest();
    finallyNode.active = true;
    // The finished picture replaces the items. Only the brush stays, since it is still moving.
    for (const node of showItemNode.children) node.active = node.name === '画笔';
    run(this.sketch, to(0.1, { opacity: 0 }));
    run(tail, ...[14, -6, 14, -6, 14, 0].map((angle) => swing(angle, 0.7)));
    run(catPawNode, wait(1), swing(8, 0.3), swing(-10), swing(8), swing(-10), swing(8), swing(-15));
    const sound = (name: string) => call(() => Lite.audio.playAudio(name));
    const bounce = inTurn(sound('拍球'), squeeze(0.9), squeeze(1), wait(0.2));
    run(
      hairballNode,
      ...[wait(1.4), bounce, bounce, squeeze(0.85), to(0.05, { scaleY: 1 }), sound('滚走')],
      call((ball) => run(ball.child('毛线球')!, by(0.9, { angle: -420 }, sineOut))),
      by(0.9, { x: 760 }, sineOut),
      hide,
      call(() => this.meow()),
    );
  }

  /** The cat meows because its ball has rolled away. */
  private meow() {
    Lite.audio.playAudio('喵');
    this.meowNode.active = false;
    for (const node of this.mouthNode2.children) run(node, show, set({ scale: 0.3 }), to(0.25, { scale: 1 }, backOut));
    this.mouthNode2.active = true;
  }
}
