// The player plays rock, paper, scissors against a cat, which demands a win, a loss or a draw.

import {
  draw,
  type Figure,
  hide,
  isMoving,
  type Label,
  type Node,
  run,
  shake,
  show,
  stop,
  TOUCH_START,
  to,
} from '../../engine';
import { OwnResult } from '../../gameform/script/quiz/OwnResult';
import { Opening } from '../../gameform/script/quiz/opening';
import { QuizMap } from '../../gameform/script/quiz/QuizMap';
import { react } from '../../gameform/script/quiz/quizCat';
import type { LevelMapData } from '../../gameform/script/records';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';

export const GESTURES = ['hand', 'ham', 'shear'] as const;
export type Gesture = (typeof GESTURES)[number];

// The possible results of a turn, for the player.
export const LOSE = 0;
export const WIN = 1;
export const EQUAL = 2;

const BEATS: Record<Gesture, Gesture> = { hand: 'ham', ham: 'shear', shear: 'hand' };

export const judgeWin = (mine: Gesture, cats: Gesture) => (mine === cats ? EQUAL : BEATS[mine] === cats ? WIN : LOSE);

const TURNS = 20;
/** From this turn on, the cat may demand a draw, and another cat gives advice in every second turn. */
const HARDER = 11;
const LIVES = 3;
const NEEDTIME = 4;

/** Positions of the player's hand: in view, and out of view. */
const MINE = { shown: { x: 350, y: -250 }, away: { x: 700, y: -850 } };
/** Positions of the cat's paw: in view, and out of view. */
const CATS = { shown: { x: -350, y: -250 }, away: { x: -600, y: -850 } };
/** y of the board with the seconds. */
const BOARD = { shown: 270, away: 600 };
/** x of the cats that give advice. */
const ADVISER = { shown: 655, away: 1055 };

/** Returns how many years the failures add to the player's "reaction age", which starts at twenty. */
export function yearsFor(failures: number): number {
  if (failures === 0) return draw(6);
  if (failures <= 3) return 5 + draw(11);
  if (failures <= 5) return 15 + draw(10);
  if (failures <= 10) return 25 + draw(16);
  return 40 + draw(39);
}

export class levelMap26 extends QuizMap {
  layer_panel!: Node;
  /** The cat. Its face shows whether the player's choice was right. */
  rival!: Figure;
  /** The player's hand, with a child for each gesture. */
  myHandNode!: Node;
  /** The cat's paw, with a child for each gesture. */
  catHandNode!: Node;
  /** Shows the demanded result. Its children have the numbers of the results as their names. */
  examinNode!: Node;
  /** The board with the seconds "0" to "4". */
  scheduleNode!: Node;
  lifeLayout!: Node;
  badCats!: Node[];
  /** The buttons, each named like its gesture. */
  gestureNodes!: Node[];
  gameEndLayer!: Node;
  private _currentNum = 0;
  private _currentExamin = LOSE;
  private _catHandType: Gesture = 'hand';
  private _currentTime = NEEDTIME;
  private _lifeNum = LIVES;
  private _failureTimes = 0;
  /** False while the player can choose a gesture. */
  private _examinStart = true;
  /** One or two of the first five turns, in which another cat gives advice. */
  private readonly advised = [1 + draw(5), 1 + draw(5)];

  override onLoad() {
    for (const button of this.gestureNodes) button.on(TOUCH_START, () => this.pick(button.name as Gesture), this);
  }

  override onShow(data: LevelMapData) {
    super.onShow(data);
    this.showGesture(this.myHandNode, null);
    this.showGesture(this.catHandNode, null);
    this.showDemand(null);
    this.scheduleNode.y = BOARD.away;
    this.layer_panel.getComponent(Opening)!.begin('bgmcaiquan', () => {
      this.schedule(this.scheduleTime, 1);
      this.examinStart();
    });
  }

  // ---- a turn

  private examinStart() {
    this._examinStart = false;
    this._currentNum++;
    this._currentExamin = draw(this._currentNum < HARDER ? 2 : 3);
    this.scheduleOnce(() => this.showDemand(this._currentExamin), 0.2);
    this._catHandType = GESTURES[draw(3)]!;
    this.callAdviser();
    this.showGesture(this.catHandNode, this._catHandType);
    run(this.catHandNode, to(0.2, CATS.shown));
    this._currentTime = NEEDTIME;
    this.showSeconds(NEEDTIME);
    stop(this.scheduleNode);
    run(this.scheduleNode, to(0.5, { y: BOARD.shown }));
    this.scheduleOnce(this.updateSchduleTxt, 0.5);
  }

