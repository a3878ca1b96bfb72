// The way into a level, wherever it is asked for: it takes power, all that the level is made of, and if it is locked a video.

import type { Node } from '../../../engine';
import { bus } from '../../../host';
import { GamePlatform } from '../../platform/GamePlatform';
import { Lite } from '../Lite';
import { FrameworkEvent } from '../utils/FrameworkEvent';
import { UIForm } from './UIForm';
import { wish } from './wish';

/** The screen that a node is part of. */
export function screenOf(node: Node | null): Node {
  if (!node) return Lite.ui.canvas;
  return node.getComponent(UIForm) ? node : screenOf(node.parent);
}

/** Whether there is power for a level. Without any the player is offered some, over the screen that holds the button. */
export function hasPower(button: Node): boolean {
  if (Lite.data.getPower() > 0) return true;
  if (!Lite.entity.getAllEntity('powerWindow').length) {
    Lite.entity.showEntity('powerWindow', screenOf(button), { type: 2 });
  }
  return false;
}

const start = (level: number) => bus.sendEventImmediately(FrameworkEvent.GAME_STATE_START, level);

/**
 * Begins the level that a tap on a button asks for: at once, or as soon as it has come, if the player still waits for it.
 * `onWait` hears when a wait begins and when it ends.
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

/** Opens a locked level for a video, for good. Who has left the screen meanwhile is not torn into the level. */
export function unlock(level: number, screen: Node, goOn: () => void) {
  GamePlatform.offerVideo(() => {
    Lite.data.lockUserLevel(level, true);
    if (screen.activeInHierarchy) goOn();
  });
}
