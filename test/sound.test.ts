// Every sound keeps within its family's limits, is the same on every device and loops without a click.

import { expect, test } from 'vitest';
import { isScore } from '../src/sound/clip';
import * as shared from '../src/sound/shared';
import { rateOf, samplesOf } from '../src/sound/studio';
import { faults, measure } from '../tools/sound/measure';

const all = Object.values(shared).flat();

test.each(all)('$name', ({ sound, seconds }) => {
  const samples = samplesOf(sound);
  const found = measure(samples, rateOf(sound));
  expect(faults(found, !sound.loop ? 'once' : isScore(sound) ? 'music' : 'tool'), JSON.stringify(found)).toEqual([]);
  expect(found.seconds).toBeCloseTo(seconds, 2);
  expect(Buffer.from(samplesOf(sound).buffer).equals(Buffer.from(samples.buffer)), 'the same again').toBe(true);
});
