// Base of the levels that count down, ask, and end with a result of their own.

import { type ItemRow, levelMap } from '../level/levelMap';

/** By then the curtains are open, and the game begins. */
const INTRO_SECONDS = 3;

export class QuizMap extends levelMap {
  /** A quiz has no things to put away. */
  override readonly items: ItemRow[] = [];
  /** Over what is answered already: on the right one writes. */
  override readonly catHangsAt = -280;

  /** No motion: the scene stands behind its curtains from the start. */
  override onShowLevelAnim() {
    this.scheduleOnce(() => this.LogicData?.cb?.(), INTRO_SECONDS);
  }
}
