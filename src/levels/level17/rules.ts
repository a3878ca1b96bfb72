// The player solves the sums of an exam on a blackboard, while a cat changes their signs.

import { backOut, by, draw, inTurn, type Node, run, type Sprite, set, stop, to } from '../../engine';
import { MINUS, type Operator, PLUS, type Question, signPicture, TIMES } from '../../gameform/script/quiz/questions';
import { SumsMap } from '../../gameform/script/quiz/SumsMap';
import { view_main } from '../../gameform/script/quiz/view_main';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

export class levelMap17 extends SumsMap {}

/** The colour of a changed sign: honey-coloured chalk. */
const CHANGED = 0xffd25c;
/** The hard version has numbers up to 49. A minute would not be enough for thirty of these sums. */
const HARD = { level: 50, time: 600 };
/** How far below its final position the cat's arm waits. */
const BELOW = 650;

export class view_main16 extends view_main {
  /** The cat's arm. It reaches up to the sign. */
  arm!: Node;
  /** The sign that the cat has put in place of the original one. Null if the cat has not changed the sign. */
  private _changeSign: Operator | null = null;
  /** True when the sign of the current question can no longer change. */
  private _cutRandom = false;
  /** Whether the player has watched a video to get more time. The cat then changes the sign only half as often. */
  private _downProb = false;
  private isArmed = false;
  private armAt = 0;

  protected override diffcultBtn() {
    this.levelLayer.active = false;
    this._level = HARD.level;
    this._levelTime = this._gamedTime = HARD.time;
    this.gameStart();
  }

  protected override begin() {
    super.begin();
    this.randomTime();
  }

  protected override get question(): Question | undefined {
    const question = super.question;
    return question && this._changeSign !== null ? { ...question, operator: this._changeSign } : question;
  }

  // ---- the change

  /** Changes the sign at once, or after one or two seconds. If `_downProb` is true, the sign may also stay. */
  private randomTime() {
    if (this._downProb && draw(100) < 50) return;
    const seconds = draw(3);
    if (seconds === 0) return this.cutResult();
    // Schedule only one change at a time. If the player answers earlier, the change applies to the next question.
    if (this.isArmed) return;
    this.isArmed = true;
    this.scheduleOnce(() => {
      this.isArmed = false;
      this.cutResult();
    }, seconds);
  }

  private cutResult() {
    const { question, row } = this;
    if (!question || !row || this._cutRandom || this._changeSign !== null) return;
    if (this.isAnswered) return this.judged();
    this._changeSign = getSignFromArray(question);
    // The written digits belong to the old question.
    this.clear();
    const sign = row.child('operator') as Sprite;
    sign.wear(signPicture(this._changeSign)).color = CHANGED;
    Lite.audio.playAudio('换符号');
    run(sign, set({ scale: 0 }), to(0.3, { scale: 1.25 }, backOut), to(0.15, { scale: 1 }));
    this.reach();
  }

  private reach() {
    const { arm } = this;
    const y = this.armAt - BELOW;
    stop(arm);
    run(
      arm,
      set({ active: true, y, angle: 0 }),
      by(0.14, { y: BELOW }),
      inTurn(to(0.08, { angle: 5 }), to(0.1, { angle: -4 })),
      to(0.3, { y, angle: 0 }),
    );
  }

  override onLoad() {
    this.armAt = this.arm.y;
    this.arm.y -= BELOW;
    super.onLoad();
  }

  /** After an answer, the cat leaves the sign of this question alone. */
  protected override judged() {
    if (this._changeSign === null) this._cutRandom = true;
  }

  protected override gameSuccess() {
    super.gameSuccess();
    this._changeSign = null;
    this._cutRandom = true;
  }

  protected override sheetMoved() {
    this._cutRandom = false;
    this.randomTime();
  }

  // ---- time and score

  protected override timeOver() {
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, false);
    this.offerTime(60);
  }

  protected override addTime(seconds: number) {
    super.addTime(seconds);
    this._downProb = true;
  }

  /** Returns the points, at most 100. */
  protected override finalValue() {
    return Math.max(0, 100 - 5 * this._failureTime);
  }
}

/** Returns a different sign that does not lead to a negative result. */
export function getSignFromArray({ a, operator, b }: Question): Operator {
  const others = [MINUS, PLUS, TIMES].filter((sign) => sign !== operator && (sign !== MINUS || a >= b)) as Operator[];
  return others[draw(others.length)]!;
}
