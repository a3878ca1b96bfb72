// The one clock and the one source of chance; both can be taken over by a test.

/** Since the game started; it stands still while the page is hidden or a video runs. */
let playedSeconds = 0;
let calendar: () => number = Date.now;

export const clock = {
  /** Play time in seconds. */
  get play() {
    return playedSeconds;
  },
  /** Calendar time in milliseconds since the epoch: never stands still. */
  now: () => calendar(),
  advance(seconds: number) {
    playedSeconds += seconds;
  },
  useCalendar(source: () => number) {
    calendar = source;
  },
};

/** A source of chance of its own: the same seed gives the same numbers, from 0 up to, but not including, 1. */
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

/** A number from 0 up to, but not including, 1. */
export const random = () => chance();

/** A whole number from 0 to below `count`. */
export const draw = (count: number) => Math.floor(random() * count);

/** From now on the same seed gives the same game; without a seed chance is free again. */
export function seedRandom(seed?: number) {
  chance = seed === undefined ? Math.random : dice(seed);
}
