// The player looks for the square with a slightly different colour: forty times, in three seconds each.

import {
  backOut,
  clock,
  draw,
  type Figure,
  hide,
  inTurn,
  type Label,
  type Node,
  run,
  type Sprite,
  set,
  show,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
  wait,
} from '../../engine';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import { OwnResult } from '../../gameform/script/quiz/OwnResult';
import { Opening } from '../../gameform/script/quiz/opening';
import { react } from '../../gameform/script/quiz/quizCat';
import type { LevelMapData } from '../../gameform/script/records';
import { EntityLogic } from '../../script/framework/entity/EntityLogic';
import { Lite } from '../../script/framework/Lite';

declare module '../../script/framework/entity/EntityLogic' {
  interface Entities {
    level21Item: level21Item;
  }
}

export type Colour = [red: number, green: number, blue: number];

const TOPICS = 40;
const LIVES = 3;
const TOPIC_SECONDS = 3;
const DOUBLE_TAP_SECONDS = 0.5;

/**
 * The odd colour gets harder to find in stages. For each stage: its last topic, and how much the odd colour differs. A
 * topic is one panel of squares.
 */
const OFFSETS = [
  [10, 22],
  [20, 18],
  [30, 15],
  [41, 13],
] as const;
/** For each stage: its last topic, and the number of squares and the width of each panel. */
const PANELS = [
  [10, 9, 405],
  [20, 12, 535],
  [41, 15, 665],
] as const;

const stageOf = <Row extends readonly [number, ...number[]]>(stages: readonly Row[], topic: number): Row =>
  stages.find(([last]) => topic <= last)!;

export const offsetOf = (topic: number) => stageOf(OFFSETS, topic)[1];
export const panelOf = (topic: number) => {
  const [, squares, width] = stageOf(PANELS, topic);
  return { squares, width };
};

/**
 * Returns the colour with its strongest channel moved towards the middle of the range. Of several equally strong
 * channels, the first one moves.
 */
export function oddColour(colour: Colour, offset: number): Colour {
  const strongest = colour.indexOf(Math.max(...colour));
  return colour.map((value, i) =>
    i === strongest ? value + (value > 127.5 ? -offset : offset) : value,
  ) as unknown as Colour;
}

/** Smaller differences than this are hard to see in a strong blue. */
const SEEN_IN_BLUE = 18;
/** A blue is strong if it exceeds the average of red and green by more than this. */
const STRONG_BLUE = 70;

/** Returns a random colour for a panel. Where the odd colour differs by a small `offset`, avoids strong blues. */
export function drawColour(offset: number): Colour {
  const colour: Colour = [draw(255), draw(255), draw(255)];
  const [red, green, blue] = colour;
  const isHard = offset < SEEN_IN_BLUE && blue - (red + green) / 2 > STRONG_BLUE;
  return isHard ? drawColour(offset) : colour;
}

const tintOf = ([red, green, blue]: Colour) => (red << 16) | (green << 8) | blue;

const WINK = inTurn(...[30, -30, 30, -30, 30, 0].map((angle, i) => to(i % 5 ? 0.1 : 0.05, { angle })));
const TELL = inTurn(
  set({ scale: 0 }),
  to(0.1, { scale: 1.2 }),
  WINK,
  to(0.1, { scale: 1 }),
  wait(0.2),
  to(0.1, { scale: 0 }),
);

export class levelMap21 extends levelMap {
  /** This level has no items to put away. */
  override readonly items: ItemRow[] = [];
  doctor!: Figure;
  layer_panel!: Node;
  /** Contains the squares. Its width decides how many of them fit into a row. */
  panelContent!: Node;
  lifeNode!: Node;
  curLevel!: Node;
  /** The pictures for 0, 1 and 2 seconds left. */
  itmeSprList!: Node[];
  gameEndLayer!: Node;
  /** The number of topics solved so far. */
  private curTopicId = 0;
  private lives = LIVES;
  /** The number of wrong taps and missed topics. */
  private spLife = 0;
  private answerSelf: level21Item | null = null;
  /** True while the panel waits for an answer. */
  private isReply = false;
  private seconds = 0;

  override willShow(data: LevelMapData) {
    super.willShow(data);
    this.panelContent.on('onToch', this.isCorrect, this);
  }

  /** The machine is hidden during the opening, and slides in afterwards. */
  override onShow(data: LevelMapData) {
    this.scaleView();
    this.view.opacity = 0;
    this.layer_panel.getComponent(Opening)!.begin('答题bgm', () => {});
    this.scheduleOnce(() => {
      super.onShow(data);
      this.initLife();
      this.onLevelShow();
      this.scheduleOnce(() => this.updateTopic(), 1);
    }, 4);
  }

  // ---- topics

  private updateTopic() {
    if (this.isReply) return;
    // Destroy the old squares: a finger may still lie on one of them, and must not choose a new one when it is lifted.
    Lite.entity.hideAllEntity('level21Item', true);
    const offset = offsetOf(this.curTopicId);
    const colour = drawColour(offset);
    const odd = oddColour(colour, offset);
    const { squares, width } = panelOf(this.curTopicId);
    this.panelContent.width = width;
    const answer = draw(squares);
    for (let i = 0; i < squares; i++) {
      const isUse = i === answer;
      const square = Lite.entity.showEntity('level21Item', this.panelContent, null)!;
      square.setData({ color: isUse ? odd : colour, isUse });
      if (isUse) this.answerSelf = square;
      run(square.node, set({ scale: 0 }), wait(0.05 * i), to(0.05, { scale: 1 }));
    }
    this.isReply = true;
    this.stopClock();
    this.seconds = TOPIC_SECONDS;
    this.schedule(this.updateItme, 1, Number.POSITIVE_INFINITY, 0.05 * squares);
  }

