// Starts the game on whatever host, screen and speaker it is given.

import { bundleSource, type SheetKeeper } from './bundles';
import { world } from './engine';
import { bus, type Host, useHost } from './host';
import { loadingScene } from './resources/scenes/loading';
import { mainScene } from './resources/scenes/main';
import { BundleMgr } from './script/framework/BundleMgr';
import { AudioModule } from './script/framework/modules/AudioModule';
import { useAssets } from './script/framework/modules/ResourceModule';
import type { Speaker } from './sound/clip';

export interface Surroundings {
  host: Host;
  sheets: SheetKeeper;
  speaker?: Speaker;
  /** Told when a script cannot be had any more, however often this page asks for it. */
  onLost?: () => void;
}

export function startGame({ host, sheets, speaker, onLost }: Surroundings) {
  useHost(host);
  if (speaker) AudioModule.useSpeaker(speaker);
  useAssets({ bundles: bundleSource(sheets, onLost), scenes: { Main: mainScene } });
  bus.clear();
  BundleMgr.reset();
  world.open(loadingScene());
}
