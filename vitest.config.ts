// Configures the tests.

import { availableParallelism } from 'node:os';
import { defineConfig, mergeConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import game from './vite.config.ts';

/** The longest files start first. Vitest only knows the duration of files that have run on this machine before. */
const LONG = [/walk/, /everyLevel/, /child|navigation|sound/];

const rankOf = ({ moduleId }: TestSpecification) => {
  const rank = LONG.findIndex((name) => name.test(moduleId));
  return rank < 0 ? LONG.length : rank;
};

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    return (await super.sort(files)).sort((one, other) => rankOf(one) - rankOf(other));
  }
}

export default mergeConfig(
  game,
  defineConfig({
    test: {
      include: ['test/**/*.test.ts'],
      setupFiles: 'test/setup.ts',
      // Loading the game takes longer than most tests, so the test files of a process share the loaded game.
      isolate: false,
      sequence: { sequencer: LongestFirst },
      // Tests with browsers run in parallel, and each takes about three processors.
      maxConcurrency: Math.ceil(availableParallelism() / 3),
      // Tests take this long only if the machine is busy.
      testTimeout: 30_000,
    },
  }),
);
