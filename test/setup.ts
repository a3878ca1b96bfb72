// Runs before each test file.

import { afterAll, afterEach, expect, vi } from 'vitest';
import { beginAnew, takeFaults, turn } from './support/fresh';

beginAnew();

/** The game goes on after a fault; a test does not. */
afterEach(() => expect(takeFaults()).toEqual([]));

afterAll(async () => {
  vi.unstubAllGlobals().useRealTimers();
  await turn();
});
