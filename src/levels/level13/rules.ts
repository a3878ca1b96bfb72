// Holiday homework: thirty sums, and a minute left of the holidays.

import { quizMap } from '../../gameform/script/quiz/quizMap';

export class levelMap13 extends quizMap {}
