// The bundle of the result screen.

import type { BundleContent } from '../script/framework/bundle';
import { result } from '../sound/shared';
import { endSheet } from './pictures';
import { endFormPrefab } from './scene';

export default {
  prefabs: { endForm: endFormPrefab },
  sheets: [endSheet],
  sounds: result,
} satisfies BundleContent;
