// Base of the levels that ask thirty sums.

import type { Node } from '../../../engine';
import { QuizMap } from './QuizMap';
import { view_main } from './view_main';

export class SumsMap extends QuizMap {
  /** The quiz does all the work. */
  quiz!: Node;

  override endNow() {
    this.quiz.getComponent(view_main)!.gameEnd();
  }
}
