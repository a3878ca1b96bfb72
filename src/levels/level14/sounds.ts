import { clips } from '../../sound/clip';
import { bite, meow, squeak, tumble } from '../../sound/palette';
import { softer, strew } from '../../sound/recipe';

export default clips({
  叠高高掉落: tumble(),
  /** The fish tremble. */
  发抖: strew(softer(0.5, squeak(1900)), { times: 5, over: 0.5, stray: 2 }),
  开饭: strew(bite(), { times: 5, over: 0.8, stray: 2 }),
  /** A cat on which another one was put. */
  压住: { ...meow(880, 0.2, 'mi'), loud: -7 },
});
