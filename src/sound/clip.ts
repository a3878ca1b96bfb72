// What the game knows of a sound before it is heard.

import type { Sound } from './recipe';

export interface Clip {
  name: string;
  seconds: number;
  sound: Sound;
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
