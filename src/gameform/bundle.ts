// The bundle of the game screen: its form, its windows, and the effects and sounds that all levels share.

import type { BundleContent } from '../script/framework/bundle';
import { game } from '../sound/shared';
import { effectPrefabs } from './effects';
import { gameSheet } from './pictures';
import { gameFormPrefab } from './scene';
import * as windows from './windows';

export default {
  prefabs: {
    gameForm: gameFormPrefab,
    'entity/tipsNode': windows.tipsNodePrefab,
    'entity/addTimeWindow': windows.addTimeWindowPrefab,
    'entity/respawnWindow': windows.respawnWindowPrefab,
    'entity/addLife': windows.addLifePrefab,
    'entity/addTime': windows.addTimePrefab,
    'entity/shareWindow': windows.shareWindowPrefab,
    ...effectPrefabs,
  },
  sheets: [gameSheet],
  sounds: game,
} satisfies BundleContent;
