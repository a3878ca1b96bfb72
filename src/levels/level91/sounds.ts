import { cutSounds } from '../../gameform/script/cut/sounds';
import { clips } from '../../sound/clip';
import { squish } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  ...cutSounds,
  // With a soft sound, because the goods are cake.
  切开: mix([cutSounds.切开, later(0.04, softer(0.5, squish(0.2, 620)))], { steps: [0, 1, -1, 0.5, -0.5] }),
});
