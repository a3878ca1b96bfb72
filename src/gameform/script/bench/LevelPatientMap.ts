// A bench for a paw or hoof whose owner looks on, and shows how it feels when the level is lost.

import { CARE_ENDING, type Ending } from '../level/ending';
import { LevelLimbMap } from './LevelLimbMap';

export class LevelPatientMap extends LevelLimbMap {
  override readonly ending: Ending = { ...CARE_ENDING, hops: false, calls: false, mourns: 2 };
  override readonly clearsTray = false;

  /** The owner tells that it is over: no tail sweeps besides. */
  override lose() {
    super.lose({ isTold: true });
  }
}
