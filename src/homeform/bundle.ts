// The bundle of the home screen: its form, its windows and the curtain.

import { catSheet } from '../resources/cat/figure';
import { titleSheet } from '../resources/scenes/title';
import type { BundleContent } from '../script/framework/bundle';
import { home, music } from '../sound/shared';
import { homeSheet, laterSheets } from './pictures';
import { homeFormPrefab, transitionFormPrefab } from './scene';
import * as lists from './windows/lists';
import * as windows from './windows/scene';

export default {
  prefabs: {
    homeForm: homeFormPrefab,
    transitionForm: transitionFormPrefab,
    'entity/modelWindow': lists.modelWindowPrefab,
    'entity/modelItem': lists.modelItemPrefab,
    'entity/levelWindow': lists.levelWindowPrefab,
    'entity/levelSelectItem': lists.levelSelectItemPrefab,
    'entity/levelSelectItemShow': lists.levelSelectItemShowPrefab,
    'entity/starWindow': windows.starWindowPrefab,
    'entity/powerWindow': windows.powerWindowPrefab,
    'entity/openLockAllLevelWindow': windows.openLockAllLevelWindowPrefab,
    'entity/videoLockLevelWindow': windows.videoLockLevelWindowPrefab,
    'entity/prizeWindow': windows.prizeWindowPrefab,
    'entity/musicSetting': windows.musicSettingPrefab,
    'entity/addDeskWindow': windows.addDeskWindowPrefab,
    'entity/tips': windows.tipsPrefab,
  },
  sheets: [homeSheet, titleSheet, catSheet],
  laterSheets,
  sounds: [...music, ...home],
} satisfies BundleContent;
