// What the game knows of a sound before it is heard.

import { ECHO, lengthOf, type Recipe } from './recipe';
import { measure, notesOf, type Score, stepOf } from './score';

export type Sound = Recipe | Score;

export interface Clip {
  name: string;
  seconds: number;
  sound: Sound;
  /** Music that takes its place when it has been heard. */
  next?: Clip;
}

/** One clip being heard. */
export interface Voice {
  volume: number;
  stop(): void;
}

/** Where clips are heard. The game keeps its own time of them, so it plays the same without one. */
export interface Speaker {
  /** Makes the clips ready while there is time, so that none has to be made when it is needed. */
  prepare(clips: Clip[]): void;
  /** Null while nothing can be heard: browsers allow no sound before the first touch. */
  play(clip: Clip, loop: boolean, volume: number): Voice | null;
}

export const isScore = (sound: Sound): sound is Score => 'parts' in sound;

export function secondsOf(sound: Sound): number {
  if (!isScore(sound)) return lengthOf(sound);
  const step = stepOf(sound);
  if (sound.loop) return measure(sound) * step;
  const ends = sound.parts.flatMap((part) =>
    notesOf(sound, part).map(({ at, held }) => at * step + lengthOf(part.play, held * step)),
  );
  return Math.max(...ends) + (sound.room ? ECHO : 0);
}

/** `clips({ 喵: meow(), 开门: mix([creak(), later(0.5, thud())]) })` for a bundle's `sounds`. */
export const clips = (sounds: Record<string, Sound>): Clip[] =>
  Object.entries(sounds).map(([name, sound]) => ({ name, seconds: secondsOf(sound), sound }));

/** Music under one name whose pieces take turns, as the first of them. */
export function turns(name: string, ...pieces: Score[]): Clip {
  const found = pieces.map((sound): Clip => ({ name, seconds: secondsOf(sound), sound }));
  for (const [i, clip] of found.entries()) clip.next = found[(i + 1) % found.length];
  return found[0]!;
}