  private callAdviser() {
    const who = this.badCats[draw(this.badCats.length)]!;
    const isAdvised = this._currentNum < HARDER ? this.advised.includes(this._currentNum) : this._currentNum % 2 === 1;
    if (!isAdvised) return;
    stop(who);
    run(who, show, to(0.5, { x: ADVISER.shown }));
  }

  /** Counts down every second. A function has only one timer, and `updateSchduleTxt` also runs once on its own. */
  private readonly scheduleTime = () => this.updateSchduleTxt();

  private readonly updateSchduleTxt = () => {
    if (this._examinStart) return;
    const left = this._currentTime--;
    this.showSeconds(left);
    if (left > 0) return;
    Lite.audio.playAudio('错误');
    this.subLifeNum();
    react(this.rival, false);
    this.examinEnd();
  };

  /** Whether the player has seen what the cat demands. Earlier taps were meant for the last turn. */
  private get isDemandSeen() {
    return this.examinNode.children.some((sign) => sign.active && !isMoving(sign));
  }

  private pick(gesture: Gesture) {
    if (this._examinStart || !this.isDemandSeen || !this.isPlaying) return;
    Lite.audio.playAudio('点击');
    this.showGesture(this.myHandNode, gesture);
    run(this.myHandNode, to(0.2, MINE.shown));
    const isRight = judgeWin(gesture, this._catHandType) === this._currentExamin;
    Lite.audio.playAudio(isRight ? '正确' : '错误');
    react(this.rival, isRight);
    if (!isRight) this.subLifeNum();
    this.examinEnd();
  }

  private examinEnd() {
    this._examinStart = true;
    this.scheduleOnce(() => {
      this.showGesture(this.myHandNode, null);
      this.showGesture(this.catHandNode, null);
      this.showDemand(null);
      for (const who of this.badCats) {
        stop(who);
        run(who, to(0.5, { x: ADVISER.away }), hide);
      }
      stop(this.scheduleNode);
      run(this.scheduleNode, to(0.5, { y: BOARD.away }));
      this.isEnd();
    }, 1);
  }

  private isEnd() {
    if (this._currentNum === TURNS) this.endNow();
    else if (this._lifeNum > 0) this.scheduleOnce(() => this.examinStart(), 1);
    else {
      this.openWindow('addLife', {
        cbClose: () => this.giveUp(),
        cbLook: () => this.addLifeNum(),
        isV: false,
      });
    }
  }

  // ---- display

  /** Shows a gesture. Null moves the hand out of view. */
  private showGesture(hand: Node, gesture: Gesture | null) {
    stop(hand);
    if (gesture) for (const picture of hand.children) picture.active = picture.name === gesture;
    else run(hand, to(0.5, hand === this.myHandNode ? MINE.away : CATS.away));
  }

  private showDemand(demand: number | null) {
    for (const sign of this.examinNode.children) {
      sign.active = sign.name === String(demand);
      if (sign.active) run(sign, to(0, { scale: 0.5 }), to(0.15, { scale: 1.12 }), to(0.1, { scale: 1 }));
    }
  }

  private showSeconds(left: number) {
    for (const digit of this.scheduleNode.children) digit.active = digit.name === String(left);
    if (left < 2) run(this.scheduleNode, shake(0.06, { angle: 4 }));
  }

  // ---- lives

  private subLifeNum() {
    this._failureTimes++;
    this._lifeNum--;
    this.showLives();
  }

  private addLifeNum() {
    this._lifeNum = LIVES;
    this.showLives();
    this.examinStart();
  }

  private showLives() {
    this.lifeLayout.children.forEach((life, i) => {
      life.child('live')!.active = i < this._lifeNum;
    });
  }

  // ---- the end

  private giveUp() {
    this.unschedule(this.scheduleTime);
    bus.sendEventImmediately(FrameworkEvent.ERROR_GAME_OVER, null);
  }

  override endNow() {
    this.unschedule(this.scheduleTime);
    (this.gameEndLayer.find('yearLabel') as Label).text = String(20 + yearsFor(this._failureTimes));
    this.gameEndLayer.getComponent(OwnResult)!.win(this._lifeNum);
  }
}
