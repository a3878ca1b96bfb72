import { clips } from '../../sound/clip';
import { drop, tap } from '../../sound/palette';
import { later, mix } from '../../sound/recipe';

export default clips({
  戴美瞳: mix([drop(1400), later(0.08, tap(2200))]),
});
