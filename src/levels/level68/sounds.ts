import { clips } from '../../sound/clip';
import { clink, meow, motor, spray, tap } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  吸尘: mix([motor(210), softer(0.35, spray(2600))], { loop: 1.5, loud: -5 }),
  按键: mix([tap(1300), later(0.06, softer(0.6, tap(820)))]),
  吓醒: meow(900, 0.45, 'miau'),
  瓜子: mix([clink(1900), later(0.05, softer(0.5, tap(700)))]),
});
