// Runs before each test file.

import { afterAll, afterEach, expect, vi } from 'vitest';
import { Node } from '../src/engine';
import { beginAnew, takeFaults, turn } from './support/fresh';

beginAnew();

/** Failed tests print only the name of a node, not everything that is attached to it. */
Object.assign(Node.prototype, {
  toJSON(this: Node) {
    return `node "${this.name}"`;
  },
});

/** The game continues after an error, but the test fails. */
afterEach(() => expect(takeFaults()).toEqual([]));

afterAll(async () => {
  vi.unstubAllGlobals().useRealTimers();
  await turn();
});
