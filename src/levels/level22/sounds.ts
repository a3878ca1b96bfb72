import { clips } from '../../sound/clip';
import { boom, motor, shortCircuit } from '../../sound/palette';
import { once, softer } from '../../sound/recipe';

export default clips({
  短路1: shortCircuit(),
  打雷: { ...softer(0.7, boom(1.8)), loud: -5 },
  /** The dehumidifier of the cabinet. */
  除湿: { ...once(1.6, motor(150)), loud: -7 },
});
