// The sounds of this level. The cats say the lines with the right Chinese tones. Each line has its own pitch.

import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { block, musicBox, pizzicato, whistle } from '../../sound/instruments';
import { tap, voice, whoosh } from '../../sound/palette';
import { later, mix, play, type Recipe, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';
import { SPOKEN, SYLLABLE_SECONDS } from './texts';

/** How the pitch changes in each of the five tones of Chinese. */
const TONES = [
  [1.28, 1.3, 1.28],
  [0.95, 1.05, 1.3],
  [0.92, 0.78, 0.96],
  [1.36, 1.12, 0.8],
  [1, 0.96],
];

/** The pitch of the speaker of each line. */
const VOICES = [640, 660, 400, 700, 420, 600];

const speak = (line: string, pitch: number): Recipe =>
  mix(
    line.split(' ').map((syllable, i) => {
      const [vowels, tone] = [syllable.slice(0, -1), Number(syllable.at(-1))];
      const bends = TONES[tone - 1]!.map((bend) => bend * pitch);
      return later(
        i * SYLLABLE_SECONDS,
        voice(`m${vowels}`, SYLLABLE_SECONDS * 1.05, bends, 0.62, { volume: [0.5, 1, 0.9, 0.3] }),
      );
    }),
    { room: 0.1 },
  );

/** The music of the title. */
const titleTheme: Score = {
  tempo: 108,
  room: 0.25,
  leads: true,
  chords: 'C6 | G',
  parts: [
    {
      play: whistle,
      notes: 'e5 - g5 a5 c6 - a5 - | g5 - - - - - . .',
      volume: 0.7,
    },
    {
      play: pizzicato,
      notes: 'c4 g4 c5 e5 g5 a5 c6 a5 | g4,a4 c5,d5 e5,g5 a5,c6 d6 . . .',
      volume: 0.8,
    },
    { play: musicBox, notes: ' .8 . . . . g6 . . . ', volume: 0.4 },
    { play: block, notes: 'x . . x . . x . ', volume: 0.35 },
  ],
};

export default clips({
  倒计时1: quizSounds.倒计时1,
  倒计时2: quizSounds.倒计时2,
  开机: mix([
    tap(700),
    later(0.05, play('sine', { seconds: 0.7, pitch: [180, 2400, 9000], volume: 0.3 })),
    later(0.1, softer(0.5, whoosh(0.5, 2600))),
  ]),
  titleTheme,
  成功: mix([
    play('bell', { seconds: 0.7, pitch: 784 }),
    later(0.1, play('bell', { seconds: 0.7, pitch: 1047 })),
    later(0.2, play('bell', { seconds: 1, pitch: 1319 })),
  ]),
  错误: mix([
    play('saw', { seconds: 0.16, pitch: [420, 300], says: 'mea', mouth: 0.6, attack: 0.02 }),
    softer(0.5, tap(300)),
  ]),
  ...Object.fromEntries(SPOKEN.map((line, i) => [`台词${i + 1}`, speak(line, VOICES[i]!)])),
});
