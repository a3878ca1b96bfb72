// The player solves thirty sums in a minute: homework at the very end of the holidays.

import { SumsMap } from '../../gameform/script/quiz/SumsMap';

export class levelMap13 extends SumsMap {}
