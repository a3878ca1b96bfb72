// Protects what has just appeared from touches that were meant for what was there before.

import { call, FullWindow, Node, run, wait } from '../../../engine';
import { StopPropagation } from './StopPropagation';

/** Players need this time to notice that something else has appeared under their finger. */
const NOTICE_SECONDS = 0.5;
/** Above all windows of the screen. */
const TOP = 1e6;

/** Ignores touches on a screen or window for a moment. */
export function shield(screen: Node) {
  screen.child('shield')?.destroy();
  const node = new Node('shield', { zIndex: TOP }).with(FullWindow).with(StopPropagation);
  screen.add(node);
  run(
    node,
    wait(NOTICE_SECONDS),
    call(() => node.destroy()),
  );
}
