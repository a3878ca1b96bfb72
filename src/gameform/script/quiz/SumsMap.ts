// Base class of the quizzes with thirty sums.

import type { Node } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { QuizMap } from './QuizMap';
import { view_main } from './view_main';

export class SumsMap extends QuizMap {
  /** The node with the `view_main` component, which runs the quiz. */
  quiz!: Node;

  /** The clock also runs while the hint is open. */
  override get standsStill() {
    return this.isInterrupted && !Lite.entity.getAllEntity('tipsNode').length;
  }

  override endNow() {
    this.quiz.getComponent(view_main)!.gameEnd();
  }
}
