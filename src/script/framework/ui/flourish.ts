// Celebrates a reward with confetti and a fanfare.

import type { Node } from '../../../engine';
import { BundleMgr } from '../BundleMgr';
import { Lite } from '../Lite';

/** The confetti is in the game screen's bundle. If this bundle is not loaded yet, the confetti falls a little later. */
export function flourish(over: Node, y: number) {
  Lite.audio.playAudio('获得弹窗音效');
  const rain = (ok: boolean) => ok && over.activeInHierarchy && Lite.entity.showEntity('particle', over, { x: 0, y });
  BundleMgr.loadGameBundle({ done: rain, overlay: false });
}
