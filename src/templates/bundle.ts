// Screens for games to come, each to be filled with life. The game itself neither shows nor loads them:
// `npm run shot -- boxForm`, or `/?form=boxForm` under `npm run dev`, lets one look at them.

import type { BundleContent } from '../script/framework/bundle';
import { UIForms } from './framework/UIForms';
import { templateSheet } from './pictures';
import {
  boxForm,
  boxItemPrefab,
  coinPrefab,
  endForm,
  finishForm,
  gameForm,
  nativeFormPrefab,
  policyPopup,
  totalFormPrefab,
  tryForm,
} from './scene';

export default {
  prefabs: {
    [UIForms.BoxForm]: boxForm,
    [UIForms.FinishForm]: finishForm,
    [UIForms.NativeForm]: nativeFormPrefab,
    [UIForms.TotalForm]: totalFormPrefab,
    endBase: endForm,
    gameBase: gameForm,
    tryBase: tryForm,
    PolicyPopup: policyPopup,
    'entity/boxItem': boxItemPrefab,
    'entity/coin': coinPrefab('coin'),
    'entity/homeCoin': coinPrefab('homeCoin'),
  },
  sheets: [templateSheet],
} satisfies BundleContent;
