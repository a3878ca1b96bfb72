// Every sound stays within the limits of its kind, is the same each time it is rendered, and loops without a click.

import { expect, test } from 'vitest';
import { rateOf, samplesOf } from '../src/sound/studio';
import { allClips } from '../tools/sound/collect';
import { faults, kindOf, measure } from '../tools/sound/measure';

test.each(await allClips())('the sound $name of $home keeps the limits of its kind', ({ sound, seconds }) => {
  const samples = samplesOf(sound);
  const found = measure(samples, rateOf(sound));
  expect(faults(found, kindOf(sound)), JSON.stringify(found)).toEqual([]);
  expect(found.seconds).toBeCloseTo(seconds, 2);
  expect(
    Buffer.from(samplesOf(sound).buffer).equals(Buffer.from(samples.buffer)),
    'rendered twice, it is the same',
  ).toBe(true);
});
