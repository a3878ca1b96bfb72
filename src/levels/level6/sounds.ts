import { clips } from '../../sound/clip';
import { meow } from '../../sound/palette';

export default clips({
  坏猫: { ...meow(600, 0.4, 'mia'), loud: -4 },
});
