// Removes screws from machines. The player puts them back when the machine is rebuilt.

import type { Node } from '../../../engine';
import { by, sineInOut } from '../../../engine';
import { levelScratchToolItem } from './levelScratchToolItem';
import { levelTakeApartPut } from './levelTakeApartPut';

export const HALF_TURN = by(0.5, { angle: -120 }, sineInOut);

export class Screwdriver extends levelScratchToolItem {
  protected override takesAway(screw: Node) {
    screw.getComponent(levelTakeApartPut)!.leave(HALF_TURN);
  }
}
