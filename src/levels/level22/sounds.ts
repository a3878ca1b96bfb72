// The sounds of this level.

import { clips } from '../../sound/clip';
import { motor, shortCircuit } from '../../sound/palette';
import { softer } from '../../sound/recipe';

export default clips({
  短路1: shortCircuit(),
  /** Dry air. */
  除湿: { ...softer(0.5, motor(150)), loud: -4 },
});
