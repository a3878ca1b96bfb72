// Tools and items that need their own class: the spatula, the brush for the tube, the glass and the beaker, the frozen
// mould, and the rubber coat.

import {
  backOut,
  by,
  cubicIn,
  distance,
  hide,
  inTurn,
  type Node,
  type Point,
  repeat,
  run,
  sineInOut,
  sineOut,
  type Touch,
  to,
  together,
} from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { Job } from '../../gameform/script/bench/steps';
import { levelItem } from '../../gameform/script/item/levelItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap78 } from './rules';

/** Lets a piece pop up at its own scale. */
function appear(piece: Node) {
  const { scale } = piece;
  run(piece.set({ active: true, scale: scale * 0.5 }), to(0.25, { scale }, backOut));
}

/**
 * The spatula. It carries the stump of the old lipstick to the glass, one scoop at a time. A scoop stays on the spatula
 * even if the player lets go.
 */
export class Spatula extends levelScratchToolItem<levelMap78> {
  private get load(): Node {
    return this.node.child('所取')!;
  }

  /** The stump and the glass. If the spatula already carries a scoop, only the glass. */
  override get stops() {
    const [job] = this.jobs;
    const source = this.load.active ? [] : this.map.named(job?.work.uses);
    return [...source, this.map.glass];
  }

  protected override does({ work }: Job): boolean {
    const { load, map } = this;
    const [source] = map.named(work.uses);
    if (load.active) {
      if (this.isOn(map.glass)) this.deliver(work.uses!);
    } else if (source!.active && this.isOn(source!, 0.8)) {
      map.breakOff(source!);
      appear(load);
    }
    return false;
  }

  private deliver(name: string) {
    this.load.active = false;
    const [next] = this.map.missingFrom(name);
    appear(next!);
    Lite.audio.playAudio('物品吸附音效');
    if (!this.map.missingFrom(name).length) this.lift();
  }

  protected override isDone({ work }: Job): boolean {
    return !this.map.missingFrom(work.uses!).length;
  }
}

const STROKES = 3;
/**
 * How far the brush has to move inside the tube for one stroke. The direction does not matter. Short moves add up, so
 * it is enough to scrub only where the liquid is.
 */
const STROKE_UNITS = 150;

const SCRUBS = repeat(STROKES, inTurn(by(0.3, { y: -80 }, sineInOut), by(0.3, { y: 80 }, sineInOut)));

/** The brush for the inside of the tube. */
export class TubeBrush extends levelScratchToolItem<levelMap78> {
  private scrubbed = 0;
  /** The last position inside the tube. Null while the brush is outside. */
  private last: Point | null = null;

  override get gesture() {
    return SCRUBS;
  }

  protected override does({ work }: Job): boolean {
    const [tube] = this.map.named(work.uses);
    const at = tube!.toLocal(this.tip.toWorld());
    const isIn = Math.abs(at.x) < tube!.width / 2 && Math.abs(at.y) < tube!.height / 2 + 30;
    this.isWithin = isIn;
    if (!isIn) return false;
    this.map.brushAt(at.y);
    const before = this.done;
    if (this.last) this.scrubbed += distance(this.last, at);
    this.last = at;
    if (this.done > before) this.map.lather(this.done / STROKES);
    if (this.isDone()) this.lift();
    return true;
  }

  private get done() {
    return Math.min(STROKES, Math.floor(this.scrubbed / STROKE_UNITS));
  }

  /** Hides the brush while it is inside the tube. Instead, a copy is visible behind the front of the tube. */
  private set isWithin(isWithin: boolean) {
    this.node.opacity = isWithin ? 0 : 255;
    if (isWithin) return;
    this.map.brushAt(null);
    this.last = null;
  }

  protected override drop() {
    // A brush that was not in the tube keeps its opacity: it is dimmed while it is not due.
    if (!this.node.opacity) this.isWithin = false;
    super.drop();
  }

  protected override isDone() {
    return this.done === STROKES;
  }
}

/** The glass or the beaker. The player can move it only when it is time to pour its contents. */
export class Vessel extends levelScratchToolItem<levelMap78> {
  protected override canMove() {
    return super.canMove() && this.map.jobsOf(this.node.name).length > 0;
  }
}

/** A large item, which keeps its offset from the finger. */
abstract class Grasped extends levelItem<levelMap78> {
  override inHand = { scale: 1 };
  override keepsGrip = true;
}

export const TAKEN_OUT = '取出';
export const PULLED_OFF = '脱模';

/** The frozen mould. If the player has dragged it far enough, it moves to its place on the bench. */
export class FrozenMould extends Grasped {
  protected override canMove() {
    return this.map.isAt(TAKEN_OUT);
  }

  protected override dropped() {
    const { node, initPos } = this;
    const isOut = Math.hypot(node.x - initPos.x, node.y - initPos.y) > node.width * 0.6;
    if (!isOut) return this.goHome();
    Lite.audio.playAudio('物品吸附音效');
    run(node, to(0.2, this.map.mouldPlace, sineOut));
    this.report(true);
  }
}

const LIFT_UNITS = 90;

/** The rubber coat. It comes off upwards. */
export class Coat extends Grasped {
  protected override canMove() {
    return this.map.isAt(PULLED_OFF);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const home = this.node.parent!.toLocal(this.parentNode!.toWorld(this.initPos));
    this.node.set({ x: home.x, y: Math.max(home.y, this.node.y) });
  }

  protected override dropped() {
    const { node, initPos } = this;
    if (node.y - initPos.y <= LIFT_UNITS) return this.goHome();
    Lite.audio.playAudio('戴美瞳');
    run(node, together(by(0.4, { y: 240, angle: 24 }, cubicIn), inTurn(to(0.2, {}), to(0.2, { opacity: 0 }))), hide);
    this.report(true);
  }
}
