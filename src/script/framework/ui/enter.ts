// Starts a level from any screen. This takes energy. Some levels must be downloaded first, or unlocked with a video.

import type { Node } from '../../../engine';
import { bus } from '../../../host';
import { GamePlatform } from '../../platform/GamePlatform';
import { Lite } from '../Lite';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { UIForm } from './UIForm';
import { wish } from './wish';

/** Returns the screen that contains a node. */
function screenOf(node: Node | null): Node {
  if (!node) return Lite.ui.canvas;
  return node.getComponent(UIForm) ? node : screenOf(node.parent);
}

/** Returns whether the player has energy for a level. If not, offers some in a window over the button's screen. */
export function hasPower(button: Node): boolean {
  if (Lite.data.getPower() > 0) return true;
  // Such a window may already be open, but unseen under a list or on another screen.
  Lite.entity.hideAllEntity('powerWindow');
  Lite.entity.showEntity('powerWindow', screenOf(button), { type: 2 });
  return false;
}

const start = (level: number) => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);

/**
 * Starts the level that the player has requested with `button`. A level that must be loaded first starts afterwards,
 * but only if the player is still waiting. `onWait` is called when the wait starts and when it ends.
 */
export function enter(level: number, button: Node, begin = () => start(level), onWait = (_isWaiting: boolean) => {}) {
  if (!hasPower(button)) return;
  const goOn = wish(button, () => enter(level, button, begin, onWait));
  const isReady = Lite.myGame.getLevelBundleLoaded(level, (ok) => {
    onWait(false);
    goOn(ok);
  });
  if (isReady) begin();
  else onWait(true);
}

/** Unlocks a level permanently after a video. Then calls `goOn` if the player is still on the same screen. */
export function unlock(level: number, screen: Node, goOn: () => void) {
  GamePlatform.offerVideo(() => {
    Lite.data.lockUserLevel(level, true);
    if (screen.activeInHierarchy) goOn();
  });
}
