// Holiday homework: thirty sums, and a minute left of the holidays.

import { SumsMap } from '../../gameform/script/quiz/SumsMap';

export class levelMap13 extends SumsMap {}
