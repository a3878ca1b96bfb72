// Base class of the quizzes with thirty sums.

import type { Node } from '../../../engine';
import { QuizMap } from './QuizMap';
import { view_main } from './view_main';

export class SumsMap extends QuizMap {
  /** The node with the `view_main` component, which runs the quiz. */
  quiz!: Node;

  protected override readonly runsBehindHint = true;

  override endNow() {
    this.quiz.getComponent(view_main)!.gameEnd();
  }
}
