// Final processing of rendered sounds: echo and volume.

/** Delays of the echo. Their ratios are chosen so that the echoes never coincide. */
const ECHO_SECONDS = [0.0297, 0.0371, 0.0411, 0.0437];
const CORNERS = [0.005, 0.0017];

/** Adds the echo of a small room. `share`: volume of the echo. In a loop, the last echo continues at the beginning. */
export function addRoom(samples: Float32Array, rate: number, share: number, loop: boolean) {
  const delay = (seconds: number) => ({ line: new Float32Array(Math.round(seconds * rate)), at: 0, soft: 0 });
  const walls = ECHO_SECONDS.map(delay);
  const corners = CORNERS.map(delay);
  const { length } = samples;
  for (let i = loop ? -Math.round(1.5 * rate) : 0; i < length; i++) {
    const at = ((i % length) + length) % length;
    const input = samples[at]!;
    let echo = 0;
    for (const wall of walls) {
      const heard = wall.line[wall.at]!;
      echo += heard;
      wall.soft += (heard - wall.soft) * 0.6;
      wall.line[wall.at] = input + wall.soft * 0.74;
      if (++wall.at === wall.line.length) wall.at = 0;
    }
    for (const corner of corners) {
      const heard = corner.line[corner.at]!;
      corner.line[corner.at] = echo + heard * 0.6;
      echo = heard - echo * 0.6;
      if (++corner.at === corner.line.length) corner.at = 0;
    }
    if (i >= 0) samples[at] = input + (echo * share) / 2;
  }
}

/** Returns how loud the loudest 0.2 seconds are, in decibels. Low tones count less, as on a phone's small speaker. */
export function loudness(samples: Float32Array, rate: number): number {
  const part = Math.round(rate / 20);
  const parts: number[] = [0, 0, 0];
  let low = 0;
  let middle = 0;
  for (let i = 0, sum = 0; i < samples.length; i++) {
    const sample = samples[i]!;
    low += (sample - low) * (2400 / rate);
    middle += (sample - middle) * (9000 / rate);
    const heard = sample - low + (sample - middle) / 2;
    sum += heard * heard;
    if ((i + 1) % part === 0 || i === samples.length - 1) {
      parts.push(sum);
      sum = 0;
    }
  }
  const loudest = Math.max(...parts.map((_, i) => parts.slice(i, i + 4).reduce((a, b) => a + b, 0)));
  return 10 * Math.log10(loudest / (4 * part) + 1e-12);
}

/** Scales a sound to this loudness. Peaks are rounded off, so that they stay below the maximum. */
export function level(samples: Float32Array, rate: number, decibels: number) {
  const gain = 10 ** ((decibels - loudness(samples, rate)) / 20);
  for (let i = 0; i < samples.length; i++) {
    const value = samples[i]! * gain;
    const over = Math.abs(value) - 0.6;
    samples[i] = over > 0 ? Math.sign(value) * (0.6 + 0.35 * Math.tanh(over / 0.35)) : value;
  }
}
