// An arithmetic quiz: thirty sums in a minute, answered in handwriting.

import {
  backOut,
  by,
  Component,
  call,
  inTurn,
  type Label,
  type Node,
  repeat,
  run,
  set,
  stop,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { starsFor } from '../../../script/framework/modules/GameDataCenter';
import { Common } from '../../../script/framework/utils/Common';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import type { VideoOfferData } from '../window/offers';
import { CLEAR_BOARD, NumberRecognizerBoard, RECOGNIZER, type Recognized } from './NumberRecognizerBoard';
import { OwnResult } from './OwnResult';
import { Opening } from './opening';
import { answerOf, drawQuestion, type Question, questionRow, ROW } from './questions';

const QUESTIONS = 30;
/** How many rows are visible above and below the current one. */
const SEEN = 3;
const TIME = 60;
/** Seconds that each press of the clear button adds to the final result. */
const PENALTY = 5;

const SHIVER = inTurn(to(0.05, { angle: 9 }), to(0.1, { angle: -9 }), to(0.05, { angle: 0 }));

export class view_main extends Component {
  layer_panel!: Node;
  /** The sheet with the sums. It moves up, row by row. */
  examinNode!: Node;
  /** The choice of difficulty. Players never see it: only tests call `chooseLevel`, which shows it. */
  levelLayer!: Node;
  /** Marks the current row. */
  underLine!: Node;
  numberBoard!: Node;
  btnClear!: Node;
  /** Contains the labels "min" and "sec". */
  clockNode!: Node;
  gameEndLayer!: Node;
  /** Colour of the sums. */
  ink = 0x7a4526;
  /** Both numbers of each sum are below this. Results can be higher. */
  protected _level = 10;
  /** The time in seconds by which the stars are rated. */
  protected _levelTime = TIME;
  protected questions: Question[] = [];
  protected _currentNum = 0;
  protected _gamedTime = TIME;
  protected _timeUsed = 0;
  protected _failureTime = 0;
  /** The right digits of the answer that have been read so far. */
  protected written = '';
  /** How many digits have been read for the current question, right or wrong. */
  private received = 0;

  override onLoad() {
    this.numberBoard.on(RECOGNIZER, ({ Name }: Recognized) => this.rebackResult(Name), this);
    this.board.awaited = () => this.calValue()?.toString()[this.written.length];
    this.btnClear.on(TOUCH_START, this.clearBtn, this);
    // A touch right beside the board belongs to the board.
    this.node.reach = () => 0;
    // Whoever touches the pen or the sums wants to know where to write.
    this.node.on(TOUCH_START, ({ target }: Touch) => target === this.node && this.board.invite(), this);
    this.levelLayer.find('easyBtn')!.on(TOUCH_END, this.easyBtn, this);
    this.levelLayer.find('diffcultBtn')!.on(TOUCH_END, this.diffcultBtn, this);
    this.gameStart();
  }

  /** Stops the countdown and asks for the difficulty. */
  chooseLevel() {
    this.layer_panel.getComponent(Opening)!.unscheduleAll();
    this.levelLayer.active = true;
  }

  private easyBtn() {
    this.levelLayer.active = false;
    this.gameStart();
  }

  /** Called when the player chooses the difficult version. Only some quizzes have one. */
  protected diffcultBtn() {}

  protected gameStart() {
    this.questions = Array.from({ length: QUESTIONS }, () => drawQuestion(this._level));
    this.lines.clear();
    this.lines.add(...this.questions.map((question, i) => questionRow(question, this.ink).set({ y: -i * ROW.height })));
    this.underLine.active = false;
    this.showRows();
    this.displayClock();
    this.layer_panel.getComponent(Opening)!.begin('答题bgm', () => this.begin());
  }

  /** Called when the curtains are open. */
  protected begin() {
    this.underLine.active = true;
    this.schedule(this.timeEnd, 1);
  }

  private get lines() {
    return this.examinNode.child('examinLayout')!;
  }

  // ---- answers

  /** Whether answers no longer count. */
  protected get _isEnd() {
    return !Lite.myGame.map!.isPlaying;
  }

  protected get question(): Question | undefined {
    return this.questions[this._currentNum];
  }

  protected get row(): Node | undefined {
    return this.lines.children[this._currentNum];
  }

  /** Returns the right answer of the current question. */
  calValue(): number | undefined {
    return this.question && answerOf(this.question);
  }

  /** Whether the last digit of the answer is written, but not read yet. */
  protected get isAnswered() {
    return this.received + 1 >= String(this.calValue()).length && this.board.isWaiting;
  }

  private get board() {
    return this.numberBoard.getComponent(NumberRecognizerBoard)!;
  }

  /** Called when a digit has been read. A wrong digit disappears. The right digits before it stay. */
  protected rebackResult(digit: string) {
    const value = this.calValue();
    if (value === undefined || this._isEnd) return;
    const right = String(value);
    const written = this.written + digit;
    const answer = this.showAnswer(written)!;
    if (++this.received >= right.length) this.judged();
    if (written === right) return this.gameSuccess();
    if (right.startsWith(written)) {
      this.written = written;
      return run(answer, set({ scale: 0.6 }), to(0.15, { scale: 1 }, backOut));
    }
    run(
      answer,
      repeat(3, SHIVER),
      call(() => this.showAnswer(this.written)),
    );
  }

  /** Called when as many digits have been read as the answer has, whether they are right or wrong. */
  protected judged() {}

  private showAnswer(text: string) {
    const answer = this.row?.child('answer') as Label | null | undefined;
    if (!answer) return;
    stop(answer);
    answer.set({ angle: 0, scale: 1 });
    answer.text = text;
    return answer;
  }

  protected gameSuccess() {
    const gou = this.row!.child('gou')!;
    run(gou, set({ active: true, scale: 0 }), to(0.2, { scale: 1 }, backOut));
    this._currentNum++;
    this.showRows();
    run(
      this.examinNode,
      by(0.2, { y: ROW.height }),
      call(() => this.sheetMoved()),
    );
    Lite.audio.playAudio('翻书');
    if (this._currentNum === QUESTIONS) this.gameEnd();
    this.clear();
  }

  /** Called when the sheet has moved to the next question. */
  protected sheetMoved() {}

  /** Hides rows that are out of sight, so that they are not drawn. */
  private showRows() {
    this.lines.children.forEach((row, i) => {
      row.active = Math.abs(i - this._currentNum) <= SEEN;
    });
  }

  /** Wipes the board and the digits that have been read. */
  protected clear() {
    this.numberBoard.emit(CLEAR_BOARD);
    this.written = '';
    this.received = 0;
    this.showAnswer('');
  }

  private clearBtn() {
    if (this._isEnd) return;
    Lite.audio.playAudio('拖动音效');
    this.clear();
    this._failureTime++;
  }

  // ---- the clock

  private readonly timeEnd = () => {
    if (this._isEnd || !this._gamedTime) return;
    this._gamedTime--;
    this._timeUsed++;
    this.displayClock();
    if (this._gamedTime === 5) bus.sendEventImmediately(FrameworkEvent.SHOW_MIAO_ANIM, null);
    if (!this._gamedTime) Lite.myGame.map!.whenAtRest(() => this.timeOver());
  };

  protected timeOver() {
    this.offerTime(30, { isV: true });
  }

  protected displayClock() {
    const { minute, second } = Common.secondToDate2(this._gamedTime);
    (this.clockNode.child('min') as Label).text = minute;
    (this.clockNode.child('sec') as Label).text = second;
  }

  protected offerTime(seconds: number, more: Partial<VideoOfferData> = {}) {
    this.clear();
    const offer = Lite.myGame.map!.openWindow('addTime', {
      cbClose: () => this.dontLook(),
      cbLook: () => this.addTime(seconds),
      ...more,
    });
    if (offer) offer.labNum.text = `+${seconds}秒`;
  }

  protected addTime(seconds: number) {
    this._gamedTime = seconds;
    this.displayClock();
    bus.sendEventImmediately(FrameworkEvent.SHOW_GAME_BTN, true);
  }

  private dontLook() {
    this.gameEnd(false);
  }

  // ---- the end

  gameEnd(isWin = true) {
    if (this._isEnd) return;
    this.unschedule(this.timeEnd);
    this.underLine.active = false;
    if (isWin) {
      this.displayCalResult();
      Lite.myGame.starCountdownTime = this._gamedTime;
      this.gameEndLayer.getComponent(OwnResult)!.win(starsFor(this._gamedTime, this._levelTime));
    } else {
      bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
      run(this.examinNode, by(0.2, { x: 1200 }));
      this.clear();
    }
    this.questions = [];
  }

  private displayCalResult() {
    const tell = (name: string, value: number) => {
      const label = this.gameEndLayer.find(name) as Label | null;
      if (label) label.text = String(value);
    };
    tell('rightNum', this._currentNum);
    tell('timedNum', this._timeUsed);
    tell('failure', this._failureTime);
    tell('failureNum', PENALTY * this._failureTime);
    tell('zuizhong', this.finalValue());
  }

  /** Returns the final result in seconds: `TIME` minus the time left, plus the penalties. */
  protected finalValue() {
    return PENALTY * this._failureTime + TIME - this._gamedTime;
  }
}
