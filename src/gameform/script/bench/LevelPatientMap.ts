// A bench for a paw or hoof whose owner watches and reacts when the level is lost.

import { CARE_ENDING, type Ending } from '../level/ending';
import { LevelLimbMap } from './LevelLimbMap';

export class LevelPatientMap extends LevelLimbMap {
  override readonly ending: Ending = { ...CARE_ENDING, hops: false, calls: false, mourns: 2 };
  override readonly clearsTray = false;

  /** The owner's reaction shows the loss, so the cat's tail does not sweep across the screen. */
  override lose() {
    super.lose({ isTold: true });
  }
}
