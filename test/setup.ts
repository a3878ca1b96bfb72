// Runs before each test file.

import { afterAll, afterEach, expect, vi } from 'vitest';
import { Node } from '../src/engine';
import { beginAnew, takeFaults, turn } from './support/fresh';

beginAnew();

/** A test that fails names its things, and not all that hangs on them. */
Object.assign(Node.prototype, {
  toJSON(this: Node) {
    return `node "${this.name}"`;
  },
});

/** The game goes on after a fault; a test does not. */
afterEach(() => expect(takeFaults()).toEqual([]));

afterAll(async () => {
  vi.unstubAllGlobals().useRealTimers();
  await turn();
});
