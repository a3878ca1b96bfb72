// Types of sounds, and the interface of the speaker that plays them.

import { ECHO, lengthOf, type Recipe } from './recipe';
import { measure, notesOf, type Score, stepOf } from './score';

export type Sound = Recipe | Score;

export interface Clip {
  name: string;
  seconds: number;
  sound: Sound;
  /** Music that plays after this clip. */
  next?: Clip;
}

/** A clip that is playing. */
export interface Voice {
  volume: number;
  stop(): void;
}

/** Plays clips. The game keeps track of their time itself, so it runs the same without a speaker. */
export interface Speaker {
  /** Renders clips in advance, so that they are ready when they are played. */
  prepare(clips: Clip[]): void;
  /** Starts a clip. Returns null if no sound is possible: before the first touch, or if the device has no sound. */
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

/** Turns recipes into the `sounds` of a bundle: `clips({ 喵: meow(), 开门: mix([squeak(), later(0.5, thud())]) })`. */
export const clips = (sounds: Record<string, Sound>): Clip[] =>
  Object.entries(sounds).map(([name, sound]) => ({ name, seconds: secondsOf(sound), sound }));

/** Links pieces of music through `next`, so that they play in turn, again and again. Returns the first piece. */
export function turns(name: string, ...pieces: Score[]): Clip {
  const found = pieces.map((sound): Clip => ({ name, seconds: secondsOf(sound), sound }));
  for (const [i, clip] of found.entries()) clip.next = found[(i + 1) % found.length];
  return found[0]!;
}
