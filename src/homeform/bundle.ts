// The bundle of the home screen: its form, the curtain, and its windows.

import { catSheet } from '../resources/cat/figure';
import { titleSheet } from '../resources/scenes/title';
import type { BundleContent } from '../script/framework/bundle';
import { music } from '../sound/shared';
import { homeSheet, windowsSheet } from './pictures';
import { homeFormPrefab, transitionFormPrefab } from './scene';
import * as windows from './windows/scene';

export default {
  prefabs: {
    homeForm: homeFormPrefab,
    transitionForm: transitionFormPrefab,
    'entity/modelWindow': windows.modelWindowPrefab,
    'entity/modelItem': windows.modelItemPrefab,
    'entity/levelWindow': windows.levelWindowPrefab,
    'entity/levelSelectItem': windows.levelSelectItemPrefab,
    'entity/levelSelectItemShow': windows.levelSelectItemShowPrefab,
    'entity/starWindow': windows.starWindowPrefab,
    'entity/powerWindow': windows.powerWindowPrefab,
    'entity/openLockAllLevelWindow': windows.openLockAllLevelWindowPrefab,
    'entity/videoLockLevelWindow': windows.videoLockLevelWindowPrefab,
    'entity/musicSetting': windows.musicSettingPrefab,
    'entity/addDeskWindow': windows.addDeskWindowPrefab,
    'entity/tips': windows.tipsPrefab,
  },
  sheets: [homeSheet, titleSheet, catSheet],
  laterSheets: [windowsSheet],
  sounds: music,
} satisfies BundleContent;
