// Starts the game with the given platform, picture sheets and speaker.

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
  /** Called when a script can no longer be loaded in this page, however often it is retried. */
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
