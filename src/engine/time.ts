// The game's clock and its random numbers. Tests can control both.

/** Seconds since the game started, without the time in which the page is hidden or a video runs. */
let playedSeconds = 0;
let calendar: () => number = Date.now;

export const clock = {
  /** Play time in seconds. */
  get play() {
    return playedSeconds;
  },
  /** Calendar time in milliseconds since the epoch. It never stops. */
  now: () => calendar(),
  advance(seconds: number) {
    playedSeconds += seconds;
  },
  useCalendar(source: () => number) {
    calendar = source;
  },
};

/**
 * Returns a random number generator that is independent of the game's. The same seed gives the same numbers. They are
 * at least 0 and less than 1.
 */
export function dice(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

let chance: () => number = Math.random;

/** Returns a random number from 0 up to, but not including, 1. */
export const random = () => chance();

/** Returns a random integer from 0 up to, but not including, `count`. */
export const draw = (count: number) => Math.floor(random() * count);

/**
 * Seeds the game's random numbers, so that the same seed gives the same game. Without a seed, they are unpredictable
 * again.
 */
export function seedRandom(seed?: number) {
  chance = seed === undefined ? Math.random : dice(seed);
}
