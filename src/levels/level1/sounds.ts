import { clips } from '../../sound/clip';
import { musicBox } from '../../sound/instruments';
import { meow } from '../../sound/palette';

export default clips({
  八音盒: {
    tempo: 138,
    chords: 'C F | G C',
    loud: -7,
    parts: [
      { play: musicBox, notes: 'g5 e5 c6 . a5 f5 c6 . | b5 d6 g5 a5 c6 . . .' },
      { play: musicBox, notes: '1 2 3 2', lowest: 'c4', volume: 0.4 },
    ],
  },
  睡醒: { ...meow(640, 0.6), loud: -4 },
});
