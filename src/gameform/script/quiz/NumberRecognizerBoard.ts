// A board on which the player writes digits with a finger, one at a time. Soon after the last stroke of a digit, the
// board reads the digit, emits it, and lets it fade away.

import {
  by,
  Component,
  call,
  clamp,
  distance,
  inTurn,
  type Mask,
  type Node,
  type Point,
  repeat,
  run,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../../engine';
import { LoopSound } from '../../../script/framework/utils/LoopSound';
import { learnWay, readDigit } from './digits/readDigit';

/** Emitted by the board's node when a digit has been read. */
export const RECOGNIZER = 'recognizer';
/** Emit this on the board's node to wipe the board. */
export const CLEAR_BOARD = 'clearNumBoard';

export interface Recognized {
  /** The digit as text. */
  Name: string;
}

/**
 * If the drawing is not the awaited digit, the board waits this long for another stroke, for example to close a "4".
 * Slow writers pause.
 */
const REST_SECONDS = 1;
/** From this likeness on, a drawing is certainly a complete digit. */
const SURE = 0.8;
/**
 * The gap that separates two digits, as a share of the first digit's height. A stroke to the right of a wider gap
 * begins the next digit, even if the first digit looks unfinished.
 */
const GAP = 0.25;
/**
 * A line that is lower than this share of the last digit is not a digit. It is a late part of the last one, such as the
 * bar of a "7" or the flag of a "1".
 */
const LOW = 0.4;
/** The path of a line is at most this many times as long as the distance between its ends. */
const BENT = 1.2;
/** A finger that moves less than this only taps the board or rests on it. It writes nothing. */
const TAP_WAY = 20;
/** A hand that comes down on the board may slip this far. A longer line is written. */
const SLIP = 60;
/** A finger that has written a line keeps the pen while it pauses, but not for longer than this. */
const PAUSE_SECONDS = 0.5;
/** A stroke may begin this far outside of the board. */
const BESIDE = 30;
/** Curves are drawn in pieces of about this length. */
const PIECE = 14;
const SCRIBBLES = repeat(2, inTurn(by(0.15, { x: 50, y: 30 }, sineInOut), by(0.15, { x: -50, y: -30 }, sineInOut)));
/** The pen sound continues for this long after the last movement. */
const HEARD_SECONDS = 0.1;

/** Delay before the board begins to learn how people write digits. By then, the level has appeared. */
const CALM_SECONDS = 1;

function heightOf(points: readonly Point[]) {
  const ys = points.map(({ y }) => y);
  return Math.max(...ys) - Math.min(...ys);
}

function isLine(points: readonly Point[]) {
  const way = points.slice(1).reduce((sum, point, i) => sum + distance(points[i]!, point), 0);
  return way < distance(points[0]!, points.at(-1)!) * BENT;
}

export class NumberRecognizerBoard extends Component {
  /** Masks that show the ink, used in turn: while one digit fades, the next one is written. */
  sheets!: Mask[];
  /**
   * The chalk or pencil that follows the finger. Its anchor is its tip. Its child "dust" is visible while it writes.
   */
  pen!: Node;
  /** The lowest likeness at which a drawing counts as a digit. */
  threshold = 0.5;
  brush = 20;
  /** The sound that loops while the pen moves. */
  sound = '';
  /** Returns the next digit of the right answer, or undefined if the board does not know the answer. */
  awaited = (): string | undefined => undefined;
  private strokes: Point[][] = [];
  /** The height of the last stroke of the last digit. */
  private height = 0;
  /** The finger that writes. */
  private finger: Touch | null = null;
  /** The fingers that may still begin to write. A hand that rests on the board is among them, until a finger writes. */
  private readonly ready = new Set<Touch>();
  private sheet = 0;
  /** The current width of the line: fast lines are thinner. */
  private width = 0;
  /** The current end of the line. */
  private drawn: Point = { x: 0, y: 0 };
  private rest: Point & { angle: number } = { x: 0, y: 0, angle: 0 };
  private quiet = 0;
  /** How long the writing finger has rested. */
  private rested = 0;
  private age = 0;
  private readonly scratching = new LoopSound();

  override onLoad() {
    const { node, pen } = this;
    this.rest = { ...pen.position, angle: pen.angle };
    node.reach = () => BESIDE;
    node.on(TOUCH_START, this.touchDown, this);
    node.on(TOUCH_MOVE, this.follow, this);
    node.on(TOUCH_END, this.lift, this);
    node.on(TOUCH_CANCEL, this.lift, this);
    node.on(CLEAR_BOARD, this.wipe, this);
  }

  override onDisable() {
    this.scratching.stop();
  }

  override update(dt: number) {
    // Prepare for reading digits while the quiz counts down, in small portions that delay no frame.
    if ((this.age += dt) > CALM_SECONDS) learnWay();
    if ((this.quiet += dt) > HEARD_SECONDS) this.scratching.stop();
    this.rested = this.finger?.isResting ? this.rested + dt : 0;
  }

  /** Whether something is written, but not read yet. */
  get isWaiting() {
    return !this.finger && this.strokes.length > 0;
  }

  /** Shows where to write: the pen comes to the middle of the board, moves as if it wrote, and goes back. */
  invite() {
    const { pen, rest } = this;
    if (this.finger) return;
    stop(pen);
    run(pen, to(0.4, { x: 0, y: 0, angle: 0 }, sineInOut), SCRIBBLES, to(0.4, rest, sineInOut));
  }

  // ---- writing

  private touchDown(touch: Touch) {
    this.ready.add(touch);
    // This may become another stroke of the last digit.
    if (this.isWaiting) this.scheduleOnce(this.read, REST_SECONDS);
  }

  /** Gives the pen to a finger that begins to write. A hand that has slipped and now rests has to give it up. */
  private begin(touch: Touch) {
    const point = this.node.toLocal({ x: touch.startX, y: touch.startY });
    if (!this.ready.has(touch) || distance(point, touch.in(this.node)) < TAP_WAY) return;
    // What moves while a finger writes is a hand. It must not write afterwards either.
    if (this.isWriting) return void this.ready.delete(touch);
    if (this.finger?.makesRoomFor(touch)) this.wipe();
    if (this.finger) return;
    this.ready.clear();
    if (this.strokes.length && this.isNextDigit(point)) this.read();
    this.unschedule(this.read);
    this.finger = touch;
    if (!this.strokes.length) this.takeSheet();
    this.strokes.push([point]);
    this.drawn = point;
    this.width = this.brush;
    this.line(point);
    stop(this.pen);
    this.raiseDust(true);
  }

  /** Whether a finger is in the middle of a stroke. A hand that has only slipped is not. */
  private get isWriting() {
    const [stroke] = this.finger ? this.strokes.slice(-1) : [];
    if (!stroke || this.rested >= PAUSE_SECONDS) return false;
    return stroke.some((point) => distance(stroke[0]!, point) > SLIP);
  }

  private follow(touch: Touch) {
    if (touch !== this.finger) this.begin(touch);
    const stroke = this.strokes.at(-1);
    if (touch !== this.finger || !stroke) return;
    const point = touch.in(this.node);
    const last = stroke.at(-1)!;
    const way = distance(last, point);
    if (way < 1) return;
    stroke.push(point);
    this.width += (this.brush * clamp(1.15 - way / 160, 0.7, 1.1) - this.width) * 0.3;
    this.curve(last, { x: (last.x + point.x) / 2, y: (last.y + point.y) / 2 });
    this.pen.set({ ...point, angle: clamp((last.x - point.x) / 3, -8, 8) });
    this.quiet = 0;
    if (this.sound) this.scratching.start(this.sound);
  }

  private lift(touch: Touch) {
    if (this.ready.delete(touch)) this.invite();
    if (touch !== this.finger) return;
    this.putPenAway();
    const last = this.strokes.at(-1)?.at(-1);
    if (!last) return;
    this.line(last);
    const { digit } = this;
    if (digit && digit === this.awaited()) this.read();
    else this.scheduleOnce(this.read, REST_SECONDS);
  }

  /**
   * Whether a stroke that starts at this point begins the next digit. In "42", the player may write the 2 before the 4
   * has been read.
   *
   * To the right of a complete digit, each stroke begins a new digit. An open "4" is not complete yet: a stroke close
   * to its right side may still belong to the 4.
   */
  private isNextDigit({ x }: Point): boolean {
    const points = this.strokes.flat();
    const gap = x - Math.max(...points.map((point) => point.x));
    if (gap < this.brush) return false;
    return gap > heightOf(points) * GAP || (readDigit(this.strokes)?.likeness ?? 0) > SURE;
  }

  /** Draws a curve from the current end of the line to `end`, bent towards `bend`. */
  private curve(bend: Point, end: Point) {
    const start = this.drawn;
    const pieces = Math.ceil((distance(start, bend) + 1) / PIECE) + 1;
    const along = (t: number, axis: 'x' | 'y') =>
      (1 - t) ** 2 * start[axis] + 2 * (1 - t) * t * bend[axis] + t ** 2 * end[axis];
    for (let i = 1; i <= pieces; i++) this.line({ x: along(i / pieces, 'x'), y: along(i / pieces, 'y') });
  }

  private line(end: Point) {
    this.sheets[this.sheet]!.ink!.draw({ from: this.drawn, to: end, brush: this.width });
    this.drawn = end;
  }

  private raiseDust(visible: boolean) {
    const dust = this.pen.child('dust');
    if (dust) dust.active = visible;
  }

  private putPenAway() {
    this.finger = null;
    this.scratching.stop();
    this.raiseDust(false);
    run(this.pen, by(0.12, { y: 16 }), wait(0.1), to(0.3, this.rest, sineInOut));
  }

  // ---- reading

  /**
   * The written digit. If the last one or two strokes are the awaited digit, the strokes before them do not count: they
   * may be a wrong digit, or the late bar of the last "7".
   */
  private get digit(): string | undefined {
    const digits = [0, -2, -1].map((from) => {
      const strokes = this.strokes.slice(from);
      const isLate = heightOf(strokes.flat()) <= this.height * LOW && strokes.every(isLine);
      const reading = isLate ? null : readDigit(strokes);
      return reading && reading.likeness >= this.threshold ? reading.digit : undefined;
    });
    return digits.find((digit) => digit === this.awaited()) ?? digits[0];
  }

  private readonly read = () => {
    const { digit } = this;
    this.height = heightOf(this.strokes.at(-1)!);
    this.wipe();
    if (digit) this.node.emit(RECOGNIZER, { Name: digit } satisfies Recognized);
  };

  /** Lets the written digit fade. A finger in the middle of a stroke has to start again. */
  private wipe() {
    this.unschedule(this.read);
    if (this.finger) this.putPenAway();
    if (!this.strokes.length) return;
    this.strokes = [];
    const sheet = this.sheets[this.sheet]!;
    stop(sheet);
    run(
      sheet,
      to(0.25, { opacity: 0 }),
      call(() => sheet.ink!.clear()),
    );
  }

  private takeSheet() {
    this.sheet = (this.sheet + 1) % this.sheets.length;
    const sheet = this.sheets[this.sheet]!;
    stop(sheet);
    sheet.opacity = 255;
    sheet.ink!.clear();
  }
}
