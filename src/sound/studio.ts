// Renders recipes and scores to samples, and sets the loudness for each kind of sound.

import { isScore, type Sound, secondsOf } from './clip';
import { addRoom, level, loudness } from './finish';
import { notesOf, type Score, stepOf } from './score';
import { add, render } from './synth';

/** Returns the sample rate. Music has no high frequencies, so a lower rate is enough. */
export const rateOf = (sound: Sound) => (isScore(sound) && sound.loop ? 24000 : 32000);

/** Loudness in decibels, as measured by `loudness`. Loops are quieter than single sounds. */
const LEVELS = { once: -16, tool: -27, music: -21 };

export function samplesOf(sound: Sound): Float32Array<ArrayBuffer> {
  const rate = rateOf(sound);
  const samples = isScore(sound) ? perform(sound, rate) : render(sound, rate);
  const kind = !sound.loop ? 'once' : isScore(sound) ? 'music' : 'tool';
  level(samples, rate, LEVELS[kind] + (sound.loud ?? 0));
  return samples;
}

function perform(score: Score, rate: number): Float32Array<ArrayBuffer> {
  const { swing = 0, loop = false, room } = score;
  const out = new Float32Array(Math.round(secondsOf(score) * rate));
  const second = (at: number) => {
    const share = at % 2;
    const bent = share < 1 ? share * (1 + 2 * swing) : 2 - (2 - share) * (1 - 2 * swing);
    return (at - share + bent) * stepOf(score);
  };
  for (const part of score.parts) {
    const known = new Map<string, { samples: Float32Array; gain: number }>();
    const lasting = part.play.layers.some(({ seconds }) => seconds === undefined);
    for (const [i, { at, held, pitch, finger }] of notesOf(score, part).entries()) {
      const key = `${pitch} ${lasting && held}`;
      let note = known.get(key);
      if (!note) {
        const samples = render(part.play, rate, 2 ** ((pitch ?? 0) / 12), held * stepOf(score));
        known.set(key, (note = { samples, gain: 10 ** ((-24 - loudness(samples, rate)) / 20) }));
      }
      // Vary timing and volume slightly, so that the music sounds played by people.
      const late = 0.012 * finger + 0.001 * ((i * 5) % 7);
      const volume = (part.volume ?? 1) * note.gain * (at % 2 ? 0.8 : 1) * (1 - 0.03 * ((i * 3) % 5));
      add(out, note.samples, Math.round((second(at) + late) * rate), volume, loop);
    }
  }
  if (room) addRoom(out, rate, room, loop);
  return out;
}
