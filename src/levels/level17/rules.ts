// Paper B: the sums of the holiday homework once more, but while you think somebody changes the sign.

import { backOut, by, draw, inTurn, type Node, run, type Sprite, set, stop, to } from '../../engine';
import { MINUS, type Operator, PLUS, type Question, signPicture, TIMES } from '../../gameform/script/quiz/questions';
import { SumsMap } from '../../gameform/script/quiz/SumsMap';
import { view_main } from '../../gameform/script/quiz/view_main';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

export class levelMap17 extends SumsMap {}

/** Honey-coloured chalk. */
const CHANGED = 0xffd25c;
/** Two digits times two digits, thirty times: a minute would not do. */
const HARD = { level: 50, time: 600 };
/** How far below its place the cat's arm waits. */
const BELOW = 650;

export class view_main16 extends view_main {
  /** The cat's arm; it reaches up to the sign. */
  arm!: Node;
  /** The sign that has taken the place of the first one. */
  private _changeSign: Operator | null = null;
  /** The question keeps the sign that it has. */
  private _cutRandom = false;
  /** After a video every second question keeps its sign. */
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

  /** The sign changes at once, or in one or two seconds. */
  private randomTime() {
    if (this._downProb && draw(100) < 50) return;
    const seconds = draw(3);
    if (seconds === 0) return this.cutResult();
    // A change that is still to come comes when it was to come, whatever the question is by then.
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
    // What was written was meant for the old question.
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

  /** Whoever has answered is spared. */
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

  /** Points of a hundred. */
  protected override finalValue() {
    return Math.max(0, 100 - 5 * this._failureTime);
  }
}

/** Another sign, one that takes nothing from less than itself. */
export function getSignFromArray({ a, operator, b }: Question): Operator {
  const others = [MINUS, PLUS, TIMES].filter((sign) => sign !== operator && (sign !== MINUS || a >= b)) as Operator[];
  return others[draw(others.length)]!;
}
