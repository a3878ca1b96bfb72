// Level 5: nesting dolls.

import type { BundleContent } from '../../script/framework/bundle';
import { sheet } from './pictures';
import { level5 } from './scene';

export default { prefabs: { 'entity/level5': level5 }, sheets: [sheet] } satisfies BundleContent;
