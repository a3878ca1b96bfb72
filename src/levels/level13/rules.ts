// Holiday homework: thirty sums, and a minute left of the holidays.

import { quizMap } from '../../gameform/script/quiz/quizMap';
import { view_main } from '../../gameform/script/quiz/view_main';

export class levelMap13 extends quizMap {}

export { view_main };
