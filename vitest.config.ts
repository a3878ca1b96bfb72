// How the game's tests are run.

import { availableParallelism } from 'node:os';
import { defineConfig, mergeConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import game from './vite.config.ts';

/** How long each file takes is known only where it has run before: these begin first. */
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
      // Loading the game takes longer than most files' tests: they share it.
      isolate: false,
      sequence: { sequencer: LongestFirst },
      // Browsers, which take about three processors each.
      maxConcurrency: Math.ceil(availableParallelism() / 3),
      // What is slow here is a busy machine.
      testTimeout: 30_000,
    },
  }),
);
