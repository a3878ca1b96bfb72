import { clips } from '../../sound/clip';
import { bell, wrong } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({ cuowu: softer(0.7, wrong()), 醒来: mix([bell(988, 0.5), later(0.12, bell(1319, 0.8))]) });