  private readonly updateItme = () => {
    if (!this.isReply) return this.stopClock();
    this.seconds--;
    const picture = this.itmeSprList[this.seconds];
    if (picture) run(picture, show, TELL, hide);
    // A finger that is still on the right square has come down in time.
    else this.isCorrect(this.answerSelf?.isPressed === true);
  };

  private stopClock() {
    this.unschedule(this.updateItme);
    for (const picture of this.itmeSprList) {
      stop(picture);
      picture.active = false;
    }
  }

  private isCorrect(isRight: boolean) {
    if (!this.isReply || !this.isPlaying) return;
    this.isReply = false;
    this.stopClock();
    if (this.curTopicId === TOPICS - 1) {
      if (isRight) this.curTopicId++;
      this.onLevelShow();
      return this.endNow();
    }
    if (isRight) {
      this.curTopicId++;
      if (this.curTopicId % 5 === 0) react(this.doctor, true);
      this.updateTopic();
    } else {
      this.spLife++;
      react(this.doctor, false);
      this.answerSelf?.onCorrect();
      this.deductLife();
      if (this.lives > 0) this.scheduleOnce(() => this.updateTopic(), 1);
    }
    this.onLevelShow();
  }

  private onLevelShow() {
    (this.curLevel as Label).text = String(this.curTopicId);
    run(this.curLevel, set({ scale: 0 }), to(0.2, { scale: 1 }));
  }

  // ---- lives

  private initLife() {
    this.lives = LIVES;
    this.lifeNode.children.forEach((life, i) => {
      stop(life);
      run(life, set({ active: true, scale: 0 }), wait(1 + 0.2 * i), to(0.2, { scale: 1 }, backOut));
    });
  }

  private deductLife() {
    this.lives--;
    const life = this.lifeNode.children[this.lives];
    if (life) run(life, to(0.07, { scale: 1.2 }), to(0.2, { scale: 0 }), hide);
    if (this.lives > 0) return;
    const offer = { cbClose: () => this.lose(), cbLook: () => this.onLevelRevive() };
    // First, the player sees which square was the right one.
    this.scheduleOnce(() => this.openWindow('addLife', offer), 1);
  }

  override get sellsHints() {
    return this.lives > 0 && super.sellsHints;
  }

  private onLevelRevive() {
    if (this.curTopicId > 0) {
      this.curTopicId--;
      Lite.ui.showToast('从上一题接着来！');
    }
    this.onLevelShow();
    this.initLife();
    this.updateTopic();
  }

  // ---- the end

  override endNow() {
    const score = Math.max(0, 100 - 10 * this.spLife);
    const tell = (name: string, value: number) => {
      (this.gameEndLayer.find(name) as Label).text = String(value);
    };
    tell('scoreNum', score);
    tell('peopleNum', Math.min(99, score));
    const marks = Math.floor((score / 100) * 3);
    this.gameEndLayer.find('towerNode')!.children.forEach((mark, i) => {
      mark.active = i < marks;
    });
    Lite.audio.playAudioMusic('bgm');
    this.gameEndLayer.getComponent(OwnResult)!.win(this.lives);
  }
}

/** One square of the panel. */
export class level21Item extends EntityLogic<null> {
  sprNode!: Node;
  /** True for the square with the different colour. */
  private isUse = false;
  private readonly shownAt = clock.play;
  /** Whether a finger is on the square, and chooses it when it is lifted. */
  isPressed = false;

  override willShow(data: null) {
    super.willShow(data);
    this.node.on(TOUCH_START, this.onPress, this);
    this.node.on(TOUCH_CANCEL, this.onSlip, this);
    this.node.on(TOUCH_END, this.onTouch, this);
  }

  override willHide(_data: unknown) {
    stop(this.node);
    for (const type of [TOUCH_START, TOUCH_CANCEL, TOUCH_END]) this.node.off(type, undefined, this);
  }

  setData({ color, isUse }: { color: Colour; isUse: boolean }) {
    (this.sprNode as Sprite).color = tintOf(color);
    this.isUse = isUse;
  }

  /** Shows that this square was the right answer. */
  onCorrect() {
    stop(this.node);
    run(this.node, ...[0.8, 1, 0.8, 1].map((scale) => to(0.2, { scale })));
  }

  /** A touch on a wrong square right after a new panel appears may be the second half of a double tap. */
  private onPress() {
    this.isPressed = this.isUse || clock.play - this.shownAt > DOUBLE_TAP_SECONDS;
  }

  /** A finger that slips off the right square has found it. On a wrong one, the player may have changed their mind. */
  private onSlip({ isInterrupted }: Touch) {
    if (this.isUse && !isInterrupted) this.onTouch();
    this.isPressed = false;
  }

  private onTouch() {
    if (!this.isPressed) return;
    this.isPressed = false;
    Lite.audio.playAudio('点击');
    this.node.parent!.emit('onToch', this.isUse);
  }
}
