import { clips } from '../../sound/clip';
import { meow, tap } from '../../sound/palette';
import { later, mix, play } from '../../sound/recipe';

export default clips({
  合字: mix([tap(620), later(0.06, tap(880)), later(0.1, play('marimba', { seconds: 0.5, pitch: 784 }))], { loud: -3 }),
  小逗号: { ...meow(880, 0.5, 'miau'), loud: -4 },
});
