import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { pop, tap } from '../../sound/palette';
import { mix } from '../../sound/recipe';

export default clips({ ...quizSounds, 点击: mix([pop(760), tap(1200)], { steps: [0, 2, 4, 5, 7] }) });
