import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { block, fingers, musicBox, pizzicato, shaker, whistle } from '../../sound/instruments';
import { pop, right, tap, wrong } from '../../sound/palette';
import { mix, play } from '../../sound/recipe';
import type { Score } from '../../sound/score';

const drum = mix([
  play('drum', { seconds: 0.4, pitch: 96 }),
  play('sine', { seconds: 0.22, pitch: [120, 70], volume: 0.7 }),
]);

const tune = `
  d5 . e5 g5 . a5 g5 .    | e5 . d5 . b4 . . .      | d5 . e5 g5 . a5 b5 .    | a5 . g5 . e5 . . .
  b5 . a5 b5 . d6 b5 .    | a5 . g5 . e5 . g5 .     | a5 g5 e5 . d5 . e5 .    | g5 . . . g5 . . . `;

/** A summer festival: drums, a flute and plucked strings. */
const feast: Score = {
  tempo: 126,
  swing: 0.1,
  chords: 'G | Em | G | Am | G | Em | Am D7 | G',
  loop: true,
  room: 0.16,
  parts: [
    { play: pizzicato, notes: `${tune} .64 `, volume: 1 },
    { play: whistle, notes: ` .64 ${tune}`, volume: 0.55 },
    { play: musicBox, notes: ' .64 . . 1 . . . 3 . '.repeat(1), lowest: 'g5', volume: 0.25 },
    { play: drum, notes: 'x . . . x . x . x . . x x . . . ', volume: 0.75 },
    { play: block, notes: '. . x . . . x x ', volume: 0.3 },
    { play: fingers, notes: '. . . . x . . . ', volume: 0.4 },
    { play: shaker, notes: 'x . x x ', volume: 0.12 },
  ],
};

const { 倒计时1, 倒计时2 } = quizSounds;

export default clips({
  倒计时1,
  倒计时2,
  bgmcaiquan: feast,
  点击: mix([pop(520), tap(900)]),
  正确: right(),
  错误: wrong(),
});
