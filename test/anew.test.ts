// Reloading a page that can no longer load a file.

import { beforeEach, expect, test, vi } from 'vitest';
import { startAnew } from '../src/page/anew';

const reload = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  // Keeps the state between calls. `reload` is a mock and does not restart anything, so all calls
  // in a test share this object like successive loads of one page.
  const history = { state: null, replaceState: (state: null) => void (history.state = state) };
  vi.stubGlobal('history', history);
  vi.stubGlobal('location', { href: 'https://game.example/', reload });
  vi.stubGlobal('fetch', async () => ({ ok: true }));
});

test('automatic reloads become less and less frequent, but the player can reload at any time', async () => {
  // Sixty attempts, one per second on the fake clock. At most six of them may reload.
  for (let second = 0; second < 60; second++) {
    await startAnew();
    vi.advanceTimersByTime(1000);
  }
  const starts = reload.mock.calls.length;
  expect(starts, 'reloads in one minute').toBeLessThan(7);
  // Follows directly after the automatic attempts, so it also proves that `true` ignores their
  // waiting time.
  await startAnew(true);
  expect(reload).toHaveBeenCalledTimes(starts + 1);
});
