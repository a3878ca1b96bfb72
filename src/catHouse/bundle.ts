// The bundle of the cat house.

import { catSheet } from '../resources/cat/figure';
import type { BundleContent } from '../script/framework/bundle';
import { catPrefab, dizzyPrefab } from './cat/scene';
import { houseSheets, laterSheets } from './pictures';
import { catHousePrefab } from './scene';
import sounds from './sounds';
import * as windows from './windows';

export default {
  prefabs: {
    catHouse: catHousePrefab,
    'entity/cat': catPrefab,
    'entity/xuanyun_05': dizzyPrefab,
    'entity/catAddWindow': windows.catAddWindowPrefab,
    'entity/catBlindBox': windows.catBlindBoxPrefab,
    'entity/catStone': windows.catStonePrefab,
    'entity/catUseTools': windows.catUseToolsPrefab,
    'entity/catUseToolsEnd': windows.catUseToolsEndPrefab,
    'entity/catToolsItem': windows.catToolsItemPrefab,
    'entity/useCatToolsItem': windows.useCatToolsItemPrefab,
  },
  sheets: [...houseSheets, catSheet],
  laterSheets,
  sounds,
} satisfies BundleContent;
