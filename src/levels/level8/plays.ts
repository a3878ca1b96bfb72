// How level 8 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  win: (hand) => work(hand),

  /** The cream before anything else. */
  lose: misuse('护脚膏', 'role'),
} satisfies Plays;
