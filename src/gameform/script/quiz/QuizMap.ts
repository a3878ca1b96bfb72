// Base class of the quizzes: levels that start with a countdown and end with their own result window.

import { type ItemRow, levelMap } from '../level/levelMap';

/** After this time the curtains open, and the buttons of the game screen appear. */
const INTRO_SECONDS = 3;

export class QuizMap extends levelMap {
  /** A quiz has no items to put away. */
  override readonly items: ItemRow[] = [];
  /** The cat hangs above the answered questions, because the player writes on the right. */
  override readonly catHangsAt = -280;

  /** The scene does not slide in: it is behind the curtains from the start. */
  override onShowLevelAnim() {
    this.scheduleOnce(() => this.LogicData?.cb?.(), INTRO_SECONDS);
  }
}
