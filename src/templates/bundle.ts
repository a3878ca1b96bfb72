// Template screens for future games. This game neither shows nor loads them. To see one, run
// `npm run shot -- boxForm`, or open `/?form=boxForm` under `npm run dev`.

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
