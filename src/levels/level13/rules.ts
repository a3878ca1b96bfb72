// Holiday homework: thirty sums, and a minute left of the holidays.

import { QuizMap } from '../../gameform/script/quiz/QuizMap';

export class levelMap13 extends QuizMap {}
