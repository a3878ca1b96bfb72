// The sounds of this level.

import { clips } from '../../sound/clip';
import { meow, tumble } from '../../sound/palette';

export default clips({
  叠高高掉落: tumble(),
  /** Somebody is sat upon. */
  压住: { ...meow(880, 0.2, 'mi'), loud: -7 },
});
